/*
 * Encodes and draws Code 39 and its extended form, Interleaved 2 of 5, Code 11, Code 128 and
 * Codabar. Each Draw() rejects unsuitable data before it touches the painter, then draws the
 * characters from a pattern table between Empieza() and Termina(), with start and stop patterns
 * except for Codabar. Code 128 first translates the whole text into values, because its character
 * set can change on the way and the check value depends on all of them.
 */
#include "vcbarcode.h"
#include "digitos.h"
#include <QList>
#include <QScopedValueRollback>
#include <algorithm>
#include <cstring>

// Code 39: nine bars and spaces for each character, 1 = wide. The start and stop character can't be part of the data.

static const char aCaracteres39[] = "0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZ-. $/+%";
// Index just after the 43 characters above, so AsciiToCode39() can't return it for any character
// of the data.
static const int nAsterisco39 = 43;
// Three of the nine elements are wide, so each character takes 3 * 3 + 6 = 15 modules.
static const quint16 aPatrones39[] = {
    0x034, 0x121, 0x061, 0x160, 0x031, 0x130, 0x070, 0x025, 0x124, 0x064,                   // 0 to 9
    0x109, 0x049, 0x148, 0x019, 0x118, 0x058, 0x00D, 0x10C, 0x04C, 0x01C, 0x103, 0x043, 0x142, // A to M
    0x013, 0x112, 0x052, 0x007, 0x106, 0x046, 0x016, 0x181, 0x0C1, 0x1C0, 0x091, 0x190, 0x0D0, // N to Z
    0x085, 0x184, 0x0C4, 0x0A8, 0x0A2, 0x08A, 0x02A, 0x094,
};
static_assert(std::size(aPatrones39) == nAsterisco39 + 1);

bool VCBarCode39::IsDatoOK() const
{
    return !m_szDato.isEmpty();
}

int VCBarCode39::AsciiToCode39(char c)
{
    // strchr() also finds the terminating null. Without the test, a null character would get index
    // 43, the start and stop pattern.
    char const *pszLugar = c ? std::strchr(aCaracteres39, c) : nullptr;
    return pszLugar ? int(pszLugar - aCaracteres39) : -1;
}

void VCBarCode39::DrawPatron(QPainter *pPainter, int nPatron)
{
    DrawElementos(pPainter, aPatrones39[nPatron], 9, true);
}

void VCBarCode39::DrawChar(QPainter *pPainter, char c)
{
    const int nPatron = AsciiToCode39(c);
    if (nPatron >= 0)
        DrawPatron(pPainter, nPatron);
}

void VCBarCode39::Draw(QPainter *pPainter, QRect const &rect)
{
    if (!IsDatoOK())
        return;
    Empieza(pPainter, rect);
    DrawPatron(pPainter, nAsterisco39);
    // A pattern begins and ends with a bar, so a narrow space must separate it from the next.
    DrawElemento(pPainter, false, 1, true);
    // The table has only capital letters, so small ones are drawn as capitals.
    for (char c : m_szDato.toLatin1().toUpper()) {
        DrawChar(pPainter, c);
        DrawElemento(pPainter, false, 1, true);
    }
    DrawPatron(pPainter, nAsterisco39);
    Termina(pPainter);
}

void VCBarCode39Ext::Draw(QPainter *pPainter, QRect const &rect)
{
    // Converting twice would change the text: a becomes +A, and that would become /KA.
    const QScopedValueRollback<QString> dato(m_szDato);                 // restores the text for the next call
    CovertirDatoExt();
    VCBarCode39::Draw(pPainter, rect);
}

void VCBarCode39Ext::CovertirDatoExt()
{
    struct VCTramo { int nUltimo; char cPrefijo; int nSuma; };          // characters up to nUltimo become cPrefijo and c + nSuma
    // The first range whose end isn't below the character applies. For a (97) that is the one up
    // to 122: prefix + and 97 - 32 = 65, A. Digits, capitals and the space stay as they are; so do
    // 128 to 255, which DrawChar() then ignores.
    static const VCTramo aTramos[] = {
        {0, '%', 'U'}, {26, '$', 64}, {31, '%', 38}, {32, 0, 0}, {47, '/', 32}, {57, 0, 0}, {58, '/', 'Z' - 58},
        {63, '%', 11}, {64, '%', 'V' - 64}, {90, 0, 0}, {95, '%', -16}, {96, '%', 'W' - 96}, {122, '+', -32},
        {127, '%', -43}, {255, 0, 0},
    };
    QByteArray convertido;
    for (QChar caracter : qAsConst(m_szDato)) {
        // Keeps c within the last range, up to 255, because the search below has no other end.
        const int c = caracter.unicode() > 255 ? 0 : caracter.unicode();
        VCTramo const *pTramo = aTramos;
        while (c > pTramo->nUltimo)
            pTramo++;
        if (pTramo->cPrefijo)
            convertido += pTramo->cPrefijo;
        convertido += char(c + pTramo->nSuma);
    }
    m_szDato = QString::fromLatin1(convertido);
}

// Interleaved 2 of 5: five elements for each digit, 1 = wide. Of each two digits, the bars
// encode the first, the spaces the second.

static const quint8 aPatrones25[] = {0x06, 0x11, 0x09, 0x18, 0x05, 0x14, 0x0C, 0x03, 0x12, 0x0A};

bool VCBarCodeInterleaved25::IsDatoOK() const
{
    // EsDigito() rather than QChar::isDigit(), as the digits are indexes into the table.
    return !m_szDato.isEmpty() && std::all_of(m_szDato.begin(), m_szDato.end(), EsDigito);
}

void VCBarCodeInterleaved25::Draw(QPainter *pPainter, QRect const &rect)
{
    if (!IsDatoOK())
        return;
    // Digits are encoded in pairs: 123 becomes 1230. The 0 stays in m_szDato, so the next call
    // finds an even number.
    if (m_szDato.size() % 2)
        m_szDato += QLatin1Char('0');
    Empieza(pPainter, rect);
    // Start: narrow bar, space, bar, space. It ends with a space, so the first pair can begin with
    // its bar.
    DrawElementos(pPainter, 0, 4, true);
    for (int nPar = 0; nPar < m_szDato.size(); nPar += 2) {
        const quint8 nBarras = aPatrones25[m_szDato.at(nPar).digitValue()];
        const quint8 nEspacios = aPatrones25[m_szDato.at(nPar + 1).digitValue()];
        // For 12 the bars are 10001 and the spaces 01001. Alternating, the widths are 3 1, 1 3, 1
        // 1, 1 1, 3 3: 18 modules for the pair.
        for (int n = 4; n >= 0; n--) {
            DrawElemento(pPainter, true, nBarras >> n & 1 ? 3 : 1, true);
            DrawElemento(pPainter, false, nEspacios >> n & 1 ? 3 : 1, true);
        }
    }
    DrawElementos(pPainter, 0x4, 3, true);
    Termina(pPainter);
}

// Code 11: five bars and spaces for each character, 1 = wide: the digits, the hyphen, the start and stop character.

static const int nGuion11 = 10;
// Last entry of the table. GetValor11() returns at most 10, so the data can't contain it.
static const int nExtremo11 = 11;
static const quint8 aPatrones11[] = {0x01, 0x11, 0x09, 0x18, 0x05, 0x14, 0x0C, 0x03, 0x12, 0x10, 0x04, 0x06};

static int GetValor11(QChar c)
{
    // The result is both the value for the check sum and the index of the pattern; -1 marks
    // characters that IsDatoOK() must reject.
    return c == QLatin1Char('-') ? nGuion11 : EsDigito(c) ? c.digitValue() : -1;
}

QChar VCBarCode11::CalculaCheck(QString const &szDato, int nCaracteres)
{
    int nSuma = 0;
    // The last character has weight 1, the one before it 2, and so on. 123 gives 3 + 4 + 3 = 10, a
    // hyphen; 123- then gives 4 + 6 + 6 + 10 = 26, modulo 11 the second check character 4.
    for (int n = 0; n < nCaracteres; n++)
        nSuma = (nSuma + GetValor11(szDato.at(n)) * (nCaracteres - n)) % 11;
    return nSuma == nGuion11 ? QLatin1Char('-') : QLatin1Char(char('0' + nSuma));
}

bool VCBarCode11::IsDatoOK() const
{
    const int nLongitud = m_szDato.size();
    // At least one character and two check characters. The second check covers the first one too,
    // hence the longer length in the last line.
    return nLongitud >= 3 && std::all_of(m_szDato.begin(), m_szDato.end(), [](QChar c) { return GetValor11(c) >= 0; })
        && m_szDato.at(nLongitud - 2) == CalculaCheck(m_szDato, nLongitud - 2)
        && m_szDato.at(nLongitud - 1) == CalculaCheck(m_szDato, nLongitud - 1);
}

void VCBarCode11::DrawPatron(QPainter *pPainter, int nPatron)
{
    DrawElementos(pPainter, aPatrones11[nPatron], 5, true);
}

void VCBarCode11::Draw(QPainter *pPainter, QRect const &rect)
{
    if (!IsDatoOK())
        return;
    Empieza(pPainter, rect);
    DrawPatron(pPainter, nExtremo11);
    for (QChar c : qAsConst(m_szDato)) {
        // The patterns begin and end with a bar; this narrow space keeps them apart.
        DrawElemento(pPainter, false, 1, true);
        DrawPatron(pPainter, GetValor11(c));
    }
    DrawElemento(pPainter, false, 1, true);
    DrawPatron(pPainter, nExtremo11);
    Termina(pPainter);
}

// Code 128: six bars and spaces for each value, beginning with a bar. Each hexadecimal
// digit is the width of one, in modules.

namespace {
// The numbers are used as indexes into the columns of aValores and the letters of aJuegos, and are
// added to nStart128, so their order is fixed.
enum EJuego128 { Juego128A, Juego128B, Juego128C };
// The first three must equal the sets they switch to, as InterpretaDato() assigns them to the
// current set.
enum EEspecial128 { CodeA, CodeB, CodeC, Shift, Fnc1, Fnc2, Fnc3, Fnc4 };
}

static const int nStart128 = 103;                                       // start character of set A; those of B and C follow
static const int nStop128 = 106;                                        // without its last bar, of two modules
static const quint32 aPatrones128[] = {
    0x212222, 0x222122, 0x222221, 0x121223, 0x121322, 0x131222, 0x122213, 0x122312, 0x132212, 0x221213,
    0x221312, 0x231212, 0x112232, 0x122132, 0x122231, 0x113222, 0x123122, 0x123221, 0x223211, 0x221132,
    0x221231, 0x213212, 0x223112, 0x312131, 0x311222, 0x321122, 0x321221, 0x312212, 0x322112, 0x322211,
    0x212123, 0x212321, 0x232121, 0x111323, 0x131123, 0x131321, 0x112313, 0x132113, 0x132311, 0x211313,
    0x231113, 0x231311, 0x112133, 0x112331, 0x132131, 0x113123, 0x113321, 0x133121, 0x313121, 0x211331,
    0x231131, 0x213113, 0x213311, 0x213131, 0x311123, 0x311321, 0x331121, 0x312113, 0x312311, 0x332111,
    0x314111, 0x221411, 0x431111, 0x111224, 0x111422, 0x121124, 0x121421, 0x141122, 0x141221, 0x112214,
    0x112412, 0x122114, 0x122411, 0x142112, 0x142211, 0x241211, 0x221114, 0x413111, 0x241112, 0x134111,
    0x111242, 0x121142, 0x121241, 0x114212, 0x124112, 0x124211, 0x411212, 0x421112, 0x421211, 0x212141,
    0x214121, 0x412121, 0x111143, 0x111341, 0x131141, 0x114113, 0x114311, 0x411113, 0x411311, 0x113141,
    0x114131, 0x311141, 0x411131, 0x211412, 0x211214, 0x211232, 0x233111,
};
static_assert(std::size(aPatrones128) == nStop128 + 1);

VCBarCode128::VCBarCode128()
{
    m_nTipo = int(EMITipoBarCode::Code128);
}

int VCBarCode128::CalculaPatronChar(int nJuego, unsigned char c)
{
    // Sets A and B share the values of 32 to 95: A (65) is 33. Above that, set B continues with
    // small letters, while set A has the control characters: a tab (9) is 73. Set C encodes no
    // single characters.
    if (c >= 32 && c <= (nJuego == Juego128A ? 95 : 127) && nJuego != Juego128C)
        return c - 32;
    return nJuego == Juego128A && c < 32 ? c + 64 : -1;
}

int VCBarCode128::CalculaPatronEspecial(int nJuego, int nEspecial)
{
    // -1 where a set has no such character, such as the change to itself or a shift in set C. The
    // same value can mean different things: 101 is FNC4 in set A but the change to A in set B.
    static const int aValores[][3] = {                                  // in sets A, B and C
        {-1, 101, 101}, {100, -1, 100}, {99, 99, -1}, {98, 98, -1}, {102, 102, 102}, {97, 97, -1}, {96, 96, -1},
        {101, 100, -1},
    };
    return nEspecial >= CodeA && nEspecial <= Fnc4 ? aValores[nEspecial][nJuego] : -1;
}

int VCBarCode128::InterpretaDato(QString const &szDato, int nLongitud, QList<unsigned char> &valores)
{
    static const char aJuegos[] = "ABC";
    static const char aEscapes[] = "ABCS1234";                          // in the order of EEspecial128

    // For BA#{C|12 the result is 1, set B, with the values 33 for A, 99 for the change to set C
    // and 12 for the pair of digits.
    valores.clear();
    nLongitud = qMin(nLongitud, szDato.size());
    char const *pszJuego = nLongitud > 0 ? std::strchr(aJuegos, szDato.at(0).toUpper().toLatin1()) : nullptr;
    // A first character outside Latin-1 becomes null, for which strchr() returns the end of the
    // string; the second test rejects that.
    if (!pszJuego || !*pszJuego)
        return -1;
    const int nInicio = int(pszJuego - aJuegos);
    int nJuego = nInicio;
    bool bShift = false;
    for (int n = 1; n < nLongitud; n++) {
        // Swaps A and B, 1 - 0 and 1 - 1, for one element. Set C has no shift value, so a pending
        // shift implies set A or B.
        const int nJuegoChar = bShift ? Juego128B - nJuego : nJuego;
        int nValor = -1;
        int nJuegoNuevo = nJuego;
        bool bShiftNuevo = false;
        // An escape must be complete, four characters up to the final bar. Otherwise its # is
        // encoded like any other character.
        if (n + 4 <= nLongitud && szDato.midRef(n, 2) == QLatin1String("#{") && szDato.at(n + 3) == QLatin1Char('|')) {
            const char c = szDato.at(n + 2).toLatin1();
            char const *pszEscape = c ? std::strchr(aEscapes, c) : nullptr;
            const int nEspecial = pszEscape ? int(pszEscape - aEscapes) : -1;
            // Uses the set before the change, since the reader is still in it. An unknown letter
            // gives -1 and so rejects all the data.
            nValor = CalculaPatronEspecial(nJuegoChar, nEspecial);
            if (nEspecial >= CodeA && nEspecial <= CodeC)
                nJuegoNuevo = nEspecial;
            bShiftNuevo = nEspecial == Shift;
            // With the n++ of the loop, this skips the four characters of the escape; the n++ in
            // set C likewise skips the pair.
            n += 3;
        } else if (nJuego == Juego128C) {
            // A digit left without a partner has no value: C123 can't be encoded.
            if (n + 1 < nLongitud && EsDigito(szDato.at(n)) && EsDigito(szDato.at(n + 1)))
                nValor = szDato.at(n).digitValue() * 10 + szDato.at(n + 1).digitValue();
            n++;
        } else if (szDato.at(n).unicode() < 256) {
            nValor = CalculaPatronChar(nJuegoChar, uchar(szDato.at(n).unicode()));
        }
        // One character without a value discards everything, so that no caller draws or sums a
        // partial symbol.
        if (nValor < 0) {
            valores.clear();
            return -1;
        }
        valores.append(uchar(nValor));
        nJuego = nJuegoNuevo;
        bShift = bShiftNuevo;
    }
    return nInicio;
}

int VCBarCode128::CalculaPatronCheck(int nJuego, QList<unsigned char> const &valores)
{
    // The start character and the first value both have weight 1. For BA#{C|12: 104 + 33 * 1 + 99
    // * 2 + 12 * 3 = 371, modulo 103 is 62. The final modulo matters if there are no values: set A
    // alone gives 103, which becomes 0.
    int nSuma = nStart128 + nJuego;
    for (int n = 0; n < valores.size(); n++)
        nSuma = (nSuma + valores.at(n) * (n + 1)) % 103;
    return nSuma % 103;
}

int VCBarCode128::CalculaCheck() const
{
    QList<unsigned char> valores;
    const int nJuego = InterpretaDato(m_szDato, m_szDato.size(), valores);
    return nJuego < 0 ? -1 : CalculaPatronCheck(nJuego, valores);
}

void VCBarCode128::DrawPatron(QPainter *pPainter, int nValor)
{
    // Digit 5, the highest, is the first bar, so odd n are bars. 0x212222 is bar 2, space 1, bar
    // 2, space 2, bar 2, space 2: 11 modules. The pattern ends with a space, so no gap is needed
    // between characters.
    for (int n = 5; n >= 0; n--)
        DrawElemento(pPainter, n % 2, aPatrones128[nValor] >> (4 * n) & 0xF, false);
}

void VCBarCode128::DrawStartChar(QPainter *pPainter, int nJuego)
{
    DrawPatron(pPainter, nStart128 + nJuego);
}

void VCBarCode128::DrawStopChar(QPainter *pPainter)
{
    DrawPatron(pPainter, nStop128);
    // The seventh element, which the table has no room for; it closes the symbol with a bar.
    DrawElemento(pPainter, true, 2, false);
}

void VCBarCode128::Draw(QPainter *pPainter, QRect const &rect)
{
    QList<unsigned char> valores;
    const int nJuego = InterpretaDato(m_szDato, m_szDato.size(), valores);
    if (nJuego < 0)
        return;
    Empieza(pPainter, rect);
    DrawStartChar(pPainter, nJuego);
    for (unsigned char nValor : qAsConst(valores))
        DrawPatron(pPainter, nValor);
    // The check character must come after the data and directly before the stop character.
    DrawPatron(pPainter, CalculaPatronCheck(nJuego, valores));
    DrawStopChar(pPainter);
    Termina(pPainter);
}

// Codabar: seven bars and spaces for each character, and a narrow space after them.

char const *VCBarCodeCodabar::RetrievePattern(char c)
{
    static const struct { char c; char const *pszPatron; } aPatrones[] = {
        {'0', "nnnnnwwn"}, {'1', "nnnnwwnn"}, {'2', "nnnwnnwn"}, {'3', "wwnnnnnn"}, {'4', "nnwnnwnn"},
        {'5', "wnnnnwnn"}, {'6', "nwnnnnwn"}, {'7', "nwnnwnnn"}, {'8', "nwwnnnnn"}, {'9', "wnnwnnnn"},
        {'-', "nnnwwnnn"}, {'$', "nnwwnnnn"}, {':', "wnnnwnwn"}, {'/', "wnwnnnwn"}, {'.', "wnwnwnnn"},
        {'+', "nnwnwnwn"}, {'A', "nnwwnwnn"}, {'B', "nwnwnnwn"}, {'C', "nnnwnwwn"}, {'D', "nnnwwwnn"},
    };
    // The comparison is exact: small letters a to d aren't found.
    for (auto const &fila : aPatrones) {
        if (fila.c == c)
            return fila.pszPatron;
    }
    return nullptr;
}

void VCBarCodeCodabar::Draw(QPainter *pPainter, QRect const &rect)
{
    if (m_szDato.isEmpty())
        return;
    Empieza(pPainter, rect);
    for (int n = 0; n < m_szDato.size(); n++) {
        if (n > 0)
            DrawElemento(pPainter, false, 1, false);
        char const *pszPatron = RetrievePattern(m_szDato.at(n).toLatin1());
        // Characters without a pattern draw no bars; the pointer is tested before it is read.
        for (int i = 0; pszPatron && pszPatron[i]; i++)
            DrawElemento(pPainter, i % 2 == 0, pszPatron[i] == 'w' ? 3 : 1, false);
    }
    Termina(pPainter);
}
