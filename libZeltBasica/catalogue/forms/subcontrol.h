#pragma once
#include "catalogue/accesores.h"

class QIcon;

#define ZELT_KIND Subcontrol
#define ZELT_DEF "catalogue/forms/subcontrol.def"
#include "catalogue/filas.h"

VCMapObjeto *GetMapObjetoFormularioSubcontrol(VCMapObjeto const *);
VCMapObjeto *GetMapFichaExtensionSubcontrol(VCMapObjeto const *);
void GetIDTablaDelSubcontrol(VCMapObjeto const *, VCIdentificadorRef &);         // untouched outside a form
VCMapObjeto *GetMapTablaDelSubcontrol(VCMapObjeto const *);
EMISizeIconoGeneric GetSizeIconoSubcontrol(VCMapObjeto const *);
bool estaActivoFlagsTablasExtensionSubcontrol(VCMapObjeto const *, int nFlag);

// The icons stay untouched, and the images are null, when the picture is missing.
void GetIconoSubControl(VCMapObjeto const *, QIcon &);
void GetIconoAltaSubControl(VCMapObjeto const *, QIcon &);
void GetIconoBajaSubControl(VCMapObjeto const *, QIcon &);
VCImagen const *GetImagenIconoSubcontrol(VCMapObjeto const *);
VCImagen const *GetImagenIconoAltaSubcontrol(VCMapObjeto const *);
VCImagen const *GetImagenIconoBajaSubcontrol(VCMapObjeto const *);
