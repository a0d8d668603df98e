#pragma once
#include <QVariant>
#include <QVector>
#include <optional>

class VERadizoEvaluator;

// A report's SQL with a placeholder for each $P{…}, $D{…}, {ID} and {PK}: no value ever stands in the text. A quoted
// literal that holds any of them becomes one placeholder for its joined text. Comments stay as they are.
class VERadizoSQLStatement
{
public:
    VERadizoSQLStatement() = default;
    VERadizoSQLStatement(QString const &sql, VERadizoEvaluator *evaluator);    // without one the values are NULL

    QString text() const { return m_text; }
    QVariantList values(QString const &foreignKey) const;               // one for each placeholder

private:
    using Piece = std::optional<QVariant>;              // none: the foreign key
    struct Placeholder {
        QVector<Piece> pieces;
        bool joined;
    };

    int readLiteral(QString const &sql, int from, VERadizoEvaluator *evaluator);
    static int readReference(QString const &sql, int from, VERadizoEvaluator *evaluator, QVector<Piece> &pieces);

    QString m_text;
    QVector<Placeholder> m_placeholders;
};
