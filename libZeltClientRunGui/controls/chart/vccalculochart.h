#pragma once
#include "graphics/chart/vcserieschart.h"
#include <deque>
#include <functional>
#include <memory>

class VCFormula;
class VCMapObjeto;
class VCProcesadorListaClient;

// Calculates the series of a chart once. Has its own processor with copies of the list and the variables. So it can run
// in another thread while handlers use theirs.
class VCCalculoChart
{
public:
    using Fichas = std::vector<unsigned int>;             // record numbers

    explicit VCCalculoChart(VCProcesadorListaClient &lista);
    ~VCCalculoChart();

    // False: a record couldn't be read, or the thread was asked to stop. avance is called for each full percent.
    bool CalculaSeries(std::function<void(int)> const &avance);

    QList<VCGeneradorSeriesChart *> const &GetGeneradores() const { return m_generadores; }      // null entry: series without records
    static Fichas const &GetFichas(VCItemSeriesChart const *pItem) { return *static_cast<Fichas const *>(pItem->m_pDatos); }
    QVariant Evalua(VCFormula const &formula);            // uses the last record, and in sysSerieTotal the total of all series

private:
    void Anota(unsigned int nDir, VCMapObjeto const *pSerie, VCGeneradorSeriesChart *&pGenerador);
    void PonEtiquetas(VCMapObjeto const *pSerie, VCItemSeriesChart *pItem);
    bool RehazEtiquetas(VCMapObjeto const *pSerie, VCGeneradorSeriesChart const *pGenerador);
    QString Texto(VCFormula const &formula);
    void PonVariable(int nVariable, double dValor);

    std::unique_ptr<VCProcesadorListaClient> m_pLista;
    QList<VCGeneradorSeriesChart *> m_generadores;        // one for each series of the map object; owned
    std::deque<Fichas> m_fichas;                          // record numbers of each item
};
