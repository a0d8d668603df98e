// Instructions for calling processes, and for the end, progress, transaction and return values of a run.
#include "boxes/registry/vcmapestibador.h"
#include "records/vcficha.h"
#include "model/vcmapobjeto.h"
#include "tablainstrucciones.h"
#include "processes/vclatido.h"
#include "processes/vcprocesador.h"
#include "processes/vcprocesadorficha.h"
#include <QScopeGuard>
#include <QWidget>

// --- Another process ---------------------------------------------------------------------------------------------------

bool EjecutaProcesoLlamado(VCProcesador &proceso, VCProcesador &llamado, VCMapObjeto const *pProceso, QWidget *pParent)
{
    // The two debug calls enclose the run, so that the debugger can follow the change from the
    // caller to the called process and back.
    proceso.debugEntraEn(llamado);
    const bool bOk = llamado.EjecutarProceso(pProceso, pParent, nullptr);
    proceso.debugVuelveDe(llamado);
    return bOk;
}

// Runs the process in the transaction of its caller. When it returns, this transaction may
// have ended, and another one may be open.
static bool EjecutaAqui(VCProcesador *pPrincipal, VCProcesador *pLlamado, VCMapObjeto const *pProceso)
{
    // The guard copies the number back however the run ends, also by an exception. Otherwise the
    // caller could go on with the number of a transaction that the called process has already
    // closed, and tests such as the one in EscribeFicha would compare with an old value.
    const auto vuelve = qScopeGuard([=] { pPrincipal->m_nTransaccion = pLlamado->m_nTransaccion; });
    return EjecutaProcesoLlamado(*pPrincipal, *pLlamado, pProceso, pPrincipal->m_pParentWidget);
}

static void EjecutaEjecutarProceso(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    VCMapObjeto const *pProceso = GetEstibador()->GetObjeto(EMITipoMapObjeto::Proceso, GetReferenciaInstruccion(pInstr, 1));
    // A process that can't be found counts as a failure: the return value is 0 and the nested
    // instructions don't run.
    if (!pProceso) {
        GuardaRetorno(proceso, pInstr, 3, 0);
        return;
    }
    const auto eModo = EMIModoEjecucionInstruccion(GetEleccionInstruccion(pInstr, 2));
    VCProcesador *const pPrincipal = proceso.GetProcesadorPrincipal();
    VCProcesadorFicha *pFicha = qobject_cast<VCProcesadorFicha *>(&proceso);
    // The called process can work on the very same record only if it runs here and the caller
    // waits for it. On the server, the other modes share it as well. So ServidorSincrono gets a
    // duplicate processor when called from a client, but the same record when the caller is
    // already on the server.
    const bool bMismaFicha = pFicha && (eModo == EMIModoEjecucionInstruccion::LocalSincrono || proceso.m_bEnServidor);
    const VCProcesadorDestroyer pLlamado(bMismaFicha ? pFicha->DuplicarProcesadorConMismaFicha() : proceso.DuplicarProcesador());
    // The processor must be prepared for its process before any of the modes below starts it.
    pLlamado->InitObjetoMain(pProceso);
    // Gives the called process the transaction of the main processor, not of the nested one that
    // runs this instruction.
    pLlamado->m_nTransaccion = pPrincipal->m_nTransaccion;
    bool bOk = false;
    switch (eModo) {
    case EMIModoEjecucionInstruccion::LocalSincrono:
        // Only this mode brings the transaction number back to the main processor, through the
        // guard in EjecutaAqui.
        bOk = EjecutaAqui(pPrincipal, pLlamado.get(), pProceso);
        break;
    case EMIModoEjecucionInstruccion::LocalMultitarea:
        // This is the only mode that uses parameter 5.
        bOk = pLlamado->EjecutarProcesoPlano2(pProceso, GetReferenciaInstruccion(pInstr, 5));
        break;
    case EMIModoEjecucionInstruccion::ServidorSincrono:
        bOk = pLlamado->EjecutarProcesoPlano3(pProceso, false);
        break;
    case EMIModoEjecucionInstruccion::ServidorAsincrono:
        bOk = pLlamado->EjecutarProcesoPlano4(pProceso, false);
        break;
    // Any other mode starts nothing and is reported as a failure, since bOk is still false.
    default:
        break;
    }
    if (pFicha)
        pFicha->m_pFicha->InitAllFichasMaestros();        // the process may have changed the masters
    // Done before bOk is tested, so that it also covers a called process that failed.
    pPrincipal->AsumeFinalDe(*pLlamado);
    GuardaRetorno(proceso, pInstr, 3, bOk);
    if (!bOk)
        return;
    // The nested instructions run on the output of the called process if it has one, and otherwise
    // on this processor. release gives up the ownership, so pLlamado doesn't delete the output
    // when it is destroyed at the end of this method.
    if (VCProcesador *pSalida = pLlamado->m_pProcesadorSalida.release())
        proceso.EjecutarSubProcesoEn(pSalida, pInstr);
    else
        proceso.EjecutarSubProceso(pInstr);
}

// --- This process ------------------------------------------------------------------------------------------------------

static void EjecutaEsperar(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    VCLatido::Espera(CalculaEntero(proceso, pInstr, 1));
}

static void EjecutaFinalizarProceso(VCProcesador &proceso, VCMapObjeto const *)
{
    // Only sets a flag in the main processor; nothing is interrupted here. Loops such as
    // EjecutaRecorrerListaSoloLectura test it after each nested run and then return, so a new loop
    // over nested instructions must do the same.
    proceso.GetProcesadorPrincipal()->m_bFinalizar = true;
}

static void EjecutaSetPorcentajeHecho(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    proceso.SetPorcentajeRealizado(CalculaEntero(proceso, pInstr, 1));
}

static void EjecutaSetDatoRetornoProceso(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    // Stored in the main processor, because nested processors are gone when the run returns its
    // value. A later call replaces the value.
    proceso.GetProcesadorPrincipal()->m_datoRetorno = proceso.CalculaParametroInstruccion(pInstr, 1);
}

static void EjecutaSetRetornoProcesoNo(VCProcesador &proceso, VCMapObjeto const *)
{
    // No instruction in this table sets the value back to true, so one call decides the result of
    // the run.
    proceso.GetProcesadorPrincipal()->m_bRetorno = false;
}

static void EjecutaCestaMensaje(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    proceso.EnviaMensajeCestaGlobal(GetReferenciaInstruccion(pInstr, 1), CalculaTexto(proceso, pInstr, 2));
}

// Does nothing: only the debugger checks the condition.
static void EjecutaDebugAssert(VCProcesador &, VCMapObjeto const *) {}

// --- Transaction -------------------------------------------------------------------------------------------------------

static void EjecutaDeshacerTransaccion(VCProcesador &proceso, VCMapObjeto const *)
{
    // If this runs inside a loop that writes records, EscribeFicha sees that the transaction has
    // ended and the loop stops.
    proceso.AbortarTransaccion();
}

static void EjecutaForzarTransaccion(VCProcesador &proceso, VCMapObjeto const *)
{
    // Called for its effect only: the transaction number that it returns isn't needed here.
    proceso.ControlTransaccion();
}

static void EjecutaTitularTransaccion(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    VCProcesador *pPrincipal = proceso.GetProcesadorPrincipal();
    // The title is stored before the signal, so that a receiver that reads it from the processor
    // finds the new one.
    pPrincipal->m_szTitulo = CalculaTexto(proceso, pInstr, 1);
    emit pPrincipal->titleChanged(pPrincipal->m_szTitulo);
}

// The handlers take the base class VCProcesador, so these commands also work in list and record
// processors. One that needs a special kind must test for it, as EjecutaEjecutarProceso does with
// qobject_cast.
static constexpr VCFilaInstruccion<VCProcesador> aInstruccionesProceso[] = {
    {EMIComandoInstruccion::DeshacerTransaccion, EjecutaDeshacerTransaccion},
    {EMIComandoInstruccion::EjecutarProceso, EjecutaEjecutarProceso},
    {EMIComandoInstruccion::Esperar, EjecutaEsperar},
    {EMIComandoInstruccion::FinalizarProceso, EjecutaFinalizarProceso},
    {EMIComandoInstruccion::SetPorcentajeHecho, EjecutaSetPorcentajeHecho},
    {EMIComandoInstruccion::TitularTransaccion, EjecutaTitularTransaccion},
    {EMIComandoInstruccion::ForzarTransaccion, EjecutaForzarTransaccion},
    {EMIComandoInstruccion::SetDatoRetornoProceso, EjecutaSetDatoRetornoProceso},
    {EMIComandoInstruccion::SetRetornoProcesoNo, EjecutaSetRetornoProcesoNo},
    {EMIComandoInstruccion::CestaMensaje, EjecutaCestaMensaje},
    {EMIComandoInstruccion::DebugAssert, EjecutaDebugAssert},
};
extern const VCFamiliaInstrucciones<VCProcesador> InstruccionesProceso(aInstruccionesProceso);
