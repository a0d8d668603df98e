#pragma once
#include <QPainter>
#include <QStyleOptionFocusRect>
#include <QWidget>

// Draws the focus rectangle if the widget has the focus. For widgets that paint only pictures.
inline void DibujaFoco(QWidget const *pWidget, QPainter *pPainter)
{
    if (!pWidget->hasFocus())
        return;
    QStyleOptionFocusRect opcion;
    opcion.initFrom(pWidget);
    pWidget->style()->drawPrimitive(QStyle::PE_FrameFocusRect, &opcion, pPainter, pWidget);
}
