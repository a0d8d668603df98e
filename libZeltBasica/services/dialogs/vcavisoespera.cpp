#include "vcavisoespera.h"
#include "protocol/sockets/vcesperaservidor.h"
#include <QAbstractEventDispatcher>
#include <QApplication>
#include <QDialogButtonBox>
#include <QLabel>
#include <QOffscreenSurface>
#include <QOpenGLContext>
#include <QProgressDialog>
#include <QPushButton>
#include <QVBoxLayout>
#include <QWindow>
#include <algorithm>
#include <private/qguiapplication_p.h>

static constexpr int nHastaElAviso = 1500;                // milliseconds; the waits of an action are added up

bool VCAvisoEspera::Oye(QWindow *pWindow) { return pWindow && pWindow->isVisible() && !QGuiApplicationPrivate::instance()->isWindowBlocked(pWindow); }

// Returns the notice or progress dialog that is shown, if the user can press its button. These dialogs aren't modal and
// never have the focus, because Qt drops keys for windows behind a modal dialog.
QDialog *VCAvisoEspera::GetProgreso()
{
    const QWidgetList ventanas = QApplication::topLevelWidgets();
    const auto it = std::find_if(ventanas.begin(), ventanas.end(), [](QWidget *p) {
        return p->isVisible() && (p->windowFlags() & Qt::WindowDoesNotAcceptFocus) && qobject_cast<QDialog *>(p) && Oye(p->windowHandle());
    });
    return it == ventanas.end() ? nullptr : static_cast<QDialog *>(*it);
}

VCAvisoEspera *VCAvisoEspera::Get()
{
    static std::unique_ptr<VCAvisoEspera> pAviso;
    if (!pAviso) {
        pAviso.reset(new VCAvisoEspera);
        qAddPostRoutine([] { pAviso.reset(); });
    }
    return pAviso.get();
}

void VCAvisoEspera::Empieza()
{
    m_nEsperas++;
    VigilaElFin();
    if (m_nEsperado >= nHastaElAviso && m_atendido.hasExpired(VCEsperaServidor::nTramo))
        Atiende();                                        // after many short waits
}

bool VCAvisoEspera::Sigue(int nMilisegundos)
{
    // An open list or menu grabs mouse and keyboard: without this it would get the user's
    // clicks and keys for other programs.
    if (QWidget const *p = nMilisegundos >= VCEsperaServidor::nTramo ? QApplication::activePopupWidget() : nullptr) {
        p->windowHandle()->setMouseGrabEnabled(false);
        p->windowHandle()->setKeyboardGrabEnabled(false);
    }
    if (!m_bCancelada && m_nEsperado + nMilisegundos >= nHastaElAviso)
        Atiende();
    return !m_bCancelada;
}

void VCAvisoEspera::DejaPasar(QEventLoop::ProcessEventsFlags flags)
{
    const Trabajo trabajo;
    VigilaElFin();
    // A QML page may read records while it is drawn. Windows that are painted meanwhile change the current OpenGL context.
    const QPointer<QOpenGLContext> pContexto(QOpenGLContext::currentContext());
    const QPointer<QOffscreenSurface> pPagina(pContexto ? dynamic_cast<QOffscreenSurface *>(pContexto->surface()) : nullptr);
    QCoreApplication::processEvents(flags);
    if (pContexto && pPagina)
        pContexto->makeCurrent(pPagina);
    AnotaVisto();
}

void VCAvisoEspera::Ejecuta(QEventLoop &bucle)
{
    const Trabajo trabajo(1);
    VigilaElFin();
    bucle.exec(QEventLoop::ExcludeUserInputEvents);
}

QDialog *VCAvisoEspera::Muestra()
{
    if (QDialog *pProgreso = GetProgreso())
        return pProgreso;
    QWidget *pModal = QApplication::activeModalWidget();
    QWidget *pDetras = pModal ? pModal : QApplication::activeWindow();
    if (m_pAviso && (m_pAviso->isVisible() || m_pAviso->parentWidget() == pDetras)) {
        m_pAviso->show();
        return m_pAviso;
    }
    // Without the focus: otherwise a user who is typing would press its button. The notice is deleted with
    // the window behind it, or with this object.
    m_pAviso = new QDialog(pDetras, Qt::Dialog | Qt::CustomizeWindowHint | Qt::WindowTitleHint | Qt::WindowDoesNotAcceptFocus);
    if (!pDetras)
        connect(this, &QObject::destroyed, m_pAviso, [pAviso = m_pAviso.data()] { delete pAviso; });
    m_pAviso->setObjectName(QStringLiteral("esperaServidor"));
    m_pAviso->setAttribute(Qt::WA_ShowWithoutActivating);
    m_pAviso->setAttribute(Qt::WA_QuitOnClose, false);    // or the program would go on running, invisibly, after its window is closed
    m_pAviso->setWindowTitle(QGuiApplication::applicationDisplayName());
    auto *pBotones = new QDialogButtonBox;
    pBotones->addButton(QCoreApplication::translate("VCEsperaServidor", "Cancelar"), QDialogButtonBox::RejectRole)->setFocusPolicy(Qt::NoFocus);
    connect(pBotones, &QDialogButtonBox::rejected, this, [this] { m_bCancelada = Espera(); });
    auto *pDentro = new QVBoxLayout(m_pAviso);
    pDentro->addWidget(new QLabel(QCoreApplication::translate("VCEsperaServidor", "Esperando a que el servidor responda...")));
    pDentro->addWidget(pBotones);
    m_pAviso->show();
    return m_pAviso;
}

void VCAvisoEspera::Atiende()
{
    const int nNivel = QThread::currentThread()->loopLevel();
    if (nNivel <= m_nAtiende)                             // an event has started another wait: the outer one has the notice
        return;
    const QScopedValueRollback<int> atiende(m_nAtiende, nNivel);
    const QPointer<QProgressDialog> pProgreso(qobject_cast<QProgressDialog *>(Muestra()));
    QAbstractEventDispatcher::instance()->wakeUp();       // or Qt doesn't handle events that a loop without user input has skipped
    DejaPasar(QEventLoop::ExcludeSocketNotifiers | QEventLoop::X11ExcludeTimers);
    m_atendido.start();
    m_bCancelada = m_bCancelada || (pProgreso && pProgreso->wasCanceled());
    if (!m_bCancelada)
        return;
    OlvidaEntradas();                                     // the user has cancelled: drops what was typed before
    Esconde();
}

// Hides the notice. It isn't deleted, because a message box may use it as the window behind it.
void VCAvisoEspera::Esconde()
{
    if (m_pAviso)
        m_pAviso->hide();
}
