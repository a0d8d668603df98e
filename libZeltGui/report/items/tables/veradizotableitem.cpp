/*
 * Holds the settings of a printed table, loads and saves them as XML attributes, and measures the
 * table or tree view that it copies. read() looks up the model and the view by their IDs in the
 * report definition; the painting code then asks the functions here for sizes and hidden rows and
 * columns. Sizes come from the view in view pixels, and m_scaleFactor turns them into output
 * pixels. The view may be missing or of another class, so the measuring functions check its type
 * at each call.
 */
#include "veradizotableitem.h"
#include "report/definition/veradizodef.h"
#include "report/files/veradizoutils.h"
#include "report/files/veradizoxmlreader.h"
#include "report/files/veradizoxmlwriter.h"
#include "veradizotablepages.h"
#include <QHeaderView>
#include <QPainter>
#include <QTableView>
#include <QTreeView>

// Lengths that only older files contain. They are written back unless they are 0.
static const std::pair<char const *, double VERadizoTableItemData::*> tableItemOldLengths[] = {
    {"cellPadding", &VERadizoTableItemData::cellPadding}, {"leftMargin", &VERadizoTableItemData::leftMargin},
    {"rightMargin", &VERadizoTableItemData::rightMargin}, {"topMargin", &VERadizoTableItemData::topMargin},
    {"bottomMargin", &VERadizoTableItemData::bottomMargin},
};

// tableData() casts the item data without a check, so the base class must get a
// VERadizoTableItemData here.
VERadizoTableItem::VERadizoTableItem(VERadizoDef *def, QGraphicsItem *parent)
    : VERadizoItem(Table, new VERadizoTableItemData, def, parent)
{
}

void VERadizoTableItem::setDataSourceByID(QString const &id)
{
    // Without a report definition this clears the source.
    setDataSource(reportDef() ? reportDef()->dataSource(id) : nullptr);
}

void VERadizoTableItem::setHiddenRows(QString const &rows)
{
    VERadizoUtils::stringToIntList(rows, tableData()->hiddenRows);
}

QString VERadizoTableItem::hiddenRowsList() const
{
    return VERadizoUtils::intListToString(tableData()->hiddenRows);
}

void VERadizoTableItem::setHiddenColumns(QString const &columns)
{
    VERadizoUtils::stringToIntList(columns, tableData()->hiddenColumns);
}

QString VERadizoTableItem::hiddenColumnsList() const
{
    return VERadizoUtils::intListToString(tableData()->hiddenColumns);
}

bool VERadizoTableItem::isTableView() const
{
    // qobject_cast gives null for a null view as well, so an item without a view is neither a
    // table nor a tree.
    return qobject_cast<QTableView *>(view());
}

bool VERadizoTableItem::isTreeView() const
{
    return qobject_cast<QTreeView *>(view());
}

bool VERadizoTableItem::viewIsRowHidden(int row, QModelIndex const &parent) const
{
    if (auto *table = qobject_cast<QTableView *>(view()))
        return table->isRowHidden(row);
    // Only a tree needs the parent: its row numbers start again from 0 under each parent.
    auto *tree = qobject_cast<QTreeView *>(view());
    return tree && tree->isRowHidden(row, parent);
}

bool VERadizoTableItem::viewIsColumnHidden(int column) const
{
    if (auto *table = qobject_cast<QTableView *>(view()))
        return table->isColumnHidden(column);
    auto *tree = qobject_cast<QTreeView *>(view());
    return tree && tree->isColumnHidden(column);
}

int VERadizoTableItem::viewHorizontalHeaderHeight() const
{
    if (auto *table = qobject_cast<QTableView *>(view()))
        return table->horizontalHeader()->height();
    auto *tree = qobject_cast<QTreeView *>(view());
    return tree ? tree->header()->height() : 0;
}

int VERadizoTableItem::viewVerticalHeaderWidth() const
{
    // The static_cast relies on viewVerticalHeaderIsVisible(), which is true only for a
    // QTableView. A tree gets 0, and paintCells() then leaves the row headers out.
    return viewVerticalHeaderIsVisible() ? static_cast<QTableView *>(view())->verticalHeader()->width() : 0;
}

// A header also counts as visible while the view's window is closed, or another tab is in front of it.
bool VERadizoTableItem::viewVerticalHeaderIsVisible() const
{
    auto *table = qobject_cast<QTableView *>(view());
    return table && table->verticalHeader()->isVisibleTo(table);
}

int VERadizoTableItem::viewRowHeight(QModelIndex const &index) const
{
    if (auto *table = qobject_cast<QTableView *>(view()))
        return table->rowHeight(index.row());
    // QTreeView offers its row height only to subclasses, so all rows of a tree take the stored
    // height.
    return isTreeView() ? tableData()->defaultPixelRowHeight : 0;
}

int VERadizoTableItem::viewColumnWidth(int column) const
{
    if (auto *table = qobject_cast<QTableView *>(view()))
        return table->columnWidth(column);
    auto *tree = qobject_cast<QTreeView *>(view());
    return tree ? tree->columnWidth(column) : 0;
}

// Includes the columns that only this item hides: without them the printed table is narrower than the item.
int VERadizoTableItem::calculateSourceTableWidth() const
{
    int width = isVerticalHeaderVisible() ? viewVerticalHeaderWidth() : 0;
    for (int column = 0, count = columnCount(); column < count; column++)
        width += viewIsColumnHidden(column) ? 0 : viewColumnWidth(column);
    // paint() divides by this width, so it must not be 0. A row header of 30 and columns of 100
    // and 70 give 200; a column of 50 that the view hides adds nothing.
    return qMax(1, width);
}

double VERadizoTableItem::columnWidthPixel(int column) const
{
    return (column < 0 ? viewVerticalHeaderWidth() : viewColumnWidth(column)) * m_scaleFactor;
}

double VERadizoTableItem::rowHeightPixel(RowType type, QModelIndex const &index) const
{
    // A header row needs no index, so callers may pass an empty one.
    return (type == HeaderRow ? viewHorizontalHeaderHeight() : viewRowHeight(index)) * m_scaleFactor;
}

double VERadizoTableItem::spaceToBottom(VERadizoOutput *output, QRectF const &rect) const
{
    // Only the top of the rectangle counts; its height has no effect.
    return VERadizoTablePages::spaceToBottom(this, output, rect.top());
}

bool VERadizoTableItem::read(VERadizoXMLReader *reader)
{
    VERadizoTableItemData &d = *tableData();
    // The base class reads its attributes from the same element, so the reader must still stand on
    // the start tag here and until the last attribute below.
    VERadizoItem::read(reader);
    if (reader->isAttrib("datasource"))
        setDataSourceByID(reader->attribToString("datasource"));
    reader->readAttrib("tableSpacing", d.tableSpacing);
    reader->readAttrib("cellSpacing", d.cellSpacing);
    for (auto const &[name, field] : tableItemOldLengths)
        reader->readAttrib(name, d.*field);
    reader->readAttrib("model", d.modelID);
    reader->readAttrib("tableView", d.tableViewID);
    // The model and the view must be in the report definition by now, as only their IDs are stored
    // in the file. setModelID() and setTableViewID() change just the IDs and don't repeat this
    // lookup. If either is missing, the item prints nothing.
    if (d.reportDef) {
        d.model = d.reportDef->itemModels().value(d.modelID);
        d.view = d.reportDef->itemViews().value(d.tableViewID);
    }
    reader->readAttrib("elidedMode", d.elidedMode);
    reader->readAttrib("showBorder", d.showBorderAndBG);
    reader->readAttrib("showHeaderH", d.horizontalHeaderVisible);
    reader->readAttrib("showHeaderV", d.verticalHeaderVisible);
    setHiddenRows(reader->attribToString("hiddenRows"));
    setHiddenColumns(reader->attribToString("hiddenCols"));
    reader->readAttrib("defaultPixelRowHeight", d.defaultPixelRowHeight);
    reader->readAttrib("forcedAspectRatio", d.forcedAspectRatio);
    // Comes last: it moves the reader past the end of the element, where its attributes can't be
    // read any more.
    reader->skipCurrentElement();
    return true;
}

bool VERadizoTableItem::write(VERadizoXMLWriter *writer)
{
    VERadizoTableItemData const &d = *tableData();
    writer->writeStartElement(d.tagName);
    // XML attributes belong to the start tag, so no text or child element may be written before
    // the last of them. A new attribute needs the same name here and in read().
    VERadizoItem::write(writer);
    if (d.dataSource)
        writer->writeAttribute("datasource", d.dataSource->id());
    writer->writeAttribute("model", d.modelID);
    writer->writeAttribute("tableView", d.tableViewID);
    writer->writeReal("tableSpacing", d.tableSpacing);
    writer->writeReal("cellSpacing", d.cellSpacing);
    writer->writeBool("elidedMode", d.elidedMode);
    writer->writeBool("showBorder", d.showBorderAndBG);
    writer->writeBool("showHeaderH", d.horizontalHeaderVisible);
    writer->writeBool("showHeaderV", d.verticalHeaderVisible);
    writer->writeIfNotEmpty("hiddenRows", hiddenRowsList());
    writer->writeIfNotEmpty("hiddenCols", hiddenColumnsList());
    writer->writeIfSet("forcedAspectRatio", d.forcedAspectRatio);
    // The usual height is left out, since a new item starts with it. Changing usualPixelRowHeight
    // would therefore change the trees in files already saved without the attribute.
    if (d.defaultPixelRowHeight != d.usualPixelRowHeight)
        writer->writeInt("defaultPixelRowHeight", d.defaultPixelRowHeight);
    // Uses the same list as read(), so a length added there is both read and written.
    for (auto const &[name, field] : tableItemOldLengths) {
        if (d.*field != 0)
            writer->writeReal(name, d.*field);
    }
    writer->writeEndElement();
    return true;
}

// Qt calls this overload when a graphics view draws the item. It shows only the two IDs; the cells
// are painted by the overload that takes a VERadizoOutput.
void VERadizoTableItem::paint(QPainter *painter, QStyleOptionGraphicsItem const *, QWidget *)
{
    painter->setPen(QPen(Qt::darkGray, 1, Qt::DashLine));
    // Both IDs go into one arg() call, so a "%2" inside the model ID isn't replaced by the view
    // ID.
    VERadizoTablePages::paintPlaceholder(painter, this, tr("TABLE\nModel: %1 View: %2").arg(modelID(), tableViewID()));
}
