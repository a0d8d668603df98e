#pragma once
#include "catalogue/accesores.h"
#include "catalogue/forms/control.h"

#define ZELT_KIND Svgcontrol
#define ZELT_DEF "catalogue/forms/svgcontrol.def"
#include "catalogue/filas.h"

// The images are numbered from 1 to 16. Each type of control uses the first few.
VCIdentificadorRef const &GetSvgSvgcontrol(VCMapObjeto const *, int n);
bool SetSvgSvgcontrol(VCMapObjeto *, int n, VCIdentificadorRef const &);
VCMapObjeto *GetMapObjetoSvgSvgcontrol(VCMapObjeto const *, int n);
int GetNumeroImagenesSvgcontrol(EMITipoControl);
int GetNumeroImagenesSvgcontrol(VCMapObjeto const *);
