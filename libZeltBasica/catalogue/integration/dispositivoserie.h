#pragma once
#include "catalogue/accesores.h"

#define ZELT_KIND DispositivoSerie
#define ZELT_DEF "catalogue/integration/dispositivoserie.def"
#include "catalogue/filas.h"
