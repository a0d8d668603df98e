/*
 * Declares the interface for drawing a grid's panel, header, lines, footer and column titles with
 * a QPainter. The public paint methods either take a height or rectangle from the caller or, for
 * the panel, need none. The two static functions measure from a view alone, so no painter object
 * has to exist for them.
 */
#pragma once
#include "gridgeometry.h"
#include "gridtypes.h"
#include <QStyleOptionViewItem>

class QPainter;

namespace GridKit {

class GridTitle;

// Paints the parts of a grid on the screen or on paper. The caller decides at which height each part begins.
class GridPainter
{
public:
    enum Medium { Screen, Paper };

    GridPainter(GridViewBase &view, GridGeometry const &geometry, QPainter &painter, Medium medium);

    void paintPanel();
    void paintHeader(int top);
    void paintLine(int line, int top);
    void paintFooter(int top);
    void paintColumnTitle(int column, QRect const &rect);

    static std::vector<QRect> panelRects(GridViewBase const &view);          // titles of the grouped columns, in their order
    static int widthToFit(GridViewBase &view, int column, int firstLine, int lines);

private:
    // A template without a body here, so the definition must be visible wherever it is called.
    template <typename Paint> void forEach(std::vector<GridGeometry::Place> const &places, int top, int lineHeight, int lines, Paint paint);
    void paintTitleFace(QRect const &rect);
    // The rectangle is a copy, so it can be narrowed without changing the caller's.
    void paintTitle(GridTitle const &title, QString const &caption, QRect rect);
    void paintMark(QPolygonF const &shape, QPoint centre);
    void paintRecord(int row, bool alternate, int top);
    void paintCell(int row, GridColumnBase const &column, QRect const &rect);
    void paintValue(QVariant const &value, GridColumnBase const &column, QStyleOptionViewItem const &option);
    void paintCheckBox(bool checked, QRect const &rect);
    void paintGroupTitle(int group, bool focused, int top);
    void paintSums(int group, int top, int lineHeight);
    void paintText(QString const &text, QRect const &rect, Qt::Alignment alignment, Qt::TextElideMode elide, QColor const &color);
    void paintLines(QRect const &rect, int lines);
    void paintFocus(QRect const &rect, QColor const &background);
    void setFont(QFont const &font);

    // The view, the geometry and the QPainter are held by reference and not owned, so all three
    // must outlive this object.
    GridViewBase &m_view;
    GridGeometry const &m_geometry;
    QPainter &m_painter;
    // Fixed at construction: one object cannot switch between screen and paper.
    const Medium m_medium;
    int m_scrolled = 0;
    QStyleOptionViewItem m_option;                        // options of an ordinary cell
    QFont m_bold;
    QColor m_lineColor;
};

}
