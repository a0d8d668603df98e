#pragma once
#include "catalogue/accesores.h"

class QString;

#define ZELT_KIND Proceso
#define ZELT_DEF "catalogue/processes/proceso.def"
#include "catalogue/filas.h"

QString GetTituloProceso(VCMapObjeto const *);                         // name; identifier if it has no name
EMIOrigenDeDatos GetTipoOrigenProceso(VCMapObjeto const *);            // Ninguno if it has no associated table

// For processes and event handlers. The language is 0 for instructions, 1 for JavaScript.
int GetLenguajeScript(VCMapObjeto const *);
void GetPathFileScript(VCMapObjeto const *, QString &);
void AddItemsLenguaje(VCEnumList &);
