/*
 * Ties a processor that has no record to its main branch.
 */
#include "vcprocesadorsinorigenclient.h"
#include "session/vcmainsucursalrun.h"

VCProcesadorSinOrigenClient::VCProcesadorSinOrigenClient(VCMainSucursalRun *pSucursal, VCMapObjeto const *pObjeto)
    : VCProcesadorClient(pSucursal, pObjeto)
{
}

VCProcesadorSinOrigenClient::VCProcesadorSinOrigenClient(VCProcesadorSinOrigenClient const &otro)
    : VCProcesadorClient(otro)
{
}

VCMainSucursalRun *VCProcesadorSinOrigenClient::GetSucursal() const
{
    // The cast isn't checked: it relies on the constructor, which accepts no other type than
    // VCMainSucursalRun.
    return static_cast<VCMainSucursalRun *>(GetEntorno());
}
