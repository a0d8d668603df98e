/*
 * Defines the kind and definition macros before including filas.h, so that header sees them.
 */
#pragma once
#include "catalogue/accesores.h"

#define ZELT_KIND TuboLista
#define ZELT_DEF "catalogue/tubolista.def"
#include "catalogue/filas.h"

bool EsCampoValidoTuboLista(VCMapObjeto const *pTubo, VCMapObjeto const *pCampo);    // may receive a value
