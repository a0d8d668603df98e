/*
 * Evaluates the items of a report against the current record: fields, print conditions, groups,
 * variables, texts, pictures, graphs and barcodes. The source type of an item selects a column
 * lookup, a parameter, a variable, a script or a template, and the result goes into the item's
 * data. A column lookup leaves its source, column, role and m_columnIsUnknown in members that the
 * next lookup overwrites, so they have to be read right after it. Messages go to the director, if
 * there is one. A variable first settles which detail feeds it and then adds the record,
 * identified by its place in the sources.
 */
#include "report/definition/veradizodef.h"
#include "report/definition/veradizogroup.h"
#include "report/definition/veradizolog.h"
#include "report/definition/veradizosection.h"
#include "report/definition/veradizovariable.h"
#include "report/files/veradizoutils.h"
#include "report/items/veradizofielditem.h"
#include "report/items/veradizotextitem.h"
#include "report/run/veradizoabstractdirector.h"
#include "veradizodataformat.h"
#include "veradizoevaluator.h"
#include <QDate>
#include <QScopedValueRollback>

namespace {

// Maps the opening of a group expression to the number that is taken from the date inside its
// braces.
struct DatePart {
    char const *prefix;
    int (*of)(QDate);
};

// QDate counts weeks by ISO 8601, so 1 January 2021 gives week 53, and dayOfWeek() runs from 1 for
// Monday to 7 for Sunday: "$DAY{" is not the day of the month. An invalid date gives 0 for each
// part.
const DatePart dateParts[] = {
    {"$YEAR{", [](QDate date) { return date.year(); }},
    {"$MONTH{", [](QDate date) { return date.month(); }},
    {"$WEEK{", [](QDate date) { return date.weekNumber(); }},
    {"$DAY{", [](QDate date) { return date.dayOfWeek(); }},
};

// Tells whether a parameter's text refers to columns, parameters or variables and so may read
// differently on the next record.
bool holdsValueToken(QString const &text)
{
    return text.contains(QLatin1String("$D{")) || text.contains(QLatin1String("$P{")) || text.contains(QLatin1String("$V{"));
}

// Also compares the types: for QVariant "007" equals 7.
bool isSameItemValue(QVariant const &a, QVariant const &b)
{
    // The null check keeps a null string apart from an empty one, which compare as equal.
    return a.userType() == b.userType() && a.isNull() == b.isNull() && a == b;
}

// Roles other than these four leave the style as it is.
void applyAppearanceRole(VERadizoLabelData *style, int role, QVariant const &value)
{
    // Models may answer the colour roles with a brush or with a colour. Of a brush only the colour
    // is kept, not its pattern.
    const auto color = [&value] { return value.userType() == QMetaType::QBrush ? value.value<QBrush>().color() : value.value<QColor>(); };
    if (role == Qt::FontRole)
        style->font = value.value<QFont>();
    else if (role == Qt::TextAlignmentRole)
        style->alignment = Qt::Alignment(QFlag(value.toInt()));
    else if (role == Qt::BackgroundRole)
        style->backcolor = color();
    else if (role == Qt::ForegroundRole)
        style->forecolor = color();
}

}

// Returns whether a value was found. A field without text keeps its old value; otherwise the value
// is replaced even if nothing was found, so that a record never shows the data of the one before.
bool VERadizoEvaluator::evaluateField(VERadizoFieldItem *field)
{
    VERadizoFieldData *data = field->fieldData();
    // A copy, because line breaks and quote placeholders are changed below while the field keeps
    // its text as typed.
    QString text = field->text();
    if (text.isEmpty())
        return false;
    if (data->sourceType != VERadizoItem::Expression && data->sourceType != VERadizoItem::Template)
        text.remove(QLatin1Char('\n'));                 // line breaks typed after a name
    QVariant value;                                     // empty if nothing is found, not the last record's value
    VERadizoExpansion expansion;
    bool found = false;
    switch (data->sourceType) {
    case VERadizoItem::DataSource:
        // Goes through the field's remembered column where possible, which saves parsing the name
        // for each record.
        found = updateFieldFromDataSource(text, value, field);
        tellMissingColumn(field, found);
        break;
    case VERadizoItem::Parameter:
        // The parameter is written straight into the field's data. It is copied to value here
        // because the swap at the end would otherwise replace it with an empty one.
        found = evaluateParameterField(field, text);
        value = data->value();
        break;
    case VERadizoItem::Variable:
    case VERadizoItem::SystemVariable:
        found = data->sourceType == VERadizoItem::Variable ? getVariableValue(text, value) : getSysVarValue(text, value);
        // The lookup reports an unknown name through this marker value. In a text field the marker
        // stays as the field's value, next to the message for the director.
        if (value == unknownVariable)
            expansion.fail(tr("There is no such variable."));
        break;
    case VERadizoItem::Expression:
        expansion = evaluateExpression(text, value);
        // A script that ends without a result leaves value invalid, which counts as not found but
        // is no error.
        found = value.isValid();
        break;
    case VERadizoItem::Template:
        // Quote marks may be stored as placeholders, which have to become real quotes before the
        // text is expanded.
        quoteMarkReplace(text, false);
        expansion = expanded(text, VERadizoQuoting().localized(data->localized));
        found = expansion.succeeded();
        value = expansion.text;
        break;
    default:
        value = data->value();
    }
    if (data->localized && data->dataType() == VERadizoData::Text) {
        // A remembered column can be asked for its decimals directly. Otherwise they are
        // determined from the source type and the text.
        const bool remembered = data->sourceType == VERadizoItem::DataSource && data->lookupDataSource;
        data->valueDecimals = remembered ? data->lookupDataSource->decimals(data->lookupColumn) : decimalsOf(data->sourceType, text);
    }
    if (!expansion.error.isEmpty()) {
        tell(field, expansion.error);
        // A text field keeps the message as its value, so that the error can be seen in the
        // report.
        if (data->dataType() != VERadizoData::Text)
            value.clear();                              // a message is no number or date
    }
    // Swapping avoids a copy; the old value goes away with the local variable.
    data->valueRef().swap(value);
    // Has to follow the swap, because the formatter is given nothing but the field.
    VERadizoDataFormat::formatField(field);
    // A size that was adjusted to the previous value no longer holds for this one.
    data->sizeAdjusted = false;
    return found;
}

// Fetches a parameter once if its value is constant, and anew on each call if it contains tokens.
// With "Total: $V{sum}" the flag stays false and the text is expanded for each record; with
// "Total" the first call settles it.
bool VERadizoEvaluator::evaluateParameterField(VERadizoFieldItem *field, QString const &name)
{
    VERadizoFieldData *data = field->fieldData();
    if (data->parameterEvaluated)
        return true;
    // Starts from the parameter again, because the previous call has overwritten the field's value
    // with the expanded text, which has no tokens left.
    getParameterValue(name, data->valueRef());
    // Numbers, dates and other types give an empty text here, so they hold no token and count as
    // settled.
    QString text = data->value().userType() == QMetaType::QString ? data->value().toString() : QString();
    data->parameterEvaluated = !holdsValueToken(text);
    if (!data->parameterEvaluated) {
        text = withValues(text, VERadizoQuoting::PlainText);
        unmask(text);
        data->setValue(text);
    }
    return true;
}

// Reads the field's column and remembers where it was found. Later calls skip the parsing as long
// as the same source is current.
bool VERadizoEvaluator::updateFieldFromDataSource(QString const &expression, QVariant &value, VERadizoFieldItem *field)
{
    VERadizoFieldData *data = field->fieldData();
    VERadizoDataSource const *current = m_director ? m_director->currentDataSource() : nullptr;
    bool found = true;
    // A name without a source id belongs to whichever source is current, so a lookup made under
    // another source must not be reused. A column below 0 means that the expression names a row or
    // that the source is read by name, and then the whole expression is evaluated again.
    if (data->lookupDataSource && data->lookupColumn >= 0 && data->lookupFrom == current) {
        value = data->lookupDataSource->value(data->lookupColumn, &found, data->lookupRole);
        // The short way bypasses readReference(), so it has to tell the director itself that the
        // row has been read.
        if (m_director && m_director->isRenderingDetail())
            m_director->currentRowIsRead(data->lookupDataSource);
    } else if ((found = getDataSourceValue(expression, value))) {
        // Copies what getDataSourceValue() has just left in the members. For an expression with a
        // function the source is null, which keeps the short way closed.
        data->lookupDataSource = m_lookupDataSource;
        data->lookupFrom = current;
        data->lookupColumn = m_lookupColumn;
        data->lookupRole = m_lookupRole;
    }
    if (found)
        updateFieldAppearance(field);
    return found;
}

// Takes font, alignment and colours from the model's roles for the field's cell. Needs the
// remembered source and column, so it does nothing for expressions with a function or a row.
bool VERadizoEvaluator::updateFieldAppearance(VERadizoFieldItem *field)
{
    VERadizoFieldData *data = field->fieldData();
    const VERadizoDataSource *source = data->lookupDataSource;
    if (!source || !source->useAppearanceRoles() || data->lookupColumn < 0)
        return false;
    // Goes back to the field's own style first. Otherwise a record without a value for some role
    // would keep the look of an earlier record.
    if (!source->appearanceRoles().isEmpty())
        field->restoreTextStyle();
    bool found = true;
    for (int role : source->appearanceRoles()) {
        const QVariant value = source->value(data->lookupColumn, &found, role);
        if (value.isValid())
            applyAppearanceRole(data, role, value);
    }
    return found;
}

// Decides whether the item prints, and stores the answer in its data.
bool VERadizoEvaluator::evaluatePrintWhen(VERadizoItem *item)
{
    VERadizoItemData *data = item->itemData();
    // A field's last value is that of its first attempt, which wasn't printed.
    if (m_secondAttempt && data->printWhenResult && item->objectType() == VERadizoItem::Field)
        static_cast<VERadizoFieldItem *>(item)->clearLastValue();
    // A condition replaces the test for emptiness: an empty item with a condition that is true
    // does print.
    data->printWhenResult = data->printWhen.isEmpty() ? !item->isEmpty() : evaluatePrintWhen(data->printWhen);
    // The item's action follows only a positive answer, and only if this evaluator may modify
    // items.
    if (data->printWhenResult && m_modifies)
        item->printWhenTrueAction(this);
    return data->printWhenResult;
}

// Tries the keywords first, then expands the tokens and runs the rest as a script. An error and a
// script without a result both mean that nothing is printed.
bool VERadizoEvaluator::evaluatePrintWhen(QString const &expression)
{
    if (expression.isEmpty())
        return true;
    // The keywords ask about rows and details, so they need a director. Without one the text goes
    // on to be treated as a script.
    if (const std::optional<bool> decision = m_director ? evaluateKeyword(expression) : std::nullopt)
        return *decision;
    VERadizoExpansion condition = expanded(expression, VERadizoQuoting::Script);
    QVariant prints = condition.text;
    // Plain truth values don't need the script engine. If "$P{show}" expands to "0", the text
    // itself is converted by toBool() and gives false.
    if (condition.succeeded() && prints != QLatin1String("1") && prints != QLatin1String("true") && prints != QLatin1String("0")
        && prints != QLatin1String("false")) {
        // Drops the condition's text, which toBool() would take for true if the script returned
        // nothing.
        prints.clear();
        // A failed script with a valid value has returned its error message; without one it just
        // had no result.
        if (!evaluateScript(condition.text, prints) && prints.isValid())
            condition.fail(prints.toString());
    }
    if (!condition.error.isEmpty()) {
        qCDebug(veradizoLog, "Evaluate printWhen error: %s", qUtf8Printable(condition.text));
        tell(expression, condition.error);
    }
    return condition.succeeded() && prints.toBool();
}

// Rows count from 0, so "@EVEN" is the second, the fourth…
std::optional<bool> VERadizoEvaluator::evaluateKeyword(QString const &keyword)
{
    const auto is = [&keyword](char const *word) { return keyword == QLatin1String(word); };
    if (is("%2") || is("@EVEN"))
        return m_director->currentRow() % 2 != 0;
    if (is("!%2") || is("@ODD"))
        return m_director->currentRow() % 2 == 0;
    // Comparing the flag with the keyword serves both words: before the end the flag is false, so
    // "@ISNOTFINISHED" gives false == false, which is true.
    if (is("@ISFINISHED") || is("@ISNOTFINISHED"))
        return m_director->flag(VERadizoAbstractDirector::Finished) == is("@ISFINISHED");
    // These conditions move the report to the next record as a side effect. Of the four, only
    // "@NEXT_TRUE" lets the item print afterwards.
    if (is("@SKIP_NEXT") || is("@NEXT") || is("@NEXT_FALSE") || is("@NEXT_TRUE"))
        return stepRecord(is("@NEXT_TRUE"));
    // An empty optional tells the caller that the text is no keyword and has to be evaluated as a
    // script.
    if (!is("@DS2"))
        return std::nullopt;
    const VERadizoSection *detail = m_director->currentDetail();
    if (!detail || detail->secondaryDataSourceId.isEmpty() || !m_reportDef)
        return false;
    const VERadizoDataSource *second = m_reportDef->dataSource(detail->secondaryDataSourceId);
    return second && second->isAvailable();
}

// Moves to the next record and returns whether the item prints. If there is no further record, it
// ends the report and the item doesn't print.
bool VERadizoEvaluator::stepRecord(bool thenPrint)
{
    // The first attempt has already moved to the next record. Moving again would skip one, so the
    // answer comes from the state that is left.
    if (m_secondAttempt)
        return thenPrint && !m_director->flag(VERadizoAbstractDirector::Finished);
    if (!m_director->nextRecord(nullptr)) {
        m_director->finish();
        return false;
    }
    // The detail's items and the variables were evaluated for the previous record and have to
    // catch up with the new one, as printing goes on.
    if (thenPrint) {
        m_director->updateCurrentDetailItems();
        m_director->updateVariables();
    }
    return thenPrint;
}

// Sets the group's value for the current record, from a template with scripts, a column or a part
// of a date. Returns false only if the template fails; a missing column gives "NULL" and true.
bool VERadizoEvaluator::evaluateGroup(VERadizoGroup *group)
{
    QString expression = group->expression();
    if (expression.contains(QLatin1String("<%"))) {
        const VERadizoExpansion value = expanded(expression);
        group->setValue(value.text);
        return value.succeeded();
    }
    const auto part = std::find_if(std::begin(dateParts), std::end(dateParts),
                                   [&](DatePart const &p) { return expression.startsWith(QLatin1String(p.prefix)); });
    const bool ofDate = part != std::end(dateParts);
    // Leaves the column between the braces: "$YEAR{orders.date}" loses its 6 leading characters
    // and then everything from the closing brace, which gives "orders.date".
    if (ofDate)
        expression = expression.mid(int(qstrlen(part->prefix))).section(QLatin1Char('}'), 0, 0);
    expression.remove(QLatin1Char('\n'));
    QVariant value;
    const bool found = getDataSourceValue(expression, value);
    if (!found && !expression.isEmpty() && m_columnIsUnknown && m_director)     // else all records silently form one group
        m_director->warn(group->groupId() + QLatin1String(": ") + tr("There is no column %1.").arg(expression));
    // Records without a value share the text "NULL". With a date, only the part counts: May 2025
    // and May 2026 both give "5" for "$MONTH{".
    if (!found)
        group->setValue(QStringLiteral("NULL"));
    else
        group->setValue(ofDate ? QString::number(part->of(VERadizoData::toDateTime(value).date())) : VERadizoData::plainText(value));
    return true;
}

// Reads what a variable adds for the current record. As long as m_totalInput points to input, the
// lookups also note there which sources and columns they touch.
bool VERadizoEvaluator::readInput(QString const &expression, bool isScript, TotalInput &input)
{
    // Restored on each way out, so that later lookups don't add to an input that no longer exists.
    const QScopedValueRollback<TotalInput *> reads(m_totalInput, &input);
    if (!isScript)
        return getDataSourceValue(expression, input.value);
    const VERadizoExpansion result = expanded(expression);
    // An empty result leaves the value invalid, which evaluateVariable() takes as nothing to add.
    // Adding 0 instead could change a minimum or an average.
    if (!result.text.trimmed().isEmpty())
        input.value = result.text.toDouble();
    return result.succeeded();
}

// Returns which detail feeds a total: the current one, another one or none. The source of the detail must have all columns
// of the expression. If no detail has them, the current one feeds the total if its source accepts any name as a column. The
// result is cached until the next detail begins.
VERadizoEvaluator::SettledTotal VERadizoEvaluator::settledTotal(VERadizoVariable const *variable, bool isScript)
{
    if (!m_director || !m_reportDef)
        return {};
    // Finding the feed means expanding the expression and checking the details, too much to repeat
    // for each record.
    if (const auto known = m_totals.constFind(variable); known != m_totals.cend())
        return *known;
    TotalInput input;
    // Makes the read a trial: names are collected, but no column is read and no script is run.
    input.isSought = true;
    readInput(variable->expression(), isScript, input);
    const QList<VERadizoSection *> details = m_reportDef->details();
    VERadizoSection const *current = m_director->currentDetail();
    // The second member is true if the expression names a column without a source id, or one that
    // wasn't found.
    SettledTotal total {TotalFeed::NoList, !input.columns.isEmpty()};
    // The order matters. The current detail wins if several have the columns, and a source that
    // accepts any name gets its turn only after no detail was found to have them.
    if (feeds(current, input))
        total.feed = TotalFeed::ThisList;
    else if (std::any_of(details.begin(), details.end(), [&](VERadizoSection const *detail) { return feeds(detail, input); }))
        total.feed = TotalFeed::AnotherList;
    else if (feeds(current, input, true))
        total.feed = TotalFeed::ThisList;
    return *m_totals.insert(variable, total);
}

// Adds the current record to a variable. The rows of the sources that are read identify the record, so that it is added
// only once. Sources that the current detail doesn't go through, and which stay on their row, are ignored for that. COUNT,
// and a script that reads no source, add an input on every call.
bool VERadizoEvaluator::evaluateVariable(VERadizoVariable *variable)
{
    const QString expression = variable->expression();
    const bool isScript = expression.contains(QLatin1String("<%"));
    variable->skipRecord();                             // corrections ignore this record, unless it is added below
    const SettledTotal total = settledTotal(variable, isScript);
    // Not an error: the variable is added to while the other detail prints.
    if (total.feed == TotalFeed::AnotherList)
        return true;
    TotalInput input;
    const bool found = total.feed == TotalFeed::ThisList && readInput(expression, isScript, input);
    QVector<VERadizoDataSource *> const &sources = input.sources;
    // The sources have been read before their first or after their last row, so there is no record
    // to add.
    if (!sources.isEmpty() && std::none_of(sources.begin(), sources.end(), [](auto *source) { return source->isOnRow(); }))
        return true;
    // Also reached if no detail feeds the total, because found is false then without any reading.
    if (!found) {
        isScript ? variable->fail() : variable->inputIsMissing();
        return false;
    }
    if (!isScript)
        variable->setDecimals(variable->function() == VERadizoVariable::Count ? 0 : decimalsOf(VERadizoItem::DataSource, expression));
    else if (!input.value.isValid())
        return true;

    VERadizoDataSource *current = m_director ? m_director->currentDataSource() : nullptr;
    // Stays the first source read, or the current one, if no source below identifies the record.
    VERadizoDataSource *related = sources.value(0, current);            // the innermost source that identifies the record
    QVector<int> record;
    bool comesAgain = false;
    // The director and the report definition exist here, because readReference() lists sources
    // only if both are set.
    for (VERadizoDataSource *source : sources) {
        m_director->currentRowIsRead(source);
        if (!m_director->walks(source) && source->openRole() != VERadizoDataSource::Child)
            continue;
        const QVector<int> place = source->place();
        // A longer place means a more deeply nested source. With places of sizes 1 and 2, the
        // second source becomes the related one, and the record consists of 3 numbers.
        if (record.isEmpty() || place.size() > related->place().size())
            related = source;
        record += place;
        comesAgain = comesAgain || m_director->comesAgain(source, m_reportDef->details());
    }
    variable->setRelatedDataSource(total.namesColumn ? current : related);
    // With this option a plain column of another source is not added here. Scripts are exempt.
    if (!isScript && related != current && m_reportDef && m_reportDef->option()->updateOnlyCurrentDataSourceVariables())
        return true;
    // updateOnce() gets the record's place to recognise it if it is evaluated twice. COUNT goes to
    // update() instead, which also serves inputs without a place, unless the current source is off
    // its rows.
    if (!record.isEmpty() && variable->function() != VERadizoVariable::Count)
        variable->updateOnce(input.value, record, comesAgain);
    else if (!record.isEmpty() || !current || current->isOnRow())
        variable->update(input.value);
    return true;
}

// Loads and expands the text of a text item. With a result pointer the text is handed to the
// caller, and setHtml() is not called.
bool VERadizoEvaluator::evaluateDynamicText(VERadizoItem *item, QString *result)
{
    auto *textItem = static_cast<VERadizoTextItem *>(item);
    const bool loaded = loadDynamicText(item);
    QString text = textItem->textData()->html;
    // The message about a missing file is not a template, so it is left out of the expansion.
    if (loaded && item->itemData()->isTemplate) {
        VERadizoTextData const &data = *textItem->textData();
        // Values that go into rich text are quoted for HTML; in plain text the same signs would
        // show up as markup.
        const VERadizoExpansion expansion = data.plain ? expanded(text, VERadizoQuoting().localized(data.localized))
                                                       : expandedHtml(text, VERadizoQuoting(VERadizoQuoting::Html).localized(data.localized));
        text = expansion.text;
        tell(item, expansion.error);
    }
    if (result)
        *result = text;
    else
        textItem->setHtml(text);
    return true;
}

// False: the file wasn't found, and the text is a message about that.
bool VERadizoEvaluator::loadDynamicText(VERadizoItem *item)
{
    VERadizoTextData *data = static_cast<VERadizoTextItem *>(item)->textData();
    QString name = item->text();
    if (data->sourceType == VERadizoItem::DataSource || data->sourceType == VERadizoItem::Parameter) {
        QVariant value;
        data->html = lookUp(data->sourceType, name, value) ? VERadizoData::plainText(value) : QString();
        if (!data->plain)
            data->html = VERadizoQuoting::toHtml(data->html);
        data->valueRef().clear();
    } else if (data->sourceType == VERadizoItem::File && name.contains(QLatin1Char('$'))) {
        // A file name with tokens may differ for each record, so the file is read each time. A
        // fixed name isn't handled here, and the text stays as it is.
        name = withValues(name, VERadizoQuoting::PlainText);
        if (!VERadizoUtils::fileToString(name, data->html))
            data->html.clear();
    } else if (data->sourceType == VERadizoItem::FileFromDataSource) {
        name = VERadizoData::plainText(dataSourceValue(name));
        if (!VERadizoUtils::fileToString(name, data->html)) {
            // The name comes from the data and is escaped, because the message around it is HTML.
            data->html = tr("File not found: <i>%1</i>").arg(name.toHtmlEscaped());
            return false;
        }
    }
    return true;
}

// Reloads a picture from a column only if the value has changed, and all others (from file
// names, parameters, addresses) every time.
bool VERadizoEvaluator::evaluateDynamicImage(VERadizoItem *item)
{
    VERadizoItemData *data = item->itemData();
    // Also decides about the tokens below: if m_dataAreInert is set, those in a column's value
    // stay unexpanded, while a name typed into the report is still expanded.
    const bool fromColumn = data->sourceType == VERadizoItem::DataSource || data->sourceType == VERadizoItem::FileFromDataSource
        || data->sourceType == VERadizoItem::UrlFromDataSource;
    QVariant value;
    if (fromColumn)
        tellMissingColumn(item, getDataSourceValue(item->text(), value));
    // An invalid value never ends here, so a column that isn't found replaces the picture of the
    // previous record.
    if (value.isValid() && isSameItemValue(value, data->value()))
        return true;
    data->setValue(value);
    // With an evaluator, tokens in file names are expanded.
    return item->applyValue(fromColumn && m_dataAreInert ? nullptr : this);
}

// Stores the value for each source type, but applies it only if it comes straight from a column.
bool VERadizoEvaluator::evaluateDynamicGraph(VERadizoItem *item)
{
    item->itemData()->setValue(dataSourceValue(item->text()));
    if (item->itemData()->sourceType == VERadizoItem::DataSource)
        item->applyValue(this);
    return true;
}

// Evaluates the barcode's text and redraws it only if the value has changed. Items of other source
// types are left alone.
bool VERadizoEvaluator::evaluateDynamicBarcode(VERadizoItem *item)
{
    VERadizoItemData *data = item->itemData();
    QString text = item->text();
    QVariant value;
    VERadizoExpansion expansion;
    if (data->sourceType == VERadizoItem::Expression) {
        expansion = evaluateExpression(text, value);
    } else if (data->sourceType == VERadizoItem::Template) {
        quoteMarkReplace(text, false);
        expansion = expanded(text);
        value = expansion.text;
    } else if (data->sourceType == VERadizoItem::DataSource || data->sourceType == VERadizoItem::Parameter) {
        // A failed lookup sets no error text, so tell() stays silent and a missing column is
        // reported once, by tellMissingColumn().
        expansion.missing = !lookUp(data->sourceType, text, value);
        tellMissingColumn(item, !expansion.missing);
    } else {
        return true;
    }
    tell(item, expansion.error);
    if (!expansion.succeeded())
        value.clear();                                  // shows no barcode instead of one with the error's text
    if (!isSameItemValue(value, data->value())) {
        data->setValue(value);
        item->applyValue(this);
    }
    return true;
}

// Warns if a column doesn't exist: on paper it would look like an empty one.
void VERadizoEvaluator::tellMissingColumn(VERadizoItem const *item, bool found) const
{
    // m_columnIsUnknown belongs to the latest lookup, so this has to be called right after it. A
    // column that exists but yields no value causes no warning.
    if (!found && m_columnIsUnknown && m_director)
        m_director->warn(item->nameInReport() + QLatin1String(": ") + tr("There is no column %1.").arg(item->text()));
}

void VERadizoEvaluator::tell(VERadizoItem const *item, QString const &error) const
{
    // An empty text means no error, so callers can pass on the error of an expansion without
    // checking it.
    if (!error.isEmpty())
        tell(item->nameInReport(), error);
}

void VERadizoEvaluator::tell(QString const &where, QString const &error) const
{
    if (m_director)
        m_director->expressionFailed(where, error);
}
