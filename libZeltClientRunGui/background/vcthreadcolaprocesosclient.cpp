/*
 * Feeds queued processes to one thread that is started on demand and ends when there is nothing to
 * do. Callers change the list under m_mutex, while run() takes the head, executes it without the
 * lock and removes it afterwards. m_bEjecutando decides who starts the thread: it is set before
 * start() and cleared under the same lock as the last look at the list.
 */
#include "vcthreadcolaprocesosclient.h"
#include "catalogue/processes/cola.h"
#include "session/vcgestorsucursalesrun.h"

void VCThreadColaProcesosClient::AppendProceso(std::unique_ptr<VCProcesoDeFondo> pProceso)
{
    // Must come before the process enters the list, because the thread may take it from there at
    // once.
    pProceso->MueveA(this);
    {
        const QMutexLocker cierre(&m_mutex);
        m_procesos.push_back(std::move(pProceso));
    }
    // Outside the block above, because Arranca() locks the same mutex, which isn't recursive. It
    // also resumes a stopped queue.
    Arranca();
}

void VCThreadColaProcesosClient::Arranca()
{
    {
        const QMutexLocker cierre(&m_mutex);
        m_bParada = false;
        if (std::exchange(m_bEjecutando, true))
            return;
    }
    // start() does nothing on a thread that hasn't finished yet.
    wait();                                               // the last run has ended; waits until its thread has returned
    start(GetPrioridadQtCola(m_pCola));
}

void VCThreadColaProcesosClient::stop()
{
    const QMutexLocker cierre(&m_mutex);
    m_bParada = true;
}

void VCThreadColaProcesosClient::Interrumpe(unsigned int nCodigo)
{
    // With 7 running and 8 and 9 waiting, code 8 erases the second entry; code 0 interrupts 7 and
    // erases 8 and 9. The head can't be erased while the thread is active, because run() holds a
    // plain pointer to it.
    const QMutexLocker cierre(&m_mutex);
    for (auto it = m_procesos.begin(); it != m_procesos.end();) {
        if (nCodigo && (*it)->GetCodigo() != nCodigo)
            ++it;
        else if (it == m_procesos.begin() && m_bEjecutando)
            (*it++)->Interrumpe();
        else
            it = m_procesos.erase(it);
    }
}

bool VCThreadColaProcesosClient::EstaEjecutando() const
{
    const QMutexLocker cierre(&m_mutex);
    return m_bEjecutando;
}

VCThreadColaProcesosClientInfo VCThreadColaProcesosClient::GetInfo() const
{
    const QMutexLocker cierre(&m_mutex);
    VCThreadColaProcesosClientInfo info {m_pCola, m_bEjecutando, {}};
    for (auto const &pProceso : m_procesos)
        info.m_procesos.append(pProceso->GetInfo());
    return info;
}

VCProcesoDeFondo *VCThreadColaProcesosClient::GetHeadProceso() const
{
    const QMutexLocker cierre(&m_mutex);
    // The pointer stays valid without the lock: while the thread is active, the head is removed
    // only by run() itself.
    return m_bParada || m_procesos.empty() ? nullptr : m_procesos.front().get();
}

void VCThreadColaProcesosClient::DeleteHeadProceso()
{
    const QMutexLocker cierre(&m_mutex);
    m_procesos.pop_front();
}

void VCThreadColaProcesosClient::run()
{
    for (;;) {
        while (VCProcesoDeFondo *pProceso = GetHeadProceso()) {
            pProceso->Ejecuta();
            DeleteHeadProceso();
        }
        GetGestorSucursalesRun()->CierraSocketsAllSucursales();
        // Checks again under the lock: a process that was added meanwhile has found the thread still running.
        const QMutexLocker cierre(&m_mutex);
        if (m_bParada || m_procesos.empty()) {
            m_bEjecutando = false;
            return;
        }
    }
}
