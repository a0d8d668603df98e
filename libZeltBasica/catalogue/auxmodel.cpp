#include "auxmodel.h"

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::UserRole
};

const VCMapinfo _MapinfoAuxModel = {
    .eTipo = EMITipoMapObjeto::AuxModel,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "AuxModel"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "AuxModels"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "AUXMODEL"),
    .szClave = "mo_generico",
    .nMagic = 0xA0DE,
    .nVersion = 0,
    .nEstilo = 0x0092,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
};
