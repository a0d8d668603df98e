/*
 * Declares the property accessors of an update through catalogue/filas.h, plus lookups that find
 * its components by position and a table's update by field.
 */
#pragma once
#include "catalogue/accesores.h"

#define ZELT_KIND Actualizacion
#define ZELT_DEF "catalogue/data/actualizacion.def"
#include "catalogue/filas.h"

int NumeroComponentesActualizacion(VCMapObjeto const *);
VCMapObjeto *GetComponenteActualizacion(VCMapObjeto const *, int nComponente);      // null if out of range
VCMapObjeto *GetActualizacionDelCampo(VCMapObjeto const *pTabla, VCMapObjeto const *pCampo);
