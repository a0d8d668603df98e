/*
 * Edits the items of a static table in a tree with cells edited in place. The constructor joins
 * tree, model and undo stack, then creates the actions and loads the rows. Adding, deleting and
 * pasting all ask EmpiezaCambio() first. Unlike the editor of ordinary tables, this one deletes
 * just the current item.
 */
#include "vcmaptablaestaticaeditview.h"
#include "editviews/base/vcundocommandmo.h"
#include "shell/vcgestorrecursos.h"
#include "shell/windows/vcaction.h"
#include "vcceldastreeview.h"
#include "vcmaptablaestaticamodel.h"

VCMapTablaEstaticaEditView::VCMapTablaEstaticaEditView(VCMapObjeto *pTabla, QWidget *pParent, Qt::WindowFlags flags)
    : VCMapObjetoTreeEditView(pTabla, new VCCeldasTreeView, new VCMapTablaEstaticaModel, pParent, flags)
{
    // Edits in the cells and new items share one undo stack this way.
    GetModel()->m_pUndoStack = m_pUndoStack;
    // MuestraActual() uses both actions, so they must exist before Reset().
    createActionsAndToolbar();
    Reset();
    GetCeldas()->AjustaColumna(VCMapTablaEstaticaModel::eColNombre, 30);
}

VCCeldasTreeView *VCMapTablaEstaticaEditView::GetCeldas() const
{
    // Holds because the constructor creates the tree, and likewise the model cast below.
    return static_cast<VCCeldasTreeView *>(m_pTreeView);
}

VCMapTablaEstaticaModel *VCMapTablaEstaticaEditView::GetModel() const
{
    return static_cast<VCMapTablaEstaticaModel *>(m_pModeloObjetos);
}

void VCMapTablaEstaticaEditView::createActionsAndToolbar()
{
    CreaToolbar(tr("Tablas estaticas"), "TbarTablasEstaticas");
    m_pActNuevo = AddAccion(GetIconoTipo(EMITipoMapObjeto::TablaEstaticaItem), tr("Nuevo ítem"), [this] { onNuevoItem(); });
    m_pActNuevo->SetShortcut(QKeySequence::New, Qt::WidgetWithChildrenShortcut, true);
    m_pActBorrar = AddAccion(GetGestorRecursos()->GetIcono(VCGestorRecursos::tg_delete), tr("Borrar subobjeto"),
                             [this] { onDeleteObjetoSelect(); });
    m_pActBorrar->SetShortcut(QKeySequence::Delete, Qt::WidgetShortcut, true);
}

void VCMapTablaEstaticaEditView::Reset()
{
    VCMapObjetoTreeEditView::Reset();
    // Measured again after each reload, since longer identifiers or icons can need more room than
    // the 14 digits.
    GetCeldas()->AjustaColumna(VCMapTablaEstaticaModel::eColIdentificador, 14);
}

void VCMapTablaEstaticaEditView::SetSoloLectura(bool bSoloLectura)
{
    GetCeldas()->SetSoloLectura(bSoloLectura);
    VCMapObjetoTreeEditView::SetSoloLectura(bSoloLectura);
}

void VCMapTablaEstaticaEditView::MuestraActual()
{
    m_pActNuevo->setEnabled(EsEditable());
    // The table itself and automatic items can't be deleted here.
    m_pActBorrar->setEnabled(EsEditable() && GetObjetoActual() != m_pMapObjeto && !GetObjetoActual()->EsObjetoAuto());
}

void VCMapTablaEstaticaEditView::onNuevoItem()
{
    if (!EmpiezaCambio())
        return;
    const VCUndoStacker paso(m_pUndoStack, new VCUndoCommandMO(m_pMapObjeto, m_pActNuevo));
    // The model returns null when the table is full or can't be changed; then the selection stays
    // and no editor opens.
    if (VCMapObjeto *pItem = GetModel()->newItem()) {
        SelectMapObjeto(pItem);
        GetCeldas()->EditaActual();
    }
}

void VCMapTablaEstaticaEditView::onDeleteObjetoSelect()
{
    // The question comes last, so the user is asked just when there is an item that can go.
    if (!EmpiezaCambio() || GetObjetoActual() == m_pMapObjeto || !PreguntaBorrar({GetObjetoActual()}))
        return;
    DeleteObjetos({GetObjetoActual()}, m_pActBorrar);
    m_pTreeView->selectionModel()->clear();
}

void VCMapTablaEstaticaEditView::Pegar(bool bRenombrar)
{
    // The base class does the pasting; this override adds the check that a change may begin.
    if (EmpiezaCambio())
        VCMapObjetoEditView::Pegar(bRenombrar);
}
