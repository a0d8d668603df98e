#pragma once
#include "vcprocesodefondo.h"
#include <QList>
#include <QThread>
#include <deque>

// A queue as it was at one moment.
struct VCThreadColaProcesosClientInfo
{
    VCMapObjeto const *m_pCola = nullptr;
    bool m_bEjecutando = false;
    QList<VCThreadProcesoClientInfo> m_procesos;          // the running one first
};

// Runs the processes of a queue one at a time, in the order in which they came. The thread lasts while there are some. Any thread.
class VCThreadColaProcesosClient : public QThread
{
    Q_OBJECT
public:
    explicit VCThreadColaProcesosClient(VCMapObjeto const *pCola, QObject *pParent = nullptr) : QThread(pParent), m_pCola(pCola) {}

    void AppendProceso(std::unique_ptr<VCProcesoDeFondo> pProceso);      // starts the queue
    void Arranca();
    void stop();                                          // after the process in progress; the others wait for the next start
    void Interrumpe(unsigned int nCodigo);                // that process, running or waiting; 0: all
    bool EstaEjecutando() const;
    VCThreadColaProcesosClientInfo GetInfo() const;

protected:
    void run() override;

private:
    VCProcesoDeFondo *GetHeadProceso() const;             // null also when the queue is stopped
    void DeleteHeadProceso();

    VCMapObjeto const *const m_pCola;                     // not owned
    mutable QMutex m_mutex;                               // guards what follows
    std::deque<std::unique_ptr<VCProcesoDeFondo>> m_procesos;
    bool m_bEjecutando = false;                           // the thread will look at the list again
    bool m_bParada = false;
};
