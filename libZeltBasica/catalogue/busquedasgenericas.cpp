// Lookups for kinds without a handler of their own.
#include "boxes/vcmapestibador.h"
#include "model/tiposdedato.h"
#include "model/vcmapobjeto.h"

// Follows a property to the object it names. The data type of the property decides how the untyped
// pointer is cast, so a property of another type gives null.
VCMapObjeto *GetObjetoPropiedad(int nPropiedad, VCMapObjeto const *pObjeto)
{
    void const *pValor = pObjeto->GetDataPropiedad(nPropiedad);
    const EMITipoMapObjeto eRefiere = VCMapObjeto::GetTipoMapObjetoPropiedad(pObjeto->GetTipo(), nPropiedad);
    switch (VCMapObjeto::GetTipoDeDatoPropiedad(pObjeto->GetTipo(), nPropiedad)) {
    case EMITipoDeDato::IdentificadorTotal:
        return static_cast<VCIdentificadorTotal const *>(pValor)->GetMapObjeto();
    case EMITipoDeDato::Referencia:
        // A Referencia doesn't carry the kind, so it comes from the property; with Ninguno there
        // is nothing to look up.
        return eRefiere == EMITipoMapObjeto::Ninguno
            ? nullptr : GetEstibador()->GetObjeto(eRefiere, *static_cast<VCIdentificadorRef const *>(pValor));
    default:
        return nullptr;
    }
}
