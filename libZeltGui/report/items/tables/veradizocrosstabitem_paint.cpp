/*
 * Reads a data source, or a pivot table of it, into memory and prints it as a cross table. Both
 * ways of printing begin with contentOf(), which collects titles, values and totals. For pages,
 * CrossTabPainter divides the records into bands and moves one rectangle over them, to the right
 * after a cell and down after a row; a step that returns false ends the table. printedRows() turns
 * the same content into rows of texts. Both put a value into the shared style of its kind of cell
 * before using that style.
 */
#include "report/definition/veradizodef.h"
#include "report/run/veradizoabstractdirector.h"
#include "report/run/veradizooutput.h"
#include "veradizocrosstabitem.h"
#include "veradizotablepages.h"
#include <QScopedValueRollback>
#include <algorithm>
#include <cmath>
#include <numeric>
#include <optional>

namespace {

// The content of a cross table. It is read completely before the first cell is printed: a source may be unable to go back,
// and the headers and footers of page breaks in between read it too.
struct CrossTabContent {
    // The title stays null in the header and the summary, because their title cells print the text
    // of their style.
    struct Row {
        QVariant title;
        QVariantList values;                            // one for each record
        bool textsAreNumbers = false;
        void add(double value)
        {
            // The largest amount met on the way goes to withoutNoise() as the scale for rounding
            // errors: 1000 and then -1000 leave a total of 0, but largest stays 1000.
            total += value;
            largest = std::max({largest, std::abs(total), static_cast<long double>(std::abs(value))});
        }
        QVariant sum() const { return ownTotal ? *ownTotal : VERadizoData::withoutNoise(total, largest); }

        std::optional<QVariant> ownTotal;               // for averages etc., which can't be added up
        long double total = 0;
        long double largest = 0;
    };

    void read(VERadizoCrossTabItem const *item);

    Row header;
    std::vector<Row> body;
    Row summary;
};

// A band of the table: the records that fit side by side on the page.
struct CrossTabBand {
    // The records from first to end - 1. Both may be equal in the last band, which then has only
    // titles and totals.
    int first = 0;
    int end = 0;
    bool isLast = false;                                // this band contains the side summary
};

// Lengths are pixels of the output.
class CrossTabPainter
{
public:
    CrossTabPainter(VERadizoCrossTabItem *item, VERadizoOutput *output, QPointF const &origin);
    void paint(CrossTabContent const &content);

private:
    using Region = VERadizoCrossTabItem::TableRegion;

    double size(Region region) const;
    double spaceToRight(double left) const;
    CrossTabBand bandFrom(int first, int records) const;
    double bandHeight(CrossTabContent const &content) const;
    bool paintBand(CrossTabContent const &content, CrossTabBand const &band);
    bool paintRow(Region region, CrossTabContent::Row const &row, CrossTabBand const &band);
    bool makeRoom(double height);
    void paintCell(Region row, Region column, QVariant const &value, bool textIsNumber = false);
    bool failToFit();

    VERadizoCrossTabItem *m_item;
    VERadizoCrossTabItemData const &m_data;
    VERadizoOutput *m_output;
    VERadizoTablePages m_pages;
    const QPointF m_corner;
    const double m_cellSpacing;
    const double m_tableSpacing;
    QRectF m_cell;                                      // the next cell
};

void CrossTabContent::read(VERadizoCrossTabItem const *item)
{
    VERadizoDataSource *source = item->dataSource();
    const QString titleColumn = item->crossTabData()->columnTitleSource;
    // Without records everything stays empty, the body included. The callers see this from
    // header.values.
    if (!source->isOpened() || !source->rewind() || !source->hasRows())
        return;
    // Maps the rows of the body to columns of the source. If column 1 of 4 is hidden, this holds
    // 0, 2, 3 and body[1] gets its values from column 2.
    std::vector<int> columns;
    for (int column = 0, count = source->columnCount(); column < count; column++) {
        if (item->isHiddenDataColumn(column))
            continue;
        columns.push_back(column);
        body.emplace_back();
        body.back().title = source->columnTitle(column);
    }
    do {
        header.values.append(titleColumn.isEmpty() ? source->rowTitle(header.values.size())
                                                   : VERadizoData::plainText(source->value(titleColumn)));
        Row record;
        for (size_t n = 0; n < body.size(); n++) {
            const QVariant value = source->value(columns[n]);
            body[n].values.append(value);
            body[n].textsAreNumbers = source->decimals(columns[n]) == VERadizoDataSource::TextIsNumber;
            // Text that isn't a number counts as 0, so it leaves the totals unchanged.
            body[n].add(value.toDouble());
            record.add(value.toDouble());
        }
        summary.values.append(record.sum());
    } while (source->next());
    for (Row const &row : body)
        summary.add(double(row.total));

    // Averages can't be added up: the groups 1, 3 and 8 have the averages 2 and 8, together 10,
    // but the average of all three values is 4. The pivot model computes such totals itself, and
    // they replace the sums made above.
    VERadizoPivotTableModel const *pivot = item->crossTabData()->pivotModel.get();
    if (!pivot || pivot->addsUp())
        return;
    std::vector<int> records(header.values.size());
    std::iota(records.begin(), records.end(), 0);
    for (size_t n = 0; n < body.size(); n++)
        body[n].ownTotal = pivot->total(records, {columns[n]});
    for (int record : records)
        summary.values[record] = pivot->total({record}, columns);
    summary.ownTotal = pivot->total(records, columns);
}

// Members are initialized in the order of their declaration, so m_data must stay before the
// spacings and m_corner before m_cell.
CrossTabPainter::CrossTabPainter(VERadizoCrossTabItem *item, VERadizoOutput *output, QPointF const &origin)
    : m_item(item), m_data(*item->crossTabData()), m_output(output), m_pages(item, output),
      m_corner(item->itemRect(output, origin).topLeft()),
      m_cellSpacing(output->scale()->mmToRealPixel(m_data.cellSpacing)),
      m_tableSpacing(output->scale()->mmToRealPixel(m_data.tableSpacing)), m_cell(m_corner, QSizeF(0, 0))
{
}

double CrossTabPainter::size(Region region) const
{
    const double own = m_item->regionSize(region);
    // The enum lists columns before rows, so one comparison tells which common size applies.
    const double common = region >= VERadizoCrossTabItem::HeaderRow ? m_data.rowHeight : m_data.colWidth;
    return m_output->scale()->mmToRealPixel(own > 0 ? own : common);
}

// Allows one pixel more: the corner is rounded to a whole pixel, so a table exactly as wide
// as the page may exceed it by less than that.
double CrossTabPainter::spaceToRight(double left) const
{
    const VERadizoPageOption *page = m_data.reportDef->option();
    return m_output->scale()->mmToPixel(page->pageWidthMM() - page->rightMarginMM()) - left + 1;
}

CrossTabBand CrossTabPainter::bandFrom(int first, int records) const
{
    // Example in pixels: with titles 30 wide, columns of 24, no spacing, the corner at 10 and the
    // right margin at 190, left goes from 40 to 184 and six records fit. If these are all, totals
    // of 24 don't fit any more; isLast stays false and the next band has the totals alone.
    CrossTabBand band {first, first};
    const double width = size(VERadizoCrossTabItem::DataColumn);
    double left = m_corner.x() + (m_data.showRowHeader ? size(VERadizoCrossTabItem::HeaderColumn) + m_cellSpacing : 0);
    for (; band.end < records && width <= spaceToRight(left); band.end++)
        left += width + m_cellSpacing;
    band.isLast = band.end == records && (!m_data.showSideSummary || size(VERadizoCrossTabItem::TotalColumn) <= spaceToRight(left));
    return band;
}

double CrossTabPainter::bandHeight(CrossTabContent const &content) const
{
    return content.body.size() * (size(VERadizoCrossTabItem::DataRow) + m_cellSpacing)
        + (m_data.showColHeader ? size(VERadizoCrossTabItem::HeaderRow) + m_cellSpacing : 0)
        + (m_data.showBottomSummary ? size(VERadizoCrossTabItem::TotalRow) + m_cellSpacing : 0);
}

void CrossTabPainter::paint(CrossTabContent const &content)
{
    CrossTabBand band;
    do {
        // Begins where the previous band ended. The loop runs at least once, so content without
        // records gets a band too.
        band = bandFrom(band.end, content.header.values.size());
        if (!paintBand(content, band))
            break;
        // paintRow() has already moved the cell below the row by the cell spacing. The table
        // spacing is added to that.
        if (!band.isLast || !m_data.showBottomSummary)
            m_cell.translate(0, m_tableSpacing);
        else
            m_cell.translate(0, -m_cellSpacing);        // the next content begins directly below the totals
    } while (!band.isLast);
    m_pages.continueBelow(m_cell.top());
    m_output->renderItem(m_item, m_cell);
}

bool CrossTabPainter::paintBand(CrossTabContent const &content, CrossTabBand const &band)
{
    // Not even one record fits, nor do the totals. The next band would begin at the same record,
    // and the loop in paint() would never end.
    if (band.end == band.first && !band.isLast)
        return failToFit();
    // Moves the band to the next page as a whole. If it is too high for that page as well,
    // makeRoom() fails at the first row that doesn't fit.
    if (!m_data.breakTable && !m_pages.fits(m_cell.top(), bandHeight(content) + m_tableSpacing))
        m_cell.moveTop(m_pages.breakPage());
    if (m_data.showColHeader && !paintRow(VERadizoCrossTabItem::HeaderRow, content.header, band))
        return false;
    for (CrossTabContent::Row const &row : content.body) {
        if (!paintRow(VERadizoCrossTabItem::DataRow, row, band))
            return false;
    }
    return !m_data.showBottomSummary || paintRow(VERadizoCrossTabItem::TotalRow, content.summary, band);
}

bool CrossTabPainter::paintRow(Region region, CrossTabContent::Row const &row, CrossTabBand const &band)
{
    // The height must be set first, as the check for room and the step to the next row use it.
    m_cell.setHeight(size(region));
    if (m_pages.isStopped() || !makeRoom(m_cell.height()))
        return false;
    // Rows that aren't drawn still take up their room and break pages, so positions don't depend
    // on drawing.
    if (m_pages.isDrawn()) {
        if (m_data.showRowHeader)
            paintCell(region, VERadizoCrossTabItem::HeaderColumn, row.title);
        for (int record = band.first; record < band.end; record++)
            paintCell(region, VERadizoCrossTabItem::DataColumn, row.values.at(record), row.textsAreNumbers);
        if (band.isLast && m_data.showSideSummary)
            paintCell(region, VERadizoCrossTabItem::TotalColumn, row.sum());
    }
    m_cell.moveTo(m_corner.x(), m_cell.bottom() + m_cellSpacing);
    return true;
}

// Breaks the page if a row doesn't fit. The table then continues at the height where it began, if a row
// fits there and the page header ends above it.
bool CrossTabPainter::makeRoom(double height)
{
    if (m_pages.fits(m_cell.top(), height))
        return true;
    if (!m_data.breakTable)
        return failToFit();
    const double bodyTop = m_pages.breakPage();
    // With the corner at 50 and the body beginning at 20, the row goes to 50. If the page header
    // reaches down to 70, it goes to 70.
    m_cell.moveTop(m_corner.y() > bodyTop && m_pages.fits(m_corner.y(), height) ? m_corner.y() : bodyTop);
    // A row that doesn't fit on the new page either ends the table instead of being printed over
    // the end of the page.
    return !m_pages.isStopped() && (m_pages.fits(m_cell.top(), height) || failToFit());
}

void CrossTabPainter::paintCell(Region row, Region column, QVariant const &value, bool textIsNumber)
{
    // Data row (4) and total column (2) give (4 - 3) * 3 + 2 = 5, which is SideSummaryData. Cells
    // of one kind share this object, so the value must be set before each paint().
    VERadizoCrossTabItemCell &style = m_item->styleOf(row, column);
    m_cell.setWidth(size(column));
    style.value = value;
    style.textIsNumber = textIsNumber;
    style.paint(m_output, m_cell, m_output->scale()->mmToRealPixel(m_data.cellPadding));
    m_cell.translate(m_cell.width() + m_cellSpacing, 0);
}

bool CrossTabPainter::failToFit()
{
    m_pages.fail(VERadizoCrossTabItem::tr("The cross table does not fit on the page."));
    return false;
}

}

static CrossTabContent contentOf(VERadizoCrossTabItem *item)
{
    VERadizoCrossTabItemData &d = *item->crossTabData();
    // Declared first and so destroyed last, when the item has its own source back.
    const VERadizoRowKeeper keeper(d.director->toKeepWhileScanning(d.dataSource));
    const QScopedValueRollback<QPointer<VERadizoDataSource>> ownSource(d.dataSource);
    if (item->createPivotTable(d.dataSource))
        d.dataSource = d.pivotDataSource.get();
    CrossTabContent content;
    // The pivot table must still exist here, since read() asks it for totals that can't be added
    // up. The content has its own values, so the table can be deleted afterwards.
    content.read(item);
    item->deletePivotTable();
    return content;
}

void VERadizoCrossTabItem::paint(VERadizoOutput *output, QPointF const &origin)
{
    VERadizoCrossTabItemData &d = *crossTabData();
    if (!d.dataSource || !d.director)
        return;
    if (!output->laysOutPages()) {
        output->renderItem(this, itemRect(output, origin));
        return;
    }
    const CrossTabContent content = contentOf(this);
    // An open source without records prints nothing. A closed one still gets the header and total
    // rows, as far as they are shown.
    if (!content.header.values.isEmpty() || !d.dataSource->isOpened())
        CrossTabPainter(this, output, origin).paint(content);
}

QVector<QVector<VERadizoCrossTabItem::PrintedCell>> VERadizoCrossTabItem::printedRows()
{
    VERadizoCrossTabItemData const &d = *crossTabData();
    const CrossTabContent content = contentOf(this);
    QVector<QVector<PrintedCell>> rows;
    if (content.header.values.isEmpty())
        return rows;
    // Each row has one value for each record and the same flags apply to all, so the rows are
    // equally long.
    const auto addRow = [&](TableRegion region, CrossTabContent::Row const &row) {
        QVector<PrintedCell> cells;
        const auto addCell = [&](TableRegion column, QVariant const &value, bool textIsNumber = false) {
            VERadizoCrossTabItemCell &style = styleOf(region, column);
            style.value = value;
            style.textIsNumber = textIsNumber;
            // The text must be taken now, because the next cell of this kind overwrites the value
            // in the shared style.
            cells.append({style.printedText(), style.alignment, value});
        };
        if (d.showRowHeader)
            addCell(HeaderColumn, row.title);
        for (QVariant const &value : row.values)
            addCell(DataColumn, value, row.textsAreNumbers);
        if (d.showSideSummary)
            addCell(TotalColumn, row.sum());
        rows.append(cells);
    };
    if (d.showColHeader)
        addRow(HeaderRow, content.header);
    for (CrossTabContent::Row const &row : content.body)
        addRow(DataRow, row);
    if (d.showBottomSummary)
        addRow(TotalRow, content.summary);
    return rows;
}
