/*
 * Defines how the catalogue handles a grid: which child kinds it accepts, which property rows are
 * shown, how old saved rows are converted and how its columns are found. The callbacks are
 * gathered in _MapinfoRejilla, and those for properties receive a row number from FilaRejilla
 * together with the object. Behaviour shared with other lists is delegated to filasRejilla, which
 * knows where this kind keeps the rows in question. The public functions at the end are thin
 * lookups over the child columns and the header mode.
 */
#include "rejilla.h"
#include "catalogue/grids/columna.h"
#include "catalogue/lists/lista.h"
#include "catalogue/migracion.h"
#include "catalogue/reglas.h"

// The order must follow EMIModoVerCabecerasRejilla, because the enum value is the index: Vertical
// is 2 and picks the third text. The context string is repeated in the VCTextosEnum below and has
// to match, or the translations aren't found.
static constexpr char const *aszModosVerCabeceras[] = {
    QT_TRANSLATE_NOOP("MapRejillaModosVerCabeceras", "Horizontal y vertical"),
    QT_TRANSLATE_NOOP("MapRejillaModosVerCabeceras", "Horizontal"),
    QT_TRANSLATE_NOOP("MapRejillaModosVerCabeceras", "Vertical"),
    QT_TRANSLATE_NOOP("MapRejillaModosVerCabeceras", "Ninguna")
};
const VCTextosEnum _apszMORejillaModosVerCabeceras("MapRejillaModosVerCabeceras", aszModosVerCabeceras);

static constexpr EMITipoMapObjeto aeHijosRejilla[] = {
    EMITipoMapObjeto::Columna, EMITipoMapObjeto::EventoConnect, EMITipoMapObjeto::EventoSlot,
    EMITipoMapObjeto::Variable, EMITipoMapObjeto::Drop
};

// Tells the shared list code which rows of this kind hold the forms, the report, the menu type and
// the toolbar. The advanced grid fills the same structure with its own row numbers.
static constexpr VCFilasLista filasRejilla {
    .nFormularios = FilaRejilla::FormularioDeAlta, .nInforme = FilaRejilla::InformePorDefecto,
    .nTipoMenu = FilaRejilla::TipoDeMenuDeContexto, .nToolbar = FilaRejilla::Toolbar
};

static bool IsVisiblePropiedadRejilla(int n, VCMapObjeto *pRejilla)
{
    switch (n) {
    // Two conditions must hold: in mode Horizontal this row stays hidden even with multiple
    // selection on.
    case FilaRejilla::CabeceraVerticalOnOff: return IsVisibleCabeceraVertical(pRejilla) && EsMultiseleccionRejilla(pRejilla);
    case FilaRejilla::ColorDeLineasDeRejilla: return MostrarLineasRejilla(pRejilla);
    case FilaRejilla::AltoDePie:
    case FilaRejilla::ColorDeFondoDePie: return EsPieActivoRejilla(pRejilla);
    // Rows without a rule of their own follow the shared list rules.
    default: return filasRejilla.IsVisible(n, pRejilla);
    }
}

// Only the row with the menu type needs follow-up work; a change to another row leaves here
// without effect.
static void PostSetPropiedadRejilla(int n, VCMapObjeto *pRejilla)
{
    if (n == filasRejilla.nTipoMenu)
        CheckMenupopupRejilla(pRejilla);
}

static void GetItemsPropiedadRejilla(int n, VCMapObjeto *pRejilla, VCEnumList &lista)
{
    filasRejilla.GetItems(n, pRejilla, lista);
}

// Derives the total column width from the children. Columns of 80, 120 and 50 give 250, and a grid
// without columns gives 0. Hidden columns count too, since there is no test of visibility.
static void AutoCalculaPropiedadRejilla(int n, VCMapObjeto *pRejilla)
{
    if (n != FilaRejilla::LongitudDeColumnas)
        return;
    unsigned int nAncho = 0;
    for (int i = 0; i < NumeroColumnasRejilla(pRejilla); i++)
        nAncho += GetAnchoColumna(GetColumnaRejilla(pRejilla, i));
    PonCalculada<EMITipoDeDato::Natural32>(pRejilla, n, nAncho);
}

// Ranges are inclusive and name current rows, and their sizes must add up to the template
// argument. Here 0-2, 3-7 and 9-23 are 3 + 5 + 15 = 23 old rows. Row 8 is left out because this
// version didn't have it, and the first three rows were then stored as plain references.
static constexpr VCLayoutAntiguo<23> layoutRejilla0(aFilasRejilla, {{0, 2, EMITipoDeDato::Referencia}, {3, 7}, {9, 23}});
static constexpr VCLayoutAntiguo<23> layoutRejilla1(aFilasRejilla, {{0, 7}, {9, 23}});
// From this version row 8 exists, so the single range 0-23 covers 24 rows.
static constexpr VCLayoutAntiguo<24> layoutRejilla2(aFilasRejilla, {{0, 23}});
// The position in this array is the old version number, so the order matters.
static constexpr VCLayout aLayoutsRejilla[] = {layoutRejilla0, layoutRejilla1, layoutRejilla2};

static bool Do_MigracionRejilla(VCMapObjeto const *pRejilla, unsigned short nVersion, QList<void *> &antiguos,
                                QList<void *> &nuevos)
{
    // This has to come first: the steps below patch values in the new list that it has filled. If
    // it fails, nothing more is touched and the caller gets false.
    if (!MigraFilas(aLayoutsRejilla, pRejilla, nVersion, antiguos, nuevos))
        return false;
    // Only version 0 kept the forms in rows 0-2 as plain references, so only there do they need a
    // conversion of their own.
    if (nVersion == 0)
        MigraFormulariosLista(antiguos, 0, nuevos, 0);
    if (nVersion == 2)
        ValorMigracion<unsigned short>(nuevos, 10) = 0;            // the height of the header had another meaning
    return true;
}

// nVersion is one more than the last index in aLayoutsRejilla: layouts 0, 1 and 2 are old, 3 is
// current. When the rows change, append a layout for the version left behind and raise this number
// in the same step. The counts come from std::size, so they follow their arrays.
const VCMapinfo _MapinfoRejilla = {
    .eTipo = EMITipoMapObjeto::Rejilla,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Rejilla"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Rejillas"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "REJILLA"),
    .szClave = "mo_rejilla",
    .nMagic = 0x0BF4,
    .nVersion = 3,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::AsociadoTabla | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::Disparable
        | VCMapinfo::Aparcable,
    .nEstiloMask = 0x1F20D,
    .aeHijos = aeHijosRejilla,
    .nHijos = int(std::size(aeHijosRejilla)),
    .aPropiedades = aFilasRejilla,
    .nPropiedades = int(std::size(aFilasRejilla)),
    .anPosiciones = anPosicionesRejilla.data(),
    .IsVisiblePropiedad = IsVisiblePropiedadRejilla,
    .PostSetPropiedad = PostSetPropiedadRejilla,
    .GetItemsPropiedad = GetItemsPropiedadRejilla,
    .AutoCalculaPropiedad = AutoCalculaPropiedadRejilla,
    .GetOrigen = GetOrigenLista,
    .GetDestino = GetDestinoLista,
    .GetInfoVersion_Migracion = GetInfoVersion<aLayoutsRejilla>,
    .Do_Migracion = Do_MigracionRejilla,
};

// With mode Ninguna both this test and the one for the vertical header give false.
bool IsVisibleCabeceraHorizontal(VCMapObjeto const *pRejilla)
{
    const EMIModoVerCabecerasRejilla eModo = GetModoVerCabecerasRejilla(pRejilla);
    return eModo == EMIModoVerCabecerasRejilla::HorizontalYVertical || eModo == EMIModoVerCabecerasRejilla::Horizontal;
}

bool IsVisibleCabeceraVertical(VCMapObjeto const *pRejilla)
{
    const EMIModoVerCabecerasRejilla eModo = GetModoVerCabecerasRejilla(pRejilla);
    return eModo == EMIModoVerCabecerasRejilla::HorizontalYVertical || eModo == EMIModoVerCabecerasRejilla::Vertical;
}

QString GetDescripcionModoVerCabecerasRejilla(VCMapObjeto const *pRejilla)
{
    return _apszMORejillaModosVerCabeceras.Texto(int(GetModoVerCabecerasRejilla(pRejilla)));
}

void CheckMenupopupRejilla(VCMapObjeto *pRejilla)
{
    filasRejilla.CheckMenupopup(pRejilla);
}

// Counts the children of kind Columna only; events, variables and drops of the grid aren't
// included.
int NumeroColumnasRejilla(VCMapObjeto const *pRejilla)
{
    return pRejilla->GetNumeroObjetos(EMITipoMapObjeto::Columna);
}

VCMapObjeto *GetColumnaRejilla(VCMapObjeto const *pRejilla, VCIdentificadorPrimario const &id)
{
    return pRejilla->GetObjeto(EMITipoMapObjeto::Columna, id);
}

VCMapObjeto *GetColumnaRejilla(VCMapObjeto const *pRejilla, int n)
{
    return GetHijo(pRejilla, EMITipoMapObjeto::Columna, n);
}

// Takes the column itself, not the grid, and is the counterpart of the lookup by place.
int GetNumeroColumnaRejilla(VCMapObjeto const *pColumna)
{
    return GetNumeroHijo(pColumna);
}
