#pragma once
#include "catalogue/accesores.h"

class QString;

// Buttons of a form that is inserted into another one. They add or delete the record of
// its extension table. Stored as flags.
enum EMIInsertarEnFlagsTablasExt { BotonAltaTablaExtension = 1, BotonBajaTablaExtension = 2 };

#define ZELT_KIND InsertarEn
#define ZELT_DEF "catalogue/frames/insertaren.def"
#include "catalogue/filas.h"

int GetSize_InsertarEnFlagsTablasExt();
QString GetDescripcion_InsertarEnFlagsTablasExt(int nFlag);
int GetFlag_InsertarEnFlagsTablasExt(int nFlag);                       // the flag's bit; 0 if out of range
