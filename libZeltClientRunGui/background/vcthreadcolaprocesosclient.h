#pragma once
#include "vcprocesodefondo.h"
#include <QList>
#include <QThread>
#include <deque>

// State of a queue at one moment.
struct VCThreadColaProcesosClientInfo
{
    VCMapObjeto const *m_pCola = nullptr;
    bool m_bEjecutando = false;
    QList<VCThreadProcesoClientInfo> m_procesos;          // the running one first
};

// Runs the processes of a queue one after another, in order of arrival. The thread ends when the queue is
// empty. Any thread can call the public functions.
class VCThreadColaProcesosClient : public QThread
{
    Q_OBJECT
public:
    explicit VCThreadColaProcesosClient(VCMapObjeto const *pCola, QObject *pParent = nullptr) : QThread(pParent), m_pCola(pCola) {}

    void AppendProceso(std::unique_ptr<VCProcesoDeFondo> pProceso);      // starts the queue
    void Arranca();
    void stop();                                          // stops after the running process; the others wait for Arranca()
    void Interrumpe(unsigned int nCodigo);                // interrupts or removes this process; 0: all
    bool EstaEjecutando() const;
    VCThreadColaProcesosClientInfo GetInfo() const;

protected:
    void run() override;

private:
    VCProcesoDeFondo *GetHeadProceso() const;             // null if the queue is empty or stopped
    void DeleteHeadProceso();

    VCMapObjeto const *const m_pCola;                     // not owned
    mutable QMutex m_mutex;                               // guards what follows
    std::deque<std::unique_ptr<VCProcesoDeFondo>> m_procesos;
    bool m_bEjecutando = false;                           // true: the thread will check the list again
    bool m_bParada = false;
};
