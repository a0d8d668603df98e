#pragma once
#include <QString>
#include <QUrl>
#include <atomic>

class VCKrtlBlockingSocket;

// The connection for one remote operation: its own, or the one that its thread shares with all its operations on that
// server (envolvente). Create it on the stack, for one thread.
class VCKrtlClientSocket
{
public:
    VCKrtlClientSocket() = default;
    VCKrtlClientSocket(VCKrtlClientSocket const &) = delete;
    VCKrtlClientSocket &operator=(VCKrtlClientSocket const &) = delete;
    virtual ~VCKrtlClientSocket();

    bool Conecta(QUrl const &url, QString const &szClave, bool bMostrarError);
    bool Cierra();                                       // a shared connection stays open
    void Cleanup();
    bool CierraIfConnectado(QUrl const &url, QString const &szClave);

    bool HaySocketEnvolvente();
    bool HaySocketEnvolventeCheckOnly();
    bool ReconectaSocketEnvolvente();
    static VCKrtlBlockingSocket *SocketEnvolventeIn(QUrl const &url, QString const &szClave);
    static void SocketEnvolventeOut(QUrl const &url);

    // True: the first operation of a thread on a server opens the shared connection. The program sets this.
    static std::atomic<bool> m_bSocketsEnvolventesAutomaticos;

    QUrl m_url;
    QString m_szClave;
    VCKrtlBlockingSocket *m_pSocket = nullptr;
    bool m_bPropio = true;                               // true: owns m_pSocket; false: it is shared
};
