/*
 * Gives a nested script run its own debugger while a VCScriptDepurado lives, then brings back that
 * of the outer script. The static functions of VCProcesador act on g_pTheDebugger, so these
 * objects must be destroyed in the reverse order of their creation.
 */
#include "vcscriptdepurado.h"
#include "script/debugger/vcscriptenginedebugger.h"
#include "vcprocesador.h"
#include <QAction>
#include <QMainWindow>

static VCScriptEngineDebugger *g_pTheDebugger = nullptr;  // debugger of the innermost script
static int g_nDebugsAnidados = 0;

VCScriptDepurado::VCScriptDepurado(QScriptEngine &motor, bool bParar)
{
    if (g_nDebugsAnidados++)
        m_pExterior = std::exchange(g_pTheDebugger, nullptr);
    VCProcesador::constructDebugger();
    g_pTheDebugger->attachTo(&motor);
    if (bParar)
        VCProcesador::actionDebugger(QScriptEngineDebugger::InterruptAction)->trigger();
}

VCScriptDepurado::~VCScriptDepurado()
{
    VCProcesador::hideDebugger();
    VCProcesador::destroyDebugger();
    // Must follow destroyDebugger(), which deletes whatever the pointer holds and would otherwise
    // destroy the outer debugger.
    g_pTheDebugger = m_pExterior;
    g_nDebugsAnidados--;
}

void VCProcesador::constructDebugger()
{
    if (g_pTheDebugger)
        return;
    g_pTheDebugger = new VCScriptEngineDebugger;
    g_pTheDebugger->SetPathSettings(QStringLiteral("Procesos"));             // keeps the expressions: each run has a new debugger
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

VCScriptEngineDebugger *VCProcesador::getDebugger()
{
    return g_pTheDebugger;
}
