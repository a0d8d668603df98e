#pragma once
#include "model/values/vcidentificadorref.h"
#include "vcthreadcolaprocesosclient.h"
#include <QMap>

class VCMapCaja;
class VCThreadProcesoClient;

// Runs processes of this program in the background, each on its own thread or in a queue. The object belongs to the GUI
// thread. Other threads can call it, too, except CrearAllColas(), StopCola() and Termina().
class VCGestorMultitareaClient : public QObject
{
    Q_OBJECT
public:
    ~VCGestorMultitareaClient() override;

    // Run a process with a copy of the caller's data. NewThreadProceso() returns its place among the running ones. -1 or
    // false: not started, for example because the process needs other data.
    int NewThreadProceso(VCProcesador const *pLlamante, VCMapObjeto const *pProceso);
    bool AppendProcesoToCola(VCIdentificadorRef const &cola, VCProcesador const *pLlamante, VCMapObjeto const *pProceso);
    void DetenerProceso(unsigned int nCodigo);            // ends and rolls back a process; also in queues

    void CrearAllColas();                                 // for all open branches
    void CrearColas(VCMapCaja const *pCaja);
    void CrearCola(VCMapObjeto const *pCola);             // leaves an existing queue as it is
    VCThreadColaProcesosClient *GetCola(VCIdentificadorRef const &cola) const;
    void StartCola(VCIdentificadorRef const &cola);
    void StopCola(VCIdentificadorRef const &cola);        // waits up to a minute for the running process

    void GetInfoProcesos(QList<VCThreadProcesoClientInfo> &procesos) const;
    void GetInfoColas(QList<VCThreadColaProcesosClientInfo> &colas) const;
    bool HayThreadsEjecutandose() const;

    // Call this before deleting branches. Interrupts all processes, and starts no more until queues are created again.
    // False: after this time something is still running, and continues to use the branches.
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
    mutable QRecursiveMutex m_mutex;                      // guards what follows; not locked while waiting for a process
    QList<VCThreadProcesoClient *> m_procesos;            // owned, like the next ones, but not as children: other threads create them
    QMap<VCIdentificadorRef, VCThreadColaProcesosClient *> m_colas;
};

VCGestorMultitareaClient *CreateGestorMultitarea();       // returns the existing one, or creates it; GUI thread only
VCGestorMultitareaClient *GetGestorMultitarea();          // null before CreateGestorMultitarea()
