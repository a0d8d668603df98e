/*
 * paintItem() splits the item's text into a data source, a process and a chart, CreaLista() makes
 * a list for this drawing alone, and Dibuja() renders it through a temporary graphics scene into
 * the report's painter. The lists come from the models of the object that runs the report, so a
 * data source without a model adds none. A failure noticed along the way goes back to that object,
 * which then cancels the report.
 */
#include "vcveradizoitemrenderingchart.h"
#include "boxes/registry/vcmapestibador.h"
#include "controls/chart/vcgeneradorcharts.h"
#include "designer/vcveradizodesignermap.h"
#include "editviews/chart/vcmapchart.h"
#include "processes/vcprocesadorlistaclient.h"
#include "report/application/vcveradizoevaluator.h"
#include "report/application/vcveradizoitemmodeldatasource.h"
#include "report/definition/veradizoscale.h"
#include "report/items/veradizographitem.h"
#include "services/memoria.h"
#include "session/vcmotivofallo.h"
#include "vcveradizoimpresorinformes.h"
#include "vcveradizomodel.h"
#include <QGraphicsLayout>
#include <QGraphicsScene>
#include <QPainter>
#include <QtCharts/QAreaSeries>
#include <QtCharts/QXYSeries>

VCVERadizoItemRenderingChart::VCVERadizoItemRenderingChart(VCVERadizoImpresorInformes *pImpresor) : m_pImpresor(pImpresor)
{
    setId(QLatin1String(VCVERadizoDesignerMap::ClaseChart));
}

// Without a process, the list of the current source is taken unless its table differs from that of
// the named source. For example, while the report is at a source of order lines, an item that
// names a source of customers gets the customers, but of two sources over the same table the
// current one is used. The result is a copy, because Dibuja() takes ownership and the model must
// keep its own list.
VCProcesadorListaClient *VCVERadizoItemRenderingChart::CreaLista(QString const &szFuente, QString const &szProceso,
                                                                 QString const &szValor) const
{
    const auto listaDe = [this](QString const &szId) {
        VCVERadizoModel const *pModelo = m_pImpresor->GetModelo(szId);
        return pModelo ? pModelo->GetProcesador() : nullptr;
    };
    VCProcesadorListaClient *pNombrada = listaDe(szFuente);
    if (szProceso.isEmpty()) {
        VERadizoDataSource const *pActual = VERadizoGetCurrentDataSource(m_pImpresor->GetEvaluador()->director());
        VCProcesadorListaClient *pLista = pActual ? listaDe(pActual->id()) : nullptr;
        if (pNombrada && (!pLista || pLista->GetMapTabla() != pNombrada->GetMapTabla()))
            pLista = pNombrada;                         // the chart is for the table of this source
        return pLista ? static_cast<VCProcesadorListaClient *>(pLista->DuplicarProcesador()) : nullptr;
    }
    // The list of the named source tells which table the record number in szValor belongs to.
    // Without its model the process isn't run, and the item stays blank.
    VCIdentificadorRef proceso;
    proceso.SetID(szProceso);
    return pNombrada ? m_pImpresor->RunProceso(proceso, szValor, pNombrada) : nullptr;
}

// Sets a small font for the labels of points. Their size depends on the resolution of the
// output, and is then scaled again with the chart.
template <class Serie> static void ReduceEtiquetasDePuntos(QtCharts::QAbstractSeries *pSerie, int nPixeles)
{
    if (auto *pDePuntos = qobject_cast<Serie *>(pSerie)) {
        QFont fuente = pDePuntos->pointLabelsFont();
        fuente.setPixelSize(nPixeles);
        pDePuntos->setPointLabelsFont(fuente);
    }
}

void VCVERadizoItemRenderingChart::paintItem(QPainter *pPainter, VERadizoOutput *, QRectF const &rect, QString const &szValor)
{
    QString szFuente, szProceso, szChart;
    VCVERadizoDesignerMap::DescomponeDataSourceColumnChart(item()->text(), szFuente, szProceso, szChart);
    VCIdentificadorRef chart;
    chart.SetID(szChart);
    VCMapObjeto const *pObjeto = GetEstibador()->GetObjeto(EMITipoMapObjeto::Chart, chart);
    if (!pObjeto)
        return;
    // A graphics scene and its chart need the main thread. An item whose chart wasn't found has
    // already returned, so it doesn't count as skipped.
    if (!isGuiThread()) {
        m_bOmitido = true;
        return;
    }
    // Created before the list, so that the check at the end covers the process as well as the
    // drawing.
    const VCMotivoFallo motivo;
    if (VCProcesadorListaClient *pLista = CreaLista(szFuente, szProceso, szValor))
        Dibuja(pPainter, rect, pObjeto, pLista);
    if (motivo.GetError())
        m_pImpresor->FalloDeLectura(motivo.GetError());
}

void VCVERadizoItemRenderingChart::Dibuja(QPainter *pPainter, QRectF const &rect, VCMapObjeto const *pObjeto, VCProcesadorListaClient *pLista)
{
    // The order of these objects matters: the scene owns the chart after addItem() and deletes it
    // on every return, and the generator, which was given the chart, is destroyed before the
    // scene.
    QGraphicsScene escena;
    auto *pChart = new VCMapChart(pObjeto);
    escena.addItem(pChart);
    pLista->InitObjetoMain(pObjeto);
    VCGeneradorCharts generador(pChart, pLista, nullptr, false);
    if (!generador.Run())
        return;
    // The scene is painted once and at once, so an animated chart would be caught at the start of
    // its animation.
    pChart->setAnimationOptions(QtCharts::QChart::NoAnimation);
    constexpr int PixelesEtiqueta = 12;                   // 1.5 points at the 600 dpi of a printer
    // An area series isn't an XY series, so each of the two needs its own cast. Series of other
    // types, such as bars, don't match and keep their font.
    for (QtCharts::QAbstractSeries *pSerie : pChart->series()) {
        ReduceEtiquetasDePuntos<QtCharts::QXYSeries>(pSerie, PixelesEtiqueta);
        ReduceEtiquetasDePuntos<QtCharts::QAreaSeries>(pSerie, PixelesEtiqueta);
    }
    // The chart is laid out at a fixed scale, whatever the resolution of the output, and render()
    // then fits it into rect. A chart of 480 x 240 in a rect of 1000 x 1000 is drawn at 1000 x
    // 500.
    pChart->resize(VERadizoScale(96.0).mmToSize(item()->realMetricSize()));
    // No event loop runs between resize() and render(), so the new size has to be applied to the
    // layout here.
    pChart->layout()->activate();
    pPainter->setRenderHint(QPainter::Antialiasing);
    escena.render(pPainter, rect, pChart->geometry(), Qt::KeepAspectRatio);
}
