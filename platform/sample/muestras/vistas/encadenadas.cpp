// Views that consist of other views. They show clients with their orders, lines and vehicles: as a chain of grids,
// a tree, a wizard, a form block and panels.
#include "catalogue/grids/columna.h"
#include "catalogue/grids/rejilla.h"
#include "catalogue/processes/eventoconnect.h"
#include "catalogue/views/blocformularios.h"
#include "catalogue/views/multipanel.h"
#include "catalogue/views/multivista.h"
#include "muestras/muestra.h"

// Creates a grid with the workshop's forms for these records. Their identifiers are F_ and B_ with baSingular.
static VCMapObjeto *Eslabon(VCMapCaja *pCaja, char const *pszTabla, char const *pszNombre, QByteArray const &baSingular)
{
    // The table name completes the identifier, for example ESL_CLIENTES. The chains and panels
    // look the grids up by it, so changing the prefix breaks them.
    VCMapObjeto *pRejilla = Rejilla(pCaja, pszTabla, QByteArray("ESL_") + pszTabla, pszNombre);
    // De finds the form by identifier: CLIENTE gives F_CLIENTE for adding and editing, and
    // B_CLIENTE for deleting.
    SetFormularioAltaRejilla(pRejilla, IdTotal(De(EMITipoMapObjeto::Formulario, "F_" + baSingular)));
    SetFormularioModificacionRejilla(pRejilla, IdTotal(De(EMITipoMapObjeto::Formulario, "F_" + baSingular)));
    SetFormularioBajaRejilla(pRejilla, IdTotal(De(EMITipoMapObjeto::Formulario, "B_" + baSingular)));
    return pRejilla;
}

// Creates the grids and the processes that the views below connect. These views refer to them by
// identifier.
static void CreaEslabones(VCMapCaja *pCaja)
{
    VCMapObjeto *pClientes = Eslabon(pCaja, "CLIENTES", "Nombres y límites|Names and limits", "CLIENTE");
    Estira(Columna(pClientes, "#NAME", "Cliente|Customer", 190));
    SumaEnPie(Columna(pClientes, "#LIMITE", "Límite|Limit", 90, true));
    VCMapObjeto *pVehiculos = Eslabon(pCaja, "VEHICULOS", "Matrículas y modelos|Registrations and models", "VEHICULO");
    Columna(pVehiculos, "#MATRICULA", "Matrícula|Registration", 100);
    Estira(Columna(pVehiculos, "#NAME", "Modelo|Model", 130));
    VCMapObjeto *pOrdenes = Eslabon(pCaja, "ORDENES", "Fechas y estados|Dates and statuses", "ORDEN");
    Columna(pOrdenes, "#ID", "Orden|Order", 60, true);
    Columna(pOrdenes, "#FECHA", "Fecha|Date", 95);
    SetCampoIconoCuerpoColumna(Estira(Columna(pOrdenes, "#ESTADOS.NAME", "Estado|Status", 100)), Formula("#ESTADOS.ICON"));
    // Made with Rejilla, not Eslabon, so the lines get no forms to add, edit or delete them.
    VCMapObjeto *pLineas = Rejilla(pCaja, "LINEAS", "ESL_LINEAS", "Artículos e importes|Parts and amounts");
    Estira(Columna(pLineas, "#ARTICULOS.NAME", "Artículo|Part", 140));
    Columna(pLineas, "#CANTIDAD", "Cantidad|Quantity", 75, true);
    SumaEnPie(Columna(pLineas, "#IMPORTE", "Importe|Amount", 80, true));

    // The first element spells out std::pair so that the list has a type; the second can then be
    // plain braces.
    for (auto const &[pszID, pszTabla] : {std::pair("ORDENES_DE_CLIENTE", "CLIENTES"), {"ORDENES_DE_VEHICULO", "VEHICULOS"}}) {
        VCMapObjeto *pProceso = Proceso(pCaja, pszID, "Órdenes|Orders", EMIOrigenDeDatos::Ficha, pszTabla);
        // Both processes share this script. The table of the input record decides the result: the
        // orders of a customer, or those of a vehicle.
        Escribe(ConDestino(pProceso, EMIOrigenDeDatos::Lista, "ORDENES"), "CargarHistorico | ORDENES\n  AddListaSalida");
    }
}

// Creates a chain that begins with the clients. Each step has a process, and the grid that shows its result.
static VCMapObjeto *Cadena(VCMapCaja *pCaja, char const *pszID, char const *pszNombre, EMIModoMultiVista eModo,
                           std::initializer_list<std::pair<char const *, char const *>> pasos)
{
    VCMapObjeto *pCadena = DeTabla(pCaja, EMITipoMapObjeto::MultiVista, "CLIENTES", pszID, pszNombre);
    SetModoMultiVista(pCadena, eModo);
    // Position 0 is the starting grid, and no process leads to it.
    SetIdObjetoMultiVista(pCadena, 0, IdTotal(De(EMITipoMapObjeto::Rejilla, "ESL_CLIENTES")));
    int n = 0;
    for (auto const &[pszProceso, pszRejilla] : pasos) {
        // Process n leads from object n to object n + 1, which is why n goes up between the two
        // calls. With two steps, processes 0 and 1 connect objects 0, 1 and 2. A chain therefore
        // has one more object than it has processes.
        SetIdProcesoMultiVista(pCadena, n++, De(EMITipoMapObjeto::Proceso, pszProceso)->GetFullID());
        SetIdObjetoMultiVista(pCadena, n, IdTotal(De(EMITipoMapObjeto::Rejilla, pszRejilla)));
    }
    return pCadena;
}

// Creates a process for a list of clients. It returns the order that the user selects in the wizard,
// which stores the order's code when it closes.
static VCMapObjeto *ElegirOrden(VCMapCaja *pCaja)
{
    // The pages go from customers to their vehicles and then to the orders of the chosen vehicle.
    VCMapObjeto *pAsistente = Cadena(pCaja, "MV_ASISTENTE", "Elegir una orden|Choose an order", EMIModoMultiVista::Wizard,
                                     {{"VEHICULOS_DE_CLIENTE", "ESL_VEHICULOS"}, {"ORDENES_DE_VEHICULO", "ESL_ORDENES"}});
    // Lives in the wizard, so that the process can read it through the handle after the wizard has
    // closed.
    Variable(pAsistente, "ORDEN", EMITipoVariable::Numerico);
    // Takes the order from the last grid of the wizard while it is being hidden. Each pass of the
    // loop overwrites ORDEN, so with several records the last one would count.
    Escribe(Manejador(pAsistente, "ELEGIDA", EMISignalEventoConnect::OnHide), R"(
        InterfazProcesar | ESL_ORDENES | 1
            RecorrerListaSoloLectura
                SetVariableLocal | ORDEN | #ID)");

    VCMapObjeto *pProceso = Proceso(pCaja, "ELEGIR_ORDEN", "Elegir una orden|Choose an order", EMIOrigenDeDatos::Lista, "CLIENTES");
    Variable(pProceso, "ORDEN", EMITipoVariable::Numerico);
    Variable(pProceso, "SI", EMITipoVariable::Booleano);
    // The customers must be added to the wizard before DispararObjeto starts it. If SI is true,
    // the code is copied from the wizard's ORDEN into the process's own variable, and the order
    // with that ID is loaded as the output record. Otherwise the process returns No, with no
    // output.
    Escribe(ConDestino(pProceso, EMIOrigenDeDatos::Ficha, "ORDENES"), R"(
        CrearManejadorObjeto | asistente | MV_ASISTENTE
        AddListaObjeto | asistente
        DispararObjeto | asistente | 0 | SI
        If | SI
            GetVariableLocalObjeto | asistente | ORDEN | ORDEN
            CargarLista | ORDENES | ID | ORDEN
                RecorrerListaSoloLectura
                    AddFichaSalida
        Else
            SetRetornoProcesoNo)");
    return pProceso;
}

// Splits the customers into panels by the name of their province. Each panel shows its share in
// the ESL_CLIENTES grid.
static VCMapObjeto *PanelesPorProvincia(VCMapCaja *pCaja)
{
    VCMapObjeto *pPaneles = DeTabla(pCaja, EMITipoMapObjeto::Multipanel, "CLIENTES", "PAN_PROVINCIAS", "Clientes por provincia|Customers by province");
    SetModoMultipanel(pPaneles, EMIModoMultipanel::Multipartir);
    SetFormulaCampoMultipanel(pPaneles, Formula("#PROVINCIAS.NAME"));
    // The number of columns is a formula, so the constant 4 is passed as text.
    SetFormulaColumnasMultipanel(pPaneles, Formula("4"));
    SetIdObjetoPVCMultipanel(pPaneles, IdTotal(De(EMITipoMapObjeto::Rejilla, "ESL_CLIENTES")));
    SetColorFondoMultipanel(pPaneles, VCColor(QColor(0xe4, 0xe7, 0xeb)));
    SetZoomMultipanel(pPaneles, 60);
    return pPaneles;
}

static void CreaEncadenadas(VCMuestrario &m)
{
    using M = EMIModoMultiVista;
    VCMapCaja *pCaja = m.pAplicacion;
    // Has to come first: Cadena and PanelesPorProvincia look up the ESL_ grids, and Cadena the
    // ORDENES_DE_ processes too.
    CreaEslabones(pCaja);
    VCMapObjeto *pBloc = DeTabla(pCaja, EMITipoMapObjeto::BlocFormularios, "CLIENTES", "BLOC_CLIENTES", "Fichero de clientes|Customer file");
    SetFormularioBlocFormularios(pBloc, De(EMITipoMapObjeto::Formulario, "F_CLIENTE")->GetFullID());
    // Each entry starts with the search BUS_CARTERA, whose customers go to the view; despues adds
    // whatever handles the view's result. The entry's identifier derives from the view, so
    // MV_ORDENES becomes VER_MV_ORDENES, and views with different identifiers can't collide.
    const auto entrada = [&m](char const *pszNombre, VCMapObjeto const *pVista, QList<VCMapObjeto const *> const &despues = {}) {
        m.Entrada("Vistas|Views", "VER_" + pVista->GetIdentificador().GetBytes(), pszNombre,
                  QList<VCMapObjeto const *> {De(EMITipoMapObjeto::Busqueda, "BUS_CARTERA"), pVista} + despues);
    };
    entrada("Multivista: clientes, órdenes y líneas|Multi-view: customers, orders and lines",
            Cadena(pCaja, "MV_ORDENES", "Órdenes por cliente|Orders by customer", M::MultiObjeto,
                   {{"ORDENES_DE_CLIENTE", "ESL_ORDENES"}, {"LINEAS_DE_ORDEN", "ESL_LINEAS"}}));
    entrada("Multivista en árbol: clientes y vehículos|Multi-view tree: customers and vehicles",
            Cadena(pCaja, "MV_ARBOL", "Vehículos por cliente|Vehicles by customer", M::Arbol, {{"VEHICULOS_DE_CLIENTE", "ESL_VEHICULOS"}}));
    // The process returns one order, and F_ORDEN, added at the end, receives it.
    entrada("Asistente: elegir una orden|Wizard: choose an order", ElegirOrden(pCaja), {De(EMITipoMapObjeto::Formulario, "F_ORDEN")});
    entrada("Bloc de formularios: clientes|Form block: customers", pBloc);
    entrada("Paneles: clientes por provincia|Panels: customers by province", PanelesPorProvincia(pCaja));
}

// Names cartera as a requirement, in the way ventas names almacen. It brings no records of its
// own.
static const VCMuestra muestraEncadenadas("encadenadas", CreaEncadenadas, {}, {"cartera"});
