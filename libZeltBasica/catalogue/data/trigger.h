#pragma once
#include "catalogue/accesores.h"

class QString;

// Before, within and after adding, changing and deleting a record. The identifier tells the kind: A1 to B3.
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
void PonTipoTrigger(VCMapObjeto *, EMITipoTrigger);                    // identifier and row; unless its table has one
