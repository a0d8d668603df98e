/*
 * Describes the AlternadorLista kind in one constant record that joins its names, style bits,
 * child kinds and property table.
 */
#include "alternadorlista.h"

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::EventoConnect, EMITipoMapObjeto::EventoSlot, EMITipoMapObjeto::Variable
};

// Both counts come from std::size, so they follow the arrays when a child kind or a property row
// is added.
const VCMapinfo _MapinfoAlternadorLista = {
    .eTipo = EMITipoMapObjeto::AlternadorLista,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Alternador de lista"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Alternadores de lista"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "ALTERNADORLISTA"),
    .szClave = "mo_alternadorlista",
    .nMagic = 0x0A6A,
    .nVersion = 0,
    .nEstilo = 0x0C15,
    .nEstiloMask = 0x1F001,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
    .aPropiedades = aFilasAlternadorLista,
    .nPropiedades = int(std::size(aFilasAlternadorLista)),
    .anPosiciones = anPosicionesAlternadorLista.data(),
};
