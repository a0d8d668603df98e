/*
 * Reads try the table in memory before the keyring, and a save leaves the name in that table only
 * if the keyring refused it.
 */
#include "credenciales.h"
#include <QHash>
#include <QMutex>
#undef signals                                            // the keyring's headers use this name
#include <libsecret/secret.h>

namespace {

constexpr SecretSchema esquema = {"org.korlan.Credencial", SECRET_SCHEMA_NONE, {{"nombre", SECRET_SCHEMA_ATTRIBUTE_STRING}, {}}, 0, {}, {}, {}, {}, {}, {}, {}};

QMutex cerrojo;                                           // guards sinLlavero
QHash<QString, QString> sinLlavero;

}

QString LeeCredencial(QString const &szNombre)
{
    {
        // The lock ends with this block, before the keyring call, which can wait for the user.
        const QMutexLocker bloqueo(&cerrojo);
        // An entry comes from a save that the keyring refused, so it is newer than what the
        // keyring may hold.
        if (sinLlavero.contains(szNombre))
            return sinLlavero.value(szNombre);
    }
    gchar *pszPassword = secret_password_lookup_sync(&esquema, nullptr, nullptr, "nombre", szNombre.toUtf8().constData(), nullptr);
    // A null pointer, from a missing entry or an error, becomes an empty string.
    const QString szPassword = QString::fromUtf8(pszPassword);
    secret_password_free(pszPassword);
    return szPassword;
}

bool GuardaCredencial(QString const &szNombre, QString const &szPassword)
{
    const QByteArray baNombre = szNombre.toUtf8();
    const bool bGuardada = secret_password_store_sync(&esquema, SECRET_COLLECTION_DEFAULT, baNombre.constData(), szPassword.toUtf8().constData(),
                                                      nullptr, nullptr, "nombre", baNombre.constData(), nullptr);
    const QMutexLocker bloqueo(&cerrojo);
    // Without the removal, LeeCredencial would go on returning the older password from memory.
    if (bGuardada)
        sinLlavero.remove(szNombre);
    else
        sinLlavero.insert(szNombre, szPassword);
    return bGuardada;
}
