/*
 * Describes the kind of object for an event handler, which has instructions as children.
 */
#include "eventoslot.h"

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::Instruccion
};

// The number of rows and their positions are computed from aFilasEventoSlot, so a changed row
// needs no edit here.
const VCMapinfo _MapinfoEventoSlot = {
    .eTipo = EMITipoMapObjeto::EventoSlot,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Manejador de evento"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Manejadores de eventos"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "MEVENTO"),
    .szClave = "mo_eventoslot",
    .nMagic = 0x0EAF,
    .nVersion = 1,
    .nEstilo = 0x1012,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
    .aPropiedades = aFilasEventoSlot,
    .nPropiedades = int(std::size(aFilasEventoSlot)),
    .anPosiciones = anPosicionesEventoSlot.data(),
};
