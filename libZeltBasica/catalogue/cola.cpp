/*
 * Describes the Cola kind in one constant record of names, key and style, without children or
 * properties set.
 */
#include "cola.h"

const VCMapinfo _MapinfoCola = {
    .eTipo = EMITipoMapObjeto::Cola,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Cola"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Colas"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "COLA"),
    .szClave = "mo_cola",
    .nMagic = 0x0C6C,
    .nVersion = 0,
    .nEstilo = 0x0019,
    .nEstiloMask = 0x1,
};
