/*
 * Creates the client's own records, calculators and processors for callers that only know the base
 * types.
 */
#include "processes/vcprocesadorfichaclient.h"
#include "processes/vcprocesadorlistaclient.h"
#include "processes/vcprocesadorsinorigenclient.h"
#include "records/vcclientcalculador.h"
#include "records/vcclientficha.h"
#include "vcmainsucursalrun.h"

VCFichaDatos *VCMainSucursalRun::CreaFicha(VCAccesoDatos *pDatos, VCIdentificadorPrimario const &idTabla)
{
    return new VCClientFicha(this, pDatos, idTabla);
}

VCCalculadorDatos *VCMainSucursalRun::CreaCalculador(VCFichaDatos *pFicha)
{
    return new VCClientCalculador(pFicha);
}

VCCalculadorDatos *VCMainSucursalRun::CreaCalculador(VCMapObjeto const *pObjeto)
{
    return new VCClientCalculador(this, pObjeto);
}

VCProcesadorFichaDatos *VCMainSucursalRun::CreaProcesadorFicha(VCFichaDatos *pFicha)
{
    // The unique_ptr takes ownership, so the caller mustn't delete pFicha afterwards.
    return new VCProcesadorFichaClient(std::unique_ptr<VCFichaDatos>(pFicha));
}

VCProcesadorListaDatos *VCMainSucursalRun::CreaProcesadorLista(VCFichaDatos *pFicha)
{
    // The cast isn't checked at run time: pFicha must be a VCClientFicha, such as those that
    // CreaFicha returns.
    return new VCProcesadorListaClient(static_cast<VCClientFicha *>(pFicha));
}

VCProcesador *VCMainSucursalRun::CreaProcesadorSinOrigen(VCMapObjeto const *pObjeto)
{
    return new VCProcesadorSinOrigenClient(this, pObjeto);
}
