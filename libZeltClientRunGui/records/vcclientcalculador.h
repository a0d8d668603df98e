#pragma once
#include "processes/data/vccalculadordatos.h"

class VCMainSucursalRun;

// The client's calculator. Gets its system variables and addresses from its branch.
class VCClientCalculador : public VCCalculadorDatos
{
public:
    explicit VCClientCalculador(VCFichaDatos *pFicha);    // must be a VCClientFicha
    VCClientCalculador(VCMainSucursalRun *pSucursal, VCMapObjeto const *pObjeto);

    QString GetIPServidor() const override;
    QString GetIPCliente() const override;

protected:
    void InitVariablesSistema() override;

private:
    VCMainSucursalRun *GetSucursal() const;
};
