/*
 * Declares the band's row definitions, its text alignment and the lookup of its parent band.
 */
#pragma once
#include "catalogue/accesores.h"

#define ZELT_KIND TitanBand
#define ZELT_DEF "catalogue/grids/titanband.def"
#include "catalogue/filas.h"

Qt::Alignment GetAlineamientoTextoTitanBand(VCMapObjeto const *);
VCMapObjeto *GetMapParentBandTitanBand(VCMapObjeto const *);
