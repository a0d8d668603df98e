#include "variable.h"

const VCMapinfo _MapinfoVariable = {
    .eTipo = EMITipoMapObjeto::Variable,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Variable"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Variables"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "VARIABLE"),
    .szClave = "mo_variable",
    .nMagic = 0x13C4,
    .nVersion = 0,
    .nEstilo = 0x000B,
    .nEstiloMask = 0x1,
};
