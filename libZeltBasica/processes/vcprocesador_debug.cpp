#include "model/vcgestormensajes.h"
#include "model/vcmapobjeto.h"
#include "processes/instructions/tablainstrucciones.h"
#include "vcgestorprocesadores.h"
#include "vcprocesador.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include <QMainWindow>
#include <QScriptEngineDebugger>

static QScriptEngineDebugger *g_pTheDebugger = nullptr;   // of the scripts of all processes
bool VCProcesador::m_bDebugMode = false;

void VCProcesador::DebugControl(VCMapObjeto const *pInstr)
{
    VCProcesador *pPrincipal = GetProcesadorPrincipal();
    bool bStop = pInstr->TieneEstilo(VCMapObjeto::PuntoInterrupcion);
    if (GetComandoInstruccion(pInstr) == EMIComandoInstruccion::DebugAssert && !CalculaCondicion(*this, pInstr, 1)) {
        GetGestorMensajes()->Send(VCGestorMensajes::SalidaDebug, tr("Debug Assert. No se cumple la condición: %1").arg(GetParamInstruccion(pInstr, 1)),
                                  VCGestorMensajes::Informacion, 0);
        bStop = true;
    }
    // A request is spent by the stop that it causes.
    if (pPrincipal->m_bDebugStopNext) {
        pPrincipal->m_bDebugStopNext = false;
        bStop = true;
    } else if (pPrincipal->m_pMODebugStopInstruccion == pInstr) {
        pPrincipal->m_pMODebugStopInstruccion = nullptr;
        bStop = true;
    }
    if (bStop) {
        const auto cursor = CursorNormal();
        GetGestorProcesadores()->Debug_PrevInstruccion(this, pInstr);
    }
}

void VCProcesador::setDebugMode()
{
    m_bDebugMode = true;
    VCKrtlBlockingSocket::m_bLogComandos = true;
    constructDebugger();
}

void VCProcesador::constructDebugger()
{
    if (!g_pTheDebugger)
        g_pTheDebugger = new QScriptEngineDebugger;
}

void VCProcesador::destroyDebugger()
{
    delete g_pTheDebugger;
    g_pTheDebugger = nullptr;
}

void VCProcesador::hideDebugger()
{
    if (g_pTheDebugger)
        g_pTheDebugger->standardWindow()->hide();
}

QAction *VCProcesador::actionDebugger(int nAccion)
{
    return g_pTheDebugger ? g_pTheDebugger->action(QScriptEngineDebugger::DebuggerAction(nAccion)) : nullptr;
}

QScriptEngineDebugger *VCProcesador::getDebugger()
{
    return g_pTheDebugger;
}
