/*
 * Gives filas.h the kind and property definition of IndiceLocalizador.
 */
#pragma once
#include "catalogue/accesores.h"
#include "catalogue/data/componentebusqueda.h"

#define ZELT_KIND IndiceLocalizador
#define ZELT_DEF "catalogue/views/indicelocalizador.def"
#include "catalogue/filas.h"
