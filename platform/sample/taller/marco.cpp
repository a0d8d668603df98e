/*
 * Creates the actions and the frame, menu and toolbars that offer them. CreaAcciones first gives
 * the grid of orders a toolbar for closing them. Then it builds the daily actions, which join a
 * search with a view or report or open a form, and puts them in both the menu and the frame's
 * toolbar. Searches, lists, reports, processes and the car drawing are looked up by identifier, so
 * they must all exist before.
 */
#include "cajastaller.h"
#include "catalogue/forms/control.h"
#include "catalogue/frames/dock.h"
#include "catalogue/frames/marco.h"
#include "catalogue/frames/objetosestandar.h"
#include "catalogue/frames/toolbar.h"
#include "catalogue/grids/rejilla.h"
#include "piezas/piezas.h"

using T = EMITipoMapObjeto;

// cTecla: a capital letter. Ctrl and this letter run the action.
static VCMapObjeto *Viste(VCMapObjeto *pAccion, VCMapObjeto const *pIcono, char cTecla = 0)
{
    SetIconoAction(pAccion, pIcono->GetFullID());
    if (cTecla) {
        // Counts from the A of the enumeration, whose letters must therefore be consecutive. 'L'
        // gives A + 11. A lower-case letter would land on another key.
        SetTeclaAceleradoraAction(pAccion, EMITeclaAceleradoraGeneric(int(EMITeclaAceleradoraGeneric::A) + cTecla - 'A'));
        SetCombinacionTeclaAceleradoraAction(pAccion, EMICombinacionTeclasAceleradorasGeneric::ControlTecla);
    }
    return pAccion;
}

// Makes an action work on a list of orders, here the one in the grid. The objects it runs are read
// before the table and origin change and stored again afterwards, so the action keeps them
// whatever those two calls do. The cast isn't checked: the object must be one that has a table.
static VCMapObjeto *AccionDeOrdenes(VCMapObjeto *pAccion)
{
    QList<VCIdentificadorTotal> objetos;
    GetIdObjetosAction(pAccion, objetos);
    static_cast<VCMapObjDeTabla *>(pAccion)->SetTablaAsociada(Tabla("ORDENES")->GetFullID());
    SetOrigenAction(pAccion, EMIOrigenDeDatos::Lista);
    SetIdObjetosAction(pAccion, objetos);
    return pAccion;
}

// Creates the action and toolbar for the orders in the grid.
static void CreaAccionesDeOrdenes(VCMapCaja *pCaja)
{
    // The action runs the process that asks, not CERRAR_ORDENES itself, so nothing is closed
    // without an answer.
    VCMapObjeto *pCerrar = Accion(pCaja, "CERRAR", "Cerrar órdenes", {De(T::Proceso, "PREGUNTAR_CIERRE")});
    VCMapObjeto *pToolbar = Nuevo(pCaja, T::Toolbar, "TB_ORDENES", "Órdenes");
    Lanzador(pToolbar, Viste(AccionDeOrdenes(pCerrar), Icono(pCaja, "gt_terminadaok")));
    SetEstiloToolbar(pToolbar, EMIEstiloToolbar::IconoYTextoAlLado);
    SetToolbarRejilla(De(T::Rejilla, "REJ_ORDENES"), pToolbar->GetFullID());
}

void CreaAcciones(VCMapCaja *pCaja)
{
    CreaAccionesDeOrdenes(pCaja);
    // The table's name gives both identifiers: CLIENTES makes the action VER_CLIENTES, which runs
    // BUS_CLIENTES and shows the result in the view.
    const auto ver = [pCaja](QByteArray const &baTabla, char const *pszNombre, VCMapObjeto const *pVista) {
        return Accion(pCaja, "VER_" + baTabla, pszNombre, {De(T::Busqueda, "BUS_" + baTabla), pVista});
    };
    const auto lineas = [pCaja](char const *pszID, char const *pszNombre, char const *pszInforme) {
        return Accion(pCaja, pszID, pszNombre, {De(T::Busqueda, "BUS_LINEAS"), De(T::Informe, pszInforme)});
    };
    VCMapObjeto const *pCoche = De(T::Dibujo, "COCHE");
    VCMapObjeto *pNueva = Accion(pCaja, "NUEVA_ORDEN", "&Nueva orden|&New order", EMIComandoAction::FichaFormularioDeAlta);
    SetFormularioAction(pNueva, De(T::Formulario, "F_ORDEN")->GetFullID());
    // The order here is the order in the menu and in the toolbar. The letters must differ, since
    // they are all used with Ctrl, and Q is taken by the action for leaving.
    VCMapObjeto const *const apDiarias[] = {
        Viste(ver("CLIENTES", "&Clientes|&Customers", De(T::Rejilla, "REJ_CLIENTES")), Icono(pCaja, "au_normal"), 'L'),
        Viste(ver("VEHICULOS", "&Vehículos|&Vehicles", De(T::ListView, "LV_VEHICULOS")), pCoche, 'H'),
        Viste(ver("ARTICULOS", "&Artículos|P&arts", De(T::Rejilla, "REJ_ARTICULOS")), Icono(pCaja, "tg_categoria"), 'T'),
        Viste(ver("ORDENES", "Ó&rdenes|&Orders", De(T::Rejilla, "REJ_ORDENES")), Icono(pCaja, "mti_listas"), 'O'),
        Viste(pNueva, Icono(pCaja, "tg_add"), 'R'),
        Viste(lineas("IMPRIMIR", "&Imprimir líneas|&Print lines", "INF_LINEAS_VISTA"), Icono(pCaja, "tg_imprimir"), 'P'),
    };

    VCMapObjeto *pMarco = mapwizard_createMarcoEstandar(pCaja, QStringLiteral("Taller"));
    SetIconoMarco(pMarco, pCoche->GetFullID());
    VCMapObjeto *pMenu = Nuevo(pCaja, T::Menu, "TALLER", "&Taller|Wor&kshop");
    // The standard frame refers to its toolbar through its first dock. The toolbar itself is found
    // through GetEstibador, not in the frame.
    VCMapObjeto *pToolbar = GetEstibador()->GetObjeto(T::Toolbar, GetIdObjetoDock(pMarco->GetSublista(T::Dock)->first()));
    SetEstiloToolbar(pToolbar, EMIEstiloToolbar::IconoYTextoAlLado);
    for (VCMapObjeto const *pAccion : apDiarias) {
        Lanzador(pMenu, pAccion);
        Lanzador(pToolbar, pAccion);
    }
    // Exporting goes in the menu alone, as it comes after the loop that also fills the toolbar.
    Lanzador(pMenu, Viste(lineas("A_FICHERO", "Líneas a un &fichero...|&Export lines...", "INF_LINEAS"), Icono(pCaja, "tg_print_pdf")));
    Lanzador(pMenu, nullptr);
    Lanzador(pMenu, Viste(Accion(pCaja, "SALIR", "&Salir|&Quit", EMIComandoAction::ArchivoSalir), Icono(pCaja, "tg_salir"), 'Q'));
    // Hangs the finished menu in the frame's own menu.
    Lanzador(GetEstibador()->GetObjeto(T::Menu, GetMenuMarco(pMarco)), pMenu);
}
