#pragma once
#include "catalogue/accesores.h"

enum class EMIModoSincroAuxModel : qint8 { Manual, AlInicio, AlCambiarSeleccionado, UnModeloPorItem };
extern const VCTextosEnum _apszMOAuxModelModosSincro;

#define ZELT_KIND AuxModel
#define ZELT_DEF "catalogue/auxmodel.def"
#include "catalogue/filas.h"

VCMapObjeto *GetProcesoAuxModel(VCMapObjeto const *);                  // that fills the model; null when it isn't loaded
VCIdentificadorRef const &GetIDTablaAuxModel(VCMapObjeto const *);     // of its records: where the process ends; may be empty
