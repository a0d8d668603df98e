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

inline QDate LeeFecha(QString const &szTexto, QLocale const &locale = QLocale())
{
    const QString szLimpio = szTexto.trimmed();
    const QString szFormato = locale.dateFormat(QLocale::ShortFormat);
    QDate fecha = locale.toDate(szLimpio, szFormato);
    if (fecha.isValid())
        return TieneYearCorto(szFormato) ? AjustaSigloFecha(fecha) : fecha;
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
    QDateTime tiempo = locale.toDateTime(szLimpio, szFormato);
    if (tiempo.isValid()) {
        if (TieneYearCorto(szFormato))
            tiempo.setDate(AjustaSigloFecha(tiempo.date()));
        return tiempo;
    }
    if (TieneYearCorto(szFormato)) {
        tiempo = locale.toDateTime(szLimpio, QString(szFormato).replace(QLatin1String("yy"), QLatin1String("yyyy")));
        if (tiempo.isValid())
            return tiempo;
    }
    return QDateTime::fromString(szLimpio, Qt::ISODate);
}
