#pragma once
#include "catalogue/accesores.h"

#define ZELT_KIND TuboLista
#define ZELT_DEF "catalogue/data/tubolista.def"
#include "catalogue/filas.h"

bool EsCampoValidoTuboLista(VCMapObjeto const *pTubo, VCMapObjeto const *pCampo);    // true: the pipe can set the field
