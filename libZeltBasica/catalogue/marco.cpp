/*
 * Describes the Marco kind of map object in one constant record: its texts, child kinds, property
 * rows and their positions. The record holds the child kinds as a pointer and a count, so the
 * array needs static storage.
 */
#include "marco.h"

// Looked up by index, so a new text goes at the end; moving one changes what existing mode numbers
// show.
static constexpr char const *aszModosArranque[] = {
    QT_TRANSLATE_NOOP("MapMarcoModosArranque", "Tab"), QT_TRANSLATE_NOOP("MapMarcoModosArranque", "MDI"),
    QT_TRANSLATE_NOOP("MapMarcoModosArranque", "SDI")
};
const VCTextosEnum _apszMOMarcoModosArranque("MapMarcoModosArranque", aszModosArranque);

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::Dock, EMITipoMapObjeto::EventoConnect, EMITipoMapObjeto::EventoSlot,
    EMITipoMapObjeto::Variable
};

const VCMapinfo _MapinfoMarco = {
    .eTipo = EMITipoMapObjeto::Marco,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Marco"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Marcos"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "MARCO"),
    .szClave = "mo_marco",
    .nMagic = 0x0FB0,
    .nVersion = 0,
    .nEstilo = 0x0011,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
    .aPropiedades = aFilasMarco,
    .nPropiedades = int(std::size(aFilasMarco)),
    .anPosiciones = anPosicionesMarco.data(),
};
