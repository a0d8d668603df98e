#include "vcavisoespera.h"
#include "protocol/sockets/vcesperaservidor.h"
#include <QAbstractButton>
#include <QAccessible>
#include <QApplication>
#include <QDialogButtonBox>
#include <QInputMethod>
#include <QLabel>
#include <QMessageBox>
#include <QOffscreenSurface>
#include <QOpenGLContext>
#include <QProgressDialog>
#include <QPushButton>
#include <QScopedValueRollback>
#include <QThread>
#include <QVBoxLayout>
#include <QWindow>
#include <algorithm>
#include <private/qguiapplication_p.h>
#include <private/qinputmethod_p.h>
#include <qpa/qplatforminputcontext.h>

// Milliseconds. The notice appears after one long wait, or after many short ones of the same action: over a slow line it would
// otherwise flash at each new record.
static constexpr int nEsperaLarga = 1500;
static constexpr int nEsperasCortas = 3000;
static constexpr int nPausa = 1000;                       // after this pause in typing the user has seen a message
static constexpr int nLector = 30;                        // a screen reader gets each key before its field
static constexpr int nAnimacion = 150;                    // Qt clicks a button 100 ms after its shortcut
static constexpr int nMirada = 20;                        // between attempts to deliver input

static int GetNivel() { return QThread::currentThread()->loopLevel(); }

static bool SePuedeUsar(QWindow *pWindow) { return pWindow && pWindow->isVisible() && !QGuiApplicationPrivate::instance()->isWindowBlocked(pWindow); }

// Returns the notice or progress dialog that is shown, if the user can press its button. These dialogs aren't modal and
// never have the focus, because Qt drops keys for windows behind a modal dialog.
static QDialog *GetProgreso()
{
    const QWidgetList ventanas = QApplication::topLevelWidgets();
    const auto it = std::find_if(ventanas.begin(), ventanas.end(), [](QWidget *p) {
        return p->isVisible() && (p->windowFlags() & Qt::WindowDoesNotAcceptFocus) && qobject_cast<QDialog *>(p) && SePuedeUsar(p->windowHandle());
    });
    return it == ventanas.end() ? nullptr : static_cast<QDialog *>(*it);
}

VCAvisoEspera::VCAvisoEspera()
{
    qApp->installEventFilter(this);
    QWindowSystemInterfacePrivate::installWindowSystemEventHandler(this);
    // On-screen keyboards appear when their input method learns of a field that accepts text.
    connect(qApp, &QGuiApplication::focusObjectChanged, this, [this](QObject *pCampo) {
        ConMetodo([=](auto &metodo) { return metodo.setFocusObject(pCampo), true; });
    });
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

// --- The notice --------------------------------------------------------------------------------------------------------

void VCAvisoEspera::Empieza()
{
    m_nEsperas++;
    m_turno.start(0, this);
    if (m_nEsperado >= nEsperasCortas && m_atendido.hasExpired(VCEsperaServidor::nTramo))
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
    if (!m_bCancelada && (nMilisegundos >= nEsperaLarga || m_nEsperado + nMilisegundos >= nEsperasCortas))
        Atiende();
    return !m_bCancelada;
}

void VCAvisoEspera::Atiende()
{
    const int nNivel = GetNivel();
    if (nNivel <= m_nAtiende)                             // an event has started another wait: the outer one has the notice
        return;
    const QScopedValueRollback<int> atiende(m_nAtiende, nNivel);
    const QPointer<QProgressDialog> pProgreso(qobject_cast<QProgressDialog *>(Muestra()));
    DejaPasar(QEventLoop::ExcludeSocketNotifiers | QEventLoop::X11ExcludeTimers);
    m_atendido.start();
    m_bCancelada = m_bCancelada || (pProgreso && pProgreso->wasCanceled());
    if (m_bCancelada)
        Esconde();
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
    connect(pBotones, &QDialogButtonBox::rejected, this, [this] {
        m_bCancelada = Espera();
        m_entradas.clear();
    });
    auto *pDentro = new QVBoxLayout(m_pAviso);
    pDentro->addWidget(new QLabel(QCoreApplication::translate("VCEsperaServidor", "Esperando a que el servidor responda...")));
    pDentro->addWidget(pBotones);
    m_pAviso->show();
    return m_pAviso;
}

// Hides the notice. It isn't deleted, because a message box may use it as the window behind it.
void VCAvisoEspera::Esconde()
{
    if (m_pAviso)
        m_pAviso->hide();
}

// --- Events in the middle of some work ---------------------------------------------------------------------------------

void VCAvisoEspera::DejaPasar(QEventLoop::ProcessEventsFlags flags)
{
    const QScopedValueRollback<int> ocupado(m_nOcupado, GetNivel());
    // A QML page may read records while it is drawn. Windows that are painted meanwhile change the current OpenGL context.
    const QPointer<QOpenGLContext> pContexto(QOpenGLContext::currentContext());
    const QPointer<QOffscreenSurface> pPagina(pContexto ? dynamic_cast<QOffscreenSurface *>(pContexto->surface()) : nullptr);
    QCoreApplication::processEvents(flags & ~QEventLoop::ExcludeUserInputEvents);              // sendEvent() keeps the input
    if (pContexto && pPagina)
        pContexto->makeCurrent(pPagina);
    m_pVisto = GetProgreso();
}

void VCAvisoEspera::Ejecuta(QEventLoop &bucle)
{
    const QScopedValueRollback<int> ocupado(m_nOcupado, GetNivel() + 1);
    bucle.exec();
}

void VCAvisoEspera::Despues(QObject const *pContexto, std::function<void()> const &haz)
{
    if (Espera())
        return m_despues.push_back({pContexto, haz});
    const QScopedValueRollback<int> ocupado(m_nOcupado, GetNivel());
    haz();
}

// --- Input -------------------------------------------------------------------------------------------------------------

// Returns the window that gets the keys; null if the user is in another program.
static QWindow *GetDelante()
{
    QWidget const *pLista = QApplication::activePopupWidget(), *pDelante = pLista ? pLista : QApplication::activeWindow();
    return pDelante ? pDelante->windowHandle() : nullptr;
}

// Copies a key, click or touch. pEvento is null for all other events.
VCAvisoEspera::Entrada::Entrada(Sistema::WindowSystemEvent const &evento)
{
    if (evento.type == Sistema::Key) {
        const auto p = std::make_shared<Sistema::KeyEvent>(static_cast<Sistema::KeyEvent const &>(evento));
        bPulsa = p->keyType == QEvent::KeyPress && (p->key < Qt::Key_Shift || p->key > Qt::Key_Alt);
        pEvento = p;
    } else if (evento.type == Sistema::Touch) {
        const auto p = std::make_shared<Sistema::TouchEvent>(static_cast<Sistema::TouchEvent const &>(evento));
        bPulsa = p->touchType == QEvent::TouchBegin;
        punto = p->points.value(0).screenPos().toPoint();
        pEvento = p;
    } else if (evento.type == Sistema::Mouse && static_cast<Sistema::MouseEvent const &>(evento).buttonType != QEvent::MouseMove) {
        const auto p = std::make_shared<Sistema::MouseEvent>(static_cast<Sistema::MouseEvent const &>(evento));
        bPulsa = p->buttonType == QEvent::MouseButtonPress;
        punto = p->globalPos.toPoint();
        // An open drop-down list also gets the clicks beside it. They are for the window under it: the list may soon be closed.
        while (p->window && p->window->type() == Qt::Popup && p->window->transientParent() && !p->window->geometry().contains(punto)) {
            p->window = p->window->transientParent();
            p->localPos = p->window->mapFromGlobal(punto);
        }
        pEvento = p;
    }
    pPulsado = BuscaPulsado();
}

// Returns the widget at the place of the click; null for keys.
QWidget *VCAvisoEspera::Entrada::BuscaPulsado() const
{
    const bool bClic = pEvento && pEvento->type != Sistema::Key && pEvento->window;
    QWidget *const pVentana = bClic ? QWidget::find(pEvento->window->winId()) : nullptr;
    QWidget *const pDentro = pVentana ? pVentana->childAt(pVentana->mapFromGlobal(punto)) : nullptr;
    return pDentro ? pDentro : pVentana;
}

// Gets all events of the window system.
bool VCAvisoEspera::sendEvent(Sistema::WindowSystemEvent *pEvento)
{
    const auto eTipo = pEvento->type;
    QWindow const *pWindow = nullptr;
    if (eTipo == Sistema::Key || eTipo == Sistema::Mouse || eTipo == Sistema::Touch || eTipo == Sistema::Wheel)
        pWindow = static_cast<Sistema::UserEvent *>(pEvento)->window;
    else if (eTipo == Sistema::Close)
        pWindow = static_cast<Sistema::CloseEvent *>(pEvento)->window;
    if (!pWindow || pWindow->flags() & Qt::WindowDoesNotAcceptFocus)
        return QWindowSystemEventHandler::sendEvent(pEvento);                // no input, or a click on "Cancelar"
    const bool bOcupado = GetNivel() <= m_nOcupado;
    const Entrada entrada(*pEvento);
    if (!entrada.pEvento)
        return bOcupado || QWindowSystemEventHandler::sendEvent(pEvento);    // the wheel, a mouse move, a request to close a window
    const bool bTrabaja = bOcupado || (m_pVisto && m_pVisto == m_pAviso);    // Continua() hides the notice after the work
    if (entrada.bPulsa && bTrabaja && m_pVisto && m_pVisto->isVisible()) {
        if (eTipo == Sistema::Key && static_cast<Sistema::KeyEvent *>(pEvento)->key == Qt::Key_Escape) {
            m_entradas.clear();
            if (auto *pBoton = m_pVisto->findChild<QPushButton *>())
                pBoton->click();
            return true;
        }
        if (qobject_cast<QProgressDialog *>(m_pVisto)) {
            m_bSinLeer = true;
            m_nTecleado = entrada.pEvento->timestamp;
            return true;
        }
    }
    m_entradas.push_back(entrada);
    if (!m_turno.isActive())
        Continua();
    return true;
}

// Returns true if the input only repeats the button or shortcut that the program is working on.
bool VCAvisoEspera::EsOtraVez(Entrada const &entrada) const
{
    if (!m_orden.pEvento || entrada.pEvento->type != m_orden.pEvento->type || entrada.pPulsado != m_orden.pPulsado)
        return false;
    if (entrada.pEvento->type != Sistema::Key)            // in a list or a QML page, another place is another row or button
        return qobject_cast<QAbstractButton *>(entrada.pPulsado)
            || (entrada.punto - m_orden.punto).manhattanLength() < QApplication::startDragDistance();
    auto const &tecla = static_cast<Sistema::KeyEvent const &>(*entrada.pEvento);
    auto const &orden = static_cast<Sistema::KeyEvent const &>(*m_orden.pEvento);
    const bool bAtajo = tecla.key == Qt::Key_Return || tecla.key == Qt::Key_Enter || (tecla.key >= Qt::Key_F1 && tecla.key <= Qt::Key_F35)
                     || tecla.modifiers & (Qt::ControlModifier | Qt::AltModifier);
    return bAtajo && tecla.key == orden.key && tecla.modifiers == orden.modifiers && tecla.window == orden.window;
}

// Continues with the next queued call or input if the program is ready. The event loop that runs can be that of a dialog
// opened by code that is still waiting.
void VCAvisoEspera::Continua()
{
    m_turno.start(nMirada, this);
    if (GetNivel() <= m_nOcupado)
        return;                                           // events are handled in the middle of some work
    Esconde();
    m_nEsperado = 0;
    m_bCancelada = false;
    if (!m_despues.empty() && !Espera()) {
        const auto llamada = m_despues.front();
        m_despues.pop_front();
        m_turno.start(0, this);
        if (llamada.first)
            Despues(llamada.first, llamada.second);
        return;
    }
    // Drops what has only been pressed again, also the last presses, which Qt hasn't read yet. Releases of the mouse stay: the
    // first one may be what makes the click.
    if (m_orden.pEvento && m_trabaja.elapsed() >= nEsperaLarga) {
        DejaPasar(QEventLoop::ExcludeSocketNotifiers | QEventLoop::X11ExcludeTimers);
        for (auto it = m_entradas.begin(); it != m_entradas.end() && (!it->bPulsa || EsOtraVez(*it));)
            it = it->bPulsa || it->pEvento->type == Sistema::Key ? m_entradas.erase(it) : it + 1;
    }
    m_orden = {};
    const auto clic = std::find_if(m_entradas.begin(), m_entradas.end(), [](Entrada const &p) { return p.pEvento->type != Sistema::Key; });
    if (m_entradas.empty()) {
        if (m_despues.empty())
            m_turno.stop();
    } else if (clic == m_entradas.begin() || SePuedeUsar(GetDelante())) {
        const Entrada entrada = m_entradas.front();
        m_entradas.pop_front();
        Entrega(entrada);
    } else if (clic != m_entradas.end() && clic->plazo.hasExpired()) {
        // The user clicks, so he isn't in another program, but no window can get the keys: the click must not wait for ever.
        m_entradas.erase(m_entradas.begin(), clic);
    }
}

void VCAvisoEspera::Entrega(Entrada const &entrada)
{
    Sistema::InputEvent &evento = *entrada.pEvento;
    // Further input waits until the event loop runs again. A new timer, because the event may open a dialog, and the old one
    // doesn't fire before timerEvent() returns.
    m_turno.start(evento.type == Sistema::Key && QAccessible::isActive() ? nLector : 0, this);
    const QScopedValueRollback<int> ocupado(m_nOcupado, GetNivel());
    if (evento.type == Sistema::Key) {
        auto &tecla = static_cast<Sistema::KeyEvent &>(evento);
        const bool bDeAntes = tecla.window != GetDelante();
        tecla.window = GetDelante();
        const QKeyEvent paraElMetodo(tecla.keyType, tecla.key, tecla.modifiers, tecla.nativeScanCode, tecla.nativeVirtualKey,
                                     tecla.nativeModifiers, tecla.unicode);
        if ((entrada.bPulsa && SeDescarta(tecla, bDeAntes)) || ConMetodo([&](auto &metodo) { return metodo.filterEvent(&paraElMetodo); }))
            return;
    } else if (entrada.bPulsa) {
        if (!SePuedeUsar(evento.window) || entrada.pPulsado != entrada.BuscaPulsado())
            return;
        m_bSinLeer = false;
    }
    // The program works on a key when it is pressed, on a click when it is released.
    if (entrada.bPulsa || evento.type != Sistema::Key) {
        m_orden = entrada;
        m_trabaja.start();
    }
    QWindowSystemEventHandler::sendEvent(&evento);
}

// Applies the second rule to a key for the window in front. bDeAntes: it was typed before that window opened.
bool VCAvisoEspera::SeDescarta(Sistema::KeyEvent const &tecla, bool bDeAntes)
{
    const bool bMensaje = qobject_cast<QMessageBox *>(QWidget::find(tecla.window->winId()));
    const bool bLetra = tecla.modifiers != Qt::AltModifier && !tecla.unicode.isEmpty() && tecla.unicode.at(0).isLetterOrNumber();
    const qint32 nDesde = qint32(tecla.timestamp - m_nTecleado);
    if (m_bSinLeer && nDesde < 0)
        return false;                                     // typed before the progress dialog opened that has dropped other keys
    m_bSinLeer = (m_bSinLeer && nDesde < nPausa) || (bMensaje && (bLetra || bDeAntes));
    if (bLetra || !bMensaje)                              // or a user who presses Return again and again would never close the message
        m_nTecleado = tecla.timestamp;
    return m_bSinLeer;
}

// Calls haz with the input method. At all other times the input method believes that the field with the focus accepts no
// accents. Otherwise the input method would insert an accented letter into the field that has the focus when the user types,
// although the letter may be for a field that gets the focus later.
bool VCAvisoEspera::ConMetodo(std::function<bool(QPlatformInputContext &)> const &haz)
{
    QPlatformInputContext *const pMetodo = QInputMethodPrivate::get(QGuiApplication::inputMethod())->platformInputContext();
    if (!pMetodo)
        return false;
    m_bCompone = true;
    QGuiApplication::inputMethod()->update(Qt::ImEnabled);
    m_bCompone = false;
    const bool bHecho = haz(*pMetodo);
    QGuiApplication::inputMethod()->update(Qt::ImEnabled);
    return bHecho;
}

bool VCAvisoEspera::eventFilter(QObject *pReceptor, QEvent *pEvento)
{
    if (pEvento->type() == QEvent::Show && pReceptor->isWidgetType() && static_cast<QWidget *>(pReceptor)->isModal())
        m_nPreguntas++;
    if (pEvento->type() == QEvent::Shortcut && qobject_cast<QAbstractButton *>(pReceptor))
        m_turno.start(nAnimacion, this);
    if (pEvento->type() == QEvent::InputMethodQuery && !m_bCompone) {
        const Qt::InputMethodQueries e = static_cast<QInputMethodQueryEvent *>(pEvento)->queries();
        return e == Qt::ImEnabled || e == (Qt::ImEnabled | Qt::ImHints);     // no answer: the field accepts no accents
    }
    // When a dialog closes, the window behind it requests the focus while the dialog still has the focus. Otherwise some desktops
    // give the focus to no window. If the user has gone to another program (enOtroPrograma, set by VCApplication), the window
    // doesn't request the focus.
    QWindow *const pDialogo = pEvento->type() == QEvent::WindowUnblocked ? QGuiApplication::focusWindow() : nullptr;
    QWindow *const pDetras = pDialogo ? pDialogo->transientParent() : nullptr;
    if (pDetras && pDetras == pReceptor && !(pDetras->flags() & Qt::WindowDoesNotAcceptFocus)) {
        Esconde();
        if (!qApp->property("enOtroPrograma").toBool())
            pDetras->requestActivate();
    }
    return false;
}
