#pragma once
#include "processes/vcrunvariables.h"

class VCMainSucursalRunData;

// The global variables of a data box. Those that the server keeps are asked for at every read and sent at every change.
class VCRunVariablesGlobalesClient : public VCRunVariables
{
public:
    explicit VCRunVariablesGlobalesClient(VCMainSucursalRunData *pSucursal);

    using VCRunVariables::GetDato;                       // the const one answers the value known here
    VCDato *GetDato(VCIdentificadorPrimario const &id);
    VCDato *GetDato(VCIdentificadorPrimario const &id, int nElemento) override;
    void SetDato(VCIdentificadorPrimario const &id, VCDato const &dato) override;
    bool SetDato(VCIdentificadorPrimario const &id, int nElemento, VCDato const &dato) override;

    // Element -1: the variable itself.
    bool GetDatoFromServer(VCIdentificadorPrimario const &id, int nElemento);
    bool SetDatoToServer(VCIdentificadorPrimario const &id, int nElemento, VCDato const &dato);

private:
    bool EsDelServidor(VCIdentificadorPrimario const &id) const;

    VCMainSucursalRunData *m_pSucursal;                  // not owned
};
