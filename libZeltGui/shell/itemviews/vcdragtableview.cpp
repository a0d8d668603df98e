/*
 * Reports the start of a drag from a table. The press position of the left button is compared with
 * later moves, and iniciarDrag() is emitted once EsInicioArrastre() accepts one.
 */
#include "vcdragtableview.h"
#include "inicioarrastre.h"
#include <QPointer>

VCDragTableView::VCDragTableView(QWidget *pParent)
    : VCTableView(pParent)
{
}

void VCDragTableView::mousePressEvent(QMouseEvent *pEvent)
{
    if (pEvent->button() == Qt::LeftButton)
        dragStartPos = pEvent->pos();
    QAbstractItemView::mousePressEvent(pEvent);
}

void VCDragTableView::mouseMoveEvent(QMouseEvent *pEvent)
{
    // Until then the base class handles the move, so selecting cells with the mouse keeps working.
    if (!EsInicioArrastre(pEvent, dragStartPos)) {
        QAbstractItemView::mouseMoveEvent(pEvent);
        return;
    }
    const QPointer<VCDragTableView> vivo(this);                       // the drop may close the window
    emit iniciarDrag(this);
    if (vivo && !SeHaSoltado())
        mouseReleaseEvent(pEvent);                       // nothing was dragged: ends the pressed state
}
