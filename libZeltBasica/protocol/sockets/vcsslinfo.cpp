/*
 * Copies a connection's TLS configuration and handshake errors, and wraps the cipher and
 * certificates when they are first asked for. The wrappers are built from the stored copy, so the
 * socket isn't needed after Init().
 */
#include "vcsslinfo.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "protocol/sockets/vsslcertificate.h"
#include "protocol/sockets/vsslcipher.h"
#include <QSslCipher>
#include <QSslConfiguration>

VCSslInfo::VCSslInfo() = default;
VCSslInfo::~VCSslInfo() = default;

VCSslInfo::VCSslInfo(VCKrtlBlockingSocket const &socket)
{
    Init(socket);
}

void VCSslInfo::Init(VCKrtlBlockingSocket const &socket)
{
    m_pConfiguracion = std::make_unique<QSslConfiguration>(socket.sslConfiguration());
    m_errores = socket.sslHandshakeErrors();
}

void VCSslInfo::AseguraPeerCertificateChain()
{
    // Without a configuration the pointer stays null, so a call after Init() can still fill it. An
    // existing list is kept, even an empty one.
    if (!m_pConfiguracion || m_pCertificados)
        return;
    m_pCertificados = std::make_unique<std::vector<std::unique_ptr<VSslCertificate>>>();
    const auto cadena = m_pConfiguracion->peerCertificateChain();
    for (QSslCertificate const &certificado : cadena)
        m_pCertificados->push_back(std::make_unique<VSslCertificate>(certificado));
}

QString VCSslInfo::fingerPrintify(QByteArray const &digest)
{
    return QString::fromLatin1(digest.toHex(':'));
}

QStringList VCSslInfo::sslErrors() const
{
    QStringList textos;
    for (QSslError const &error : m_errores)
        textos.append(error.errorString());
    return textos;
}

VSslCipher *VCSslInfo::sessionCipher()
{
    if (m_pConfiguracion && !m_pCipher)
        m_pCipher = std::make_unique<VSslCipher>(m_pConfiguracion->sessionCipher());
    return m_pCipher.get();
}

int VCSslInfo::peerCertificateChainCount()
{
    AseguraPeerCertificateChain();
    return m_pCertificados ? int(m_pCertificados->size()) : 0;
}

VSslCertificate *VCSslInfo::peerCertificateChain(int nCertificate)
{
    // The count comes last because asking for it also builds the list that the next line
    // dereferences. A negative index stops before that.
    const bool bHay = nCertificate >= 0 && nCertificate < peerCertificateChainCount();
    return bHay ? (*m_pCertificados)[size_t(nCertificate)].get() : nullptr;
}
