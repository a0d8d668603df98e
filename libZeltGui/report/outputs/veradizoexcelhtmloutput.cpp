/*
 * Writes the report as one HTML worksheet with the formats on the cells themselves, because
 * writeHeader() leaves no place for collected styles. For an item, cellStarts() opens the cell and
 * decides whether it holds a number, a text that must stay text, or neither; writeLabel() or
 * writeText() then fills it and cellEnds() closes it. isNumberCell() is the shared test that keeps
 * attributes, style and content of a cell in agreement. Row ends, the footer and pictures come
 * from the base class.
 */
#include "veradizoexcelhtmloutput.h"
#include "report/definition/veradizolog.h"
#include "report/definition/veradizosection.h"
#include "report/items/veradizofielditem.h"
#include "report/items/veradizotextitem.h"

static const QLatin1String textFormat("vnd.ms-excel.numberformat:@");

// True for a field of numeric type whose value converts to a number and that prints something. A
// field with an empty printed text is left out, since writeLabel() would otherwise put a figure
// where the report shows nothing. The test for Field also makes the casts to VERadizoFieldItem in
// valueMark() and cellStyle() valid.
static bool isNumberCell(VERadizoLabelItem const *label)
{
    bool isNumber = false;
    label->itemData()->value().toDouble(&isNumber);
    return isNumber && !label->printableText().isEmpty() && label->objectType() == VERadizoItem::Field && label->itemData()->dataType() == VERadizoData::Numeric;
}

// Fifteen significant digits hide the binary remainder of a double: 0.1 + 0.2 gives 0.3, not
// 0.30000000000000004. QString::number() ignores the locale, so the decimal sign is a point.
static QString plainNumber(VERadizoLabelItem const *label)
{
    return QString::number(label->itemData()->value().toDouble(), 'g', 15);
}

// Returns attributes with the cell's number. From the text alone a spreadsheet would read another number in
// countries where a point separates thousands.
static QString valueMark(VERadizoLabelItem const *label)
{
    VERadizoFieldData const &field = *static_cast<VERadizoFieldItem const *>(label)->fieldData();
    QString format;
    // Without formatting the number format stays empty. A precision of 2 gives 0;#,##0.00, and a
    // precision of 0 ends at #,##0 without a point.
    if (field.formatting)
        format = QLatin1String("0;#,##0") + (field.precision > 0 ? QLatin1Char('.') + QString(qMin(field.precision, 30), '0') : QString());
    return QStringLiteral(" x:num=\"%1\" sdval=\"%1\" sdnum=\"1033;%2\"").arg(plainNumber(label), format);
}

VERadizoExcelHtmlOutput::VERadizoExcelHtmlOutput(QObject *parent) : VERadizoHtmlOutput(parent)
{
    // Replaces the type Html, which the base constructor has set by now.
    VERadizoOutput::setOutput(ExcelHtml);
    setImageMode(ImageFiles);
}

VERadizoExcelHtmlOutput::~VERadizoExcelHtmlOutput()
{
    qCDebug(veradizoLog, "VERadizoExcelHtmlOutput deleted.");
}

void VERadizoExcelHtmlOutput::writeHeader()
{
    contentStream() << QStringLiteral(R"(<html xmlns:o="urn:schemas-microsoft-com:office:office" )"
                                      R"(xmlns:x="urn:schemas-microsoft-com:office:excel" xmlns="http://www.w3.org/TR/REC-html40">
<head>
<title>%1</title>
<meta content='application/vnd.ms-excel;charset=%2' http-equiv=Content-type />
<meta name=ProgId content=Excel.Sheet />
<meta name=Generator content="Microsoft Excel 11">
<style type="text/css">
<!--table
@page{}
-->
</style>
<!--[if gte mso 9]><xml>
  <x:ExcelWorkbook><x:ExcelWorksheets><x:ExcelWorksheet>
    <x:Name>Sheet1</x:Name>
    <x:WorksheetOptions><x:Panes>
    </x:Panes></x:WorksheetOptions>
    </x:ExcelWorksheet></x:ExcelWorksheets>
  </x:ExcelWorkbook>
</xml>
<![endif]-->
</head>
<body>
)").arg(option()->reportName().toHtmlEscaped(), option()->encoding());
}

void VERadizoExcelHtmlOutput::writeSectionStart(VERadizoSection *section)
{
    contentStream() << "<!-- SECTION: " << fixedID(section->id) << " -->\n";
    if (strategy() == OneTablePerSection)
        contentStream() << classTag("table", fixedID(section->id)) << '\n';
}

void VERadizoExcelHtmlOutput::writeSectionEnd(VERadizoSection *)
{
    if (strategy() == OneTablePerSection)
        contentStream() << "</table>\n";
}

void VERadizoExcelHtmlOutput::writeRowStart(VERadizoSection *section)
{
    // The inherited writeRowEnd() closes this table and tests the same strategy, so the two
    // conditions must stay in step.
    if (strategy() == OneTablePerRow)
        contentStream() << classTag("table", fixedID(section->id)) << '\n';
    contentStream() << "<tr>\n";
}

void VERadizoExcelHtmlOutput::writeSpace(VERadizoSection *, int, int pixels)
{
    // The width is an attribute because there is no style sheet. A gap of 0 pixels still gets a
    // cell, or the cells after it would move one column to the left.
    contentStream() << (pixels == 0 ? QStringLiteral("<td></td>\n") : QStringLiteral("<td width=\"%1\">&nbsp;</td>\n").arg(pixels));
}

QStringList VERadizoExcelHtmlOutput::cellStyle(VERadizoLabelItem const *label)
{
    const QString numberFormat = QStringLiteral("vnd.ms-excel.numberformat:");
    VERadizoLabelData const &d = *label->labelData();
    QStringList style;
    if (d.forecolor != Qt::black)
        style << "color:" + d.forecolor.name();
    if (d.bgMode == Qt::OpaqueMode && d.backcolor != Qt::white)
        style << "background-color:" + d.backcolor.name();
    if (isNumberCell(label)) {
        VERadizoFieldData const &field = *static_cast<VERadizoFieldItem const *>(label)->fieldData();
        if (field.formatting)
            style << numberFormat + "#,##0." + QString(qBound(0, field.precision, 30), '0');
    } else if (needsTextFormat(label)) {
        style << textFormat;
    }
    return style;
}

void VERadizoExcelHtmlOutput::cellStarts(VERadizoItem *item, QTextStream &)
{
    QStringList style;
    contentStream() << "<td";
    if (const auto *label = dynamic_cast<VERadizoLabelItem *>(item)) {
        contentStream() << (label->labelData()->wordbreak ? "" : " nowrap=\"nowrap\"") << " align=\""
                        << alignmentName(label->labelData()->alignment) << '"';
        // A numeric field is marked with its value. A field of another type may still hold a
        // number; numberMark() then compares it with the printed text and returns nothing if they
        // do not fit.
        if (isNumberCell(label))
            contentStream() << valueMark(label);
        else if (label->objectType() == VERadizoItem::Field && isNumber(item->itemData()->value()))
            contentStream() << numberMark(label->printableText(), item->itemData()->value());
        style = cellStyle(label);
    } else if (needsTextFormat(item)) {
        style << textFormat;
    }
    if (!item->itemData()->htmlOptions.isEmpty())
        contentStream() << ' ' << item->itemData()->htmlOptions;
    if (!style.isEmpty())
        contentStream() << " style=\"" << style.join(QLatin1Char(';')) << '"';
    // The attribute follows from the style list and not from a second test, so the CSS format and
    // textMark come together.
    if (style.contains(textFormat))
        contentStream() << textMark;
    contentStream() << '>';
}

void VERadizoExcelHtmlOutput::cellEnds(VERadizoItem *)
{
    contentStream() << "</td>\n";
}

void VERadizoExcelHtmlOutput::writeLabel(VERadizoLabelItem *label, QTextStream &)
{
    setFontAttributesStart(label);
    // A numeric field with the value 1234567.5 is written as just that, without thousands
    // separators; if it has formatting, they come from the number format in the cell's style.
    contentStream() << (isNumberCell(label) ? plainNumber(label) : labelMarkup(label));
    setFontAttributesEnd(label);
}

void VERadizoExcelHtmlOutput::writeText(VERadizoTextItem *item)
{
    contentStream() << "<div width=\"" << item->paintRect().width() << "\">\n" << richTextMarkup(item) << "\n</div>\n";
}

QStringList VERadizoExcelHtmlOutput::fontTags(VERadizoLabelItem const *label)
{
    QFont const &font = label->labelData()->font;
    QStringList tags;
    // The element type is deduced from the first entry, so that one names std::pair while the
    // others can be plain braces. The order here sets the nesting of the tags.
    for (auto [set, tag] : {std::pair(isBold(font), "b"), {font.style() != QFont::StyleNormal, "i"}, {font.underline(), "u"},
                            {font.strikeOut(), "s"}}) {
        if (set)
            tags.append(QLatin1String(tag));
    }
    return tags;
}

void VERadizoExcelHtmlOutput::setFontAttributesStart(VERadizoLabelItem *label)
{
    for (QString const &tag : fontTags(label))
        contentStream() << '<' << tag << '>';
}

void VERadizoExcelHtmlOutput::setFontAttributesEnd(VERadizoLabelItem *label)
{
    // Closes from the last tag to the first: b and i opened in that order end as i, then b. The
    // label's font must not change between the two calls.
    for (QStringList tags = fontTags(label); !tags.isEmpty();)
        contentStream() << "</" << tags.takeLast() << '>';
}

void VERadizoExcelHtmlOutput::setFontAttributes(VERadizoLabelItem *label, QString &text)
{
    // Wraps from the inside out: for bold italic, b is next to the text and i surrounds it.
    for (QString const &tag : fontTags(label))
        text = QStringLiteral("<%1>%2</%1>").arg(tag, text);
}

void VERadizoExcelHtmlOutput::fixNumericStringValue(QString &text)
{
    // Without a point, commas are taken as decimal signs: 1 234,5 becomes 1234.5. With a point
    // they stay, so 1,234.5 is unchanged.
    if (!text.contains(QLatin1Char('.')))
        text.replace(QLatin1Char(','), QLatin1Char('.'));
    text.remove(QLatin1Char(' '));
}
