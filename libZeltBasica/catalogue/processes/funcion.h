/*
 * Declares the property rows of Funcion and access to its parameters.
 */
#pragma once
#include "catalogue/accesores.h"

#define ZELT_KIND Funcion
#define ZELT_DEF "catalogue/processes/funcion.def"
#include "catalogue/filas.h"

void GetIdVariablesFuncion(VCMapObjeto const *, QList<VCIdentificadorPrimario> &);   // parameters that aren't empty
