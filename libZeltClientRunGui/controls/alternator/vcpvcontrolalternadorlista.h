#pragma once
#include "controls/vcpvcontrolcompuesto.h"

// One list in one of several views at a time, which the user or a process chooses. The list and its current record stay.
// Views are numbered among those that the object names, from 0.
class VCPVControlAlternadorLista : public VCPVControlCompuesto
{
    Q_OBJECT
public:
    explicit VCPVControlAlternadorLista(QWidget *pParent = nullptr);
    ~VCPVControlAlternadorLista() override;

    bool Init(VCProcesadorListaClient *pProcesador) override;
    void Refrescar() override;
    void RefrescarVariableGlobal(VCIdentificadorPrimario const &id) override;
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;

    void ChangeToPVCHijo(int nIndex);                     // the one that is shown is made anew
    void ChangeToPVCHijo(VCIdentificadorTotal const &id);

public slots:
    QObject *dataViewActive() const { return m_pHijo; }
    int indexDataViewActive() const { return m_nActiva; }
    void activateDataView(int nTipoObjeto, QString szIdRefObjeto);
    void activateDataView(int nIndex) { ChangeToPVCHijo(nIndex); }
    void activateNextDataView() { Avanza(1); }
    void activatePrevDataView() { Avanza(-1); }

protected:
    VCPVControl *GetHijoConLista() const override { return m_pHijo; }
    VCPVControl *GetPVCActivo() override { return m_pHijo; }
    QList<VCPVControl *> GetHijos() const override { return m_pHijo ? QList<VCPVControl *> {m_pHijo} : QList<VCPVControl *>(); }
    QList<QAction *> GetAccionesAlternador() const override { return m_acciones; }

private:
    void CreaAcciones();
    void CreaPVCHijo(int nIndex);
    void RetiraHijo();
    void Avanza(int nPasos);

    QList<VCIdentificadorTotal> m_vistas;
    VCPVControl *m_pHijo = nullptr;                       // null when its object is missing, or refuses
    int m_nActiva = -1;
    QList<QAction *> m_acciones;                          // those of the views have their number as data; Qt's
};
