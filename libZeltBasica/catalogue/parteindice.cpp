#include "parteindice.h"

const VCMapinfo _MapinfoParteIndice = {
    .eTipo = EMITipoMapObjeto::ParteIndice,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Parte índice"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Partes índice"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "1"),
    .szClave = "mo_parteindice",
    .nMagic = 0x13AD,
    .nVersion = 0,
    .nEstilo = 0x008A,
    .nEstiloMask = 0x1,
};
