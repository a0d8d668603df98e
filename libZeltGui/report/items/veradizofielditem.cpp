/*
 * A label whose text the evaluator computes from a data source, parameter, variable, system value,
 * expression or template. readProps() and writeProps() must agree on the attribute names and on
 * the source words, whose index is the source type. isEmpty() judges the evaluated value and also
 * hides repeated ones.
 */
#include "veradizofielditem.h"
#include "report/definition/veradizowords.h"
#include "report/evaluation/veradizoevaluator.h"
#include "report/files/veradizoxmlreader.h"
#include "report/files/veradizoxmlwriter.h"

// Words by source type; empty for types that a field can't have.
static char const *const fieldSourceWords[] = {"", "ds", "", "", "par", "", "", "", "var", "sys", "exp", "tpl"};

VERadizoFieldItem::VERadizoFieldItem(VERadizoDef *def, QGraphicsItem *parent) : VERadizoLabelItem(Field, new VERadizoFieldData, def, parent)
{
    VERadizoFieldData &d = *fieldData();
    d.setDataType(VERadizoData::Text);
    d.sourceType = DataSource;
    d.backcolor = QColor(210, 210, 255);
    // Comes last, so that the saved style includes the background set above.
    d.savedStyle = d;
}

void VERadizoFieldItem::readProps(VERadizoXMLReader *reader)
{
    VERadizoFieldData &d = *fieldData();
    d.setDataType(reader->attribToString("type"));
    // The position in the table is the value of the enum: "par" is 4 and "sys" is 9. Without the
    // attribute a new field keeps DataSource from the constructor.
    if (reader->isAttrib("ftype"))
        d.sourceType = SourceType(wordToIndex(fieldSourceWords, reader->attribToString("ftype"), DataSource));
    reader->readAttrib("formatting", d.formatting);
    reader->readAttrib("numwidth", d.numwidth);
    if (reader->isAttrib("format"))
        d.formatChar = reader->attribToLatin1("format");
    reader->readAttrib("precision", d.precision);
    reader->readAttrib("dateFormat", d.dateFormat);
    reader->readAttrib("localized", d.localized);
    reader->readAttrib("blankifzero", d.blankIfZero);
    reader->readAttrib("arg", d.arg);
    reader->readAttrib("numChars", d.numChars);
}

void VERadizoFieldItem::writeProps(VERadizoXMLWriter *writer)
{
    VERadizoFieldData const &d = *fieldData();
    const bool isNumber = d.dataType() == VERadizoData::Numeric;
    writer->writeAttribute("type", d.typeName());
    writer->writeIfNotEmpty("ftype", indexToWord(fieldSourceWords, d.sourceType));
    if (isNumber && d.formatting) {
        writer->writeTrueFalse("formatting", true);
        writer->writeInt("numwidth", d.numwidth);
        // A format character of 0 means that none was set, and 'f' is written for it.
        writer->writeAttribute("format", QChar(QLatin1Char(d.formatChar ? d.formatChar : 'f')));
        writer->writeInt("precision", d.precision);
        writer->writeTrueFalse("localized", d.localized);
    }
    // Can't write the attribute a second time, since a field is either numeric or text.
    writer->writeIfSet("localized", d.dataType() == VERadizoData::Text && d.localized);
    writer->writeIfSet("blankifzero", isNumber && d.blankIfZero);
    if (d.dataType() >= VERadizoData::Date && d.dataType() <= VERadizoData::Time)
        writer->writeAttribute("dateFormat", d.dateFormat);
    writer->writeIfNotEmpty("arg", d.arg);
    // A negative number is treated as 0 and so isn't written.
    writer->writeIfNotZero("numChars", qMax(0, d.numChars));
}

void VERadizoFieldItem::updateText(VERadizoEvaluator *evaluator)
{
    evaluator->evaluateField(this);
}

bool VERadizoFieldItem::isEmpty() const
{
    VERadizoFieldData &d = *fieldData();
    if (d.dataType() <= VERadizoData::Boolean && d.displayValue.isEmpty())
        return true;
    if (d.dataType() > VERadizoData::Boolean && !d.value().isValid())
        return true;
    // Each call stores the shown text as the last one, so a second call for the same record would
    // report it as repeated. The values A, A, B give false, true, false. Empty values return
    // earlier and leave lastValue alone: in A, empty, A the second A is still hidden.
    return d.hideRepeated && std::exchange(d.lastValue, d.displayValue) == d.displayValue;
}

void VERadizoFieldItem::paint(QPainter *painter, QStyleOptionGraphicsItem const *, QWidget *)
{
    const QString description = itemData()->description;
    // With the description "Total" and the text "sum" the editor shows "Total (sum)".
    paintInEditor(painter, Qt::red, description.isEmpty() ? text() : description + " (" + text() + ")");
}
