/*
 * Describes the BlocFormularios kind: the texts of its answers to changes in a form, the child
 * kinds it accepts, and the constant record that joins them to its property table.
 */
#include "blocformularios.h"

// Positions count from 0: "Pregunta" is 0, "Acepta" 1 and "Cancela" 2. Reordering the texts
// changes what a stored number shows.
static constexpr char const *aszCambiosEnFicha[] = {
    QT_TRANSLATE_NOOP("MapBlocFormulariosCambiosEnFicha", "Pregunta"),
    QT_TRANSLATE_NOOP("MapBlocFormulariosCambiosEnFicha", "Acepta"),
    QT_TRANSLATE_NOOP("MapBlocFormulariosCambiosEnFicha", "Cancela")
};
// The context must be the one in the QT_TRANSLATE_NOOP entries, or Qt finds no translation.
const VCTextosEnum _apszMOBlocFormulariosCambiosEnFicha("MapBlocFormulariosCambiosEnFicha", aszCambiosEnFicha);

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::EventoConnect, EMITipoMapObjeto::EventoSlot, EMITipoMapObjeto::Variable
};

const VCMapinfo _MapinfoBlocFormularios = {
    .eTipo = EMITipoMapObjeto::BlocFormularios,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Bloc de formularios"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Blocs de formularios"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "BLOC"),
    .szClave = "mo_bloc",
    .nMagic = 0xB10C,
    .nVersion = 0,
    .nEstilo = 0x0C15,
    .nEstiloMask = 0x1F001,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
    .aPropiedades = aFilasBlocFormularios,
    .nPropiedades = int(std::size(aFilasBlocFormularios)),
    .anPosiciones = anPosicionesBlocFormularios.data(),
};
