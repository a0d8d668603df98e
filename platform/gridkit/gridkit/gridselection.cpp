/*
 * Keeps one flag for each model row and answers which records and cells are selected. Changes go
 * to the flags by row number, while the lists are built by walking the view's current order, so
 * they follow the screen. The column range is stored apart from the rows and counts only with
 * SingleCells.
 */
#include "gridselection.h"
#include "gridmodelcontroller.h"
#include "gridviewbase.h"

namespace GridKit {

QModelIndexList GridSelection::selectedRowIndexes() const
{
    GridOrder const &order = m_view->order();
    QModelIndexList rows;
    for (int place = 0; place < order.shownCount(); place++) {
        if (contains(order.shownRow(place)))
            rows.append(m_view->model()->index(order.shownRow(place), 0));
    }
    return rows;
}

QModelIndexList GridSelection::selectedIndexes() const
{
    QModelIndexList cells;
    for (QModelIndex const &row : selectedRowIndexes()) {
        for (GridGeometry::Place const &place : m_view->geometry().columns()) {
            if (contains(row.row(), place.index))
                cells.append(row.siblingAtColumn(place.index));
        }
    }
    return cells;
}

bool GridSelection::contains(int row, int column) const
{
    // Both ends of the column range are included. With the other policies a selected row covers
    // each of its columns.
    return contains(row) && (m_view->options().selectionPolicy() != SingleCells || (column >= m_firstColumn && column <= m_lastColumn));
}

void GridSelection::set(int row, bool selected)
{
    // Keeps hidden records out of the selection. It also ignores a request to deselect one, so
    // dropHidden() has to clear those flags after the filter hides more rows.
    if (!m_view->order().isShown(row))
        return;
    if (row >= int(m_rows.size()))
        m_rows.resize(row + 1);
    m_rows[row] = selected;
}

void GridSelection::setColumns(int first, int last)
{
    m_firstColumn = qMin(first, last);
    m_lastColumn = qMax(first, last);
}

void GridSelection::insertRow(int row)
{
    // Beyond the end there is nothing to move, because missing flags already mean not selected.
    if (row < int(m_rows.size()))
        m_rows.insert(m_rows.begin() + row, false);
}

void GridSelection::removeRows(int first, int count)
{
    const int size = int(m_rows.size());
    // Both ends are clamped because the flags may be fewer than the rows. With 4 flags, removing 5
    // rows from row 2 erases flags 2 and 3.
    m_rows.erase(m_rows.begin() + qMin(first, size), m_rows.begin() + qMin(first + count, size));
}

void GridSelection::dropHidden()
{
    for (int row = 0; row < int(m_rows.size()); row++)
        m_rows[row] = m_rows[row] && m_view->order().isShown(row);
}

}
