/*
 * Reads and writes a run of consecutive identifier properties as one chain. The range check sits
 * in GetId and SetId, and the first empty identifier ends the chain for the methods that count or
 * collect.
 */
#include "cadenaobjetos.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/accesores.h"
#include "model/values/vcenumlist.h"

// With nPrimera 10 and nObjetos 4, n = 2 reads property 12, while n = -1 or 4 gives the empty
// value.
VCIdentificadorTotal const &VCCadenaObjetos::GetId(VCMapObjeto const *pObjeto, int n) const
{
    return n >= 0 && n < nObjetos ? ValorFila<VCIdentificadorTotal>(pObjeto, nPrimera + n)
        : ValorVacio<VCIdentificadorTotal>();
}

bool VCCadenaObjetos::SetId(VCMapObjeto *pObjeto, int n, VCIdentificadorTotal const &id) const
{
    return n >= 0 && n < nObjetos && pObjeto->SetDataPropiedad(nPrimera + n, id);
}

int VCCadenaObjetos::NumeroIds(VCMapObjeto const *pObjeto) const
{
    int n = 0;
    while (n < nObjetos && !GetId(pObjeto, n).IsEmpty())
        n++;
    return n;
}

void VCCadenaObjetos::GetIds(VCMapObjeto const *pObjeto, QList<VCIdentificadorTotal> &ids) const
{
    ids.clear();
    for (int i = 0, n = NumeroIds(pObjeto); i < n; i++)
        ids.append(GetId(pObjeto, i));
}

void VCCadenaObjetos::SetIds(VCMapObjeto *pObjeto, QList<VCIdentificadorTotal> const &ids) const
{
    // QList::value gives an empty identifier past the end, so two ids in a chain of four clear
    // properties 2 and 3. Ids beyond nObjetos are dropped.
    for (int i = 0; i < nObjetos; i++)
        SetId(pObjeto, i, ids.value(i));
}

VCMapObjeto *VCCadenaObjetos::GetMapObjetoFinal(VCMapObjeto const *pObjeto) const
{
    for (int i = 0, n = NumeroIds(pObjeto); i < n; i++) {
        // The kind is checked before EsAparcable is asked about it. The first match ends the
        // search even if its object is null.
        if (EsTipoMapObjeto(GetId(pObjeto, i).GetTipo()) && VCMapObjeto::EsAparcable(GetId(pObjeto, i).GetTipo()))
            return GetId(pObjeto, i).GetMapObjeto();
    }
    return nullptr;
}

void VCCadenaObjetos::GetItems(VCMapObjeto const *pObjeto, int n, VCEnumList &lista) const
{
    VCMapCaja const *pCaja = pObjeto->GetCaja();
    VCMapObjeto const *pAnterior = GetId(pObjeto, n - 1).GetMapObjeto();
    if (!pCaja || !pAnterior)
        return;
    VCIdentificadorRef tabla;
    // GetDestino also fills tabla, so it must run before the list is built.
    const EMIOrigenDeDatos eDestino = pAnterior->GetDestino(tabla);
    pCaja->GetAllObjetosDisparablesSegunOrigen(eDestino, tabla, lista, true);
}
