/*
 * Keeps the selection of a tree view tied to objects instead of rows. Each change of selection
 * stores the selected objects, and a model reset looks up their new rows and selects them again.
 * Moving and deleting hand the selected rows to the model, then place the current row and the
 * selection to match the result.
 */
#include "vcordenfisicoview.h"
#include "vcordenfisicomodel.h"

VCOrdenFisicoView::VCOrdenFisicoView(QWidget *pParent) : VCTreeView(pParent)
{
    setFrameShape(QFrame::NoFrame);
    setUniformRowHeights(true);
}

void VCOrdenFisicoView::setModel(QAbstractItemModel *pModel)
{
    // Qt calls slots in the order of their connection, so the base class connects first: its own
    // reset, which clears the selection without a signal, is over when ReponeSeleccion() runs.
    VCTreeView::setModel(pModel);
    connect(pModel, &QAbstractItemModel::modelReset, this, &VCOrdenFisicoView::ReponeSeleccion);
}

VCOrdenFisicoModel *VCOrdenFisicoView::GetModel() const
{
    return static_cast<VCOrdenFisicoModel *>(model());
}

// --- Selection -----------------------------------------------------------------------------------------------------------

QList<VCMapObjeto *> VCOrdenFisicoView::GetSubobjetosSelect() const
{
    QModelIndexList filas = selectionModel()->selectedRows();
    // selectedRows() follows the order of selection; sorting gives the order of the list.
    std::sort(filas.begin(), filas.end());
    QList<VCMapObjeto *> subobjetos;
    for (QModelIndex const &fila : qAsConst(filas))
        subobjetos.append(GetModel()->GetSubobjeto(fila));
    subobjetos.removeAll(nullptr);
    return subobjetos;
}

void VCOrdenFisicoView::Elige(VCMapObjeto const *pSubobjeto)
{
    selectionModel()->setCurrentIndex(GetModel()->GetIndex(pSubobjeto), QItemSelectionModel::ClearAndSelect | QItemSelectionModel::Rows);
    // setCurrentIndex() does nothing if the current index was already invalid, so the selection is
    // cleared separately.
    if (!currentIndex().isValid())
        clearSelection();
}

// Remembers the selected objects now: when the model is reset, its rows have already changed.
void VCOrdenFisicoView::selectionChanged(QItemSelection const &elegidas, QItemSelection const &dejadas)
{
    VCTreeView::selectionChanged(elegidas, dejadas);
    const QList<VCMapObjeto *> subobjetos = GetSubobjetosSelect();
    m_aElegidos = QList<VCObjetoVivo>(subobjetos.begin(), subobjetos.end());
}

void VCOrdenFisicoView::ReponeSeleccion()
{
    QItemSelection seleccion;
    for (VCMapObjeto const *pElegido : qAsConst(m_aElegidos))
        seleccion.select(GetModel()->GetIndex(pElegido), GetModel()->GetIndex(pElegido));
    // Invalid indexes add nothing to seleccion, so this is the first remembered object that still
    // has a row.
    if (!seleccion.isEmpty())
        selectionModel()->setCurrentIndex(seleccion.first().topLeft(), QItemSelectionModel::NoUpdate);
    selectionModel()->select(seleccion, QItemSelectionModel::ClearAndSelect | QItemSelectionModel::Rows);
}

// --- Changes -------------------------------------------------------------------------------------------------------------

bool VCOrdenFisicoView::PermiteDesplazar(EDireccionDesplazamiento eDireccion) const
{
    // A block can't move past the end: with 5 rows, eAbajo is refused while row 4 is selected.
    const int nExtremo = eDireccion == eArriba ? 0 : model()->rowCount() - 1;
    return GetModel()->GetSublista() && selectionModel()->hasSelection() && !selectionModel()->isSelected(model()->index(nExtremo, 0));
}

void VCOrdenFisicoView::DesplazaSubobjetosSelect(int nDesplazamiento)
{
    const int nFila = currentIndex().row(), nColumna = currentIndex().column();
    QItemSelection seleccion;
    GetModel()->DesplazaSubobjetosEnLista(selectionModel()->selectedRows(), nDesplazamiento, seleccion);
    if (seleccion.isEmpty())
        return;
    selectionModel()->setCurrentIndex(model()->index(nFila + nDesplazamiento, nColumna), QItemSelectionModel::NoUpdate);
    selectionModel()->select(seleccion, QItemSelectionModel::ClearAndSelect);
}

bool VCOrdenFisicoView::BorraSubobjetosSelect()
{
    const int nFila = currentIndex().row();
    if (!GetModel()->DeleteSubobjetosEnLista(selectionModel()->selectedRows()))
        return false;
    // If row 4 of 5 was deleted, qMin(4, 3) picks the new last row.
    Elige(GetModel()->GetSubobjeto(model()->index(qMin(nFila, model()->rowCount() - 1), 0)));
    return true;
}
