#pragma once
#include <QList>
#include <QRect>

// Computes where the designer places rectangles, in pixels. Areas begin at (0, 0).
namespace GeometriaDiseno {

constexpr int PasoGrid = 10;
constexpr int LadoMinimo = 4;                            // minimum width and height of a new control

int RedondeaGrid(int n);                                 // rounds to tens; 5 is rounded down
// Rounds the top left corner to the grid, and then the size from there. The size is at least one step.
QRect AjustaRectToGrid(QRect rect);
// Fits the rectangle into the area, on the grid if bGrid. What exceeds the area on the right or at the bottom is cut off if
// bRedimension, otherwise the rectangle is moved back.
QRect AjustaRectToContenedor(QRect rect, QSize const &area, bool bGrid, bool bRedimension);
// Returns the position in the area if the rectangle is only moved, not resized.
QPoint PosicionDentro(QRect const &rect, QSize const &area, bool bGrid);

QRect Union(QList<QRect> const &rects);                  // also includes rectangles without a size
// Moves some edges by delta. They may pass the opposite edges.
QRect MueveBordes(QRect const &rect, Qt::Edges bordes, QPoint const &delta);
QPoint PosicionAlineada(QRect const &rect, QRect const &lider, Qt::Alignment alineacion);

inline int Inicio(QRect const &rect, Qt::Orientation o) { return o == Qt::Horizontal ? rect.left() : rect.top(); }
inline int Fin(QRect const &rect, Qt::Orientation o) { return o == Qt::Horizontal ? rect.right() : rect.bottom(); }
inline int Componente(QPoint const &punto, Qt::Orientation o) { return o == Qt::Horizontal ? punto.x() : punto.y(); }
inline QPoint Avance(Qt::Orientation o, int n) { return o == Qt::Horizontal ? QPoint(n, 0) : QPoint(0, n); }
}
