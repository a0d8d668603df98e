#pragma once
#include <QVariant>

// Converts a value for insertion in a text. In a script, values inside a literal or a comment are
// escaped, so that they can't end it; elsewhere they are inserted as code. In HTML, values that contain
// markup are inserted as markup, others as plain text.
class VERadizoQuoting
{
public:
    enum Target { PlainText, Html, Script, ScriptWithSafeQuotes };      // ScriptWithSafeQuotes: " becomes \" in code too

    VERadizoQuoting(Target target = PlainText) : m_target(target) { }

    bool isForHtml() const { return m_target == Html; }
    bool isForScript() const { return m_target >= Script; }
    bool isInCode() const { return isForScript() && m_place == Code; }  // outside literals and comments
    // on: numbers and dates in the format of the user's country. Has no effect in scripts.
    VERadizoQuoting localized(bool on) const;
    bool isLocalized() const { return m_localized; }
    QString text(QVariant const &value, int decimals) const;

    VERadizoQuoting after(QStringRef const &text) const;                // returns the quoting for a value inserted after `text`
    QString quoted(QString value, bool onOneLine = false) const;
    static QString toHtml(QString const &value);        // unchanged if the value contains markup

private:
    enum Place { Code, String, Pattern, PatternClass, LineComment, BlockComment };

    int readCode(QStringRef const &text, int at);
    int readEnclosed(QStringRef const &text, int at);

    Target m_target;
    bool m_localized = false;
    Place m_place = Code;
    QChar m_quote;
    bool m_afterOperand = false;                        // true: a slash divides; false: it begins a pattern
};
