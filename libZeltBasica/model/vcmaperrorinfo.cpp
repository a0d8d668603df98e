/*
 * Builds and prunes the error tree: a node creates its children with itself as parent, and the
 * search for errors descends until it finds the first one.
 */
#include "vcmaperrorinfo.h"
#include <algorithm>

VCMapErrorInfo *VCMapErrorInfo::AddSubObjeto(EMITipoMapObjeto eTipo, VCIdentificadorPrimario const &id)
{
    m_aSubObjetos.append(new VCMapErrorInfo(eTipo, id, this));
    return m_aSubObjetos.last();
}

void VCMapErrorInfo::DelSubObjeto(VCMapErrorInfo *pInfo)
{
    m_aSubObjetos.removeOne(pInfo);
    delete pInfo;
}

bool VCMapErrorInfo::TieneErrores() const
{
    return !m_aErrores.isEmpty() || std::any_of(m_aSubObjetos.begin(), m_aSubObjetos.end(), [](VCMapErrorInfo const *p) { return p->TieneErrores(); });
}
