#include "dock.h"

const VCMapinfo _MapinfoDock = {
    .eTipo = EMITipoMapObjeto::Dock,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Dock"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Docks"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "DOCK"),
    .szClave = "mo_dock",
    .nMagic = 0x0FB1,
    .nVersion = 1,
    .nEstilo = 0x0092,
    .nEstiloMask = 0x1,
};
