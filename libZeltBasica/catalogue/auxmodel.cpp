/*
 * Describes the AuxModel kind and supplies the handlers that its property table can't express. The
 * descriptor points to two static handlers, one that gives the table of a property and one that
 * lists its choices. Both the table handler and outside callers go through the process named in
 * the model to reach the table of its records.
 */
#include "auxmodel.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/processes/proceso.h"
#include "catalogue/reglas.h"
#include "model/values/vcenumlist.h"

// The order must match EMIModoSincroAuxModel, because the position of a text is compared with the
// enumeration below: UnModeloPorItem is 3, the fourth text.
static constexpr char const *aszModos[] = {
    QT_TRANSLATE_NOOP("MapAuxModelModosSincro", "Manual"), QT_TRANSLATE_NOOP("MapAuxModelModosSincro", "Al inicio"),
    QT_TRANSLATE_NOOP("MapAuxModelModosSincro", "Al cambiar el seleccionado del modelo principal"),
    QT_TRANSLATE_NOOP("MapAuxModelModosSincro", "LISTA: Un modelo por cada ítem del modelo principal")
};
const VCTextosEnum _apszMOAuxModelModosSincro("MapAuxModelModosSincro", aszModos);

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::UserRole
};

// Leaves tabla untouched for a property outside the mask.
static void GetTablaPropiedadAuxModel(int nPropiedad, VCMapObjeto *pModelo, VCIdentificadorRef &tabla)
{
    if (EnMascara(nPropiedad, Mascara(FilaAuxModel::Contenido, FilaAuxModel::UrlImagen)))
        tabla = GetIDTablaAuxModel(pModelo);
}

static void GetItemsPropiedadAuxModel(int nPropiedad, VCMapObjeto *pModelo, VCEnumList &lista)
{
    if (nPropiedad == FilaAuxModel::ModoDeSincronizacion) {
        // A model without a parent counts as one outside a list.
        VCMapObjeto const *pDueno = pModelo->GetObjetoPadre();
        const bool bLista = pDueno && pDueno->GetTipo() == EMITipoMapObjeto::PVCListaQML;
        // Under a PVCListaQML the modes 0 to 3 are offered; under another parent 3 is skipped and
        // 0, 1 and 2 remain.
        for (int i = 0; i < _apszMOAuxModelModosSincro.nTextos; i++) {
            if (bLista || i != int(EMIModoSincroAuxModel::UnModeloPorItem))
                _apszMOAuxModelModosSincro.AddItems(lista, {i});
        }
    } else {
        GetItemsReferencia(nPropiedad, pModelo, lista);
    }
}

const VCMapinfo _MapinfoAuxModel = {
    .eTipo = EMITipoMapObjeto::AuxModel,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "AuxModel"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "AuxModels"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "AUXMODEL"),
    .szClave = "mo_generico",
    .nMagic = 0xA0DE,
    .nVersion = 0,
    .nEstilo = VCMapinfo::SubObjeto | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::OrdenFisico,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
    .aPropiedades = aFilasAuxModel,
    .nPropiedades = int(std::size(aFilasAuxModel)),
    .anPosiciones = anPosicionesAuxModel.data(),
    .GetTablaPropiedad = GetTablaPropiedadAuxModel,
    .GetItemsPropiedad = GetItemsPropiedadAuxModel,
};

VCMapObjeto *GetProcesoAuxModel(VCMapObjeto const *pModelo)
{
    return GetEstibador()->GetObjeto(EMITipoMapObjeto::Proceso, LeeProcesoAuxModel(pModelo));
}

// Returns a reference, so a process that isn't loaded yields the shared empty value instead of a
// local one.
VCIdentificadorRef const &GetIDTablaAuxModel(VCMapObjeto const *pModelo)
{
    VCMapObjeto const *pProceso = GetProcesoAuxModel(pModelo);
    return pProceso ? GetTablaDestinoProceso(pProceso) : ValorVacio<VCIdentificadorRef>();
}
