#pragma once
#include <QApplication>
#include <QMouseEvent>

// True when a move with the left button held has gone far enough from the press to be a drag.
inline bool EsInicioArrastre(QMouseEvent const *pEvent, QPoint const &inicio)
{
    return pEvent->buttons().testFlag(Qt::LeftButton)
        && (pEvent->pos() - inicio).manhattanLength() >= QApplication::startDragDistance();
}
