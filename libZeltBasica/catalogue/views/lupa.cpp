/*
 * Describes the Lupa kind, with list handlers for origin and destination and one handler of its
 * own that names the table of the filter formula.
 */
#include "lupa.h"
#include "catalogue/reglas.h"

// The filter formula works on the fields of the associated table. For the other rows, tabla is
// left as it came in.
static void GetTablaPropiedadLupa(int nPropiedad, VCMapObjeto *pObjeto, VCIdentificadorRef &tabla)
{
    if (nPropiedad == FilaLupa::FormulaFiltro)
        tabla = GetIDTablaAsociada(pObjeto);
}

const VCMapinfo _MapinfoLupa = {
    .eTipo = EMITipoMapObjeto::Lupa,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Lupa"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Lupas"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "LUPA"),
    .szClave = "mo_lupa",
    .nMagic = 0x0BFE,
    .nVersion = 0,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::AsociadoTabla | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::Disparable,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasLupa,
    .nPropiedades = int(std::size(aFilasLupa)),
    .anPosiciones = anPosicionesLupa.data(),
    .GetTablaPropiedad = GetTablaPropiedadLupa,
    .GetItemsPropiedad = GetItemsReferencia,
    .GetOrigen = GetOrigenLista,
    .GetDestino = GetDestinoLista,
};
