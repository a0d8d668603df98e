/*
 * Defines the descriptor of the TuboFicha type, which takes variables as children and has its own
 * property table. Both counts come from std::size, so they follow the arrays when an entry is
 * added or removed.
 */
#include "tuboficha.h"

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::Variable
};

const VCMapinfo _MapinfoTuboFicha = {
    .eTipo = EMITipoMapObjeto::TuboFicha,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Tubo de ficha"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Tubos de ficha"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "TUBOFICH"),
    .szClave = "mo_tuboficha",
    .nMagic = 0x178E,
    .nVersion = 1,
    .nEstilo = 0x041D,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
    .aPropiedades = aFilasTuboFicha,
    .nPropiedades = int(std::size(aFilasTuboFicha)),
    .anPosiciones = anPosicionesTuboFicha.data(),
};
