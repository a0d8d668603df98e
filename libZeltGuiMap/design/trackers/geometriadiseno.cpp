/*
 * Does the designer's rectangle arithmetic without any state: snapping to the grid, fitting into
 * an area, moving edges and aligning. QRect's right() and bottom() are inside the rectangle, which
 * explains the corrections by one pixel.
 */
#include "geometriadiseno.h"

namespace GeometriaDiseno {

int RedondeaGrid(int n)
{
    // 25 becomes 20 and 26 becomes 30. Negative numbers are rounded towards zero: -18 becomes -10.
    return n / PasoGrid * PasoGrid + (n % PasoGrid > PasoGrid / 2 ? PasoGrid : 0);
}

QRect AjustaRectToGrid(QRect rect)
{
    rect.setTopLeft(QPoint(RedondeaGrid(rect.x()), RedondeaGrid(rect.y())));
    rect.setSize(QSize(RedondeaGrid(rect.width()), RedondeaGrid(rect.height())).expandedTo(QSize(PasoGrid, PasoGrid)));
    return rect;
}

QRect AjustaRectToContenedor(QRect rect, QSize const &area, bool bGrid, bool bRedimension)
{
    if (bGrid)
        rect = AjustaRectToGrid(rect);
    // In an area 200 wide, a rectangle at 190 with width 20 ends at 209, so it is moved by -10 to
    // 180. Whatever is still outside afterwards is cut off below.
    if (!bRedimension)
        rect.translate(qMin(0, area.width() - 1 - rect.right()), qMin(0, area.height() - 1 - rect.bottom()));
    const auto dentro = [&area](QPoint const &p) {
        return QPoint(qBound(0, p.x(), area.width() - 1), qBound(0, p.y(), area.height() - 1));
    };
    return QRect(dentro(rect.topLeft()), dentro(rect.bottomRight()));
}

QPoint PosicionDentro(QRect const &rect, QSize const &area, bool bGrid)
{
    // The limit is applied after rounding, so a rectangle at the far edge may be off the grid. One
    // larger than the area is placed at 0.
    const auto coloca = [bGrid](int n, int nMaximo) { return qMax(0, qMin(bGrid ? RedondeaGrid(n) : n, nMaximo)); };
    return QPoint(coloca(rect.x(), area.width() - rect.width()), coloca(rect.y(), area.height() - rect.height()));
}

QRect Union(QList<QRect> const &rects)
{
    // Starting with the first rectangle keeps (0, 0) out of the result. An empty list gives a null
    // rectangle.
    QRect todo = rects.value(0);
    for (QRect const &rect : rects) {
        todo.setCoords(qMin(todo.left(), rect.left()), qMin(todo.top(), rect.top()), qMax(todo.right(), rect.right()),
                       qMax(todo.bottom(), rect.bottom()));
    }
    return todo;
}

QRect MueveBordes(QRect const &rect, Qt::Edges bordes, QPoint const &delta)
{
    // x2 and y2 are just outside the rectangle. If the left edge of a rectangle at 10 with width
    // 20 moves by 30, the edges swap: the result starts at 30 and is 10 wide.
    const int x1 = rect.x() + (bordes & Qt::LeftEdge ? delta.x() : 0);
    const int y1 = rect.y() + (bordes & Qt::TopEdge ? delta.y() : 0);
    const int x2 = rect.x() + rect.width() + (bordes & Qt::RightEdge ? delta.x() : 0);
    const int y2 = rect.y() + rect.height() + (bordes & Qt::BottomEdge ? delta.y() : 0);
    return QRect(qMin(x1, x2), qMin(y1, y2), qMax(1, qAbs(x2 - x1)), qMax(1, qAbs(y2 - y1)));
}

QPoint PosicionAlineada(QRect const &rect, QRect const &lider, Qt::Alignment alineacion)
{
    switch (alineacion) {
    case Qt::AlignLeft: return QPoint(lider.left(), rect.top());
    case Qt::AlignRight: return QPoint(lider.right() - rect.width() + 1, rect.top());
    case Qt::AlignTop: return QPoint(rect.left(), lider.top());
    case Qt::AlignBottom: return QPoint(rect.left(), lider.bottom() - rect.height() + 1);
    default: return rect.topLeft();
    }
}
}
