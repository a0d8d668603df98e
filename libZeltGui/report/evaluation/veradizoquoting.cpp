#include "veradizoquoting.h"
#include "veradizodataformat.h"
#include "veradizoevaluator.h"
#include <QRegularExpression>
#include <QTextDocument>

// Writes special characters as character codes, which are harmless even after a stray backslash in the script.
static QString escapedForScript(QString const &value)
{
    QString escaped;
    escaped.reserve(value.size());
    for (int i = 0; i < value.size(); i++) {
        const ushort code = value.at(i).unicode();
        const bool special = code < 0x20 || code == '\\' || code == '"' || code == '\'' || code == '/' || code == 0x2028 || code == 0x2029;
        if (special || (code == '$' && value.midRef(i, 3) == QLatin1String("$S{")))
            escaped += QStringLiteral("\\u%1").arg(code, 4, 16, QLatin1Char('0'));
        else
            escaped += value.at(i);
    }
    return escaped;
}

VERadizoQuoting VERadizoQuoting::localized(bool on) const
{
    VERadizoQuoting quoting = *this;
    quoting.m_localized = on && !isForScript();
    return quoting;
}

QString VERadizoQuoting::text(QVariant const &value, int decimals) const
{
    return m_localized ? VERadizoDataFormat::localText(value, decimals) : VERadizoData::plainText(value);
}

VERadizoQuoting VERadizoQuoting::after(QStringRef const &text) const
{
    VERadizoQuoting quoting = *this;
    for (int at = 0; m_target >= Script && at < text.size();)
        at += quoting.m_place == Code ? quoting.readCode(text, at) : quoting.readEnclosed(text, at);
    return quoting;
}

// This function and readEnclosed() return the number of characters that they have read.
int VERadizoQuoting::readCode(QStringRef const &text, int at)
{
    const QChar c = text.at(at);
    if (c == QLatin1Char('"') || c == QLatin1Char('\'')) {
        m_place = String;
        m_quote = c;
    } else if (c == QLatin1Char('/')) {
        const QStringRef pair = text.mid(at, 2);
        if (pair == QLatin1String("//") || pair == QLatin1String("/*")) {
            m_place = pair == QLatin1String("//") ? LineComment : BlockComment;
            return 2;
        }
        if (!m_afterOperand || text.left(at).trimmed().endsWith(QLatin1String("return")))
            m_place = Pattern;
    }
    if (!c.isSpace())
        m_afterOperand = m_place != Code || c.isLetterOrNumber() || QLatin1String(")]}_$").contains(c);
    return 1;
}

int VERadizoQuoting::readEnclosed(QStringRef const &text, int at)
{
    const QChar c = text.at(at);
    if (m_place == BlockComment) {
        if (text.mid(at, 2) != QLatin1String("*/"))
            return 1;
        m_place = Code;
        return 2;
    }
    if (c == QLatin1Char('\\') && m_place != LineComment)
        return 2;
    if (c == QLatin1Char('\n') || (m_place == String && c == m_quote) || (m_place == Pattern && c == QLatin1Char('/')))
        m_place = Code;
    else if (m_place == Pattern && c == QLatin1Char('['))
        m_place = PatternClass;
    else if (m_place == PatternClass && c == QLatin1Char(']'))
        m_place = Pattern;
    return 1;
}

// Only closing tags and some elements without one count as markup: "A<B x>" doesn't.
QString VERadizoQuoting::toHtml(QString const &value)
{
    static const QRegularExpression format(QStringLiteral("</\\w|<(br|hr|img|p|li)\\b"), QRegularExpression::CaseInsensitiveOption);
    if (Qt::mightBeRichText(value) && value.contains(format))
        return value;
    return value.toHtmlEscaped().replace(QLatin1Char('\n'), QLatin1String("<br>"));
}

QString VERadizoQuoting::quoted(QString value, bool onOneLine) const
{
    if (onOneLine)
        value.replace(QLatin1String("\r\n"), QLatin1String("\n")).replace(QLatin1String("\n\r"), QLatin1String("\n"));
    if (m_target == Html)
        return toHtml(value);
    if (m_place != Code)
        return escapedForScript(value);
    if (onOneLine)
        value.replace(QLatin1Char('\n'), QLatin1String("\\n"));
    if (m_target == ScriptWithSafeQuotes)
        VERadizoEvaluator::quoteMarkSafety(value);
    return value;
}
