/*
 * Checks and draws EAN-13, EAN-8 and UPC symbols. The data includes its check digit, and nothing
 * is drawn unless length, digits and check digit are right. Each drawn digit takes seven modules
 * between the longer guard bars. EAN-8 and UPC share one routine for two equal halves, while
 * EAN-13 expresses its first digit only through the sets of the next six.
 */
#include "vcbarcode.h"
#include "digitos.h"
#include <algorithm>

// The digits in set A: seven modules each, the highest bit first, 1 = bar. Set C inverts the bits,
// set B has those of set C in reverse order.
static const quint8 aCodigosA[] = {0x0D, 0x19, 0x13, 0x3D, 0x23, 0x31, 0x2F, 0x3B, 0x37, 0x0B};

// The sets of digits 2 to 7 of an EAN-13, by its first digit: six bits, the highest first, 1 = set B.
static const quint8 aParidadEan13[] = {0x00, 0x0B, 0x0D, 0x0E, 0x13, 0x19, 0x1C, 0x15, 0x16, 0x1A};

QChar VCBarCodeEanUpc::CalculaCheck(bool bComprobar) const
{
    // m_nLongitud, which Crea() sets, includes the check digit.
    const int nDigitos = m_nLongitud - 1;
    if (bComprobar && m_szDato.size() < nDigitos)
        return QLatin1Char(' ');
    int nSuma = 0;
    // The weights alternate between 3 and 1, beginning with 3 at the right. 1234567 gives 21 + 6 +
    // 15 + 4 + 9 + 2 + 3 = 60, so its check digit is 0; the outer modulo below turns 10 into that
    // 0.
    for (int n = nDigitos - 1, nPeso = 3; n >= 0; n--, nPeso = 4 - nPeso)
        nSuma += m_szDato.at(n).digitValue() * nPeso;
    return QLatin1Char(char('0' + (10 - nSuma % 10) % 10));
}

bool VCBarCodeEanUpc::IsDatoOK() const
{
    // The order matters: CalculaCheck(false) reads the digits without testing the length, and
    // digitValue() would be -1 for other characters.
    return m_szDato.size() == m_nLongitud && std::all_of(m_szDato.begin(), m_szDato.end(), EsDigito)
        && m_szDato.back() == CalculaCheck(false);
}

void VCBarCodeEanUpc::DrawDigit(QPainter *pPainter, char cDigito, int nJuego)
{
    // The character must be 0 to 9, as it is the index.
    const quint8 nA = aCodigosA[cDigito - '0'];
    for (int n = 0; n < 7; n++) {
        // Digit 0 is 0001101 in set A, 0100111 in set B and 1110010 in set C. Set B reads the bits
        // from the lowest up, which reverses them.
        bool bBarra = false;
        if (nJuego == JuegoA)
            bBarra = nA >> (6 - n) & 1;
        else if (nJuego == JuegoB)
            bBarra = !(nA >> n & 1);
        else if (nJuego == JuegoC)
            bBarra = !(nA >> (6 - n) & 1);
        DrawElemento(pPainter, bBarra, 1, false);
    }
}

void VCBarCodeEanUpc::DrawGuarda(QPainter *pPainter, bool bCentral)
{
    // The guards at the sides are bar, space, bar; the central one begins and ends with a space.
    const int nModulos = bCentral ? 5 : 3;
    for (int n = 0; n < nModulos; n++)
        DrawElemento(pPainter, (n % 2 == 0) != bCentral, 1, true);
}

void VCBarCodeEan13::Draw(QPainter *pPainter, QRect const &rect)
{
    if (!IsDatoOK())
        return;
    Empieza(pPainter, rect);
    const QByteArray digitos = m_szDato.toLatin1();
    // A first digit 4 gives 0x13, 010011: the next six digits use the sets A, B, A, A, B, B.
    const quint8 nParidad = aParidadEan13[digitos.at(0) - '0'];
    DrawGuarda(pPainter, false);
    for (int n = 1; n <= 6; n++)
        DrawDigit(pPainter, digitos.at(n), nParidad >> (6 - n) & 1 ? JuegoB : JuegoA);
    DrawGuarda(pPainter, true);
    for (int n = 7; n <= 12; n++)
        DrawDigit(pPainter, digitos.at(n), JuegoC);
    DrawGuarda(pPainter, false);
    Termina(pPainter);
}

void VCBarCodeEanUpc::DrawMitades(QPainter *pPainter, QRect const &rect)
{
    if (!IsDatoOK())
        return;
    Empieza(pPainter, rect);
    const QByteArray digitos = m_szDato.toLatin1();
    const int nMitad = digitos.size() / 2;
    DrawGuarda(pPainter, false);
    for (int n = 0; n < digitos.size(); n++) {
        // The central guard comes before the fifth digit of an EAN-8 and the seventh of a UPC.
        if (n == nMitad)
            DrawGuarda(pPainter, true);
        DrawDigit(pPainter, digitos.at(n), n < nMitad ? JuegoA : JuegoC);
    }
    DrawGuarda(pPainter, false);
    Termina(pPainter);
}

void VCBarCodeEan8::Draw(QPainter *pPainter, QRect const &rect)
{
    DrawMitades(pPainter, rect);
}

void VCBarCodeUPC::Draw(QPainter *pPainter, QRect const &rect)
{
    DrawMitades(pPainter, rect);
}
