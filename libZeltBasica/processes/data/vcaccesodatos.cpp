/*
 * Holds the part of the data access that is built on top of the virtual functions. It finds the
 * descriptions of tables and complex indexes, follows a plural link to the box that has the
 * details, and turns a search by key prefix into a search between two full keys.
 */
#include "vcaccesodatos.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/dictionary/historico.h"
#include "catalogue/dictionary/indicecomplejo.h"
#include "vcentornodatos.h"

VCMapObjeto *VCAccesoDatos::GetMapTabla(Id const &idTabla) const
{
    VCMapCaja *pCaja = GetCajaDatos();
    return pCaja ? pCaja->GetObjeto(EMITipoMapObjeto::Tabla, idTabla) : nullptr;
}

VCMapObjeto *VCAccesoDatos::GetMapIndiceComplejo(Id const &idIndice) const
{
    VCMapCaja *pCaja = GetCajaDatos();
    return pCaja ? pCaja->GetObjeto(EMITipoMapObjeto::IndiceComplejo, idIndice) : nullptr;
}

// The environment finds the box of the reference, then the lookup continues in that box. Null if
// either step fails.
VCMapObjeto *VCAccesoDatos::GetMapTabla(VCIdentificadorRef const &ref)
{
    Id idTabla;
    VCAccesoDatos const *pDatos = GetEntorno()->GetDatos(ref, idTabla);
    return pDatos ? pDatos->GetMapTabla(idTabla) : nullptr;
}

VCAccesoDatos *VCAccesoDatos::GetInfoHistorico(Id const &idTabla, Id const &idHistorico, Id &idTablaHistorico, Id &idIndiceHistorico)
{
    VCMapObjeto const *pTabla = GetMapTabla(idTabla);
    VCMapObjeto const *pHistorico = pTabla ? pTabla->GetObjeto(EMITipoMapObjeto::Historico, idHistorico) : nullptr;
    // Sets both identifiers before it is known whether the box is accessible, so they only count
    // if GetInfoHistorico() returns a box.
    const auto toma = [&](VCMapObjeto const *p) {
        QString szCaja;
        idIndiceHistorico = GetIndiceHistorico(p);
        GetIDTablaHistorico(p).Partir(szCaja, idTablaHistorico);
        return GetSucursalHistorica(szCaja);
    };
    VCAccesoDatos *pDatos = pHistorico ? toma(pHistorico) : nullptr;
    if (!pHistorico || pDatos)
        return pDatos;
    // A link of an inaccessible box may have taken the name: tries the links that had it in their own box.
    for (VCMapObjeto const *pOtro : GetHistoricosDesplazados(pTabla, idHistorico)) {
        // Stops at the first accessible box, so the identifiers left by toma() belong to the box
        // returned.
        if ((pDatos = toma(pOtro)))
            break;
    }
    return pDatos;
}

// Pads the prefix to the full key length with the lowest and the highest byte. For length 4 and
// prefix "AB" the limits are 41 42 00 00 and 41 42 FF FF. A longer prefix is cut to nKeylen, since
// leftJustified() wouldn't shorten it; a null prefix covers all keys.
VCLimitesClave::VCLimitesClave(int nKeylen, char const *pPrefijo, int nBytes)
{
    const QByteArray prefijo(pPrefijo, pPrefijo ? qBound(0, nBytes, nKeylen) : 0);
    desde = prefijo.leftJustified(nKeylen, '\0');
    hasta = prefijo.leftJustified(nKeylen, '\xFF');
}

VCResultado VCAccesoDatos::BusTdParte(Id const &idTabla, Id const &idIndice, char const *pPrefijo, int nBytes, VCTabladir &tabladir)
{
    VCMapObjeto const *pTabla = GetMapTabla(idTabla);
    VCMapObjeto const *pIndice = pTabla ? pTabla->GetObjeto(EMITipoMapObjeto::Indice, idIndice) : nullptr;
    if (!pIndice)
        return eIndiceDesconocido;
    // Must be a named object: the search receives pointers into its two arrays.
    const VCLimitesClave limites(GetLongitudClaveIndice(pIndice), pPrefijo, nBytes);
    return BusTdLimites(idTabla, idIndice, limites.desde.constData(), limites.hasta.constData(), tabladir);
}

VCResultado VCAccesoDatos::BusTdParteIC(Id const &idIndice, char const *pPrefijo, int nBytes, VCTabladir &tabladir)
{
    VCMapObjeto const *pIndice = GetMapIndiceComplejo(idIndice);
    if (!pIndice)
        return eIndiceDesconocido;
    const VCLimitesClave limites(GetLongitudClaveIndiceComplejo(pIndice), pPrefijo, nBytes);
    return BusTdLimitesIC(idIndice, limites.desde.constData(), limites.hasta.constData(), tabladir);
}
