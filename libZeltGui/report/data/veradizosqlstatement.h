#pragma once
#include <QVariant>
#include <QVector>
#include <optional>

class VERadizoEvaluator;

// An SQL statement with a placeholder for each $P{…}, $D{…}, {ID} and {PK}, so that values are never inserted as text. A
// quoted literal that contains one of them becomes a single placeholder, for its whole text. Comments aren't changed.
class VERadizoSQLStatement
{
public:
    VERadizoSQLStatement() = default;
    VERadizoSQLStatement(QString const &sql, VERadizoEvaluator *evaluator);    // evaluator null: all values are NULL

    QString text() const { return m_text; }
    QVariantList values(QString const &foreignKey) const;               // one for each placeholder

private:
    using Piece = std::optional<QVariant>;              // a part of the value; without a value: the foreign key
    struct Placeholder {
        QVector<Piece> pieces;
        bool joined;
    };

    int readLiteral(QString const &sql, int from, VERadizoEvaluator *evaluator);
    static int readReference(QString const &sql, int from, VERadizoEvaluator *evaluator, QVector<Piece> &pieces);

    QString m_text;
    QVector<Placeholder> m_placeholders;
};
