/*
 * Supplies the cells for the components of a search: index, mix and mode next to the columns of
 * the base class. data() replaces only the displayed texts and leaves other roles to
 * VCCeldasObjetoModel. GetPropiedadMapInfo() maps a column to the number of the component's
 * property, or to -1 if the column has none to edit.
 */
#include "vcmapbusquedamodel.h"
#include "catalogue/data/componentebusqueda.h"
#include "catalogue/dictionary/indice.h"

static bool BuscaPorIndiceComplejo(VCMapObjeto const *pComponente)
{
    return GetComplejidadIndiceComponenteBusqueda(pComponente) == EMIComplejidadIndice::Complejo;
}

static bool BuscaPorPalabras(VCMapObjeto const *pComponente)
{
    const auto eTipo = EMITipoIndice(GetTipoIndiceComponenteBusqueda(pComponente));
    return eTipo == EMITipoIndice::Palabras || eTipo == EMITipoIndice::TrozosDePalabras;
}

VCMapBusquedaModel::VCMapBusquedaModel(QObject *pParent) : VCCeldasObjetoModel(pParent)
{
    // Must be in the order of the column enum.
    headerLabels << tr("Indice") << tr("Mezcla") << tr("Modo");
    m_aTiposCarpeta = {EMITipoMapObjeto::ComponenteBusqueda};
}

QVariant VCMapBusquedaModel::data(QModelIndex const &index, int nRole) const
{
    VCMapObjeto const *p = nRole == Qt::DisplayRole ? GetSubObjeto(index) : nullptr;
    // A component has either a complex or a simple index, and each is read by its own function.
    if (p && index.column() == eColIndice)
        return BuscaPorIndiceComplejo(p) ? GetIndiceComplejoComponenteBusqueda(p).ObtenerIDLegible()
                                         : GetIndiceComponenteBusqueda(p).GetTexto();
    // The first component shows no mix, whatever it has stored.
    if (p && index.column() == eColMezcla)
        return index.row() == 0 ? QString() : GetDescripcionMezclaComponenteBusqueda(p);
    if (p && index.column() == eColModo)
        return BuscaPorPalabras(p) ? QString() : GetDescripcionModoComponenteBusqueda(p);
    return VCCeldasObjetoModel::data(index, nRole);
}

// Returns -1 for a complex index: it is only edited in the property grid.
int VCMapBusquedaModel::GetPropiedadMapInfo(QModelIndex const &index) const
{
    VCMapObjeto const *pComponente = GetSubObjeto(index);
    // Without a component the switch gets -1, which falls to the default.
    switch (pComponente ? index.column() : -1) {
    case eColIndice: return BuscaPorIndiceComplejo(pComponente) ? -1 : 3;
    case eColMezcla: return 0;
    case eColModo: return 5;
    default: return -1;
    }
}
