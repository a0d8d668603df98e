/*
 * Reports the start of a drag from a tree. Presses and ordinary moves still reach QTreeView; a
 * move accepted by EsInicioArrastre() emits iniciarDrag() instead.
 */
#include "vcdragtreeview.h"
#include "inicioarrastre.h"
#include <QPointer>

VCDragTreeView::VCDragTreeView(QWidget *pParent)
    : VCTreeView(pParent)
{
}

void VCDragTreeView::mousePressEvent(QMouseEvent *pEvent)
{
    if (pEvent->button() == Qt::LeftButton)
        dragStartPos = pEvent->pos();
    QTreeView::mousePressEvent(pEvent);
}

void VCDragTreeView::mouseMoveEvent(QMouseEvent *pEvent)
{
    if (!EsInicioArrastre(pEvent, dragStartPos)) {
        QTreeView::mouseMoveEvent(pEvent);
        return;
    }
    const QPointer<VCDragTreeView> vivo(this);                       // the drop may close the window
    emit iniciarDrag(this);
    // The order of the tests matters: if the view has been deleted, no member may be called.
    if (vivo && !SeHaSoltado())
        mouseReleaseEvent(pEvent);                       // nothing was dragged: ends the pressed state
}
