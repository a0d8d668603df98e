/*
 * Splits an SQL text into a statement with question marks and a list of what to bind to them. The
 * constructor walks through the text once, and readLiteral() and readReference() each take a part
 * and return where to go on. Parameters and data source values are looked up during this walk,
 * while the foreign key is left open until values() is called. One statement can therefore serve
 * many parent rows.
 */
#include "veradizosqlstatement.h"
#include "report/definition/veradizodata.h"
#include "report/evaluation/veradizoevaluator.h"

// Returns the end of the SQL comment that starts at `from`, or `from` if none does.
static int endOfSqlComment(QString const &sql, int from)
{
    const QStringRef start = sql.midRef(from, 2);
    if (start != QLatin1String("--") && start != QLatin1String("/*"))
        return from;
    const QLatin1String closing(start == QLatin1String("--") ? "\n" : "*/");
    const int end = sql.indexOf(closing, from + 2);
    return end < 0 ? sql.size() : end + closing.size();
}

VERadizoSQLStatement::VERadizoSQLStatement(QString const &sql, VERadizoEvaluator *evaluator)
{
    for (int at = 0; at < sql.size();) {
        QVector<Piece> pieces;
        if (sql.at(at) == QLatin1Char('\'') || sql.at(at) == QLatin1Char('"')) {
            at = readLiteral(sql, at, evaluator);
        } else if (const int end = readReference(sql, at, evaluator, pieces); end > at) {
            m_text += QLatin1Char('?');
            // Placeholders are stored in the order of their question marks, since values are bound
            // by position.
            m_placeholders.append({pieces, false});
            at = end;
        } else {
            // Without a comment here endOfSqlComment() returns `at`, so at least one character
            // must be taken or the loop would never end.
            const int next = qMax(at + 1, endOfSqlComment(sql, at));
            m_text += sql.midRef(at, next - at);
            at = next;
        }
    }
}

// This function and readReference() return the place after what they have read.
int VERadizoSQLStatement::readLiteral(QString const &sql, int from, VERadizoEvaluator *evaluator)
{
    const QChar quote = sql.at(from);
    QVector<Piece> pieces;
    bool hasReference = false;
    int at = from + 1;
    while (at < sql.size() && (sql.at(at) != quote || sql.midRef(at + 1, 1) == quote)) {
        if (const int end = readReference(sql, at, evaluator, pieces); end > at) {
            hasReference = true;
            at = end;
        } else {
            pieces.append(QVariant(sql.at(at)));
            at += sql.at(at) == quote ? 2 : 1;          // a doubled quote stands for one
        }
    }
    // 'a$P{x}' becomes one question mark with two pieces, the letter and the value of x. A literal
    // without a reference, or without a closing quote, is copied as it stands.
    if (hasReference && at < sql.size()) {
        m_text += QLatin1Char('?');
        m_placeholders.append({pieces, true});
    } else {
        m_text += sql.midRef(from, at + 1 - from);
    }
    return at + 1;
}

int VERadizoSQLStatement::readReference(QString const &sql, int from, VERadizoEvaluator *evaluator, QVector<Piece> &pieces)
{
    if (sql.midRef(from, 4) == QLatin1String("{ID}") || sql.midRef(from, 4) == QLatin1String("{PK}")) {
        pieces.append(std::nullopt);
        return from + 4;
    }
    const bool isParameter = sql.midRef(from, 3) == QLatin1String("$P{");
    if (!isParameter && sql.midRef(from, 3) != QLatin1String("$D{"))
        return from;
    // Without a closing brace it isn't a reference, and the caller copies the characters as plain
    // text.
    const int end = sql.indexOf(QLatin1Char('}'), from);
    if (end < 0)
        return from;
    const QString name = sql.mid(from + 3, end - from - 3);
    QVariant value;
    if (evaluator && isParameter)
        evaluator->getParameterValue(name, value);
    else if (evaluator)
        evaluator->getDataSourceValue(name, value);
    pieces.append(value);
    return end + 1;
}

QVariantList VERadizoSQLStatement::values(QString const &foreignKey) const
{
    QVariantList values;
    for (Placeholder const &placeholder : m_placeholders) {
        if (!placeholder.joined) {
            // A reference outside quotes keeps the type of its value, so a number is bound as a
            // number. Pieces of a literal are joined as text.
            values.append(placeholder.pieces.first().value_or(foreignKey));
            continue;
        }
        QString text("");                               // not null, which would be bound as NULL
        for (Piece const &piece : placeholder.pieces)
            text += piece ? VERadizoData::plainText(*piece) : foreignKey;
        values.append(text);
    }
    return values;
}
