#include "vcscriptengineagentproxy.h"
#include <QEventLoop>
#include <QScopedValueRollback>
#include <QScriptEngine>

VCScriptEngineAgentProxy::VCScriptEngineAgentProxy(QScriptEngine *pEngine) : QScriptEngineAgent(pEngine), m_pAgente(pEngine->agent())
{
    pEngine->setAgent(this);
}

void VCScriptEngineAgentProxy::Retira()
{
    engine()->setAgent(m_pAgente);
}

void VCScriptEngineAgentProxy::EmpiezaParada()
{
    if (m_bEnLlamada && !m_parada)
        m_parada.emplace();
}

// True: the program has been told to quit. Event loops don't start then, so exec() returns -1.
static bool EstaSaliendoElPrograma()
{
    QEventLoop loop;
    QMetaObject::invokeMethod(&loop, &QEventLoop::quit, Qt::QueuedConnection);
    return loop.exec(QEventLoop::ExcludeUserInputEvents) != 0;
}

template <typename Llamada> void VCScriptEngineAgentProxy::PuedeParar(Llamada llamada)
{
    if (m_bEnLlamada)                                     // nested: an expression is evaluated during a stop
        return llamada();
    const QScopedValueRollback<bool> enLlamada(m_bEnLlamada, true);
    llamada();
    if (m_parada && EstaSaliendoElPrograma())
        VCParadaDebug::SetAbandonada(true);
    m_parada.reset();
    if (VCParadaDebug::EstaAbandonada())
        engine()->abortEvaluation();
}

void VCScriptEngineAgentProxy::functionExit(qint64 nScript, QScriptValue const &valor)
{
    PuedeParar([&] { m_pAgente->functionExit(nScript, valor); });
}

void VCScriptEngineAgentProxy::positionChange(qint64 nScript, int nLinea, int nColumna)
{
    PuedeParar([&] { m_pAgente->positionChange(nScript, nLinea, nColumna); });
}

void VCScriptEngineAgentProxy::exceptionThrow(qint64 nScript, QScriptValue const &excepcion, bool bConManejador)
{
    if (m_bPasaExcepciones)
        PuedeParar([&] { m_pAgente->exceptionThrow(nScript, excepcion, bConManejador); });
}

void VCScriptEngineAgentProxy::exceptionCatch(qint64 nScript, QScriptValue const &excepcion)
{
    if (m_bPasaExcepciones)
        m_pAgente->exceptionCatch(nScript, excepcion);
}

QVariant VCScriptEngineAgentProxy::extension(Extension eExtension, QVariant const &argumento)
{
    QVariant resultado;
    PuedeParar([&] { resultado = m_pAgente->extension(eExtension, argumento); });
    return resultado;
}
