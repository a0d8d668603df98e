#pragma once
#include "model/values/vcdato.h"

class VCAlmacen;
class VCIdentificadorPrimario;
class VCMapObjeto;
struct VCInstanciaServidor;

// A global variable that the server keeps. No transaction undoes it. Element 0 is also the value of one that is no array.
class VCVariableServidor
{
public:
    VCVariableServidor(VCAlmacen &almacen, VCInstanciaServidor const &instancia, VCIdentificadorPrimario const &id);

    bool Existe() const { return m_pVariable != nullptr; }           // false also for one that lives in memory
    bool EsArray() const;
    int GetCuenta() const;                                           // up to the last element stored
    VCDato Lee(int nElemento) const;                                 // never stored: the empty value of its kind
    void Guarda(int nElemento, VCDato const &dato) const;            // as a value of its kind

private:
    VCAlmacen &m_almacen;
    const qint32 m_nInstancia;
    VCMapObjeto const *m_pVariable = nullptr;
};
