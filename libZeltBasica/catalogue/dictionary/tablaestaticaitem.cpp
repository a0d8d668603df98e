#include "tablaestaticaitem.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/graphics/dibujo.h"
#include "catalogue/reglas.h"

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
    .anPosiciones = anPosicionesTablaEstaticaItem.data(),
    .GetItemsPropiedad = GetItemsReferencia,
};

VCImagen const *GetImagenDibujoTablaEstaticaItem(VCMapObjeto const *pItem)
{
    return GetImagenDibujo(GetEstibador()->GetObjeto(EMITipoMapObjeto::Dibujo, GetIDDibujoTablaEstaticaItem(pItem)));
}
