#include "vctreemodel.h"
#include "vctreeitem.h"
#include <QFont>

VCTreeModel::VCTreeModel(QObject *pParent)
    : VCModel(pParent), root(new VCTreeItem)
{
}

VCTreeModel::~VCTreeModel()
{
    delete root;
}

static VCTreeItem *GetItem(QModelIndex const &index, VCTreeItem *pRoot)
{
    return index.isValid() ? static_cast<VCTreeItem *>(index.internalPointer()) : pRoot;
}

QModelIndex VCTreeModel::index(int nFila, int nColumna, QModelIndex const &parent) const
{
    VCTreeItem const *pItem = GetItem(parent, root);
    if (parent.column() > 0 || !pItem || nFila < 0 || nFila >= pItem->children.size())
        return QModelIndex();
    VCTreeItem *pHijo = pItem->children.at(nFila);
    return pHijo ? createIndex(nFila, nColumna, pHijo) : QModelIndex();
}

QModelIndex VCTreeModel::parent(QModelIndex const &hijo) const
{
    VCTreeItem const *pItem = GetItem(hijo, nullptr);
    VCTreeItem *pParent = pItem ? pItem->parent : nullptr;
    return pParent && pParent != root ? createIndex(pParent->GetRow(), 0, pParent) : QModelIndex();
}

int VCTreeModel::rowCount(QModelIndex const &parent) const
{
    VCTreeItem *pItem = GetItem(parent, root);
    if (parent.column() > 0 || !pItem)                                  // only the first column has children
        return 0;
    if (!pItem->loaded)
        CargarNodo(pItem);
    return pItem->children.size();
}

QModelIndex VCTreeModel::GetIndexItem(VCTreeItem const *pItem, int nColumna) const
{
    return pItem && pItem != root ? createIndex(pItem->GetRow(), nColumna, const_cast<VCTreeItem *>(pItem)) : QModelIndex();
}

int VCTreeModel::NumeroDeItem(VCTreeItem const *pItem)
{
    return int(reinterpret_cast<qintptr>(pItem->data));
}

QVariant VCTreeModel::FuenteNegrita()
{
    QFont fuente;
    fuente.setWeight(QFont::Bold);
    return fuente;
}

QVariant VCTreeModel::FuenteCursiva()
{
    QFont fuente;
    fuente.setStyle(QFont::StyleItalic);
    return fuente;
}
