/*
 * Builds a tree of boxes and project folders, one level at a time, starting from a box that it
 * doesn't own. The root's children are boxes: m_pCaja itself in ePropia mode, otherwise those it
 * inherits from. Folders hang only from boxes or other folders, so climbing from a valid index
 * always meets a box. The constructor leaves the tree empty, so Reinit has to be called once the
 * mode is set.
 */
#include "vcmapcajaherenciamodel.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "browse/pickers/filasselector.h"

VCMapCajaHerenciaModel::VCMapCajaHerenciaModel(VCMapCaja const *pCaja, bool bSoloDirecta, bool bConCarpetas, QObject *pParent)
    : VCTreeModel(pParent), m_pCaja(pCaja), m_bSoloDirecta(bSoloDirecta), m_bConCarpetas(bConCarpetas)
{
    headerLabels = QStringList {tr("Nombre")};
}

void VCMapCajaHerenciaModel::Reinit()
{
    beginResetModel();
    root->ReinitRoot(nullptr);
    CargarNodo(root);
    endResetModel();
}

void VCMapCajaHerenciaModel::CuelgaHeredadas(VCTreeItem *pItem, VCMapCaja const *pCaja)
{
    for (QString const &szID : pCaja->m_aIDCajasHeredadas) {
        // Boxes that aren't loaded are left out, so a row number here need not match the place in
        // m_aIDCajasHeredadas.
        if (VCMapCaja *pHeredada = GetEstibador()->GetCaja(szID))
            pItem->AddChild(pHeredada, eCaja);
    }
}

void VCMapCajaHerenciaModel::CuelgaCarpetas(VCTreeItem *pItem, VCProyectoCarpeta const &carpeta)
{
    for (VCProyectoItem *pHijo : carpeta.GetItems()) {
        // The cast comes before the pointer is stored, since the item's data is untyped and is
        // later read back as a VCProyectoCarpeta.
        if (pHijo->EsCarpeta())
            pItem->AddChild(static_cast<VCProyectoCarpeta *>(pHijo), eCarpeta);
    }
}

void VCMapCajaHerenciaModel::CargarNodo(VCTreeItem *pItem) const
{
    pItem->loaded = true;
    const bool bPropia = m_nModo == ePropia;
    if (!m_pCaja)
        return;
    if (pItem == root && bPropia) {
        FilasSelector::Cuelga(root, m_pCaja, eCaja);
    } else if (pItem == root) {
        CuelgaHeredadas(root, m_pCaja);
    } else if (pItem->tag == eCaja) {
        auto const *pCaja = static_cast<VCMapCaja *>(pItem->data);
        // If m_pCaja inherits from B and B from C, the root shows B, and C appears below it only
        // when m_bSoloDirecta is false.
        if (!bPropia && !m_bSoloDirecta && !FilasSelector::RepiteAscendiente(pItem))
            CuelgaHeredadas(pItem, pCaja);
        // In ePropia mode the folders are shown whatever m_bConCarpetas says.
        if (bPropia || m_bConCarpetas)
            CuelgaCarpetas(pItem, pCaja->m_carpetaProyecto);
    } else if (!bPropia) {
        // Outside ePropia mode a folder node exists only if m_bConCarpetas let its box load it, so
        // the flag isn't tested again. In ePropia mode the tree ends at the top folders of the
        // box.
        CuelgaCarpetas(pItem, *static_cast<VCProyectoCarpeta *>(pItem->data));
    }
}

VCMapCaja *VCMapCajaHerenciaModel::GetCajaAt(QModelIndex const &index) const
{
    if (!index.isValid())
        return nullptr;
    // A folder yields the box it belongs to: two folders deep, the call climbs two parents before
    // it finds the eCaja tag.
    return ItemDeIndex(index)->tag == eCaja ? static_cast<VCMapCaja *>(ItemDeIndex(index)->data) : GetCajaAt(index.parent());
}

VCProyectoCarpeta *VCMapCajaHerenciaModel::GetCarpetaAt(QModelIndex const &index) const
{
    return index.isValid() && ItemDeIndex(index)->tag == eCarpeta ? static_cast<VCProyectoCarpeta *>(ItemDeIndex(index)->data) : nullptr;
}

QVariant VCMapCajaHerenciaModel::data(QModelIndex const &index, int nRole) const
{
    // An invalid index has column -1 and leaves here, so the code below can use the result of
    // GetCajaAt without a null test.
    if (index.column() != 0)
        return QVariant();
    VCProyectoCarpeta const *pCarpeta = GetCarpetaAt(index);
    if (nRole == Qt::DisplayRole)
        return pCarpeta ? pCarpeta->m_szTitulo : GetCajaAt(index)->m_szNombre;
    if (nRole != Qt::DecorationRole)
        return QVariant();
    QString szIcono;
    if (pCarpeta)
        VCProyectoCarpeta::GetMimeSourceIcos(pCarpeta->m_nIcono, szIcono);
    else
        GetCajaAt(index)->GetNameMimeSourceCajaTipo(szIcono, 1);
    return FilasSelector::Icono(szIcono);
}
