#pragma once
#include <QRegularExpression>
#include <QSyntaxHighlighter>

// Colours the matches of its rules. Later rules override earlier ones; block comments override all rules.
class VERDRuleHighlighter : public QSyntaxHighlighter
{
    Q_OBJECT
protected:
    enum Style { Plain = 0, Bold = 1, Italic = 2 };

    VERDRuleHighlighter(QTextDocument *document, QColor const &commentColor);

    void addRule(QString const &pattern, QColor const &color, int style = Plain);
    static QString anyWord(char const *wordsWithBlanks);
    void highlightBlock(QString const &text) override;

private:
    struct HighlightingRule {
        QRegularExpression pattern;
        QTextCharFormat format;
    };

    void highlightBlockComments(QString const &text);

    QVector<HighlightingRule> m_rules;
    QColor m_commentColor;
};
