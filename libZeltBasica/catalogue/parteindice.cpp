/*
 * Describes the ParteIndice kind of map object and the texts for two of its enumerations, the
 * modes and the conversions. The record sets neither child kinds nor handlers, so those members
 * keep their defaults. Both text tables are read by index, which makes their order part of the
 * meaning of a number.
 */
#include "parteindice.h"

static constexpr char const *aszModos[] = {
    QT_TRANSLATE_NOOP("MapParteIndiceModos", "Campo completo"),
    QT_TRANSLATE_NOOP("MapParteIndiceModos", "Campo porción"), QT_TRANSLATE_NOOP("MapParteIndiceModos", "Fórmula")
};
const VCTextosEnum _apszMOParteIndiceModos("MapParteIndiceModos", aszModos);

// Ninguna has to stay first, as number 0. The Alfa entries run from 256 down to 40, at 5 to 8; a
// new conversion goes after them so that these numbers don't move.
static constexpr char const *aszConversiones[] = {
    QT_TRANSLATE_NOOP("MapParteIndiceConversiones", "Ninguna"),
    QT_TRANSLATE_NOOP("MapParteIndiceConversiones", "Número"),
    QT_TRANSLATE_NOOP("MapParteIndiceConversiones", "Fecha"),
    QT_TRANSLATE_NOOP("MapParteIndiceConversiones", "Hora"),
    QT_TRANSLATE_NOOP("MapParteIndiceConversiones", "Tiempo"),
    QT_TRANSLATE_NOOP("MapParteIndiceConversiones", "Alfa 256"),
    QT_TRANSLATE_NOOP("MapParteIndiceConversiones", "Alfa 128"),
    QT_TRANSLATE_NOOP("MapParteIndiceConversiones", "Alfa 64"),
    QT_TRANSLATE_NOOP("MapParteIndiceConversiones", "Alfa 40")
};
const VCTextosEnum _apszMOParteIndiceConversiones("MapParteIndiceConversiones", aszConversiones);

const VCMapinfo _MapinfoParteIndice = {
    .eTipo = EMITipoMapObjeto::ParteIndice,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Parte índice"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Partes índice"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "1"),
    .szClave = "mo_parteindice",
    .nMagic = 0x13AD,
    .nVersion = 0,
    .nEstilo = 0x008A,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasParteIndice,
    .nPropiedades = int(std::size(aFilasParteIndice)),
    .anPosiciones = anPosicionesParteIndice.data(),
};
