// Instructions that start objects of the application: searches, pipes, and objects in memory (handles).
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/genericos.h"
#include "objetosdatos.h"
#include "procesadordatos.h"
#include "processes/instructions/tablainstrucciones.h"
#include "tubos.h"
#include <QScopeGuard>
#include <QWidget>

// Runs an object. The window of the running process is the parent of its dialogs.
static VCProcesador *EjecutaSobre(VCProcesador &proceso, VCProcesador &contexto, VCMapObjeto const *pObjeto, bool &bOK)
{
    // Held until the object's run has returned, because the guard is destroyed only on leaving
    // this function.
    const auto cursor = proceso.CursorNormal();
    // contexto supplies the data and proceso the window. They differ when a handle is run. The
    // reference cast throws std::bad_cast if contexto doesn't implement VCConEntorno.
    return dynamic_cast<VCConEntorno &>(contexto).EjecutarObjeto(pObjeto, bOK, proceso.GetProcesadorPrincipal()->m_pParentWidget);
}

// bOK isn't consulted here: whatever the search returns, even null, goes on to
// EjecutarSubProcesoEn. An unknown search leaves the process as it was.
static void EjecutaBusqueda(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    bool bOK = false;
    if (VCMapObjeto const *pBusqueda = GetEstibador()->GetObjeto(EMITipoMapObjeto::Busqueda, GetReferenciaInstruccion(pInstr, 1)))
        proceso.EjecutarSubProcesoEn(EjecutaSobre(proceso, proceso, pBusqueda, bOK), pInstr);
}

// Serves record pipes and list pipes, which differ only in the object type that is looked up.
template <EMITipoMapObjeto eTipo> static void EjecutaTubo(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    VCMapObjeto const *pTubo = GetEstibador()->GetObjeto(eTipo, GetReferenciaInstruccion(pInstr, 1));
    if (!pTubo)
        return;
    // Comes after the lookup, so that a missing pipe has no effect on the transaction, and before
    // the run, which works under it.
    proceso.ControlTransaccion();
    bool bOK = false;
    // Owns the result until it is handed on, so that it is destroyed if bOK stays false.
    VCProcesadorDestroyer pNuevas(EjecutaSobre(proceso, proceso, pTubo, bOK));
    if (bOK)                                              // a refused record isn't stored, but is returned
        proceso.EjecutarSubProcesoEn(pNuevas.release(), pInstr);
}

static void EjecutaTuboInducido(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    VCMapObjeto const *pTubo = GetEstibador()->GetObjeto(EMITipoMapObjeto::TuboLista, GetReferenciaInstruccion(pInstr, 1));
    // Sharing the ownership keeps the master record alive during the whole run, even if the
    // process drops it from its records in memory meanwhile.
    const std::shared_ptr<VCFicha> pMaestro = proceso.GetProcesadorPrincipal()->CompartirFichaMemoria(GetParamInstruccion(pInstr, 2));
    if (!pTubo || !pMaestro)
        return;
    proceso.ControlTransaccion();
    proceso.EjecutarSubProcesoEn(EjecutarObjetoTuboListaInducido(pTubo, &proceso, pMaestro.get()), pInstr);
}

// Runs the object in this process, with the handle as its context. The two debug calls must
// enclose the run as a pair. If the handle's main processor ends in the EstaSinFondo state, the
// calling process is put into it too, because the handle's own state would not stop the caller.
static VCProcesador *DisparaAqui(VCProcesador &proceso, VCProcesador &manejador, bool &bOK)
{
    proceso.debugEntraEn(manejador);
    VCProcesador *pSalida = EjecutaSobre(proceso, manejador, manejador.m_pMOMain, bOK);
    proceso.debugVuelveDe(manejador);
    if (manejador.GetProcesadorPrincipal()->EstaSinFondo())
        proceso.GetProcesadorPrincipal()->AcabaSinFondo();
    return pSalida;
}

// Runs the object of a handle in the transaction of the calling process. When the run ends, the process gets the
// number of the transaction that is open then.
static VCProcesador *Dispara(VCProcesador &proceso, VCProcesador &manejador, int nModo, bool &bOK)
{
    // Values of the instruction's second parameter: 2 process on the server, 3 the same without
    // waiting, 4 search on the server. Other values run the object here.
    enum { eServidor = 2, eServidorAsincrono, eBusquedaServidor };
    VCProcesador *pPrincipal = proceso.GetProcesadorPrincipal(), *pSuPrincipal = manejador.GetProcesadorPrincipal();
    pSuPrincipal->m_nTransaccion = pPrincipal->m_nTransaccion;
    // Runs on each way out, after the returned output has been taken. Example: the process has
    // transaction 7, so the handle gets 7. If the handle commits it, its number becomes 0, the
    // process gets 0 too, and the finished flag reaches the process. The handle is always left
    // with 0, so that it can't go on using a transaction of its caller. The |= keeps a flag that
    // the process had already set.
    const auto vuelve = qScopeGuard([=] {
        pPrincipal->m_nTransaccion = std::exchange(pSuPrincipal->m_nTransaccion, 0);
        pPrincipal->m_bTransaccionFinalizada |= pSuPrincipal->m_bTransaccionFinalizada;
    });
    VCMapObjeto const *pObjeto = manejador.m_pMOMain;
    const bool bProceso = pObjeto->GetTipo() == EMITipoMapObjeto::Proceso;
    if (nModo == eServidorAsincrono && bProceso) {
        // There is no output to collect from this kind of run, so bOK is its only result.
        bOK = manejador.EjecutarProcesoPlano4(pObjeto, true);
        return nullptr;
    }
    // A mode that doesn't fit the object's type falls through to a run here: for example, mode 2
    // with a search, or mode 4 with a process.
    if (nModo == eServidor && bProceso)
        bOK = manejador.EjecutarProcesoPlano3(pObjeto, true);
    else if (nModo == eBusquedaServidor && pObjeto->GetTipo() == EMITipoMapObjeto::Busqueda)
        bOK = dynamic_cast<VCConEntorno &>(manejador).EjecutarBusquedaPlano3(pObjeto, true);
    else
        return DisparaAqui(proceso, manejador, bOK);
    // Both server runs leave their list or record in the handle's main processor; it is detached
    // from there for the caller.
    return SueltaSalida(manejador);
}

static void EjecutaDispararObjeto(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    // The shared pointer keeps the handle alive until the end of this function, even if the object
    // that runs removes it from memory.
    const auto pManejador = proceso.GetProcesadorPrincipal()->CompartirObjetoMemoria(GetParamInstruccion(pInstr, 1));
    if (!pManejador || !pManejador->m_pMOMain)
        return;
    bool bOK = false;
    VCProcesador *pSalida = Dispara(proceso, *pManejador, GetEleccionInstruccion(pInstr, 2), bOK);
    // Stores the outcome before the subprocess on the output starts, and also when there is no
    // output.
    GuardaRetorno(proceso, pInstr, 3, bOK);
    proceso.EjecutarSubProcesoEn(pSalida, pInstr);
}

// One row for each instruction. A new one only needs its function and a row here, since both
// functions below search this table.
static constexpr struct {
    EMIComandoInstruccion eComando;
    void (*pEjecuta)(VCProcesador &, VCMapObjeto const *);
    std::optional<EMIOrigenDeDatos> eSobre;               // data that the instruction needs; empty: any
} aFilas[] = {
    {EMIComandoInstruccion::EjecutarBusqueda, EjecutaBusqueda, {}},
    {EMIComandoInstruccion::DispararObjeto, EjecutaDispararObjeto, {}},
    {EMIComandoInstruccion::EjecutarTuboFicha, EjecutaTubo<EMITipoMapObjeto::TuboFicha>, EMIOrigenDeDatos::Ficha},
    {EMIComandoInstruccion::EjecutarTuboLista, EjecutaTubo<EMITipoMapObjeto::TuboLista>, EMIOrigenDeDatos::Lista},
    {EMIComandoInstruccion::EjecutarTuboListaInducido, EjecutaTuboInducido, EMIOrigenDeDatos::Lista},
};

bool ProcesadorDatos_TieneFuncion(EMIComandoInstruccion eComando)
{
    // Looks at the command alone. True doesn't mean that the instruction can run on the data of a
    // given processor.
    return std::any_of(std::begin(aFilas), std::end(aFilas), [=](auto const &fila) { return fila.eComando == eComando; });
}

bool ProcesadorDatos_EjecutarInstruccion(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const EMIComandoInstruccion eComando = VCPlanInstruccion::De(pInstr).m_eComando;
    for (auto const &fila : aFilas) {
        // Without a required origin, m_eOrigen is compared with itself, which always fits. A
        // record pipe called on a list doesn't fit, and the function ends with false.
        if (fila.eComando == eComando && fila.eSobre.value_or(proceso.m_eOrigen) == proceso.m_eOrigen) {
            fila.pEjecuta(proceso, pInstr);
            // True means that the instruction belongs here, not that it succeeded: an object that
            // isn't found also gives true.
            return true;
        }
    }
    return false;
}
