/*
 * Gives the main window its languages menu, its notice of new internal messages and a way to start
 * the program again. The language entries are actions of one group and carry their locale as data.
 * A click saves the choice for the next start, while a locale change reported by the application
 * only moves the tick. Signals of the message client put a button into the status bar; this button
 * and the menu entry both open the mail dialog, which clears the notice.
 */
#include "vcmainwindowmap.h"
#include "model/vcgestormensajes.h"
#include "model/values/vcstringsmapidiomas.h"
#include "processes/vcprocesador.h"
#include "protocol/mail/vcgestorkurioclient.h"
#include "protocol/mail/vckrtlmail.h"
#include "services/vctraductorapp.h"
#include "vcapplicationmap.h"
#include "vcgestorrecursos.h"
#include "shell/mail/vcmaildlg.h"
#include <QActionGroup>
#include <QApplication>
#include <QMenu>
#include <QProcess>
#include <QPushButton>
#include <QStatusBar>

static VCApplicationMap *GetApplicationMap()
{
    return qobject_cast<VCApplicationMap *>(GetApplication());
}

VCMainWindowMap::VCMainWindowMap(QString const &szNombre, QWidget *pParent, Qt::WindowFlags flags)
    : VCMainWindow(szNombre, pParent, flags)
{
    qRegisterMetaType<VCKrtlMail *>("VCKrtlMail*");      // messages arrive in another thread
    // The slots belong to the window, so Qt queues a signal from another thread and runs them in
    // the window's thread, where they may touch widgets.
    connect(GetGestorKurioClient(), &VCGestorKurioClient::kurioReceived, this, &VCMainWindowMap::ShowAvisoKurioRecibidos);
    connect(GetGestorKurioClient(), &VCGestorKurioClient::kurioAlertReceived, this, &VCMainWindowMap::ShowAvisoKurioAlertRecibido);
    GetGestorMensajes()->Init(VCGestorMensajes::SalidaVentana, szNombre);
    setWindowTitle(QStringLiteral("Korlan %1").arg(szNombre));
#ifdef Q_OS_MACOS
    auto *pMenuDock = new QMenu;                         // the system keeps it until the program ends
    connect(pMenuDock->addAction(tr("Abrir nueva ventana")), &QAction::triggered, this, &VCMainWindowMap::OnNuevaInstanciaEjecutable);
    pMenuDock->setAsDockMenu();
#endif
    if (VCApplicationMap const *pApp = GetApplicationMap())
        connect(pApp, &VCApplicationMap::currentLocaleChange, this, &VCMainWindowMap::OnCurrentLocaleChange);
}

// Also deletes the process debugger.
VCMainWindowMap::~VCMainWindowMap()
{
    VCProcesador::destroyDebugger();
}

QMenu *VCMainWindowMap::createMenuVer()
{
    // The first call decides the content: if createMenuVerOffline() has already built the menu, it
    // is returned as it is, without the message entry.
    if (!m_pMenuVer) {
        createMenuVerOffline();
        m_pMenuVer->addAction(createActionKurio());
        m_pMenuVer->addSeparator();
    }
    return m_pMenuVer;
}

QMenu *VCMainWindowMap::createMenuVerOffline()
{
    if (!m_pMenuVer) {
        VCMainWindow::createMenuVer();
        m_pMenuPersonalizar->addMenu(createMenuAndActionsIdiomas());
    }
    return m_pMenuVer;
}

// Returns the name of a language in that language, so that users find theirs even if they can't read the current one.
static QString GetNombreIdioma(QLocale const &locale)
{
    QString szIdioma = locale.nativeLanguageName();
    if (szIdioma.isEmpty())                              // the "C" locale
        szIdioma = QLocale::languageToString(locale.language());
    szIdioma[0] = szIdioma.at(0).toUpper();
    const QString szPais = locale.nativeCountryName();
    // The country is left out if the language name already has it: "Español de España" with
    // "España" stays as it is, but "Deutsch" with "Deutschland" becomes "Deutsch, Deutschland".
    return szPais.isEmpty() || szIdioma.contains(szPais) ? szIdioma : VCMainWindowMap::tr("%1, %2").arg(szIdioma, szPais);
}

QMenu *VCMainWindowMap::createMenuAndActionsIdiomas()
{
    // Created once and kept, so the slot is connected a single time however often the menu is
    // filled. The group is exclusive by default: ticking one entry clears the others.
    if (!m_pGrupoIdiomas) {
        m_pGrupoIdiomas = new QActionGroup(this);
        connect(m_pGrupoIdiomas, &QActionGroup::triggered, this, &VCMainWindowMap::OnIdiomaChange);
    }
    qDeleteAll(m_pGrupoIdiomas->actions());              // this also removes them from all menus
    // The action it pointed to has just been deleted, and the function may return before a new one
    // exists.
    m_pActionIdiomaSistema = nullptr;
    if (!m_pMenuIdiomas)
        m_pMenuIdiomas = new QMenu(tr("Idiomas"), this);
    m_pMenuIdiomas->clear();
    VCApplicationMap const *pApp = GetApplicationMap();
    if (!pApp)
        return m_pMenuIdiomas;

    const auto anade = [this](QString const &szTexto, QLocale const &locale, bool bMarcado) {
        auto *pAction = new QAction(szTexto, this);
        pAction->setCheckable(true);
        pAction->setChecked(bMarcado);
        pAction->setData(locale);
        m_pGrupoIdiomas->addAction(pAction);
        m_pMenuIdiomas->addAction(pAction);
        return pAction;
    };
    const QLocale sistema = QLocale::system();
    const bool bSistema = pApp->m_bIsTheSystemLocale;
    const bool bFalta = bSistema && pApp->m_pTraductor->GetCurrentLocale() != sistema;
    m_pActionIdiomaSistema = anade(tr("Sistema (%1)%2").arg(GetNombreIdioma(sistema), bFalta ? tr(" Unavailable") : QString()), sistema, bSistema);
    m_pMenuIdiomas->addSeparator();
    const QList<QLocale> aIdiomas = pApp->m_pTraductor->GetIdiomasDisponibles();
    // While the system's language is chosen, no entry of this list gets the tick, even for the
    // same language, because the tick belongs to the system entry.
    for (QLocale const &locale : aIdiomas)
        anade(GetNombreIdioma(locale), locale, !bSistema && locale == VCStringsMapIdiomas::m_localeCurrent);
    return m_pMenuIdiomas;
}

// Adds a copy of the languages menu to the new menu, and keeps another copy for the next call.
void VCMainWindowMap::DuplicarSubMenusVer()
{
    const auto copia = [this] {
        auto *pCopia = new QMenu(m_pMenuIdiomas->title(), this);
        // The menus share the same QAction objects, so the ticks, the group and the deletion of
        // old entries work for the copies too.
        pCopia->addActions(m_pMenuIdiomas->actions());
        return pCopia;
    };
    if (!m_pMenuIdiomas)
        createMenuAndActionsIdiomas();
    VCMainWindow::DuplicarSubMenusVer();
    m_pMenuIdiomas = copia();
    m_pMenuPersonalizar->addMenu(m_pMenuIdiomas);
    m_pMenuIdiomas = copia();
}

void VCMainWindowMap::OnIdiomaChange(QAction *pAction)
{
    GetGestorMensajes()->Send(tr("Debe reiniciar la aplicación para que el cambio surta efecto"), VCGestorMensajes::Informacion, 0);
    // The pointer is compared, not the locale, because the list can also hold the system's
    // language as an ordinary entry. Building the locale again from its name drops the user's own
    // formats that QLocale::system() carries.
    if (VCApplicationMap *pApp = GetApplicationMap())
        pApp->SaveSettingsIdiomas(QLocale(pAction->data().toLocale().name()), pAction == m_pActionIdiomaSistema);
}

void VCMainWindowMap::OnCurrentLocaleChange(const QLocale &locale)
{
    const QList<QAction *> aActions = m_pGrupoIdiomas ? m_pGrupoIdiomas->actions() : QList<QAction *>();
    for (QAction *pAction : aActions) {
        if (pAction->data().toLocale() == locale) {
            // Doesn't emit triggered, so OnIdiomaChange() isn't run and the choice isn't saved
            // again.
            pAction->setChecked(true);
            break;
        }
    }
}

void VCMainWindowMap::OnNuevaInstanciaEjecutable()
{
    QProcess::startDetached(QCoreApplication::arguments().value(0), {});
}

// --- internal messages

QAction *VCMainWindowMap::createActionKurio()
{
    if (!m_pActionKurio) {
        m_pActionKurio = new QAction(GetGestorRecursos()->GetIcono(VCGestorRecursos::tm_mensajeria), tr("Mensajes y alertas"), this);
        connect(m_pActionKurio, &QAction::triggered, this, &VCMainWindowMap::onKurio);
    }
    return m_pActionKurio;
}

void VCMainWindowMap::ShowAvisoKurioRecibidos()
{
    if (!m_pAvisoKurio) {
        m_pAvisoKurio = new QPushButton(GetGestorRecursos()->GetIcono(VCGestorRecursos::tm_mensajeria), QString(), this);
        m_pAvisoKurio->setFlat(true);
        m_pAvisoKurio->setToolTip(tr("Púlseme para ver los mensajes recibidos"));
        m_pAvisoKurio->setMaximumHeight(statusBar()->height());
        connect(m_pAvisoKurio, &QPushButton::clicked, this, &VCMainWindowMap::onKurio);
    }
    statusBar()->removeWidget(m_pAvisoKurio);            // the button may be there already
    statusBar()->addPermanentWidget(m_pAvisoKurio);
    // Needed each time, because removeWidget() hides the button.
    m_pAvisoKurio->show();
}

void VCMainWindowMap::ShowAvisoKurioAlertRecibido(VCKrtlMail *)
{
    // Goes first because it creates the button that the lines below change.
    ShowAvisoKurioRecibidos();
    QApplication::beep();
    m_pAvisoKurio->setText(tr("Alerta recibida"));
    m_pAvisoKurio->setIcon(GetGestorRecursos()->GetIcono(VCGestorRecursos::tm_nuevomensaje));
}

void VCMainWindowMap::HideAvisoKurioRecibidos()
{
    if (!m_pAvisoKurio)
        return;
    statusBar()->removeWidget(m_pAvisoKurio);
    // The button is used again, so the text of an alert must not stay for the next ordinary
    // message.
    m_pAvisoKurio->setText(QString());
    m_pAvisoKurio->setIcon(GetGestorRecursos()->GetIcono(VCGestorRecursos::tm_nuevomensaje));
}

void VCMainWindowMap::onKurio()
{
    HideAvisoKurioRecibidos();
    // exec() blocks here but keeps handling events, so a message that arrives while the dialog is
    // open can show the button again.
    VCMailDlg(GetUrlServidorKurio(), GetUsuarioKurio(), GetClaveConexionKurio(), this).exec();
    HideAvisoKurioRecibidos();                           // the dialog has also shown the messages received meanwhile
}
