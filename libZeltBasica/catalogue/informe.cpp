#include "informe.h"

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::SeccionInforme, EMITipoMapObjeto::AgrupamientoInforme, EMITipoMapObjeto::CalculoInforme,
    EMITipoMapObjeto::EventoConnect, EMITipoMapObjeto::EventoSlot, EMITipoMapObjeto::Variable
};

const VCMapinfo _MapinfoInforme = {
    .eTipo = EMITipoMapObjeto::Informe,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Informe"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Informes"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "INFORME"),
    .szClave = "mo_informe",
    .nMagic = 0x0FF0,
    .nVersion = 0,
    .nEstilo = 0x0C15,
    .nEstiloMask = 0x1F001,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
};
