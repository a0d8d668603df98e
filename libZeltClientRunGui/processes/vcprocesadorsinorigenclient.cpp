#include "vcprocesadorsinorigenclient.h"
#include "session/vcclientcalculador.h"

VCProcesadorSinOrigenClient::VCProcesadorSinOrigenClient(VCMainSucursalRun *pSucursal, VCMapObjeto const *pObjeto)
    : m_pSucursal(pSucursal)
{
    SetCalculador(new VCClientCalculador(pSucursal, pObjeto));
    InitObjetoMain(pObjeto);
}

VCProcesadorSinOrigenClient::VCProcesadorSinOrigenClient(VCProcesadorSinOrigenClient const &otro)
    : VCProcesadorClient(otro)
    , m_pSucursal(otro.m_pSucursal)
{
    SetCalculador(new VCClientCalculador(m_pSucursal, otro.m_pMOMain));
}
