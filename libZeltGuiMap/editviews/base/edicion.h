#pragma once
#include "model/vcmapobjeto.h"
#include <memory>

class QIcon;
class VCIdentificadorTotal;
class VCView;

// What all who edit map objects share.

using EPropiedadComun = VCMapObjeto::EPropiedadComun;

// The box itself or that of an object; null for null and outside a box.
VCMapCaja *GetCajaDe(VCContenedorMapObjetos const *pContenedor);

// The question before any edit: does this program hold the box? The setters throw where the answer is no.
bool PuedeModificarse(VCContenedorMapObjetos const *pContenedor);

// The notices before and after the change of a property: a row of the kind's table, or else -1 and a common property.
void NotificaAntesModificar(VCView *pEmisor, VCMapObjeto *pObjeto, int nFila, EPropiedadComun eComun);
void NotificaModificado(VCView *pEmisor, VCMapObjeto *pObjeto, int nFila, EPropiedadComun eComun);

// What those two carry in their second and third argument.
inline int GetFilaAviso(void const *p2)
{
    return p2 ? *static_cast<int const *>(p2) : -1;
}
inline EPropiedadComun GetComunAviso(void const *p3)
{
    return EPropiedadComun(GetFilaAviso(p3));
}

// Derives the plural links of all tables anew; kept pointers follow, and all views are told.
void RenuevaHistoricos();

// An object outside any box, to read an image into.
std::unique_ptr<VCMapObjeto> NuevoObjetoSuelto(EMITipoMapObjeto eTipo);

VCIdentificadorTotal GetIdTotal(VCMapObjeto const *pObjeto);
QString GetNombreTipo(EMITipoMapObjeto eTipo);           // in the singular
QString GetNombreTipos(EMITipoMapObjeto eTipo);
QIcon GetIconoTipo(EMITipoMapObjeto eTipo, int nSize = 0);
