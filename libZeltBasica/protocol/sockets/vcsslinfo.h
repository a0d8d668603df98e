#pragma once
#include <QObject>
#include <QSslError>
#include <QStringList>
#include <memory>
#include <vector>

class QSslConfiguration;
class VCKrtlBlockingSocket;
class VSslCertificate;
class VSslCipher;

// Data of a TLS connection: cipher, certificate chain and handshake errors. For scripts and the about dialog.
// This object owns the objects that it returns.
class VCSslInfo : public QObject
{
    Q_OBJECT
public:
    VCSslInfo();
    explicit VCSslInfo(VCKrtlBlockingSocket const &socket);
    ~VCSslInfo() override;

    void Init(VCKrtlBlockingSocket const &socket);
    QSslConfiguration const *GetConfiguracion() const { return m_pConfiguracion.get(); }     // null before Init()
    void AseguraPeerCertificateChain();
    static QString fingerPrintify(QByteArray const &digest);     // returns "ab:01:ff"

    Q_INVOKABLE QStringList sslErrors() const;
    Q_INVOKABLE VSslCipher *sessionCipher();
    Q_INVOKABLE int peerCertificateChainCount();
    Q_INVOKABLE VSslCertificate *peerCertificateChain(int nCertificate);

private:
    std::unique_ptr<QSslConfiguration> m_pConfiguracion;
    QList<QSslError> m_errores;
    std::unique_ptr<VSslCipher> m_pCipher;                        // created on first use, like the next
    std::unique_ptr<std::vector<std::unique_ptr<VSslCertificate>>> m_pCertificados;
};
