/*
 * Describes the kind of object for an external library, with its texts, key, version and style,
 * and declares external functions as its single kind of child.
 */
#include "dll.h"

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::DllFuncion
};

const VCMapinfo _MapinfoDll = {
    .eTipo = EMITipoMapObjeto::Dll,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Librería externa"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Librerías externas"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "DLL"),
    .szClave = "mo_dll",
    .nMagic = 0x17CA,
    .nVersion = 0,
    .nEstilo = 0x0019,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
};
