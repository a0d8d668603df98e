/*
 * Stops a running process before an instruction and carries stop requests between processes that
 * call each other. The instruction loop calls DebugControl() while debug mode is on and there is a
 * user interface. Pending requests are stored in the main processor, so its child processors share
 * them.
 */
#include "model/vcgestormensajes.h"
#include "model/vcmapobjeto.h"
#include "processes/instructions/tablainstrucciones.h"
#include "vcgestorprocesadores.h"
#include "vcparadadebug.h"
#include "vcprocesador.h"
#include "protocol/sockets/vckrtlblockingsocket.h"

bool VCProcesador::m_bDebugMode = false;

void VCProcesador::DebugControl(VCMapObjeto const *pInstr)
{
    VCProcesador *pPrincipal = GetProcesadorPrincipal();
    bool bStop = pInstr->TieneEstilo(VCMapObjeto::PuntoInterrupcion);
    // The condition is calculated only for this command; if it is false, the process stops even
    // without a breakpoint.
    if (GetComandoInstruccion(pInstr) == EMIComandoInstruccion::DebugAssert && !CalculaCondicion(*this, pInstr, 1)) {
        GetGestorMensajes()->Send(VCGestorMensajes::SalidaDebug, tr("Debug Assert. No se cumple la condición: %1").arg(GetParamInstruccion(pInstr, 1)),
                                  VCGestorMensajes::Informacion, 0);
        bStop = true;
    }
    // A request causes only one stop.
    if (pPrincipal->m_bDebugStopNext) {
        pPrincipal->m_bDebugStopNext = false;
        bStop = true;
    } else if (pPrincipal->m_pMODebugStopInstruccion == pInstr) {
        pPrincipal->m_pMODebugStopInstruccion = nullptr;
        bStop = true;
    }
    // Tested again below, because debugging may be abandoned during the stop itself.
    if (bStop && !VCParadaDebug::EstaAbandonada()) {
        const VCParadaDebug parada;
        const auto cursor = CursorNormal();
        GetGestorProcesadores()->Debug_PrevInstruccion(this, pInstr);
    }
    if (VCParadaDebug::EstaAbandonada())
        pPrincipal->AcabaSinFondo();
}

void VCProcesador::debugEntraEn(VCProcesador &llamado)
{
    VCProcesador *pSuPrincipal = llamado.GetProcesadorPrincipal();
    pSuPrincipal->m_bProcesoLlamado = true;
    // The instruction loop clears the request to enter after an instruction, so it doesn't affect
    // later calls.
    if (m_bDebugMode && GetProcesadorPrincipal()->m_bDebugEntrarEnOtroProceso)
        pSuPrincipal->m_bDebugStopNext = true;
}

// If the debugger was told to stop in the called process, it stops in this one instead. Otherwise it would
// stop in the next run of the called process.
void VCProcesador::debugVuelveDe(VCProcesador &llamado)
{
    VCProcesador *pSuPrincipal = llamado.GetProcesadorPrincipal();
    // Taken in a separate statement, because || could otherwise skip clearing one of the two
    // requests.
    const bool bSiguiente = std::exchange(pSuPrincipal->m_bDebugStopNext, false);
    if (std::exchange(pSuPrincipal->m_pMODebugStopInstruccion, nullptr) || bSiguiente)
        debugSetStopNext(true);
}

// The iterator holds its own copy of the map, so it may outlive the local one. Its pointers don't
// keep the objects alive.
template <typename T> static QMapIterator<QString, T *> IteradorSobreCopia(QMap<QString, std::shared_ptr<T>> const &compartidos)
{
    QMap<QString, T *> copia;
    for (auto it = compartidos.begin(); it != compartidos.end(); ++it)
        copia.insert(it.key(), it.value().get());
    return copia;
}

QMapIterator<QString, VCFicha *> VCProcesador::GetIteratorFichasMemoria() const
{
    return IteradorSobreCopia(GetProcesadorPrincipal()->m_mapFichasMemoria);
}

QMapIterator<QString, VCProcesador *> VCProcesador::GetIteratorObjetosMemoria() const
{
    return IteradorSobreCopia(GetProcesadorPrincipal()->m_mapObjetosMemoria);
}

void VCProcesador::setDebugMode()
{
    m_bDebugMode = true;
    // If this were still set, DebugControl() would end the next process at its first active
    // instruction instead of stopping there.
    VCParadaDebug::SetAbandonada(false);
    VCKrtlBlockingSocket::m_bLogComandos = true;
    constructDebugger();
}
