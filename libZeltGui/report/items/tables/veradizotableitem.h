#pragma once
#include "report/data/veradizodatasource.h"
#include "report/items/veradizoitem.h"
#include <QAbstractItemView>
#include <QCoreApplication>

class VERadizoTableItemData : public VERadizoItemData
{
public:
    static constexpr int usualPixelRowHeight = 25;

    QPointer<VERadizoDataSource> dataSource;            // the source and the six lengths (mm) are unused, but stored
    double tableSpacing = 0;
    double cellPadding = 0;
    double leftMargin = 0;
    double rightMargin = 0;
    double topMargin = 0;
    double bottomMargin = 0;
    double cellSpacing = 0;                             // view pixels around the content of a cell
    int defaultPixelRowHeight = usualPixelRowHeight;    // for the rows of a tree
    bool horizontalHeaderVisible = true;
    bool verticalHeaderVisible = true;
    bool elidedMode = false;
    bool showBorderAndBG = true;
    bool forcedAspectRatio = false;                     // true: as wide as the item, even if the view is narrower
    QString modelID;
    QString tableViewID;
    QList<int> hiddenRows;
    QList<int> hiddenColumns;
    QPointer<QAbstractItemModel> model;                 // model and view are set when the item is read
    QPointer<QAbstractItemView> view;
};

// Prints a table view or tree view of the application as it looks now. Its rows continue
// below the item, and on the next pages.
class VERadizoTableItem : public VERadizoItem
{
    Q_DECLARE_TR_FUNCTIONS(VERadizoTableItem)
public:
    enum RowType : int { HeaderRow, DataRow };
    enum CellType : int { CornerCell, ColumnHeaderCell, RowHeaderCell, DataCell };

    explicit VERadizoTableItem(VERadizoDef *def, QGraphicsItem *parent = nullptr);

    VERadizoTableItemData *tableData() const { return static_cast<VERadizoTableItemData *>(itemData()); }
    double tableSpacingMM() const { return tableData()->tableSpacing; }
    void setTableSpacingMM(double mm) { tableData()->tableSpacing = mm; }
    double cellPaddingMM() const { return tableData()->cellPadding; }
    void setCellPaddingMM(double mm) { tableData()->cellPadding = mm; }
    double leftMarginMM() const { return tableData()->leftMargin; }
    void setLeftMarginMM(double mm) { tableData()->leftMargin = mm; }
    double rightMarginMM() const { return tableData()->rightMargin; }
    void setRightMarginMM(double mm) { tableData()->rightMargin = mm; }
    double topMarginMM() const { return tableData()->topMargin; }
    void setTopMarginMM(double mm) { tableData()->topMargin = mm; }
    double bottomMarginMM() const { return tableData()->bottomMargin; }
    void setBottomMarginMM(double mm) { tableData()->bottomMargin = mm; }
    double cellSpacing() const { return tableData()->cellSpacing; }
    void setCellSpacing(double pixels) { tableData()->cellSpacing = pixels; }
    bool isElidedMode() const { return tableData()->elidedMode; }
    void setElidedMode(bool on) { tableData()->elidedMode = on; }
    bool isHorizontalHeaderVisible() const { return tableData()->horizontalHeaderVisible; }
    void setHorizontalHeaderVisible(bool on) { tableData()->horizontalHeaderVisible = on; }
    bool isVerticalHeaderVisible() const { return tableData()->verticalHeaderVisible; }
    void setVerticalHeaderVisible(bool on) { tableData()->verticalHeaderVisible = on; }
    bool isForcedAspectRatio() const { return tableData()->forcedAspectRatio; }
    void setForcedAspectRatio(bool on) { tableData()->forcedAspectRatio = on; }
    bool showBorderAndBG() const { return tableData()->showBorderAndBG; }
    void setshowBorderAndBG(bool on) { tableData()->showBorderAndBG = on; }
    QString modelID() const { return tableData()->modelID; }
    void setModelID(QString const &id) { tableData()->modelID = id; }
    QString tableViewID() const { return tableData()->tableViewID; }
    void setTableViewID(QString const &id) { tableData()->tableViewID = id; }
    QAbstractItemModel *model() const { return tableData()->model; }
    QAbstractItemView *view() const { return tableData()->view; }
    VERadizoDataSource *dataSource() const { return tableData()->dataSource; }
    void setDataSource(VERadizoDataSource *source) { tableData()->dataSource = source; }
    void setDataSourceByID(QString const &id);

    // The texts contain numbers, separated by commas.
    void setHiddenRows(QString const &rows);
    void setHiddenRows(QList<int> const &rows) { tableData()->hiddenRows = rows; }
    QString hiddenRowsList() const;
    void setHiddenColumns(QString const &columns);
    void setHiddenColumns(QList<int> const &columns) { tableData()->hiddenColumns = columns; }
    QString hiddenColumnsList() const;

    // The sizes are in view pixels. The functions that begin with "view" return 0 or false
    // if the view is neither a table nor a tree.
    bool isTableView() const;
    bool isTreeView() const;
    int rowCount() const { return model() ? model()->rowCount() : 0; }
    int columnCount() const { return model() ? model()->columnCount() : 0; }
    bool viewIsRowHidden(int row, QModelIndex const &parent) const;
    bool viewIsColumnHidden(int column) const;
    int viewHorizontalHeaderHeight() const;
    int viewVerticalHeaderWidth() const;
    bool viewVerticalHeaderIsVisible() const;
    int viewRowHeight(QModelIndex const &index) const;
    int viewColumnWidth(int column) const;
    int calculateSourceTableWidth() const;

    // In output pixels, at the scale of the last painting.
    double columnWidthPixel(int column) const;          // column -1: the row headers
    double rowHeightPixel(RowType type, QModelIndex const &index) const;
    double spaceToBottom(VERadizoOutput *output, QRectF const &rect) const;

    bool read(VERadizoXMLReader *reader) override;
    bool write(VERadizoXMLWriter *writer) override;
    void paint(VERadizoOutput *output, QPointF const &origin) override;
    void dummyPaint(VERadizoOutput *output, QPointF const &origin) override { paint(output, origin); }

    void setDefaultForEditor() override { resize({220, 100}); }
    void paint(QPainter *painter, QStyleOptionGraphicsItem const *, QWidget *) override;

private:
    struct Run;                                         // the state of one painting
    struct Cell;

    void paintTableRows(Run &run);
    void paintTreeRows(Run &run, QModelIndex const &parent, int level);
    void paintRow(Run &run, RowType type, QModelIndex const &first, int level);
    void paintCells(QPainter *painter, QPointF corner, RowType type, QModelIndex const &first, int level) const;
    void paintCell(QPainter *painter, QRectF const &rect, Cell const &cell) const;
    void paintCellFrame(QPainter *painter, QRectF const &rect, Cell const &cell) const;
    void paintCellImage(QPainter *painter, QVariant const &decoration, QRectF &content) const;
    void paintCellText(QPainter *painter, QRectF const &rect, QRectF const &content, Cell const &cell) const;
    static void paintElitedText(QPainter *painter, QString const &text, QRectF const &rect, Qt::Alignment alignment);
    double indentation(Cell const &cell, double cellWidth) const;

    double m_scaleFactor = 1;                           // output pixels for each view pixel
};
