#pragma once
#include "model/values/vcidentificadorref.h"
#include "vcthreadcolaprocesosclient.h"
#include <QMap>

class VCMapCaja;
class VCThreadProcesoClient;

// The processes that this program runs in the background, each on a thread of its own or in a queue. It lives on the GUI thread;
// any thread may call it, but for CrearAllColas, StopCola and Termina.
class VCGestorMultitareaClient : public QObject
{
    Q_OBJECT
public:
    ~VCGestorMultitareaClient() override;

    // Its place among those that run; -1, as false in the next one, when the process can't run over the caller's data.
    int NewThreadProceso(VCProcesador const *pLlamante, VCMapObjeto const *pProceso);
    bool AppendProcesoToCola(VCIdentificadorRef const &cola, VCProcesador const *pLlamante, VCMapObjeto const *pProceso);
    void DetenerProceso(unsigned int nCodigo);            // of a thread or a queue: it ends, and is undone

    void CrearAllColas();                                 // of all open branches
    void CrearColas(VCMapCaja const *pCaja);
    void CrearCola(VCMapObjeto const *pCola);             // one that exists stays, with its processes
    VCThreadColaProcesosClient *GetCola(VCIdentificadorRef const &cola) const;
    void StartCola(VCIdentificadorRef const &cola);
    void StopCola(VCIdentificadorRef const &cola);        // waits a minute for the process in progress

    void GetInfoProcesos(QList<VCThreadProcesoClientInfo> &procesos) const;
    void GetInfoColas(QList<VCThreadColaProcesosClientInfo> &colas) const;
    bool HayThreadsEjecutandose() const;

    // Before the branches go: interrupts all, and takes no more until queues are created again. False: something is still
    // running after that time, and has been let go; it goes on using the branches.
    bool Termina(int nMilisegundos = 60000);
    bool EstaTerminado() const { return m_bTerminado; }

signals:
    void procesosChanged();
    void colasChanged();

private slots:
    void onThreadProcesoFinished();

private:
    void RemoveThreadProceso(VCThreadProcesoClient *pHilo);

    std::atomic<bool> m_bTerminado {false};
    mutable QRecursiveMutex m_mutex;                      // guards what follows; nobody waits for a process under it
    QList<VCThreadProcesoClient *> m_procesos;            // owned, as the next ones; not as children: other threads make them
    QMap<VCIdentificadorRef, VCThreadColaProcesosClient *> m_colas;
};

VCGestorMultitareaClient *CreateGestorMultitarea();       // the one there is, or a new one; on the GUI thread
VCGestorMultitareaClient *GetGestorMultitarea();          // null before
