#pragma once
#include "model/values/vcdato.h"

class VCAlmacen;
class VCIdentificadorPrimario;
class VCMapObjeto;
struct VCInstanciaServidor;

// A global variable that is stored on the server. Rollbacks don't restore it. A variable
// that isn't an array only has element 0.
class VCVariableServidor
{
public:
    VCVariableServidor(VCAlmacen &almacen, VCInstanciaServidor const &instancia, VCIdentificadorPrimario const &id);

    bool Existe() const { return m_pVariable != nullptr; }           // false also for variables in memory
    bool EsArray() const;
    int GetCuenta() const;                                           // index of the last stored element + 1
    VCDato Lee(int nElemento) const;                                 // empty if it was never stored
    void Guarda(int nElemento, VCDato const &dato) const;            // converts the value to the variable's type

private:
    VCAlmacen &m_almacen;
    const qint32 m_nInstancia;
    VCMapObjeto const *m_pVariable = nullptr;
};
