#include "vcprocesadorsinorigen.h"
#include "catalogue/genericos.h"
#include "catalogue/instruccion.h"

VCProcesadorSinOrigen::VCProcesadorSinOrigen()
    : VCProcesador(EMIOrigenDeDatos::Ninguno)
{
}

bool VCProcesadorSinOrigen::EjecutarInstruccion(VCMapObjeto const *pInstr)
{
    return GetComandoInstruccion(pInstr) == EMIComandoInstruccion::Libre;
}
