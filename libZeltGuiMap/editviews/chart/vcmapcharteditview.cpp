/*
 * Draws a chart from invented values and the texts of its formulas, so that it can be edited
 * without real data. Reset() makes one sample generator for each series of the object, in the same
 * order, and has VCMapChart draw them. onSeriesSelectionChanged() relies on that order to turn a
 * selected Qt series into the map object at the same index. After series are added, Reset() must
 * run again, as in onNuevaSerie(), to bring both lists into step.
 */
#include "vcmapcharteditview.h"
#include "catalogue/graphics/serie.h"
#include "editviews/base/barravista.h"
#include "editviews/base/vcundocommandmo.h"
#include "formula/vcformula.h"
#include "graphics/chart/vcchartview.h"
#include "vcmapchart.h"
#include <QDateTime>

// Returns the text of a formula, without the quotes if it is only a quoted text.
static QVariant TextoDeFormula(VCFormula const &formula)
{
    const QString szFormula = formula.GetFormula().trimmed();
    // The second quote must also be the last character: "Ventas" loses its quotes, whereas "a" +
    // "b" stays whole. The length check excludes a lone quote.
    const bool bTexto = szFormula.size() > 1 && szFormula.startsWith('"') && szFormula.indexOf('"', 1) == szFormula.size() - 1;
    return bTexto ? szFormula.mid(1, szFormula.size() - 2) : szFormula;
}

// Creates nine sample values; with grouping, nine for each of three groups. A higher nAltura gives higher values.
static VCGeneradorSeriesChart *GeneradorDeMuestra(VCMapObjeto const *pSerie, int nAltura)
{
    using G = VCGeneradorSeriesChart;
    using S = QtCharts::QAbstractSeries;
    G *pGenerador = VCMapChart::CreaGenerador(pSerie, TextoDeFormula);
    const auto numerado = [](VCFormula const &formula, int n, QString const &szSinFormula) {
        return formula.IsEmpty() ? szSinFormula : formula.GetFormula() + QString::number(n);
    };
    // The configured kind of category counts only for series of points; others get texts.
    const int nTipo = pGenerador->m_nTipoSerie, nCategoria = pGenerador->EsDePuntos() ? pGenerador->m_nTipoCategoria : G::eTexto;
    const bool bPartes = nTipo == S::SeriesTypePercentBar || nTipo == S::SeriesTypePie || nTipo == S::SeriesTypeHorizontalPercentBar;
    const QString szColor = TextoDeFormula(GetColorSerie(pSerie)).toString();
    const int nGrupos = GetAgrupamientoSerie(pSerie).IsEmpty() ? 1 : 3;
    for (int i = 1; i <= 9; i++) {
        const QVariant categoria = nCategoria == G::eNumero ? QVariant(double(i))
            : nCategoria == G::eTiempo                      ? QVariant(QDateTime::currentDateTime().addDays(i))
                                                            : QVariant(GetCategoriaSerie(pSerie).GetFormula() + QString::number(i));
        for (int nGrupo = 1; nGrupo <= nGrupos; nGrupo++) {
            const QString szNombre = numerado(GetAgrupamientoSerie(pSerie), nGrupo, pSerie->GetNombre());
            // With one group and nAltura 2, the first value is 2 * 1 + 1 - 6.3 = -3.3 and the
            // ninth 2 * 9 + 4 - 6.3 = 15.7, so the sample can include negative values. Types that
            // show shares leave out the 6.3 and so stay above zero.
            pGenerador->AddDato(categoria, numerado(GetTextoCategoriaSerie(pSerie), i, categoria.toString()),
                                nAltura * (nGrupos - nGrupo + i) + i % 5 - (bPartes ? 0 : 6.3), szNombre,
                                numerado(GetTextoAgrupamientoSerie(pSerie), nGrupo, szNombre), QColor(szColor), nullptr);
        }
    }
    pGenerador->AplicaOrdenacion();
    return pGenerador;
}

VCMapChartEditView::VCMapChartEditView(VCMapObjeto *pMapChart, QWidget *pParent, Qt::WindowFlags flags)
    : VCMapObjetoEditView(pMapChart, pParent, flags)
    , m_pChart(new VCMapChart(pMapChart))
{
    QToolBar *pBarra = CreaBarraDeVista(this, tr("Gráfico"), "TbarGrafico");
    m_pActionNuevaSerie = AddAccionDeVista(pBarra, GetIconoTipo(EMITipoMapObjeto::Serie), tr("Nueva serie"), {},
                                           [this] { onNuevaSerie(); });
    auto *pVista = new VCChartView(m_pChart, this);
    PonMenuDeBarra(pVista, pBarra);
    setCentralWidget(pVista);
    setFocusProxy(pVista);
    connect(pVista, &VCChartView::seriesSelectionChanged, this, &VCMapChartEditView::onSeriesSelectionChanged);
    Reset();
}

VCMapChartEditView::~VCMapChartEditView() { qDeleteAll(m_generadores); }

void VCMapChartEditView::Reset()
{
    if (!m_pMapObjeto)
        return;
    // The chart still shows series of the old generators, so these are deleted only after
    // Representa() has switched it to the new ones.
    const QList<VCGeneradorSeriesChart *> anteriores = std::exchange(m_generadores, {});
    VCMapObjeto::Sublista const *pSeries = m_pMapObjeto->GetSublista(EMITipoMapObjeto::Serie);
    // With three series the heights are 3, 2 and 1, so earlier series tend to lie above later
    // ones.
    for (int n = 0; pSeries && n < pSeries->size(); n++)
        m_generadores.append(GeneradorDeMuestra(pSeries->at(n), pSeries->size() - n));
    centralWidget()->setMinimumSize(0, 0);                // else it would keep the minimum size for earlier, wider margins
    m_pChart->m_bCursorMano = false;                      // Representa() sets it if a handler needs clicks
    m_pChart->unsetCursor();
    // If the object no longer has a theme, AplicaTema() does nothing, and the earlier theme would
    // otherwise remain.
    m_pChart->AplicaTemaPorDefecto();
    m_pChart->Representa(m_generadores, TextoDeFormula, false);
    qDeleteAll(anteriores);
}

void VCMapChartEditView::SetSoloLectura(bool bSoloLectura)
{
    VCMapObjetoEditView::SetSoloLectura(bSoloLectura);
    m_pActionNuevaSerie->setEnabled(!bSoloLectura);
}

void VCMapChartEditView::onNuevaSerie()
{
    if (!EsEditable())
        return;
    const VCUndoStacker paso(m_pUndoStack, new VCUndoCommandMO(m_pMapObjeto, m_pActionNuevaSerie));
    VCMapObjeto *pSerie = m_pMapObjeto->NewObjeto(EMITipoMapObjeto::Serie);
    NotificaUpdate(this, eHintInsertado, pSerie);
    // Comes before the signal, so that the new series already has its generator when listeners
    // react to the selection.
    Reset();
    emit onMapObjetoSelectChange(pSerie);
}

// Finds the series by its place in the list. An undo would leave a pointer to it dangling.
void VCMapChartEditView::onSeriesSelectionChanged(VCSeriesChart const *pSeries)
{
    VCMapObjeto *pElegido = m_pMapObjeto;
    VCMapObjeto::Sublista const *pMapSeries = pElegido ? pElegido->GetSublista(EMITipoMapObjeto::Serie) : nullptr;
    // Without a match the chart itself remains the choice. The shorter list sets the bound,
    // because the object's series may have changed since the last Reset().
    for (int n = 0; pMapSeries && n < qMin(m_generadores.size(), pMapSeries->size()); n++) {
        if (m_generadores.at(n)->m_aSeries.contains(const_cast<VCSeriesChart *>(pSeries)))
            pElegido = pMapSeries->at(n);
    }
    emit onMapObjetoSelectChange(pElegido);
}
