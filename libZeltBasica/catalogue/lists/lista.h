#pragma once
#include <QtGlobal>

class VCEnumList;
class VCIdentificadorRef;
class VCMapObjeto;
enum class EMIOrigenDeDatos : qint8;

// The rows that nearly every kind of list repeats, with their rules. -1: the kind has none.
struct VCFilasLista
{
    int nFormularios = -1;                         // to add a record; to edit and to delete it follow
    int nInforme = -1;                             // the default report
    int nTipoMenu = -1;                            // of the context menu, which follows
    int nToolbar = -1;                             // its position follows

    // True, and no choices, for the rows that are the kind's own.
    bool IsVisible(int nPropiedad, VCMapObjeto const *) const;
    void GetItems(int nPropiedad, VCMapObjeto const *, VCEnumList &) const;
    void CheckMenupopup(VCMapObjeto *) const;      // only a menu of its own kind keeps a reference
};

// Objects with a window of their own that begin with that origin, without the list that asks.
void AddItemsOtrosAparcables(VCMapObjeto const *, EMIOrigenDeDatos, VCIdentificadorRef const &tabla, VCEnumList &,
                             bool bNinguno);
