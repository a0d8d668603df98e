/*
 * Generates the property rows and accessors of Drop from its .def file.
 */
#pragma once
#include "catalogue/accesores.h"

#define ZELT_KIND Drop
#define ZELT_DEF "catalogue/forms/drop.def"
#include "catalogue/filas.h"
