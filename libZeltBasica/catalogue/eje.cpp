/*
 * Describes the kind of object for an axis, with no child kinds or property rows set here.
 */
#include "eje.h"

const VCMapinfo _MapinfoEje = {
    .eTipo = EMITipoMapObjeto::Eje,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Eje"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Ejes"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "EJE"),
    .szClave = "mo_eje",
    .nMagic = 0xD0DE,
    .nVersion = 0,
    .nEstilo = 0x0012,
    .nEstiloMask = 0x1,
};
