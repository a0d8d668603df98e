/*
 * Splits references into box and object, so that implementations only look up boxes by name.
 */
#include "vcentornodatos.h"
#include "model/values/vcidentificadorref.h"

VCAccesoDatos *VCEntornoDatos::GetDatos(VCIdentificadorRef const &objeto, VCIdentificadorPrimario &idObjeto)
{
    QString szCaja;
    objeto.Partir(szCaja, idObjeto);
    return GetDatos(szCaja);
}

VCFichaDatos *VCEntornoDatos::CreaFicha(VCIdentificadorRef const &tabla)
{
    VCIdentificadorPrimario idTabla;
    VCAccesoDatos *pDatos = GetDatos(tabla, idTabla);
    // pDatos is null if the box isn't running; the overload must accept that.
    return CreaFicha(pDatos, idTabla);
}
