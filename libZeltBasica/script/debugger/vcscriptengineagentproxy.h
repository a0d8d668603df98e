#pragma once
#include "processes/vcparadadebug.h"
#include <QScriptEngineAgent>
#include <QVariant>
#include <optional>

// Replaces the debugger's agent in the engine and forwards the calls to it, except for exceptions of
// watch expressions. The engine owns both agents.
class VCScriptEngineAgentProxy : public QScriptEngineAgent
{
public:
    explicit VCScriptEngineAgentProxy(QScriptEngine *pEngine);       // replaces the engine's agent
    void Retira();                                        // restores the engine's former agent

    void scriptLoad(qint64 nScript, QString const &szPrograma, QString const &szFichero, int nLinea) override
    {
        m_pAgente->scriptLoad(nScript, szPrograma, szFichero, nLinea);
    }
    void scriptUnload(qint64 nScript) override { m_pAgente->scriptUnload(nScript); }
    void contextPush() override { m_pAgente->contextPush(); }
    void contextPop() override { m_pAgente->contextPop(); }
    void functionEntry(qint64 nScript) override { m_pAgente->functionEntry(nScript); }
    void functionExit(qint64 nScript, QScriptValue const &valor) override;
    void positionChange(qint64 nScript, int nLinea, int nColumna) override;
    void exceptionThrow(qint64 nScript, QScriptValue const &excepcion, bool bConManejador) override;
    void exceptionCatch(qint64 nScript, QScriptValue const &excepcion) override;
    bool supportsExtension(Extension eExtension) const override { return m_pAgente->supportsExtension(eExtension); }
    QVariant extension(Extension eExtension, QVariant const &argumento) override;

    // Begins a stop of the script. It ends when the current call of the agent returns,
    // because Qt reports the end only later.
    void EmpiezaParada();
    bool EstaParado() const { return m_parada.has_value(); }

    bool m_bPasaExcepciones = true;

private:
    template <typename Llamada> void PuedeParar(Llamada llamada);

    QScriptEngineAgent *const m_pAgente;
    bool m_bEnLlamada = false;
    std::optional<VCParadaDebug> m_parada;
};
