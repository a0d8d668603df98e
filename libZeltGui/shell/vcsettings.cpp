#include "vcsettings.h"
#include <QCoreApplication>

VCSettings::VCSettings(QString const &szGrupo)
    : QSettings(QStringLiteral("Korlan"), QCoreApplication::applicationName())
{
    if (!szGrupo.isEmpty())
        beginGroup(szGrupo);
}
