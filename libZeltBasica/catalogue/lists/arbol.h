#pragma once
#include "catalogue/accesores.h"

#define ZELT_KIND Arbol
#define ZELT_DEF "catalogue/lists/arbol.def"
#include "catalogue/filas.h"

void CheckMenupopupArbol(VCMapObjeto *);
