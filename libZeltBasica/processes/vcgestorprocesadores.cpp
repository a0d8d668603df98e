/*
 * Keeps the existing processors in a map by code, to find open lists and to pass on table changes.
 * A processor's code must stay the same between entering and leaving. The mutex is recursive, so a
 * slot can come back in on the same thread.
 */
#include "vcgestorprocesadores.h"
#include "catalogue/genericos.h"
#include "records/vcmultitabladir.h"
#include "vcprocesador.h"

unsigned int VCGestorProcesadores::GetNextCodigo()
{
    const QMutexLocker cierre(&m_mutex);
    // After 4294967295 the counter wraps to 0, which is skipped, so the next code is 1.
    if (++m_nUltimoCodigo == 0)
        m_nUltimoCodigo = 1;
    return m_nUltimoCodigo;
}

void VCGestorProcesadores::EntraProcesador(VCProcesador *pProcesador)
{
    const QMutexLocker cierre(&m_mutex);
    m_mapProcesadores.insert(pProcesador->m_nCodigo, pProcesador);
}

void VCGestorProcesadores::SaleProcesador(VCProcesador *pProcesador)
{
    const QMutexLocker cierre(&m_mutex);
    m_mapProcesadores.remove(pProcesador->m_nCodigo);
}

bool VCGestorProcesadores::HayProcesadoresLista(unsigned int nCaja, VCIdentificadorPrimario const &idTabla) const
{
    const QMutexLocker cierre(&m_mutex);
    const auto procesadores = m_mapProcesadores;
    for (VCProcesador *pProcesador : procesadores) {
        if (pProcesador->m_eOrigen == EMIOrigenDeDatos::Lista && pProcesador->EresTu(nCaja, idTabla))
            return true;
    }
    return false;
}

void VCGestorProcesadores::NotificacionRefresco(unsigned int nCaja, VCMultiTabladir const &cambios)
{
    const QMutexLocker cierre(&m_mutex);
    const auto anCodigos = m_mapProcesadores.keys();
    const auto tablas = cambios.GetTabladirs();
    // Works from a snapshot of the codes. With 3, 5 and 8, if a slot of 3 deletes 5, the lookup
    // gives null and 5 is skipped.
    for (const unsigned int nCodigo : anCodigos) {
        for (auto it = tablas.cbegin(); it != tablas.cend(); ++it) {
            VCProcesador *pProcesador = m_mapProcesadores.value(nCodigo);        // a slot may have deleted it
            if (pProcesador && pProcesador->EresTu(nCaja, it.key()))
                pProcesador->NotificacionRefresco(it.value());
        }
    }
}
