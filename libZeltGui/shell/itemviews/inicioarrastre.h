#pragma once
#include <QApplication>
#include <QMouseEvent>

// True: the mouse was moved far enough, with the left button pressed, to begin a drag.
inline bool EsInicioArrastre(QMouseEvent const *pEvent, QPoint const &inicio)
{
    return pEvent->buttons().testFlag(Qt::LeftButton)
        && (pEvent->pos() - inicio).manhattanLength() >= QApplication::startDragDistance();
}
