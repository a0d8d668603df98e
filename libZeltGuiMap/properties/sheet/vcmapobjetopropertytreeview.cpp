/*
 * Keeps the look of the property tree across model resets and controls how editing starts and
 * ends. Before a reset GuardaEstado() closes the editor and stores the state under the kind of
 * object; afterwards PonEstado() restores the one stored for the new kind. Objects of the same
 * kind thus share a state.
 */
#include "vcmapobjetopropertytreeview.h"
#include "campotecleado.h"
#include "shell/itemviews/vcmodelindex.h"
#include "vcpropertymodel.h"
#include <QScopedValueRollback>

// Looks through any proxies to the model below. Null for an invalid index or for a model of
// another class.
static VCMapObjeto const *GetObjetoDeCelda(QModelIndex const &index)
{
    const VCModelIndexSource origen(index);
    auto const *pModel = qobject_cast<VCMapModel const *>(origen.model());
    return pModel ? pModel->GetMapObjeto(origen) : nullptr;
}

void VCMapObjetoPropertyTreeView::setModel(QAbstractItemModel *pModel)
{
    VCPropertyTreeView::setModel(pModel);
    // Connected after the base class has set the model, so PonEstado() runs after the view's own
    // reset, which would discard expanded and spanned rows.
    connect(pModel, &QAbstractItemModel::modelAboutToBeReset, this, &VCMapObjetoPropertyTreeView::GuardaEstado);
    connect(pModel, &QAbstractItemModel::modelReset, this, &VCMapObjetoPropertyTreeView::PonEstado);
}

void VCMapObjetoPropertyTreeView::OnExpandRoot()
{
    if (model())
        expand(model()->index(0, 0));
}

void VCMapObjetoPropertyTreeView::TerminaEdicion(bool bGuardar)
{
    QWidget *pEditor = nullptr;                              // closed editors stay hidden until they are deleted
    for (QWidget *pHijo : viewport()->findChildren<QWidget *>(QString(), Qt::FindDirectChildrenOnly)) {
        if (!pHijo->isHidden())
            pEditor = pHijo;
    }
    if (!pEditor)
        return;
    auto *pTecleable = dynamic_cast<VTecleable *>(pEditor);
    // Text that the editor can't read isn't written but reported. The editor is closed in either
    // case.
    if (bGuardar && pTecleable && !pTecleable->LeeLoTecleado())
        emit valorSinLeer(pEditor->property("text").toString());
    else if (bGuardar)
        commitData(pEditor);
    closeEditor(pEditor, QAbstractItemDelegate::NoHint);
}

// Closes the open editor first: if the reset removed it, the focus would move to another widget of the window.
void VCMapObjetoPropertyTreeView::GuardaEstado()
{
    TerminaEdicion(false);
    m_estados.insert(m_eTipo, GetEstado());
}

void VCMapObjetoPropertyTreeView::PonEstado()
{
    const QScopedValueRollback<bool> reponiendo(m_bReponiendo, true);
    VCMapObjeto const *pObjeto = GetObjetoDeCelda(model()->index(0, 0));
    // An empty model counts as Ninguno, so the moment without rows during an undo doesn't
    // overwrite the state of the kind shown before.
    m_eTipo = pObjeto ? pObjeto->GetTipo() : EMITipoMapObjeto::Ninguno;
    for (int n = 0; n < model()->rowCount(); n++)            // folders, which have no value
        setFirstColumnSpanned(n, QModelIndex(), true);
    // Comes before the stored state, so that a kind shown for the first time has its properties
    // open.
    OnExpandRoot();
    SetEstado(m_estados.value(m_eTipo));
}

bool VCMapObjetoPropertyTreeView::edit(QModelIndex const &index, EditTrigger eDisparo, QEvent *pEvento)
{
    // Restoring the current cell can ask for an editor. Without the focus this is refused, as the
    // editor would take it from another widget.
    if (m_bReponiendo && !hasFocus())
        return false;
    const bool bQuiereEditar = !m_bReponiendo && (editTriggers() & eDisparo)
        && VCPropertyModel::GetTag(index) == VCPropertyModel::ePropiedad;
    // Only reports the refusal. Whether an editor opens is still decided by the base class.
    if (bQuiereEditar && !PuedeModificarse(GetObjetoDeCelda(index)))
        emit edicionDenegada();
    return VCPropertyTreeView::edit(index, eDisparo, pEvento);
}
