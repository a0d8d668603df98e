#pragma once
#include <QModelIndexList>
#include <vector>

namespace GridKit {

class GridViewBase;

// The selected records; under SingleCells only some of their columns. Never one that the filter hides.
// Not Qt's selection model: a range of a sorted screen is thousands of ranges there.
class GridSelection
{
public:
    explicit GridSelection(GridViewBase const *view) : m_view(view) {}

    QModelIndexList selectedRowIndexes() const;           // of the view's model, column 0; both in the screen's order
    QModelIndexList selectedIndexes() const;              // of the visible columns
    bool contains(int row) const { return row >= 0 && row < int(m_rows.size()) && m_rows[row]; }
    bool contains(int row, int column) const;

    void clear() { m_rows.clear(); }
    void set(int row, bool selected);
    void setColumns(int first, int last);
    void insertRow(int row);
    void removeRows(int first, int count);
    void dropHidden();

private:
    GridViewBase const *m_view;
    std::vector<bool> m_rows;                             // no longer than to the last that was selected
    int m_firstColumn = 0;
    int m_lastColumn = 0;
};

}
