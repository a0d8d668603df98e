/*
 * Implements a table item that shows the records of a data source, or a pivot table calculated
 * from them. createPivotTable() runs through the source once, collects the values in a model and
 * puts a data source of its own in front of it; deletePivotTable() drops both. read() and write()
 * share two tables that tie attribute names to fields, and add the region sizes and one element
 * for each cell style. Styles, region sizes and hidden columns belong to the item and not to its
 * data object, so swapContent() has to exchange them itself.
 */
#include "veradizocrosstabitem.h"
#include "report/definition/veradizodef.h"
#include "report/files/veradizoxmlreader.h"
#include "report/files/veradizoxmlwriter.h"
#include "report/run/veradizoabstractdirector.h"
#include "veradizotablepages.h"
#include <QCollator>
#include <QPainter>
#include <set>

namespace {

using CrossTabData = VERadizoCrossTabItemData;

// read() and write() both loop over this table, so a new length needs just one entry. The names
// are part of the file format: after a change, values in existing reports would no longer be
// found.
const std::pair<char const *, double CrossTabData::*> crossTabLengths[] = {
    {"tableSpacing", &CrossTabData::tableSpacing}, {"cellPadding", &CrossTabData::cellPadding},
    {"cellSpacing", &CrossTabData::cellSpacing},   {"leftMargin", &CrossTabData::leftMargin},
    {"rightMargin", &CrossTabData::rightMargin},   {"topMargin", &CrossTabData::topMargin},
    {"bottomMargin", &CrossTabData::bottomMargin}, {"colWidth", &CrossTabData::colWidth},
    {"rowHeight", &CrossTabData::rowHeight},
};

// These are written even when false, so that a switch that is on in a new item can be turned off
// by the file.
const std::pair<char const *, bool CrossTabData::*> crossTabSwitches[] = {
    {"showColHeader", &CrossTabData::showColHeader},         {"showRowHeader", &CrossTabData::showRowHeader},
    {"showBottomSummary", &CrossTabData::showBottomSummary}, {"showSideSummary", &CrossTabData::showSideSummary},
    {"breakTable", &CrossTabData::breakTable},
};

// The position is the region number that regionSize() and setRegionSize() take, so the order has
// to match m_regionSizes, with a name for each of its entries.
char const *const crossTabRegionNames[] = {"headerColumnWidth", "dataColumnWidth", "totalColumnWidth",
                                           "headerRowHeight",   "dataRowHeight",   "totalRowHeight"};

// Sorts numbers first, by value, then texts by the rules of the user's language: "Ávila" before "Burgos".
struct ByLanguage {
    QCollator collator {QLocale()};

    bool operator()(QString const &a, QString const &b) const
    {
        bool aIsNumber = false, bIsNumber = false;
        const double x = a.toDouble(&aIsNumber), y = b.toDouble(&bIsNumber);
        // A number always precedes a text, so "10" comes before "Ávila", and by value "2" comes
        // before "10".
        if (aIsNumber != bIsNumber)
            return aIsNumber;
        if (aIsNumber && x != y)
            return x < y;
        const int order = collator.compare(a, b);
        // Keys that the collator holds equal, or numbers such as "1" and "1.0", are still told
        // apart by their characters. Otherwise std::set would drop one of them as a duplicate.
        return order == 0 ? a < b : order < 0;
    }
};

// Adds a value. An empty one is counted, and adds 0 to a sum. For other functions it only adds its
// keys, so that they have a row and a column.
void addValue(VERadizoPivotTableModel *model, QVariant const &row, QVariant const &column, QVariant const &value, CrossTabData const &d)
{
    // Relies on the order of the enum: the functions before Average can take an empty value. An
    // average of 10 and an empty value has to stay 10, while a 0 in its place would make it 5.
    if (!VERadizoData::isNothing(value) || d.ptAgg < VERadizoPivotTableModel::Average) {
        model->addData(row, column, VERadizoData::toNumber(value));
    } else {
        // Registers the key. The 0 isn't a position: addSortedToPivot() passes it for one key
        // after another.
        model->setHeaderData(0, Qt::Vertical, row);
        model->setHeaderData(0, Qt::Horizontal, column);
    }
}

void addSortedToPivot(VERadizoPivotTableModel *model, VERadizoDataSource *source, CrossTabData const &d)
{
    struct Entry {
        QString row;
        QString column;
        QVariant value;
    };
    // The keys have to be in the model in sorted order before the first value arrives, so the
    // records are kept here and the source is read only once.
    std::vector<Entry> entries;
    std::set<QString, ByLanguage> rows;
    std::set<QString, ByLanguage> columns;
    // The caller has placed the source on its first record with rewind(), so the first pass needs
    // no next().
    do {
        // The keys are turned into text once and used for the sets and the entries alike, so each
        // value finds the header that was registered for it.
        entries.push_back({VERadizoData::plainText(source->value(d.ptRow)), VERadizoData::plainText(source->value(d.ptColumn)),
                           source->value(d.ptValue)});
        rows.insert(entries.back().row);
        columns.insert(entries.back().column);
    } while (source->next());
    for (QString const &row : rows)
        model->setHeaderData(0, Qt::Vertical, row);
    for (QString const &column : columns)
        model->setHeaderData(0, Qt::Horizontal, column);
    // Values are added in the order of the source; the rows and columns are already fixed by the
    // headers.
    for (Entry const &entry : entries)
        addValue(model, entry.row, entry.column, entry.value, d);
}

void addToPivot(VERadizoPivotTableModel *model, VERadizoDataSource *source, CrossTabData const &d)
{
    do
        addValue(model, source->value(d.ptRow), source->value(d.ptColumn), source->value(d.ptValue), d);
    while (source->next());
}

}

VERadizoCrossTabItem::VERadizoCrossTabItem(VERadizoDef *def, QGraphicsItem *parent)
    : VERadizoItem(CrossTab, new VERadizoCrossTabItemData, def, parent)
{
    // Each style carries its own index as its type, so it can be identified apart from the array.
    for (size_t type = 0; type < m_cells.size(); type++)
        m_cells[type].cellType = VERadizoCrossTabItemCell::CellType(type);
    // -1 stands for a size that isn't set, and writeRegionSizes() leaves it out.
    m_regionSizes.fill(-1);
}

void VERadizoCrossTabItem::setDataSourceByID(QString const &id)
{
    setDataSource(reportDef() ? reportDef()->dataSource(id) : nullptr);
}

int VERadizoCrossTabItem::dataSourceRowCount() const
{
    // -1 tells a missing or closed source from an open one without records, which can give 0.
    return dataSource() && dataSource()->isOpened() ? dataSource()->rowCount() : -1;
}

int VERadizoCrossTabItem::dataSourceColumnCount() const
{
    return dataSource() && dataSource()->isOpened() ? dataSource()->columnCount() : -1;
}

void VERadizoCrossTabItem::setHiddenDataSourceColumns(QString const &names)
{
    // Names aren't trimmed: "a,b" hides a and b, but "a, b" looks for a column whose name starts
    // with a blank.
    m_hiddenColumns = names.split(QLatin1Char(','), Qt::SkipEmptyParts);
}

// Never hides a column without a name. A pivot table has one for records with an empty key, and its
// name would equal an unset columnTitleSource.
bool VERadizoCrossTabItem::isHiddenDataColumn(int column) const
{
    const QString name = dataSource() ? dataSource()->columnName(column) : QString();
    return !name.isEmpty() && (m_hiddenColumns.contains(name) || name == crossTabData()->columnTitleSource);
}

VERadizoCrossTabItemCell &VERadizoCrossTabItem::cell(int cellType)
{
    // Returns a reference in each case, so a type out of range is moved to the nearest valid one:
    // -1 gives the first style, a number too high the last. setCell() ignores such a type instead.
    return m_cells[qBound(0, cellType, VERadizoCrossTabItemCell::cellTypeCount - 1)];
}

void VERadizoCrossTabItem::setCell(VERadizoCrossTabItemCell const &style, int cellType)
{
    // The cast turns a negative number into a very large one, so a single comparison rejects both
    // ends.
    if (size_t(cellType) < m_cells.size())
        m_cells[cellType] = style;
}

double VERadizoCrossTabItem::regionSize(int region) const
{
    return size_t(region) < m_regionSizes.size() ? m_regionSizes[region] : -1;
}

void VERadizoCrossTabItem::setRegionSize(double size, int region)
{
    if (size_t(region) < m_regionSizes.size())
        m_regionSizes[region] = size;
}

// Reports columns that don't exist: their values would be printed as 0 or as empty, and look correct. For a count
// the column of the values may have any name.
void VERadizoCrossTabItem::tellMissingColumns(VERadizoDataSource const *source) const
{
    VERadizoCrossTabItemData const &d = *crossTabData();
    // For a count the name of the value column is replaced by an empty one, which the loop passes
    // over.
    for (QString const &name : {d.ptRow, d.ptColumn, d.ptAgg == VERadizoPivotTableModel::Count ? QString() : d.ptValue}) {
        if (d.director && !name.isEmpty() && source->columnIndexByName(name) == -1)
            d.director->expressionFailed(nameInReport(), tr("%1 has no column %2.").arg(source->id(), name));
    }
}

bool VERadizoCrossTabItem::createPivotTable(VERadizoDataSource *source)
{
    VERadizoCrossTabItemData &d = *crossTabData();
    // Without all three columns nothing is changed, and a pivot table made earlier stays.
    if (!d.isPivot || d.ptRow.isEmpty() || d.ptColumn.isEmpty() || d.ptValue.isEmpty())
        return false;
    d.pivotModel = std::make_unique<VERadizoPivotTableModel>();
    d.pivotModel->setAggregation(d.ptAgg);
    if (source && source->isOpened())
        tellMissingColumns(source);
    // A missing, closed or empty source leaves the model without rows and columns, but the
    // function still returns true. After a successful run the source stands at its end, so a
    // caller that needs its records has to rewind it.
    if (source && source->isOpened() && source->rewind())
        (d.ptSort ? addSortedToPivot : addToPivot)(d.pivotModel.get(), source, d);
    using P = VERadizoPivotTableModel;
    // A sum of amounts with two decimals needs two as well, whereas a count is a whole number and
    // an average or a deviation can have more. These get -1, as does a call without a source.
    const bool keepsDecimals = source && d.ptAgg != P::Count && d.ptAgg != P::Average && d.ptAgg != P::StandardDeviation;
    using C = VERadizoCrossTabItemCell;
    for (C::CellType type : {C::Data, C::SideSummaryData, C::BottomSummaryData, C::CrossSummaryData})
        m_cells[type].valueDecimals = keepsDecimals ? source->decimals(source->columnIndexByName(d.ptValue)) : -1;
    d.pivotDataSource = std::make_unique<VERadizoItemModelDataSource>();
    d.pivotDataSource->setItemModel(d.pivotModel.get());
    d.pivotDataSource->open();
    return true;
}

bool VERadizoCrossTabItem::deletePivotTable()
{
    VERadizoCrossTabItemData &d = *crossTabData();
    if (!d.isPivot)
        return false;
    // The data source was given a plain pointer to the model, so it has to go first.
    d.pivotDataSource.reset();
    d.pivotModel.reset();
    return true;
}

void VERadizoCrossTabItem::swapContent(VERadizoItem &other)
{
    VERadizoItem::swapContent(other);
    // The cast isn't checked: the caller has to pass another cross table.
    auto &table = static_cast<VERadizoCrossTabItem &>(other);
    m_cells.swap(table.m_cells);
    m_regionSizes.swap(table.m_regionSizes);
    m_hiddenColumns.swap(table.m_hiddenColumns);
}

bool VERadizoCrossTabItem::read(VERadizoXMLReader *reader)
{
    VERadizoCrossTabItemData &d = *crossTabData();
    // Must leave the reader on the start tag, because the attributes below are read after it.
    VERadizoItem::read(reader);
    if (reader->isAttrib("datasource"))
        setDataSourceByID(reader->attribToString("datasource"));
    for (auto const &[name, field] : crossTabLengths)
        reader->readAttrib(name, d.*field);
    // A width that can't be read arrives here as 0, so colWidth="abc" gives the default width too.
    // The same goes for rowHeight.
    if (d.colWidth == 0)
        d.colWidth = d.defaultColWidth;
    if (d.rowHeight == 0)
        d.rowHeight = d.defaultRowHeight;
    for (auto const &[name, field] : crossTabSwitches)
        reader->readAttrib(name, d.*field);
    reader->readAttrib("columnTitleSource", d.columnTitleSource);
    if (reader->isAttrib("hiddenColumns"))
        setHiddenDataSourceColumns(reader->attribToString("hiddenColumns"));
    reader->readAttrib("isPivot", d.isPivot);
    // An absent number would read as 0 and replace the function that is set.
    if (reader->isAttrib("ptAgg"))
        d.ptAgg = qint16(reader->attribToInt("ptAgg"));
    reader->readAttrib("ptSort", d.ptSort);
    reader->readAttrib("ptRow", d.ptRow);
    reader->readAttrib("ptColumn", d.ptColumn);
    reader->readAttrib("ptValue", d.ptValue);
    // Has to come before the loop, which leaves the start tag and its attributes behind.
    readRegionSizes(reader);
    // Runs to the end tag of the item even if there are no cells, as readItems() needs it.
    while (reader->readNextStartElement()) {
        if (reader->name() == QLatin1String("cell"))
            readCell(reader);
        else
            reader->readUnknownElement();
    }
    return true;
}

void VERadizoCrossTabItem::readRegionSizes(VERadizoXMLReader *reader)
{
    for (size_t region = 0; region < m_regionSizes.size(); region++)
        reader->readAttrib(crossTabRegionNames[region], m_regionSizes[region]);
}

void VERadizoCrossTabItem::readCell(VERadizoXMLReader *reader)
{
    // A missing "ct" counts as type 0. A negative one becomes a very large size_t and is skipped
    // like other unknown types.
    const size_t type = reader->attribToInt("ct");
    if (type >= m_cells.size()) {
        reader->readUnknownElement();
        return;
    }
    m_cells[type].cellType = VERadizoCrossTabItemCell::CellType(type);
    m_cells[type].read(reader);
}

bool VERadizoCrossTabItem::write(VERadizoXMLWriter *writer)
{
    VERadizoCrossTabItemData const &d = *crossTabData();
    // readItems() passes this tag to VERadizoItem::create(), so it decides which type of item is
    // made on reading.
    writer->writeStartElement(d.tagName);
    VERadizoItem::write(writer);
    // Only the id is stored; read() finds the source through the report definition.
    if (d.dataSource)
        writer->writeAttribute("datasource", d.dataSource->id());
    for (auto const &[name, field] : crossTabLengths)
        writer->writeReal(name, d.*field);
    for (auto const &[name, field] : crossTabSwitches)
        writer->writeBool(name, d.*field);
    writer->writeIfNotEmpty("columnTitleSource", d.columnTitleSource);
    writer->writeIfNotEmpty("hiddenColumns", hiddenDataSourceColumns());
    writer->writeBool("isPivot", d.isPivot);
    writer->writeInt("ptAgg", d.ptAgg);
    writer->writeIfNotZero("ptSort", d.ptSort);
    writer->writeIfNotEmpty("ptRow", d.ptRow);
    writer->writeIfNotEmpty("ptColumn", d.ptColumn);
    writer->writeIfNotEmpty("ptValue", d.ptValue);
    writeRegionSizes(writer);
    // Child elements, so they have to follow the last attribute, including the region sizes.
    for (VERadizoCrossTabItemCell const &style : m_cells)
        style.write(writer);
    writer->writeEndElement();
    return true;
}

void VERadizoCrossTabItem::writeRegionSizes(VERadizoXMLWriter *writer) const
{
    for (size_t region = 0; region < m_regionSizes.size(); region++) {
        // Sizes of 0 or less are left out and are -1 again after reading into a new item.
        if (m_regionSizes[region] > 0)
            writer->writeReal(crossTabRegionNames[region], m_regionSizes[region]);
    }
}

// Assumes that the table contains amounts: these are in the format of the user's country, right-aligned like their titles.
void VERadizoCrossTabItem::setDefaultForEditor()
{
    using Cell = VERadizoCrossTabItemCell;
    resize({220, 100});
    for (int type : {Cell::ColumnHeader, Cell::SideSummaryHeader, Cell::Data, Cell::SideSummaryData, Cell::BottomSummaryData, Cell::CrossSummaryData}) {
        cell(type).alignment = Qt::AlignRight | Qt::AlignVCenter;
        // Headers are keys and not amounts, so a year such as 2024 isn't formatted like one.
        cell(type).localized = type != Cell::ColumnHeader && type != Cell::SideSummaryHeader;
    }
}

void VERadizoCrossTabItem::paint(QPainter *painter, QStyleOptionGraphicsItem const *, QWidget *)
{
    painter->setPen(QPen(Qt::black, 1, Qt::DotLine));
    // Only a labelled placeholder: no records are read for it.
    VERadizoTablePages::paintPlaceholder(painter, this, tr("CROSS TABLE"));
}
