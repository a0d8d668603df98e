#include "verdsqleditorhighlighter.h"

static const char highlightedSqlKeywords[] =
    "ADD ALTER AND AS BEGIN BY CASCADE CLOSE COMMIT CREATE CURSOR DECLARE DEFAULT DELETE DESC DISTINCT DROP EXECUTE EXISTS "
    "EXTRACT FETCH FLOAT FOR FROM FULL GRANT HAVING IN INNER INSERT INTERVAL INTO IS BETWEEN JOIN LEADING LEFT LIKE LOCAL "
    "NAMES NATIONAL NATURAL NCHAR NO NOT NULL ON OR OUTER PARTIAL PRIMARY PRIVILEGES PROCEDURE PUBLIC REFERENCES REVOKE "
    "RIGHT ROLLBACK SELECT SET SUBSTRING TO TRAILING TRIM UNION UNIQUE UPDATE USING VALUES VARCHAR VARYING VIEW WHERE WITH "
    "WORK GROUP ORDER SHOW CALL";

VERDSqlEditorHighlighter::VERDSqlEditorHighlighter(QTextDocument *document) : VERDRuleHighlighter(document, Qt::darkGray)
{
    addRule("(?i)" + anyWord(highlightedSqlKeywords), Qt::darkBlue, Bold);
    addRule("//[^\n]*", Qt::darkGray);
    addRule(R"(["'].*["'])", Qt::red);
    addRule(R"(\b[A-Za-z0-9_]+(?=\())", Qt::blue, Bold | Italic);
    addRule("[$][A-Z][{].*[}]", Qt::black, Bold);
    addRule(R"(\b[0-9.]+\b)", Qt::darkMagenta);
}
