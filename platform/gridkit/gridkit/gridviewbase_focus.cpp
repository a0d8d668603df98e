// Focus and selection.
#include "grid.h"
#include "gridmodelcontroller.h"
#include "gridviewbase.h"

namespace GridKit {

int GridViewBase::focusedLine() const
{
    // Either a record or a group has the focus, and a key that isn't null decides for the group.
    // An empty key that isn't null would count as a group, too.
    return m_focusedGroup.isNull() ? order().lineOfRow(focusedRowIndex()) : order().lineOfGroup(m_focusedGroup);
}

// Emits the signal last: slots may do anything, even delete the view.
void GridViewBase::moveFocus(int row, QString const &group, bool always)
{
    const int before = focusedRowIndex();
    m_focusedRow = GridRow(row);
    m_focusedGroup = group;
    // A focused column that isn't laid out, or -1, is replaced by the first one on the screen.
    // With SingleCells it stays as it is.
    if (row >= 0 && !geometry().placeOf(m_focusedColumn) && !geometry().columns().empty() && m_options.selectionPolicy() != SingleCells)
        m_focusedColumn = geometry().columns().front().index;
    m_grid->viewport()->update();
    // Groups have no row, so going from one group title to another compares -1 with -1 and emits
    // nothing.
    if (always || row != before)
        emit focusRowChanged(before, row);
}

void GridViewBase::setFocusedRowIndex(int row, Qt::KeyboardModifiers modifiers, bool edit)
{
    if (!order().isShown(row))
        return;
    // A record in a closed group has no line, so the groups are opened before lineOfRow() is
    // asked.
    m_controller->m_order.openGroupsOf(row);
    const QPointer<GridViewBase> alive(this);
    focusLine(order().lineOfRow(row), modifiers);
    if (alive && edit)
        m_grid->activate(KeyF2);
}

void GridViewBase::focusLine(int line, Qt::KeyboardModifiers modifiers)
{
    if (line != focusedLine())
        closeEditor();
    const GridOrder::Line target = order().lineAt(line);
    const bool record = target.kind == GridOrder::Line::Record;
    if (!record && target.kind != GridOrder::Line::GroupTitle)
        return;
    m_untouched = m_untouched && record && target.index == 0;
    // Only MultiRows respects Shift and Ctrl; otherwise each move selects just the new line. This
    // comes before moveFocus(), whose slots may delete the view.
    selectUpTo(line, m_options.selectionPolicy() == MultiRows ? modifiers : Qt::NoModifier);
    m_grid->scrollToLine(line);
    moveFocus(record ? target.index : -1, record ? QString() : order().group(target.index).key);
}

// Selects a line, or with Shift all lines from m_anchorRow to it. With Ctrl alone the selection stays unchanged.
void GridViewBase::selectUpTo(int line, Qt::KeyboardModifiers modifiers)
{
    const auto rowAt = [this](int i) { return order().lineAt(i).kind == GridOrder::Line::Record ? order().lineAt(i).index : -1; };
    const int anchor = modifiers & Qt::ShiftModifier ? order().lineOfRow(m_anchorRow) : -1;
    if (anchor < 0)
        m_anchorRow = rowAt(line);
    if (!(modifiers & Qt::ControlModifier))
        selection()->clear();
    else if (anchor < 0)
        return;
    const int from = anchor < 0 ? line : anchor;
    for (int i = qMin(from, line); i <= qMax(from, line); i++)
        selection()->set(rowAt(i), true);
}

void GridViewBase::setFocusedColumnIndex(int column)
{
    if (!getColumn(column))
        return;
    if (column != m_focusedColumn)
        closeEditor();
    const int before = std::exchange(m_focusedColumn, column);
    selection()->setColumns(column, column);
    m_grid->scrollToColumn(column);
    m_grid->viewport()->update();
    if (before != column)
        emit focusColumnChanged(before, column);
}

void GridViewBase::setGroupOpen(int group, bool open)
{
    m_controller->m_order.setOpen(group, open);
    invalidate();
    // Closing a group can take the line from the focused record inside it; the group's title gets
    // the focus then, and also if nothing had it before.
    if (focusedLine() < 0)
        focusLine(order().lineOfGroup(order().group(group).key));
}

// --- Selection ---------------------------------------------------------------------------------------------------------

void GridViewBase::selectRow(int row, int op)
{
    if (op == Select && m_options.selectionPolicy() == SingleRow)
        selection()->clear();
    selection()->set(row, op == Select);
    m_grid->viewport()->update();
}

void GridViewBase::selectRange(int row1, int row2, int column1, int column2, int op)
{
    selection()->setColumns(column1, column2);
    // The rows may come in either order. With SingleRow each selected row clears the one before,
    // so a range from 5 to 2 leaves only row 5 selected.
    for (int row = qMin(row1, row2); row <= qMax(row1, row2); row++)
        selectRow(row, op);
}

void GridViewBase::selectAll()
{
    if (m_options.selectionPolicy() != MultiRows)
        return;
    const QPointer<GridViewBase> alive(this);
    m_controller->runPendingPass();                       // first: a new filter may hide some records
    if (alive && order().shownCount())
        selectRange(0, m_model->rowCount() - 1, 0, columnCount() - 1, Select);
}

void GridViewBase::deselectAll()
{
    selection()->clear();
    m_grid->viewport()->update();
}

}
