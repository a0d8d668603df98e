/*
 * Describes the ComponenteBusqueda kind: the texts for how its result is mixed, its index group
 * and its search mode, and the constant record that joins its names and style to its property
 * table.
 */
#include "componentebusqueda.h"

// Counted from 0: "Cruzar" is 0, "Añadir" 1 and "Quitar" 2.
static constexpr char const *aszMezclas[] = {
    QT_TRANSLATE_NOOP("MapComponenteBusquedaMezclas", "Cruzar"),
    QT_TRANSLATE_NOOP("MapComponenteBusquedaMezclas", "Añadir"),
    QT_TRANSLATE_NOOP("MapComponenteBusquedaMezclas", "Quitar")
};
const VCTextosEnum _apszMOComponenteBusquedaMezclas("MapComponenteBusquedaMezclas", aszMezclas);

// "Normal" is 0 and "Complejo" is 1.
static constexpr char const *aszGruposIndices[] = {
    QT_TRANSLATE_NOOP("MapComponenteBusquedaGruposIndices", "Normal"),
    QT_TRANSLATE_NOOP("MapComponenteBusquedaGruposIndices", "Complejo")
};
const VCTextosEnum _apszMOComponenteBusquedaGruposIndices("MapComponenteBusquedaGruposIndices", aszGruposIndices);

static constexpr char const *aszModos[] = {
    QT_TRANSLATE_NOOP("MapComponenteBusquedaModos", "Todo el fichero"),
    QT_TRANSLATE_NOOP("MapComponenteBusquedaModos", "Parte izquierda clave"),
    QT_TRANSLATE_NOOP("MapComponenteBusquedaModos", "Entre límites")
};
const VCTextosEnum _apszMOComponenteBusquedaModos("MapComponenteBusquedaModos", aszModos);

const VCMapinfo _MapinfoComponenteBusqueda = {
    .eTipo = EMITipoMapObjeto::ComponenteBusqueda,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Componente busqueda"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Componentes busqueda"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "COMPBUS"),
    .szClave = "mo_componentebusqueda",
    .nMagic = 0x13DD,
    .nVersion = 1,
    .nEstilo = 0x009A,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasComponenteBusqueda,
    .nPropiedades = int(std::size(aFilasComponenteBusqueda)),
    .anPosiciones = anPosicionesComponenteBusqueda.data(),
};
