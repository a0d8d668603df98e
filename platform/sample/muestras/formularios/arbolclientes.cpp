// A tree widget that a script fills with provinces, their clients and the clients' vehicles.
// It opens the forms of clients and vehicles.
#include "catalogue/processes/eventoslot.h"
#include "muestras/muestra.h"

// Fills the tree from the top down, because a child needs the item of its parent. items finds a
// province's item by its identifier, and deCodigo does the same for clients. A client whose
// province isn't there gets no item, and neither do that client's vehicles. The patterns say which
// fields fill the two columns and which forms add, edit and delete a record. At the end the first
// client of the first province is opened and selected.
static char const szScriptArbol[] = R"(
var arbol = theRoot.dataView().control("ARBOL"), es = theApp.currentLanguageIsoCode() == "es";
arbol.setHeaderLabels(es ? ["Nombre", "Teléfono o matrícula"] : ["Name", "Phone or registration"]);
arbol.setColumnWidth(0, 340);

function patron(tabla, segundaColumna, formulario, baja) {
    var nuevo = arbol.createItemRegPattern();
    nuevo.setTable("TALLERDAT/" + tabla);
    nuevo.setIdFieldText(0, "NAME");
    nuevo.setIdFieldIcon(0, "FOTO");
    nuevo.setIdFieldText(1, segundaColumna);
    nuevo.setNewRecordForm("TALLER/" + formulario);
    nuevo.setEditForm("TALLER/" + formulario);
    nuevo.setDeleteForm("TALLER/" + baja);
    return nuevo;
}
var deClientes = patron("CLIENTES", "TELEFONO", "F_CLIENTE", "B_CLIENTE");
var deVehiculos = patron("VEHICULOS", "MATRICULA", "F_VEHICULO", "B_VEHICULO");
deClientes.addChildPattern(deVehiculos);

var provincias = "TALLERDAT/PROVINCIAS", items = {};
for (var i = 0; i < theApp.staticTableItemCount(provincias); i++) {
    var item = items[theApp.staticTableItemId(provincias, i)] = arbol.addTopLevelItem();
    item.setText(0, theApp.staticTableItemName(provincias, i));
    item.setForegroundColor(0, 47, 111, 222);
}

function lista(tabla, indice) {
    var fichas = new VRegisterList(theRoot);
    fichas.setTable("TALLERDAT/" + tabla);
    fichas.load(indice, []);
    return fichas;
}
// All vehicles at once: far from the server, asking for those of each client takes minutes.
var clientes = lista("CLIENTES", "NAME"), vehiculos = lista("VEHICULOS", "ID"), deCodigo = {};
for (var i = 0; i < clientes.size(); i++) {
    var cliente = clientes.readAt(i), provincia = items[cliente.fieldToString("PROVINCIAS")];
    if (provincia)
        deCodigo[cliente.fieldToString("ID")] = provincia.addChildRegister(cliente, deClientes);
}
for (var i = 0; i < vehiculos.size(); i++) {
    var vehiculo = vehiculos.readAt(i), dueno = deCodigo[vehiculo.fieldToString("CLIENTES")];
    if (dueno)
        dueno.addChildRegister(vehiculo, deVehiculos);
}
var primero = arbol.topLevelItem(0).child(0);
arbol.expandItem(primero.parentItem());
arbol.expandItem(primero);
arbol.setCurrentItem(primero, 0);
)";

static void CreaArbolDeClientes(VCMuestrario &m)
{
    char const *pszNombre = "Árbol de clientes y vehículos|Tree of customers and vehicles";
    // Belongs to no table, hence the nullptr: the script loads the records itself.
    VCMapObjeto *pFormulario = Formulario(m.pAplicacion, nullptr, "F_ARBOL_CLIENTES", pszNombre);
    // The script finds the widget by the identifier ARBOL, so both must change together.
    ConId(Filas(pFormulario, 600, 440).Ancho(EMITipoControl::TreeWidget, "", 416), "ARBOL");
    // Runs the script once the form has been initialised; before that, the script could not count
    // on finding the tree.
    VCMapObjeto *pLlenar = Manejador(pFormulario, "LLENAR", EMISignalEventoConnect::PostInicializado);
    SetLenguajeEventoSlot(pLlenar, 1);
    // The script has accented letters in its column titles, which fromUtf8 keeps intact.
    SetFileScriptEventoSlot(pLlenar, QString::fromUtf8(szScriptArbol));
    m.Entrada("Formularios|Forms", "VER_ARBOL_CLIENTES", pszNombre, {pFormulario});
}

// Brings no records of its own: the tree shows those of the workshop's tables in TALLERDAT.
static const VCMuestra muestraArbolClientes("arbolclientes", CreaArbolDeClientes);
