/*
 * Describes the diagram type to the catalogue and finds out which diagrams show a given table. A
 * diagram has EsquemaItem children, and it shows a table if one of them has the type Tabla and
 * names that table. The searches all end in the GetNodoTablaEnEsquema that takes an identifier:
 * the overloads for objects pass on the full identifier, the Tiene functions test the result for
 * null, and GetAllEsquemasConNodoTabla asks for each diagram in each box.
 */
#include "esquema.h"
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/vcmapcajadatos.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/graphics/dibujo.h"
#include "catalogue/graphics/esquemaitem.h"
#include "catalogue/reglas.h"

static constexpr EMITipoMapObjeto aeHijosEsquema[] = {
    EMITipoMapObjeto::EsquemaItem
};

static void OnInitEsquema(VCMapObjeto *pEsquema)
{
    pEsquema->SetDataPropiedadOnly(FilaEsquema::ColorDeFondo, VCColor(Qt::white));
}

static bool IsVisiblePropiedadEsquema(int n, VCMapObjeto *)
{
    return n != FilaEsquema::Estilos;
}

const VCMapinfo _MapinfoEsquema = {
    .eTipo = EMITipoMapObjeto::Esquema,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Esquema"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Esquemas"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "ESQUEMA"),
    .szClave = "mo_esquema",
    .nMagic = 0xC3D8,
    .nVersion = 0,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::ParaCajaDeDatos | VCMapinfo::ParaCajaDeObjetos,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijosEsquema,
    .nHijos = int(std::size(aeHijosEsquema)),
    .aPropiedades = aFilasEsquema,
    .nPropiedades = int(std::size(aFilasEsquema)),
    .anPosiciones = anPosicionesEsquema.data(),
    .OnInit = OnInitEsquema,
    .IsVisiblePropiedad = IsVisiblePropiedadEsquema,
    .GetItemsPropiedad = GetItemsReferencia,
};

// The inner GetIconoEsquema, with one argument, is the accessor for the identifier of the picture.
// This overload resolves it.
void GetIconoEsquema(VCMapObjeto const *pEsquema, QIcon &icono) { GetIconoDibujo(GetIconoEsquema(pEsquema), icono); }
VCImagen const *GetImagenFondoEsquema(VCMapObjeto const *pEsquema) { return GetImagenDibujo(GetIDImagenFondoEsquema(pEsquema)); }
QSizeF GetSizeEsquema(VCMapObjeto const *pEsquema) { return {GetAnchoEsquema(pEsquema), GetAltoEsquema(pEsquema)}; }

void SetSizeEsquema(VCMapObjeto *pEsquema, QSizeF size)
{
    SetAnchoEsquema(pEsquema, size.width());
    SetAltoEsquema(pEsquema, size.height());
}

// --- Where a table is shown --------------------------------------------------------------------------------------------

VCMapObjeto *GetNodoTablaEnEsquema(VCMapObjeto const *pEsquema, VCIdentificadorRef const &tabla)
{
    VCContenedorMapObjetos::Sublista const *pItems = pEsquema ? pEsquema->GetSublista(EMITipoMapObjeto::EsquemaItem) : nullptr;
    // An empty identifier must be refused here, or it would match a Tabla item for which no table
    // has been chosen yet.
    if (!pItems || tabla.IsEmpty())
        return nullptr;
    for (VCMapObjeto *pItem : *pItems) {
        // Checking the type first means that a table identifier in an item of another type doesn't
        // count.
        if (GetTipoEsquemaItem(pItem) == EMITipoEsquemaItem::Tabla && GetTablaEsquemaItem(pItem) == tabla)
            return pItem;
    }
    return nullptr;
}

VCMapObjeto *GetNodoTablaEnEsquema(VCMapObjeto const *pEsquema, VCMapObjeto const *pTabla)
{
    return pTabla ? GetNodoTablaEnEsquema(pEsquema, pTabla->GetFullID()) : nullptr;
}

bool TieneNodoTablaEnEsquema(VCMapObjeto const *pEsquema, VCIdentificadorRef const &tabla)
{
    return GetNodoTablaEnEsquema(pEsquema, tabla);
}

bool TieneNodoTablaEnEsquema(VCMapObjeto const *pEsquema, VCMapObjeto const *pTabla)
{
    return GetNodoTablaEnEsquema(pEsquema, pTabla);
}

void GetAllEsquemasConNodoTabla(VCIdentificadorRef const &tabla, bool bSinPrivados, QList<VCMapObjeto const *> &esquemas)
{
    for (VCMapCaja const *pCaja : GetEstibador()->GetAllCajas()) {
        // A new list for each box keeps the diagrams of earlier boxes out of the inner loop.
        QList<VCMapObjeto const *> deLaCaja;
        pCaja->GetObjetos(EMITipoMapObjeto::Esquema, deLaCaja);
        for (VCMapObjeto const *pEsquema : qAsConst(deLaCaja)) {
            // A diagram that shows the table twice is still appended once, because the search
            // stops at the first item. If a private and a public diagram show it, bSinPrivados
            // leaves just the public one. Entries already in esquemas are kept.
            if (TieneNodoTablaEnEsquema(pEsquema, tabla) && !(bSinPrivados && pEsquema->TieneEstilo(VCMapObjeto::Privado)))
                esquemas.append(pEsquema);
        }
    }
}

void GetAllEsquemasConNodoTabla(VCMapObjeto const *pTabla, bool bSinPrivados, QList<VCMapObjeto const *> &esquemas)
{
    if (pTabla)
        GetAllEsquemasConNodoTabla(pTabla->GetFullID(), bSinPrivados, esquemas);
}
