/*
 * Describes the ControlInforme kind in one constant record; its display names equal those of
 * Control, so eTipo tells them apart.
 */
#include "controlinforme.h"

const VCMapinfo _MapinfoControlInforme = {
    .eTipo = EMITipoMapObjeto::ControlInforme,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Control"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Controles"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "CONTROL"),
    .szClave = "mo_generico",
    .nMagic = 0x0FFF,
    .nVersion = 0,
    .nEstilo = 0x0092,
    .nEstiloMask = 0x1,
};
