#pragma once
#include "catalogue/accesores.h"

#define ZELT_KIND FicheroAdjunto
#define ZELT_DEF "catalogue/integration/ficheroadjunto.def"
#include "catalogue/filas.h"
