#pragma once
#include <QMetaType>
#include <QString>

class QByteArray;
class QDataStream;

// The number type of formulas and records: decimal floating point with 34 digits, rounded half to even. Invalid operations
// return NaN, a division by zero returns infinity. The value keeps its exponent: 1.50 equals 1.5, but prints as 1.50.
class VCDecimal
{
public:
    VCDecimal() = default;
    VCDecimal(VCDecimal const &otro) : m_nBajo(otro.m_nBajo), m_nAlto(otro.m_nAlto) {}
    VCDecimal(int nValor) : VCDecimal(static_cast<long long>(nValor)) {}
    VCDecimal(unsigned int nValor) : m_nBajo(nValor) {}
    VCDecimal(long long nValor) : m_nBajo(nValor < 0 ? 0 - quint64(nValor) : quint64(nValor)), m_nAlto(nValor < 0 ? Signo : 0) {}
    VCDecimal(unsigned long long nValor) : m_nBajo(nValor) {}
    VCDecimal(float fValor);                     // both with six decimals
    VCDecimal(double fValor);
    VCDecimal(char const *szTexto);              // like setFromCharPointer()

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
    VCDecimal &operator=(QString const &szTexto);    // NaN if the text isn't a number

    // Read the number at the beginning of the text, after spaces, and ignore the rest; 0 if there is none.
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
    VCDecimal operator%(VCDecimal const &otro) const     // the result has the sign of the dividend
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

    // If an operand is NaN, ==, < and > return false, and !=, <= and >= return true.
    bool operator==(VCDecimal const &otro) const { return Compara(otro) == 0; }
    bool operator!=(VCDecimal const &otro) const { return Compara(otro) != 0; }
    bool operator<(VCDecimal const &otro) const { return Compara(otro) == -1; }
    bool operator>(VCDecimal const &otro) const { return Compara(otro) == 1; }
    bool operator<=(VCDecimal const &otro) const { return Compara(otro) != 1; }
    bool operator>=(VCDecimal const &otro) const { return Compara(otro) != -1; }

    // Integers are truncated toward zero; 0 if the value doesn't fit.
    int toInt32() const;
    unsigned int toUInt32() const;
    long long toInt64() const;
    unsigned long long toUInt64() const;
    double toDouble() const;
    float toFloat() const;

    QString toString() const;
    void toByteArray(QByteArray &texto) const;           // 43 bytes: the text, a zero, then undefined bytes
    QString toString(int nDecimales, bool bReducir) const;
    int toLatin1(char *pDestino) const;                  // writes up to 42 characters, no final zero; returns their number

    enum ERedondeo { MitadPar, MitadFuera, HaciaCero, HaciaArriba, HaciaAbajo };
    // Rounds to exactly nDecimales decimals, or to fewer if 34 digits aren't enough.
    // Negative values round to tens, hundreds …
    VCDecimal Redondea(int nDecimales, ERedondeo eRedondeo) const;
    VCDecimal Cociente(VCDecimal const &divisor) const;  // integer, truncated toward zero
    bool EsFinito() const;                               // neither infinity nor NaN

    // Convert from and to the integers that records store: nValor is the number times 10^nDecimales.
    // DeEscalado() removes zeros at the end of the decimals. Escalado() truncates toward zero; false: the
    // number isn't finite or has more than 38 digits.
    static VCDecimal DeEscalado(__int128 nValor, int nDecimales);
    bool Escalado(int nDecimales, __int128 &nValor) const;

    // Rounds to 33 digits and removes zeros at the end of the decimals. For results of
    // logarithms, whose last digit may be wrong.
    VCDecimal Alisado() const;

    // For results shown to users: 1E+3 becomes 1000 if 34 digits are enough. A zero loses its
    // sign, and its decimals if it has more than six.
    VCDecimal Ordenado() const { return m_nBajo && Exponente() <= 0 ? *this : Ordena(); }

private:
    friend struct VCPartesDecimal;
    friend QDataStream &operator<<(QDataStream &flujo, VCDecimal const &decimal);
    friend QDataStream &operator>>(QDataStream &flujo, VCDecimal &decimal);
    int Compara(VCDecimal const &otro) const             // -1, 0, 1; 2 if one is NaN
    {
        if (m_nAlto != otro.m_nAlto || !EsCorto())
            return ComparaLargo(otro);
        const int n = int(m_nBajo > otro.m_nBajo) - int(m_nBajo < otro.m_nBajo);
        return m_nAlto & Signo ? -n : n;
    }

    // The inline functions above calculate with coefficients of up to 64 bits (EsCorto())
    // and call the functions below for all others.
    static constexpr quint64 Signo = quint64(1) << 63;
    static constexpr int ExponenteInfinito = 8189;       // infinity; the next two are NaN and signalling NaN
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
VCDecimal logB(VCDecimal const &x);                      // exponent of the first digit: 2 for 123

// 22 bytes: a 32-bit exponent, then 35 decimal digits and the sign, with four bits each.
QDataStream &operator<<(QDataStream &flujo, VCDecimal const &decimal);
QDataStream &operator>>(QDataStream &flujo, VCDecimal &decimal);

void InitDecimalContext();       // call this at start: ends the program if the number library has the wrong byte order
