/*
 * Describes the ComboBox kind to the catalogue: _MapinfoComboBox joins its names, property rows,
 * child kinds and handlers, which callers reach through function pointers. The rows that it shares
 * with other lists (forms, menu, toolbar) are left to filasComboBox, and the handlers add what is
 * special here, such as the pictures for the empty icon. Objects with version 0 rows pass through
 * Do_MigracionComboBox(), guided by layoutComboBox0.
 */
#include "combobox.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/graphics/dibujo.h"
#include "catalogue/lists/lista.h"
#include "catalogue/migracion.h"
#include "catalogue/reglas.h"

static constexpr EMITipoMapObjeto aeHijosComboBox[] = {
    EMITipoMapObjeto::EventoConnect, EMITipoMapObjeto::EventoSlot, EMITipoMapObjeto::Variable,
    EMITipoMapObjeto::Drop
};

static constexpr VCFilasLista filasComboBox {
    .nFormularios = FilaComboBox::FormularioAlta,
    .nTipoMenu = FilaComboBox::TipoDeMenuDeContexto, .nToolbar = FilaComboBox::Toolbar
};

static bool IsVisiblePropiedadComboBox(int n, VCMapObjeto *pComboBox)
{
    return filasComboBox.IsVisible(n, pComboBox);
}

// Must run once the new type is stored, because CheckMenupopup() reads it back from the object.
// The menu that it may clear is row nTipoMenu + 1, which doesn't match the test here, so clearing
// can't start another round.
static void PostSetPropiedadComboBox(int n, VCMapObjeto *pComboBox)
{
    if (n == filasComboBox.nTipoMenu)
        CheckMenupopupComboBox(pComboBox);
}

static void GetTablaPropiedadComboBox(int n, VCMapObjeto *pComboBox, VCIdentificadorRef &tabla)
{
    if (n == FilaComboBox::Icono || n == FilaComboBox::Contenido)
        tabla = GetIDTablaAsociada(pComboBox);
}

static void GetItemsPropiedadComboBox(int n, VCMapObjeto *pComboBox, VCEnumList &lista)
{
    if (n == FilaComboBox::IconoNulo)
        AddItemsObjetosCaja(pComboBox, EMITipoMapObjeto::Dibujo, lista);
    else
        filasComboBox.GetItems(n, pComboBox, lista);
}

// Each range names current rows, both ends included: 5 + 3 + 5 rows make the 13 old values. Rows 5
// to 7 were stored as Referencia, so that type replaces the one in aFilasComboBox.
static constexpr VCLayoutAntiguo<13> layoutComboBox0(aFilasComboBox, {{0, 4}, {5, 7, EMITipoDeDato::Referencia}, {8, 12}});
static constexpr VCLayout aLayoutsComboBox[] = {layoutComboBox0};

static bool Do_MigracionComboBox(VCMapObjeto const *pComboBox, unsigned short nVersion, QList<void *> &antiguos,
                                 QList<void *> &nuevos)
{
    if (!MigraFilas(aLayoutsComboBox, pComboBox, nVersion, antiguos, nuevos))
        return false;
    // The form rows need their own step because their stored type changed. They start at 5 in both
    // lists, as version 0 has the same rows before them.
    MigraFormulariosLista(antiguos, 5, nuevos, 5);
    return true;
}

const VCMapinfo _MapinfoComboBox = {
    .eTipo = EMITipoMapObjeto::ComboBox,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "ComboView"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "ComboViews"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "COMBOVIEW"),
    .szClave = "mo_comboview",
    .nMagic = 0x0FE6,
    .nVersion = 1,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::AsociadoTabla | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::Disparable
        | VCMapinfo::Aparcable,
    .nEstiloMask = 0x1F00D,
    .aeHijos = aeHijosComboBox,
    .nHijos = int(std::size(aeHijosComboBox)),
    .aPropiedades = aFilasComboBox,
    .nPropiedades = int(std::size(aFilasComboBox)),
    .anPosiciones = anPosicionesComboBox.data(),
    .IsVisiblePropiedad = IsVisiblePropiedadComboBox,
    .PostSetPropiedad = PostSetPropiedadComboBox,
    .GetTablaPropiedad = GetTablaPropiedadComboBox,
    .GetItemsPropiedad = GetItemsPropiedadComboBox,
    .GetOrigen = GetOrigenLista,
    .GetDestino = GetDestinoLista,
    .GetInfoVersion_Migracion = GetInfoVersion<aLayoutsComboBox>,
    .Do_Migracion = Do_MigracionComboBox,
};

bool TieneFormulaContenidoComboBox(VCMapObjeto const *pComboBox)
{
    return !GetFormulaContenidoComboBox(pComboBox).IsEmpty();
}

VCMapObjeto *GetMapDibujoIconoVacioComboBox(VCMapObjeto const *pComboBox)
{
    return GetEstibador()->GetObjeto(EMITipoMapObjeto::Dibujo, GetIconoVacioComboBox(pComboBox));
}

QSize GetQtSizeIconoComboBox(VCMapObjeto const *pComboBox)
{
    // The picture for empty icons sets the size for the whole list: one of 48 x 48 gives 48 x 48.
    // Without a picture, or with a null image, it is 32 x 32.
    VCImagen const *pImagen = GetImagenDibujo(GetMapDibujoIconoVacioComboBox(pComboBox));
    return pImagen && !pImagen->GetImage().isNull() ? pImagen->GetImage().size() : QSize(32, 32);
}

void CheckMenupopupComboBox(VCMapObjeto *pComboBox)
{
    filasComboBox.CheckMenupopup(pComboBox);
}
