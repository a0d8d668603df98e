#pragma once
#include "procesadordatos.h"
#include "processes/vcprocesadorsinorigen.h"

// A process over no data, which can reach those of the running boxes.
class VCProcesadorSinOrigenDatos : public VCProcesadorDatos<VCProcesadorSinOrigen>
{
    Q_OBJECT
public:
    VCProcesadorSinOrigenDatos(VCEntornoDatos *pEntorno, VCMapObjeto const *pObjeto);
    VCProcesadorSinOrigenDatos(VCProcesadorSinOrigenDatos const &otro);

    VCEntornoDatos *GetEntorno() const final { return m_pEntorno; }
    VCProcesador *DuplicarProcesador() override { return CreaIgual(); }

protected:
    virtual VCProcesadorSinOrigenDatos *CreaIgual() const = 0;              // by the copy constructor of its class

private:
    VCEntornoDatos *m_pEntorno;                           // not owned
};
