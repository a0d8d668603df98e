#pragma once
#include <QSettings>

// The settings of the server program. BuscarValor() looks in the system's settings for values that the user's don't have.
class VCSettingsServer : public QSettings
{
public:
    explicit VCSettingsServer(QSettings::Scope eAmbito);
    VCSettingsServer(QString const &szGrupo, QSettings::Scope eAmbito);      // if the group is empty, doesn't enter one

    QVariant BuscarValor(QString const &szClave, QVariant const &defecto) const;
};
