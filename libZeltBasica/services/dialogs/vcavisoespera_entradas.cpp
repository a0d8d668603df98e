// What the user does while the program works waits, in its order; the wheel, moves of the mouse and what closes a window are dropped:
// - A key is for its window, or the one in front if that has gone or is blocked by then; a click for what it was on, if that is there still.
// - Who begins with Return, a button's letter or a blank on a button is impatient: what it would have pressed must be in sight still.
// - What is pressed again, with no other key, button or choice in a list between, counts once if its work has shown a notice, else each time.
// - Behind a dialog that Return closes from a field, as a search, the next Return is for the list in front by then, and presses no button.
// - Under a progress no button is pressed: only a field hears a click, and what is typed behind any other is for nobody.
// - A click into a field before which a dialog has opened gives it the keyboard for later; what is typed behind it isn't for the dialog.
//   But one that only repeats the click before is nothing: its user knows of the dialog, and types ahead into it.
// - A dialog in which nobody can write hears nothing that was typed before it, nor what somebody types on without a pause of a second.
// - A key that pastes puts in what the clipboard held when it was heard, with the notice at the latest, unless the program has copied since.
// - What was typed before a look at another program is played as if its user were still there, and doesn't take the keyboard from there.
// - Where a screen reader listens, a pressed key and a released space bar count as work until their field has them.
// - Escape presses the button that shows, and forgets all but clicks into fields.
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

static constexpr int nMirada = 10;                        // from one look to the next, whether what was typed can go on
static constexpr int nHastaElFoco = 500;                  // what a window that opens is given to get the keyboard
static constexpr int nHastaQueLee = 1000;                 // from his last letter on, whoever types has a message before him
static constexpr int nHastaLasTeclas = 30;                // what an input method is given to hand over those before a click
static constexpr int nDosTeclas = 5;                      // events: with their releases, and that of the key before

struct VCAvisoEspera::Entradas : QWindowSystemEventHandler
{
    using Sistema = QWindowSystemInterfacePrivate;
    static QString GetPegado(Sistema::InputEvent const &evento);             // what a key that pastes would put in now …
    struct Entrada
    {
        std::shared_ptr<Sistema::InputEvent> pEvento;
        QPointer<QWidget> pPulsado;                       // what a click was on, or a button's key would press …
        bool bPulsa;                                      // … and that must be there still
        bool bConProgreso = false;                        // a click: if nothing hears it, what is typed behind it is for nobody
        bool bTrasBuscar = false;                         // a key: for the list that has opened by then, and no button
        QString szPegado = GetPegado(*pEvento);           // … when it was pressed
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
    QElapsedTimer m_sinFoco;                              // since a key has waited for the window that opens
    QPointer<QWindow> m_pSinLeer;                         // deaf: a message that opens before somebody who types on, or where he clicked in vain …
    QElapsedTimer m_tecleado;                             // … since his last letter or figure
    QElapsedTimer m_abierto;                              // since a dialog has opened: a click on what it blocks was made before
    std::optional<QPointF> m_clic;                        // the last one, unless a key came behind it
    QPointer<QAbstractButton> m_pPulsado;                 // by the last click: its command may be what works
    int m_nOrden = -1;                                    // the last key, if it gave a command or pressed a button …
    bool m_bBusca = false;                                // … and a dialog has closed by it that had the keyboard in a field
    bool m_bSeHaIdo = false;                              // to another program, before what he had typed was played
    std::deque<Entrada> m_entradas;                       // made during the wait, in their order
};

VCAvisoEspera::VCAvisoEspera()
    : m_pEntradas(new Entradas(*this))
{
    qApp->installEventFilter(this);
    QWindowSystemInterfacePrivate::installWindowSystemEventHandler(m_pEntradas.get());
    QGuiApplication::inputMethod()->update(Qt::ImEnabled);                   // the field with the focus has said yes already
}

VCAvisoEspera::~VCAvisoEspera() = default;

static QWidget *GetPulsado(QWindow const *pWindow, QPointF const &punto)
{
    QWidget *const pVentana = pWindow ? QWidget::find(pWindow->winId()) : nullptr;
    QWidget *const pDentro = pVentana ? pVentana->childAt(punto.toPoint()) : nullptr;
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

// Where a click lets its user write. The advanced grid always takes accents.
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

// A key pressed, with its modifiers; 0 for Shift and its like alone, and for what is none.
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

// By a click; one on the ground or into a field is nothing.
static bool SeElige(QObject const *p) { return qobject_cast<QAbstractButton const *>(p) || (p && qobject_cast<QAbstractItemView const *>(p->parent())); }

bool VCAvisoEspera::Entradas::EsOtraVez(Entrada const &entrada) const
{
    return (entrada.pPulsado && entrada.pPulsado == m_pPulsado) || GetTecla(*entrada.pEvento) == m_nOrden;
}

// The user has a notice or a progress before him: what he has pressed again, with nothing else between, is meant for what works.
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
        m_aviso.m_nEsperado = 0;                          // waits add up within one command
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
        m_pSinLeer = pTecla->window;                      // a letter that a message box hears is also for what lies behind
        m_tecleado.start();
    }
    if (bSinLeer)
        return true;
    const Manejo manejo;
    if (pTecla && m_aviso.Compone({pTecla->keyType, pTecla->key, pTecla->modifiers, pTecla->nativeScanCode, pTecla->nativeVirtualKey,
                                   pTecla->nativeModifiers}))
        return true;
    auto *const pCampo = pPegado ? qobject_cast<QWidget *>(pTecla->window->focusObject()) : nullptr;
    if (pCampo && pCampo->inputMethodQuery(Qt::ImSurroundingText).isValid()) {                      // a list would look for it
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

// What can't go on at once waits in the list; the wheel, moves of the mouse and what closes a window are dropped.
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

// A key whose window has gone, is hidden or blocked is for the one in front, once the window system has given it the focus. A dialog in
// which nobody can write hears nothing that was typed before it, nor what he goes on typing unseen. False: not yet, or nothing is left.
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

// The window behind a dialog that closes asks for the keyboard while that still has it: else some desktops give it to nobody. Of who has
// gone to another program VCApplication hears from the screen.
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
        m_pEntradas->m_pSinLeer = nullptr;                // its user has seen it
    // What was pressed last, as its window hears it: a finger's click is made before, and the field that it leaves may wait behind.
    auto const *pTecla = pEvento->type() == QEvent::KeyPress ? static_cast<QKeyEvent *>(pEvento) : nullptr;
    auto *const pClicada = pEvento->type() == QEvent::MouseButtonPress && pReceptor->inherits("QWidgetWindow") ? static_cast<QWindow *>(pReceptor) : nullptr;
    const bool bClic = pClicada && !(pClicada->flags() & Qt::WindowDoesNotAcceptFocus);      // one on the notice is nothing
    if (pTecla || bClic || pEvento->type() == QEvent::Shortcut) {
        const bool bBoton = qobject_cast<QAbstractButton *>(pReceptor) || qobject_cast<QDialog *>(pReceptor);        // or its default one
        const bool bPulsa = bBoton && pTecla && QList<int> {Qt::Key_Space, Qt::Key_Return, Qt::Key_Enter}.contains(pTecla->key());
        m_pEntradas->m_pPulsado = bClic ? qobject_cast<QAbstractButton *>(GetPulsado(pClicada, static_cast<QMouseEvent *>(pEvento)->localPos())) : nullptr;
        m_pEntradas->m_nOrden = pEvento->type() == QEvent::Shortcut ? static_cast<QShortcutEvent *>(pEvento)->key()[0]
                              : bPulsa ? pTecla->key() | int(pTecla->modifiers()) : -1;
        m_pEntradas->m_bBusca = false;
        if (bPulsa)
            AnotaVisto();                                 // the field has perhaps shown it, before its dialog hears Return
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
    // Qt closes a cell by a queued call, and keys that have piled up behind its Return would come first.
    if (pEvento->type() == QEvent::KeyPress && pReceptor->parent() && qobject_cast<QAbstractItemView *>(pReceptor->parent()->parent())) {
        const int nTecla = static_cast<QKeyEvent *>(pEvento)->key();
        if (nTecla == Qt::Key_Return || nTecla == Qt::Key_Enter)
            VCEsperaServidor::Encola(this, [] {});
    }
    return FiltraCompuesto(pReceptor, pEvento, !m_pEntradas->m_entradas.empty());
}

// Whoever presses Return, space on a button or a button's letter first of all is impatient: that may be what works. What is pressed later
// may be for another form that has such a button.
void VCAvisoEspera::Entradas::Retiene(Sistema::KeyEvent const &tecla)
{
    if (tecla.repeat && tecla.unicode.isEmpty() && m_aviso.PreguntaAlLector())
        return;                                           // a held arrow would go on after it is released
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
                                            : !entrada.pPulsado || (entrada.bConProgreso && tecla.key != Qt::Key_Space));      // a blank is for the field clicked
    });
    Retiene(std::make_shared<Sistema::KeyEvent>(tecla), bPulsa && bPrimera ? GetPulsado(tecla) : nullptr);
}

// A click beside a list that has dropped down is for what lies there: the list may be gone when it is played.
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
    // An input method hands keys over a moment later. Clicks come at once, and keys that it isn't asked about: those for a list or a button.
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
            m_bSeHaIdo = false;                           // he is back, or only a dialog had closed; a menu has the focus anyway
        // As if he were still there: in a window that isn't active shortcuts are deaf, and a cell that closes gives the keyboard to nobody.
        if (evento.type == Sistema::Key && Oye(evento.window) && !QApplication::activeWindow()) {
            QApplication::setActiveWindow(QWidget::find(evento.window->winId()));
            m_bSeHaIdo = true;
        }
        const bool bOtro = !QGuiApplication::clipboard()->ownsClipboard() && GetPegado(evento) != entrada.szPegado;
        Entrega(&evento, bOtro ? &entrada.szPegado : nullptr);
        return;
    }
    // Whoever clicks once more where the last click was may type ahead into the dialog that he knows will open.
    if (pRaton && !Oye(evento.window) && m_clic && (*m_clic - pRaton->globalPos).manhattanLength() < QApplication::startDragDistance())
        return;
    if (bTapado)
        p->setFocus(Qt::MouseFocusReason);
    const auto bTecla = [](Entrada const &otra) {         // the release of one that was dropped says nothing
        return otra.pEvento->type == Sistema::Key && static_cast<Sistema::KeyEvent &>(*otra.pEvento).keyType == QEvent::KeyPress;
    };
    if ((bTapado || entrada.bConProgreso) && std::any_of(m_entradas.begin(), m_entradas.end(), bTecla)) {
        m_pSinLeer = Oye(evento.window) ? evento.window.data() : QGuiApplication::modalWindow();
        while (m_pSinLeer && m_pSinLeer->parent())        // a form's pages may have one inside that which hears the keys
            m_pSinLeer = m_pSinLeer->parent();
        m_tecleado.start();
    }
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
    const bool bTrabaja = Trabaja();                      // asked once: the answer changes with the clock
    if (m_pEntradas->m_entradas.empty() && !bTrabaja) {
        m_ocioso.stop();
        m_pEntradas->m_sinFoco.invalidate();
        if (std::exchange(m_pEntradas->m_bSeHaIdo, false)) {
            while (QWidget *p = QApplication::activePopupWidget())
                p->hide();                                // a menu would hear what he types there
            if (!QGuiApplication::focusWindow())
                QApplication::setActiveWindow(nullptr);   // now Qt hears that he is in another program
        }
        if (QWidget const *p = QApplication::activePopupWidget())
            p->windowHandle()->setMouseGrabEnabled(true); // Sigue() has released it
        QAbstractEventDispatcher::instance()->wakeUp();   // what a loop without user input has passed over would wait for other events
        return;
    }
    if (bTrabaja || !m_pEntradas->HayQuienOiga()) {
        m_ocioso.start(nMirada, this);                    // the user's command still runs, or its dialog opens: looks again in a moment
        return;
    }
    const Entradas::Entrada entrada = m_pEntradas->m_entradas.front();       // one at a time: it may open a dialog
    m_pEntradas->m_entradas.pop_front();
    m_ocioso.start(0, this);                              // a new timer: a dialog that the event opens needs one, and this is silent until timerEvent() returns
    m_pEntradas->Repone(entrada);
}
