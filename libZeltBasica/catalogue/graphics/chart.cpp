/*
 * Describes the chart kind of map object: its texts, its child kinds, and the rules for which
 * property rows are seen and what values they offer. The callbacks in _MapinfoChart deal with the
 * rows peculiar to charts and leave the others to filasChart, which holds the behaviour shared
 * with lists. The functions at the end read the stored properties and turn them into texts or into
 * the numbers and flags that Qt and Qt Charts expect.
 */
#include "chart.h"
#include "catalogue/graphics/dibujo.h"
#include "catalogue/lists/lista.h"
#include "catalogue/reglas.h"

static constexpr char const *aszModosLeyenda[] = {
    QT_TRANSLATE_NOOP("MapChartModosLeyenda", "Oculta"), QT_TRANSLATE_NOOP("MapChartModosLeyenda", "Visible"),
    QT_TRANSLATE_NOOP("MapChartModosLeyenda", "Interactiva")
};
const VCTextosEnum _apszMOChartModosLeyenda("MapChartModosLeyenda", aszModosLeyenda);
// The same words are kept twice under different translation contexts. The exported set has the
// context that begins with a capital, while this private one serves the GetDescripcion functions
// below, so the two can be translated apart. A new value must be added to both arrays.
static constexpr char const *aszDichoModosLeyenda[] = {
    QT_TRANSLATE_NOOP("mapChartModoLeyenda", "Oculta"), QT_TRANSLATE_NOOP("mapChartModoLeyenda", "Visible"),
    QT_TRANSLATE_NOOP("mapChartModoLeyenda", "Interactiva")
};
static constexpr VCTextosEnum textosModosLeyenda("mapChartModoLeyenda", aszDichoModosLeyenda);

static constexpr char const *aszPosicionesLeyenda[] = {
    QT_TRANSLATE_NOOP("MapChartPosicionesLeyenda", "Arriba"), QT_TRANSLATE_NOOP("MapChartPosicionesLeyenda", "Abajo"),
    QT_TRANSLATE_NOOP("MapChartPosicionesLeyenda", "Izquierda"),
    QT_TRANSLATE_NOOP("MapChartPosicionesLeyenda", "Derecha")
};
const VCTextosEnum _apszMOChartPosicionesLeyenda("MapChartPosicionesLeyenda", aszPosicionesLeyenda);
static constexpr char const *aszDichoPosicionesLeyenda[] = {
    QT_TRANSLATE_NOOP("mapChartPosicionLeyenda", "Arriba"), QT_TRANSLATE_NOOP("mapChartPosicionLeyenda", "Abajo"),
    QT_TRANSLATE_NOOP("mapChartPosicionLeyenda", "Izquierda"), QT_TRANSLATE_NOOP("mapChartPosicionLeyenda", "Derecha")
};
static constexpr VCTextosEnum textosPosicionesLeyenda("mapChartPosicionLeyenda", aszDichoPosicionesLeyenda);

// Same order as QChart::AnimationOptions: none 0, grid 1, series 2, all 3. GetAnimacionQtChart
// passes the number through unchanged.
static constexpr char const *aszAnimaciones[] = {
    QT_TRANSLATE_NOOP("MapChartAnimaciones", "Ninguna"), QT_TRANSLATE_NOOP("MapChartAnimaciones", "Rejilla"),
    QT_TRANSLATE_NOOP("MapChartAnimaciones", "Series"), QT_TRANSLATE_NOOP("MapChartAnimaciones", "Todas")
};
const VCTextosEnum _apszMOChartAnimaciones("MapChartAnimaciones", aszAnimaciones);
static constexpr char const *aszDichoAnimaciones[] = {
    QT_TRANSLATE_NOOP("mapChartAnimacion", "Ninguna"), QT_TRANSLATE_NOOP("mapChartAnimacion", "Rejilla"),
    QT_TRANSLATE_NOOP("mapChartAnimacion", "Series"), QT_TRANSLATE_NOOP("mapChartAnimacion", "Todas")
};
static constexpr VCTextosEnum textosAnimaciones("mapChartAnimacion", aszDichoAnimaciones);

// Ninguno at 0 has no counterpart in Qt, so each theme stands one place later than in
// QChart::ChartTheme.
static constexpr char const *aszTemas[] = {
    QT_TRANSLATE_NOOP("MapChartTemas", "Ninguno"), QT_TRANSLATE_NOOP("MapChartTemas", "Claro"),
    QT_TRANSLATE_NOOP("MapChartTemas", "Azul celúreo"), QT_TRANSLATE_NOOP("MapChartTemas", "Oscuro"),
    QT_TRANSLATE_NOOP("MapChartTemas", "Marrón arena"), QT_TRANSLATE_NOOP("MapChartTemas", "Azul NCS"),
    QT_TRANSLATE_NOOP("MapChartTemas", "Alto contraste"), QT_TRANSLATE_NOOP("MapChartTemas", "Azul hielo"),
    QT_TRANSLATE_NOOP("MapChartTemas", "Verde")
};
const VCTextosEnum _apszMOChartTemas("MapChartTemas", aszTemas);
static constexpr char const *aszDichoTemas[] = {
    QT_TRANSLATE_NOOP("mapChartTema", "Ninguno"), QT_TRANSLATE_NOOP("mapChartTema", "Claro"),
    QT_TRANSLATE_NOOP("mapChartTema", "Azul celúreo"), QT_TRANSLATE_NOOP("mapChartTema", "Oscuro"),
    QT_TRANSLATE_NOOP("mapChartTema", "Marrón arena"), QT_TRANSLATE_NOOP("mapChartTema", "Azul NCS"),
    QT_TRANSLATE_NOOP("mapChartTema", "Alto contraste"), QT_TRANSLATE_NOOP("mapChartTema", "Azul hielo"),
    QT_TRANSLATE_NOOP("mapChartTema", "Verde")
};
static constexpr VCTextosEnum textosTemas("mapChartTema", aszDichoTemas);

static constexpr char const *aszOrdenarPor[] = {
    QT_TRANSLATE_NOOP("MapChartOrdenarPor", "Ninguno"), QT_TRANSLATE_NOOP("MapChartOrdenarPor", "Categorías"),
    QT_TRANSLATE_NOOP("MapChartOrdenarPor", "Valores")
};
const VCTextosEnum _apszMOChartOrdenarPor("MapChartOrdenarPor", aszOrdenarPor);
static constexpr char const *aszDichoOrdenarPor[] = {
    QT_TRANSLATE_NOOP("mapChartOrdenarPor", "Ninguno"), QT_TRANSLATE_NOOP("mapChartOrdenarPor", "Categorías"),
    QT_TRANSLATE_NOOP("mapChartOrdenarPor", "Valores")
};
static constexpr VCTextosEnum textosOrdenarPor("mapChartOrdenarPor", aszDichoOrdenarPor);

static constexpr char const *aszOrdenes[] = {
    QT_TRANSLATE_NOOP("MapChartOrdenes", "Ascendente"), QT_TRANSLATE_NOOP("MapChartOrdenes", "Descendente")
};
const VCTextosEnum _apszMOChartOrdenes("MapChartOrdenes", aszOrdenes);
static constexpr char const *aszDichoOrdenes[] = {
    QT_TRANSLATE_NOOP("mapChartOrden", "Ascendente"), QT_TRANSLATE_NOOP("mapChartOrden", "Descendente")
};
static constexpr VCTextosEnum textosOrdenes("mapChartOrden", aszDichoOrdenes);

static constexpr EMITipoMapObjeto aeHijosChart[] = {
    EMITipoMapObjeto::Serie, EMITipoMapObjeto::Eje, EMITipoMapObjeto::EventoConnect,
    EMITipoMapObjeto::EventoSlot, EMITipoMapObjeto::Variable
};

// Tells the shared list code which row numbers the context menu type and the toolbar have in a
// chart.
static constexpr VCFilasLista filasChart {.nTipoMenu = FilaChart::TipoDeMenuDeContexto, .nToolbar = FilaChart::Toolbar};

// Hides the rows that have no effect with the present values of other properties. Visibility is
// worked out from the object at each call, so nothing has to be updated when one of those
// properties changes.
static bool IsVisiblePropiedadChart(int n, VCMapObjeto *pChart)
{
    using F = FilaChart;
    switch (n) {
    // A theme brings its own fonts and colours, so these three rows apply only without one.
    case F::FuenteTitulo:
    case F::ColorTitulo:
    case F::ColorFondo: return !TieneTemaChart(pChart);
    // The position does not depend on the theme, so a visible legend is enough.
    case F::PosicionLeyenda: return EsVisibleLeyendaChart(pChart);
    case F::FuenteLeyenda:
    // Needs both conditions: with a legend but also a theme, these rows stay hidden.
    case F::ColorLeyenda: return EsVisibleLeyendaChart(pChart) && !TieneTemaChart(pChart);
    case F::DuracionAnimacionMilisegundos: return GetAnimacionChart(pChart) != EMIAnimacionChart::Ninguna;
    // Ascending or descending means nothing until something to sort by is chosen.
    case F::Orden: return GetOrdenarPorChart(pChart) != EMIOrdenarPorChart::Ninguno;
    // This row is never shown, whatever the chart holds.
    case F::TimerMilisegundos: return false;
    default: return filasChart.IsVisible(n, pChart);
    }
}

// Runs after a row has been set. Only a change in the type of context menu calls for the check of
// the menu that goes with it.
static void PostSetPropiedadChart(int n, VCMapObjeto *pChart)
{
    if (n == filasChart.nTipoMenu)
        CheckMenupopupChart(pChart);
}

// Icono and Animacion are dealt with here, and the remaining rows go to the shared list code.
static void GetItemsPropiedadChart(int n, VCMapObjeto *pChart, VCEnumList &lista)
{
    if (n == FilaChart::Icono)
        GetItemsReferencia(n, pChart, lista);
    else if (n == FilaChart::Animacion)                                // animations of the grid are no longer offered
        _apszMOChartAnimaciones.AddItems(lista, {int(EMIAnimacionChart::Ninguna), int(EMIAnimacionChart::Series)});
    else
        filasChart.GetItems(n, pChart, lista);
}

// Designated initialisers must follow the order of the fields in VCMapinfo. The origin and
// destination callbacks are those of lists, so a chart takes its records as a list does.
const VCMapinfo _MapinfoChart = {
    .eTipo = EMITipoMapObjeto::Chart,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Gráfico"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Gráficos"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "GRAFICO"),
    .szClave = "mo_chart",
    .nMagic = 0xB0DE,
    .nVersion = 0,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::AsociadoTabla | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::Disparable
        | VCMapinfo::Aparcable,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijosChart,
    .nHijos = int(std::size(aeHijosChart)),
    .aPropiedades = aFilasChart,
    .nPropiedades = int(std::size(aFilasChart)),
    .anPosiciones = anPosicionesChart.data(),
    .IsVisiblePropiedad = IsVisiblePropiedadChart,
    .PostSetPropiedad = PostSetPropiedadChart,
    .GetTablaPropiedad = GetTablaPropiedadFormulas,
    .GetItemsPropiedad = GetItemsPropiedadChart,
    .GetOrigen = GetOrigenLista,
    .GetDestino = GetDestinoLista,
};

void GetIconoChart(VCMapObjeto const *pChart, QIcon &icono) { GetIconoDibujo(GetIconoChart(pChart), icono); }
// Both icon functions start from the same stored reference; this one returns the picture itself
// instead of filling a QIcon.
VCImagen const *GetImagenIconoChart(VCMapObjeto const *pChart) { return GetImagenDibujo(GetIconoChart(pChart)); }
// This and the following descriptions use the private sets of texts, and a stored number out of
// range gives an empty string.
QString GetDescripcionModoLeyendaChart(VCMapObjeto const *pChart) { return textosModosLeyenda.Texto(int(GetModoLeyendaChart(pChart))); }
QString GetDescripcionPosicionLeyendaChart(VCMapObjeto const *pChart) { return textosPosicionesLeyenda.Texto(int(GetPosicionLeyendaChart(pChart))); }
QString GetDescripcionAnimacionChart(VCMapObjeto const *pChart) { return textosAnimaciones.Texto(int(GetAnimacionChart(pChart))); }
QString GetDescripcionTemaChart(VCMapObjeto const *pChart) { return textosTemas.Texto(int(GetTemaChart(pChart))); }
QString GetDescripcionOrdenarPorChart(VCMapObjeto const *pChart) { return textosOrdenarPor.Texto(int(GetOrdenarPorChart(pChart))); }
QString GetDescripcionOrdenChart(VCMapObjeto const *pChart) { return textosOrdenes.Texto(int(GetOrdenChart(pChart))); }
// Interactiva counts as visible, since only Oculta hides the legend.
bool EsVisibleLeyendaChart(VCMapObjeto const *pChart) { return GetModoLeyendaChart(pChart) != EMIModoLeyendaChart::Oculta; }
bool TieneTemaChart(VCMapObjeto const *pChart) { return GetTemaChart(pChart) != EMITemaChart::Ninguno; }

// Lets a series or an axis know whether the theme of its chart decides its looks.
bool EstaEnChartConTema(VCMapObjeto const *pSerieOEje)
{
    VCMapObjeto const *pChart = pSerieOEje->GetObjetoPadre();
    // The type is tested before the theme is read, because the theme is a property of charts only.
    // An object without a parent, or inside another kind, gives false.
    return pChart && pChart->GetTipo() == EMITipoMapObjeto::Chart && TieneTemaChart(pChart);
}

// Public entry to the same check that PostSetPropiedadChart makes, for callers that change the
// chart by other means.
void CheckMenupopupChart(VCMapObjeto *pChart)
{
    filasChart.CheckMenupopup(pChart);
}

Qt::Alignment GetPosicionLeyendaQtChart(VCMapObjeto const *pChart)
{
    switch (GetPosicionLeyendaChart(pChart)) {
    case EMIPosicionLeyendaChart::Arriba: return Qt::AlignTop;
    case EMIPosicionLeyendaChart::Abajo: return Qt::AlignBottom;
    case EMIPosicionLeyendaChart::Izquierda: return Qt::AlignLeft;
    case EMIPosicionLeyendaChart::Derecha: return Qt::AlignRight;
    }
    // Reached only with a stored number that matches no enumerator; the result is an empty
    // alignment, with no flag set.
    return {};
}

int GetAnimacionQtChart(VCMapObjeto const *pChart)
{
    const int nAnimacion = int(GetAnimacionChart(pChart));
    // The numbers already agree with Qt Charts, so only the range is checked: 3 stays 3, while 4
    // or -1 turns the animations off.
    return nAnimacion >= 0 && nAnimacion <= int(EMIAnimacionChart::Todas) ? nAnimacion : 0;
}

int GetTemaQtChart(VCMapObjeto const *pChart)
{
    // The values of QChart::ChartTheme are in the same order, from Light on. Without a theme the result is Light.
    const int nTema = int(GetTemaChart(pChart));
    // Subtracting 1 skips Ninguno: Claro (1) gives 0 and Verde (8) gives 7. Since Ninguno and
    // Claro both give 0, use TieneTemaChart to tell them apart.
    return nTema >= int(EMITemaChart::Claro) && nTema <= int(EMITemaChart::Verde) ? nTema - 1 : 0;
}
