/*
 * Presents the directory of a package as a tree with names, sizes and dates. setRootItem() makes
 * the package's root item the only top row, and CargarNodo() adds the contents of a folder when
 * its rows are needed. The rows hold plain pointers to the directory items, so the items must
 * exist for as long as the model shows them.
 */
#include "vcmultifiledirmodel.h"
#include "boxes/packages/vcmultifilediritem.h"
#include "shell/itemviews/vctreeitem.h"
#include "shell/vcgestorrecursos.h"
#include <QCoreApplication>
#include <QLocale>

VCMultiFileDirModel::VCMultiFileDirModel(QObject *pParent) : VCTreeModel(pParent)
{
    // The order must match the column numbers that GetTexto() tests.
    headerLabels << tr("Nombre") << tr("Tamaño comprimido") << tr("Tamaño real") << tr("Modificado");
}

void VCMultiFileDirModel::setRootItem(VCMultiFileDirItem const *pRoot)
{
    beginResetModel();
    m_pRoot = pRoot;
    // Clears the old rows inside the reset; with a null root item the tree then stays empty.
    root->ReinitRoot(nullptr);
    CargarNodo(root);
    endResetModel();
}

void VCMultiFileDirModel::CargarNodo(VCTreeItem *pNodo) const
{
    if (pNodo != root) {
        for (VCMultiFileDirItem *pItem : qAsConst(static_cast<VCMultiFileDirItem *>(pNodo->data)->m_items))
            pNodo->AddChild(pItem);
    } else if (m_pRoot) {
        pNodo->AddChild(const_cast<VCMultiFileDirItem *>(m_pRoot));
    }
    // Set for empty folders as well, which marks them as done.
    pNodo->loaded = true;
}

VCMultiFileDirItem *VCMultiFileDirModel::getItem(QModelIndex const &index) const
{
    return index.isValid() ? static_cast<VCMultiFileDirItem *>(ItemDeIndex(index)->data) : nullptr;
}

QModelIndex VCMultiFileDirModel::getItemIndex(QString const &szPath) const
{
    return getItemIndex(m_pRoot ? m_pRoot->GetItemFromPath(szPath) : nullptr);
}

// Also finds items in folders that no view has opened yet: rowCount() loads them.
QModelIndex VCMultiFileDirModel::getItemIndex(VCMultiFileDirItem const *pItem) const
{
    if (!pItem || !m_pRoot)
        return {};
    if (pItem == m_pRoot)
        return index(0, 0);
    // Climbs through the parents until it meets the root item, then builds the indexes on the way
    // back. An item of another directory reaches a null parent and gives an invalid index.
    const QModelIndex carpeta = getItemIndex(pItem->m_pPadre);
    if (!carpeta.isValid() || rowCount(carpeta) == 0)
        return {};
    // The position in m_items is the row number, because CargarNodo() adds the children in that
    // order; the list must not be reordered while its rows are loaded.
    return index(pItem->m_pPadre->m_items.indexOf(const_cast<VCMultiFileDirItem *>(pItem)), 0, carpeta);
}

QString VCMultiFileDirModel::FormatFileSize(unsigned long long nBytes) const
{
    if (nBytes < 1024)
        return QCoreApplication::translate("QFileSystemModel", "%1 byte(s)").arg(QLocale().toString(nBytes));
    // 1536 bytes give 1.50 KB. For 3000000, the first division gives 2929.69, so the loop divides
    // again and moves to M: 2.86 MB. The loop stops at T, the last letter, so larger sizes remain
    // in TB with a bigger number.
    double dUnidades = double(nBytes) / 1024;
    char const *pcUnidad = "KMGT";
    for (; dUnidades >= 1024 && pcUnidad[1]; pcUnidad++)
        dUnidades /= 1024;
    return QStringLiteral("%1 %2B").arg(QLocale().toString(dUnidades, 'f', 2), QLatin1String(pcUnidad, 1));
}

QVariant VCMultiFileDirModel::GetTexto(VCMultiFileDirItem const &item, int nColumna) const
{
    if (nColumna == eColNombre)
        return item.m_szNombre;
    // Folders show only their name.
    if (item.EsCarpeta())
        return {};
    if (nColumna == eColModificado)
        return item.m_dtModificado;
    return FormatFileSize(quint64(nColumna == eColSizePack ? item.m_nSizePack : item.m_nSize));
}

QVariant VCMultiFileDirModel::data(QModelIndex const &index, int nRole) const
{
    using R = VCGestorRecursos;
    VCMultiFileDirItem const *pItem = getItem(index);
    if (!pItem)
        return {};
    if (nRole == Qt::DisplayRole)
        return GetTexto(*pItem, index.column());
    if (nRole == Qt::DecorationRole && index.column() == eColNombre) {
        const R::EIdIcono eDeFichero = pItem->m_nEstilos & VCMultiFileDirItem::Comprimido ? R::sf_zip_box : R::sf_defecto;
        return GetGestorRecursos()->GetIcono(pItem->EsCarpeta() ? R::tg_carpeta : eDeFichero);
    }
    if (nRole == Qt::FontRole && pItem->EsCarpeta())
        return FuenteNegrita();
    // Converted to int, the type in which item views expect the alignment.
    if (nRole == Qt::TextAlignmentRole && (index.column() == eColSizePack || index.column() == eColSize))
        return int(Qt::AlignRight | Qt::AlignVCenter);
    return {};
}

QVariant VCMultiFileDirModel::headerData(int nSeccion, Qt::Orientation eOrientacion, int nRole) const
{
    // Centres the headings of the two size columns, whose cells are right-aligned; the base class
    // answers everything else.
    if (eOrientacion == Qt::Horizontal && nRole == Qt::TextAlignmentRole && (nSeccion == eColSizePack || nSeccion == eColSize))
        return int(Qt::AlignCenter);
    return VCTreeModel::headerData(nSeccion, eOrientacion, nRole);
}
