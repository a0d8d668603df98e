#pragma once
#include "designer/host/vcveradizodesigner.h"

class VCMapCaja;

// The report designer for the tables, processes and charts of a box and of the boxes that it inherits from.
class VCVERadizoDesignerMap : public VCVERadizoDesigner
{
    Q_OBJECT
public:
    explicit VCVERadizoDesignerMap(VCMapCaja const *pCaja) : m_pCaja(pCaja) { }

    VCVERadizoFieldEditControl *CreateFieldEditControl(bool bEsScript) override;
    VCVERadizoDatasourceControl *CreateDatasourceControl() override;
    void CreateModelosDataSources() override;
    void ModificaGraphPropDialog(QWidget *pDialogo) override;

    static constexpr char ClaseChart[] = "KorlanChart";  // class of the graph items that draw a chart of the application

    // Composes the text of such an item, as it is stored in report files:
    // "$D{source.dwDir}//process;chart". The process may be empty.
    static void ComponeDataSourceColumnChart(QString &szTexto, QString const &szFuente, QString const &szProceso, QString const &szChart);
    // Splits such a text. Leaves the other three strings unchanged if a separator is missing.
    static void DescomponeDataSourceColumnChart(QString const &szTexto, QString &szFuente, QString &szProceso, QString &szChart);

private:
    VCMapCaja const *m_pCaja;                           // may be null
};
