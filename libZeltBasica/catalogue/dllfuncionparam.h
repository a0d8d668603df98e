/*
 * Generates the property rows and accessors for parameters of external functions.
 */
#pragma once
#include "catalogue/accesores.h"
#include "catalogue/dllfuncion.h"

#define ZELT_KIND DllFuncionParam
#define ZELT_DEF "catalogue/dllfuncionparam.def"
#include "catalogue/filas.h"
