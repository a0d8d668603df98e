/*
 * Gives filas.h the kind and property definition of Lupa.
 */
#pragma once
#include "catalogue/accesores.h"

#define ZELT_KIND Lupa
#define ZELT_DEF "catalogue/views/lupa.def"
#include "catalogue/filas.h"
