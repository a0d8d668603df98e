#pragma once
#include <QAction>
#include <QPainter>

// Shows a colour as the icon of an action. The frame keeps white visible.
inline void showSwatch(QAction *action, QColor const &color)
{
    QPixmap swatch(14, 14);
    swatch.fill(color);
    QPainter painter(&swatch);
    painter.setPen(QColor(0, 0, 0, 90));
    painter.drawRect(swatch.rect().adjusted(0, 0, -1, -1));
    painter.end();
    action->setIcon(swatch);
}
