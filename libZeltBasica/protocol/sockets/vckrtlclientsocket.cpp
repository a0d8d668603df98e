#include "vckrtlclientsocket.h"
#include "model/vcgestormensajes.h"
#include "protocol/sockets/vcesperaservidor.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "protocol/sockets/vcmapsocketsenvolventes.h"
#include "protocol/sockets/vcsocketexception.h"
#include <QCoreApplication>
#include <QScopedValueRollback>
#include <memory>

std::atomic<bool> VCKrtlClientSocket::m_bSocketsEnvolventesAutomaticos {false};

VCKrtlClientSocket::~VCKrtlClientSocket()
{
    if (m_bPropio)
        delete m_pSocket;
}

// Returns this thread's shared connection to a server, or null.
static VCKrtlBlockingSocket *BuscaEnvolvente(QString const &szServidor)
{
    QMutexLocker cierre(&g_mutexSocketsEnvolventes);
    return g_qtsSocketsEnvolventes.hasLocalData() ? g_qtsSocketsEnvolventes.localData()->value(szServidor) : nullptr;
}

// Requests that the server keep the connection open between commands. False: refused.
static bool EnviaMultiOn(VCKrtlBlockingSocket &socket, QString const &szClave)
{
    unsigned short nError = 0;
    socket.EnviaComandoSys(0, szClave.toLatin1().constData());
    socket.FinalizarEnvio();
    return socket.IsOKRespuesta(0, &nError, 120);
}

// Returns this thread's shared connection, and opens it if there is none. Null: that has failed. If another attempt
// would fail, too, pPerdido gets the new socket.
static VCKrtlBlockingSocket *AbreEnvolvente(QUrl const &url, QString const &szClave, std::unique_ptr<VCKrtlBlockingSocket> &pPerdido)
{
    const QString szServidor = url.toString();
    if (VCKrtlBlockingSocket *pSocket = BuscaEnvolvente(szServidor))
        return pSocket;

    auto pSocket = std::make_unique<VCKrtlBlockingSocket>();
    try {
        if (!pSocket->Conecta(url)) {
            pPerdido = std::move(pSocket);
            return nullptr;
        }
        if (!EnviaMultiOn(*pSocket, szClave)) {
            pSocket->Cierra();
            return nullptr;
        }
    } catch (VCSocketException const &error) {
        pSocket->Cleanup();
        if (error.m_nError != QAbstractSocket::RemoteHostClosedError)        // a closed connection: another attempt may succeed
            pPerdido = std::move(pSocket);
        return nullptr;
    }
    QMutexLocker cierre(&g_mutexSocketsEnvolventes);
    if (!g_qtsSocketsEnvolventes.hasLocalData())
        g_qtsSocketsEnvolventes.setLocalData(new VCMapSocketsEnvolventes);
    // An event that was handled during the wait may have opened the shared connection already.
    VCKrtlBlockingSocket *&pRegistrado = (*g_qtsSocketsEnvolventes.localData())[szServidor];
    if (!pRegistrado)
        pRegistrado = pSocket.release();
    return pRegistrado;
}

bool VCKrtlClientSocket::Conecta(QUrl const &url, QString const &szClave, bool bMostrarError)
{
    VCKrtlBlockingSocket *pAnterior = m_bPropio ? m_pSocket : nullptr;
    m_url = url;
    m_szClave = szClave;

    bool bConectado = false;
    VCKrtlBlockingSocket *pEnvolvente = BuscaEnvolvente(url.toString());
    // Events that are handled during a wait may start a second operation. It can't use the
    // shared connection, which is still in use.
    const bool bOcupado = pEnvolvente && pEnvolvente->m_bEnIntercambio;
    std::unique_ptr<VCKrtlBlockingSocket> pPerdido;
    if (!pEnvolvente && m_bSocketsEnvolventesAutomaticos)
        pEnvolvente = AbreEnvolvente(url, szClave, pPerdido);
    if (pAnterior) {
        pAnterior->Cierra();
        delete pAnterior;
    }
    if (pEnvolvente && !bOcupado) {
        m_pSocket = pEnvolvente;
        m_bPropio = false;
        bConectado = pEnvolvente->SigueLibre() || ReconectaSocketEnvolvente();
    } else {
        const bool bLlega = !pPerdido;                   // false: an attempt has just failed
        m_pSocket = bLlega ? new VCKrtlBlockingSocket : pPerdido.release();
        m_bPropio = true;
        bConectado = bLlega && m_pSocket->Conecta(url);
    }
    if (bConectado)
        return true;
    if (VCEsperaServidor::EstaCancelada())               // this is no failure of the server
        return false;

    QString szTexto = QCoreApplication::translate("VCKrtlClientSocket",
                                                  "¡Atención! No se ha podido conectar al servidor %1")
                          .arg(url.toString(QUrl::RemoveUserInfo));
    // The server's certificate has changed since the login.
    if (!m_pSocket->sslHandshakeErrors().isEmpty() && !VCKrtlBlockingSocket::EsExcepcionSsl(url))
        szTexto += QStringLiteral("\n\n") + QCoreApplication::translate("VCKrtlClientSocket",
            "Su certificado no es el que se aceptó al entrar. Cierre el programa y vuelva a entrar para aceptar el nuevo");
    if (bMostrarError)
        SendMensajeError(szTexto, VCGestorMensajes::Aviso);
    else
        GetGestorMensajes()->Send(VCGestorMensajes::Salida2, szTexto, VCGestorMensajes::Aviso, 0);
    return false;
}

bool VCKrtlClientSocket::ReconectaSocketEnvolvente()
{
    const QScopedValueRollback<bool> ocupado(m_pSocket->m_bEnIntercambio, true);
    m_pSocket->Cleanup();
    if (!m_pSocket->Conecta(m_url))
        return false;
    try {
        return EnviaMultiOn(*m_pSocket, m_szClave);
    } catch (VCSocketException const &) {
        m_pSocket->Cleanup();
        return false;
    }
}

VCKrtlBlockingSocket *VCKrtlClientSocket::SocketEnvolventeIn(QUrl const &url, QString const &szClave)
{
    std::unique_ptr<VCKrtlBlockingSocket> pPerdido;
    return AbreEnvolvente(url, szClave, pPerdido);
}

void VCKrtlClientSocket::SocketEnvolventeOut(QUrl const &url)
{
    std::unique_ptr<VCKrtlBlockingSocket> pSocket;       // closed after the mutex is unlocked
    QMutexLocker cierre(&g_mutexSocketsEnvolventes);
    if (g_qtsSocketsEnvolventes.hasLocalData())
        pSocket.reset(g_qtsSocketsEnvolventes.localData()->take(url.toString()));
    cierre.unlock();
}

bool VCKrtlClientSocket::HaySocketEnvolventeCheckOnly()
{
    VCKrtlBlockingSocket *pEnvolvente = BuscaEnvolvente(m_url.toString());
    if (!pEnvolvente)
        return false;
    if (m_bPropio)
        delete m_pSocket;
    m_pSocket = pEnvolvente;
    m_bPropio = false;
    return true;
}

bool VCKrtlClientSocket::HaySocketEnvolvente()
{
    if (HaySocketEnvolventeCheckOnly())
        return true;
    return m_bSocketsEnvolventesAutomaticos && SocketEnvolventeIn(m_url, m_szClave) && HaySocketEnvolventeCheckOnly();
}

bool VCKrtlClientSocket::Cierra()
{
    return !m_bPropio || !m_pSocket || m_pSocket->Cierra();
}

void VCKrtlClientSocket::Cleanup()
{
    if (m_pSocket)
        m_pSocket->Cleanup();
}

bool VCKrtlClientSocket::CierraIfConnectado(QUrl const &url, QString const &szClave)
{
    m_url = url;
    m_szClave = szClave;
    return HaySocketEnvolventeCheckOnly() && m_pSocket->state() == QAbstractSocket::ConnectedState && m_pSocket->Cierra();
}
