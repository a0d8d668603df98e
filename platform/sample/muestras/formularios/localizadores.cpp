// Locators (localizadores: search dialogs) for clients, by any index, and for orders, by a form.
// An action, a process and a script open them.
#include "catalogue/processes/proceso.h"
#include "catalogue/views/indicelocalizador.h"
#include "catalogue/views/localizador.h"
#include "muestras/muestra.h"

// Creates two locators and the three menu entries that use them. A locator is built around a grid
// that shows the records found; the one for clients accepts every index of the table, while the
// one for orders lists its own. The entries open them in different ways: directly together with a
// form, from a step of a process, and from a script. The process and the script refer to their
// locator by name inside a text, so a new name has to be changed there as well.
static VCMapObjeto *Localizador(VCMapCaja *pCaja, char const *pszTabla, char const *pszID, char const *pszNombre, VCMapObjeto *pRejilla)
{
    pRejilla->SetEstilos(pRejilla->GetEstilos() | VCMapObjeto::Privado);         // not offered to users as a list
    VCMapObjeto *pLocalizador = DeTabla(pCaja, EMITipoMapObjeto::Localizador, pszTabla, pszID, pszNombre);
    pLocalizador->SetDataPropiedad(FilaLocalizador::Rejilla, pRejilla->GetFullID());
    return pLocalizador;
}

// The index is a child object of the locator. It is returned so that the caller can add a form to
// it, as the index by date does.
static VCMapObjeto *IndiceDeLocalizador(VCMapObjeto *pLocalizador, char const *pszIndice)
{
    VCMapObjeto *pIndice = pLocalizador->NewObjeto(EMITipoMapObjeto::IndiceLocalizador);
    pIndice->SetDataPropiedad(FilaIndiceLocalizador::Indice, Id(pszIndice));
    return pIndice;
}

static VCMapObjeto *LocalizadorDeClientes(VCMapCaja *pCaja)
{
    VCMapObjeto *pRejilla = Rejilla(pCaja, "CLIENTES", "REJ_LOC_CLIENTES", "Clientes|Customers");
    Estira(Columna(pRejilla, "#NAME", "Nombre|Name", 260));
    Columna(pRejilla, "#ID", "Nº|No.", 60, true);
    Columna(pRejilla, "#NIF", "NIF", 110);
    Columna(pRejilla, "#PROVINCIAS.NAME", "Provincia|Province", 110);
    VCMapObjeto *pLocalizador = Localizador(pCaja, "CLIENTES", "LOC_CLIENTES", "Localizar un cliente|Find a customer", pRejilla);
    // With this set, no IndiceDeLocalizador is needed for the clients.
    pLocalizador->SetDataPropiedad(FilaLocalizador::TodosLosIndices, true);
    return pLocalizador;
}

static VCMapObjeto *LocalizadorDeOrdenes(VCMapCaja *pCaja)
{
    VCMapObjeto *pFormulario = Formulario(pCaja, "ORDENES", "P_LOC_FECHA", "Desde el día|From");
    Filas(pFormulario, 360, 48).Campo(EMITipoControl::EdicionFecha, "#FECHA", 130);
    VCMapObjeto *pRejilla = Rejilla(pCaja, "ORDENES", "REJ_LOC_ORDENES", "Órdenes|Orders");
    Columna(pRejilla, "#ID", "Orden|Order", 70, true);
    Columna(pRejilla, "#FECHA", "Fecha|Date", 100);
    Estira(Columna(pRejilla, "#CLIENTES.NAME", "Cliente|Customer", 260));
    Columna(pRejilla, "#ESTADOS.NAME", "Estado|Status", 110);
    VCMapObjeto *pLocalizador = Localizador(pCaja, "ORDENES", "LOC_ORDENES", "Localizar una orden|Find an order", pRejilla);
    // The index by date asks for its value with the small form created above, which has one field,
    // #FECHA. The index by ID goes without a form of its own.
    IndiceDeLocalizador(pLocalizador, "FECHA")->SetDataPropiedad(FilaIndiceLocalizador::FormularioDePersonalizacion, pFormulario->GetFullID());
    IndiceDeLocalizador(pLocalizador, "ID");
    return pLocalizador;
}

// exec() tells whether a client was chosen, and result() is read just in that case, so a cancelled
// search shows no message.
static char const szScriptLocalizar[] = R"(
importClass("VFinder");
var localizador = new VFinder(theRoot);
localizador.setFinder("MUESTRAS/LOC_CLIENTES");
if (localizador.exec())
    alert(localizador.result().fieldToString("NAME") + ": " + localizador.result().fieldToString("TELEFONO"));
)";

static void CreaLocalizadores(VCMuestrario &m)
{
    char const *pszMenu = "Formularios|Forms";
    m.Entrada(pszMenu, "LOCALIZAR_CLIENTE", "Localizar un cliente|Find a customer",
              {LocalizadorDeClientes(m.pAplicacion), De(EMITipoMapObjeto::Formulario, "F_CLIENTE")});

    // The result isn't kept, because the process below finds the locator by its name, LOC_ORDENES.
    LocalizadorDeOrdenes(m.pAplicacion);
    VCMapObjeto *pProceso = Proceso(m.pAplicacion, "CLIENTE_DE_ORDEN", "¿De quién es esta orden?|Whose order is this?");
    // The indent puts the message inside the search step, so it works on the order found and
    // reaches the client through the link of that order.
    Escribe(pProceso, "EjecutarLocalizador | LOC_ORDENES\n"
                      "  Mensaje | #CLIENTES.NAME");
    m.Entrada(pszMenu, "CLIENTE_DE_ORDEN", "¿De quién es esta orden?|Whose order is this?", {pProceso});

    VCMapObjeto *pScript = Proceso(m.pAplicacion, "JS_TELEFONO", "Teléfono de un cliente|A customer's phone number");
    pScript->SetDataPropiedad(FilaProceso::Lenguaje, qint8(1));
    // The process keeps a reference to the file, not the text of the script.
    pScript->SetDataPropiedad(FilaProceso::FicheroScript, Fichero(m.pAplicacion, "js/telefono.js", szScriptLocalizar));
    m.Entrada(pszMenu, "JS_TELEFONO", "Teléfono de un cliente|A customer's phone number", {pScript});
}

static const VCMuestra muestraLocalizadores("localizadores", CreaLocalizadores);
