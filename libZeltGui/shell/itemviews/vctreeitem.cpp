#include "vctreeitem.h"
#include <algorithm>

VCTreeItem::VCTreeItem()
    : VCTreeItem(nullptr, -1, nullptr)
{
}

VCTreeItem::VCTreeItem(void *pData, VCTreeItem *pParent)
    : VCTreeItem(pData, 0, pParent)
{
}

VCTreeItem::VCTreeItem(void *pData, int nTag, VCTreeItem *pParent)
    : parent(pParent), data(pData), tag(nTag), loaded(false), m_nFila(0)
{
}

VCTreeItem::~VCTreeItem()
{
    if (parent) {
        QList<VCTreeItem *> &hermanos = parent->children;
        if (int(m_nFila) < hermanos.size() && hermanos.at(int(m_nFila)) == this)
            hermanos.removeAt(int(m_nFila));
        else
            hermanos.removeOne(this);
    }
    DeleteAllChilds();
}

int VCTreeItem::GetRow() const
{
    if (!parent)
        return 0;
    QList<VCTreeItem *> const &hermanos = parent->children;
    const auto estaEn = [&](int n) { return n >= 0 && n < hermanos.size() && hermanos.at(n) == this; };
    const int nVista = int(m_nFila);
    if (estaEn(nVista))
        return nVista;
    // Searches near the last known row: usually a few rows were added or removed before this one. After
    // bigger changes all rows are numbered again.
    for (int nPaso = 1; nPaso <= 64; nPaso++) {
        for (int n : {nVista - nPaso, nVista + nPaso}) {
            if (estaEn(n)) {
                m_nFila = quint32(n);
                return n;
            }
        }
    }
    int nFila = -1;
    for (int n = 0; n < hermanos.size(); n++) {
        hermanos.at(n)->m_nFila = quint32(n);
        if (hermanos.at(n) == this)
            nFila = n;
    }
    return nFila;
}

VCTreeItem *VCTreeItem::AddChild(void *pData, int nTag)
{
    return InsertChild(children.size(), pData, nTag);
}

VCTreeItem *VCTreeItem::InsertChild(int nPosicion, void *pData, int nTag)
{
    VCTreeItem *pHijo = new VCTreeItem(pData, nTag, this);
    nPosicion = qBound(0, nPosicion, children.size());
    pHijo->m_nFila = quint32(nPosicion);
    children.insert(nPosicion, pHijo);
    loaded = true;
    return pHijo;
}

void VCTreeItem::DeleteAllChilds()
{
    // Empties the list first, so that no child searches it in its destructor.
    QList<VCTreeItem *> borrados;
    borrados.swap(children);
    qDeleteAll(borrados);
    loaded = false;
}

void VCTreeItem::ReinitRoot(void *pData)
{
    DeleteAllChilds();
    data = pData;
    tag = -1;
    parent = nullptr;
}

void VCTreeItem::InvertirOrdenChilds()
{
    if (children.size() < 2)
        return;
    std::reverse(children.begin(), children.end());
    for (VCTreeItem *pHijo : qAsConst(children))
        pHijo->InvertirOrdenChilds();
}

void VCTreeItem::swapChilds(int nA, int nB)
{
    children.swapItemsAt(nA, nB);
}

VCTreeItem *VCTreeItem::FindData(void *pData)
{
    if (data == pData)
        return this;
    for (VCTreeItem *pHijo : qAsConst(children)) {
        if (VCTreeItem *pEncontrado = pHijo->FindData(pData))
            return pEncontrado;
    }
    return nullptr;
}

VCTreeItem *VCTreeItem::FindData(void *pData, int nTag)
{
    if (data == pData && tag == nTag)
        return this;
    for (VCTreeItem *pHijo : qAsConst(children)) {
        if (VCTreeItem *pEncontrado = pHijo->FindData(pData, nTag))
            return pEncontrado;
    }
    return nullptr;
}

bool VCTreeItem::EsDescendienteDe(VCTreeItem const *pOtro) const
{
    for (VCTreeItem const *pItem = parent; pItem; pItem = pItem->parent) {
        if (pItem == pOtro)
            return true;
    }
    return false;
}
