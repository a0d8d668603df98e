#pragma once
#include "report/data/veradizoitemmodeldatasource.h"
#include "report/items/veradizoitem.h"
#include "veradizocrosstabitemcell.h"
#include "veradizopivottablemodel.h"
#include <QCoreApplication>

// Lengths are in millimetres.
class VERadizoCrossTabItemData : public VERadizoItemData
{
public:
    static constexpr double defaultColWidth = 24;
    static constexpr double defaultRowHeight = 7;

    double tableSpacing = 0;                            // between the bands of a table too wide for the page
    double cellPadding = 0;                             // left and right of the text
    double cellSpacing = 0;
    double leftMargin = 0;                              // these four are unused; read and written back unchanged
    double rightMargin = 0;
    double topMargin = 0;
    double bottomMargin = 0;
    double colWidth = defaultColWidth;                  // for regions without their own size
    double rowHeight = defaultRowHeight;
    bool showColHeader = true;
    bool showRowHeader = true;
    bool showBottomSummary = true;
    bool showSideSummary = true;
    bool breakTable = true;                             // false: each band stays on one page
    bool isPivot = false;
    bool ptSort = false;                                // sorts the keys; see ByLanguage
    qint16 ptAgg = VERadizoPivotTableModel::Sum;
    std::unique_ptr<VERadizoPivotTableModel> pivotModel;
    std::unique_ptr<VERadizoItemModelDataSource> pivotDataSource;
    QPointer<VERadizoDataSource> dataSource;            // not owned
    QString columnTitleSource;                          // the column that gives the records their titles
    // Names of columns of the source. The pivot table has a column for each value of
    // ptRow, and a row for each value of ptColumn.
    QString ptRow;
    QString ptColumn;
    QString ptValue;
};

// A cross table. Prints a data source, or a pivot table of it, with a column for each record, a row
// for each column of the source, and totals.
class VERadizoCrossTabItem : public VERadizoItem
{
    Q_DECLARE_TR_FUNCTIONS(VERadizoCrossTabItem)
public:
    enum TableRegion : int { HeaderColumn, DataColumn, TotalColumn, HeaderRow, DataRow, TotalRow };

    explicit VERadizoCrossTabItem(VERadizoDef *def, QGraphicsItem *parent = nullptr);

    VERadizoCrossTabItemData *crossTabData() const { return static_cast<VERadizoCrossTabItemData *>(itemData()); }
    void setDataSourceByID(QString const &id);
    void setDataSource(VERadizoDataSource *source) { crossTabData()->dataSource = source; }
    VERadizoDataSource *dataSource() const { return crossTabData()->dataSource; }
    int dataSourceRowCount() const;                     // both return -1 if the source isn't open
    int dataSourceColumnCount() const;
    void setHiddenDataSourceColumns(QString const &names);              // separated by commas
    QString hiddenDataSourceColumns() const { return m_hiddenColumns.join(QLatin1Char(',')); }
    bool isHiddenDataColumn(int column) const;

    // For a number out of range the setters do nothing, cell() returns the nearest cell and regionSize() -1.
    VERadizoCrossTabItemCell &cell(int cellType);
    void setCell(VERadizoCrossTabItemCell const &style, int cellType);
    VERadizoCrossTabItemCell &styleOf(TableRegion row, TableRegion column) { return cell((row - HeaderRow) * HeaderRow + column); }
    double regionSize(int region) const;                // mm; 0 or less: colWidth or rowHeight is used
    void setRegionSize(double size, int region);

    bool createPivotTable(VERadizoDataSource *source);  // false: not a pivot table, or one of its columns isn't set
    bool deletePivotTable();

    bool read(VERadizoXMLReader *reader) override;
    bool write(VERadizoXMLWriter *writer) override;
    struct PrintedCell {
        QString text;
        Qt::Alignment alignment;
        QVariant value;
    };
    QVector<QVector<PrintedCell>> printedRows();        // the whole table, for outputs without pages
    void paint(VERadizoOutput *output, QPointF const &origin) override;
    void dummyPaint(VERadizoOutput *output, QPointF const &origin) override { paint(output, origin); }

    void setDefaultForEditor() override;
    void swapContent(VERadizoItem &other) override;
    void paint(QPainter *painter, QStyleOptionGraphicsItem const *, QWidget *) override;

private:
    void tellMissingColumns(VERadizoDataSource const *source) const;
    void readRegionSizes(VERadizoXMLReader *reader);
    void readCell(VERadizoXMLReader *reader);
    void writeRegionSizes(VERadizoXMLWriter *writer) const;

    std::array<VERadizoCrossTabItemCell, VERadizoCrossTabItemCell::cellTypeCount> m_cells;
    std::array<double, TotalRow + 1> m_regionSizes;
    QStringList m_hiddenColumns;
};
