// The clients in several views, with all the commands of a list, and baskets to drag them into.
#include "catalogue/forms/drop.h"
#include "catalogue/frames/dock.h"
#include "catalogue/frames/lanzadoraction.h"
#include "catalogue/frames/toolbar.h"
#include "catalogue/grids/rejilla.h"
#include "catalogue/lists/combobox.h"
#include "catalogue/lists/listview.h"
#include "catalogue/views/alternadorlista.h"
#include "catalogue/views/cesta.h"
#include "muestras/muestra.h"

// Builds the customer views of the sample: a switcher between a grid and a list of names, a
// drop-down list, and two baskets that customers are dragged into. Objects refer to each other by
// id, so the parts are created before the switcher, toolbar, baskets or dock that point to them.
// The views for editing share the forms F_CLIENTE and B_CLIENTE, which this function looks up and
// which must therefore exist beforehand. CreaCartera calls the builders and pairs the views with
// one common search in the menu.
static VCIdentificadorTotal FormularioDeCartera(char const *pszID) { return IdTotal(De(EMITipoMapObjeto::Formulario, pszID)); }

static VCMapObjeto *RejillaDeCartera(VCMapCaja *pCaja)
{
    VCMapObjeto *pRejilla = Rejilla(pCaja, "CLIENTES", "REJ_CARTERA", "Tabla de clientes|Customer table");
    // Adds the drag style to the styles the grid already has; assigning it alone would drop them.
    // Dragging copies, so a customer put into a basket also stays in this list.
    pRejilla->SetEstilos(pRejilla->GetEstilos() | VCMapObjeto::ArrastrableCopiar);
    SetMultiseleccionRejilla(pRejilla, true);
    SetTipoDeMenupopupRejilla(pRejilla, EMITipoDeMenupopupGeneric::PorDefectoExtendido);
    // Adding and modifying open the same form, while deleting has a form of its own. The list of
    // names and the drop-down list follow the same scheme.
    SetFormularioAltaRejilla(pRejilla, FormularioDeCartera("F_CLIENTE"));
    SetFormularioModificacionRejilla(pRejilla, FormularioDeCartera("F_CLIENTE"));
    SetFormularioBajaRejilla(pRejilla, FormularioDeCartera("B_CLIENTE"));
    Estira(Columna(pRejilla, "#NAME", "Nombre|Name", 230));
    Columna(pRejilla, "#ID", "Nº|No.", 60, true);
    Columna(pRejilla, "#TELEFONO", "Teléfono|Phone", 110);
    Columna(pRejilla, "#PROVINCIAS.NAME", "Provincia|Province", 110);
    SumaEnPie(Columna(pRejilla, "#LIMITE", "Límite|Limit", 110, true));
    return pRejilla;
}

static VCMapObjeto *NombresDeCartera(VCMapCaja *pCaja)
{
    VCMapObjeto *pVista = DeTabla(pCaja, EMITipoMapObjeto::ListView, "CLIENTES", "LV_CARTERA", "Nombres de clientes|Customer names");
    // Makes the names draggable as well, so the baskets can be filled from either view of the
    // switcher.
    pVista->SetEstilos(pVista->GetEstilos() | VCMapObjeto::ArrastrableCopiar);
    SetViewModeListView(pVista, EMIViewModeListView::Lista);
    SetWrappingListView(pVista, true);
    SetEspaciadoListView(pVista, 3);
    SetFormulaContenidoListView(pVista, Formula("#NAME"));
    SetFormularioAltaListView(pVista, FormularioDeCartera("F_CLIENTE"));
    SetFormularioModificacionListView(pVista, FormularioDeCartera("F_CLIENTE"));
    SetFormularioBajaListView(pVista, FormularioDeCartera("B_CLIENTE"));
    return pVista;
}

static VCMapObjeto *DesplegableDeCartera(VCMapCaja *pCaja)
{
    VCMapObjeto *pCombo = DeTabla(pCaja, EMITipoMapObjeto::ComboBox, "CLIENTES", "CB_CARTERA", "Desplegable de clientes|Customer drop-down list");
    SetFormulaContenidoComboBox(pCombo, Formula("#NAME"));
    SetFormularioAltaComboBox(pCombo, FormularioDeCartera("F_CLIENTE"));
    SetFormularioModificacionComboBox(pCombo, FormularioDeCartera("F_CLIENTE"));
    SetFormularioBajaComboBox(pCombo, FormularioDeCartera("B_CLIENTE"));
    return pCombo;
}

static VCMapObjeto *AlternadorDeCartera(VCMapCaja *pCaja)
{
    VCMapObjeto *pAlternador = DeTabla(pCaja, EMITipoMapObjeto::AlternadorLista, "CLIENTES", "ALT_CARTERA", "Cartera de clientes|Customer portfolio");
    // The number is the slot of the view and not a running count: the grid takes 0 and the names
    // take 2, with 1 left unset.
    SetIdObjetoAlternadorLista(pAlternador, 0, IdTotal(RejillaDeCartera(pCaja)));
    SetIdObjetoAlternadorLista(pAlternador, 2, IdTotal(NombresDeCartera(pCaja)));

    VCMapObjeto *pBarra = Nuevo(pCaja, EMITipoMapObjeto::Toolbar, "TB_CARTERA", "Cartera|Portfolio");
    SetEstiloToolbar(pBarra, EMIEstiloToolbar::IconoYTextoAlLado);
    using S = EMIMenuStockLanzadorAction;
    // These buttons open menus that the platform provides, so they need no action or handler,
    // unless one is added by hand as for the names below.
    for (const S eMenu : {S::VistasAlternativas, S::ListaExtendida, S::Cestas}) {
        VCMapObjeto *pLanzador = pBarra->NewObjeto(EMITipoMapObjeto::LanzadorAction);
        SetEstiloLanzadorAction(pLanzador, EMIEstiloLanzadorAction::MenuEnStock);
        pLanzador->SetDataPropiedad(FilaLanzadorAction::MenuEnStock, static_cast<signed char>(eMenu));
    }
    // The action runs no command of its own but fires a signal, which the handler on the switcher
    // picks up.
    VCMapObjeto *pSoloNombres = Accion(pCaja, "SOLO_NOMBRES", "Solo los nombres|Names only", EMIComandoAction::DispararSenal);
    Lanzador(pBarra, pSoloNombres);
    // The id in the command must be that of the list made by NombresDeCartera. The next statement
    // takes the first event connection of the switcher and ties it to the action, so this handler
    // has to be the first one created there.
    Escribe(Manejador(pAlternador, "A_NOMBRES", EMISignalEventoConnect::AccionDisparada), "InterfazCambiarVistaAlternador | | LV_CARTERA");
    (*pAlternador->GetSubcaja(EMITipoMapObjeto::EventoConnect)->begin())->SetDataPropiedad(FilaEventoConnect::Accion, pSoloNombres->GetFullID());
    SetToolbarAlternadorLista(pAlternador, pBarra->GetFullID());
    return pAlternador;
}

static void CestasDeCartera(VCMuestrario &m)
{
    VCMapObjeto *pRejilla = Rejilla(m.pAplicacion, "CLIENTES", "REJ_CESTA", "Clientes apartados|Customers set aside");
    SetMultiseleccionRejilla(pRejilla, true);
    Estira(Columna(pRejilla, "#NAME", "Nombre|Name", 230));
    Columna(pRejilla, "#TELEFONO", "Teléfono|Phone", 100);
    // Receives the dropped customers as its input list and adds them to its output list. Origin
    // and destination are both lists of CLIENTES.
    VCMapObjeto *pSoltar = Proceso(m.pAplicacion, "SOLTAR_CLIENTES", "Apartar clientes|Set customers aside", EMIOrigenDeDatos::Lista, "CLIENTES");
    Escribe(ConDestino(pSoltar, EMIOrigenDeDatos::Lista, "CLIENTES"), "AddListaSalida");
    // The drop belongs to the grid and not to a basket. Both baskets show this grid, so one
    // definition serves the two of them.
    VCMapObjeto *pDrop = Nuevo(pRejilla, EMITipoMapObjeto::Drop, "CLIENTES");
    pDrop->SetDataPropiedad(FilaDrop::TablaOrigen, Tabla("CLIENTES")->GetFullID());
    pDrop->SetDataPropiedad(FilaDrop::Proceso, pSoltar->GetFullID());

    VCMapObjeto *pLlamar = DeTabla(m.pAplicacion, EMITipoMapObjeto::Cesta, "CLIENTES", "CES_LLAMAR", "Por llamar|To call");
    VCMapObjeto *pVisitar = DeTabla(m.pAplicacion, EMITipoMapObjeto::Cesta, "CLIENTES", "CES_VISITAR", "Por visitar|To visit");
    for (VCMapObjeto *pCesta : {pLlamar, pVisitar})
        pCesta->SetDataPropiedad(FilaCesta::Rejilla, pRejilla->GetFullID());
    VCMapObjeto *pDock = Nuevo(m.pMarco, EMITipoMapObjeto::Dock, "POR_LLAMAR");
    SetIdObjetoDock(pDock, IdTotal(pLlamar));
    SetPosicionDock(pDock, EMIPosicionDock::Derecha);
    // The formula is constantly 0, so the dock is hidden at the start. The menu process below is
    // what brings it up.
    SetCondicionVisibleDock(pDock, Formula("0"));
    VCMapObjeto *pMostrar = Proceso(m.pAplicacion, "MOSTRAR_CESTA", "Mostrar la cesta|Show the basket");
    // The dock is shown before the message is set on its basket. Both commands refer to their
    // objects by id, so POR_LLAMAR and CES_LLAMAR must match the ones created above.
    Escribe(pMostrar, "InterfazMostrarDock | POR_LLAMAR\nCestaMensaje | CES_LLAMAR | " + Bilingue("Arrastre clientes hasta aquí|Drag customers here"));
    m.Entrada("Listas|Lists", "VER_CESTA", "Cesta de clientes por llamar|Basket of customers to call", {pMostrar});
}

static void CreaCartera(VCMuestrario &m)
{
    VCMapObjeto *pTodos = Busqueda(m.pAplicacion, "CLIENTES", "BUS_CARTERA", "Todos los clientes|All customers", "ID");
    // The search comes first in the pair and supplies the list that the view then displays. The
    // same search object serves the drop-down list too.
    m.Entrada("Listas|Lists", "VER_CARTERA", "Cartera de clientes|Customer portfolio", {pTodos, AlternadorDeCartera(m.pAplicacion)});
    m.Entrada("Listas|Lists", "VER_DESPLEGABLE", "Desplegable de clientes|Customer drop-down list", {pTodos, DesplegableDeCartera(m.pAplicacion)});
    CestasDeCartera(m);
}

static const VCMuestra muestraCartera("cartera", CreaCartera);
