#pragma once
#include "designer/host/vcveradizodlgmodificador.h"

class QComboBox;
class QFormLayout;
class QLineEdit;
class VCMapCaja;

// Lets the user choose a chart of the box for a graph item whose source is a data source. The chart shows the records of
// the data source, or those that a process returns for each of them.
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
    QList<QWidget *> m_apPropios;                       // these three combo boxes and their labels
};
