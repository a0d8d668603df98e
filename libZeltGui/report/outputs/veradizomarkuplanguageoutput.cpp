/*
 * Collects the cells of one section at a time and turns them into rows of markup, which build up
 * in m_content while the style rules build up in m_cssItems. Between sectionStarts() and
 * sectionEnds() the items are only sorted by position, because rows, gaps and columns can't be
 * determined until all of them are there. sectionEnds() then calls the subclass's write methods in
 * document order. begin() opens a document once, and further runs continue it until
 * closeDocument() adds the footer, puts the styles in place of the marker and writes the files.
 */
#include "veradizomarkuplanguageoutput.h"
#include "report/definition/veradizodef.h"
#include "report/definition/veradizolog.h"
#include "report/definition/veradizosection.h"
#include "report/evaluation/veradizoevaluator.h"
#include "report/items/tables/veradizocrosstabitem.h"
#include "report/items/tables/veradizotableitem.h"
#include "report/items/veradizobarcodeitem.h"
#include "report/items/veradizographitem.h"
#include "report/items/veradizoimageitem.h"
#include "report/items/veradizolabelitem.h"
#include "report/items/veradizolineitem.h"
#include "report/items/veradizotextitem.h"
#include "report/run/veradizoabstractdirector.h"
#include "textorico.h"
#include <QBuffer>
#include <QDir>
#include <QTextCodec>
#include <QTextDocument>
#include <QTextDocumentWriter>

// Encodes markup. Characters that the encoding lacks become character references, not question marks.
static QByteArray encodedMarkup(QString const &markup, QString const &encoding)
{
    // An encoding that Qt doesn't know falls back to UTF-8.
    const QTextCodec *codec = QTextCodec::codecForName(encoding.toLatin1());
    if (!codec || codec->name() == "UTF-8")
        return markup.toUtf8();
    if (codec->canEncode(markup))
        return codec->fromUnicode(markup);
    QString safe;
    // Goes by code points, not QChars, so that a surrogate pair gives one reference. In ISO-8859-1
    // the euro sign, which is missing there, becomes "&#8364;". Codes below 128 pass unchanged, as
    // the markup itself consists of them.
    for (uint code : markup.toUcs4()) {
        const QString character = QString::fromUcs4(&code, 1);
        safe += code < 128 || codec->canEncode(character) ? character : QStringLiteral("&#%1;").arg(code);
    }
    return codec->fromUnicode(safe);
}

VERadizoMarkupLanguageOutput::VERadizoMarkupLanguageOutput(QObject *parent) : VERadizoOutput(parent)
{
    VERadizoOutput::setOutput(Null);
    setGeneratingMode(Markup);
}

VERadizoMarkupLanguageOutput::~VERadizoMarkupLanguageOutput()
{
    qCDebug(veradizoLog, "VERadizoMarkupLanguageOutput deleted.");
}

bool VERadizoMarkupLanguageOutput::setup()
{
    // While a document is open, a further run continues the numbering, so the count restarts only
    // with a new document.
    if (!m_open)
        m_fileCounter = 0;
    return needsFileName();
}

void VERadizoMarkupLanguageOutput::begin()
{
    // A later run of the same document must not clear the content or write a second header.
    if (std::exchange(m_open, true))
        return;
    m_content.clear();
    m_style.clear();
    m_cssItems.clear();
    m_openSectionId.reset();
    writeHeader();
}

void VERadizoMarkupLanguageOutput::end()
{
    closeSection();
    endReport();
}

void VERadizoMarkupLanguageOutput::closeSection()
{
    // There is no next section here, hence the null pointer; implementations of writeSectionEnd()
    // must not rely on it.
    if (std::exchange(m_openSectionId, std::nullopt))
        writeSectionEnd(nullptr);
}

void VERadizoMarkupLanguageOutput::sectionStarts(VERadizoSection *, VERadizoEvaluator *)
{
    m_currentItems.clear();
}

void VERadizoMarkupLanguageOutput::renderItem(VERadizoItem *item, QRectF const &rect)
{
    addCell(item, rect, true);
}

void VERadizoMarkupLanguageOutput::renderNothing(VERadizoItem *item, QRectF const &rect)
{
    addCell(item, rect, false);
}

static bool hasCell(VERadizoItem const *item)
{
    using I = VERadizoItem;
    // Items of these types get no cell, and columnsOf() ignores them too.
    static const QVector<I::ObjectType> leftOut = {I::NoItem, I::Line, I::Rectangle, I::Ellipse, I::Chart};
    return !leftOut.contains(item->objectType());
}

static int hundredths(double mm)
{
    // Converting a double outside the range of int is undefined, hence the bounds. They also leave
    // room to add two results: 2e9 still fits in an int. Fractions are cut off, so 12.345 mm gives
    // 1234.
    return int(qBound(-1e9, mm * 100, 1e9));
}

void VERadizoMarkupLanguageOutput::addCell(VERadizoItem *item, QRectF const &rect, bool prints)
{
    if (!hasCell(item))
        return;
    // With y first, the map's order is the reading order: row by row, and from left to right
    // within a row.
    const Place place(hundredths(item->itemData()->metricPos.y()), hundredths(item->itemData()->metricPos.x()));
    qCDebug(veradizoLog, "Insert item: %s x:%i y:%i", qUtf8Printable(item->text()), place.second, place.first);
    const auto there = m_currentItems.find(place);
    // If two items share a place, both get a cell only if both print. Otherwise the printing one
    // wins, whichever came first, and of two that don't print the first stays.
    if (there != m_currentItems.end() && !(prints && there->prints)) {
        if (prints)
            *there = {item, true};
        else
            return;                                     // alternative items at one place share a cell
    } else {
        m_currentItems.insert(place, {item, prints});
    }
    item->setPaintRect(rect);
}

// Returns the columns of the details' items: where each begins and ends, in hundredths of a millimetre. A
// margin before the first item is a column too.
static QMap<int, int> columnsOf(VERadizoDef const *def)
{
    QMap<int, int> columns;
    for (VERadizoSection const *detail : def->details()) {
        for (VERadizoItem const *item : detail->items) {
            if (!hasCell(item))
                continue;
            // A new entry starts with the end 0. Where items of several details begin at the same
            // x, the widest one sets the column's end.
            int &end = columns[hundredths(item->itemData()->metricPos.x())];
            end = qMax(end, hundredths(item->itemData()->metricPos.x() + item->itemData()->metricSize.width()));
        }
    }
    // Items at 10 mm (30 mm wide) and 50 mm (20 mm wide) give 1000-4000 and 5000-7000, and this
    // adds the margin 0-1000. The space between 4000 and 5000 gets no column.
    if (!columns.isEmpty() && columns.firstKey() > 0)
        columns.insert(0, columns.firstKey());
    return columns;
}

// Returns the number of an item's column: the first one that shares at least half of its own width, or half of the item's,
// with the item. For right-aligned text: the last such column. If there is none: the column in which the item begins.
static int columnOf(VERadizoItem const *item, QMap<int, int> const &columns)
{
    const int left = hundredths(item->itemData()->metricPos.x());
    const int width = hundredths(item->itemData()->metricSize.width());
    const auto *label = dynamic_cast<VERadizoLabelItem const *>(item);
    const bool atRight = label && label->labelData()->alignment.testFlag(Qt::AlignRight);
    // upperBound() finds the first column that begins to the right of the item's left edge; the
    // one before it is where the item begins. Without columns the result is 0, so that
    // sectionEnds() writes no spaces for them.
    int found = qMax(0, int(std::distance(columns.begin(), columns.upperBound(left))) - 1);
    int number = found;
    for (auto column = std::next(columns.begin(), qMin(found, columns.size())); column != columns.end(); ++column, ++number) {
        // Take the columns 0-1000 and 1000-4000 and an item from 900 to 3900. It shares 100 with
        // the first, and 200 is less than 1000, so that one is passed over. It shares 2900 with
        // the second, and 5800 is at least 3000, so this is its column.
        const int shared = qMin(column.value(), left + width) - qMax(column.key(), left);
        if (shared * 2 < qMin(column.value() - column.key(), width))
            continue;
        found = number;
        // A right-aligned text goes on to the last column that it covers well enough, where its
        // end is shown.
        if (!atRight)
            break;
    }
    return found;
}

void VERadizoMarkupLanguageOutput::openSection(VERadizoSection *section)
{
    const QString id = fixedID(section->id);
    // Successive prints of one section share the open section, and only the row counter grows. The
    // comparison is false while no section is open.
    if (m_openSectionId == id) {
        m_rowCounter++;
    } else {
        if (m_openSectionId)
            writeSectionEnd(section);
        writeSectionStart(section);
        m_rowCounter = 0;
    }
    m_openSectionId = id;
}

// Items that aren't printed get an empty cell, so that the others stay in their columns.
void VERadizoMarkupLanguageOutput::sectionEnds(VERadizoSection *section, VERadizoEvaluator *evaluator)
{
    const auto prints = [](Cell const &cell) { return cell.prints; };
    // Returns before openSection(), so a blank section neither closes the open one nor counts as a
    // row.
    if (section->hideIfBlank && std::none_of(m_currentItems.cbegin(), m_currentItems.cend(), prints))
        return;
    openSection(section);
    writeRowStart(section);
    const QMap<int, int> columns = isForSpreadsheet() ? columnsOf(evaluator->reportDef()) : QMap<int, int>();
    int column = 0;                                     // the row's next column, in a spreadsheet
    // Gaps between cells are kept only if the section has one row: all rows share their
    // columns, so a gap in one would widen the others.
    const bool isOneRow = !m_currentItems.isEmpty() && m_currentItems.firstKey().first == m_currentItems.lastKey().first;
    int row = -1;
    int rowY = 0;
    for (auto cell = m_currentItems.cbegin(); cell != m_currentItems.cend(); ++cell) {
        const auto [y, x] = cell.key();
        // The cells come sorted by y, so a greater y starts a new row. Even a difference of a
        // hundredth of a millimetre is enough. The first row was already started above, and so a
        // section without items still gets one empty row.
        if (row < 0 || y > rowY) {
            if (++row > 0) {
                writeRowEnd(section);
                writeRowStart(section);
            }
            rowY = y;
            column = 0;
            // Without columns, a row's indent is a single space, in whole millimetres: an x of
            // 1250 counts as 12 mm.
            if (x > 0 && columns.isEmpty())
                writeSpace(section, row, scale()->mmToPixel(x / 100));
        }
        // Fills the columns that the row skips, so that the cell lands in its own. Only column 0
        // gets an explicit width, which is its end, as it begins at the left edge. If an earlier
        // cell has already taken the column, the loop doesn't run and the cell goes into the next
        // free one. It doesn't run with an empty map either, where first() would be invalid.
        for (const int own = columnOf(cell->item, columns); column < own; column++)
            writeSpace(section, row, column ? 0 : scale()->mmToPixel(columns.first() / 100));
        column++;
        const int end = x + hundredths(cell->item->itemData()->metricSize.width());
        const auto next = std::next(cell);
        // Must be set before the cell is written, as subclasses read it through gapAfterCell(). A
        // cell that ends at 3000 before one at 3500 has a gap of 5 mm; overlapping cells have
        // none.
        m_gapAfterCell = isOneRow && next != m_currentItems.cend() ? scale()->mmToPixel(qMax(0, next.key().second - end) / 100.0) : 0;
        if (cell->prints)
            writeItem(cell->item);
        else
            writeEmptyCell(cell->item);
    }
    writeRowEnd(section);
}

void VERadizoMarkupLanguageOutput::writeEmptyCell(VERadizoItem *item)
{
    QTextStream style;
    cellStarts(item, style);
    writeStyleOnly(item, style);
    cellEnds(item);
}

void VERadizoMarkupLanguageOutput::writeItem(VERadizoItem *item)
{
    QTextStream style;
    cellStarts(item, style);
    // The static casts rely on objectType() matching the item's class. Labels and fields share one
    // class, so they share a branch.
    switch (item->objectType()) {
    case VERadizoItem::Label:
    case VERadizoItem::Field:
        writeLabel(static_cast<VERadizoLabelItem *>(item), style);
        break;
    case VERadizoItem::Text:
        writeText(static_cast<VERadizoTextItem *>(item));
        break;
    case VERadizoItem::Line:
        writeLine(static_cast<VERadizoLineItem *>(item));
        break;
    case VERadizoItem::Rectangle:
        writeRectangle(static_cast<VERadizoRectItem *>(item));
        break;
    case VERadizoItem::Image:
        writeImage(static_cast<VERadizoImageItem *>(item));
        break;
    case VERadizoItem::Barcode:
        writeBarcode(static_cast<VERadizoBarcodeItem *>(item));
        break;
    case VERadizoItem::Table:
        writeTable(static_cast<VERadizoTableItem *>(item));
        break;
    case VERadizoItem::CrossTab:
        writeCrossTab(static_cast<VERadizoCrossTabItem *>(item));
        break;
    case VERadizoItem::Graph:
        writeGraph(static_cast<VERadizoGraphItem *>(item));
        break;
    default:
        break;
    }
    cellEnds(item);
}

void VERadizoMarkupLanguageOutput::initStyleStream(QTextStream &stream, QString const &selector)
{
    // operator[] creates the entry, so the next cell with this selector finds it and its stream
    // stays without a string. What is written to such a stream is dropped, and the rule isn't
    // doubled.
    if (!m_cssItems.contains(selector))
        stream.setString(&m_cssItems[selector]);
}

QString VERadizoMarkupLanguageOutput::fixedID(QString const &id) const
{
    return QString(id).replace(QLatin1Char(' '), QLatin1Char('_'));
}

QString VERadizoMarkupLanguageOutput::penStyleName(int style) const
{
    static char const *const names[] = {"", "solid", "dashed", "dotted", "dotted", "dotted", "double"};
    // The cast makes a negative number huge, so that one comparison catches both ends of the
    // range.
    return QLatin1String(size_t(style) < std::size(names) ? names[style] : "");
}

// In definitions that were written by hand items may have no id. Their place in the section then
// identifies them, so that they don't share a style.
QString VERadizoMarkupLanguageOutput::itemName(VERadizoItem *item) const
{
    VERadizoItemData const &data = *item->itemData();
    // The id "0" counts as none. The third item of the section "detail" is then named "detail2".
    if (data.id() != QLatin1String("0"))
        return fixedID(data.id());
    return fixedID(data.section->id) + QString::number(data.section->items.indexOf(item));
}

// With a conditional format each data row has a rule of its own.
QString VERadizoMarkupLanguageOutput::itemClassId(VERadizoItem *item) const
{
    VERadizoItemData const &data = *item->itemData();
    const QString id = QStringLiteral("%1_item_%2").arg(fixedID(data.section->id), itemName(item));
    const auto *label = dynamic_cast<VERadizoLabelItem *>(item);
    // Data rows can differ in look under a conditional format, and a shared selector would keep
    // the first row's rule for all of them.
    if (!label || label->labelData()->formatCode.isEmpty() || !data.director)
        return id;
    return id + QLatin1String("_row") + QString::number(data.director->currentRow());
}

QString VERadizoMarkupLanguageOutput::sibling(char const *suffix) const
{
    const QFileInfo document(fileName());
    return document.absolutePath() + QLatin1Char('/') + document.completeBaseName() + QLatin1String(suffix);
}

void VERadizoMarkupLanguageOutput::addSideFile(QString const &fileName, QByteArray const &content)
{
    m_sideFiles.insert(fileName, content);
}

// Returns the text that replaces the marker: the styles, or a reference to their file, which it writes.
QString VERadizoMarkupLanguageOutput::placeStyleSheet()
{
    // The rules come out sorted by selector, not in the order in which they were added.
    for (auto rule = m_cssItems.cbegin(); rule != m_cssItems.cend(); ++rule)
        m_styleStream << rule.key() << '{' << rule.value() << '}' << crlf();
    if (m_styleSheetFile.isEmpty())
        return m_style;
    const QString path = m_styleSheetFile == QLatin1String("@") ? sibling(".css") : m_styleSheetFile;
    // A relative path is resolved against the document's folder for writing, but the reference
    // keeps it relative. For "/out/r.html" the path "css/a.css" is written to "/out/css/a.css" and
    // referred to as "css/a.css".
    writeFile(QFileInfo(fileName()).dir().filePath(path), m_style.toUtf8());
    return styleSheetReference(QDir::isAbsolutePath(path) ? QLatin1String("file:///") + path : path);
}

// Writes the document last: if one of its other files can't be written, the old document is kept.
void VERadizoMarkupLanguageOutput::closeDocument(bool keep)
{
    // Emptied even if the document is dropped, so that its files don't get into the next one.
    const QMap<QString, QByteArray> sideFiles = std::exchange(m_sideFiles, {});
    if (!std::exchange(m_open, false) || !keep)
        return;
    writeFooter();
    const QString styleSheet = placeStyleSheet();
    // The styles can only be inserted now, because each cell may have added a rule. Without a
    // marker the content stays unchanged.
    if (const int marker = m_content.indexOf(styleSheetMarker()); marker >= 0)
        m_content.replace(marker, styleSheetMarker().size(), styleSheet);
    // Stops at the first failure, including one of the style sheet.
    for (auto file = sideFiles.begin(); file != sideFiles.end() && errorMsg().isEmpty(); ++file) {
        QFileInfo(file.key()).dir().mkpath(QStringLiteral("."));
        writeFile(file.key(), file.value());
    }
    if (errorMsg().isEmpty())
        writeFile(fileName(), encodedMarkup(m_content, option()->encoding()));
}

void VERadizoMarkupLanguageOutput::writeDocumentFormats()
{
    VCDocumentoRico document;
    // m_content survives closeDocument() and is cleared only when begin() opens the next document,
    // so this works after a run.
    document.setHtml(m_content);
    for (auto [format, suffix] : {std::pair("odf", ".odt"), std::pair("plaintext", ".txt")}) {
        QBuffer bytes;                                  // the writer closes its device
        if (QTextDocumentWriter(&bytes, format).write(&document))
            writeFile(sibling(suffix), bytes.data());
    }
}
