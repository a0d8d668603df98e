#include "intercomunicador.h"

static constexpr char const *aszTipos[] = {
    QT_TRANSLATE_NOOP("MapIntercomunicadorTipos", "Servidor"),
    QT_TRANSLATE_NOOP("MapIntercomunicadorTipos", "Cliente")
};
const VCTextosEnum _apszMOIntercomunicadorTipos("MapIntercomunicadorTipos", aszTipos);

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::Instruccion
};

const VCMapinfo _MapinfoIntercomunicador = {
    .eTipo = EMITipoMapObjeto::Intercomunicador,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Intercomunicador"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Intercomunicadores"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "INTERCOM"),
    .szClave = "mo_generico",
    .nMagic = 0x0A81,
    .nVersion = 0,
    .nEstilo = 0x1032,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
    .aPropiedades = aFilasIntercomunicador,
    .nPropiedades = int(std::size(aFilasIntercomunicador)),
    .anPosiciones = anPosicionesIntercomunicador.data(),
};
