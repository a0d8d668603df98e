#pragma once
#include <QColor>
#include <QCoreApplication>
#include <QFont>

class VERadizoEvaluator;

// Evaluates an item's format code for one record. Its lines are "tag: value" or "tag:
// {script}". A value ends at the next colon.
class VERadizoConditionalFormat
{
    Q_DECLARE_TR_FUNCTIONS(VERadizoConditionalFormat)
public:
    bool evaluate(QString const &code, VERadizoEvaluator *evaluator);  // false when any line fails
    bool evaluateTag(QString const &tag, QVariant const &value);       // false for an unknown tag

    void setFont(QFont const &font) { m_font = font; }
    QFont font() const { return m_font; }
    QFont &fontRef() { return m_font; }
    QColor color() const { return m_color; }
    QColor backColor() const { return m_backColor; }
    bool fontChanged() const { return m_fontChanged; }
    bool colorChanged() const { return m_colorChanged; }
    bool backColorChanged() const { return m_backColorChanged; }
    void setError(QString const &message) { m_errorMsg = message; }
    QString errorMsg() const { return m_errorMsg; }                     // message of the last line that failed

private:
    bool evaluateLine(QString const &line, int number, VERadizoEvaluator *evaluator);

    bool m_fontChanged = false;
    bool m_colorChanged = false;
    bool m_backColorChanged = false;
    QFont m_font;
    QColor m_backColor;
    QColor m_color;
    QString m_errorMsg;
};
