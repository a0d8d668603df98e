// A customizable report with charts of the application: one for all orders, and one for the lines of each order.
#include "catalogue/graphics/chart.h"
#include "catalogue/graphics/serie.h"
#include "designer/host/vcveradizodesigner.h"
#include "designer/vcveradizodesignermap.h"
#include "muestras/muestra.h"

// Adds a report sample in which charts are items on the page. Both charts are created first,
// because the XML needs the text that refers to them. The completed XML is stored as a constant,
// and a process with a menu entry previews it through that constant's id. In the template, %1 is
// the model id and %2 the chart in the header of a group whose expression is the constant 1, so it
// belongs to the whole list. %3 is the chart inside the detail, which repeats for each order.
static char const szConGraficosXml[] = R"X(<VERadizo version="2.20.1" name="Gráficos" type="report">
<options><language>es,en</language><pagesize>A4</pagesize><fontname>Inter</fontname><fontsize>10</fontsize></options>
<datasources><datasource id="orden" type="model" modelID="%1"/></datasources>
<details><detail datasource="orden" height="56">
  <items>
    <field ftype="tpl" posY="4" width="50" height="8" fontSize="13" fontWeight="bold" tr="1">
      <tr lang="es">Orden $D{#ID}</tr><tr lang="en">Order $D{#ID}</tr></field>
    <field posY="13" width="50" height="12" wordbreak="true">#CLIENTES.NAME</field>
    <graph classID="KorlanChart" resource="datasource" posX="50" width="120" height="56">%3</graph>
  </items>
  <groups><group id="Todas" groupExp="1"><groupheader height="84">
    <graph classID="KorlanChart" resource="datasource" width="170" height="80">%2</graph>
  </groupheader></group></groups>
</detail></details>
</VERadizo>)X";

// Creates a chart. Returns the text with which the report's item refers to it.
static QString GraficoDeInforme(VCMuestrario &m, char const *pszTabla, char const *pszID, char const *pszNombre, EMITipoSerie eTipo,
                                char const *pszCategoria, char const *pszValor, QString const &szProceso)
{
    VCMapObjeto *pGrafico = DeTabla(m.pAplicacion, EMITipoMapObjeto::Chart, pszTabla, pszID, pszNombre);
    SetModoLeyendaChart(pGrafico, EMIModoLeyendaChart::Oculta);
    SetFormatoNumericoLocalChart(pGrafico, true);
    VCMapObjeto *pSerie = Nuevo(pGrafico, EMITipoMapObjeto::Serie, "SERIE", "Importe|Amount");
    SetTipoSerie(pSerie, eTipo);
    SetCategoriaSerie(pSerie, Formula(pszCategoria));
    SetValorSerie(pSerie, Formula(pszValor));
    QString szTexto;
    // The id "orden" must be the same as that of the datasource in the XML. An empty szProceso
    // names no process, as for the totals; the lines chart passes the id of LINEAS_DE_ORDEN
    // instead.
    VCVERadizoDesignerMap::ComponeDataSourceColumnChart(szTexto, "orden", szProceso, pGrafico->GetFullID().GetTexto());
    return szTexto;
}

static void CreaInformeConGraficos(VCMuestrario &m)
{
    using T = EMITipoMapObjeto;
    QString szModelo;
    VCVERadizoDesigner::ComponerIdModelo(Tabla("ORDENES")->GetFullID().GetTexto(), {}, "#ID", szModelo);
    const QString szTodas = GraficoDeInforme(m, "ORDENES", "GRA_TOTALES", "Total de las órdenes|Total of the orders",
                                             EMITipoSerie::BarrasVerticales, "\"Nº \" + #ID", "#TOTAL", {});
    const QString szLineas = GraficoDeInforme(m, "LINEAS", "GRA_LINEAS", "Sus líneas|Its lines", EMITipoSerie::BarrasHorizontales,
                                              "#ARTICULOS.NAME", "#IMPORTE", De(T::Proceso, "LINEAS_DE_ORDEN")->GetFullID().GetTexto());
    // The call with several arguments replaces the markers in one pass, so a percent sign inside
    // an inserted text isn't taken for a marker. The numbers decide, not the positions: %3 comes
    // before %2 in the template.
    const QString szXml = QString::fromUtf8(szConGraficosXml).arg(szModelo, szTodas, szLineas);
    VCMapObjeto const *pXml = Nuevo(m.pAplicacion, T::Constante, "XML_GRAFICOS", szXml.toUtf8());
    char const szNombre[] = "Informe con gráficos|Report with charts";
    VCMapObjeto *pProceso = Proceso(m.pAplicacion, "CON_GRAFICOS", szNombre);
    // The indented commands work on the list that the first one loads, cut to 6 orders. The 0 goes
    // with a definition held in a constant, whereas the designer sample passes 1 with the path of
    // a file.
    Escribe(pProceso, "CargarLista | ORDENES | ID\n  CortarLista | 6\n  InformePersonalizablePrevisualizar | 0 | ~" + pXml->GetFullID().GetBytes());
    m.Entrada("Informes|Reports", "VER_CON_GRAFICOS", szNombre, {pProceso});
}

static const VCMuestra muestraConGraficos("personalizables con gráficos", CreaInformeConGraficos);
