/*
 * Describes the Columna kind and holds the texts for its width, editor, footer content and edit
 * menu. Each list is a static array wrapped in a VCTextosEnum with its translation context. The
 * constant record at the end joins the names and style of the kind to its two child kinds and its
 * property table.
 */
#include "columna.h"

// Positions run from 0, "Interactivo", to 3, "Adaptado al contenido".
static constexpr char const *aszTiposAncho[] = {
    QT_TRANSLATE_NOOP("MapColumnaTiposAncho", "Interactivo"), QT_TRANSLATE_NOOP("MapColumnaTiposAncho", "Fijo"),
    QT_TRANSLATE_NOOP("MapColumnaTiposAncho", "Máximo disponible"),
    QT_TRANSLATE_NOOP("MapColumnaTiposAncho", "Adaptado al contenido")
};
const VCTextosEnum _apszMOColumnaTiposAncho("MapColumnaTiposAncho", aszTiposAncho);

// The position is the number of the editor: "Por defecto" is 0, "ComboBox" 8 and "Data Catcher
// Edit" 13. The order is not alphabetical and must stay as it is, since moving a text gives its
// number to another editor.
static constexpr char const *aszTiposEditor[] = {
    QT_TRANSLATE_NOOP("MapColumnaTiposEditor", "Por defecto"),
    QT_TRANSLATE_NOOP("MapColumnaTiposEditor", "Edición alfabética"),
    QT_TRANSLATE_NOOP("MapColumnaTiposEditor", "TextEditBrowser"),
    QT_TRANSLATE_NOOP("MapColumnaTiposEditor", "Edición numérica"),
    QT_TRANSLATE_NOOP("MapColumnaTiposEditor", "BoundFieldEdit"),
    QT_TRANSLATE_NOOP("MapColumnaTiposEditor", "Edición Fecha/Hora"),
    QT_TRANSLATE_NOOP("MapColumnaTiposEditor", "Edición Fecha"),
    QT_TRANSLATE_NOOP("MapColumnaTiposEditor", "Edición Hora"),
    QT_TRANSLATE_NOOP("MapColumnaTiposEditor", "ComboBox"), QT_TRANSLATE_NOOP("MapColumnaTiposEditor", "ImageEdit"),
    QT_TRANSLATE_NOOP("MapColumnaTiposEditor", "Edición fórmula"),
    QT_TRANSLATE_NOOP("MapColumnaTiposEditor", "Edición senda de fichero"),
    QT_TRANSLATE_NOOP("MapColumnaTiposEditor", "Edición senda de directorio"),
    QT_TRANSLATE_NOOP("MapColumnaTiposEditor", "Data Catcher Edit")
};
// The string must match the context used in the array, or the texts stay untranslated.
const VCTextosEnum _apszMOColumnaTiposEditor("MapColumnaTiposEditor", aszTiposEditor);

// "Sin Contenido" is 0 and "Texto" is 1; the entries from 2 to 5 are calculated: one running sum
// and three kinds of formula.
static constexpr char const *aszTiposContenidoPie[] = {
    QT_TRANSLATE_NOOP("MapColumnaTiposContenidoPie", "Sin Contenido"),
    QT_TRANSLATE_NOOP("MapColumnaTiposContenidoPie", "Texto"),
    QT_TRANSLATE_NOOP("MapColumnaTiposContenidoPie", "Suma acumulada de toda la columna"),
    QT_TRANSLATE_NOOP("MapColumnaTiposContenidoPie", "Fórmula absoluta numérica"),
    QT_TRANSLATE_NOOP("MapColumnaTiposContenidoPie", "Fórmula acumulable"),
    QT_TRANSLATE_NOOP("MapColumnaTiposContenidoPie", "Fórmula acumulable en 3er plano")
};
const VCTextosEnum _apszMOColumnaTiposContenidoPie("MapColumnaTiposContenidoPie", aszTiposContenidoPie);

// "Ninguno" is 0; the button positions are 1 for left, 2 for right and 3 for hidden.
static constexpr char const *aszTiposMenuEdicionCuerpo[] = {
    QT_TRANSLATE_NOOP("MapColumnaTiposMenuEdicionCuerpo", "Ninguno"),
    QT_TRANSLATE_NOOP("MapColumnaTiposMenuEdicionCuerpo", "Botón izquierda"),
    QT_TRANSLATE_NOOP("MapColumnaTiposMenuEdicionCuerpo", "Botón derecha"),
    QT_TRANSLATE_NOOP("MapColumnaTiposMenuEdicionCuerpo", "Botón oculto")
};
const VCTextosEnum _apszMOColumnaTiposMenuEdicionCuerpo("MapColumnaTiposMenuEdicionCuerpo", aszTiposMenuEdicionCuerpo);

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::CondicionEstilo, EMITipoMapObjeto::Subindexador
};

// Adding a property means adding its row; nPropiedades follows through std::size, and anPosiciones
// needs an entry at the same index.
const VCMapinfo _MapinfoColumna = {
    .eTipo = EMITipoMapObjeto::Columna,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Columna"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Columnas"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "COLUMNA"),
    .szClave = "mo_columna",
    .nMagic = 0x0BF9,
    .nVersion = 3,
    .nEstilo = 0x0092,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
    .aPropiedades = aFilasColumna,
    .nPropiedades = int(std::size(aFilasColumna)),
    .anPosiciones = anPosicionesColumna.data(),
};
