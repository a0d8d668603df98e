/*
 * Applies format lines to a font and two colours, and notes which of the three were changed.
 * evaluate() goes through the lines, evaluateLine() splits each into tag and value and has the
 * evaluator fill in values or run a script, and evaluateTag() stores the result. Call setFont()
 * with the item's font first, because a font tag alters a single property and keeps the others.
 * The flags for changes are never set back here.
 */
#include "veradizoconditionalformat.h"
#include "veradizoevaluator.h"

namespace {

// A row that connects a tag with the font property it sets. With needsPositive, a value below 1 or
// one that isn't a number is ignored.
struct FontTag {
    char const *name;
    void (*apply)(QFont &, QVariant const &);
    bool needsPositive = false;
};

// To support another font tag, add a row. Values may be texts: toBool() takes "false", "0" and an
// empty text as false and other texts as true. The weight is capped at 99, the largest that QFont
// accepts here, and the capitalization is kept within the values of its enumeration before the
// cast.
const FontTag fontTags[] = {
    {"font-family", [](QFont &font, QVariant const &v) { font.setFamily(v.toString()); }},
    {"font-bold", [](QFont &font, QVariant const &v) { font.setBold(v.toBool()); }},
    {"font-italic", [](QFont &font, QVariant const &v) { font.setItalic(v.toBool()); }},
    {"font-underline", [](QFont &font, QVariant const &v) { font.setUnderline(v.toBool()); }},
    {"font-size", [](QFont &font, QVariant const &v) { font.setPointSize(v.toInt()); }, true},
    {"font-weight", [](QFont &font, QVariant const &v) { font.setWeight(qMin(v.toInt(), 99)); }, true},
    {"font-strikeout", [](QFont &font, QVariant const &v) { font.setStrikeOut(v.toBool()); }},
    {"letter-spacing", [](QFont &font, QVariant const &v) { font.setLetterSpacing(QFont::PercentageSpacing, v.toInt()); }},
    {"capitalization", [](QFont &font, QVariant const &v) { font.setCapitalization(QFont::Capitalization(qBound(0, v.toInt(), 4))); }},
};

// An unknown colour name leaves both the colour and its flag as they were.
void takeNamedColor(QVariant const &name, QColor &color, bool &changed)
{
    const QColor named(name.toString());
    if (named.isValid()) {
        color = named;
        changed = true;
    }
}

}

bool VERadizoConditionalFormat::evaluate(QString const &code, VERadizoEvaluator *evaluator)
{
    bool succeeded = true;
    int number = 0;
    for (QStringRef const &line : code.splitRef(QLatin1Char('\n'))) {
        // Skipped lines count too, so that the number in a message matches the line in the format
        // code.
        number++;
        // One bad line doesn't stop the others: their formats are still applied.
        if (!line.trimmed().isEmpty() && !line.startsWith(QLatin1String("$V{")) && !evaluateLine(line.toString(), number, evaluator))
            succeeded = false;
    }
    return succeeded;
}

bool VERadizoConditionalFormat::evaluateLine(QString const &line, int number, VERadizoEvaluator *evaluator)
{
    bool succeeded = true;
    // Notes the failure but doesn't leave evaluateLine(); a later message replaces an earlier one.
    const auto fail = [&](QString const &message) {
        setError(message);
        succeeded = false;
    };
    const QString tag = line.section(QLatin1Char(':'), 0, 0).trimmed();
    if (tag.isEmpty())
        fail(tr("Invalid tag or missing colon at line %1").arg(number));
    // Takes everything after the first colon, so a script keeps its own colons. For a plain value
    // the next step cuts at the second one: "color: red: note" gives "red".
    QString expression = line.section(QLatin1Char(':'), 1).trimmed();
    const auto isScript = [&expression] { return expression.startsWith(QLatin1Char('{')); };
    if (!isScript())                                    // scripts may contain colons: "a ? b : c"
        expression = expression.section(QLatin1Char(':'), 0, 0).trimmed();
    // Values are inserted before the script runs, so they need quoting that suits the place where
    // they land.
    expression = evaluator->withValues(expression, isScript() ? VERadizoQuoting::Script : VERadizoQuoting::PlainText);
    // A tag without a value changes nothing and isn't an error.
    if (expression.isEmpty())
        return succeeded;
    QVariant value;
    if (!isScript())
        value = expression;
    else if (!evaluator->evaluateScript(expression, value)) {
        if (!value.isValid())
            return succeeded;                           // no result: the format isn't changed
        fail(tr("Error in script expression at line %1: %2").arg(number).arg(value.toString()));
    }
    if (!evaluateTag(tag, value))
        fail(tr("Invalid tag: %1").arg(tag));
    return succeeded;
}

bool VERadizoConditionalFormat::evaluateTag(QString const &tag, QVariant const &value)
{
    const auto is = [&tag](char const *name) { return tag.compare(QLatin1String(name), Qt::CaseInsensitive) == 0; };
    if (is("color")) {
        takeNamedColor(value, m_color, m_colorChanged);
        return true;
    }
    if (is("background-color")) {
        takeNamedColor(value, m_backColor, m_backColorChanged);
        // True even if the name isn't a colour: the result tells whether the tag is known, not
        // whether the value was usable.
        return true;
    }
    const auto row = std::find_if(std::begin(fontTags), std::end(fontTags), [&](FontTag const &t) { return is(t.name); });
    if (row == std::end(fontTags))
        return false;
    // "font-size: 0" or "font-size: abc" keeps the font and doesn't set the flag.
    if (!row->needsPositive || value.toInt() >= 1) {
        row->apply(m_font, value);
        m_fontChanged = true;
    }
    return true;
}
