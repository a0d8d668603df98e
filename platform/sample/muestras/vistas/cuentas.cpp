// A chart of accounts: a tree whose branches result from the codes.
#include "catalogue/lists/arbol.h"
#include "muestras/muestra.h"

// Shows a chart of accounts as a tree that can be edited. The records come from a fixed array; the
// table uses a tree-like key, so the code alone places an account: 2131 hangs from 213, that from
// 21, and that from 2. Each code in the array has its shorter parent codes there too, listed
// before it. A search by ID feeds the tree, which opens dialogs to add, change or delete.
static constexpr std::pair<char const *, char const *> aCuentas[] = {
    {"2", "Inmovilizado"}, {"21", "Inmovilizado material"}, {"211", "Nave del taller"}, {"213", "Maquinaria"},
    {"2130", "Elevadores"}, {"2131", "Equipos de diagnosis"}, {"218", "Grúa y vehículos de cortesía"},
    {"3", "Existencias"}, {"30", "Recambios"}, {"32", "Aceites y consumibles"},
    {"4", "Acreedores y deudores"}, {"40", "Proveedores"}, {"43", "Clientes"}, {"430", "Particulares"}, {"431", "Aseguradoras"},
    {"5", "Cuentas financieras"}, {"57", "Tesorería"}, {"570", "Caja"}, {"572", "Bancos"},
    {"6", "Compras y gastos"}, {"60", "Compras"}, {"62", "Servicios exteriores"}, {"621", "Alquileres"}, {"628", "Suministros"},
    {"64", "Gastos de personal"},
    {"7", "Ventas e ingresos"}, {"70", "Ventas"}, {"700", "Venta de recambios"}, {"705", "Mano de obra"},
};

// n starts at 1 and must not pass the size of aCuentas.
static VCValoresTaller Cuenta(int n)
{
    return {{"ID", QString::fromUtf8(aCuentas[n - 1].first)}, {"NAME", QString::fromUtf8(aCuentas[n - 1].second)}};
}

static VCIdentificadorTotal FormularioDeCuenta(VCMapCaja *pCaja, char const *pszID, Filas::Boton const &boton)
{
    VCMapObjeto *pFormulario = Formulario(pCaja, "CUENTAS", pszID, "Cuenta|Account");
    SetSiempreCuadroDeDialogoFormulario(pFormulario, true);
    Filas filas(pFormulario, 460, 110);
    // The code is editable, and it decides the branch in which the account appears.
    filas.Campo(EMITipoControl::EdicionAlfabetica, "#ID", 130);
    filas.Campo(EMITipoControl::EdicionAlfabetica, "#NAME");
    filas.Botones({boton, {"Cancelar|Cancel", EMIComandosControl::Cancelar}});
    return IdTotal(pFormulario);
}

static void CreaCuentas(VCMuestrario &m)
{
    VCMapObjeto *pTabla = NuevaTabla(m.pDatos, "CUENTAS", "Cuenta|Account", "Cuentas|Accounts", EMITipoTabla::MaestroClaveArbolada);
    // Text, not a number, because the hierarchy depends on the leading characters. Unlike the
    // tables made with Maestra, this one gets its code, name and index by hand.
    Campo(pTabla, EMITipoCampo::Alfa40, "ID", "Código|Code", 6);
    CrearCampoNombre(pTabla)->SetNombres(Nombres("Nombre|Name"));
    CrearIndiceCodigo(pTabla);

    VCMapObjeto *pArbol = DeTabla(m.pAplicacion, EMITipoMapObjeto::Arbol, "CUENTAS", "ARB_CUENTAS", "Plan de cuentas|Chart of accounts");
    // The three setters must share one signature, or the type of the braced list can't be deduced.
    for (auto pon : {SetVerBotonesArbol, SetVerImagenesArbol, SetVerCampoCodigoArbol})
        pon(pArbol, true);
    const VCIdentificadorTotal formulario = FormularioDeCuenta(m.pAplicacion, "F_CUENTA", {"Aceptar|OK", EMIComandosControl::Aceptar});
    SetFormularioAltaArbol(pArbol, formulario);
    SetFormularioModificacionArbol(pArbol, formulario);
    SetFormularioBajaArbol(pArbol, FormularioDeCuenta(m.pAplicacion, "B_CUENTA", {"Eliminar|Delete", EMIComandosControl::Eliminar}));
    VCMapObjeto *pTodas = Busqueda(m.pAplicacion, "CUENTAS", "BUS_CUENTAS", "Todas las cuentas|All accounts", "ID");
    m.Entrada("Vistas|Views", "VER_CUENTAS", "Árbol: plan de cuentas|Tree: chart of accounts", {pTodas, pArbol});
}

// The count follows the array, so new accounts need no other change.
static const VCMuestra muestraCuentas("cuentas", CreaCuentas, {{"CUENTAS", int(std::size(aCuentas)), Cuenta}});
