/*
 * Describes the ComponenteActualizacion kind: the texts of the two update modes, and the constant
 * record that joins its names and style to its property table.
 */
#include "componenteactualizacion.h"

// "Acumular" is 0 and "Valor absoluto" is 1, so swapping them would reverse the meaning shown for
// stored values.
static constexpr char const *aszModos[] = {
    QT_TRANSLATE_NOOP("MapActualizacionModos", "Acumular"),
    QT_TRANSLATE_NOOP("MapActualizacionModos", "Valor absoluto")
};
const VCTextosEnum _apszMOActualizacionModos("MapActualizacionModos", aszModos);

const VCMapinfo _MapinfoComponenteActualizacion = {
    .eTipo = EMITipoMapObjeto::ComponenteActualizacion,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Componente actualización"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Componentes actualización"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "COMPACT"),
    .szClave = "mo_generico",
    .nMagic = 0x13B5,
    .nVersion = 0,
    .nEstilo = 0x008A,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasComponenteActualizacion,
    .nPropiedades = int(std::size(aFilasComponenteActualizacion)),
    .anPosiciones = anPosicionesComponenteActualizacion.data(),
};
