/*
 * Declares the property rows of EventoSlot through filas.h.
 */
#pragma once
#include "catalogue/accesores.h"

#define ZELT_KIND EventoSlot
#define ZELT_DEF "catalogue/processes/eventoslot.def"
#include "catalogue/filas.h"
