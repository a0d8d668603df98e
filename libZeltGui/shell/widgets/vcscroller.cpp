/*
 * Turns on kinetic scrolling for a widget; in scroll areas the gesture is grabbed on the viewport,
 * where the contents are.
 */
#include "vcscroller.h"
#include <QAbstractItemView>
#include <QScrollArea>
#include <QScroller>

void VCScroller::GrabGesture(QWidget *pWidget)
{
    auto *pArea = qobject_cast<QAbstractScrollArea *>(pWidget);
    QScroller::grabGesture(pArea ? pArea->viewport() : pWidget,
                           qobject_cast<QScrollArea *>(pWidget) ? QScroller::TouchGesture : QScroller::LeftMouseButtonGesture);
    if (auto *pVista = qobject_cast<QAbstractItemView *>(pWidget)) {
        // Scrolling by whole items would make a flick jump from row to row.
        pVista->setVerticalScrollMode(QAbstractItemView::ScrollPerPixel);
        pVista->setHorizontalScrollMode(QAbstractItemView::ScrollPerPixel);
    }
}
