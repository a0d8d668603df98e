#pragma once
#include "editviews/base/objetovivo.h"
#include "graphics/chart/vcchart.h"
#include <functional>
#include <map>

class VCFormula;

// Results of the formulas of an axis.
struct VCMapChartEje
{
    QString szTitulo;
    QVariant minimo;                                      // invalid: depends on the values
    QVariant maximo;
    int nDecimales = -1;                                  // -1: not set
    QString szPrefijo;
    QString szSufijo;
};

// The chart of a map object, for its edit view, the client and reports.
class VCMapChart : public VCChart
{
public:
    // Evaluates a formula. A preview returns the formula's text instead.
    using Evaluador = std::function<QVariant(VCFormula const &)>;

    explicit VCMapChart(VCMapObjeto const *pMapChart, QGraphicsItem *pParent = nullptr);

    // Creates a generator without data, with the settings of the series. The caller owns it. Callable from any thread.
    static VCGeneradorSeriesChart *CreaGenerador(VCMapObjeto const *pSerie, Evaluador const &evalua);
    // Applies theme, properties and formulas, and shows the series. bLimites: also applies the limits of the axes.
    void Representa(Generadores const &generadores, Evaluador const &evalua, bool bLimites);

    void AplicaPropsSinFormula();
    static void AplicaPropsSinFormula(VCGeneradorSeriesChart *pGenerador, VCMapObjeto const *pSerie);
    void AplicaPropsSinFormula(QtCharts::QAbstractAxis *pEje, VCMapObjeto const *pMapEje);
    void AplicaTema(QWidget *pWidget);                    // also gives pWidget, unless null, the theme's window colours
    void DeleteEjes() { m_ejes.clear(); }

protected:
    void AddEjes() override;

private:
    static constexpr int EjeValores = -1;
    static int ClaseDeEje(VCMapObjeto const *pMapEje);    // EjeValores or the kind of category
    void EvaluaEje(VCMapObjeto const *pMapEje, Evaluador const &evalua, bool bLimites);
    void AplicaFormulas(QtCharts::QAbstractAxis *pEje, VCMapChartEje const &formulas);

    VCObjetoVivo m_pMapChart;
    std::map<int, VCMapChartEje> m_ejes;                  // key: ClaseDeEje()
};
