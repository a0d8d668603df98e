/*
 * Gives filas.h the kind and property definition of Localizador.
 */
#pragma once
#include "catalogue/accesores.h"

#define ZELT_KIND Localizador
#define ZELT_DEF "catalogue/views/localizador.def"
#include "catalogue/filas.h"
