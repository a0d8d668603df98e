#pragma once
#include "designer/host/vcveradizodesigner.h"

class VCMapCaja;

// The report designer over the tables, processes and charts of a box and of those it inherits from.
class VCVERadizoDesignerMap : public VCVERadizoDesigner
{
    Q_OBJECT
public:
    explicit VCVERadizoDesignerMap(VCMapCaja const *pCaja) : m_pCaja(pCaja) { }

    VCVERadizoFieldEditControl *CreateFieldEditControl(bool bEsScript) override;
    VCVERadizoDatasourceControl *CreateDatasourceControl() override;
    void CreateModelosDataSources() override;
    void ModificaGraphPropDialog(QWidget *pDialogo) override;

    static constexpr char ClaseChart[] = "KorlanChart";  // of the graph items that draw one of the application's charts

    // The text of such an item: "$D{source.dwDir}//process;chart". It is stored in report files. The process may be empty.
    static void ComponeDataSourceColumnChart(QString &szTexto, QString const &szFuente, QString const &szProceso, QString const &szChart);
    // Any other text leaves the three untouched.
    static void DescomponeDataSourceColumnChart(QString const &szTexto, QString &szFuente, QString &szProceso, QString &szChart);

private:
    VCMapCaja const *m_pCaja;                           // may be null
};
