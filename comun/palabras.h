#pragma once
#include <QString>
#include <algorithm>
#include <cstring>

// Removes the accents from the vowels of Latin-1. Ñ and Ç are letters of their own and stay. In
// bytes (char, QByteArray) Ã, Å and Õ stay, too.
inline QChar QuitarAcentos(QChar c)
{
    static constexpr char szLlanas[] = "AAAAAA..EEEEIIII..OOOOO..UUUU...aaaaaa..eeeeiiii..ooooo..uuuu";          // the characters from À on
    const unsigned int n = c.unicode() - 0xC0u;
    return n < sizeof szLlanas - 1 && szLlanas[n] != '.' ? QLatin1Char(szLlanas[n]) : c;
}

inline char QuitarAcentos(char c)
{
    return strchr("\xC3\xC5\xD5\xE3\xE5\xF5", c) ? c : QuitarAcentos(QChar(QLatin1Char(c))).toLatin1();
}

inline void QuitarAcentos(QByteArray &ba)
{
    for (char &c : ba)
        c = QuitarAcentos(c);
}

inline void QuitarAcentos(QString &sz)
{
    for (QChar &c : sz)
        c = QuitarAcentos(c);
}

inline void PartirFrase(QString const &, QStringList &) {}           // does nothing; programs still call it

inline void MakeReverse(QString &sz)
{
    std::reverse(sz.begin(), sz.end());
}

inline int PosicionParaCortarPalabrasEnteras(QString const &szTexto, int nPosicion)
{
    if (nPosicion < 0)
        return 0;
    if (nPosicion >= szTexto.length())
        return szTexto.length();
    for (int i = nPosicion; i >= 0; i--) {
        if (!szTexto.at(i).isLetterOrNumber())
            return i + 1;
    }
    return nPosicion;
}

inline bool IsCharValidoPalabra(QChar c)                             // c: without its accent
{
    const ushort n = c.unicode();
    return (n >= 'A' && n <= 'Z') || (n >= 'a' && n <= 'z') || (n >= '0' && n <= '9')
        || n == 0xC7 || n == 0xD1 || n == 0xE7 || n == 0xF1;
}
