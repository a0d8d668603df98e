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
    PivotTableData &cell = m_cellData[{m_rows.positionOf(rowKey), m_columns.positionOf(columnKey)}];
    const double meanBefore = average(cell);
    if (m_aggregation == Minimum && cell.count > 0)
        cell.value = qMin<long double>(cell.value, value);
    else if (m_aggregation == Maximum && cell.count > 0)
        cell.value = qMax<long double>(cell.value, value);
    else
        cell.value += value;
    cell.count++;
    cell.largest = std::max({cell.largest, std::abs(cell.value), static_cast<long double>(std::abs(value))});
    cell.squares += (value - meanBefore) * (value - average(cell));
    return true;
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
    if (!isPivotRole(role) || !isValidIndex(index))
        return {};
    const PivotTableData cell = m_cellData.value({index.row(), index.column()});
    if (cell.count == 0 && m_aggregation >= Average)
        return {};                                      // nothing has no mean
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
    m_cellData.insert({index.row(), index.column()}, {value.toDouble(), 1});
    return true;
}

QVariant VERadizoPivotTableModel::headerData(int section, Qt::Orientation orientation, int role) const
{
    return isPivotRole(role) ? (orientation == Qt::Horizontal ? m_columns : m_rows).values.value(section) : QVariant();
}

bool VERadizoPivotTableModel::setHeaderData(int, Qt::Orientation orientation, QVariant const &key, int role)
{
    if (isPivotRole(role))
        (orientation == Qt::Horizontal ? m_columns : m_rows).positionOf(key);
    return isPivotRole(role);
}
