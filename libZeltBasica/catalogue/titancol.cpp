#include "titancol.h"

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::CondicionEstilo, EMITipoMapObjeto::Subindexador
};

const VCMapinfo _MapinfoTitanCol = {
    .eTipo = EMITipoMapObjeto::TitanCol,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Columna"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Columnas"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "COLUMNA"),
    .szClave = "mo_columna",
    .nMagic = 0xAC01,
    .nVersion = 1,
    .nEstilo = 0x0092,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
};
