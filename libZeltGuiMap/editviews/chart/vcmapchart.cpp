/*
 * Draws a chart from a map object, its axis and series children and the results of their formulas.
 * Representa() sets the theme and the properties without formulas, evaluates the axis formulas
 * into m_ejes and hands the generators to the base class. The Qt axes get their settings in
 * AddEjes(), which reads m_ejes and so depends on Representa() having filled it. Colours and fonts
 * of the object count only if the chart has no theme. Generators are made separately by
 * CreaGenerador(), which needs no VCMapChart, and the caller passes them to Representa().
 */
#include "vcmapchart.h"
#include "catalogue/graphics/chart.h"
#include "catalogue/graphics/eje.h"
#include "catalogue/graphics/serie.h"
#include "catalogue/processes/eventoconnect.h"
#include "formula/vcformula.h"
#include "model/values/vccolor.h"
#include "model/values/vcfont.h"
#include "model/vcmapobjeto.h"
#include <QWidget>
#include <QtCharts/QDateTimeAxis>
#include <QtCharts/QValueAxis>

using namespace QtCharts;

static QColor ColorActivo(VCColor const &color) { return color.getColor(QPalette::Active); }

static QList<VCMapObjeto const *> HijosDeChart(VCMapObjeto const *pChart, EMITipoMapObjeto eTipo)
{
    QList<VCMapObjeto const *> hijos;
    pChart->GetObjetos(eTipo, hijos);
    return hijos;
}

VCMapChart::VCMapChart(VCMapObjeto const *pMapChart, QGraphicsItem *pParent)
    : VCChart(pParent), m_pMapChart(const_cast<VCMapObjeto *>(pMapChart))
{
}

// Applies the theme before it adds the series: afterwards the theme would replace the colours from their formulas.
void VCMapChart::Representa(Generadores const &generadores, Evaluador const &evalua, bool bLimites)
{
    AplicaTema(nullptr);
    // Sets the object's name as the title, so it must come before the title formula, whose result
    // replaces the name.
    AplicaPropsSinFormula();
    if (!GetTituloChart(m_pMapChart).IsEmpty())
        setTitle(evalua(GetTituloChart(m_pMapChart)).toString());
    // EvaluaEje() falls back on what an entry already holds, so the results of an earlier call
    // have to go first.
    DeleteEjes();
    for (VCMapObjeto const *pMapEje : HijosDeChart(m_pMapChart, EMITipoMapObjeto::Eje))
        EvaluaEje(pMapEje, evalua, bLimites);
    RepresentaGeneradoresSeries(generadores);
}

void VCMapChart::AplicaPropsSinFormula()
{
    VCMapObjeto const *p = m_pMapChart;
    setTitle(p->GetNombre());
    setAnimationDuration(int(GetDuracionAnimacionChart(p)));
    // A temporary chart supplies Qt's usual margins, which stand in for the value -1. So -1 gives
    // the usual margin, 12 stays 12 and 500 becomes 300.
    const QMargins usuales = QChart().margins();
    static constexpr int nMaximo = 300;                       // pixels; the chart grows with them, so limit typing errors
    const auto margen = [](int nPropio, int nUsual) { return nPropio == -1 ? nUsual : qMin(nPropio, nMaximo); };
    setMargins({margen(GetMargenIzquierdoChart(p), usuales.left()), margen(GetMargenSuperiorChart(p), usuales.top()),
                margen(GetMargenDerechoChart(p), usuales.right()), margen(GetMargenInferiorChart(p), usuales.bottom())});

    m_bLeyendaInteractiva = GetModoLeyendaChart(p) == EMIModoLeyendaChart::Interactiva;
    legend()->setVisible(EsVisibleLeyendaChart(p));
    legend()->setCursor(m_bLeyendaInteractiva ? Qt::PointingHandCursor : Qt::ArrowCursor);
    if (GetPosicionLeyendaQtChart(p))
        legend()->setAlignment(GetPosicionLeyendaQtChart(p));
    // AplicaFormulas() reads this setting to decide how to write label formats, so it must be set
    // before the axes get theirs.
    setLocalizeNumbers(GetFormatoNumericoLocalChart(p));
    if (!TieneTemaChart(p)) {
        setTitleFont(GetFuenteTituloChart(p).getFont());
        setTitleBrush(ColorActivo(GetColorTituloChart(p)));
        setBackgroundBrush(ColorActivo(GetColorFondoChart(p)));
        legend()->setFont(GetFuenteLeyendaChart(p).getFont());
        legend()->setLabelColor(ColorActivo(GetColorLeyendaChart(p)));
    }

    // Turns animations off if points have labels, as these wouldn't move with the points.
    const QList<VCMapObjeto const *> aSeries = HijosDeChart(p, EMITipoMapObjeto::Serie);
    const bool bQuieto = std::any_of(aSeries.begin(), aSeries.end(), [](VCMapObjeto const *pSerie) {
        return GetVisibilidadEtiquetasSerie(pSerie) && VCGeneradorSeriesChart(GetTipoSerieQtSerie(pSerie)).EsDePuntos();
    });
    setAnimationOptions(bQuieto ? NoAnimation : AnimationOption(GetAnimacionQtChart(p)));
    // This loop can set m_bCursorMano but doesn't clear it. To show the chart again after a
    // handler was removed, clear it first, as VCMapChartEditView::Reset() does.
    for (VCMapObjeto const *pConexion : HijosDeChart(p, EMITipoMapObjeto::EventoConnect))
        m_bCursorMano = m_bCursorMano || GetSignalEventoConnect(pConexion) == EMISignalEventoConnect::ItemSimpleClick;
}

void VCMapChart::AplicaTema(QWidget *pWidget)
{
    // Without a theme, neither the chart nor pWidget changes here, so a theme set before stays in
    // force until something else resets it.
    if (!TieneTemaChart(m_pMapChart))
        return;
    const int nTema = GetTemaQtChart(m_pMapChart);
    setTheme(ChartTheme(nTema));
    if (!pWidget)
        return;
    static constexpr std::pair<QRgb, QRgb> aColores[] = { // window and text colour of each theme
        {0xf0f0f0, 0x404044}, {0x40434a, 0xd6d6d6}, {0x121218, 0xd6d6d6}, {0x9e8965, 0x404044},
        {0x018bba, 0x404044}, {0xffab03, 0x181818}, {0xcee7f0, 0x404044}};
    // The conversion to unsigned turns negative numbers into large ones, so one comparison covers
    // both ends: 2 picks the third pair, while -1 and 7 fall back to the first.
    auto const &[ventana, texto] = aColores[unsigned(nTema) < std::size(aColores) ? nTema : 0];
    QPalette paleta = pWidget->palette();
    paleta.setColor(QPalette::Window, ventana);
    paleta.setColor(QPalette::WindowText, texto);
    pWidget->setPalette(paleta);
}

// --- Series ------------------------------------------------------------------------------------------------------------

VCGeneradorSeriesChart *VCMapChart::CreaGenerador(VCMapObjeto const *pSerie, Evaluador const &evalua)
{
    auto *pGenerador = new VCGeneradorSeriesChart(GetTipoSerieQtSerie(pSerie));
    // Comes before the formulas, whose results replace only the prefix and the suffix, and only if
    // the series has such formulas.
    AplicaPropsSinFormula(pGenerador, pSerie);
    if (TieneFormulaPrefijoEtiquetasSerie(pSerie))
        pGenerador->m_szPrefijoEtiquetas = evalua(GetPrefijoEtiquetasSerie(pSerie)).toString();
    if (TieneFormulaSufijoEtiquetasSerie(pSerie))
        pGenerador->m_szSufijoEtiquetas = evalua(GetSufijoEtiquetasSerie(pSerie)).toString();
    return pGenerador;
}

void VCMapChart::AplicaPropsSinFormula(VCGeneradorSeriesChart *pGenerador, VCMapObjeto const *pSerie)
{
    // The theme, the maximum of categories and their order belong to the chart, so the series must
    // have a parent object here.
    VCMapObjeto const *pChart = pSerie->GetObjetoPadre();
    pGenerador->m_nTipoCategoria = int(GetTipoCategoriaSerie(pSerie));
    pGenerador->m_bEtiquetasVisibles = GetVisibilidadEtiquetasSerie(pSerie);
    pGenerador->m_nPosicionEtiquetasBarras = GetModoVisibilidadEtiquetasBarrasQtSerie(pSerie);
    pGenerador->m_nPosicionEtiquetasTarta = GetModoVisibilidadEtiquetasTartaQtSerie(pSerie);
    pGenerador->m_dAnguloEtiquetas = GetAnguloEtiquetasSerie(pSerie);
    if (!TieneTemaChart(pChart)) {
        pGenerador->m_fontEtiquetas = GetFuenteEtiquetasSerie(pSerie).getFont();
        pGenerador->m_colorEtiquetas = ColorActivo(GetColorEtiquetasSerie(pSerie));
    }
    // The object holds percentages, the generator fractions: 80 becomes 0.8.
    pGenerador->m_dAnchoBarra = GetAnchoBarraSerie(pSerie) / 100.0;
    pGenerador->m_dDiametroInteriorTarta = GetDiametroInteriorTartaSerie(pSerie) / 100.0;
    pGenerador->m_nMaximoCategorias = GetMaximoEtiquetasChart(pChart);
    const EMIOrdenarPorChart eOrden = GetOrdenarPorChart(pChart);
    if (eOrden == EMIOrdenarPorChart::Categorias || eOrden == EMIOrdenarPorChart::Valores) {
        pGenerador->m_nOrdenarPor = int(eOrden);
        pGenerador->m_bAscendente = GetOrdenChart(pChart) == EMIOrdenChart::Ascendente;
    }
}

// --- Axes --------------------------------------------------------------------------------------------------------------

int VCMapChart::ClaseDeEje(VCMapObjeto const *pMapEje) { return EsValoresEje(pMapEje) ? EjeValores : int(GetTipoCategoriaEje(pMapEje)); }

void VCMapChart::EvaluaEje(VCMapObjeto const *pMapEje, Evaluador const &evalua, bool bLimites)
{
    constexpr int nMaxDecimales = 15;
    // Axes of the same kind share one entry. A later one replaces the title, but where its other
    // formulas are empty, the prefix, suffix, decimals and limits found so far remain.
    VCMapChartEje &eje = m_ejes[ClaseDeEje(pMapEje)];
    const auto valor = [&](VCFormula const &formula, QVariant const &sinFormula) {
        return formula.IsEmpty() ? sinFormula : evalua(formula);
    };
    eje.szTitulo = valor(GetTituloEje(pMapEje), pMapEje->GetNombre()).toString();
    eje.szPrefijo = valor(GetPrefijoEtiquetasEje(pMapEje), eje.szPrefijo).toString();
    eje.szSufijo = valor(GetSufijoEtiquetasEje(pMapEje), eje.szSufijo).toString();
    bool bNumero;
    // An empty formula gives an invalid QVariant, so bNumero is false and nDecimales stays as it
    // was; the same goes for negative numbers and for text that isn't a number. A result of 20 is
    // cut to 15.
    if (const int nDecimales = valor(GetDecimalesEtiquetasEje(pMapEje), {}).toInt(&bNumero); bNumero && nDecimales >= 0)
        eje.nDecimales = qMin(nDecimales, nMaxDecimales);
    if (bLimites) {
        eje.minimo = valor(GetMinimoEje(pMapEje), eje.minimo);
        eje.maximo = valor(GetMaximoEje(pMapEje), eje.maximo);
    }
}

void VCMapChart::AddEjes()
{
    VCChart::AddEjes();
    const QList<QAbstractAxis *> verticales = axes(Qt::Vertical);
    // A vertical axis with bar categories means horizontal bars, so the values run along the
    // horizontal axis.
    const bool bTumbado = std::any_of(verticales.begin(), verticales.end(), [](QAbstractAxis const *p) {
        return p->type() == QAbstractAxis::AxisTypeBarCategory;
    });
    // Has to come before the settings of the object: applyNiceNumbers() changes the range and the
    // number of ticks and would otherwise override them.
    for (QAbstractAxis *pEje : axes()) {
        if (auto *pValores = qobject_cast<QValueAxis *>(pEje))
            pValores->applyNiceNumbers();
    }
    static const QMap<int, QAbstractAxis::AxisType> tipos = {
        {EjeValores, QAbstractAxis::AxisTypeValue},
        {int(EMITipoCategoriaEje::Texto), QAbstractAxis::AxisTypeBarCategory},
        {int(EMITipoCategoriaEje::Numerico), QAbstractAxis::AxisTypeValue},
        {int(EMITipoCategoriaEje::Tiempo), QAbstractAxis::AxisTypeDateTime}};
    m_bAjustarEjeValor = true;
    for (VCMapObjeto const *pMapEje : HijosDeChart(m_pMapChart, EMITipoMapObjeto::Eje)) {
        const int nClase = ClaseDeEje(pMapEje);
        const auto formulas = m_ejes.find(nClase);
        // Values are vertical and categories horizontal, and the other way round with horizontal
        // bars. For a value axis, true == false picks Qt::Vertical and true == true picks
        // Qt::Horizontal.
        for (QAbstractAxis *pEje : axes((nClase == EjeValores) == bTumbado ? Qt::Horizontal : Qt::Vertical)) {
            AplicaPropsSinFormula(pEje, pMapEje);
            // The plain properties go to each axis in this direction, but formula results only to
            // one of the expected type: limits for dates, for example, mustn't reach an axis of
            // bar categories. There are no results if Representa() hasn't evaluated this kind of
            // axis.
            if (formulas == m_ejes.end() || pEje->type() != tipos.value(nClase))
                continue;
            AplicaFormulas(pEje, formulas->second);
            // A single fixed limit is enough to turn the adjustment off.
            if (nClase == EjeValores)
                m_bAjustarEjeValor = formulas->second.minimo.isNull() && formulas->second.maximo.isNull();
        }
    }
}

void VCMapChart::AplicaFormulas(QAbstractAxis *pEje, VCMapChartEje const &formulas)
{
    pEje->setTitleText(formulas.szTitulo);
    if (!formulas.minimo.isNull())
        pEje->setMin(formulas.minimo);
    if (!formulas.maximo.isNull())
        pEje->setMax(formulas.maximo);
    // The label format is touched only on value axes, and only if decimals, a prefix or a suffix
    // is set; otherwise the axis keeps its own.
    auto *pValores = qobject_cast<QValueAxis *>(pEje);
    if (!pValores || (formulas.nDecimales < 0 && formulas.szPrefijo.isEmpty() && formulas.szSufijo.isEmpty()))
        return;
    // Unless numbers are localised, the label format is a printf format: a "%s" in a text would crash the program.
    const auto literal = [this](QString szTexto) {
        return localizeNumbers() ? szTexto : szTexto.replace(QLatin1Char('%'), QLatin1String("%%"));
    };
    // With the prefix "~", 2 decimals and the suffix "%", the format is "~%.2f%%" if numbers
    // aren't localised. If the decimals aren't set, one is used, as in "%.1f".
    const QString szNumero = QLatin1String("%.") + QString::number(formulas.nDecimales < 0 ? 1 : formulas.nDecimales) + QLatin1Char('f');
    pValores->setLabelFormat(literal(formulas.szPrefijo) + szNumero + literal(formulas.szSufijo));
}

static QPen PlumaDeEje(QPen pluma, VCColor const &color, int nGrosor, Qt::PenStyle eEstilo)
{
    pluma.setColor(ColorActivo(color));
    pluma.setWidth(nGrosor);
    pluma.setStyle(eEstilo);
    return pluma;
}

void VCMapChart::AplicaPropsSinFormula(QAbstractAxis *pEje, VCMapObjeto const *p)
{
    pEje->setLabelsAngle(GetAnguloEtiquetasEje(p));
    pEje->setLabelsVisible(GetEtiquetasVisiblesEje(p));
    pEje->setReverse(GetInvertirEje(p));
    if (!TieneTemaChart(m_pMapChart)) {
        pEje->setTitleFont(GetFuenteTituloEje(p).getFont());
        pEje->setTitleBrush(ColorActivo(GetColorTituloEje(p)));
        pEje->setLabelsColor(ColorActivo(GetColorEtiquetasEje(p)));
        pEje->setLabelsFont(GetFuenteEtiquetasEje(p).getFont());
        pEje->setLinePen(PlumaDeEje(pEje->linePen(), GetColorLineaEje(p), GetSizeLineaEje(p), GetEstiloLineaLineaQtEje(p)));
        pEje->setGridLinePen(PlumaDeEje(pEje->gridLinePen(), GetColorRejillaEje(p), GetSizeLineaRejillaEje(p),
                                        GetEstiloLineaRejillaQtEje(p)));
        pEje->setMinorGridLinePen(PlumaDeEje(pEje->minorGridLinePen(), GetColorLineaMenorEje(p), GetSizeLineaMenorEje(p),
                                             GetEstiloLineaLineaMenorQtEje(p)));
    }
    // An axis of bar categories matches neither cast: it has no tick count, as its divisions
    // follow from the categories.
    if (auto *pValores = qobject_cast<QValueAxis *>(pEje)) {
        pValores->setTickCount(GetNumeroLineasRejillaEje(p));
        pValores->setMinorTickCount(GetNumeroLineasMenoresEje(p));
    } else if (auto *pTiempos = qobject_cast<QDateTimeAxis *>(pEje)) {
        pTiempos->setTickCount(GetNumeroLineasRejillaEje(p));
        if (!GetMascaraFechaEtiquetasEje(p).isEmpty())
            pTiempos->setFormat(GetMascaraFechaEtiquetasEje(p));
    }
}
