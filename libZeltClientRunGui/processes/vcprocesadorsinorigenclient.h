#pragma once
#include "procesadorclient.h"
#include "processes/vcprocesadorsinorigen.h"

// A process of the client over no data: of forms without a record, of functions in formulas, in the background.
class VCProcesadorSinOrigenClient : public VCProcesadorClient<VCProcesadorSinOrigen>
{
    Q_OBJECT
public:
    VCProcesadorSinOrigenClient(VCMainSucursalRun *pSucursal, VCMapObjeto const *pObjeto);
    VCProcesadorSinOrigenClient(VCProcesadorSinOrigenClient const &otro);

    VCMainSucursalRun *GetSucursal() const override { return m_pSucursal; }
    VCProcesador *DuplicarProcesador() override { return new VCProcesadorSinOrigenClient(*this); }

private:
    VCMainSucursalRun *m_pSucursal;                       // not owned
};
