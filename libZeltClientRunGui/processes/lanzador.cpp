#include "lanzador.h"
#include "catalogue/informe.h"
#include "model/vcmapobjeto.h"
#include "vcmetralleta.h"
#include "processes/vcprocesador.h"
#include <memory>

static VCProcesador *EjecutarObjetoProceso(VCMapObjeto const *pProceso, VCProcesador *pContexto, bool &bOK, QWidget *pParent)
{
    pContexto->EjecutarProceso(pProceso, pParent, nullptr);
    VCProcesador *pPrincipal = pContexto->GetProcesadorPrincipal();
    std::unique_ptr<VCProcesador> pSalida = std::move(pPrincipal->m_pProcesadorSalida);
    if (pSalida)
        pSalida->QuitaProcesadorPadre();
    bOK = pPrincipal->m_bRetorno;
    return pSalida.release();
}

VCProcesador *EjecutarObjeto(VCMapObjeto const *pObjeto, VCProcesador *pContexto, bool &bOK, QWidget *pParent)
{
    bOK = false;
    switch (pObjeto->GetTipo()) {
    case EMITipoMapObjeto::Busqueda: return EjecutarObjetoBusqueda(pObjeto, pContexto, bOK, pParent);
    case EMITipoMapObjeto::Proceso: return EjecutarObjetoProceso(pObjeto, pContexto, bOK, pParent);
    default:
        // What is shown takes its processor. One that a process holds by name is shown itself, for what the user does to it
        // stays; of others a copy.
        bOK = LanzarObjetoPVC(pContexto->m_bObjetoMemoria ? pContexto : pContexto->DuplicarProcesador(), pParent);
        return nullptr;
    }
}

void VCMetralletaLanzaDialogos::LanzarPVC(VCProcesador *pProcesador)
{
    LanzarObjetoPVC(pProcesador, m_pParent);
}
