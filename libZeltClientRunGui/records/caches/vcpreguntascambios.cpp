/*
 * Turns calls from many threads into one queue in which a branch stands at most once. Pregunta()
 * gives each call a number for its branch and waits in short steps; run() takes the highest number
 * before a request and publishes it afterwards, which frees the calls up to that number. The
 * shared state is under m_mutex, which run() releases while it waits for the server.
 */
#include "vcpreguntascambios.h"
#include "protocol/llamadaremota.h"
#include "protocol/sockets/vcesperaservidor.h"
#include "records/vcmainsucursalrundata.h"
#include <QDeadlineTimer>
#include <algorithm>

static constexpr int nMilisegundosOcioso = 10000;

VCPreguntasCambios::~VCPreguntasCambios()
{
    {
        // Sets the flag under the lock, because run() checks it and begins to wait under the same
        // lock. Otherwise the wake-up could fall between the two and be lost.
        QMutexLocker cierre(&m_mutex);
        requestInterruption();
        m_pedida.wakeAll();
    }
    wait();
}

void VCPreguntasCambios::Arranca()
{
    if (m_bEjecutando)
        return;
    m_bEjecutando = true;
    wait();                                               // the last run has ended; waits until its thread has returned
    start();
}

bool VCPreguntasCambios::Pregunta(VCMainSucursalRunData *pSucursal, int nMilisegundos)
{
    if (QThread::currentThread() == this)                 // this thread would wait for itself
        return false;
    VCEsperaServidor espera;                              // before the lock: events that it handles can call Pregunta()
    QMutexLocker cierre(&m_mutex);
    Preguntas &suyas = m_preguntas[pSucursal];
    const quint32 n = ++suyas.nPedidas;
    if (std::find(m_cola.begin(), m_cola.end(), pSucursal) == m_cola.end())
        m_cola.push_back(pSucursal);
    Arranca();
    m_pedida.wakeAll();
    const QDeadlineTimer plazo(nMilisegundos);
    for (bool bSigue = true; bSigue && m_bEjecutando && suyas.nHechas < n;) {
        if (m_hecha.wait(&m_mutex, VCEsperaServidor::nTramo))
            continue;
        cierre.unlock();
        bSigue = !plazo.hasExpired() && espera.Sigue();
        cierre.relock();
    }
    return suyas.nContestadas >= n;
}

void VCPreguntasCambios::Olvida(VCMainSucursalRun const *pSucursal)
{
    QMutexLocker cierre(&m_mutex);
    m_cola.erase(std::remove(m_cola.begin(), m_cola.end(), pSucursal), m_cola.end());
    if (m_pActual == pSucursal)
        requestInterruption();
    while (m_pActual && m_pActual == pSucursal)
        m_hecha.wait(&m_mutex);
    m_preguntas.erase(pSucursal);
    if (m_preguntas.empty()) {
        requestInterruption();
        m_pedida.wakeAll();
    }
}

void VCPreguntasCambios::run()
{
    VCLlamadaRemota::EnSilencio() = true;                 // the user hasn't asked for these requests
    QMutexLocker cierre(&m_mutex);
    // The second check of the queue is for a branch that was added just as the idle time ran out.
    while (!isInterruptionRequested() && (!m_cola.empty() || m_pedida.wait(&m_mutex, nMilisegundosOcioso) || !m_cola.empty())) {
        if (m_cola.empty())
            continue;
        m_pActual = m_cola.front();
        m_cola.pop_front();
        // Later calls need a new request. Example: calls 1 and 2 wait, so n is 2. Call 3 comes
        // during the request and queues the branch again; nHechas becomes 2, and call 3 goes on
        // waiting.
        const quint32 n = m_preguntas[m_pActual].nPedidas;
        cierre.unlock();
        bool bCaidos = false;
        const bool bContestada = m_pActual->ActualizaCaches(bCaidos);
        cierre.relock();
        if (bCaidos)
            m_bCaidos = true;
        Preguntas &suyas = m_preguntas[m_pActual];
        suyas.nHechas = n;
        if (bContestada)
            suyas.nContestadas = n;
        m_pActual = nullptr;
        m_hecha.wakeAll();
    }
    m_bEjecutando = false;
    m_hecha.wakeAll();
}
