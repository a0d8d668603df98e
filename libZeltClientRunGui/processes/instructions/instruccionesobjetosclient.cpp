// Objects of the application that a process starts: searches, and whatever it holds a handle of.
#include "boxes/registry/vcmapestibador.h"
#include "model/values/vcdato.h"
#include "processes/lanzador.h"
#include "processes/instructions/tablainstrucciones.h"
#include "processes/vcprocesador.h"
#include <QDesktopServices>
#include <QUrl>
#include <QWidget>

static void EjecutaBusqueda(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    VCMapObjeto const *pBusqueda = GetEstibador()->GetObjeto(EMITipoMapObjeto::Busqueda, GetReferenciaInstruccion(pInstr, 1));
    if (!pBusqueda)
        return;
    bool bOK = false;
    VCProcesador *pSalida;
    {
        const auto cursor = proceso.CursorNormal();
        pSalida = EjecutarObjeto(pBusqueda, &proceso, bOK, proceso.GetProcesadorPrincipal()->m_pParentWidget);
    }
    proceso.EjecutarSubProcesoEn(pSalida, pInstr);
}

static void EjecutaDocumento(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    GuardaRetorno(proceso, pInstr, 2, QDesktopServices::openUrl(QUrl(CalculaTexto(proceso, pInstr, 1))));
}

enum EModoEjecucion { eLocal, eSegundoPlano, eServidor, eServidorAsincrono, eBusquedaServidor };

static void EjecutaDispararObjeto(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const auto pManejador = proceso.GetProcesadorPrincipal()->CompartirObjetoMemoria(GetParamInstruccion(pInstr, 1));
    VCMapObjeto const *pObjeto = pManejador ? pManejador->m_pMOMain : nullptr;
    if (!pObjeto)
        return;
    VCProcesador *pPrincipal = proceso.GetProcesadorPrincipal(), *pSuPrincipal = pManejador->GetProcesadorPrincipal();
    if (pPrincipal->m_nTransaccion)
        pSuPrincipal->m_nTransaccion = pPrincipal->m_nTransaccion;
    const int nModo = GetEleccionInstruccion(pInstr, 2);
    const bool bProceso = pObjeto->GetTipo() == EMITipoMapObjeto::Proceso, bBusqueda = pObjeto->GetTipo() == EMITipoMapObjeto::Busqueda;
    bool bOK = false;
    VCProcesadorDestroyer pSalida;
    if (nModo == eServidorAsincrono && bProceso) {
        bOK = pManejador->EjecutarProcesoPlano4(pObjeto, false);
    } else if ((nModo == eServidor && bProceso) || (nModo == eBusquedaServidor && bBusqueda)) {
        bOK = pManejador->EjecutarProcesoPlano3(pObjeto, bBusqueda);
        pSalida = std::move(pSuPrincipal->m_pProcesadorSalida);
        if (pSalida)
            pSalida->QuitaProcesadorPadre();
    } else {
        const auto cursor = proceso.CursorNormal();
        pSuPrincipal->m_bProcesoLlamado = true;
        pSalida.reset(EjecutarObjeto(pObjeto, pManejador.get(), bOK, pPrincipal->m_pParentWidget));
    }
    GuardaRetorno(proceso, pInstr, 3, bOK);
    proceso.EjecutarSubProcesoEn(pSalida.release(), pInstr);
}

using C = EMIComandoInstruccion;
static const VCFilaInstruccion<VCProcesador> aFilasObjetos[] = {
    {C::EjecutarBusqueda, EjecutaBusqueda},
    {C::EjecutarDocumento, EjecutaDocumento},
    {C::DispararObjeto, EjecutaDispararObjeto},
};
extern const VCFamiliaInstrucciones<VCProcesador> InstruccionesObjetosClient;
const VCFamiliaInstrucciones<VCProcesador> InstruccionesObjetosClient(aFilasObjetos);
