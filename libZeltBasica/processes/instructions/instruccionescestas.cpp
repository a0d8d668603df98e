// Instructions for baskets and records in memory. Local baskets and records in memory are deleted at the end of the run.
#include "records/vcficha.h"
#include "tablainstrucciones.h"
#include "processes/vcprocesador.h"
#include "processes/vcprocesadorficha.h"
#include "processes/vcprocesadorlista.h"
#include "records/vctabladir.h"

// --- Baskets -----------------------------------------------------------------------------------------------------------

static void EjecutaCestaCrearLocal(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    QString const &szCesta = GetParamInstruccion(pInstr, 2);
    VCIdentificadorRef tabla;
    if (!proceso.GetCestaLocal(szCesta, tabla))
        proceso.AddCestaLocal(szCesta, GetReferenciaInstruccion(pInstr, 1), new VCTabladir);
}

static void EjecutaCestaLimpiar(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    proceso.ClearCesta(GetParamInstruccion(pInstr, 1));
}

// Runs the nested instructions on a copy of the basket, which then becomes the basket's content.
static void EjecutaCestaProcesar(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const QString szCesta = GetParamInstruccion(pInstr, 1);
    const VCProcesadorDestroyer pCesta(proceso.CrearSubProcesadorCesta(szCesta));
    VCProcesadorLista const *pLista = qobject_cast<VCProcesadorLista *>(pCesta.get());
    if (!pLista)
        return;
    pCesta->EjecutarSubProceso(pInstr);
    proceso.SetTabladirCesta(szCesta, &pLista->GetTabladir());
}

// --- Records in memory -------------------------------------------------------------------------------------------------

// Runs the nested instructions on a record in memory. pFicha keeps it alive, because they may replace it.
static void EjecutaSobreFicha(VCProcesador &proceso, std::shared_ptr<VCFicha> const &pFicha, VCMapObjeto const *pInstr)
{
    const VCProcesadorDestroyer pProcesador(proceso.CrearSubProcesadorFicha(pFicha.get()));
    if (VCProcesadorFicha *pDeFicha = qobject_cast<VCProcesadorFicha *>(pProcesador.get())) {
        pDeFicha->SetFichaDeTrabajo(pFicha.get());
        pDeFicha->EjecutarSubProceso(pInstr);
    }
}

static void EjecutaCrearNuevaFichaMemoria(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    QString const &szFicha = GetParamInstruccion(pInstr, 1);
    VCIdentificadorRef tabla = GetReferenciaInstruccion(pInstr, 2);
    if (proceso.CrearNuevaFichaMemoria(szFicha, tabla))
        EjecutaSobreFicha(proceso, proceso.CompartirFichaMemoria(szFicha), pInstr);
}

static void EjecutaProcesarFichaMemoria(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    if (const std::shared_ptr<VCFicha> pFicha = proceso.CompartirFichaMemoria(GetParamInstruccion(pInstr, 1)))
        EjecutaSobreFicha(proceso, pFicha, pInstr);
}

static void EjecutaAltaFicha(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const std::shared_ptr<VCFicha> pFicha = proceso.CompartirFichaMemoria(GetParamInstruccion(pInstr, 1));
    if (!pFicha || !VCProcesador::Escribe(*pFicha, &VCFicha::Agregar, proceso.ControlTransaccion()))
        return;
    pFicha->InitAllFichasMaestros();                      // totals in the masters may have changed
    EjecutaSobreFicha(proceso, pFicha, pInstr);
}

static constexpr VCFilaInstruccion<VCProcesador> aInstruccionesCestas[] = {
    {EMIComandoInstruccion::CestaCrearLocal, EjecutaCestaCrearLocal},
    {EMIComandoInstruccion::CestaLimpiar, EjecutaCestaLimpiar},
    {EMIComandoInstruccion::CestaProcesar, EjecutaCestaProcesar},
    {EMIComandoInstruccion::AltaFicha, EjecutaAltaFicha},
    {EMIComandoInstruccion::CrearNuevaFichaMemoria, EjecutaCrearNuevaFichaMemoria},
    {EMIComandoInstruccion::ProcesarFichaMemoria, EjecutaProcesarFichaMemoria},
};
extern const VCFamiliaInstrucciones<VCProcesador> InstruccionesCestas(aInstruccionesCestas);
