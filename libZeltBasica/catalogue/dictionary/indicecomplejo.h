#pragma once
#include "catalogue/accesores.h"
#include "catalogue/dictionary/indice.h"

#define ZELT_KIND IndiceComplejo
#define ZELT_DEF "catalogue/dictionary/indicecomplejo.def"
#include "catalogue/filas.h"

// A complex index contains keys made from the records of its associated table. They lead to records of the search table.
VCIdentificadorRef const &GetTablaPrimariaIndiceComplejo(VCMapObjeto const *);
VCMapObjeto *GetCampoResolucionDirIndiceComplejo(VCMapObjeto const *); // null if it doesn't point to the search table

int NumeroPartesIndiceComplejo(VCMapObjeto const *);
VCMapObjeto *GetParteIndiceComplejo(VCMapObjeto const *, int nParte);  // null if out of range
int PartesRealesParaBuscarIndiceComplejo(VCMapObjeto const *);
int GetLongitudClaveIndiceComplejo(VCMapObjeto const *);               // bytes
