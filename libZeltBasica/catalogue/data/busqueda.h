/*
 * Names the kind and the definition that catalogue/filas.h expands, so both macros must stand
 * before that include.
 */
#pragma once
#include "catalogue/accesores.h"

#define ZELT_KIND Busqueda
#define ZELT_DEF "catalogue/data/busqueda.def"
#include "catalogue/filas.h"
