/*
 * Reads the records of a list one by one and adds them to the series of a chart. For each record,
 * Anota() evaluates the formulas of each series and PonEtiquetas() sets colour and texts. Totals
 * are complete only after the last record, so a second pass through RehazEtiquetas() follows for
 * series whose texts or colour use them. Formulas work on the record last read and on system
 * variables, which therefore have to be set just before a formula is calculated.
 */
#include "vccalculochart.h"
#include "catalogue/graphics/serie.h"
#include "editviews/chart/vcmapchart.h"
#include "fechas.h"
#include "formula/vccalculador.h"
#include "formula/vcformula.h"
#include "model/values/vcdato.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorlistaclient.h"
#include "protocol/llamadaremota.h"
#include "records/vctabladir.h"
#include <QScopedValueRollback>
#include <QThread>

// The cast relies on DuplicarProcesador() returning the same kind of processor as the one it is
// called on.
VCCalculoChart::VCCalculoChart(VCProcesadorListaClient &lista)
    : m_pLista(static_cast<VCProcesadorListaClient *>(lista.DuplicarProcesador()))
{
    m_pLista->InitObjetoMain(lista.m_pMOMain);
    m_pLista->SetDatosVariablesFrom(&lista);
}

VCCalculoChart::~VCCalculoChart() { qDeleteAll(m_generadores); }

QString VCCalculoChart::Texto(VCFormula const &formula) { return m_pLista->CalcularFormula(formula).GetTexto(); }

QVariant VCCalculoChart::Evalua(VCFormula const &formula)
{
    QVariant valor;
    m_pLista->CalcularFormula(formula).GetVariant(valor);
    return valor;
}

// Cuts off the decimals.
void VCCalculoChart::PonVariable(int nVariable, double dValor)
{
    // The factor makes up for binary rounding before the decimals go: 0.29 * 100 gives
    // 28.999999999999996, which would become 28 but now becomes 29. The bounds keep the value
    // within the range of qint64, as converting a larger double is undefined.
    m_pLista->m_pCalculador->SetVariableSistema(nVariable, VCDato(VCDecimal(qint64(qBound(-9e18, dValor * (1 + 1e-14), 9e18)))));
}

static bool UsaTotalDeSerie(VCMapObjeto const *pSerie)
{
    // Checks the three formulas that PonEtiquetas() calculates. Other formulas of the series
    // aren't calculated again in the second pass.
    const auto usa = [](VCFormula const &formula) { return formula.GetFormula().contains(QLatin1String("sysSerieTotal")); };
    return usa(GetTextoCategoriaSerie(pSerie)) || usa(GetColorSerie(pSerie)) || usa(GetTextoAgrupamientoSerie(pSerie));
}

bool VCCalculoChart::CalculaSeries(std::function<void(int)> const &avance)
{
    // Restored on every way out, including the early returns.
    const QScopedValueRollback<bool> silencio(VCLlamadaRemota::EnSilencio(), true);
    VCMapObjeto::Sublista const *pSeries = m_pLista->m_pMOMain->GetSublista(EMITipoMapObjeto::Serie);
    const unsigned int nCuenta = pSeries ? m_pLista->GetTabladir().GetCuenta() : 0;
    // Makes a list of null pointers, one for each series, so that index n means the same in both
    // lists. Anota() fills an entry with the first record that counts.
    m_generadores = QVector<VCGeneradorSeriesChart *>(pSeries ? pSeries->size() : 0).toList();
    for (unsigned int i = 0, nLeidasHasta = 0; i < nCuenta; i++) {
        if (QThread::currentThread()->isInterruptionRequested())
            return false;
        // The result is the position at which the next call is due. If it returns 40 for position
        // 0, records 0 to 39 are read without another call.
        if (i >= nLeidasHasta)
            nLeidasHasta = m_pLista->OptimizaLecturas(i);
        const unsigned int nDir = m_pLista->GetTabladir().GetDir(i);
        if (nDir && m_pLista->LeerFicha(nDir)) {
            for (int n = 0; n < pSeries->size(); n++)
                Anota(nDir, pSeries->at(n), m_generadores[n]);
        } else if (nDir && !m_pLista->EstaLeida(i)) {     // otherwise another user has deleted it
            return false;
        }
        // Whole-number division reports a percentage only when it rises. With 250 records, the
        // third gives 300 / 250 = 1 after 200 / 250 = 0, so avance(1) is called; with 3 records
        // the calls are 33, 66 and 100.
        if (const auto nCiento = (i + 1) * 100ull / nCuenta; nCiento > i * 100ull / nCuenta)
            avance(int(nCiento));
    }

    double dTotal = 0;
    for (int n = 0; n < m_generadores.size(); n++) {
        if (!m_generadores.at(n))
            continue;
        // During reading the labels saw only the total so far. This must wait until the last
        // record has been added.
        if (UsaTotalDeSerie(pSeries->at(n)) && !RehazEtiquetas(pSeries->at(n), m_generadores.at(n)))
            return false;
        m_generadores.at(n)->AplicaOrdenacion();
        for (VCSeriesChart const *pDibujada : qAsConst(m_generadores.at(n)->m_aSeries))
            dTotal += pDibujada->m_dTotal;
    }
    // Replaces the total of a single series with that of the whole chart, for later calls of
    // Evalua().
    PonVariable(VCCalculador::eSerieTotal, dTotal);
    return true;
}

// Adds the record that was just read to a series.
void VCCalculoChart::Anota(unsigned int nDir, VCMapObjeto const *pSerie, VCGeneradorSeriesChart *&pGenerador)
{
    using G = VCGeneradorSeriesChart;
    const auto numero = [this](VCFormula const &formula) { return m_pLista->CalcularFormula(formula).GetValor(); };
    // An empty filter accepts the record, and a result of zero rejects it. This comes before the
    // generator is created, so a series without accepted records keeps its null entry.
    if (!GetFormulaFiltroSerie(pSerie).IsEmpty() && numero(GetFormulaFiltroSerie(pSerie)).IsZero())
        return;
    if (!pGenerador)
        pGenerador = VCMapChart::CreaGenerador(pSerie, [this](VCFormula const &formula) { return Texto(formula); });

    const VCDato dato = m_pLista->CalcularFormula(GetCategoriaSerie(pSerie));
    const int nCategoria = pGenerador->EsDePuntos() ? pGenerador->m_nTipoCategoria : G::eTexto;
    const QVariant categoria = nCategoria == G::eNumero ? QVariant(dato.GetValor().toDouble())
        : nCategoria == G::eTiempo                      ? QVariant(MomentoONada(dato.GetTiempo()))
                                                        : QVariant(dato.GetTexto());
    const double dValor = numero(GetValorSerie(pSerie)).toDouble();
    // Without a grouping formula, the records go into one series with the name of the map object.
    const QString szGrupo = GetAgrupamientoSerie(pSerie).IsEmpty() ? pSerie->GetNombre() : Texto(GetAgrupamientoSerie(pSerie));
    VCItemSeriesChart *pItem = pGenerador->AddDato(categoria, categoria.toString(), qIsFinite(dValor) ? dValor : 0, szGrupo, szGrupo, QColor(), nullptr);
    PonEtiquetas(pSerie, pItem);
    // Items keep a bare pointer to their record numbers. A deque doesn't move its elements when it
    // grows at the end; a vector would leave these pointers dangling.
    if (!pItem->m_pDatos)
        pItem->m_pDatos = &m_fichas.emplace_back();
    static_cast<Fichas *>(pItem->m_pDatos)->push_back(nDir);
}

void VCCalculoChart::PonEtiquetas(VCMapObjeto const *pSerie, VCItemSeriesChart *pItem)
{
    // The variables have to be set before the formulas below use them. The total is the sum so far
    // when called from Anota(), and the full one from RehazEtiquetas().
    PonVariable(VCCalculador::eSerieValue, pItem->m_dValor);
    PonVariable(VCCalculador::eSerieTotal, pItem->m_pSeries->m_dTotal);
    if (!GetColorSerie(pSerie).IsEmpty())
        pItem->m_color = QColor(Texto(GetColorSerie(pSerie)));
    if (!GetTextoCategoriaSerie(pSerie).IsEmpty())
        pItem->m_szTexto = Texto(GetTextoCategoriaSerie(pSerie));
    if (!GetTextoAgrupamientoSerie(pSerie).IsEmpty())
        pItem->m_pSeries->m_szTitulo = Texto(GetTextoAgrupamientoSerie(pSerie));
}

// Creates the texts and colours again, now with the totals. Uses the first record of each item.
bool VCCalculoChart::RehazEtiquetas(VCMapObjeto const *pSerie, VCGeneradorSeriesChart const *pGenerador)
{
    for (VCSeriesChart const *pDibujada : pGenerador->m_aSeries) {
        for (VCItemSeriesChart *pItem : pDibujada->m_aItems) {
            if (QThread::currentThread()->isInterruptionRequested())
                return false;
            // front() is valid because Anota() gives each item at least one record. If the record
            // can't be read now, the item keeps its earlier texts and colour.
            if (m_pLista->LeerFicha(GetFichas(pItem).front()))
                PonEtiquetas(pSerie, pItem);
        }
    }
    return true;
}
