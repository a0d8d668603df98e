#pragma once
#include <QRegularExpression>

// Without the characters that XML has no way to write, such as a pasted vertical tab: with one of them the document would fail.
inline QString TextoParaXml(QString szTexto)
{
    static const QRegularExpression prohibidos(QStringLiteral("[\\x00-\\x08\\x0B\\x0C\\x0E-\\x1F\\x{FFFE}\\x{FFFF}]"));
    return szTexto.remove(prohibidos);
}
