/*
 * Describes the CoverFlow kind: the texts of its two display modes, the child kinds it accepts,
 * and the constant record that joins them to its property table.
 */
#include "coverflow.h"

// "Campo objeto dibujo" is 0 and "Formulario" is 1; keep this order, as the position is the
// number.
static constexpr char const *aszModos[] = {
    QT_TRANSLATE_NOOP("MapCoverFlowModos", "Campo objeto dibujo"),
    QT_TRANSLATE_NOOP("MapCoverFlowModos", "Formulario")
};
const VCTextosEnum _apszMOCoverFlowModos("MapCoverFlowModos", aszModos);

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::EventoConnect, EMITipoMapObjeto::EventoSlot, EMITipoMapObjeto::Variable,
    EMITipoMapObjeto::Drop
};

const VCMapinfo _MapinfoCoverFlow = {
    .eTipo = EMITipoMapObjeto::CoverFlow,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "ViewFlow"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "ViewFlows"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "FLOW"),
    .szClave = "mo_coverflow",
    .nMagic = 0xB77C,
    .nVersion = 1,
    .nEstilo = 0x0C15,
    .nEstiloMask = 0x1F20D,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
    .aPropiedades = aFilasCoverFlow,
    .nPropiedades = int(std::size(aFilasCoverFlow)),
    .anPosiciones = anPosicionesCoverFlow.data(),
};
