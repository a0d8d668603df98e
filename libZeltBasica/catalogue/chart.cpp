/*
 * Describes the Chart kind in one constant record. Besides connections, slots and variables it
 * takes Serie and Eje children.
 */
#include "chart.h"

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::Serie, EMITipoMapObjeto::Eje, EMITipoMapObjeto::EventoConnect,
    EMITipoMapObjeto::EventoSlot, EMITipoMapObjeto::Variable
};

// No property table is set, so code that indexes anPosiciones has nothing to read for this kind.
const VCMapinfo _MapinfoChart = {
    .eTipo = EMITipoMapObjeto::Chart,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Gráfico"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Gráficos"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "GRAFICO"),
    .szClave = "mo_chart",
    .nMagic = 0xB0DE,
    .nVersion = 0,
    .nEstilo = 0x0C15,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
};
