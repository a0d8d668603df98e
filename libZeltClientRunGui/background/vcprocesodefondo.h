#pragma once
#include <QMutex>
#include <QString>
#include <atomic>
#include <memory>

class QThread;
class VCMapObjeto;
class VCProcesador;

// State of a background process at one moment.
struct VCThreadProcesoClientInfo
{
    unsigned int m_nCodigo = 0;                           // number of its processor
    bool m_bEjecutando = false;
    QString m_szTitulo;
    int m_nPorcentaje = 0;
};

// A single run of a process in the background, with its own processor.
class VCProcesoDeFondo
{
public:
    // The process works on the caller's record as stored, or on a copy of its list. Null: the process
    // needs other data, or the record can't be read.
    static std::unique_ptr<VCProcesoDeFondo> Crea(VCProcesador const *pLlamante, VCMapObjeto const *pProceso, bool bVariables);
    ~VCProcesoDeFondo();

    void MueveA(QThread *pHilo);                          // call this on the thread that has created the object
    void Ejecuta();                                       // only once, on pHilo
    // Any thread can call this function and the next ones. The run ends, or doesn't begin.
    // Its open transaction is rolled back.
    void Interrumpe() { m_bInterrumpido = true; }
    unsigned int GetCodigo() const { return m_info.m_nCodigo; }
    VCThreadProcesoClientInfo GetInfo() const;

private:
    explicit VCProcesoDeFondo(std::unique_ptr<VCProcesador> pProcesador);
    void SetEjecutando(bool bEjecutando);

    std::unique_ptr<VCProcesador> m_pProcesador;          // null after the run
    std::atomic<bool> m_bInterrumpido {false};
    mutable QMutex m_mutex;                               // guards the changing members of m_info
    VCThreadProcesoClientInfo m_info;
};
