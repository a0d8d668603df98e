/*
 * Describes the ParteIndiceComplejo kind of map object in one constant record with texts, property
 * rows and positions; child kinds and handlers aren't set and keep their defaults.
 */
#include "parteindicecomplejo.h"

const VCMapinfo _MapinfoParteIndiceComplejo = {
    .eTipo = EMITipoMapObjeto::ParteIndiceComplejo,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Parte índice complejo"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Partes índice complejo"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "PARTEINDCOM"),
    .szClave = "mo_generico",
    .nMagic = 0x13BF,
    .nVersion = 0,
    .nEstilo = 0x008A,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasParteIndiceComplejo,
    .nPropiedades = int(std::size(aFilasParteIndiceComplejo)),
    .anPosiciones = anPosicionesParteIndiceComplejo.data(),
};
