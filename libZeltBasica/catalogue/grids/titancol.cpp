/*
 * Defines the column of the advanced grid: the texts for its choices, the rules for its property
 * rows, the conversion of old data and the access to its data view objects. The callbacks are
 * collected in _MapinfoTitanCol and often look at the parent grid, because bands, footer and data
 * origin belong to it and not to the column. A column may exist without a parent, so several of
 * them test for that. The chain of objects for a data view occupies consecutive rows and is
 * handled through one shared descriptor, objetos.
 */
#include "titancol.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/cadenaobjetos.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/graphics/dibujo.h"
#include "catalogue/grids/titangrid.h"
#include "catalogue/migracion.h"
#include "catalogue/reglas.h"
#include "model/values/vcenumlist.h"

// Indexed by EMIEditorTitalCol, from Ninguno at 0 to VistaDeDatos at 18; Manometro, for instance,
// is 14. Keep both lists in the same order.
static constexpr char const *aszEditores[] = {
    QT_TRANSLATE_NOOP("MapTitanColEditores", "Ninguno"), QT_TRANSLATE_NOOP("MapTitanColEditores", "Auto"),
    QT_TRANSLATE_NOOP("MapTitanColEditores", "String"), QT_TRANSLATE_NOOP("MapTitanColEditores", "Memo"),
    QT_TRANSLATE_NOOP("MapTitanColEditores", "ComboBoxBlob"), QT_TRANSLATE_NOOP("MapTitanColEditores", "Numeric"),
    QT_TRANSLATE_NOOP("MapTitanColEditores", "CheckBox"), QT_TRANSLATE_NOOP("MapTitanColEditores", "ComboBox"),
    QT_TRANSLATE_NOOP("MapTitanColEditores", "Tabla"), QT_TRANSLATE_NOOP("MapTitanColEditores", "DateTime"),
    QT_TRANSLATE_NOOP("MapTitanColEditores", "Time"), QT_TRANSLATE_NOOP("MapTitanColEditores", "Date"),
    QT_TRANSLATE_NOOP("MapTitanColEditores", "Picture"), QT_TRANSLATE_NOOP("MapTitanColEditores", "ComboBoxPicture"),
    QT_TRANSLATE_NOOP("MapTitanColEditores", "Manómetro"), QT_TRANSLATE_NOOP("MapTitanColEditores", "Reloj"),
    QT_TRANSLATE_NOOP("MapTitanColEditores", "Barra de progreso"), QT_TRANSLATE_NOOP("MapTitanColEditores", "Slider"),
    QT_TRANSLATE_NOOP("MapTitanColEditores", "Vista de datos")
};
const VCTextosEnum _apszMOTitanColEditores("MapTitanColEditores", aszEditores);

// These texts go by position, not by flag value: text 9, KeyPress_F2, belongs to flag 512 in
// _anTitanGridEditorFocusPolicy. The two arrays must grow together.
static constexpr char const *aszEditorFocusPolicy[] = {
    QT_TRANSLATE_NOOP("MapTitanColEditorFocusPolicy", "ClickNoFocused"),
    QT_TRANSLATE_NOOP("MapTitanColEditorFocusPolicy", "ClickFocused"),
    QT_TRANSLATE_NOOP("MapTitanColEditorFocusPolicy", "MousePressNoFocused"),
    QT_TRANSLATE_NOOP("MapTitanColEditorFocusPolicy", "MousePressFocused"),
    QT_TRANSLATE_NOOP("MapTitanColEditorFocusPolicy", "DblClickNoFocused"),
    QT_TRANSLATE_NOOP("MapTitanColEditorFocusPolicy", "DblClickFocused"),
    QT_TRANSLATE_NOOP("MapTitanColEditorFocusPolicy", "KeyboardFocus"),
    QT_TRANSLATE_NOOP("MapTitanColEditorFocusPolicy", "KeyPress"),
    QT_TRANSLATE_NOOP("MapTitanColEditorFocusPolicy", "Enter"),
    QT_TRANSLATE_NOOP("MapTitanColEditorFocusPolicy", "KeyPress_F2"),
    QT_TRANSLATE_NOOP("MapTitanColEditorFocusPolicy", "EatingKeyEvents"),
    QT_TRANSLATE_NOOP("MapTitanColEditorFocusPolicy", "EatingMouseEvents")
};
const VCTextosEnum _apszMOTitanColEditorFocusPolicy("MapTitanColEditorFocusPolicy", aszEditorFocusPolicy);

static constexpr char const *aszSummaryTypes[] = {
    QT_TRANSLATE_NOOP("MapTitanColSummaryTypes", "Ninguno"), QT_TRANSLATE_NOOP("MapTitanColSummaryTypes", "Suma"),
    QT_TRANSLATE_NOOP("MapTitanColSummaryTypes", "Menor"), QT_TRANSLATE_NOOP("MapTitanColSummaryTypes", "Mayor"),
    QT_TRANSLATE_NOOP("MapTitanColSummaryTypes", "Nº fichas"),
    QT_TRANSLATE_NOOP("MapTitanColSummaryTypes", "Porcentaje")
};
const VCTextosEnum _apszMOTitanColSummaryTypes("MapTitanColSummaryTypes", aszSummaryTypes);

static constexpr char const *aszFixedKinds[] = {
    QT_TRANSLATE_NOOP("MapTitanColFixedKinds", "No"), QT_TRANSLATE_NOOP("MapTitanColFixedKinds", "Izquierda"),
    QT_TRANSLATE_NOOP("MapTitanColFixedKinds", "Derecha")
};
const VCTextosEnum _apszMOTitanColFixedKinds("MapTitanColFixedKinds", aszFixedKinds);

// No enumeration stands behind these texts; callers pass the bare index, from 0 to 3.
static constexpr char const *aszIconApperance[] = {
    QT_TRANSLATE_NOOP("MapTitanColIconApperance", "Invisible"), QT_TRANSLATE_NOOP("MapTitanColIconApperance", "Solo"),
    QT_TRANSLATE_NOOP("MapTitanColIconApperance", "Izquierda"),
    QT_TRANSLATE_NOOP("MapTitanColIconApperance", "Derecha")
};
const VCTextosEnum _apszMOTitanColIconApperance("MapTitanColIconApperance", aszIconApperance);

static constexpr EMITipoMapObjeto aeHijosTitanCol[] = {
    EMITipoMapObjeto::CondicionEstilo, EMITipoMapObjeto::Subindexador
};

// Entry n is 2 to the power n, so that several events can be combined in one number: 1 + 512 = 513
// means ClickNoFocused and KeyPress_F2.
const int _anTitanGridEditorFocusPolicy[12] = {1, 2, 4, 8, 16, 32, 64, 128, 256, 512, 1024, 2048};

// Slot n of the chain lives in row Objeto1 + n. The ten rows must therefore stay together and in
// order in the row definitions.
static constexpr VCCadenaObjetos objetos {FilaTitanCol::Objeto1, NumeroObjetosTitanCol};

static bool IsVisiblePropiedadTitanCol(int n, VCMapObjeto *pTitanCol)
{
    using F = FilaTitanCol;
    VCMapObjeto const *pTitanGrid = pTitanCol->GetObjetoPadre();
    // Without a parent grid, or in a grid without bands, the rows about bands make no sense and
    // are hidden.
    const bool bBandas = pTitanGrid && pTitanGrid->HaySublista(EMITipoMapObjeto::TitanBand);
    switch (n) {
    // These rows are hidden whatever the state of the column.
    case F::Titulo: case F::EditorTipo: case F::EditorModoFoco: case F::EditorSiempreVisible: case F::EditorAutoSeleccion:
    case F::ValorMinimo: case F::ValorMaximo: case F::ValorIncremento: case F::Autocompletar:
        return false;
    case F::BandaMadre:
        return bBandas;
    case F::RowIndex: case F::RowSpan:
        // A position inside a band is only meaningful once the column has been assigned to one.
        return bBandas && !GetParentBandTitanCol(pTitanCol).IsEmpty();
    case F::ValorNominal: case F::ValorCritico:
        // The nominal and critical values apply to the gauge editor alone.
        return GetEditorTitanCol(pTitanCol) == EMIEditorTitalCol::Manometro;
    default:
        // Rows outside the chain that have no case above are visible.
        if (n < objetos.nPrimera || n >= objetos.nPrimera + objetos.nObjetos)
            return true;
        // The chain opens one slot at a time: the filled ones plus the next free one. With two ids
        // set, slots 0, 1 and 2 are shown and slot 3 is not; with none set, only slot 0 appears.
        return GetEditorTitanCol(pTitanCol) == EMIEditorTitalCol::VistaDeDatos
            && objetos.NumeroIds(pTitanCol) >= n - objetos.nPrimera;
    }
}

// If a column gets a footer calculation, the grid must show its footer: otherwise the result is invisible.
static void PostSetPropiedadTitanCol(int n, VCMapObjeto *pTitanCol)
{
    VCMapObjeto *pTitanGrid = pTitanCol->GetObjetoPadre();
    // This works in one direction. Going back to Ninguno leaves the footer as it is, as other
    // columns may still have a calculation in it.
    if (n == FilaTitanCol::PieTipoDeCalculo && pTitanGrid && GetFooterSummaryTitanCol(pTitanCol) != EMISummaryTypeTitalCol::Ninguno)
        SetFooterSummaryVisibleTitanGrid(pTitanGrid, true);
}

// The title and the cell content are the two rows tied to a table; for the others the output
// argument keeps its value.
static void GetTablaPropiedadTitanCol(int n, VCMapObjeto *pTitanCol, VCIdentificadorRef &tabla)
{
    if (n == FilaTitanCol::Titulo || n == FilaTitanCol::ContenidoCuerpo)
        tabla = GetIDTablaAsociada(pTitanCol);
}

static void GetItemsPropiedadTitanCol(int n, VCMapObjeto *pTitanCol, VCEnumList &lista)
{
    VCMapObjeto const *pTitanGrid = pTitanCol->GetObjetoPadre();
    VCMapCaja const *pCaja = pTitanCol->GetCaja();
    if (n == FilaTitanCol::Icono) {
        AddItemsObjetosCaja(pTitanCol, EMITipoMapObjeto::Dibujo, lista);
    } else if (n == FilaTitanCol::EditorModoFoco) {
        // The item carries the flag and not its index, so choosing KeyPress yields 128 and not 7.
        for (int i = 0; i < int(std::size(_anTitanGridEditorFocusPolicy)); i++)
            lista.addItem(_apszMOTitanColEditorFocusPolicy.Texto(i), _anTitanGridEditorFocusPolicy[i]);
    } else if (n == FilaTitanCol::BandaMadre) {
        // No filter is needed here, unlike in the band's own list, since a column can't be its own
        // parent band.
        AddItemsHijos(pTitanGrid, EMITipoMapObjeto::TitanBand, lista, true);
    } else if (n == objetos.nPrimera && pTitanGrid && pCaja) {
        // The first object starts from a record of the grid, so the candidates depend on the
        // grid's origin. Without a grid or a box the list stays empty.
        VCIdentificadorRef tabla;
        pTitanGrid->GetOrigen(tabla);
        pCaja->GetAllObjetosDisparablesSegunOrigen(EMIOrigenDeDatos::Ficha, tabla, lista, false);
    } else if (n > objetos.nPrimera && n < objetos.nPrimera + objetos.nObjetos) {
        // Slots 1 to 9 depend on what comes before them in the chain, so the choice is left to the
        // descriptor, which gets the slot number and not the row.
        objetos.GetItems(pTitanCol, n - objetos.nPrimera, lista);
    }
}

// Subindexador remains in aeHijosTitanCol as a valid child kind, but creating a new one is
// disabled.
static bool IsEnableAltaTipoSubObjetoTitanCol(VCMapObjeto const *, EMITipoMapObjeto eHijo)
{
    return eHijo != EMITipoMapObjeto::Subindexador;
}

// The parent band is identified within the grid, so it is resolved there; other rows take the
// general path.
static VCMapObjeto *GetObjetoPropiedadTitanCol(int n, VCMapObjeto const *pTitanCol)
{
    return n == FilaTitanCol::BandaMadre ? GetMapParentBandTitanCol(pTitanCol) : GetObjetoPropiedad(n, pTitanCol);
}

// Version 0 had 20 rows, equal to the current rows 0-19. Everything from row 20 on is new.
static constexpr VCLayoutAntiguo<20> layoutTitanCol0(aFilasTitanCol, {{0, 19}});
static constexpr VCLayout aLayoutsTitanCol[] = {layoutTitanCol0};

static bool Do_MigracionTitanCol(VCMapObjeto const *pTitanCol, unsigned short nVersion, QList<void *> &antiguos,
                                 QList<void *> &nuevos)
{
    // The defaults below are written into the new list, so the rows must have been migrated
    // before.
    if (!MigraFilas(aLayoutsTitanCol, pTitanCol, nVersion, antiguos, nuevos))
        return false;
    // Rows 20 and 36 lie beyond the old 20, so no stored value can be lost by setting them. There
    // is no test of the version because 0 is the only old one; if another layout is added, these
    // two lines need a condition, or they would overwrite values that version had saved.
    ValorMigracion<short>(nuevos, 20) = -1;                        // in no group
    ValorMigracion<bool>(nuevos, 36) = true;
    return true;
}

// nVersion must stay one above the last index of aLayoutsTitanCol. Order among siblings matters
// for columns, as the OrdenFisico style shows.
const VCMapinfo _MapinfoTitanCol = {
    .eTipo = EMITipoMapObjeto::TitanCol,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Columna"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Columnas"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "COLUMNA"),
    .szClave = "mo_columna",
    .nMagic = 0xAC01,
    .nVersion = 1,
    .nEstilo = VCMapinfo::SubObjeto | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::OrdenFisico,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijosTitanCol,
    .nHijos = int(std::size(aeHijosTitanCol)),
    .aPropiedades = aFilasTitanCol,
    .nPropiedades = int(std::size(aFilasTitanCol)),
    .anPosiciones = anPosicionesTitanCol.data(),
    .IsVisiblePropiedad = IsVisiblePropiedadTitanCol,
    .PostSetPropiedad = PostSetPropiedadTitanCol,
    .GetTablaPropiedad = GetTablaPropiedadTitanCol,
    .GetItemsPropiedad = GetItemsPropiedadTitanCol,
    .IsEnableAltaTipoSubObjeto = IsEnableAltaTipoSubObjetoTitanCol,
    .GetInfoVersion_Migracion = GetInfoVersion<aLayoutsTitanCol>,
    .Do_Migracion = Do_MigracionTitanCol,
    .GetObjetoPropiedad = GetObjetoPropiedadTitanCol,
};

QString GetDescripcionEditorTitanCol(EMIEditorTitalCol eEditor) { return _apszMOTitanColEditores.Texto(int(eEditor)); }

QString GetDescripcionSummaryTypeTitanCol(EMISummaryTypeTitalCol eTipo)
{
    return _apszMOTitanColSummaryTypes.Texto(int(eTipo));
}

QString GetDescripcionFixedKindTitanCol(EMIFixedKindTitalCol eTipo)
{
    return _apszMOTitanColFixedKinds.Texto(int(eTipo));
}

QString GetDescripcionIconApperance(int nAspecto) { return _apszMOTitanColIconApperance.Texto(nAspecto); }

Qt::Alignment GetAlineamientoTextoTitanCol(VCMapObjeto const *pTitanCol)
{
    return AlineacionGenericToQt(GetAlineamientoTextoHorizontalTitanCol(pTitanCol),
                                 GetAlineamientoTextoVerticalTitanCol(pTitanCol));
}

void GetIconoHeaderTitanCol(VCMapObjeto const *pTitanCol, QIcon &icono)
{
    // The inner call has one argument and so picks the other overload, which gives the picture
    // object; it isn't a recursion.
    GetIconoDibujo(GetIconoHeaderTitanCol(pTitanCol), icono);
}

VCImagen const *GetImagenHeaderTitanCol(VCMapObjeto const *pTitanCol)
{
    return GetImagenDibujo(GetIconoHeaderTitanCol(pTitanCol));
}

// The content is a formula, and it can be resolved to a field only against the table associated
// with the column. Without a table the result is null and pCampoEnlazado isn't written.
VCMapObjeto *GetCampoPunteroContenidoTitanCol(VCMapObjeto const *pTitanCol, VCIdentificadorPrimario *pCampoEnlazado)
{
    VCMapObjeto const *pTabla = GetTablaAsociada(pTitanCol);
    return pTabla ? GetCampoPunteroFormula(GetContenidoCuerpoTitanCol(pTitanCol), pTabla, pCampoEnlazado) : nullptr;
}

// Null when the column has no parent grid.
VCMapObjeto *GetMapParentBandTitanCol(VCMapObjeto const *pTitanCol)
{
    VCMapObjeto const *pTitanGrid = pTitanCol->GetObjetoPadre();
    return pTitanGrid ? pTitanGrid->GetObjeto(EMITipoMapObjeto::TitanBand, GetParentBandTitanCol(pTitanCol)) : nullptr;
}

// In this group of functions n is the slot, from 0 to NumeroObjetosTitanCol - 1, not the property
// row.
VCIdentificadorTotal const &GetIdObjetoTitanCol(VCMapObjeto const *pTitanCol, int n)
{
    return objetos.GetId(pTitanCol, n);
}

bool SetIdObjetoTitanCol(VCMapObjeto *pTitanCol, int n, VCIdentificadorTotal const &id)
{
    return objetos.SetId(pTitanCol, n, id);
}

void GetIdObjetosTitanCol(VCMapObjeto const *pTitanCol, QList<VCIdentificadorTotal> &ids)
{
    objetos.GetIds(pTitanCol, ids);
}

void SetIdObjetosTitanCol(VCMapObjeto *pTitanCol, QList<VCIdentificadorTotal> const &ids)
{
    objetos.SetIds(pTitanCol, ids);
}

VCMapObjeto *GetMapObjetoPVCFinalTitanCol(VCMapObjeto const *pTitanCol) { return objetos.GetMapObjetoFinal(pTitanCol); }
