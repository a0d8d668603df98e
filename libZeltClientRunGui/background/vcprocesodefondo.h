#pragma once
#include <QMutex>
#include <QString>
#include <atomic>
#include <memory>

class QThread;
class VCMapObjeto;
class VCProcesador;

// A background process as it was at one moment.
struct VCThreadProcesoClientInfo
{
    unsigned int m_nCodigo = 0;                           // of its processor
    bool m_bEjecutando = false;
    QString m_szTitulo;
    int m_nPorcentaje = 0;
};

// One run of a process off the interface's thread, on a processor of its own.
class VCProcesoDeFondo
{
public:
    // Over the caller's stored record or a copy of its list. Null when the process works on other data than the caller has.
    static std::unique_ptr<VCProcesoDeFondo> Crea(VCProcesador const *pLlamante, VCMapObjeto const *pProceso, bool bVariables);
    ~VCProcesoDeFondo();

    void MueveA(QThread *pHilo);                          // by the thread that has made it
    void Ejecuta();                                       // once, on that thread
    // Any thread, as the next ones. The run ends, or never begins, and its open transaction is undone.
    void Interrumpe() { m_bInterrumpido = true; }
    unsigned int GetCodigo() const { return m_info.m_nCodigo; }
    VCThreadProcesoClientInfo GetInfo() const;

private:
    explicit VCProcesoDeFondo(std::unique_ptr<VCProcesador> pProcesador);
    void SetEjecutando(bool bEjecutando);

    std::unique_ptr<VCProcesador> m_pProcesador;          // null after the run
    std::atomic<bool> m_bInterrumpido {false};
    mutable QMutex m_mutex;                               // guards what changes in the next one
    VCThreadProcesoClientInfo m_info;
};
