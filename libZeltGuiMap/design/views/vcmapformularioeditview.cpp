/*
 * Shows one form in a single tracker, where its controls can be edited, and keeps that picture up
 * to date. Changes inside the form refresh one control if possible and otherwise rebuild
 * everything through Reset(). Changes in other objects matter only if Muestra() finds that the
 * form or one of its pages uses them; Caduca() then rebuilds the view at once or, if it is hidden,
 * leaves that to showEvent(). OnAplicarLayouts() stores the rectangles that the layouts give,
 * while OnPrevisualizar() runs a separate copy of the form in a dialog.
 */
#include "vcmapformularioeditview.h"
#include "catalogue/forms/control.h"
#include "catalogue/forms/formulario.h"
#include "design/canvas/vcctrlbase.h"
#include "design/canvas/vcformulario.h"
#include "design/trackers/vctrackercontenedor.h"
#include "editviews/base/barravista.h"
#include "shell/windows/vctoolbar.h"
#include <QAbstractButton>
#include <QBoxLayout>
#include <QDialog>
#include <QMenu>
#include <QScreen>
#include <QScrollArea>
#include <QStyle>

VCMapFormularioEditView::VCMapFormularioEditView(VCMapObjeto *pFormulario, QWidget *pParent, Qt::WindowFlags flags)
    : VCMapDisenoEditView(pFormulario, new VCToolBar(nullptr, VCToolBar::eSegunOrientacion | VCToolBar::eMenusInstantaneos), pParent, flags)
    , m_pTracker(new VCTrackerContenedor(this))
    , m_pFormulario(new VCFormulario(m_pTracker))
{
    using R = VCGestorRecursos;
    addAction(m_pToolBarMaquetar->addSeparator());
    m_pActionAplicarLayouts = AddAccionDeVista(m_pToolBarMaquetar, R::te_aplicarlayouts, tr("Aplicar layouts"), tr("Ctrl+Return"),
                                               [this] { OnAplicarLayouts(); });
    AddAccionDeVista(m_pToolBarMaquetar, R::te_previsualizar, tr("Previsualizar"), tr("End"), [this] { OnPrevisualizar(); });
    setContextMenuPolicy(Qt::ActionsContextMenu);
    // All actions must exist before the tracker is connected, because its signals call
    // UpdateUserInterface(), which uses m_pActionAplicarLayouts and m_pMenuSvg.
    CreateActionsNuevoControl();

    // Must come before ConectaTracker(), which gives the undo stack to the tracker's container.
    m_pTracker->SetContenedor(m_pFormulario);
    m_pTracker->PonEnScrollArea(m_pScrollArea);
    setFocusProxy(m_pTracker);
    ConectaTracker(m_pTracker, FilaFormulario::Ancho);
    connect(m_pTracker, &VCTrackerContenedor::SeleccionChanged, this, &VCMapObjetoEditView::onMapObjetoSelectChange);
    Reset();
}

void VCMapFormularioEditView::Reset()
{
    // Both marks describe the old picture: that it is out of date, and which object it was found
    // not to use. A rebuild makes them void.
    m_bCaducado = false;
    m_pAjeno = nullptr;
    m_pTracker->SetMapObjetoContenedor(m_pMapObjeto);
}

void VCMapFormularioEditView::SelectMapObjeto(VCMapObjeto *pObjeto)
{
    // An object whose parent is a control on the form, such as a page, has no control of its own
    // to select, so its parent is selected instead. The parent of an ordinary control is the form,
    // which isn't among the tracker's controls.
    const bool bPagina = pObjeto && m_pTracker->BuscaFantasma(pObjeto->GetObjetoPadre());
    m_pTracker->SeleccionaMapControles({bPagina ? pObjeto->GetObjetoPadre() : pObjeto});
}

void VCMapFormularioEditView::UpdateUserInterface()
{
    VCMapDisenoEditView::UpdateUserInterface();
    m_pActionAplicarLayouts->setEnabled(EsEditable());
    m_pMenuSvg->setEnabled(EsEditable());
}

void VCMapFormularioEditView::OnMapControlAdded(VCMapObjeto *pControl)
{
    // The new control may use the very object that was remembered as not shown.
    m_pAjeno = nullptr;
    // A group box or layout has changed its place in the order, so the widgets are rebuilt to be
    // stacked in the same way. This is done before other views hear of the control.
    if (PonEnSuOrden(pControl))
        Reset();
    VCMapDisenoEditView::OnMapControlAdded(pControl);
}

// --- Changes in other views --------------------------------------------------------------------------------------------

void VCMapFormularioEditView::OnUpdateViewMOInsertado(VCMapObjeto const *pObjeto)
{
    // Row -1 means that no single property is known. A new page then refreshes the control that it
    // belongs to; a new control isn't found, and neither is its parent, the form, so the view is
    // rebuilt.
    OnUpdateViewMOModificado(pObjeto, -1, VCMapObjeto::NingunaComun);
}

void VCMapFormularioEditView::OnUpdateViewMOModificado(VCMapObjeto const *pObjeto, int nFila, EPropiedadComun eComun)
{
    if (!EsPropio(pObjeto)) {
        if (Muestra(pObjeto))
            Caduca();
    } else if (!ActualizaMapControl(pObjeto, nFila, eComun)
               && !ActualizaMapControl(pObjeto->GetObjetoPadre(), -1, VCMapObjeto::NingunaComun)) {
        Reset();
    }
}

// The base class only handles objects that the form itself refers to. This view also shows what is inside
// these objects, and what its pages refer to.
void VCMapFormularioEditView::OnUpdateView(VCView *pEmisor, int nHint, void *p1, void *p2, void *p3, void *p4, void *p5, void *p6)
{
    // A change in the form itself may add a use of the remembered object, so the answer kept by
    // Muestra() is no longer valid.
    if (nHint <= eHintDeshechoObjeto && EsPropio(GetObjetoAviso(p1)))
        m_pAjeno = nullptr;
    const bool bCambio = nHint == eHintEliminado || nHint == eHintOrdenFisico || nHint == eHintDeshechoObjeto;
    VCMapObjeto const *pObjeto = bCambio ? GetObjetoAviso(p1) : nullptr;
    VCMapDisenoEditView::OnUpdateView(pEmisor, nHint, p1, p2, p3, p4, p5, p6);
    // Undoing a whole project may change anything, so the view expires without asking Muestra().
    // The other cases are tested after the base class has handled the notice, and only if the view
    // still has its form.
    if (nHint == eHintDeshechoProyecto || (pObjeto && m_pMapObjeto && !EsPropio(pObjeto) && Muestra(pObjeto)))
        Caduca();
}

bool VCMapFormularioEditView::Muestra(VCMapObjeto const *pObjeto) const
{
    VCMapObjeto const *pPrincipal = pObjeto ? pObjeto->GetObjetoPrincipal() : nullptr;
    // An expired view answers false because it will be rebuilt anyway. The last object found not
    // to be used is remembered: if a drag elsewhere sends 100 notices about it, only the first one
    // searches the forms.
    if (!pPrincipal || m_bCaducado || pPrincipal == m_pAjeno)
        return false;
    // Finds the forms at any depth inside this one, but not the form itself, which is therefore
    // added at the front.
    QList<VCFormulario *> formularios = m_pFormulario->findChildren<VCFormulario *>();
    formularios.prepend(m_pFormulario);
    const bool bMuestra = std::any_of(formularios.cbegin(), formularios.cend(), [pPrincipal](VCFormulario const *pFormulario) {
        return UsaObjeto(pFormulario->GetMapObjetoContenedor(), pPrincipal);
    });
    m_pAjeno = bMuestra ? nullptr : pPrincipal;
    return bMuestra;
}

// A drag in another view sends hundreds of notices, so a hidden view is only updated when it is shown.
void VCMapFormularioEditView::Caduca()
{
    // Set before the rebuild, because Reset() clears it. In a hidden view it stays set until
    // showEvent().
    m_bCaducado = true;
    if (isVisible())
        Reset();
}

void VCMapFormularioEditView::showEvent(QShowEvent *pEvento)
{
    VCMapDisenoEditView::showEvent(pEvento);
    CedeLetrasAlMenu();
    if (m_bCaducado)
        Reset();
}

// --- Layouts and preview -----------------------------------------------------------------------------------------------

// True: the controls have these rectangles. Allows small differences, because rounding may vary.
static bool EstanEnSuSitio(QHash<VCMapObjeto const *, QRect> const &rects)
{
    constexpr int nRedondeo = 2;
    for (auto it = rects.begin(); it != rects.end(); ++it) {
        const QRect rect = GetRectControl(it.key());
        // Compares two opposite corners, so that a change of size is noticed as well as a move.
        // The distance is the sum of both directions: a corner that is off by (1, 1) gives 2 and
        // passes, (2, 1) gives 3 and doesn't.
        const QPoint inicio = rect.topLeft() - it->topLeft(), fin = rect.bottomRight() - it->bottomRight();
        if (qMax(inicio.manhattanLength(), fin.manhattanLength()) > nRedondeo)
            return false;
    }
    return true;
}

void VCMapFormularioEditView::OnAplicarLayouts()
{
    if (!EsEditable())
        return;
    QSize size;
    const QHash<VCMapObjeto const *, QRect> rects = m_pFormulario->CalculaRectsLayouts(size);
    // Leaves without an undo step if nothing would change. The size of the form must match
    // exactly; only the controls have a tolerance.
    if (size == m_pFormulario->size() && EstanEnSuSitio(rects))
        return;
    // Not the tracker's AbrePaso(): after that, moving a layout would also move the controls inside it.
    m_pFormulario->AbrePaso(m_pActionAplicarLayouts->text());
    if (size != m_pFormulario->size()) {
        // The form gets its new size before the controls are placed. The tracker then adapts to
        // it, and its signal makes ConectaTracker()'s handler announce the new width and height.
        m_pFormulario->Redimensiona(size);
        m_pTracker->ResizeToWidget();
        emit m_pTracker->MapContenedorGeometryChanged(m_pMapObjeto);
    }
    for (auto it = rects.begin(); it != rects.end(); ++it)
        m_pTracker->BuscaFantasma(it.key())->Coloca(it.value());
    // Closes the step opened above, so that a single undo takes back the form's size and all the
    // rectangles.
    m_pTracker->CierraPaso();
}

void VCMapFormularioEditView::OnPrevisualizar()
{
    using C = EMIComandosControl;
    if (!m_pMapObjeto)
        return;
    auto *pDialogo = new QDialog(this);                  // on the heap: the view may be closed while the dialog runs
    // The dialog deletes itself and the copy of the form inside it when it closes, so nothing may
    // use pDialogo after exec().
    pDialogo->setAttribute(Qt::WA_DeleteOnClose);
    VCFormulario *pVista = VCFormulario::CreaVista(m_pMapObjeto, pDialogo);
    auto *pArea = new QScrollArea;                       // the form may be larger than the screen
    pArea->setFrameShape(QFrame::NoFrame);
    pArea->setWidgetResizable(true);
    const QSize sitio = screen()->availableSize() - QSize(8, 40);            // room for the window's frame
    QSize size = pVista->sizeHint().expandedTo({80, 24});                    // a window without height isn't shown
    // A vertical scroll bar takes width from the form and would bring up a horizontal one as well.
    // Example: with room for 1040 pixels in height and a scroll bar of 17, a form of 600 x 1200
    // gets a window of 617 x 1040.
    if (size.height() > sitio.height())
        size.rwidth() += style()->pixelMetric(QStyle::PM_ScrollBarExtent);
    pArea->setWidget(pVista);
    auto *pCaja = new QVBoxLayout(pDialogo);
    pCaja->setContentsMargins(0, 0, 0, 0);
    pCaja->addWidget(pArea);
    for (VCCtrlBase const *pControl : pVista->GetControles()) {
        const C eComando = GetComandoControl(pControl->GetMapObjeto());
        // These buttons just close the preview, including the one that cancels, since nobody reads
        // the result of the dialog. The test of the kind also makes the cast to a button valid.
        if (GetTipoControl(pControl->GetMapObjeto()) == EMITipoControl::Boton
            && (eComando == C::Aceptar || eComando == C::Cancelar || eComando == C::AceptarSinCerrar))
            connect(static_cast<QAbstractButton *>(pControl->GetWidget()), &QAbstractButton::clicked, pDialogo, &QDialog::accept);
    }
    const QString szNombre = m_pMapObjeto->GetNombre();
    pDialogo->setWindowTitle(m_pMapObjeto->GetIdentificador().GetTexto() + (szNombre.isEmpty() ? QString() : tr(" (%1)").arg(szNombre)));
    pDialogo->setWindowIcon(GetIconoTipo(EMITipoMapObjeto::Formulario));
    pDialogo->resize(size.boundedTo(sitio));
    pDialogo->exec();
}
