/*
 * Describes the Casillero kind: the texts for its commands and scroll bars, the child kinds it
 * accepts, and the constant record that joins them to its property table.
 */
#include "casillero.h"

// The position is the number of the command: "Ninguno" is 0 and "Abrir formulario de modificación"
// is 3. New texts belong at the end, so that existing numbers keep their meaning.
static constexpr char const *aszComandos[] = {
    QT_TRANSLATE_NOOP("MapCasilleroComandos", "Ninguno"),
    QT_TRANSLATE_NOOP("MapCasilleroComandos", "Editar sobre el casillero"),
    QT_TRANSLATE_NOOP("MapCasilleroComandos", "Ejecutar proceso"),
    QT_TRANSLATE_NOOP("MapCasilleroComandos", "Abrir formulario de modificación")
};
const VCTextosEnum _apszMOCasilleroComandos("MapCasilleroComandos", aszComandos);

// "Vertical" is 0 and "Horizontal" is 1; there is no entry for having neither.
static constexpr char const *aszBarrasScroll[] = {
    QT_TRANSLATE_NOOP("MapCasilleroBarrasScroll", "Vertical"),
    QT_TRANSLATE_NOOP("MapCasilleroBarrasScroll", "Horizontal")
};
const VCTextosEnum _apszMOCasilleroBarrasScroll("MapCasilleroBarrasScroll", aszBarrasScroll);

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::EventoConnect, EMITipoMapObjeto::EventoSlot, EMITipoMapObjeto::Variable,
    EMITipoMapObjeto::Drop
};

// The rows, their count and their positions describe the same table and must change together.
const VCMapinfo _MapinfoCasillero = {
    .eTipo = EMITipoMapObjeto::Casillero,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Casillero"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Casilleros"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "CASILLERO"),
    .szClave = "mo_casillero",
    .nMagic = 0x0FDC,
    .nVersion = 2,
    .nEstilo = 0x0C15,
    .nEstiloMask = 0x1F20D,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
    .aPropiedades = aFilasCasillero,
    .nPropiedades = int(std::size(aFilasCasillero)),
    .anPosiciones = anPosicionesCasillero.data(),
};
