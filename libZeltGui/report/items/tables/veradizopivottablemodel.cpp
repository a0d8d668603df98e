/*
 * Gathers numbers under row and column keys and shows one result for each cell, chosen by
 * m_aggregation. addData() turns both keys into positions and joins the value into the cell there;
 * data() and total() compute a result only when asked. The keys make the rows and columns, so
 * setData() works only where both keys exist already. Set the aggregation before adding values,
 * because join() depends on it.
 */
#include "veradizopivottablemodel.h"
#include "report/definition/veradizodata.h"
#include <algorithm>
#include <cmath>

static bool isPivotRole(int role)
{
    return role == Qt::DisplayRole || role == Qt::EditRole;
}

int VERadizoPivotTableModel::Keys::positionOf(QVariant const &key)
{
    const QString text = key.toString();
    // Equal texts aren't enough: the values must compare equal too. QMultiHash keeps entries with
    // the same key together, so the loop can stop at the first other text.
    for (auto known = positionsByText.constFind(text); known != positionsByText.cend() && known.key() == text; ++known) {
        if (values.at(*known) == key)
            return *known;
    }
    positionsByText.insert(text, values.size());
    values.append(key);
    return values.size() - 1;
}

bool VERadizoPivotTableModel::addData(QVariant const &rowKey, QVariant const &columnKey, double value)
{
    join(m_cellData[{m_rows.positionOf(rowKey), m_columns.positionOf(columnKey)}], {value, 1, 0, std::abs(value)});
    return true;
}

void VERadizoPivotTableModel::join(PivotTableData &cell, PivotTableData const &more) const
{
    if (more.count == 0)
        return;
    // Must come before value and count change. Values 2 and 4: the distance is 2, squares grows by
    // 2 * 2 * 1 * 1 / 2 = 2, and the deviation is sqrt(2 / 2) = 1. An empty cell adds nothing
    // here, as its count is 0.
    const double distance = average(more) - average(cell);
    if (m_aggregation == Minimum && cell.count > 0)
        cell.value = qMin(cell.value, more.value);
    else if (m_aggregation == Maximum && cell.count > 0)
        cell.value = qMax(cell.value, more.value);
    else
        cell.value += more.value;
    cell.squares += more.squares + distance * distance * cell.count * more.count / (cell.count + more.count);
    cell.count += more.count;
    // Subtotals count too: after 1000, -1000 and 0.1 the sum is 0.1, but largest is still 1000.
    cell.largest = std::max({cell.largest, std::abs(cell.value), more.largest});
}

bool VERadizoPivotTableModel::isValidIndex(QModelIndex const &index) const
{
    return index.isValid() && index.row() < rowCount() && index.column() < columnCount();
}

double VERadizoPivotTableModel::average(PivotTableData const &cell)
{
    return cell.count < 1 ? 0 : VERadizoData::withoutNoise(cell.value, cell.largest) / cell.count;
}

double VERadizoPivotTableModel::stDeviation(PivotTableData const &cell)
{
    return cell.count < 1 ? 0 : std::sqrt(qMax(0.0, cell.squares) / cell.count);
}

QVariant VERadizoPivotTableModel::data(QModelIndex const &index, int role) const
{
    return isPivotRole(role) && isValidIndex(index) ? shown(m_cellData.value({index.row(), index.column()})) : QVariant();
}

QVariant VERadizoPivotTableModel::total(std::vector<int> const &rows, std::vector<int> const &columns) const
{
    PivotTableData all;
    for (int row : rows) {
        for (int column : columns)
            join(all, m_cellData.value({row, column}));
    }
    return shown(all);
}

QVariant VERadizoPivotTableModel::shown(PivotTableData const &cell) const
{
    // Relies on the order of the enum: Count and Sum come before Average and show 0 for an empty
    // cell.
    if (cell.count == 0 && m_aggregation >= Average)
        return {};                                      // no average or minimum without values
    switch (m_aggregation) {
    case Count:
        return cell.count;
    case Average:
        return average(cell);
    case StandardDeviation:
        return stDeviation(cell);
    default:
        return VERadizoData::withoutNoise(cell.value, cell.largest);
    }
}

bool VERadizoPivotTableModel::setData(QModelIndex const &index, QVariant const &value, int role)
{
    if (!isPivotRole(role) || !isValidIndex(index))
        return false;
    // Replaces what the cell held, where addData() would join the value to it.
    m_cellData.insert({index.row(), index.column()}, {value.toDouble(), 1});
    return true;
}

QVariant VERadizoPivotTableModel::headerData(int section, Qt::Orientation orientation, int role) const
{
    return isPivotRole(role) ? (orientation == Qt::Horizontal ? m_columns : m_rows).values.value(section) : QVariant();
}

bool VERadizoPivotTableModel::setHeaderData(int, Qt::Orientation orientation, QVariant const &key, int role)
{
    // The section number is ignored: a new key goes to the end, and a known key changes nothing.
    if (isPivotRole(role))
        (orientation == Qt::Horizontal ? m_columns : m_rows).positionOf(key);
    return isPivotRole(role);
}
