/*
 * Draws data series with Qt Charts and leads clicks on them back to the data items. Each drawing
 * removes the old axes and series, makes ambiguous category texts distinct, sorts shared
 * categories, and then turns each generator into Qt series according to its type. Axes are
 * collected in m_aEjes and shared; they join the chart only after the series. m_enlaces links Qt's
 * objects to the data, and its item lists must keep the same order as the points or bars in Qt, as
 * a click is resolved through them.
 */
#include "vcchart.h"
#include <QDateTime>
#include <QtCharts/QAreaSeries>
#include <QtCharts/QBarCategoryAxis>
#include <QtCharts/QBarSeries>
#include <QtCharts/QBarSet>
#include <QtCharts/QBoxPlotSeries>
#include <QtCharts/QDateTimeAxis>
#include <QtCharts/QHorizontalBarSeries>
#include <QtCharts/QHorizontalPercentBarSeries>
#include <QtCharts/QHorizontalStackedBarSeries>
#include <QtCharts/QLegendMarker>
#include <QtCharts/QPercentBarSeries>
#include <QtCharts/QPieSeries>
#include <QtCharts/QScatterSeries>
#include <QtCharts/QSplineSeries>
#include <QtCharts/QStackedBarSeries>
#include <QtCharts/QValueAxis>

using namespace QtCharts;
using Generador = VCGeneradorSeriesChart;

// Depends on the three horizontal bar types being neighbours in Qt's enumeration. Their categories
// run along the vertical axis; those of the other types run along the horizontal one.
static Qt::Orientation OrientacionCategorias(int nTipo)
{
    const bool bTumbado = nTipo >= QAbstractSeries::SeriesTypeHorizontalBar && nTipo <= QAbstractSeries::SeriesTypeHorizontalPercentBar;
    return bTumbado ? Qt::Vertical : Qt::Horizontal;
}
// The limit applies to each series by itself, and 0 means no limit. With a limit of 10, series of
// 30 and 5 items count as 10 + 5 = 15.
static int NumeroItems(Generador const *pGenerador)
{
    int nItems = 0;
    for (VCSeriesChart const *pSeries : pGenerador->m_aSeries)
        nItems += pGenerador->m_nMaximoCategorias ? qMin(pSeries->m_aItems.size(), pGenerador->m_nMaximoCategorias) : pSeries->m_aItems.size();
    return nItems;
}

// True: there are so many bars or slices that their white borders would cover them.
static bool SonMuchos(Generador const *pGenerador)
{
    return NumeroItems(pGenerador) > 100;
}

// The places of the categories on an axis, by text. The destructor adds the new categories to the axis.
class VCChart::Categorias
{
public:
    // Starts from the categories already on the axis, so a series reuses the places that earlier
    // ones made. New categories reach the axis only in the destructor, so two of these objects
    // must not work on one axis at the same time.
    Categorias(QAbstractAxis *pEje, int nMaximo) : m_pEje(qobject_cast<QBarCategoryAxis *>(pEje)), m_nMaximo(nMaximo)
    {
        // The size is evaluated before the insertion, so the first category gets place 0.
        for (QString const &szTexto : m_pEje ? m_pEje->categories() : QStringList())
            m_lugares.insert(szTexto, m_lugares.size());
    }
    ~Categorias()
    {
        if (m_pEje)
            m_pEje->append(m_nuevas);
    }
    // Returns the place of a category, which gets one if it is new. -1: the axis is full.
    int GetLugar(QString szTexto)
    {
        if (szTexto.isEmpty())                            // the axis would ignore it: later values would get wrong labels
            szTexto = QStringLiteral(" ");
        // With a limit of 3 and A, B and C known, D gets -1 while B still gets 1. Categories that
        // other series put on the axis count towards the limit too.
        if (!m_lugares.contains(szTexto) && (!m_nMaximo || m_lugares.size() < m_nMaximo)) {
            m_lugares.insert(szTexto, m_lugares.size());
            m_nuevas.append(szTexto);
        }
        return m_lugares.value(szTexto, -1);
    }

private:
    QBarCategoryAxis *m_pEje;
    const int m_nMaximo;
    QHash<QString, int> m_lugares;
    // In order of their places, because a category's place must equal its index on the axis.
    QStringList m_nuevas;
};

VCChart::VCChart(QGraphicsItem *pParent)
    : QChart(pParent)
{
    qRegisterMetaType<VCItemSeriesChart *>();
    qRegisterMetaType<VCSeriesChart *>();
    // Whether labels fit depends on the size, so each change of geometry decides again.
    connect(this, &QGraphicsWidget::geometryChanged, this, &VCChart::PonEtiquetas);
}

VCChart::~VCChart() = default;

// An axis identifies its categories by their texts. If a series has several categories with the same text, such as clients
// of the same name, this appends zero-width spaces to tell them apart. Otherwise one would be drawn over the other.
static void DistingueCategorias(VCChart::Generadores const &generadores)
{
    QHash<QString, QHash<QString, int>> porTexto;         // for each text, its categories and their order
    QSet<QString> repetidos;
    // Both passes below use this walk and so visit the same items, with a fresh set of seen texts
    // for each series. Point series by number or time are left out, since their places come from
    // the value and not from the text.
    const auto cadaItem = [&](auto &&hace) {
        for (Generador const *pGenerador : generadores) {
            if (pGenerador->EsDePuntos() && pGenerador->m_nTipoCategoria != Generador::eTexto)
                continue;
            for (VCSeriesChart const *pSeries : pGenerador->m_aSeries) {
                QSet<QString> vistos;
                for (VCItemSeriesChart *pItem : pSeries->m_aItems)
                    hace(pItem, vistos);
            }
        }
    };
    // Looks for repeats within one series only. The same text in two series is normal: there it
    // stands for one shared category.
    cadaItem([&](VCItemSeriesChart const *pItem, QSet<QString> &vistos) {
        if (vistos.contains(pItem->m_szTexto))
            repetidos.insert(pItem->m_szTexto);
        vistos.insert(pItem->m_szTexto);
    });
    if (repetidos.isEmpty())
        return;
    // The number of appended spaces is the order of the category among those with the same text.
    // If categories 7 and 9 are both called "Shop", the first keeps its text and the second gets
    // one space. Category 9 gets the same space in the other series, so it shares one place there.
    // The items themselves are changed.
    cadaItem([&](VCItemSeriesChart *pItem, QSet<QString> &) {
        if (!repetidos.contains(pItem->m_szTexto))
            return;
        QHash<QString, int> &categorias = porTexto[pItem->m_szTexto];
        const QString szCategoria = pItem->m_vCategoria.toString();
        if (!categorias.contains(szCategoria))
            categorias.insert(szCategoria, categorias.size());
        pItem->m_szTexto += QString(categorias.value(szCategoria), QChar(0x200B));
    });
}

void VCChart::RepresentaGeneradoresSeries(Generadores const &generadores)
{
    DestruyeEjes();
    DestruyeAllSeries();
    Generadores presentes = generadores;
    presentes.removeAll(nullptr);
    // Has to precede the sorting, which puts the texts on the axis: places are looked up by text
    // later, so a text must not change after that.
    DistingueCategorias(presentes);
    OrdenaGeneradoresSeries(presentes);
    for (Generador const *pGenerador : qAsConst(presentes)) {
        // A generator may create several Qt series, one or none. Those beyond the old count are
        // its own, and PonEtiquetas() needs this link for each series.
        const int nAntes = m_aQtSeries.size();
        RepresentaGeneradorSeries(pGenerador);
        for (QAbstractSeries *pSeries : m_aQtSeries.mid(nAntes))
            m_generadores.insert(pSeries, pGenerador);
    }
    PonEtiquetas();
    for (QAbstractSeries *pSeries : qAsConst(m_aQtSeries))
        addSeries(pSeries);
    AddEjes();
    // The legend makes its markers when series are added, so they are connected anew for each
    // drawing.
    for (QLegendMarker *pMarker : legend()->markers())
        connect(pMarker, &QLegendMarker::clicked, this, [this, pMarker] { onLegendMarkerClicked(pMarker); });
    update();
}

// Hides the labels if there are more items than pixels: they would be illegible.
void VCChart::PonEtiquetas()
{
    for (QAbstractSeries *pSeries : qAsConst(m_aQtSeries)) {
        Generador const *pGenerador = m_generadores.value(pSeries);
        // Measures along the category axis, which is the height for horizontal bars. With 300
        // items in a width of 250 pixels, the labels are hidden even if the generator wants them.
        // The items of all its series count together.
        const double dAncho = OrientacionCategorias(pGenerador->m_nTipoSerie) == Qt::Vertical ? size().height() : size().width();
        const bool bVisibles = pGenerador->m_bEtiquetasVisibles && NumeroItems(pGenerador) <= dAncho;
        // The classes have no common function for labels, so each kind is handled by itself. For
        // lines the point markers follow the labels. Box plots match no branch and stay as they
        // are.
        if (auto *pPuntos = qobject_cast<QXYSeries *>(pSeries)) {
            pPuntos->setPointLabelsVisible(bVisibles);
            pPuntos->setPointsVisible(bVisibles);
        } else if (auto *pArea = qobject_cast<QAreaSeries *>(pSeries)) {
            pArea->setPointLabelsVisible(bVisibles);
        } else if (auto *pBarras = qobject_cast<QAbstractBarSeries *>(pSeries)) {
            pBarras->setLabelsVisible(bVisibles);
        } else if (auto *pTarta = qobject_cast<QPieSeries *>(pSeries)) {
            pTarta->setLabelsVisible(bVisibles);
        }
    }
}

// setTheme() does nothing if the chart has this theme already. So the colours and fonts are copied from a new chart.
void VCChart::AplicaTemaPorDefecto()
{
    const QChart nuevo;
    setTheme(ChartThemeLight);
    setBackgroundBrush(nuevo.backgroundBrush());
    setTitleFont(nuevo.titleFont());
    setTitleBrush(nuevo.titleBrush());
    legend()->setFont(nuevo.legend()->font());
    legend()->setLabelColor(nuevo.legend()->labelColor());
}

// --- Series and axes ---------------------------------------------------------------------------------------------------

// deleteLater(): one of the series may be emitting a click signal at the moment.
void VCChart::DestruyeAllSeries()
{
    for (QAbstractSeries *pSeries : qAsConst(m_aQtSeries)) {
        removeSeries(pSeries);
        // removeSeries() gives up the ownership. With the chart as parent, the series is deleted
        // even if the chart goes before the event loop gets to it.
        pSeries->setParent(this);
        pSeries->deleteLater();
    }
    // These maps are keyed by pointers, and a new object could get the address of a deleted one,
    // so no entry may outlive its series.
    m_aQtSeries.clear();
    m_generadores.clear();
    m_mapEjePorSeries.clear();
    m_enlaces.clear();
}

void VCChart::DestruyeEjes()
{
    for (QAbstractAxis *pEje : axes()) {
        // removeAxis() passes the ownership to the caller, hence the delete. The ranges are keyed
        // by axis and are discarded with them.
        removeAxis(pEje);
        delete pEje;
    }
    m_aEjes.clear();
    m_rangos.clear();
}

template <typename Series> static QAbstractSeries *NuevaSerieQt() { return new Series; }

// The type is the index into the table, so the table must follow Qt's enumeration without gaps,
// from SeriesTypeLine to SeriesTypeBoxPlot. A null axis, as for pies and boxes, means that
// AddEjes() leaves the series with what Qt gives it.
QAbstractSeries *VCChart::CreaSeries(int nTipo, QAbstractAxis *pEje)
{
    static QAbstractSeries *(*const apNueva[])() = {      // by QAbstractSeries::SeriesType
        NuevaSerieQt<QLineSeries>, NuevaSerieQt<QAreaSeries>, NuevaSerieQt<QBarSeries>, NuevaSerieQt<QStackedBarSeries>,
        NuevaSerieQt<QPercentBarSeries>, NuevaSerieQt<QPieSeries>, NuevaSerieQt<QScatterSeries>, NuevaSerieQt<QSplineSeries>,
        NuevaSerieQt<QHorizontalBarSeries>, NuevaSerieQt<QHorizontalStackedBarSeries>, NuevaSerieQt<QHorizontalPercentBarSeries>,
        NuevaSerieQt<QBoxPlotSeries>};
    m_aQtSeries.append(apNueva[nTipo]());
    m_mapEjePorSeries.insert(m_aQtSeries.last(), pEje);
    return m_aQtSeries.last();
}

// Returns the one axis of this type and direction and creates it at the first request. Bars and
// lines with text categories thus share their places, while horizontal bars get a category axis of
// their own. Until AddEjes() runs, the axes belong to m_aEjes and not to the chart.
QAbstractAxis *VCChart::AseguraEje(QAbstractAxis::AxisType eTipo, Qt::Orientation orientacion)
{
    for (auto const &eje : qAsConst(m_aEjes)) {
        if (eje.first->type() == eTipo && eje.second == orientacion)
            return eje.first;
    }
    QAbstractAxis *pEje;
    switch (eTipo) {
    case QAbstractAxis::AxisTypeValue: pEje = new QValueAxis; break;
    case QAbstractAxis::AxisTypeDateTime: pEje = new QDateTimeAxis; break;
    default: pEje = new QBarCategoryAxis;
    }
    m_aEjes.append({pEje, orientacion});
    return pEje;
}

// Widens the range of an axis to include the x values of one more series. If the first spans 3 to
// 8 and the next 1 to 5, the axis shows 1 to 8. Category axes have no such range, and an empty
// series changes nothing.
void VCChart::AmpliaEje(QAbstractAxis *pEje, QVector<QPointF> const &puntos)
{
    if (puntos.isEmpty() || pEje->type() == QAbstractAxis::AxisTypeBarCategory)
        return;
    // At the first call for an axis, the first point serves as both minimum and maximum.
    auto [dMinimo, dMaximo] = m_rangos.value(pEje, {puntos.first().x(), puntos.first().x()});
    for (QPointF const &punto : puntos) {
        dMinimo = qMin(dMinimo, punto.x());
        dMaximo = qMax(dMaximo, punto.x());
    }
    // Stored before the widening below, so that the extra half days don't count as data when
    // another series extends the axis. A single point at noon on a time axis is shown from
    // midnight to midnight.
    m_rangos.insert(pEje, {dMinimo, dMaximo});
    if (dMinimo == dMaximo && pEje->type() == QAbstractAxis::AxisTypeDateTime) {
        constexpr double Dia = 24 * 60 * 60 * 1000;       // unlike a value axis, a time axis doesn't widen an empty range
        dMinimo -= Dia / 2;
        dMaximo += Dia / 2;
    }
    if (pEje->type() == QAbstractAxis::AxisTypeValue)
        pEje->setRange(dMinimo, dMaximo);
    else
        pEje->setRange(QDateTime::fromMSecsSinceEpoch(qint64(dMinimo)), QDateTime::fromMSecsSinceEpoch(qint64(dMaximo)));
}

// createDefaultAxes() makes axes that span the values of all series. Its category axes are then replaced with ours.
void VCChart::AddEjes()
{
    createDefaultAxes();
    for (QAbstractSeries *pSeries : qAsConst(m_aQtSeries)) {
        for (auto const &[pEje, orientacion] : qAsConst(m_aEjes)) {
            if (pEje != m_mapEjePorSeries.value(pSeries))
                continue;
            // These are the default axes of this series in the same direction. They must go before
            // ours is attached, or the series would have two. removeAxis() leaves them to the
            // caller to delete.
            for (QAbstractAxis *pDeQt : axes(orientacion, pSeries)) {
                removeAxis(pDeQt);
                delete pDeQt;
            }
            // A shared axis is added for the first series that uses it and only attached for the
            // others.
            if (!axes().contains(pEje))
                addAxis(pEje, orientacion == Qt::Horizontal ? Qt::AlignBottom : Qt::AlignLeft);
            pSeries->attachAxis(pEje);
        }
    }
    // From here on the chart owns the axes it has taken, and DestruyeEjes() finds them through
    // axes(). The list is emptied so that the next drawing starts with new ones.
    for (auto const &eje : std::exchange(m_aEjes, {})) {
        if (!axes().contains(eje.first))                  // axis of a generator without series
            delete eje.first;
    }
}

// Sorts the text categories of all series together, by total value or by category. Does
// nothing if only one series needs sorting.
void VCChart::OrdenaGeneradoresSeries(Generadores const &generadores)
{
    struct Categoria
    {
        QString szTexto;
        double dTotal = 0;
    };
    // The map is sorted by the category as text, which is the order used when sorting by category:
    // "10" comes before "9".
    QMap<QString, Categoria> porClave;
    Generador const *pUltimo = nullptr;
    int nSeries = 0, nMaximo = 0;
    for (Generador const *pGenerador : generadores) {
        if (pGenerador->m_nOrdenarPor == Generador::eSinOrden || pGenerador->m_nTipoCategoria != Generador::eTexto)
            continue;
        // Pies have no category axis, so they don't count as series to be sorted together, but
        // their values still enter the totals. The last other generator decides the criterion, the
        // direction and the axis.
        if (pGenerador->m_nTipoSerie != QAbstractSeries::SeriesTypePie) {
            nSeries += pGenerador->m_aSeries.size();
            pUltimo = pGenerador;
        }
        nMaximo = qMax(nMaximo, pGenerador->m_nMaximoCategorias);
        for (VCSeriesChart const *pSeries : pGenerador->m_aSeries) {
            for (VCItemSeriesChart const *pItem : pSeries->m_aItems) {
                // Adds up the category over all series: 10 in one and 5 in another give 15. The
                // text is that of the last item seen.
                Categoria &categoria = porClave[pItem->m_vCategoria.toString()];
                categoria = {pItem->m_szTexto, categoria.dTotal + pItem->m_dValor};
            }
        }
    }
    if (nSeries < 2)
        return;
    std::vector<Categoria> ordenadas(porClave.cbegin(), porClave.cend());
    const bool bPorValor = pUltimo->m_nOrdenarPor == Generador::ePorValor;
    // Puts the largest total first. The sort is stable, so categories with equal totals stay in
    // the order of the map.
    if (bPorValor)
        std::stable_sort(ordenadas.begin(), ordenadas.end(), [](Categoria const &a, Categoria const &b) { return a.dTotal > b.dTotal; });
    // The list is now descending if sorted by value and ascending if sorted by category. It is
    // reversed just when that isn't the wanted direction: for ascending values and for descending
    // categories.
    if (pUltimo->m_bAscendente == bPorValor)
        std::reverse(ordenadas.begin(), ordenadas.end());
    // Puts the sorted categories on the axis before any series is drawn. The series later look up
    // their places by text and so keep this order. With a limit of 2 and totals of 9, 7 and 4,
    // descending, the third gets no place here.
    Categorias eje(AseguraEje(QAbstractAxis::AxisTypeBarCategory, OrientacionCategorias(pUltimo->m_nTipoSerie)), nMaximo);
    for (Categoria const &categoria : ordenadas)
        eje.GetLugar(categoria.szTexto);
}

void VCChart::RepresentaGeneradorSeries(Generador const *pGenerador)
{
    using S = QAbstractSeries;
    switch (pGenerador->m_nTipoSerie) {
    case S::SeriesTypeLine:
    case S::SeriesTypeScatter:
    case S::SeriesTypeSpline: return RepresentaGeneradorSeriesXY(pGenerador);
    case S::SeriesTypeArea: return RepresentaGeneradorSeriesArea(pGenerador);
    case S::SeriesTypeBar:
    case S::SeriesTypeHorizontalBar: return RepresentaGeneradorSeriesBarEje(pGenerador);
    // A single series has nothing to stack on, so its items become the segments of one bar
    // instead.
    case S::SeriesTypeStackedBar:
    case S::SeriesTypePercentBar:
    case S::SeriesTypeHorizontalStackedBar:
    case S::SeriesTypeHorizontalPercentBar:
        return pGenerador->m_aSeries.size() == 1 ? RepresentaGeneradorSeriesBar(pGenerador) : RepresentaGeneradorSeriesBarEje(pGenerador);
    case S::SeriesTypePie: return RepresentaGeneradorSeriesPie(pGenerador);
    case S::SeriesTypeBoxPlot: return RepresentaGeneradorSeriesCajas(pGenerador);
    }
}

// --- Points ------------------------------------------------------------------------------------------------------------

// A template because QXYSeries and QAreaSeries have the same functions, but no base class that declares them.
template <typename Series> Series *VCChart::CreaSeriesDePuntos(Generador const *pGenerador, VCSeriesChart *pSeries, QVector<QPointF> &puntos)
{
    const int nTipo = pGenerador->m_nTipoCategoria, nMaximo = pGenerador->m_nMaximoCategorias;
    QAbstractAxis *pEje = AseguraEje(nTipo == Generador::eNumero       ? QAbstractAxis::AxisTypeValue
                                         : nTipo == Generador::eTiempo ? QAbstractAxis::AxisTypeDateTime
                                                                       : QAbstractAxis::AxisTypeBarCategory, Qt::Horizontal);
    // The cast is valid because the callers choose the template class by the same type that
    // creates the series: area series go with QAreaSeries, the other three with QXYSeries.
    auto *pQt = static_cast<Series *>(CreaSeries(pGenerador->m_nTipoSerie, pEje));
    pQt->setName(pSeries->m_szTitulo);
    pQt->setPointLabelsClipping(false);                   // the first and last label extend beyond the plot area
    pQt->setPointLabelsFont(pGenerador->m_fontEtiquetas);
    if (pGenerador->m_colorEtiquetas.isValid())
        pQt->setPointLabelsColor(pGenerador->m_colorEtiquetas);
    // Qt replaces the placeholders for each point. With the suffix " kg", a text category shows
    // "@yPoint kg", that is, only the value; numeric categories show both coordinates.
    pQt->setPointLabelsFormat(pGenerador->m_szPrefijoEtiquetas + QLatin1String(nTipo == Generador::eNumero ? "@xPoint, @yPoint" : "@yPoint")
                              + pGenerador->m_szSufijoEtiquetas);
    // A series has one colour here, that of its first item.
    if (!pSeries->m_aItems.isEmpty() && pSeries->m_aItems.first()->m_color.isValid())
        pQt->setColor(pSeries->m_aItems.first()->m_color);
    connect(pQt, &Series::clicked, this, [=](QPointF const &punto) { Pulsado(GetItemSeries(punto, pQt), GetSeries(pQt), false); });
    connect(pQt, &Series::doubleClicked, this, [=](QPointF const &punto) { Pulsado(GetItemSeries(punto, pQt), GetSeries(pQt), true); });
    connect(pQt, &Series::hovered, this, [this](QPointF const &, bool bDentro) { Senalado(bDentro); });

    Categorias categorias(pEje, nMaximo);
    std::vector<std::pair<double, VCItemSeriesChart *>> lugares;
    // For numbers and times the limit simply takes the first items. For texts it counts distinct
    // categories, which GetLugar() checks, so all items are looked at.
    for (VCItemSeriesChart *pItem : nTipo != Generador::eTexto && nMaximo ? pSeries->m_aItems.mid(0, nMaximo) : pSeries->m_aItems) {
        const double x = nTipo == Generador::eTiempo ? double(pItem->m_vCategoria.toDateTime().toMSecsSinceEpoch())
            : nTipo == Generador::eTexto             ? categorias.GetLugar(pItem->m_szTexto)
                                                     : pItem->m_vCategoria.toDouble();
        const bool bSinLugar = nTipo == Generador::eTiempo ? !pItem->m_vCategoria.toDateTime().isValid() : nTipo == Generador::eTexto && x < 0;
        if (bSinLugar || !qIsFinite(x))                   // Qt ignores such a point: later points would be taken for other items
            continue;
        lugares.emplace_back(x, pItem);
    }
    // If an earlier series put B and A at places 0 and 1, a series with A and then B yields 1 and
    // 0. Sorting makes its line run from left to right. Numbers and times keep the order of the
    // items.
    if (nTipo == Generador::eTexto)                       // another series may have added the categories in another order
        std::sort(lugares.begin(), lugares.end(), [](auto const &a, auto const &b) { return a.first < b.first; });
    Enlace &enlace = m_enlaces[pQt] = {pSeries, {}};
    // Points and items grow together, after the skipping and sorting, so point number i belongs to
    // item number i.
    for (auto const &[x, pItem] : lugares) {
        puntos.append({x, pItem->m_dValor});
        enlace.items.append(pItem);
    }
    AmpliaEje(pEje, puntos);
    return pQt;
}

void VCChart::RepresentaGeneradorSeriesXY(Generador const *pGenerador)
{
    for (VCSeriesChart *pSeries : pGenerador->m_aSeries) {
        QVector<QPointF> puntos;
        QXYSeries *pLinea = CreaSeriesDePuntos<QXYSeries>(pGenerador, pSeries, puntos);
        // Sets the points in one go, which notifies the chart once and not for each point.
        pLinea->replace(puntos);
    }
}

void VCChart::RepresentaGeneradorSeriesArea(Generador const *pGenerador)
{
    for (VCSeriesChart *pSeries : pGenerador->m_aSeries) {
        QVector<QPointF> puntos;
        QAreaSeries *pArea = CreaSeriesDePuntos<QAreaSeries>(pGenerador, pSeries, puntos);
        // An area series has no points of its own but is bounded by a line. The area is the parent
        // of that line and deletes it.
        auto *pBorde = new QLineSeries(pArea);
        pBorde->replace(puntos);
        pArea->setUpperSeries(pBorde);
    }
}

// --- Bars --------------------------------------------------------------------------------------------------------------

QAbstractBarSeries *VCChart::CreaBarras(Generador const *pGenerador)
{
    using B = QAbstractBarSeries;
    const int nTipo = pGenerador->m_nTipoSerie;
    auto *pQt = static_cast<B *>(CreaSeries(nTipo, AseguraEje(QAbstractAxis::AxisTypeBarCategory, OrientacionCategorias(nTipo))));
    pQt->setLabelsPosition(B::LabelsPosition(pGenerador->m_nPosicionEtiquetasBarras));
    pQt->setLabelsAngle(pGenerador->m_dAnguloEtiquetas);
    pQt->setLabelsPrecision(12);                          // with the default of 6, a million would be "1e+06"
    // Zero keeps Qt's own bar width.
    if (pGenerador->m_dAnchoBarra != 0)
        pQt->setBarWidth(pGenerador->m_dAnchoBarra);
    // Without a prefix or suffix no format is set, and Qt prints the plain value.
    if (!pGenerador->m_szPrefijoEtiquetas.isEmpty() || !pGenerador->m_szSufijoEtiquetas.isEmpty())
        pQt->setLabelsFormat(pGenerador->m_szPrefijoEtiquetas + QLatin1String("@value") + pGenerador->m_szSufijoEtiquetas);
    connect(pQt, &B::clicked, this, [this](int n, QBarSet *pBarras) { Pulsado(GetItemSeries(n, pBarras), GetSeries(pBarras), false); });
    connect(pQt, &B::doubleClicked, this, [this](int n, QBarSet *pBarras) { Pulsado(GetItemSeries(n, pBarras), GetSeries(pBarras), true); });
    connect(pQt, &B::hovered, this, &VCChart::Senalado);
    return pQt;
}

QBarSet *VCChart::CreaJuegoDeBarras(Generador const *pGenerador, VCSeriesChart *pSeries, QString const &szEtiqueta, QColor const &color)
{
    auto *pBarras = new QBarSet(szEtiqueta);
    if (SonMuchos(pGenerador))
        pBarras->setPen(Qt::NoPen);
    pBarras->setLabelFont(pGenerador->m_fontEtiquetas);
    const int nTipo = pGenerador->m_nTipoSerie;
    // The generator's colour takes precedence. Without one, plain bars get black labels and
    // stacked bars keep Qt's colour.
    if (pGenerador->m_colorEtiquetas.isValid())
        pBarras->setLabelColor(pGenerador->m_colorEtiquetas);
    else if (nTipo == QAbstractSeries::SeriesTypeBar || nTipo == QAbstractSeries::SeriesTypeHorizontalBar)
        pBarras->setLabelColor(Qt::black);
    if (color.isValid())
        pBarras->setColor(color);
    // Links only the series. The caller must fill in the items, in the order of the values in the
    // set.
    m_enlaces[pBarras].pSeries = pSeries;
    return pBarras;
}

// Draws a set of bars for each series, with a place on the axis for each category.
void VCChart::RepresentaGeneradorSeriesBarEje(Generador const *pGenerador)
{
    QAbstractBarSeries *pQt = CreaBarras(pGenerador);
    // One object serves all series of the generator, so equal texts share a place. Its new
    // categories reach the axis when the function ends.
    Categorias categorias(m_mapEjePorSeries.value(pQt), pGenerador->m_nMaximoCategorias);
    for (VCSeriesChart *pSeries : pGenerador->m_aSeries) {
        const QColor color = pSeries->m_aItems.isEmpty() ? QColor() : pSeries->m_aItems.first()->m_color;
        QBarSet *pBarras = CreaJuegoDeBarras(pGenerador, pSeries, pSeries->m_szTitulo, color);
        // The reference holds because nothing else is inserted into m_enlaces before the next
        // pass.
        QVector<VCItemSeriesChart *> &items = m_enlaces[pBarras].items;
        for (VCItemSeriesChart *pItem : qAsConst(pSeries->m_aItems)) {
            if (const int nLugar = categorias.GetLugar(pItem->m_szTexto); nLugar >= 0) {
                // The index in the list is the place on the axis, so gaps stay null. Items at
                // places 0 and 2 give three entries and the values v, 0, w. If a category occurs
                // twice in a series, the later item replaces the earlier one.
                items.resize(qMax(items.size(), nLugar + 1));
                items[nLugar] = pItem;
            }
        }
        QList<double> valores;
        for (VCItemSeriesChart const *pItem : qAsConst(items))
            valores.append(pItem ? pItem->m_dValor : 0);
        pBarras->append(valores);
        pQt->append(pBarras);
    }
}

// Draws the only series as one bar, with a segment for each item.
void VCChart::RepresentaGeneradorSeriesBar(Generador const *pGenerador)
{
    QAbstractBarSeries *pQt = CreaBarras(pGenerador);
    VCSeriesChart *pSeries = pGenerador->m_aSeries.first();
    // The temporary object is destroyed at the end of this statement, which puts the title on the
    // axis at once. The 0 means no limit, so there is always a place.
    const int nLugar = Categorias(m_mapEjePorSeries.value(pQt), 0).GetLugar(pSeries->m_szTitulo);
    QList<QBarSet *> trozos;
    for (VCItemSeriesChart *pItem : qAsConst(pSeries->m_aItems)) {
        QBarSet *pBarras = CreaJuegoDeBarras(pGenerador, pSeries, pItem->m_szTexto, pItem->m_color);
        // Zeros fill the places before this bar. At place 2 the set holds 0, 0 and the value, and
        // the item list two null pointers and the item, so that both have the same index.
        pBarras->append(QVector<double>(nLugar).toList() << pItem->m_dValor);
        m_enlaces[pBarras].items = QVector<VCItemSeriesChart *>(nLugar) << pItem;
        trozos.append(pBarras);
    }
    pQt->append(trozos);
}

// --- Pies and boxes ----------------------------------------------------------------------------------------------------

// Draws a pie for each series, side by side.
void VCChart::RepresentaGeneradorSeriesPie(Generador const *pGenerador)
{
    const int nTartas = pGenerador->m_aSeries.size(), nMaximo = pGenerador->m_nMaximoCategorias;
    const bool bMuchos = SonMuchos(pGenerador);
    for (int n = 0; n < nTartas; n++) {
        VCSeriesChart *pSeries = pGenerador->m_aSeries.at(n);
        auto *pTarta = static_cast<QPieSeries *>(CreaSeries(QAbstractSeries::SeriesTypePie, nullptr));
        // Sizes and positions are fractions of the plot area. Two pies with labels outside get the
        // size 0.7 / 2 = 0.35 and centres at 0.25 and 0.75, which leaves room for the labels. The
        // hole is a fraction of the pie, so it shrinks with it.
        pTarta->setPieSize((pGenerador->m_nPosicionEtiquetasTarta == QPieSlice::LabelOutside ? 0.7 : 0.95) / nTartas);
        pTarta->setHorizontalPosition((n + 0.5) / nTartas);
        pTarta->setHoleSize(pTarta->pieSize() * pGenerador->m_dDiametroInteriorTarta);
        connect(pTarta, &QPieSeries::clicked, this, [=](QPieSlice *pPorcion) { Pulsado(GetItemSeries(pPorcion), GetSeries(pTarta), false); });
        connect(pTarta, &QPieSeries::doubleClicked, this, [=](QPieSlice *pPorcion) { Pulsado(GetItemSeries(pPorcion), GetSeries(pTarta), true); });
        connect(pTarta, &QPieSeries::hovered, this, [this](QPieSlice *, bool bDentro) { Senalado(bDentro); });
        m_enlaces[pTarta].pSeries = pSeries;
        QList<QPieSlice *> porciones;
        // A length of -1 makes mid() return the whole list, so a limit of 0 draws all items.
        for (VCItemSeriesChart *pItem : pSeries->m_aItems.mid(0, nMaximo ? nMaximo : -1)) {
            auto *pPorcion = new QPieSlice(pGenerador->m_szPrefijoEtiquetas + pItem->m_szTexto + pGenerador->m_szSufijoEtiquetas, pItem->m_dValor);
            if (pItem->m_color.isValid())
                pPorcion->setColor(pItem->m_color);
            if (bMuchos)
                pPorcion->setPen(Qt::NoPen);
            pPorcion->setLabelPosition(QPieSlice::LabelPosition(pGenerador->m_nPosicionEtiquetasTarta));
            pPorcion->setLabelFont(pGenerador->m_fontEtiquetas);
            if (pGenerador->m_colorEtiquetas.isValid())
                pPorcion->setLabelColor(pGenerador->m_colorEtiquetas);
            // A slice is linked to its one item, while the pie itself is linked only to the
            // series.
            m_enlaces[pPorcion] = {pSeries, {pItem}};
            porciones.append(pPorcion);
        }
        pTarta->append(porciones);
    }
}

// Draws a box for each series: the extremes, the quartiles and the median of its items.
void VCChart::RepresentaGeneradorSeriesCajas(Generador const *pGenerador)
{
    auto *pCajas = static_cast<QBoxPlotSeries *>(CreaSeries(QAbstractSeries::SeriesTypeBoxPlot, nullptr));
    // A box sums up a whole series, so a click reports the series with no item.
    connect(pCajas, &QBoxPlotSeries::clicked, this, [this](QBoxSet *pCaja) { Pulsado(nullptr, m_enlaces.value(pCaja).pSeries, false); });
    connect(pCajas, &QBoxPlotSeries::doubleClicked, this, [this](QBoxSet *pCaja) { Pulsado(nullptr, m_enlaces.value(pCaja).pSeries, true); });
    connect(pCajas, &QBoxPlotSeries::hovered, this, &VCChart::Senalado);
    const int nMaximo = pGenerador->m_nMaximoCategorias;
    // Here the limit counts boxes, that is, series, and not the items in them.
    for (VCSeriesChart *pSeries : pGenerador->m_aSeries.mid(0, nMaximo ? nMaximo : -1)) {
        QVector<double> valores;
        for (VCItemSeriesChart const *pItem : qAsConst(pSeries->m_aItems))
            valores.append(pItem->m_dValor);
        std::sort(valores.begin(), valores.end());
        auto *pCaja = new QBoxSet(pSeries->m_szTitulo);
        // Appends the five values in the order that QBoxSet expects, from the lower extreme to the
        // upper one. A quartile between two items is interpolated: for 1, 2, 4 and 8 the first has
        // nLugar 3, which is three quarters of the way from 1 to 2, or 1.75. The box is 1, 1.75,
        // 3, 5, 8. An empty series gives a box without values.
        for (int nCuarto = 0; nCuarto <= 4 && !valores.isEmpty(); nCuarto++) {
            const int nLugar = (valores.size() - 1) * nCuarto;               // place in the sorted list, times 4
            const double dAbajo = valores.at(nLugar / 4), dArriba = valores.at((nLugar + 3) / 4);
            pCaja->append(dAbajo + (dArriba - dAbajo) * (nLugar % 4) / 4);
        }
        m_enlaces[pCaja].pSeries = pSeries;
        pCajas->append(pCaja);
    }
}
