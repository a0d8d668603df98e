/*
 * Writes a report as an HTML page through two outputs: markup goes to contentStream(), while CSS
 * rules are collected by class name apart from it. Between header and footer, sections enclose
 * rows and rows enclose cells. For a cell, cellStarts() begins the rule and the tag, a writer such
 * as writeLabel() adds to them, and cellEnds() closes the tag. The strategy decides whether a
 * section or a row has its own table, so start and end methods test it alike. If the file is meant
 * for a spreadsheet, cells also get marks that tell numbers from text.
 */
#include "veradizohtmloutput.h"
#include "report/definition/veradizolog.h"
#include "report/definition/veradizosection.h"
#include "report/items/tables/veradizocrosstabitem.h"
#include "report/items/tables/veradizotableitem.h"
#include "report/items/veradizobarcodeitem.h"
#include "report/items/veradizographitem.h"
#include "report/items/veradizoimageitem.h"
#include "report/items/veradizolabelitem.h"
#include "report/items/veradizotextitem.h"
#include <QBuffer>
#include <QPainter>
#include <QRegularExpression>
#include <QSvgRenderer>
#include <QTextDocumentFragment>
#include <cmath>

VERadizoHtmlOutput::VERadizoHtmlOutput(QObject *parent) : VERadizoMarkupLanguageOutput(parent)
{
    VERadizoOutput::setOutput(Html);
}

VERadizoHtmlOutput::~VERadizoHtmlOutput()
{
    qCDebug(veradizoLog, "VERadizoHtmlOutput deleted.");
}

// Inserts both parts in one arg() call, so a percent sign in the class name stays as it is.
// Nothing is escaped here; writeTable() and writeCrossTab() therefore escape the item's id first.
QString VERadizoHtmlOutput::classTag(char const *tag, QString const &className)
{
    return QStringLiteral("<%1 class=\"%2\">").arg(QLatin1String(tag), className);
}

void VERadizoHtmlOutput::writeHeader()
{
    // Items add their rules while the body is written, after the head, so the head gets only a
    // marker. Without a style sheet file it stands between style tags, as a place for the rules
    // themselves; with a file it stands alone, where a link element can go.
    const bool inlineStyle = styleSheetFile().isEmpty();
    contentStream() << "<!DOCTYPE html PUBLIC \"-//W3C//DTD XHTML 1.0 Transitional//EN\" "
                       "\"http://www.w3.org/TR/xhtml1/DTD/xhtml1-transitional.dtd\">\n"
                    << "<html>\n<head>\n<meta charset=\"" << option()->encoding() << "\">\n"
                    << "<title>" << option()->reportName().toHtmlEscaped() << "</title>\n"
                    << option()->htmlHead() << (inlineStyle ? "<style type=\"text/css\">\n" : "") << styleSheetMarker() << '\n'
                    << (inlineStyle ? "</style>\n" : "") << "</head>\n<body>\n";
    writeBodyStyle();
}

void VERadizoHtmlOutput::writeBodyStyle()
{
    // If the user's body style contains this word, the page's width, font and margins are written
    // first and the user's declarations after them, so in CSS the user's win. The position of the
    // word does not matter. Without it the user's style stands alone: color:red gives just
    // body{color:red}.
    const QLatin1String defaults("{DEFAULT}");
    VERadizoPageOption const &page = *option();
    const auto pixels = [this](double mm) { return QString::number(scale()->mmToPixel(mm)) + QLatin1String("px;"); };
    const QString width = pixels(page.purePageSize().width());
    styleStream() << "body{";
    if (page.htmlBodyStyle().contains(defaults, Qt::CaseInsensitive)) {
        styleStream() << "width:" << width << "font-family:" << page.defaultFont().family() << ";font-size:"
                      << page.defaultFont().pointSize() << "pt;margin-left:" << pixels(page.leftMarginMM()) << "margin-right:"
                      << pixels(page.rightMarginMM()) << "margin-top:" << pixels(page.topMarginMM()) << "margin-bottom:"
                      << pixels(page.bottomMarginMM());
    }
    // The spacing of 3 pixels is part of betweenCells in cellStarts(), so change both together.
    styleStream() << page.htmlBodyStyle().remove(defaults, Qt::CaseInsensitive) << "}\n"
                  << "table.vrz{width:" << width << "border-spacing:3px;}\n";
}

void VERadizoHtmlOutput::writeFooter()
{
    contentStream() << "</body>\n</html>";
}

QString VERadizoHtmlOutput::styleSheetReference(QString const &path) const
{
    return QStringLiteral("<link rel=\"stylesheet\" type=\"text/css\" href=\"%1\">").arg(path.toHtmlEscaped());
}

QString VERadizoHtmlOutput::sectionTable(VERadizoSection const *section) const
{
    // The class vrz brings the width and spacing from writeBodyStyle(); the second class, such as
    // section_detail, addresses the tables of one section.
    return classTag("table", QLatin1String("vrz section_") + fixedID(section->id)) + crlf();
}

void VERadizoHtmlOutput::writeSectionStart(VERadizoSection *section)
{
    const QString id = fixedID(section->id);
    contentStream() << "<!-- SECTION: " << id << " -->\n" << classTag("div", id) << '\n';
    if (strategy() == OneTablePerSection)
        contentStream() << sectionTable(section);
    // The selector is the bare id, which is the class of the div, so these options style the whole
    // section and not its table alone.
    if (!section->htmlOpt.isEmpty())
        addCSSItem(QLatin1Char('.') + id, section->htmlOpt);
}

void VERadizoHtmlOutput::writeSectionEnd(VERadizoSection *)
{
    contentStream() << (strategy() == OneTablePerSection ? "</table>\n" : "") << "</div>\n";
}

void VERadizoHtmlOutput::writeRowStart(VERadizoSection *section)
{
    if (strategy() == OneTablePerRow)
        contentStream() << sectionTable(section);
    // The names count rows from one: a rowCounter() of 0 gives odd and 1 gives even.
    contentStream() << classTag("tr", QStringLiteral("r_%1_%2").arg(fixedID(section->id), rowCounter() % 2 == 0 ? "odd" : "even"));
}

// Adds a last cell for the rest of the width. Browsers would otherwise distribute that among all cells, and a
// total would no longer be below its column.
void VERadizoHtmlOutput::writeRowEnd(VERadizoSection *)
{
    // In a spreadsheet the extra cell would only add a column, so it is left out there.
    contentStream() << (isForSpreadsheet() ? "" : "<td></td>") << (strategy() == OneTablePerRow ? "</tr></table>\n" : "</tr>\n");
}

void VERadizoHtmlOutput::writeSpace(VERadizoSection *section, int row, int pixels)
{
    // A zero gap needs no rule but still a cell, so that the following cells stay in their
    // columns.
    if (pixels == 0) {
        contentStream() << "<td></td>";
        return;
    }
    const QString className = QStringLiteral("%1_spc_row%2").arg(fixedID(section->id), QString::number(row));
    QTextStream style;
    initStyleStream(style, QLatin1String("td.") + className);
    // string() is null if initStyleStream() gave the stream no target. There is then no rule to
    // write, and output would go nowhere. The same test guards the other rules.
    if (style.string())
        style << "width:" << pixels << "px;";
    contentStream() << classTag("td", className) << "&nbsp;</td>";
}

// The class name of a conditional format contains the row number, which starts again in each report of a run. If the class
// exists with another style, from another record, returns a different name.
QString VERadizoHtmlOutput::cellClass(VERadizoItem *item)
{
    const QString className = itemClassId(item);
    const auto *label = dynamic_cast<VERadizoLabelItem *>(item);
    // Labels without a conditional format keep their class without a comparison. A text in taken
    // also means that label is not null, which the lines below rely on.
    const QString taken = label && !label->labelData()->formatCode.isEmpty() ? cssItem(QLatin1String("td.") + className) : QString();
    if (taken.isEmpty())
        return className;
    QString look;
    QTextStream stream(&look);
    writeLabelStyle(label, stream);
    // The rule begins with the item's options and width, and the label's look comes last, so only
    // the end is compared. Anything written to the rule after writeLabelStyle() would break this.
    // The suffix is a hash of the look, so records with the same look share a class.
    return taken.endsWith(look) ? className : className + QLatin1Char('_') + QString::number(qHash(look), 16);
}

void VERadizoHtmlOutput::cellStarts(VERadizoItem *item, QTextStream &style)
{
    const QString className = cellClass(item);
    // The stream belongs to the caller, so that writeLabel() or writeStyleOnly() can add the
    // label's look to the same rule.
    initStyleStream(style, QLatin1String("td.") + className);
    if (style.string()) {
        QString const &options = item->itemData()->htmlOptions;
        // Ends the options with a semicolon if they lack one; otherwise color:red and the width
        // after it would merge into one invalid declaration.
        style << options << (options.isEmpty() || options.endsWith(QLatin1Char(';')) ? "" : ";");
        const bool isPicture = item->objectType() == VERadizoItem::Image;            // a picture may be narrower than its item
        style << "width:" << (isPicture ? scale()->mmToPixel(item->itemData()->metricSize.width()) : item->paintRect().width()) << "px;";
        constexpr int betweenCells = 4;                 // the table's spacing, and a cell's own padding
        // A gap of 10 pixels gives a padding of 6. Up to 4 pixels nothing is added.
        if (gapAfterCell() > betweenCells)
            style << "padding-right:" << gapAfterCell() - betweenCells << "px;";
    }
    // chopped(1) takes off the closing bracket, so that the marks become attributes of the same
    // tag.
    contentStream() << classTag("td", className).chopped(1) << cellMarks(item) << '>';
}

bool VERadizoHtmlOutput::isForSpreadsheet() const
{
    // Prices.XLS counts as a spreadsheet, Prices.xlsx does not.
    return fileName().endsWith(QLatin1String(".xls"), Qt::CaseInsensitive);
}

bool VERadizoHtmlOutput::needsTextFormat(QString const &text)
{
    // Plain numbers of up to 15 digits before the decimal sign may be read as numbers. Other texts
    // that contain a digit or begin like a formula must be protected: 12.5 and Total need no text
    // format, but 007, 3-4 and =A1 do, as a spreadsheet could drop the zeros, see a date or
    // calculate.
    static const QRegularExpression number(QStringLiteral(R"(^\s*-?(0|[1-9]\d{0,14})([.,]\d*)?\s*$)"));
    static const QRegularExpression figuresOrFormula(QStringLiteral(R"(^\s*[=+\-@]|\d)"));
    return text.contains(figuresOrFormula) && !text.contains(number);
}

bool VERadizoHtmlOutput::needsTextFormat(VERadizoItem const *item)
{
    // Tests the text without its tags, since digits in the markup, such as a font size, would
    // otherwise count.
    if (item->objectType() == VERadizoItem::Text)
        return needsTextFormat(QTextDocumentFragment::fromHtml(richTextMarkup(static_cast<VERadizoTextItem const *>(item))).toPlainText());
    if (item->objectType() == VERadizoItem::Field) {
        const QVariant value = item->itemData()->value();
        const QString text = static_cast<VERadizoLabelItem const *>(item)->printableText();
        // A text field stays text even if its string looks like a number, such as 12. The
        // exception is a value stored as a number whose printed text numberMark() accepts.
        return item->itemData()->dataType() == VERadizoData::Text && (!isNumber(value) || numberMark(text, value).isEmpty());
    }
    return item->objectType() == VERadizoItem::Label && needsTextFormat(static_cast<VERadizoLabelItem const *>(item)->printableText());
}

bool VERadizoHtmlOutput::isNumber(QVariant const &value)
{
    // Asks for the stored type and not for convertibility, because QVariant would also convert the
    // string 0012 to a number.
    const int type = value.userType();
    return type == QMetaType::Double || type == QMetaType::Float || type == QMetaType::Int || type == QMetaType::UInt || type == QMetaType::LongLong
        || type == QMetaType::ULongLong;
}

// The text shows the number rounded, in the local or in the C format: uses the format whose result is close
// to the value. Returns an empty text if a spreadsheet would store another number: for codes that begin with
// 0 or have more than 15 digits, and for 1e-07.
QString VERadizoHtmlOutput::numberMark(QString const &text, QVariant const &value)
{
    constexpr double tooLong = 1e15;
    static const QRegularExpression changes(QStringLiteral("^\\s*0\\d|e"), QRegularExpression::CaseInsensitiveOption);
    bool isNumber = false;
    const double whole = value.toDouble(&isNumber);
    // The same text can mean two numbers. With a German locale 1.234 is read as 1234 first; if the
    // value is 1.234, that is too far away, and the C format then gives the right reading.
    for (QLocale const &locale : {QLocale(), QLocale::c()}) {
        bool isRead = false;
        const double shown = locale.toDouble(text.trimmed(), &isRead);
        // The printed decimals set the tolerance: 1234.5678 shown as 1234.57 has two, so a
        // difference of up to 0.0051 passes. The factor is slightly above one half, so that a
        // value rounded from exactly the middle, such as 2.5 to 3, is still accepted.
        const int decimals = text.trimmed().section(locale.decimalPoint(), 1).size();
        if (!isNumber || !isRead || text.contains(changes) || qAbs(whole) >= tooLong || qAbs(shown - whole) > 0.51 * std::pow(10.0, -decimals))
            continue;
        const QString format = QLatin1String("#,##0") + (decimals ? QLatin1Char('.') + QString(decimals, QLatin1Char('0')) : QString());
        // The number stored is the one shown, not the unrounded value. If the text has no group
        // separator, mid(4) cuts the grouping off the format, and #,##0.00 becomes 0.00.
        return QStringLiteral(" x:num=\"%1\" sdval=\"%1\" sdnum=\"1033;0;%2\"")
            .arg(QString::number(shown, 'f', decimals), text.contains(locale.groupSeparator()) ? format : format.mid(4));
    }
    return {};
}

QString VERadizoHtmlOutput::cellMarks(QString const &text, QVariant const &value, bool isText) const
{
    // Tries the number first. A value that gets no number mark falls back to the test of its text,
    // so 1e-07 is marked as text. For a browser both results are empty.
    const QString number = isForSpreadsheet() && !isText ? numberMark(text, value) : QString();
    const bool marksText = isForSpreadsheet() && number.isEmpty() && (isText || needsTextFormat(text));
    return marksText ? QLatin1String(" style=\"vnd.ms-excel.numberformat:@\"") + QLatin1String(textMark) : number;
}

QString VERadizoHtmlOutput::cellMarks(VERadizoItem const *item)
{
    const auto *label = dynamic_cast<VERadizoLabelItem const *>(item);
    // The text itself is not needed here: isText alone decides, and it is false for a browser,
    // which gives no marks.
    if (!label || !isForSpreadsheet() || needsTextFormat(item))
        return cellMarks(QString(), {}, isForSpreadsheet() && needsTextFormat(item));
    // A label that is not a field has no value to compare, so it passes an empty QVariant and
    // cannot get a number mark.
    return cellMarks(label->printableText(), label->objectType() == VERadizoItem::Field ? item->itemData()->value() : QVariant());
}

QString VERadizoHtmlOutput::alignmentName(Qt::Alignment alignment)
{
    // The first flag found wins. Without a horizontal flag, as with AlignVCenter alone, the result
    // is empty.
    for (auto [flag, name] : {std::pair(Qt::AlignLeft, "left"), {Qt::AlignHCenter, "center"}, {Qt::AlignRight, "right"},
                              {Qt::AlignJustify, "justify"}}) {
        if (alignment.testFlag(flag))
            return QLatin1String(name);
    }
    return {};
}

void VERadizoHtmlOutput::cellEnds(VERadizoItem *)
{
    contentStream() << "</td>";
}

QString VERadizoHtmlOutput::labelMarkup(VERadizoLabelItem const *label) const
{
    const QString text = label->printableText().trimmed();
    // Only a field's text is escaped and gets line breaks. Other labels go out as they are, so
    // markup in them takes effect.
    if (label->objectType() != VERadizoItem::Field)
        return text;
    const QLatin1String lineBreak(isForSpreadsheet() ? "\n" : "<br>");     // in a spreadsheet <br> would begin another row
    // Escapes before it inserts the line breaks, which would otherwise appear as visible text.
    return text.toHtmlEscaped().replace(QLatin1Char('\n'), lineBreak);
}

void VERadizoHtmlOutput::writeLabel(VERadizoLabelItem *label, QTextStream &style)
{
    if (style.string())
        writeLabelStyle(label, style);
    contentStream() << labelMarkup(label);
}

// Must give the same text for the same label data, because cellClass() compares the result with an
// existing rule.
void VERadizoHtmlOutput::writeLabelStyle(VERadizoLabelItem const *label, QTextStream &style)
{
    VERadizoLabelData const &d = *label->labelData();
    const auto is = [&d](Qt::AlignmentFlag flag) { return d.alignment.testFlag(flag); };
    const auto declare = [&style](bool condition, QString const &declaration) { style << (condition ? declaration + ';' : QString()); };
    if (!is(Qt::AlignLeft) && (is(Qt::AlignHCenter) || is(Qt::AlignRight) || is(Qt::AlignJustify)))
        style << "text-align:" << (is(Qt::AlignHCenter) ? "center;" : is(Qt::AlignRight) ? "right;" : "justify;");
    // Written even for the default, because browsers centre the content of table cells vertically
    // while an item without a flag begins at the top.
    style << "vertical-align:" << (is(Qt::AlignTop) ? "top;" : is(Qt::AlignVCenter) ? "middle;" : is(Qt::AlignBottom) ? "bottom;" : "top;");
    declare(d.forecolor != Qt::black, "color:" + d.forecolor.name());
    declare(d.bgMode == Qt::OpaqueMode, "background-color:" + d.backcolor.name());
    // Font family and size are written only where they differ from the default font, which
    // writeBodyStyle() can set for the whole page.
    declare(d.font.family() != option()->defaultFont().family(), "font-family:" + d.font.family());
    writeFontSize(d.font, style);
    declare(isBold(d.font), "font-weight:bold");
    declare(d.font.style() != QFont::StyleNormal, "font-style:italic");
    declare(d.font.underline(), "text-decoration:underline");
    declare(d.font.letterSpacing() != 0, "letter-spacing:" + QString::number(d.font.letterSpacing()) + "px");
    declare(d.font.strikeOut(), "text-decoration:line-through");
    declare(d.font.capitalization() == QFont::SmallCaps, "font-variant:small-caps");
}

void VERadizoHtmlOutput::writeFontSize(QFont const &font, QTextStream &style)
{
    if (font.pointSize() != option()->defaultFont().pointSize())
        style << "font-size:" << font.pointSize() << "pt;";
}

void VERadizoHtmlOutput::writeText(VERadizoTextItem *item)
{
    VERadizoTextData const &d = *item->textData();
    const QString className = QStringLiteral("text%1").arg(itemName(item));
    // The div inside the cell has its own rule and therefore its own stream; the rule of the cell
    // is not touched.
    QTextStream style;
    initStyleStream(style, QLatin1String("div.") + className);
    if (style.string()) {
        style << "width:" << item->paintRect().width() << "px;";
        if (d.forecolor != Qt::black)
            style << "color:" << d.forecolor.name() << ';';
        if (!d.useFont && d.font.family() != option()->defaultFont().family())
            style << "font-family:" << d.font.family() << ';';
        writeFontSize(d.font, style);
    }
    contentStream() << classTag("div", className) << '\n' << richTextMarkup(item) << "\n</div>\n";
}

QString VERadizoHtmlOutput::richTextMarkup(VERadizoTextItem const *item)
{
    QString html = item->htmlContent();
    // Plain text becomes HTML here and has no document frame, so it does not need cleanHtml().
    if (item->textData()->plain)
        return VERadizoTextItem::convertPlainTextToHtml(html);
    cleanHtml(html);
    return html;
}

void VERadizoHtmlOutput::cleanHtml(QString &html)
{
    // The text is placed inside a page that already has this frame. Only the start of the body tag
    // is replaced, so its attributes, such as a style with the font, live on in the div. The
    // closing tag has to change with it.
    static const std::pair<char const *, char const *> replacements[] = {
        {"<!DOCTYPE HTML PUBLIC \"-//W3C//DTD HTML 4.0//EN\" \"http://www.w3.org/TR/REC-html40/strict.dtd\">", ""},
        {"<html>", ""}, {"</html>", ""}, {"<head>", ""}, {"</head>", ""}, {"<body", "<div"}, {"</body>", "</div>"},
    };
    for (auto [frame, inner] : replacements)
        html.replace(QLatin1String(frame), QLatin1String(inner), Qt::CaseInsensitive);
}

void VERadizoHtmlOutput::writeImage(VERadizoImageItem *item)
{
    const QSize size = item->paintRect().size().toSize();
    QPixmap picture = item->imageData()->pixmap;
    // A vector drawing is rendered at the size it has in the report, which keeps it sharp. Without
    // a drawing, or with an empty size, the stored pixmap is used.
    if (QSvgRenderer *drawing = item->drawing(); drawing && !size.isEmpty()) {
        picture = QPixmap(size);
        // A new QPixmap has undefined content, so it must be filled before painting. The painter
        // ends with this block, before the picture is saved.
        picture.fill(Qt::transparent);
        QPainter painter(&picture);
        drawing->render(&painter);
    }
    contentStream() << QString::fromUtf8(imageToHtml(picture, size, m_imageMode));
}

void VERadizoHtmlOutput::writeBarcode(VERadizoBarcodeItem *item)
{
    // The barcode is already drawn in its final size, so an invalid QSize() leaves out the width
    // and height attributes. writeGraph() does the same.
    contentStream() << QString::fromUtf8(imageToHtml(item->toPixmap(item->paintRect().size().toSize()), QSize(), m_imageMode));
}

void VERadizoHtmlOutput::writeTable(VERadizoTableItem *item)
{
    contentStream() << '\n' << classTag("table", item->itemData()->id().toHtmlEscaped()) << '\n';
    // Row -1 stands for the header in writeTableRow().
    if (item->isHorizontalHeaderVisible())
        writeTableRow(item, -1);
    for (int row = 0; row < item->rowCount(); row++) {
        if (!item->tableData()->hiddenRows.contains(row))
            writeTableRow(item, row);
    }
    contentStream() << "</table> <!-- END TABLE ITEM -->\n";
}

void VERadizoHtmlOutput::writeCrossTab(VERadizoCrossTabItem *item)
{
    contentStream() << '\n' << classTag("table", item->itemData()->id().toHtmlEscaped()) << '\n';
    for (QVector<VERadizoCrossTabItem::PrintedCell> const &row : item->printedRows()) {
        contentStream() << "<tr>";
        for (VERadizoCrossTabItem::PrintedCell const &cell : row) {
            // The alignment is an attribute of the cell, so no rule is collected for cross table
            // cells.
            contentStream() << "<td align=\"" << alignmentName(cell.alignment) << '"' << cellMarks(cell.text, cell.value) << '>'
                            << cell.text.toHtmlEscaped() << "</td>";
        }
        contentStream() << "</tr>\n";
    }
    contentStream() << "</table>\n";
}

void VERadizoHtmlOutput::writeGraph(VERadizoGraphItem *item)
{
    contentStream() << QString::fromUtf8(imageToHtml(item->toPixmap(this, item->paintRect().size().toSize()), QSize(), m_imageMode));
}

void VERadizoHtmlOutput::writeStyleOnly(VERadizoItem *item, QTextStream &style)
{
    // Adds the look of a label to the rule without writing its text; other items have nothing to
    // add.
    if (const auto *label = dynamic_cast<VERadizoLabelItem const *>(item); label && style.string())
        writeLabelStyle(label, style);
}

void VERadizoHtmlOutput::writeTableRow(VERadizoTableItem const *item, int row)
{
    char const *const tag = row < 0 ? "th" : "td";
    contentStream() << "<tr>\n";
    for (int column = 0; column < item->columnCount(); column++) {
        // Skipped for the header and for data rows alike, so that headings stay above their
        // columns.
        if (item->tableData()->hiddenColumns.contains(column))
            continue;
        const QVariant value = row < 0 ? item->model()->headerData(column, Qt::Horizontal) : item->model()->index(row, column).data();
        contentStream() << '<' << tag << cellMarks(value.toString(), value) << '>' << value.toString().toHtmlEscaped() << "</" << tag << '>';
    }
    contentStream() << "\n</tr>\n";
}

QByteArray VERadizoHtmlOutput::imageToHtml(QPixmap const &picture, QSize const &size, ImageMode mode)
{
    if (picture.isNull())
        return {};                                      // a browser would show a broken picture
    QBuffer png;
    picture.save(&png, "PNG");
    QByteArray element = "<img ";
    if (size.isValid())
        element += "width=\"" + QByteArray::number(size.width()) + "\" height=\"" + QByteArray::number(size.height()) + "\" ";
    if (mode == Base64Images)
        return element + "src=\"data:image/png;base64," + png.data().toBase64() + "\"/>";
    // The counter rises first and is padded to four digits: from 0, the file report.html gets
    // report.html_files/image0001.png. The same path goes to addSideFile() and into the element,
    // so the page refers to the file under its stored name.
    const QString path = fileName() + QStringLiteral("_files/image%1.png").arg(++fileCounter(), 4, 10, QLatin1Char('0'));
    addSideFile(path, png.data());
    return element + "src=\"" + path.toHtmlEscaped().toUtf8() + "\"/>";
}
