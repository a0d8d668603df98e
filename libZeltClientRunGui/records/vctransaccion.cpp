/*
 * Opens, commits and rolls back a server transaction through a state that all copies share. The
 * number in it becomes 0 at the end, which is how the copies learn of it, while the nesting level
 * belongs to each object and marks the owner.
 */
#include "vctransaccion.h"
#include "processes/vcintento.h"
#include "session/vcgestorsucursalesrun.h"
#include "session/vcmainsucursalrun.h"

VCTransaccion::VCTransaccion(unsigned int nNumero)
{
    if (nNumero)
        m_pEstado = std::make_shared<Estado>(Estado {nNumero, QString(), nullptr});
}

VCTransaccion &VCTransaccion::operator=(VCTransaccion const &otra)
{
    // Assigning a copy of the same transaction must not roll it back or take away its levels.
    if (m_pEstado != otra.m_pEstado) {
        Aborta();
        m_pEstado = otra.m_pEstado;
        m_nNiveles = 0;
    }
    return *this;
}

VCTransaccion::~VCTransaccion()
{
    Aborta();
}

bool VCTransaccion::Inicia(VCMainSucursalRun *pSucursal, QString const &szNombre)
{
    if (EstaAbierta()) {
        if (m_nNiveles > 0)
            m_nNiveles++;
        return true;
    }
    // A new state: copies of an ended transaction stay with the old one.
    auto pEstado = std::make_shared<Estado>(Estado {0, szNombre, pSucursal});
    if (!pSucursal->IniciarTransaccion(szNombre, &pEstado->nNumero))
        return false;
    m_pEstado = pEstado;
    m_nNiveles = 1;
    return true;
}

bool VCTransaccion::Finaliza()
{
    if (!EstaAbierta())
        return !EstaDeshecha();
    // After two calls of Inicia(), the first Finaliza() lowers 2 to 1 and the second commits.
    // Joined objects stay at 0 and never commit.
    if (m_nNiveles == 0 || --m_nNiveles > 0)
        return true;
    const unsigned int nNumero = std::exchange(m_pEstado->nNumero, 0);
    const bool bConCambios = GetGestorSucursalesRun()->HaCambiadoAlgo(nNumero);
    m_pEstado->bDeshecha = !m_pEstado->pSucursal || !m_pEstado->pSucursal->FinalizarTransaccion(nNumero);
    if (!m_pEstado->bDeshecha && bConCambios)
        VCIntento::Confirma(m_pEstado->szNombre, nNumero, true);     // true: a form has saved, perhaps one that a process has opened
    return !m_pEstado->bDeshecha;
}

bool VCTransaccion::Aborta(bool bConFicheros)
{
    // Must be read before the level is cleared, since it depends on it.
    const bool bPropia = EsPropia();
    m_nNiveles = 0;
    if (!bPropia)
        return true;
    m_pEstado->bDeshecha = true;
    const unsigned int nNumero = std::exchange(m_pEstado->nNumero, 0);
    return !m_pEstado->pSucursal || m_pEstado->pSucursal->AbortarTransaccion(nNumero, bConFicheros);
}

void VCTransaccion::Deshecha()
{
    m_nNiveles = 0;
    if (!EstaAbierta())
        return;
    m_pEstado->nPerdida = std::exchange(m_pEstado->nNumero, 0);
    m_pEstado->bConCambios = GetGestorSucursalesRun()->HaCambiadoAlgo(m_pEstado->nPerdida);
    m_pEstado->bDeshecha = true;
}
