/*
 * Describes the kind of object for an item of a schema; it sets no child kinds and no property
 * rows.
 */
#include "esquemaitem.h"

const VCMapinfo _MapinfoEsquemaItem = {
    .eTipo = EMITipoMapObjeto::EsquemaItem,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Ítem esquema"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Ítems esquema"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "ITEMESQUEMA"),
    .szClave = "mo_generico",
    .nMagic = 0x23AD,
    .nVersion = 0,
    .nEstilo = 0x009A,
    .nEstiloMask = 0x1,
};
