/*
 * Opens settings in a given scope and optional group, and falls back from the user's to the
 * system's when a key is absent.
 */
#include "vcsettingsserver.h"

VCSettingsServer::VCSettingsServer(QSettings::Scope eAmbito)
    : QSettings(eAmbito, QStringLiteral("Korlan"), QStringLiteral("Haldur"))
{
}

VCSettingsServer::VCSettingsServer(QString const &szGrupo, QSettings::Scope eAmbito)
    : VCSettingsServer(eAmbito)
{
    if (!szGrupo.isEmpty())
        beginGroup(szGrupo);
}

QVariant VCSettingsServer::BuscarValor(QString const &szClave, QVariant const &defecto) const
{
    if (contains(szClave))
        return value(szClave, defecto);
    // group() is handed on so that the key is searched under the same prefix.
    return scope() == UserScope ? VCSettingsServer(group(), SystemScope).value(szClave, defecto) : defecto;
}
