#include "cajastaller.h"
#include "piezas/piezas.h"

void CreaProcesos(VCMapCaja *pCaja)
{
    using T = EMITipoMapObjeto;
    // Forms made before show the lists that these give.
    Escribe(De(T::Proceso, "LINEAS_DE_ORDEN"), "CargarHistorico | LINEAS\n  AddListaSalida");
    Escribe(De(T::Proceso, "VEHICULOS_DE_CLIENTE"), "CargarHistorico | VEHICULOS\n  AddListaSalida");

    VCMapObjeto *pTotalizar = De(T::Proceso, "TOTALIZAR");
    Variable(pTotalizar, "SUMA", EMITipoVariable::Numerico, 2);
    Escribe(pTotalizar, R"(
        SetVariableLocal | SUMA | 0
        CargarHistorico | LINEAS
            RecorrerListaSoloLectura
                SetVariableLocal | SUMA | SUMA + #IMPORTE
        ModificarCampo | TOTAL | SUMA)");

    VCMapObjeto *pCerrar = Proceso(pCaja, "CERRAR_ORDENES", "Cerrar órdenes", EMIOrigenDeDatos::Lista, "ORDENES");
    Variable(pCerrar, "SUMA", EMITipoVariable::Numerico, 2);
    ConDestino(pCerrar, EMIOrigenDeDatos::Lista, "ORDENES");                     // those that it has closed
    Variable(pCerrar, "VISTAS", EMITipoVariable::Numerico);
    Variable(pCerrar, "TODAS", EMITipoVariable::Numerico);
    Escribe(pCerrar, R"(
        SetVariableLocal | VISTAS | 0
        SetVariableLocal | TODAS | sysListSize
        RecorrerListaLecturaEscritura
            If | #ESTADOS = "A" \| #ESTADOS = "C"
                SetVariableLocal | SUMA | 0
                CargarHistorico | LINEAS
                    RecorrerListaSoloLectura
                        SetVariableLocal | SUMA | SUMA + #IMPORTE
                ModificarCampo | TOTAL | SUMA
                ModificarCampo | ESTADOS | "T"
                AddFichaSalida
            SetVariableLocal | VISTAS | VISTAS + 1
            SetPorcentajeHecho | VISTAS * 100 / TODAS)");

    VCMapObjeto *pPreguntar = Proceso(pCaja, "PREGUNTAR_CIERRE", "Cerrar órdenes", EMIOrigenDeDatos::Lista, "ORDENES");
    Variable(pPreguntar, "SI", EMITipoVariable::Booleano);
    const QByteArray baPregunta = Bilingue("¿Cerrar todas las órdenes abiertas de esta lista, estén seleccionadas o no?|"
                                           "Close all open orders of this list, selected or not?");
    Escribe(pPreguntar, R"(
        Pregunta | )" + baPregunta + R"( | SI
        If | SI
            EjecutarProceso | CERRAR_ORDENES | 0
                Mensaje | )" + Bilingue("Órdenes cerradas: |Orders closed: ") + " + sysListSize");       // by now they are stored
}
