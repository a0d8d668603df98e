/*
 * Fills a tree with the DLL objects of a box and, below each, its functions. Init() sets the box
 * and loads the first level again, while CargarNodo() adds the functions when it is called for the
 * node of a DLL. data() gives the text of each column and an icon in column 0.
 */
#include "vcfuncionesdllmodel.h"
#include "boxes/vcmapcaja.h"
#include "browse/pickers/filasselector.h"
#include "editviews/base/edicion.h"
#include "model/vcmapobjeto.h"

VCFuncionesDllModel::VCFuncionesDllModel(QObject *pParent) : VCTreeModel(pParent)
{
    headerLabels = QStringList {tr("ID"), VCMapObjeto::GetNombrePropiedadComun(VCMapObjeto::Nombre)};
}

void VCFuncionesDllModel::Init(VCMapCaja const *pCaja)
{
    beginResetModel();
    m_pCaja = pCaja;
    root->ReinitRoot(nullptr);
    CargarNodo(root);
    endResetModel();
}

VCMapObjeto const *VCFuncionesDllModel::GetMapObjeto(QModelIndex const &index) const
{
    return FilasSelector::Objeto(FilasSelector::Nodo(index));
}

void VCFuncionesDllModel::CargarNodo(VCTreeItem *pItem) const
{
    QList<VCMapObjeto const *> objetos;
    // Without a box the root gets no children. The node of a function matches neither case and
    // stays a leaf.
    if (pItem == root && m_pCaja)
        m_pCaja->GetAllObjetos(EMITipoMapObjeto::Dll, objetos);
    else if (pItem->parent == root)
        FilasSelector::Objeto(pItem)->GetObjetos(EMITipoMapObjeto::DllFuncion, objetos);
    for (VCMapObjeto const *pObjeto : FilasSelector::Ofrecidos(objetos))
        FilasSelector::Cuelga(pItem, pObjeto, 0);
    pItem->loaded = true;
}

QVariant VCFuncionesDllModel::data(QModelIndex const &index, int nRole) const
{
    VCMapObjeto const *pObjeto = GetMapObjeto(index);
    if (pObjeto && nRole == Qt::DisplayRole)
        return FilasSelector::IdentificadorONombre(pObjeto, index.column());
    if (pObjeto && nRole == Qt::DecorationRole && index.column() == 0)
        return GetIconoTipo(pObjeto->GetTipo());
    return QVariant();
}
