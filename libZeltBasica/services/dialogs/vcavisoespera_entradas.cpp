// Keeps the user's input while the program is busy, and then delivers it in its order. Drops wheel events, mouse moves and
// requests to close a window. The rules:
// - A key is for its window, or for the window in front if its own is closed or blocked by then. A click is only delivered
//   if the widget that was clicked is still there.
// - If the first input is Return, the shortcut of a button or the space bar on a button, the user may be impatient: it is
//   only delivered if that button is still visible.
// - If the user repeats the input that started the work, with no other key, button or choice in a list between, the
//   repetitions are dropped if a notice or progress dialog was shown. Otherwise each of them counts.
// - If Return in a field closes a dialog, such as a search, the next Return is for the list that is in front by then. It
//   doesn't press a button.
// - Of the clicks made while a progress dialog is shown, only those into fields count. Keys typed after any other click are
//   dropped.
// - If a dialog has opened in front of a field that was clicked, the field gets the focus for later, and the dialog doesn't
//   get the keys typed after the click. But a click that only repeats the one before is ignored: the user expects the
//   dialog and types ahead into it.
// - A dialog without input fields gets no keys that were typed before it opened. If these were more than two, and it has no
//   list either, it gets no further keys until the user has made a pause of a second.
// - A key that pastes inserts the text that the clipboard had when the program got the key, unless the program itself has
//   copied something since.
// - If the user goes to another program, earlier input is delivered as if this one were still active, but the other program
//   keeps the keyboard.
// - With a screen reader, the program counts as busy from a key press, or the release of the space bar, until the field has
//   got it.
// - Escape presses the button of the notice or progress dialog, and drops all earlier input except clicks into fields.
#include "vcavisoespera.h"
#include "protocol/sockets/vcesperaservidor.h"
#include <QAbstractButton>
#include <QAbstractEventDispatcher>
#include <QAbstractItemView>
#include <QAccessible>
#include <QApplication>
#include <QClipboard>
#include <QInputMethod>
#include <QKeyEvent>
#include <QMessageBox>
#include <QProgressDialog>
#include <QPushButton>
#include <QTimer>
#include <QWindow>
#include <algorithm>
#include <deque>
#include <optional>
#include <qpa/qwindowsysteminterface_p.h>

static constexpr int nMirada = 10;                        // milliseconds between attempts to deliver input
static constexpr int nHastaElFoco = 500;                  // milliseconds for a new window to get the focus
static constexpr int nHastaQueLee = 1000;                 // milliseconds: after this pause in typing the user has seen a message
static constexpr int nHastaLasTeclas = 30;                // milliseconds for an input method to send the keys before a click
static constexpr int nDosTeclas = 5;                      // events: press and release of two keys, release of the key before

struct VCAvisoEspera::Entradas : QWindowSystemEventHandler
{
    using Sistema = QWindowSystemInterfacePrivate;
    static QString GetPegado(Sistema::InputEvent const &evento);             // text that the key would paste now; empty for other input
    struct Entrada
    {
        std::shared_ptr<Sistema::InputEvent> pEvento;
        QPointer<QWidget> pPulsado;                       // widget under a click, or button that a key would press
        bool bPulsa;                                      // true: only deliver the input if pPulsado is still there
        bool bConProgreso = false;                        // a click during a progress: if it isn't delivered, later keys are dropped
        bool bTrasBuscar = false;                         // a key after a search: for the list in front by then, not for a button
        QString szPegado = GetPegado(*pEvento);           // text to paste: that of the time when the key was pressed
    };

    explicit Entradas(VCAvisoEspera &aviso) : m_aviso(aviso) {}
    bool sendEvent(Sistema::WindowSystemEvent *pEvento) override;
    bool HayQuienOiga();
    void Retiene(Sistema::KeyEvent const &tecla);
    void Retiene(Sistema::MouseEvent const &raton);
    void Retiene(Sistema::TouchEvent const &dedo);
    void Retiene(std::shared_ptr<Sistema::InputEvent> const &pEvento, QWidget *pPulsado);
    void Repone(Entrada const &entrada);
    bool Entrega(Sistema::WindowSystemEvent *pEvento, QString const *pPegado = nullptr);
    bool EsOtraVez(Entrada const &entrada) const;

    VCAvisoEspera &m_aviso;
    QElapsedTimer m_sinFoco;                              // since a key began to wait for a new window to get the focus
    QPointer<QWindow> m_pSinLeer;                         // window that gets no keys until the user makes a pause or clicks
    QElapsedTimer m_tecleado;                             // since the user's last letter or digit
    QElapsedTimer m_abierto;                              // since a dialog opened: clicks on windows that it blocks were made before
    std::optional<QPointF> m_clic;                        // place of the last click; empty if a key followed
    QPointer<QAbstractButton> m_pPulsado;                 // button of the last click: may have started the current work
    int m_nOrden = -1;                                    // the last key, if it ran a command or pressed a button
    bool m_bBusca = false;                                // true: a dialog has just closed that had the focus in a field
    bool m_bSeHaIdo = false;                              // true: the user went to another program before all input was delivered
    std::deque<Entrada> m_entradas;                       // input that waits, in its order
};

VCAvisoEspera::VCAvisoEspera()
    : m_pEntradas(new Entradas(*this))
{
    qApp->installEventFilter(this);
    QWindowSystemInterfacePrivate::installWindowSystemEventHandler(m_pEntradas.get());
    // The field with the focus may have told Qt's input method that it accepts accents. The method
    // now asks again, and the event filter says no.
    QGuiApplication::inputMethod()->update(Qt::ImEnabled);
}

VCAvisoEspera::~VCAvisoEspera() = default;

static QWidget *GetPulsado(QWindow const *pWindow, QPointF const &punto)
{
    QWidget *const pVentana = pWindow ? QWidget::find(pWindow->winId()) : nullptr;
    QWidget *const pDentro = pVentana ? pVentana->childAt(punto.toPoint()) : nullptr;
    return pDentro ? pDentro : pVentana;
}

// Returns the button that a key would press. For Return this can be any button of the window, because only dialogs keep a
// default button; without buttons it is the window. Buttons of the notice don't count.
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

// Returns true if the user can write in the widget after a click. Lists must also be editable,
// because the advanced grid always accepts accents.
static bool EsCampo(QWidget const *p)
{
    p = p->focusProxy() ? p->focusProxy() : p;
    auto const *pLista = qobject_cast<QAbstractItemView const *>(p);
    return p->isEnabled() && p->testAttribute(Qt::WA_InputMethodEnabled) && (!pLista || pLista->editTriggers());
}

void VCAvisoEspera::OlvidaEntradas()
{
    auto &entradas = m_pEntradas->m_entradas;
    entradas.erase(std::remove_if(entradas.begin(), entradas.end(), [](Entradas::Entrada const &entrada) {
        return entrada.pEvento->type == Entradas::Sistema::Key || (entrada.bPulsa && !(entrada.pPulsado && EsCampo(entrada.pPulsado)));
    }), entradas.end());
}

// Returns a pressed key with its modifiers; 0 for Shift, Ctrl or Alt alone and for other events.
static int GetTecla(QWindowSystemInterfacePrivate::InputEvent const &evento)
{
    if (evento.type != QWindowSystemInterfacePrivate::Key)
        return 0;
    auto const &tecla = static_cast<QWindowSystemInterfacePrivate::KeyEvent const &>(evento);
    return tecla.keyType == QEvent::KeyRelease || (tecla.key >= Qt::Key_Shift && tecla.key <= Qt::Key_Alt) ? 0 : tecla.key | int(tecla.modifiers);
}

QString VCAvisoEspera::Entradas::GetPegado(Sistema::InputEvent const &evento)
{
    const int nTecla = GetTecla(evento);
    return nTecla && QKeySequence::keyBindings(QKeySequence::Paste).contains(nTecla) ? QGuiApplication::clipboard()->text() : QString();
}

// Returns true if a click on the object chooses something. A click into a field or on the background of a window doesn't.
static bool SeElige(QObject const *p) { return qobject_cast<QAbstractButton const *>(p) || (p && qobject_cast<QAbstractItemView const *>(p->parent())); }

bool VCAvisoEspera::Entradas::EsOtraVez(Entrada const &entrada) const
{
    return (entrada.pPulsado && entrada.pPulsado == m_pPulsado) || GetTecla(*entrada.pEvento) == m_nOrden;
}

// Notes which notice or progress dialog the user sees. Waiting input that only repeats the last command was meant for the
// work that is running: it is dropped. Only a key that follows a search is kept, for the list.
void VCAvisoEspera::AnotaVisto()
{
    m_pVisto = GetProgreso();
    auto &entradas = m_pEntradas->m_entradas;
    for (auto it = entradas.begin(); m_pVisto && it != entradas.end();) {
        if (m_pEntradas->EsOtraVez(*it) && m_pEntradas->m_bBusca && it->pPulsado)
            (it++)->bTrasBuscar = true;
        else if (m_pEntradas->EsOtraVez(*it))
            it = entradas.erase(it);
        else if (GetTecla(*it->pEvento) || SeElige(it->pPulsado))
            return;
        else
            ++it;
    }
}

static bool SeEscribeEn(QWindow const *pWindow)
{
    QWidget const *const pVentana = QWidget::find(pWindow->winId());
    const auto dentro = pVentana ? pVentana->findChildren<QWidget *>() : QList<QWidget *>();
    return !pVentana || std::any_of(dentro.begin(), dentro.end(), [](QWidget const *p) {
        return p->isVisible() && p->isEnabled() && p->testAttribute(Qt::WA_InputMethodEnabled);
    });
}

bool VCAvisoEspera::Entradas::Entrega(Sistema::WindowSystemEvent *pEvento, QString const *pPegado)
{
    if (!m_aviso.Trabaja())
        m_aviso.m_nEsperado = 0;                          // a new command: only waits within one command are added up
    auto const *pRaton = pEvento->type == Sistema::Mouse ? static_cast<Sistema::MouseEvent *>(pEvento) : nullptr;
    if (pRaton && pRaton->buttonType == QEvent::MouseButtonPress)
        m_clic = pRaton->globalPos;
    auto const *pTecla = pEvento->type == Sistema::Key ? static_cast<Sistema::KeyEvent *>(pEvento) : nullptr;
    if (pTecla)
        m_clic.reset();
    const bool bSinLeer = pTecla && m_pSinLeer && pTecla->window == m_pSinLeer && !m_tecleado.hasExpired(nHastaQueLee);
    const bool bEscribe = pTecla && pTecla->keyType == QEvent::KeyPress && pTecla->modifiers != Qt::AltModifier;
    if (bEscribe && !pTecla->unicode.isEmpty() && pTecla->unicode.at(0).isLetterOrNumber()
        && (bSinLeer || (pTecla->window && qobject_cast<QMessageBox *>(QWidget::find(pTecla->window->winId()))))) {
        m_pSinLeer = pTecla->window;                      // letters typed into a message box are meant for the window behind it
        m_tecleado.start();
    }
    if (bSinLeer)
        return true;
    const Manejo manejo;
    if (pTecla && m_aviso.Compone({pTecla->keyType, pTecla->key, pTecla->modifiers, pTecla->nativeScanCode, pTecla->nativeVirtualKey,
                                   pTecla->nativeModifiers}))
        return true;
    auto *const pCampo = pPegado ? qobject_cast<QWidget *>(pTecla->window->focusObject()) : nullptr;
    if (pCampo && pCampo->inputMethodQuery(Qt::ImSurroundingText).isValid()) {                      // a list would search for the text
        QInputMethodEvent pegado;
        pegado.setCommitString(*pPegado);
        return QCoreApplication::sendEvent(pCampo, &pegado);
    }
    if (pTecla && (pTecla->keyType == QEvent::KeyPress || pTecla->key == Qt::Key_Space) && QAccessible::isActive()) {
        m_aviso.m_preguntada.start();
        m_aviso.VigilaElFin();
    }
    return QWindowSystemEventHandler::sendEvent(pEvento);
}

// Delivers an event. While the program is busy, input is added to the list instead; wheel events, mouse moves
// and requests to close a window are dropped.
bool VCAvisoEspera::Entradas::sendEvent(Sistema::WindowSystemEvent *pEvento)
{
    const auto eTipo = pEvento->type;
    QWindow *pWindow = nullptr;
    if (eTipo == Sistema::Key || eTipo == Sistema::Mouse || eTipo == Sistema::Touch || eTipo == Sistema::Wheel)
        pWindow = static_cast<Sistema::UserEvent *>(pEvento)->window;
    else if (eTipo == Sistema::Close)
        pWindow = static_cast<Sistema::CloseEvent *>(pEvento)->window;
    else if (eTipo != Sistema::ContextMenu)
        return Entrega(pEvento);
    if (m_aviso.m_nHora && eTipo == Sistema::Mouse && static_cast<Sistema::MouseEvent *>(pEvento)->buttonType == QEvent::MouseButtonPress)
        QTimer::singleShot(nHastaLasTeclas, &m_aviso, [pTurno = std::make_shared<Turno>()] {});
    const bool bDelAviso = pWindow && pWindow->flags() & Qt::WindowDoesNotAcceptFocus;
    const bool bDeAntes = eTipo == Sistema::Key || (eTipo == Sistema::Mouse && !m_abierto.hasExpired(nHastaQueLee));
    if (bDelAviso || (!m_aviso.Trabaja() && m_entradas.empty() && (!bDeAntes || Oye(pWindow))))
        return Entrega(pEvento);
    m_aviso.VigilaElFin();
    if (eTipo == Sistema::Key)
        Retiene(*static_cast<Sistema::KeyEvent *>(pEvento));
    else if (eTipo == Sistema::Mouse)
        Retiene(*static_cast<Sistema::MouseEvent *>(pEvento));
    else if (eTipo == Sistema::Touch)
        Retiene(*static_cast<Sistema::TouchEvent *>(pEvento));
    return true;
}

// Checks whether the first input can be delivered. If its window is closed, hidden or blocked, a key is for the window in
// front, as soon as this has the focus. A dialog without input fields gets no keys that were typed before it opened, nor
// those that the user goes on typing without seeing it. False: not yet, or no input is left.
bool VCAvisoEspera::Entradas::HayQuienOiga()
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
        return true;                                      // Qt ignores it
    } else {
        if (!m_sinFoco.isValid())
            m_sinFoco.start();
        if (!m_sinFoco.hasExpired(nHastaElFoco))
            return false;
        QWidget *pVentana = QApplication::activeModalWidget();               // will get the focus, so earlier keys are for it
        for (QWidget *p : QApplication::topLevelWidgets())
            pVentana = !pVentana && p->isVisible() && p->windowType() == Qt::Window ? p : pVentana;
        pDelante = pVentana ? pVentana->windowHandle() : nullptr;
        if (pVentana)
            QApplication::setActiveWindow(pVentana);      // fields don't accept keys in a window that isn't active
    }
    const size_t nHabia = m_entradas.size();
    if (Oye(pDelante) && (!pDelante->isModal() || SeEscribeEn(pDelante)))
        m_entradas.front().pEvento->window = pDelante;
    else                                                  // drops all such keys: a part of them could mean something else
        m_entradas.erase(std::remove_if(m_entradas.begin(), m_entradas.end(), nadieLaOye), m_entradas.end());
    if (nHabia - m_entradas.size() > nDosTeclas && Oye(pDelante) && !QWidget::find(pDelante->winId())->findChild<QAbstractItemView *>()) {
        m_pSinLeer = pDelante;
        m_tecleado.start();
    }
    return !m_entradas.empty();
}

// When a dialog closes, the window behind it requests the focus while the dialog still has it: otherwise some desktops give
// it to no window. It doesn't if the user has gone to another program (enOtroPrograma, set by VCApplication).
bool VCAvisoEspera::eventFilter(QObject *pReceptor, QEvent *pEvento)
{
    if (DaLaVuelta(pReceptor, pEvento))
        return true;
    const bool bLlega = pReceptor->isWidgetType() && (pEvento->type() == QEvent::KeyPress
        || (pEvento->type() == QEvent::KeyRelease && static_cast<QKeyEvent *>(pEvento)->key() == Qt::Key_Space));
    if (bLlega || pEvento->type() == QEvent::Shortcut)
        m_preguntada.invalidate();
    if (pEvento->type() == QEvent::Show && pReceptor->isWidgetType() && static_cast<QWidget *>(pReceptor)->isModal()) {
        m_nPreguntas++;
        m_pEntradas->m_abierto.start();
    }
    if (pEvento->type() == QEvent::MouseButtonPress && pReceptor->isWindowType())
        m_pEntradas->m_pSinLeer = nullptr;                // the user has seen the window
    // Notes what was pressed last when its window gets the event. This includes clicks that Qt makes from touches, and
    // comes before a wait that the field losing the focus may start.
    auto const *pTecla = pEvento->type() == QEvent::KeyPress ? static_cast<QKeyEvent *>(pEvento) : nullptr;
    auto *const pClicada = pEvento->type() == QEvent::MouseButtonPress && pReceptor->inherits("QWidgetWindow") ? static_cast<QWindow *>(pReceptor) : nullptr;
    const bool bClic = pClicada && !(pClicada->flags() & Qt::WindowDoesNotAcceptFocus);      // clicks on the notice don't count
    if (pTecla || bClic || pEvento->type() == QEvent::Shortcut) {
        const bool bBoton = qobject_cast<QAbstractButton *>(pReceptor) || qobject_cast<QDialog *>(pReceptor);        // a dialog: its default button
        const bool bPulsa = bBoton && pTecla && QList<int> {Qt::Key_Space, Qt::Key_Return, Qt::Key_Enter}.contains(pTecla->key());
        m_pEntradas->m_pPulsado = bClic ? qobject_cast<QAbstractButton *>(GetPulsado(pClicada, static_cast<QMouseEvent *>(pEvento)->localPos())) : nullptr;
        m_pEntradas->m_nOrden = pEvento->type() == QEvent::Shortcut ? static_cast<QShortcutEvent *>(pEvento)->key()[0]
                              : bPulsa ? pTecla->key() | int(pTecla->modifiers()) : -1;
        m_pEntradas->m_bBusca = false;
        if (bPulsa)
            AnotaVisto();                                 // the field may have shown a notice before its dialog gets Return
    }
    QWindow *const pFoco = QGuiApplication::focusWindow();
    if (pEvento->type() == QEvent::WindowUnblocked && pFoco && pFoco->transientParent() == pReceptor
        && !(pFoco->transientParent()->flags() & Qt::WindowDoesNotAcceptFocus)) {
        auto const *pCampo = qobject_cast<QWidget *>(pFoco->focusObject());
        m_pEntradas->m_bBusca = pCampo && EsCampo(pCampo);
        Esconde();
        if (!qApp->property("enOtroPrograma").toBool())
            pFoco->transientParent()->requestActivate();
    }
    // Qt closes the editor of a cell with a queued call. Keys typed after Return wait until then.
    if (pEvento->type() == QEvent::KeyPress && pReceptor->parent() && qobject_cast<QAbstractItemView *>(pReceptor->parent()->parent())) {
        const int nTecla = static_cast<QKeyEvent *>(pEvento)->key();
        if (nTecla == Qt::Key_Return || nTecla == Qt::Key_Enter)
            VCEsperaServidor::Encola(this, [] {});
    }
    return FiltraCompuesto(pReceptor, pEvento, !m_pEntradas->m_entradas.empty());
}

// If Return, the space bar on a button or the shortcut of a button is the first input, the user may have been impatient and
// mean the work that is running. Later ones may be for another form with such a button.
void VCAvisoEspera::Entradas::Retiene(Sistema::KeyEvent const &tecla)
{
    if (tecla.repeat && tecla.unicode.isEmpty() && m_aviso.PreguntaAlLector())
        return;                                           // or a held arrow key would go on after its release
    const bool bPulsa = tecla.keyType == QEvent::KeyPress;
    if (bPulsa && tecla.key == Qt::Key_Escape && m_aviso.m_pVisto && m_aviso.m_pVisto->isVisible()) {
        if (auto *pBoton = m_aviso.m_pVisto->findChild<QPushButton *>())
            pBoton->click();
        else
            m_aviso.m_bCancelada = m_aviso.Espera();
        return;
    }
    const bool bPrimera = std::all_of(m_entradas.begin(), m_entradas.end(), [&](Entrada const &entrada) {
        auto const *pOtra = entrada.pEvento->type == Sistema::Key ? static_cast<Sistema::KeyEvent *>(entrada.pEvento.get()) : nullptr;
        return EsOtraVez(entrada) || (pOtra ? !GetTecla(*pOtra) || pOtra->key == tecla.key
                                            : !entrada.pPulsado || (entrada.bConProgreso && tecla.key != Qt::Key_Space));      // a space is for the clicked field
    });
    Retiene(std::make_shared<Sistema::KeyEvent>(tecla), bPulsa && bPrimera ? GetPulsado(tecla) : nullptr);
}

// A click beside an open drop-down list is for the window under it: the list may be closed when the click is delivered.
void VCAvisoEspera::Entradas::Retiene(Sistema::MouseEvent const &raton)
{
    if (raton.buttonType == QEvent::MouseMove)
        return;
    const auto pRaton = std::make_shared<Sistema::MouseEvent>(raton);
    const QPoint punto = raton.globalPos.toPoint();
    while (pRaton->window && pRaton->window->type() == Qt::Popup && !pRaton->window->geometry().contains(punto))
        pRaton->window = pRaton->window->transientParent();
    if (pRaton->window)
        pRaton->localPos = pRaton->window->mapFromGlobal(punto);
    Retiene(pRaton, raton.buttonType == QEvent::MouseButtonPress ? GetPulsado(pRaton->window, pRaton->localPos) : nullptr);
}

void VCAvisoEspera::Entradas::Retiene(Sistema::TouchEvent const &dedo)
{
    Retiene(std::make_shared<Sistema::TouchEvent>(dedo), dedo.window && dedo.touchType == QEvent::TouchBegin
        ? GetPulsado(dedo.window, dedo.window->mapFromGlobal(dedo.points.constFirst().screenPos().toPoint())) : nullptr);
}

void VCAvisoEspera::Entradas::Retiene(std::shared_ptr<Sistema::InputEvent> const &pEvento, QWidget *pPulsado)
{
    auto *const pProgreso = pPulsado ? qobject_cast<QProgressDialog *>(GetProgreso()) : nullptr;
    // An input method sends keys with a delay. Clicks arrive at once, and so do keys that don't pass through the method,
    // such as those for lists and buttons. So input is sorted by its time.
    const auto esPosterior = [&](Entrada const &otra) {
        const bool bAdelanta = otra.pEvento->type == Sistema::Key || m_aviso.m_nHora;
        return pEvento->type == Sistema::Key && bAdelanta && pEvento->timestamp && otra.pEvento->timestamp > pEvento->timestamp;
    };
    if (pProgreso && pProgreso == m_aviso.m_pVisto && pEvento->type != Sistema::Key)
        m_entradas.push_back({pEvento, EsCampo(pPulsado) ? pPulsado : nullptr, true, true});
    else if (!pProgreso || pEvento->type != Sistema::Key)
        m_entradas.insert(std::find_if_not(m_entradas.rbegin(), m_entradas.rend(), esPosterior).base(), {pEvento, pPulsado, pPulsado != nullptr});
}

void VCAvisoEspera::Entradas::Repone(Entrada const &entrada)
{
    Sistema::InputEvent &evento = *entrada.pEvento;
    auto const *pRaton = evento.type == Sistema::Mouse ? static_cast<Sistema::MouseEvent *>(&evento) : nullptr;
    QWidget *const p = entrada.pPulsado;
    const bool bEsta = p && (pRaton ? p == GetPulsado(pRaton->window, pRaton->localPos) : !entrada.bTrasBuscar ? p->isVisible()
                                : GetPulsado(static_cast<Sistema::KeyEvent &>(evento)) == QWidget::find(evento.window->winId()));
    const bool bTapado = bEsta && evento.type != Sistema::Key && !Oye(evento.window) && EsCampo(p);
    if (!entrada.bPulsa || (bEsta && !bTapado)) {
        if (QGuiApplication::focusWindow() && !QApplication::activePopupWidget())
            m_bSeHaIdo = false;                           // the user is in this program; an open menu has the focus in any case
        // Activates the window as if the user were still in this program. Otherwise shortcuts don't work, and no
        // widget gets the focus when a cell is closed.
        if (evento.type == Sistema::Key && Oye(evento.window) && !QApplication::activeWindow()) {
            QApplication::setActiveWindow(QWidget::find(evento.window->winId()));
            m_bSeHaIdo = true;
        }
        const bool bOtro = !QGuiApplication::clipboard()->ownsClipboard() && GetPegado(evento) != entrada.szPegado;
        Entrega(&evento, bOtro ? &entrada.szPegado : nullptr);
        return;
    }
    // A user who clicks again in the same place may know that a dialog will open, and type ahead into it.
    if (pRaton && !Oye(evento.window) && m_clic && (*m_clic - pRaton->globalPos).manhattanLength() < QApplication::startDragDistance())
        return;
    if (bTapado)
        p->setFocus(Qt::MouseFocusReason);
    const auto bTecla = [](Entrada const &otra) {         // only presses: a release may be that of a dropped key
        return otra.pEvento->type == Sistema::Key && static_cast<Sistema::KeyEvent &>(*otra.pEvento).keyType == QEvent::KeyPress;
    };
    if ((bTapado || entrada.bConProgreso) && std::any_of(m_entradas.begin(), m_entradas.end(), bTecla)) {
        m_pSinLeer = Oye(evento.window) ? evento.window.data() : QGuiApplication::modalWindow();
        while (m_pSinLeer && m_pSinLeer->parent())        // the window of a form's page can be inside the one that gets the keys
            m_pSinLeer = m_pSinLeer->parent();
        m_tecleado.start();
    }
}

// The event loop runs again. It can be that of a dialog opened by the code that was waiting.
void VCAvisoEspera::timerEvent(QTimerEvent *)
{
    if (QThread::currentThread()->loopLevel() <= m_nAtiende)
        return;                                           // the event loop only runs for Atiende()
    m_nEsperado = 0;
    m_bCancelada = false;
    m_atendido.invalidate();
    Esconde();
    const bool bTrabaja = Trabaja();                      // called once, because the result depends on the time
    if (m_pEntradas->m_entradas.empty() && !bTrabaja) {
        m_ocioso.stop();
        m_pEntradas->m_sinFoco.invalidate();
        if (std::exchange(m_pEntradas->m_bSeHaIdo, false)) {
            while (QWidget *p = QApplication::activePopupWidget())
                p->hide();                                // an open menu would get the keys typed in the other program
            if (!QGuiApplication::focusWindow())
                QApplication::setActiveWindow(nullptr);   // makes Qt notice that the user is in another program
        }
        if (QWidget const *p = QApplication::activePopupWidget())
            p->windowHandle()->setMouseGrabEnabled(true); // Sigue() has released the mouse
        // Otherwise events that a loop without user input has skipped would wait for the next one.
        QAbstractEventDispatcher::instance()->wakeUp();
        return;
    }
    if (bTrabaja || !m_pEntradas->HayQuienOiga()) {
        m_ocioso.start(nMirada, this);                    // a command is still running, or its dialog opens: tries again in a moment
        return;
    }
    const Entradas::Entrada entrada = m_pEntradas->m_entradas.front();       // one at a time, because it may open a dialog
    m_pEntradas->m_entradas.pop_front();
    // A new timer, for a dialog that the event may open: the old one doesn't fire before timerEvent() returns.
    m_ocioso.start(0, this);
    m_pEntradas->Repone(entrada);
}
