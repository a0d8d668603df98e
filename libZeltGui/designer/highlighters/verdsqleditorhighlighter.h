#pragma once
#include "verdrulehighlighter.h"

class VERDSqlEditorHighlighter : public VERDRuleHighlighter
{
    Q_OBJECT
public:
    explicit VERDSqlEditorHighlighter(QTextDocument *document);         // owned by the document
};
