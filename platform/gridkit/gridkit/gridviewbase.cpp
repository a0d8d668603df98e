/*
 * Keeps the columns, bands, focus and selection of a grid in step with an item model. The model's
 * signals end in functions here that renumber columns and rows in the view, the selection and the
 * controller's order, and then call invalidate(), which drops the cached geometry; geometry()
 * builds it again when it is asked for. A column's index is its model column, while its
 * visualIndex is its place on the screen, so code must not mix the two.
 */
#include "gridviewbase.h"
#include "grid.h"
#include "gridmodelcontroller.h"
#include "gridpainter.h"
#include <QScopedValueRollback>
#include <algorithm>

namespace GridKit {

GridViewBase::GridViewBase(Grid *grid)
    : QObject(grid)
    , m_grid(grid)
    , m_options([this] {
        // Members are built in the order of their declaration, so m_controller doesn't exist yet
        // when m_options gets this callback. It must not run before the constructor is through.
        m_controller->optionsChanged();
        invalidate();
    })
    , m_controller(new GridModelController(this))
{
    qRegisterMetaType<ColumnGroupArgs *>();
    connect(this, &GridViewBase::editorStarting, this, [this] { m_untouched = false; });
}

GridViewBase::~GridViewBase() = default;

QAction *GridViewBase::action(int kind) const { return kind == CopyAction ? m_grid->m_copy : nullptr; }
GridOrder const &GridViewBase::order() const { return m_controller->m_order; }
GridSelection *GridViewBase::selection() const { return m_controller->selection(); }
bool GridViewBase::isEditing() const { return m_grid->m_editor; }
void GridViewBase::closeEditor() { m_grid->commitEditor(); }
void GridViewBase::dropEditor() { m_grid->dropEditor(); }

// The reference is valid only until the next invalidate(), which destroys the object, so don't
// hold it across changes.
GridGeometry const &GridViewBase::geometry() const
{
    if (!m_geometry)
        m_geometry.emplace(*this, m_grid->viewport()->width());
    return *m_geometry;
}

void GridViewBase::invalidate()
{
    // Dropped even between beginUpdate() and endUpdate(): code that asks for the geometry there
    // gets a current one, and only the layout waits.
    m_geometry.reset();
    if (!m_updates)
        m_grid->scheduleDelayedItemsLayout();
}

void GridViewBase::endUpdate()
{
    m_updates--;
    invalidate();
}

// --- Columns and bands -------------------------------------------------------------------------------------------------

GridColumnBase *GridViewBase::getColumn(int column) const
{
    return column >= 0 && column < columnCount() ? m_columns[column].get() : nullptr;
}
GridTableBand *GridViewBase::getBand(int band) const { return band >= 0 && band < bandCount() ? m_bands[band].get() : nullptr; }

template <typename Title> static std::vector<Title *> byPlace(std::vector<std::unique_ptr<Title>> const &titles)
{
    std::vector<Title *> placed;
    for (auto const &title : titles)
        placed.push_back(title.get());
    std::stable_sort(placed.begin(), placed.end(), [](Title const *a, Title const *b) { return a->visualIndex() < b->visualIndex(); });
    return placed;
}

std::vector<GridColumnBase *> GridViewBase::columnsByPlace() const { return byPlace(m_columns); }
std::vector<GridTableBand *> GridViewBase::bandsByPlace() const { return byPlace(m_bands); }

// Moves a title to another place and renumbers all titles. If `title` is null, only renumbers them.
template <typename Title> void GridViewBase::move(std::vector<Title *> titles, Title *title, int place)
{
    // A place out of range moves nothing, but the titles are renumbered all the same. The place
    // counts without the title itself: moving A to 2 in A B C gives B C A.
    if (title && place >= 0 && place < int(titles.size())) {
        titles.erase(std::find(titles.begin(), titles.end(), title));
        titles.insert(titles.begin() + place, title);
    }
    for (size_t i = 0; i < titles.size(); i++)
        titles[i]->m_visualIndex = int(i);
    invalidate();
}

void GridViewBase::moveColumn(GridColumnBase *column, int place) { move(columnsByPlace(), column, place); }
void GridViewBase::moveBand(GridTableBand *band, int place) { move(bandsByPlace(), band, place); }

// The column is taken out before it is put in again, so `place` counts without it: with 3, 5, 7
// grouped, groupBy(3, 2) gives 5, 7, 3. The column must exist.
void GridViewBase::groupBy(int column, int place)
{
    std::vector<int> grouped = m_controller->groupedColumns();
    grouped.erase(std::remove(grouped.begin(), grouped.end(), column), grouped.end());
    if (place < 0)
        getColumn(column)->setGroupIndex(-1);
    else
        grouped.insert(grouped.begin() + qMin(place, int(grouped.size())), column);
    for (int i = 0; i < int(grouped.size()); i++)
        getColumn(grouped[i])->setGroupIndex(i);
}

void GridViewBase::fitColumn(int column)
{
    getColumn(column)->setWidth(GridPainter::widthToFit(*this, column, m_grid->topLine(), m_grid->linesOnScreen() + 1));
}

void GridViewBase::bestFit(int)
{
    for (int column = 0; column < columnCount(); column++)
        fitColumn(column);
}

GridTableBand *GridBandedTableView::addBand(QString const &caption)
{
    m_bands.push_back(std::make_unique<GridTableBand>(this, bandCount(), caption));
    return m_bands.back().get();
}

void GridBandedTableView::removeBands()
{
    // The columns let go of their bands first, so that none keeps an index into the emptied list.
    for (GridColumnBase *column : columnsByPlace())
        column->setBandIndex(-1);
    m_bands.clear();
    invalidate();
}

// --- The model ---------------------------------------------------------------------------------------------------------

void GridViewBase::setModel(QAbstractItemModel *model)
{
    using M = QAbstractItemModel;
    if (m_model)
        m_model->disconnect(this);
    m_model = model;
    removeColumns(0, columnCount());
    m_grid->setSourceModel(model);                        // first: the widget must get the model's signals before the view
    if (model) {
        connect(model, &M::modelReset, this, &GridViewBase::modelReset);
        // Sorting or moving gives many rows new numbers at once, so these signals are treated like
        // a reset.
        connect(model, &M::layoutChanged, this, &GridViewBase::modelReset);
        connect(model, &M::rowsMoved, this, &GridViewBase::modelReset);
        connect(model, &M::rowsInserted, this, [this](QModelIndex const &, int first, int last) { rowsInserted(first, last); });
        connect(model, &M::rowsRemoved, this, [this](QModelIndex const &, int first, int last) { rowsRemoved(first, last); });
        connect(model, &M::columnsInserted, this, [this](QModelIndex const &, int first, int last) { insertColumns(first, last - first + 1); });
        connect(model, &M::columnsRemoved, this, [this](QModelIndex const &, int first, int last) { removeColumns(first, last - first + 1); });
        connect(model, &M::dataChanged, this, &GridViewBase::dataChanged);
        connect(model, &M::headerDataChanged, this, &GridViewBase::invalidate);
        // By now the QPointer is null, so setModel() skips disconnect() and only clears the
        // columns and the widget's source.
        connect(model, &QObject::destroyed, this, [this] { setModel(nullptr); });
    }
    modelReset();
}

// New columns appear where column `first` stood on the screen, or at the end if there is none.
// With the places 2, 0, 1 and one column inserted at 1, the old columns move to 3, 1, 2 and the
// new one gets place 0.
void GridViewBase::insertColumns(int first, int count)
{
    const int place = first < columnCount() ? m_columns[first]->visualIndex() : columnCount();
    for (auto const &column : m_columns) {
        column->m_visualIndex += column->visualIndex() >= place ? count : 0;
        column->dataBinding()->m_column += column->index() >= first ? count : 0;
    }
    for (int i = 0; i < count; i++)
        m_columns.insert(m_columns.begin() + first + i, std::make_unique<GridColumnBase>(this, first + i, place + i));
    m_focusedColumn += m_focusedColumn >= first ? count : 0;
    m_controller->m_rules.insertColumns(first, count);
    m_controller->rowsReset();
    invalidate();
}

void GridViewBase::removeColumns(int first, int count)
{
    m_grid->dropEditor();                                 // the column's delegate may be deleted
    m_columns.erase(m_columns.begin() + first, m_columns.begin() + first + count);
    for (int i = first; i < columnCount(); i++)
        m_columns[i]->dataBinding()->m_column = i;
    // The focus stays on its column, or goes to the one that followed the removed ones. With the
    // focus on 3 of 5 columns and 1 and 2 removed, it becomes 1. With no columns left it becomes
    // -1.
    if (m_focusedColumn >= first)
        m_focusedColumn = qMin(qMax(first, m_focusedColumn - count), columnCount() - 1);
    m_controller->m_rules.removeColumns(first, count);
    m_controller->rowsReset();
    // Moves nothing, but closes the gaps that the removed columns left in the places, and
    // invalidates.
    moveColumn(nullptr, 0);
}

void GridViewBase::modelReset()
{
    const int columns = m_model ? m_model->columnCount() : 0;
    // With the same number of columns the old objects stay, and with them their places. After
    // setModel() there are none, so they are made here.
    if (columns != columnCount()) {
        removeColumns(0, columnCount());
        insertColumns(0, columns);
    }
    m_controller->rowsReset();
    invalidate();
    m_anchorRow = qMin(focusedRowIndex(), order().shownCount() - 1);
    selection()->set(m_anchorRow, true);
    // Signalled even if the number is unchanged, as the row may hold another record now.
    moveFocus(m_anchorRow, QString(), true);
}

void GridViewBase::rowsInserted(int first, int last)
{
    for (int row = first; row <= last; row++) {
        m_controller->m_order.insertRow(row, m_controller->reader());
        selection()->insertRow(row);
    }
    const int count = last - first + 1;
    m_anchorRow += m_anchorRow >= first ? count : 0;
    // Set directly and without a signal: the record is the same, only its number has changed.
    if (focusedRowIndex() >= first)
        m_focusedRow = GridRow(focusedRowIndex() + count);
    invalidate();
}

// If the focused record is removed, the next one on the screen gets the focus, or else the one before.
void GridViewBase::rowsRemoved(int first, int last)
{
    const int count = last - first + 1, focused = focusedRowIndex(), line = focusedLine();
    m_controller->m_order.removeRows(first, count);
    selection()->removeRows(first, count);
    invalidate();
    if (focused > last)
        m_focusedRow = GridRow(focused - count);
    m_anchorRow = focusedRowIndex();
    if (focused < first || focused > last)
        return;
    m_anchorRow = -1;
    // Looks down from the old line first, then up, skipping group titles. With five ungrouped
    // records in model order, the focus on row 4 and rows 3 and 4 removed, it starts at qMin(4, 2)
    // and takes row 2.
    for (const int step : {1, -1}) {
        for (int i = qMin(line, order().lineCount() - 1); m_anchorRow < 0 && i >= 0 && i < order().lineCount(); i += step)
            m_anchorRow = order().lineAt(i).kind == GridOrder::Line::Record ? order().lineAt(i).index : -1;
    }
    selection()->set(m_anchorRow, true);
    moveFocus(m_anchorRow, QString(), true);
}

// Several rows at once mean that values were loaded, not changed: the sums stay.
void GridViewBase::dataChanged(QModelIndex const &first, QModelIndex const &last)
{
    if (first.isValid() && first.row() == last.row())
        m_controller->rereadRow(first.row());
    m_grid->viewport()->update();
}

// Keeps the focus on its record, and in sight. Moves it to the first record if its own is hidden now, or if the user has
// neither moved the focus nor opened an editor.
void GridViewBase::orderChanged()
{
    invalidate();
    selection()->dropHidden();
    const int row = focusedRowIndex();
    if (row >= 0 && !m_untouched && order().isShown(row)) {
        m_controller->m_order.openGroupsOf(row);
        // Reached if the record is hidden or the focus untouched, or if nothing has a line. A
        // focused group that still has its line matches no branch and stays as it is.
        m_grid->scrollToLine(focusedLine());
    } else if (order().shownCount() && (row >= 0 || focusedLine() < 0)) {
        // focusLine() clears m_untouched if the first record shown isn't row 0 of the model, for
        // example after sorting. Restoring the flag lets the focus follow the first record the
        // next time, too.
        const QScopedValueRollback<bool> same(m_untouched);
        m_grid->scrollToLine(0);
        setFocusedRowIndex(order().shownRow(0));
    } else if (row >= 0) {
        moveFocus(-1, QString());
    }
}

}
