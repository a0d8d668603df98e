#pragma once
#include <QSettings>

// The server's own settings. What a user's store lacks is looked up in the machine's.
class VCSettingsServer : public QSettings
{
public:
    explicit VCSettingsServer(QSettings::Scope eAmbito);
    VCSettingsServer(QString const &szGrupo, QSettings::Scope eAmbito);      // an empty group enters none

    QVariant BuscarValor(QString const &szClave, QVariant const &defecto) const;
};
