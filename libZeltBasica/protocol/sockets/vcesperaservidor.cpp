#include "vcesperaservidor.h"
#include "services/memoria.h"
#include <QAbstractButton>
#include <QAbstractEventDispatcher>
#include <QAbstractItemView>
#include <QApplication>
#include <QBasicTimer>
#include <QDialog>
#include <QDialogButtonBox>
#include <QInputMethodEvent>
#include <QLabel>
#include <QMessageBox>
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
#include <private/qguiapplication_p.h>
#include <private/qinputmethod_p.h>
#include <qpa/qplatforminputcontext.h>
#include <qpa/qwindowsysteminterface_p.h>

namespace {
constexpr int nHastaElAviso = 1500;                       // milliseconds of waiting in all
constexpr int nSilencioAlSalir = 3000;
constexpr int nMirada = 10;                               // from one look to the next, whether what was typed can go on
constexpr int nHastaElFoco = 500;                         // what a window that opens is given to get the keyboard
constexpr int nHastaQueLee = 1000;                        // from his last letter on, whoever types has a message before him
constexpr int nDosTeclas = 5;                             // events: with their releases, and that of the key before

// Of the program that is leaving, for all its threads.
std::atomic<bool> bTermina {false};
std::atomic<bool> bSinServidor {false};

static bool Oye(QWindow *pWindow) { return pWindow && pWindow->isVisible() && !QGuiApplicationPrivate::instance()->isWindowBlocked(pWindow); }

// The notice of a wait, or the progress of what works, as long as the user can press its button. It isn't modal, nor takes the focus:
// Qt drops keys for windows behind a modal one.
static QDialog *GetProgreso()
{
    const QWidgetList ventanas = QApplication::topLevelWidgets();
    const auto it = std::find_if(ventanas.begin(), ventanas.end(), [](QWidget *p) {
        return p->isVisible() && (p->windowFlags() & Qt::WindowDoesNotAcceptFocus) && qobject_cast<QDialog *>(p) && Oye(p->windowHandle());
    });
    return it == ventanas.end() ? nullptr : static_cast<QDialog *>(*it);
}

// The interface's side of all waits, by which all input comes. It lives from the first one to the end of the application object.
class VCAvisoEspera : public QObject, private QWindowSystemEventHandler
{
public:
    // While there is one, no event loop up to this level hears the user. A dialog that opens meanwhile has a deeper one.
    struct Trabajo : QScopedValueRollback<int>
    {
        explicit Trabajo(int nDentro = 0) : QScopedValueRollback<int>(s_nSordos, QThread::currentThread()->loopLevel() + nDentro) {}
        const QScopedValueRollback<int> m_nadie {s_nManeja, -1};
    };
    // The same around a key, a click or a command: what was being composed in the field that it leaves comes then, and is for that.
    struct Manejo : Trabajo
    {
        const QScopedValueRollback<int> m_nivel {s_nManeja, QThread::currentThread()->loopLevel()};
    };

    VCAvisoEspera()
    {
        qApp->installEventFilter(this);
        QWindowSystemInterfacePrivate::installWindowSystemEventHandler(this);
        QGuiApplication::inputMethod()->update(Qt::ImEnabled);               // the field with the focus has said yes already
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
        const Trabajo trabajo;
        VigilaElFin();
        QCoreApplication::processEvents(flags);
        m_pVisto = GetProgreso();
    }
    void Ejecuta(QEventLoop &bucle)
    {
        const Trabajo trabajo(1);
        VigilaElFin();
        bucle.exec(QEventLoop::ExcludeUserInputEvents);
    }
    bool EstaCancelada() const { return m_bCancelada; }
    bool PonCancelada(bool bCancelada)
    {
        m_nEsperado = 0;                                  // or a click that comes late, or a cancelled progress, would cancel that, too
        return std::exchange(m_bCancelada, bCancelada);
    }
    bool Espera() const { return m_nEsperas > 0; }
    int GetPreguntas() const { return m_nPreguntas; }

    // While there is one, something that the user has begun runs in a moment: what he does next may be for what that opens.
    struct Turno
    {
        Turno()
        {
            s_nTurnos++;
            Get()->VigilaElFin();
        }
        ~Turno() { s_nTurnos--; }
        Q_DISABLE_COPY(Turno)
    };

protected:
    bool eventFilter(QObject *pReceptor, QEvent *pEvento) override;
    void timerEvent(QTimerEvent *) override;

private:
    using Sistema = QWindowSystemInterfacePrivate;
    bool sendEvent(Sistema::WindowSystemEvent *pEvento) override;

    struct Entrada
    {
        std::shared_ptr<Sistema::InputEvent> pEvento;
        QPointer<QWidget> pPulsado;                       // what a click was on, or a button's key would press …
        bool bPulsa;                                      // … and that must be there still
    };

    void VigilaElFin()
    {
        if (!m_ocioso.isActive())
            m_ocioso.start(0, this);
    }
    bool Trabaja() const { return QThread::currentThread()->loopLevel() <= s_nSordos || (s_nTurnos && !Espera()); }
    void Atiende();
    bool HayQuienOiga();
    QDialog *Muestra();
    void Esconde();
    void Retiene(Sistema::KeyEvent const &tecla);
    void Retiene(Sistema::MouseEvent const &raton);
    void Retiene(Sistema::TouchEvent const &dedo);
    void Retiene(std::shared_ptr<Sistema::InputEvent> const &pEvento, QWidget *pPulsado);
    void Repone(Entrada const &entrada);
    bool Entrega(Sistema::WindowSystemEvent *pEvento);
    bool Compone(Sistema::KeyEvent const &tecla);

    static inline int s_nTurnos = 0;
    static inline int s_nSordos = -1;
    static inline int s_nManeja = -1;
    bool m_bCompone = false;                              // the field answers for itself whether it takes accents
    QBasicTimer m_ocioso;
    int m_nEsperas = 0;
    int m_nPreguntas = 0;                                 // modal windows that have opened
    int m_nEsperado = 0;                                  // milliseconds, since the event loop last ran
    bool m_bCancelada = false;
    int m_nAtiende = -1;                                  // the level of the event loops, while windows live during a wait
    QElapsedTimer m_atendido;
    QElapsedTimer m_sinFoco;                              // since a key has waited for the window that opens
    QPointer<QWindow> m_pSinLeer;                         // a message that has opened before somebody who types on …
    QElapsedTimer m_tecleado;                             // … since his last letter or figure
    QPointer<QDialog> m_pAviso;
    QPointer<QDialog> m_pVisto;                           // that, or a progress: the user has had it before him
    QPointer<QAbstractButton> m_pPulsado;                 // by the last click: its command may be what works
    std::deque<Entrada> m_entradas;                       // made during the wait, in their order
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
    if (nNivel <= m_nAtiende)                             // an event begins a wait of its own: the outer one has the notice
        return;
    const QScopedValueRollback<int> atiende(m_nAtiende, nNivel);
    const Trabajo trabajo;
    VigilaElFin();                                        // a dialog may have ended the watch
    const QPointer<QProgressDialog> pProgreso(qobject_cast<QProgressDialog *>(Muestra()));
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

static QWidget *GetPulsado(QWindowSystemInterfacePrivate::MouseEvent const &raton)
{
    QWidget *const pVentana = raton.window ? QWidget::find(raton.window->winId()) : nullptr;
    QWidget *const pDentro = pVentana ? pVentana->childAt(raton.localPos.toPoint()) : nullptr;
    return pDentro ? pDentro : pVentana;
}

// For Return any button of the window does, since outside dialogs none stays default; the notice has its own.
static QWidget *GetPulsado(QWindowSystemInterfacePrivate::KeyEvent const &tecla)
{
    QWidget *const pVentana = tecla.window ? QWidget::find(tecla.window->winId()) : nullptr;
    const auto botones = pVentana ? pVentana->findChildren<QPushButton *>() : QList<QPushButton *>();
    const bool bReturn = tecla.key == Qt::Key_Return || tecla.key == Qt::Key_Enter;
    const auto it = std::find_if(botones.begin(), botones.end(), [&](QPushButton const *p) {
        const bool bSuya = tecla.modifiers == Qt::AltModifier ? p->shortcut() == QKeySequence(Qt::ALT + tecla.key)
                                                              : bReturn || (tecla.key == Qt::Key_Space && p == pVentana->focusWidget());
        return bSuya && p->isVisible() && p->window() == pVentana;
    });
    return it != botones.end() ? *it : bReturn ? pVentana : nullptr;
}

static bool SeEscribeEn(QWindow const *pWindow)
{
    QWidget const *const pVentana = QWidget::find(pWindow->winId());
    const auto dentro = pVentana ? pVentana->findChildren<QWidget *>() : QList<QWidget *>();
    return !pVentana || std::any_of(dentro.begin(), dentro.end(), [](QWidget const *p) {
        return p->isVisible() && p->isEnabled() && p->testAttribute(Qt::WA_InputMethodEnabled);
    });
}

// Qt's own method makes one letter of an accent and the next key as they arrive, for the field that has the focus then. Others answer
// later, and would be given their own keys again.
static QPlatformInputContext *GetMetodoDeQt()
{
    QPlatformInputContext *const pMetodo = QInputMethodPrivate::get(QGuiApplication::inputMethod())->platformInputContext();
    return pMetodo && pMetodo->objectName() == QLatin1String("QComposeInputContext") ? pMetodo : nullptr;
}

// So it hears that no field takes accents, but for the moment before a key reaches its own. True: it has taken the key.
bool VCAvisoEspera::Compone(Sistema::KeyEvent const &tecla)
{
    QPlatformInputContext *const pMetodo = GetMetodoDeQt();
    if (!pMetodo)
        return false;
    m_bCompone = true;
    QGuiApplication::inputMethod()->update(Qt::ImEnabled);
    m_bCompone = false;
    const QKeyEvent evento(tecla.keyType, tecla.key, tecla.modifiers, tecla.nativeScanCode, tecla.nativeVirtualKey, tecla.nativeModifiers);
    const bool bTomada = pMetodo->filterEvent(&evento);
    QGuiApplication::inputMethod()->update(Qt::ImEnabled);
    return bTomada;
}

bool VCAvisoEspera::Entrega(Sistema::WindowSystemEvent *pEvento)
{
    auto const *pRaton = pEvento->type == Sistema::Mouse ? static_cast<Sistema::MouseEvent *>(pEvento) : nullptr;
    if (pRaton && pRaton->buttonType == QEvent::MouseButtonPress)
        m_pPulsado = qobject_cast<QAbstractButton *>(GetPulsado(*pRaton));
    auto const *pTecla = pEvento->type == Sistema::Key ? static_cast<Sistema::KeyEvent *>(pEvento) : nullptr;
    const bool bSinLeer = pTecla && m_pSinLeer && pTecla->window == m_pSinLeer && !m_tecleado.hasExpired(nHastaQueLee);
    const bool bEscribe = pTecla && pTecla->keyType == QEvent::KeyPress && pTecla->modifiers != Qt::AltModifier;
    if (bEscribe && !pTecla->unicode.isEmpty() && pTecla->unicode.at(0).isLetterOrNumber()
        && (bSinLeer || (pTecla->window && qobject_cast<QMessageBox *>(QWidget::find(pTecla->window->winId()))))) {
        m_pSinLeer = pTecla->window;                      // a letter that a message box hears is also for what lies behind
        m_tecleado.start();
    }
    if (bSinLeer)
        return true;
    const Manejo manejo;
    return (pTecla && Compone(*pTecla)) || QWindowSystemEventHandler::sendEvent(pEvento);
}

// What can't go on at once waits in the list; the wheel, moves of the mouse and what closes a window are dropped.
bool VCAvisoEspera::sendEvent(Sistema::WindowSystemEvent *pEvento)
{
    const auto eTipo = pEvento->type;
    QWindow *pWindow = nullptr;
    if (eTipo == Sistema::Key || eTipo == Sistema::Mouse || eTipo == Sistema::Touch || eTipo == Sistema::Wheel)
        pWindow = static_cast<Sistema::UserEvent *>(pEvento)->window;
    else if (eTipo == Sistema::Close)
        pWindow = static_cast<Sistema::CloseEvent *>(pEvento)->window;
    else if (eTipo != Sistema::ContextMenu)
        return Entrega(pEvento);
    const bool bDelAviso = pWindow && pWindow->flags() & Qt::WindowDoesNotAcceptFocus;
    if (bDelAviso || (!Trabaja() && m_entradas.empty() && (eTipo != Sistema::Key || Oye(pWindow))))
        return Entrega(pEvento);
    VigilaElFin();
    if (eTipo == Sistema::Key)
        Retiene(*static_cast<Sistema::KeyEvent *>(pEvento));
    else if (eTipo == Sistema::Mouse)
        Retiene(*static_cast<Sistema::MouseEvent *>(pEvento));
    else if (eTipo == Sistema::Touch)
        Retiene(*static_cast<Sistema::TouchEvent *>(pEvento));
    return true;
}

// A key whose window has gone, is hidden or blocked is for the one in front, once the window system has given it the focus. A dialog in
// which nobody can write hears nothing that was typed before it, nor what he goes on typing unseen. False: not yet, or nothing is left.
bool VCAvisoEspera::HayQuienOiga()
{
    const auto nadieLaOye = [](Entrada const &entrada) { return entrada.pEvento->type == Sistema::Key && !Oye(entrada.pEvento->window); };
    if (!nadieLaOye(m_entradas.front())) {
        m_sinFoco.invalidate();
        return true;
    }
    QWindow *pDelante = QGuiApplication::focusWindow();
    if (Oye(pDelante)) {
        m_sinFoco.invalidate();
    } else if (static_cast<Sistema::KeyEvent &>(*m_entradas.front().pEvento).keyType == QEvent::KeyRelease) {
        return true;                                      // Qt drops it
    } else {
        if (!m_sinFoco.isValid())
            m_sinFoco.start();
        if (!m_sinFoco.hasExpired(nHastaElFoco))
            return false;
        QWidget *pVentana = QApplication::activeModalWidget();               // it will get it: else it would hear only what comes later
        for (QWidget *p : QApplication::topLevelWidgets())
            pVentana = !pVentana && p->isVisible() && p->windowType() == Qt::Window ? p : pVentana;
        pDelante = pVentana ? pVentana->windowHandle() : nullptr;
        if (pVentana)
            QApplication::setActiveWindow(pVentana);      // a field without the focus doesn't read what is typed
    }
    const size_t nHabia = m_entradas.size();
    if (Oye(pDelante) && (!pDelante->isModal() || SeEscribeEn(pDelante)))
        m_entradas.front().pEvento->window = pDelante;
    else                                                  // all of them: the rest alone would mean something else
        m_entradas.erase(std::remove_if(m_entradas.begin(), m_entradas.end(), nadieLaOye), m_entradas.end());
    if (nHabia - m_entradas.size() > nDosTeclas && Oye(pDelante) && !QWidget::find(pDelante->winId())->findChild<QAbstractItemView *>()) {
        m_pSinLeer = pDelante;
        m_tecleado.start();
    }
    return !m_entradas.empty();
}

// Not deleted: a message box may have taken it for the window to stand before.
void VCAvisoEspera::Esconde()
{
    if (m_pAviso)
        m_pAviso->hide();
}

// The window behind a dialog that closes asks for the keyboard while that still has it: else some desktops give it to nobody. Composed
// characters overtake the keys before them.
bool VCAvisoEspera::eventFilter(QObject *pReceptor, QEvent *pEvento)
{
    if (pEvento->type() == QEvent::Show && pReceptor->isWidgetType() && static_cast<QWidget *>(pReceptor)->isModal())
        m_nPreguntas++;
    QWindow *const pFoco = QGuiApplication::focusWindow();
    if (pEvento->type() == QEvent::WindowUnblocked && pFoco && pFoco->transientParent() == pReceptor) {
        Esconde();
        pFoco->transientParent()->requestActivate();
    }
    if (pEvento->type() == QEvent::InputMethodQuery && static_cast<QInputMethodQueryEvent *>(pEvento)->queries() == Qt::ImEnabled && !m_bCompone)
        return GetMetodoDeQt();                           // without an answer it is no
    if (pEvento->type() != QEvent::InputMethod || QThread::currentThread()->loopLevel() == s_nManeja
        || (!Trabaja() && m_entradas.empty() && !Sistema::windowSystemEventsQueued()))
        return false;
    QInputMethodEvent fin;
    pReceptor->event(&fin);                               // sendEvent() would come back here
    const QString szTexto = static_cast<QInputMethodEvent *>(pEvento)->commitString();
    for (const QEvent::Type e : {QEvent::KeyPress, QEvent::KeyRelease}) {
        if (!szTexto.isEmpty())
            QWindowSystemInterface::handleKeyEvent<QWindowSystemInterface::AsynchronousDelivery>(pFoco, e, 0, {}, szTexto);
    }
    return true;
}

// Whoever presses Return, space on a button or a button's letter first of all is impatient: that button's command may be what works.
// What is pressed later may be for another form that has such a button.
void VCAvisoEspera::Retiene(Sistema::KeyEvent const &tecla)
{
    const bool bPulsa = tecla.keyType == QEvent::KeyPress;
    if (bPulsa && tecla.key == Qt::Key_Escape && m_pVisto && m_pVisto->isVisible()) {
        if (auto *pBoton = m_pVisto->findChild<QPushButton *>())
            pBoton->click();
        else
            m_bCancelada = Espera();
        return;
    }
    const bool bPrimera = std::all_of(m_entradas.begin(), m_entradas.end(), [&](Entrada const &entrada) {
        auto const *pOtra = entrada.pEvento->type == Sistema::Key ? static_cast<Sistema::KeyEvent *>(entrada.pEvento.get()) : nullptr;
        return pOtra ? pOtra->keyType == QEvent::KeyRelease || pOtra->key == Qt::Key_Alt || pOtra->key == tecla.key : !entrada.bPulsa;
    });
    Retiene(std::make_shared<Sistema::KeyEvent>(tecla), bPulsa && bPrimera ? GetPulsado(tecla) : nullptr);
}

// A click beside a list that has dropped down is for what lies there: the list may be gone when it is played.
void VCAvisoEspera::Retiene(Sistema::MouseEvent const &raton)
{
    if (raton.buttonType == QEvent::MouseMove)
        return;
    const auto pRaton = std::make_shared<Sistema::MouseEvent>(raton);
    const QPoint punto = raton.globalPos.toPoint();
    while (pRaton->window && pRaton->window->type() == Qt::Popup && !pRaton->window->geometry().contains(punto))
        pRaton->window = pRaton->window->transientParent();
    if (pRaton->window)
        pRaton->localPos = pRaton->window->mapFromGlobal(punto);
    Retiene(pRaton, raton.buttonType == QEvent::MouseButtonPress ? GetPulsado(*pRaton) : nullptr);
}

void VCAvisoEspera::Retiene(Sistema::TouchEvent const &dedo)
{
    QWidget *const pVentana = dedo.window && dedo.touchType == QEvent::TouchBegin ? QWidget::find(dedo.window->winId()) : nullptr;
    QWidget *const pDentro = pVentana ? pVentana->childAt(pVentana->mapFromGlobal(dedo.points.constFirst().screenPos().toPoint())) : nullptr;
    Retiene(std::make_shared<Sistema::TouchEvent>(dedo), pDentro ? pDentro : pVentana);
}

// While a progress is up nothing is pressed; under the notice not the same button again.
void VCAvisoEspera::Retiene(std::shared_ptr<Sistema::InputEvent> const &pEvento, QWidget *pPulsado)
{
    QDialog *const pProgreso = pPulsado ? GetProgreso() : nullptr;
    if (!pProgreso || (pPulsado != m_pPulsado && !qobject_cast<QProgressDialog *>(pProgreso)))
        m_entradas.push_back({pEvento, pPulsado, pPulsado != nullptr});
}

void VCAvisoEspera::Repone(Entrada const &entrada)
{
    auto const *pRaton = entrada.pEvento->type == Sistema::Mouse ? static_cast<Sistema::MouseEvent *>(entrada.pEvento.get()) : nullptr;
    QWidget const *const p = entrada.pPulsado;
    if (!entrada.bPulsa || (p && (pRaton ? p == GetPulsado(*pRaton) : p->isVisible())))
        Entrega(entrada.pEvento.get());
}

// The event loop runs again, perhaps that of a dialog opened by what waited.
void VCAvisoEspera::timerEvent(QTimerEvent *)
{
    if (QThread::currentThread()->loopLevel() <= m_nAtiende)
        return;                                           // somebody only lets events pass
    m_nEsperado = 0;
    m_bCancelada = false;
    m_atendido.invalidate();
    Esconde();
    if (m_entradas.empty() && !Trabaja()) {
        m_ocioso.stop();
        m_sinFoco.invalidate();
        QAbstractEventDispatcher::instance()->wakeUp();   // what a loop without user input has passed over would wait for other events
        return;
    }
    if (Trabaja() || !HayQuienOiga()) {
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

bool VCEsperaServidor::PonCancelada(bool bCancelada)
{
    return EsInterfaz() && VCAvisoEspera::Get()->PonCancelada(bCancelada);
}

bool VCEsperaServidor::EstaCancelada()
{
    return QThread::currentThread()->isInterruptionRequested() || CanceloElUsuario();
}

int VCEsperaServidor::GetPreguntas()
{
    return EsInterfaz() ? VCAvisoEspera::Get()->GetPreguntas() : 0;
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
        const VCAvisoEspera::Manejo manejo;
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
