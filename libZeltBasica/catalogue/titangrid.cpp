/*
 * Defines the constant descriptor of the TitanGrid object type, together with two lists of option
 * texts for its enumerated properties. The descriptor ties the type to its translatable names, its
 * child types and its property table. QT_TRANSLATE_NOOP merely marks a literal for extraction, so
 * what is stored here is the Spanish source text.
 */
#include "titangrid.h"

static constexpr char const *aszGroupRowStyle[] = {
    QT_TRANSLATE_NOOP("MapTitanGridGroupRowStyle", "Estandar"),
    QT_TRANSLATE_NOOP("MapTitanGridGroupRowStyle", "Office 11")
};
// The context passed here has to equal the one in the marks above, because Qt looks up a
// translation by context and source text.
const VCTextosEnum _apszMOTitanGridGroupRowStyle("MapTitanGridGroupRowStyle", aszGroupRowStyle);

static constexpr char const *aszGridLineStyle[] = {
    QT_TRANSLATE_NOOP("MapTitanGridGridLineStyle", "Ninguna"),
    QT_TRANSLATE_NOOP("MapTitanGridGridLineStyle", "Ambas"),
    QT_TRANSLATE_NOOP("MapTitanGridGridLineStyle", "Horizontal"),
    QT_TRANSLATE_NOOP("MapTitanGridGridLineStyle", "Vertical")
};
const VCTextosEnum _apszMOTitanGridGridLineStyle("MapTitanGridGridLineStyle", aszGridLineStyle);

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::TitanCol, EMITipoMapObjeto::TitanBand, EMITipoMapObjeto::EventoConnect,
    EMITipoMapObjeto::EventoSlot, EMITipoMapObjeto::Variable, EMITipoMapObjeto::Drop
};

// Designated initialisers must follow the order in which VCMapinfo declares its members.
const VCMapinfo _MapinfoTitanGrid = {
    .eTipo = EMITipoMapObjeto::TitanGrid,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Rejilla avanzada"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Rejillas avanzadas"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "REJILLAAVANZADA"),
    .szClave = "mo_rejillaavanzada",
    .nMagic = 0xA82C,
    .nVersion = 2,
    .nEstilo = 0x0C15,
    .nEstiloMask = 0x1F20D,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
    .aPropiedades = aFilasTitanGrid,
    .nPropiedades = int(std::size(aFilasTitanGrid)),
    .anPosiciones = anPosicionesTitanGrid.data(),
};
