/*
 * Describes a search to the catalogue: the kinds of child it holds, its property rows and the
 * callbacks that resolve them. The filter formula is resolved in the table associated with the
 * search. The items of its properties and its destination come from shared callbacks, so a change
 * to those reaches other kinds of object too.
 */
#include "busqueda.h"
#include "catalogue/reglas.h"

static constexpr EMITipoMapObjeto aeHijosBusqueda[] = {
    EMITipoMapObjeto::ComponenteBusqueda, EMITipoMapObjeto::Variable
};

static void GetTablaPropiedadBusqueda(int nPropiedad, VCMapObjeto *pObjeto, VCIdentificadorRef &tabla)
{
    // For other rows tabla keeps whatever the caller put in it.
    if (nPropiedad == FilaBusqueda::FormulaFiltro)
        tabla = GetIDTablaAsociada(pObjeto);
}

const VCMapinfo _MapinfoBusqueda = {
    .eTipo = EMITipoMapObjeto::Busqueda,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Búsqueda"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Busquedas"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "BUSQUEDA"),
    .szClave = "mo_busqueda",
    .nMagic = 0x13D8,
    .nVersion = 0,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::AsociadoTabla | VCMapinfo::ParaCajaDeDatos | VCMapinfo::ParaCajaDeObjetos
        | VCMapinfo::Disparable,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijosBusqueda,
    .nHijos = int(std::size(aeHijosBusqueda)),
    .aPropiedades = aFilasBusqueda,
    .nPropiedades = int(std::size(aFilasBusqueda)),
    .anPosiciones = anPosicionesBusqueda.data(),
    .GetTablaPropiedad = GetTablaPropiedadBusqueda,
    .GetItemsPropiedad = GetItemsReferencia,
    .GetDestino = GetDestinoLista,
};
