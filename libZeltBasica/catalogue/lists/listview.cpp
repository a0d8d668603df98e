/*
 * Describes the ListView kind, which shows records as a list or as icons, and gives other code a
 * few derived values such as the icon size. The catalogue calls its handlers through
 * _MapinfoListView; they treat the icon and content rows themselves and leave forms, menu and
 * toolbar to filasListView. Objects with version 0 rows are converted by Do_MigracionListView()
 * before their values fit the current rows.
 */
#include "listview.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/graphics/dibujo.h"
#include "catalogue/lists/lista.h"
#include "catalogue/migracion.h"
#include "catalogue/reglas.h"

// Indexed by EMIViewModeListView: 0 is "Lista", 1 is "Iconos". A new mode needs its text at the
// matching place.
static constexpr char const *aszModes[] = {
    QT_TRANSLATE_NOOP("MapListViewModes", "Lista"), QT_TRANSLATE_NOOP("MapListViewModes", "Iconos")
};
// A const object at namespace scope is normally private to its source file; the extern declaration
// in listview.h makes this one visible elsewhere, so the include is needed.
const VCTextosEnum _apszMOListViewModes("MapListViewModes", aszModes);

static constexpr EMITipoMapObjeto aeHijosListView[] = {
    EMITipoMapObjeto::EventoConnect, EMITipoMapObjeto::EventoSlot, EMITipoMapObjeto::Variable,
    EMITipoMapObjeto::Drop
};

static constexpr VCFilasLista filasListView {
    .nFormularios = FilaListView::FormularioAlta,
    .nTipoMenu = FilaListView::TipoDeMenuDeContexto, .nToolbar = FilaListView::Toolbar
};

static bool IsVisiblePropiedadListView(int n, VCMapObjeto *pListView)
{
    return filasListView.IsVisible(n, pListView);
}

// When the type is no longer Personalizado, the chosen menu is cleared, so that no reference to it
// remains behind a hidden row.
static void PostSetPropiedadListView(int n, VCMapObjeto *pListView)
{
    if (n == filasListView.nTipoMenu)
        CheckMenupopupListView(pListView);
}

static void GetTablaPropiedadListView(int n, VCMapObjeto *pListView, VCIdentificadorRef &tabla)
{
    if (n == FilaListView::Icono || n == FilaListView::Contenido)
        tabla = GetIDTablaAsociada(pListView);
}

// IconoNulo is particular to this kind and is answered here. The common rules add nothing for a
// row that they don't know.
static void GetItemsPropiedadListView(int n, VCMapObjeto *pListView, VCEnumList &lista)
{
    if (n == FilaListView::IconoNulo)
        AddItemsObjetosCaja(pListView, EMITipoMapObjeto::Dibujo, lista);
    else
        filasListView.GetItems(n, pListView, lista);
}

static constexpr VCLayoutAntiguo<16> layoutListView0(aFilasListView, {{0, 7}, {8, 10, EMITipoDeDato::Referencia}, {11, 15}});
// The index is the old version, so the layout for version 0 comes first.
static constexpr VCLayout aLayoutsListView[] = {layoutListView0};

static bool Do_MigracionListView(VCMapObjeto const *pListView, unsigned short nVersion, QList<void *> &antiguos,
                                 QList<void *> &nuevos)
{
    if (!MigraFilas(aLayoutsListView, pListView, nVersion, antiguos, nuevos))
        return false;
    // Converts rows 8 to 10, whose stored type differs between the versions; the layout has
    // already placed the other values.
    MigraFormulariosLista(antiguos, 8, nuevos, 8);
    return true;
}

const VCMapinfo _MapinfoListView = {
    .eTipo = EMITipoMapObjeto::ListView,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "ListView"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "ListViews"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "LISTVIEW"),
    .szClave = "mo_listview",
    .nMagic = 0x0FE6,
    .nVersion = 1,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::AsociadoTabla | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::Disparable
        | VCMapinfo::Aparcable,
    .nEstiloMask = 0x1F20D,
    .aeHijos = aeHijosListView,
    .nHijos = int(std::size(aeHijosListView)),
    .aPropiedades = aFilasListView,
    .nPropiedades = int(std::size(aFilasListView)),
    .anPosiciones = anPosicionesListView.data(),
    .IsVisiblePropiedad = IsVisiblePropiedadListView,
    .PostSetPropiedad = PostSetPropiedadListView,
    .GetTablaPropiedad = GetTablaPropiedadListView,
    .GetItemsPropiedad = GetItemsPropiedadListView,
    .GetOrigen = GetOrigenLista,
    .GetDestino = GetDestinoLista,
    .GetInfoVersion_Migracion = GetInfoVersion<aLayoutsListView>,
    .Do_Migracion = Do_MigracionListView,
};

QString GetDescripcionViewModeListView(VCMapObjeto const *pListView)
{
    return _apszMOListViewModes.Texto(int(GetViewModeListView(pListView)));
}

bool TieneFormulaContenidoListView(VCMapObjeto const *pListView)
{
    return !GetFormulaContenidoListView(pListView).IsEmpty();
}

// Looks the picture up by identifier at each call, so a change of the property is seen at once.
VCMapObjeto *GetMapDibujoIconoVacioListView(VCMapObjeto const *pListView)
{
    return GetEstibador()->GetObjeto(EMITipoMapObjeto::Dibujo, GetIconoVacioListView(pListView));
}

QSize GetQtSizeIconoListView(VCMapObjeto const *pListView)
{
    VCImagen const *pImagen = GetImagenDibujo(GetMapDibujoIconoVacioListView(pListView));
    // Both tests are needed: there may be no image object at all, or one whose image is null.
    return pImagen && !pImagen->GetImage().isNull() ? pImagen->GetImage().size() : QSize(32, 32);
}

void CheckMenupopupListView(VCMapObjeto *pListView)
{
    filasListView.CheckMenupopup(pListView);
}
