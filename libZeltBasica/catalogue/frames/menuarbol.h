/*
 * Declares the tree menu kind, with nothing beyond its rows.
 */
#pragma once
#include "catalogue/accesores.h"

#define ZELT_KIND MenuArbol
#define ZELT_DEF "catalogue/frames/menuarbol.def"
#include "catalogue/filas.h"
