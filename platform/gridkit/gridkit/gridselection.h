#pragma once
#include <QModelIndexList>
#include <vector>

namespace GridKit {

class GridViewBase;

// The selected records, or with SingleCells some columns of them. Records hidden by the filter are never selected. Doesn't
// use Qt's selection model: neighbours on a sorted screen are scattered in the model, and would need thousands of ranges.
class GridSelection
{
public:
    explicit GridSelection(GridViewBase const *view) : m_view(view) {}

    QModelIndexList selectedRowIndexes() const;           // column 0 of the view's model; in the order on screen
    QModelIndexList selectedIndexes() const;              // visible columns only; in the same order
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
    std::vector<bool> m_rows;                             // may be shorter than the model: further rows aren't selected
    int m_firstColumn = 0;
    int m_lastColumn = 0;
};

}
