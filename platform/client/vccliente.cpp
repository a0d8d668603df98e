#include "vccliente.h"
#include "background/vcgestormultitareaclient.h"
#include "boxes/registry/vcmapestibador.h"
#include "model/vcgestormensajes.h"
#include "processes/vcprocesador.h"
#include "protocol/llamadaremota.h"
#include "protocol/mail/vcgestorkurioclient.h"
#include "protocol/sockets/vcesperaservidor.h"
#include "protocol/sockets/vckrtlclientsocket.h"
#include "records/caches/vcthreadcontrolclient.h"
#include "script/marcoscript.h"
#include "scripts/enlacescripts.h"
#include "scripts/vckorlanappclientobjectforscript.h"
#include "scripts/zevidivadmin_client.h"
#include "services/carpetasusuario.h"
#include "services/libraries/vcgestordllrun.h"
#include "services/serial/vcgestordispositivosserie.h"
#include "services/sessions/vcgestorenganchesclient.h"
#include "services/tcp/vcgestortcpserver.h"
#include "services/vctraductorapp.h"
#include "sesioncliente.h"
#include "session/vcgestorsucursalesrun.h"
#include "session/vcmainsucursalrunapp.h"
#include "tools/debugger/vcdebuggerprocesos.h"
#include "vcventanacliente.h"
#include <QApplication>
#include <QDir>
#include <QScopedValueRollback>
#include <cstdlib>

using VCPasoCliente = void (*)(VCCliente &);

static VCMapCaja *CajaAbierta(VCCliente const &cliente)
{
    return GetEstibador()->GetCaja(cliente.m_pRaiz->GetInstancia()->m_szCaja);
}

static void CargaTextos(VCCliente &cliente)
{
    using T = VCTraductorApp;
    Q_INIT_RESOURCE(idiomas_Pellow);                     // otherwise the resources of a static library aren't linked
    cliente.m_app.m_pTraductor->AddLibrerias({T::eQtBase, T::eQtScript, T::eVeradizo, T::eZeltBasica, T::eZeltGui, T::eZeltGuiMap, T::eZeltClientRunGui});
    cliente.m_app.m_pTraductor->AddFicheroIdiomas(QStringLiteral("Pellow"), false);
}

static void CreaCestas(VCCliente &)
{
    for (VCMainSucursalRun *pSucursal : GetGestorSucursalesRun()->GetSucursales()) {
        if (auto *pAplicacion = qobject_cast<VCMainSucursalRunApp *>(pSucursal))
            pAplicacion->CreaCestas();
    }
}

// The branch owns both objects.
static void CreaObjetosDeScripts(VCCliente &cliente)
{
    auto *pApp = new VCKorlanAppClientObjectForScript(cliente.m_pRaiz, cliente.m_pRaiz);
    pApp->m_szExeName = QCoreApplication::applicationName();
    SetAppGlobalForJavaScript(pApp);
    SetServerAdminForJavaScript(new ZEvidivAdmin_Client(cliente.m_pRaiz));
}

static void RetiraObjetosDeScripts(VCCliente &)
{
    SetAppGlobalForJavaScript(nullptr);
    SetServerAdminForJavaScript(nullptr);
}

// Opens the debugger, which belongs to the window. Signals from other threads are queued.
static void EmpiezaDepuracion(VCVentanaCliente *pVentana)
{
    QString szCarpeta;
    GetPathDirKorlan(szCarpeta);
    QDir().mkpath(szCarpeta);
    const QString szPrograma = QCoreApplication::applicationName();
    GetGestorMensajes()->InitSalidaFichero(szCarpeta + szPrograma + QLatin1String("-debug-%1.log"), true, szPrograma);
    // The log file only gets the commands to the server. Messages to the user still open message boxes.
    GetGestorMensajes()->Init(VCGestorMensajes::SalidaVentana, szPrograma);
    VCProcesador::setDebugMode();
    createDebuggerProcesos(pVentana, Qt::Window);
    VCDebuggerProcesos const *pDebugger = GetDebuggerProcesos();
    QObject::connect(GetGestorMensajes(), &VCGestorMensajes::sigOutputDebug, pDebugger, &VCDebuggerProcesos::showDebugOutput);
    QObject::connect(GetGestorMensajes(), &VCGestorMensajes::sigOutputDebugErrorLog, pDebugger, &VCDebuggerProcesos::showMessageError);
}

static void AbreVentana(VCCliente &cliente)
{
    cliente.m_pVentana = std::make_unique<VCVentanaCliente>(cliente.m_pRaiz);
    if (cliente.m_bDepurar)                               // before the frame's handlers run
        EmpiezaDepuracion(cliente.m_pVentana.get());
    cliente.m_bRechazada = !cliente.m_pVentana->Abre();
}

static void EmpiezaControl(VCCliente &cliente)
{
    cliente.m_pControl = std::make_unique<VCThreadControlClient>(nullptr);
    QObject::connect(cliente.m_pControl.get(), &VCThreadControlClient::refrescoCache, cliente.m_pVentana.get(),
                     &VCVentanaCliente::OnRefrescoCache);
    cliente.m_pControl->start();
}

static void BorraVentana(VCCliente &cliente)
{
    if (!cliente.m_bRechazada && cliente.m_pVentana->isVisible())
        cliente.m_pVentana->GuardaDisposicion();
    cliente.m_pVentana.reset();
    QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);     // deletes controls, which still use the branches
}

// Ends all background processes. If one doesn't end within a minute, because it is in a library or waits
// for another program, the client exits: the process still uses the branches, so they can't be deleted.
// The server then rolls back its transaction.
static void TerminaElFondo(VCCliente &cliente)
{
    if (GetGestorMultitarea()->Termina())
        return;
    cliente.m_app.SaveSettings();
    std::_Exit(EXIT_FAILURE);
}

// Steps before the login.
static const VCPasoCliente aPasosAlEmpezar[] = {
    CargaTextos,
    [](VCCliente &) { RegisterMetaTypes_BasicaLib(); },
    [](VCCliente &) { RegisterMetaTypes_ClientRunGuiLib(); },
    [](VCCliente &) { GetGestorMensajes()->Init(VCGestorMensajes::SalidaVentana, QCoreApplication::applicationName()); },
    [](VCCliente &) { QApplication::setWindowIcon(QIcon(QStringLiteral(":/Resources/mi_app_g.png"))); },
    [](VCCliente &c) { c.m_app.LoadSettings(); },
    [](VCCliente &) { VCKrtlClientSocket::m_bSocketsEnvolventesAutomaticos = true; },        // false: each call opens a connection
    [](VCCliente &) { GetGestorEnganchesClient()->LoadFile(); },
    [](VCCliente &) { CreateGestorTcpServer()->SetApp(qApp); },
    [](VCCliente &) { CreateGestorMultitarea(); },
};

// Steps after the application's boxes and branches have been loaded.
static const VCPasoCliente aPasosAlAbrir[] = {
    [](VCCliente &) { GetEstibador()->ResolverPuntosDeInsercion(); },
    CreaCestas,
    CreaObjetosDeScripts,
    [](VCCliente &c) { c.m_app.SetIdiomasCaja(CajaAbierta(c)); },
    [](VCCliente &c) { GetGestorRunDll()->InitFromEstibador(c.m_pRaiz->m_szServidor); },
    [](VCCliente &c) { GetGestorDispositivosSerie()->ConstruirDispositivos(CajaAbierta(c)); },
    [](VCCliente &) { GetGestorMultitarea()->CrearAllColas(); },
    AbreVentana,
    EmpiezaControl,
};

// Sends the messages that users have written since the last exchange. Otherwise they would be lost.
static void EnviaCorreoPendiente(VCCliente &cliente)
{
    QList<VCKrtlMail *> pendientes;
    GetGestorKurioClient()->GetKuriosEnviar(pendientes);
    if (!pendientes.isEmpty())
        RemotoAdminSendReceiveKurio(cliente.m_pRaiz->m_szServidor, cliente.m_pRaiz->m_szClave);
}

// Closes the branches without messages. Otherwise, if the server is down, the user would get one for each branch.
static void CierraSesiones(VCCliente &)
{
    const QScopedValueRollback<bool> silencio(VCLlamadaRemota::EnSilencio(), true);
    const QObject sinBarra;                               // without a receiver, texts for the status bar open message boxes
    QObject::connect(GetGestorMensajes(), &VCGestorMensajes::sigOutput2, &sinBarra, [] {});
    GetGestorSucursalesRun()->DeleteAllSucursalesRun();
}

// Steps at the end of the program. Their order matters: whatever runs must end before the objects that it uses are deleted.
static const VCPasoCliente aPasosAlCerrar[] = {
    [](VCCliente &c) { c.m_pControl.reset(); },
    TerminaElFondo,
    [](VCCliente &) { GetGestorTcpServer()->StopAllProtocolos(); },
    [](VCCliente &) { GetGestorTcpServer()->EsperaConexiones(30000); },
    [](VCCliente &) { GetGestorDispositivosSerie()->DeleteAllDispositivosSerie(); },
    BorraVentana,
    RetiraObjetosDeScripts,
    EnviaCorreoPendiente,
    CierraSesiones,
};

void VCCliente::PreparaProceso()
{
    VCApplication::OnInitMain();
    QCoreApplication::setAttribute(Qt::AA_ShareOpenGLContexts);
}

VCCliente::VCCliente()
    : m_app(QStringLiteral("Pellow"))
    , m_bDepurar(QCoreApplication::arguments().contains(QLatin1String("/debug")))
{
    for (const VCPasoCliente paso : aPasosAlEmpezar)
        paso(*this);
}

VCCliente::~VCCliente()
{
    Cierra();
    m_app.SaveSettings();
}

bool VCCliente::Abre(VCDestino const &destino)
{
    m_pRaiz = AbreAplicacion(destino);
    if (!m_pRaiz)
        return false;
    for (const VCPasoCliente paso : aPasosAlAbrir)
        paso(*this);
    return !m_bRechazada;
}

void VCCliente::Cierra()
{
    if (!m_pRaiz)
        return;
    const VCEsperaServidor::ConPrisa prisa;
    for (const VCPasoCliente paso : aPasosAlCerrar)
        paso(*this);
    m_pRaiz = nullptr;
}
