#include "auxmodel.h"

static constexpr char const *aszModos[] = {
    QT_TRANSLATE_NOOP("MapAuxModelModosSincro", "Manual"), QT_TRANSLATE_NOOP("MapAuxModelModosSincro", "Al inicio"),
    QT_TRANSLATE_NOOP("MapAuxModelModosSincro", "Al cambiar el seleccionado del modelo principal"),
    QT_TRANSLATE_NOOP("MapAuxModelModosSincro", "LISTA: Un modelo por cada ítem del modelo principal")
};
const VCTextosEnum _apszMOAuxModelModosSincro("MapAuxModelModosSincro", aszModos);

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::UserRole
};

const VCMapinfo _MapinfoAuxModel = {
    .eTipo = EMITipoMapObjeto::AuxModel,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "AuxModel"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "AuxModels"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "AUXMODEL"),
    .szClave = "mo_generico",
    .nMagic = 0xA0DE,
    .nVersion = 0,
    .nEstilo = 0x0092,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
    .aPropiedades = aFilasAuxModel,
    .nPropiedades = int(std::size(aFilasAuxModel)),
    .anPosiciones = anPosicionesAuxModel.data(),
};
