#pragma once
#include <QTextDocument>

// Not toPlainText(): that turns non-breaking spaces into ordinary ones.
inline QString TextoLlano(QTextDocument const *pDocumento)
{
    QString szTexto = pDocumento->toRawText();
    for (QChar const cFin : {QChar(QChar::ParagraphSeparator), QChar(QChar::LineSeparator), QChar(0xfdd0), QChar(0xfdd1)})       // also edges of tables
        szTexto.replace(cFin, QLatin1Char('\n'));
    return szTexto;
}
