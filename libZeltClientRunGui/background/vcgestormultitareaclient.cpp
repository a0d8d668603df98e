/*
 * Keeps the threads that run processes in the background: one for each separate process, and one
 * for each queue, found by its ID. A separate process leaves its list through finished() and
 * RemoveThreadProceso(), while a queue stays until Termina(). Slow steps, such as preparing a
 * process or waiting for a thread, are done without the lock, and signals are emitted after it is
 * released. After Termina(), separate processes are refused until CrearAllColas() is called.
 */
#include "vcgestormultitareaclient.h"
#include "boxes/vcinstancia.h"
#include "boxes/vcmapcaja.h"
#include "model/vcmapobjeto.h"
#include "session/vcgestorsucursalesrun.h"
#include "session/vcmainsucursalrun.h"
#include "vcthreadprocesoclient.h"
#include <QCoreApplication>
#include <QDeadlineTimer>

static VCGestorMultitareaClient *g_pGestorMultitarea = nullptr;

VCGestorMultitareaClient *CreateGestorMultitarea()
{
    if (!g_pGestorMultitarea) {
        g_pGestorMultitarea = new VCGestorMultitareaClient;
        // Qt calls this from the destructor of QCoreApplication, so the manager doesn't outlive
        // the application object.
        qAddPostRoutine([] {
            delete g_pGestorMultitarea;
            g_pGestorMultitarea = nullptr;
        });
    }
    return g_pGestorMultitarea;
}

VCGestorMultitareaClient *GetGestorMultitarea()
{
    return g_pGestorMultitarea;
}

VCGestorMultitareaClient::~VCGestorMultitareaClient()
{
    Termina();
}

// --- Processes with their own thread -----------------------------------------------------------------------------------

int VCGestorMultitareaClient::NewThreadProceso(VCProcesador const *pLlamante, VCMapObjeto const *pProceso)
{
    auto pHilo = std::make_unique<VCThreadProcesoClient>();
    if (!pHilo->Init(pLlamante, pProceso))                // can wait for the server, so m_mutex isn't locked yet
        return -1;
    QMutexLocker cierre(&m_mutex);
    // Termina() sets this under the same lock: either the flag is seen here, or Termina() finds
    // the new thread in the list.
    if (m_bTerminado)
        return -1;
    // The object belongs to the thread that created it, which may have no event loop;
    // deleteLater() needs one.
    pHilo->moveToThread(thread());
    // Connected before start(), or a very short process could end unnoticed.
    connect(pHilo.get(), &QThread::finished, this, &VCGestorMultitareaClient::onThreadProcesoFinished);
    m_procesos.append(pHilo.release());
    m_procesos.last()->start(QThread::LowPriority);
    const int nLugar = m_procesos.size() - 1;
    cierre.unlock();
    emit procesosChanged();
    return nLugar;
}

void VCGestorMultitareaClient::onThreadProcesoFinished()
{
    RemoveThreadProceso(static_cast<VCThreadProcesoClient *>(sender()));
}

void VCGestorMultitareaClient::RemoveThreadProceso(VCThreadProcesoClient *pHilo)
{
    QMutexLocker cierre(&m_mutex);
    // Termina() has already taken the thread out of the list and deletes it itself.
    if (!m_procesos.removeOne(pHilo))
        return;
    cierre.unlock();
    pHilo->wait();                                        // finished() is emitted shortly before the thread ends
    pHilo->deleteLater();
    emit procesosChanged();
}

// --- Queues ------------------------------------------------------------------------------------------------------------

void VCGestorMultitareaClient::CrearAllColas()
{
    m_bTerminado = false;
    const QList<VCMainSucursalRun *> sucursales = GetGestorSucursalesRun()->GetSucursales();
    for (VCMainSucursalRun const *pSucursal : sucursales)
        CrearColas(pSucursal->GetInstancia()->GetCaja());
}

void VCGestorMultitareaClient::CrearColas(VCMapCaja const *pCaja)
{
    QList<VCMapObjeto const *> colas;
    if (pCaja)
        pCaja->GetObjetos(EMITipoMapObjeto::Cola, colas);
    for (VCMapObjeto const *pCola : qAsConst(colas))
        CrearCola(pCola);
}

void VCGestorMultitareaClient::CrearCola(VCMapObjeto const *pCola)
{
    const QMutexLocker cierre(&m_mutex);
    // For a new ID this adds a null entry, which is filled through the reference. The new queue
    // doesn't run until StartCola().
    VCThreadColaProcesosClient *&pHilo = m_colas[pCola->GetFullID()];
    if (pHilo)
        return;
    pHilo = new VCThreadColaProcesosClient(pCola);
    pHilo->moveToThread(thread());
    connect(pHilo, &QThread::finished, this, &VCGestorMultitareaClient::colasChanged);
}

VCThreadColaProcesosClient *VCGestorMultitareaClient::GetCola(VCIdentificadorRef const &cola) const
{
    const QMutexLocker cierre(&m_mutex);
    return m_colas.value(cola);
}

bool VCGestorMultitareaClient::AppendProcesoToCola(VCIdentificadorRef const &cola, VCProcesador const *pLlamante, VCMapObjeto const *pProceso)
{
    std::unique_ptr<VCProcesoDeFondo> pNuevo = VCProcesoDeFondo::Crea(pLlamante, pProceso, false);     // can wait for the server
    // Held from the search to the append, so that Termina() can't take and delete the queue in
    // between. GetCola() locks the mutex again, which is why it must be recursive.
    QMutexLocker cierre(&m_mutex);
    VCThreadColaProcesosClient *pCola = GetCola(cola);
    if (!pCola || !pNuevo)
        return false;
    pCola->AppendProceso(std::move(pNuevo));
    cierre.unlock();
    emit colasChanged();
    return true;
}

void VCGestorMultitareaClient::StartCola(VCIdentificadorRef const &cola)
{
    const QMutexLocker cierre(&m_mutex);
    if (VCThreadColaProcesosClient *pCola = GetCola(cola))
        pCola->Arranca();
}

void VCGestorMultitareaClient::StopCola(VCIdentificadorRef const &cola)
{
    // The mutex isn't held here, because the wait can last a minute and other threads need it. The
    // pointer stays valid, since queues are deleted only in Termina(), which belongs to the same
    // thread.
    if (VCThreadColaProcesosClient *pCola = GetCola(cola)) {
        pCola->stop();
        pCola->wait(60000);
    }
}

// --- All processes and queues ------------------------------------------------------------------------------------------

void VCGestorMultitareaClient::GetInfoProcesos(QList<VCThreadProcesoClientInfo> &procesos) const
{
    const QMutexLocker cierre(&m_mutex);
    for (VCThreadProcesoClient const *pHilo : m_procesos)
        procesos.append(pHilo->GetInfo());
}

void VCGestorMultitareaClient::GetInfoColas(QList<VCThreadColaProcesosClientInfo> &colas) const
{
    const QMutexLocker cierre(&m_mutex);
    for (VCThreadColaProcesosClient const *pCola : m_colas)
        colas.append(pCola->GetInfo());
}

bool VCGestorMultitareaClient::HayThreadsEjecutandose() const
{
    const QMutexLocker cierre(&m_mutex);
    return !m_procesos.isEmpty() || std::any_of(m_colas.begin(), m_colas.end(), [](auto const *pCola) { return pCola->EstaEjecutando(); });
}

void VCGestorMultitareaClient::DetenerProceso(unsigned int nCodigo)
{
    QMutexLocker cierre(&m_mutex);
    for (VCThreadProcesoClient *pHilo : qAsConst(m_procesos)) {
        if (pHilo->GetInfo().m_nCodigo == nCodigo)
            pHilo->stop();
    }
    // The number doesn't tell where the process runs, so each queue is asked as well.
    for (VCThreadColaProcesosClient *pCola : qAsConst(m_colas))
        pCola->Interrumpe(nCodigo);
    cierre.unlock();
    emit colasChanged();
}

// Empties both lists under the lock, so that the other methods don't find these threads any more,
// and then waits without it. A process that still needs the manager before it can end would
// otherwise block.
bool VCGestorMultitareaClient::Termina(int nMilisegundos)
{
    QList<QThread *> hilos;
    {
        const QMutexLocker cierre(&m_mutex);
        m_bTerminado = true;
        for (VCThreadProcesoClient *pHilo : std::exchange(m_procesos, {})) {
            pHilo->stop();
            hilos.append(pHilo);
        }
        for (VCThreadColaProcesosClient *pCola : std::exchange(m_colas, {})) {
            pCola->Interrumpe(0);
            hilos.append(pCola);
        }
    }
    // One limit for all threads together: if the first takes 45 of 60 seconds, the others have 15
    // left.
    const QDeadlineTimer plazo(nMilisegundos);
    bool bTodos = true;
    for (QThread *pHilo : qAsConst(hilos)) {
        // Qt aborts the program if a running QThread is deleted, so a thread that misses the limit
        // stays allocated. For a queue that was never started, wait() returns true at once.
        if (pHilo->wait(plazo))
            delete pHilo;
        else
            bTodos = false;
    }
    emit procesosChanged();
    emit colasChanged();
    return bTodos;
}
