/*
 * Lists the sub-objects of one kind that an object has, filtered by category and style, in a tree
 * of one or two levels. setMapObjetoPadre() stores the parent, kind and masks and rebuilds the
 * tree; CargarNodo() then takes the rows from GetSubObjetos(), directly below the root or below a
 * row for the parent. The parent is kept as a plain pointer, so it must live until another one is
 * set.
 */
#include "vcsubobjetosmodel.h"
#include "editviews/base/edicion.h"
#include "filasselector.h"
#include "model/vcmapobjeto.h"

using namespace FilasSelector;

VCSubObjetosModel::VCSubObjetosModel(int nColumnas, QObject *pParent) : VCTreeModel(pParent), m_nColumnas(nColumnas)
{
    // The number of headers follows nColumnas: both, the first alone or the last alone. With
    // eSoloNombre the name is in column 0, which data() has to allow for.
    if (nColumnas == eIdentificadorYNombre || nColumnas == eSoloIdentificador)
        headerLabels.append(Cabeceras().first());
    if (nColumnas == eIdentificadorYNombre || nColumnas == eSoloNombre)
        headerLabels.append(Cabeceras().last());
}

VCSubObjetosModel::VCSubObjetosModel(QString const &szCabecera, QObject *pParent) : VCTreeModel(pParent), m_nColumnas(eSoloNombre)
{
    headerLabels.append(szCabecera);
}

QModelIndex VCSubObjetosModel::setMapObjetoPadre(VCMapObjeto const *pPadre, EMITipoMapObjeto eTipo, unsigned int nFiltrosON,
                                                 unsigned int nFiltrosOFF, unsigned int nEstilosON, unsigned int nEstilosOFF,
                                                 bool bConNodoPadre)
{
    beginResetModel();
    m_pPadre = pPadre;
    m_eTipo = eTipo;
    // The four masks are matched by position, ON before OFF, filters before styles.
    m_filtro = {nFiltrosON, nFiltrosOFF, nEstilosON, nEstilosOFF};
    m_bConNodoPadre = bConNodoPadre;
    root->ReinitRoot(nullptr);
    CargarNodo(root);
    endResetModel();
    return bConNodoPadre ? index(0, 0) : QModelIndex();
}

VCMapObjeto const *VCSubObjetosModel::getSubObjeto(QModelIndex const &index) const
{
    return Objeto(Nodo(index));
}

VCIdentificadorPrimario const &VCSubObjetosModel::getIdSubObjeto(QModelIndex const &index) const
{
    return getSubObjeto(index)->GetIdentificador();
}

bool VCSubObjetosModel::CumpleFiltrosON(VCMapObjeto const *pObjeto, unsigned int nFiltros)
{
    // One shared category is enough. A mask of 0 therefore admits nothing here, and excludes
    // nothing when used through CumpleFiltrosOFF().
    return VCFiltroSubObjetos::GetCategorias(pObjeto) & nFiltros;
}

bool VCSubObjetosModel::CumpleEstilosON(VCMapObjeto const *pObjeto, unsigned int nEstilos)
{
    // Here all styles of the mask are needed. With styles 6, mask 2 passes, but mask 3 doesn't,
    // because 6 & 3 is 2. Mask 0 always passes.
    return (uint(pObjeto->GetEstilos()) & nEstilos) == nEstilos;
}

bool VCSubObjetosModel::CumpleEstilosOFF(VCMapObjeto const *pObjeto, unsigned int nEstilos)
{
    // A single style of the mask is enough to exclude the object: styles 6 and mask 3 give 2, so
    // true. Mask 0 excludes nothing.
    return uint(pObjeto->GetEstilos()) & nEstilos;
}

QList<VCMapObjeto const *> VCSubObjetosModel::GetSubObjetos() const
{
    QList<VCMapObjeto const *> objetos;
    if (VCMapObjeto::Subcaja const *pSubcaja = m_pPadre->GetSubcaja(m_eTipo)) {
        for (VCMapObjeto const *pObjeto : *pSubcaja) {
            if (SeOfrece(pObjeto) && m_filtro.Admite(pObjeto))
                objetos.append(pObjeto);
        }
    }
    // With identifiers on show, the order of the Subcaja is kept.
    if (m_nColumnas == eSoloNombre)
        SortMapObjetosByName(objetos);
    return objetos;
}

void VCSubObjetosModel::CargarNodo(VCTreeItem *pItem) const
{
    pItem->loaded = true;
    if (!m_pPadre || pItem->tag == eNodoSubObjeto)
        return;
    // With a parent row the root gets just that row. The sub-objects follow when the parent row
    // itself is loaded and falls through to the loop below.
    if (pItem == root && m_bConNodoPadre) {
        Cuelga(root, m_pPadre, eNodoPadre);
        return;
    }
    for (VCMapObjeto const *pObjeto : GetSubObjetos())
        Cuelga(pItem, pObjeto, eNodoSubObjeto);
}

QVariant VCSubObjetosModel::data(QModelIndex const &index, int nRole) const
{
    VCMapObjeto const *pObjeto = getSubObjeto(index);
    if (!pObjeto)
        return QVariant();
    switch (nRole) {
    // Column 1 stands for the name, so the only column of eSoloNombre is mapped to it.
    case Qt::DisplayRole: return IdentificadorONombre(pObjeto, m_nColumnas == eSoloNombre ? 1 : index.column());
    case Qt::DecorationRole: return index.column() == 0 ? GetIconoTipo(pObjeto->GetTipo()) : QVariant();
    case Qt::FontRole: return Fuente(Nodo(index)->tag == eNodoPadre);
    default: return QVariant();
    }
}
