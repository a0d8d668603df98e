#include "model/vcgestormensajes.h"
#include "protocol/llamadaremota.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "protocol/sockets/vcsocketexception.h"
#include "protocol/users/vcusuariosentry.h"
#include "script/admin/vsysinfo.h"
#include "services/sessions/vcengancheclient.h"
#include "services/sessions/vcgestorenganchesclient.h"
#include "services/sessions/vcsitio.h"
#include <QCoreApplication>

static const VCFilaLlamada filaAdminConectar {"RemotoAdminConectar", 'A', 0, 0, 30};
static const VCFilaLlamada filaDevConectar {"RemotoDevConectar", 'D', 0, 0, 30};
static const VCFilaLlamada filaDevConectarForImport {"RemotoDevConectarForImport", 'D', 21, 0, 30};
static const VCFilaLlamada filaRunConectar {"RemotoRunConectar", 'R', 0, 0, 30};
static const VCFilaLlamada filaDiscoConectar {"RemotoDiscoConectar", 'I', 0, 0, 30};
static const VCFilaLlamada filaDevEsValido {"RemotoDevEsValidoEnganche", 'D', 1, 0};
static const VCFilaLlamada filaAdminDesconectar {"RemotoAdminDesconectar", 'A', 39, eFormaDisco};
static const VCFilaLlamada filaDevDesconectar {"RemotoDevDesconectar", 'D', 12, eFormaDisco};
static const VCFilaLlamada filaRunDesconectar {"RemotoRunDesconectar", 'R', 5, eFormaDisco};
static const VCFilaLlamada filaDiscoDesconectar {"RemotoDiscoDesconectar", 'I', 13, eFormaDisco};

// --- logins

unsigned short VCGestorEnganchesClient::Conectar(VCFilaLlamada const &fila, Credenciales const &credenciales,
                                                 QString &szClave, QProgressBar *pBarra,
                                                 std::function<void(VCKrtlBlockingSocket &)> const &lee)
{
    const QUrl url(credenciales.szServidor);
    VSysInfo info;
    info.InitBasica();
    VCKrtlBlockingSocket socket;
    const bool bConectado = socket.Conecta(url, pBarra);
    if (VCKrtlBlockingSocket::EsProtocoloSsl(url))
        NewSSlInfo(credenciales.szServidor, socket);     // also after a failure, so that the user can see the reason
    if (!bConectado)
        return 1;

    VCLlamadaRemota llamada(fila);
    llamada.Param(credenciales.szUsuario).Param(EncriptaPassword(credenciales.szPassword));
    if (!credenciales.szInstancia.isNull())
        llamada.Param(credenciales.szInstancia);
    try {
        QString szLeida;
        const bool bAceptado = llamada.EjecutaEn(
            socket, [&](VCKrtlBlockingSocket &s) { s.AddToEnvio(info); },
            [&](VCKrtlBlockingSocket &s) {
                s.ReadResponse(szLeida);
                if (lee)
                    lee(s);
            });
        if (bAceptado) {
            szClave = szLeida;
            QMutexLocker cierre(&m_mutex);
            VCEngancheClient *pEnganche = GetEnganche(credenciales.szServidor);
            if (!pEnganche)
                pEnganche = NewEnganche(credenciales.szServidor);
            pEnganche->m_szUsuario = credenciales.szUsuario;
            pEnganche->m_szClave = szClave;
            if (credenciales.bGuardaPassword)
                pEnganche->m_szPassword = credenciales.szPassword;
            pEnganche->m_bConectado = true;
        }
        socket.Cierra();
        return llamada.GetError() > 255 ? 1 : llamada.GetError();   // no error of our servers: another program has the port
    } catch (VCSocketException const &) {
        socket.Cleanup();
        return 1;
    }
}

unsigned short VCGestorEnganchesClient::RemotoAdminConectar(QString const &szServidor, QString const &szUsuario,
                                                            QString const &szPassword, QString &szClave,
                                                            QProgressBar *pBarra)
{
    return Conectar(filaAdminConectar, {szServidor, szUsuario, szPassword, QString()}, szClave, pBarra);
}

unsigned short VCGestorEnganchesClient::ConectarDev(VCFilaLlamada const &fila, QString const &szServidor,
                                                    QString const &szUsuario, QString const &szPassword,
                                                    QString &szClave, QList<VCSitio *> &sitios, QProgressBar *pBarra)
{
    QList<VCSitio *> leidos;
    const unsigned short nError = Conectar(fila, {szServidor, szUsuario, szPassword, QString(), true}, szClave, pBarra,
                                           [&](VCKrtlBlockingSocket &socket) { socket.ReadResponse(leidos); });
    if (nError != 0) {
        qDeleteAll(leidos);
        return nError;
    }
    for (VCSitio *pSitio : qAsConst(leidos)) {
        pSitio->m_szServidor = szServidor;
        if (!szServidor.isEmpty())
            pSitio->SetEstilo(VCSitio::Local, false);
    }
    sitios += leidos;
    return 0;
}

unsigned short VCGestorEnganchesClient::RemotoDevConectar(QString const &szServidor, QString const &szUsuario,
                                                          QString const &szPassword, QString &szClave,
                                                          QList<VCSitio *> &sitios, QProgressBar *pBarra)
{
    return ConectarDev(filaDevConectar, szServidor, szUsuario, szPassword, szClave, sitios, pBarra);
}

unsigned short VCGestorEnganchesClient::RemotoDevConectarForImport(QString const &szServidor, QString const &szUsuario,
                                                                   QString const &szPassword, QString &szClave,
                                                                   QList<VCSitio *> &sitios, QProgressBar *pBarra)
{
    return ConectarDev(filaDevConectarForImport, szServidor, szUsuario, szPassword, szClave, sitios, pBarra);
}

unsigned short VCGestorEnganchesClient::RemotoRunConectar(QString const &szServidor, QString const &szUsuario,
                                                          QString const &szPassword, QString &szClave,
                                                          QProgressBar *pBarra)
{
    return Conectar(filaRunConectar, {szServidor, szUsuario, szPassword, QString()}, szClave, pBarra);
}

unsigned short VCGestorEnganchesClient::RemotoRunConectar(QUrl const &url, QString &szServidor, QString &szUsuario,
                                                          QString &szClave, unsigned int &nInstancia, QString &szCaja,
                                                          QString &szNombre, QProgressBar *pBarra)
{
    if (url.scheme() != QLatin1String("krtl") && url.scheme() != QLatin1String("krtls"))
        return 3;
    QUrl servidor;
    servidor.setScheme(url.scheme());
    servidor.setHost(url.host(QUrl::FullyDecoded));
    servidor.setPort(url.port());
    szServidor = servidor.toString();
    szUsuario = url.userName(QUrl::FullyDecoded);
    // Not null, even if it is empty: the server recognises this form of login by the additional parameter.
    const QString szInstancia = QLatin1String("") + url.path(QUrl::FullyDecoded).mid(1);
    return Conectar(filaRunConectar, {szServidor, szUsuario, url.password(QUrl::FullyDecoded), szInstancia}, szClave, pBarra,
                    [&](VCKrtlBlockingSocket &socket) {
                        socket.ReadResponse(nInstancia);
                        socket.ReadResponse(szCaja);
                        socket.ReadResponse(szNombre);
                    });
}

unsigned short VCGestorEnganchesClient::RemotoDiscoConectar(QString const &szServidor, QString const &szUsuario,
                                                            QString const &szPassword, QString &szClave,
                                                            QProgressBar *pBarra)
{
    return Conectar(filaDiscoConectar, {szServidor, szUsuario, szPassword, QString()}, szClave, pBarra);
}

bool VCGestorEnganchesClient::RemotoDevEsValidoEnganche(QString const &szServidor, QString const &szUsuario,
                                                        QString const &szClave)
{
    VCKrtlBlockingSocket socket;
    if (!socket.Conecta(QUrl(szServidor)))
        return false;
    try {
        VCLlamadaRemota llamada(filaDevEsValido);
        const bool bValido = llamada.Param(szClave).Param(szUsuario).EjecutaEn(socket);
        socket.Cierra();
        return bValido;
    } catch (VCSocketException const &) {
        socket.Cleanup();
        return false;
    }
}

// --- logouts

unsigned short VCGestorEnganchesClient::Desconectar(VCFilaLlamada const &fila, QString const &szServidor,
                                                    QString const &szClave, bool bMantener)
{
    if (szServidor.isEmpty() || szClave.isEmpty()) {
        DeleteEnganche(szServidor);
        return 0;
    }
    const QString szDireccion = szServidor;              // a copy: szServidor may belong to the session deleted below
    VCLlamadaRemota llamada(fila, szDireccion, szClave);
    if (!llamada.Ejecuta())
        return llamada.GetError() != 0 ? llamada.GetError() : 1;
    QMutexLocker cierre(&m_mutex);
    DeleteSslInfo(szDireccion);
    if (!bMantener)
        DeleteEnganche(szDireccion);
    else if (VCEngancheClient *pEnganche = GetEnganche(szDireccion))
        pEnganche->m_bConectado = false;
    return 0;
}

unsigned short VCGestorEnganchesClient::RemotoAdminDesconectar(QString const &szServidor, QString const &szClave, bool bMantener)
{
    return Desconectar(filaAdminDesconectar, szServidor, szClave, bMantener);
}

unsigned short VCGestorEnganchesClient::RemotoDevDesconectar(QString const &szServidor, QString const &szClave, bool bMantener)
{
    return Desconectar(filaDevDesconectar, szServidor, szClave, bMantener);
}

unsigned short VCGestorEnganchesClient::RemotoRunDesconectar(QString const &szServidor, QString const &szClave, bool bMantener)
{
    const unsigned short nError = Desconectar(filaRunDesconectar, szServidor, szClave, bMantener);
    if (nError > 1)                                      // refused by the server
        GetGestorMensajes()->Send(QCoreApplication::translate("QObject", "El enganche tiene tareas en curso"),
                                  VCGestorMensajes::Aviso, 0);
    return nError;
}

unsigned short VCGestorEnganchesClient::RemotoDiscoDesconectar(QString const &szServidor, QString const &szClave, bool bMantener)
{
    return Desconectar(filaDiscoDesconectar, szServidor, szClave, bMantener);
}

void VCGestorEnganchesClient::RemotoDevDesconectarAll()
{
    QList<QPair<QString, QString>> sesiones;
    {
        QMutexLocker cierre(&m_mutex);
        for (VCEngancheClient const *pEnganche : qAsConst(m_enganches))
            sesiones.append({pEnganche->m_szServidor, pEnganche->m_szClave});
    }
    for (auto const &sesion : qAsConst(sesiones))
        RemotoDevDesconectar(sesion.first, sesion.second, false);
}
