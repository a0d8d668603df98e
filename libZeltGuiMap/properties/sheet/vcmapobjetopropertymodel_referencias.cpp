// Finds the objects that the properties in the property grid refer to.
#include "boxes/vcmapcaja.h"
#include "catalogue/dictionary/tabla.h"
#include "catalogue/reglas.h"
#include "model/filaobjeto.h"
#include "vcmapobjetopropertymodel.h"

// Null unless the whole formula is a field or a global variable.
static VCMapObjeto *GetObjetoDeFormula(VCFormula const &formula, VCMapObjeto const *pTabla)
{
    int nColumna = 0;
    switch (formula.GetClase()) {
    case VCFormula::eCampo:
    case VCFormula::eRutaCampo:
        // The path is the compact text without its first character. It is looked up from the
        // table, so without a table there is no result.
        return pTabla ? GetCampoByIDCompuesto(pTabla, formula.GetTextoCompacto().mid(1), nColumna) : nullptr;
    case VCFormula::eVariableGlobal:
        return GetEstibador()->GetObjeto(EMITipoMapObjeto::Variable, formula.GetReferencias().value(0));
    default:
        return nullptr;
    }
}

VCMapObjeto *VCMapObjetoPropertyModel::GetObjetoPropiedad(QModelIndex const &index) const
{
    VCMapObjeto *pObjeto = GetMapObjeto(index);
    // Rows without a property also come here. They have no common property either and give null,
    // so pObjeto isn't used for them.
    if (GetTipoDato(index) != ePropiedadMapInfo)
        return GetPropiedadComun(index) == VCMapObjeto::TablaAsociada ? GetTablaAsociada(pObjeto) : nullptr;
    const VCFilaObjeto fila(pObjeto, GetPropiedadMapInfo(index));
    // The text is a path to a control, which is looked up from the main object even if the
    // property belongs to a sub-object.
    if (fila.EsSendaControl())
        return fila.Texto().isEmpty() ? nullptr : GetEstibador()->GetControl(pObjeto->GetObjetoPrincipal(), fila.Texto());
    VCMapObjeto *pNombrado = nullptr;
    // Each formula visited overwrites the result, so the last one decides. If it is more than a
    // field or a global variable, the object that the property itself names is returned below.
    if (fila.eEfectivo == EMITipoDeDato::Formula)
        fila.RecorreFormulas([&](VCFormula const &formula, int, auto) { pNombrado = GetObjetoDeFormula(formula, fila.Tabla()); });
    return pNombrado ? pNombrado : pObjeto->GetObjetoPropiedad(fila.n);
}

// Tables and fields can't be created from the property grid.
static bool PuedeCrearReferido(VCMapObjeto *pObjeto, EMITipoDeDato eDato, EMITipoMapObjeto eTipo)
{
    // A Referencia needs a box that accepts the kind, whereas an Identificador is created inside
    // the main object, which must accept it.
    if (eDato == EMITipoDeDato::Referencia)
        return eTipo != EMITipoMapObjeto::Tabla && pObjeto->GetCaja() && pObjeto->GetCaja()->EsTipoValidoParaContenerlo(eTipo);
    if (eDato != EMITipoDeDato::Identificador)
        return false;
    if (pObjeto->GetTipo() != EMITipoMapObjeto::ComponenteBusqueda)
        return eTipo != EMITipoMapObjeto::Campo && pObjeto->GetObjetoPrincipal()->EsTipoValidoParaContenerlo(eTipo);
    // A search component can only get a new index, and only if its table is in the same box as the
    // component.
    VCMapObjeto const *pTabla = GetTablaAsociada(pObjeto);
    return eTipo == EMITipoMapObjeto::Indice && pTabla && pTabla->GetCaja() == pObjeto->GetCaja();
}

EMITipoMapObjeto VCMapObjetoPropertyModel::CanCreateObjetoPropiedad(QModelIndex const &index) const
{
    VCMapObjeto *pObjeto = GetMapObjeto(index);
    const int nFila = GetPropiedadMapInfo(index);
    // The number is checked first: it is negative for a deleted object, so the calls on pObjeto
    // aren't reached with null.
    if (nFila < 0 || pObjeto->EsObjetoAuto() || !pObjeto->IsEnablePropiedad(nFila))
        return EMITipoMapObjeto::Ninguno;
    const EMITipoMapObjeto eTipo = VCMapObjeto::GetTipoMapObjetoPropiedad(pObjeto->GetTipo(), nFila);
    const EMITipoDeDato eDato = VCMapObjeto::GetTipoDeDatoPropiedad(pObjeto->GetTipo(), nFila);
    return EsTipoMapObjeto(eTipo) && PuedeCrearReferido(pObjeto, eDato, eTipo) ? eTipo : EMITipoMapObjeto::Ninguno;
}
