/*
 * Runs a round of upkeep about once a second until stop() is called. Counters let the refreshes
 * run only in some rounds, the root branch most often; sockets and cache limits are handled in
 * each round.
 */
#include "vcthreadcontrolclient.h"
#include "session/vcgestorsucursalesrun.h"

VCThreadControlClient::~VCThreadControlClient()
{
    stop();
    wait();
}

void VCThreadControlClient::stop()
{
    QMutexLocker cierre(&m_mutex);
    requestInterruption();
    m_despierta.wakeAll();
}

// Returns true once after every nPasos calls, and starts counting again.
static bool Toca(int &nContador, int nPasos)
{
    // With nPasos 11, eleven calls return false while the counter goes from 0 to 10, and the
    // twelfth returns true.
    if (nContador++ < nPasos)
        return false;
    nContador = 0;
    return true;
}

void VCThreadControlClient::run()
{
    VCGestorSucursalesRun *pGestor = GetGestorSucursalesRun();
    int nRaiz = 0, nDatos = 0, nApps = 0, nMemoria = 0;
    while (!isInterruptionRequested()) {
        if (Toca(nRaiz, 11) && pGestor->RunControlRefrescoSucursalRaiz())
            emit refrescoCache();
        if (Toca(nDatos, 21) && pGestor->RunControlRefrescoSucursalesDatos())
            emit refrescoCache();
        if (Toca(nApps, 121))
            pGestor->RunControlRefrescoSucursalesApp();
        pGestor->CierraSocketsAllSucursales();
        pGestor->LiberarCache(88);
        if (Toca(nMemoria, 11))
            pGestor->LiberarCache(70);
        pGestor->LiberarCache();

        QMutexLocker cierre(&m_mutex);
        // stop() sets the flag under this lock, so its wake-up can't get lost between this check
        // and the wait.
        if (!isInterruptionRequested())
            m_despierta.wait(&m_mutex, 1000);
    }
}
