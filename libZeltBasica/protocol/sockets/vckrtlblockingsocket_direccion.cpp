/*
 * Interprets krtl and krtls addresses, connects to them and manages the exceptions for
 * certificates that can't be verified. The accepted hash of a server is kept in the settings, the
 * hash last seen with handshake errors in g_rechazados, which lasts as long as the program runs.
 * Conecta() compares the two and records what it has seen; EsExcepcionSsl() and AddExcepcionSsl()
 * work with that record, so they depend on an earlier Conecta() to the same server.
 */
#include "protocol/sockets/vckrtlblockingsocket.h"
#include <QCryptographicHash>
#include <QHash>
#include <QMutex>
#include <QSettings>
#include <QSslCertificate>
#include <QUrl>

// Neither prefix is the beginning of the other, as they differ in the fifth character, so the
// order of the tests below doesn't matter.
static const QLatin1String szProtocolo("krtl://");
static const QLatin1String szProtocoloSsl("krtls://");

bool VCKrtlBlockingSocket::EsProtocoloSsl(QUrl const &url)
{
    // QUrl converts the scheme to lower case, so an exact comparison is enough here, unlike in the
    // functions for plain strings.
    return url.scheme() == QLatin1String("krtls");
}

bool VCKrtlBlockingSocket::IsServerConProtocolo(QString const &szServidor)
{
    return szServidor.startsWith(szProtocolo, Qt::CaseInsensitive)
        || szServidor.startsWith(szProtocoloSsl, Qt::CaseInsensitive);
}

void VCKrtlBlockingSocket::GetServerSinProtocolo(QString const &szUrl, QString &szServidor)
{
    const QString szTexto = szUrl;                       // a copy: both may be the same string
    if (szTexto.startsWith(szProtocolo, Qt::CaseInsensitive))
        szServidor = szTexto.mid(szProtocolo.size());
    else if (szTexto.startsWith(szProtocoloSsl, Qt::CaseInsensitive))
        szServidor = szTexto.mid(szProtocoloSsl.size());
    else
        szServidor = szTexto;
}

// --- accepted certificates: a setting for each server with the SHA-256 of its certificate

namespace {
class Excepciones
{
public:
    explicit Excepciones(QUrl const &url)
        : m_ajustes(QStringLiteral("Korlan"), QStringLiteral("SslExceptions"))
    {
        const QString szServidor = url.adjusted(QUrl::RemoveUserInfo | QUrl::RemovePath | QUrl::RemoveQuery
                                                | QUrl::RemoveFragment).toString();
        VCKrtlBlockingSocket::GetServerSinProtocolo(szServidor, m_szClave);
        m_bHay = m_ajustes.contains(m_szClave);
        if (m_bHay)
            m_huella = m_ajustes.value(m_szClave).toByteArray();
        else
            m_bHay = m_ajustes.contains(szServidor);     // older versions stored the protocol, too
    }
    void Guarda(QByteArray const &huella)
    {
        m_ajustes.setValue(m_szClave, QString::fromLatin1(huella));
        m_ajustes.sync();
    }
    QSettings m_ajustes;
    QString m_szClave;
    QByteArray m_huella;                                 // empty if an older version stored it: then set at the next connection
    bool m_bHay = false;
};
}

// For each server, the certificate that couldn't be verified at the last connection. The user may be asked to accept it.
static QMutex g_mutexRechazados;
// Shared by all threads, so it is accessed under the mutex. GetRechazado() returns a copy that can
// be used after unlocking.
static QHash<QString, QByteArray> g_rechazados;

static QByteArray GetRechazado(QString const &szClave)
{
    QMutexLocker cierre(&g_mutexRechazados);
    return g_rechazados.value(szClave);
}

bool VCKrtlBlockingSocket::EsExcepcionSsl(QUrl const &url)
{
    if (!EsProtocoloSsl(url))
        return false;
    const Excepciones excepciones(url);
    if (!excepciones.m_bHay)
        return false;
    const QByteArray rechazado = GetRechazado(excepciones.m_szClave);
    // With nothing recorded in this run, the stored entry counts. Once a connection has shown
    // another certificate, it no longer does, and the user can be asked again.
    return excepciones.m_huella.isEmpty() || rechazado.isEmpty() || rechazado == excepciones.m_huella;
}

bool VCKrtlBlockingSocket::AddExcepcionSsl(QUrl const &url)
{
    if (!EsProtocoloSsl(url) || EsExcepcionSsl(url))
        return false;
    Excepciones excepciones(url);
    excepciones.Guarda(GetRechazado(excepciones.m_szClave));
    return true;
}

bool VCKrtlBlockingSocket::Conecta(QUrl const &url, QProgressBar *pBarra)
{
    const QString szHost = url.host(QUrl::FullyDecoded);
    const auto nPuerto = static_cast<unsigned short>(url.port(nPuertoDefecto));
    if (!EsProtocoloSsl(url))
        return Conecta(szHost, nPuerto, pBarra, false, false);

    Excepciones excepciones(url);
    // The entry says just that this server has an exception. Whether its certificate is the
    // accepted one can be decided only below, when it is known.
    const bool bConectado = Conecta(szHost, nPuerto, pBarra, true, excepciones.m_bHay);
    if (sslHandshakeErrors().isEmpty() || (!bConectado && peerCertificate().isNull()))       // no certificate: the errors are older
        return bConectado;
    const QByteArray huella = peerCertificate().digest(QCryptographicHash::Sha256).toHex();
    if (bConectado && excepciones.m_huella.isEmpty())
        excepciones.Guarda(huella);
    // Guarda() doesn't change m_huella, so a hash that has just been stored still counts as empty
    // here and the connection is accepted.
    const bool bAceptado = bConectado && (excepciones.m_huella.isEmpty() || excepciones.m_huella == huella);
    {
        QMutexLocker cierre(&g_mutexRechazados);
        // Recorded for accepted certificates, too: the record then equals the stored hash, and
        // EsExcepcionSsl() remains true.
        g_rechazados.insert(excepciones.m_szClave, huella);
    }
    if (bConectado && !bAceptado)
        abort();                                         // nothing has been sent yet
    return bAceptado;
}
