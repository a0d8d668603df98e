#pragma once
#include "gridcolumnbase.h"
#include "gridgeometry.h"
#include "gridtableviewoptions.h"
#include <QAbstractItemModel>
#include <QPointer>
#include <optional>

class QAction;
class QPagedPaintDevice;
class QPainter;
class QPrinter;

namespace GridKit {

class Grid;
class GridModelController;
class GridOrder;
class GridSelection;

// Columns, focus and selection of a grid. The widget is the Grid, which owns this object.
class GridViewBase : public QObject
{
    Q_OBJECT
public:
    explicit GridViewBase(Grid *grid);
    ~GridViewBase() override;

    Grid *grid() const { return m_grid; }
    void setModel(QAbstractItemModel *model);             // null: removes the model; the columns are created anew
    QAbstractItemModel *model() const { return m_model; }
    GridModelController *modelController() const { return m_controller; }
    GridTableViewOptions &options() { return m_options; }
    GridTableViewOptions const &options() const { return m_options; }
    QAction *action(int kind) const;                      // CopyAction; null for others

    // --- Columns and bands; null out of range ---
    int columnCount() const { return int(m_columns.size()); }
    GridColumnBase *getColumn(int column) const;
    GridColumnBase *getColumnByModelColumn(int column) const { return getColumn(column); }
    std::vector<GridColumnBase *> columnsByPlace() const;
    int bandCount() const { return int(m_bands.size()); }
    GridTableBand *getBand(int band) const;
    std::vector<GridTableBand *> bandsByPlace() const;
    void bestFit(int mode = 0);                           // each column as wide as its title and its cells on screen
    void fitColumn(int column);
    void groupBy(int column, int place);                  // place among the grouped columns; -1: ends grouping by this one

    // --- Focus (gridviewbase_focus.cpp) ---
    GridRow const *focusedRow() const { return m_focusedRow.modelRowIndex() < 0 ? nullptr : &m_focusedRow; }
    int focusedRowIndex() const { return m_focusedRow.modelRowIndex(); }
    int focusedColumnIndex() const { return m_focusedColumn; }
    int focusedLine() const;                              // line of a record or group; -1: no focus
    // The next three functions move the focus as the user does: they also scroll and
    // select. A row that the filter hides is ignored.
    void setFocusedRowIndex(int row, Qt::KeyboardModifiers modifiers = {}, bool edit = false);
    void setFocusedColumnIndex(int column);
    void focusLine(int line, Qt::KeyboardModifiers modifiers = {});
    void setGroupOpen(int group, bool open);

    // --- Selection ---
    GridSelection *selection() const;
    void selectRow(int row, int op);
    void selectRange(int row1, int row2, int column1, int column2, int op);
    void selectAll();
    void deselectAll();

    bool isEditing() const;
    void closeEditor();                                   // writes the typed value to the model
    void dropEditor();                                    // discards the typed value

    void beginUpdate() { m_updates++; }                   // nothing is laid out until the last endUpdate()
    void endUpdate();
    void print(QPrinter *printer);
    bool print(QPainter &painter, QPagedPaintDevice &device);                // the caller has begun painting; false: failed

    GridOrder const &order() const;
    GridGeometry const &geometry() const;                 // geometry for the screen
    void invalidate();                                    // the geometry is calculated anew when needed

signals:
    void focusRowChanged(int oldRow, int newRow);         // also if code moves the focus, or if another record gets the same row
    void focusColumnChanged(int oldColumn, int newColumn);
    void columnsUpdated();                                // the user has changed the width, place or visibility of columns
    void startGrouping(GridKit::ColumnGroupArgs *args);   // before every change of the grouped columns
    void editorStarting(GridKit::EditorEventArgs *args);
    void rowClicked(GridKit::RowClickEventArgs *args);
    void rowDblClicked(GridKit::RowClickEventArgs *args);
    void contextMenu(GridKit::ContextMenuEventArgs *args);
    void summaryFooterTextChanging(GridKit::SummaryTextEventArgs *args);
    void summaryGroupTextChanging(GridKit::SummaryGroupTextEventArgs *args);

protected:
    std::vector<std::unique_ptr<GridTableBand>> m_bands;

private:
    friend class GridColumnBase;
    friend class GridModelController;
    friend class GridTableBand;

    void moveColumn(GridColumnBase *column, int place);
    void moveBand(GridTableBand *band, int place);
    template <typename Title> void move(std::vector<Title *> titles, Title *title, int place);

    void insertColumns(int first, int count);
    void removeColumns(int first, int count);
    void modelReset();
    void rowsInserted(int first, int last);
    void rowsRemoved(int first, int last);
    void dataChanged(QModelIndex const &first, QModelIndex const &last);
    void orderChanged();

    void moveFocus(int row, QString const &group, bool always = false);
    void selectUpTo(int line, Qt::KeyboardModifiers modifiers);

    Grid *m_grid;
    QPointer<QAbstractItemModel> m_model;
    GridTableViewOptions m_options;
    GridModelController *m_controller;
    std::vector<std::unique_ptr<GridColumnBase>> m_columns;
    mutable std::optional<GridGeometry> m_geometry;
    GridRow m_focusedRow;
    QString m_focusedGroup;                               // key of the focused group; null if none has the focus
    int m_focusedColumn = -1;
    int m_anchorRow = -1;                                 // the row where a selection with Shift begins
    int m_updates = 0;
    bool m_untouched = true;                              // the focus has never left the first row, and no editor was opened
};

class GridTableView : public GridViewBase
{
    Q_OBJECT
public:
    using GridViewBase::GridViewBase;
};

class GridBandedTableView : public GridTableView
{
    Q_OBJECT
public:
    using GridTableView::GridTableView;

    GridTableBand *addBand(QString const &caption);
    void removeBands();
};

}
