#pragma once
#include "catalogue/accesores.h"

class QString;

// A trigger runs before, during or after adding, changing or deleting a record. Its identifier
// is its type: A1 to A3, M1 to M3 or B1 to B3.
enum class EMITipoTrigger : qint8 {
    Ninguno = -1,
    AltaAnterior, AltaInterno, AltaPosterior, ModificacionAnterior, ModificacionInterno, ModificacionPosterior,
    BajaAnterior, BajaInterno, BajaPosterior
};
constexpr int NumeroTiposTrigger = 9;
extern const VCTextosEnum _apszMOTriggerTipos;

#define ZELT_KIND Trigger
#define ZELT_DEF "catalogue/data/trigger.def"
#include "catalogue/filas.h"

EMITipoTrigger GetTipoTrigger(VCMapObjeto const *);
QString GetDescripcionTipoTrigger(VCMapObjeto const *);
VCIdentificadorPrimario const &GetIdentificadorTrigger(EMITipoTrigger);
void PonTipoTrigger(VCMapObjeto *, EMITipoTrigger);                    // does nothing if its table has such a trigger
