/*
 * Gives one process a thread of its own. Start the thread only if Init() has returned true,
 * because run() uses m_pProceso unchecked.
 */
#include "vcthreadprocesoclient.h"
#include "session/vcgestorsucursalesrun.h"

bool VCThreadProcesoClient::Init(VCProcesador const *pLlamante, VCMapObjeto const *pProceso)
{
    m_pProceso = VCProcesoDeFondo::Crea(pLlamante, pProceso, true);
    if (m_pProceso)
        m_pProceso->MueveA(this);
    return m_pProceso != nullptr;
}

void VCThreadProcesoClient::run()
{
    m_pProceso->Ejecuta();
    GetGestorSucursalesRun()->CierraSocketsAllSucursales();
}
