#include "vctreeview.h"
#include "activacion.h"

VCTreeView::VCTreeView(QWidget *pParent)
    : QTreeView(pParent)
{
}

static void AplicaConHijos(QTreeView *pView, QModelIndex const &index, void (QTreeView::*aplica)(QModelIndex const &))
{
    if (!index.isValid())
        return;
    (pView->*aplica)(index);
    QAbstractItemModel const *pModel = index.model();
    for (int n = 0; n < pModel->rowCount(index); n++)
        AplicaConHijos(pView, pModel->index(n, 0, index), aplica);
}

void VCTreeView::expandWhithChilds(QModelIndex const &index)
{
    scheduleDelayedItemsLayout();                                       // one layout, not one for each node
    AplicaConHijos(this, index, &QTreeView::expand);
}

void VCTreeView::collapseWhithChilds(QModelIndex const &index)
{
    scheduleDelayedItemsLayout();
    AplicaConHijos(this, index, &QTreeView::collapse);
}

void VCTreeView::keyPressEvent(QKeyEvent *pEvent)
{
    if (!ActivaConTecla(this, state() == EditingState, pEvent))
        QTreeView::keyPressEvent(pEvent);
}

QModelIndex VCTreeView::moveCursor(CursorAction accion, Qt::KeyboardModifiers modificadores)
{
    const QModelIndex siguiente = moveCursor(this, accion, modificadores);
    return siguiente.isValid() ? siguiente : QTreeView::moveCursor(accion, modificadores);
}

// The first editable cell of a row from nColumna on in steps of nPaso. An invalid cell ends the search.
static QModelIndex BuscaEditable(QModelIndex const &fila, int nColumna, int nPaso)
{
    const int nColumnas = fila.isValid() ? fila.model()->columnCount(fila.parent()) : 0;
    for (int n = nColumna; n >= 0 && n < nColumnas; n += nPaso) {
        const QModelIndex celda = fila.sibling(fila.row(), n);
        if (!celda.isValid() || celda.flags().testFlag(Qt::ItemIsEditable))
            return celda;
    }
    return QModelIndex();
}

QModelIndex VCTreeView::moveCursor(QTreeView *pView, CursorAction accion, Qt::KeyboardModifiers)
{
    if ((accion != MoveNext && accion != MovePrevious) || !pView->model())
        return QModelIndex();
    const int nPaso = accion == MoveNext ? 1 : -1;
    QModelIndex inicio = pView->currentIndex();
    if (accion == MoveNext)
        inicio = pView->model()->buddy(inicio);
    if (!inicio.isValid())
        return QModelIndex();
    const QModelIndex celda = BuscaEditable(inicio, inicio.column() + nPaso, nPaso);
    if (celda.isValid())
        return celda;
    const int nUltima = inicio.model()->columnCount(inicio.parent()) - 1;
    if (accion == MoveNext)
        return BuscaEditable(pView->indexBelow(inicio.sibling(inicio.row(), 0)), 0, 1);
    const QModelIndex arriba = pView->indexAbove(inicio.sibling(inicio.row(), nUltima));
    return BuscaEditable(arriba, arriba.isValid() ? arriba.model()->columnCount(arriba.parent()) - 1 : 0, -1);
}
