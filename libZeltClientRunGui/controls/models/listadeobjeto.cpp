/*
 * Creates a list processor for a map object once branch, list and table have been checked.
 */
#include "listadeobjeto.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorlistaclient.h"
#include "records/vctabladir.h"
#include "session/vcmainsucursalrun.h"

VCProcesadorListaClient *CreaListaDeObjeto(VCMapObjeto const *pObjeto, VCMainSucursalRun *pSucursal, VCTabladir *pTabladir)
{
    // Owns the list from here on, so the early return deletes it; release() passes it on to the
    // processor.
    std::unique_ptr<VCTabladir> pPropia(pTabladir);
    VCIdentificadorRef tabla;
    VCIdentificadorPrimario idTabla;
    pObjeto->GetOrigen(tabla);
    if (!pSucursal || !pPropia || !pSucursal->GetDatos(tabla, idTabla))
        return nullptr;
    auto *pLista = new VCProcesadorListaClient(pSucursal, tabla);
    pLista->SetTabladir(pPropia.release());
    pLista->InitObjetoMain(pObjeto);
    return pLista;
}
