#pragma once
#include "graphics/chart/vcserieschart.h"
#include <deque>
#include <functional>
#include <memory>

class VCFormula;
class VCMapObjeto;
class VCProcesadorListaClient;

// One calculation of a chart's series. It has a processor of its own, with a copy of the list and of the variables, so that it
// may run in another thread while handlers go on using theirs.
class VCCalculoChart
{
public:
    using Fichas = std::vector<unsigned int>;             // by number

    explicit VCCalculoChart(VCProcesadorListaClient &lista);
    ~VCCalculoChart();

    // False: a record could not be read, or the thread was asked to stop. avance hears of each whole percent.
    bool CalculaSeries(std::function<void(int)> const &avance);

    QList<VCGeneradorSeriesChart *> const &GetGeneradores() const { return m_generadores; }      // null: no record reached that series
    static Fichas const &GetFichas(VCItemSeriesChart const *pItem) { return *static_cast<Fichas const *>(pItem->m_pDatos); }
    QVariant Evalua(VCFormula const &formula);            // on the last record; afterwards sysSerieTotal is that of all series

private:
    void Anota(unsigned int nDir, VCMapObjeto const *pSerie, VCGeneradorSeriesChart *&pGenerador);
    void PonEtiquetas(VCMapObjeto const *pSerie, VCItemSeriesChart *pItem);
    bool RehazEtiquetas(VCMapObjeto const *pSerie, VCGeneradorSeriesChart const *pGenerador);
    QString Texto(VCFormula const &formula);
    void PonVariable(int nVariable, double dValor);

    std::unique_ptr<VCProcesadorListaClient> m_pLista;
    QList<VCGeneradorSeriesChart *> m_generadores;        // owned; by the object's series
    std::deque<Fichas> m_fichas;                          // of each item
};
