#pragma once
#include <QPainter>
#include <QStyleOptionFocusRect>
#include <QWidget>

// For widgets that are all picture: whoever works with the keyboard sees where it is.
inline void DibujaFoco(QWidget const *pWidget, QPainter *pPainter)
{
    if (!pWidget->hasFocus())
        return;
    QStyleOptionFocusRect opcion;
    opcion.initFrom(pWidget);
    pWidget->style()->drawPrimitive(QStyle::PE_FrameFocusRect, &opcion, pPainter, pWidget);
}
