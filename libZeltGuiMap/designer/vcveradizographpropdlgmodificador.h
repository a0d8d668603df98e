#pragma once
#include "designer/host/vcveradizodlgmodificador.h"

class QComboBox;
class QFormLayout;
class QLineEdit;
class VCMapCaja;

// Lets a graph item whose source is a data source print one of the box's charts: over the source's own records, or over those
// that a process gives for each.
class VCVERadizoGraphPropDlgModificador : public VCVERadizoDlgModificador
{
    Q_OBJECT
public:
    VCVERadizoGraphPropDlgModificador(VCVERadizoDesigner *pDesigner, QWidget *pDialogo, VCMapCaja const *pCaja);

public slots:
    void UpdateInterfaz();
    void onComboDSItemModelsChanged(int nIndex);
    void onComboProcesosChanged(int nIndex);
    void onComboChartsChanged(int nIndex);

private:
    QComboBox *AddCombo(QFormLayout *pForm, int nFila, char const *pszNombre, QString const &szRotulo);
    QString GetTablaDeFuente() const;
    void CargaComboProcesos(QString const &szProceso);
    void CargaComboCharts(QString const &szChart);
    void ActualizaDataSourceColumn();

    VCMapCaja const *m_pCaja;                           // may be null
    QLineEdit *m_pColumna;
    QLineEdit *m_pClase;
    QComboBox *m_pComboFuentes = nullptr;
    QComboBox *m_pComboProcesos = nullptr;
    QComboBox *m_pComboCharts = nullptr;
    QList<QWidget *> m_apPropios;                       // those three and their labels
};
