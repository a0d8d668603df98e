/*
 * Generates the property rows and accessors of FormularioQML.
 */
#pragma once
#include "catalogue/accesores.h"

#define ZELT_KIND FormularioQML
#define ZELT_DEF "catalogue/forms/formularioqml.def"
#include "catalogue/filas.h"

QString GetDescripcionResizeModeFormularioQML(VCMapObjeto const *);
