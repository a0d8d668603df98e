#pragma once
#include "procesadorclient.h"
#include "processes/data/vcprocesadorsinorigendatos.h"

// A process of the client over no data: of forms without a record, of functions in formulas, in the background.
class VCProcesadorSinOrigenClient : public VCProcesadorClient<VCProcesadorSinOrigenDatos>
{
    Q_OBJECT
public:
    VCProcesadorSinOrigenClient(VCMainSucursalRun *pSucursal, VCMapObjeto const *pObjeto);
    VCProcesadorSinOrigenClient(VCProcesadorSinOrigenClient const &otro);

    VCMainSucursalRun *GetSucursal() const override;

protected:
    VCProcesadorSinOrigenDatos *CreaIgual() const override { return new VCProcesadorSinOrigenClient(*this); }
};
