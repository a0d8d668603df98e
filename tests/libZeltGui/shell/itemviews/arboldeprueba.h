#pragma once
#include "shell/itemviews/vctreeitem.h"
#include "shell/itemviews/vctreemodel.h"

// A tree with two levels of nHijos nodes, and two columns, of which the second is editable. The number of a
// node shows where its parent and the node itself were loaded: 23 is the third child of the second node.
// m_nCargas counts the calls of CargarNodo().
class ArbolDePrueba : public VCTreeModel
{
public:
    explicit ArbolDePrueba(int nHijos = 3) : m_nHijos(nHijos) { headerLabels << "Nombre" << "Valor"; }

    void CargarNodo(VCTreeItem *pItem) const override
    {
        m_nCargas++;
        const int nTag = pItem->tag + 1;
        for (quintptr n = 1; n <= quintptr(m_nHijos) && nTag < 2; n++)
            pItem->AddChild(reinterpret_cast<void *>(quintptr(pItem->data) * 10 + n), nTag);
        pItem->loaded = true;
    }
    QVariant data(QModelIndex const &index, int nRole) const override
    {
        if (nRole != Qt::DisplayRole && nRole != Qt::EditRole)
            return QVariant();
        return quintptr(static_cast<VCTreeItem *>(index.internalPointer())->data);
    }
    Qt::ItemFlags flags(QModelIndex const &index) const override
    {
        return VCTreeModel::flags(index) | (index.column() == 1 ? Qt::ItemIsEditable : Qt::NoItemFlags);
    }
    void Inserta(QModelIndex const &parent, int nFila)
    {
        VCTreeItem *pItem = parent.isValid() ? static_cast<VCTreeItem *>(parent.internalPointer()) : root;
        beginInsertRows(parent, nFila, nFila);
        pItem->InsertChild(nFila, nullptr, pItem->tag + 1);
        endInsertRows();
    }
    void Borra(QModelIndex const &index)
    {
        beginRemoveRows(index.parent(), index.row(), index.row());
        delete static_cast<VCTreeItem *>(index.internalPointer());
        endRemoveRows();
    }
    VCTreeItem *GetRaiz() const { return root; }

    int m_nHijos;
    mutable int m_nCargas = 0;
};
