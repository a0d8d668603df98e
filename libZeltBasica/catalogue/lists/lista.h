#pragma once
#include <QtGlobal>

class VCEnumList;
class VCIdentificadorRef;
class VCMapObjeto;
enum class EMIOrigenDeDatos : qint8;

// The properties that nearly all kinds of list have, with their rules. The members are property
// numbers; -1: the kind doesn't have this property.
struct VCFilasLista
{
    int nFormularios = -1;                         // form to add a record; those to edit and delete it follow
    int nInforme = -1;                             // default report
    int nTipoMenu = -1;                            // type of context menu; the menu itself follows
    int nToolbar = -1;                             // toolbar; its position follows

    // For all other properties of the kind, IsVisible() returns true and GetItems() adds nothing.
    bool IsVisible(int nPropiedad, VCMapObjeto const *) const;
    void GetItems(int nPropiedad, VCMapObjeto const *, VCEnumList &) const;
    void CheckMenupopup(VCMapObjeto *) const;      // clears the menu unless its type is Personalizado
};

// Lists the objects that can be shown in a window and work on these data, except the given object.
void AddItemsOtrosAparcables(VCMapObjeto const *, EMIOrigenDeDatos, VCIdentificadorRef const &tabla, VCEnumList &,
                             bool bNinguno);
