#pragma once
#include "catalogue/accesores.h"

class QIcon;

#define ZELT_KIND Subcontrol
#define ZELT_DEF "catalogue/forms/subcontrol.def"
#include "catalogue/filas.h"

VCMapObjeto *GetMapObjetoFormularioSubcontrol(VCMapObjeto const *);
VCMapObjeto *GetMapFichaExtensionSubcontrol(VCMapObjeto const *);
void GetIDTablaDelSubcontrol(VCMapObjeto const *, VCIdentificadorRef &);         // unchanged if there is no table
VCMapObjeto *GetMapTablaDelSubcontrol(VCMapObjeto const *);
EMISizeIconoGeneric GetSizeIconoSubcontrol(VCMapObjeto const *);
bool estaActivoFlagsTablasExtensionSubcontrol(VCMapObjeto const *, int nFlag);

// If the picture is missing, icons are left unchanged and images are null.
void GetIconoSubControl(VCMapObjeto const *, QIcon &);
void GetIconoAltaSubControl(VCMapObjeto const *, QIcon &);
void GetIconoBajaSubControl(VCMapObjeto const *, QIcon &);
VCImagen const *GetImagenIconoSubcontrol(VCMapObjeto const *);
VCImagen const *GetImagenIconoAltaSubcontrol(VCMapObjeto const *);
VCImagen const *GetImagenIconoBajaSubcontrol(VCMapObjeto const *);
