/*
 * Describes the function kind of map object, which holds instructions and variables, purely
 * through its table. The style and its mask are written as plain numbers here, not with the named
 * flags that the frame objects use.
 */
#include "funcion.h"

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::Instruccion, EMITipoMapObjeto::Variable
};

const VCMapinfo _MapinfoFuncion = {
    .eTipo = EMITipoMapObjeto::Funcion,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Función"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Funciones"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "FUNCION"),
    .szClave = "mo_funcion",
    .nMagic = 0x13E2,
    .nVersion = 0,
    .nEstilo = 0x0019,
    .nEstiloMask = 0x21,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
    .aPropiedades = aFilasFuncion,
    .nPropiedades = int(std::size(aFilasFuncion)),
    .anPosiciones = anPosicionesFuncion.data(),
};
