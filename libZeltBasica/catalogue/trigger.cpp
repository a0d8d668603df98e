#include "trigger.h"

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::Instruccion
};

const VCMapinfo _MapinfoTrigger = {
    .eTipo = EMITipoMapObjeto::Trigger,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Trigger"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Triggers"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "TRIGGER"),
    .szClave = "mo_trigger",
    .nMagic = 0x0FFA,
    .nVersion = 0,
    .nEstilo = 0x102A,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
};
