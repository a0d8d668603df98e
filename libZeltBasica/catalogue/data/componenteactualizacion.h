#pragma once
#include "catalogue/accesores.h"

extern const VCTextosEnum _apszMOActualizacionModos;                   // 0 adds up, 1 replaces the value

#define ZELT_KIND ComponenteActualizacion
#define ZELT_DEF "catalogue/data/componenteactualizacion.def"
#include "catalogue/filas.h"
