/*
 * Produces the XML of a report. write() puts the root element around the parts that writeReport()
 * requests from the virtual functions, and the other functions turn sections, parameters, fonts,
 * pens and numbers into attributes or small elements. Attributes have to be written before the
 * text or the children of their element, because QXmlStreamWriter closes the start tag at that
 * point. Several defaults are left out, which works because VERadizoXMLReader mostly keeps the
 * present value when an attribute is absent.
 */
#include "veradizoxmlwriter.h"
#include "report/definition/veradizosection.h"
#include "report/definition/veradizotypes.h"
#include "report/definition/veradizowords.h"
#include "report/items/veradizoitem.h"
#include "veradizofilewords.h"
#include <QPen>

VERadizoXMLWriter::VERadizoXMLWriter()
{
    setAutoFormatting(true);
}

VERadizoXMLWriter::VERadizoXMLWriter(QIODevice *device) : QXmlStreamWriter(device)
{
    setAutoFormatting(true);
}

VERadizoXMLWriter::VERadizoXMLWriter(QString *output) : QXmlStreamWriter(output)
{
    setAutoFormatting(true);
}

bool VERadizoXMLWriter::write(QIODevice *device)
{
    // Without a device the output that was given to the constructor stays in use.
    if (device)
        setDevice(device);
    writeStartDocument();
    writeStartElement(VERadizoTypes::engineName);
    writeAttribute("version", VERadizoTypes::engineVersion);
    writeAttribute("name", reportName());
    writeAttribute("type", reportType());
    writeReport();
    // Also closes the root element, which has no writeEndElement() of its own.
    writeEndDocument();
    return true;
}

void VERadizoXMLWriter::writeReport()
{
    // Data sources have to come before the details: an item such as the cross table looks up its
    // source by id while it is being read.
    writeOptions();
    writeDataSources();
    writeVariables();
    writeScripts();
    writePageHeader();
    writePageFooter();
    writeReportHeader();
    writeReportFooter();
    writeDetails();
}

void VERadizoXMLWriter::writeItems(VERadizoSection *section)
{
    // The file holds the items from the bottom to the top, and readItems() adds them in the order
    // of the file.
    for (VERadizoItem *item : section->itemsBottomToTop()) {
        item->updateForSave();
        item->write(this);
    }
}

void VERadizoXMLWriter::writeSection(VERadizoSection *section)
{
    writeIfNotEmpty("id", section->id);
    // Written even if it is 0, because readSection() doesn't keep the old height when the
    // attribute is absent.
    writeHeight(section->height);
    writeIfNotEmpty("printWhen", section->printWhen);
    writeIfSet("autoHeight", section->autoHeight);
    writeIfSet("hideIfBlank", section->hideIfBlank);
    if (section->breakRole != VERadizoSection::SectionOnly)
        writeAttribute("breakRole", indexToWord(VERadizoFileWords::breakRoles, section->breakRole, "so"));
    if (section->orphanedTolerance > 0)
        writeReal("orphanedTolerance", section->orphanedTolerance);
    writeIfSet("startsOnNewPage", section->startsOnNewPage);
    writeIfSet("anchorToPageFooter", section->anchorToPageFooter);
    writeIfSet("notAlone", section->notAlone);
    writeIfNotEmpty("htmlOpt", section->htmlOpt);
    writeIfNotEmpty("descriptor", section->descriptor);
    if (section->altBackRowMode != VERadizoSection::Disabled) {
        writeAttribute("altBackRowMode", indexToWord(VERadizoFileWords::alternateRows, section->altBackRowMode));
        // Written as "1" or "0" and not with writeIfSet(): if false were left out, the reader
        // would keep the value that the section has.
        writeBool("useDefaultAltBackRowColor", section->useDefaultAlternateRowColor());
        writeAttribute("altBackRowColor", section->altBackRowColor.name());
    }
}

QString VERadizoXMLWriter::storable(QString text)
{
    if (!text.isValidUtf16())
        text = QString::fromUtf8(text.toUtf8());        // half of a surrogate pair becomes a question mark
    const auto isLineBreak = [](QChar c) { return c == QLatin1Char('\v') || c == QLatin1Char('\f'); };
    // Tab, line feed and carriage return are the only characters below the blank that XML 1.0
    // allows. It also excludes U+FFFE and U+FFFF.
    const auto isRefused = [](QChar c) {
        return (c < QLatin1Char(' ') && c != QLatin1Char('\t') && c != QLatin1Char('\n') && c != QLatin1Char('\r')) || c >= QChar(0xfffe);
    };
    // Reading through cbegin() doesn't detach the shared string, so a text without such characters
    // isn't copied.
    if (std::none_of(text.cbegin(), text.cend(), isRefused))
        return text;
    // Has to come before the removal, as these two characters are refused as well and the lines
    // would run together. "a", vertical tab, "b" becomes "a\nb".
    std::replace_if(text.begin(), text.end(), isLineBreak, QLatin1Char('\n'));
    // remove_if() only moves the remaining characters to the front and returns their new end;
    // truncate() cuts off the rest.
    text.truncate(int(std::remove_if(text.begin(), text.end(), isRefused) - text.begin()));
    return text;
}

void VERadizoXMLWriter::writeParameter(QString const &tag, QString const &id, QVariant const &value)
{
    writeStartElement(tag);
    writeAttribute("id", id);
    // typedParameter() compares this name when the value is read: 5 as an int is stored with the
    // type "int" and the text "5".
    writeAttribute("type", QLatin1String(value.typeName()));
    writeCharacters(value.toString());
    writeEndElement();
}

void VERadizoXMLWriter::writeParameters(QHash<QString, QVariant> const &parameters)
{
    // The order of a QHash can differ between two runs, so without sorting the same parameters
    // could give different files.
    QStringList ids = parameters.keys();
    ids.sort();
    for (QString const &id : qAsConst(ids))
        writeParameter("par", id, parameters.value(id));
}

void VERadizoXMLWriter::writeScript(QString const &id, QString const &code)
{
    writeStartElement("script");
    writeAttribute("id", id);
    writeCharacters(code);
    writeEndElement();
}

void VERadizoXMLWriter::writeBool(QString const &name, bool value)
{
    writeInt(name, value);
}

void VERadizoXMLWriter::writeTrueFalse(QString const &name, bool value)
{
    writeAttribute(name, value ? "true" : "false");
}

void VERadizoXMLWriter::writeIfSet(QString const &name, bool value)
{
    // False leaves no trace in the file, so this suits switches that are false in a new object.
    if (value)
        writeTrueFalse(name, true);
}

void VERadizoXMLWriter::writeIfNotEmpty(QString const &name, QString const &value)
{
    if (!value.isEmpty())
        writeAttribute(name, value);
}

void VERadizoXMLWriter::writeInt(QString const &name, int value)
{
    writeAttribute(name, QString::number(value));
}

void VERadizoXMLWriter::writeIfNotZero(QString const &name, int value)
{
    if (value != 0)
        writeInt(name, value);
}

void VERadizoXMLWriter::writeReal(QString const &name, double value)
{
    // Uses the decimal point whatever the locale. 12.5 gives "12.5" without trailing zeros,
    // 1234567 gives "1.23457e+06".
    writeAttribute(name, QString::number(value));
}

void VERadizoXMLWriter::writePos(QPointF const &pos)
{
    writeLength("posX", pos.x());
    writeLength("posY", pos.y());
}

void VERadizoXMLWriter::writePosFrom(QPointF const &pos)
{
    writeLength("fromX", pos.x());
    writeLength("fromY", pos.y());
}

void VERadizoXMLWriter::writePosTo(QPointF const &pos)
{
    writeLength("toX", pos.x());
    writeLength("toY", pos.y());
}

void VERadizoXMLWriter::writeSize(QSizeF const &size)
{
    writeWidth(size.width());
    writeHeight(size.height());
}

void VERadizoXMLWriter::writeFont(QFont const &font)
{
    using namespace VERadizoFileWords;
    writeAttribute("fontName", font.family());
    writeInt("fontSize", font.pointSize());
    if (font.weight() != QFont::Normal) {
        // A weight above Black is lowered to Black before the search. One that the table lacks
        // gives the index behind the last entry, for which "normal" is the fallback.
        const auto weight = std::find(std::begin(fontWeights), std::end(fontWeights), qMin<int>(font.weight(), QFont::Black));
        writeAttribute("fontWeight", indexToWord(fontWeightNames, int(weight - fontWeights), "normal"));
    }
    writeIfSet("fontItalic", font.italic());
    writeIfSet("fontUnderline", font.underline());
    writeIfSet("fontStrikeOut", font.strikeOut());
    if (font.letterSpacing() != 0)
        writeReal("letterSpacing", font.letterSpacing());
    writeIfNotZero("capital", font.capitalization());
}

void VERadizoXMLWriter::writePen(QPen const &pen)
{
    // name() has the form "#rrggbb", without the alpha channel.
    writeAttribute("lineColor", pen.color().name());
    writeAttribute("lineStyle", indexToWord(VERadizoFileWords::penStyles, pen.style(), "solid"));
}

void VERadizoXMLWriter::writeBrush(QBrush const &brush)
{
    writeAttribute("fillStyle", indexToWord(VERadizoFileWords::brushStyles, brush.style(), "solid"));
    writeAttribute("fillColor", brush.color().name());
}

void VERadizoXMLWriter::writeAlignment(Qt::Alignment alignment)
{
    // Left and top is what an absent attribute results in: the reader starts with left, and Qt
    // places text at the top without a vertical flag. Right and vertically centred is written as 2
    // + 128 = 130.
    if (alignment != (Qt::AlignLeft | Qt::AlignTop))
        writeInt("alignment", int(alignment));
}
