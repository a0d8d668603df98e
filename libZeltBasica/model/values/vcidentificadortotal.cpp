/*
 * Resolves a reference with its kind, either to the object itself or to a text made of the kind's
 * name and the readable identifier.
 */
#include "vcidentificadortotal.h"
#include "boxes/registry/vcmapestibador.h"
#include "model/vcmapobjeto.h"

VCMapObjeto *VCIdentificadorTotal::GetMapObjeto() const
{
    return GetEstibador()->GetObjeto(m_eTipo, *this);
}

QString VCIdentificadorTotal::ObtenerIDLegibleConTipoObjeto() const
{
    QString szTipo;
    VCMapObjeto::GetMapInfoNombreSingular(m_eTipo, szTipo);
    return QStringLiteral("%1 %2").arg(szTipo, ObtenerIDLegible());
}
