// Clicks on the chart, and the legend, which hides and shows series.
#include "vcchart.h"
#include <QCursor>
#include <QtCharts/QAreaSeries>
#include <QtCharts/QBarLegendMarker>
#include <QtCharts/QBarSet>
#include <QtCharts/QLineSeries>
#include <QtCharts/QPieLegendMarker>
#include <QtCharts/QValueAxis>

using namespace QtCharts;

// Bars are linked set by set, not under their series, so a bar series is answered with the data of
// its first set. Without sets, value(0) gives null, and so does the lookup.
VCSeriesChart *VCChart::GetSeries(QAbstractSeries const *pSeries) const
{
    auto const *pBarras = qobject_cast<QAbstractBarSeries const *>(pSeries);
    return pBarras ? GetSeries(pBarras->barSets().value(0)) : m_enlaces.value(pSeries).pSeries;
}

VCSeriesChart *VCChart::GetSeries(QBarSet const *pBarras) const { return m_enlaces.value(pBarras).pSeries; }
// Null both for an index out of range, such as -1, and for a category in which the set has no
// value.
VCItemSeriesChart *VCChart::GetItemSeries(int nIndex, QBarSet const *pBarras) const { return m_enlaces.value(pBarras).items.value(nIndex); }
VCItemSeriesChart *VCChart::GetItemSeries(QPieSlice const *pPorcion) const { return m_enlaces.value(pPorcion).items.value(0); }

// The item is found by the position of the point. For an area the points are those of its upper
// line, but the link is stored under the area itself. A point that is not in the series gives
// index -1 and so null; of equal points the first one counts.
VCItemSeriesChart *VCChart::GetItemSeries(QPointF const &punto, QAbstractSeries const *pSeries) const
{
    auto const *pArea = qobject_cast<QAreaSeries const *>(pSeries);
    auto const *pPuntos = pArea ? pArea->upperSeries() : qobject_cast<QXYSeries const *>(pSeries);
    return pPuntos ? m_enlaces.value(pSeries).items.value(pPuntos->pointsVector().indexOf(punto)) : nullptr;
}

void VCChart::Pulsado(VCItemSeriesChart *pItem, VCSeriesChart *pSeries, bool bDoble)
{
    if (pItem)
        emit (this->*(bDoble ? &VCChart::itemDoubleClicked : &VCChart::itemClicked))(pItem);
    else
        emit (this->*(bDoble ? &VCChart::seriesDoubleClicked : &VCChart::seriesClicked))(pSeries);
}

void VCChart::Senalado(bool bDentro)
{
    if (m_bCursorMano)
        setCursor(bDentro ? Qt::PointingHandCursor : Qt::ArrowCursor);
}

// --- The legend. Its entries are series; if there is only one, its sets of bars or its slices --------------------------

static QColor ConAlfa(QColor color, double dAlfa)
{
    color.setAlphaF(dAlfa);
    return color;
}

void VCChart::onLegendMarkerClicked(QLegendMarker *pMarker)
{
    // The marker itself remembers whether its data is on: EncenderMarker leaves the label opaque
    // (alpha 255) or half transparent, so an alpha below 255 means that this click turns the data
    // on again. The signals below are emitted in either mode.
    if (m_bLeyendaInteractiva) {
        EncenderMarker(pMarker, pMarker->labelBrush().color().alpha() < 255, true);
        update();
    }
    const bool bUnica = series().size() < 2;
    if (auto *pDeBarras = qobject_cast<QBarLegendMarker *>(pMarker); pDeBarras && bUnica)
        emit seriesClicked(GetSeries(pDeBarras->barset()));
    else if (auto *pDePorcion = qobject_cast<QPieLegendMarker *>(pMarker); pDePorcion && bUnica)
        emit itemClicked(GetItemSeries(pDePorcion->slice()));
    else if (pMarker->type() != QLegendMarker::LegendMarkerTypeBoxPlot)
        emit seriesClicked(GetSeries(pMarker->series()));
}

void VCChart::EncenderMarker(QLegendMarker *pMarker, bool bEncendido, bool bAplicar)
{
    const double dAlfa = bEncendido ? 1 : 0.5;
    QPen pen = pMarker->pen();
    pen.setColor(ConAlfa(pen.color(), dAlfa));
    pMarker->setPen(pen);
    pMarker->setBrush(ConAlfa(pMarker->brush().color(), dAlfa));
    pMarker->setLabelBrush(ConAlfa(pMarker->labelBrush().color(), dAlfa));
    // SetSeriesVisible calls back with bAplicar false just to repaint the marker. Going on from
    // here would make the two methods call each other without end.
    if (!bAplicar)
        return;

    using S = QAbstractSeries;
    const bool bUnica = series().size() < 2;
    if (auto *pDeBarras = qobject_cast<QBarLegendMarker *>(pMarker); pDeBarras && bUnica)
        EnciendeBarras(pDeBarras->series(), pDeBarras->barset(), bEncendido);
    else if (auto *pDePorcion = qobject_cast<QPieLegendMarker *>(pMarker); pDePorcion && bUnica)
        EnciendePorcion(pDePorcion->slice(), bEncendido);
    else
        SetSeriesVisible(pMarker->series(), bEncendido);
    const S::SeriesType eTipo = pMarker->series()->type();
    // Stacked bars are left out because AjustaEjeValor looks at each set on its own: sets with
    // maxima 30 and 40 would give an axis up to 40, though the stack may reach 70. EnciendeBarras
    // sets their range instead.
    const bool bSinApilar = eTipo == S::SeriesTypeBar || eTipo == S::SeriesTypeHorizontalBar;
    if (m_bAjustarEjeValor && eTipo != S::SeriesTypePie && (bSinApilar || pMarker->type() != QLegendMarker::LegendMarkerTypeBar))
        AjustaEjeValor();
}

// Shows or hides a set of bars. Bars that stand side by side are hidden by making them transparent. Stacked bars get the
// value 0, so that the bars above them move down.
void VCChart::EnciendeBarras(QAbstractBarSeries *pSeries, QBarSet *pBarras, bool bEncendido)
{
    using S = QAbstractSeries;
    const S::SeriesType eTipo = pSeries->type();
    if (eTipo == S::SeriesTypeBar || eTipo == S::SeriesTypeHorizontalBar) {
        // The flag serves as alpha, 0 or 1. AjustaEjeValor reads this alpha to leave hidden sets
        // out of the range.
        pBarras->setColor(ConAlfa(pBarras->color(), bEncendido));
        pBarras->setLabelColor(ConAlfa(pBarras->labelColor(), bEncendido));
        pBarras->setBorderColor(ConAlfa(pBarras->borderColor(), bEncendido));
        return;
    }
    // Writing 0 loses the value in the set, so it is restored from the item. Categories without an
    // item stay as they are.
    for (int n = 0; n < pBarras->count(); n++) {
        if (VCItemSeriesChart const *pItem = GetItemSeries(n, pBarras))
            pBarras->replace(n, bEncendido ? pItem->m_dValor : 0);
    }
    const bool bTumbadas = eTipo == S::SeriesTypeHorizontalStackedBar;
    auto *pEje = qobject_cast<QValueAxis *>(axes(bTumbadas ? Qt::Horizontal : Qt::Vertical).value(0));
    if (!pEje || !m_bAjustarEjeValor || (!bTumbadas && eTipo != S::SeriesTypeStackedBar))
        return;
    // Values below 0 pile up apart from the others: 5, -2 and 3 in one category give 8 in arriba
    // and -2 in abajo, hence an axis from -2 to 8. If one map is empty, its end of the axis is 0.
    QMap<int, double> arriba, abajo;                      // height of each stack
    for (QBarSet const *pJuego : pSeries->barSets()) {
        for (int n = 0; n < pJuego->count(); n++)
            (pJuego->at(n) < 0 ? abajo : arriba)[n] += pJuego->at(n);
    }
    const double dMinimo = abajo.isEmpty() ? 0 : *std::min_element(abajo.cbegin(), abajo.cend());
    const double dMaximo = arriba.isEmpty() ? 0 : *std::max_element(arriba.cbegin(), arriba.cend());
    // With all sets hidden both limits are 0, and the axis keeps its last range.
    if (dMinimo < dMaximo)
        pEje->setRange(dMinimo, dMaximo);
}

void VCChart::EnciendePorcion(QPieSlice *pPorcion, bool bEncendido)
{
    pPorcion->setBrush(QBrush(ConAlfa(pPorcion->color(), bEncendido), bEncendido ? Qt::SolidPattern : Qt::NoBrush));
    pPorcion->setLabelColor(ConAlfa(pPorcion->labelColor(), bEncendido));
    // With the value 0 the slice takes no share of the pie and the others grow to fill it. The
    // item keeps the value for turning it on again.
    if (VCItemSeriesChart const *pItem = GetItemSeries(pPorcion))
        pPorcion->setValue(bEncendido ? pItem->m_dValor : 0);
}

void VCChart::SetSeriesVisible(QAbstractSeries *pSeries, bool bVisible)
{
    pSeries->setVisible(bVisible);
    for (QLegendMarker *pMarker : legend()->markers(pSeries)) {
        // Qt hides the markers of a hidden series. They must be shown again after setVisible(), or
        // there would be nothing left to click to bring the series back.
        pMarker->setVisible(true);
        EncenderMarker(pMarker, bVisible, false);
    }
}

// With bars the axis includes 0: otherwise the shortest bar would be invisible.
void VCChart::AjustaEjeValor()
{
    QList<VCSeriesChart const *> visibles;
    bool bBarras = false;
    Qt::Orientation orientacion = Qt::Vertical;
    for (QAbstractSeries const *pSeries : series()) {
        if (!pSeries->isVisible() || pSeries->type() == QAbstractSeries::SeriesTypePie)
            continue;
        auto const *pBarras = qobject_cast<QAbstractBarSeries const *>(pSeries);
        if (!pBarras) {
            visibles.append(GetSeries(pSeries));
            continue;
        }
        bBarras = true;
        // Among bar series, the types from this one on are the horizontal ones, whose values run
        // along the horizontal axis. The comparison holds only for bars, as box plots also have a
        // higher type.
        if (pSeries->type() >= QAbstractSeries::SeriesTypeHorizontalBar)
            orientacion = Qt::Horizontal;
        for (QBarSet *pJuego : pBarras->barSets())
            visibles.append(pJuego->color().alpha() ? GetSeries(pJuego) : nullptr);
    }
    // Drops the transparent sets and whatever has no linked data, as the code below dereferences
    // each entry.
    visibles.removeAll(nullptr);
    auto *pEje = qobject_cast<QValueAxis *>(axes(orientacion).value(0));
    if (!pEje || visibles.isEmpty())
        return;
    // Data from 20 to 50 gives the limits 20 and 50 for lines, but 0 and 50 as soon as a bar
    // series is visible.
    double dMinimo = bBarras ? 0 : visibles.first()->m_dMinimo, dMaximo = bBarras ? 0 : visibles.first()->m_dMaximo;
    for (VCSeriesChart const *pSeries : qAsConst(visibles)) {
        dMinimo = qMin(dMinimo, pSeries->m_dMinimo);
        dMaximo = qMax(dMaximo, pSeries->m_dMaximo);
    }
    if (dMinimo < dMaximo) {
        pEje->setRange(dMinimo, dMaximo);
        // Rounds the limits outwards from the current range, so it has to follow setRange().
        pEje->applyNiceNumbers();
    }
}
