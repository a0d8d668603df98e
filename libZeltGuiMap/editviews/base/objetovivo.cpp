/*
 * Keeps pointers to map objects usable while those objects are deleted and created again. All
 * VCObjetoVivo objects form one doubly linked list, which they join at the front and leave when
 * destroyed. The outermost Relevo goes through it twice: at its start each pointer notes its
 * object's place, and at its end it looks there for the new object.
 */
#include "objetovivo.h"

static VCObjetoVivo *g_pPrimerVivo = nullptr;
static int g_nRelevos = 0;                               // nested Relevo objects; only the outermost has an effect

VCObjetoVivo::VCObjetoVivo(VCMapObjeto const *pObjeto)
    : m_pObjeto(const_cast<VCMapObjeto *>(pObjeto)), m_pSiguiente(g_pPrimerVivo)
{
    if (m_pSiguiente)
        m_pSiguiente->m_pAnterior = this;
    g_pPrimerVivo = this;
}

VCObjetoVivo::~VCObjetoVivo()
{
    (m_pAnterior ? m_pAnterior->m_pSiguiente : g_pPrimerVivo) = m_pSiguiente;
    if (m_pSiguiente)
        m_pSiguiente->m_pAnterior = m_pAnterior;
}

VCObjetoVivo &VCObjetoVivo::operator=(VCMapObjeto const *pObjeto)
{
    m_pObjeto = const_cast<VCMapObjeto *>(pObjeto);
    // Forgets a place noted earlier, so that a null assigned during a Relevo stays null.
    m_pPrincipal = nullptr;
    return *this;
}

void VCObjetoVivo::AnotaLugar()
{
    m_pasos.clear();
    VCMapObjeto *pObjeto = m_pObjeto;
    // The steps run from the object outwards; a main object has none.
    for (; pObjeto && pObjeto->GetObjetoPadre(); pObjeto = pObjeto->GetObjetoPadre())
        m_pasos.push_back({pObjeto->GetTipo(), pObjeto->GetIdentificador()});
    m_pPrincipal = pObjeto;
}

void VCObjetoVivo::BuscaEnLugar()
{
    // A pointer that is still set is kept. Otherwise the steps are followed backwards, from the
    // main object inwards, and a missing one leaves null.
    if (!m_pObjeto) {
        m_pObjeto = m_pPrincipal;
        for (auto it = m_pasos.crbegin(); m_pObjeto && it != m_pasos.crend(); ++it)
            m_pObjeto = m_pObjeto->GetObjeto(it->eTipo, it->id);
    }
    m_pPrincipal = nullptr;
}

VCObjetoVivo::Relevo::Relevo()
{
    if (g_nRelevos++ > 0)
        return;
    for (VCObjetoVivo *pVivo = g_pPrimerVivo; pVivo; pVivo = pVivo->m_pSiguiente)
        pVivo->AnotaLugar();
}

VCObjetoVivo::Relevo::~Relevo()
{
    if (--g_nRelevos > 0)
        return;
    for (VCObjetoVivo *pVivo = g_pPrimerVivo; pVivo; pVivo = pVivo->m_pSiguiente)
        pVivo->BuscaEnLugar();
}
