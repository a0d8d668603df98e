#include "campo.h"

const VCMapinfo _MapinfoCampo = {
    .eTipo = EMITipoMapObjeto::Campo,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Campo"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Campos"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "CAMPO"),
    .szClave = "mo_campo",
    .nMagic = 0x139C,
    .nVersion = 0,
    .nEstilo = 0x008A,
    .nEstiloMask = 0x1,
};
