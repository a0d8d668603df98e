// JavaScript in processes and in a form's handlers.
#include "catalogue/processes/eventoslot.h"
#include "catalogue/processes/proceso.h"
#include "catalogue/views/cesta.h"
#include "muestras/muestra.h"

static char const szScriptComun[] = R"(// For the other scripts.
function texto(espanol, ingles) {
    return theApp.currentLanguageIsoCode() == "es" ? espanol : ingles;
}

function todos(tabla, indice, caja) {
    var lista = new VRegisterList(theRoot);
    lista.setTable((caja || "TALLERDAT") + "/" + tabla);
    if (!lista.load(indice, []))
        throw texto("No se puede leer ", "Can't read ") + tabla;
    return lista;
}
)";

// The amounts are added as they are and rounded to two decimals just for the message. With no
// lines it says 0 and 0.00.
static char const szScriptImportes[] = R"(
var lineas = todos("LINEAS", "ORDENES"), suma = 0;
for (var i = 0; i < lineas.size(); i++)
    suma += lineas.readAt(i).fieldToDouble("IMPORTE");
alert(lineas.size() + texto(" líneas suman ", " lines add up to ") + suma.toFixed(2));
)";

// Reads the definition of the table and not its records, so it works the same with an empty table.
static char const szScriptCampos[] = R"(
var tabla = theApp.projectInfo("TALLERDAT").tableInfo("CLIENTES"), campos = [];
for (var i = 0; i < tabla.fieldCount(); i++)
    campos.push(tabla.fieldId(i) + ": " + tabla.fieldName(i));
alert(tabla.name() + "\n\n" + campos.join("\n"));
)";

// The file is written in full before it is opened for reading. The count takes the start elements
// called "cliente", so the root "clientes" and the closing tags are left out: three customers give
// 3.
static char const szScriptXml[] = R"(
["VFile", "VXmlReader", "VXmlWriter"].forEach(importClass);
var senda = theApp.cleanPath(theApp.clientCachePath() + "/clientes.xml");

var escritor = new VXmlWriter(todos("CLIENTES", "NAME"));
escritor.addInitialTag("clientes");
escritor.setRowTag("cliente");
escritor.addField("nombre", "NAME");
escritor.addField("nif", "NIF");
if (!escritor.writeFile(senda))
    throw texto("No se puede escribir ", "Can't write ") + senda;

var fichero = new VFile(senda), lector = new VXmlReader(), leidos = 0;
fichero.open(VFile.OpenModeReadOnly);
lector.setFile(fichero);
while (!lector.atEnd()) {
    if (lector.readNext() == VXmlReader.StartElement && lector.name() == "cliente")
        leidos++;
}
alert(leidos + texto(" clientes leídos de ", " customers read from ") + senda);
)";

// The entry for all the provinces is added before the loop, so it is the first one. Each of the
// others carries the ID of its province as data, which the filter compares.
static char const szScriptProvincias[] = R"(
var combo = theRoot.dataView().control("PROVINCIA"), provincias = "TALLERDAT/PROVINCIAS";
combo.addItem(texto("Todas", "All"), "");
for (var i = 0; i < theApp.staticTableItemCount(provincias); i++)
    combo.addItem(theApp.staticTableItemName(provincias, i), theApp.staticTableItemId(provincias, i));
)";

// Reads all the customers and copies the chosen ones to a new list, which keeps the order by name.
// The new list is told its table before anything is appended. A province that counts as false in
// JavaScript lets every customer through.
static char const szScriptFiltro[] = R"(
var formulario = theRoot.dataView(), combo = formulario.control("PROVINCIA");
var provincia = combo.itemData(combo.currentIndex), clientes = todos("CLIENTES", "NAME"), elegidos = new VRegisterList(theRoot);
elegidos.setTable("TALLERDAT/CLIENTES");
for (var i = 0; i < clientes.size(); i++) {
    var cliente = clientes.readAt(i);
    if (!provincia || cliente.fieldToString("PROVINCIAS") == provincia)
        elegidos.append(cliente);
}
formulario.control("VISTA").setList(elegidos);
)";

// Keeps data between runs, in a global variable and in a basket.
static char const szScriptCesta[] = R"(
var cuenta = theApp.globalVarToInt("MUESTRASDAT/JS_CUENTA"), cesta = new VRegisterList(theRoot);
theApp.appendToBasket("MUESTRAS/JS_CESTA", todos("CLIENTES", "NAME").readAt(cuenta));
theApp.setGlobalVar("MUESTRASDAT/JS_CUENTA", cuenta + 1);
theApp.getBasket("MUESTRAS/JS_CESTA", cesta);
theMainWindow.addDataView(VObjectInfo.TypeGrid, "TALLER/REJ_CLIENTES", cesta);
)";

static void CreaScripts(VCMuestrario &m)
{
    // Writes the common script and keeps the line that includes it. That line goes in front of
    // each script below, both in the processes and in the handlers.
    const QByteArray baInclude = "#include \"" + Fichero(m.pAplicacion, "js/comun.js", szScriptComun).toUtf8() + "\"\n";
    // Writes the script to a file of its own and gives the process the path. The handlers of the
    // form further down hold the text of the script instead.
    const auto proceso = [&](char const *pszID, char const *pszNombre, char const *pszSenda, char const *pszScript) {
        VCMapObjeto *pProceso = Proceso(m.pAplicacion, pszID, pszNombre);
        pProceso->SetDataPropiedad(FilaProceso::Lenguaje, qint8(1));
        pProceso->SetDataPropiedad(FilaProceso::FicheroScript, Fichero(m.pAplicacion, pszSenda, baInclude + pszScript));
        m.Entrada("Scripts", pszID, pszNombre, {pProceso});
    };
    proceso("JS_IMPORTES", "Sumar los importes|Add up the amounts", "js/importes.js", szScriptImportes);
    proceso("JS_CAMPOS", "Campos de los clientes|Customer fields", "js/campos.js", szScriptCampos);
    proceso("JS_XML", "Clientes a XML y de vuelta|Customers to XML and back", "js/xml.js", szScriptXml);
    // The script of the basket uses this variable as the position of the next customer by name: a
    // count of 3 takes the fourth one and leaves 4. It is in the data box and the basket in the
    // application box, which is why the script writes MUESTRASDAT for one and MUESTRAS for the
    // other.
    Variable(m.pDatos, "JS_CUENTA", EMITipoVariable::Numerico, 2);
    DeTabla(m.pAplicacion, EMITipoMapObjeto::Cesta, "CLIENTES", "JS_CESTA", "Clientes apartados|Customers set aside")
        ->SetDataPropiedad(FilaCesta::Rejilla, De(EMITipoMapObjeto::Rejilla, "REJ_CLIENTES")->GetFullID());
    proceso("JS_APARTAR", "Apartar otro cliente|Set another customer aside", "js/cesta.js", szScriptCesta);

    char const *pszNombre = "Clientes por provincia|Customers by province";
    // The form has no table, so the province is a control on a variable and not on a field.
    VCMapObjeto *pFormulario = Formulario(m.pAplicacion, nullptr, "F_JS_PROVINCIAS", pszNombre);
    Filas filas(pFormulario, 760, 420);
    // The scripts, the handler FILTRAR and the style sheet command all find the combo box by this
    // ID.
    ConId(filas.Variable(EMITipoControl::ComboBox, "", "Provincia|Province", 200), "PROVINCIA");
    VCMapObjeto const *pTodos = Busqueda(m.pAplicacion, "CLIENTES", "BUS_JS_CLIENTES", "Clientes|Customers", "NAME");
    // The search fills the view at first; later the filter puts its own list in it.
    filas.Vista({pTodos, De(EMITipoMapObjeto::Rejilla, "REJ_CLIENTES")}, 360);
    const auto manejador = [&](char const *pszID, EMISignalEventoConnect eSignal, char const *pszControl, char const *pszScript) {
        VCMapObjeto *pManejador = Manejador(pFormulario, pszID, eSignal, pszControl);
        SetLenguajeEventoSlot(pManejador, 1);
        SetFileScriptEventoSlot(pManejador, QString::fromUtf8(baInclude + pszScript));
    };
    // The list of provinces is filled once the form is initialised, when its controls can already
    // be found by ID.
    manejador("LLENAR", EMISignalEventoConnect::PostInicializado, "", szScriptProvincias);
    manejador("FILTRAR", EMISignalEventoConnect::ItemCambioSeleccionado, "PROVINCIA", szScriptFiltro);
    // The selector is the Qt class of the control, so the style suits a combo box and would do
    // nothing on another kind of control.
    const QString szEstilo = Fichero(m.pAplicacion, "css/destacado.css", "QComboBox { font-weight: bold; }\n");
    Escribe(Manejador(pFormulario, "VESTIR", EMISignalEventoConnect::OnShow), "InterfazEstablecerCSS_FileScript | PROVINCIA | " + szEstilo.toUtf8());
    m.Entrada("Scripts", "JS_PROVINCIAS", pszNombre, {pFormulario});
}

// "manejadores" asks for this example by its name, since it includes the common script written
// here. Changing the name here alone would stop the program when the examples are put in order.
static const VCMuestra muestraScripts("scripts", CreaScripts);
