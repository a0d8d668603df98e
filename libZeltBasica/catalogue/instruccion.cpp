#include "instruccion.h"

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::Instruccion
};

const VCMapinfo _MapinfoInstruccion = {
    .eTipo = EMITipoMapObjeto::Instruccion,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Instrucción"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Instrucciones"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "1"),
    .szClave = "mo_instruccion",
    .nMagic = 0x940C,
    .nVersion = 0,
    .nEstilo = 0x209A,
    .nEstiloMask = 0x401,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
    .aPropiedades = aFilasInstruccion,
    .nPropiedades = int(std::size(aFilasInstruccion)),
    .anPosiciones = anPosicionesInstruccion.data(),
};
