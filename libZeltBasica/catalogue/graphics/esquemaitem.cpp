/*
 * Describes an item of a diagram to the catalogue and gives access to its geometry and to the
 * objects it names. The type of the item decides which properties are visible and which objects
 * are offered for Objeto, and both callbacks read it again at each call. The geometry functions
 * combine separately stored coordinates into Qt points and rectangles. The picture and the SVG
 * image are kept as identifiers and looked up when they are asked for.
 */
#include "esquemaitem.h"
#include "boxes/vcmapcaja.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/graphics/dibujo.h"
#include "catalogue/reglas.h"
#include "catalogue/graphics/svg.h"

static constexpr char const *aszTiposEsquemaItem[] = {
    QT_TRANSLATE_NOOP("MapEsquemaItemTipos", "Texto"), QT_TRANSLATE_NOOP("MapEsquemaItemTipos", "Dibujo"),
    QT_TRANSLATE_NOOP("MapEsquemaItemTipos", "Tabla"), QT_TRANSLATE_NOOP("MapEsquemaItemTipos", "Proceso"),
    QT_TRANSLATE_NOOP("MapEsquemaItemTipos", "Imagen Svg")
};
// The texts must keep the order of EMITipoEsquemaItem, whose value is passed to Texto as a number.
const VCTextosEnum _apszMOEsquemaItemTipos("MapEsquemaItemTipos", aszTiposEsquemaItem);

static void OnInitEsquemaItem(VCMapObjeto *pItem)
{
    pItem->SetDataPropiedadOnly(FilaEsquemaItem::ColorDeFuente, VCColor(Qt::black));
    pItem->SetDataPropiedadOnly(FilaEsquemaItem::ColorDeFondo, VCColor(QColor(255, 255, 232)));
    pItem->SetDataPropiedadOnly(FilaEsquemaItem::ColorDeLinea, VCColor(Qt::black));
}

static bool IsVisiblePropiedadEsquemaItem(int n, VCMapObjeto *pItem)
{
    using F = FilaEsquemaItem;
    using T = EMITipoEsquemaItem;
    // Kept as a number for EnMascara, which tests it against the set of types built by Mascara.
    // The property Dibujo, for example, is visible for the types Tabla and Dibujo but not for
    // Texto.
    const int nTipo = int(GetTipoEsquemaItem(pItem));
    switch (n) {
    case F::PosicionX:
    case F::PosicionY: return nTipo != int(T::Proceso);
    case F::PosicionZ:
    case F::Estilos: return false;
    // The size depends on whether an object has been chosen, not on the type: a table item without
    // one shows neither Ancho nor Alto.
    case F::Ancho:
    case F::Alto: return !GetIDObjetoPVCEsquemaItem(pItem).IsEmpty();
    case F::Tabla:
    case F::ColorDeFondo: return nTipo == int(T::Tabla);
    case F::Dibujo: return EnMascara(nTipo, Mascara(T::Tabla, T::Dibujo));
    case F::Proceso: return nTipo == int(T::Proceso);
    case F::Objeto: return EnMascara(nTipo, Mascara(T::Tabla, T::ImagenSvg));
    case F::Fuente:
    case F::ColorDeFuente: return EnMascara(nTipo, Mascara(T::Tabla, T::Texto));
    case F::ColorDeLinea:
    case F::GrosorDeLinea: return EnMascara(nTipo, Mascara(T::Tabla, T::Proceso));
    default: return true;
    }
}

static void GetItemsPropiedadEsquemaItem(int n, VCMapObjeto *pItem, VCEnumList &lista)
{
    VCMapCaja const *pCaja = pItem->GetCaja();
    // Objeto serves two types of item, so the shared list isn't enough for it. An ImagenSvg is
    // offered SVG objects, a Tabla those that fit a list of its table. Without a box, or before
    // the table is chosen, this function adds nothing to lista.
    if (n != FilaEsquemaItem::Objeto)
        GetItemsReferencia(n, pItem, lista);
    else if (pCaja && GetTipoEsquemaItem(pItem) == EMITipoEsquemaItem::ImagenSvg)
        pCaja->GetAllObjetosIdTotal(EMITipoMapObjeto::Svg, lista, false);
    else if (pCaja && GetTipoEsquemaItem(pItem) == EMITipoEsquemaItem::Tabla && !GetTablaEsquemaItem(pItem).IsEmpty())
        pCaja->GetAllObjetosAparcablesSegunOrigen(EMIOrigenDeDatos::Lista, GetTablaEsquemaItem(pItem), lista, true);
}

const VCMapinfo _MapinfoEsquemaItem = {
    .eTipo = EMITipoMapObjeto::EsquemaItem,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Ítem esquema"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Ítems esquema"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "ITEMESQUEMA"),
    .szClave = "mo_generico",
    .nMagic = 0x23AD,
    .nVersion = 0,
    .nEstilo = VCMapinfo::SubObjeto | VCMapinfo::ParaCajaDeDatos | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::OrdenFisico,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasEsquemaItem,
    .nPropiedades = int(std::size(aFilasEsquemaItem)),
    .anPosiciones = anPosicionesEsquemaItem.data(),
    .OnInit = OnInitEsquemaItem,
    .IsVisiblePropiedad = IsVisiblePropiedadEsquemaItem,
    .GetItemsPropiedad = GetItemsPropiedadEsquemaItem,
};

QString GetDescripcionTipoEsquemaItem(EMITipoEsquemaItem eTipo) { return _apszMOEsquemaItemTipos.Texto(int(eTipo)); }
QPointF GetPointEsquemaItem(VCMapObjeto const *pItem) { return {GetXEsquemaItem(pItem), GetYEsquemaItem(pItem)}; }

void SetPointEsquemaItem(VCMapObjeto *pItem, QPointF punto)
{
    SetXEsquemaItem(pItem, punto.x());
    SetYEsquemaItem(pItem, punto.y());
}

QRectF GetRectEsquemaItem(VCMapObjeto const *pItem)
{
    return {GetXEsquemaItem(pItem), GetYEsquemaItem(pItem), GetAnchoEsquemaItem(pItem), GetAltoEsquemaItem(pItem)};
}

void SetRectEsquemaItem(VCMapObjeto *pItem, QRectF rect)
{
    // Stores the corner and the size, not the opposite corner: a rectangle from (10, 20) to (110,
    // 70) becomes X 10, Y 20, Ancho 100 and Alto 50.
    SetPointEsquemaItem(pItem, rect.topLeft());
    SetAnchoEsquemaItem(pItem, rect.width());
    SetAltoEsquemaItem(pItem, rect.height());
}

void GetIconoEsquemaItem(VCMapObjeto const *pItem, QIcon &icono) { GetIconoDibujo(GetDibujoEsquemaItem(pItem), icono); }
// The type isn't checked. In a Tabla item the same property names the object chosen for the table,
// so callers must know that they have an ImagenSvg.
VCIdentificadorRef const &GetSvgEsquemaItem(VCMapObjeto const *pItem) { return GetIDObjetoPVCEsquemaItem(pItem); }

bool SetSvgEsquemaItem(VCMapObjeto *pItem, VCIdentificadorRef const &svg)
{
    // The property can name objects of different types, so the type Svg has to be stored along
    // with the identifier.
    return SetIDObjetoPVCEsquemaItem(pItem, VCIdentificadorTotal(EMITipoMapObjeto::Svg, svg));
}

QByteArray GetImagenSvgEsquemaItem(VCMapObjeto const *pItem)
{
    VCMapObjeto const *pSvg = GetEstibador()->GetObjeto(EMITipoMapObjeto::Svg, GetSvgEsquemaItem(pItem));
    // An SVG object that can't be found gives an empty array, so callers needn't test for null.
    return pSvg ? GetImagenSvg(pSvg) : QByteArray();
}
