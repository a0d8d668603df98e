#pragma once
#include "model/values/vcidentificadortotal.h"
#include <QList>

class VCEnumList;

// The rows "Objeto 1", "Objeto 2" ... of a kind. They form a chain: each object takes what the one before it gives.
struct VCCadenaObjetos
{
    int nPrimera;                                  // row of the first one; the others follow
    int nObjetos;

    VCIdentificadorTotal const &GetId(VCMapObjeto const *, int n) const;             // empty out of range
    bool SetId(VCMapObjeto *, int n, VCIdentificadorTotal const &) const;
    void GetIds(VCMapObjeto const *, QList<VCIdentificadorTotal> &) const;           // up to the first empty one
    void SetIds(VCMapObjeto *, QList<VCIdentificadorTotal> const &) const;           // empties the rest
    int NumeroIds(VCMapObjeto const *) const;                                        // before the first empty one

    // The first that can stand in a window of its own, when no empty one comes before it; null when it isn't loaded.
    VCMapObjeto *GetMapObjetoFinal(VCMapObjeto const *) const;
    // Choices for object n, not the first: those that begin with what object n - 1 gives.
    void GetItems(VCMapObjeto const *, int n, VCEnumList &) const;
};
