/*
 * Finds the map object for an identifier through the estibador.
 */
#include "vcidentificadortotal.h"
#include "boxes/vcmapestibador.h"

VCMapObjeto *VCIdentificadorTotal::GetMapObjeto() const
{
    return GetEstibador()->GetObjeto(GetTipo(), *this);
}
