/*
 * Describes the Multipanel kind of map object in one constant record that ties together its texts,
 * the child kinds it lists and the property rows and positions from its header. It sets no
 * handlers, so those members keep their defaults.
 */
#include "multipanel.h"

// The index of a text is the mode's number, so the order matters.
static constexpr char const *aszModos[] = {
    QT_TRANSLATE_NOOP("MapMultipanelModos", "Normal"), QT_TRANSLATE_NOOP("MapMultipanelModos", "Multipartir")
};
const VCTextosEnum _apszMOMultipanelModos("MapMultipanelModos", aszModos);

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::EventoConnect, EMITipoMapObjeto::EventoSlot, EMITipoMapObjeto::Variable
};

const VCMapinfo _MapinfoMultipanel = {
    .eTipo = EMITipoMapObjeto::Multipanel,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Multipanel"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Multipaneles"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "MULTIPANEL"),
    .szClave = "mo_multipanel",
    .nMagic = 0xCC6F,
    .nVersion = 0,
    .nEstilo = 0x0E15,
    .nEstiloMask = 0x1F001,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
    .aPropiedades = aFilasMultipanel,
    .nPropiedades = int(std::size(aFilasMultipanel)),
    .anPosiciones = anPosicionesMultipanel.data(),
};
