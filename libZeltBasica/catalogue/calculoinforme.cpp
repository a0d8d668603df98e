/*
 * Describes the CalculoInforme kind in one constant record of type, names, key and style, without
 * child kinds or properties set.
 */
#include "calculoinforme.h"

const VCMapinfo _MapinfoCalculoInforme = {
    .eTipo = EMITipoMapObjeto::CalculoInforme,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Cálculo"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Cálculos"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "CALCULO"),
    .szClave = "mo_calculoinforme",
    .nMagic = 0x0F2F,
    .nVersion = 0,
    .nEstilo = 0x0092,
    .nEstiloMask = 0x1,
};
