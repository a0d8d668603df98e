/*
 * Registers the kind of object for a style condition, tells which table its formula refers to and
 * tests if it has a formula.
 */
#include "condicionestilo.h"
#include "catalogue/reglas.h"

static void GetTablaPropiedadCondicionEstilo(int n, VCMapObjeto *pCondicion, VCIdentificadorRef &tabla)
{
    // For other properties, or a condition without a parent, tabla keeps the value it came with.
    // The formula works on the table that GetIDTablaAsociada() finds for the condition.
    if (n == FilaCondicionEstilo::FormulaDeCondicion && pCondicion->GetObjetoPadre())
        tabla = GetIDTablaAsociada(pCondicion);
}

const VCMapinfo _MapinfoCondicionEstilo = {
    .eTipo = EMITipoMapObjeto::CondicionEstilo,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Condición de estilo"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Condiciones de estilo"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "CONDESTILO"),
    .szClave = "mo_condicionestilo",
    .nMagic = 0x1E22,
    .nVersion = 0,
    .nEstilo = VCMapinfo::SubObjeto | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::OrdenFisico,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasCondicionEstilo,
    .nPropiedades = int(std::size(aFilasCondicionEstilo)),
    .anPosiciones = anPosicionesCondicionEstilo.data(),
    .GetTablaPropiedad = GetTablaPropiedadCondicionEstilo,
};

bool TieneFormulaCondicionEstilo(VCMapObjeto const *pCondicion)
{
    return !GetFormulaCondicionEstilo(pCondicion).IsEmpty();
}
