#pragma once
#include <QList>
#include <QRect>

// The rules by which the designer places rectangles, in pixels. An area begins at (0, 0).
namespace GeometriaDiseno {

constexpr int PasoGrid = 10;
constexpr int LadoMinimo = 4;                            // of a new control

int RedondeaGrid(int n);                                 // to tens; 5 goes down
// The corner goes to the grid, and the size is then rounded from there.
QRect AjustaRectToGrid(QRect rect);
// On the grid, and inside. What sticks out on the right or below is cut off when resizing, else shifted back.
QRect AjustaRectToContenedor(QRect rect, QSize const &area, bool bGrid, bool bRedimension);
// Where it comes to stand when it is only moved: it keeps its size.
QPoint PosicionDentro(QRect const &rect, QSize const &area, bool bGrid);

QRect Union(QList<QRect> const &rects);                  // also of those without a size
// Some edges moved by so much; they may pass the opposite ones.
QRect MueveBordes(QRect const &rect, Qt::Edges bordes, QPoint const &delta);
QPoint PosicionAlineada(QRect const &rect, QRect const &lider, Qt::Alignment alineacion);

inline int Inicio(QRect const &rect, Qt::Orientation o) { return o == Qt::Horizontal ? rect.left() : rect.top(); }
inline int Fin(QRect const &rect, Qt::Orientation o) { return o == Qt::Horizontal ? rect.right() : rect.bottom(); }
inline int Componente(QPoint const &punto, Qt::Orientation o) { return o == Qt::Horizontal ? punto.x() : punto.y(); }
inline QPoint Avance(Qt::Orientation o, int n) { return o == Qt::Horizontal ? QPoint(n, 0) : QPoint(0, n); }
}
