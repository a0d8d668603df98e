#pragma once
#include <QString>
#include <QUrl>
#include <atomic>

class VCKrtlBlockingSocket;

// How one remote operation reaches a server: over a connection of its own, or over the one that its thread shares
// with all its operations on that server. Made on the stack, used by one thread.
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

    // On: a thread's first operation on a server opens the shared connection. The hosting program decides.
    static std::atomic<bool> m_bSocketsEnvolventesAutomaticos;

    QUrl m_url;
    QString m_szClave;
    VCKrtlBlockingSocket *m_pSocket = nullptr;
    bool m_bPropio = true;                               // this handle opened the connection and deletes it
};
