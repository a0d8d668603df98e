/*
 * Reports the start of a drag from a list. A left press stores the position, and the first move
 * that EsInicioArrastre() accepts emits iniciarDrag(); other moves go to QListView.
 */
#include "vcdraglistview.h"
#include "inicioarrastre.h"
#include <QPointer>

VCDragListView::VCDragListView(QWidget *pParent)
    : VCListView(pParent)
{
}

void VCDragListView::mousePressEvent(QMouseEvent *pEvent)
{
    if (pEvent->button() == Qt::LeftButton)
        dragStartPos = pEvent->pos();
    QAbstractItemView::mousePressEvent(pEvent);
}

void VCDragListView::mouseMoveEvent(QMouseEvent *pEvent)
{
    if (!EsInicioArrastre(pEvent, dragStartPos)) {
        QListView::mouseMoveEvent(pEvent);
        return;
    }
    const QPointer<VCDragListView> vivo(this);                       // the drop may close the window
    emit iniciarDrag(this);
    // vivo is tested first, since SeHaSoltado() may not be called on a deleted view.
    if (vivo && !SeHaSoltado())
        mouseReleaseEvent(pEvent);                       // nothing was dragged: ends the pressed state
}
