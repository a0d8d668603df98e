/*
 * Turns the mouse events of the grid into focus, selection, sorting, grouping, sizing and moving
 * of columns. hitTest translates a point into the part of the grid below it; a left press stores
 * that result in m_press, which the move, release and painting methods read until the release
 * clears it. A title that is released without a drag is sorted, and a dragged one goes to
 * dropTitle. Many calls here can run foreign slots that delete the grid, which is why a QPointer
 * is tested before members are used again.
 */
#include "grid.h"
#include "gridmodelcontroller.h"
#include "gridpainter.h"
#include "gridviewbase.h"
#include <QApplication>
#include <QMouseEvent>
#include <QPainter>

namespace GridKit {

// Goes from top to bottom: titles, body, footer. Parts of the result that do not apply are -1; a
// group title or a line of sums has a line but no row.
GridHitInfo Grid::hitTest(QPoint const &point) const
{
    GridGeometry const &geometry = m_view->geometry();
    const auto columnAt = [&](int top, int height) {
        GridGeometry::Place const *place = geometry.placeAt(geometry.columns(), point, top, height, horizontalOffset());
        return place ? place->index : -1;
    };
    const QRect body = bodyRect();
    if (point.y() < body.y())
        return hitTitles(point);
    // The footer is divided by the number of lines to get the height of one row of cells: 60
    // pixels and 3 lines give 20.
    if (point.y() > body.bottom())
        return {HitSummary, -1, -1, columnAt(body.bottom() + 1, geometry.footerHeight / geometry.lines)};
    int line = topLine(), top = body.y();
    // Lines may differ in height, so they are added up from the first one on screen. With the body
    // at 40 and heights of 20 and 30, y = 65 passes the first line (60 <= 65) and stops in the
    // second (90 > 65). The loop needs a positive height for lines past the last one too.
    while (top + lineHeight(line) <= point.y())
        top += lineHeight(line++);
    const GridOrder::Line what = m_view->order().lineAt(line);
    const int column = columnAt(top, geometry.cellHeight);
    // To the right of the last column there is no line to hit, whatever its kind.
    switch (point.x() < geometry.shownWidth() ? what.kind : GridOrder::Line::None) {
    case GridOrder::Line::Record: return {HitCell, line, what.index, column};
    // This is the column the group is made by, not the one under the mouse; callers that look for
    // a drop target have to exclude this case.
    case GridOrder::Line::GroupTitle: return {HitGroupRow, line, -1, m_view->order().group(what.index).column};
    case GridOrder::Line::GroupSums: return {HitSummary, line, -1, column};
    default: return {};
    }
}

GridHitInfo Grid::hitTitles(QPoint const &point) const
{
    constexpr int edgeReach = 4;
    GridGeometry const &geometry = m_view->geometry();
    if (point.y() < geometry.panelHeight) {
        const std::vector<QRect> rects = GridPainter::panelRects(*m_view);
        for (size_t i = 0; i < rects.size(); i++) {
            // The rectangles and groupedColumns() run in parallel, so the same position serves for
            // both.
            if (rects[i].contains(point))
                return {HitGroupedTitle, -1, -1, m_view->modelController()->groupedColumns()[i]};
        }
        return {HitPanel};
    }
    const auto titleAt = [&](QPoint const &at) {
        return geometry.placeAt(geometry.columns(), at, geometry.panelHeight + geometry.bandsHeight(), geometry.titleHeight,
                                horizontalOffset());
    };
    // Looks a little to the left, so that the column is still found when the mouse is just past
    // its edge. With the edge at 100, points from 96 to 104 count: at 104 the title is looked up
    // at 100, and the distance is 4.
    GridGeometry::Place const *left = titleAt(point - QPoint(edgeReach, 0));
    if (left && m_view->options().columnSizingEnabled() && qAbs(titleRect(left->index).right() - point.x()) <= edgeReach)
        return {HitTitleEdge, -1, -1, left->index};
    GridGeometry::Place const *place = titleAt(point);
    return place ? GridHitInfo {HitTitle, -1, -1, place->index} : GridHitInfo {HitBand};
}

// --- Buttons -----------------------------------------------------------------------------------------------------------

void Grid::mousePressEvent(QMouseEvent *event)
{
    const GridHitInfo hit = hitTest(event->pos());
    // Must be worked out before pressLine() moves the focus, because activate() treats a press on
    // the already focused cell differently.
    const bool hadFocus = hit.row == m_view->focusedRowIndex() && hit.column == m_view->focusedColumnIndex();
    if (m_editor && hit.info == HitCell && hadFocus)      // a click beside an editor that is narrower than its cell
        return;
    const QPointer<Grid> alive(this);
    commitEditor();
    if (!alive)                                           // slots for the new value may delete the grid
        return;
    // Other buttons leave an empty record, so they can start neither a drag nor a click. The
    // record has to be filled before beginSizing(), which adds the width to it.
    m_press = event->button() == Qt::LeftButton ? Press {hit, event->pos(), event->pos(), 0, false, hadFocus} : Press();
    if (m_press.hit.info == HitTitleEdge)
        beginSizing(hit.column);
    else if (hit.info == HitCell || hit.info == HitGroupRow)
        pressLine(hit, event);
}

void Grid::pressLine(GridHitInfo const &hit, QMouseEvent const *event)
{
    const QPointer<Grid> alive(this);
    const bool left = event->button() == Qt::LeftButton, selected = m_view->selection()->contains(hit.row);
    // Other modifiers, such as Alt, are dropped and count as a plain click.
    const Qt::KeyboardModifiers keys = event->modifiers() & (Qt::ShiftModifier | Qt::ControlModifier);
    // Ctrl turns the selection of this one row on or off. Whether it was selected has been read
    // above, before the focus moves.
    if (left && keys == Qt::ControlModifier && m_view->options().selectionPolicy() == MultiRows)
        m_view->selectRow(hit.row, selected ? Deselect : Select);
    m_view->focusLine(hit.line, !left && selected ? Qt::ControlModifier : keys);     // right click: keeps the selection
    if (alive && hit.info == HitCell)
        m_view->setFocusedColumnIndex(hit.column);
    // With Shift or Ctrl the click only selects: it neither opens a group nor activates the cell.
    if (!alive || !left || keys)
        return;
    const GridOrder::Line line = m_view->order().lineAt(hit.line);
    if (line.kind == GridOrder::Line::GroupTitle)
        m_view->setGroupOpen(line.index, !m_view->order().isOpen(line.index));
    else
        activate(m_press.hadFocus ? MousePressFocused : MousePress);
}

void Grid::mouseMoveEvent(QMouseEvent *event)
{
    if (!(event->buttons() & Qt::LeftButton)) {
        viewport()->setCursor(hitTest(event->pos()).info == HitTitleEdge ? Qt::SplitHCursor : Qt::ArrowCursor);
        return;
    }
    m_press.point = event->pos();
    // Once a drag has begun it stays one, even if the mouse returns to where it started.
    const bool far = m_press.dragging || (m_press.point - m_press.start).manhattanLength() >= QApplication::startDragDistance();
    const HitKind kind = m_press.hit.info;
    if (GridColumnBase *column = kind == HitTitleEdge ? m_view->getColumn(m_press.hit.column) : nullptr) {
        m_press.dragging = true;
        // Counts from the width and the point at the press, not from the last move, so errors do
        // not add up: 120 pixels, pressed at 300 and now at 350, give 170.
        column->setWidth(m_press.width + m_press.point.x() - m_press.start.x());
    } else if (kind == HitTitle || kind == HitGroupedTitle) {
        // If columns may not be moved this stays false, and the release sorts by the column
        // however far the mouse went.
        m_press.dragging = far && m_view->options().columnMovingEnabled();
        viewport()->update();
    } else if (kind == HitCell && far && !m_editor) {
        const QRect body = bodyRect();
        const int y = m_press.point.y();
        // Above or below the body the next line outside the screen is taken. Inside it the x of
        // the press is used, so it does not matter if the mouse wanders sideways off the columns.
        const int line = y < body.y() ? topLine() - 1 : y > body.bottom() ? topLine() + linesOnScreen() : hitTest({m_press.start.x(), y}).line;
        // Moving within the line of the press is still a click; only another line makes it a drag,
        // which then extends the selection as Shift does.
        m_press.dragging = m_press.dragging || line != m_press.hit.line;
        if (m_press.dragging)
            m_view->focusLine(line, event->modifiers() | Qt::ShiftModifier);
    }
}

void Grid::mouseReleaseEvent(QMouseEvent *event)
{
    if (event->button() != Qt::LeftButton)
        return;
    const QPointer<Grid> alive(this);
    // The copy serves the code below, after m_press has been cleared. dropTitle() still reads
    // m_press itself, so the clearing has to wait for it.
    const Press press = m_press;
    const bool title = press.hit.info == HitTitle || press.hit.info == HitGroupedTitle;
    if (title && press.dragging && m_view->getColumn(press.hit.column))
        dropTitle(event->pos());
    if (!alive)
        return;
    m_press = Press();
    viewport()->update();
    if (press.dragging) {
        // While the edge moved only the width was set; columnsUpdated follows once, at the end.
        if (press.hit.info == HitTitleEdge)
            emit m_view->columnsUpdated();
    } else if (title) {
        cycleSorting(press.hit.column, event->modifiers() & Qt::ShiftModifier);
    } else if (!press.start.isNull() && (press.hit.info == HitCell || press.hit.info == HitNothing)) {
        const GridRow row(press.hit.row);
        // args points to this local row, so a slot may use it only during the signal. For a click
        // beside the rows it is null, and nothing is activated.
        RowClickEventArgs args {press.hit.info == HitCell ? &row : nullptr};
        emit m_view->rowClicked(&args);
        if (alive && args.row && !event->modifiers())
            activate(press.hadFocus ? ClickFocused : Click);
    }
}

void Grid::mouseDoubleClickEvent(QMouseEvent *event)
{
    const QPointer<Grid> alive(this);
    const GridHitInfo hit = hitTest(event->pos());
    if (event->button() != Qt::LeftButton || hit.info == HitGroupRow)        // the first click has opened or closed the group
        return;
    if (hit.info == HitTitleEdge) {
        m_view->fitColumn(hit.column);
        emit m_view->columnsUpdated();
        return;
    }
    if (hit.info != HitCell && hit.info != HitNothing) {
        // Treats the second click on a title as a new press, so that its release sorts once more
        // and quick clicks are not lost.
        mousePressEvent(event);
        return;
    }
    const bool hadFocus = hit.row == m_view->focusedRowIndex() && hit.column == m_view->focusedColumnIndex();
    // The focus may be elsewhere if the first click did not move it here; the cell must have it
    // before it is activated.
    if (hit.info == HitCell && !hadFocus) {
        m_view->focusLine(hit.line);
        if (alive)
            m_view->setFocusedColumnIndex(hit.column);
    }
    const GridRow row(hit.row);
    RowClickEventArgs args {hit.info == HitCell ? &row : nullptr};
    if (alive)
        emit m_view->rowDblClicked(&args);
    if (alive && args.row)
        activate(hadFocus ? DblClickFocused : DblClick);
}

// --- Titles ------------------------------------------------------------------------------------------------------------

// Stores the stretched widths of the columns as their own, so that the edge follows the mouse.
void Grid::beginSizing(int column)
{
    // Read once before the widths change. With a stretch of 1.25, a width of 80 becomes 100 and
    // one of 81 becomes 101, as fractions are cut off.
    const double stretch = m_view->geometry().stretch();
    for (GridColumnBase *each : m_view->columnsByPlace())
        each->setWidth(int(each->width() * stretch));
    // Taken after the loop, so that the drag starts from the width the title has now.
    m_press.width = titleRect(column).width();
}

void Grid::cycleSorting(int index, bool further)
{
    GridColumnBase const *column = m_view->getColumn(index);
    if (!column || column->holdsPictures())
        return;
    const bool grouped = column->groupIndex() >= 0;       // grouped columns are always sorted
    GridSortRules rules;
    for (GridSortRule const &rule : m_view->modelController()->sortRules()) {
        // Without Shift only the rules of grouped columns stay beside the new one. If the clicked
        // column is itself grouped, all rules stay, because only its direction changes.
        if (further || grouped || m_view->getColumn(rule.column)->groupIndex() >= 0)
            rules.push_back(rule);
    }
    const int order = column->sortOrder();
    // A grouped column switches between the two directions. Any other goes one step further, and
    // after Descending the remainder brings it back to 0.
    rules.setOrder(index, grouped ? (order == Descending ? Ascending : Descending) : (order + 1) % (Descending + 1));
    m_view->modelController()->setSortRules(rules);
}

// A title may only change places within its band and among columns fixed in the same way. A null
// other gives false, so callers may use it after a true result.
static bool mayTakePlaceOf(GridColumnBase const *column, GridColumnBase const *other)
{
    return other && other != column && other->bandIndex() == column->bandIndex() && other->fixedKind() == column->fixedKind();
}

void Grid::dropTitle(QPoint const &point)
{
    GridColumnBase *column = m_view->getColumn(m_press.hit.column);
    const GridHitInfo target = hitTest(point);
    if (target.info == HitPanel || target.info == HitGroupedTitle) {
        const std::vector<QRect> rects = GridPainter::panelRects(*m_view);
        // Counts the titles in the panel that lie left of the mouse, without the dragged one. With
        // centres at 50, 150 and 250, dragging the first to 200 counts only the second, so the
        // column goes to place 1.
        const auto before = std::count_if(rects.begin(), rects.end(), [&](QRect const &rect) {
            return rect.center().x() < point.x() && !rect.contains(m_press.start);
        });
        if (!column->holdsPictures())
            m_view->groupBy(column->index(), int(before));
    } else if (m_press.hit.info == HitGroupedTitle) {
        // A title pulled out of the panel ends its grouping.
        m_view->groupBy(column->index(), -1);
    } else if (GridColumnBase const *other = m_view->getColumn(target.column); target.info != HitGroupRow && mayTakePlaceOf(column, other)) {
        column->setRowIndex(other->rowIndex());
        column->setVisualIndex(other->visualIndex());
        emit m_view->columnsUpdated();
    }
}

// Paints the title that is being dragged, and a bar where it would be inserted.
void Grid::paintDraggedTitle(QPainter &painter)
{
    GridColumnBase const *column = m_view->getColumn(m_press.hit.column);
    if (!m_press.dragging || !column || (m_press.hit.info != HitTitle && m_press.hit.info != HitGroupedTitle))
        return;
    const GridHitInfo target = hitTest(m_press.point);
    GridColumnBase const *other = m_view->getColumn(target.column);
    // Follows the conditions of dropTitle(), so that the bar appears only where a drop would move
    // the column.
    if (m_press.hit.info == HitTitle && target.info != HitGroupRow && target.info != HitGroupedTitle && mayTakePlaceOf(column, other)) {
        const QRect title = titleRect(other->index());
        // The column takes over the place of the other one. Going from place 5 to 2 it lands
        // before it, so the bar is on the left; going from 1 to 4 it lands behind it, on the
        // right.
        const int x = other->visualIndex() < column->visualIndex() ? title.x() : title.right();
        painter.fillRect(x - 1, title.y(), 2, title.height(), palette().highlight());
    }
    // A very wide column is drawn at most 200 pixels wide, so that its title does not cover the
    // possible targets.
    QRect rect(0, 0, qMin(column->width(), 200), m_view->geometry().groupHeight);
    rect.moveCenter(m_press.point);
    painter.setOpacity(0.8);
    GridPainter(*m_view, m_view->geometry(), painter, GridPainter::Screen).paintColumnTitle(column->index(), rect);
    painter.setPen(palette().color(QPalette::Highlight));
    painter.drawRect(rect);
}

}
