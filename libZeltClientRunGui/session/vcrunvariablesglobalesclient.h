#pragma once
#include "processes/vcrunvariables.h"

class VCMainSucursalRunData;

// The global variables of a data box. Those that the server stores are requested for every
// read, and sent after every change.
class VCRunVariablesGlobalesClient : public VCRunVariables
{
public:
    explicit VCRunVariablesGlobalesClient(VCMainSucursalRunData *pSucursal);

    // Return copies, because other threads can change the variables. CopiaDato() returns the
    // last known value, without asking the server.
    std::optional<VCDato> LeeDato(VCIdentificadorPrimario const &id);
    std::optional<VCDato> LeeDato(VCIdentificadorPrimario const &id, int nElemento);
    void LeeTodas();                                     // updates all copies from the server; ends at the first failure
    void SetDato(VCIdentificadorPrimario const &id, VCDato const &dato) override;
    bool SetDato(VCIdentificadorPrimario const &id, int nElemento, VCDato const &dato) override;

    // nElemento -1: the variable itself, not an element.
    bool GetDatoFromServer(VCIdentificadorPrimario const &id, int nElemento);
    bool SetDatoToServer(VCIdentificadorPrimario const &id, int nElemento, VCDato const &dato);

private:
    bool EsDelServidor(VCIdentificadorPrimario const &id) const;

    VCMainSucursalRunData *m_pSucursal;                  // not owned
};
