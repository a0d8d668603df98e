/*
 * Starts and ends the development environment. The constructor loads settings, hooks and the list
 * of solutions before it creates the window, because the window and its scripts work with them.
 * The destructor goes the other way: it closes the solution, deletes the window and saves the
 * settings last. Text thrown by an event handler ends in notify(), which turns it into a message.
 */
#include "vcentorno.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "mensajes.h"
#include "protocol/mail/vcgestorkurioclient.h"
#include "protocol/sockets/vckrtlclientsocket.h"
#include "script/edit/vckorlanappeditobjectforscript.h"
#include "script/marcoscript.h"
#include "services/carpetasusuario.h"
#include "services/sessions/vcgestorenganchesclient.h"
#include "services/vctraductorapp.h"
#include "shell/windows/vcsettingsmainwindow.h"
#include "vcsolucionabierta.h"
#include "vcventanaentorno.h"
#include <QDir>
#include <QTimer>
#include <QUrl>

// Catches text exceptions only; other types pass through. The message waits for the event loop, so
// the failed handler has been left before it appears. Returning true marks the event as handled.
bool VCAplicacionEntorno::notify(QObject *pReceptor, QEvent *pEvento)
{
    try {
        return QApplication::notify(pReceptor, pEvento);
    } catch (char const *) {
        QTimer::singleShot(0, this, [] {
            Avisa(Drafton::tr("No se ha hecho el cambio: el proyecto no está desprotegido."));
        });
        return true;
    }
}

void VCEntorno::PreparaProceso()
{
    VCApplication::OnInitMain();
    // Qt reads this attribute when its application object is created, so setting it later would
    // have no effect.
    QCoreApplication::setAttribute(Qt::AA_ShareOpenGLContexts);
}

static void AvisaDeSolucionesPerdidas()
{
    QString szCarpeta;
    GetPathDirSitios(szCarpeta);
    Avisa(Drafton::tr("No se ha podido leer la lista de las soluciones de este equipo. Sus proyectos siguen en %1\n\n"
                      "Para recuperar una, cree una solución que se llame como su carpeta.").arg(QDir::toNativeSeparators(szCarpeta)));
}

VCEntorno::VCEntorno() : m_app(QStringLiteral("Drafton"))
{
    using T = VCTraductorApp;
    m_app.m_pTraductor->AddLibrerias({T::eQtBase, T::eQtScript, T::eVeradizo, T::eZeltBasica, T::eZeltGui, T::eZeltGuiMap});
    m_app.m_pTraductor->AddFicheroIdiomas(QStringLiteral("Drafton"), false);
    m_app.m_pTraductor->SetIdiomasDisponibles({QLocale(QLocale::Spanish), QLocale(QLocale::English), QLocale(QLocale::Chinese)});
    m_app.LoadSettings();
    RegisterMetaTypes_BasicaLib();
    VCKrtlClientSocket::m_bSocketsEnvolventesAutomaticos = true;         // otherwise each call opens a connection
    VCGestorKurioClient::m_bSendInmediato = true;                        // otherwise messages would wait for VigilaBloqueos()
    GetEstibador()->m_bModoEdicion = true;
    GetGestorEnganchesClient()->LoadFile();
    QString szSitios;
    GetPathDirSitios(szSitios);
    // True: the list of solutions is damaged or missing. On the first start there are no folders either.
    const bool bPerdidas = !GetEstibador()->LoadSitios() && !QDir(szSitios).isEmpty(QDir::Dirs | QDir::NoDotAndDotDot);
    m_pVentana = std::make_unique<VCVentanaEntorno>();
    auto *pAppScript = new VCKorlanAppEditObjectForScript(nullptr, m_pVentana.get());
    SetAppGlobalForJavaScript(pAppScript);
    QObject::connect(m_pVentana.get(), &VCVentanaEntorno::cajaActualCambiada, pAppScript, &VCKorlanAppEditObjectForScript::SetCaja);
    m_pVentana->show();
    // The timer shows the message once the event loop runs. The window is its context: if it is
    // destroyed first, the call is dropped.
    if (bPerdidas)
        QTimer::singleShot(0, m_pVentana.get(), AvisaDeSolucionesPerdidas);
}

VCEntorno::~VCEntorno()
{
    // A process has ended the program: closeEvent() hasn't saved the settings.
    if (m_pVentana->isVisible())
        m_pVentana->SaveSettings(VCSettingsMainWindow::eTodo);
    // Needs the window, which holds the solution. The script object also points to the window, so
    // the global is cleared before reset().
    m_pVentana->GetSolucion().Termina();
    SetAppGlobalForJavaScript(nullptr);
    m_pVentana.reset();
    // The event loop no longer runs here, so objects passed to deleteLater() would stay. This
    // deletes them while m_app still exists.
    QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
    m_app.SaveSettings();
}

void VCEntorno::AbreArgumentos()
{
    QUrl url;
    if (m_app.GetLumoFromArgs(url))
        m_pVentana->GetSolucion().Abre(url);
}
