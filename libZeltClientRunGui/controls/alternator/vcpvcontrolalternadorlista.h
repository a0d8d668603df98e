#pragma once
#include "controls/vcpvcontrolcompuesto.h"

// Shows a list in one of several views. The user or a process chooses the view; list and current record stay the same.
// Views are numbered from 0, in the order of the map object.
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

    void ChangeToPVCHijo(int nIndex);                     // creates the view again even if it is already shown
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
    VCPVControl *m_pHijo = nullptr;                       // null if there is no map object, or the view refuses
    int m_nActiva = -1;
    QList<QAction *> m_acciones;                          // those for views have the view's number as data; owned by this control
};
