/*
 * Draws one cell of a cross table, turns its value into text and saves its style as XML. The
 * caller stores the value in the object first; paint() then draws the background, the text or a
 * dot, and the borders, in this order so that later parts lie on top. paintText() draws what
 * printedText() returns. read() and write() handle only the style: the value, which changes from
 * cell to cell, isn't saved.
 */
#include "veradizocrosstabitemcell.h"
#include "cifras.h"
#include "report/data/veradizodatasource.h"
#include "report/definition/veradizolog.h"
#include "report/evaluation/veradizodataformat.h"
#include "report/files/veradizoxmlreader.h"
#include "report/files/veradizoxmlwriter.h"
#include "report/run/veradizooutput.h"
#include <QPainter>
#include <QtMath>

static constexpr double crossTabDotRadiusMM = 0.75;

void VERadizoCrossTabItemCell::paint(VERadizoOutput *output, QRectF const &rect, double padding) const
{
    QPainter *painter = output->itemPainter();
    if (!painter)
        return;
    if (bgMode == Opaque)
        painter->fillRect(rect, brush);
    // With the text ".", a true value becomes a dot and a false one leaves the cell blank. Other
    // boolean cells print their value as text.
    if (dataType != VERadizoData::Boolean || text != QLatin1String("."))
        paintText(output, rect, qMax(0.0, padding));
    else if (value.toBool())
        paintDot(output, rect);
    for (BorderPos pos : {Top, Right, Bottom, Left})
        paintBorder(pos, output, rect);
}

QString VERadizoCrossTabItemCell::printedText() const
{
    if (dataType == VERadizoData::Numeric && text == QLatin1String("NB") && value.toDouble() < 0)
        return QStringLiteral("N.B.");
    // These three print their fixed text whatever the value is. Column and row headers go on, as
    // their value is the title to print.
    if (cellType == CornerHeader || cellType == SideSummaryHeader || cellType == BottomSummaryHeader)
        return text;
    VERadizoDataFormat formatter(dataType, value);
    formatter.formatting = formatting;
    formatter.localized = localized;
    formatter.numwidth = fieldWidth;
    formatter.formatChar = format;
    // For texts, a precision of 0 or less means the decimals of the source: with valueDecimals 2,
    // 0 becomes 2 but 1 stays 1. Numbers keep a precision of 0. The check for textIsNumber has to
    // follow, because it overrides both.
    formatter.precision = dataType == VERadizoData::Text && precision <= 0 ? valueDecimals : precision;
    if (dataType == VERadizoData::Text && textIsNumber)
        formatter.precision = VERadizoDataSource::TextIsNumber;
    formatter.fillChar = fillChar;
    formatter.blankIfZero = blankIfZero;
    formatter.dateFormat = formatString;
    formatter.arg = formatString;
    formatter.alignment = alignment;
    return formatter.formattedData();
}

void VERadizoCrossTabItemCell::paintText(VERadizoOutput *output, QRectF const &rect, double padding) const
{
    QString printed = printedText();
    if (printed.isEmpty())
        return;
    QPainter *painter = output->itemPainter();
    // A copy, so fitting one value doesn't change the font for the next cell. It must be adjusted
    // to the output before fitText() measures with it.
    QFont adjusted = FuenteDeCifras(font, printed);
    output->adjustFont(adjusted);
    const QRectF room = rect.adjusted(padding, 0, -padding, 0);
    VERadizoUtils::fitText(printed, adjusted, room.size(), textFlags(), painter->device(), SonCifras(printed, textFlags() & Qt::TextWordWrap));
    VERadizoUtils::setFont(painter, adjusted);
    painter->setPen(foreColor);
    if (rotation != 0) {
        // The rotation is undone after the text, so the borders are drawn unrotated.
        painter->save();
        rotateText(painter, rect);
    }
    painter->drawText(room, VERadizoUtils::flagsToCutAtEnd(textFlags(), printed, adjusted, room.width(), painter->device()), printed);
    if (rotation != 0)
        painter->restore();
}

void VERadizoCrossTabItemCell::paintDot(VERadizoOutput *output, QRectF const &rect) const
{
    // The dot is 1.5 mm wide and ignores alignment and padding. It leaves the painter without a
    // pen, so paintBorder() has to set its own.
    const double radius = output->scale()->mmToPixel(crossTabDotRadiusMM);
    QPainter *painter = output->itemPainter();
    painter->setPen(Qt::NoPen);
    painter->setBrush(foreColor);
    painter->drawEllipse(rect.center(), radius, radius);
}

void VERadizoCrossTabItemCell::paintBorder(BorderPos pos, VERadizoOutput *output, QRectF const &rect) const
{
    Border const &line = borders.at(pos);
    QPainter *painter = output->itemPainter();
    if (!line.enabled || !painter)
        return;
    // Clockwise, with the top left corner at both ends. Side pos runs from corner pos to the next
    // one, so Left (3) goes from the bottom left to the top left.
    const QPointF corners[] = {rect.topLeft(), rect.topRight(), rect.bottomRight(), rect.bottomLeft(), rect.topLeft()};
    QPen pen = line.pen;
    // At least one pixel: with 4 pixels per mm, a line of 0.1 mm would be only 0.4 wide.
    pen.setWidthF(qMax(1.0, output->scale()->mmToRealPixel(line.lineWidth)));
    painter->setPen(pen);
    painter->drawLine(corners[pos], corners[pos + 1]);
}

void VERadizoCrossTabItemCell::rotateText(QPainter *painter, QRectF const &rect) const
{
    // For a height of 20, 90 degrees give an inset of 10 and 30 degrees one of 5. Moving the
    // origin to the pivot, rotating and moving back turns the text around that point.
    const double inset = rect.height() * qSin(qDegreesToRadians(rotation)) / 2;
    const QPointF pivot = rect.bottomRight() - QPointF(inset, inset);
    painter->translate(pivot);
    painter->rotate(rotation);
    painter->translate(-pivot);
}

QSizeF VERadizoCrossTabItemCell::sizeHint(QRectF const &rect, QPaintDevice *device) const
{
    return QFontMetricsF(font, device).boundingRect(rect, textFlags(), value.toString()).size();
}

bool VERadizoCrossTabItemCell::read(VERadizoXMLReader *reader)
{
    qCDebug(veradizoLog, "VERadizoCrossTabItemCell::read %p", static_cast<void *>(this));
    if (reader->isAttrib("dt"))
        dataType = VERadizoData::DataType(reader->attribToInt("dt"));
    alignment = reader->readAlignment();
    reader->readFont(font);
    reader->readBrush(brush);
    reader->readAttrib("formatString", formatString);
    reader->readAttrib("wordbreak", wordbreak);
    reader->readColor("foreColor", foreColor);
    reader->readAttrib("formatting", formatting);
    reader->readAttrib("formatNum", formatting);        // older name of "formatting"
    reader->readAttrib("fieldWidth", fieldWidth);
    if (reader->isAttrib("format"))
        format = reader->attribToLatin1("format");
    reader->readAttrib("precision", precision);
    if (reader->isAttrib("fillChar"))
        fillChar = QLatin1Char(reader->attribToLatin1("fillChar"));
    reader->readAttrib("blankIfZero", blankIfZero);
    reader->readAttrib("localized", localized);
    reader->readAttrib("bgMode", bgMode);
    reader->readAttrib("rotation", rotation);
    // The attributes must be read before this loop, which moves the reader on to the child
    // elements. Each branch has to consume its element completely.
    while (reader->readNextStartElement()) {
        if (reader->name() == QLatin1String("border"))
            readBorder(reader);
        else if (reader->name() == QLatin1String("text"))
            text = reader->readElementText();
        else
            reader->readUnknownElement();
    }
    return true;
}

bool VERadizoCrossTabItemCell::readBorder(VERadizoXMLReader *reader)
{
    // A negative number becomes a huge size_t, so this one comparison keeps out both -1 and 4.
    if (const size_t pos = reader->attribToInt("pos"); pos < borders.size()) {
        borders[pos].enabled = reader->attribToBool("enabled");
        reader->readPen(borders[pos].pen);
        borders[pos].lineWidth = reader->readLineWidth();
    }
    reader->skipCurrentElement();
    return true;
}

bool VERadizoCrossTabItemCell::write(VERadizoXMLWriter *writer) const
{
    writer->writeStartElement("cell");
    writer->writeInt("ct", cellType);
    writer->writeInt("dt", dataType);
    writer->writeAlignment(alignment);
    writer->writeFont(font);
    writer->writeBrush(brush);
    writer->writeIfNotEmpty("formatString", formatString);
    writer->writeIfNotZero("wordbreak", wordbreak);
    writer->writeAttribute("foreColor", foreColor.name());
    if (dataType == VERadizoData::Numeric && formatting)
        writeNumberFormat(writer);
    // Numbers get this attribute from writeNumberFormat(). Writing it here for them too would put
    // it into the element twice.
    writer->writeIfNotZero("localized", dataType == VERadizoData::Text && localized);
    if (bgMode == Opaque)
        writer->writeInt("bgMode", bgMode);
    if (rotation != 0)
        writer->writeReal("rotation", rotation);
    // Child elements begin here, so attributes of the cell must be written above.
    if (!text.isEmpty())
        writer->writeTextElement("text", text);
    // Sides that are switched off are written too, so their pen and width aren't lost.
    for (BorderPos pos : {Top, Right, Bottom, Left})
        writeBorder(pos, writer);
    writer->writeEndElement();
    return true;
}

// Leaves out the character 0, which XML can't contain. Characters outside Latin-1 are read as 0.
void VERadizoCrossTabItemCell::writeNumberFormat(VERadizoXMLWriter *writer) const
{
    writer->writeBool("formatting", true);
    writer->writeIfNotZero("fieldWidth", qMax(0, fieldWidth));
    if (format != '\0')
        writer->writeAttribute("format", QString(QLatin1Char(format)));
    // 0 is a precision of its own and is written. A negative one is left out.
    if (precision >= 0)
        writer->writeInt("precision", precision);
    if (fillChar != QLatin1Char(' ') && !fillChar.isNull())
        writer->writeAttribute("fillChar", QString(fillChar));
    writer->writeIfNotZero("blankIfZero", blankIfZero);
    writer->writeIfNotZero("localized", localized);
}

bool VERadizoCrossTabItemCell::writeBorder(BorderPos pos, VERadizoXMLWriter *writer) const
{
    Border const &line = borders.at(pos);
    // The attributes below still belong to this empty element, which needs no end of its own.
    writer->writeEmptyElement("border");
    writer->writeInt("pos", pos);
    writer->writeBool("enabled", line.enabled);
    writer->writePen(line.pen);
    writer->writeLineWidth(line.lineWidth);
    return true;
}
