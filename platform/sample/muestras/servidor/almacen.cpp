// Triggers: they refuse stock movements without a quantity, and update the stock of the spare part.
#include "catalogue/data/trigger.h"
#include "catalogue/grids/rejilla.h"
#include "muestras/muestra.h"

// Builds a small warehouse: spare parts, their stock movements, and the scripts that keep
// EXISTENCIAS in step with the movements. The grid and its forms only write MOV_ALMACEN records;
// the triggers on that table then change the stock in REPUESTOS. REPONER adds a movement from a
// script, and so relies on the same triggers. The sample functions take a record number that
// starts at 1.
static VCValoresTaller Repuesto(int n)
{
    static char const *const apszNombres[] = {"Neumático 195/65", "Anticongelante", "Líquido de frenos"};
    return {{"NAME", QString::fromUtf8(apszNombres[n - 1])}};
}

// Spreads the records over the three parts: n = 1 gives part 2, n = 2 part 3 and n = 3 part 1. Up
// to 6 the quantity is 10 * n, and from 7 on it is an outgoing -n. Part 2 thus gets 10, 40 and -7,
// which add up to 43.
static VCValoresTaller Movimiento(int n)
{
    return {{"REPUESTOS", n % 3 + 1}, {"CANTIDAD", n > 6 ? -n : 10 * n}};
}

static void CreaTablasAlmacen(VCMapCaja *pDatos)
{
    VCMapObjeto *pRepuestos = Maestra(pDatos, "REPUESTOS", "Repuesto|Spare part", "Repuestos|Spare parts");
    // Signed, because movements can take out more than they bring in.
    Campo(pRepuestos, EMITipoCampo::Numerico, "EXISTENCIAS", "Existencias|In stock", 3)->SetDataPropiedad(FilaCampo::Signo, true);
    VCMapObjeto *pMovimientos = NuevaTabla(pDatos, "MOV_ALMACEN", "Movimiento|Movement", "Movimientos|Movements", EMITipoTabla::Historico);
    CrearEnlace(pRepuestos, pMovimientos, true);
    Campo(pMovimientos, EMITipoCampo::Numerico, "CANTIDAD", "Cantidad|Quantity", 3)->SetDataPropiedad(FilaCampo::Signo, true);
    Variable(pMovimientos, "CUANTO", EMITipoVariable::Numerico);
    Variable(pMovimientos, "ANTERIOR", EMITipoVariable::Numerico);

    // Runs before the record is written, so SetRetornoProcesoNo can still stop the operation.
    const QByteArray baNiega = R"(
        If | #CANTIDAD = 0
            Mensaje | )" + Bilingue("La cantidad de un movimiento no puede ser 0|The quantity of a movement can't be 0") + R"(
            SetRetornoProcesoNo)";
    // CUANTO takes the quantity first, because inside ModificarFichaMaestro the # fields are those
    // of the spare part.
    const QByteArray baSuma = R"(
        SetVariableLocal | CUANTO | #CANTIDAD
        ModificarFichaMaestro | REPUESTOS
            ModificarCampo | EXISTENCIAS | #EXISTENCIAS + CUANTO)";
    // Undoes the movement as it was before the change. It finds the part through the old link,
    // because an edit can move the record to another part.
    const QByteArray baResta = R"(
        SetVariableLocal | CUANTO | oldValue(#CANTIDAD)
        SetVariableLocal | ANTERIOR | oldValue(#REPUESTOS)
        CargarLista | REPUESTOS | ID | ANTERIOR
            RecorrerListaLecturaEscritura
                ModificarCampo | EXISTENCIAS | #EXISTENCIAS - CUANTO)";
    using Tipo = EMITipoTrigger;
    Escribe(CrearTriggerTabla(pMovimientos, Tipo::AltaAnterior), baNiega);
    Escribe(CrearTriggerTabla(pMovimientos, Tipo::ModificacionAnterior), baNiega);
    Escribe(CrearTriggerTabla(pMovimientos, Tipo::AltaPosterior), baSuma);
    // Subtracts the old values, then adds the new ones. Changing 10 of part 1 into 4 of part 2
    // takes 10 from part 1 and adds 4 to part 2; with the same part, the net change is -6. Each
    // script starts with a line break, so the joined commands stay on separate lines.
    Escribe(CrearTriggerTabla(pMovimientos, Tipo::ModificacionPosterior), baResta + baSuma);
    Escribe(CrearTriggerTabla(pMovimientos, Tipo::BajaPosterior), baResta);
}

static void CreaAlmacen(VCMuestrario &m)
{
    CreaTablasAlmacen(m.pDatos);
    // The two forms differ only in identifier, title and first button.
    const auto formulario = [&m](char const *pszID, char const *pszNombre, Filas::Boton const &boton) {
        VCMapObjeto *pFormulario = Formulario(m.pAplicacion, "MOV_ALMACEN", pszID, pszNombre);
        SetSiempreCuadroDeDialogoFormulario(pFormulario, true);
        Filas filas(pFormulario, 400, 110);
        SetModoValidarEnlazadoControl(filas.Campo(EMITipoControl::EdicionNumerica, "#REPUESTOS", 90), EMIModoValidarEnlazado::PermitiendoVacio);
        filas.Campo(EMITipoControl::EdicionNumerica, "#CANTIDAD", 90);
        filas.Botones({boton, {"Cancelar|Cancel", EMIComandosControl::Cancelar}});
        return IdTotal(pFormulario);
    };
    const VCIdentificadorTotal ficha = formulario("F_MOV_ALMACEN", "Movimiento|Movement", {"Aceptar|OK", EMIComandosControl::Aceptar});

    VCMapObjeto *pRejilla = Rejilla(m.pAplicacion, "MOV_ALMACEN", "REJ_MOV_ALMACEN", "Movimientos de almacén|Stock movements");
    SetFormularioAltaRejilla(pRejilla, ficha);
    SetFormularioModificacionRejilla(pRejilla, ficha);
    SetFormularioBajaRejilla(pRejilla, formulario("B_MOV_ALMACEN", "Eliminar movimiento|Delete movement",
                                                  {"Eliminar|Delete", EMIComandosControl::Eliminar}));
    Estira(Columna(pRejilla, "#REPUESTOS.NAME", "Repuesto|Spare part", 230));
    Columna(pRejilla, "#CANTIDAD", "Cantidad|Quantity", 100, true);
    Columna(pRejilla, "#REPUESTOS.EXISTENCIAS", "Existencias|In stock", 100, true);
    VCMapObjeto *pTodos = Busqueda(m.pAplicacion, "MOV_ALMACEN", "BUS_MOV_ALMACEN", "Movimientos de almacén|Stock movements", "REPUESTOS");
    m.Entrada("Servidor|Server", "VER_MOV_ALMACEN", "Movimientos de almacén|Stock movements", {pTodos, pRejilla});

    // Runs in the server's queue, or as a task: taller task URL REPONER 10
    Escribe(Proceso(m.pAplicacion, "REPONER", "Reponer anticongelante|Restock antifreeze"), R"(
        CrearNuevaFichaMemoria | entrada | MOV_ALMACEN
            ModificarCampo | REPUESTOS | 2
            ModificarCampo | CANTIDAD | 5
        AltaFicha | entrada)");
    // Refers to REPONER by its identifier inside the script text, so a rename must change both
    // places.
    VCMapObjeto *pEncarga = Proceso(m.pAplicacion, "ENCARGA_REPONER", "Reponer en la cola del servidor|Restock in the server's queue");
    Escribe(pEncarga, "EjecutarProceso | REPONER | 3");
    m.Entrada("Servidor|Server", "VER_REPONER", "Reponer en la cola del servidor|Restock in the server's queue", {pEncarga});
}

// The 3 must not exceed the number of names in Repuesto, which indexes its array with n - 1. Parts
// come before the movements that point to them.
static const VCMuestra muestraAlmacen("almacen", CreaAlmacen, {{"REPUESTOS", 3, Repuesto}, {"MOV_ALMACEN", 9, Movimiento}});
