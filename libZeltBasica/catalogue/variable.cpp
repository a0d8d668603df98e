/*
 * Defines the descriptor of the Variable type, which names no child types, and the texts for its
 * persistence and its data type. Both text lists are identified by position, so a new text in the
 * middle would shift those after it.
 */
#include "variable.h"

static constexpr char const *aszPersistencias[] = {
    QT_TRANSLATE_NOOP("MapVariablePersistencias", "Disco"), QT_TRANSLATE_NOOP("MapVariablePersistencias", "Memoria")
};
const VCTextosEnum _apszMOVariablePersistencias("MapVariablePersistencias", aszPersistencias);

static constexpr char const *aszTipos[] = {
    QT_TRANSLATE_NOOP("MapVariableTipos", "Alfabético"), QT_TRANSLATE_NOOP("MapVariableTipos", "Numérico"),
    QT_TRANSLATE_NOOP("MapVariableTipos", "Fecha"), QT_TRANSLATE_NOOP("MapVariableTipos", "Hora"),
    QT_TRANSLATE_NOOP("MapVariableTipos", "Tiempo"), QT_TRANSLATE_NOOP("MapVariableTipos", "Booleano")
};
// The context must match the marks above exactly, otherwise Qt finds no translation and the
// Spanish text is shown.
const VCTextosEnum _apszMOVariableTipos("MapVariableTipos", aszTipos);

const VCMapinfo _MapinfoVariable = {
    .eTipo = EMITipoMapObjeto::Variable,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Variable"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Variables"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "VARIABLE"),
    .szClave = "mo_variable",
    .nMagic = 0x13C4,
    .nVersion = 0,
    .nEstilo = 0x000B,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasVariable,
    .nPropiedades = int(std::size(aFilasVariable)),
    .anPosiciones = anPosicionesVariable.data(),
};
