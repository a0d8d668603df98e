/*
 * Describes the AgrupamientoInforme kind in one constant record of type, names, key and style,
 * with neither child kinds nor properties set.
 */
#include "agrupamientoinforme.h"

const VCMapinfo _MapinfoAgrupamientoInforme = {
    .eTipo = EMITipoMapObjeto::AgrupamientoInforme,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Agrupamiento"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Agrupamientos"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "AGRUPAMIENTO"),
    .szClave = "mo_agrupamientoinforme",
    .nMagic = 0x0F1F,
    .nVersion = 0,
    .nEstilo = 0x0092,
    .nEstiloMask = 0x1,
};
