/*
 * Defines the advanced grid as a catalogue object and converts a plain grid into one. The
 * callbacks in _MapinfoTitanGrid cover initial values, visible rows, lists of choices and
 * migration; what it has in common with other lists goes through filasTitanGrid. Columns and bands
 * are both children of the grid, each with its own functions to count and find them. The
 * conversion at the end reads the source through its accessors and writes the target with the
 * matching setters, first the grid itself and then column by column.
 */
#include "titangrid.h"
#include "catalogue/grids/columna.h"
#include "catalogue/lists/lista.h"
#include "catalogue/migracion.h"
#include "catalogue/reglas.h"
#include "catalogue/grids/rejilla.h"
#include "catalogue/grids/titancol.h"
#include "model/vcmapobjdetabla.h"

// The style value, cast to int, is the index here, so 0 is Estandar.
static constexpr char const *aszGroupRowStyle[] = {
    QT_TRANSLATE_NOOP("MapTitanGridGroupRowStyle", "Estandar"),
    QT_TRANSLATE_NOOP("MapTitanGridGroupRowStyle", "Office 11")
};
const VCTextosEnum _apszMOTitanGridGroupRowStyle("MapTitanGridGroupRowStyle", aszGroupRowStyle);

static constexpr char const *aszGridLineStyle[] = {
    QT_TRANSLATE_NOOP("MapTitanGridGridLineStyle", "Ninguna"),
    QT_TRANSLATE_NOOP("MapTitanGridGridLineStyle", "Ambas"),
    QT_TRANSLATE_NOOP("MapTitanGridGridLineStyle", "Horizontal"),
    QT_TRANSLATE_NOOP("MapTitanGridGridLineStyle", "Vertical")
};
const VCTextosEnum _apszMOTitanGridGridLineStyle("MapTitanGridGridLineStyle", aszGridLineStyle);

static constexpr EMITipoMapObjeto aeHijosTitanGrid[] = {
    EMITipoMapObjeto::TitanCol, EMITipoMapObjeto::TitanBand, EMITipoMapObjeto::EventoConnect,
    EMITipoMapObjeto::EventoSlot, EMITipoMapObjeto::Variable, EMITipoMapObjeto::Drop
};

// The same shared list logic as in the plain grid, with the row numbers of this kind.
static constexpr VCFilasLista filasTitanGrid {
    .nFormularios = FilaTitanGrid::FormularioDeAlta, .nInforme = FilaTitanGrid::InformePorDefecto,
    .nTipoMenu = FilaTitanGrid::TipoDeMenuDeContexto, .nToolbar = FilaTitanGrid::Toolbar
};

static void OnInitTitanGrid(VCMapObjeto *pTitanGrid)
{
    // Sets the line colour directly as row data, giving the grid light grey lines to begin with.
    pTitanGrid->SetDataPropiedadOnly(FilaTitanGrid::ColorLineasDeRejilla, VCColor(QColor(Qt::lightGray)));
}

static bool IsVisiblePropiedadTitanGrid(int n, VCMapObjeto *pTitanGrid)
{
    // AutoAltura is hidden before the shared rules are asked, so they can't bring it back.
    return n != FilaTitanGrid::AutoAltura && filasTitanGrid.IsVisible(n, pTitanGrid);
}

static void PostSetPropiedadTitanGrid(int n, VCMapObjeto *pTitanGrid)
{
    if (n == filasTitanGrid.nTipoMenu)
        CheckMenupopupTitanGrid(pTitanGrid);
}

static void GetItemsPropiedadTitanGrid(int n, VCMapObjeto *pTitanGrid, VCEnumList &lista)
{
    filasTitanGrid.GetItems(n, pTitanGrid, lista);
}

// Drop is listed among the child kinds, yet new ones can't be created here.
static bool IsEnableAltaTipoSubObjetoTitanGrid(VCMapObjeto const *, EMITipoMapObjeto eHijo)
{
    return eHijo != EMITipoMapObjeto::Drop;
}

// Both old versions had 23 rows: 14 + 3 + 6 in version 0 and 0-22 in version 1. They differ in
// rows 14-16, which held the forms as plain references in version 0.
static constexpr VCLayoutAntiguo<23> layoutTitanGrid0(aFilasTitanGrid, {{0, 13}, {14, 16, EMITipoDeDato::Referencia}, {17, 22}});
static constexpr VCLayoutAntiguo<23> layoutTitanGrid1(aFilasTitanGrid, {{0, 22}});
static constexpr VCLayout aLayoutsTitanGrid[] = {layoutTitanGrid0, layoutTitanGrid1};

static bool Do_MigracionTitanGrid(VCMapObjeto const *pTitanGrid, unsigned short nVersion, QList<void *> &antiguos,
                                  QList<void *> &nuevos)
{
    // Fills the new list, which the next step relies on; on failure the method stops here.
    if (!MigraFilas(aLayoutsTitanGrid, pTitanGrid, nVersion, antiguos, nuevos))
        return false;
    // The forms begin at row 14 in the old and in the new list, so both offsets are the same. From
    // version 1 on they need no such step.
    if (nVersion == 0)
        MigraFormulariosLista(antiguos, 14, nuevos, 14);
    return true;
}

// Two old layouts, 0 and 1, make 2 the current version; a change of rows needs a new layout and a
// higher number together.
const VCMapinfo _MapinfoTitanGrid = {
    .eTipo = EMITipoMapObjeto::TitanGrid,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Rejilla avanzada"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Rejillas avanzadas"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "REJILLAAVANZADA"),
    .szClave = "mo_rejillaavanzada",
    .nMagic = 0xA82C,
    .nVersion = 2,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::AsociadoTabla | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::Disparable
        | VCMapinfo::Aparcable,
    .nEstiloMask = 0x1F20D,
    .aeHijos = aeHijosTitanGrid,
    .nHijos = int(std::size(aeHijosTitanGrid)),
    .aPropiedades = aFilasTitanGrid,
    .nPropiedades = int(std::size(aFilasTitanGrid)),
    .anPosiciones = anPosicionesTitanGrid.data(),
    .OnInit = OnInitTitanGrid,
    .IsVisiblePropiedad = IsVisiblePropiedadTitanGrid,
    .PostSetPropiedad = PostSetPropiedadTitanGrid,
    .GetItemsPropiedad = GetItemsPropiedadTitanGrid,
    .GetOrigen = GetOrigenLista,
    .GetDestino = GetDestinoLista,
    .IsEnableAltaTipoSubObjeto = IsEnableAltaTipoSubObjetoTitanGrid,
    .GetInfoVersion_Migracion = GetInfoVersion<aLayoutsTitanGrid>,
    .Do_Migracion = Do_MigracionTitanGrid,
};

QString GetDescripcionGroupRowStyleTitanGrid(EMIGroupRowStyleTitanGrid eEstilo)
{
    return _apszMOTitanGridGroupRowStyle.Texto(int(eEstilo));
}

QString GetDescripcionGroupRowStyleTitanGrid(VCMapObjeto const *pTitanGrid)
{
    return GetDescripcionGroupRowStyleTitanGrid(GetGroupRowStyleTitanGrid(pTitanGrid));
}

void CheckMenupopupTitanGrid(VCMapObjeto *pTitanGrid)
{
    filasTitanGrid.CheckMenupopup(pTitanGrid);
}

int NumeroColumnasTitanGrid(VCMapObjeto const *pTitanGrid)
{
    return pTitanGrid->GetNumeroObjetos(EMITipoMapObjeto::TitanCol);
}

VCMapObjeto *GetColumnaTitanGrid(VCMapObjeto const *pTitanGrid, VCIdentificadorPrimario const &id)
{
    return pTitanGrid->GetObjeto(EMITipoMapObjeto::TitanCol, id);
}

// Here n is a place among the columns, with NumeroColumnasTitanGrid as its upper bound, while the
// overload above searches by identifier.
VCMapObjeto *GetColumnaTitanGrid(VCMapObjeto const *pTitanGrid, int n)
{
    return GetHijo(pTitanGrid, EMITipoMapObjeto::TitanCol, n);
}

int GetNumeroColumnaTitanGrid(VCMapObjeto const *pColumna) { return GetNumeroHijo(pColumna); }

int NumeroBandsTitanGrid(VCMapObjeto const *pTitanGrid)
{
    return pTitanGrid->GetNumeroObjetos(EMITipoMapObjeto::TitanBand);
}

VCMapObjeto *GetBandTitanGrid(VCMapObjeto const *pTitanGrid, VCIdentificadorPrimario const &id)
{
    return pTitanGrid->GetObjeto(EMITipoMapObjeto::TitanBand, id);
}

// The place is counted among the bands, apart from the columns.
VCMapObjeto *GetBandTitanGrid(VCMapObjeto const *pTitanGrid, int n)
{
    return GetHijo(pTitanGrid, EMITipoMapObjeto::TitanBand, n);
}

int GetNumeroBandTitanGrid(VCMapObjeto const *pBanda) { return GetNumeroHijo(pBanda); }

// Creates a column in the target and carries over what the two kinds share: identity, names,
// width, alignment, title, content, font, text colour and style conditions. Settings not listed
// here, such as the old column's editor or footer, aren't read, and the new column keeps its
// initial values for them.
static void ConvertColumna(VCMapObjeto const *pColumna, VCMapObjeto *pTitanGrid)
{
    VCMapObjeto *pTitanCol = pTitanGrid->NewObjeto(EMITipoMapObjeto::TitanCol);
    // The new column takes the identifier of the old one, so it can be found in the new grid under
    // the same key.
    pTitanCol->SetIdentificadorOnly(pColumna->GetIdentificador(), true);
    pTitanCol->SetNombres(pColumna->GetNombres());
    SetAnchoTitanCol(pTitanCol, GetAnchoColumna(pColumna));
    // The new column has one pair of alignments, and it is filled from the header of the old
    // column, not from its body or footer.
    SetAlineamientoTextoHorizontalTitanCol(pTitanCol, GetAlineamientoHorizontalTextoCabecera(pColumna));
    SetAlineamientoTextoVerticalTitanCol(pTitanCol, GetAlineamientoVerticalTextoCabecera(pColumna));
    SetContenidoHeaderTitanCol(pTitanCol, GetContenidoCabeceraColumna(pColumna));
    SetContenidoCuerpoTitanCol(pTitanCol, GetContenidoCuerpoColumna(pColumna));
    SetFuenteCuerpoTitanCol(pTitanCol, GetFuenteCuerpoColumna(pColumna));
    SetColorTextoCuerpoTitanCol(pTitanCol, GetColorCuerpoColumna(pColumna));
    QList<VCMapObjeto const *> condiciones;
    pColumna->GetObjetos(EMITipoMapObjeto::CondicionEstilo, condiciones);
    // Each condition is copied into a new child, so the source keeps its own. qAsConst stops the
    // loop from detaching the Qt list.
    for (VCMapObjeto const *pCondicion : qAsConst(condiciones))
        pTitanCol->NewObjeto(EMITipoMapObjeto::CondicionEstilo)->SetIgualA_Especial(*pCondicion);
}

// Turns the plain grid into an advanced one inside an object that the caller has already created;
// the source is const and stays as it was. Columns already in the target aren't removed, so a
// second call on the same target would add them again. The result is the number of columns
// converted, and 0 just means that the source had none: the settings of the grid itself are still
// copied.
int ConvertMapRegillaToTitanGrid(VCMapObjeto const *pRejilla, VCMapObjeto *pTitanGrid)
{
    // Comes before the first write, so that the target is ready to be changed.
    pTitanGrid->AseguraModificable();
    pTitanGrid->SetIdentificador(pRejilla->GetIdentificador(), true);
    pTitanGrid->SetNombres(pRejilla->GetNombres());
    // The cast isn't checked at run time, so the caller must pass an object that really is a
    // VCMapObjDeTabla.
    static_cast<VCMapObjDeTabla *>(pTitanGrid)->SetTablaAsociada(GetIDTablaAsociada(pRejilla));
    SetAltoCeldillaTitanGrid(pTitanGrid, GetAltoCuerpoRejilla(pRejilla));
    SetFormularioAltaTitanGrid(pTitanGrid, GetFormularioAltaRejilla(pRejilla));
    SetFormularioModificacionTitanGrid(pTitanGrid, GetFormularioModificacionRejilla(pRejilla));
    SetFormularioBajaTitanGrid(pTitanGrid, GetFormularioBajaRejilla(pRejilla));
    SetInformePorDefectoTitanGrid(pTitanGrid, GetInformePorDefectoRejilla(pRejilla));
    SetTipoDeMenupopupTitanGrid(pTitanGrid, GetTipoDeMenupopupRejilla(pRejilla));
    SetMenupopupTitanGrid(pTitanGrid, GetMenupopupRejilla(pRejilla));
    SetToolbarTitanGrid(pTitanGrid, GetToolbarRejilla(pRejilla));
    SetPosicionToolbarTitanGrid(pTitanGrid, GetPosicionToolbarRejilla(pRejilla));
    // From the footer, just its visibility is carried over.
    SetFooterSummaryVisibleTitanGrid(pTitanGrid, EsPieActivoRejilla(pRejilla));
    // Read once, as it serves both as the loop limit and as the result. Going by place keeps the
    // columns in their physical order.
    const int nColumnas = NumeroColumnasRejilla(pRejilla);
    for (int i = 0; i < nColumnas; i++)
        ConvertColumna(GetColumnaRejilla(pRejilla, i), pTitanGrid);
    // Marked as modified at the end, when the grid and its columns are complete.
    pTitanGrid->SetModified();
    return nColumnas;
}
