/*
 * Stores a scheduled task and calculates when it runs next. SaveBinary() writes version 4 of the
 * format, while LoadBinary() also accepts the versions before it, so both must keep the same field
 * order. CalcularNextStart() picks the calculation by m_nPlan and leaves its result in
 * m_dtNextStart. That result depends on the clock at the time of the call, and loading or copying
 * a task doesn't renew it.
 */
#include "vtarea.h"
#include "flujo.h"
#include <QCoreApplication>

VTarea::VTarea(VTarea const &otra)
    : VCObjeto(otra), VCDatosTarea(otra), m_nContador(otra.m_nContador)
{
}

VTarea &VTarea::operator=(VTarea const &otra)
{
    VCDatosTarea::operator=(otra);
    m_nContador = otra.m_nContador;
    m_nTransitorio = 0;
    return *this;
}

void VTarea::InitContruct()
{
    m_nNumero1 = m_nNumero2 = m_nNumero3 = m_nContador = 0;
    m_nByte = 0;
    m_bMarca = false;
    m_szTexto2.clear();
    m_objeto = VCIdentificadorTotal();
    // Local midnight as a UTC time: 22:00 where local time is two hours ahead.
    m_tmInicio = QDate::currentDate().startOfDay().toUTC().time();
    m_nPlan = eSemanal;
    // Bits 0 to 4: Monday to Friday.
    m_nDiasSemana = 0x1F;
    m_nUltimoDia = 0;
    m_nTransitorio = 0;
}

// --- loading and saving

bool VTarea::LoadBinary(QDataStream &flujo)
{
    quint8 nVersion = 0xFF;
    flujo >> nVersion;
    if (nVersion > 4)
        return false;
    flujo >> m_nID >> m_szTexto1;
    // Newer fields stand between older ones, so these conditions must stay in place. A version 1
    // stream, for example, has m_szTexto2 but not m_nNumero1; fields that it lacks keep their
    // values.
    if (nVersion >= 2)
        flujo >> m_nNumero1;
    flujo >> m_nByte >> m_nNumero2;
    m_objeto.LoadBinary(flujo);
    if (nVersion >= 1)
        flujo >> m_szTexto2;
    LeeTiempo(flujo, m_dtNextStart);
    flujo >> m_nContador;
    if (nVersion >= 3)
        flujo >> m_bMarca;
    if (nVersion >= 4)
        flujo >> m_nNumero3;
    flujo >> m_tmInicio >> m_nPlan >> m_fecha >> m_nDiasSemana >> m_nUltimoDia;
    return LeeLista(flujo, m_aDiasMes);
}

void VTarea::SaveBinary(QDataStream &flujo) const
{
    // A new field needs a higher number here and a condition on the version in LoadBinary().
    flujo << qint8(4) << m_nID << m_szTexto1 << m_nNumero1 << m_nByte << m_nNumero2;
    m_objeto.SaveBinary(flujo);
    flujo << m_szTexto2 << m_dtNextStart << m_nContador << m_bMarca << m_nNumero3 << m_tmInicio << m_nPlan << m_fecha
          << m_nDiasSemana << m_nUltimoDia << m_aDiasMes;
}

// --- time of the next run

void VTarea::CalcularNextStart()
{
    // Stays null if the plan is unknown or finds no day.
    m_dtNextStart = QDateTime();
    switch (m_nPlan) {
    case eUnaVez:
        if (m_fecha.isValid())               // even if that time has passed
            m_dtNextStart = QDateTime(m_fecha, m_tmInicio, Qt::UTC);
        break;
    case eSemanal: CalcularNextStart_PlanSemanal(); break;
    case eMensual: CalcularNextStart_PlanMensual(); break;
    // Here m_tmInicio is an interval: 01:30 means 5400 seconds from now.
    case ePeriodico: m_dtNextStart = QDateTime::currentDateTimeUtc().addSecs(QTime(0, 0).secsTo(m_tmInicio)); break;
    default: break;
    }
}

// Returns today, or tomorrow if the time has already passed today.
static QDate PrimerDia(QTime tmInicio)
{
    const QDateTime dtAhora = QDateTime::currentDateTimeUtc();
    // QDateTime turns an invalid time into midnight, which has passed today; -1 therefore always
    // gives tomorrow. A start at exactly the present millisecond is still today.
    const int nInicio = tmInicio.isValid() ? tmInicio.msecsSinceStartOfDay() : -1;
    return dtAhora.date().addDays(dtAhora.time().msecsSinceStartOfDay() > nInicio ? 1 : 0);
}

void VTarea::CalcularNextStart_PlanSemanal()
{
    const QDate primero = PrimerDia(m_tmInicio);
    // Seven days include each weekday once. If only Monday is flagged and the first day is a
    // Tuesday, i = 6 finds it.
    for (int i = 0; i < 7; i++) {
        const QDate dia = primero.addDays(i);
        if (m_nDiasSemana & GetFlagFor_dayOfWeek(dia.dayOfWeek())) {
            m_dtNextStart = QDateTime(dia, m_tmInicio, Qt::UTC);
            return;
        }
    }
}

void VTarea::CalcularNextStart_PlanMensual()
{
    const QDate primero = PrimerDia(m_tmInicio);
    // Ends before the same day of the next month: from 15 March, the last day tried is 14 April.
    for (QDate dia = primero; dia < primero.addMonths(1); dia = dia.addDays(1)) {
        if ((m_nUltimoDia && dia.day() == dia.daysInMonth()) || m_aDiasMes.contains(quint8(dia.day()))) {
            m_dtNextStart = QDateTime(dia, m_tmInicio, Qt::UTC);
            return;
        }
    }
}

// Tuesday (2) gives 0x02, Sunday (7) gives 0x40. Other numbers give 0, which matches no day.
quint8 VTarea::GetFlagFor_dayOfWeek(int nDia)
{
    return nDia >= 1 && nDia <= 7 ? quint8(1 << (nDia - 1)) : quint8(0);
}

// --- texts

static QString Texto(const char *const *ppTextos, int nCuantos, int n)
{
    return n >= 0 && n < nCuantos ? QCoreApplication::translate("VTarea", ppTextos[n]) : QStringLiteral("?");
}

QString VTarea::GetDescripcionTipoTarea(int nTipo)
{
    // The index is the task type, so the order must not change.
    static const char *const aTextos[] = {
        QT_TRANSLATE_NOOP("VTarea", "Copia completa"), QT_TRANSLATE_NOOP("VTarea", "Copia sin herencia"),
        QT_TRANSLATE_NOOP("VTarea", "Copia del sistema"), QT_TRANSLATE_NOOP("VTarea", "Ejecutar proceso")};
    return Texto(aTextos, int(std::size(aTextos)), nTipo);
}

QString VTarea::GetDescripcionPlanEjecucion(int nPlan)
{
    // In the order of EPlan.
    static const char *const aTextos[] = {QT_TRANSLATE_NOOP("VTarea", "Una sola vez"), QT_TRANSLATE_NOOP("VTarea", "Semanal"),
                                          QT_TRANSLATE_NOOP("VTarea", "Mensual"), QT_TRANSLATE_NOOP("VTarea", "Periódico")};
    return Texto(aTextos, int(std::size(aTextos)), nPlan);
}
