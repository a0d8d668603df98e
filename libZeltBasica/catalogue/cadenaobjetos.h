#pragma once
#include "model/values/vcidentificadortotal.h"
#include <QList>

class VCEnumList;

// The properties "Objeto 1", "Objeto 2" ... of a kind of map object. The objects form a chain: each
// one works on the result of the one before.
struct VCCadenaObjetos
{
    int nPrimera;                                  // number of the first property; the others follow
    int nObjetos;

    VCIdentificadorTotal const &GetId(VCMapObjeto const *, int n) const;             // empty if n is out of range
    bool SetId(VCMapObjeto *, int n, VCIdentificadorTotal const &) const;
    void GetIds(VCMapObjeto const *, QList<VCIdentificadorTotal> &) const;           // up to the first empty one
    void SetIds(VCMapObjeto *, QList<VCIdentificadorTotal> const &) const;           // clears the remaining properties
    int NumeroIds(VCMapObjeto const *) const;                                        // number of objects before the first empty one

    // Returns the first object that can be shown in a window; null if there is none or it isn't
    // loaded. Ignores objects after an empty property.
    VCMapObjeto *GetMapObjetoFinal(VCMapObjeto const *) const;
    // Lists the choices for object n, from 1 on: the objects that can work on the result of object n - 1.
    void GetItems(VCMapObjeto const *, int n, VCEnumList &) const;
};
