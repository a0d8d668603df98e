/*
 * Describes the Control kind in one constant record, with Subcontrol and Subindexador as child
 * kinds and no property table set.
 */
#include "control.h"

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::Subcontrol, EMITipoMapObjeto::Subindexador
};

// The key "mo_generico" is shared with other kinds, so it doesn't identify this one.
const VCMapinfo _MapinfoControl = {
    .eTipo = EMITipoMapObjeto::Control,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Control"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Controles"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "CONTROL"),
    .szClave = "mo_generico",
    .nMagic = 0x17C0,
    .nVersion = 6,
    .nEstilo = 0x0092,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
};
