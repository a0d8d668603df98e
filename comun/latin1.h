#pragma once
#include <QString>

// Command lines and archives carry names in Latin-1: any other character would arrive as "?".
inline bool CabeEnLatin1(QString const &szTexto)
{
    return QString::fromLatin1(szTexto.toLatin1()) == szTexto;
}
