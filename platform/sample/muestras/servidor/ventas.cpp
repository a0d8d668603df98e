// Counter sales. Each line reduces the stock of its spare part, and a voucher pays. The form doesn't lock its record.
#include "catalogue/forms/control.h"
#include "catalogue/grids/columna.h"
#include "catalogue/grids/rejilla.h"
#include "muestras/muestra.h"

// Sets up counter sales with two tables: a sale, paid with a voucher, and its lines, each for a
// spare part. SumaEnMaestro carries the amounts over to the linked masters, so the forms and grids
// never touch GASTADO or EXISTENCIAS themselves. The sale form embeds an editable grid, which a
// process fills with the lines of that sale.
static void CreaVentas(VCMuestrario &m)
{
    VCMapObjeto *pVentas = NuevaTabla(m.pDatos, "VENTAS", "Venta|Sale", "Ventas|Sales");
    CrearCampoCodigo(pVentas, EMIModoGenerarClaves::SiguienteAlUltimo)->SetNombres(Nombres("Código|Number"));
    CrearEnlace(Tabla("BONOS"), pVentas, true);
    // Typed in the form: the lines hold a part and a quantity, but no price from which to work it
    // out.
    CampoImporte(pVentas, "IMPORTE", "Importe|Amount");
    CrearIndiceCodigo(pVentas);
    SumaEnMaestro(pVentas, "BONOS", "GASTADO", "#IMPORTE");
    VCMapObjeto *pLineas = NuevaTabla(m.pDatos, "LINEAS_VENTA", "Línea|Line", "Líneas|Lines", EMITipoTabla::Historico);
    CrearEnlace(pVentas, pLineas, true);
    CrearEnlace(Tabla("REPUESTOS"), pLineas, true);
    Campo(pLineas, EMITipoCampo::Numerico, "CANTIDAD", "Cantidad|Quantity", 3);
    // The total in the master grows by the formula, so a negative one lowers the stock: a line of
    // 3 units contributes -3.
    SumaEnMaestro(pLineas, "REPUESTOS", "EXISTENCIAS", "0 - #CANTIDAD");

    VCMapCaja *pCaja = m.pAplicacion;
    VCMapObjeto *pRejilla = Rejilla(pCaja, "LINEAS_VENTA", "REJ_LINEAS_VENTA", "Líneas|Lines");
    SetEditableRejilla(pRejilla, true);
    // Only the part and the quantity can be typed. The name and the stock come from the linked
    // part and are left out of the loop.
    for (VCMapObjeto *pColumna : {Columna(pRejilla, "#REPUESTOS", "Repuesto|Spare part", 90, true), Columna(pRejilla, "#CANTIDAD", "Cantidad|Quantity", 90, true)})
        SetEditableCuerpoColumna(pColumna, true);
    Estira(Columna(pRejilla, "#REPUESTOS.NAME", "Nombre|Name", 200));
    Columna(pRejilla, "#REPUESTOS.EXISTENCIAS", "Existencias|In stock", 100, true);
    VCMapObjeto *pSuyas = Proceso(pCaja, "LINEAS_DE_VENTA", "Líneas|Lines", EMIOrigenDeDatos::Ficha, "VENTAS");
    // Receives one sale and returns its lines. The indent puts AddListaSalida inside the load
    // command.
    Escribe(ConDestino(pSuyas, EMIOrigenDeDatos::Lista, "LINEAS_VENTA"), "CargarHistorico | LINEAS_VENTA\n    AddListaSalida");

    VCMapObjeto *pFormulario = Formulario(pCaja, "VENTAS", "F_VENTA", "Venta|Sale");
    Filas filas(pFormulario, 600, 340);
    filas.Campo(EMITipoControl::EdicionNumerica, "#BONOS", 90);
    filas.Campo(EMITipoControl::EdicionNumerica, "#IMPORTE", 110);
    filas.Vista({pSuyas, pRejilla}, 200);
    filas.Botones({{"&Aceptar|&OK", EMIComandosControl::Aceptar}, {"&Cancelar|&Cancel", EMIComandosControl::Cancelar}});

    VCMapObjeto *pTodas = Rejilla(pCaja, "VENTAS", "REJ_VENTAS", "Ventas|Sales");
    SetFormularioAltaRejilla(pTodas, IdTotal(pFormulario));
    SetFormularioModificacionRejilla(pTodas, IdTotal(pFormulario));
    Columna(pTodas, "#ID", "Código|Number", 80, true);
    Estira(Columna(pTodas, "#BONOS.NAME", "Bono|Voucher", 230));
    SetFormatoNumericoCuerpoColumna(Columna(pTodas, "#IMPORTE", "Importe|Amount", 100, true), EMITipoFormatoNumerico::Local);
    VCMapObjeto *pBusqueda = Busqueda(pCaja, "VENTAS", "BUS_VENTAS", "Ventas|Sales", "ID");
    m.Entrada("Servidor|Server", "VER_VENTAS", "Ventas en el mostrador|Counter sales", {pBusqueda, pTodas});
}

// Needs almacen for REPUESTOS and bonos for BONOS, since CreaVentas links to both tables.
static const VCMuestra muestraVentas("ventas", CreaVentas, {}, {"almacen", "bonos"});
