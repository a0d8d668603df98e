/*
 * Describes the Action kind in one constant record: type, translatable names, key, version, style
 * bits and InsertarEn as its child kind. It sets no property table here.
 */
#include "action.h"

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::InsertarEn
};

const VCMapinfo _MapinfoAction = {
    .eTipo = EMITipoMapObjeto::Action,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Acción"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Acciones"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "ACCION"),
    .szClave = "mo_action",
    .nMagic = 0x1388,
    .nVersion = 0,
    .nEstilo = 0x0115,
    .nEstiloMask = 0x11,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
};
