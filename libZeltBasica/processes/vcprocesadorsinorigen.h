#pragma once
#include "vcprocesador.h"

// Runs processes without data, for example from a menu, a timer or a service.
class VCProcesadorSinOrigen : public VCProcesador
{
    Q_OBJECT
public:
    VCProcesadorSinOrigen();
    VCProcesadorSinOrigen(VCProcesadorSinOrigen const &otro) : VCProcesador(otro) {}

    bool EsTuTablaOrigen(VCIdentificadorRef const &tabla) override { return tabla.IsEmpty(); }
    bool EjecutarInstruccion(VCMapObjeto const *pInstr) override;
};
