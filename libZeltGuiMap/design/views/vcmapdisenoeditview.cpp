/*
 * Turns what the user does in a designer's trackers into changes of map objects and notices for
 * other views. A derived class supplies the trackers through GetTrackers() and GetTrackerActivo()
 * and hands each one to ConectaTracker(), which joins its signals to the handlers here. In the
 * opposite direction, ActualizaMapControl() brings a change made elsewhere to the tracker that
 * shows the control. Toolbar commands look up their trackers when they run, not when they are
 * created. Pasted controls go through ColocaPegados(), which moves and orders them before the view
 * is rebuilt and selects them.
 */
#include "vcmapdisenoeditview.h"
#include "browse/pickers/filasselector.h"
#include "catalogue/forms/control.h"
#include "catalogue/forms/formulario.h"
#include "catalogue/reglas.h"
#include "catalogue/reports/controlinforme.h"
#include "catalogue/reports/seccioninforme.h"
#include "design/trackers/vctrackercontenedor.h"
#include "editviews/base/barravista.h"
#include "editviews/base/vcavisotablas.h"
#include "editviews/base/vcundocommandmo.h"
#include "editviews/clipboard/vcportapapelesmap.h"
#include "model/vcmapobjdetabla.h"
#include "shell/vcsettings.h"
#include <QActionGroup>
#include <QScrollArea>

// The code below uses these numbers also for controls of reports.
static_assert(FilaControl::Ancho == FilaControlInforme::Ancho && FilaControl::PosicionY == FilaControlInforme::PosicionY);

// The derived class creates pBarraNuevos without a parent, and addToolBar() makes this window its
// owner. No tracker exists yet, and GetTrackers() is still pure virtual here, so nothing in this
// constructor may ask for trackers.
VCMapDisenoEditView::VCMapDisenoEditView(VCMapObjeto *pObjeto, QToolBar *pBarraNuevos, QWidget *pParent, Qt::WindowFlags flags)
    : VCMapObjetoEditView(pObjeto, pParent, flags)
    , m_pScrollArea(new QScrollArea(this))
    , m_pToolBarMaquetar(CreaBarraDeVista(this, tr("Maquetar"), "TbarMaquetar"))
    , m_pToolBarNuevos(pBarraNuevos)
    , m_pGrupoNuevos(new QActionGroup(this))
{
    m_pScrollArea->setBackgroundRole(QPalette::Dark);
    m_pScrollArea->setFrameShape(QFrame::NoFrame);
    m_pAviso = new VCAvisoTablas(this, m_pScrollArea);
    CreateActionsMaquetar();
    CreateActionsGrid();

    pBarraNuevos->setWindowTitle(tr("Nuevo control"));
    pBarraNuevos->setObjectName(QStringLiteral("TbarNewControl"));
    addToolBar(Qt::LeftToolBarArea, pBarraNuevos);
    // An action group is exclusive by default: checking a tool for a new control unchecks this
    // action, and checking this one unchecks the tool.
    m_pActionNinguno = m_pGrupoNuevos->addAction(GetGestorRecursos()->GetIcono(VCGestorRecursos::te_cursor), tr("Ninguno"));
    m_pActionNinguno->setCheckable(true);
    m_pActionNinguno->setChecked(true);
    connect(m_pActionNinguno, &QAction::triggered, this, &VCMapDisenoEditView::SetOperacionNinguna);
    pBarraNuevos->addAction(m_pActionNinguno);
}

// --- Actions -----------------------------------------------------------------------------------------------------------

void VCMapDisenoEditView::CreateActionsMaquetar()
{
    using R = VCGestorRecursos;
    using G = VCWidgetTrackerGestor;
    // Captures the operation and its argument by value, because the inner lambda runs long after
    // this method has returned. Without an active tracker a click does nothing.
    const auto anade = [this](R::EIdIcono eIcono, QString const &szTexto, int nControles, auto pOperacion, auto dato) {
        QAction *pAction = AddAccionDeVista(m_pToolBarMaquetar, eIcono, szTexto, {}, [=] {
            if (VCTrackerContenedor *pTracker = GetTrackerActivo())
                (pTracker->GetGestor().*pOperacion)(dato);
        });
        m_aAccionesMaquetar.append({pAction, nControles});
    };
    // The number is the smallest selection for which UpdateUserInterface() enables the action.
    // With two controls selected, for example, the alignments are enabled, but "Reparto" still
    // needs a third; "Centrar" works with a single control.
    anade(R::te_alinizquierda, tr("Alinea izquierda"), 2, &G::AlinearControles, Qt::AlignLeft);
    anade(R::te_alinderecha, tr("Alinea derecha"), 2, &G::AlinearControles, Qt::AlignRight);
    anade(R::te_alinarriba, tr("Alinea arriba"), 2, &G::AlinearControles, Qt::AlignTop);
    anade(R::te_alinabajo, tr("Alinea abajo"), 2, &G::AlinearControles, Qt::AlignBottom);
    // The separator is also added to the view itself, because a view may show its own actions as
    // its context menu, as the form designer does.
    addAction(m_pToolBarMaquetar->addSeparator());
    anade(R::te_repartohorizontal, tr("Reparto horizontal"), 3, &G::RepartirControles, Qt::Horizontal);
    anade(R::te_repartovertical, tr("Reparto vertical"), 3, &G::RepartirControles, Qt::Vertical);
    anade(R::te_adjuntarhorizontal, tr("Adjuntar horizontal"), 2, &G::AdjuntarControles, Qt::Horizontal);
    anade(R::te_adjuntarvertical, tr("Adjuntar vertical"), 2, &G::AdjuntarControles, Qt::Vertical);
    anade(R::te_centrarhorizontal, tr("Centrar horizontal"), 1, &G::CentrarControles, Qt::Horizontal);
    anade(R::te_centrarvertical, tr("Centrar vertical"), 1, &G::CentrarControles, Qt::Vertical);
    addAction(m_pToolBarMaquetar->addSeparator());
    anade(R::te_igualancho, tr("Mismo ancho"), 2, &G::ResizeControles, G::eMismoAncho);
    anade(R::te_igualalto, tr("Mismo alto"), 2, &G::ResizeControles, G::eMismoAlto);
    anade(R::te_igualdimensiones, tr("Mismo tamaño"), 2, &G::ResizeControles, G::eMismoSize);
    addAction(m_pToolBarMaquetar->addSeparator());
}

void VCMapDisenoEditView::CreateActionsGrid()
{
    // Creates a switch whose state is kept in the settings and is off if it has never been stored.
    // A click applies it to all trackers of this view, through AplicaAjustes(), which reads both
    // switches.
    const auto anade = [this](VCGestorRecursos::EIdIcono eIcono, QString const &szTexto, QString const &szClave) {
        QAction *pAction = AddAccionDeVista(m_pToolBarMaquetar, eIcono, szTexto, {}, [this] {
            for (VCTrackerContenedor *pTracker : GetTrackers())
                AplicaAjustes(pTracker);
        });
        pAction->setCheckable(true);
        // setChecked() emits toggled() but not triggered(), so restoring the state doesn't write
        // it back to the settings.
        pAction->setChecked(VCSettings(GetPathSettings()).value(szClave, false).toBool());
        connect(pAction, &QAction::triggered, this, [this, szClave](bool b) { VCSettings(GetPathSettings()).setValue(szClave, b); });
        return pAction;
    };
    m_pActionGrid = anade(VCGestorRecursos::te_grid, tr("Cuadrícula"), QStringLiteral("Grid"));
    m_pActionDimCtrls = anade(VCGestorRecursos::te_dimctrls, tr("Mostrar dimensiones controles"), QStringLiteral("MostrarDimCtrls"));
}

// Only puts the new action into the exclusive group. The caller must add it to a toolbar or menu.
QAction *VCMapDisenoEditView::CreateActionNuevoControl(QIcon const &icono, QString const &szTexto, int nTipo, int nSubtipo)
{
    QAction *pAction = m_pGrupoNuevos->addAction(icono, szTexto);
    pAction->setCheckable(true);
    pAction->setData(nTipo);
    connect(pAction, &QAction::triggered, this, [this, nTipo, nSubtipo] {
        // All trackers get the tool, since the user may click in a section of a report that isn't
        // the active one.
        for (VCTrackerContenedor *pTracker : GetTrackers())
            pTracker->SetOperacionNewControl(nTipo, VCContenedorControles::ESubtipoControl(nSubtipo));
        if (VCTrackerContenedor *pTracker = GetTrackerActivo())
            pTracker->setFocus();
    });
    return pAction;
}

// Runs when the user picks "Ninguno" and also when a tracker reports that its operation has ended.
// In a report this takes the tool away from the other sections too. setChecked() doesn't emit
// triggered(), so it doesn't call this method again.
void VCMapDisenoEditView::SetOperacionNinguna()
{
    m_pActionNinguno->setChecked(true);
    for (VCTrackerContenedor *pTracker : GetTrackers())
        pTracker->SetOperacionNinguna();
}

void VCMapDisenoEditView::UpdateUserInterface()
{
    VCTrackerContenedor *pTracker = GetTrackerActivo();
    const int nElegidos = pTracker ? pTracker->GetGestor().GetTrackers().size() : 0;
    const bool bEditable = EsEditable();
    // The cast gives null for an object that doesn't belong to a table, and also if the view has
    // no object; then there is no table to check.
    if (auto const *pDeTabla = dynamic_cast<VCMapObjDeTabla const *>(m_pMapObjeto.Get()))
        m_pAviso->Comprueba({pDeTabla->GetTablaAsociada()});
    for (AccionMaquetar const &accion : qAsConst(m_aAccionesMaquetar))
        accion.pAction->setEnabled(bEditable && nElegidos >= accion.nControles);
    if (m_pGrupoNuevos->isEnabled() != bEditable)
        m_pGrupoNuevos->setEnabled(bEditable);
    // std::exchange() stores the new state and returns the old one, so the signal is sent only
    // when the selection becomes empty or stops being empty. Going from 0 to 1 controls emits it,
    // going from 1 to 3 doesn't.
    if (std::exchange(m_bHayElegidos, nElegidos > 0) != (nElegidos > 0))
        emit selectionChanged();
}

void VCMapDisenoEditView::OnViewCreated()
{
    VCMapObjetoEditView::OnViewCreated();
    UpdateUserInterface();
}

void VCMapDisenoEditView::SetSoloLectura(bool bSoloLectura)
{
    // The base class must go first: AplicaAjustes() and UpdateUserInterface() depend on the
    // read-only state, which isn't set here.
    VCMapObjetoEditView::SetSoloLectura(bSoloLectura);
    for (VCTrackerContenedor *pTracker : GetTrackers())
        AplicaAjustes(pTracker);
    UpdateUserInterface();
}

// --- Trackers ----------------------------------------------------------------------------------------------------------

void VCMapDisenoEditView::AplicaAjustes(VCTrackerContenedor *pTracker) const
{
    pTracker->SetGridEnabled(m_pActionGrid->isChecked());
    pTracker->SetMostrarDimCtrls(m_pActionDimCtrls->isChecked());
    pTracker->SetSoloLectura(m_bSoloLectura);
}

// nFilaAnchoContenedor is the row of the container's width; the row of its height must be the next
// one, because the handler below announces both as n and n + 1.
void VCMapDisenoEditView::ConectaTracker(VCTrackerContenedor *pTracker, int nFilaAnchoContenedor)
{
    using T = VCTrackerContenedor;
    pTracker->GetContenedor()->SetUndoStack(m_pUndoStack);
    AplicaAjustes(pTracker);
    connect(pTracker, &T::TrackersChanged, this, &VCMapDisenoEditView::UpdateUserInterface);
    connect(pTracker, &T::OperacionChanged, this, [this](int nOperacion) {
        if (nOperacion == T::eNinguna)
            SetOperacionNinguna();
    });
    connect(pTracker, &T::MapControlPosicionChanged, this, [this](VCMapObjeto *p) {
        NotificaFilas(p, {FilaControl::PosicionX, FilaControl::PosicionY});
    });
    connect(pTracker, &T::MapControlGeometriaChanged, this, [this](VCMapObjeto *p) {
        NotificaFilas(p, {FilaControl::PosicionX, FilaControl::PosicionY, FilaControl::Ancho, FilaControl::Alto});
    });
    connect(pTracker, &T::MapContenedorGeometryChanged, this, [this, nFilaAnchoContenedor](VCMapObjeto *p) {
        NotificaFilas(p, {nFilaAnchoContenedor, nFilaAnchoContenedor + 1});
    });
    // The method is virtual, so the connection reaches the override in a derived class, which can
    // reorder the controls before the notice is sent.
    connect(pTracker, &T::MapControlAdded, this, &VCMapDisenoEditView::OnMapControlAdded);
    connect(pTracker, &T::MapControlPreDeleted, this, [this](VCMapObjeto *p) { NotificaUpdate(this, eHintAntesEliminar, p); });
    connect(pTracker, &T::MapControlDeleted, this, [this](VCMapObjeto *p) { NotificaUpdate(this, eHintEliminado, p); });
}

void VCMapDisenoEditView::NotificaFilas(VCMapObjeto *pObjeto, std::initializer_list<int> filas)
{
    // A notice carries a single row, so a change of geometry sends four of them and a move sends
    // two.
    for (const int nFila : filas)
        NotificaModificado(this, pObjeto, nFila, VCMapObjeto::NingunaComun);
}

void VCMapDisenoEditView::OnMapControlAdded(VCMapObjeto *pControl)
{
    NotificaUpdate(this, eHintInsertado, pControl);
}

// --- Changes in other views --------------------------------------------------------------------------------------------

// If the changed control is selected, changes all selected controls in the same way.
bool VCMapDisenoEditView::ActualizaMapControl(VCMapObjeto const *pControl, int nFila, EPropiedadComun eComun)
{
    for (VCTrackerContenedor *pTracker : GetTrackers()) {
        VCControlFantasma const *pFantasma = pTracker->BuscaFantasma(pControl);
        if (!pFantasma)
            continue;
        // By default only the changed control is refreshed. The list grows to the whole selection
        // if the notice names a property, this view is visible and the control is selected. With
        // three controls selected, a new width for one of them goes to all three; a notice with
        // row -1 and no common property refreshes just the one.
        QList<VCMapObjeto *> cambiados {pFantasma->GetMapObjeto()};
        const bool bConPropiedad = nFila != -1 || eComun != VCMapObjeto::NingunaComun;
        if (bConPropiedad && isVisible() && pTracker->GetGestor().GetTracker(pFantasma)) {
            cambiados = pTracker->GetMapObjetosSeleccionados();
            ModificaMapObjetos(cambiados, pControl, nFila, eComun);
        }
        pTracker->ActualizaMapControles(cambiados);
        return true;
    }
    // Tells the caller that it has to find another way to update, such as trying the parent object
    // or rebuilding the view.
    return false;
}

// After an undo the selection still exists. Announces it, so that the property grid shows its leader again.
void VCMapDisenoEditView::OnUpdateView(VCView *pEmisor, int nHint, void *p1, void *p2, void *p3, void *p4, void *p5, void *p6)
{
    const bool bDeshecho = nHint == eHintDeshechoObjeto && EsPropio(GetObjetoAviso(p1));
    VCMapObjetoEditView::OnUpdateView(pEmisor, nHint, p1, p2, p3, p4, p5, p6);
    // IsCopiarEnabled() is true only with an active tracker that has a leader, so the next line
    // can use the tracker without a test.
    if (bDeshecho && IsCopiarEnabled())
        GetTrackerActivo()->AnunciaSeleccion();
}

// --- Clipboard ---------------------------------------------------------------------------------------------------------

bool VCMapDisenoEditView::IsCopiarEnabled() const
{
    // A leader exists only if something is selected. Doesn't ask for EsEditable(), so copying also
    // works in a read-only view.
    return GetTrackerActivo() && GetTrackerActivo()->GetGestor().GetTrackerLider();
}

bool VCMapDisenoEditView::IsPegarEnabled() const
{
    VCMapObjeto *pDestino = GetTrackerActivo() ? GetTrackerActivo()->GetContenedor()->GetMapObjetoContenedor() : nullptr;
    // The order of the tests matters: the clipboard is asked only about a container that exists
    // and may be changed.
    return pDestino && EsEditable() && GetPortaPapeles()->EsValidoParaContenedor(pDestino, true);
}

void VCMapDisenoEditView::Copiar() const
{
    if (IsCopiarEnabled())
        GetPortaPapeles()->CopiarFrom(GetTrackerActivo()->GetMapObjetosSeleccionados());
}

void VCMapDisenoEditView::Cortar()
{
    // Removes the controls only if the clipboard has taken them, so a failed copy loses nothing.
    if (IsCopiarEnabled() && GetPortaPapeles()->CopiarFrom(GetTrackerActivo()->GetMapObjetosSeleccionados()))
        GetTrackerActivo()->GetGestor().RemoveAll();
}

// Returns by how much to move pasted controls, so that none is exactly on top of another control, if there is enough room.
// They move together, because a layout must keep its contents. The unit is that of the stored positions.
QPoint VCMapDisenoEditView::GetDesplazamiento(QList<VCMapObjeto *> const &controles)
{
    constexpr int nPaso = 10;
    if (controles.isEmpty())
        return QPoint();
    // The first control decides the kind and the parent for the whole list, so all controls must
    // be of one kind and have the same parent.
    const bool bFormulario = controles.first()->GetTipo() == EMITipoMapObjeto::Control;
    const auto getRect = bFormulario ? GetRectControl : GetRectControlInforme;
    VCMapObjeto const *pPadre = controles.first()->GetObjetoPadre();
    const QRect zona = bFormulario ? QRect(0, 0, GetAnchoFormulario(pPadre), GetAltoFormulario(pPadre))
                                   : QRect(0, 0, GetAnchoSeccionInforme(pPadre), GetAltoSeccionInforme(pPadre));
    QList<QRect> ajenos;
    // Collects the rectangles of the controls that were there before. The pasted ones are left
    // out, since they move together and would otherwise block themselves.
    for (VCMapObjeto const *pOtro : FilasSelector::Hijos(pPadre, controles.first()->GetTipo())) {
        if (!controles.contains(const_cast<VCMapObjeto *>(pOtro)))
            ajenos.append(getRect(pOtro));
    }
    QRect todos;
    for (VCMapObjeto const *pControl : controles)
        todos |= getRect(pControl);
    QPoint total;
    // Counts only an identical rectangle as covered. Controls that merely overlap are left as they
    // are.
    const auto loTapan = [&](VCMapObjeto const *pControl) { return ajenos.contains(getRect(pControl).translated(total)); };
    // Tries diagonal steps first, then down, then right, and keeps what it has gained so far.
    // Moves go only right and down, so testing the bottom right corner is enough. Example: in an
    // area of 200 x 100, a 50 x 20 control at (10, 75) ends at (59, 94). The diagonal step and the
    // step down would both end at y = 104, outside; the step right ends at (69, 94), so the result
    // is (10, 0).
    for (const QPoint paso : {QPoint(nPaso, nPaso), QPoint(0, nPaso), QPoint(nPaso, 0)}) {
        while (zona.contains(todos.bottomRight() + total + paso) && std::any_of(controles.begin(), controles.end(), loTapan))
            total += paso;
    }
    return total;
}

void VCMapDisenoEditView::DesplazaMOControl(VCMapObjeto *pControl, QPoint const &paso)
{
    const bool bFormulario = pControl->GetTipo() == EMITipoMapObjeto::Control;
    const QRect rect = (bFormulario ? GetRectControl : GetRectControlInforme)(pControl).translated(paso);
    // Positions are stored unsigned, so a step must not lead below zero. Those from
    // GetDesplazamiento() are never negative.
    pControl->SetDataPropiedad(FilaControl::PosicionX, quint16(rect.x()));
    pControl->SetDataPropiedad(FilaControl::PosicionY, quint16(rect.y()));
}

static bool EsMarco(VCMapObjeto const *pControl)
{
    // The type of the object is tested first, so that GetTipoControl() isn't called for controls
    // of reports. These are never frames, and PonEnSuOrden() leaves them where they are.
    return pControl->GetTipo() == EMITipoMapObjeto::Control
        && (GetTipoControl(pControl) == EMITipoControl::CajaDeGrupo || GetTipoControl(pControl) == EMITipoControl::Layout);
}

// Moves a group box or a layout before all other kinds of controls, and before those group boxes and layouts that are
// inside it. Later controls are on top of earlier ones, and get the mouse events.
bool VCMapDisenoEditView::PonEnSuOrden(VCMapObjeto *pControl)
{
    if (!EsMarco(pControl))
        return false;
    VCMapObjeto *pFormulario = pControl->GetObjetoPadre();
    const QList<VCMapObjeto const *> controles = FilasSelector::Hijos(pFormulario, EMITipoMapObjeto::Control);
    // Finds the first control that must come after this one. The search stops at the control
    // itself at the latest, so it always finds a place and never moves the control back. Example:
    // in the order A, B, edit, N, where A and B are group boxes and only B lies inside N, the
    // place is 1 and the order becomes A, N, B, edit.
    const auto lugar = std::find_if(controles.begin(), controles.end(), [pControl](VCMapObjeto const *p) {
        return p == pControl || !EsMarco(p) || GetRectControl(pControl).contains(GetRectControl(p));
    });
    pFormulario->MoverObjeto(pControl, int(lugar - controles.begin()));
    return true;
}

void VCMapDisenoEditView::ColocaPegados(QList<VCMapObjeto *> const &pegados)
{
    QList<VCMapObjeto *> controles;
    for (VCMapObjeto *pPegado : pegados) {
        if (pPegado->GetTipo() == EMITipoMapObjeto::Control || pPegado->GetTipo() == EMITipoMapObjeto::ControlInforme)
            controles.append(pPegado);
    }
    // One step for all controls keeps their distances, so what was inside a group box or layout
    // stays inside.
    const QPoint paso = GetDesplazamiento(controles);
    for (VCMapObjeto *pControl : qAsConst(controles))
        DesplazaMOControl(pControl, paso);
    // Needs a loop of its own, because PonEnSuOrden() compares rectangles. If only a group box at
    // (0, 0) had moved by (10, 10), it would no longer contain its layout at (5, 5), and the order
    // would be wrong.
    for (VCMapObjeto *pControl : qAsConst(controles))
        PonEnSuOrden(pControl);
}

void VCMapDisenoEditView::Pegar(bool bRenombrar)
{
    if (!IsPegarEnabled())
        return;
    VCContenedorControles const *pContenedor = GetTrackerActivo()->GetContenedor();
    VCMapObjeto *pDestino = pContenedor->GetMapObjetoContenedor();
    const QList<VCMapObjeto *> elegidos = GetTrackerActivo()->GetMapObjetosSeleccionados();
    // Created before the paste, but pushed only if the paste succeeds. Otherwise the unique_ptr
    // deletes it and the undo stack stays as it was.
    auto pPaso = std::make_unique<VCUndoCommandMO>(m_pMapObjeto, VCUndoCommandMO::ePegar);
    QList<VCMapObjeto *> pegados;
    // With a selection, its last object tells the clipboard where to insert; without one, -1 is
    // passed as the position.
    if (!(elegidos.isEmpty() ? GetPortaPapeles()->PegarTo(pDestino, -1, &pegados, nullptr, nullptr, bRenombrar)
                             : GetPortaPapeles()->PegarTo(pDestino, *elegidos.last(), &pegados, nullptr, nullptr, bRenombrar)))
        return;
    m_pUndoStack->push(pPaso.release());
    // Comes before the notices, so that other views find the controls in their final places and
    // order.
    ColocaPegados(pegados);
    for (VCMapObjeto *pPegado : qAsConst(pegados))
        NotificaUpdate(this, eHintInsertado, pPegado);
    // The controls must be rebuilt before they can be selected. The tracker is then asked for
    // again and tested, since there may be no active one.
    Reset();
    if (VCTrackerContenedor *pTracker = GetTrackerActivo()) {
        pTracker->SeleccionaMapControles(pegados);
        pTracker->GetGestor().MeteEnContenedor();        // pasted controls may come from a larger container
        pTracker->CierraPaso();
    }
}
