#pragma once
#include "verdrulehighlighter.h"

class QPlainTextEdit;

// Highlights expressions and scripts.
class ScriptHighlighter : public VERDRuleHighlighter
{
    Q_OBJECT
public:
    explicit ScriptHighlighter(QTextDocument *document);                // owned by the document

    static void setUpEditor(QPlainTextEdit *editor);    // fixed-width font, highlighting, four spaces for a Tab
};
