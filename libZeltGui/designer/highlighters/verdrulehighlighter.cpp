#include "verdrulehighlighter.h"
#include "tinta.h"

VERDRuleHighlighter::VERDRuleHighlighter(QTextDocument *document, QColor const &commentColor)
    : QSyntaxHighlighter(document), m_commentColor(TintaLegible(commentColor))
{
}

void VERDRuleHighlighter::addRule(QString const &pattern, QColor const &color, int style)
{
    QTextCharFormat format;
    format.setForeground(TintaLegible(color));
    if (style & Bold)
        format.setFontWeight(QFont::Bold);
    if (style & Italic)
        format.setFontItalic(true);
    m_rules.append({QRegularExpression(pattern, QRegularExpression::UseUnicodePropertiesOption), format});
}

QString VERDRuleHighlighter::anyWord(char const *wordsWithBlanks)
{
    return "\\b(?:" + QString::fromLatin1(wordsWithBlanks).replace(' ', '|') + ")\\b";
}

void VERDRuleHighlighter::highlightBlock(QString const &text)
{
    for (HighlightingRule const &rule : qAsConst(m_rules)) {
        for (QRegularExpressionMatchIterator matches = rule.pattern.globalMatch(text); matches.hasNext();) {
            const QRegularExpressionMatch match = matches.next();
            setFormat(match.capturedStart(), match.capturedLength(), rule.format);
        }
    }
    highlightBlockComments(text);
}

// Block state 1: the block ends inside a comment.
void VERDRuleHighlighter::highlightBlockComments(QString const &text)
{
    const QLatin1String opener("/*");
    const QLatin1String closer("*/");
    setCurrentBlockState(0);
    for (int start = previousBlockState() == 1 ? 0 : text.indexOf(opener); start >= 0;) {
        const int close = text.indexOf(closer, start);
        const int end = close < 0 ? text.size() : close + closer.size();
        setCurrentBlockState(close < 0 ? 1 : 0);
        setFormat(start, end - start, m_commentColor);
        start = text.indexOf(opener, end);
    }
}
