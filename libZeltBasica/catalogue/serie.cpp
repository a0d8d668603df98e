#include "serie.h"

const VCMapinfo _MapinfoSerie = {
    .eTipo = EMITipoMapObjeto::Serie,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Serie"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Series"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "SERIE"),
    .szClave = "mo_serie",
    .nMagic = 0xC0DE,
    .nVersion = 0,
    .nEstilo = 0x0092,
    .nEstiloMask = 0x1,
};
