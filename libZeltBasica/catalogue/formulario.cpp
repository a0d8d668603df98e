/*
 * Describes the Formulario object type through its child types and property rows alone. No
 * handlers are set, so those members of the descriptor keep their defaults.
 */
#include "formulario.h"

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::Control, EMITipoMapObjeto::EventoConnect, EMITipoMapObjeto::EventoSlot,
    EMITipoMapObjeto::Variable, EMITipoMapObjeto::InsertarEn, EMITipoMapObjeto::FichaExtension
};

// Both counts are computed from their arrays, so a new child type or row needs no change here.
const VCMapinfo _MapinfoFormulario = {
    .eTipo = EMITipoMapObjeto::Formulario,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Formulario"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Formularios"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "FORMULARIO"),
    .szClave = "mo_formulario",
    .nMagic = 0x0C12,
    .nVersion = 0,
    .nEstilo = 0x0D15,
    .nEstiloMask = 0x1F091,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
    .aPropiedades = aFilasFormulario,
    .nPropiedades = int(std::size(aFilasFormulario)),
    .anPosiciones = anPosicionesFormulario.data(),
};
