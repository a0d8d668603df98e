#include "vctreeview.h"
#include "activacion.h"
#include <QKeyEvent>
#include <QScrollBar>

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

static QString TextoDeFila(QModelIndex const &index)
{
    return index.siblingAtColumn(0).data().toString();
}

// Calls visita(row, path) for each row. Continues with the row's children if visita returns true.
template <typename Visita>
static void RecorreAbiertas(QAbstractItemModel const *pModel, QModelIndex const &padre, QString const &szSenda, Visita const &visita)
{
    for (int n = 0; n < pModel->rowCount(padre); n++) {
        const QModelIndex fila = pModel->index(n, 0, padre);
        const QString szSuya = szSenda + QLatin1Char('\n') + TextoDeFila(fila);
        if (visita(fila, szSuya))
            RecorreAbiertas(pModel, fila, szSuya, visita);
    }
}

VCTreeView::Estado VCTreeView::GetEstado() const
{
    Estado estado;
    RecorreAbiertas(model(), QModelIndex(), QString(), [&](QModelIndex const &fila, QString const &szSenda) {
        if (isExpanded(fila))
            estado.abiertas.insert(szSenda);
        return isExpanded(fila);
    });
    for (QModelIndex fila = currentIndex(); fila.isValid(); fila = fila.parent())
        estado.actual.prepend(TextoDeFila(fila));
    estado.nScroll = verticalScrollBar()->value();
    return estado;
}

void VCTreeView::SetEstado(Estado const &estado)
{
    scheduleDelayedItemsLayout();                                       // one layout, not one for each row
    RecorreAbiertas(model(), QModelIndex(), QString(), [&](QModelIndex const &fila, QString const &szSenda) {
        const bool bAbierta = estado.abiertas.contains(szSenda) || (!rootIsDecorated() && !fila.parent().isValid());
        if (bAbierta)
            expand(fila);
        return bAbierta;
    });
    QModelIndex actual;
    for (QString const &szTexto : estado.actual) {
        const QModelIndexList halladas = model()->match(model()->index(0, 0, actual), Qt::DisplayRole, szTexto, 1, Qt::MatchExactly);
        if (halladas.isEmpty())
            break;
        actual = halladas.first();
    }
    // If the row no longer exists, its nearest parent becomes current but isn't selected:
    // the next command must not use it instead.
    const bool bLaMisma = actual.isValid() && TextoDeFila(actual) == estado.actual.last();
    selectionModel()->setCurrentIndex(actual, bLaMisma
        ? QItemSelectionModel::ClearAndSelect | QItemSelectionModel::Rows : QItemSelectionModel::Clear);
    executeDelayedItemsLayout();
    verticalScrollBar()->setValue(estado.nScroll);
}

void VCTreeView::keyPressEvent(QKeyEvent *pEvent)
{
    if (pEvent->key() == Qt::Key_Asterisk)                              // one level only: a tree of fields may be endless
        expand(currentIndex());
    else if (!ActivaConTecla(this, state() == EditingState, pEvent))
        QTreeView::keyPressEvent(pEvent);
}

QModelIndex VCTreeView::moveCursor(CursorAction accion, Qt::KeyboardModifiers modificadores)
{
    const QModelIndex siguiente = moveCursor(this, accion, modificadores);
    return siguiente.isValid() ? siguiente : QTreeView::moveCursor(accion, modificadores);
}

// Returns the first editable cell of a row, from nColumna on in steps of nPaso. An invalid cell ends the search.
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
