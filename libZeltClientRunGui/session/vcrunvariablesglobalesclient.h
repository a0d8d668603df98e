#pragma once
#include "processes/vcrunvariables.h"

class VCMainSucursalRunData;

// The global variables of a data box. Those that the server keeps are asked for at every read and sent at every change.
class VCRunVariablesGlobalesClient : public VCRunVariables
{
public:
    explicit VCRunVariablesGlobalesClient(VCMainSucursalRunData *pSucursal);

    // Any thread may change the store, so values are read as copies. CopiaDato answers the one known here, without asking.
    std::optional<VCDato> LeeDato(VCIdentificadorPrimario const &id);
    std::optional<VCDato> LeeDato(VCIdentificadorPrimario const &id, int nElemento);
    void LeeTodas();                                     // so that the copies are those of now; ends at the first failure
    void SetDato(VCIdentificadorPrimario const &id, VCDato const &dato) override;
    bool SetDato(VCIdentificadorPrimario const &id, int nElemento, VCDato const &dato) override;

    // Element -1: the variable itself.
    bool GetDatoFromServer(VCIdentificadorPrimario const &id, int nElemento);
    bool SetDatoToServer(VCIdentificadorPrimario const &id, int nElemento, VCDato const &dato);

private:
    bool EsDelServidor(VCIdentificadorPrimario const &id) const;

    VCMainSucursalRunData *m_pSucursal;                  // not owned
};
