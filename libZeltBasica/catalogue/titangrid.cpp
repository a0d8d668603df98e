#include "titangrid.h"

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::TitanCol, EMITipoMapObjeto::TitanBand, EMITipoMapObjeto::EventoConnect,
    EMITipoMapObjeto::EventoSlot, EMITipoMapObjeto::Variable, EMITipoMapObjeto::Drop
};

const VCMapinfo _MapinfoTitanGrid = {
    .eTipo = EMITipoMapObjeto::TitanGrid,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Rejilla avanzada"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Rejillas avanzadas"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "REJILLAAVANZADA"),
    .szClave = "mo_rejillaavanzada",
    .nMagic = 0xA82C,
    .nVersion = 2,
    .nEstilo = 0x0C15,
    .nEstiloMask = 0x1F20D,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
};
