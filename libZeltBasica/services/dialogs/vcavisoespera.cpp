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

static constexpr int nHastaElAviso = 1500;                // milliseconds of waiting in all

bool VCAvisoEspera::Oye(QWindow *pWindow) { return pWindow && pWindow->isVisible() && !QGuiApplicationPrivate::instance()->isWindowBlocked(pWindow); }

// The notice of a wait, or the progress of what works, as long as the user can press its button. It isn't modal, nor takes the focus:
// Qt drops keys for windows behind a modal one.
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
        Atiende();                                        // many short waits
}

bool VCAvisoEspera::Sigue(int nMilisegundos)
{
    // An open list or menu would receive what the user clicks and types in other programs.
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
    // A QML page may ask for its rows while it is drawn, and each window that is painted meanwhile makes its own context current.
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
    // Without the focus: who types on would else press its button. It dies with the window behind it, or at the end.
    m_pAviso = new QDialog(pDetras, Qt::Dialog | Qt::CustomizeWindowHint | Qt::WindowTitleHint | Qt::WindowDoesNotAcceptFocus);
    if (!pDetras)
        connect(this, &QObject::destroyed, m_pAviso, [pAviso = m_pAviso.data()] { delete pAviso; });
    m_pAviso->setObjectName(QStringLiteral("esperaServidor"));
    m_pAviso->setAttribute(Qt::WA_ShowWithoutActivating);
    m_pAviso->setAttribute(Qt::WA_QuitOnClose, false);    // or the program goes on, unseen, when its window closes before this one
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
    if (nNivel <= m_nAtiende)                             // an event begins a wait of its own: the outer one has the notice
        return;
    const QScopedValueRollback<int> atiende(m_nAtiende, nNivel);
    const QPointer<QProgressDialog> pProgreso(qobject_cast<QProgressDialog *>(Muestra()));
    QAbstractEventDispatcher::instance()->wakeUp();       // or Qt skips what a loop without user input has passed over
    DejaPasar(QEventLoop::ExcludeSocketNotifiers | QEventLoop::X11ExcludeTimers);
    m_atendido.start();
    m_bCancelada = m_bCancelada || (pProgreso && pProgreso->wasCanceled());
    if (!m_bCancelada)
        return;
    OlvidaEntradas();                                     // whoever cancels isn't typing on
    Esconde();
}

// Not deleted: a message box may have taken it for the window to stand before.
void VCAvisoEspera::Esconde()
{
    if (m_pAviso)
        m_pAviso->hide();
}
