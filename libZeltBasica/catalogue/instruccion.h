#pragma once
#include "catalogue/accesores.h"

#define ZELT_KIND Instruccion
#define ZELT_DEF "catalogue/instruccion.def"
#include "catalogue/filas.h"
