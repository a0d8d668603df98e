/*
 * Edits the components of a search in a tree of cells, with actions to add and delete them. The
 * constructor hands a VCCeldasTreeView and a VCMapBusquedaModel to the base class, and the view
 * reaches them through GetCeldas() and GetModel(). Adding goes through the model inside an undo
 * step, and deleting through the base class. MuestraActual() enables the actions to suit the
 * current object.
 */
#include "vcmapbusquedaeditview.h"
#include "editviews/base/vcundocommandmo.h"
#include "editviews/tables/vcceldastreeview.h"
#include "shell/vcgestorrecursos.h"
#include "shell/windows/vcaction.h"
#include "vcmapbusquedamodel.h"

VCMapBusquedaEditView::VCMapBusquedaEditView(VCMapObjeto *pBusqueda, QWidget *pParent, Qt::WindowFlags flags)
    : VCMapObjetoTreeEditView(pBusqueda, new VCCeldasTreeView, new VCMapBusquedaModel, pParent, flags)
{
    // The model gets the same undo stack as the view, so that changes in cells and by the actions
    // share one history.
    GetModel()->m_pUndoStack = m_pUndoStack;
    // MuestraActual() dereferences both actions, so they are created before the first Reset().
    createActionsAndToolbar();
    Reset();
    for (const int nColumna : {int(VCMapBusquedaModel::eColNombre), int(VCMapBusquedaModel::eColIndice)})
        GetCeldas()->AjustaColumna(nColumna, 12);
}

VCCeldasTreeView *VCMapBusquedaEditView::GetCeldas() const
{
    // The cast relies on the type that the constructor passes to the base class; so does the one
    // in GetModel().
    return static_cast<VCCeldasTreeView *>(m_pTreeView);
}

VCMapBusquedaModel *VCMapBusquedaEditView::GetModel() const
{
    return static_cast<VCMapBusquedaModel *>(m_pModeloObjetos);
}

void VCMapBusquedaEditView::createActionsAndToolbar()
{
    CreaToolbar(tr("Búsquedas"), "TbarBusquedas");
    m_pActNuevo = AddAccion(GetIconoTipo(EMITipoMapObjeto::ComponenteBusqueda), tr("Nuevo componente de búsqueda"),
                            [this] { onNuevoItem(); });
    m_pActNuevo->SetShortcut(QKeySequence::New, Qt::WidgetWithChildrenShortcut, true);
    m_pActBorrar = AddAccion(GetGestorRecursos()->GetIcono(VCGestorRecursos::tg_delete), tr("Borrar componente de búsqueda"),
                             [this] { onDeleteObjetoSelect(); });
    // Unlike the shortcut for a new component, this one doesn't work from child widgets, so an
    // open cell editor can use the key itself.
    m_pActBorrar->SetShortcut(QKeySequence::Delete, Qt::WidgetShortcut, true);
}

void VCMapBusquedaEditView::Reset()
{
    VCMapObjetoTreeEditView::Reset();
    GetCeldas()->AjustaColumna(VCMapBusquedaModel::eColIdentificador, 14);
}

void VCMapBusquedaEditView::SetSoloLectura(bool bSoloLectura)
{
    GetCeldas()->SetSoloLectura(bSoloLectura);
    VCMapObjetoTreeEditView::SetSoloLectura(bSoloLectura);
}

void VCMapBusquedaEditView::MuestraActual()
{
    m_pActNuevo->setEnabled(EsEditable());
    // The current object can be the search itself, which can't be deleted here.
    m_pActBorrar->setEnabled(EsEditable() && GetObjetoActual() != m_pMapObjeto && !GetObjetoActual()->EsObjetoAuto());
}

void VCMapBusquedaEditView::onNuevoItem()
{
    if (!EmpiezaCambio())
        return;
    // Needs a name: it must live until the end of the method, so that the new component belongs to
    // the step.
    const VCUndoStacker paso(m_pUndoStack, new VCUndoCommandMO(m_pMapObjeto, m_pActNuevo));
    if (VCMapObjeto *pComponente = GetModel()->newItem())
        SelectMapObjeto(pComponente);
}

void VCMapBusquedaEditView::onDeleteObjetoSelect()
{
    // The slot is public and can run without the action, so it checks again that the search itself
    // isn't deleted.
    if (EmpiezaCambio() && GetObjetoActual() != m_pMapObjeto && PreguntaBorrar({GetObjetoActual()}))
        DeleteObjetos({GetObjetoActual()}, m_pActBorrar);
}
