#include "indicecomplejo.h"

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::ParteIndiceComplejo
};

const VCMapinfo _MapinfoIndiceComplejo = {
    .eTipo = EMITipoMapObjeto::IndiceComplejo,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Índice complejo"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Índices complejos"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "INDICECO"),
    .szClave = "mo_indicecomplejo",
    .nMagic = 0x13BA,
    .nVersion = 1,
    .nEstilo = 0x000D,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
    .aPropiedades = aFilasIndiceComplejo,
    .nPropiedades = int(std::size(aFilasIndiceComplejo)),
    .anPosiciones = anPosicionesIndiceComplejo.data(),
};
