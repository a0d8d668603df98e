/*
 * Holds the text of a label in several languages, reads and writes it, and prints it or shows it
 * in the designer. In a run, updateValue() brings text and style up to date for the record,
 * adjustSize(output) measures the height if it may vary, and paint(output, origin) draws the
 * result. The conditional format changes the label's own style, so a saved copy is put back before
 * each evaluation. Fields share much of this code and are told apart by objectType().
 */
#include "veradizolabelitem.h"
#include "cifras.h"
#include "report/definition/veradizodef.h"
#include "report/definition/veradizosection.h"
#include "report/evaluation/veradizoconditionalformat.h"
#include "report/evaluation/veradizoevaluator.h"
#include "report/evaluation/veradizovariablemodifier.h"
#include "report/files/veradizoxmlreader.h"
#include "report/files/veradizoxmlwriter.h"
#include "report/run/veradizooutput.h"
#include "veradizofielditem.h"
#include <QPainter>
#include <cmath>

// Also the language of a text without a language attribute. A label with only this translation is
// written as plain text.
static const QLatin1String defaultLanguageCode("00");
static constexpr double roomBelowLabelMM = 0.7;

VERadizoLabelItem::VERadizoLabelItem(VERadizoDef *def, QGraphicsItem *parent) : VERadizoLabelItem(Label, new VERadizoLabelData, def, parent)
{
}

// For derived kinds, which bring their own data object. The base class takes ownership of it.
VERadizoLabelItem::VERadizoLabelItem(ObjectType type, VERadizoLabelData *data, VERadizoDef *def, QGraphicsItem *parent)
    : VERadizoItem(type, data, def, parent)
{
}

QString VERadizoLabelItem::currentLanguage() const
{
    return reportDef() ? reportDef()->option()->currentLanguage() : defaultLanguageCode;
}

QString VERadizoLabelItem::text() const
{
    // An empty translation counts as missing. If the current language has no text and the report's
    // language role is UseDefaultLanguage, the default language's text is used; with another role
    // the result stays empty.
    const QString text = labelData()->translations.value(currentLanguage());
    if (!text.isEmpty() || !reportDef() || reportDef()->option()->languageRole() != VERadizoPageOption::UseDefaultLanguage)
        return text;
    return labelData()->translations.value(reportDef()->option()->defaultLanguage());
}

void VERadizoLabelItem::setText(QString const &text, QString const &language)
{
    VERadizoItem::setText(text, language);
    labelData()->translations.insert(language.isEmpty() ? currentLanguage() : language, text);
    // The new text may need another height, so adjustSize(output) must measure again.
    labelData()->sizeAdjusted = false;
}

void VERadizoLabelItem::saveTextStyle()
{
    // Copies just the style part of the data. Translations, size and format code aren't saved.
    labelData()->savedStyle = *labelData();
}

void VERadizoLabelItem::restoreTextStyle()
{
    // The cast limits the assignment to the style part, so the current text survives.
    static_cast<VERadizoTextStyle &>(*labelData()) = labelData()->savedStyle;
}

bool VERadizoLabelItem::read(VERadizoXMLReader *reader)
{
    // All attributes have to be read before the content, since reading the content moves the
    // reader past the start tag. The attributes also decide which of the three ways of reading the
    // content applies.
    VERadizoLabelData &d = *labelData();
    VERadizoItem::read(reader);
    reader->readFont(d.font);
    d.alignment = reader->readAlignment();
    reader->readAttrib("rotation", d.rotation);
    reader->readAttrib("wordbreak", d.wordbreak);
    reader->readColor("forecolor", d.forecolor);
    reader->readColor("backcolor", d.backcolor);
    // Any value except "tr" means opaque. Without the attribute the mode stays as it is.
    if (reader->isAttrib("bgMode"))
        d.bgMode = reader->attrib("bgMode") == QLatin1String("tr") ? Qt::TransparentMode : Qt::OpaqueMode;
    reader->readAttrib("bgDesign", d.bgDesign);
    reader->readAttrib("hideRepeated", d.hideRepeated);
    reader->readAttrib("tr", d.isTranslated);
    reader->readAttrib("cf", d.hasConditionalFormat);
    if (reader->isAttrib("fillchar"))
        d.fillChar = QLatin1Char(reader->attribToLatin1("fillchar"));
    readProps(reader);
    if (d.isTranslated || d.hasConditionalFormat)
        readSubElements(reader);
    else if (reader->attribToBool("hasParameters"))
        readParametersAndText(reader);
    else
        setText(reader->readElementText(), reader->languageOfPlainText());
    // Restoring before the first record needs the style from the file, so the copy is made once
    // everything has been read.
    saveTextStyle();
    return true;
}

// Removes white space before a parameter, which is only indentation.
void VERadizoLabelItem::readParametersAndText(VERadizoXMLReader *reader)
{
    QString text;
    // The end tag that stops this loop must be the label's own, so the calls below have to consume
    // their child elements completely. The error check is needed because a broken document would
    // never deliver that end tag.
    while (!reader->hasError() && reader->readNext() != QXmlStreamReader::EndElement) {
        if (reader->isCharacters()) {
            text += reader->text();
        } else if (reader->isStartElement()) {
            // Text after the last parameter isn't trimmed: a line break, a parameter and then
            // "Total " give "Total " with its space.
            text = text.trimmed();
            if (reader->isParameterElement())
                reader->readParameter(parametersRef());
            else
                reader->readUnknownElement();
        }
    }
    setText(text, reader->languageOfPlainText());
}

void VERadizoLabelItem::readSubElements(VERadizoXMLReader *reader)
{
    while (reader->readNextStartElement()) {
        if (reader->name() == QLatin1String("tr")) {
            // The counterpart of writeSubElements(), which leaves out the attribute for the
            // default code.
            const QString language = reader->isAttrib("lang") ? reader->attribToString("lang") : defaultLanguageCode;
            setText(reader->readElementText(), language);
        } else if (reader->name() == QLatin1String("cf")) {
            labelData()->formatCode = reader->readElementText();
        } else if (reader->isParameterElement()) {
            reader->readParameter(parametersRef());
        } else {
            reader->readUnknownElement();
        }
    }
}

bool VERadizoLabelItem::write(VERadizoXMLWriter *writer)
{
    VERadizoLabelData &d = *labelData();
    // Both flags are derived anew from the content, as they tell read() which form follows. A
    // single text under "00" is written plainly; a single text under another code needs a
    // sub-element to keep its language.
    d.isTranslated = d.translations.size() != 1 || !d.translations.contains(defaultLanguageCode);
    d.hasConditionalFormat = !d.formatCode.isEmpty();
    writer->writeStartElement(d.tagName);
    VERadizoItem::write(writer);
    writer->writeFont(d.font);
    writer->writeAlignment(d.alignment);
    writer->writeIfNotZero("rotation", d.rotation);
    writer->writeIfSet("wordbreak", d.wordbreak);
    if (d.forecolor != Qt::black)
        writer->writeAttribute("forecolor", d.forecolor.name());
    if (d.bgMode == Qt::OpaqueMode)
        writer->writeAttribute("bgMode", "fb");
    // Needed for bgDesign too, which shows the colour in the designer while the printed label
    // stays transparent.
    if (d.bgMode == Qt::OpaqueMode || d.bgDesign)
        writer->writeAttribute("backcolor", d.backcolor.name());
    writer->writeIfSet("bgDesign", d.bgDesign);
    writer->writeIfSet("hideRepeated", d.hideRepeated);
    if (!d.fillChar.isSpace() && !d.fillChar.isNull())
        writer->writeAttribute("fillchar", d.fillChar);
    writer->writeIfNotZero("tr", d.isTranslated);
    writer->writeIfNotZero("cf", d.hasConditionalFormat);
    writeProps(writer);
    // Attributes must be complete before the first child element or text, so this comes before the
    // parameters.
    writer->writeIfSet("hasParameters", hasParameter());
    writer->writeParameters(d.parameters);
    if (d.isTranslated || d.hasConditionalFormat)
        writeSubElements(writer);
    else
        writer->writeCharacters(d.translations.value(defaultLanguageCode));
    writer->writeEndElement();
    return true;
}

void VERadizoLabelItem::writeSubElements(VERadizoXMLWriter *writer)
{
    VERadizoLabelData const &d = *labelData();
    QStringList languages = d.translations.keys();
    // A fixed order, so that unchanged translations are written the same way each time.
    languages.sort();
    for (QString const &language : qAsConst(languages)) {
        if (d.translations.value(language).isEmpty())
            continue;
        writer->writeStartElement("tr");
        if (language != defaultLanguageCode)
            writer->writeAttribute("lang", language);
        writer->writeCharacters(d.translations.value(language));
        writer->writeEndElement();
    }
    if (!d.formatCode.isEmpty())
        writer->writeTextElement("cf", d.formatCode);
}

void VERadizoLabelItem::updateValue(VERadizoOutput *output, VERadizoEvaluator *evaluator)
{
    // Without restoring, a red colour from one record would remain on the next one if its
    // condition sets no colour. Labels without a format code skip this work.
    const bool conditional = !labelData()->formatCode.isEmpty();
    if (conditional)
        restoreTextStyle();
    updateText(evaluator);
    if (conditional)
        applyConditionalFormat(evaluator);
    VERadizoItem::updateValue(output, evaluator);
}

void VERadizoLabelItem::applyConditionalFormat(VERadizoEvaluator *evaluator)
{
    VERadizoLabelData &d = *labelData();
    d.sizeAdjusted = false;                             // the font may change
    VERadizoConditionalFormat format;
    // The evaluation starts from the label's font.
    format.setFont(d.font);
    if (!format.evaluate(d.formatCode, evaluator)) {
        evaluator->tell(nameInReport(), format.errorMsg());
        // After a failed evaluation the label prints in its normal style, and the message goes to
        // the evaluator.
        restoreTextStyle();
        return;
    }
    if (format.fontChanged())
        d.font = format.font();
    if (format.colorChanged())
        d.forecolor = format.color();
    if (format.backColorChanged()) {
        d.backcolor = format.backColor();
        // drawText() fills the background in opaque mode only, so a new colour would otherwise
        // stay invisible.
        d.bgMode = Qt::OpaqueMode;
    }
}

void VERadizoLabelItem::printWhenTrueAction(VERadizoEvaluator *evaluator)
{
    if (!labelData()->formatCode.isEmpty())
        VERadizoVariableModifier::modifyValue(labelData()->formatCode, evaluator);
}

void VERadizoLabelItem::adjustSize(VERadizoOutput *output)
{
    VERadizoLabelData &d = *labelData();
    // A measured height is kept until setText() or a conditional format resets the flag. Labels
    // with a fixed height and no pinning are never measured.
    if (d.sizeAdjusted || !(d.autoHeight || d.pinToLeft || d.pinToRight))
        return;
    d.adjustedMetricSize = QSizeF(d.metricSize.width(), output->scale()->pixelToMM(outputRect(output).height()));
    // A measurement for the Null output isn't kept, so the next output measures again.
    d.sizeAdjusted = output->outputType() != VERadizoOutput::Null;
}

// Changes the font only for fields: the text of a label may fill its rectangle exactly, and would no longer fit.
QFont VERadizoLabelItem::printableFont() const
{
    return objectType() == Field ? FuenteDeCifras(labelData()->font, printableText()) : labelData()->font;
}

QRectF VERadizoLabelItem::outputRect(VERadizoOutput *output) const
{
    VERadizoLabelData const &d = *labelData();
    const VERadizoScale *scale = output->scale();
    QRectF room(scale->mmToPoint(d.metricPos), scale->mmToSize(withDynamicSize(d.metricSize)));
    // setLeft() moves only the left edge: a label from 50 to 150 then reaches from 0 to 150.
    if (d.pinToLeft)
        room.setLeft(0);
    if (d.pinToRight && d.reportDef)
        room.setWidth(pixelsToRightMargin(output));
    QRectF needed = QFontMetricsF(printableFont(), output->device()).boundingRect(room, textFlags(), printableText());
    // The text decides the height alone; the width remains that of the available room, even if the
    // text is narrower.
    needed.setSize({room.width(), needed.height() + scale->mmToPixel(roomBelowLabelMM)});
    return needed;
}

void VERadizoLabelItem::paint(VERadizoOutput *output, QPointF const &origin)
{
    const QRectF rect = itemRect(output, origin);
    QPainter *painter = output->itemPainter();
    if (painter && labelData()->rotation != 0) {
        // Rotation changes the painter's coordinate system, which must be restored or it would
        // affect the items drawn later.
        painter->save();
        rotateText(painter, rect.topLeft(), outputRect(output).size());
        drawText(painter, output, rect);
        painter->restore();
    } else if (painter) {
        drawText(painter, output, rect);
    }
    // Called even without a painter, so that outputs which don't paint still receive the item.
    output->renderItem(this, rect);
}

void VERadizoLabelItem::drawText(QPainter *painter, VERadizoOutput *output, QRectF const &rect)
{
    VERadizoLabelData const &d = *labelData();
    // Font and text are local copies, so adapting them to the output and the rectangle doesn't
    // change the label.
    QFont font = printableFont();
    adjustFont(font, output);
    QString text = printableText();
    const bool isFigures = d.dataType() != VERadizoData::Text || SonCifras(text, textFlags() & Qt::TextWordWrap);
    if (objectType() == Field)
        VERadizoUtils::fitText(text, font, rect.size(), textFlags(), painter->device(), isFigures);
    VERadizoUtils::setFont(painter, font);
    // Has to precede the text, which it would otherwise cover.
    if (d.bgMode == Qt::OpaqueMode)
        painter->fillRect(rect, d.backcolor);
    if (painter->pen().color() != d.forecolor || painter->pen().style() != Qt::SolidLine)
        painter->setPen(d.forecolor);
    painter->drawText(rect, VERadizoUtils::flagsToCutAtEnd(textFlags(), text, font, rect.width(), painter->device()), text);
}

// Changes the painter's coordinate system and leaves saving and restoring it to the caller. The
// size is that of the text before turning.
void VERadizoLabelItem::rotateText(QPainter *painter, QPointF const &position, QSizeF const &size)
{
    const int angle = labelData()->rotation;
    // Moves the centre of rotation so that the turned text starts at the position again. At 90
    // degrees and a height of 20 the reach is 10, and a text of 100 x 20 then covers 20 x 100 from
    // the same corner.
    const double reach = size.height() * std::sin(float(angle * 3.14159 / 180)) * 0.5;
    const QPointF centre = position + QPointF(reach, reach);
    painter->translate(centre);
    painter->rotate(angle);
    painter->translate(-centre);
    // At 180 degrees the reach is practically 0, so the text turns about its top left corner and
    // ends up above and to the left of it. Moving it by its width and height along the turned axes
    // brings it back.
    if (angle == 180)
        painter->translate(-size.width(), -size.height());
    else if (angle == 270)
        painter->translate(-size.width(), 0);
    else if (angle == 315)
        painter->translate(-0.5 * size.width(), 2 * size.height());
}

void VERadizoLabelItem::setDefaultForEditor()
{
    resize({120, 18});
    setText(objectType() == Field ? QObject::tr("Field") : QObject::tr("Text label"));
    // The cast is valid only for fields, so the type has to be checked first.
    if (objectType() == Field)
        static_cast<VERadizoFieldData *>(labelData())->localized = true;
}

// The font in the designer and in print: a label must have room for both.
std::array<QFontMetricsF, 2> VERadizoLabelItem::designerMetrics(VERadizoSection *section) const
{
    QImage paper = VERadizoScale().measuringDevice();
    return {QFontMetricsF(section->screenFont(labelData()->font)), QFontMetricsF(labelData()->font, &paper)};
}

double VERadizoLabelItem::lineHeight(VERadizoSection *section) const
{
    const auto [shown, printed] = designerMetrics(section);
    // The larger of both heights, rounded up: 14.2 on the screen and 15.3 in print give 16.
    return std::ceil(qMax(shown.height(), printed.height()));
}

void VERadizoLabelItem::adjustSize()
{
    if (!sectionScene())
        return;
    // The label can only grow here. Both fonts are measured against the present size, and the
    // larger result counts: if 130.4 pixels are needed, a width of 120 becomes 131.
    QSizeF size = currentSize();
    for (QFontMetricsF const &metrics : designerMetrics(sectionScene())) {
        const QRectF needed = metrics.boundingRect(QRectF(QPointF(), currentSize()), textFlags(), printableText());
        size = size.expandedTo(QSizeF(std::ceil(needed.width()), std::ceil(needed.height())));
    }
    resize(size);
}

QRectF VERadizoLabelItem::screenRect() const
{
    // Measures with the label's own font, not the screen font, so paintInEditor() multiplies the
    // result by the screen font factor.
    return QFontMetricsF(labelData()->font).boundingRect(QRectF(QPointF(), currentSize()), textFlags(), printableText());
}

void VERadizoLabelItem::paint(QPainter *painter, QStyleOptionGraphicsItem const *, QWidget *)
{
    paintInEditor(painter, Qt::darkGray, text());
}

void VERadizoLabelItem::paintInEditor(QPainter *painter, QColor const &frame, QString const &text)
{
    VERadizoLabelData const &d = *labelData();
    VERadizoSection *section = sectionScene();
    painter->setFont(section ? section->screenFont(d.font) : d.font);
    painter->setPen(QPen(frame, 1, Qt::DotLine));
    // Unlike in print, bgDesign is enough here to show the background colour.
    painter->setBrush(d.bgMode == Qt::OpaqueMode || d.bgDesign ? QBrush(d.backcolor) : QBrush());
    const QRectF rect(QPointF(), currentSize());
    painter->drawRect(rect);

    const QRectF textRect = rect.adjusted(1, 0, 0, 0);
    painter->setPen(d.forecolor);
    if (d.rotation != 0) {
        painter->save();
        // Clipping is set before the rotation, so the clip area stays aligned with the frame and
        // the turned text can't extend beyond the label.
        painter->setClipRect(textRect, Qt::IntersectClip);
        rotateText(painter, QPointF(), screenRect().size() * VERadizoScale::screenFontFactor());
    }
    painter->drawText(textRect, VERadizoUtils::flagsToCutAtEnd(textFlags(), text, painter->font(), textRect.width(), painter->device()), text);
    // Restored before the selection is painted; otherwise the handles would be turned and clipped
    // as well.
    if (d.rotation != 0)
        painter->restore();
    paintSelection(painter);
}
