#pragma once
#include <QMetaType>
#include <QString>

class QByteArray;
class QDataStream;

// The number of the whole system: decimal floating point with 34 digits, rounded half-even. Nothing traps: invalid
// operations give a NaN, a division by zero an infinity. The exponent belongs to the value: 1.50 equals 1.5 and prints 1.50.
class VCDecimal
{
public:
    VCDecimal() = default;
    VCDecimal(VCDecimal const &otro) : m_nBajo(otro.m_nBajo), m_nAlto(otro.m_nAlto) {}
    VCDecimal(int nValor) : VCDecimal(static_cast<long long>(nValor)) {}
    VCDecimal(unsigned int nValor) : m_nBajo(nValor) {}
    VCDecimal(long long nValor) : m_nBajo(nValor < 0 ? 0 - quint64(nValor) : quint64(nValor)), m_nAlto(nValor < 0 ? Signo : 0) {}
    VCDecimal(unsigned long long nValor) : m_nBajo(nValor) {}
    VCDecimal(float fValor);                     // both with exactly six decimals
    VCDecimal(double fValor);
    VCDecimal(char const *szTexto);              // lenient, as setFromCharPointer

    VCDecimal &operator=(VCDecimal const &otro)
    {
        m_nBajo = otro.m_nBajo;
        m_nAlto = otro.m_nAlto;
        return *this;
    }
    VCDecimal &operator=(int nValor) { return *this = VCDecimal(nValor); }
    VCDecimal &operator=(unsigned int nValor) { return *this = VCDecimal(nValor); }
    VCDecimal &operator=(long long nValor) { return *this = VCDecimal(nValor); }
    VCDecimal &operator=(unsigned long long nValor) { return *this = VCDecimal(nValor); }
    VCDecimal &operator=(QString const &szTexto);    // strict: a text that is no number gives a NaN

    // Lenient: the longest numeric beginning after blanks, 0 when there is none.
    void setFromCharPointer(char const *szTexto);
    void setFromByteArray(QByteArray const &texto);
    void setFromString(QString const &szTexto);

    VCDecimal operator+(VCDecimal const &otro) const
    {
        quint64 n;
        if (m_nAlto == otro.m_nAlto && EsCorto() && !__builtin_add_overflow(m_nBajo, otro.m_nBajo, &n))
            return VCDecimal(n, m_nAlto);
        return Suma(otro, false);
    }
    VCDecimal operator-(VCDecimal const &otro) const
    {
        if (m_nAlto == otro.m_nAlto && EsCorto() && m_nBajo > otro.m_nBajo)
            return VCDecimal(m_nBajo - otro.m_nBajo, m_nAlto);
        return Suma(otro, true);
    }
    VCDecimal operator*(VCDecimal const &otro) const
    {
        quint64 n;
        const int nExp = Exponente() + otro.Exponente();
        if (EsCorto() && otro.EsCorto() && nExp >= -6176 && nExp <= 0 && !__builtin_mul_overflow(m_nBajo, otro.m_nBajo, &n))
            return VCDecimal(n, ((m_nAlto ^ otro.m_nAlto) & Signo) | (quint64(nExp) & 0x3FFF) << 49);
        return Producto(otro);
    }
    VCDecimal operator/(VCDecimal const &otro) const;
    VCDecimal operator%(VCDecimal const &otro) const     // sign of the dividend
    {
        if (EsCorto() && otro.EsCorto() && otro.m_nBajo && Exponente() == otro.Exponente())
            return VCDecimal(m_nBajo % otro.m_nBajo, m_nAlto);
        return RestoLargo(otro);
    }
    VCDecimal &operator+=(VCDecimal const &otro) { return *this = *this + otro; }
    VCDecimal &operator-=(VCDecimal const &otro) { return *this = *this - otro; }
    VCDecimal &operator*=(VCDecimal const &otro) { return *this = *this * otro; }
    VCDecimal &operator/=(VCDecimal const &otro) { return *this = *this / otro; }
    VCDecimal &operator%=(VCDecimal const &otro) { return *this = *this % otro; }
    VCDecimal &operator++() { return *this += VCDecimal(1); }
    VCDecimal &operator--() { return *this -= VCDecimal(1); }
    VCDecimal operator++(int);
    VCDecimal operator--(int);
    VCDecimal operator-() const;
    bool operator!() const { return IsZero(); }
    bool operator&&(VCDecimal const &otro) const { return !IsZero() && !otro.IsZero(); }
    bool operator||(VCDecimal const &otro) const { return !IsZero() || !otro.IsZero(); }
    bool IsZero() const { return !m_nBajo && EsCorto(); }

    // With a NaN ==, < and > are false, !=, <= and >= true.
    bool operator==(VCDecimal const &otro) const { return Compara(otro) == 0; }
    bool operator!=(VCDecimal const &otro) const { return Compara(otro) != 0; }
    bool operator<(VCDecimal const &otro) const { return Compara(otro) == -1; }
    bool operator>(VCDecimal const &otro) const { return Compara(otro) == 1; }
    bool operator<=(VCDecimal const &otro) const { return Compara(otro) != 1; }
    bool operator>=(VCDecimal const &otro) const { return Compara(otro) != -1; }

    // Truncated toward zero; 0 for what does not fit.
    int toInt32() const;
    unsigned int toUInt32() const;
    long long toInt64() const;
    unsigned long long toUInt64() const;
    double toDouble() const;
    float toFloat() const;

    QString toString() const;
    void toByteArray(QByteArray &texto) const;           // 43 bytes: the text, a zero, the rest without meaning
    QString toString(int nDecimales, bool bReducir) const;
    int toLatin1(char *pDestino) const;                  // at most 42 characters, no zero; returns their number

    enum ERedondeo { MitadPar, MitadFuera, HaciaCero, HaciaArriba, HaciaAbajo };
    // With exactly that many decimals, fewer when 34 digits don't hold them; negative ones round tens, hundreds …
    VCDecimal Redondea(int nDecimales, ERedondeo eRedondeo) const;
    VCDecimal Cociente(VCDecimal const &divisor) const;  // whole, truncated toward zero
    bool EsFinito() const;                               // neither infinity nor NaN

    // The whole numbers in which records keep values: nValor / 10^nDecimales without zeros at the end of its decimals, and
    // the way back, cut toward zero; false for what is no number or has more than 38 digits.
    static VCDecimal DeEscalado(__int128 nValor, int nDecimales);
    bool Escalado(int nDecimales, __int128 &nValor) const;

    // For what went through logarithms, whose last digit may be wrong: 33 digits, no zeros at the end of the decimals.
    VCDecimal Alisado() const;

    // For results shown to people: exponent 0 where 34 digits hold it, a plain 0 for a zero with sign or many decimals.
    VCDecimal Ordenado() const { return m_nBajo && Exponente() <= 0 ? *this : Ordena(); }

private:
    friend struct VCPartesDecimal;
    friend QDataStream &operator<<(QDataStream &flujo, VCDecimal const &decimal);
    friend QDataStream &operator>>(QDataStream &flujo, VCDecimal &decimal);
    int Compara(VCDecimal const &otro) const             // -1, 0, 1; 2 when one is a NaN
    {
        if (m_nAlto != otro.m_nAlto || !EsCorto())
            return ComparaLargo(otro);
        const int n = int(m_nBajo > otro.m_nBajo) - int(m_nBajo < otro.m_nBajo);
        return m_nAlto & Signo ? -n : n;
    }

    // Inline above: the usual numbers, with a coefficient of one word. These do the rest.
    static constexpr quint64 Signo = quint64(1) << 63;
    static constexpr int ExponenteInfinito = 8189;       // from here on: infinity, NaN, signalling NaN
    VCDecimal(quint64 nBajo, quint64 nAlto) : m_nBajo(nBajo), m_nAlto(nAlto) {}
    int Exponente() const { return int(qint64(m_nAlto << 1) >> 50); }
    bool EsCorto() const { return !(m_nAlto & ((quint64(1) << 49) - 1)) && Exponente() < ExponenteInfinito; }
    VCDecimal Suma(VCDecimal const &otro, bool bRestar) const;
    VCDecimal Producto(VCDecimal const &otro) const;
    VCDecimal RestoLargo(VCDecimal const &otro) const;
    int ComparaLargo(VCDecimal const &otro) const;
    VCDecimal Ordena() const;

    quint64 m_nBajo = 0;     // low 64 bits of the coefficient
    quint64 m_nAlto = 0;     // sign, 14 bits of exponent, 49 more bits of the coefficient
};
Q_DECLARE_TYPEINFO(VCDecimal, Q_MOVABLE_TYPE);
Q_DECLARE_METATYPE(VCDecimal)

VCDecimal abs(VCDecimal const &x);
VCDecimal modf(VCDecimal x, VCDecimal *pEntero);         // returns the fraction
VCDecimal fmod(VCDecimal const &x, VCDecimal const &y);
VCDecimal pow(VCDecimal const &x, VCDecimal const &y);
VCDecimal exp(VCDecimal const &x);
VCDecimal sqrt(VCDecimal const &x);
VCDecimal log(VCDecimal const &x);
VCDecimal log10(VCDecimal const &x);
VCDecimal logB(VCDecimal const &x);                      // power of ten of the first digit

// 22 bytes: 32-bit exponent, 35 decimal digits in half bytes and a sign of half a byte.
QDataStream &operator<<(QDataStream &flujo, VCDecimal const &decimal);
QDataStream &operator>>(QDataStream &flujo, VCDecimal &decimal);

void InitDecimalContext();       // at start: leaves the program when the number library has the wrong byte order
