/*
 * Adds the functions that turn values into other types, format them as text and read them back
 * from text. Plain conversions call Convierte on a[0] in place, while formatting and parsing
 * follow the locale that Idioma() returns. LeeNumeroEscrito is outside the anonymous namespace, so
 * other code can link to it; here ParseNumber tries it first. The rows that go through Idioma()
 * are marked Usuario, because the same arguments can give another result under another locale.
 */
#include "funcionesformula.h"
#include "fechas.h"
#include "model/values/vcstringsmapidiomas.h"
#include "idiomaformula.h"
#include <QCoreApplication>

using V = VCValorFormula;
using C = VCCalculador;

namespace {

// Returns a number in plain digits, without an exponent.
QString Cifras(VCDecimal const &n)
{
    const QString sz = n.toString();
    const int nExp = sz.indexOf(QLatin1Char('E'));
    if (nExp < 0)
        return sz;
    const bool bNegativo = sz.startsWith(QLatin1Char('-'));
    QString szDigitos = sz.mid(bNegativo, nExp - bNegativo);
    const int nPunto = szDigitos.indexOf(QLatin1Char('.'));
    // nEnteros is the number of digits before the point once the exponent is applied. "1.25E+5"
    // gives 1 + 5 = 6, so "125" is filled up to "125000".
    int nEnteros = (nPunto < 0 ? szDigitos.size() : nPunto) + sz.midRef(nExp + 1).toInt();
    szDigitos.remove(QLatin1Char('.'));
    // The number is below 1 and needs leading zeros. "1.25E-3" gives nEnteros = -2, three zeros
    // make "000125", and the point after the first digit gives "0.00125".
    if (nEnteros <= 0) {
        szDigitos.prepend(QString(1 - nEnteros, QLatin1Char('0')));
        nEnteros = 1;
    }
    if (nEnteros >= szDigitos.size())
        szDigitos.append(QString(nEnteros - szDigitos.size(), QLatin1Char('0')));
    else
        szDigitos.insert(nEnteros, QLatin1Char('.'));
    return bNegativo ? QLatin1Char('-') + szDigitos : szDigitos;
}

void FormatNumber(V *a, int n, C &)
{
    // A negative number of decimals counts as 0.
    const VCDecimal nNumero = a[0].N().Redondea(qMax(0, a[1].E()), VCDecimal::MitadFuera);
    QString sz = Cifras(nNumero);
    // Grouping also switches to the decimal sign of the locale; without it the point stays.
    // Infinity and NaN are left out, because separators would end up between their letters.
    if (n > 2 && a[2].L() && nNumero.EsFinito()) {
        const int nPunto = sz.indexOf(QLatin1Char('.'));
        int nGrupo = nPunto < 0 ? sz.size() : nPunto;
        if (nPunto >= 0)
            sz[nPunto] = Idioma().decimalPoint();
        // Works from right to left, so an insertion doesn't shift the positions still to come.
        // With "-1234567.5" the separators go in at 5 and then 2. Stopping at nPrimero keeps a
        // separator from directly following the sign, as in "-123".
        const int nPrimero = sz.startsWith(QLatin1Char('-'));
        for (nGrupo -= 3; nGrupo > nPrimero; nGrupo -= 3)
            sz.insert(nGrupo, Idioma().groupSeparator());
    }
    a[0] = std::move(sz);
}

void ParseNumber(V *a, int, C &)
{
    VCDecimal nNumero;
    // Text that doesn't follow the locale gets a second chance in the notation of VCDecimal
    // itself.
    if (!LeeNumeroEscrito(a[0].T(), nNumero))
        nNumero.setFromString(a[0].T());
    a[0] = nNumero;
}

void ParseDate(V *a, int, C &)
{
    a[0] = LeeFechaSegun(a[0].T(), a[1].T(), Idioma());
}

void ParseDateTime(V *a, int, C &)
{
    a[0] = LeeFechaHoraSegun(a[0].T(), a[1].T(), Idioma());
}

void ToRadix(V *a, int, C &)
{
    // Writes a sign and the magnitude, so -255 in base 16 is "-ff". The unsigned subtraction also
    // works for the lowest long long, whose negation would overflow.
    const long long n = a[0].N().toInt64();
    const int nBase = a[1].E();
    if (nBase < 2 || nBase > 36)
        a[0] = QString();
    else
        a[0] = (n < 0 ? QStringLiteral("-") : QString()) + QString::number(n < 0 ? 0 - qulonglong(n) : qulonglong(n), nBase);
}

void FromRadix(V *a, int, C &)
{
    // Text that isn't a number in this base, or is too large for a long long, gives 0, as does a
    // base outside 2 to 36.
    const int nBase = a[1].E();
    a[0] = VCDecimal(nBase < 2 || nBase > 36 ? 0LL : a[0].T().toLongLong(nullptr, nBase));
}

}

// Reads an optional sign, digits with or without group separators, and an optional decimal part.
// Returns true if the whole text fits this pattern; otherwise nNumero keeps its old value.
bool LeeNumeroEscrito(QString const &szTexto, VCDecimal &nNumero)
{
    QString szLimpio;
    // Blanks inside the number go too, so "1 234" reads as 1234 in any locale.
    for (QChar c : szTexto) {
        if (!c.isSpace())
            szLimpio += c;
    }
    const QChar cDecimal = Idioma().decimalPoint(), cGrupo = Idioma().groupSeparator();
    const bool bGrupoBlanco = cGrupo.isSpace();          // already removed above
    QString szNumero;
    int n = 0;
    if (n < szLimpio.size() && (szLimpio.at(n) == QLatin1Char('-') || szLimpio.at(n) == QLatin1Char('+')))
        szNumero += szLimpio.at(n++);
    // Copies a run of ASCII digits to szNumero and returns how many there were, which the checks
    // below depend on.
    const auto cifras = [&] {
        const int nInicio = n;
        while (n < szLimpio.size() && szLimpio.at(n) >= QLatin1Char('0') && szLimpio.at(n) <= QLatin1Char('9'))
            szNumero += szLimpio.at(n++);
        return n - nInicio;
    };
    int nCifras = cifras();
    bool bBien = nCifras > 0;
    // Groups are accepted after one to three leading digits, and exactly three must follow each
    // separator. If the separator is a point, "1.234" is 1234, but "12.34" is refused.
    if (bBien && !bGrupoBlanco && nCifras <= 3) {
        while (bBien && n < szLimpio.size() && szLimpio.at(n) == cGrupo) {
            n++;
            bBien = cifras() == 3;
        }
    }
    // The decimal sign of the locale becomes a point for setFromString. At least one digit must
    // follow it, so "5," is refused.
    if (bBien && n < szLimpio.size() && szLimpio.at(n) == cDecimal) {
        n++;
        szNumero += QLatin1Char('.');
        bBien = cifras() > 0;
    }
    if (bBien && n == szLimpio.size())
        nNumero.setFromString(szNumero);
    return bBien && n == szLimpio.size();
}

static const VCFilaFuncion aFuncionesConversion[] = {
    {"toNumber(valor)", QT_TRANSLATE_NOOP("VCCalculador", "Convierte en número"), "V", 'N',
        [](V *a, int, C &) { a[0].Convierte('N'); }},
    {"toText(valor)", QT_TRANSLATE_NOOP("VCCalculador", "Convierte en texto"), "V", 'T',
        [](V *a, int, C &) { a[0].Convierte('T'); }},
    {"toDate(valor)", QT_TRANSLATE_NOOP("VCCalculador", "Convierte en fecha"), "V", 'F',
        [](V *a, int, C &) { a[0].Convierte('F'); }},
    {"toTime(valor)", QT_TRANSLATE_NOOP("VCCalculador", "Convierte en hora"), "V", 'H',
        [](V *a, int, C &) { a[0].Convierte('H'); }},
    {"toDateTime(valor)", QT_TRANSLATE_NOOP("VCCalculador", "Convierte en fecha y hora"), "V", 'M',
        [](V *a, int, C &) { a[0].Convierte('M'); }},
    {"formatNumber(número, decimales, [agrupar])", QT_TRANSLATE_NOOP("VCCalculador", "Número con decimales fijos"), "NEL", 'T',
        FormatNumber, VCFilaFuncion::Usuario},
    {"parseNumber(texto)", QT_TRANSLATE_NOOP("VCCalculador", "Número de un texto escrito en el idioma en curso"), "T", 'N',
        ParseNumber, VCFilaFuncion::Usuario},
    {"formatDate(fecha, formato)", QT_TRANSLATE_NOOP("VCCalculador", "Fecha con un formato"), "DT", 'T',
        [](V *a, int, C &) {
            // The date is taken out before a[0] is overwritten with the text. An invalid date
            // gives an empty text.
            const QDate fecha = a[0].GetFecha();
            a[0] = fecha.isValid() ? Idioma().toString(fecha, a[1].T()) : QString();
        }, VCFilaFuncion::Usuario},
    {"formatTime(hora, formato)", QT_TRANSLATE_NOOP("VCCalculador", "Hora con un formato"), "KT", 'T',
        [](V *a, int, C &) {
            const QTime hora = a[0].GetHora();
            a[0] = hora.isValid() ? Idioma().toString(hora, a[1].T()) : QString();
        }, VCFilaFuncion::Usuario},
    {"formatDateTime(tiempo, formato)", QT_TRANSLATE_NOOP("VCCalculador", "Fecha y hora con un formato"), "MT", 'T',
        [](V *a, int, C &) { a[0] = a[0].IsEmpty() ? QString() : Idioma().toString(a[0].M(), a[1].T()); }, VCFilaFuncion::Usuario},
    {"parseDate(texto, formato)", QT_TRANSLATE_NOOP("VCCalculador", "Fecha de un texto con un formato"), "TT", 'F',
        ParseDate, VCFilaFuncion::Usuario},
    {"parseDateTime(texto, formato)", QT_TRANSLATE_NOOP("VCCalculador", "Fecha y hora de un texto con un formato"), "TT", 'M',
        ParseDateTime, VCFilaFuncion::Usuario},
    {"toRadix(número, base)", QT_TRANSLATE_NOOP("VCCalculador", "Número entero escrito en otra base"), "NE", 'T',
        ToRadix},
    {"fromRadix(texto, base)", QT_TRANSLATE_NOOP("VCCalculador", "Número entero leído en otra base"), "TE", 'N',
        FromRadix},
    {"valueType(valor)", QT_TRANSLATE_NOOP("VCCalculador", "Tipo de un valor"), "V", 'N',
        [](V *a, int, C &) { a[0] = a[0].GetTipo(); }},
};
const VCCarpetaFunciones FuncionesConversion(QT_TRANSLATE_NOOP("VCCalculador", "Conversión"), aFuncionesConversion);
