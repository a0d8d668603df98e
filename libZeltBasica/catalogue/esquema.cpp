/*
 * Describes the kind of object for a schema, with its texts, key, version and style, and declares
 * schema items as its single kind of child.
 */
#include "esquema.h"

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::EsquemaItem
};

const VCMapinfo _MapinfoEsquema = {
    .eTipo = EMITipoMapObjeto::Esquema,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Esquema"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Esquemas"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "ESQUEMA"),
    .szClave = "mo_esquema",
    .nMagic = 0xC3D8,
    .nVersion = 0,
    .nEstilo = 0x0019,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
};
