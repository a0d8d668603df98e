#include "casillero.h"

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::EventoConnect, EMITipoMapObjeto::EventoSlot, EMITipoMapObjeto::Variable,
    EMITipoMapObjeto::Drop
};

const VCMapinfo _MapinfoCasillero = {
    .eTipo = EMITipoMapObjeto::Casillero,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Casillero"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Casilleros"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "CASILLERO"),
    .szClave = "mo_casillero",
    .nMagic = 0x0FDC,
    .nVersion = 2,
    .nEstilo = 0x0C15,
    .nEstiloMask = 0x1F20D,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
};
