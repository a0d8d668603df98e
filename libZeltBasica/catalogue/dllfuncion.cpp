/*
 * Describes the kind of object for a function of an external library, with its texts, key, version
 * and style, and declares the function's parameters as its single kind of child.
 */
#include "dllfuncion.h"

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::DllFuncionParam
};

const VCMapinfo _MapinfoDllFuncion = {
    .eTipo = EMITipoMapObjeto::DllFuncion,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Función de librería externa"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Funciones de librería externa"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "LIBFUNC"),
    .szClave = "mo_generico",
    .nMagic = 0xDAA1,
    .nVersion = 0,
    .nEstilo = 0x009A,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
};
