#pragma once
#include "catalogue/accesores.h"

enum class EMIModoSincroAuxModel : qint8 { Manual, AlInicio, AlCambiarSeleccionado, UnModeloPorItem };
extern const VCTextosEnum _apszMOAuxModelModosSincro;

#define ZELT_KIND AuxModel
#define ZELT_DEF "catalogue/auxmodel.def"
#include "catalogue/filas.h"

VCMapObjeto *GetProcesoAuxModel(VCMapObjeto const *);                  // process that fills the model; null: not loaded
VCIdentificadorRef const &GetIDTablaAuxModel(VCMapObjeto const *);     // table of the model's records; may be empty
