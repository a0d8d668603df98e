#pragma once
#include <QVariant>

// How a value enters the text that names it. In a script, one that lands inside a literal or a comment is escaped so
// that it stays there, whatever it holds; elsewhere it is code, as its author meant. In HTML a formatted value keeps its
// format; any other shows its characters as they are.
class VERadizoQuoting
{
public:
    enum Target { PlainText, Html, Script, ScriptWithSafeQuotes };      // the last: in code too, " becomes \"

    VERadizoQuoting(Target target = PlainText) : m_target(target) { }

    bool isForHtml() const { return m_target == Html; }
    bool isForScript() const { return m_target >= Script; }
    bool isInCode() const { return isForScript() && m_place == Code; }  // outside literals and comments
    // Numbers and dates as the user's country writes them; never in scripts.
    VERadizoQuoting localized(bool on) const;
    bool isLocalized() const { return m_localized; }
    QString text(QVariant const &value, int decimals) const;

    VERadizoQuoting after(QStringRef const &text) const;                // the place where that text ends
    QString quoted(QString value, bool onOneLine = false) const;
    static QString toHtml(QString const &value);        // as it is when it has a format

private:
    enum Place { Code, String, Pattern, PatternClass, LineComment, BlockComment };

    int readCode(QStringRef const &text, int at);
    int readEnclosed(QStringRef const &text, int at);

    Target m_target;
    bool m_localized = false;
    Place m_place = Code;
    QChar m_quote;
    bool m_afterOperand = false;                        // then a slash divides; else it starts a pattern
};
