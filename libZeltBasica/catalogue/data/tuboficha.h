#pragma once
#include "catalogue/accesores.h"

#define ZELT_KIND TuboFicha
#define ZELT_DEF "catalogue/data/tuboficha.def"
#include "catalogue/filas.h"

bool EsCampoValidoTuboFicha(VCMapObjeto const *pTubo, VCMapObjeto const *pCampo);    // true: the pipe can set the field
