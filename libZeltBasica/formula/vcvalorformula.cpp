#include "vcvalorformula.h"
#include "fechas.h"

using namespace ConversionDato;

// Returns a null date if the year isn't between 1 and 32767. Subtracting a date from a date gives such years, because the
// second date is read as a number (20240131).
static QDate SumaDias(QDate const &fecha, qint64 nDias)
{
    const QDate suma = fecha.addDays(nDias);
    return suma.year() >= 1 && suma.year() <= 32767 ? suma : QDate();
}

VCValorFormula::VCValorFormula(VCDato const &dato)
    : m_nTipo(qint8(dato.GetTipo()))
{
    switch (m_nTipo) {
    case VCDato::eTexto: new (&m_t) QString(dato.GetTexto()); break;
    case VCDato::eFecha: new (&m_f) QDate(dato.GetFecha()); break;
    case VCDato::eHora: new (&m_h) QTime(dato.GetHora()); break;
    case VCDato::eTiempo: new (&m_m) QDateTime(dato.GetTiempo()); break;
    default:
        m_nTipo = VCDato::eNumero;
        new (&m_n) VCDecimal(dato.GetValor());
        break;
    }
}

VCValorFormula::VCValorFormula(VCValorFormula const &otro)
    : m_nTipo(otro.m_nTipo)
{
    switch (m_nTipo) {
    case VCDato::eTexto: new (&m_t) QString(otro.m_t); break;
    case VCDato::eFecha: new (&m_f) QDate(otro.m_f); break;
    case VCDato::eHora: new (&m_h) QTime(otro.m_h); break;
    case VCDato::eTiempo: new (&m_m) QDateTime(otro.m_m); break;
    default: new (&m_n) VCDecimal(otro.m_n); break;
    }
}

VCValorFormula VCValorFormula::Vacio(char cLetra)
{
    switch (cLetra) {
    case 'T': return QString();
    case 'F':
    case 'D': return QDate();
    case 'H':
    case 'K': return QTime();
    case 'M': return QDateTime();
    default: return VCDecimal();
    }
}

VCValorFormula VCValorFormula::VacioDeTipo(int nTipo)
{
    static constexpr char aLetras[] = "NTFHM";
    return Vacio(nTipo >= 0 && nTipo < 5 ? aLetras[nTipo] : 'N');
}

VCDato VCValorFormula::GetDato() const
{
    switch (m_nTipo) {
    case VCDato::eTexto: return m_t;
    case VCDato::eFecha: return m_f;
    case VCDato::eHora: return m_h;
    case VCDato::eTiempo: return m_m;
    default: return m_n;
    }
}

VCDecimal VCValorFormula::GetValor() const
{
    switch (m_nTipo) {
    case VCDato::eTexto: {
        VCDecimal n;
        n.setFromString(m_t);
        return n;
    }
    case VCDato::eFecha: return Valor(m_f);
    case VCDato::eHora: return Valor(m_h);
    case VCDato::eTiempo: return Valor(m_m);
    default: return m_n;
    }
}

QString VCValorFormula::GetTexto() const
{
    switch (m_nTipo) {
    case VCDato::eTexto: return m_t;
    case VCDato::eFecha: return Texto(m_f);
    case VCDato::eHora: return Texto(m_h);
    case VCDato::eTiempo: return Texto(m_m);
    default: return m_n.toString();
    }
}

QDate VCValorFormula::GetFecha() const
{
    switch (m_nTipo) {
    case VCDato::eTexto: return Fecha(m_t);
    case VCDato::eFecha: return m_f;
    case VCDato::eHora: return QDate::currentDate();
    case VCDato::eTiempo: return MomentoONada(m_m).date();
    default: return Fecha(m_n);
    }
}

QTime VCValorFormula::GetHora() const
{
    switch (m_nTipo) {
    case VCDato::eTexto: return Hora(m_t);
    case VCDato::eFecha: return QTime(0, 0);
    case VCDato::eHora: return m_h;
    case VCDato::eTiempo: return MomentoONada(m_m).time();
    default: return Hora(m_n);
    }
}

QDateTime VCValorFormula::GetTiempo() const
{
    switch (m_nTipo) {
    case VCDato::eTexto: return Tiempo(m_t);
    case VCDato::eFecha: return QDateTime(m_f, QTime(0, 0));
    case VCDato::eHora: return QDateTime(QDate::currentDate(), m_h);
    case VCDato::eTiempo: return m_m;
    default: return Tiempo(m_n);
    }
}

bool VCValorFormula::IsEmpty() const
{
    switch (m_nTipo) {
    case VCDato::eTexto: return m_t.isEmpty();
    case VCDato::eFecha: return !m_f.isValid();
    case VCDato::eHora: return !m_h.isValid();
    case VCDato::eTiempo: return !MomentoONada(m_m).isValid();
    default: return m_n.IsZero();
    }
}

void VCValorFormula::Convierte(char cLetra)
{
    switch (cLetra) {
    case 'N':
    case 'E':
    case 'L':
        if (m_nTipo != VCDato::eNumero)
            *this = GetValor();
        break;
    case 'T':
        if (m_nTipo != VCDato::eTexto)
            *this = GetTexto();
        break;
    case 'D':
        if (m_nTipo == VCDato::eTiempo)
            break;
        Q_FALLTHROUGH();
    case 'F':
        if (m_nTipo != VCDato::eFecha)
            *this = GetFecha();
        break;
    case 'K':
        if (m_nTipo == VCDato::eTiempo)
            break;
        Q_FALLTHROUGH();
    case 'H':
        if (m_nTipo != VCDato::eHora)
            *this = GetHora();
        break;
    case 'M':
        if (m_nTipo != VCDato::eTiempo)
            *this = GetTiempo();
        break;
    default: break;
    }
}

void VCValorFormula::Opera(int nOperador, VCValorFormula const &otro)
{
    switch (nOperador) {
    case 0: Suma(otro); break;
    case 1: Resta(otro); break;
    case 2:
        if (m_nTipo == VCDato::eNumero)
            m_n = m_n * otro.GetValor();
        break;
    case 3:
        if (m_nTipo == VCDato::eNumero)
            m_n = m_n / otro.GetValor();
        break;
    case 4:
        if (m_nTipo == VCDato::eNumero)
            m_n = m_n % otro.GetValor();
        break;
    case 5: *this = Igual(otro); return;
    case 6: *this = !Igual(otro); return;
    case 7: *this = Mayor(otro); return;
    case 8: *this = Menor(otro); return;
    default: return;
    }
    Ordena();
}

void VCValorFormula::Suma(VCValorFormula const &otro)
{
    switch (m_nTipo) {
    case VCDato::eTexto:
        if (otro.m_nTipo == VCDato::eTexto) {
            m_t.append(otro.m_t.constData(), otro.m_t.size());
        } else if (otro.m_nTipo == VCDato::eNumero) {
            char a[48];
            m_t.append(QLatin1String(a, otro.m_n.toLatin1(a)));
        } else {
            m_t += otro.GetTexto();
        }
        break;
    case VCDato::eFecha: m_f = SumaDias(m_f, otro.GetValor().toInt32()); break;
    case VCDato::eHora: m_h = m_h.addSecs(otro.GetValor().toInt32()); break;
    case VCDato::eTiempo: m_m = m_m.addSecs(otro.GetValor().toInt32()); break;
    default: m_n = m_n + otro.GetValor(); break;
    }
}

void VCValorFormula::Resta(VCValorFormula const &otro)
{
    switch (m_nTipo) {
    case VCDato::eTexto: break;
    case VCDato::eFecha: m_f = SumaDias(m_f, -qint64(otro.GetValor().toInt32())); break;
    case VCDato::eHora: m_h = m_h.addSecs(-(otro.GetValor().toInt32() % 86400)); break;
    case VCDato::eTiempo: m_m = m_m.addDays(-qint64(otro.GetValor().toInt32())); break;
    default: m_n = m_n - otro.GetValor(); break;
    }
}

bool VCValorFormula::Igual(VCValorFormula const &otro) const
{
    switch (m_nTipo) {
    case VCDato::eTexto: return otro.m_nTipo == VCDato::eTexto ? m_t == otro.m_t : m_t == otro.GetTexto();
    case VCDato::eFecha: return m_f == otro.GetFecha();
    case VCDato::eHora: return m_h == otro.GetHora();
    case VCDato::eTiempo: return m_m == otro.GetTiempo();
    default: return m_n == otro.GetValor();
    }
}

bool VCValorFormula::Menor(VCValorFormula const &otro) const
{
    switch (m_nTipo) {
    case VCDato::eTexto: return m_t < otro.GetTexto();
    case VCDato::eFecha: return m_f < otro.GetFecha();
    case VCDato::eHora: return m_h < otro.GetHora();
    case VCDato::eTiempo: return m_m < otro.GetTiempo();
    default: return m_n < otro.GetValor();
    }
}

bool VCValorFormula::Mayor(VCValorFormula const &otro) const
{
    switch (m_nTipo) {
    case VCDato::eTexto: return m_t > otro.GetTexto();
    case VCDato::eFecha: return m_f > otro.GetFecha();
    case VCDato::eHora: return m_h > otro.GetHora();
    case VCDato::eTiempo: return m_m > otro.GetTiempo();
    default: return m_n > otro.GetValor();
    }
}

// This and MayorOIgual() return true if one of two numbers is a NaN.
bool VCValorFormula::MenorOIgual(VCValorFormula const &otro) const
{
    return m_nTipo == VCDato::eNumero ? m_n <= otro.GetValor() : !Mayor(otro);
}

bool VCValorFormula::MayorOIgual(VCValorFormula const &otro) const
{
    return m_nTipo == VCDato::eNumero ? m_n >= otro.GetValor() : !Menor(otro);
}
