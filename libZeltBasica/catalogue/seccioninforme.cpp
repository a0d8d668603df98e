#include "seccioninforme.h"

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::ControlInforme
};

const VCMapinfo _MapinfoSeccionInforme = {
    .eTipo = EMITipoMapObjeto::SeccionInforme,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Sección"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Secciones"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "SECCION"),
    .szClave = "mo_seccioninforme",
    .nMagic = 0x0FAF,
    .nVersion = 0,
    .nEstilo = 0x0092,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
};
