#pragma once
#include <QAbstractItemModel>
#include <vector>

// A pivot table: values by row key and column key, with the keys in the order in which they were added. Emits no signals
// for changes: fill the model before anything reads it.
class VERadizoPivotTableModel : public QAbstractItemModel
{
    Q_OBJECT
public:
    enum Aggregation : int { Count, Sum, Average, StandardDeviation, Minimum, Maximum };       // any other number: Sum
    struct PivotTableData {
        long double value = 0;                          // the sum, the minimum or the maximum
        int count = 0;
        double squares = 0;                             // sum of the squared distances from the mean
        long double largest = 0;                        // the largest absolute value or subtotal in it
    };

    using QAbstractItemModel::QAbstractItemModel;

    void setAggregation(int code) { m_aggregation = code; }
    bool addData(QVariant const &rowKey, QVariant const &columnKey, double value);
    bool isValidIndex(QModelIndex const &index) const;
    bool addsUp() const { return m_aggregation < Average || m_aggregation > Maximum; }     // false: averages, extremes etc.
    // Computed from all values in these rows and columns: an average isn't the average of the cells.
    QVariant total(std::vector<int> const &rows, std::vector<int> const &columns) const;
    static double average(PivotTableData const &cell);
    static double stDeviation(PivotTableData const &cell);              // standard deviation of the population

    QModelIndex index(int row, int column, QModelIndex const & = {}) const override { return createIndex(row, column); }
    QModelIndex parent(QModelIndex const &) const override { return {}; }
    int rowCount(QModelIndex const & = {}) const override { return m_rows.values.size(); }
    int columnCount(QModelIndex const & = {}) const override { return m_columns.values.size(); }
    QVariant data(QModelIndex const &index, int role = Qt::DisplayRole) const override;
    bool setData(QModelIndex const &index, QVariant const &value, int role = Qt::EditRole) override;
    QVariant headerData(int section, Qt::Orientation orientation, int role = Qt::DisplayRole) const override;
    bool setHeaderData(int, Qt::Orientation orientation, QVariant const &key, int role = Qt::EditRole) override;     // adds the key

private:
    struct Keys {
        int positionOf(QVariant const &key);            // adds a new key at the end

        QList<QVariant> values;
        QMultiHash<QString, int> positionsByText;
    };

    void join(PivotTableData &cell, PivotTableData const &more) const;
    QVariant shown(PivotTableData const &cell) const;

    int m_aggregation = Sum;
    Keys m_rows;
    Keys m_columns;
    QHash<QPair<int, int>, PivotTableData> m_cellData;
};
