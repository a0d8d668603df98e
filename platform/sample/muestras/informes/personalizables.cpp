// Customizable reports over the workshop's records: an invoice with a sub-report of lines, address labels, a cross table
// and a text file. Each definition is a constant; "%1" and "%2" stand for the model ids of its data sources.
#include "designer/host/vcveradizodesigner.h"
#include "muestras/muestra.h"

// Builds report definitions from XML templates and offers them in the menu as previews, a PDF, a
// printout and a text file. CreaPersonalizables first fills in the model ids and stores each
// definition as a constant, because the command text of the processes contains the ids of those
// constants. It then composes that text from shared pieces: a command that loads the list, the
// report command, and for files a closing message. The invoice uses two data sources, where the
// lines are a child of the order and are read by way of its dwDir.
static char const szFacturaXml[] = R"X(<VERadizo version="2.20.1" name="Factura" type="report">
<options>
  <language>es,en</language><pagesize>A4</pagesize><fontname>Inter</fontname><fontsize>10</fontsize><doublePass>true</doublePass>
</options>
<datasources>
  <datasource id="orden" type="model" modelID="%1"/>
  <datasource id="linea" type="model" modelID="%2" openRole="child" parentID="orden">$D{orden.dwDir}</datasource>
</datasources>
<variables><variable id="total" funcType="sum" scope="group">linea.#IMPORTE</variable></variables>
<pageheader height="32">
  <image width="18" height="18" format="2"><![CDATA[<svg xmlns="http://www.w3.org/2000/svg" width="64" height="64" viewBox="0 0 64 64">
    <rect width="64" height="64" rx="14" fill="#2f6fde"/><path d="M16 32l7-12h18l7 12z" fill="#bcd3f7"/>
    <rect x="8" y="31" width="48" height="12" rx="4" fill="#ffffff"/>
    <circle cx="20" cy="44" r="6" fill="#1f2933"/><circle cx="44" cy="44" r="6" fill="#1f2933"/></svg>]]></image>
  <field ftype="par" posX="23" posY="1" width="90" height="9" fontSize="17" fontWeight="bold">empresa</field>
  <label posX="23" posY="11" width="90" height="5" fontSize="9" forecolor="#616e7c">Calle del Motor, 12 · 28001 Madrid</label>
  <barcode barcodeType="20" resource="tpl" code="FAC-0" posX="148" width="22" height="18">FAC-$D{#ID}</barcode>
</pageheader>
<pagefooter height="8">
  <line toX="170" lineColor="#cbd2d9" lineWidth="0.2"/>
  <field ftype="tpl" posY="2" width="170" height="5" alignment="2" fontSize="8" forecolor="#616e7c" tr="1">
    <tr lang="es">Página $V{pageno} de $V{pagecount}</tr><tr lang="en">Page $V{pageno} of $V{pagecount}</tr></field>
</pagefooter>
<details><detail id="Linea" datasource="orden" height="9" altBackRowMode="odd" useDefaultAltBackRowColor="0" altBackRowColor="#f0f3f7">
  <items>
    <field posX="3" width="75" height="9" alignment="129" wordbreak="true">linea.#ARTICULOS.NAME</field>
    <field posX="78" width="22" height="9" alignment="130" type="num">linea.#CANTIDAD</field>
    <field posX="100" width="24" height="9" alignment="130" type="num" formatting="true" precision="2" localized="true">linea.#PRECIO</field>
    <field posX="124" width="17" height="9" alignment="130" type="num" blankifzero="true">linea.#DTO</field>
    <field posX="141" width="26" height="9" alignment="130" type="num" formatting="true" precision="2" localized="true">linea.#IMPORTE</field>
  </items>
  <groups><group id="Orden" groupExp="#ID" resetVariables="total" startsOnNewPage="true" reprintHeader="true">
    <groupheader height="45">
      <field ftype="tpl" width="90" height="9" fontSize="15" fontWeight="bold" forecolor="#2f6fde" tr="1">
        <tr lang="es">Factura $D{#ID}</tr><tr lang="en">Invoice $D{#ID}</tr></field>
      <field type="date" dateFormat="dd/MM/yyyy" posY="10" width="80" height="6">#FECHA</field>
      <field ftype="tpl" posY="16" width="90" height="6">$D{#VEHICULOS.NAME} · $D{#VEHICULOS.MATRICULA}</field>
      <field posX="90" width="80" height="9.5" alignment="66" fontSize="11" fontWeight="bold" wordbreak="true">#CLIENTES.NAME</field>
      <field ftype="tpl" posX="90" posY="10" width="80" height="6" alignment="2" tr="1">
        <tr lang="es">NIF $D{#CLIENTES.NIF}</tr><tr lang="en">Tax number $D{#CLIENTES.NIF}</tr></field>
      <field posX="90" posY="16" width="80" height="6" alignment="2">#CLIENTES.PROVINCIAS.NAME</field>
      <rectangle posY="36" width="170" height="8" lineStyle="nopen" fillStyle="solid" fillColor="#2f6fde"/>
      <label posX="3" posY="36" width="75" height="8" alignment="129" forecolor="#ffffff" fontWeight="bold" tr="1">
        <tr lang="es">Artículo</tr><tr lang="en">Part</tr></label>
      <label posX="78" posY="36" width="22" height="8" alignment="130" forecolor="#ffffff" fontWeight="bold" tr="1">
        <tr lang="es">Cantidad</tr><tr lang="en">Quantity</tr></label>
      <label posX="100" posY="36" width="24" height="8" alignment="130" forecolor="#ffffff" fontWeight="bold" tr="1">
        <tr lang="es">Precio</tr><tr lang="en">Price</tr></label>
      <label posX="124" posY="36" width="17" height="8" alignment="130" forecolor="#ffffff" fontWeight="bold" tr="1">
        <tr lang="es">Dto.</tr><tr lang="en">Disc.</tr></label>
      <label posX="141" posY="36" width="26" height="8" alignment="130" forecolor="#ffffff" fontWeight="bold" tr="1">
        <tr lang="es">Importe</tr><tr lang="en">Amount</tr></label>
    </groupheader>
    <groupfooter height="16">
      <line fromX="110" fromY="3" toX="170" toY="3" lineColor="#2f6fde" lineWidth="0.4"/>
      <label posX="110" posY="5" width="20" height="8" alignment="129" fontSize="13" fontWeight="bold">Total</label>
      <field ftype="var" posX="130" posY="5" width="37" height="8" alignment="130" fontSize="13" fontWeight="bold"
             type="num" formatting="true" precision="2" localized="true" arg="%3 €">total</field>
    </groupfooter>
  </group></groups>
</detail></details>
</VERadizo>)X";

// The measures add up to an A4 sheet of 210 by 297 mm. Across, 3 labels of 63.5, 2 gaps of 2.5 and
// 2 margins of 7.2 make 209.9. Down, 8 labels of 33.9 and 2 margins of 12.9 make exactly 297. If
// one of them changes, the others have to make up for it, and the detail's height must remain that
// of the label.
static char const szEtiquetasXml[] = R"X(<VERadizo version="2.20.1" name="Etiquetas" type="label">
<options>
  <pagesize>A4</pagesize><fontname>Inter</fontname><fontsize>9</fontsize>
  <topmargin>12.9</topmargin><bottommargin>12.9</bottommargin><leftmargin>7.2</leftmargin><rightmargin>7.2</rightmargin>
  <labelColumnCount>3</labelColumnCount><labelRowCount>8</labelRowCount><labelHGap>2.5</labelHGap>
  <labelWidth>63.5</labelWidth><labelHeight>33.9</labelHeight>
</options>
<datasources><datasource id="cliente" type="model" modelID="%1"/></datasources>
<details><detail datasource="cliente" height="33.9"><items>
  <rectangle posY="0.5" width="63.5" height="32.9" roundX="8" roundY="16" lineColor="#cbd2d9" lineWidth="0.2"/>
  <field posX="4" posY="5" width="56" height="10" fontSize="10" fontWeight="bold" wordbreak="true">#NAME</field>
  <field posX="4" posY="18" width="42" height="5">#PROVINCIAS.NAME</field>
  <field ftype="tpl" posX="4" posY="24" width="42" height="5" forecolor="#616e7c">Tel. $D{#TELEFONO}</field>
  <image resource="datasource" posX="48" posY="18" width="11" height="11" transformMode="smooth">#FOTO</image>
</items></detail></details>
</VERadizo>)X";

// The lines of all orders as a pivot table. "%2" to "%4" are replaced by attributes that several cells have in common.
static char const szCruzadaXml[] = R"X(<VERadizo version="2.20.1" name="Importes por estado y mes" type="report">
<options><language>es,en</language><pagesize>A4</pagesize><fontname>Inter</fontname><fontsize>10</fontsize></options>
<datasources><datasource id="linea" type="model" modelID="%1"/></datasources>
<reportheader height="40">
  <label width="170" height="10" fontSize="17" fontWeight="bold" tr="1">
    <tr lang="es">Importes por estado y mes</tr><tr lang="en">Amounts by status and month</tr></label>
  <label posY="10" width="170" height="5" fontSize="9" forecolor="#616e7c" tr="1">
    <tr lang="es">Las líneas de todas las órdenes, en euros</tr><tr lang="en">The lines of all orders, in euros</tr></label>
  <crosstab datasource="linea" posY="22" width="170" height="18" colWidth="28" totalColumnWidth="30" rowHeight="8" cellPadding="3"
            isPivot="1" ptSort="1" ptRow="#ORDENES.ESTADOS.NAME" ptValue="#IMPORTE"
            ptColumn='padLeft(year(#ORDENES.FECHA), 4) + "/" + padLeft(month(#ORDENES.FECHA), 2, "0")'>
    <cell ct="0" %2/>
    <cell ct="1" %2 alignment="130"/>
    <cell ct="2" %2 alignment="130"><text>Total</text></cell>
    <cell ct="3" alignment="129"><border pos="0" enabled="1" lineColor="#cbd2d9" lineWidth="0.2"/></cell>
    <cell ct="4" %3><border pos="0" enabled="1" lineColor="#cbd2d9" lineWidth="0.2"/></cell>
    <cell ct="5" %3 %4><border pos="0" enabled="1" lineColor="#cbd2d9" lineWidth="0.2"/></cell>
    <cell ct="6" %4 alignment="129"><text>Total</text></cell>
    <cell ct="7" %3 %4/>
    <cell ct="8" %3 %2/>
  </crosstab>
</reportheader>
</VERadizo>)X";
// Goes into the start tag of a cell, so it may hold nothing but attributes. It has no alignment,
// because cells 1 and 2 add their own and XML forbids the same attribute twice in a tag.
static char const szCeldaCabecera[] = R"(fontWeight="bold" foreColor="#ffffff" bgMode="1" fillStyle="solid" fillColor="#2f6fde")";
// Brings its own alignment, so the cells that use %3 must not set another one. It shares no
// attribute name with the header or total attributes, which lets cells 5, 7 and 8 combine them.
static char const szCeldaImporte[] = R"(dt="1" formatting="1" precision="2" localized="1" blankIfZero="1" alignment="130")";
// Sets the font weight and the fill just as szCeldaCabecera does, so a cell can take %2 or %4 but
// not both.
static char const szCeldaTotal[] = R"(fontWeight="bold" bgMode="1" fillStyle="solid" fillColor="#f0f3f7")";

// The template names no model. The export command receives it together with the labels definition,
// whose data source supplies the customers.
static char const szPlantillaClientes[] = R"X(<!-- BEGIN {D.Detail1} -->
$D{#NIF};$D{#NAME};$D{#PROVINCIAS.NAME}
<!-- END -->)X";

static QString IdDeModelo(char const *pszTabla, char const *pszProceso, char const *pszOrden)
{
    QString szId;
    // A null pszProceso means that the model has no process, and an empty text is passed on.
    // Otherwise the process is looked up by its id, so it has to be created before this runs.
    const QString szProceso = pszProceso ? De(EMITipoMapObjeto::Proceso, pszProceso)->GetFullID().GetTexto() : QString();
    VCVERadizoDesigner::ComponerIdModelo(Tabla(pszTabla)->GetFullID().GetTexto(), szProceso, QString::fromLatin1(pszOrden), szId);
    return szId;
}

// Creates a constant with that text. Returns the formula that refers to it.
static QByteArray ConstanteDeInforme(VCMapCaja *pCaja, char const *pszID, QString const &szTexto)
{
    // The text is stored as UTF-8, which keeps the accents and the euro sign of the templates. The
    // "~" before the id marks a reference to the constant, so the commands carry the id and not
    // the XML itself.
    return "~" + Nuevo(pCaja, EMITipoMapObjeto::Constante, pszID, szTexto.toUtf8())->GetFullID().GetBytes();
}

static void CreaPersonalizables(VCMuestrario &m)
{
    // Two arguments replace %1 and %2 and leave the "%3 €" of the total field as it is, for the
    // report to fill in. A third argument here would overwrite that marker. The designer sample
    // looks up XML_FACTURA by this id, so a new name must be changed there too.
    const QByteArray baFactura = ConstanteDeInforme(m.pAplicacion, "XML_FACTURA", QString::fromUtf8(szFacturaXml)
        .arg(IdDeModelo("ORDENES", nullptr, "#ID"), IdDeModelo("LINEAS", "LINEAS_DE_ORDEN", "#ARTICULOS.NAME")));
    const QByteArray baEtiquetas = ConstanteDeInforme(m.pAplicacion, "XML_ETIQUETAS", QString::fromUtf8(szEtiquetasXml)
        .arg(IdDeModelo("CLIENTES", nullptr, "#NAME")));
    // A marker that occurs several times is replaced at each place, so one call formats the nine
    // cells. The column key of this table pads the month to two digits: March 2024 gives
    // "2024/03", which as text sorts before "2024/10", whereas "2024/3" would sort after it.
    const QByteArray baCruzada = ConstanteDeInforme(m.pAplicacion, "XML_CRUZADA", QString::fromUtf8(szCruzadaXml)
        .arg(IdDeModelo("LINEAS", nullptr, ""), szCeldaCabecera, szCeldaImporte, szCeldaTotal));
    const QByteArray baPlantilla = ConstanteDeInforme(m.pAplicacion, "PLANTILLA_CLIENTES", QString::fromUtf8(szPlantillaClientes));
    // The inner quotes belong to the command text, where the value is a text literal. The part
    // before the colon must match the invoice's field of type "par", which prints the value in the
    // page header.
    const QByteArray baEmpresa = R"("empresa:Taller Hermanos Ruiz")";
    // Creates the process and its menu entry under the same name. The id of the entry is derived
    // from that of the process: FACTURA gives VER_FACTURA. The lambda holds m by reference and
    // isn't used beyond this function.
    const auto entrada = [&m](QByteArray const &baID, char const *pszNombre, QByteArray const &baTexto) {
        VCMapObjeto *pProceso = Proceso(m.pAplicacion, baID, pszNombre);
        Escribe(pProceso, baTexto);
        m.Entrada("Informes|Reports", "VER_" + baID, pszNombre, {pProceso});
    };
    // The text starts with a line break and no indentation, so the message comes after the block
    // of the loaded list and not inside it. baSenda is an expression and not a finished path; it
    // is joined to the message with a "+" that is evaluated when the process runs.
    const auto avisa = [](QByteArray const &baSenda) { return "\nMensaje | " + Bilingue("Escrito en |Written to ") + " + " + baSenda; };

    // Ends in a line break and two spaces, so that the command appended to it is nested under the
    // load and receives its list. The value 4 restricts the load to one order; baLosClientes has
    // no such value and covers the customers in order of ID.
    const QByteArray baLaOrden = "CargarLista | ORDENES | ID | 4\n  ";
    const QByteArray baLosClientes = "CargarLista | CLIENTES | ID\n  ";
    // The file name is quoted within the expression because the process evaluates it. The same
    // variable goes to the export and to the message, so the path shown is the one written.
    const QByteArray baPdf = R"(sysCacheClientPath + "factura.pdf")";
    const QByteArray baCsv = R"(sysCacheClientPath + "clientes.csv")";
    entrada("FACTURA", "Factura de la orden 4|Invoice for order 4",
            baLaOrden + "InformePersonalizablePrevisualizar | 0 | " + baFactura + " | " + baEmpresa);
    entrada("FACTURA_PDF", "Factura en PDF|Invoice as PDF",
            baLaOrden + "InformePersonalizableExportar | 0 | " + baFactura + " | 0 | " + baPdf + " | " + baEmpresa + avisa(baPdf));
    // OFICINA takes the place that the path has in the PDF export. No file results, so there is no
    // closing message.
    entrada("FACTURA_IMPRESA", "Imprimir la factura|Print the invoice",
            baLaOrden + "InformePersonalizableImprimir | 0 | " + baFactura + " | 0 | OFICINA | " + baEmpresa);
    entrada("ETIQUETAS", "Etiquetas de los clientes|Address labels", baLosClientes + "InformePersonalizablePrevisualizar | 0 | " + baEtiquetas);
    // No company parameter is passed, as this definition has no field of type "par".
    entrada("CRUZADA", "Importes por estado y mes|Amounts by status and month",
            "CargarLista | LINEAS | ORDENES\n  InformePersonalizablePrevisualizar | 0 | " + baCruzada);
    // Takes two constants: the labels definition for the data and the template for the layout of
    // the text.
    entrada("CLIENTES_CSV", "Clientes en un fichero de texto|Customers as a text file",
            baLosClientes + "InformePersonalizableExportarTexto | 0 | " + baEtiquetas + " | 0 | " + baPlantilla + " | " + baCsv + avisa(baCsv));
}

// The designer sample names "personalizables" in its last argument, since it needs the invoice
// constant created here. The two texts must stay equal.
static const VCMuestra muestraPersonalizables("personalizables", CreaPersonalizables);
