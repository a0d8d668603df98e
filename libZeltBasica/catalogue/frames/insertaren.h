#pragma once
#include "catalogue/accesores.h"

class QString;

// Buttons that a form inserted into another one gets for the record of its extension table. Stored as a set of flags.
enum EMIInsertarEnFlagsTablasExt { BotonAltaTablaExtension = 1, BotonBajaTablaExtension = 2 };

#define ZELT_KIND InsertarEn
#define ZELT_DEF "catalogue/frames/insertaren.def"
#include "catalogue/filas.h"

int GetSize_InsertarEnFlagsTablasExt();
QString GetDescripcion_InsertarEnFlagsTablasExt(int nFlag);
int GetFlag_InsertarEnFlagsTablasExt(int nFlag);                       // its value; 0 out of range
