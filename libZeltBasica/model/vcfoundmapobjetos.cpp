/*
 * Collects search hits so that an object gets one item however often it is added: a list keeps the
 * order, and a hash finds the item by its object.
 */
#include "vcfoundmapobjetos.h"

VCFoundMOItem *VCFoundMapObjetos::add(VCMapObjeto const *pObjeto)
{
    // The reference lets one lookup serve both finding and inserting, since operator[] creates a
    // null entry.
    VCFoundMOItem *&pItem = m_mapItems[pObjeto];
    if (!pItem) {
        pItem = new VCFoundMOItem(pObjeto);
        m_items.append(pItem);
    }
    return pItem;
}

VCFoundMOItem *VCFoundMapObjetos::add(VCMapObjeto const *pObjeto, int nCodigo)
{
    VCFoundMOItem *pItem = add(pObjeto);
    pItem->m_aCodigos.append(nCodigo);
    return pItem;
}

VCFoundMOItem *VCFoundMapObjetos::add(VCMapObjeto const *pObjeto, QList<int> const &aCodigos)
{
    VCFoundMOItem *pItem = add(pObjeto);
    pItem->m_aCodigos += aCodigos;
    return pItem;
}

void VCFoundMapObjetos::deleteItem(VCFoundMOItem *pItem)
{
    const int n = m_items.lastIndexOf(pItem);
    if (n < 0)
        return;
    m_mapItems.remove(pItem->m_pMapObjeto);
    delete m_items.takeAt(n);
}

void VCFoundMapObjetos::clear()
{
    qDeleteAll(m_items);
    m_items.clear();
    m_mapItems.clear();
}
