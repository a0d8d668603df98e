#pragma once
#include <QString>

// True: Latin-1 has all characters of the text. Command lines and archives use it, and
// would contain "?" in place of others.
inline bool CabeEnLatin1(QString const &szTexto)
{
    return QString::fromLatin1(szTexto.toLatin1()) == szTexto;
}
