/*
 * Defines the descriptor of the Toolbar type, with LanzadorAction as its one child type. No
 * property table is named, so those members keep default or zero values.
 */
#include "toolbar.h"

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::LanzadorAction
};

const VCMapinfo _MapinfoToolbar = {
    .eTipo = EMITipoMapObjeto::Toolbar,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Toolbar"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Toolbars"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "TOOLBAR"),
    .szClave = "mo_toolbar",
    .nMagic = 0x17B6,
    .nVersion = 0,
    .nEstilo = 0x0011,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
};
