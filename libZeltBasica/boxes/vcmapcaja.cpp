#include "vcmapcaja.h"
#include "model/vcmapobjeto.h"

VCMapCaja::~VCMapCaja()
{
    DestruyeHijos();
}

bool VCMapCaja::EsTipoValidoParaContenerlo(EMITipoMapObjeto eTipo)
{
    return VCMapObjeto::EsMainObjeto(eTipo);
}

void VCMapCaja::AseguraModificable() const
{
    if (!m_bBloqueada)
        throw "not locked";
}

void VCMapCaja::SetModified() const
{
    AseguraModificable();
    VCContenedorMapObjetos::SetModified();
}

void VCMapCaja::SetLastObjetoModificado(VCMapObjeto *pObjeto)
{
    m_pLastModificado = pObjeto;
}
