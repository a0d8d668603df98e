/*
 * Turns Qt events and the controls' own signals into calls to the handlers defined in the map
 * object. InitEventoConnect registers each watched widget with its path and connects the control
 * that owns it. Events then reach signalPVC through eventFilter or the emitSignal methods, and
 * AtiendeEvento looks up the path and the handler. EjecutarEventoSlot runs it through EjecutaSlot
 * and EnTransaccion, and then updates what the control shows. Handlers may delete widgets or the
 * control itself, so guarded pointers are checked after they run. The flag m_bEnEvento keeps a
 * handler from starting another one on the same control.
 */
#include "catalogue/processes/eventoconnect.h"
#include "catalogue/processes/eventoslot.h"
#include "controls/models/editorescelda.h"
#include "forms/widgets/vcedicionbuscadora.h"
#include "records/vcficha.h"
#include "model/vcgestormensajes.h"
#include "model/vcmapobjeto.h"
#include "processes/procesadorclient.h"
#include "processes/vcintento.h"
#include "processes/vcparada.h"
#include "processes/vcprocesadorficha.h"
#include "processes/vcprocesadorlista.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "processes/vcrunvariables.h"
#include "processes/vctransaccionexception.h"
#include "protocol/llamadaremota.h"
#include "session/vcgestorsucursalesrun.h"
#include "shell/browsers/vabstractbrowser.h"
#include "shell/editors/vctextedit.h"
#include "shell/editors/vtextedit.h"
#include "vcpvcontrollista.h"
#include "widgetsproceso.h"
#include "web/vcwebview.h"
#include <QAbstractButton>
#include <QAbstractItemView>
#include <QAbstractScrollArea>
#include <QKeyEvent>
#include <QModelIndex>
#include <QMouseEvent>
#include <QMoveEvent>
#include <QResizeEvent>
#include <QScopeGuard>
#include <QSet>
#include <QThread>
#include <QTimer>
#include <QUrl>

using Signal = EMISignalEventoConnect;

// An event, in the form that all handlers get.
struct VCPVControl::VCEvento
{
    Signal eSignal;
    QWidget *pSender;
    QList<VCDato> parametros {};
    QEvent *pEvento = nullptr;
    VCIdentificadorPrimario const *pColumna = nullptr;    // only for grids
    bool *pbOK = nullptr;                                 // null if handlers can't refuse the event
};

// --- Events of widgets -------------------------------------------------------------------------------------------------

// Returns the widget that emits the events. Editors with several parts emit them from the part with the text.
static QWidget *WidgetVigilado(QWidget *pWidget)
{
    if (auto *pCaja = qobject_cast<VTextEdit *>(pWidget))
        return pCaja->GetTextEdit();
    if (auto *pVisor = qobject_cast<VCWebView *>(pWidget))
        return pVisor->GetWidgetPagina();
    auto *pNavegador = qobject_cast<VAbstractBrowser *>(pWidget);
    return pNavegador && pNavegador->GetWidget() ? pNavegador->GetWidget() : pWidget;
}

void VCPVControl::InitEventoConnect()
{
    QWidget *pMain = GetWidgetMain();
    // A control that is its own main widget is left out, because a widget can't be its own focus
    // proxy.
    if (pMain && pMain != this && focusProxy() != pMain)
        setFocusProxy(pMain);
    VCMapObjeto const *pObjeto = GetObjetoMain();
    if (!pObjeto)
        return;
    VCProcesador *pProcesador = GetProcesadorInterno();
    QSet<VCPVControl *> duenos;
    QList<VCMapObjeto const *> conexiones;
    pObjeto->GetObjetos(EMITipoMapObjeto::EventoConnect, conexiones);
    for (VCMapObjeto const *pConnect : qAsConst(conexiones)) {
        QString szID = GetIDCompuestoControlEventoConnect(pConnect);
        QWidget *pWidget = ProcesadorClient_GetWidget(pProcesador, szID);
        // Without such a widget, the path names a column of a grid: the grid emits the column's events.
        if (!pWidget) {
            // Cuts off the column: "a.b.c" becomes "a.b". A path without a dot gives -1, which
            // qMax turns into 0, so the result is empty. With -1, left would return the whole
            // path.
            szID = szID.left(qMax(szID.lastIndexOf(QLatin1Char('.')), 0));
            VCPVControl *pRejilla = ProcesadorClient_GetPVC(pProcesador, szID);
            if (!pRejilla || (pRejilla->m_eTipo != DataViewGrid && pRejilla->m_eTipo != DataViewAdvancedGrid))
                continue;
            pWidget = pRejilla->GetWidgetMain();
        }
        VCPVControl *pDueno = nullptr;
        // The search starts at the widget itself, so a control owns itself, and any other widget
        // belongs to the nearest control around it.
        for (QWidget *p = pWidget; p && !pDueno; p = p->parentWidget())
            pDueno = qobject_cast<VCPVControl *>(p);
        if (!pDueno && pWidget == pMain)
            pDueno = this;                                // only the main window of a frame has no control around it
        // This pointer is the key under which AtiendeEvento must find the widget again, so both
        // have to reduce an editor to the same part.
        QWidget *pVigilado = pDueno == pWidget ? pDueno->GetWidgetMain() : WidgetVigilado(pWidget);
        // Several connections may name the same widget, one for each event. The widget is
        // registered and filtered once, under the first path.
        if (!m_widgetsVigilados.contains(pVigilado)) {
            m_widgetsVigilados.insert(pVigilado, szID);
            // Without this, a new widget created at the same address would be taken for the
            // deleted one and get its path.
            connect(pVigilado, &QObject::destroyed, this, [this, pVigilado] { m_widgetsVigilados.remove(pVigilado); });
            if (pDueno && pDueno != pWidget && pVigilado != pWidget)
                pVigilado->installEventFilter(pDueno);
            // A scroll area gets its mouse events through the viewport, so the filter has to be
            // there too.
            if (auto const *pArea = qobject_cast<QAbstractScrollArea *>(pVigilado); pArea && pDueno)
                pArea->viewport()->installEventFilter(pDueno);
        }
        if (!pDueno || duenos.contains(pDueno))
            continue;
        // A control may own many watched widgets. Connecting it again for each of them would run a
        // handler several times for one event.
        duenos.insert(pDueno);
        connect(pDueno, QOverload<Signal, QWidget *>::of(&VCPVControl::signalPVC),
                this, QOverload<Signal, QWidget *>::of(&VCPVControl::onEventoSignalEmited));
        connect(pDueno, QOverload<Signal, QWidget *, bool *>::of(&VCPVControl::signalPVC),
                this, QOverload<Signal, QWidget *, bool *>::of(&VCPVControl::onEventoSignalEmited));
        connect(pDueno, QOverload<Signal, QWidget *, QEvent *, bool *>::of(&VCPVControl::signalPVC),
                this, QOverload<Signal, QWidget *, QEvent *, bool *>::of(&VCPVControl::onEventoSignalEmited));
        connect(pDueno, QOverload<Signal, QWidget *, VCIdentificadorPrimario const &, QEvent *, bool *>::of(&VCPVControl::signalPVC),
                this, QOverload<Signal, QWidget *, VCIdentificadorPrimario const &, QEvent *, bool *>::of(&VCPVControl::onEventoSignalEmited));
        connect(pDueno, QOverload<Signal, QWidget *, QVariant const &>::of(&VCPVControl::signalPVC),
                this, QOverload<Signal, QWidget *, QVariant const &>::of(&VCPVControl::onEventoSignalEmited));
    }
}

// Leaves eSignal untouched when it returns false, so callers must check the result before they
// read it.
bool VCPVControl::SignalDeEvento(QEvent const *pEvento, Signal &eSignal)
{
    switch (pEvento->type()) {
    case QEvent::MouseButtonPress: eSignal = Signal::RatonPulsado; return true;
    case QEvent::MouseButtonRelease: eSignal = Signal::RatonSoltado; return true;
    case QEvent::MouseButtonDblClick: eSignal = Signal::RatonDobleClick; return true;
    case QEvent::MouseMove: eSignal = Signal::RatonMovimiento; return true;
    case QEvent::KeyPress: eSignal = Signal::TeclaPulsada; return true;
    case QEvent::KeyRelease: eSignal = Signal::TeclaSoltada; return true;
    case QEvent::FocusIn: eSignal = Signal::GanaFoco; return true;
    case QEvent::FocusOut: eSignal = Signal::PierdeFoco; return true;
    case QEvent::Move: eSignal = Signal::VentanaMovida; return true;
    case QEvent::Resize: eSignal = Signal::VentanaRedimensionada; return true;
    case QEvent::Show: eSignal = Signal::OnShow; return true;
    case QEvent::Hide: eSignal = Signal::OnHide; return true;
    default: return false;
    }
}

// Relies on the order of the enumeration: the values from RatonDobleClick to RatonMovimiento must
// be those of the mouse events and no others.
static bool EsEventoDeRaton(Signal eSignal) { return eSignal >= Signal::RatonDobleClick && eSignal <= Signal::RatonMovimiento; }

// Returns null for events that handlers must not get. Scroll areas get their mouse events through the viewport. An event
// that is then passed on to the scroll area itself is ignored, as handlers have already got it.
QWidget *VCPVControl::WidgetDeEvento(QObject *pObjeto, QEvent const *pEvento, Signal &eSignal)
{
    if (!SignalDeEvento(pEvento, eSignal))
        return nullptr;
    auto *pArea = qobject_cast<QAbstractScrollArea *>(pObjeto->parent());
    // From a viewport, mouse events alone are taken, and they are reported as coming from the
    // scroll area around it. Its other events, such as Resize or Show, are left out.
    if (pArea && pArea->viewport() == pObjeto)
        return EsEventoDeRaton(eSignal) ? pArea : nullptr;
    return EsEventoDeRaton(eSignal) && qobject_cast<QAbstractScrollArea *>(pObjeto) ? nullptr : qobject_cast<QWidget *>(pObjeto);
}

// Ends the search of editors that look up the typed text, before handlers get the key or the
// lost focus. False: it isn't such an editor.
static bool TerminaDeBuscar(QWidget *pWidget)
{
    VCEdicionBuscadora *pBuscadora = GetEdicionBuscadora(pWidget);
    if (pBuscadora)
        pBuscadora->onEditingFinished();
    return pBuscadora;
}

bool VCPVControl::eventFilter(QObject *pObjeto, QEvent *pEvento)
{
    Signal eSignal;
    // eSignal has no value until this call returns a widget.
    QWidget *pWidget = WidgetDeEvento(pObjeto, pEvento, eSignal);
    if (!pWidget)
        return QFrame::eventFilter(pObjeto, pEvento);

    const QPointer<QObject> vivo(pObjeto);
    const QPointer<VCPVControl> este(this);
    // Return and Enter end a pending search first, so that handlers of the key find its result.
    // When the focus is lost, TerminaDeBuscar runs first in the condition, so the search ends
    // wherever the focus goes. FocoPerdido follows just for widgets that aren't such editors or
    // buttons, and while EstaEnOtroPrograma is false.
    if (eSignal == Signal::TeclaPulsada) {
        const int nTecla = static_cast<QKeyEvent *>(pEvento)->key();
        if (nTecla == Qt::Key_Return || nTecla == Qt::Key_Enter)
            TerminaDeBuscar(pWidget);
    } else if (eSignal == Signal::PierdeFoco && !TerminaDeBuscar(pWidget) && !EstaEnOtroPrograma() && !qobject_cast<QAbstractButton *>(pWidget)) {
        FocoPerdido(pWidget);
    }
    // Ending the search or the edit may have deleted the widget or this control. Returning true
    // keeps Qt from passing the event on to them.
    if (!vivo || !este)
        return true;
    bool bOK = true;
    pObjeto->removeEventFilter(this);                     // ignores events that the handlers cause on the widget
    emit signalPVC(eSignal, pWidget, pEvento, &bOK);
    if (!vivo || !este)
        return true;                                      // a handler has deleted it
    pObjeto->installEventFilter(this);
    // A refused event is filtered out, so the widget doesn't get it.
    return !bOK || QFrame::eventFilter(pObjeto, pEvento);
}

void VCPVControl::showEvent(QShowEvent *pEvento)
{
    QFrame::showEvent(pEvento);
    bool bOK = true;
    // The answer in bOK isn't read, here or in the three methods below: the base class has already
    // processed the event.
    emit signalPVC(Signal::OnShow, this, pEvento, &bOK);
}

void VCPVControl::hideEvent(QHideEvent *pEvento)
{
    QFrame::hideEvent(pEvento);
    bool bOK = true;
    emit signalPVC(Signal::OnHide, this, pEvento, &bOK);
}

void VCPVControl::moveEvent(QMoveEvent *pEvento)
{
    QFrame::moveEvent(pEvento);
    bool bOK = true;
    emit signalPVC(Signal::VentanaMovida, this, pEvento, &bOK);
}

void VCPVControl::resizeEvent(QResizeEvent *pEvento)
{
    QFrame::resizeEvent(pEvento);
    bool bOK = true;
    emit signalPVC(Signal::VentanaRedimensionada, this, pEvento, &bOK);
}

// --- Events of controls ------------------------------------------------------------------------------------------------

static QWidget *Widget(QObject *pObjeto) { return qobject_cast<QWidget *>(pObjeto); }
// Packs row and column into a QSize, so that one QVariant carries both. ParametrosDeValor unpacks
// them in the same order: row 3, column 2 arrives as 3, 2. An invalid index arrives as -1, -1.
static QSize Celda(QModelIndex const &index) { return {index.row(), index.column()}; }

bool VCPVControl::emitSignalInitPVC()
{
    emit signalPVC(Signal::PostInicializado, GetWidgetMain());
    return false;
}

// Delays the tick while a process is running, or while a row is being edited in this window: the timer's
// handler would work on the data that they use.
void VCPVControl::emitSignalTimerEvent()
{
    constexpr int nEspera = 50;
    const QPointer<QTimer> pTimer(m_pTimer);
    const bool bEspera = VCIntento::EnPausa() || GetPVControlPrincipal()->TecleaFila();
    if (!bEspera) {
        // Holds the depth of the current event loop while the handlers of the tick run, and puts
        // the old value back afterwards, also when ticks are nested.
        const QScopedValueRollback<int> reloj(VCParada::s_nBucleDeReloj, QThread::currentThread()->loopLevel());
        emit signalPVC(Signal::Timer, GetWidgetMain());
    }
    if (!pTimer || pTimer != m_pTimer)
        return;                                           // the handler has stopped or replaced the timer
    // A delayed tick is tried again after 50 ms at most. With m_nTimer at 1000 the interval drops
    // to 50 and returns to 1000 after the first tick that runs; with 20 it stays at 20.
    const int nMsecs = bEspera ? qMin(nEspera, m_nTimer) : m_nTimer;
    // Setting the interval of a running timer restarts it, so this is done just when the value
    // changes.
    if (pTimer->interval() != nMsecs)
        pTimer->setInterval(nMsecs);
}

bool VCPVControl::TecleaFila() const
{
    const QList<VCPVControl *> hijos = GetHijos();
    return std::any_of(hijos.begin(), hijos.end(), [](VCPVControl const *p) { return p->TecleaFila(); });
}

bool VCPVControl::SeTecleaEn(QWidget const *pCeldas)
{
    const QList<QObject *> partes = pCeldas->findChildren<QObject *>();
    // While EstaEnOtroPrograma is false this is true at once. Otherwise some part inside the cells
    // must have its "modified" property set, which tells typed text from an editor that is merely
    // open.
    return !EstaEnOtroPrograma() || std::any_of(partes.begin(), partes.end(), [](QObject const *p) { return p->property("modified").toBool(); });
}

bool VCPVControl::TecleaEnCelda() const
{
    QWidget const *pCelda = focusWidget();
    while (pCelda && pCelda != this) {
        // Moves to the parent before the test, so a view that has the focus itself doesn't count,
        // but an editor inside it does. Without a focus widget the result is false.
        pCelda = pCelda->parentWidget();
        if (qobject_cast<QAbstractItemView const *>(pCelda))
            return true;
    }
    return false;
}

void VCPVControl::emitSignalDropFinalizado(QWidget *pSender) { emit signalPVC(Signal::DropFinalizado, pSender); }
void VCPVControl::emitSignalButtonClicked() { emit signalPVC(Signal::BotonPulsado, Widget(sender())); }
void VCPVControl::emitSignalFocusIn(QWidget *pSender) { emit signalPVC(Signal::GanaFoco, pSender); }
void VCPVControl::emitSignalListaCambiada(int nCambio) { emit signalPVC(Signal::ListaCambiada, GetWidgetMain(), QVariant(nCambio)); }
void VCPVControl::emitSignalEdicionIniciada(QWidget *pSender, bool *pbOK) { emit signalPVC(Signal::EdicionIniciada, pSender, pbOK); }
void VCPVControl::emitSignalEdicionAceptada(QWidget *pSender, bool *pbOK) { emit signalPVC(Signal::EdicionAceptada, pSender, pbOK); }
void VCPVControl::emitSignalEdicionCancelada(QWidget *pSender, bool *pbOK) { emit signalPVC(Signal::EdicionCancelada, pSender, pbOK); }
void VCPVControl::emitSignalPreCurrentChanged(QObject *pSender, bool *pbOK) { emit signalPVC(Signal::ItemPreCambioSeleccionado, Widget(pSender), pbOK); }

void VCPVControl::emitSignalCurrentChanged(QObject *pSender, int nPosicion)
{
    emit signalPVC(Signal::ItemCambioSeleccionado, Widget(pSender), QVariant(nPosicion));
}

void VCPVControl::emitSignalCurrentChanged(QObject *pSender, QModelIndex const &actual, QModelIndex const &)
{
    // Handlers get the new cell alone; the previous index is dropped.
    emit signalPVC(Signal::ItemCambioSeleccionado, Widget(pSender), QVariant(Celda(actual)));
}

void VCPVControl::emitSignalItemActivated(QObject *pSender, int nPosicion) { emit signalPVC(Signal::ItemActivado, Widget(pSender), QVariant(nPosicion)); }
void VCPVControl::emitSignalItemActivated(QObject *pSender, QModelIndex const &index) { emit signalPVC(Signal::ItemActivado, Widget(pSender), QVariant(Celda(index))); }
void VCPVControl::emitSignalItemClicked(QObject *pSender, int nPosicion) { emit signalPVC(Signal::ItemSimpleClick, Widget(pSender), QVariant(nPosicion)); }
void VCPVControl::emitSignalItemClicked(QObject *pSender, QModelIndex const &index) { emit signalPVC(Signal::ItemSimpleClick, Widget(pSender), QVariant(Celda(index))); }
void VCPVControl::emitSignalItemDoubleClicked(QObject *pSender, int nPosicion) { emit signalPVC(Signal::ItemDobleClick, Widget(pSender), QVariant(nPosicion)); }
void VCPVControl::emitSignalItemDoubleClicked(QObject *pSender, QModelIndex const &index) { emit signalPVC(Signal::ItemDobleClick, Widget(pSender), QVariant(Celda(index))); }

// --- Parameters of the handlers ----------------------------------------------------------------------------------------

static QList<VCDato> ParametrosDeEvento(Signal eSignal, QEvent *pEvento, QWidget const *pSender)
{
    const auto teclas = [](Qt::KeyboardModifiers m) {
        return QList<VCDato> {bool(m & Qt::ShiftModifier), bool(m & Qt::ControlModifier), bool(m & Qt::AltModifier)};
    };
    if (eSignal == Signal::TeclaPulsada || eSignal == Signal::TeclaSoltada) {
        auto const *p = static_cast<QKeyEvent *>(pEvento);
        // The order is key, Shift, Control, Alt, text. Shift+A gives 65, true, false, false, "A".
        return QList<VCDato> {p->key()} + teclas(p->modifiers()) + QList<VCDato> {p->text()};
    }
    if (EsEventoDeRaton(eSignal)) {
        auto const *p = static_cast<QMouseEvent *>(pEvento);
        auto const *pArea = qobject_cast<QAbstractScrollArea const *>(pSender);
        // The event's position is relative to the viewport, but handlers get the scroll area as
        // sender. With the viewport at (20, 25), a click at (5, 5) becomes (25, 30).
        const QPoint punto = p->pos() + (pArea ? pArea->viewport()->pos() : QPoint());
        return QList<VCDato> {int(p->button())} + teclas(p->modifiers())
            + QList<VCDato> {punto.x(), punto.y(), p->globalPos().x(), p->globalPos().y()};
    }
    if (eSignal == Signal::VentanaMovida) {
        auto const *p = static_cast<QMoveEvent *>(pEvento);
        return {p->oldPos().x(), p->oldPos().y(), p->pos().x(), p->pos().y()};
    }
    if (eSignal == Signal::VentanaRedimensionada) {
        auto const *p = static_cast<QResizeEvent *>(pEvento);
        // Old values come before new ones, as for a move: growing from 100 x 50 to 120 x 50 gives
        // 100, 50, 120, 50.
        return {p->oldSize().width(), p->oldSize().height(), p->size().width(), p->size().height()};
    }
    return {};
}

static QList<VCDato> ParametrosDeValor(QVariant const &valor)
{
    switch (int(valor.type())) {
    case QVariant::Size: return {valor.toSize().width(), valor.toSize().height()};
    case QVariant::Bool: return {valor.toBool()};
    case QVariant::Int: return {valor.toInt()};
    case QVariant::UInt: return {valor.toUInt()};
    case QVariant::ULongLong: return {valor.toULongLong()};
    case QVariant::Double: return {VCDecimal(valor.toDouble())};
    case QVariant::String: return {valor.toString()};
    case QVariant::Date: return {valor.toDate()};
    case QVariant::Time: return {valor.toTime()};
    // Passes on the date alone; the time of day is lost.
    case QVariant::DateTime: return {valor.toDate()};
    case QVariant::Url: return {valor.toUrl().toString()};
    // An unlisted type still gives one empty value, so the handler finds a parameter in its place.
    default: return {VCDato()};
    }
}

static void PonParametros(VCProcesador *pProcesador, Signal eSignal, QList<VCDato> const &parametros, QString const &szSender = QString(),
                          QString const &szColumna = QString())
{
    VCRunVariables *pVariables = pProcesador->m_pRunVariables.get();
    if (!pVariables)
        return;
    const VCIdentificadorPrimario idParams("EVENT_PARAMS");
    // The array outlives the event, so the values of the previous one must go first. The number of
    // the signal comes first and the parameters follow: a resize leaves five entries.
    pVariables->DeleteAllArray(idParams);
    pVariables->AppendDatoArray(idParams, int(eSignal));
    for (VCDato const &dato : parametros)
        pVariables->AppendDatoArray(idParams, dato);
    // Both are also written when empty, so that a handler doesn't read the sender or column of an
    // earlier event.
    pVariables->SetDato(VCIdentificadorPrimario("EVENT_SENDER_ID"), szSender);
    pVariables->SetDato(VCIdentificadorPrimario("EVENT_SENDER_COL"), szColumna);
}

// --- Handlers ----------------------------------------------------------------------------------------------------------

void VCPVControl::onEventoSignalEmited(Signal eSignal, QWidget *pSender)
{
    AtiendeEvento({eSignal, pSender});
}

void VCPVControl::onEventoSignalEmited(Signal eSignal, QWidget *pSender, bool *pbOKSlot)
{
    AtiendeEvento({eSignal, pSender, {}, nullptr, nullptr, pbOKSlot});
}

void VCPVControl::onEventoSignalEmited(Signal eSignal, QWidget *pSender, QEvent *pEvento, bool *pbOKSlot)
{
    AtiendeEvento({eSignal, pSender, ParametrosDeEvento(eSignal, pEvento, pSender), pEvento, nullptr, pbOKSlot});
}

void VCPVControl::onEventoSignalEmited(Signal eSignal, QWidget *pSender, VCIdentificadorPrimario const &idColumna, QEvent *pEvento, bool *pbOKSlot)
{
    // Columns of a grid may emit events without a QEvent, and ParametrosDeEvento would read
    // through the null pointer for keys, mouse, moves and resizes.
    const QList<VCDato> parametros = pEvento ? ParametrosDeEvento(eSignal, pEvento, pSender) : QList<VCDato>();
    AtiendeEvento({eSignal, pSender, parametros, pEvento, &idColumna, pbOKSlot});
}

void VCPVControl::onEventoSignalEmited(Signal eSignal, QWidget *pSender, QVariant const &valor)
{
    AtiendeEvento({eSignal, pSender, ParametrosDeValor(valor)});
}

// Controls emit these events themselves. The form around them also sees them, and would emit them again.
static bool EsEventoPropio(Signal eSignal)
{
    return eSignal == Signal::OnShow || eSignal == Signal::OnHide || eSignal == Signal::VentanaMovida || eSignal == Signal::VentanaRedimensionada;
}

// Called after a handler has returned false. True: it has failed, and its changes were rolled back. Instructions can
// also return false on purpose, scripts can't.
static bool HaFallado(VCMapObjeto const *pSlot, VCProcesador const *pProcesador)
{
    VCProcesador const *pPrincipal = pProcesador ? pProcesador->GetProcesadorPrincipal() : nullptr;
    // Without a main processor nothing counts as failed. A script's false is then a failure in any
    // case; an instruction's false is one if GetFin is false or EstaSinFondo is true.
    return pPrincipal && (GetLenguajeEventoSlot(pSlot) == VCFormula::eJavaScript || !pPrincipal->GetFin() || pPrincipal->EstaSinFondo());
}

void VCPVControl::AtiendeEvento(VCEvento const &evento)
{
    if (evento.pbOK && !*evento.pbOK)
        return;                                           // another handler has already refused it
    auto *pControl = qobject_cast<VCPVControl *>(sender());
    // The key is the main widget of the grid for an event of a column, else the sender, or the
    // emitting control if the event names no sender.
    QPointer<QWidget> clave = evento.pColumna && pControl ? pControl->GetWidgetMain() : evento.pSender ? evento.pSender : pControl;
    if (!evento.pEvento)
        clave = WidgetVigilado(clave);                    // the sender may be the whole editor: finds the part that is watched
    else if (pControl != clave && EsEventoPropio(evento.eSignal) && qobject_cast<VCPVControl *>(clave))
        return;
    if (evento.pEvento && !evento.pColumna && clave == GetWidgetMain()) {
        // The main widget may be hidden before it was ever shown, and handlers don't get that
        // event. For hide, show, hide they get the show and the second hide.
        if (evento.eSignal == Signal::OnHide && !m_bMostrado)
            return;
        if (evento.eSignal == Signal::OnShow)
            m_bMostrado = true;
    }
    const auto it = m_widgetsVigilados.constFind(clave);
    if (it == m_widgetsVigilados.constEnd())
        return;
    const QString szSender = *it, szColumna = evento.pColumna ? evento.pColumna->GetTexto() : QString();
    // Rebuilds the full path that InitEventoConnect has cut: grid "a.b" and column "c" give
    // "a.b.c". A grid with an empty path gives just "c".
    const QString szSlot = !evento.pColumna ? szSender : szSender.isEmpty() ? szColumna : szSender + QLatin1Char('.') + szColumna;
    VCMapObjeto const *pObjeto = GetObjetoMain();
    // An empty path stands for the main object itself, whose handlers are looked up by the event
    // alone.
    VCMapObjeto const *pSlot = szSlot.isEmpty() ? pObjeto->GetEventoSlot(evento.eSignal) : pObjeto->GetEventoSlot(evento.eSignal, szSlot);
    if (!pSlot)
        return;
    PonParametros(GetProcesadorInterno(), evento.eSignal, evento.parametros, szSender, szColumna);
    const QPointer<QWidget> pWidget = !evento.pColumna ? ProcesadorClient_GetWidget(GetProcesadorInterno(), szSender)
                                                       : evento.pSender ? evento.pSender : pControl;
    const QPointer<VCPVControl> este(this);
    // Without pbOK the event can't be refused, so the handler's answer has no effect.
    if (EjecutarEventoSlot(pSlot, pWidget, evento.pColumna) || !evento.pbOK)
        return;
    if (este && HaFallado(pSlot, GetProcesadorInterno()) && evento.eSignal != Signal::EdicionAceptada && evento.eSignal != Signal::PreEdicionAceptada)
        // A handler that has failed can only keep a row from being stored. It can't refuse other events.
        return;
    *evento.pbOK = false;
    if (!este || evento.eSignal != Signal::PierdeFoco)
        return;
    if (evento.pColumna) {
        if (pWidget)
            pWidget->setFocus(Qt::OtherFocusReason);
    } else if (m_pWidgetFocusBack) {
        *evento.pbOK = true;                              // two such fields would pass the focus back and forth forever
    } else {
        // The focus is still changing while the handler runs, so it is given back from the event
        // loop. Until then m_pWidgetFocusBack also marks that a return is pending, which the
        // branch above tests.
        m_pWidgetFocusBack = clave;
        QTimer::singleShot(0, this, &VCPVControl::setFocusBack);
    }
}

void VCPVControl::setFocusBack()
{
    if (m_pWidgetFocusBack)
        m_pWidgetFocusBack->setFocus(Qt::OtherFocusReason);
    // Cleared after setFocus, not before: setFocus takes the focus from another field, whose
    // handler may refuse too, and AtiendeEvento must still find the pointer set to stop the two
    // from taking turns.
    m_pWidgetFocusBack = nullptr;
}

bool VCPVControl::runPreInitPVC()
{
    VCMapObjeto const *pObjeto = GetObjetoMain();
    VCMapObjeto const *pSlot = pObjeto ? pObjeto->GetEventoSlot(Signal::PreInicializacion) : nullptr;
    if (!pSlot)
        return true;
    PonParametros(GetProcesadorInterno(), Signal::PreInicializacion, {});
    const QPointer<VCPVControl> este(this);
    // False means that the handler has refused on purpose or that the control is gone. A handler
    // that has failed doesn't stop the initialization.
    return EjecutarEventoSlot(pSlot, GetWidgetMain(), false) || (este && HaFallado(pSlot, GetProcesadorInterno()));
}

bool VCPVControl::RunAccionDisparada(VCMapObjeto const *pAction)
{
    VCMapObjeto const *pObjeto = GetObjetoMain();
    VCMapObjeto const *pSlot = pObjeto ? pObjeto->GetEventoSlotAction(pAction->GetFullID()) : nullptr;
    if (!pSlot)
        return true;
    PonParametros(GetProcesadorInterno(), Signal::AccionDisparada, {});
    // Here a failure isn't told apart from a refusal: both give false.
    return EjecutarEventoSlot(pSlot, GetWidgetMain(), false);
}

// Runs the handler, and then shows the record or list as the handler has changed it. The
// control may have been deleted by then.
bool VCPVControl::EjecutarEventoSlot(VCMapObjeto const *pSlot, QWidget *pWidget, bool bColumna)
{
    // Events caused by a running handler on this control count as accepted, but their own handlers
    // don't run.
    if (m_bEnEvento)
        return true;
    const QPointer<VCPVControl> este(this);
    const QPointer<VCProcesador> pProcesador(GetProcesadorInterno());
    const auto *pFicha = qobject_cast<VCProcesadorFicha *>(pProcesador);
    auto *pLista = qobject_cast<VCProcesadorLista *>(pProcesador);
    std::unique_ptr<VCRegistro> pAntes;
    // Keeps a copy of the record, because the handler works on the original; the comparison below
    // tells whether it has changed.
    if (pFicha && pFicha->GetFicha() && pFicha->GetFicha()->m_pRegistro)
        pAntes = std::make_unique<VCRegistro>(*pFicha->GetFicha()->m_pRegistro);
    const int nActual = pLista ? pLista->GetPropietario()->m_nDirActual : -1;
    const unsigned int nDir = pLista ? GetDirActual(*pLista) : 0;
    // Clears the flag so that, after the run, it tells of changes made since this point and not of
    // earlier ones.
    if (pLista)
        pLista->GetPropietario()->m_bTabladirModificado = false;

    m_bEnEvento = true;
    // Frees the control for further events on the early return and on an exception as well.
    // Without this it would ignore all later handlers.
    auto termina = qScopeGuard([&este] {
        if (este)
            este->m_bEnEvento = false;
    });
    const bool bInstrucciones = GetLenguajeEventoSlot(pSlot) == VCFormula::eKorlan;
    const bool bOK = EjecutaSlot(pSlot, pWidget, bColumna);
    if (!este)
        return bOK;
    bool bSelecciona = false;
    const bool bRepuesta = !bOK && HaFallado(pSlot, pProcesador);
    // A script that hasn't failed leaves the view as it is. Instructions, or changes that were
    // rolled back, need a new display, provided that the control still has the same processor.
    if ((bInstrucciones || bRepuesta) && pProcesador && pProcesador == GetProcesadorInterno()) {
        if (pLista) {
            bSelecciona = MuestraLoQueDejo(*pLista, nActual, nDir);
        } else {
            ResetModel();
            VCRegistro const *pAhora = pFicha && pFicha->GetFicha() ? pFicha->GetFicha()->m_pRegistro : nullptr;
            if (pAntes && pAhora && *pAntes != *pAhora)
                ContenidoCambiado();
        }
    }
    if (!este)
        return bOK;
    termina.dismiss();
    m_bEnEvento = false;                                  // handlers get events of the selection again
    auto *pControl = qobject_cast<VCPVControlLista *>(this);
    // Selecting the row emits events, and their handlers would be skipped if m_bEnEvento were
    // still set.
    if (bSelecciona && pControl)
        pControl->SelectDir(pControl->GetDirActual());
    return bOK;
}

// Shows a list after its handler has run. nActual and nDir: place and number of the record that was current before. True:
// the list is unchanged, but another record is current.
bool VCPVControl::MuestraLoQueDejo(VCProcesadorLista &lista, int nActual, unsigned int nDir)
{
    const QPointer<VCPVControl> este(this);
    const bool bOtraLista = lista.GetPropietario()->m_bTabladirModificado;
    const bool bOtraFicha = !bOtraLista && lista.GetPropietario()->m_nDirActual != nActual;
    VCProcesador const *pPrincipal = lista.GetProcesadorPrincipal();
    // An open or finished transaction means that the handler may have written data, so the control
    // is refreshed below even if the list itself is unchanged.
    const bool bEscrito = pPrincipal->m_nNivelTransaccion || pPrincipal->m_bTransaccionFinalizada;
    if (bOtraLista) {
        int &nAhora = lista.GetPropietario()->m_nDirActual;
        // Follows the record if the handler has reordered the list without choosing another place.
        // Say record 17 was at place 4 and is now at place 1: nAhora still says 4 and becomes 1. A
        // place that the handler has set itself is kept, unless it lies past the end: 5 in a list
        // of three records becomes -1.
        const unsigned int nLugar = nDir && nAhora == nActual ? lista.GetPropietario()->m_pTabladir->LocalizarDir(nDir) : VCTabladir::NoEsta;
        if (nLugar != VCTabladir::NoEsta)
            nAhora = int(nLugar);                         // the place to which the handler has moved the record
        else if (nAhora >= int(lista.GetTabladir().GetCuenta()))
            nAhora = -1;
        ResetModel();
        if (auto *pControl = qobject_cast<VCPVControlLista *>(este))
            emit pControl->tabladirChanged();
    }
    // ResetModel or the receivers of tabladirChanged may have deleted the control.
    if (este && bEscrito)
        Refrescar();
    return bOtraFicha;
}

bool VCPVControl::EjecutaSlot(VCMapObjeto const *pSlot, QWidget *pWidget, bool bColumna)
{
    VCProcesador *pProcesador = GetProcesadorInterno();
    // Handlers that act on the main widget get the control itself as sender.
    QObject *pSender = pWidget == GetWidgetMain() ? this : pWidget;
    const VCIdentificadorPrimario idSlot = pSlot->GetIdentificador();
    const QPointer<VCPVControl> este(this);
    // Must be read before the run, so that MuestraEfectos can start from the state before the
    // handler.
    const quint32 nEfectos = GetGestorSucursalesRun()->GetEfectos();
    bool bOK = false;
    // If the handler throws, EnTransaccion catches it and bOK stays false.
    EnTransaccion(pProcesador, [&] {
        bOK = bColumna ? pProcesador->EjecutarEventoSlot(idSlot, pWidget, pSender, true) : pProcesador->EjecutarEventoSlot(idSlot, pSender, true);
    });
    if (este && !VCLlamadaRemota::EnSilencio())           // else a handler of a refresh would cause the next one, endlessly
        MuestraEfectos(nEfectos);
    return bOK;
}

namespace {
// Exists while a process runs. Events that are processed meanwhile may close the control: delays the deletion of the
// control and of the widgets around it, because the process uses the record that they show.
class VCSinBorrar : public QObject
{
public:
    explicit VCSinBorrar(QWidget *pControl)
    {
        // Deleting any widget around the control would delete the control with it, so the whole
        // chain of parents is watched.
        for (QWidget *p = pControl; p; p = p->parentWidget())
            p->installEventFilter(this);
    }
    ~VCSinBorrar() override
    {
        // deleteLater only posts the deletion, which arrives when this filter is gone and so takes
        // effect. Objects that were deleted directly in the meantime are null here.
        for (QPointer<QObject> const &pCerrado : qAsConst(m_cerrados))
            if (pCerrado)
                pCerrado->deleteLater();
    }
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override
    {
        if (pEvento->type() != QEvent::DeferredDelete)
            return false;
        m_cerrados.append(pObjeto);
        // True swallows the event, so the object lives on until the destructor asks again.
        return true;
    }

private:
    QList<QPointer<QObject>> m_cerrados;
};
}

void VCPVControl::EnTransaccion(VCProcesador *pProcesador, std::function<void()> const &ejecuta)
{
    // Declared first so that it is destroyed last: postponed deletions are posted once everything
    // below has finished.
    const VCSinBorrar sinBorrar(this);
    const auto tope = VCIntento::Tope();
    const QPointer<VCPVControl> este(this);
    const QPointer<VCProcesador> pPrincipal(pProcesador->GetProcesadorPrincipal());
    const unsigned int nTransaccion = GetTransaccionDeProcesos(), nAntes = pPrincipal->m_nTransaccion;
    // The control has a transaction number but its transaction is no longer in course. This is
    // read before the run, to choose the message if it fails.
    const bool bPerdida = nTransaccion && !GetTransaccionEnCurso();
    // Lends the control's transaction to the main processor for this run. With 0 the processor
    // keeps the number it has.
    if (nTransaccion)
        pPrincipal->m_nTransaccion = nTransaccion;
    // Handlers run inside Qt event handling, through which exceptions must not pass, so they end
    // here as messages.
    try {
        ejecuta();
    } catch (VCTransaccionException const &error) {
        if (este && bPerdida)
            SendMensajeError(GetAvisoTransaccionPerdida(), VCGestorMensajes::Aviso);     // explains why nothing was done
        else if (este)
            TransaccionDeshecha(error.m_nError);
    } catch (std::exception const &error) {
        SendMensajeError(QString::fromLocal8Bit(error.what()), VCGestorMensajes::Critico);
    }
    // Comes after the catch blocks, so the processor gets its former number back after a failure
    // too, if it still exists.
    if (pPrincipal && nTransaccion)
        pPrincipal->m_nTransaccion = nAntes;
}
