// The minimum of an application: a table with its records, a form, a grid and a process.
#include "catalogue/grids/rejilla.h"
#include "muestras/muestra.h"

// n goes from 1 to the four names, and the count in muestraProveedores must not exceed them. The
// balances are 125.5, 251, 376.5 and 502.
static VCValoresTaller Proveedor(int n)
{
    static char const *const apszNombres[] = {"Recambios del Norte", "Frenos Castilla", "Lubricantes Sur", "Baterías Levante"};
    return {{"NAME", QString::fromUtf8(apszNombres[n - 1])}, {"SALDO", 125.5 * n}};
}

static void CreaProveedores(VCMuestrario &m)
{
    // The table goes into the data box; the form, grid, search and processes that use it go into
    // the application's box.
    VCMapObjeto *pTabla = Maestra(m.pDatos, "PROVEEDORES", "Proveedor|Supplier", "Proveedores|Suppliers");
    CampoImporte(pTabla, "SALDO", "Saldo|Balance");

    VCMapObjeto *pFormulario = Formulario(m.pAplicacion, "PROVEEDORES", "F_PROVEEDOR", "Proveedor|Supplier");
    SetSiempreCuadroDeDialogoFormulario(pFormulario, true);
    Filas filas(pFormulario, 460, 110);
    filas.Campo(EMITipoControl::EdicionAlfabetica, "#NAME");
    filas.Campo(EMITipoControl::EdicionNumerica, "#SALDO", 130);
    filas.AceptarYCancelar();

    VCMapObjeto *pRejilla = Rejilla(m.pAplicacion, "PROVEEDORES", "REJ_PROVEEDORES", "Proveedores|Suppliers");
    SetFormularioAltaRejilla(pRejilla, IdTotal(pFormulario));
    SetFormularioModificacionRejilla(pRejilla, IdTotal(pFormulario));
    Estira(Columna(pRejilla, "#NAME", "Nombre|Name", 230));
    SumaEnPie(Columna(pRejilla, "#SALDO", "Saldo|Balance", 110, true));
    VCMapObjeto *pTodos = Busqueda(m.pAplicacion, "PROVEEDORES", "BUS_PROVEEDORES", "Proveedores|Suppliers", "NAME");
    // The search finds the suppliers and the grid shows them, so they are listed in that order.
    m.Entrada("Fichas|Records", "VER_PROVEEDORES", "Proveedores|Suppliers", {pTodos, pRejilla});

    VCMapObjeto *pDeuda = Proceso(m.pAplicacion, "DEUDA", "Deuda con los proveedores|Owed to suppliers");
    Variable(pDeuda, "SUMA", EMITipoVariable::Numerico, 2);
    // Indentation nests the instructions: the sum is inside the loop over the loaded list, and the
    // message comes after it, once. SUMA must be declared before, as above. With the four sample
    // records it reaches 1255.
    Escribe(pDeuda, R"(
        CargarLista | PROVEEDORES | ID
            RecorrerListaSoloLectura
                SetVariableLocal | SUMA | SUMA + #SALDO
        Mensaje | )" + Bilingue("Se debe |We owe ") + " + formatNumber(SUMA, 2, 1)");
    m.Entrada("Fichas|Records", "VER_DEUDA", "Deuda con los proveedores|Owed to suppliers", {pDeuda});
}

static const VCMuestra muestraProveedores("proveedores", CreaProveedores, {{"PROVEEDORES", 4, Proveedor}});
