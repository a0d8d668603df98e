#pragma once
#include "model/values/vcidentificadortotal.h"
#include "model/vcobjeto.h"
#include <QDateTime>

// The data of a scheduled task that an administrator can change. Some values are only stored. All times are UTC.
struct VCDatosTarea {
    qint32 m_nID = 0;                        // given by the server
    QString m_szTexto1;
    qint32 m_nNumero1 = 0;
    qint8 m_nByte = 0;
    qint32 m_nNumero2 = 0;
    QString m_szTexto2;
    VCIdentificadorTotal m_objeto;
    QDateTime m_dtNextStart;                 // null: never
    bool m_bMarca = false;
    qint32 m_nNumero3 = 0;
    QTime m_tmInicio;                        // of a periodic task: the time between two runs
    qint8 m_nPlan = 1;                       // VTarea::EPlan
    QDate m_fecha;                           // of a task that runs once
    quint8 m_nDiasSemana = 0x1F;             // flags: GetFlagFor_dayOfWeek()
    quint8 m_nUltimoDia = 0;                 // monthly: also on the last day
    QList<quint8> m_aDiasMes;
};

// A scheduled task of a server.
class VTarea : public VCObjeto, public VCDatosTarea
{
    Q_OBJECT
public:
    enum EPlan { eUnaVez, eSemanal, eMensual, ePeriodico };

    VTarea() { InitContruct(); }
    explicit VTarea(unsigned int nID) : VTarea() { m_nID = qint32(nID); }
    VTarea(VTarea const &otra);
    VTarea &operator=(VTarea const &otra);
    using VCObjeto::operator=;

    void InitContruct();
    bool LoadBinary(QDataStream &flujo) override;
    void SaveBinary(QDataStream &flujo) const override;
    void CogerDatosModificables(VTarea const &otra) { VCDatosTarea::operator=(otra); }

    void CalcularNextStart();
    void CalcularNextStart_PlanSemanal();
    void CalcularNextStart_PlanMensual();

    static QString GetDescripcionTipoTarea(int nTipo);
    static QString GetDescripcionPlanEjecucion(int nPlan);
    static quint8 GetFlagFor_dayOfWeek(int nDia);        // 1 (Monday) to 7 (Sunday)

    qint32 m_nContador = 0;                  // number of runs, counted by the server
    quint8 m_nTransitorio = 0;               // never stored, never copied
};
