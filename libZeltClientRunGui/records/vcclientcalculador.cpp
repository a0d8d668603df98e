/*
 * Supplies the calculator with what the client's branch knows: user name, administrator flag,
 * cache folder and both IP addresses, all reached through GetSucursal().
 */
#include "vcclientcalculador.h"
#include "services/carpetasusuario.h"
#include "session/vcmainsucursalrun.h"

VCClientCalculador::VCClientCalculador(VCFichaDatos *pFicha)
    : VCCalculadorDatos(pFicha)
{
}

VCClientCalculador::VCClientCalculador(VCMainSucursalRun *pSucursal, VCMapObjeto const *pObjeto)
    : VCCalculadorDatos(pSucursal, pObjeto)
{
}

VCMainSucursalRun *VCClientCalculador::GetSucursal() const
{
    // The cast isn't checked: the environment must be a VCMainSucursalRun, so a record given to
    // the first constructor must have been built on one.
    return static_cast<VCMainSucursalRun *>(GetEntorno());
}

void VCClientCalculador::InitVariablesSistema()
{
    VCMainSucursalRun const *pSucursal = GetSucursal();
    QString szCache;
    GetPathDirCacheCajasServer(pSucursal->m_szServidor, szCache);
    SetVariableSistema(eUserName, pSucursal->m_szUsuario);
    SetVariableSistema(eIsAdministrator, unsigned(pSucursal->m_usuario.isAdministrator()));
    SetVariableSistema(eCacheClientPath, szCache);
}

QString VCClientCalculador::GetIPServidor() const { return GetSucursal()->m_szIPServidor; }
QString VCClientCalculador::GetIPCliente() const { return GetSucursal()->m_szIPLocal; }
