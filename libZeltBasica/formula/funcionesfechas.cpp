/*
 * Adds three groups of functions to the formula calculator: dates, times of day and date-times.
 * Simple ones are lambdas on the Qt date classes, and the helpers above the tables do the counting
 * of months, working days and seconds. Where a function accepts more than one type, GetTipo()
 * decides the path and the result keeps that type. An invalid date isn't an error: it gives 0, an
 * empty text or again an invalid date. Rows that read the system clock are marked Reloj, those
 * that depend on locale or time zone are marked Usuario.
 */
#include "funcionesformula.h"
#include "model/values/vcstringsmapidiomas.h"
#include "idiomaformula.h"
#include <QCoreApplication>

using V = VCValorFormula;
using C = VCCalculador;

namespace {

void WeekYear(V *a, int, C &)
{
    // Qt counts ISO weeks, so the year of the week can differ from that of the date: a 1 January
    // that is a Friday belongs to the last week of the year before. An invalid date leaves 0.
    int nYear = 0;
    if (a[0].F().isValid())
        a[0].F().weekNumber(&nYear);
    a[0] = nYear;
}

// Adds to a date or date-time with mueve(value, number). The type stays the same.
template <typename Mueve1>
void Mueve(V *a, Mueve1 mueve)
{
    // The count is read before a[0] changes. As mueve is called with two different types, callers
    // pass a generic lambda.
    const int nCuantos = a[1].E();
    if (a[0].GetTipo() == VCDato::eTiempo)
        a[0] = a[0].M().isValid() ? mueve(a[0].M(), nCuantos) : a[0].M();
    else
        a[0] = mueve(a[0].F(), nCuantos);
}

// Counts complete months, with a negative result if hasta is earlier than desde.
int Meses(QDate const &desde, QDate const &hasta)
{
    if (!desde.isValid() || !hasta.isValid())
        return 0;
    // Swapping the dates gives the same count in both directions. The swapped call has its dates
    // in order, so the recursion ends there.
    if (hasta < desde)
        return -Meses(hasta, desde);
    // The comparison counts as 1 and takes away the last month if its day hasn't been reached: 15
    // March to 14 May is 2 - 1 = 1.
    return (hasta.year() - desde.year()) * 12 + hasta.month() - desde.month() - (hasta.day() < desde.day());
}

// Returns the number of working days before a day, counted from Julian day 0, a Monday.
// Callers use differences of these numbers.
qint64 LaborablesAntesDe(qint64 nDiaJuliano)
{
    // Rounds down also for negative days, where plain division would round towards zero: day -1
    // belongs to week -1, not 0.
    const qint64 nSemana = nDiaJuliano >= 0 ? nDiaJuliano / 7 : -((6 - nDiaJuliano) / 7);
    // Five days for each full week, plus the days of the current week up to 5, so Saturday and
    // Sunday add nothing. Day 12, a Saturday, gives 1 * 5 + 5 = 10. Weekends are the sole
    // exception; holidays count as working days.
    return nSemana * 5 + qMin<qint64>(nDiaJuliano - nSemana * 7, 5);
}

void WorkDays(V *a, int, C &)
{
    const QDate desde = a[0].F(), hasta = a[1].F();
    // Both ends are included, hence the + 1 on hasta. From Friday, day 4, to Monday, day 7, it is
    // 6 - 4 = 2. Dates in the wrong order give 0.
    const bool bHay = desde.isValid() && hasta.isValid() && desde <= hasta;
    a[0] = VCDecimal(static_cast<long long>(bHay ? LaborablesAntesDe(hasta.toJulianDay() + 1) - LaborablesAntesDe(desde.toJulianDay()) : 0));
}

void AddWorkDays(V *a, int, C &)
{
    const QDate fecha = a[0].F();
    const qint64 nDias = a[1].E();
    // Adding 0 days returns the date as it is, even if it falls on a weekend.
    if (!fecha.isValid() || !nDias)
        return;
    // Finds the working day by its number. Forwards it counts from the last working day up to the date, backwards
    // from the first one that isn't before the date.
    const qint64 nDia = fecha.toJulianDay();
    // Friday, day 4, plus 1 gives 5 - 1 + 1 = 5, and Saturday plus 1 gives 5 as well. Monday, day
    // 7, minus 1 gives 5 - 1 = 4.
    const qint64 nNumero = nDias > 0 ? LaborablesAntesDe(nDia + 1) - 1 + nDias : LaborablesAntesDe(nDia) + nDias;
    // Turns the number back into a day, five numbers to a week, and rounds down for negative
    // numbers as in LaborablesAntesDe. Number 5 is in week 1 and becomes day 7 + 5 - 5 = 7, a
    // Monday; number 4 becomes day 4, a Friday.
    const qint64 nSemana = nNumero >= 0 ? nNumero / 5 : -((4 - nNumero) / 5);
    a[0] = QDate::fromJulianDay(nSemana * 7 + nNumero - nSemana * 5);
}

void SumaSegundos(V &valor, qint64 nSegundos)
{
    // A date-time moves on to another day, but a time of day wraps at midnight: 23:59:50 plus 20
    // seconds is 00:00:10. Whole days make no difference to a time of day, and dropping them makes
    // the number fit the int of addSecs. addMinutes can pass far more than an int holds.
    if (valor.GetTipo() == VCDato::eTiempo)
        valor = valor.M().addSecs(nSegundos);
    else
        valor = valor.H().addSecs(int(nSegundos % 86400));
}

void SecondsBetween(V *a, int, C &)
{
    const auto tieneFecha = [](V const &v) { return v.GetTipo() == VCDato::eFecha || v.GetTipo() == VCDato::eTiempo; };
    long long nSegundos = 0;
    // One value with a date is enough to compare both as date-times. Two times of day are compared
    // within one day, so 23:00 to 01:00 gives -79200 and not two hours.
    if (tieneFecha(a[0]) || tieneFecha(a[1])) {
        const QDateTime desde = a[0].GetTiempo(), hasta = a[1].GetTiempo();
        nSegundos = desde.isValid() && hasta.isValid() ? desde.secsTo(hasta) : 0;
    } else {
        const QTime desde = a[0].GetHora(), hasta = a[1].GetHora();
        nSegundos = desde.isValid() && hasta.isValid() ? desde.secsTo(hasta) : 0;
    }
    a[0] = VCDecimal(nSegundos);
}

void FormatDuration(V *a, int, C &)
{
    const long long nSegundos = a[0].N().toInt64();
    // The magnitude is unsigned so that the lowest long long can be negated too.
    const quint64 n = nSegundos < 0 ? 0 - quint64(nSegundos) : quint64(nSegundos);
    const QLatin1Char cero('0');
    // The sign is a separate part, because -90 seconds has 0 hours and would lose it: the result
    // is "-00:01:30". Hours don't wrap into days, so 100000 gives "27:46:40".
    a[0] = QStringLiteral("%1%2:%3:%4").arg(nSegundos < 0 ? QStringLiteral("-") : QString()).arg(n / 3600, 2, 10, cero)
               .arg(n / 60 % 60, 2, 10, cero).arg(n % 60, 2, 10, cero);
}

}

// Several rows rely on Qt returning 0 for the parts of an invalid date: quarter then gives (0 + 2)
// / 3 = 0, while March gives 5 / 3 = 1 and April 6 / 3 = 2. weekStart counts from Monday as day 1,
// so a Wednesday goes back 1 - 3 = -2 days. addMonths and addYears fall back to the last day of a
// shorter month. yearsBetween cuts towards zero, so -13 months is -1 year.
static const VCFilaFuncion aFuncionesFechas[] = {
    {"today()", QT_TRANSLATE_NOOP("VCCalculador", "Fecha de hoy"), "", 'F',
        [](V *a, int, C &) { a[0] = QDate::currentDate(); }, VCFilaFuncion::Reloj},
    {"date(año, mes, día)", QT_TRANSLATE_NOOP("VCCalculador", "Fecha de un año, un mes y un día"), "EEE", 'F',
        [](V *a, int, C &) { a[0] = QDate(a[0].E(), a[1].E(), a[2].E()); }},
    {"year(fecha)", QT_TRANSLATE_NOOP("VCCalculador", "Año de una fecha"), "F", 'N',
        [](V *a, int, C &) { a[0] = a[0].F().year(); }},
    {"month(fecha)", QT_TRANSLATE_NOOP("VCCalculador", "Mes de una fecha"), "F", 'N',
        [](V *a, int, C &) { a[0] = a[0].F().month(); }},
    {"day(fecha)", QT_TRANSLATE_NOOP("VCCalculador", "Día del mes de una fecha"), "F", 'N',
        [](V *a, int, C &) { a[0] = a[0].F().day(); }},
    {"weekDay(fecha)", QT_TRANSLATE_NOOP("VCCalculador", "Día de la semana"), "F", 'N',
        [](V *a, int, C &) { a[0] = a[0].F().dayOfWeek(); }},
    {"yearDay(fecha)", QT_TRANSLATE_NOOP("VCCalculador", "Día del año"), "F", 'N',
        [](V *a, int, C &) { a[0] = a[0].F().dayOfYear(); }},
    {"week(fecha)", QT_TRANSLATE_NOOP("VCCalculador", "Semana del año"), "F", 'N',
        [](V *a, int, C &) { a[0] = a[0].F().weekNumber(); }},
    {"weekYear(fecha)", QT_TRANSLATE_NOOP("VCCalculador", "Año al que pertenece la semana"), "F", 'N', WeekYear},
    {"quarter(fecha)", QT_TRANSLATE_NOOP("VCCalculador", "Trimestre"), "F", 'N',
        [](V *a, int, C &) { a[0] = (a[0].F().month() + 2) / 3; }},
    {"monthDays(fecha)", QT_TRANSLATE_NOOP("VCCalculador", "Número de días del mes"), "F", 'N',
        [](V *a, int, C &) { a[0] = a[0].F().daysInMonth(); }},
    {"isLeapYear(año)", QT_TRANSLATE_NOOP("VCCalculador", "Indica si un año es bisiesto"), "E", 'L',
        [](V *a, int, C &) { a[0] = QDate::isLeapYear(a[0].E()); }},
    {"addDays(fecha, días)", QT_TRANSLATE_NOOP("VCCalculador", "Suma días a una fecha"), "DE", 'D',
        [](V *a, int, C &) { Mueve(a, [](auto const &t, int nCuantos) { return t.addDays(nCuantos); }); }},
    {"addMonths(fecha, meses)", QT_TRANSLATE_NOOP("VCCalculador", "Suma meses a una fecha"), "DE", 'D',
        [](V *a, int, C &) { Mueve(a, [](auto const &t, int nCuantos) { return t.addMonths(nCuantos); }); }},
    {"addYears(fecha, años)", QT_TRANSLATE_NOOP("VCCalculador", "Suma años a una fecha"), "DE", 'D',
        [](V *a, int, C &) { Mueve(a, [](auto const &t, int nCuantos) { return t.addYears(nCuantos); }); }},
    {"daysBetween(desde, hasta)", QT_TRANSLATE_NOOP("VCCalculador", "Días entre dos fechas"), "FF", 'N',
        [](V *a, int, C &) { a[0] = VCDecimal(static_cast<long long>(a[0].F().daysTo(a[1].F()))); }},
    {"monthsBetween(desde, hasta)", QT_TRANSLATE_NOOP("VCCalculador", "Meses completos entre dos fechas"), "FF", 'N',
        [](V *a, int, C &) { a[0] = Meses(a[0].F(), a[1].F()); }},
    {"yearsBetween(desde, hasta)", QT_TRANSLATE_NOOP("VCCalculador", "Años completos entre dos fechas"), "FF", 'N',
        [](V *a, int, C &) { a[0] = Meses(a[0].F(), a[1].F()) / 12; }},
    {"monthStart(fecha)", QT_TRANSLATE_NOOP("VCCalculador", "Primer día del mes"), "F", 'F',
        [](V *a, int, C &) { a[0] = a[0].F().addDays(1 - a[0].F().day()); }},
    {"monthEnd(fecha)", QT_TRANSLATE_NOOP("VCCalculador", "Último día del mes"), "F", 'F',
        [](V *a, int, C &) { a[0] = a[0].F().addDays(a[0].F().daysInMonth() - a[0].F().day()); }},
    {"workDays(desde, hasta)", QT_TRANSLATE_NOOP("VCCalculador", "Días laborables entre dos fechas"), "FF", 'N',
        WorkDays},
    {"addWorkDays(fecha, días)", QT_TRANSLATE_NOOP("VCCalculador", "Suma días laborables a una fecha"), "FE", 'F',
        AddWorkDays},
    {"weekStart(fecha)", QT_TRANSLATE_NOOP("VCCalculador", "Lunes de la semana"), "F", 'F',
        [](V *a, int, C &) { a[0] = a[0].F().addDays(1 - a[0].F().dayOfWeek()); }},
    {"dayName(fecha)", QT_TRANSLATE_NOOP("VCCalculador", "Nombre del día de la semana"), "F", 'T',
        [](V *a, int, C &) { a[0] = a[0].F().isValid() ? Idioma().standaloneDayName(a[0].F().dayOfWeek()) : QString(); }, VCFilaFuncion::Usuario},
    {"monthName(fecha)", QT_TRANSLATE_NOOP("VCCalculador", "Nombre del mes"), "F", 'T',
        [](V *a, int, C &) { a[0] = a[0].F().isValid() ? Idioma().standaloneMonthName(a[0].F().month()) : QString(); }, VCFilaFuncion::Usuario},
};
const VCCarpetaFunciones FuncionesFechas(QT_TRANSLATE_NOOP("VCCalculador", "Fechas"), aFuncionesFechas);

// The parts of an invalid QTime are -1, which qMax turns into 0. The third argument of time is
// optional, so a[2] is read only if n says it is there. decimalHours divides by the seconds of an
// hour, so 5400 becomes 1.5.
static const VCFilaFuncion aFuncionesHoras[] = {
    {"currentTime()", QT_TRANSLATE_NOOP("VCCalculador", "Hora actual"), "", 'H',
        [](V *a, int, C &) { a[0] = QTime::currentTime(); }, VCFilaFuncion::Reloj},
    {"time(hora, minuto, [segundo])", QT_TRANSLATE_NOOP("VCCalculador", "Hora de sus partes"), "EEE", 'H',
        [](V *a, int n, C &) { a[0] = QTime(a[0].E(), a[1].E(), n > 2 ? a[2].E() : 0); }},
    {"hour(hora)", QT_TRANSLATE_NOOP("VCCalculador", "Hora de un tiempo"), "H", 'N',
        [](V *a, int, C &) { a[0] = qMax(0, a[0].H().hour()); }},
    {"minute(hora)", QT_TRANSLATE_NOOP("VCCalculador", "Minutos de un tiempo"), "H", 'N',
        [](V *a, int, C &) { a[0] = qMax(0, a[0].H().minute()); }},
    {"second(hora)", QT_TRANSLATE_NOOP("VCCalculador", "Segundos de un tiempo"), "H", 'N',
        [](V *a, int, C &) { a[0] = qMax(0, a[0].H().second()); }},
    {"addSeconds(hora, segundos)", QT_TRANSLATE_NOOP("VCCalculador", "Suma segundos a una hora o a un tiempo"), "KE", 'K',
        [](V *a, int, C &) { SumaSegundos(a[0], a[1].E()); }},
    {"addMinutes(hora, minutos)", QT_TRANSLATE_NOOP("VCCalculador", "Suma minutos a una hora o a un tiempo"), "KE", 'K',
        [](V *a, int, C &) { SumaSegundos(a[0], 60LL * a[1].E()); }},
    {"secondsBetween(desde, hasta)", QT_TRANSLATE_NOOP("VCCalculador", "Segundos entre dos horas o dos tiempos"), "VV", 'N',
        SecondsBetween, VCFilaFuncion::Usuario},
    {"decimalHours(hora)", QT_TRANSLATE_NOOP("VCCalculador", "Hora como número de horas con decimales"), "H", 'N',
        [](V *a, int, C &) { a[0] = ConversionDato::Valor(a[0].H()) / VCDecimal(3600); }},
    {"formatDuration(segundos)", QT_TRANSLATE_NOOP("VCCalculador", "Segundos como horas, minutos y segundos"), "N", 'T',
        FormatDuration},
};
const VCCarpetaFunciones FuncionesHoras(QT_TRANSLATE_NOOP("VCCalculador", "Horas"), aFuncionesHoras);

// dateTime tests both parts, because Qt would take midnight for an invalid time beside a valid
// date. fromUtc builds the value anew from its date and clock time with Qt::UTC, since toLocalTime
// would leave a value already marked as local unchanged.
static const VCFilaFuncion aFuncionesTiempos[] = {
    {"now()", QT_TRANSLATE_NOOP("VCCalculador", "Fecha y hora actuales"), "", 'M',
        [](V *a, int, C &) { a[0] = QDateTime::currentDateTime(); }, VCFilaFuncion::Reloj},
    {"dateTime(fecha, hora)", QT_TRANSLATE_NOOP("VCCalculador", "Une una fecha y una hora"), "FH", 'M',
        [](V *a, int, C &) { a[0] = a[0].F().isValid() && a[1].H().isValid() ? QDateTime(a[0].F(), a[1].H()) : QDateTime(); }},
    {"toUtc(tiempo)", QT_TRANSLATE_NOOP("VCCalculador", "Convierte un tiempo local en universal"), "M", 'M',
        [](V *a, int, C &) { a[0] = a[0].M().toUTC(); }, VCFilaFuncion::Usuario},
    {"fromUtc(tiempo)", QT_TRANSLATE_NOOP("VCCalculador", "Convierte un tiempo universal en local"), "M", 'M',
        [](V *a, int, C &) { a[0] = a[0].M().isValid() ? QDateTime(a[0].M().date(), a[0].M().time(), Qt::UTC).toLocalTime() : QDateTime(); }, VCFilaFuncion::Usuario},
    {"unixTime(tiempo)", QT_TRANSLATE_NOOP("VCCalculador", "Segundos desde 1970"), "M", 'N',
        [](V *a, int, C &) { a[0] = a[0].M().isValid() ? VCDecimal(static_cast<long long>(a[0].M().toSecsSinceEpoch())) : VCDecimal(); }, VCFilaFuncion::Usuario},
    {"fromUnixTime(segundos)", QT_TRANSLATE_NOOP("VCCalculador", "Tiempo de los segundos desde 1970"), "N", 'M',
        [](V *a, int, C &) { a[0] = QDateTime::fromSecsSinceEpoch(a[0].N().toInt64()); }, VCFilaFuncion::Usuario},
};
const VCCarpetaFunciones FuncionesTiempos(QT_TRANSLATE_NOOP("VCCalculador", "Fecha y hora"), aFuncionesTiempos);
