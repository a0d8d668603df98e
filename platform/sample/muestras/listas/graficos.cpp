// Charts: bars, a ring and curves over the workshop's records.
#include "catalogue/genericos.h"
#include "catalogue/graphics/chart.h"
#include "catalogue/graphics/eje.h"
#include "catalogue/graphics/serie.h"
#include "muestras/muestra.h"

// Creates three charts over the records, each with a search and a menu entry of its own.
// GraficoDeMuestra sets what they have in common and returns the chart, to which SerieDeMuestra
// and EjeDeValores then add a series and an axis. The ids derive from the chart's: GRA_MESES gives
// BUS_GRA_MESES and VER_GRA_MESES, so a chart id must not be used twice.
static VCMapObjeto *GraficoDeMuestra(VCMuestrario &m, char const *pszTabla, char const *pszID, char const *pszNombre)
{
    VCMapObjeto *pGrafico = DeTabla(m.pAplicacion, EMITipoMapObjeto::Chart, pszTabla, pszID, pszNombre);
    // Sorting goes by the category, not by its displayed text. That is why the month charts use
    // "MM" as the category: "04" follows "03", whereas the names of the months would sort
    // alphabetically.
    SetOrdenarPorChart(pGrafico, EMIOrdenarPorChart::Categorias);
    SetFormatoNumericoLocalChart(pGrafico, true);
    SetDuracionAnimacionChart(pGrafico, 400);
    SetTipoDeMenupopupChart(pGrafico, EMITipoDeMenupopupGeneric::PorDefecto);
    VCMapObjeto *pTodas = Busqueda(m.pAplicacion, pszTabla, QByteArray("BUS_") + pszID, pszNombre, "ID");
    m.Entrada("Gráficos|Charts", QByteArray("VER_") + pszID, pszNombre, {pTodas, pGrafico});
    return pGrafico;
}

static VCMapObjeto *SerieDeMuestra(VCMapObjeto *pGrafico, EMITipoSerie eTipo, char const *pszNombre, char const *pszCategoria, char const *pszValor)
{
    VCMapObjeto *pSerie = Nuevo(pGrafico, EMITipoMapObjeto::Serie, "SERIE", pszNombre);
    SetTipoSerie(pSerie, eTipo);
    SetCategoriaSerie(pSerie, Formula(pszCategoria));
    SetValorSerie(pSerie, Formula(pszValor));
    return pSerie;
}

// nLineas: number of grid lines. 0: lines at round numbers.
static VCMapObjeto *EjeDeValores(VCMapObjeto *pGrafico, char const *pszNombre, int nLineas)
{
    VCMapObjeto *pEje = Nuevo(pGrafico, EMITipoMapObjeto::Eje, "VALORES", pszNombre);
    SetTipoEje(pEje, EMITipoEje::Valores);
    SetDecimalesEtiquetasEje(pEje, Formula("0"));
    // The cast keeps 8 bits, so nLineas must lie between 0 and 255; 256 would become 0 and select
    // round numbers.
    SetNumeroLineasRejillaEje(pEje, quint8(nLineas));
    return pEje;
}

static void CreaGraficos(VCMuestrario &m)
{
    VCMapObjeto *pGrafico = GraficoDeMuestra(m, "ORDENES", "GRA_MESES", "Órdenes por mes|Orders by month");
    SetModoLeyendaChart(pGrafico, EMIModoLeyendaChart::Oculta);
    // Each order contributes the value 1, so the bar of a month shows how many orders it has:
    // three orders in March make a bar of 3.
    VCMapObjeto *pSerie = SerieDeMuestra(pGrafico, EMITipoSerie::BarrasVerticales, "Órdenes|Orders", "formatDate(#FECHA, \"MM\")", "1");
    SetTextoCategoriaSerie(pSerie, Formula("formatDate(#FECHA, \"MMM\")"));
    SetModoVisibilidadEtiquetasSerie(pSerie, EMIModoVisibilidadEtiquetasSerie::Fuera);
    SetAnchoBarraSerie(pSerie, 70);
    EjeDeValores(pGrafico, "Órdenes|Orders", 0);

    pGrafico = GraficoDeMuestra(m, "CLIENTES", "GRA_LIMITES", "Crédito por provincia|Credit by province");
    SetPosicionLeyendaChart(pGrafico, EMIPosicionLeyendaChart::Derecha);
    pSerie = SerieDeMuestra(pGrafico, EMITipoSerie::Tartas, "Límite|Limit", "#PROVINCIAS", "#LIMITE");
    // Shows the share of the total: 250 out of 1000 gives "25 %". With a total of 0, max makes the
    // divisor 1 and avoids a division by zero.
    SetTextoCategoriaSerie(pSerie, Formula("#PROVINCIAS.NAME + \" \" + round(100 * sysSerieValue / max(sysSerieTotal, 1), 0) + \" %\""));
    SetModoVisibilidadEtiquetasSerie(pSerie, EMIModoVisibilidadEtiquetasSerie::Fuera);
    SetDiametroInteriorTartaSerie(pSerie, 50);

    pGrafico = GraficoDeMuestra(m, "ORDENES", "GRA_ESTADOS", "Importes por mes y estado|Amounts by month and status");
    SetPosicionLeyendaChart(pGrafico, EMIPosicionLeyendaChart::Abajo);
    pSerie = SerieDeMuestra(pGrafico, EMITipoSerie::Curvas, "Total", "formatDate(#FECHA, \"MM\")", "#TOTAL");
    SetTextoCategoriaSerie(pSerie, Formula("formatDate(#FECHA, \"MMM\")"));
    // Splits the single series into one curve per status name. The filter on the next line admits
    // the statuses "T" and "F", so at most those two contribute.
    SetAgrupamientoSerie(pSerie, Formula("#ESTADOS.NAME"));
    SetFormulaFiltroSerie(pSerie, Formula("#ESTADOS = \"T\" | #ESTADOS = \"F\""));
    SetVisibilidadEtiquetasSerie(pSerie, false);
    VCMapObjeto *pEje = EjeDeValores(pGrafico, "Total", 6);
    SetMinimoEje(pEje, Formula("0"));
    // The inner quotes make the suffix a text literal, as the property takes a formula.
    SetSufijoEtiquetasEje(pEje, Formula("\" €\""));
}

static const VCMuestra muestraGraficos("graficos", CreaGraficos);
