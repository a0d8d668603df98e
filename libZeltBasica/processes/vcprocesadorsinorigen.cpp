/*
 * Reports success only for instructions whose command is Libre, as fits a processor whose data
 * source is Ninguno.
 */
#include "vcprocesadorsinorigen.h"
#include "catalogue/genericos.h"
#include "catalogue/processes/instruccion.h"

VCProcesadorSinOrigen::VCProcesadorSinOrigen()
    : VCProcesador(EMIOrigenDeDatos::Ninguno)
{
}

bool VCProcesadorSinOrigen::EjecutarInstruccion(VCMapObjeto const *pInstr)
{
    return GetComandoInstruccion(pInstr) == EMIComandoInstruccion::Libre;
}
