/*
 * Describes the kind of object for an extension of a form and holds the translatable texts for its
 * modes.
 */
#include "fichaextension.h"

// A text belongs to the value with its position, so a new mode goes at the end: Campo puntero is 0
// and Proceso is 1.
static constexpr char const *aszModos[] = {
    QT_TRANSLATE_NOOP("MapFichaExtensionModos", "Campo puntero"),
    QT_TRANSLATE_NOOP("MapFichaExtensionModos", "Proceso")
};
const VCTextosEnum _apszMOFichaExtensionModos("MapFichaExtensionModos", aszModos);

const VCMapinfo _MapinfoFichaExtension = {
    .eTipo = EMITipoMapObjeto::FichaExtension,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Extensión de ficha"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Extensiones de fichas"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "FIEXT"),
    .szClave = "mo_fichaextension",
    .nMagic = 0xF1EA,
    .nVersion = 0,
    .nEstilo = 0x0012,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasFichaExtension,
    .nPropiedades = int(std::size(aFilasFichaExtension)),
    .anPosiciones = anPosicionesFichaExtension.data(),
};
