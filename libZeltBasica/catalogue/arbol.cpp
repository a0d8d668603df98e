/*
 * Describes the Arbol kind in one constant record that joins its names and style to four child
 * kinds and a property table.
 */
#include "arbol.h"

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::EventoConnect, EMITipoMapObjeto::EventoSlot, EMITipoMapObjeto::Variable,
    EMITipoMapObjeto::Drop
};

// QT_TRANSLATE_NOOP leaves the Spanish literal as it is; a translation needs a later lookup with
// the context "VCMapObjeto".
const VCMapinfo _MapinfoArbol = {
    .eTipo = EMITipoMapObjeto::Arbol,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Árbol visor de tablas"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Árboles visores de tablas"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "ARBOL"),
    .szClave = "mo_arbol",
    .nMagic = 0x0FE6,
    .nVersion = 1,
    .nEstilo = 0x0C15,
    .nEstiloMask = 0x1FA0D,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
    .aPropiedades = aFilasArbol,
    .nPropiedades = int(std::size(aFilasArbol)),
    .anPosiciones = anPosicionesArbol.data(),
};
