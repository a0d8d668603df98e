/*
 * Describes the BlocFormularios kind: its VCMapinfo table, the texts for what happens to a changed
 * record, and the handlers for its properties. Most of the work goes to the shared
 * filasBlocFormularios, which knows the rows of the context menu and the toolbar. The handlers
 * here add only what differs: two rows that stay hidden and the choice of forms.
 */
#include "blocformularios.h"
#include "catalogue/lists/lista.h"
#include "catalogue/reglas.h"

// The texts are looked up by the numeric value of EMICambioEnFichaBlocFormularios, so they must
// keep its order: 0 is Pregunta, 1 Acepta, 2 Cancela. The translation context must be the same one
// given to VCTextosEnum below.
static constexpr char const *aszCambiosEnFicha[] = {
    QT_TRANSLATE_NOOP("MapBlocFormulariosCambiosEnFicha", "Pregunta"),
    QT_TRANSLATE_NOOP("MapBlocFormulariosCambiosEnFicha", "Acepta"),
    QT_TRANSLATE_NOOP("MapBlocFormulariosCambiosEnFicha", "Cancela")
};
const VCTextosEnum _apszMOBlocFormulariosCambiosEnFicha("MapBlocFormulariosCambiosEnFicha", aszCambiosEnFicha);

static constexpr EMITipoMapObjeto aeHijosBlocFormularios[] = {
    EMITipoMapObjeto::EventoConnect, EMITipoMapObjeto::EventoSlot, EMITipoMapObjeto::Variable
};

static constexpr VCFilasLista filasBlocFormularios {
    .nTipoMenu = FilaBlocFormularios::TipoDeMenuDeContexto, .nToolbar = FilaBlocFormularios::Toolbar
};

// Both context menu rows are hidden whatever their values; the shared rules decide on the others.
static bool IsVisiblePropiedadBlocFormularios(int n, VCMapObjeto *pBloc)
{
    using F = FilaBlocFormularios;
    return n != F::TipoDeMenuDeContexto && n != F::MenuDeContexto && filasBlocFormularios.IsVisible(n, pBloc);
}

// A new menu type can affect the menu property that depends on it, so the check runs after each
// change of that row.
static void PostSetPropiedadBlocFormularios(int n, VCMapObjeto *pBloc)
{
    if (n == filasBlocFormularios.nTipoMenu)
        CheckMenupopupBlocFormularios(pBloc);
}

static void GetItemsPropiedadBlocFormularios(int n, VCMapObjeto *pBloc, VCEnumList &lista)
{
    // Only forms that pass the filter for the bloc's own table are offered.
    if (n == FilaBlocFormularios::Formulario)
        AddItemsObjetosCaja(pBloc, EMITipoMapObjeto::Formulario, lista, DeLaTabla(GetIDTablaAsociada(pBloc)), false);
    else
        filasBlocFormularios.GetItems(n, pBloc, lista);
}

const VCMapinfo _MapinfoBlocFormularios = {
    .eTipo = EMITipoMapObjeto::BlocFormularios,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Bloc de formularios"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Blocs de formularios"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "BLOC"),
    .szClave = "mo_bloc",
    .nMagic = 0xB10C,
    .nVersion = 0,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::AsociadoTabla | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::Disparable
        | VCMapinfo::Aparcable,
    .nEstiloMask = 0x1F001,
    .aeHijos = aeHijosBlocFormularios,
    .nHijos = int(std::size(aeHijosBlocFormularios)),
    .aPropiedades = aFilasBlocFormularios,
    .nPropiedades = int(std::size(aFilasBlocFormularios)),
    .anPosiciones = anPosicionesBlocFormularios.data(),
    .IsVisiblePropiedad = IsVisiblePropiedadBlocFormularios,
    .PostSetPropiedad = PostSetPropiedadBlocFormularios,
    .GetItemsPropiedad = GetItemsPropiedadBlocFormularios,
    .GetOrigen = GetOrigenLista,
    .GetDestino = GetDestinoLista,
};

QString GetDescripcionCambioEnFichaBlocFormularios(EMICambioEnFichaBlocFormularios eCambio)
{
    return _apszMOBlocFormulariosCambiosEnFicha.Texto(int(eCambio));
}

void CheckMenupopupBlocFormularios(VCMapObjeto *pBloc)
{
    filasBlocFormularios.CheckMenupopup(pBloc);
}
