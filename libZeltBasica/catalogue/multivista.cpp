/*
 * Describes the MultiVista kind of map object in one constant record, with its texts, child kinds,
 * property rows and positions. The texts for its modes stand beside it in a separate table. No
 * handlers are set, so those members keep their defaults.
 */
#include "multivista.h"

// Position gives the mode number: 0 is MultiObjeto, 2 is Wizard.
static constexpr char const *aszModos[] = {
    QT_TRANSLATE_NOOP("MapMultiVistaModos", "MultiObjeto"), QT_TRANSLATE_NOOP("MapMultiVistaModos", "Arbol"),
    QT_TRANSLATE_NOOP("MapMultiVistaModos", "Wizard")
};
const VCTextosEnum _apszMOMultiVistaModos("MapMultiVistaModos", aszModos);

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::EventoConnect, EMITipoMapObjeto::EventoSlot, EMITipoMapObjeto::Variable
};

const VCMapinfo _MapinfoMultiVista = {
    .eTipo = EMITipoMapObjeto::MultiVista,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "MultiVista"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "MultiVistas"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "MULTIVISTA"),
    .szClave = "mo_multivista",
    .nMagic = 0x0C6F,
    .nVersion = 0,
    .nEstilo = 0x0C15,
    .nEstiloMask = 0x1F901,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
    .aPropiedades = aFilasMultiVista,
    .nPropiedades = int(std::size(aFilasMultiVista)),
    .anPosiciones = anPosicionesMultiVista.data(),
};
