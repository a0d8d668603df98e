#pragma once
#include "procesadordatos.h"
#include "processes/vcprocesadorsinorigen.h"

// Runs processes without data of their own, which can access the data of the running boxes.
class VCProcesadorSinOrigenDatos : public VCProcesadorDatos<VCProcesadorSinOrigen>
{
    Q_OBJECT
public:
    VCProcesadorSinOrigenDatos(VCEntornoDatos *pEntorno, VCMapObjeto const *pObjeto);
    VCProcesadorSinOrigenDatos(VCProcesadorSinOrigenDatos const &otro);

    VCEntornoDatos *GetEntorno() const final { return m_pEntorno; }
    VCProcesador *DuplicarProcesador() override { return CreaIgual(); }

protected:
    virtual VCProcesadorSinOrigenDatos *CreaIgual() const = 0;              // calls the copy constructor of the derived class

private:
    VCEntornoDatos *m_pEntorno;                           // not owned
};
