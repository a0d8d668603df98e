/*
 * Gives filas.h the kind and property definition of Cesta.
 */
#pragma once
#include "catalogue/accesores.h"

#define ZELT_KIND Cesta
#define ZELT_DEF "catalogue/views/cesta.def"
#include "catalogue/filas.h"
