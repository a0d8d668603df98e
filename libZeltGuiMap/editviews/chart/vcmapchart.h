#pragma once
#include "editviews/base/objetovivo.h"
#include "graphics/chart/vcchart.h"
#include <functional>
#include <map>

class VCFormula;

// What the formulas of an axis have given.
struct VCMapChartEje
{
    QString szTitulo;
    QVariant minimo;                                      // invalid: as the values need it
    QVariant maximo;
    int nDecimales = -1;                                  // -1: not said
    QString szPrefijo;
    QString szSufijo;
};

// A chart as its object describes it: in its edit view, in the client and in reports.
class VCMapChart : public VCChart
{
public:
    // What a formula stands for: its result in a running application, its own text in a preview.
    using Evaluador = std::function<QVariant(VCFormula const &)>;

    explicit VCMapChart(VCMapObjeto const *pMapChart, QGraphicsItem *pParent = nullptr);

    // An empty one with the settings of that series; the caller's. Any thread.
    static VCGeneradorSeriesChart *CreaGenerador(VCMapObjeto const *pSerie, Evaluador const &evalua);
    // All steps in their order. bLimites: the axes' limits are taken too.
    void Representa(Generadores const &generadores, Evaluador const &evalua, bool bLimites);

    void AplicaPropsSinFormula();
    static void AplicaPropsSinFormula(VCGeneradorSeriesChart *pGenerador, VCMapObjeto const *pSerie);
    void AplicaPropsSinFormula(QtCharts::QAbstractAxis *pEje, VCMapObjeto const *pMapEje);
    void AplicaTema(QWidget *pWidget);                    // which gets the theme's window colours; may be null
    void DeleteEjes() { m_ejes.clear(); }

protected:
    void AddEjes() override;

private:
    static constexpr int EjeValores = -1;
    static int ClaseDeEje(VCMapObjeto const *pMapEje);    // that, or its kind of category
    void EvaluaEje(VCMapObjeto const *pMapEje, Evaluador const &evalua, bool bLimites);
    void AplicaFormulas(QtCharts::QAbstractAxis *pEje, VCMapChartEje const &formulas);

    VCObjetoVivo m_pMapChart;
    std::map<int, VCMapChartEje> m_ejes;                  // by class
};
