#include "lanzadoraction.h"

const VCMapinfo _MapinfoLanzadorAction = {
    .eTipo = EMITipoMapObjeto::LanzadorAction,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Lanzador de acción"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Lanzadores de acción"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "LANZADORACCION"),
    .szClave = "mo_generico",
    .nMagic = 0x1399,
    .nVersion = 0,
    .nEstilo = 0x0292,
    .nEstiloMask = 0x1,
};
