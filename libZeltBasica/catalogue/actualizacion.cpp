/*
 * Describes the Actualizacion kind in one constant record that ties its names and style to its
 * child kind and its property table.
 */
#include "actualizacion.h"

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::ComponenteActualizacion
};

// anPosiciones is indexed by property number, so its entries must keep the order of the rows in
// aFilasActualizacion.
const VCMapinfo _MapinfoActualizacion = {
    .eTipo = EMITipoMapObjeto::Actualizacion,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Actualización"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Actualizaciones"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "ACTUALIZA"),
    .szClave = "mo_actualizacion",
    .nMagic = 0x13B0,
    .nVersion = 0,
    .nEstilo = 0x008A,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
    .aPropiedades = aFilasActualizacion,
    .nPropiedades = int(std::size(aFilasActualizacion)),
    .anPosiciones = anPosicionesActualizacion.data(),
};
