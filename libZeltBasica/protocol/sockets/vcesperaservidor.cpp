#include "vcesperaservidor.h"
#include "services/memoria.h"
#include <QAbstractButton>
#include <QAbstractEventDispatcher>
#include <QApplication>
#include <QBasicTimer>
#include <QDialog>
#include <QDialogButtonBox>
#include <QInputMethodEvent>
#include <QKeyEvent>
#include <QLabel>
#include <QMouseEvent>
#include <QPointer>
#include <QProgressDialog>
#include <QPushButton>
#include <QScopedValueRollback>
#include <QThread>
#include <QTimer>
#include <QVBoxLayout>
#include <QWindow>
#include <algorithm>
#include <atomic>
#include <deque>
#include <memory>
#include <qpa/qwindowsysteminterface_p.h>

// Qt's own way to play input again; it handles shortcuts and the focus as if it came from the screen.
Q_GUI_EXPORT void qt_handleKeyEvent(QWindow *pWindow, QEvent::Type eTipo, int nTecla, Qt::KeyboardModifiers modificadores,
                                    QString const &szTexto, bool bRepetida, ushort nVeces);
Q_GUI_EXPORT void qt_handleMouseEvent(QWindow *pWindow, QPointF const &local, QPointF const &global, Qt::MouseButtons pulsados,
                                      Qt::MouseButton boton, QEvent::Type eTipo, Qt::KeyboardModifiers modificadores, int nTiempo);
Q_WIDGETS_EXPORT bool qt_tryModalHelper(QWidget *pWidget, QWidget **ppModal);       // false: behind a modal window

namespace {
constexpr int nHastaElAviso = 1500;                       // milliseconds of waiting in all
constexpr int nSilencioAlSalir = 3000;
constexpr int nMirada = 10;                               // from one look to the next, whether what was typed can go on
constexpr int nHastaElFoco = 500;                         // what a window that opens is given to get the keyboard

// Of the program that is leaving, for all its threads.
std::atomic<bool> bTermina {false};
std::atomic<bool> bSinServidor {false};

// The notice of a wait, or the progress of what works, as long as the user can press its button. While it is up all other windows
// wait. It isn't modal, nor takes the focus: Qt drops keys for windows behind a modal one.
static QDialog *GetProgreso()
{
    const QWidgetList ventanas = QApplication::topLevelWidgets();
    const auto it = std::find_if(ventanas.begin(), ventanas.end(), [](QWidget *p) {
        return p->isVisible() && (p->windowFlags() & Qt::WindowDoesNotAcceptFocus) && qobject_cast<QDialog *>(p) && qt_tryModalHelper(p, nullptr);
    });
    return it == ventanas.end() ? nullptr : static_cast<QDialog *>(*it);
}

// The interface's side of all waits. It lives from the first one to the end of the application object.
class VCAvisoEspera : public QObject, private QWindowSystemEventHandler
{
public:
    VCAvisoEspera()
    {
        qApp->installEventFilter(this);
        QWindowSystemInterfacePrivate::installWindowSystemEventHandler(this);
    }

    static VCAvisoEspera *Get()
    {
        static std::unique_ptr<VCAvisoEspera> pAviso;
        if (!pAviso) {
            pAviso.reset(new VCAvisoEspera);
            qAddPostRoutine([] { pAviso.reset(); });
        }
        return pAviso.get();
    }

    // Back in the event loop, what the user began is over.
    void Empieza()
    {
        m_nEsperas++;
        VigilaElFin();
        if (m_nEsperado >= nHastaElAviso && m_atendido.hasExpired(VCEsperaServidor::nTramo))
            Atiende();                                    // many short waits
    }
    void Termina(int nMilisegundos)
    {
        m_nEsperas--;
        m_nEsperado += nMilisegundos;
    }
    bool Sigue(int nMilisegundos)
    {
        if (!m_bCancelada && m_nEsperado + nMilisegundos >= nHastaElAviso)
            Atiende();
        return !m_bCancelada;
    }
    void DejaPasar(QEventLoop::ProcessEventsFlags flags)
    {
        const QScopedValueRollback<int> nivel(m_nNivelPasa, QThread::currentThread()->loopLevel());
        VigilaElFin();
        QCoreApplication::processEvents(flags);
        m_pVisto = GetProgreso();
    }
    void Ejecuta(QEventLoop &bucle)
    {
        const QScopedValueRollback<int> nivel(m_nNivelPasa, QThread::currentThread()->loopLevel() + 1);
        VigilaElFin();
        bucle.exec(QEventLoop::ExcludeUserInputEvents);
    }
    bool EstaCancelada() const { return m_bCancelada; }
    bool Espera() const { return m_nEsperas > 0; }

    // While there is one, something that the user has begun runs in a moment: what he does next may be for what that opens.
    struct Turno
    {
        Turno()
        {
            s_nTurnos++;
            Get()->VigilaElFin();
            qApp->installEventFilter(Get());
        }
        ~Turno() { s_nTurnos--; }
        Q_DISABLE_COPY(Turno)
    };

protected:
    bool eventFilter(QObject *pReceptor, QEvent *pEvento) override;
    void timerEvent(QTimerEvent *) override;

private:
    bool sendEvent(QWindowSystemInterfacePrivate::WindowSystemEvent *pEvento) override;

    struct Entrada
    {
        QPointer<QWindow> pWindow;
        QEvent::Type eTipo;
        Qt::KeyboardModifiers modificadores;
        int nTecla;
        QString szTexto;
        bool bRepetida;
        QPointF local, global;
        Qt::MouseButtons pulsados;
        Qt::MouseButton boton;
        int nTiempo;
        QPointer<QWidget> pPulsado {};                    // the button that the mouse was on, else the window; or a key's, from GetBotonDeNuevo()
        bool bDeNuevo = false;
    };

    void VigilaElFin()
    {
        if (!m_ocioso.isActive())
            m_ocioso.start(0, this);
    }
    bool HayTurno() const { return s_nTurnos && !Espera(); }
    void Atiende();
    bool HayQuienOiga();
    QDialog *Muestra();
    void Esconde();
    bool Retiene(QObject *pReceptor, QEvent *pEvento);
    QPushButton *GetBotonDeNuevo(QWindow const *pWindow, QKeyEvent const &tecla) const;
    void Repone(Entrada const &entrada);

    static inline int s_nTurnos = 0;
    QBasicTimer m_ocioso;
    int m_nEsperas = 0;
    int m_nEsperado = 0;                                  // milliseconds, since the event loop last ran
    bool m_bCancelada = false;
    bool m_bAtendiendo = false;
    int m_nNivel = 0;                                     // of the event loops, meanwhile
    int m_nNivelRepone = -1;                              // the same while input is played again …
    int m_nNivelPasa = -1;                                // … or a run lets events pass: whoever stops it may type on at once
    QElapsedTimer m_atendido;
    QElapsedTimer m_sinFoco;                              // since a key has waited for the window that opens
    QPointer<QDialog> m_pAviso;
    QPointer<QDialog> m_pVisto;                           // that, or a progress: the user has had it before him
    std::deque<Entrada> m_entradas;                       // made during the wait, in their order
    bool m_bEnVano = false;                               // the click being played was for a button that has gone, or would press one that has come: it is dropped
};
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
    if (m_bAtendiendo && nNivel <= m_nNivel)              // an event begins a wait of its own: the outer one has the notice
        return;
    const QScopedValueRollback<bool> atendiendo(m_bAtendiendo, true);
    const QScopedValueRollback<int> repone(m_nNivelRepone, -1), nivel(m_nNivel, nNivel);
    VigilaElFin();                                        // a dialog may have ended the watch
    const QPointer<QProgressDialog> pProgreso(qobject_cast<QProgressDialog *>(Muestra()));
    qApp->installEventFilter(this);                       // before all others
    QAbstractEventDispatcher::instance()->wakeUp();       // or Qt skips what a loop without user input has passed over
    QCoreApplication::processEvents(QEventLoop::ExcludeSocketNotifiers | QEventLoop::X11ExcludeTimers);
    m_pVisto = GetProgreso();
    m_atendido.start();
    m_bCancelada = m_bCancelada || (pProgreso && pProgreso->wasCanceled());
    if (!m_bCancelada)
        return;
    m_entradas.clear();                                   // whoever cancels isn't typing on
    Esconde();
}

static bool EstaDetras(QWindow const *pWindow)
{
    QWidget *const pVentana = pWindow->handle() ? QWidget::find(pWindow->winId()) : nullptr;
    return pVentana && !qt_tryModalHelper(pVentana, nullptr);
}

static bool Oye(QWindow const *pWindow) { return pWindow && pWindow->isVisible() && !EstaDetras(pWindow); }

static bool SeEscribeEn(QWindow const *pWindow)
{
    QWidget const *const pVentana = QWidget::find(pWindow->winId());
    const auto dentro = pVentana ? pVentana->findChildren<QWidget *>() : QList<QWidget *>();
    return !pVentana || std::any_of(dentro.begin(), dentro.end(), [](QWidget const *p) {
        return p->isVisible() && p->isEnabled() && p->testAttribute(Qt::WA_InputMethodEnabled);
    });
}

// Qt would drop a key that was typed before a modal window opened, since it is for one behind that.
bool VCAvisoEspera::sendEvent(QWindowSystemInterfacePrivate::WindowSystemEvent *pEvento)
{
    if (pEvento->type == QWindowSystemInterfacePrivate::Key) {
        auto const *pTecla = static_cast<QWindowSystemInterfacePrivate::KeyEvent *>(pEvento);
        if (QWindow *pWindow = pTecla->window; pWindow && EstaDetras(pWindow)) {
            QKeyEvent tecla(pTecla->keyType, pTecla->key, pTecla->modifiers, pTecla->unicode, pTecla->repeat, pTecla->repeatCount);
            Retiene(pWindow, &tecla);
            return true;
        }
    }
    return QWindowSystemEventHandler::sendEvent(pEvento);
}

// The next key, if its window has gone or is blocked, is for the one in front, once the window system has given it the focus. A dialog
// in which nobody can write hears nothing that was typed before it. False: not yet, or nothing is left.
bool VCAvisoEspera::HayQuienOiga()
{
    const auto nadieLaOye = [](Entrada const &entrada) { return entrada.boton == Qt::NoButton && !Oye(entrada.pWindow); };
    if (!nadieLaOye(m_entradas.front()))
        return true;
    QWindow *pDelante = QGuiApplication::focusWindow();
    if (Oye(pDelante)) {
        m_sinFoco.invalidate();
    } else {
        if (!m_sinFoco.isValid())
            m_sinFoco.start();
        if (!m_sinFoco.hasExpired(nHastaElFoco))
            return false;
        QWidget *const pModal = QApplication::activeModalWidget();           // it will get it: else it would hear only what comes later
        pDelante = pModal ? pModal->windowHandle() : nullptr;
        if (pModal)
            QApplication::setActiveWindow(pModal);        // a field without the focus doesn't read what is typed
    }
    if (Oye(pDelante) && (!pDelante->isModal() || SeEscribeEn(pDelante)))
        m_entradas.front().pWindow = pDelante;
    else                                                  // all of them: the rest alone would mean something else
        m_entradas.erase(std::remove_if(m_entradas.begin(), m_entradas.end(), nadieLaOye), m_entradas.end());
    return !m_entradas.empty();
}

// Not deleted: a message box may have taken it for the window to stand before.
void VCAvisoEspera::Esconde()
{
    if (m_pAviso)
        m_pAviso->hide();
}

bool VCAvisoEspera::eventFilter(QObject *pReceptor, QEvent *pEvento)
{
    switch (pEvento->type()) {
    case QEvent::KeyPress:
    case QEvent::KeyRelease:
    case QEvent::ShortcutOverride:
    case QEvent::InputMethod:
    case QEvent::MouseButtonPress:
    case QEvent::MouseButtonRelease:
    case QEvent::MouseButtonDblClick:
    case QEvent::MouseMove:
    case QEvent::Wheel:
    case QEvent::ContextMenu:
    case QEvent::Close: {
        const int nNivel = QThread::currentThread()->loopLevel();
        const bool bCierra = pEvento->type() == QEvent::Close;
        if (GetProgreso())
            return Retiene(pReceptor, pEvento);
        if (m_nNivelPasa == nNivel)
            return !bCierra && Retiene(pReceptor, pEvento);          // what never ends and can't be stopped may go with its window
        return (m_bAtendiendo || !m_entradas.empty() || (HayTurno() && !bCierra)) && m_nNivelRepone != nNivel && Retiene(pReceptor, pEvento);
    }
    default:
        return false;
    }
}

// A list that has dropped down may be gone when input is played again. While it is open it hears all that its window gets.
static QWindow *GetVentanaDetras(QWindow *pWindow)
{
    while (pWindow && pWindow->type() == Qt::Popup && pWindow->transientParent())
        pWindow = pWindow->transientParent();
    return pWindow;
}

// Whoever presses Return or a button's letter first of all is impatient: that button's command may be what waits. What is pressed
// later may be for another form that has such a button.
QPushButton *VCAvisoEspera::GetBotonDeNuevo(QWindow const *pWindow, QKeyEvent const &tecla) const
{
    const bool bPrimera = std::all_of(m_entradas.begin(), m_entradas.end(), [&](Entrada const &entrada) {
        return entrada.eTipo == QEvent::KeyRelease || entrada.nTecla == Qt::Key_Alt || entrada.nTecla == tecla.key();
    });
    const bool bReturn = tecla.key() == Qt::Key_Return || tecla.key() == Qt::Key_Enter;
    QWidget const *pVentana = bPrimera && (bReturn || tecla.modifiers() == Qt::AltModifier) ? QWidget::find(pWindow->winId()) : nullptr;
    const auto botones = pVentana ? pVentana->findChildren<QPushButton *>() : QList<QPushButton *>();
    const auto it = std::find_if(botones.begin(), botones.end(), [&](QPushButton const *p) {
        return p->isVisible() && (bReturn ? p->isDefault() : p->shortcut() == QKeySequence(Qt::ALT + tecla.key()));
    });
    return it == botones.end() ? nullptr : *it;
}

static QWidget *GetPulsado(QWindow const *pWindow, QPoint const &punto)
{
    QWidget *const pVentana = QWidget::find(pWindow->winId());
    QWidget *const pDentro = pVentana ? pVentana->childAt(punto) : nullptr;
    return qobject_cast<QAbstractButton *>(pDentro) ? pDentro : pVentana;
}

// Input comes to windows first; composed characters go straight to the widget.
bool VCAvisoEspera::Retiene(QObject *pReceptor, QEvent *pEvento)
{
    const QEvent::Type eTipo = pEvento->type();
    auto *pWindow = qobject_cast<QWindow *>(pReceptor);
    if (eTipo == QEvent::InputMethod) {
        const QString szTexto = static_cast<QInputMethodEvent *>(pEvento)->commitString();
        for (const QEvent::Type e : {QEvent::KeyPress, QEvent::KeyRelease}) {
            if (!szTexto.isEmpty())
                m_entradas.push_back({GetVentanaDetras(QGuiApplication::focusWindow()), e, {}, 0, szTexto, false, {}, {}, {}, {}, 0});
        }
        return true;
    }
    if (!pWindow || pWindow->flags() & Qt::WindowDoesNotAcceptFocus)
        return false;
    VigilaElFin();
    if (eTipo == QEvent::ShortcutOverride) {
        pEvento->accept();                                // the key itself comes next
    } else if (eTipo == QEvent::KeyPress || eTipo == QEvent::KeyRelease) {
        auto const *pTecla = static_cast<QKeyEvent *>(pEvento);
        if (eTipo == QEvent::KeyPress && pTecla->key() == Qt::Key_Escape && m_pVisto && m_pVisto->isVisible()) {
            if (auto *pBoton = m_pVisto->findChild<QPushButton *>())
                pBoton->click();
            else if (m_bAtendiendo)
                m_bCancelada = true;
            return true;
        }
        pWindow = GetVentanaDetras(pWindow);
        QPushButton *const pBoton = eTipo == QEvent::KeyPress ? GetBotonDeNuevo(pWindow, *pTecla) : nullptr;
        m_entradas.push_back({pWindow, eTipo, pTecla->modifiers(), pTecla->key(), pTecla->text(), pTecla->isAutoRepeat(), {}, {}, {}, {}, 0,
                              pBoton, pBoton != nullptr});
    } else if (eTipo == QEvent::MouseButtonPress || eTipo == QEvent::MouseButtonRelease || eTipo == QEvent::MouseButtonDblClick) {
        auto const *pRaton = static_cast<QMouseEvent *>(pEvento);
        if (pRaton->flags() & Qt::MouseEventCreatedDoubleClick)
            return true;                                  // the second click, which comes next as a double one
        if (!pWindow->geometry().contains(pRaton->globalPos()))
            pWindow = GetVentanaDetras(pWindow);
        const QPoint punto = pWindow->mapFromGlobal(pRaton->globalPos());
        const int nTiempo = int(pRaton->timestamp()) - 1;                    // before the press that Qt has seen: else the two are a double click
        m_entradas.push_back({pWindow, eTipo, pRaton->modifiers(), 0, {}, false, punto, pRaton->screenPos(), pRaton->buttons(), pRaton->button(),
                              nTiempo, GetPulsado(pWindow, punto)});
    } else {
        pEvento->ignore();
    }
    return true;
}

void VCAvisoEspera::Repone(Entrada const &entrada)
{
    if (!entrada.pWindow || (entrada.bDeNuevo && !(entrada.pPulsado && entrada.pPulsado->isVisible())))
        return;
    const bool bPulsa = entrada.boton != Qt::NoButton && entrada.eTipo != QEvent::MouseButtonRelease;
    if (bPulsa)
        m_bEnVano = !entrada.pPulsado || !entrada.pPulsado->isVisible() || GetPulsado(entrada.pWindow, entrada.local.toPoint()) != entrada.pPulsado;
    if (entrada.boton != Qt::NoButton && m_bEnVano) {
        m_bEnVano = bPulsa;                               // and so is its release
        return;
    }
    const QScopedValueRollback<int> nivel(m_nNivelRepone, QThread::currentThread()->loopLevel());
    if (entrada.boton == Qt::NoButton)
        qt_handleKeyEvent(entrada.pWindow, entrada.eTipo, entrada.nTecla, entrada.modificadores, entrada.szTexto, entrada.bRepetida, 1);
    else
        qt_handleMouseEvent(entrada.pWindow, entrada.local, entrada.global, entrada.pulsados, entrada.boton, entrada.eTipo, entrada.modificadores,
                            entrada.nTiempo);
    if (bPulsa)
        QCoreApplication::sendPostedEvents(nullptr, QEvent::MouseButtonPress);         // a list that it has closed passes it on
}

// The event loop runs again, perhaps that of a dialog opened by what waited.
void VCAvisoEspera::timerEvent(QTimerEvent *)
{
    if (m_bAtendiendo && QThread::currentThread()->loopLevel() <= m_nNivel)
        return;                                           // somebody only lets events pass
    m_nEsperado = 0;
    m_bCancelada = false;
    m_atendido.invalidate();
    Esconde();
    const int nNivel = QThread::currentThread()->loopLevel();
    const bool bSigue = HayTurno() || m_nNivelPasa == nNivel || m_nNivelRepone == nNivel || GetProgreso();
    if (m_entradas.empty() && !s_nTurnos && !bSigue) {
        m_ocioso.stop();
        m_sinFoco.invalidate();
        QAbstractEventDispatcher::instance()->wakeUp();   // what a loop without user input has passed over would wait for other events
        return;
    }
    if (m_entradas.empty() || bSigue || !HayQuienOiga()) {
        m_ocioso.start(nMirada, this);                    // the user's command still runs, or its dialog opens: looks again in a moment
        return;
    }
    const Entrada entrada = m_entradas.front();           // one at a time: it may open a dialog
    m_entradas.pop_front();
    m_ocioso.start(0, this);                              // a new timer: a dialog that the event opens needs one, and this is silent until timerEvent() returns
    Repone(entrada);
}

// --- Each wait ---------------------------------------------------------------------------------------------------------

static bool EsInterfaz()
{
    return isGuiThread() && qobject_cast<QApplication *>(QCoreApplication::instance());
}

VCEsperaServidor::VCEsperaServidor()
    : m_bInterfaz(EsInterfaz())
{
    m_reloj.start();
    if (m_bInterfaz)
        VCAvisoEspera::Get()->Empieza();
}

VCEsperaServidor::~VCEsperaServidor()
{
    if (m_bInterfaz)
        VCAvisoEspera::Get()->Termina(int(m_reloj.elapsed()));
}

bool VCEsperaServidor::Sigue()
{
    if (bTermina && m_reloj.elapsed() >= nSilencioAlSalir)
        bSinServidor = true;
    return !bSinServidor && !QThread::currentThread()->isInterruptionRequested() && (!m_bInterfaz || VCAvisoEspera::Get()->Sigue(int(m_reloj.elapsed())));
}

bool VCEsperaServidor::Pausa(int nMilisegundos)
{
    VCEsperaServidor espera;
    while (espera.Sigue()) {
        const qint64 nQueda = nMilisegundos - espera.m_reloj.elapsed();
        if (nQueda <= 0)
            return true;
        QThread::msleep(ulong(qMin<qint64>(nQueda, nTramo)));
    }
    return false;
}

bool VCEsperaServidor::CanceloElUsuario()
{
    return bSinServidor || (EsInterfaz() && VCAvisoEspera::Get()->EstaCancelada());
}

bool VCEsperaServidor::EstaCancelada()
{
    return QThread::currentThread()->isInterruptionRequested() || CanceloElUsuario();
}

void VCEsperaServidor::DejaPasarEventos(QEventLoop::ProcessEventsFlags flags)
{
    EsInterfaz() ? VCAvisoEspera::Get()->DejaPasar(flags) : QCoreApplication::processEvents(flags);
}

void VCEsperaServidor::Ejecuta(QEventLoop &bucle)
{
    if (EsInterfaz())
        VCAvisoEspera::Get()->Ejecuta(bucle);
    else
        bucle.exec(QEventLoop::ExcludeUserInputEvents);
}

static auto EnSuTurno(QObject const *pContexto, std::function<void()> const &haz)
{
    return [=, pTurno = std::make_shared<VCAvisoEspera::Turno>()]() mutable {
        pTurno.reset();                                   // it may open a dialog
        VCEsperaServidor::Despues(pContexto, haz);
    };
}

void VCEsperaServidor::Despues(QObject const *pContexto, std::function<void()> const &haz)
{
    if (EsInterfaz() && VCAvisoEspera::Get()->Espera())   // timers don't run during a wait, but in a box that it has opened
        QTimer::singleShot(nTramo, pContexto, EnSuTurno(pContexto, haz));
    else
        haz();
}

void VCEsperaServidor::Encola(QObject const *pContexto, std::function<void()> const &haz)
{
    QMetaObject::invokeMethod(const_cast<QObject *>(pContexto), EnSuTurno(pContexto, haz), Qt::QueuedConnection);
}

VCEsperaServidor::ConPrisa::ConPrisa() { bTermina = true; }
VCEsperaServidor::ConPrisa::~ConPrisa() { bTermina = bSinServidor = false; }
