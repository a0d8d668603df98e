/*
 * Calculates with decimal numbers of up to 34 digits, stored as sign, exponent and coefficient in
 * two 64-bit words. Partes takes a number apart and Junta packs it again; between them, sums,
 * products and quotients of short numbers use 128-bit integers. What doesn't fit there goes
 * through Opera, which turns the operands into Numero objects for the decNumber library and packs
 * its rounded result. LeeEstricto reads texts and leaves the unusual ones to the library, too.
 * Rounding and the conversion to integers rest on Cuantiza.
 */
#include "vcdecimal.h"
#include <QByteArray>
#include <QCoreApplication>
#include <QDataStream>
#include <cstring>
#define DECNUMDIGITS 34          // must precede the header: otherwise the library writes beyond the end of numbers
#include <decNumber.h>

using U128 = unsigned __int128;

namespace {

constexpr int ExpMin = -6176, ExpMax = 6111;
// An exponent has 14 bits including its sign, so 8191 is the largest that can be stored. EsFinito
// and EsNaN rely on the order: finite exponents, infinity, NaN.
constexpr int ExpNaN = 8190, ExpSNaN = 8191;
constexpr int DigitosMax = 34;

// Powers up to 10^38, the last that fits into 128 bits. An index must stay from 0 to 38.
struct Potencias
{
    U128 a[39];
    constexpr Potencias() : a()
    {
        a[0] = 1;
        for (int i = 1; i < 39; i++)
            a[i] = a[i - 1] * 10;
    }
};
constexpr Potencias Diez;
constexpr U128 CoefMax = Diez.a[DigitosMax] - 1;

int CuentaDigitos(U128 n)        // returns 1 for 0
{
    if (!n)
        return 1;
    const quint64 nAlto = quint64(n >> 64), nBajo = quint64(n);
    const int nBits = nAlto ? 128 - __builtin_clzll(nAlto) : 64 - __builtin_clzll(nBajo);
    // 1000 has 10 bits, 10 * 1233 >> 12 gives 3, and 1000 reaches 10^3, so it has 4 digits; 999
    // stays at 3.
    const int nMenos = nBits * 1233 >> 12;               // log10(2), close enough up to 128 bits
    return nMenos + (n >= Diez.a[nMenos]);
}

}

// The parts of a number: coefficient, exponent and sign. Infinity and NaN have exponents of their own.
struct VCPartesDecimal
{
    static constexpr int ExpInfinito = VCDecimal::ExponenteInfinito;
    U128 c;
    int e;
    bool neg;

    VCPartesDecimal(U128 coef, int exp, bool negativo) : c(coef), e(exp), neg(negativo) {}
    explicit VCPartesDecimal(VCDecimal const &d)
        : c(U128(d.m_nAlto & ((quint64(1) << 49) - 1)) << 64 | d.m_nBajo)
        , e(d.Exponente())
        , neg(d.m_nAlto >> 63)
    {
    }

    bool EsFinito() const { return e < ExpInfinito; }
    bool EsNaN() const { return e >= ExpNaN; }

    // Packs without checking or rounding: c must not exceed CoefMax, or its bits could run into
    // the exponent, and e must be in range or a special one. The mask cuts a negative exponent to
    // 14 bits: -2 becomes 0x3FFE.
    static VCDecimal Junta(U128 c, int e, bool neg)
    {
        VCDecimal d;
        d.m_nBajo = quint64(c);
        d.m_nAlto = quint64(neg) << 63 | (quint64(e) & 0x3FFF) << 49 | quint64(c >> 64);
        return d;
    }

};
using Partes = VCPartesDecimal;

namespace {

bool Cabe(U128 c, int e)
{
    return c <= CoefMax && e >= ExpMin && e <= ExpMax;
}

// Sets 34 digits, rounding half to even and no traps, so that errors yield NaN or infinity instead
// of a signal.
struct Contexto : decContext
{
    Contexto() { decContextDefault(this, DEC_INIT_DECIMAL128); }
};

// The library keeps three digits per unit, lowest first: 12345 has 5 digits in the units 345 and
// 12. Zero still needs one digit and one unit. The default constructor leaves everything unset,
// for results that the library fills in.
struct Numero : decNumber
{
    Numero() {}
    explicit Numero(VCDecimal const &d)
    {
        static_assert(DECDPUN == 3, "units of three digits");
        const Partes p(d);
        U128 c = p.c;
        digits = CuentaDigitos(c);
        for (int i = 0; i < (digits + 2) / 3; i++, c /= 1000)
            lsu[i] = decNumberUnit(c % 1000);
        exponent = p.EsFinito() ? p.e : 0;
        bits = (p.neg ? DECNEG : 0)
            | (p.e == Partes::ExpInfinito ? DECINF : p.e == ExpNaN ? DECNAN : p.e == ExpSNaN ? DECSNAN : 0);
    }

    // The number must be the result of an operation with a Contexto, which keeps digits and exponent in range.
    VCDecimal Decimal() const
    {
        U128 c = 0;
        for (int i = (digits + 2) / 3 - 1; i >= 0; i--)
            c = c * 1000 + lsu[i];
        const int e = bits & DECINF ? Partes::ExpInfinito : bits & DECNAN ? ExpNaN : bits & DECSNAN ? ExpSNaN : exponent;
        return Partes::Junta(e == Partes::ExpInfinito ? U128(0) : c, e, bits & DECNEG);
    }
};

template <typename Op>
VCDecimal Opera(Op op, VCDecimal const &x, VCDecimal const &y)
{
    Contexto contexto;
    Numero a(x), b(y), r;
    op(&r, &a, &b, &contexto);
    return r.Decimal();
}

template <typename Op>
VCDecimal Opera(Op op, VCDecimal const &x)
{
    Contexto contexto;
    Numero a(x), r;
    op(&r, &a, &contexto);
    return r.Decimal();
}

// Returns NaN if the text as a whole isn't a number. Plain numbers are read here, all others by the library.
VCDecimal LeeEstricto(char const *szTexto)
{
    char const *p = szTexto;
    const bool bNegativo = *p == '-';
    if (*p == '-' || *p == '+')
        p++;
    U128 c = 0;
    int nDigitos = 0, nDecimales = 0;
    bool bPunto = false;
    for (;; p++) {
        if (*p >= '0' && *p <= '9') {
            // Stops before c * 10 + 9 could exceed CoefMax. The text isn't at its end then, so the
            // library reads all of it again and rounds to 34 digits.
            if (c > (CoefMax - 9) / 10)
                break;
            c = c * 10 + unsigned(*p - '0');
            nDigitos++;
            nDecimales += bPunto;
        } else if (*p == '.' && !bPunto) {
            bPunto = true;
        } else {
            break;
        }
    }
    // Zeros at the end count: "1.50" gives coefficient 150 and exponent -2. Texts with an
    // exponent, "Infinity" or stray characters go on to the library, which returns NaN for bad
    // syntax.
    if (!*p && nDigitos && nDecimales <= -ExpMin)
        return Partes::Junta(c, -nDecimales, bNegativo);
    Contexto contexto;
    Numero n;
    decNumberFromString(&n, szTexto, &contexto);
    return n.Decimal();
}

// Rounds a number to the given exponent. Returns NaN if 34 digits aren't enough, or if the number isn't finite.
VCDecimal Cuantiza(Partes const &p, int e, VCDecimal::ERedondeo eRedondeo)
{
    const VCDecimal nan = Partes::Junta(0, ExpNaN, false);
    if (!p.EsFinito())
        return p.EsNaN() ? Partes::Junta(p.c, ExpNaN, p.neg) : nan;
    if (!p.c || p.e == e)
        return Partes::Junta(p.c, e, p.neg);
    // Adds zeros: taking 1.5 to exponent -3 turns 15 into 1500. The tests must precede the
    // multiplication, which could otherwise overflow.
    if (p.e > e) {
        const int nDif = p.e - e;
        if (nDif >= DigitosMax || p.c > CoefMax / Diez.a[nDif])
            return nan;
        return Partes::Junta(p.c * Diez.a[nDif], e, p.neg);
    }
    // Removing 35 digits is enough: no coefficient has more than 34, so only the remainder is left.
    const U128 nUnidad = Diez.a[qMin(e - p.e, DigitosMax + 1)];
    U128 c = p.c / nUnidad;
    const U128 nResto = p.c % nUnidad;
    bool bSube = false;
    switch (eRedondeo) {
    // The parity of c decides an exact half: 2.5 gives 2, but 3.5 gives 4.
    case VCDecimal::MitadPar: bSube = nResto * 2 > nUnidad || (nResto * 2 == nUnidad && (c & 1)); break;
    case VCDecimal::MitadFuera: bSube = nResto * 2 >= nUnidad; break;
    case VCDecimal::HaciaArriba: bSube = nResto && !p.neg; break;
    case VCDecimal::HaciaAbajo: bSube = nResto && p.neg; break;
    case VCDecimal::HaciaCero: break;
    }
    // Can't exceed CoefMax: at least one digit has gone, so c is 10^33 at most. The sign stays
    // even if c is 0.
    c += bSube;
    return Partes::Junta(c, e, p.neg);
}

// Returns the absolute value and the sign of the integer part. False: it has more than 34
// digits, or the number isn't finite.
bool Entero(VCDecimal const &d, U128 &c, bool &bNegativo)
{
    const Partes p(Cuantiza(Partes(d), 0, VCDecimal::HaciaCero));
    c = p.c;
    bNegativo = p.neg && c;
    return p.EsFinito();
}

template <typename T>
T EnteroConSigno(VCDecimal const &d)
{
    U128 c;
    bool bNegativo;
    const U128 nMax = std::numeric_limits<T>::max();
    // The negative range reaches one further: int accepts -2147483648, but 2147483647 at most.
    // Numbers out of range, NaN and infinity give 0, while -2.9 is cut to -2.
    if (!Entero(d, c, bNegativo) || c > nMax + bNegativo)
        return 0;
    return bNegativo ? T(-__int128(c)) : T(c);
}

template <typename T>
T EnteroSinSigno(VCDecimal const &d)
{
    U128 c;
    bool bNegativo;
    return Entero(d, c, bNegativo) && !bNegativo && c <= std::numeric_limits<T>::max() ? T(c) : 0;
}

}

VCDecimal::VCDecimal(float fValor) : VCDecimal(double(fValor)) {}

// Goes through a text with six decimals: 0.1 becomes 0.100000, and 0.0000001 becomes zero.
VCDecimal::VCDecimal(double fValor)
{
    setFromByteArray(QByteArray::number(fValor, 'f', 6));
}

VCDecimal::VCDecimal(char const *szTexto)
{
    setFromCharPointer(szTexto);
}

// Strict, unlike the setFrom methods: "12.5 kg" gives NaN here but 12.5 there. Leading spaces give
// NaN, too.
VCDecimal &VCDecimal::operator=(QString const &szTexto)
{
    return *this = LeeEstricto(szTexto.toLatin1().constData());
}

void VCDecimal::setFromCharPointer(char const *szTexto)
{
    while (*szTexto == ' ')
        szTexto++;
    const VCDecimal d = LeeEstricto(szTexto);
    if (!Partes(d).EsNaN()) {
        *this = d;
        return;
    }
    // The whole text is no number, so only its start counts: sign, digits, point, digits. "1E5x"
    // gives 1. The start is copied because LeeEstricto reads up to a zero byte. Without any digit
    // the result is zero.
    char const *p = szTexto;
    if (*p == '-' || *p == '+')
        p++;
    while (*p >= '0' && *p <= '9')
        p++;
    if (*p == '.')
        for (p++; *p >= '0' && *p <= '9';)
            p++;
    *this = LeeEstricto(QByteArray(szTexto, int(p - szTexto)).constData());
    if (Partes(*this).EsNaN())
        *this = VCDecimal();
}

void VCDecimal::setFromByteArray(QByteArray const &texto)
{
    setFromCharPointer(texto.constData());
}

void VCDecimal::setFromString(QString const &szTexto)
{
    // Short texts are converted on the stack, without allocating memory.
    char a[48];
    const int n = szTexto.size();
    if (n >= int(sizeof a)) {
        setFromCharPointer(szTexto.toLatin1().constData());
        return;
    }
    for (int i = 0; i < n; i++)
        a[i] = szTexto[i].unicode() < 0x100 ? char(szTexto[i].unicode()) : '?';
    a[n] = 0;
    setFromCharPointer(a);
}

// Brings both to the smaller exponent: 1.5 + 0.25 is 150 + 25 at exponent -2, or 1.75. EsCorto
// must promise a finite number with a coefficient below 2^64, so that 19 more digits still fit
// into 128 bits. More distant exponents and sums beyond 34 digits go to the library.
VCDecimal VCDecimal::Suma(VCDecimal const &otro, bool bRestar) const
{
    if (EsCorto() && otro.EsCorto()) {
        Partes a(*this), b(otro);
        b.neg ^= bRestar;
        const int nDif = a.e - b.e;
        if (nDif >= -19 && nDif <= 19) {
            const int e = qMin(a.e, b.e);
            const U128 ca = nDif > 0 ? a.c * Diez.a[nDif] : a.c;
            const U128 cb = nDif < 0 ? b.c * Diez.a[-nDif] : b.c;
            if (a.neg == b.neg) {
                const U128 c = ca + cb;
                if (c >= ca && c <= CoefMax)
                    return Partes::Junta(c, e, a.neg);
            } else {
                const U128 c = ca >= cb ? ca - cb : cb - ca;
                if (c <= CoefMax)
                    return Partes::Junta(c, e, c ? (ca > cb ? a.neg : b.neg) : false);
            }
        }
    }
    return bRestar ? Opera(decNumberSubtract, *this, otro) : Opera(decNumberAdd, *this, otro);
}

// Two 64-bit coefficients can't overflow 128 bits. The exponents add up, so zeros remain: 1.20 * 3
// gives 3.60.
VCDecimal VCDecimal::Producto(VCDecimal const &otro) const
{
    if (EsCorto() && otro.EsCorto()) {
        const Partes a(*this), b(otro);
        const U128 c = a.c * b.c;
        const int e = a.e + b.e;
        if (Cabe(c, e))
            return Partes::Junta(c, e, a.neg != b.neg);
    }
    return Opera(decNumberMultiply, *this, otro);
}

VCDecimal VCDecimal::operator/(VCDecimal const &otro) const
{
    // A zero divisor goes to the library, which returns infinity, or NaN for 0 / 0.
    if (EsCorto() && otro.EsCorto() && otro.m_nBajo) {
        const Partes a(*this), b(otro);
        const quint64 nDivisor = quint64(b.c);
        if (nDivisor == 100 && a.c) {                    // for percentages: only the exponent changes
            quint64 n = quint64(a.c);
            // Takes off up to two zeros before lowering the exponent: 1500 / 100 gives 15, 150 /
            // 100 gives 1.5 and 19 / 100 gives 0.19.
            int nMas = 2;
            for (; nMas && n % 10 == 0; nMas--)
                n /= 10;
            const int nExp = a.e - b.e - nMas;
            if (nExp >= ExpMin && nExp <= ExpMax)
                return Partes::Junta(n, nExp, a.neg != b.neg);
        }
        // Long division: c collects the quotient, and nEscala counts the digits added to it. 1 / 8
        // starts with 0 and remainder 1; four more digits give 1250, which loses its zero and ends
        // as 125 at scale 3, or 0.125.
        U128 c = quint64(a.c) / nDivisor;
        quint64 nResto = quint64(a.c) % nDivisor;
        int nEscala = 0;
        // Tries four more digits with 64-bit numbers: divisions of prices and percentages often end there.
        if (nResto && nResto <= ~quint64(0) / 10000 && c < 100000000000000) {
            nResto *= 10000;
            c = quint64(c) * 10000 + nResto / nDivisor;
            nResto %= nDivisor;
            nEscala = 4;
        }
        // Adds up to 19 digits in each pass: the remainder is below 2^64, so that its
        // product with 10^19 fits into 128 bits.
        for (int nDigitos = c ? CuentaDigitos(c) : 0; nResto && nDigitos < DigitosMax; nDigitos = c ? CuentaDigitos(c) : 0) {
            const int nMas = qMin(19, DigitosMax - nDigitos);
            const U128 t = nResto * Diez.a[nMas];
            const quint64 q = quint64(t / nDivisor);         // fits: the remainder is below the divisor
            c = c * Diez.a[nMas] + q;
            nResto = quint64(t - U128(q) * nDivisor);
            nEscala += nMas;
        }
        // All 34 digits are used and a remainder is left: rounds half to even by comparing twice
        // the remainder with the divisor. If 34 nines carry over to 10^34, one zero goes from c
        // and one from the scale.
        if (nResto) {
            const U128 doble = U128(nResto) * 2;
            if (doble > nDivisor || (doble == nDivisor && (c & 1)))
                c++;
            if (c > CoefMax) {
                c /= 10;
                nEscala--;
            }
        } else if (c) {
            // An exact result loses only zeros that were added here, so 6.00 / 2 stays 3.00. Once
            // c fits into 64 bits, the cheaper division takes over.
            for (; nEscala > 0 && c >> 64 && c % 10 == 0; nEscala--)
                c /= 10;
            if (!(c >> 64)) {
                quint64 n = quint64(c);
                for (; nEscala > 0 && n % 10 == 0; nEscala--)
                    n /= 10;
                c = n;
            }
        } else {
            nEscala = 0;
        }
        const int e = a.e - b.e - nEscala;
        if (Cabe(c, e))
            return Partes::Junta(c, e, a.neg != b.neg);
    }
    return Opera(decNumberDivide, *this, otro);
}

VCDecimal VCDecimal::RestoLargo(VCDecimal const &otro) const
{
    return Opera(decNumberRemainder, *this, otro);
}

VCDecimal VCDecimal::operator++(int)
{
    const VCDecimal antes(*this);
    ++*this;
    return antes;
}

VCDecimal VCDecimal::operator--(int)
{
    const VCDecimal antes(*this);
    --*this;
    return antes;
}

VCDecimal VCDecimal::operator-() const
{
    const Partes p(*this);
    return p.EsNaN() ? *this : Partes::Junta(p.c, p.e, !p.neg && (p.c || p.e == Partes::ExpInfinito));
}

// Returns -1, 0 or 1, and 2 if a NaN makes an order impossible. Signs decide first; if they are
// equal, the amounts do, and nSignoA reverses the result for negative numbers. Zeros are equal
// whatever their sign and exponent.
int VCDecimal::ComparaLargo(VCDecimal const &otro) const
{
    const Partes a(*this), b(otro);
    if (a.EsNaN() || b.EsNaN())
        return 2;
    const int nSignoA = !a.c && a.EsFinito() ? 0 : a.neg ? -1 : 1;
    const int nSignoB = !b.c && b.EsFinito() ? 0 : b.neg ? -1 : 1;
    if (nSignoA != nSignoB || !nSignoA)
        return nSignoA < nSignoB ? -1 : nSignoA > nSignoB;
    U128 ca = a.c, cb = b.c;
    if (a.e != b.e) {
        const bool bInfinitoA = !a.EsFinito(), bInfinitoB = !b.EsFinito();
        if (bInfinitoA || bInfinitoB)
            return bInfinitoA ? nSignoA : -nSignoA;
        // Compares the places of the first digits: 150 and 15E1 both give 3, so the coefficients
        // must decide after scaling, here 150 and 150.
        const int nA = a.e + CuentaDigitos(ca), nB = b.e + CuentaDigitos(cb);
        if (nA != nB)
            return nA < nB ? -nSignoA : nSignoA;
        // Both first digits have the same exponent, so a.e and b.e differ by 33 at most: the scaled
        // coefficient has as many digits as the other.
        if (a.e > b.e)
            ca *= Diez.a[a.e - b.e];
        else
            cb *= Diez.a[b.e - a.e];
    }
    return ca == cb ? 0 : ca < cb ? -nSignoA : nSignoA;
}

int VCDecimal::toInt32() const
{
    return EnteroConSigno<int>(*this);
}

unsigned int VCDecimal::toUInt32() const
{
    return EnteroSinSigno<unsigned int>(*this);
}

long long VCDecimal::toInt64() const
{
    return EnteroConSigno<long long>(*this);
}

unsigned long long VCDecimal::toUInt64() const
{
    return EnteroSinSigno<unsigned long long>(*this);
}

double VCDecimal::toDouble() const
{
    static constexpr double aDiez[] = {1, 1e1, 1e2, 1e3, 1e4, 1e5, 1e6, 1e7, 1e8, 1e9, 1e10, 1e11, 1e12, 1e13, 1e14, 1e15,
        1e16, 1e17, 1e18, 1e19, 1e20, 1e21, 1e22};
    const int nExp = Exponente();
    if (EsCorto() && m_nBajo < (quint64(1) << 53) && nExp <= 0 && nExp >= -22) {     // both operands are exact: rounds only once
        const double f = nExp ? double(qint64(m_nBajo)) / aDiez[-nExp] : double(qint64(m_nBajo));
        return m_nAlto & Signo ? -f : f;
    }
    return toString().toDouble();
}

float VCDecimal::toFloat() const
{
    return toString().toFloat();
}

// Writes at most 42 characters without a closing zero and returns their number. The longest texts
// have a sign, 34 digits, a point, and E with a sign and four digits.
int VCDecimal::toLatin1(char *pDestino) const
{
    const Partes p(*this);
    char *s = pDestino;
    if (p.neg)
        *s++ = '-';
    char a[40];
    int nDigitos = 0;
    U128 c = p.c;
    while (c >> 64) {
        a[nDigitos++] = char('0' + int(c % 10));
        c /= 10;
    }
    quint64 n = quint64(c);
    do {
        a[nDigitos++] = char('0' + int(n % 10));
        n /= 10;
    } while (n);
    char const *d = a + nDigitos;                        // the digits are in reverse order
    if (!p.EsFinito()) {
        char const *szNombre = p.e == Partes::ExpInfinito ? "Infinity" : p.e == ExpNaN ? "NaN" : "sNaN";
        while (*szNombre)
            *s++ = *szNombre++;
        while (p.c && d > a)
            *s++ = *--d;
        return int(s - pDestino);
    }
    // The exponent of the first digit. Without a positive exponent and with five zeros at most
    // after the point, a number is written plainly: 0.000001, but 1E-7.
    const int nAjustado = p.e + nDigitos - 1;
    if (p.e <= 0 && nAjustado >= -6) {
        // 12345 at exponent -2 has 5 - 2 = 3 digits before the point: 123.45. For 5 at -3 this is
        // -2, so two zeros follow the point: 0.005.
        const int nEnteros = nDigitos + p.e;
        if (nEnteros <= 0) {
            *s++ = '0';
            *s++ = '.';
            for (int i = nEnteros; i < 0; i++)
                *s++ = '0';
        }
        for (int i = 0; i < nDigitos; i++) {
            if (i && i == nEnteros)
                *s++ = '.';
            *s++ = *--d;
        }
        return int(s - pDestino);
    }
    *s++ = *--d;
    if (nDigitos > 1)
        *s++ = '.';
    while (d > a)
        *s++ = *--d;
    *s++ = 'E';
    *s++ = nAjustado < 0 ? '-' : '+';
    int nExp = qAbs(nAjustado), nPotencia = 1;
    while (nPotencia * 10 <= nExp)
        nPotencia *= 10;
    for (; nPotencia; nPotencia /= 10)
        *s++ = char('0' + nExp / nPotencia % 10);
    return int(s - pDestino);
}

QString VCDecimal::toString() const
{
    char a[48];
    return QString::fromLatin1(a, toLatin1(a));
}

void VCDecimal::toByteArray(QByteArray &texto) const
{
    // Room for 42 characters and the closing zero. The array keeps this size, so the text ends at
    // the zero, not at size().
    texto.resize(43);
    texto[toLatin1(texto.data())] = 0;
}

QString VCDecimal::toString(int nDecimales, bool bReducir) const
{
    const Partes p(*this);
    char a[48];
    // The length of the whole part limits the decimals, so that both together stay within 34
    // digits; a minus sign takes the place of one.
    const int nLargo = Cuantiza(p, 0, MitadPar).toLatin1(a);
    nDecimales = qMax(0, qMin(nDecimales, DigitosMax - nLargo));
    const VCDecimal d = Cuantiza(p, -nDecimales, MitadPar);
    return (bReducir ? Opera(decNumberReduce, d) : d).toString();
}

VCDecimal VCDecimal::Redondea(int nDecimales, ERedondeo eRedondeo) const
{
    const Partes p(*this);
    if (!p.EsFinito())
        return *this;
    int e = -qBound(-ExpMax, nDecimales, -ExpMin);
    // Adds no more zeros than 34 digits allow, because Cuantiza would return NaN. A negative
    // nDecimales rounds before the point: -2 turns 1260 into 13E2.
    if (p.e > e && p.c)
        e = qMax(e, p.e - (DigitosMax - CuentaDigitos(p.c)));
    return Cuantiza(p, e, eRedondeo);
}

VCDecimal VCDecimal::Cociente(VCDecimal const &divisor) const
{
    return Opera(decNumberDivideInteger, *this, divisor);
}

bool VCDecimal::EsFinito() const
{
    return Partes(*this).EsFinito();
}

// Takes the last nDecimales digits of nValor as decimals and drops zeros after the point: 12500
// with 3 gives 12.5. Whole numbers keep their zeros. Digits beyond 34 are cut, not rounded.
VCDecimal VCDecimal::DeEscalado(__int128 nValor, int nDecimales)
{
    const bool bNegativo = nValor < 0;
    U128 c = bNegativo ? -U128(nValor) : U128(nValor);
    if (!c)
        return VCDecimal();
    int e = -nDecimales;
    for (; c > CoefMax; e++)
        c /= 10;
    if (!(c >> 64)) {
        quint64 n = quint64(c);
        for (; e < 0 && n % 10 == 0; e++)
            n /= 10;
        return Partes::Junta(n, e, bNegativo);
    }
    for (; e < 0 && c % 10 == 0; e++)
        c /= 10;
    return Partes::Junta(c, e, bNegativo);
}

// The reverse of DeEscalado, cut towards zero: 12.345 with 2 gives 1234. Returns false and leaves
// nValor alone if the number isn't finite or the result would pass 10^38, which still fits into an
// __int128.
bool VCDecimal::Escalado(int nDecimales, __int128 &nValor) const
{
    const Partes p(*this);
    if (!p.EsFinito())
        return false;
    const int e = p.e + nDecimales;
    U128 c = p.c;
    if (e < 0)
        c = e < -38 ? 0 : c / Diez.a[-e];
    else if (c && (e > 38 || c > Diez.a[38] / Diez.a[e]))
        return false;
    else if (c)
        c *= Diez.a[e];
    nValor = p.neg ? -__int128(c) : __int128(c);
    return true;
}

VCDecimal VCDecimal::Alisado() const
{
    Partes p(*this);
    // Gives up the 34th digit, where rounding errors show: 34 nines after the point become 1 once
    // the loop has taken off the zeros.
    if (p.EsFinito() && p.c > CoefMax / 10)
        p = Partes(Cuantiza(p, p.e + 1, MitadPar));
    while (p.EsFinito() && p.e < 0 && p.c % 10 == 0 && p.c) {
        p.c /= 10;
        p.e++;
    }
    return Partes::Junta(p.c, p.e, p.neg);
}

// Writes out a positive exponent if 34 digits allow it, so that toString needs no E: 12E2 becomes
// 1200. A zero loses its sign, and also its exponent if that is above 0 or below -6.
VCDecimal VCDecimal::Ordena() const
{
    const Partes p(*this);
    if (!p.EsFinito())
        return *this;
    if (!p.c)
        return Partes::Junta(0, p.e > 0 || p.e < -6 ? 0 : p.e, false);
    if (p.e > 0 && p.e < DigitosMax && p.c <= CoefMax / Diez.a[p.e])
        return Partes::Junta(p.c * Diez.a[p.e], 0, p.neg);
    return *this;
}

VCDecimal abs(VCDecimal const &x)
{
    return Opera(decNumberAbs, x);
}

// Both parts have the sign of x: -2.5 gives -2 and -0.5. x is a copy, so pEntero may point to the
// caller's own number.
VCDecimal modf(VCDecimal x, VCDecimal *pEntero)
{
    *pEntero = Opera(decNumberDivideInteger, x, VCDecimal(1));
    return Opera(decNumberRemainder, x, VCDecimal(1));
}

VCDecimal fmod(VCDecimal const &x, VCDecimal const &y)
{
    return x % y;
}

VCDecimal pow(VCDecimal const &x, VCDecimal const &y)
{
    return Opera(decNumberPower, x, y);
}

VCDecimal exp(VCDecimal const &x)
{
    static const VCDecimal e("2.718281828459045235360287471352663");
    return pow(e, x);
}

VCDecimal sqrt(VCDecimal const &x)
{
    return Opera(decNumberSquareRoot, x);
}

// Zero gives minus infinity, and a negative number NaN.
VCDecimal log(VCDecimal const &x)
{
    return Opera(decNumberLn, x);
}

VCDecimal log10(VCDecimal const &x)
{
    return Opera(decNumberLog10, x);
}

VCDecimal logB(VCDecimal const &x)
{
    return Opera(decNumberLogB, x);
}

// Writes the exponent, then 35 decimal digits and the sign with four bits each. -12.5 has exponent
// -1 and ends in the bytes 0x12 0x5D. operator>> relies on this layout.
QDataStream &operator<<(QDataStream &flujo, VCDecimal const &decimal)
{
    const Partes p(decimal);
    U128 c = p.c;
    uchar a[18];
    a[17] = uchar(int(c % 10) << 4 | (p.neg ? 0xD : 0xC));
    c /= 10;
    for (int i = 16; i >= 0; i--, c /= 100)
        a[i] = uchar(int(c / 10 % 10) << 4 | int(c % 10));
    flujo << qint32(p.e == Partes::ExpInfinito ? 0x78000000 : p.e == ExpNaN ? 0x7C000000 : p.e == ExpSNaN ? 0x7E000000 : p.e);
    flujo.writeRawData(reinterpret_cast<char const *>(a), sizeof a);
    return flujo;
}

// Damaged data (a digit above 9, a missing sign) is read as NaN.
QDataStream &operator>>(QDataStream &flujo, VCDecimal &decimal)
{
    qint32 nExp = 0;
    uchar a[18] = {};
    flujo >> nExp;
    if (flujo.readRawData(reinterpret_cast<char *>(a), sizeof a) != int(sizeof a)) {
        flujo.setStatus(QDataStream::ReadPastEnd);
        decimal = VCDecimal();
        return flujo;
    }
    U128 c = 0;
    // There is room for 35 digits, but a coefficient has 34 at most, so the first must be 0.
    bool bValido = !(a[0] >> 4);
    for (int i = 0; i < 35; i++) {
        const int nDigito = i % 2 ? a[i / 2] & 15 : a[i / 2] >> 4;
        bValido &= nDigito <= 9;
        c = c * 10 + unsigned(nDigito);
    }
    const int nSigno = a[17] & 15;
    const bool bNegativo = nSigno == 0xB || nSigno == 0xD;
    if (!bValido || nSigno < 10)
        decimal = Partes::Junta(0, ExpNaN, false);
    else if (nExp == 0x78000000)
        decimal = Partes::Junta(0, Partes::ExpInfinito, bNegativo);
    else if (nExp == 0x7C000000 || nExp == 0x7E000000)
        decimal = Partes::Junta(c, nExp == 0x7C000000 ? ExpNaN : ExpSNaN, bNegativo);
    else if (nExp >= ExpMin && nExp <= ExpMax)
        decimal = Partes::Junta(c, nExp, bNegativo);
    else {
        // The library brings an exponent out of range back by shifting digits if it can: 5E6112
        // becomes 50E6111. Otherwise the result overflows to infinity or is rounded at the lower
        // limit. The bounds lie far enough outside not to alter this.
        Numero n(Partes::Junta(c, 0, bNegativo)), r;
        n.exponent = qBound(-20000, nExp, 20000);
        Contexto contexto;
        decNumberPlus(&r, &n, &contexto);
        decimal = r.Decimal();
    }
    return flujo;
}

// Checks that the library was built for this machine's byte order. If it wasn't, the application
// quits with -1; without an application object nothing happens.
void InitDecimalContext()
{
    if (decContextTestEndian(1) && qApp)             // queued: exit() has no effect before the event loop runs
        QMetaObject::invokeMethod(qApp, [] { QCoreApplication::exit(-1); }, Qt::QueuedConnection);
}
