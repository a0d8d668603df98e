#pragma once
#include "catalogue/accesores.h"
#include "catalogue/dictionary/parteindice.h"

#define ZELT_KIND ParteIndiceComplejo
#define ZELT_DEF "catalogue/dictionary/parteindicecomplejo.def"
#include "catalogue/filas.h"

EMIConversionParteIndice GetConversionParteIndiceComplejo(VCMapObjeto const *);
int GetLongitudRealParteIndiceComplejo(VCMapObjeto const *);           // bytes
VCMapObjeto *GetMapCampoParteIndiceComplejo(VCMapObjeto const *);      // that its path reaches, or null
void SetCampoParteIndiceComplejo(VCMapObjeto *, VCFormula const &);    // the part is named after the path
