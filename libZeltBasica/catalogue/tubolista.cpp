/*
 * Defines the descriptor of the TuboLista type, which takes variables as children and has its own
 * property table. Both counts come from std::size, so they stay in step with the arrays they
 * describe.
 */
#include "tubolista.h"

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::Variable
};

const VCMapinfo _MapinfoTuboLista = {
    .eTipo = EMITipoMapObjeto::TuboLista,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Tubo de lista"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Tubos de lista"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "TUBOLIST"),
    .szClave = "mo_tubolista",
    .nMagic = 0x1784,
    .nVersion = 1,
    .nEstilo = 0x041D,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
    .aPropiedades = aFilasTuboLista,
    .nPropiedades = int(std::size(aFilasTuboLista)),
    .anPosiciones = anPosicionesTuboLista.data(),
};
