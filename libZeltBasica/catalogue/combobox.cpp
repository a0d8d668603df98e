/*
 * Describes the ComboBox kind in one constant record that joins its names and style to four child
 * kinds and a property table.
 */
#include "combobox.h"

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::EventoConnect, EMITipoMapObjeto::EventoSlot, EMITipoMapObjeto::Variable,
    EMITipoMapObjeto::Drop
};

// The names, default ID and key say ComboView, while the type is ComboBox; search for both when
// tracing this kind.
const VCMapinfo _MapinfoComboBox = {
    .eTipo = EMITipoMapObjeto::ComboBox,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "ComboView"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "ComboViews"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "COMBOVIEW"),
    .szClave = "mo_comboview",
    .nMagic = 0x0FE6,
    .nVersion = 1,
    .nEstilo = 0x0C15,
    .nEstiloMask = 0x1F00D,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
    .aPropiedades = aFilasComboBox,
    .nPropiedades = int(std::size(aFilasComboBox)),
    .anPosiciones = anPosicionesComboBox.data(),
};
