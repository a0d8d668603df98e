#pragma once
#include "numeros.h"
#include <QDateTime>
#include <QHash>
#include <QLocale>
#include <QRegularExpression>
#include <QVector>
#include <algorithm>

// Reads dates and times that people type, paste or import. Use only these functions for it.

// Returns the full year for one of two digits: from 79 years ago to 20 years ahead. Qt reads all of them as 19xx.
inline int YearCompleto(int nYear, QDate const &hoy = QDate::currentDate())
{
    const int nPrimero = hoy.year() - 80 + 1;
    return nPrimero + ((nYear - nPrimero) % 100 + 100) % 100;
}

inline QDate AjustaSigloFecha(QDate const &fecha, QDate const &hoy = QDate::currentDate())
{
    if (!fecha.isValid())
        return fecha;
    const QDate ajustada(YearCompleto(fecha.year(), hoy), fecha.month(), fecha.day());
    return ajustada.isValid() ? ajustada : fecha;
}

inline bool TieneYearCorto(QString const &szFormato)
{
    return szFormato.contains(QLatin1String("yy")) && !szFormato.contains(QLatin1String("yyyy"));
}

// --- By a given format -------------------------------------------------------------------------------------------------

// Qt reads the year 00 as 1900, which had no 29 February. A date that is invalid there is read again as one of 2000.
template <typename Lee>
auto LeeDesde1900(QString const &szTexto, QString const &szFormato, Lee lee)
{
    const auto leido = lee(szTexto, szFormato);
    if (leido.isValid() || !TieneYearCorto(szFormato))
        return leido;
    return lee(szTexto + QLatin1String(" 2000"), QString(szFormato).replace(QLatin1String("yy"), QLatin1String("'00'")) + QLatin1String(" yyyy"));
}

inline QDate LeeFechaSegun(QString const &szTexto, QString const &szFormato, QLocale const &locale)
{
    const auto lee = [&locale](QString const &sz, QString const &szPor) { return locale.toDate(sz, szPor); };
    const QDate fecha = LeeDesde1900(szTexto, szFormato, lee);
    return TieneYearCorto(szFormato) ? AjustaSigloFecha(fecha) : fecha;
}

inline QDateTime LeeFechaHoraSegun(QString const &szTexto, QString const &szFormato, QLocale const &locale)
{
    const auto lee = [&locale](QString const &sz, QString const &szPor) { return locale.toDateTime(sz, szPor); };
    QDateTime tiempo = LeeDesde1900(szTexto, szFormato, lee);
    if (tiempo.isValid() && TieneYearCorto(szFormato))
        tiempo.setDate(AjustaSigloFecha(tiempo.date()));
    return tiempo;
}

// Returns the moment of a date and time. Midnight means the start of the day: that is 1:00
// if the clock is put forward at midnight.
inline QDateTime MomentoDe(QDate const &fecha, QTime const &hora, Qt::TimeSpec eSpec = Qt::LocalTime)
{
    const QDateTime momento(fecha, hora, eSpec);
    return momento.isValid() || hora != QTime(0, 0) ? momento : fecha.startOfDay(eSpec);
}

// Returns a null value for the first second of 1970, which stands for an empty date with time and must not be shown.
inline QDateTime MomentoONada(QDateTime const &tiempo) { return tiempo.toSecsSinceEpoch() ? tiempo : QDateTime(); }

// --- As people write them ----------------------------------------------------------------------------------------------

// The parts of a date and time that a text contains. -1: missing.
struct VMomentoLeido
{
    int nYear = -1, nMes = -1, nDia = -1;
    int nHora = -1, nMinuto = -1, nSegundo = -1, nMilis = -1;
    int nMitad = -1;                          // 0: AM, 1: PM
    int nCifrasYear = 0;

    bool TieneFecha() const { return nYear >= 0 && nMes >= 0 && nDia >= 0; }
    bool TieneHora() const { return nHora >= 0 && nMinuto >= 0; }
    bool TieneAlgoDeFecha() const { return nYear >= 0 || nMes >= 0 || nDia >= 0; }
    bool TieneAlgoDeHora() const { return nHora >= 0 || nMinuto >= 0 || nMitad >= 0; }

    // Returns the date. Missing parts are those of mostrada.
    QDate GetFecha(QDate const &mostrada = QDate()) const
    {
        const int nEntero = nYear < 0 ? mostrada.year() : nCifrasYear <= 2 ? YearCompleto(nYear) : nYear;
        return QDate(nEntero, nMes < 0 ? mostrada.month() : nMes, nDia < 0 ? mostrada.day() : nDia);
    }
    // Returns the time. Missing parts are those of mostrada or 0. AM and PM are ignored if the hour is 0 or above 12.
    QTime GetHora(QTime const &mostrada = QTime(0, 0)) const
    {
        int nEntera = nHora < 0 ? mostrada.hour() : nHora;
        if (nMitad >= 0 && (nHora < 0 || (nHora > 0 && nHora <= 12)))
            nEntera = nEntera % 12 + 12 * nMitad;
        const int nMinutos = nMinuto >= 0 ? nMinuto : nHora < 0 ? mostrada.minute() : 0;
        const bool bMismoMinuto = nEntera == mostrada.hour() && nMinutos == mostrada.minute();
        const int nSegundos = nSegundo >= 0 ? nSegundo : bMismoMinuto ? mostrada.second() : 0;
        const bool bMismoSegundo = bMismoMinuto && nSegundos == mostrada.second();
        return QTime(nEntera, nMinutos, nSegundos, nMilis >= 0 ? nMilis : bMismoSegundo ? mostrada.msec() : 0);
    }
};

// Returns the order of day, month and year (d, M, y) in a date format.
inline QString OrdenDeFecha(QString const &szFormato)
{
    QString szOrden;
    bool bLiteral = false;
    for (int i = 0; i < szFormato.size(); i++) {
        const QChar c = szFormato.at(i);
        if (c == QLatin1Char('\''))
            bLiteral = !bLiteral;
        const bool bDiaDeSemana = c == QLatin1Char('d') && szFormato.midRef(i, 3) == QLatin1String("ddd");
        if (bDiaDeSemana)
            while (i + 1 < szFormato.size() && szFormato.at(i + 1) == c)
                i++;
        else if (!bLiteral && QStringLiteral("dMy").contains(c) && !szOrden.contains(c))
            szOrden += c;
    }
    return szOrden;
}

namespace LecturaDeFechas {

constexpr char16_t cMitad = 1;                                        // replaces AM or PM in the text

inline QString Llana(QString const &szTexto)                          // lower case, with ordinary blanks, digits and signs
{
    QString szLlano;
    for (QChar c : szTexto.trimmed().toLower().normalized(QString::NormalizationForm_C)) {
        if (c.isSpace())
            szLlano += ' ';
        else if (c.category() != QChar::Other_Format && c != cMitad)  // drops marks of text direction
            szLlano += SignoLlano(c);
    }
    static const QRegularExpression ordinal(QStringLiteral("(?<=\\d)(st|nd|rd|th|er|\\.?[ºª°])(?!\\p{L})"));
    return szLlano.remove(ordinal);
}

// Returns the month (1 to 12) whose name begins with szPalabra in the locale's language or in English, otherwise 0.
inline int Mes(QString const &szPalabra, QLocale const &locale)
{
    constexpr int nMinimo = 3;
    for (QLocale const &idioma : {locale, QLocale::c()}) {
        for (int i = 1; i <= 12; i++) {
            for (QString const &szNombre : {idioma.monthName(i), idioma.standaloneMonthName(i), idioma.monthName(i, QLocale::ShortFormat)}) {
                if (szPalabra.size() >= nMinimo && szNombre.toLower().startsWith(szPalabra))
                    return i;
            }
        }
    }
    return 0;
}

inline bool EsDiaDeSemana(QString const &szPalabra, QLocale const &locale)
{
    for (int i = 1; i <= 7; i++) {
        if (szPalabra.size() >= 2 && (locale.dayName(i).toLower().startsWith(szPalabra) || QLocale::c().dayName(i).toLower().startsWith(szPalabra)))
            return true;
    }
    return false;
}

// Returns the part (y, M, d, h, m or s) that the letter behind a number names, or a null character. An "h" at the beginning
// of a word names none: the word may be a month.
inline QChar ParteNombrada(QStringRef const &szDetras)
{
    static const QString szLetras = QString::fromUtf8("年년月월日号일点时時시h分분秒초"), szPartes = QStringLiteral("yyMMdddhhhhhmmss");
    const int nPos = szDetras.isEmpty() ? -1 : szLetras.indexOf(szDetras.at(0));
    const bool bPalabra = szDetras.size() > 1 && szDetras.at(0) == 'h' && szDetras.at(1).isLetter();
    return nPos < 0 || bPalabra ? QChar() : szPartes.at(nPos);
}

// A number, the text before it, and the part of the date or time that a letter behind it names.
struct Cifras { int nValor, nCuantas; QString szAntes; QChar cParte; };

struct Partes
{
    QVector<Cifras> fecha, hora;
    bool bMesDelante = false;                                         // the month's name stands before all numbers of the date
    QString szFinal;                                                  // what stands behind the last number
};

// Replaces AM or PM in the text by cMitad and sets nMitad. False: the text has both.
inline bool TomaMitad(QString &szTexto, QLocale const &locale, int &nMitad)
{
    if (std::none_of(szTexto.begin(), szTexto.end(), [](QChar c) { return c.isLetter(); }))
        return true;
    for (int i = 0; i < 2; i++) {
        // Only whole words count, but Chinese characters may stand beside them without a blank.
        const QString szSuya = QRegularExpression::escape(Llana(i ? locale.pmText() : locale.amText()));
        static thread_local QHash<QString, QRegularExpression> formas;        // cached: compiling one takes longer than all the rest
        QRegularExpression &mitad = formas[szSuya + QChar(i ? 'p' : 'a')];
        if (mitad.pattern().isEmpty()) {
            mitad.setPattern(QStringLiteral("(?<![^\\P{L}\\p{Han}])(%1|%2\\.? ?(m\\.?)?)(?![^\\P{L}\\p{Han}])")
                                 .arg(szSuya.isEmpty() ? QStringLiteral("a\\.m\\.") : szSuya, QString(i ? 'p' : 'a')));
        }
        if (!mitad.match(szTexto).hasMatch())
            continue;
        if (nMitad >= 0)
            return false;
        nMitad = i;
        szTexto.replace(mitad, QString(QChar(cMitad)));
    }
    return true;
}

// Splits the text into the numbers of the date, which has nDeFecha parts, and those of the time. Sets nMes if a month is
// named. False: the text has other words, or a number of more than four digits.
inline bool Separa(QString const &szTexto, int nDeFecha, QLocale const &locale, QString const &szFormato, Partes &partes, int &nMes)
{
    const auto esNexo = [&](QString const &szPalabra) {
        static const QStringList nexos {"de", "del", "of", "t"};
        return nexos.contains(szPalabra) || (szFormato + locale.dateFormat(QLocale::ShortFormat) + locale.timeFormat(QLocale::ShortFormat)).contains('\'' + szPalabra + '\'');
    };
    QString szSeparador;
    bool bMesDudoso = false;                                          // "mar" may be March or Tuesday
    for (int i = 0, nFin; i < szTexto.size(); i = nFin) {
        nFin = i + 1;
        if (szTexto.at(i).isDigit()) {
            while (nFin < szTexto.size() && szTexto.at(nFin).isDigit())
                nFin++;
            if (nFin - i > 4)
                return false;
            Cifras cifras {szTexto.midRef(i, nFin - i).toInt(), nFin - i, szSeparador, QChar()};
            const int nLetra = nFin + (szTexto.midRef(nFin, 1) == QLatin1String(" "));
            if (!(cifras.cParte = ParteNombrada(szTexto.midRef(nLetra))).isNull())
                nFin = nLetra + 1;
            const bool bDeHora = nFin < szTexto.size() && szTexto.at(nFin) == ':';
            const bool bEnHora = cifras.cParte.isNull() ? !partes.hora.isEmpty() || bDeHora || partes.fecha.size() + (nMes > 0) == nDeFecha
                                                        : QStringLiteral("hms").contains(cifras.cParte);
            if (bEnHora && partes.hora.isEmpty())
                cifras.szAntes.remove(cMitad);
            (bEnHora ? partes.hora : partes.fecha).append(cifras);
            szSeparador.clear();
        } else if (szTexto.at(i).isLetter()) {
            while (nFin < szTexto.size() && (szTexto.at(nFin).isLetter() || szTexto.at(nFin).isMark()))
                nFin++;
            const QString szPalabra = szTexto.mid(i, nFin - i);
            const int nEste = nDeFecha ? Mes(szPalabra, locale) : 0;
            if (nEste && (nMes < 0 || bMesDudoso)) {
                nMes = nEste;
                partes.bMesDelante = partes.fecha.isEmpty();
                if (QString(szSeparador).remove(' ').size() == 1)     // "3/ene/26": one sign on each side
                    szSeparador.clear();
                bMesDudoso = EsDiaDeSemana(szPalabra, locale) && partes.fecha.isEmpty();
            } else if (!esNexo(szPalabra) && !EsDiaDeSemana(szPalabra, locale)) {
                return false;
            }
            szSeparador += ' ';
        } else {
            szSeparador += szTexto.at(i);
        }
    }
    if (!partes.hora.isEmpty())
        szSeparador.remove(cMitad);
    partes.szFinal = szSeparador.trimmed();
    return true;
}
// True: at most one sign stands between two parts, and a blank separates date and time. The signs before minutes and
// seconds must be the same. An incomplete date may end with a separator.
inline bool EstanBienSeparadas(Partes const &partes, bool bFechaEntera)
{
    const auto bien = [](QVector<Cifras> const &cifras, QString const &szSignos, QString const &szDelante) {
        for (int i = 0; i < cifras.size(); i++) {
            const QString szEntre = QString(cifras.at(i).szAntes).remove(' ');
            if (szEntre.size() > 1 || !(i ? szSignos : szDelante).contains(szEntre))
                return false;
        }
        return true;
    };
    const QString szSignos = QStringLiteral("/-.,"), szDelante = QStringLiteral(".,");
    if (!bien(partes.fecha, szSignos, partes.bMesDelante ? szSignos : szDelante) || !bien(partes.hora, QStringLiteral(":.,"), szDelante))
        return false;
    if (!partes.fecha.isEmpty() && !partes.hora.isEmpty()) {
        QString const &szEntre = partes.hora.first().szAntes;         // may be missing if a letter ends the day: "5日16:01"
        if (!szEntre.isEmpty() && !szEntre.contains(' '))
            return false;
    }
    if (partes.hora.size() > 2 && partes.hora.at(1).szAntes.trimmed() != partes.hora.at(2).szAntes.trimmed())
        return false;
    return partes.szFinal.isEmpty() || partes.szFinal == QLatin1String(".") || partes.szFinal == QLatin1String(",")
        || (partes.hora.isEmpty() && !bFechaEntera && partes.szFinal.size() == 1 && szSignos.contains(partes.szFinal));
}

inline bool PonFecha(QVector<Cifras> const &fecha, QString szOrden, VMomentoLeido &leido)
{
    if (fecha.size() == 1 && leido.nMes < 0 && szOrden.size() > 1 && fecha.first().nCuantas <= 2 && fecha.first().cParte.isNull())
        return false;                                                 // a single number may be the day, the month or the year
    if (leido.nMes > 0)
        szOrden.remove('M');
    if (!fecha.isEmpty() && fecha.first().nCuantas > 2)
        szOrden = leido.nMes > 0 ? QStringLiteral("yd") : QStringLiteral("yMd");
    else if (leido.nMes > 0 && fecha.size() > 1 && fecha.last().nCuantas > 2)
        szOrden = QStringLiteral("dy");
    else if (szOrden.startsWith('y') && fecha.size() < szOrden.size())
        szOrden.remove('y');                                          // "12/25" has no year
    if (fecha.size() > szOrden.size())
        return false;
    for (int i = 0; i < fecha.size(); i++) {
        Cifras const &cifras = fecha.at(i);
        const QChar cParte = cifras.cParte.isNull() ? szOrden.at(i) : cifras.cParte;
        const bool bYear = cParte == 'y';
        int &nParte = bYear ? leido.nYear : cParte == 'M' ? leido.nMes : leido.nDia;
        if (nParte >= 0 || (bYear ? cifras.nCuantas != 2 && (cifras.nCuantas != 4 || cifras.nValor < 100) : cifras.nCuantas > 2))
            return false;
        nParte = cifras.nValor;
        if (bYear)
            leido.nCifrasYear = cifras.nCuantas;
    }
    return true;
}

inline bool PonHora(QVector<Cifras> const &hora, VMomentoLeido &leido)
{
    int *const aHora[] = {&leido.nHora, &leido.nMinuto, &leido.nSegundo, &leido.nMilis};
    if (hora.size() > 4)
        return false;
    for (int i = 0; i < hora.size(); i++) {
        Cifras const &cifras = hora.at(i);
        const bool bDeTodas = i > 0 && i + 1 == hora.size() && cifras.cParte == 'h';          // the "h" means the whole time: "16:01 h"
        int &nParte = *aHora[cifras.cParte.isNull() || bDeTodas ? i : QStringLiteral("hms").indexOf(cifras.cParte)];
        if (nParte >= 0 || cifras.nCuantas > (i == 3 ? 3 : 2))
            return false;
        nParte = cifras.nValor;
    }
    return true;
}

}

// Reads a date, a time or both, with any usual separators, months as names or numbers, and 12 or 24 hours. szFormato
// gives the order of day, month and year, but four digits at the beginning are always the year. False: the text is
// something else, or has more than one date or time.
inline bool LeeMomento(QString const &szTexto, QString const &szFormato, QLocale const &locale, VMomentoLeido &leido)
{
    using namespace LecturaDeFechas;
    leido = {};
    QString szLlano = Llana(szTexto);
    const QString szOrden = OrdenDeFecha(szFormato);
    Partes partes;
    if (!TomaMitad(szLlano, locale, leido.nMitad) || !Separa(szLlano, szOrden.size(), locale, szFormato, partes, leido.nMes)
        || !EstanBienSeparadas(partes, partes.fecha.size() + (leido.nMes > 0) == szOrden.size())
        || !PonFecha(partes.fecha, szOrden, leido) || !PonHora(partes.hora, leido))
        return false;
    return !partes.hora.isEmpty() || (leido.nMitad < 0 && (!partes.fecha.isEmpty() || leido.nMes > 0));
}

// Returns the date (nParte 1) or the time (2) of an ISO text with a time zone, as JSON and
// XML contain it. Empty for any other text.
inline QString ParteConZona(QString const &szTexto, int nParte)
{
    static const QRegularExpression iso(QStringLiteral("^(\\d{4}-\\d\\d-\\d\\d)?T?(\\d\\d:\\d\\d:\\d\\d(?:[.,]\\d+)?)?(?:Z|[-+]\\d\\d:\\d\\d)$"));
    return iso.match(szTexto.trimmed()).captured(nParte);
}

inline QDate LeeFecha(QString const &szTexto, QLocale const &locale = QLocale())
{
    VMomentoLeido leido;
    if (LeeMomento(szTexto, locale.dateFormat(QLocale::ShortFormat), locale, leido) && leido.TieneFecha())
        return leido.GetFecha();
    return QDate::fromString(ParteConZona(szTexto, 1), Qt::ISODate);
}

inline QTime LeeHora(QString const &szTexto, QLocale const &locale = QLocale())
{
    VMomentoLeido leido;
    return LeeMomento(szTexto, QString(), locale, leido) && leido.TieneHora() ? leido.GetHora() : QTime::fromString(ParteConZona(szTexto, 2), Qt::ISODate);
}

inline QDateTime LeeFechaHora(QString const &szTexto, QLocale const &locale = QLocale())
{
    VMomentoLeido leido;
    if (!LeeMomento(szTexto, locale.dateFormat(QLocale::ShortFormat), locale, leido) || !leido.TieneFecha())
        return QDateTime::fromString(szTexto.trimmed(), Qt::ISODate);             // may have a time zone
    const QDate fecha = leido.GetFecha();
    const QTime hora = leido.GetHora();
    return fecha.isValid() && hora.isValid() ? MomentoDe(fecha, hora) : QDateTime();
}
