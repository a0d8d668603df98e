#pragma once
#include "catalogue/accesores.h"

class QString;

#define ZELT_KIND Proceso
#define ZELT_DEF "catalogue/processes/proceso.def"
#include "catalogue/filas.h"

QString GetTituloProceso(VCMapObjeto const *);                         // its name, or else its identifier
EMIOrigenDeDatos GetTipoOrigenProceso(VCMapObjeto const *);            // none without an associated table

// Of a process or an event handler, which may be written as instructions (0) or in JavaScript (1).
int GetLenguajeScript(VCMapObjeto const *);
void GetPathFileScript(VCMapObjeto const *, QString &);
void AddItemsLenguaje(VCEnumList &);
