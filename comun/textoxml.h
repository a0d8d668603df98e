#pragma once
#include <QRegularExpression>

// Removes the characters that XML doesn't allow, such as a pasted vertical tab. They would make the document invalid.
inline QString TextoParaXml(QString szTexto)
{
    static const QRegularExpression prohibidos(QStringLiteral("[\\x00-\\x08\\x0B\\x0C\\x0E-\\x1F\\x{FFFE}\\x{FFFF}]"));
    return szTexto.remove(prohibidos);
}
