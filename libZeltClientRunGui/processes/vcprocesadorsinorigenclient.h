#pragma once
#include "procesadorclient.h"
#include "processes/data/vcprocesadorsinorigendatos.h"

// Runs processes without data on the client: for forms without a record, functions in formulas, and background runs.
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
