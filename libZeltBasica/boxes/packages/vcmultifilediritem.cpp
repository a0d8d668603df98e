/*
 * Keeps the directory of an archive as a tree in which each item owns the items below it. Paths
 * are split at "/" and followed folder by folder: NewItemFile() creates what is missing on the
 * way, GetItemFromPath() gives up with null. The tree can also be streamed, with each item
 * followed by its children.
 */
#include "vcmultifilediritem.h"
#include <QDataStream>
#include <QFileInfo>

void VCMultiFileDirItem::LoadBinary(QDataStream &flujo)
{
    Lee(flujo, 0);
}

void VCMultiFileDirItem::Lee(QDataStream &flujo, int nNivel)
{
    constexpr int NivelMaximo = 1000;
    qint32 nItems = 0;
    flujo >> m_szNombre >> m_nEstilos >> m_nPosicion >> m_nSizePack >> m_nSize >> nItems;
    // Sets the error before the loop, so that no children are read below this depth. The first
    // item has level 0, hence level 1000 is still accepted and 1001 isn't. Without a limit,
    // damaged data could exhaust the stack.
    if (nNivel > NivelMaximo)
        flujo.setStatus(QDataStream::ReadCorruptData);
    // A negative count reads nothing, and one that is too large ends at the first stream error.
    // Items created until then stay in the tree.
    for (int n = 0; n < nItems && flujo.status() == QDataStream::Ok; n++)
        NewItem()->Lee(flujo, nNivel + 1);
}

void VCMultiFileDirItem::SaveBinary(QDataStream &flujo) const
{
    // The count must directly precede the children, because Lee() relies on it to find where this
    // item's branch ends.
    flujo << m_szNombre << m_nEstilos << m_nPosicion << m_nSizePack << m_nSize << qint32(m_items.size());
    for (VCMultiFileDirItem const *pItem : m_items)
        pItem->SaveBinary(flujo);
}

void VCMultiFileDirItem::InitFrom(QFileInfo const &info)
{
    m_szNombre = info.fileName();
    m_nEstilos = GetEstilosFromFileInfo(info);
    m_nPosicion = 0;
    m_nSizePack = m_nSize = info.size();
    m_dtModificado = info.lastModified();
}

quint16 VCMultiFileDirItem::GetEstilosFromFileInfo(QFileInfo const &info)
{
    // A hidden, read-only folder gives 1 | 2 | 4 = 7. Comprimido isn't set here, as it depends on
    // how the data is stored.
    return quint16((info.isDir() ? Carpeta : 0) | (info.isWritable() ? 0 : SoloLectura) | (info.isHidden() ? Oculto : 0));
}

VCMultiFileDirItem *VCMultiFileDirItem::NewItem()
{
    m_items.append(new VCMultiFileDirItem(this));
    return m_items.last();
}

VCMultiFileDirItem *VCMultiFileDirItem::NewItemCarpeta(QString const &szNombre)
{
    VCMultiFileDirItem *pItem = NewItem();
    pItem->m_szNombre = szNombre;
    pItem->m_nEstilos = Carpeta;
    return pItem;
}

VCMultiFileDirItem *VCMultiFileDirItem::NewItemFile(QString const &szPath, quint16 nEstilos, qint64 nPosicion, qint64 nSizePack,
                                                    qint64 nSize, QDateTime const &dtModificado)
{
    // "a/b/c.txt" leaves the folders a and b in the list and c.txt as the name.
    QStringList aszPartes = szPath.split(QLatin1Char('/'));
    const QString szNombre = aszPartes.takeLast();
    VCMultiFileDirItem *pCarpeta = this;
    for (QString const &szParte : qAsConst(aszPartes)) {
        VCMultiFileDirItem *pDentro = pCarpeta->GetItemCarpeta(szParte);
        pCarpeta = pDentro ? pDentro : pCarpeta->NewItemCarpeta(szParte);
    }
    VCMultiFileDirItem *pItem = pCarpeta->NewItem();
    pItem->m_szNombre = szNombre;
    // The new item is a file, so a folder bit from the caller is dropped. Otherwise
    // GetItemCarpeta() could descend into it.
    pItem->m_nEstilos = nEstilos & ~Carpeta;
    pItem->m_nPosicion = nPosicion;
    pItem->m_nSizePack = nSizePack;
    pItem->m_nSize = nSize;
    pItem->m_dtModificado = dtModificado;
    return pItem;
}

// Skips files, so a file with the same name doesn't hide a folder. GetItem() accepts both kinds.
VCMultiFileDirItem *VCMultiFileDirItem::GetItemCarpeta(QString const &szNombre) const
{
    const auto esElla = [&](VCMultiFileDirItem const *pItem) { return pItem->EsCarpeta() && pItem->m_szNombre == szNombre; };
    const auto it = std::find_if(m_items.begin(), m_items.end(), esElla);
    return it == m_items.end() ? nullptr : *it;
}

VCMultiFileDirItem *VCMultiFileDirItem::GetItem(QString const &szNombre) const
{
    const auto it = std::find_if(m_items.begin(), m_items.end(), [&](auto const *pItem) { return pItem->m_szNombre == szNombre; });
    return it == m_items.end() ? nullptr : *it;
}

VCMultiFileDirItem *VCMultiFileDirItem::GetItemFromPath(QString const &szPath) const
{
    QStringList aszPartes = szPath.split(QLatin1Char('/'));
    const QString szNombre = aszPartes.takeLast();
    VCMultiFileDirItem const *pCarpeta = this;
    // Once a folder is missing, the null is carried through to the end. A path without "/" skips
    // this loop and is searched directly here.
    for (QString const &szParte : qAsConst(aszPartes))
        pCarpeta = pCarpeta ? pCarpeta->GetItemCarpeta(szParte) : nullptr;
    return pCarpeta ? pCarpeta->GetItem(szNombre) : nullptr;
}

void VCMultiFileDirItem::DeleteItem(unsigned int nIndex)
{
    // A negative index passed by a caller turns into a large unsigned number and is ignored too.
    if (nIndex < unsigned(m_items.size()))
        delete m_items.takeAt(int(nIndex));
}

// Leaves out the item's own size. Files of 100 and 50 bytes beside a new folder holding one of 30
// give 150, or 180 if recursive.
qint64 VCMultiFileDirItem::CalculaSizePackItems(bool bRecursivo) const
{
    qint64 nSize = 0;
    for (VCMultiFileDirItem const *pItem : m_items)
        nSize += pItem->m_nSizePack + (bRecursivo ? pItem->CalculaSizePackItems(true) : 0);
    return nSize;
}
