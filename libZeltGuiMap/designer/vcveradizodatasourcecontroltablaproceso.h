#pragma once
#include "designer/host/vcveradizodatasourcecontrol.h"

class QComboBox;
class QGridLayout;
class QLabel;
class VCComboTree;
class VCMapCaja;

// Edits the table of a data source and the order of its records. A child source also has a parent source,
// and a process that returns its records.
class VCVERadizoDatasourceControlTablaProceso : public VCVERadizoDatasourceControl
{
    Q_OBJECT
public:
    VCVERadizoDatasourceControlTablaProceso(VCMapCaja const *pCaja, QWidget *pParent);

public slots:
    void SetContenido(QString const &szTablaProceso, QString const &szItemModelIdRelacion, QString const &szDatasourceRelacion) override;
    void emitContenidoChanged();
    void onComboTablasChanged(int nIndex);
    void onComboItemModelsChanged(int nIndex);
    void onComboProcesosChanged(int nIndex);
    void onComboTreeOrdenacionChanged(QModelIndex const &index);

private:
    QComboBox *AddCombo(char const *pszNombre, QString const &szRotulo, void (VCVERadizoDatasourceControlTablaProceso::*alCambiar)(int));
    void CargaComboTablas();
    void CargaComboItemModels(QString const &szPadre);
    void CargaComboProcesos(QString const &szTablaPadre, QString const &szProceso);
    void CargaCombosTreeOrdenacion(QString const &szOrden);
    VCComboTree *AddComboTreeOrdenacion();
    void PonTablaElegida(VCComboTree *pCombo) const;

    VCMapCaja const *m_pCaja;                           // may be null
    QGridLayout *m_pGrid;
    QComboBox *m_pComboTablas;
    QComboBox *m_pComboItemModels;
    QComboBox *m_pComboProcesos;
    QList<QLabel *> m_apRotulosOrden;
    QList<VCComboTree *> m_apCombosOrden;
    bool m_bCargando = false;
};
