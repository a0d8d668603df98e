#pragma once
#include "verdrulehighlighter.h"

class QPlainTextEdit;

// For expressions and scripts.
class ScriptHighlighter : public VERDRuleHighlighter
{
    Q_OBJECT
public:
    explicit ScriptHighlighter(QTextDocument *document);                // which owns it

    static void setUpEditor(QPlainTextEdit *editor);    // fixed pitch, these colours, four spaces for a Tab
};
