#pragma once
#include "catalogue/accesores.h"
#include "catalogue/dictionary/parteindice.h"

#define ZELT_KIND ParteIndiceComplejo
#define ZELT_DEF "catalogue/dictionary/parteindicecomplejo.def"
#include "catalogue/filas.h"

EMIConversionParteIndice GetConversionParteIndiceComplejo(VCMapObjeto const *);
int GetLongitudRealParteIndiceComplejo(VCMapObjeto const *);           // bytes
VCMapObjeto *GetMapCampoParteIndiceComplejo(VCMapObjeto const *);      // field at the end of its path, or null
void SetCampoParteIndiceComplejo(VCMapObjeto *, VCFormula const &);    // also renames the part like the path
