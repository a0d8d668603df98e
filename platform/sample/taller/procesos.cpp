/*
 * Writes the scripts of the processes. Two of them already exist and load the related records that
 * forms show; the other two are created here and close orders. PREGUNTAR_CIERRE counts the orders
 * with status A or C, asks, and after a yes runs CERRAR_ORDENES, which sets them to T. Both
 * scripts test the same statuses and must change together, or the number in the question would be
 * wrong.
 */
#include "cajastaller.h"
#include "piezas/piezas.h"

void CreaProcesos(VCMapCaja *pCaja)
{
    using T = EMITipoMapObjeto;
    // Existing forms show the lists that these processes return.
    Escribe(De(T::Proceso, "LINEAS_DE_ORDEN"), "CargarHistorico | LINEAS\n  AddListaSalida");
    Escribe(De(T::Proceso, "VEHICULOS_DE_CLIENTE"), "CargarHistorico | VEHICULOS\n  AddListaSalida");

    VCMapObjeto *pCerrar = Proceso(pCaja, "CERRAR_ORDENES", "Cerrar órdenes", EMIOrigenDeDatos::Lista, "ORDENES");
    ConDestino(pCerrar, EMIOrigenDeDatos::Lista, "ORDENES");                     // returns the closed orders
    Variable(pCerrar, "VISTAS", EMITipoVariable::Numerico);
    Variable(pCerrar, "TODAS", EMITipoVariable::Numerico);
    // VISTAS grows for orders that are skipped too, so the progress reaches 100: the third of 4
    // orders gives 3 * 100 / 4 = 75. An empty list never enters the loop, so there is no division
    // by zero.
    Escribe(pCerrar, R"(
        SetVariableLocal | VISTAS | 0
        SetVariableLocal | TODAS | sysListSize
        RecorrerListaLecturaEscritura
            If | #ESTADOS = "A" \| #ESTADOS = "C"
                ModificarCampo | ESTADOS | "T"
                AddFichaSalida
            SetVariableLocal | VISTAS | VISTAS + 1
            SetPorcentajeHecho | VISTAS * 100 / TODAS)");

    VCMapObjeto *pPreguntar = Proceso(pCaja, "PREGUNTAR_CIERRE", "Cerrar órdenes", EMIOrigenDeDatos::Lista, "ORDENES");
    Variable(pPreguntar, "SI", EMITipoVariable::Booleano);
    Variable(pPreguntar, "CUANTAS", EMITipoVariable::Numerico);
    const QByteArray baPregunta = Bilingue("Órdenes abiertas o en curso en esta lista: |Orders in this list that are open or in progress: ")
        + " + CUANTAS + " + Bilingue(". ¿Cerrarlas todas, estén seleccionadas o no?|. Close them all, selected or not?");
    // If nothing is found, the question is skipped and SI isn't set, so nothing is closed. The
    // last message is nested below the call and works with the list that it returns, so
    // sysListSize counts the orders closed, not those in the grid.
    Escribe(pPreguntar, R"(
        SetVariableLocal | CUANTAS | 0
        RecorrerListaSoloLectura
            If | #ESTADOS = "A" \| #ESTADOS = "C"
                SetVariableLocal | CUANTAS | CUANTAS + 1
        If | CUANTAS = 0
            Mensaje | )" + Bilingue("Esta lista no tiene órdenes abiertas ni en curso.|No order in this list is open or in progress.") + R"(
        If | CUANTAS
            Pregunta | )" + baPregunta + R"( | SI
        If | SI
            EjecutarProceso | CERRAR_ORDENES | 0
                Mensaje | )" + Bilingue("Órdenes cerradas: |Orders closed: ") + " + sysListSize");       // the orders are stored now
}
