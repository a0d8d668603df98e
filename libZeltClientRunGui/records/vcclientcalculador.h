#pragma once
#include "processes/data/vccalculadordatos.h"

class VCMainSucursalRun;

// The client's calculator: its system variables and addresses are those of its branch.
class VCClientCalculador : public VCCalculadorDatos
{
public:
    explicit VCClientCalculador(VCFichaDatos *pFicha);    // a holder of the client
    VCClientCalculador(VCMainSucursalRun *pSucursal, VCMapObjeto const *pObjeto);

    QString GetIPServidor() const override;
    QString GetIPCliente() const override;

protected:
    void InitVariablesSistema() override;

private:
    VCMainSucursalRun *GetSucursal() const;
};
