/*
 * Defines the descriptor of the TraspasoCampo type. It has a property table but names no child
 * types, so that array and its count keep their default or zero values.
 */
#include "traspasocampo.h"

const VCMapinfo _MapinfoTraspasoCampo = {
    .eTipo = EMITipoMapObjeto::TraspasoCampo,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Traspaso de campo"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Traspasos de campos"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "TRASPASOCAMPO"),
    .szClave = "mo_traspasocampo",
    .nMagic = 0x56CA,
    .nVersion = 0,
    .nEstilo = 0x008A,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasTraspasoCampo,
    .nPropiedades = int(std::size(aFilasTraspasoCampo)),
    .anPosiciones = anPosicionesTraspasoCampo.data(),
};
