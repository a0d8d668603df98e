/*
 * Defines the view mode texts and a ListView descriptor made of data only: names, child kinds,
 * property rows and value offsets. Its handlers keep their null defaults.
 */
#include "listview.h"

static constexpr char const *aszModes[] = {
    QT_TRANSLATE_NOOP("MapListViewModes", "Lista"), QT_TRANSLATE_NOOP("MapListViewModes", "Iconos")
};
const VCTextosEnum _apszMOListViewModes("MapListViewModes", aszModes);

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::EventoConnect, EMITipoMapObjeto::EventoSlot, EMITipoMapObjeto::Variable,
    EMITipoMapObjeto::Drop
};

// The style 0x0C15 is 1 + 4 + 16 + 1024 + 2048: MainObjeto, AsociadoTabla, ParaCajaDeObjetos,
// Disparable and Aparcable.
const VCMapinfo _MapinfoListView = {
    .eTipo = EMITipoMapObjeto::ListView,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "ListView"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "ListViews"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "LISTVIEW"),
    .szClave = "mo_listview",
    .nMagic = 0x0FE6,
    .nVersion = 1,
    .nEstilo = 0x0C15,
    .nEstiloMask = 0x1F20D,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
    .aPropiedades = aFilasListView,
    .nPropiedades = int(std::size(aFilasListView)),
    .anPosiciones = anPosicionesListView.data(),
};
