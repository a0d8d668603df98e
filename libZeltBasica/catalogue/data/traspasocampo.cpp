/*
 * Describes the transfer of a value to a field, made up of a target field and a formula. Both are
 * resolved in the table that GetTablaDelSubObjeto finds for the transfer, and the fields offered
 * as target come from that same table.
 */
#include "traspasocampo.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/reglas.h"

static void GetTablaPropiedadTraspasoCampo(int nPropiedad, VCMapObjeto *pTraspaso, VCIdentificadorRef &tabla)
{
    using F = FilaTraspasoCampo;
    // The table is looked up just for these two rows. For another row, or if no table is found,
    // tabla stays as the caller set it.
    if (VCMapObjeto const *pTabla = EnMascara(nPropiedad, Mascara(F::CampoNuevo, F::Formula)) ? GetTablaDelSubObjeto(pTraspaso) : nullptr)
        pTabla->GetFullID(tabla);
}

static void GetItemsPropiedadTraspasoCampo(int nPropiedad, VCMapObjeto *pTraspaso, VCEnumList &lista)
{
    // The formula row has no fixed choices, so it adds nothing to the list.
    if (nPropiedad == FilaTraspasoCampo::CampoNuevo) {
        // Fields whose type can't be indexed are left out, the same filter that an update
        // component uses for its master field.
        AddItemsHijos(GetTablaDelSubObjeto(pTraspaso), EMITipoMapObjeto::Campo, lista, false,
                      [](VCMapObjeto const *pCampo) { return EsCampoIndexable(GetTipoCampo(pCampo)); });
    }
}

const VCMapinfo _MapinfoTraspasoCampo = {
    .eTipo = EMITipoMapObjeto::TraspasoCampo,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Traspaso de campo"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Traspasos de campos"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "TRASPASOCAMPO"),
    .szClave = "mo_traspasocampo",
    .nMagic = 0x56CA,
    .nVersion = 0,
    .nEstilo = VCMapinfo::SubObjeto | VCMapinfo::ParaCajaDeDatos | VCMapinfo::OrdenFisico,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasTraspasoCampo,
    .nPropiedades = int(std::size(aFilasTraspasoCampo)),
    .anPosiciones = anPosicionesTraspasoCampo.data(),
    .GetTablaPropiedad = GetTablaPropiedadTraspasoCampo,
    .GetItemsPropiedad = GetItemsPropiedadTraspasoCampo,
    .GetObjetoPropiedad = GetObjetoPropiedadIdentificador,
};
