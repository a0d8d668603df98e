#pragma once
#include <QtGlobal>

class QScriptEngine;
class VCScriptEngineDebugger;

// A debugger that exists while one script runs. It must be destroyed before the script's engine, because it leaves commands
// for the engine in the event queue. If another script has started this one, that script keeps its own debugger, with
// breakpoints and a pending step. GUI thread.
class VCScriptDepurado
{
public:
    VCScriptDepurado(QScriptEngine &motor, bool bParar);
    ~VCScriptDepurado();
    Q_DISABLE_COPY(VCScriptDepurado)

private:
    VCScriptEngineDebugger *m_pExterior = nullptr;
};
