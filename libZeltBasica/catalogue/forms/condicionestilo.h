/*
 * Generates the accessors of a style condition and declares its formula test.
 */
#pragma once
#include "catalogue/accesores.h"

#define ZELT_KIND CondicionEstilo
#define ZELT_DEF "catalogue/forms/condicionestilo.def"
#include "catalogue/filas.h"

bool TieneFormulaCondicionEstilo(VCMapObjeto const *);
