/*
 * Declares the property rows of a PVCListaQML, through filas.h, and the functions that query its
 * formulas and resize mode.
 */
#pragma once
#include "catalogue/accesores.h"

#define ZELT_KIND PVCListaQML
#define ZELT_DEF "catalogue/lists/pvclistaqml.def"
#include "catalogue/filas.h"

QString GetDescripcionResizeModeListaQML(VCMapObjeto const *);
bool TieneFormulaContenidoPVCListaQML(VCMapObjeto const *);
bool TieneFormulaUrlImagenPVCListaQML(VCMapObjeto const *);
void CheckMenupopupPVCListaQML(VCMapObjeto *);
