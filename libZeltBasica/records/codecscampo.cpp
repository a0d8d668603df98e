/*
 * Turns texts, dates, times and numbers into the bytes of a field and back. EmpaquetaDato()
 * chooses the encoding by type and calls the Empaqueta functions above it. Alfa 256 to 40 look up
 * each character through LectorCodigos and pack the codes tightly; numbers, dates and times go
 * through EscribeEntero(), whose highest byte comes first so that memcmp() can sort them. No state
 * is kept between calls.
 */
#include "codecscampo.h"
#include "catalogue/dictionary/campo.h"
#include "model/values/vcdato.h"
#include "records/alfabetosalfa.h"
#include <QCoreApplication>
#include <QVarLengthArray>
#include <algorithm>
#include <cstring>

namespace {

using Byte = unsigned char;

// Returns the codes of a text one after another: 0 for characters without a code and after the end.
class LectorCodigos
{
public:
    LectorCodigos(QString const &szTexto, qint16 const *aCodigos, bool bSaltaBlancos)
        : m_p(szTexto.utf16())
        , m_pFin(m_p + szTexto.size())
        , m_aCodigos(aCodigos)
    {
        // Characters without a code are skipped here like blanks, because the test covers negative
        // codes as well as 0. Further inside the text they keep their place as 0.
        while (bSaltaBlancos && m_p != m_pFin && m_aCodigos[*m_p] <= 0)
            m_p++;
    }
    // Goes on returning 0 after the end, so the packers can fill a whole field without looking at
    // the length of the text.
    unsigned Siguiente() { return m_p == m_pFin ? 0 : unsigned(qMax<int>(0, m_aCodigos[*m_p++])); }

private:
    ushort const *m_p;
    ushort const *m_pFin;
    qint16 const *m_aCodigos;
};

// Returns the number of bytes up to the last one for which cuenta() is true.
template <typename Cuenta>
int Recorta(char const *p, int n, Cuenta cuenta)
{
    while (n > 0 && !cuenta(Byte(p[n - 1])))
        n--;
    return n;
}

bool NoEsCero(Byte c) { return c; }

// Unpacks groups of bytes into groups of characters. Skips the groups after the last byte that isn't zero.
template <int Bytes, int Caracteres, typename Parte>
void DesempaquetaGrupos(QString &szTexto, char const *pOrigen, int nBytes, Parte parte)
{
    // An incomplete group at the end is ignored. With 3 bytes per group and 10 bytes, 9 are looked
    // at; if the last one other than zero is the fourth, (4 + 2) / 3 gives 2 groups.
    const int nGrupos = (Recorta(pOrigen, nBytes - nBytes % Bytes, NoEsCero) + Bytes - 1) / Bytes;
    szTexto.resize(nGrupos * Caracteres);
    if (!nGrupos)
        return;
    auto pDestino = reinterpret_cast<ushort *>(szTexto.data());
    for (int i = 0; i < nGrupos; i++) {
        quint64 nGrupo = 0;
        for (int j = 0; j < Bytes; j++)
            nGrupo = nGrupo << 8 | Byte(pOrigen[i * Bytes + j]);
        parte(nGrupo, pDestino + i * Caracteres);
    }
    int n = szTexto.size();
    while (n > 0 && pDestino[n - 1] == ' ')
        n--;
    szTexto.truncate(n);
}

// Writes the lowest nBytes bytes: 0x1234 in 3 bytes becomes 00 12 34. Higher bits are dropped
// without notice, so the range must be checked before.
template <typename T>
void EscribeEntero(T nValor, char *pDestino, int nBytes)
{
    for (int i = nBytes - 1; i >= 0; i--) {
        pDestino[i] = char(Byte(nValor));
        nValor = T(nValor >> 8);
    }
}

template <typename T>
T LeeEntero(char const *pOrigen, int nBytes)
{
    T nValor = 0;
    for (int i = 0; i < nBytes; i++)
        nValor = T(nValor << 8 | Byte(pOrigen[i]));
    return nValor;
}

// Writes a signed number as two's complement with the highest bit inverted, in any number of bytes.
template <typename T>
void EscribeConSigno(T nValor, char *pDestino, int nBytes)
{
    if (nBytes < 1)
        return;
    EscribeEntero(nValor, pDestino, nBytes);
    // Puts negative numbers below the others when unsigned bytes are compared. In 2 bytes, -1 is
    // FF FF and becomes 7F FF, 0 becomes 80 00 and 1 becomes 80 01.
    pDestino[0] = char(pDestino[0] ^ 0x80);
}

template <typename T>
T LeeConSigno(char const *pOrigen, int nBytes)
{
    // Zeros in the whole field mean that it is empty. Without this test they would be read as the
    // lowest number, -32768 in 2 bytes.
    if (nBytes < 1 || !Recorta(pOrigen, nBytes, NoEsCero))
        return 0;
    // The first byte carries the sign: 7F FF gives -1, then -1 * 256 + 255 = -1. Multiplying
    // avoids the left shift of a negative number, which is undefined before C++20.
    T nValor = static_cast<signed char>(pOrigen[0] ^ 0x80);
    for (int i = 1; i < nBytes; i++)
        nValor = T(nValor * 256 + Byte(pOrigen[i]));
    return nValor;
}

}

// --- Texts -------------------------------------------------------------------------------------------------------------

void Empaqueta256(QString const &szTexto, char *pDestino, int nBytes)
{
    LectorCodigos lector(szTexto, GetCodigosAlfa256(), false);
    for (int i = 0; i < nBytes; i++)
        pDestino[i] = char(lector.Siguiente());
}

void Empaqueta128(QString const &szTexto, char *pDestino, int nBytes)
{
    memset(pDestino, 0, size_t(qMax(0, nBytes)));
    LectorCodigos lector(szTexto, GetCodigosAlfa128(), true);
    // Eight codes of 7 bits fill 7 bytes exactly. The first character gets the highest bits, so
    // the bytes sort like the codes. A field of 10 bytes holds one group.
    for (int i = 0; i + 7 <= nBytes; i += 7) {
        quint64 nGrupo = 0;
        for (int j = 0; j < 8; j++)
            nGrupo = nGrupo << 7 | lector.Siguiente();
        EscribeEntero(nGrupo, pDestino + i, 7);
    }
}

void Empaqueta64(QString const &szTexto, char *pDestino, int nBytes)
{
    LectorCodigos lector(szTexto, GetCodigosAlfa64(), true);
    for (int i = 0; i + 3 <= nBytes; i += 3) {
        // The codes 1, 2, 3 and 4 make 0x0420C4, stored as 04 20 C4.
        quint32 nGrupo = 0;
        for (int j = 0; j < 4; j++)
            nGrupo = nGrupo << 6 | lector.Siguiente();
        EscribeEntero(nGrupo, pDestino + i, 3);
    }
}

void Empaqueta40(QString const &szTexto, char *pDestino, int nBytes)
{
    LectorCodigos lector(szTexto, GetCodigosAlfa40(), true);
    for (int i = 0; i + 2 <= nBytes; i += 2) {
        // Three codes below 40 give at most 63999, which fits into 2 bytes. The codes 1, 2 and 3
        // make 1 * 1600 + 2 * 40 + 3 = 1683, stored as 06 93.
        quint32 nGrupo = 0;
        for (int j = 0; j < 3; j++)
            nGrupo = nGrupo * 40 + lector.Siguiente();
        EscribeEntero(nGrupo, pDestino + i, 2);
    }
}

void EmpaquetaLatin1(QString const &szTexto, char *pDestino, int nBytes)
{
    const int nTexto = qMin(szTexto.size(), nBytes);
    for (int i = 0; i < nTexto; i++)
        pDestino[i] = szTexto[i].unicode() < 256 ? char(szTexto[i].unicode()) : ' ';
    if (nBytes > nTexto)
        memset(pDestino + nTexto, 0, size_t(nBytes - nTexto));
}

void EmpaquetaUtf16(QString const &szTexto, char *pDestino, int nBytes)
{
    for (int i = 0; i + 2 <= nBytes; i += 2)
        EscribeEntero(i / 2 < szTexto.size() ? szTexto[i / 2].unicode() : ushort(0), pDestino + i, 2);
}

void Desempaqueta256(QString &szTexto, char const *pOrigen, int nBytes)
{
    // Only zeros at the end are cut. One further inside is decoded through the table, so the
    // characters behind it keep their places.
    const int n = Recorta(pOrigen, nBytes, NoEsCero);
    szTexto.resize(n);
    if (!n)
        return;
    auto pDestino = reinterpret_cast<ushort *>(szTexto.data());
    for (int i = 0; i < n; i++)
        pDestino[i] = aAlfa256[Byte(pOrigen[i])];
}

void Desempaqueta128(QString &szTexto, char const *pOrigen, int nBytes)
{
    DesempaquetaGrupos<7, 8>(szTexto, pOrigen, nBytes, [](quint64 nGrupo, ushort *p) {
        for (int i = 7; i >= 0; i--, nGrupo >>= 7)
            p[i] = aAlfa128[nGrupo & 127];
    });
}

void Desempaqueta64(QString &szTexto, char const *pOrigen, int nBytes)
{
    DesempaquetaGrupos<3, 4>(szTexto, pOrigen, nBytes, [](quint64 nGrupo, ushort *p) {
        for (int i = 3; i >= 0; i--, nGrupo >>= 6)
            p[i] = aAlfa64[nGrupo & 63];
    });
}

void Desempaqueta40(QString &szTexto, char const *pOrigen, int nBytes)
{
    DesempaquetaGrupos<2, 3>(szTexto, pOrigen, nBytes, [](quint64 nGrupo, ushort *p) {
        const auto n = unsigned(nGrupo);
        // 1683 gives 1, then 42 % 40 = 2, then 3. Here % 40 keeps values from 64000 on inside the
        // table: 65535 / 1600 is 40 and becomes 0.
        p[0] = aAlfa40[n / 1600 % 40];
        p[1] = aAlfa40[n / 40 % 40];
        p[2] = aAlfa40[n % 40];
    });
}

void DesempaquetaLatin1(QString &szTexto, char const *pOrigen, int nBytes)
{
    szTexto = QString::fromLatin1(pOrigen, Recorta(pOrigen, nBytes, [](Byte c) { return c && c != ' '; }));
}

// Looks for the first difference directly in the stored bytes, without building a QString, then
// decides by what is left of the stored text.
int ComparaLatin1(char const *p, int nBytes, QString const &szTexto)
{
    const auto cuenta = [](char c) { return c && c != ' '; };
    const int nComunes = qMin(nBytes, szTexto.size());
    QChar const *pTexto = szTexto.constData();
    int i = 0;
    while (i < nComunes && Byte(p[i]) == pTexto[i].unicode())
        i++;
    // Blanks and zeros at the end of the stored text don't belong to it.
    if (std::any_of(p + i, p + nBytes, cuenta))
        return i == szTexto.size() || Byte(p[i]) > pTexto[i].unicode() ? 1 : -1;
    // The stored text has ended, so it equals szTexto or is a shorter beginning of it. "AB  "
    // against "ABC" gives -1, against "AB" 0. Against "AB " it gives -1 too: the blank matched a
    // filler byte, which doesn't belong to the stored text.
    return i < szTexto.size() || (i && !cuenta(pTexto[i - 1].toLatin1())) ? -1 : 0;
}

void DesempaquetaUtf16(QString &szTexto, char const *pOrigen, int nBytes)
{
    // The first zero character ends the text, so blanks at the end survive.
    int n = 0;
    while (n + 2 <= nBytes && (pOrigen[n] || pOrigen[n + 1]))
        n += 2;
    szTexto.resize(n / 2);
    for (int i = 0; i < n; i += 2)
        szTexto[i / 2] = QChar(LeeEntero<ushort>(pOrigen + i, 2));
}

void EmpaquetaTexto(EMITipoCampo eTipo, QString const &szTexto, char *pDestino, int nBytes)
{
    switch (eTipo) {
    case EMITipoCampo::Alfa256: Empaqueta256(szTexto, pDestino, nBytes); break;
    case EMITipoCampo::Alfa128: Empaqueta128(szTexto, pDestino, nBytes); break;
    case EMITipoCampo::Alfa64: Empaqueta64(szTexto, pDestino, nBytes); break;
    case EMITipoCampo::Alfa40: Empaqueta40(szTexto, pDestino, nBytes); break;
    case EMITipoCampo::AlfaUTF16: EmpaquetaUtf16(szTexto, pDestino, nBytes); break;
    default: EmpaquetaLatin1(szTexto, pDestino, nBytes); break;
    }
}

void DesempaquetaTexto(EMITipoCampo eTipo, QString &szTexto, char const *pOrigen, int nBytes)
{
    switch (eTipo) {
    case EMITipoCampo::Alfa256: Desempaqueta256(szTexto, pOrigen, nBytes); break;
    case EMITipoCampo::Alfa128: Desempaqueta128(szTexto, pOrigen, nBytes); break;
    case EMITipoCampo::Alfa64: Desempaqueta64(szTexto, pOrigen, nBytes); break;
    case EMITipoCampo::Alfa40: Desempaqueta40(szTexto, pOrigen, nBytes); break;
    case EMITipoCampo::AlfaUTF16: DesempaquetaUtf16(szTexto, pOrigen, nBytes); break;
    default: DesempaquetaLatin1(szTexto, pOrigen, nBytes); break;
    }
}

QString CaracteresSinSitio(EMITipoCampo eTipo, QString const &szTexto)
{
    // The number of the type is the index, so the order must follow EMITipoCampo.
    static constexpr qint16 const *(*aAlfabetos[])() = {GetCodigosAlfa256, GetCodigosAlfa128, GetCodigosAlfa64, GetCodigosAlfa40};
    qint16 const *aCodigos = int(eTipo) < int(std::size(aAlfabetos)) ? aAlfabetos[int(eTipo)]() : nullptr;
    QString szPerdidos;
    for (QChar c : szTexto) {
        const bool bCabe = aCodigos ? aCodigos[c.unicode()] >= 0 : eTipo == EMITipoCampo::AlfaUTF16 || c.unicode() < 256;
        if (!bCabe && !c.isSpace() && !szPerdidos.contains(c))
            szPerdidos += c;
    }
    return szPerdidos;
}

// --- Dates and times ---------------------------------------------------------------------------------------------------

void EmpaquetaFecha(QDate fecha, char *pDestino)
{
    int nYear = 0, nMes = 0, nDia = 0;
    // An invalid date must skip the limits: getDate() then gives 0 for year, month and day, which
    // makes three zero bytes.
    if (fecha.isValid())
        fecha = qBound(QDate(1, 1, 1), fecha, QDate(32767, 12, 31));
    fecha.getDate(&nYear, &nMes, &nDia);
    // Year, month and day take 15, 4 and 5 bits, hence the highest year 32767. 5 March 2024 is
    // (2024 * 16 + 3) * 32 + 5 = 1036389, stored as 0F D0 65.
    EscribeEntero(quint32((nYear * 16 + nMes) * 32 + nDia), pDestino, 3);
}

void EmpaquetaHora(QTime hora, char *pDestino)
{
    // 01:02:03 is 3723 seconds, stored as 00 0E 8B. Midnight and an invalid time both become zeros
    // and can't be told apart later.
    EscribeEntero(quint32(hora.isValid() ? hora.msecsSinceStartOfDay() / 1000 : 0), pDestino, 3);
}

void EmpaquetaDateTime(QDateTime tiempo, char *pDestino)
{
    const qint64 nSegundos = tiempo.isValid() ? tiempo.toSecsSinceEpoch() : -1;
    EscribeEntero(nSegundos < 0 || nSegundos > 0xFFFFFFFFLL ? 0xFFFFFFFFu : quint32(nSegundos), pDestino, 4);
}

void DesempaquetaFecha(QDate &fecha, char const *pOrigen)
{
    // Three zero bytes give QDate(0, 0, 0), which is invalid, so an empty field stays without a
    // date.
    const auto n = int(LeeEntero<quint32>(pOrigen, 3));
    fecha = QDate(n >> 9, n >> 5 & 15, n & 31);
}

void DesempaquetaHora(QTime &hora, char const *pOrigen)
{
    const auto n = int(LeeEntero<quint32>(pOrigen, 3));
    hora = QTime(n / 3600, n / 60 % 60, n % 60);
}

void DesempaquetaDateTime(QDateTime &tiempo, char const *pOrigen)
{
    // Unlike an empty date, four zero bytes give a valid value: the beginning of 1970 in UTC.
    tiempo = QDateTime::fromSecsSinceEpoch(LeeEntero<quint32>(pOrigen, 4));
}

// --- Numbers -----------------------------------------------------------------------------------------------------------

void EmpaquetaNumero(unsigned int nValor, char *pDestino, int nBytes) { EscribeEntero(nValor, pDestino, nBytes); }
// The versions for int, long long and their unsigned types don't report a number that is too
// large, unlike the one for VCDecimal.
void EmpaquetaNumero(unsigned long long nValor, char *pDestino, int nBytes) { EscribeEntero(nValor, pDestino, nBytes); }
void EmpaquetaNumero(int nValor, char *pDestino, int nBytes) { EscribeConSigno<long long>(nValor, pDestino, nBytes); }
void EmpaquetaNumero(long long nValor, char *pDestino, int nBytes) { EscribeConSigno(nValor, pDestino, nBytes); }
void DesempaquetaNumero(unsigned int &nValor, char const *pOrigen, int nBytes) { nValor = LeeEntero<unsigned int>(pOrigen, nBytes); }
void DesempaquetaNumero(unsigned long long &nValor, char const *pOrigen, int nBytes) { nValor = LeeEntero<unsigned long long>(pOrigen, nBytes); }

void DesempaquetaNumero(int &nValor, char const *pOrigen, int nBytes)
{
    // 15 bytes are 120 bits, so the multiplication in LeeConSigno() can't overflow an __int128. A
    // long long could overflow from 9 bytes on.
    nValor = int(LeeConSigno<__int128>(pOrigen, qMin(nBytes, 15)));
}

void DesempaquetaNumero(long long &nValor, char const *pOrigen, int nBytes)
{
    nValor = static_cast<long long>(LeeConSigno<__int128>(pOrigen, qMin(nBytes, 15)));
}

// Returns the highest number that fits into nBytes. The lowest one is its negative, or 0 without a sign.
static __int128 Tope(int nBytes, bool bSigno)
{
    // Two signed bytes leave 15 bits: the limits are 32767 and -32767. -32768 is excluded because
    // its bytes would be zeros.
    const int nBits = nBytes * 8 - bSigno;
    return nBits >= 127 ? ~(__int128(1) << 127) : (__int128(1) << nBits) - 1;
}

static void EscribeEscalado(__int128 nValor, char *pDestino, int nBytes, bool bSigno)
{
    if (bSigno)
        EscribeConSigno(nValor, pDestino, nBytes);
    else
        EscribeEntero(nValor, pDestino, nBytes);
}

bool EmpaquetaNumero(VCDecimal nValor, char *pDestino, int nBytes, int nDecimales, bool bSigno)
{
    __int128 n;
    const __int128 nTope = Tope(nBytes, bSigno);
    // The range is checked before the first byte is written. 12.345 with 2 decimals becomes 1234,
    // and 84 D2 in 2 signed bytes.
    if (nBytes < 1 || !nValor.Escalado(nDecimales, n) || n > nTope || n < (bSigno ? -nTope : 0))
        return false;
    EscribeEscalado(n, pDestino, nBytes, bSigno);
    return true;
}

void DesempaquetaNumero(VCDecimal &nValor, char const *pOrigen, int nBytes, int nDecimales, bool bSigno)
{
    // Up to 8 bytes, the usual case, are read as one 64-bit number, which is faster. No field has more than 15 bytes.
    if (nBytes <= 8 && !bSigno && !nDecimales) {
        nValor = VCDecimal(static_cast<unsigned long long>(LeeEntero<quint64>(pOrigen, nBytes)));
    } else if (nBytes <= 8 && !bSigno) {
        nValor = VCDecimal::DeEscalado(LeeEntero<quint64>(pOrigen, nBytes), nDecimales);
    } else if (nBytes <= 8) {
        const quint64 n = LeeEntero<quint64>(pOrigen, nBytes);
        // Subtracting the offset gives the same as LeeConSigno(): 84 D2 is 34002, less 32768 is
        // 1234.
        nValor = VCDecimal::DeEscalado(n ? __int128(n) - (__int128(1) << (nBytes * 8 - 1)) : 0, nDecimales);
    } else if (nBytes <= 15) {
        nValor = VCDecimal::DeEscalado(bSigno ? LeeConSigno<__int128>(pOrigen, nBytes) : LeeEntero<__int128>(pOrigen, nBytes), nDecimales);
    } else {
        nValor = VCDecimal();
    }
}

// --- Any value ---------------------------------------------------------------------------------------------------------

bool EsTextoCierto(QString const &szTexto)
{
    const QString szLimpio = szTexto.trimmed();
    if (szLimpio.isEmpty())
        return false;
    // Only the first letter counts, so "Total" is true as well. toInt() gives 0 for anything but a
    // whole number: "-1" is true, "0" and "2.5" aren't. The last test matters if the translation
    // begins with another letter.
    return QStringLiteral("STVY").contains(szLimpio.at(0).toUpper()) || szLimpio.toInt()
        || szLimpio == QCoreApplication::translate("VCRegistro", "Si");
}

bool EsDatoCierto(VCDato const &dato)
{
    return dato.GetTipo() == VCDato::eTexto ? EsTextoCierto(dato.GetTexto()) : !dato.GetValor().IsZero();
}

// Stores the highest or lowest possible number instead of one that doesn't fit.
static void EmpaquetaNumeroCercano(VCDecimal const &nValor, VCFormaValor const &forma, char *pDestino)
{
    const __int128 nTope = Tope(forma.nLongitud, forma.bSigno);
    // In one signed byte, 300 becomes 127, stored as FF, and -300 becomes -127, stored as 01.
    // Without a sign they become 255 and 0.
    EscribeEscalado(nValor > VCDecimal() ? nTope : forma.bSigno ? -nTope : 0, pDestino, forma.nLongitud, forma.bSigno);
}

// Builds the bytes in a buffer and copies them at the end, so a failure leaves pDestino unchanged
// and a long encoding can't write past the field.
bool EmpaquetaDato(VCDato const &dato, VCFormaValor const &forma, char *pDestino, bool bCercano)
{
    // Longer than the field: packed texts are written in whole groups of bytes, dates and times always in 3 or 4 bytes.
    QVarLengthArray<char, 128> bytes(forma.nLongitud + 8);
    // Branches that write nothing, for example for an invalid time, rely on these zeros.
    memset(bytes.data(), 0, size_t(bytes.size()));
    switch (forma.eTipo) {
    case EMITipoCampo::Alfa256:
    case EMITipoCampo::Alfa128:
    case EMITipoCampo::Alfa64:
    case EMITipoCampo::Alfa40:
    case EMITipoCampo::AlfaLatin1:
    case EMITipoCampo::AlfaUTF16:
    case EMITipoCampo::Objeto: {
        static constexpr int anGrupo[] = {1, 7, 3, 2, 1, 2};
        const int nGrupo = forma.eTipo == EMITipoCampo::Objeto ? 1 : anGrupo[int(forma.eTipo)];
        // Rounds up to whole groups. For 10 bytes in Alfa 128, 14 are written and the first 10
        // copied, so the last 3 hold the beginning of the second group instead of zeros.
        EmpaquetaTexto(forma.eTipo, dato.GetTexto(), bytes.data(), (forma.nLongitud + nGrupo - 1) / nGrupo * nGrupo);
        break;
    }
    case EMITipoCampo::Numerico: {
        const VCDecimal nValor = dato.GetValor();
        if (forma.nLongitud > 0 && !EmpaquetaNumero(nValor, bytes.data(), forma.nLongitud, forma.nDecimales, forma.bSigno)) {
            if (!bCercano)
                return false;
            EmpaquetaNumeroCercano(nValor, forma, bytes.data());
        }
        break;
    }
    case EMITipoCampo::Fecha: {
        const QDate fecha = dato.GetFecha();
        // An invalid date passes and becomes zeros. With bCercano, EmpaquetaFecha() moves the year
        // to the nearest limit.
        if (!bCercano && fecha.isValid() && (fecha.year() < 1 || fecha.year() > 32767))
            return false;
        EmpaquetaFecha(fecha, bytes.data());
        break;
    }
    case EMITipoCampo::Hora: EmpaquetaHora(dato.GetHora(), bytes.data()); break;
    case EMITipoCampo::Tiempo: {
        // Times after 2106 are stored as the last possible one, which means "for ever".
        const QDateTime tiempo = dato.GetTiempo();
        const bool bAntes = tiempo.isValid() && tiempo.toSecsSinceEpoch() < 0;
        if (bAntes && !bCercano)
            return false;
        // An invalid time must not get into EmpaquetaDateTime(), which would store it as the
        // latest one. With bCercano, a time before 1970 stays at zeros, the lowest value.
        if (tiempo.isValid() && !bAntes)
            EmpaquetaDateTime(tiempo, bytes.data());
        break;
    }
    case EMITipoCampo::Booleano: bytes[0] = EsDatoCierto(dato); break;
    default: break;
    }
    // Cuts an encoding that is longer than the field; a longer field gets zeros behind the value.
    memcpy(pDestino, bytes.constData(), size_t(qMax(0, forma.nLongitud)));
    return true;
}
