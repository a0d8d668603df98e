#include "tabla.h"

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::Campo, EMITipoMapObjeto::Indice, EMITipoMapObjeto::Historico,
    EMITipoMapObjeto::Actualizacion, EMITipoMapObjeto::Trigger, EMITipoMapObjeto::Variable,
    EMITipoMapObjeto::TraspasoCampo
};

const VCMapinfo _MapinfoTabla = {
    .eTipo = EMITipoMapObjeto::Tabla,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Tabla"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Tablas"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "TABLA"),
    .szClave = "mo_tabla",
    .nMagic = 0x13EC,
    .nVersion = 0,
    .nEstilo = 0x0089,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
};
