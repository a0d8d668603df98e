#pragma once
#include <QSettings>

// The user's preferences of this program. Made on the stack for one operation.
class VCSettings : public QSettings
{
public:
    explicit VCSettings(QString const &szGrupo = QString());
};
