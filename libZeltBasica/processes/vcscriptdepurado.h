#pragma once
#include <QtGlobal>

class QScriptEngine;
class VCScriptEngineDebugger;

// A debugger for as long as one script runs; it must go before its engine, for it leaves commands for that in the event
// queue. The script that started this one keeps its own, with its break points and its pending step. GUI thread.
class VCScriptDepurado
{
public:
    VCScriptDepurado(QScriptEngine &motor, bool bParar);
    ~VCScriptDepurado();
    Q_DISABLE_COPY(VCScriptDepurado)

private:
    VCScriptEngineDebugger *m_pExterior = nullptr;
};
