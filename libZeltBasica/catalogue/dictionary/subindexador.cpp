#include "subindexador.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/grids/columna.h"
#include "catalogue/forms/control.h"
#include "catalogue/dictionary/indice.h"
#include "catalogue/reglas.h"
#include "catalogue/grids/titancol.h"

// Returns the master in which the control or column searches for a record: the table that its pointer field leads to,
// or the one that is set for a data catcher.
static VCMapObjeto *MaestroDe(VCMapObjeto const *pSubindexador)
{
    VCMapObjeto const *pDueno = pSubindexador->GetObjetoPadre();
    VCMapObjeto const *pCampo = nullptr;
    if (pDueno && pDueno->GetTipo() == EMITipoMapObjeto::Control) {
        if (GetTipoControl(pDueno) == EMITipoControl::DataCatcherEdit)
            return GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, GetTablaApuntadaControl(pDueno));
        pCampo = GetCampoPunteroContenidoControl(pDueno);
    } else if (pDueno && pDueno->GetTipo() == EMITipoMapObjeto::Columna) {
        if (GetTipoEditorCuerpoColumna(pDueno) == EMITipoEditorColumna::DataCatcherEdit)
            return GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, GetTablaApuntadaColumna(pDueno));
        pCampo = GetCampoPunteroContenidoColumna(pDueno);
    } else if (pDueno && pDueno->GetTipo() == EMITipoMapObjeto::TitanCol) {
        pCampo = GetCampoPunteroContenidoTitanCol(pDueno);
    }
    return pCampo ? GetMapTablaEnlazada(pCampo) : nullptr;
}

static void GetTablaPropiedadSubindexador(int nPropiedad, VCMapObjeto *pSubindexador, VCIdentificadorRef &tabla)
{
    if (nPropiedad == FilaSubindexador::Indice) {
        if (VCMapObjeto const *pMaestro = MaestroDe(pSubindexador))
            pMaestro->GetFullID(tabla);
    } else if (EnMascara(nPropiedad, Mascara(FilaSubindexador::ResolucionDePartesDelIndice, FilaSubindexador::CondicionDeActivo))) {
        tabla = GetIDTablaAsociada(pSubindexador);
    }
}

static void GetItemsPropiedadSubindexador(int nPropiedad, VCMapObjeto *pSubindexador, VCEnumList &lista)
{
    VCMapObjeto const *pMaestro = MaestroDe(pSubindexador);
    if (nPropiedad == FilaSubindexador::Indice)
        AddItemsHijos(pMaestro, EMITipoMapObjeto::Indice, lista, false);
    else if (VCMapObjeto const *pIndice = nPropiedad == FilaSubindexador::ResolucionDePartesDelIndice && pMaestro
                 ? pMaestro->GetObjeto(EMITipoMapObjeto::Indice, GetIndiceSubindexador(pSubindexador)) : nullptr)
        AddItemsPartesIndice(pIndice, lista);
}

const VCMapinfo _MapinfoSubindexador = {
    .eTipo = EMITipoMapObjeto::Subindexador,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Subindexador"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Subindexadores"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "SUBINDEXADOR"),
    .szClave = "mo_generico",
    .nMagic = 0x1F24,
    .nVersion = 0,
    .nEstilo = VCMapinfo::SubObjeto | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::OrdenFisico,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasSubindexador,
    .nPropiedades = int(std::size(aFilasSubindexador)),
    .anPosiciones = anPosicionesSubindexador.data(),
    .GetTablaPropiedad = GetTablaPropiedadSubindexador,
    .GetItemsPropiedad = GetItemsPropiedadSubindexador,
    .GetObjetoPropiedad = GetObjetoPropiedadIdentificador,
};
