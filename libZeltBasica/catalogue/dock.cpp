/*
 * Describes the kind of object for a dock and holds the translatable texts for its position,
 * docking mode and type of widget.
 */
#include "dock.h"

// The order counts, because a text belongs to the value with its position: Arriba is 0 and Derecha
// is 3.
static constexpr char const *aszPosiciones[] = {
    QT_TRANSLATE_NOOP("MapDockPosiciones", "Arriba"), QT_TRANSLATE_NOOP("MapDockPosiciones", "Abajo"),
    QT_TRANSLATE_NOOP("MapDockPosiciones", "Izquierda"), QT_TRANSLATE_NOOP("MapDockPosiciones", "Derecha")
};
// The context has to match the one in QT_TRANSLATE_NOOP, since Qt looks up a translation by both.
const VCTextosEnum _apszMODockPosiciones("MapDockPosiciones", aszPosiciones);

static constexpr char const *aszModosAparcamiento[] = {
    QT_TRANSLATE_NOOP("MapDockModosAparcamiento", "Incluir"), QT_TRANSLATE_NOOP("MapDockModosAparcamiento", "Añadir")
};
const VCTextosEnum _apszMODockModosAparcamiento("MapDockModosAparcamiento", aszModosAparcamiento);

static constexpr char const *aszTiposWidget[] = {
    QT_TRANSLATE_NOOP("MapDockTiposWidget", "Dock"), QT_TRANSLATE_NOOP("MapDockTiposWidget", "Toolbar")
};
// As above, Dock is 0 and Toolbar is 1.
const VCTextosEnum _apszMODockTiposWidget("MapDockTiposWidget", aszTiposWidget);

const VCMapinfo _MapinfoDock = {
    .eTipo = EMITipoMapObjeto::Dock,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Dock"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Docks"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "DOCK"),
    .szClave = "mo_dock",
    .nMagic = 0x0FB1,
    .nVersion = 1,
    .nEstilo = 0x0092,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasDock,
    .nPropiedades = int(std::size(aFilasDock)),
    .anPosiciones = anPosicionesDock.data(),
};
