/*
 * Registers the kind of object for an item of a static table. A new item gets a free one-character
 * code, searched among its siblings through the parent, and the picture of an item is found by the
 * identifier that the item stores.
 */
#include "tablaestaticaitem.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/graphics/dibujo.h"
#include "catalogue/reglas.h"

// Codes for new items. They have one character, because fields that contain a code are only as long as the longest one.
static constexpr char szCodigos[] = "123456789ABCDEFGHIJKLMNOPQRSTUVWXYZ";

static void OnInitTablaEstaticaItem(VCMapObjeto *pItem)
{
    VCMapObjeto const *pEstatica = pItem->GetObjetoPadre();
    // Takes the first code that no sibling has: with siblings 1, 2 and 4, the new item gets 3. An
    // item that already has the code being tried keeps it.
    for (char const *pCodigo = szCodigos; pEstatica && *pCodigo; pCodigo++) {
        const VCIdentificadorPrimario id(pCodigo, 1);
        VCMapObjeto const *pOtro = pEstatica->GetObjeto(EMITipoMapObjeto::TablaEstaticaItem, id);
        if (pOtro == pItem || (!pOtro && pItem->SetIdentificadorOnly(id, false)))
            return;
    }
}

// nMaximo is 35, the number of codes: the array has 36 characters with its final zero.
const VCMapinfo _MapinfoTablaEstaticaItem = {
    .eTipo = EMITipoMapObjeto::TablaEstaticaItem,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Ítem tabla estática"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Ítems tabla estática"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "1"),
    .szClave = "mo_tablaestaticaitem",
    .nMagic = 0x13D3,
    .nVersion = 0,
    .nEstilo = VCMapinfo::SubObjeto | VCMapinfo::ParaCajaDeDatos | VCMapinfo::OrdenFisico | VCMapinfo::OcultarEnPropertyTree,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasTablaEstaticaItem,
    .nPropiedades = int(std::size(aFilasTablaEstaticaItem)),
    .nMaximo = int(std::size(szCodigos)) - 1,
    .anPosiciones = anPosicionesTablaEstaticaItem.data(),
    .OnInit = OnInitTablaEstaticaItem,
    .GetItemsPropiedad = GetItemsReferencia,
};

VCImagen const *GetImagenDibujoTablaEstaticaItem(VCMapObjeto const *pItem)
{
    return GetImagenDibujo(GetEstibador()->GetObjeto(EMITipoMapObjeto::Dibujo, GetIDDibujoTablaEstaticaItem(pItem)));
}
