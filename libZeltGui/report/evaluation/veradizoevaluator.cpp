/*
 * Replaces the tokens in a report text with values and holds the table of system variables.
 * expanded() and the first evaluate() go through expand(), which deals with scripts and scan
 * blocks before tokens; the second evaluate() expands a single kind of token. Each kind passes
 * through expandTokens(), which calls lookUp() and writes the value in the form that its place in
 * the text or script needs. The last lookup of a column is kept in members that decimalsOf()
 * reads, so the two calls must stay together. A field that isn't evaluated yet is evaluated on
 * demand by getFieldDisplayValue(), and runNested() stops circular references.
 */
#include "veradizoevaluator.h"
#include "report/definition/veradizodef.h"
#include "report/definition/veradizosection.h"
#include "report/definition/veradizovariable.h"
#include "report/items/veradizofielditem.h"
#include "report/run/veradizoabstractdirector.h"
#include <QDateTime>
#include <QRegularExpression>
#include <QScriptEngine>

namespace {

// Limit for runNested(): an evaluation at nesting level 32 is refused, so at most 32 run inside
// each other.
constexpr int deepestEvaluation = 32;
constexpr QChar tokenMask(0xFDD0);                      // not a character: inserted in tokens that must not be expanded

// Puts the mask behind the first character of each opening: in "$P{x}" it comes between "$" and
// "P", so a search for "$P{" no longer finds it. unmask() takes it out again once the text is
// final.
QString masked(QString value)
{
    static const QRegularExpression opening(QStringLiteral(R"((\$(?=[A-Z]+\{)|<(?=%)))"));
    // Both openings need one of these characters, so most plain values skip the regular
    // expression.
    if (value.contains(QLatin1Char('{')) || value.contains(QLatin1Char('%')))
        value.replace(opening, QStringLiteral("\\1") + tokenMask);
    return value;
}

// Returns an empty prefix for a source type that has no token of its own. Callers take this as
// "nothing to expand".
QLatin1String tokenPrefix(VERadizoItem::SourceType type)
{
    switch (type) {
    case VERadizoItem::DataSource:
        return QLatin1String("$D{");
    case VERadizoItem::Parameter:
        return QLatin1String("$P{");
    case VERadizoItem::Variable:
        return QLatin1String("$V{");
    case VERadizoItem::FieldDisplayValue:
        return QLatin1String("$F{");
    default:
        return QLatin1String();
    }
}

using Evaluated = VERadizoEvaluator const &;

// The values are plain function pointers, so the lambdas in the table can't capture anything: what
// they need must come from the evaluator they are given.
struct SystemVariable {
    char const *name;
    QVariant (*value)(Evaluated);
    // A second name that getSysVarValue() accepts too. It is null if there is none, and the
    // designer's list leaves it out.
    char const *alias = nullptr;
};

// Makes a table entry from a getter of the director. Without a director, for example outside a
// run, the value is 0.
template <int (VERadizoAbstractDirector::*number)() const>
QVariant numberOfRun(Evaluated e)
{
    return e.director() ? (e.director()->*number)() : 0;
}

QVariant operatingSystemName(Evaluated)
{
#if defined(Q_OS_MACOS)
    return "MacOSX";
#elif defined(Q_OS_WIN)
    return "Windows";
#else
    // Also the answer on every platform that is neither macOS nor Windows.
    return "Linux";
#endif
}

// In the order in which the designer lists them.
const SystemVariable systemVariables[] = {
    {"pageno", [](Evaluated e) -> QVariant { return e.director() ? qMax(1, e.director()->pageNum()) : 0; }, "pagenum"},
    {"gpageno", numberOfRun<&VERadizoAbstractDirector::globalPageNum>},
    {"pagecount", numberOfRun<&VERadizoAbstractDirector::pageCount>},
    {"reportno", numberOfRun<&VERadizoAbstractDirector::reportNumber>, "reportnum"},
    {"reportcount", numberOfRun<&VERadizoAbstractDirector::reportCount>},
    {"forcecopies", numberOfRun<&VERadizoAbstractDirector::numForceCopies>},
    {"currentcopy", numberOfRun<&VERadizoAbstractDirector::currentForceCopy>},
    {"currentrow", numberOfRun<&VERadizoAbstractDirector::currentRow>},
    {"date", [](Evaluated) -> QVariant { return QDate::currentDate(); }},
    {"time", [](Evaluated) -> QVariant { return QTime::currentTime(); }},
    {"datetime", [](Evaluated) -> QVariant { return QDateTime::currentDateTime(); }},
    {"coreappname", [](Evaluated) -> QVariant { return QCoreApplication::applicationName(); }},
    {"coreappversion", [](Evaluated) -> QVariant { return QCoreApplication::applicationVersion(); }},
    {"coreorgname", [](Evaluated) -> QVariant { return QCoreApplication::organizationName(); }},
    {"coreorgdomain", [](Evaluated) -> QVariant { return QCoreApplication::organizationDomain(); }},
    {"appname", [](Evaluated) -> QVariant { return VERadizoTypes::engineName; }},
    {"applongname", [](Evaluated) -> QVariant { return "VERadizo Report Generator"; }},
    {"appinfo", [](Evaluated) -> QVariant { return QStringLiteral("%1 %2").arg(VERadizoTypes::engineName, VERadizoTypes::engineVersion); }},
    {"appversion", [](Evaluated) -> QVariant { return VERadizoTypes::engineVersion; }},
    {"appcopyright", [](Evaluated) -> QVariant { return VERadizoTypes::copyrightNotice; }},
    {"qtversion", [](Evaluated) -> QVariant { return qVersion(); }},
    {"os", operatingSystemName},
    {"lang", [](Evaluated e) -> QVariant { return e.reportDef() ? e.reportDef()->option()->currentLanguage() : QString(VERadizoEvaluator::unknownVariable); }, "language"},
};

// Removes the markup that a rich text editor has added to code.
QString withoutMarkup(QString code)
{
    static const QRegularExpression lineEnd(QStringLiteral("<br[^<>]*>|</p>"));
    static const QRegularExpression tag(QStringLiteral("</?[A-Za-z][^<>{}]*>"));
    // Line ends must be turned into newlines first, because the second pattern would remove their
    // tags as well. Tags must go before the entities are decoded: a "<" that belongs to the code
    // is still "&lt;" here and can't be taken for the start of a tag.
    code.replace(lineEnd, QStringLiteral("\n")).remove(tag);
    // "&amp;" comes last, so that "&amp;lt;" becomes the text "&lt;" and isn't decoded a second
    // time to "<".
    for (auto const &[entity, character] : {std::pair("&lt;", '<'), {"&gt;", '>'}, {"&quot;", '"'}, {"&nbsp;", ' '}, {"&amp;", '&'}})
        code.replace(QLatin1String(entity), QChar::fromLatin1(character));
    return code;
}

// Replaces each match with the result of repaired(). Keeps the format tags inside the match: the opening ones are placed
// before the result, the closing ones after it.
template <typename Repaired>
QString joined(QString const &html, QRegularExpression const &broken, Repaired repaired)
{
    // Paragraph and line break tags don't count as format tags, so they aren't carried over. If
    // only "D{a" is bold in "$D{a}", the opening tag moves before the "$" and the closing one
    // behind the "}": the whole token becomes bold and the tags stay paired.
    static const QRegularExpression format(QStringLiteral("<(/?)(?!/|p\\b|br\\b)[A-Za-z][^<>{}]*>"));
    QString result;
    int end = 0;
    for (auto found = broken.globalMatch(html); found.hasNext();) {
        const QRegularExpressionMatch match = found.next();
        QString opening, closing;
        for (auto tags = format.globalMatch(match.captured()); tags.hasNext();) {
            const QRegularExpressionMatch one = tags.next();
            (one.capturedLength(1) ? closing : opening) += one.captured();
        }
        result += html.midRef(end, match.capturedStart() - end) + opening + repaired(match) + closing;
        end = match.capturedEnd();
    }
    return result + html.midRef(end);
}

// Puts "undefined" between the two parts of a script, in place of a token without a value. A comparison with a missing
// value must be false, but `undefined != 5` is true in scripts: "!=" is replaced with ">".
QString withNothingAsOperand(QString before, QString after)
{
    // An operand may consist of tokens, words, numbers and arithmetic signs. It ends at "=", "&",
    // "|", quotes and parentheses, so the "!=" of another comparison in the same script isn't
    // touched.
    static const QString operand = QStringLiteral(R"((?:\$[DPVF]\{[^}]*\}|[\w .+*/%-])*)");
    static const QRegularExpression onTheLeft(QStringLiteral("!==?(%1)\\z").arg(operand));
    static const QRegularExpression onTheRight(QStringLiteral("^(%1)!==?").arg(operand));
    // "$D{a} != 5" without a value arrives as "" and " != 5" and becomes "undefined > 5"; "5 !=
    // $D{a}" becomes "5 > undefined". Both are false.
    return before.replace(onTheLeft, QStringLiteral(">\\1")) + QLatin1String("undefined") + after.replace(onTheRight, QStringLiteral("\\1>"));
}

// True if a number needs parentheses in a script: a negative one after a minus sign, since "--" is a decrement, or one
// before a method, since "1.toFixed(2)" is an error. The second doesn't apply where the number is part of a longer word or
// number: "x$D{a}.y", "$D{a}.$D{b}.toFixed(2)".
bool needsBrackets(QString const &value, QStringRef const &before, QStringRef const &after)
{
    bool isNumber = false;
    value.toDouble(&isNumber);
    // The null character stands for the start of the text. It counts neither as joined nor as a
    // minus sign.
    const QChar last = before.isEmpty() ? QChar() : before.back();
    const bool isJoined = last.isLetterOrNumber() || QLatin1String("_$.}").contains(last);
    const bool hasMethod = after.size() > 1 && after.at(0) == QLatin1Char('.') && after.at(1).isLetter();
    // "3-$D{a}" with -5 needs "3-(-5)", while "3 - $D{a}" has a space before the token and works
    // without parentheses.
    return isNumber && ((hasMethod && !isJoined) || (last == QLatin1Char('-') && value.startsWith(last)));
}

// Returns the first match if several fields have the same id, and null if none has it. The type is
// checked before the cast, since the list may contain other items.
template <typename Items>
VERadizoFieldItem *fieldWithId(Items const &items, QString const &id)
{
    for (VERadizoItem *item : items) {
        if (item->objectType() == VERadizoItem::Field && item->itemData()->id() == id)
            return static_cast<VERadizoFieldItem *>(item);
    }
    return nullptr;
}

}

VERadizoEvaluator::VERadizoEvaluator(VERadizoDef *def) : m_reportDef(def)
{
}

// Defined here because the header only declares QScriptEngine, and std::unique_ptr needs the
// complete type to delete it.
VERadizoEvaluator::~VERadizoEvaluator() = default;

bool VERadizoEvaluator::evaluate(QString &text)
{
    const VERadizoExpansion expansion = expanded(text);
    text = expansion.text;
    return expansion.succeeded();
}

VERadizoExpansion VERadizoEvaluator::expanded(QString const &text, VERadizoQuoting quoting)
{
    VERadizoExpansion expansion {text};
    expand(expansion, quoting);
    // Text for a script keeps its masks, so tokens that came from data still can't be expanded in
    // it afterwards.
    if (!quoting.isForScript())
        unmask(expansion.text);
    return expansion;
}

// Expands a text from a rich text editor. Such an editor writes < as &lt;, and puts tags
// inside a token if only a part of it is bold.
VERadizoExpansion VERadizoEvaluator::expandedHtml(QString const &html, VERadizoQuoting quoting)
{
    static const QString oneTag = QStringLiteral("</?[A-Za-z][^<>{}]*>");
    static const QRegularExpression token(QStringLiteral(R"(\$(?:%1)*([DPVF])(?:%1)*\{((?:%1|[^<}])*)\})").arg(oneTag));
    static const QRegularExpression script(QStringLiteral(R"(&lt;(?:%1)*%(.*?)%(?:%1)*&gt;)").arg(oneTag),
                                           QRegularExpression::DotMatchesEverythingOption);
    // Without "&lt;" there can't be an escaped script, which saves the search.
    const QString withScripts = !html.contains(QLatin1String("&lt;")) ? html : joined(html, script, [](QRegularExpressionMatch const &match) {
        return QStringLiteral("<%") + withoutMarkup(match.captured(1)) + QLatin1String("%>");
    });
    // Scripts are restored before this step, so a token within one has no editor tags left that
    // could be moved into the code.
    return expanded(joined(withScripts, token, [](QRegularExpressionMatch const &match) {
        return QLatin1Char('$') + match.captured(1) + QLatin1Char('{') + withoutMarkup(match.captured(2)) + QLatin1Char('}');
    }), quoting);
}

// Expands one kind of token and runs no scripts. For a type without a token it leaves the text
// unchanged and returns false.
bool VERadizoEvaluator::evaluate(QString &text, VERadizoItem::SourceType type)
{
    VERadizoExpansion expansion {text};
    expandTokens(expansion, type, VERadizoQuoting::PlainText);
    unmask(expansion.text);
    text = expansion.text;
    return !expansion.missing && !tokenPrefix(type).isEmpty();
}

void VERadizoEvaluator::unmask(QString &text) const
{
    if (m_dataAreInert)
        text.remove(tokenMask);
}

// The order matters. A scan block needs its $D{} tokens unexpanded, since they stand for another
// value in each row; if columns were expanded first, all rows would repeat the current one.
// Scripts likewise receive their tokens before these are replaced as ordinary text.
void VERadizoEvaluator::expand(VERadizoExpansion &expansion, VERadizoQuoting quoting)
{
    expandEmbeddedScripts(expansion, quoting);
    expandScanBlocks(expansion, quoting);
    expandValues(expansion, quoting);
    expandTokens(expansion, VERadizoItem::FieldDisplayValue, quoting);
}

// Since columns come first, a column's value that contains $P{x} or $V{x} is expanded by the later
// passes, unless data are inert. A parameter's value that contains $D{x} isn't: that pass is over.
void VERadizoEvaluator::expandValues(VERadizoExpansion &expansion, VERadizoQuoting quoting)
{
    for (auto type : {VERadizoItem::DataSource, VERadizoItem::Parameter, VERadizoItem::Variable})
        expandTokens(expansion, type, quoting);
}

// Drops the information that a column is missing, and leaves the masks in the result.
QString VERadizoEvaluator::withValues(QString const &text, VERadizoQuoting quoting)
{
    VERadizoExpansion expansion {text};
    expandValues(expansion, quoting);
    return expansion.text;
}

// Expands at most as many tokens as the text contains at the start: values may contain tokens too, so it might never
// end. A token without its "}" stays unchanged.
void VERadizoEvaluator::expandTokens(VERadizoExpansion &expansion, VERadizoItem::SourceType type, VERadizoQuoting quoting)
{
    QString &text = expansion.text;
    const QLatin1String prefix = tokenPrefix(type);
    if (prefix.isEmpty())
        return;
    int rounds = 0;
    for (int at = text.indexOf(prefix); at >= 0; at = text.indexOf(prefix, at + 1))
        rounds++;
    // The search resumes where the value was inserted, so a token of the same kind within the
    // value is expanded too and uses up one of the rounds. withNothingAsOperand() may shorten the
    // text before `at` by one or two characters; `at` then lies within the word "undefined", so no
    // later token is skipped.
    for (int at = 0; rounds > 0; rounds--) {
        at = text.indexOf(prefix, at);
        const int end = at < 0 ? -1 : text.indexOf(QLatin1Char('}'), at);
        if (end < 0)
            break;
        QString name = text.mid(at + prefix.size(), end - at - prefix.size());
        const QLatin1String multiLine("MLTXT(");
        // "$D{MLTXT(memo)}" looks up "memo": the name ends at the first ")". The flag only affects
        // how quoted() writes the value.
        const bool onOneLine = name.startsWith(multiLine);
        if (onOneLine)
            name = name.mid(multiLine.size()).section(QLatin1Char(')'), 0, 0);
        QVariant value;
        const bool found = lookUp(type, name, value);
        // Only a column can be missing. The lookups of parameters, variables and fields return
        // true even for an unknown name.
        expansion.missing = expansion.missing || !found;
        // Parameters and variables are never masked, so they may still supply tokens when data are
        // inert.
        const bool fromData = type == VERadizoItem::DataSource || type == VERadizoItem::FieldDisplayValue;
        // Determined anew for each token from the text before it, because one text can contain
        // places of different kinds.
        const VERadizoQuoting place = quoting.after(text.leftRef(at));
        const QString plain = place.text(value, place.isLocalized() ? decimalsOf(type, name) : -1);
        // The order of the cases matters: a missing column has an empty value too, but must show
        // "N/A". An empty parameter is inserted as it is, even in code, while other empty values
        // become "undefined" there.
        if (!found)
            text.replace(at, end + 1 - at, QStringLiteral("N/A"));
        else if (plain.isEmpty() && type != VERadizoItem::Parameter && place.isInCode())
            text = withNothingAsOperand(text.left(at), text.mid(end + 1));      // else "$D{a} + 5" without a would be 5
        else if (place.isInCode() && needsBrackets(plain, text.leftRef(at), text.midRef(end + 1)))
            text.replace(at, end + 1 - at, QLatin1Char('(') + plain + QLatin1Char(')'));
        else
            text.replace(at, end + 1 - at, place.quoted(m_dataAreInert && fromData ? masked(plain) : plain, onOneLine));
    }
}

bool VERadizoEvaluator::lookUp(VERadizoItem::SourceType type, QString const &name, QVariant &value)
{
    if (type == VERadizoItem::DataSource)
        return getDataSourceValue(name, value);
    if (type == VERadizoItem::Parameter)
        return getParameterValue(name, value);
    if (type == VERadizoItem::Variable)
        return getVariableValue(name, value);
    // Any other type is treated as a field id; expandTokens() has already turned away types
    // without a token.
    value = getFieldDisplayValue(name);
    return true;
}

// Returns the decimals of the value that was looked up last, or one of the special values
// of VERadizoDataSource::decimals().
int VERadizoEvaluator::decimalsOf(VERadizoItem::SourceType type, QString const &name) const
{
    // Relies on the members set by the last column lookup, not on the name. Another lookup in
    // between would give the decimals of the wrong column.
    if (type == VERadizoItem::DataSource)
        return m_lookupDataSource && m_lookupColumn >= 0 ? m_lookupDataSource->decimals(m_lookupColumn) : -1;
    const VERadizoVariable *variable = type == VERadizoItem::Variable && m_reportDef ? m_reportDef->variable(name) : nullptr;
    return variable ? variable->decimals() : -1;
}

bool VERadizoEvaluator::getParameterValue(QString const &name, QVariant &value) const
{
    value = m_reportDef ? m_reportDef->parameter(name) : QVariant();
    return true;
}

bool VERadizoEvaluator::getVariableValue(QString const &name, QVariant &value) const
{
    // A variable of the report hides a system variable of the same name.
    const VERadizoVariable *variable = m_reportDef ? m_reportDef->variable(name) : nullptr;
    if (!variable)
        return getSysVarValue(name, value);
    value = variable->value();
    return true;
}

bool VERadizoEvaluator::getSysVarValue(QString const &name, QVariant &value) const
{
    // Names are case-sensitive: "pageno" and "pagenum" are found, "PageNo" gives the value for
    // unknown variables.
    const auto variable = std::find_if(std::begin(systemVariables), std::end(systemVariables), [&](SystemVariable const &v) {
        return name == QLatin1String(v.name) || (v.alias && name == QLatin1String(v.alias));
    });
    value = variable != std::end(systemVariables) ? variable->value(*this) : QString(unknownVariable);
    return true;
}

QString VERadizoEvaluator::getFieldDisplayValue(QString const &id)
{
    VERadizoFieldItem *field = nullptr;
    // With a section set there is no fallback to the rest of the report: a field elsewhere counts
    // as not found and gives an empty text.
    if (m_section)
        field = fieldWithId(m_section->items, id);
    else if (m_reportDef)
        field = fieldWithId(m_reportDef->fieldItems(), id);
    if (!field)
        return {};
    // The field may come later in the report than the text that refers to it, so it is evaluated
    // now if that hasn't happened yet. Its own $F{} tokens lead back here, which is how circles
    // arise.
    if (!field->fieldData()->parameterEvaluated)
        runNested(id, [&] { field->updateValue(nullptr, this); });
    return m_nestedTooDeep ? QString() : field->printableText();
}

// Limits how deeply evaluations are nested: fields may refer to each other in a circle, and so may queries.
void VERadizoEvaluator::runNested(QString const &expression, std::function<void()> const &evaluation)
{
    // The flag makes sure that a circle is reported once, however many tokens run into it.
    if (m_nesting >= deepestEvaluation && !m_nestedTooDeep) {
        m_nestedTooDeep = true;
        reportError(tr("Expression refers to itself: %1").arg(expression));
    }
    // Also refuses evaluations while the outer levels are finishing. Otherwise a circular
    // expression with two tokens could start two evaluations at each level, and their number would
    // double with every level.
    if (m_nestedTooDeep)
        return;
    m_nesting++;
    evaluation();
    // Only the outermost evaluation clears the flag, so the next independent expression starts
    // afresh.
    if (--m_nesting == 0)
        m_nestedTooDeep = false;
}

void VERadizoEvaluator::reportError(QString const &message)
{
    // Without a report definition the message is dropped.
    if (m_reportDef)
        m_reportDef->error()->setError(message, -1);
}

// In "a $D{b.c} d" with "$D{" and "}", the result is "b.c", position is 2 and length is 7, the
// whole token. Without the opening, position is -1; if either part is missing, length is 0 and the
// result is null.
QString VERadizoEvaluator::parseTokenExpression(QString const &text, QString const &opening, QString const &closing, int &position,
                                                int &length)
{
    position = text.indexOf(opening);
    const int end = position < 0 ? -1 : text.indexOf(closing, position + opening.size());
    length = end < 0 ? 0 : end + 1 - position;
    return end < 0 ? QString() : text.mid(position + opening.size(), end - position - opening.size());
}

QStringList VERadizoEvaluator::availableSystemVariables()
{
    QStringList names;
    for (SystemVariable const &variable : systemVariables)
        names.append(variable.name);
    return names;
}

QStringList VERadizoEvaluator::availableVariables() const
{
    return m_reportDef ? m_reportDef->variableIdList() : QStringList();
}

// The array itself must not be null, and it must end with a null pointer, which is the only thing
// that stops the loop.
QStringList VERadizoEvaluator::arrayToStringList(char const *const *names)
{
    QStringList list;
    for (; *names; names++)
        list.append(*names);
    return list;
}

void VERadizoEvaluator::tokenizeKeyWord(QString &keyword, VERadizoItem::SourceType type)
{
    // System variables are written like other variables: "pageno" becomes "$V{pageno}". A keyword
    // that already starts with "$" is left alone, so a second call changes nothing.
    const QLatin1String prefix = tokenPrefix(type == VERadizoItem::SystemVariable ? VERadizoItem::Variable : type);
    if (!prefix.isEmpty() && !keyword.startsWith(QLatin1Char('$')))
        keyword = prefix + keyword + QLatin1Char('}');
}
