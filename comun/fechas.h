#pragma once
#include <QDateTime>
#include <QLocale>

// The one reading of dates from texts: the locale's short form, then ISO.

// Years written with two digits lie at most 80 years back and 20 ahead; Qt puts all of them in the 20th century.
inline QDate AjustaSigloFecha(QDate const &fecha, QDate const &hoy = QDate::currentDate())
{
    if (!fecha.isValid())
        return fecha;
    const int nYear = hoy.year() - 80 + 1 + ((fecha.year() - (hoy.year() - 80 + 1)) % 100 + 100) % 100;
    const QDate ajustada(nYear, fecha.month(), fecha.day());
    return ajustada.isValid() ? ajustada : fecha;
}

inline bool TieneYearCorto(QString const &szFormato)
{
    return szFormato.contains(QLatin1String("yy")) && !szFormato.contains(QLatin1String("yyyy"));
}

// Qt takes 00 for 1900, which had no 29 February: what doesn't exist then is looked for in 2000.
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

inline QDate LeeFecha(QString const &szTexto, QLocale const &locale = QLocale())
{
    const QString szLimpio = szTexto.trimmed();
    const QString szFormato = locale.dateFormat(QLocale::ShortFormat);
    QDate fecha = LeeFechaSegun(szLimpio, szFormato, locale);
    if (fecha.isValid())
        return fecha;
    if (TieneYearCorto(szFormato)) {                 // 31/12/2024 typed where the short form has two digits
        fecha = locale.toDate(szLimpio, QString(szFormato).replace(QLatin1String("yy"), QLatin1String("yyyy")));
        if (fecha.isValid())
            return fecha;
    }
    return QDate::fromString(szLimpio, Qt::ISODate);
}

inline QTime LeeHora(QString const &szTexto, QLocale const &locale = QLocale())
{
    const QString szLimpio = szTexto.trimmed();
    const QTime hora = locale.toTime(szLimpio, QLocale::ShortFormat);
    return hora.isValid() ? hora : QTime::fromString(szLimpio, Qt::ISODate);
}

inline QDateTime LeeFechaHora(QString const &szTexto, QLocale const &locale = QLocale())
{
    const QString szLimpio = szTexto.trimmed();
    const QString szFormato = locale.dateTimeFormat(QLocale::ShortFormat);
    QDateTime tiempo = LeeFechaHoraSegun(szLimpio, szFormato, locale);
    if (tiempo.isValid())
        return tiempo;
    if (TieneYearCorto(szFormato)) {
        tiempo = locale.toDateTime(szLimpio, QString(szFormato).replace(QLatin1String("yy"), QLatin1String("yyyy")));
        if (tiempo.isValid())
            return tiempo;
    }
    return QDateTime::fromString(szLimpio, Qt::ISODate);
}
