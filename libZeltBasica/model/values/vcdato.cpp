/*
 * Converts and combines values of five kinds: numbers, texts, dates, times and dates with time.
 * The functions in ConversionDato do the conversions; the const getters pick one by m_nTipo, and
 * the non-const getters call the const ones and keep the result in the member of the wanted kind.
 * ConvertirAlTipo, the comparisons and the arithmetic build on these getters. m_nTipo decides
 * which member counts, since the others may contain results of earlier conversions.
 */
#include "vcdato.h"
#include "fechas.h"
#include "flujo.h"
#include "idioma.h"
#include <QVariant>

namespace ConversionDato {

// Puts the date's digits into one number, so that numbers sort like their dates: 15 March 2024
// gives 20240000 + 300 + 15 = 20240315. An invalid date gives zero.
VCDecimal Valor(QDate const &fecha)
{
    return fecha.isValid() ? VCDecimal(fecha.year() * 10000LL + fecha.month() * 100 + fecha.day()) : VCDecimal();
}

// Counts whole seconds since midnight and drops the milliseconds: 01:30:00.900 gives 5400. An
// invalid time gives zero, the same as midnight.
VCDecimal Valor(QTime const &hora)
{
    return hora.isValid() ? VCDecimal(hora.msecsSinceStartOfDay() / 1000) : VCDecimal();
}

// Returns the seconds since 1970 as an unsigned 32-bit number; 0xFFFFFFFF if the time is invalid or out of range.
VCDecimal Valor(QDateTime const &tiempo)
{
    const qint64 nSegundos = tiempo.isValid() ? tiempo.toSecsSinceEpoch() : -1;
    return VCDecimal(nSegundos < 0 || nSegundos > 0xFFFFFFFFLL ? 0xFFFFFFFFu : unsigned(nSegundos));
}

// Writes four digits for the year if two would be read back as another century.
static QString FormatoDe(QDate const &fecha, QString szFormato)
{
    static const int nYear = QDate::currentDate().year();                 // static: reading the clock is slower than formatting
    // If nYear is 2024, the years from 1965 to 2033 count as near and skip the check by
    // AjustaSigloFecha.
    const bool bCerca = fecha.year() > nYear - 60 && fecha.year() < nYear + 10;
    if (!bCerca && TieneYearCorto(szFormato) && AjustaSigloFecha(fecha) != fecha)
        szFormato.replace(QLatin1String("yy"), QLatin1String("yyyy"));
    return szFormato;
}

QString Texto(QDate const &fecha)
{
    const QLocale idioma = IdiomaDelHilo::Get();
    return idioma.toString(fecha, FormatoDe(fecha, idioma.dateFormat(QLocale::ShortFormat)));
}

QString Texto(QTime const &hora)
{
    return IdiomaDelHilo::Get().toString(hora, QLocale::ShortFormat);
}

QString Texto(QDateTime const &tiempo)
{
    const QLocale idioma = IdiomaDelHilo::Get();
    return idioma.toString(MomentoONada(tiempo), FormatoDe(tiempo.date(), idioma.dateTimeFormat(QLocale::ShortFormat)));
}

QDate Fecha(VCDecimal const &nValor)
{
    return QDate::fromString(nValor.toString(), Qt::ISODate);
}

QDate Fecha(QString const &szTexto)
{
    const QDate fecha = LeeFecha(szTexto, IdiomaDelHilo::Get());
    return fecha.isValid() ? fecha : QDate::fromString(szTexto, Qt::TextDate);
}

// Reverses Valor(QTime): 5400 gives 01:30. addSecs wraps at midnight, so 90000 gives 01:00 and -1
// gives 23:59:59.
QTime Hora(VCDecimal const &nValor)
{
    return QTime(0, 0).addSecs(nValor.toInt32());
}

// StringToTime goes first and reads plain numbers with colons whatever the locale. It rejects
// "3:05 PM", because "05 PM" is no number, and so leaves it to LeeHora.
QTime Hora(QString const &szTexto)
{
    const QTime hora = StringToTime(szTexto);
    return hora.isValid() ? hora : LeeHora(szTexto, IdiomaDelHilo::Get());
}

QDateTime Tiempo(VCDecimal const &nValor)
{
    return IdiomaDelHilo::Get().toDateTime(nValor.toString(), QLocale::ShortFormat);
}

QDateTime Tiempo(QString const &szTexto)
{
    const QDateTime tiempo = LeeFechaHora(szTexto, IdiomaDelHilo::Get());
    return tiempo.isValid() ? tiempo : QDateTime::fromString(szTexto, Qt::TextDate);
}

}

// Starts the base class afresh instead of copying it, and operator= leaves it alone as well: only
// the value and its cached conversions are copied.
VCDato::VCDato(VCDato const &otro)
    : VCObjeto()
    , m_nTipo(otro.m_nTipo)
    , m_szTexto(otro.m_szTexto)
    , m_nValor(otro.m_nValor)
    , m_fecha(otro.m_fecha)
    , m_hora(otro.m_hora)
    , m_tiempo(otro.m_tiempo)
{
}

// The numeric cases rely on m_nTipo starting as eNumero; the others use setters, which change it.
// A type that isn't listed leaves the number zero.
VCDato::VCDato(QVariant const &valor)
{
    switch (int(valor.type())) {
    case QMetaType::Bool: m_nValor = int(valor.toBool()); break;
    case QMetaType::Int: m_nValor = valor.toInt(); break;
    case QMetaType::UInt: m_nValor = valor.toUInt(); break;
    case QMetaType::LongLong: m_nValor = valor.toLongLong(); break;
    case QMetaType::ULongLong: m_nValor = valor.toULongLong(); break;
    // This constructor keeps six decimals: 0.1234567 becomes 0.123457.
    case QMetaType::Double: m_nValor = VCDecimal(valor.toDouble()); break;
    case QMetaType::QString: SetTexto(valor.toString()); break;
    case QMetaType::QDate: SetFecha(valor.toDate()); break;
    case QMetaType::QTime: SetHora(valor.toTime()); break;
    case QMetaType::QDateTime: SetTiempo(valor.toDateTime()); break;
    default: break;
    }
}

VCDato &VCDato::operator=(VCDato const &otro)
{
    m_nTipo = otro.m_nTipo;
    m_szTexto = otro.m_szTexto;
    m_nValor = otro.m_nValor;
    m_fecha = otro.m_fecha;
    m_hora = otro.m_hora;
    m_tiempo = otro.m_tiempo;
    return *this;
}

// Like the other setters, changes the kind and its own member only. Older values stay in the other
// members, so a member means nothing unless m_nTipo selects it.
void VCDato::SetValor(VCDecimal nValor)
{
    m_nTipo = eNumero;
    m_nValor = nValor;
}

void VCDato::SetTexto(QString const &szTexto)
{
    m_nTipo = eTexto;
    m_szTexto = szTexto;
}

void VCDato::SetFecha(QDate const &fecha)
{
    m_nTipo = eFecha;
    m_fecha = fecha;
}

void VCDato::SetHora(QTime const &hora)
{
    m_nTipo = eHora;
    m_hora = hora;
}

void VCDato::SetTiempo(QDateTime const &tiempo)
{
    m_nTipo = eTiempo;
    m_tiempo = tiempo;
}

VCDecimal VCDato::GetValor() const
{
    switch (m_nTipo) {
    case eTexto: {
        VCDecimal nValor;
        nValor.setFromString(m_szTexto);
        return nValor;
    }
    case eFecha: return ConversionDato::Valor(m_fecha);
    case eHora: return ConversionDato::Valor(m_hora);
    case eTiempo: return ConversionDato::Valor(m_tiempo);
    default: return m_nValor;
    }
}

QString VCDato::GetTexto() const
{
    switch (m_nTipo) {
    case eNumero: return m_nValor.toString();
    case eFecha: return ConversionDato::Texto(m_fecha);
    case eHora: return ConversionDato::Texto(m_hora);
    case eTiempo: return ConversionDato::Texto(m_tiempo);
    default: return m_szTexto;
    }
}

// A time has no date, so today's is used, and the result depends on the day of the call. The same
// holds for GetTiempo.
QDate VCDato::GetFecha() const
{
    switch (m_nTipo) {
    case eNumero: return ConversionDato::Fecha(m_nValor);
    case eTexto: return ConversionDato::Fecha(m_szTexto);
    case eHora: return QDate::currentDate();
    case eTiempo: return MomentoONada(m_tiempo).date();
    default: return m_fecha;
    }
}

QTime VCDato::GetHora() const
{
    switch (m_nTipo) {
    case eNumero: return ConversionDato::Hora(m_nValor);
    case eTexto: return ConversionDato::Hora(m_szTexto);
    case eFecha: return QTime(0, 0);
    case eTiempo: return MomentoONada(m_tiempo).time();
    default: return m_hora;
    }
}

QDateTime VCDato::GetTiempo() const
{
    switch (m_nTipo) {
    case eNumero: return ConversionDato::Tiempo(m_nValor);
    case eTexto: return ConversionDato::Tiempo(m_szTexto);
    case eFecha: return QDateTime(m_fecha, QTime(0, 0));
    case eHora: return QDateTime(QDate::currentDate(), m_hora);
    default: return m_tiempo;
    }
}

// The cast selects the const overload; without it the method would call itself without end. The
// caller may change the returned member in place, but if the object has another kind, the next
// call converts again and overwrites the change.
VCDecimal &VCDato::GetValor()
{
    if (m_nTipo != eNumero)
        m_nValor = const_cast<VCDato const *>(this)->GetValor();
    return m_nValor;
}

QString &VCDato::GetTexto()
{
    if (m_nTipo != eTexto)
        m_szTexto = const_cast<VCDato const *>(this)->GetTexto();
    return m_szTexto;
}

QDate &VCDato::GetFecha()
{
    if (m_nTipo == eNumero)
        m_szTexto = m_nValor.toString();
    if (m_nTipo != eFecha)
        m_fecha = const_cast<VCDato const *>(this)->GetFecha();
    return m_fecha;
}

QTime &VCDato::GetHora()
{
    if (m_nTipo != eHora)
        m_hora = const_cast<VCDato const *>(this)->GetHora();
    return m_hora;
}

QDateTime &VCDato::GetTiempo()
{
    if (m_nTipo == eNumero)
        m_szTexto = m_nValor.toString();
    if (m_nTipo != eTiempo)
        m_tiempo = const_cast<VCDato const *>(this)->GetTiempo();
    return m_tiempo;
}

// A number goes out as a double, which can't hold all of its 34 possible digits.
void VCDato::GetVariant(QVariant &valor) const
{
    switch (m_nTipo) {
    case eTexto: valor = m_szTexto; break;
    case eFecha: valor = m_fecha; break;
    case eHora: valor = m_hora; break;
    case eTiempo: valor = m_tiempo; break;
    default: valor = m_nValor.toDouble(); break;
    }
}

// Calls the getters for what they store. They use m_nTipo to find the source, so it must change
// last: set earlier, it would make them return the old content of the target member. An unknown
// kind changes nothing.
void VCDato::ConvertirAlTipo(int nTipo)
{
    switch (nTipo) {
    case eNumero: GetValor(); break;
    case eTexto: GetTexto(); break;
    case eFecha: GetFecha(); break;
    case eHora: GetHora(); break;
    case eTiempo: GetTiempo(); break;
    default: return;
    }
    m_nTipo = qint8(nTipo);
}

void VCDato::SetValorOnly(VCDato const &otro)
{
    switch (m_nTipo) {
    case eNumero: m_nValor = otro.GetValor(); break;
    case eTexto: m_szTexto = otro.GetTexto(); break;
    case eFecha: m_fecha = otro.GetFecha(); break;
    case eHora: m_hora = otro.GetHora(); break;
    case eTiempo: m_tiempo = otro.GetTiempo(); break;
    default: break;
    }
}

// Zero counts as an empty number, but midnight is a valid time and so isn't empty.
bool VCDato::IsEmpty() const
{
    switch (m_nTipo) {
    case eTexto: return m_szTexto.isEmpty();
    case eFecha: return !m_fecha.isValid();
    case eHora: return !m_hora.isValid();
    case eTiempo: return !m_tiempo.isValid();
    default: return m_nValor.IsZero();
    }
}

void VCDato::Reset()
{
    *this = VCDato();
}

void VCDato::ResetTo(int nTipo)
{
    Reset();
    m_nTipo = qint8(nTipo);
}

// A time wraps around, so 23:59:59 becomes 00:00:00. A text doesn't change.
VCDato &VCDato::operator++()
{
    switch (m_nTipo) {
    case eNumero: ++m_nValor; break;
    case eFecha: m_fecha = m_fecha.addDays(1); break;
    case eHora: m_hora = m_hora.addSecs(1); break;
    case eTiempo: m_tiempo = m_tiempo.addDays(1); break;
    default: break;
    }
    return *this;
}

VCDato &VCDato::operator--()
{
    switch (m_nTipo) {
    case eNumero: --m_nValor; break;
    case eFecha: m_fecha = m_fecha.addDays(-1); break;
    case eHora: m_hora = m_hora.addSecs(-1); break;
    case eTiempo: m_tiempo = m_tiempo.addDays(-1); break;
    default: break;
    }
    return *this;
}

VCDato VCDato::operator++(int)
{
    const VCDato antes(*this);
    ++*this;
    return antes;
}

VCDato VCDato::operator--(int)
{
    const VCDato antes(*this);
    --*this;
    return antes;
}

// otro isn't const, so its non-const getters run and store the converted value in it, without
// changing its kind. A count of days or seconds is cut to an integer, 2.9 to 2, and is 0 if it
// doesn't fit into an int.
VCDato &VCDato::operator+=(VCDato &otro)
{
    switch (m_nTipo) {
    case eNumero: m_nValor += otro.GetValor(); break;
    case eTexto: m_szTexto += otro.GetTexto(); break;
    case eFecha: m_fecha = m_fecha.addDays(otro.GetValor().toInt32()); break;
    case eHora: m_hora = m_hora.addSecs(otro.GetValor().toInt32()); break;
    case eTiempo: m_tiempo = m_tiempo.addSecs(otro.GetValor().toInt32()); break;
    default: break;
    }
    return *this;
}

VCDato &VCDato::operator-=(VCDato &otro)
{
    switch (m_nTipo) {
    case eNumero: m_nValor -= otro.GetValor(); break;
    case eFecha: m_fecha = m_fecha.addDays(-qint64(otro.GetValor().toInt32())); break;
    // Whole days don't change a time, so the remainder is enough: 90000 leaves 3600, one hour
    // back. It also lets the smallest int be negated without overflow.
    case eHora: m_hora = m_hora.addSecs(-(otro.GetValor().toInt32() % 86400)); break;
    case eTiempo: m_tiempo = m_tiempo.addDays(-qint64(otro.GetValor().toInt32())); break;
    default: break;
    }
    return *this;
}

VCDato &VCDato::operator*=(VCDato &otro)
{
    if (m_nTipo == eNumero)
        m_nValor *= otro.GetValor();
    return *this;
}

VCDato &VCDato::operator/=(VCDato &otro)
{
    if (m_nTipo == eNumero)
        m_nValor /= otro.GetValor();
    return *this;
}

// Converts the right side to the kind of the left, so the order matters: the number 12 equals the
// text "12.0", but the text "12.0" doesn't equal the number 12, whose text is "12".
bool VCDato::operator==(VCDato &otro)
{
    switch (m_nTipo) {
    case eTexto: return m_szTexto == otro.GetTexto();
    case eFecha: return m_fecha == otro.GetFecha();
    case eHora: return m_hora == otro.GetHora();
    case eTiempo: return m_tiempo == otro.GetTiempo();
    default: return m_nValor == otro.GetValor();
    }
}

// Texts compare by character codes, not as numbers: "10" comes before "9".
bool VCDato::operator<(VCDato &otro)
{
    switch (m_nTipo) {
    case eTexto: return m_szTexto < otro.GetTexto();
    case eFecha: return m_fecha < otro.GetFecha();
    case eHora: return m_hora < otro.GetHora();
    case eTiempo: return m_tiempo < otro.GetTiempo();
    default: return m_nValor < otro.GetValor();
    }
}

bool VCDato::operator>(VCDato &otro)
{
    switch (m_nTipo) {
    case eTexto: return otro.GetTexto() < m_szTexto;
    case eFecha: return m_fecha > otro.GetFecha();
    case eHora: return m_hora > otro.GetHora();
    case eTiempo: return m_tiempo > otro.GetTiempo();
    default: return m_nValor > otro.GetValor();
    }
}

// Numbers can't use the negation of >, because NaN has no order: neither comparison holds for it.
bool VCDato::operator<=(VCDato &otro)
{
    return m_nTipo == eNumero ? m_nValor <= otro.GetValor() : !(*this > otro);
}

bool VCDato::operator>=(VCDato &otro)
{
    return m_nTipo == eNumero ? m_nValor >= otro.GetValor() : !(*this < otro);
}

// Must read in the order in which SaveBinary writes: base class, kind, then only the member of
// that kind. The other members keep what they had. An unknown kind reads nothing more.
bool VCDato::LoadBinary(QDataStream &flujo)
{
    if (!VCObjeto::LoadBinary(flujo))
        return false;
    flujo >> m_nTipo;
    switch (m_nTipo) {
    case eNumero: flujo >> m_nValor; break;
    case eTexto: flujo >> m_szTexto; break;
    case eFecha: flujo >> m_fecha; break;
    case eHora: flujo >> m_hora; break;
    case eTiempo: LeeTiempo(flujo, m_tiempo); break;
    default: break;
    }
    return true;
}

void VCDato::SaveBinary(QDataStream &flujo) const
{
    VCObjeto::SaveBinary(flujo);
    flujo << m_nTipo;
    switch (m_nTipo) {
    case eNumero: flujo << m_nValor; break;
    case eTexto: flujo << m_szTexto; break;
    case eFecha: flujo << m_fecha; break;
    case eHora: flujo << m_hora; break;
    case eTiempo: flujo << m_tiempo; break;
    default: break;
    }
}

QDataStream &operator<<(QDataStream &flujo, VCDato const &dato)
{
    dato.SaveBinary(flujo);
    return flujo;
}

QDataStream &operator>>(QDataStream &flujo, VCDato &dato)
{
    dato.LoadBinary(flujo);
    return flujo;
}

// Missing parts count as zero, so "7:5" gives 07:05:00.000, and parts after the fourth are
// ignored. An empty text has one part, which is no number, so the result is null.
QTime StringToTime(QString const &szTexto)
{
    const QVector<QStringRef> partes = szTexto.splitRef(QLatin1Char(':'));
    int a[4] = {};
    for (int i = 0; i < 4 && i < partes.size(); i++) {
        bool bNumero = false;
        a[i] = partes[i].toInt(&bNumero);
        if (!bNumero)
            return QTime();
    }
    return QTime(a[0], a[1], a[2], a[3]);
}
