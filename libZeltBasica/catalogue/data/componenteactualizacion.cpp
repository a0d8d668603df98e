/*
 * Describes one component of an update: the field of the linked master that it changes, with its
 * condition and value. A component hangs from an update, which hangs from a table, and the
 * callbacks climb that chain for their answers. The field is chosen in the table that the update's
 * link field points to, while condition and value are resolved in the table that owns the update.
 * If a step of the chain is missing, the caller's table or list is left as it was.
 */
#include "componenteactualizacion.h"
#include "catalogue/data/actualizacion.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/reglas.h"
#include "catalogue/dictionary/tabla.h"

// Same order as EMIModoActualizacion: position 0 is Acumular and position 1 is ValorAbsoluto.
static constexpr char const *aszModosComponenteActualizacion[] = {
    QT_TRANSLATE_NOOP("MapActualizacionModos", "Acumular"),
    QT_TRANSLATE_NOOP("MapActualizacionModos", "Valor absoluto")
};
const VCTextosEnum _apszMOActualizacionModos("MapActualizacionModos", aszModosComponenteActualizacion);

// Climbs two levels, from component to update to table. Gives null if either parent is missing, so
// callers must test the result.
static VCMapObjeto *TablaDe(VCMapObjeto const *pComponente)
{
    VCMapObjeto const *pActualizacion = pComponente->GetObjetoPadre();
    return pActualizacion ? pActualizacion->GetObjetoPadre() : nullptr;
}

// Returns the field that points to the master that the update changes.
static VCMapObjeto *CampoEnlazado(VCMapObjeto const *pComponente)
{
    // A table that isn't null proves that the parent update exists, so the update can be passed on
    // below without a test of its own.
    VCMapObjeto const *pTabla = TablaDe(pComponente);
    return pTabla ? GetCampoByIDPrimario(pTabla, GetCampoEnlazadoActualizacion(pComponente->GetObjetoPadre())) : nullptr;
}

static void GetTablaPropiedadComponenteActualizacion(int nPropiedad, VCMapObjeto *pComponente, VCIdentificadorRef &tabla)
{
    using F = FilaComponenteActualizacion;
    // Campo belongs to the master, so it can't be resolved in the update's own table like the two
    // formulas.
    if (nPropiedad == F::Campo) {
        if (VCMapObjeto const *pCampo = CampoEnlazado(pComponente))
            tabla = GetIDTablaEnlazada(pCampo);
    } else if (VCMapObjeto const *pTabla = EnMascara(nPropiedad, Mascara(F::Condicion, F::Valor)) ? TablaDe(pComponente) : nullptr) {
        pTabla->GetFullID(tabla);
    }
}

static void GetItemsPropiedadComponenteActualizacion(int nPropiedad, VCMapObjeto *pComponente, VCEnumList &lista)
{
    // Stays null for rows other than Campo, which therefore get no items from here.
    VCMapObjeto const *pCampo = nPropiedad == FilaComponenteActualizacion::Campo ? CampoEnlazado(pComponente) : nullptr;
    if (pCampo) {
        // Offers the fields of the master, not of the table that owns the update, and leaves out
        // those whose type can't be indexed.
        AddItemsHijos(GetMapTablaEnlazada(pCampo), EMITipoMapObjeto::Campo, lista, false,
                      [](VCMapObjeto const *pOtro) { return EsCampoIndexable(GetTipoCampo(pOtro)); });
    }
}

const VCMapinfo _MapinfoComponenteActualizacion = {
    .eTipo = EMITipoMapObjeto::ComponenteActualizacion,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Componente actualización"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Componentes actualización"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "COMPACT"),
    .szClave = "mo_generico",
    .nMagic = 0x13B5,
    .nVersion = 0,
    .nEstilo = VCMapinfo::SubObjeto | VCMapinfo::ParaCajaDeDatos | VCMapinfo::OrdenFisico,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasComponenteActualizacion,
    .nPropiedades = int(std::size(aFilasComponenteActualizacion)),
    .anPosiciones = anPosicionesComponenteActualizacion.data(),
    .GetTablaPropiedad = GetTablaPropiedadComponenteActualizacion,
    .GetItemsPropiedad = GetItemsPropiedadComponenteActualizacion,
    .GetObjetoPropiedad = GetObjetoPropiedadIdentificador,
};
