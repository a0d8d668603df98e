/*
 * Describes the grid to the catalogue of map objects: its names, style bits, the kinds of child it
 * accepts and its table of properties. The descriptor sets no callbacks, so it is data alone, and
 * the texts for its header modes stand in a table beside it.
 */
#include "rejilla.h"

static constexpr char const *aszModosVerCabeceras[] = {
    QT_TRANSLATE_NOOP("MapRejillaModosVerCabeceras", "Horizontal y vertical"),
    QT_TRANSLATE_NOOP("MapRejillaModosVerCabeceras", "Horizontal"),
    QT_TRANSLATE_NOOP("MapRejillaModosVerCabeceras", "Vertical"),
    QT_TRANSLATE_NOOP("MapRejillaModosVerCabeceras", "Ninguna")
};
const VCTextosEnum _apszMORejillaModosVerCabeceras("MapRejillaModosVerCabeceras", aszModosVerCabeceras);

// The descriptor takes its count from this array with std::size, so a kind added here is counted
// without further change.
static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::Columna, EMITipoMapObjeto::EventoConnect, EMITipoMapObjeto::EventoSlot,
    EMITipoMapObjeto::Variable, EMITipoMapObjeto::Drop
};

const VCMapinfo _MapinfoRejilla = {
    .eTipo = EMITipoMapObjeto::Rejilla,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Rejilla"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Rejillas"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "REJILLA"),
    .szClave = "mo_rejilla",
    .nMagic = 0x0BF4,
    .nVersion = 3,
    .nEstilo = 0x0C15,
    .nEstiloMask = 0x1F20D,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
    .aPropiedades = aFilasRejilla,
    .nPropiedades = int(std::size(aFilasRejilla)),
    .anPosiciones = anPosicionesRejilla.data(),
};
