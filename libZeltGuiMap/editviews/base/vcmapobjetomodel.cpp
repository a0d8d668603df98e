/*
 * Builds a tree of folder and object rows for one map object and keeps it in step with insertions
 * and deletions made through the model. SetMapObjeto() discards the old rows and lets CargarNodo()
 * fill the tree from the root down: first the folders, then the objects in each. Lookups from a
 * row to its object go through GetObjetoItem(), which notices deleted objects. The methods that
 * create or delete objects first ask whether the owner or the object may be changed, then update
 * the object and its row together.
 */
#include "vcmapobjetomodel.h"
#include "shell/itemviews/vcmodelindex.h"
#include "shell/itemviews/vctreeitem.h"
#include <QIcon>
#include <QSet>

namespace {
// Row of an object. The raw pointer in the item's data serves as the search key for GetItem(),
// while the QPointer becomes null when the object is destroyed and so tells whether it still
// exists.
struct ItemDeObjeto : VCTreeItem
{
    ItemDeObjeto(VCMapObjeto *p, VCTreeItem *pPadre) : VCTreeItem(p, VCMapObjetoModel::eObjeto, pPadre), pObjeto(p) {}
    QPointer<VCMapObjeto> pObjeto;
};
}

VCMapObjetoModel::VCMapObjetoModel(QObject *pParent) : VCMapModel(pParent)
{
    root->loaded = true;
}

void VCMapObjetoModel::SetMapObjeto(VCMapObjeto *pMapObjeto)
{
    beginResetModel();
    m_pMapObjeto = pMapObjeto;
    root->ReinitRoot(nullptr);
    // These pointers belong to the old tree. The list must be empty before CargarNodo() appends
    // the new folders.
    m_aItemsCarpeta.clear();
    CargarNodo(root);
    endResetModel();
}

// --- Rows ----------------------------------------------------------------------------------------------------------------

VCTreeItem *VCMapObjetoModel::AddItemObjeto(VCTreeItem *pPadre, VCMapObjeto const *pObjeto, int nPosicion)
{
    auto *pItem = new ItemDeObjeto(const_cast<VCMapObjeto *>(pObjeto), pPadre);
    pPadre->children.insert(nPosicion < 0 ? pPadre->children.size() : nPosicion, pItem);
    pPadre->loaded = true;
    return pItem;
}

// Works recursively. An object row gets no children here and is only marked as loaded; an override
// can add them, since the call for each new row is virtual.
void VCMapObjetoModel::CargarNodo(VCTreeItem *pItem) const
{
    pItem->loaded = true;
    if (!m_pMapObjeto)
        return;
    if (pItem == root) {
        for (int i = 0; i < VCMapObjeto::GetNumeroTiposSubObjetos(m_pMapObjeto->GetTipo()); i++) {
            const EMITipoMapObjeto eTipo = VCMapObjeto::GetTipoSubObjeto(m_pMapObjeto->GetTipo(), i);
            if (!m_aTiposCarpeta.isEmpty() && !m_aTiposCarpeta.contains(eTipo))
                continue;
            // The folder is added even if it will have no objects, so that NewMapObjeto() finds it
            // for the first one.
            m_aItemsCarpeta.append(root->AddChild(DatoDeNumero(int(eTipo)), eCarpeta));
            CargarNodo(m_aItemsCarpeta.last());
        }
    } else if (pItem->tag == eCarpeta) {
        QList<VCMapObjeto const *> hijos;
        // For a folder directly below the root this is the object that the model shows; for a
        // folder below an object row it is that row's object.
        if (VCMapObjeto const *pPadre = GetObjetoItem(pItem->parent))
            pPadre->GetObjetos(EMITipoMapObjeto(NumeroDeItem(pItem)), hijos);
        for (VCMapObjeto const *pHijo : qAsConst(hijos))
            CargarNodo(AddItemObjeto(pItem, pHijo));
    }
}

VCMapObjeto *VCMapObjetoModel::GetObjetoItem(VCTreeItem const *pItem) const
{
    if (!pItem || pItem->tag != eObjeto)
        return m_pMapObjeto;
    auto *pDeObjeto = dynamic_cast<ItemDeObjeto const *>(pItem);
    // An object row that wasn't made by AddItemObjeto() has no QPointer, so only its raw data
    // pointer is available.
    return pDeObjeto ? pDeObjeto->pObjeto.data() : static_cast<VCMapObjeto *>(pItem->data);
}

VCMapObjeto *VCMapObjetoModel::GetMapObjeto(QModelIndex const &index) const
{
    return GetObjetoItem(ItemDeIndex(index));
}

VCTreeItem *VCMapObjetoModel::GetItemCarpeta(EMITipoMapObjeto eTipo) const
{
    for (VCTreeItem *pCarpeta : qAsConst(m_aItemsCarpeta)) {
        if (NumeroDeItem(pCarpeta) == int(eTipo))
            return pCarpeta;
    }
    return nullptr;
}

VCTreeItem *VCMapObjetoModel::GetItem(VCTreeItem *pDesde, VCMapObjeto const *pObjeto) const
{
    return pDesde && pObjeto ? pDesde->FindData(const_cast<VCMapObjeto *>(pObjeto), eObjeto) : nullptr;
}

QVariant VCMapObjetoModel::data(QModelIndex const &index, int nRole) const
{
    VCTreeItem const *pItem = ItemDeIndex(index);
    if (!pItem || !m_pMapObjeto)
        return QVariant();
    const bool bIcono = nRole == Qt::DecorationRole && index.column() == 0;
    if (pItem->tag == eObjeto) {
        VCMapObjeto const *pObjeto = GetObjetoItem(pItem);
        return bIcono && pObjeto ? GetIconoTipo(pObjeto->GetTipo()) : QVariant();
    }
    const auto eTipo = EMITipoMapObjeto(NumeroDeItem(pItem));
    if (bIcono)
        return GetIconoTipo(eTipo);
    if (nRole == Qt::DisplayRole && index.column() == 0)
        return GetNombreTipos(eTipo);
    // Folder names are bold; other roles and columns of a folder stay empty.
    return nRole == Qt::FontRole ? FuenteNegrita() : QVariant();
}

Qt::ItemFlags VCMapObjetoModel::flags(QModelIndex const &index) const
{
    VCTreeItem const *pItem = ItemDeIndex(index);
    if (!pItem)
        return Qt::ItemIsEnabled;
    VCMapObjeto *pObjeto = pItem->tag == eObjeto ? GetObjetoItem(pItem) : nullptr;
    // GetTipoDato() is only asked if the object may be changed. A common property is then editable
    // at once, whereas a MapInfo property must also be enabled in the object.
    const int nTipoDato = PuedeModificarse(pObjeto) ? GetTipoDato(index) : eSinDato;
    const bool bEditable = nTipoDato == ePropiedadComun
        || (nTipoDato == ePropiedadMapInfo && pObjeto->IsEnablePropiedad(GetPropiedadMapInfo(index)));
    return VCMapModel::flags(index).setFlag(Qt::ItemIsEditable, bEditable);
}

void VCMapObjetoModel::GetMapObjetos(QList<QModelIndex> const &indices, QList<VCMapObjeto *> &objetos, bool bConDescendientes) const
{
    // Starts with the objects already in the list, so that several calls can fill the same list
    // without duplicates.
    QSet<VCMapObjeto const *> vistos(objetos.cbegin(), objetos.cend());
    for (QModelIndex const &index : indices) {
        VCMapObjeto *pObjeto = GetMapObjeto(VCModelIndexSource(index));
        if (!pObjeto || pObjeto == m_pMapObjeto || pObjeto->EsObjetoAuto() || vistos.contains(pObjeto))
            continue;
        vistos.insert(pObjeto);
        objetos.append(pObjeto);
    }
    // Looks for a collected object among all ancestors, not just the direct parent. If A, its
    // grandchild B and an unrelated C were collected, B is dropped and A and C remain. The set
    // isn't changed during the removal, so the order of the rows doesn't matter.
    const auto estaDebajo = [&vistos](VCMapObjeto const *pObjeto) {
        while ((pObjeto = pObjeto->GetObjetoPadre())) {
            if (vistos.contains(pObjeto))
                return true;
        }
        return false;
    };
    if (!bConDescendientes)
        objetos.erase(std::remove_if(objetos.begin(), objetos.end(), estaDebajo), objetos.end());
}

// --- Changes -------------------------------------------------------------------------------------------------------------

VCTreeItem *VCMapObjetoModel::InsertMapObjeto(VCMapObjeto const *pObjeto, VCTreeItem *pCarpeta, int nPosicion)
{
    if (!pCarpeta)
        return nullptr;
    // In a folder with three rows, both -1 and 5 become 3, the end. beginInsertRows() needs the
    // real position before the row exists.
    if (nPosicion < 0 || nPosicion > pCarpeta->children.size())
        nPosicion = pCarpeta->children.size();
    beginInsertRows(GetIndexItem(pCarpeta), nPosicion, nPosicion);
    VCTreeItem *pItem = AddItemObjeto(pCarpeta, pObjeto, nPosicion);
    endInsertRows();
    return pItem;
}

VCMapObjeto *VCMapObjetoModel::NewMapObjeto(EMITipoMapObjeto eTipo)
{
    if (!PuedeModificarse(m_pMapObjeto))
        return nullptr;
    VCMapObjeto *pNuevo = m_pMapObjeto->NewObjeto(eTipo);
    VCTreeItem *pCarpeta = GetItemCarpeta(eTipo);
    // A kind without a folder, for example one left out by m_aTiposCarpeta, gets its row directly
    // below the root.
    InsertMapObjeto(pNuevo, pCarpeta ? pCarpeta : root, -1);
    return pNuevo;
}

VCMapObjeto *VCMapObjetoModel::NewMapObjetoHermano(VCMapObjeto const *pHermano, int nPosicion)
{
    // A sibling without a row in this model, or a null one, leads to a null parent, and nothing is
    // created.
    VCTreeItem const *pItem = GetItem(pHermano);
    VCMapObjeto *pPadre = pItem ? pHermano->GetObjetoPadre() : nullptr;
    if (!PuedeModificarse(pPadre))
        return nullptr;
    VCMapObjeto *pNuevo = pPadre->InsertNewObjeto(pHermano->GetTipo(), nPosicion);
    // The object and its row receive the same position, so the rows of a folder have to be in the
    // order of the parent's objects.
    InsertMapObjeto(pNuevo, pItem->parent, nPosicion);
    return pNuevo;
}

// Calls OnDeleteObjeto() before beginRemoveRows(), because a removal can't be cancelled after that.
bool VCMapObjetoModel::DeleteMapObjeto(QModelIndex const &index)
{
    VCTreeItem *pItem = ItemDeIndex(index);
    VCMapObjeto *pObjeto = pItem && pItem->tag == eObjeto ? GetObjetoItem(pItem) : nullptr;
    if (!PuedeModificarse(pObjeto))
        return false;
    if (!pObjeto->OnDeleteObjeto()) {                    // the last line of a block is emptied, not deleted
        // The row remains, but its content may have changed, so all its columns are refreshed. The
        // result false therefore doesn't mean that the object is untouched.
        emit dataChanged(GetIndexItem(pItem), GetIndexItem(pItem, qMax(0, columnCount() - 1)));
        return false;
    }
    beginRemoveRows(index.parent(), index.row(), index.row());
    // The object and its item both go between the begin and end calls. Afterwards neither index
    // nor pItem may be used, because the index refers to the deleted item.
    pObjeto->GetParent()->DeleteObjeto(pObjeto);
    delete pItem;
    endRemoveRows();
    return true;
}
