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

// What a TLS connection showed of its server: cipher, certificate chain and handshake errors. Scripts and the
// about box read it; the views they receive live as long as this object.
class VCSslInfo : public QObject
{
    Q_OBJECT
public:
    VCSslInfo();
    explicit VCSslInfo(VCKrtlBlockingSocket const &socket);
    ~VCSslInfo() override;

    void Init(VCKrtlBlockingSocket const &socket);
    QSslConfiguration const *GetConfiguracion() const { return m_pConfiguracion.get(); }     // null without TLS
    void AseguraPeerCertificateChain();
    static QString fingerPrintify(QByteArray const &digest);     // ab:01:ff

    Q_INVOKABLE QStringList sslErrors() const;
    Q_INVOKABLE VSslCipher *sessionCipher();
    Q_INVOKABLE int peerCertificateChainCount();
    Q_INVOKABLE VSslCertificate *peerCertificateChain(int nCertificate);

private:
    std::unique_ptr<QSslConfiguration> m_pConfiguracion;
    QList<QSslError> m_errores;
    std::unique_ptr<VSslCipher> m_pCipher;                        // both made at the first request
    std::unique_ptr<std::vector<std::unique_ptr<VSslCertificate>>> m_pCertificados;
};
