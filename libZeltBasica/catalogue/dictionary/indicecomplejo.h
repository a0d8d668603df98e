#pragma once
#include "catalogue/accesores.h"
#include "catalogue/dictionary/indice.h"

#define ZELT_KIND IndiceComplejo
#define ZELT_DEF "catalogue/dictionary/indicecomplejo.def"
#include "catalogue/filas.h"

// The records of the bound table give the keys; they lead to the records of the search table.
VCIdentificadorRef const &GetTablaPrimariaIndiceComplejo(VCMapObjeto const *);
VCMapObjeto *GetCampoResolucionDirIndiceComplejo(VCMapObjeto const *); // null unless it points to the search table

int NumeroPartesIndiceComplejo(VCMapObjeto const *);
VCMapObjeto *GetParteIndiceComplejo(VCMapObjeto const *, int nParte);  // null out of range
int PartesRealesParaBuscarIndiceComplejo(VCMapObjeto const *);
int GetLongitudClaveIndiceComplejo(VCMapObjeto const *);               // bytes
