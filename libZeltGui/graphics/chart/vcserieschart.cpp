/*
 * Collects the values of a chart and keeps the sums up to date. A generator finds or creates the
 * series by name, the series finds or creates the item by text category, and SetValor() then
 * updates the item together with the total and limits of its series. Sorting only reorders the
 * item pointers in the list, so the hash by category stays valid.
 */
#include "vcserieschart.h"
#include <QDateTime>
#include <QtCharts/QAbstractSeries>
#include <algorithm>

void VCItemSeriesChart::SetValor(double dValor)
{
    // Only the difference goes into the total: an item that changes from 5 to 8 adds 3. The limits
    // only widen, so a value that was replaced still counts for them.
    m_pSeries->m_dTotal += dValor - m_dValor;
    m_pSeries->m_dMinimo = qMin(m_pSeries->m_dMinimo, dValor);
    m_pSeries->m_dMaximo = qMax(m_pSeries->m_dMaximo, dValor);
    m_dValor = dValor;
}

VCItemSeriesChart *VCSeriesChart::AddDato(QVariant const &vCategoria, QString const &szTexto, double dValor, QColor const &color, void *pDatos)
{
    // The first value sets both limits. Otherwise the initial 0 would remain the minimum of a
    // series with 5 and 8.
    if (std::exchange(m_bSinDatos, false))
        m_dMinimo = m_dMaximo = dValor;
    VCItemSeriesChart *pSuelto = nullptr;
    // For texts this refers to the slot in the hash, so that the assignment below also registers
    // the new item. Numbers and times refer to the local null pointer and therefore get a new item
    // each time.
    VCItemSeriesChart *&pItem = vCategoria.type() == QVariant::String ? m_mapItemsPorCategoria[vCategoria.toString()] : pSuelto;
    if (!pItem) {
        pItem = new VCItemSeriesChart(this);
        pItem->m_vCategoria = vCategoria;
        m_aItems.append(pItem);
    }
    // Repeated categories add up: 5 and then 3 calls SetValor(8).
    pItem->SetValor(pItem->m_dValor + dValor);
    pItem->m_szTexto = szTexto;
    pItem->m_color = color;
    if (pDatos)
        pItem->m_pDatos = pDatos;
    return pItem;
}

static bool caseItemLessThan_ByCategoria(VCItemSeriesChart const *pUno, VCItemSeriesChart const *pOtro)
{
    QVariant const &uno = pUno->m_vCategoria, &otro = pOtro->m_vCategoria;
    switch (uno.type()) {
    case QVariant::String: {
        // Texts that differ only in case are compared again with case, so that their order doesn't
        // depend on the order of insertion.
        const int nOrden = uno.toString().compare(otro.toString(), Qt::CaseInsensitive);
        return nOrden ? nOrden < 0 : uno.toString() < otro.toString();
    }
    case QVariant::DateTime: return uno.toDateTime() < otro.toDateTime();
    default: return uno.toDouble() < otro.toDouble();
    }
}

static bool caseItemLessThan_ByValor(VCItemSeriesChart const *pUno, VCItemSeriesChart const *pOtro) { return pUno->m_dValor < pOtro->m_dValor; }

template <typename Menor> static void OrdenaItems(QList<VCItemSeriesChart *> &items, bool bAscendente, Menor menor)
{
    // Descending order swaps the arguments instead of negating the result: equal items must not
    // count as less in either direction, and they keep their order of insertion.
    std::stable_sort(items.begin(), items.end(), [=](auto *pUno, auto *pOtro) { return bAscendente ? menor(pUno, pOtro) : menor(pOtro, pUno); });
}

void VCSeriesChart::OrdenarPorCategoria(bool bAscendente) { OrdenaItems(m_aItems, bAscendente, caseItemLessThan_ByCategoria); }
void VCSeriesChart::OrdenarPorValor(bool bAscendente) { OrdenaItems(m_aItems, bAscendente, caseItemLessThan_ByValor); }

VCItemSeriesChart *VCGeneradorSeriesChart::AddDato(QVariant const &vCategoria, QString const &szTexto, double dValor, QString const &szNombre,
                                                   QString const &szTitulo, QColor const &color, void *pDatos)
{
    // A reference to the slot in the hash: assigning the new series also registers it under its
    // name.
    VCSeriesChart *&pSeries = m_porNombre[szNombre];
    if (!pSeries) {
        pSeries = new VCSeriesChart;
        pSeries->m_szNombre = szNombre;
        pSeries->m_szTitulo = szTitulo;
        m_aSeries.append(pSeries);
    }
    return pSeries->AddDato(vCategoria, szTexto, dValor, color, pDatos);
}

void VCGeneradorSeriesChart::AplicaOrdenacion()
{
    if (m_nOrdenarPor == ePorCategoria)
        OrdenarPorCategoria(m_bAscendente);
    else if (m_nOrdenarPor == ePorValor)
        OrdenarPorValor(m_bAscendente);
}

void VCGeneradorSeriesChart::OrdenarPorCategoria(bool bAscendente)
{
    for (VCSeriesChart *pSeries : qAsConst(m_aSeries))
        pSeries->OrdenarPorCategoria(bAscendente);
}

void VCGeneradorSeriesChart::OrdenarPorValor(bool bAscendente)
{
    for (VCSeriesChart *pSeries : qAsConst(m_aSeries))
        pSeries->OrdenarPorValor(bAscendente);
}

bool VCGeneradorSeriesChart::EsDePuntos() const
{
    using S = QtCharts::QAbstractSeries;
    return m_nTipoSerie == S::SeriesTypeLine || m_nTipoSerie == S::SeriesTypeArea || m_nTipoSerie == S::SeriesTypeScatter || m_nTipoSerie == S::SeriesTypeSpline;
}
