/*
 * Translates characters to codes and back for four alphabets. The arrays give the character for a
 * code; from them Codigos builds the tables for the opposite way, an exact one for each alphabet
 * and a folded one for 40 and 64, which have no small letters. The AjustaStringToAlfa functions
 * send a text through both directions, so it ends up as it would be read back.
 */
#include "alfabetosalfa.h"
#include "palabras.h"
#include <algorithm>
#include <array>

// Codes follow the alphabet, with 0xC7 after C and 0xD1 after N: A is 12, N 26, 0xD1 27. The
// header declares 40 elements, so a list of another length doesn't compile.
constexpr ushort aAlfa40[] = {
    ' ', '-', '0', '1', '2', '3', '4', '5', '6', '7', '8', '9', 'A', 'B', 'C', 0xC7,
    'D', 'E', 'F', 'G', 'H', 'I', 'J', 'K', 'L', 'M', 'N', 0xD1, 'O', 'P', 'Q', 'R',
    'S', 'T', 'U', 'V', 'W', 'X', 'Y', 'Z',
};

constexpr ushort aAlfa64[] = {
    ' ', '-', '+', 0xA1, '!', '"', 0xBF, '?', ',', '.', ';', ':', '*', '/', '%', '&',
    '(', ')', '<', '=', '>', '\'', '$', '#', '0', '1', '2', '3', '4', '5', '6', '7',
    '8', '9', 'A', 'B', 'C', 0xC7, 'D', 'E', 'F', 'G', 'H', 'I', 'J', 'K', 'L', 'M',
    'N', 0xD1, 'O', 'P', 'Q', 'R', 'S', 'T', 'U', 'V', 'W', 'X', 'Y', 'Z', 0xBA, 0xAA,
};

// Small letters have codes of their own, and accented forms stand beside their letter: the forms
// of A take 30 to 39, before B at 40.
constexpr ushort aAlfa128[] = {
    ' ', '-', '+', 0xA1, '!', '"', 0xBF, '?', ',', '.', ';', ':', '*', '/', '%', '&',
    '(', ')', '=', '\'', '0', '1', '2', '3', '4', '5', '6', '7', '8', '9', 'A', 0xC1,
    0xC0, 0xC2, 0xC4, 'a', 0xE1, 0xE0, 0xE2, 0xE4, 'B', 'b', 'C', 'c', 0xC7, 0xE7, 'D', 'd',
    'E', 0xC9, 0xC8, 0xCA, 0xCB, 'e', 0xE9, 0xE8, 0xEA, 0xEB, 'F', 'f', 'G', 'g', 'H', 'h',
    'I', 0xCD, 0xCC, 0xCE, 0xCF, 'i', 0xED, 0xEC, 0xEE, 0xEF, 'J', 'j', 'K', 'k', 'L', 'l',
    'M', 'm', 'N', 'n', 0xD1, 0xF1, 'O', 0xD3, 0xD2, 0xD4, 0xD6, 'o', 0xF3, 0xF2, 0xF4, 0xF6,
    'P', 'p', 'Q', 'q', 'R', 'r', 'S', 's', 'T', 't', 'U', 0xDA, 0xD9, 0xDB, 0xDC, 'u',
    0xFA, 0xF9, 0xFB, 0xFC, 'V', 'v', 'W', 'w', 'X', 'x', 'Y', 'y', 'Z', 'z', 0xBA, 0xAA,
};

// The first 34 codes are those of aAlfa128, but "a" is 35 there and 38 here, so stored codes can't
// be moved from one alphabet to the other. Tab and line feed have the last two, 254 and 255.
constexpr ushort aAlfa256[] = {
    ' ', '-', '+', 0xA1, '!', '"', 0xBF, '?', ',', '.', ';', ':', '*', '/', '%', '&',
    '(', ')', '=', '\'', '0', '1', '2', '3', '4', '5', '6', '7', '8', '9', 'A', 0xC1,
    0xC0, 0xC2, 0xC3, 0xC4, 0xC5, 0xC6, 'a', 0xE1, 0xE0, 0xE2, 0xE3, 0xE4, 0xE5, 0xE6, 'B', 'b',
    'C', 'c', 0xC7, 0xE7, 'D', 'd', 'E', 0xC9, 0xC8, 0xCA, 0xCB, 'e', 0xE9, 0xE8, 0xEA, 0xEB,
    'F', 'f', 'G', 'g', 'H', 'h', 'I', 0xCD, 0xCC, 0xCE, 0xCF, 0xD0, 'i', 0xED, 0xEC, 0xEE,
    0xEF, 0xF0, 'J', 'j', 'K', 'k', 'L', 'l', 'M', 'm', 'N', 'n', 0xD1, 0xF1, 'O', 0xD3,
    0xD2, 0xD4, 0xD5, 0xD6, 0xD8, 'o', 0xF3, 0xF2, 0xF4, 0xF5, 0xF6, 0xF8, 'P', 'p', 'Q', 'q',
    'R', 'r', 'S', 's', 'T', 't', 'U', 0xDA, 0xD9, 0xDB, 0xDC, 'u', 0xFA, 0xF9, 0xFB, 0xFC,
    'V', 'v', 'W', 'w', 'X', 'x', 'Y', 0xDD, 'y', 0xFD, 'Z', 'z', 0xDE, 0xFE, 0xDF, 0xFF,
    0xBA, 0xAA, '#', '$', '<', '>', '@', '[', ']', '\\', '^', '_', '`', '{', '}', '|',
    '~', 0xA2, 0xA3, 0xA4, 0xA5, 0xA6, 0xA7, 0xA8, 0xA9, 0xAB, 0xBB, 0xAC, 0xAD, 0xAE, 0xAF, 0xB0,
    0xB1, 0xB2, 0xB3, 0xB4, 0xB5, 0xB6, 0xB7, 0xB8, 0xB9, 0xBC, 0xBD, 0xBE, 0xD7, 0xF7, 0xE3F, 0x20A1,
    0x20A2, 0x20A4, 0x20A5, 0x20A6, 0x20A8, 0x20A9, 0x20AA, 0x20AB, 0x20AC, 0x2202, 0x2206, 0x220F, 0x2211, 0x2212, 0x2215, 0x2219,
    0x221A, 0x221E, 0x2220, 0x222B, 0x2248, 0x2260, 0x2261, 0x2264, 0x2265, 0x192, 0x2310, 0x2122, 0x2018, 0x2019, 0x201C, 0x201D,
    0x2022, 0x2014, 0x201A, 0x201E, 0x2020, 0x2021, 0x2026, 0x2032, 0x2C6, 0x2C7, 0x2030, 0x160, 0x161, 0x2039, 0x152, 0x17D,
    0x392, 0x3B1, 0x392, 0x3B2, 0x393, 0x3B3, 0x394, 0x3B4, 0x395, 0x3B5, 0x396, 0x3B6, 0x2640, 0x2642, 0x9, 0xA,
};

namespace {

// Converts characters to codes, with an array for all 65536 characters. If an alphabet has a
// character twice, its first place is the code.
class Codigos
{
public:
    template <std::size_t N>
    explicit Codigos(ushort const (&aAlfabeto)[N])
    {
        m_aCodigos.fill(-1);
        // Runs backwards, so that the first place of a repeated character is written last and
        // stays: 0x392 is at 240 and 242 of aAlfa256 and gets 240.
        for (int i = int(N) - 1; i >= 0; i--)
            m_aCodigos[aAlfabeto[i]] = qint16(i);
    }
    // Adds the letters that are missing, with the code of their plain capital.
    static Codigos Plegados(Codigos const &exactos)
    {
        Codigos plegados(exactos);
        // Starts at 1 so that NUL keeps -1.
        for (int i = 1; i < 65536; i++) {
            // Only gaps are filled, so a letter of the alphabet keeps its own code. The lookup
            // goes to exactos, which doesn't change during the loop: é takes the code of E, 17 in
            // Alfa 40 and 39 in Alfa 64. If the capital is missing as well, -1 stays.
            if (plegados.m_aCodigos[i] < 0)
                plegados.m_aCodigos[i] = exactos[QuitarAcentos(QChar(i).toUpper())];
        }
        return plegados;
    }
    qint16 operator[](QChar c) const { return m_aCodigos[c.unicode()]; }
    qint16 const *data() const { return m_aCodigos.data(); }

private:
    std::array<qint16, 65536> m_aCodigos;
};

// Each table is built at the first call of its function and then kept, 128 KiB each. The folded
// ones call the exact ones, which are thus ready in time.
#define CODIGOS(nombre, ...) \
    Codigos const &nombre() \
    { \
        static const Codigos codigos(__VA_ARGS__); \
        return codigos; \
    }
CODIGOS(Codigos40, aAlfa40)
CODIGOS(Codigos64, aAlfa64)
CODIGOS(Codigos128, aAlfa128)
CODIGOS(Codigos256, aAlfa256)
CODIGOS(Plegados40, Codigos::Plegados(Codigos40()))
CODIGOS(Plegados64, Codigos::Plegados(Codigos64()))
#undef CODIGOS

template <std::size_t N>
QChar Caracter(ushort const (&aAlfabeto)[N], int nCodigo)
{
    // The code -1 of a missing character also becomes a blank here; the AjustaStringToAlfa
    // functions rely on it.
    return nCodigo >= 0 && nCodigo < int(N) ? QChar(aAlfabeto[nCodigo]) : QChar(QLatin1Char(' '));
}

Codigos const *CodigosDe(int nAlfabeto)
{
    return nAlfabeto == 40 ? &Codigos40() : nAlfabeto == 64 ? &Codigos64() : nAlfabeto == 128 ? &Codigos128()
        : nAlfabeto == 256 ? &Codigos256() : nullptr;
}

}

qint16 const *GetCodigosAlfa40() { return Plegados40().data(); }
qint16 const *GetCodigosAlfa64() { return Plegados64().data(); }
qint16 const *GetCodigosAlfa128() { return Codigos128().data(); }
qint16 const *GetCodigosAlfa256() { return Codigos256().data(); }

int GetCodeCharAlfa40(QChar c) { return Codigos40()[c]; }
int GetCodeCharAlfa64(QChar c) { return Codigos64()[c]; }
int GetCodeCharAlfa128(QChar c) { return Codigos128()[c]; }
int GetCodeCharAlfa256(QChar c) { return Codigos256()[c]; }
int GetCodeCharPlegadoAlfa40(QChar c) { return Plegados40()[c]; }
int GetCodeCharPlegadoAlfa64(QChar c) { return Plegados64()[c]; }

QChar GetCharAlfa40(int nCodigo) { return Caracter(aAlfa40, nCodigo); }
QChar GetCharAlfa64(int nCodigo) { return Caracter(aAlfa64, nCodigo); }
QChar GetCharAlfa128(int nCodigo) { return Caracter(aAlfa128, nCodigo); }
QChar GetCharAlfa256(int nCodigo) { return Caracter(aAlfa256, nCodigo); }

// In Alfa 40, " é+1 " becomes " E 1 " and then "E 1". trimmed also removes tabs and line feeds at
// the ends, although Alfa 256 has codes for them.
#define AJUSTA(n, Codigo) \
    void AjustaStringToAlfa##n(QString &sz) \
    { \
        for (QChar &c : sz) \
            c = GetCharAlfa##n(Codigo(c)); \
        sz = sz.trimmed(); \
    }
AJUSTA(40, GetCodeCharPlegadoAlfa40)
AJUSTA(64, GetCodeCharPlegadoAlfa64)
AJUSTA(128, GetCodeCharAlfa128)
AJUSTA(256, GetCodeCharAlfa256)
#undef AJUSTA

bool IsCharDelSet(int nAlfabeto, QString const &sz)
{
    Codigos const *pCodigos = CodigosDe(nAlfabeto);
    // True for an empty text, false for an unknown alphabet. Only exact codes count, so "é" isn't
    // in Alfa 40 though it can be stored there as E.
    return pCodigos && std::all_of(sz.begin(), sz.end(), [pCodigos](QChar c) { return (*pCodigos)[c] >= 0; });
}

int GetFirstCharDelSet(int nAlfabeto, QString const &sz)
{
    Codigos const *pCodigos = CodigosDe(nAlfabeto);
    if (!pCodigos)
        return 0;
    const auto it = std::find_if(sz.begin(), sz.end(), [pCodigos](QChar c) { return (*pCodigos)[c] >= 0; });
    return it == sz.end() ? -1 : int(it - sz.begin());
}
