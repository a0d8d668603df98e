#pragma once
#include "vcprocesador.h"

// A process over no data: started from a menu, a timer, a service.
class VCProcesadorSinOrigen : public VCProcesador
{
    Q_OBJECT
public:
    VCProcesadorSinOrigen();
    VCProcesadorSinOrigen(VCProcesadorSinOrigen const &otro) : VCProcesador(otro) {}

    bool EsTuTablaOrigen(VCIdentificadorRef const &tabla) override { return tabla.IsEmpty(); }
    bool EjecutarInstruccion(VCMapObjeto const *pInstr) override;
};
