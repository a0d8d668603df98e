/*
 * Turns the chart's click signals into selection signals. A mouse release clears both pointers,
 * the base class handles the event and so lets the chart's signals set them, and then both are
 * emitted. An item click also selects the item's series.
 */
#include "vcchartview.h"
#include "vcchart.h"

VCChartView::VCChartView(VCChart *pChart, QWidget *pParent)
    : QChartView(pChart, pParent)
{
    setRenderHint(QPainter::Antialiasing);
    connect(pChart, &VCChart::seriesClicked, this, [this](VCSeriesChart *pSeries) { m_pSeriesPulsada = pSeries; });
    connect(pChart, &VCChart::itemClicked, this, [this](VCItemSeriesChart *pItem) {
        m_pItemPulsado = pItem;
        m_pSeriesPulsada = pItem ? pItem->m_pSeries : nullptr;
    });
}

void VCChartView::mouseReleaseEvent(QMouseEvent *pEvento)
{
    m_pItemPulsado = nullptr;
    m_pSeriesPulsada = nullptr;
    QChartView::mouseReleaseEvent(pEvento);
    emit seriesSelectionChanged(m_pSeriesPulsada);
    emit itemSelectionChanged(m_pItemPulsado);
}
