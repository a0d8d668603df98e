#pragma once
#include <QApplication>
#include <QMouseEvent>

// True when a move with the left button held has gone far enough from the press to be a drag.
inline bool EsInicioArrastre(QMouseEvent const *pEvent, QPoint const &inicio)
{
    return pEvent->buttons().testFlag(Qt::LeftButton)
        && (pEvent->pos() - inicio).manhattanLength() >= QApplication::startDragDistance();
}

// After a drag. A release made of its first move would select the row that the pointer had strayed to.
inline bool SeHaSoltado() { return !QGuiApplication::mouseButtons().testFlag(Qt::LeftButton); }
