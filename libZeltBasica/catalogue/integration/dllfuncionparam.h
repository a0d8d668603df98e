#pragma once
#include "catalogue/accesores.h"
#include "catalogue/integration/dllfuncion.h"

#define ZELT_KIND DllFuncionParam
#define ZELT_DEF "catalogue/integration/dllfuncionparam.def"
#include "catalogue/filas.h"
