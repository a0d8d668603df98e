#include "scripthighlighter.h"
#include "verdsqltextedit.h"
#include "verdtexteditkeypresseater.h"

static const char highlightedScriptKeywords[] =
    "char class const double enum explicit friend inline int long namespace operator private protected public short signals "
    "signed slots static struct template typedef typename union unsigned virtual void volatile if else switch return";

ScriptHighlighter::ScriptHighlighter(QTextDocument *document) : VERDRuleHighlighter(document, Qt::red)
{
    addRule(anyWord(highlightedScriptKeywords), Qt::darkBlue, Bold);
    addRule(R"(\bQ[A-Za-z]+\b)", Qt::darkMagenta, Bold);
    addRule("//[^\n]*", Qt::red);
    addRule("\".*\"", Qt::darkGreen);
    addRule(R"(\b[A-Za-z0-9_]+(?=\())", Qt::blue, Italic);
    addRule("[$][DPFSV][{].*[}]", Qt::black, Bold);
}

void ScriptHighlighter::setUpEditor(QPlainTextEdit *editor)
{
    editor->setFont(VERDSqlTextEdit::codeFont());
    new ScriptHighlighter(editor->document());
    editor->installEventFilter(new VERDTextEditKeyPressEater(editor, QStringLiteral("    ")));
}
