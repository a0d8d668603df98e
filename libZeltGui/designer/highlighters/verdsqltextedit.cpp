#include "verdsqltextedit.h"
#include "verdsqleditorhighlighter.h"

VERDSqlTextEdit::VERDSqlTextEdit(QWidget *parent) : QPlainTextEdit(parent)
{
    setFont(codeFont());
}

QFont VERDSqlTextEdit::codeFont()
{
    QFont font(QStringLiteral("Courier"), 10);
    font.setStyleHint(QFont::TypeWriter);
    return font;
}

void VERDSqlTextEdit::installHighlighter()
{
    new VERDSqlEditorHighlighter(document());
}

void VERDSqlTextEdit::setAdjustedText(QString const &text)
{
    setPlainText(QString(text).remove(QLatin1Char('\t')));
}
