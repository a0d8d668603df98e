#include "vcmapcaja.h"
#include <QCryptographicHash>
#include <QSettings>

// Boxes without a password have the hash of this text. It is part of the file format and no secret: never change it.
static constexpr char szSinPassword[] = "!#$%&/()=?";

// The password that boxes without one get in the client's cache. All programs that read the cache must use the same: the
// setting "AutoProteccion" of the organisation Korlan, application "Boxes", or the default below.
static QString PasswordAutoProteccion()
{
    const QSettings ajustes(QStringLiteral("Korlan"), QStringLiteral("Boxes"));
    return ajustes.value(QStringLiteral("AutoProteccion"), QStringLiteral("Kc7-xM2q")).toString();
}

QByteArray VCMapCaja::EncriptaPassword(QString const &szPassword)
{
    return QCryptographicHash::hash(szPassword.isEmpty() ? QByteArray(szSinPassword) : szPassword.toLatin1(),
                                    QCryptographicHash::Sha1);
}

bool VCMapCaja::TienePassword() const
{
    return m_baPassword != EncriptaPassword(QString());
}

QString VCMapCaja::GetPassword() const
{
    return QString::fromLatin1(m_baPassword.constData(), m_baPassword.size());       // the hash may contain zero bytes
}

void VCMapCaja::SetPassword(QString const &szPassword)
{
    AseguraModificable();
    m_baPassword = m_baIntroPassword = EncriptaPassword(szPassword);
    SetModified();
}

void VCMapCaja::AutoProteger() const
{
    m_baPassword = EncriptaPassword(PasswordAutoProteccion());
}

void VCMapCaja::QuitarAutoProteger() const
{
    m_baPassword = EncriptaPassword(QString());
}

bool VCMapCaja::EsAutoProtegida() const
{
    return IsPassword(PasswordAutoProteccion());
}
