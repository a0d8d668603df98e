/*
 * Names the kind and the definition of a field transfer for catalogue/filas.h, which needs both
 * macros first.
 */
#pragma once
#include "catalogue/accesores.h"

#define ZELT_KIND TraspasoCampo
#define ZELT_DEF "catalogue/data/traspasocampo.def"
#include "catalogue/filas.h"
