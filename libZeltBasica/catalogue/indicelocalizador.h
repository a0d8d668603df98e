#pragma once
#include "catalogue/accesores.h"
#include "catalogue/componentebusqueda.h"

#define ZELT_KIND IndiceLocalizador
#define ZELT_DEF "catalogue/indicelocalizador.def"
#include "catalogue/filas.h"
