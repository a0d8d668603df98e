/*
 * Expands "<% %>" scripts and "$SCAN{" blocks inside texts and runs scripts in one engine that is
 * created on first use. The text is changed in place in a VERadizoExpansion, which also gathers
 * errors on the way. Each script ends up in evaluateScriptPrivate(), which returns false both for
 * an error, with the message as the result, and for a script without a result, which leaves the
 * result untouched. Callers tell the two apart by whether the value is valid. While the feed of a
 * total is sought, names are still expanded, but no script runs and no source is moved.
 */
#include "report/definition/veradizodef.h"
#include "report/run/veradizoabstractdirector.h"
#include "veradizoevaluator.h"
#include <QRegularExpression>
#include <QScopedValueRollback>
#include <QScriptEngine>
#include <QTimer>
#include <QtMath>

static constexpr int mostScriptRounds = 100;            // limit for scripts that other scripts of a text have produced
// Per call, counting blocks that are skipped as well. Later blocks stay in the text unexpanded.
static constexpr int mostScanBlocks = 100;
static constexpr int scriptWatchInterval = 250;         // ms

// Swaps quote marks for placeholders, or back if protect is false. Protected, a "b" becomes a
// {DOUBLE_QUOTE_MARK}b{DOUBLE_QUOTE_MARK}, which can stand inside a quoted string.
void VERadizoEvaluator::quoteMarkReplace(QString &text, bool protect)
{
    const QLatin1String single("{SINGLE_QUOTE_MARK}");
    const QLatin1String twofold("{DOUBLE_QUOTE_MARK}");
    if (protect)
        text.replace(QLatin1Char('\''), single).replace(QLatin1Char('"'), twofold);
    else if (text.contains(QLatin1String("_QUOTE_MARK}")))
        text.replace(single, QLatin1String("'")).replace(twofold, QLatin1String("\""));
}

void VERadizoEvaluator::quoteMarkSafety(QString &text)
{
    text.replace(QLatin1Char('"'), QLatin1String("\\\""));
}

// After a failure the text contains the message in place of the script.
bool VERadizoEvaluator::evaluateEmbeddedScripts(QString &text)
{
    VERadizoExpansion expansion {text};
    expandEmbeddedScripts(expansion, VERadizoQuoting::PlainText);
    text = expansion.text;
    return expansion.succeeded();
}

void VERadizoEvaluator::expandEmbeddedScripts(VERadizoExpansion &expansion, VERadizoQuoting quoting)
{
    static const QRegularExpression entity(QStringLiteral("&#?\\w+;"));       // a script's result that contains one is markup
    QString &text = expansion.text;
    int rounds = 0;
    // Separates the scripts of the original text from those that results bring in. In "<%a%>
    // <%b%>" the first script leaves a tail of 6 characters. If it returns "xy", the text has 8,
    // and the second script at 3 lies behind 8 - 6 = 2, so it isn't counted as a round.
    int untouchedTail = text.size();                    // length of the end that no script has changed
    for (int at = 0; (at = text.indexOf(QLatin1String("<%"), at)) >= 0;) {
        // The search starts behind the opening, so that in "<%>" the percent sign doesn't serve
        // for both marks.
        const int close = text.indexOf(QLatin1String("%>"), at + 2);
        // A script that isn't closed stays in the text as it is.
        if (close < 0)
            break;
        if (at < text.size() - untouchedTail && ++rounds > mostScriptRounds) {
            expansion.fail(tr("The result of a script keeps producing scripts."));
            reportError(expansion.error);
            return;
        }
        // The tail shrinks to what follows this script, and it never grows again, even if a result
        // has opened a script that closes inside the tail.
        untouchedTail = qMin(untouchedTail, text.size() - close - 2);
        const QString result = close > at + 2 ? runEmbeddedScript(text.mid(at + 2, close - at - 2), quoting, expansion) : QString();
        const bool asItIs = quoting.isForHtml() && result.contains(entity);
        // The position doesn't move on, so the result is searched for scripts too. The text in
        // front of the script takes part in choosing the quoting.
        text.replace(at, close + 2 - at, asItIs ? result : quoting.after(text.leftRef(at)).quoted(result));
    }
}

// Returns the script's result: after an error the message, without a result an empty text.
QString VERadizoEvaluator::runEmbeddedScript(QString script, VERadizoQuoting quoting, VERadizoExpansion &expansion)
{
    quoteMarkReplace(script, false);
    QVariant value;
    // Tokens are replaced by values before the script runs, so the engine sees the values as part
    // of the code.
    const bool succeeded = evaluateScript(withValues(script, VERadizoQuoting::ScriptWithSafeQuotes), value);
    const QString result = quoting.text(value, -1);
    if (!succeeded && value.isValid())
        expansion.fail(result);
    return result;
}

bool VERadizoEvaluator::evaluateScan(QString &text)
{
    VERadizoExpansion expansion {text};
    expandScanBlocks(expansion, VERadizoQuoting::PlainText);
    text = expansion.text;
    return expansion.succeeded();
}

// Leaves a block unchanged if it isn't closed, or if its source doesn't exist.
void VERadizoEvaluator::expandScanBlocks(VERadizoExpansion &expansion, VERadizoQuoting quoting)
{
    const QLatin1String opening("$SCAN{");
    const QLatin1String closing("$ENDSCAN{");
    QString &text = expansion.text;
    for (int at = 0, blocks = 0; m_reportDef && blocks < mostScanBlocks && (at = text.indexOf(opening, at)) >= 0; blocks++) {
        const int end = text.indexOf(closing, at);
        const int headerEnd = text.indexOf(QLatin1Char('}'), at);
        if (end < 0)
            break;
        QString id = text.mid(at + opening.size(), headerEnd - at - opening.size());
        const bool hasFlag = id.contains(QLatin1Char(','));
        // In "$SCAN{orders,U}" the flag asks for a new query before the rows are read. Chopping 2
        // characters leaves "orders".
        const bool update = hasFlag && id.endsWith(QLatin1Char('U'));
        if (hasFlag)
            id.chop(2);
        VERadizoDataSource *source = m_reportDef->dataSource(id.isEmpty() ? m_reportDef->defaultDataSourceName() : id);
        // Without a brace of its own, the header would end at the one of "$ENDSCAN{". The search
        // goes on behind the block.
        if (!source || headerEnd < 0 || headerEnd > end) {
            at = end + closing.size();
            continue;
        }
        // Has to come before the requery and the rewind, which both move the source.
        const VERadizoRowKeeper keeper(m_director ? m_director->toKeepWhileScanning(source) : nullptr);
        if (update && !isSeekingTotal())
            requery(source);
        // Tells readReference() that these rows belong to the block: they are not noted as input
        // of a total or as rows read by the detail.
        const QScopedValueRollback<bool> scans(m_scans, true);
        VERadizoExpansion rows;
        // If the source has no rows, the block is replaced by an empty text.
        if (!isSeekingTotal() && source->rewind())
            scanRows(source, text.mid(headerEnd + 1, end - headerEnd - 1), quoting.after(text.leftRef(at)), rows);
        expansion.missing = expansion.missing || rows.missing;
        expansion.fail(rows.error);
        // The extra character is the closing brace of "$ENDSCAN{}". The search then continues
        // behind the inserted rows, so a "$SCAN{" in the data is not expanded by this loop.
        text.replace(at, end + closing.size() + 1 - at, rows.text);
        at += rows.text.size();
    }
}

// Expands the body once for each row. The caller has already put the source on its first row,
// hence the loop that tests at its end.
void VERadizoEvaluator::scanRows(VERadizoDataSource *source, QString const &body, VERadizoQuoting quoting, VERadizoExpansion &rows)
{
    QString done;
    do {
        const VERadizoRowKeeper keeper(source);         // the body may move the source: the loop would never end
        rows.text = body;
        expand(rows, quoting);
        // The output of one row precedes that of the next, so the quoting is carried on from row
        // to row.
        quoting = quoting.after(&rows.text);
        done += rows.text;
    } while (source->next());
    rows.text = done;
}

// The engine processes events while a script runs, so a timer can abort a script that takes too long.
void VERadizoEvaluator::createScriptEngine()
{
    m_scriptEngine = std::make_unique<QScriptEngine>();
    m_scriptEngine->setProcessEventsInterval(scriptWatchInterval);
    // As a child of the engine, the timer is destroyed together with it and can't fire for an
    // engine that is gone.
    auto *watch = new QTimer(m_scriptEngine.get());
    QObject::connect(watch, &QTimer::timeout, watch, [this] {
        // The timer also runs between scripts, when the deadline is that of an earlier one.
        if (!m_scriptEngine->isEvaluating())
            return;
        // If the report already has an error, the script is aborted without another message.
        const bool runIsOver = m_reportDef && m_reportDef->error()->error();
        if (!runIsOver && m_scriptDeadline.hasExpired())
            reportError(tr("A script of the report does not end."));
        if (runIsOver || m_scriptDeadline.hasExpired())
            m_scriptEngine->abortEvaluation();
    });
    watch->start(scriptWatchInterval);
}

// Discards the engine with the global variables that scripts have set. The next script creates a
// new one.
void VERadizoEvaluator::resetScripts()
{
    m_scriptEngine.reset();
}

bool VERadizoEvaluator::evaluateScript(QString const &script, QString &result)
{
    QVariant value;
    const bool succeeded = evaluateScriptPrivate(script, value);
    result = VERadizoData::plainText(value);
    return succeeded;
}

// Gives false after an error. The text overload returns the message instead, and the number
// overload converts whatever value there is.
bool VERadizoEvaluator::evaluateScript(QString const &script, bool &result)
{
    QVariant value;
    const bool succeeded = evaluateScriptPrivate(script, value);
    result = succeeded && value.toBool();
    return succeeded;
}

bool VERadizoEvaluator::evaluateScript(QString const &script, double &result)
{
    QVariant value;
    const bool succeeded = evaluateScriptPrivate(script, value);
    result = value.toDouble();
    return succeeded;
}

bool VERadizoEvaluator::evaluateScript(QString const &script, QVariant &result)
{
    return evaluateScriptPrivate(script, result);
}

bool VERadizoEvaluator::evaluateScriptPrivate(QString const &script, QVariant &result)
{
    QString code = script;
    // A named script replaces the whole code, not just its token. Its own tokens are then expanded
    // like those of code typed in place.
    if (code.contains(QLatin1String("$S{"))) {
        int position = 0;
        int length = 0;
        const QString id = parseTokenExpression(code, QStringLiteral("$S{"), QStringLiteral("}"), position, length);
        VERadizoExpansion named {m_reportDef ? m_reportDef->script(id) : QString()};
        expandValues(named, VERadizoQuoting::Script);
        expandTokens(named, VERadizoItem::FieldDisplayValue, VERadizoQuoting::Script);
        code = named.text;
    }
    // Comes after the expansion above, because that is what collects the names that a total reads.
    if (isSeekingTotal())
        return false;
    if (!m_scriptEngine)
        createScriptEngine();
    // Each script gets the full time; the limit doesn't add up over a report.
    m_scriptDeadline.setRemainingTime(m_scriptTimeLimit);
    const QScriptValue value = m_scriptEngine->evaluate(code);
    if (value.isError() || m_scriptEngine->hasUncaughtException()) {
        result = value.toString();
        return false;
    }
    // A division such as 1/0 gives Infinity in a script. This and NaN count as no result, so that
    // they don't get into fields or totals.
    const bool isNoNumber = value.isNumber() && !qIsFinite(value.toNumber());
    if (value.isUndefined() || value.isNull() || !value.isValid() || isNoNumber)
        return false;
    result = value.toVariant();
    return true;
}

// Runs the whole text of a field or barcode as a script.
VERadizoExpansion VERadizoEvaluator::evaluateExpression(QString expression, QVariant &value)
{
    quoteMarkReplace(expression, false);
    VERadizoExpansion code = expanded(expression, VERadizoQuoting::ScriptWithSafeQuotes);
    // A script without a result leaves value untouched, and what the caller had in it would pass
    // for an error message.
    value.clear();
    if (!evaluateScript(code.text, value) && value.isValid())
        code.fail(value.toString());
    if (value.userType() == QMetaType::QString)
        unmask(*static_cast<QString *>(value.data()));
    return code;
}
