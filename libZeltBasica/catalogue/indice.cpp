#include "indice.h"

static constexpr char const *aszTipos[] = {
    QT_TRANSLATE_NOOP("MapIndiceTipos", "Clave única"), QT_TRANSLATE_NOOP("MapIndiceTipos", "Palabras"),
    QT_TRANSLATE_NOOP("MapIndiceTipos", "Múltiples claves"), QT_TRANSLATE_NOOP("MapIndiceTipos", "Acepta repetidas"),
    QT_TRANSLATE_NOOP("MapIndiceTipos", "Trozos de palabras")
};
const VCTextosEnum _apszMOIndiceTipos("MapIndiceTipos", aszTipos);

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::ParteIndice
};

const VCMapinfo _MapinfoIndice = {
    .eTipo = EMITipoMapObjeto::Indice,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Índice"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Índices"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "INDICE"),
    .szClave = "mo_indice",
    .nMagic = 0x13A6,
    .nVersion = 0,
    .nEstilo = 0x008A,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
    .aPropiedades = aFilasIndice,
    .nPropiedades = int(std::size(aFilasIndice)),
    .anPosiciones = anPosicionesIndice.data(),
};
