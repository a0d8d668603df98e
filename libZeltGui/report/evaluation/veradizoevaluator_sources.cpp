/*
 * Resolves names of columns such as "orders.Amount,3:e" and reads their values from the data
 * sources. An expression is split into source, column, row, role and function by parseReference(),
 * or matched as a whole name by findByName(), and readReference() then fetches the value. Each
 * lookup resets and refills the m_lookup members and m_columnIsUnknown, from which callers
 * remember a column or warn about a missing one. If a total is being read, the sources and columns
 * are noted in m_totalInput as well, and feeds() compares them with what a detail provides.
 */
#include "report/definition/veradizodef.h"
#include "report/definition/veradizosection.h"
#include "report/run/veradizoabstractdirector.h"
#include "veradizoevaluator.h"
#include <QRegularExpression>

namespace {

// This list, the argument counts and the enum below run in parallel, so a new function needs an
// entry at the same position in each. The null pointer ends the search.
char const *const valueFunctionNames[] = {"MID", "LEFT", "RIGHT", "USERFUNC", nullptr};
const int valueFunctionArguments[] = {2, 1, 1, 1, 0};
enum ValueFunctionIndex { MidFunction, LeftFunction, RightFunction, UserFunction };

char const *const dataSourceFunctionNames[] = {"rowCount", "isAvailable", "isValid", "isEmpty", "isNotEmpty", "update", nullptr};

struct RoleSuffix {
    char const *suffix;
    int role;
};

// The suffixes include the colon, so "Name:hd" doesn't end with ":d" and the order of the rows
// doesn't matter.
const RoleSuffix roleSuffixes[] = {
    {":e", Qt::EditRole},
    {":u", Qt::UserRole},
    {":d", Qt::DisplayRole},
    {":c", Qt::DecorationRole},
    {":h", VERadizoDataSource::HeaderEdit},
    {":hd", VERadizoDataSource::HeaderDisplay},
    {":hc", VERadizoDataSource::HeaderDecoration},
    {":hu", VERadizoDataSource::HeaderUser},
    {":ht", VERadizoDataSource::HeaderToolTip},
};

// Compares only the beginning, because the arguments follow the name: "left(3)" gives 1 with the
// list of value functions. Returns -1 if no name fits.
int functionThatBegins(QString const &text, char const *const *names)
{
    for (int i = 0; names[i]; i++) {
        if (text.startsWith(QLatin1String(names[i]), Qt::CaseInsensitive))
            return i;
    }
    return -1;
}

// True if the source really has the column: some sources return the first column for any name. A number is a valid name.
bool hasColumn(VERadizoDataSource const *source, QString const &name)
{
    static const QRegularExpression number(QStringLiteral("^(col)?\\d+$"));
    const int column = source && source->isOpened() ? source->columnIndexByName(name) : -1;
    // ColumnByName stands for a source that is read by name and has no index to check. An index
    // alone isn't enough, hence the second question to the source.
    return column == VERadizoDataSource::ColumnByName || (column >= 0 && (source->hasColumn(name) || name.contains(number)));
}

void applyValueFunction(QString const &function, QVariant &value, VERadizoDataSource *source)
{
    // "MID(2,3)" leaves "2,3". Positions count from 0, so "abcdef" becomes "cde". An argument that
    // is missing or no number counts as 0.
    const QString arguments = function.chopped(1).mid(function.indexOf(QLatin1Char('(')) + 1).trimmed();
    const auto argument = [&arguments](int n) { return arguments.section(QLatin1Char(','), n, n).toInt(); };
    switch (functionThatBegins(function, valueFunctionNames)) {
    case MidFunction:
        value = VERadizoData::plainText(value).mid(argument(0), argument(1));
        break;
    case LeftFunction:
        value = VERadizoData::plainText(value).left(argument(0));
        break;
    case RightFunction:
        value = VERadizoData::plainText(value).right(argument(0));
        break;
    case UserFunction:
        // Gets the value unconverted and the arguments as one text, which the source has to split
        // itself.
        value = source->getUserFunctionValue(value, arguments);
        break;
    }
}

}

char const *const *VERadizoEvaluator::availableValueFunctions()
{
    return valueFunctionNames;
}

int const *VERadizoEvaluator::availableValueFunctionArguments()
{
    return valueFunctionArguments;
}

char const *const *VERadizoEvaluator::availableDataSourceFunctions()
{
    return dataSourceFunctionNames;
}

int VERadizoEvaluator::functionType(QString const &name)
{
    if (functionThatBegins(name, valueFunctionNames) >= 0)
        return ValueFunction;
    return functionThatBegins(name, dataSourceFunctionNames) >= 0 ? DataSourceFunction : NoFunction;
}

// Evaluates a column expression; false means that nothing was found. The expression itself may
// come from a parameter if it starts with "$P{".
bool VERadizoEvaluator::getDataSourceValue(QString const &expression, QVariant &value)
{
    QString text = expression;
    if (text.startsWith(QLatin1String("$P{")))
        evaluate(text, VERadizoItem::Parameter);
    // Reset before the first return, so that a caller never sees the source or column of an
    // earlier lookup. The column counts as unknown until a source has been found.
    m_lookupDataSource = nullptr;
    m_lookupColumn = -1;
    m_columnIsUnknown = true;
    // Serves as a column that exists without any source. For a group it gives the same value on
    // each record.
    if (expression == QLatin1String("%CONST")) {
        value = QStringLiteral("0");
        return true;
    }
    Reference reference;
    const auto readsName = [&] { return findByName(text, reference) && readReference(reference, value); };
    const auto readsExpression = [&] { return parseReference(text, reference) && readReference(reference, value); };
    // A whole name first: "Amount, EUR" would otherwise be read as a row of "Amount".
    const bool mayMislead = text.contains(QLatin1Char(',')) || text.contains(QLatin1Char(':'));
    const bool found = !expression.isEmpty() && (mayMislead ? readsName() || readsExpression() : readsExpression() || readsName());
    // Noted only after both ways have failed. lacksColumn keeps feeds() from accepting the name,
    // even for a source that takes any name.
    if (!found && m_columnIsUnknown && isSeekingTotal()) {
        m_totalInput->columns.append(text);
        m_totalInput->lacksColumn = true;
    }
    return found;
}

// Finds columns whose name, or source id, contains signs of the expression syntax: a query's column "count(*)", a
// list's "Price (net)", a source "sales.2026".
bool VERadizoEvaluator::findByName(QString const &text, Reference &reference) const
{
    const auto take = [&reference](VERadizoDataSource const *source, QString const &id, QString const &column) {
        const int index = source && source->isOpened() ? source->columnIndexByName(column) : -1;
        // Requires the exact name, because a source may return an index for a name that it doesn't
        // have.
        if (index < 0 || source->columnName(index) != column)
            return false;
        // Clears what a failed parse may have left, such as a row or a function.
        reference = Reference();
        reference.sourceId = id;
        reference.column = column;
        return true;
    };
    const QList<VERadizoDataSource *> sources = m_reportDef ? m_reportDef->orderedDataSources() : QList<VERadizoDataSource *>();
    // The current source is tried with the whole text, then each source whose id begins it. With a
    // source "sales.2026", the text "sales.2026.net" gives the column "net", which splitting at
    // the dots would miss.
    return take(m_director ? m_director->currentDataSource() : nullptr, QString(), text)
        || std::any_of(sources.begin(), sources.end(), [&](VERadizoDataSource const *source) {
               return text.startsWith(source->id() + QLatin1Char('.')) && take(source, source->id(), text.mid(source->id().size() + 1));
           });
}

// Returns an invalid value if the column isn't found.
QVariant VERadizoEvaluator::dataSourceValue(QString const &expression)
{
    QVariant value;
    return getDataSourceValue(expression, value) ? value : QVariant();
}

bool VERadizoEvaluator::parseReference(QString const &expression, Reference &reference) const
{
    if (!parseDataSourceExpression(expression, reference.sourceId, reference.column, reference.function, reference.functionKind))
        return false;
    // The role has to be removed first, as its suffix stands at the end: "Amount,3:e" becomes
    // "Amount,3" and then column "Amount" with row 3.
    reference.role = getItemRoleInfo(reference.column);
    if (const int comma = reference.column.indexOf(QLatin1Char(',')); comma >= 0) {
        reference.row = reference.column.section(QLatin1Char(','), 1, 1).toInt();
        reference.column.truncate(comma);
    }
    return true;
}

// Fetches the value of a parsed reference and leaves source, column and role for the caller.
// Returns true for a source that exists but isn't open, with the value unchanged.
bool VERadizoEvaluator::readReference(Reference const &reference, QVariant &value)
{
    VERadizoDataSource *source = nullptr;
    if (reference.sourceId.isEmpty())
        source = m_director ? m_director->currentDataSource() : nullptr;
    else if (m_reportDef)
        source = m_reportDef->dataSource(reference.sourceId);
    m_lookupDataSource = source;
    m_lookupColumn = -1;
    m_lookupRole = reference.role;
    m_columnIsUnknown = !source;
    // Notes what a total depends on. Functions of a source, such as rowCount(), read no record,
    // and a scan block goes through its rows by itself, so neither identifies the record to add.
    if (m_totalInput && m_director && m_reportDef && source && reference.functionKind != DataSourceFunction && !m_scans) {
        m_totalInput->sources.append(source);
        if (reference.sourceId.isEmpty())
            m_totalInput->columns.append(reference.column);
        // Found, but empty: evaluateVariable() sees that no source is on a row and adds nothing,
        // instead of reporting a missing column.
        if (!source->isOnRow()) {
            value.clear();
            return true;
        }
    }
    if (!source || !source->isOpened())
        return source != nullptr;

    // A function of the source needs no column. The 0 only keeps the next line from calling it
    // unknown.
    const int column = reference.functionKind == DataSourceFunction ? 0 : source->columnIndexByName(reference.column);
    m_columnIsUnknown = column < 0 && column != VERadizoDataSource::ColumnByName;
    // While the feed of a total is sought, it is enough to know that the column exists.
    if (m_columnIsUnknown || isSeekingTotal())
        return !m_columnIsUnknown;
    // Moving to a given row would disturb the director if it is going through this source, so the
    // row is kept in that case.
    const VERadizoRowKeeper keeper(reference.row && m_director && m_director->walks(source) ? source : nullptr);
    if (reference.row)
        source->moveTo(*reference.row);
    bool found = true;
    if (reference.functionKind != DataSourceFunction) {
        value = column < 0 ? source->value(reference.column, &found, reference.role) : source->value(column, &found, reference.role);
        // With a given row the column isn't passed on. A field would otherwise remember it and
        // read the current row next time.
        m_lookupColumn = reference.row ? -1 : column;
        // Values from a given row or from a scan block don't count as reading the detail's current
        // row.
        if (m_director && m_director->isRenderingDetail() && !reference.row && !m_scans)
            m_director->currentRowIsRead(source);
    }
    if (reference.functionKind != NoFunction) {
        evaluateFunctionValue(reference.function, reference.functionKind, value, source);
        // Makes a field evaluate the whole expression again next time, because its remembered
        // column would give the value without the function.
        m_lookupDataSource = nullptr;
    }
    return found;
}

// True if the detail provides all sources and columns that a total reads. If the expression names a column of the detail's
// own source, it may also look up values in other sources that are opened at the start.
bool VERadizoEvaluator::feeds(VERadizoSection const *detail, TotalInput const &input, bool byAnyName) const
{
    VERadizoDataSource const *list = detail ? detail->dataSource : nullptr;
    // Accepts the column as a whole name or in parsed form, but not if the parsed form names a
    // source, since the question is about the detail's own list.
    const auto has = [&](QString const &column) {
        Reference parsed;
        return hasColumn(list, column) || (parseReference(column, parsed) && parsed.sourceId.isEmpty() && hasColumn(list, parsed.column));
    };
    const bool isOfList = std::any_of(input.columns.begin(), input.columns.end(), has);
    const auto hasRows = [&](VERadizoDataSource const *source) {
        return (isOfList && (source->openRole() == VERadizoDataSource::Begin || source == m_director->currentDataSource()))
            || m_director->mayFeed(detail, source, m_reportDef->details());
    };
    // Both tests hold for empty lists, so a script that reads no source is fed by the current
    // detail.
    return std::all_of(input.sources.begin(), input.sources.end(), hasRows)
        && (byAnyName ? !input.lacksColumn : std::all_of(input.columns.begin(), input.columns.end(), has));
}

// Splits at the dots: "Amount", "orders.Amount", "orders.rowCount()" and "orders.Amount.LEFT(3)"
// are valid. Without a source id the current source is meant. Names that contain dots themselves
// are left to findByName().
bool VERadizoEvaluator::parseDataSourceExpression(QString const &expression, QString &sourceId, QString &column, QString &function,
                                                  int &kind) const
{
    QVector<QStringRef> parts = expression.splitRef(QLatin1Char('.'));
    kind = NoFunction;
    function.clear();
    if (parts.size() > 3)
        return false;
    // The last of three parts is taken as a value function without checking its name. With fewer
    // parts, the parenthesis marks a function.
    if (parts.size() == 3 || parts.last().contains(QLatin1Char('('))) {
        function = parts.last().toString();
        kind = parts.size() == 3 ? ValueFunction : functionType(function);
        parts.removeLast();
        // A value function needs a column to work on, so "LEFT(3)" alone is rejected, while
        // "rowCount()" alone applies to the current source.
        if (kind == NoFunction || (kind == ValueFunction && parts.isEmpty()))
            return false;
    }
    column = kind == DataSourceFunction ? QString() : parts.takeLast().toString();
    sourceId = parts.value(0).toString();
    return true;
}

// Returns the role that the name asks for and removes its suffix from the name. A name with a
// colon but no known suffix stays whole and gives the plain value.
int VERadizoEvaluator::getItemRoleInfo(QString &column)
{
    // Takes the name out of "$D{Amount:e}", which leaves "Amount:e" for the search below. What
    // stands outside the braces is dropped.
    if (const int token = column.indexOf(QLatin1String("$D{")); token >= 0) {
        if (const int end = column.indexOf(QLatin1Char('}'), token); end >= 0)
            column = column.mid(token + 3, end - token - 3);
    }
    const int colon = column.indexOf(QLatin1Char(':'));
    if (colon < 0)
        return VERadizoDataSource::PlainValue;
    for (RoleSuffix const &row : roleSuffixes) {
        if (column.endsWith(QLatin1String(row.suffix), Qt::CaseInsensitive)) {
            column.chop(int(qstrlen(row.suffix)));
            return row.role;
        }
    }
    // Form for a role given by number: "Name:u{300}" returns 300 and leaves "Name".
    const int open = column.indexOf(QLatin1Char('{'));
    const int close = column.indexOf(QLatin1Char('}'));
    if (open < 0 || close < 0 || !column.contains(QLatin1String(":u"), Qt::CaseInsensitive))
        return VERadizoDataSource::PlainValue;
    const int role = column.midRef(open + 1, close - open - 1).toInt();
    column.truncate(colon);
    return role;
}

// Replaces value with the result of the function. Functions of a source must match exactly,
// including case and the empty parentheses; otherwise the value stays as it is.
void VERadizoEvaluator::evaluateFunctionValue(QString const &function, int kind, QVariant &value, VERadizoDataSource *source)
{
    if (!source || function.isEmpty() || kind == NoFunction)
        return;
    if (kind == ValueFunction) {
        applyValueFunction(function, value, source);
    } else if (function == QLatin1String("rowCount()")) {
        value = source->countRows();
    } else if (function == QLatin1String("isAvailable()")) {
        value = source->isAvailable();
    } else if (function == QLatin1String("isValid()")) {
        value = source->isValid();
    } else if (function == QLatin1String("isEmpty()")) {
        value = !source->hasRows();
    } else if (function == QLatin1String("isNotEmpty()")) {
        value = source->hasRows();
    } else if (function == QLatin1String("update()")) {
        requery(source);
        value = QString("");
    }
}

// Evaluates the source with this evaluator before its query runs again, so that the query uses the
// present values. The source goes to its first row only if the update succeeds.
void VERadizoEvaluator::requery(VERadizoDataSource *source)
{
    runNested(source->id(), [&] {
        source->evaluate(this);
        if (source->update())
            source->first();
    });
}
