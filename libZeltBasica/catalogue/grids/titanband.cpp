/*
 * Defines the band, a child object of the advanced grid that can itself hang from another band of
 * the same grid. The parent is stored as an identifier, so it is resolved through the owning grid,
 * both for the property callbacks and for outside callers. The remaining rows use the general
 * rules.
 */
#include "titanband.h"
#include "catalogue/reglas.h"

// The width row is the single one kept out of view.
static bool IsVisiblePropiedadTitanBand(int n, VCMapObjeto *)
{
    return n != FilaTitanBand::Ancho;
}

static void GetTablaPropiedadTitanBand(int n, VCMapObjeto *pTitanBand, VCIdentificadorRef &tabla)
{
    if (n == FilaTitanBand::Titulo)
        tabla = GetIDTablaAsociada(pTitanBand);
}

static void GetItemsPropiedadTitanBand(int n, VCMapObjeto *pTitanBand, VCEnumList &lista)
{
    // Offers the sibling bands but filters out the band itself, so that it can't be picked as its
    // own parent.
    if (n == FilaTitanBand::BandaMadre)
        AddItemsHijos(pTitanBand->GetObjetoPadre(), EMITipoMapObjeto::TitanBand, lista, true,
                      [=](VCMapObjeto const *pOtra) { return pOtra != pTitanBand; });
}

// The parent band is known only inside its grid, so this row needs its own lookup.
static VCMapObjeto *GetObjetoPropiedadTitanBand(int n, VCMapObjeto const *pTitanBand)
{
    return n == FilaTitanBand::BandaMadre ? GetMapParentBandTitanBand(pTitanBand) : GetObjetoPropiedad(n, pTitanBand);
}

// Version 0 has no predecessor, hence no migration callbacks.
const VCMapinfo _MapinfoTitanBand = {
    .eTipo = EMITipoMapObjeto::TitanBand,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Banda"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Bandas"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "BANDA"),
    .szClave = "mo_banda",
    .nMagic = 0x31BA,
    .nVersion = 0,
    .nEstilo = VCMapinfo::SubObjeto | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::OrdenFisico,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasTitanBand,
    .nPropiedades = int(std::size(aFilasTitanBand)),
    .anPosiciones = anPosicionesTitanBand.data(),
    .IsVisiblePropiedad = IsVisiblePropiedadTitanBand,
    .GetTablaPropiedad = GetTablaPropiedadTitanBand,
    .GetItemsPropiedad = GetItemsPropiedadTitanBand,
    .GetObjetoPropiedad = GetObjetoPropiedadTitanBand,
};

Qt::Alignment GetAlineamientoTextoTitanBand(VCMapObjeto const *pTitanBand)
{
    return AlineacionGenericToQt(GetAlineamientoTextoHorizontalTitanBand(pTitanBand),
                                 GetAlineamientoTextoVerticalTitanBand(pTitanBand));
}

VCMapObjeto *GetMapParentBandTitanBand(VCMapObjeto const *pTitanBand)
{
    VCMapObjeto const *pTitanGrid = pTitanBand->GetObjetoPadre();
    // A band that isn't in a grid has nowhere to search, so the result is null.
    return pTitanGrid ? pTitanGrid->GetObjeto(EMITipoMapObjeto::TitanBand, GetParentBandTitanBand(pTitanBand))
        : nullptr;
}
