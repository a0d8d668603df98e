/*
 * Presents loaded boxes as a tree and writes edited names and versions straight back to them. The
 * constructor and Reinit fill the root; further boxes come in one at a time through AddCaja. Items
 * hold plain pointers that the model doesn't own, and an inherited box that isn't loaded is a null
 * pointer. GetCaja passes that null on, so its callers have to expect it.
 */
#include "vcestibadormodel.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "browse/pickers/filasselector.h"
#include "editviews/base/edicion.h"
#include "services/sessions/vcsitio.h"

VCEstibadorModel::VCEstibadorModel(QObject *pParent) : VCTreeModel(pParent)
{
    headerLabels = QStringList {tr("Proyecto"), tr("Versión"), tr("Solución"), tr("Usuario")};
    Reinit();
}

void VCEstibadorModel::Reinit()
{
    beginResetModel();
    root->ReinitRoot(nullptr);
    CargarNodo(root);
    endResetModel();
}

VCTreeItem *VCEstibadorModel::AddCaja(VCMapCaja *pCaja)
{
    // The new row goes last: with 4 rows present it becomes row 4. The begin and end calls must
    // enclose AddChild so that attached views stay in step.
    beginInsertRows(QModelIndex(), rowCount(), rowCount());
    VCTreeItem *pItem = root->AddChild(pCaja, eCaja);
    endInsertRows();
    return pItem;
}

VCMapCaja *VCEstibadorModel::GetCaja(QModelIndex const &index) const
{
    return index.isValid() ? static_cast<VCMapCaja *>(ItemDeIndex(index)->data) : nullptr;
}

void VCEstibadorModel::CargarNodo(VCTreeItem *pItem) const
{
    pItem->loaded = true;
    if (pItem == root) {
        for (VCMapCaja *pCaja : GetEstibador()->GetAllCajas()) {
            if (pCaja->m_bCreadaPorScript)
                root->AddChild(pCaja, eCaja);
        }
    } else if (pItem->data && !FilasSelector::RepiteAscendiente(pItem)) {
        // The child is added even if GetCaja returns null, so that a box that isn't loaded still
        // has a row, with ? as its name. The RepiteAscendiente test above matters because nothing
        // else here would end a circle of boxes that inherit from each other.
        for (QString const &szID : qAsConst(static_cast<VCMapCaja *>(pItem->data)->m_aIDCajasHeredadas))
            pItem->AddChild(GetEstibador()->GetCaja(szID), eHeredada);
    }
}

QVariant VCEstibadorModel::data(QModelIndex const &index, int nRole) const
{
    VCMapCaja const *pCaja = GetCaja(index);
    // An invalid index comes here too; its column is -1, so it gets an empty value and no question
    // mark.
    if (!pCaja)
        return nRole == Qt::DisplayRole && index.column() == eNombre ? QStringLiteral("?") : QVariant();
    // EditRole gives the same value as DisplayRole, so an editor opens with the present text.
    if (nRole == Qt::DisplayRole || nRole == Qt::EditRole) {
        // The column is the index into this list, so its order must follow EColumna.
        return QVariantList {pCaja->m_szNombre, pCaja->m_szVersion, pCaja->m_pSitio ? pCaja->m_pSitio->m_szNombre : QVariant(),
                             pCaja->GetUsuarioBloqueo()}.value(index.column());
    }
    // The partial check is a sign that the box has changes. Users can't alter it, because setData
    // refuses this role.
    if (nRole == Qt::CheckStateRole && index.column() == eNombre)
        return int(pCaja->IsModified() ? Qt::PartiallyChecked : Qt::Unchecked);
    QString szIcono;
    if (nRole == Qt::DecorationRole && index.column() == eNombre)
        pCaja->GetNameMimeSourceCajaTipoConLocks(szIcono, 0);
    else if (nRole == Qt::DecorationRole && index.column() == eSolucion && pCaja->m_pSitio)
        VCSitio::GetMimeSourceIcos(pCaja->m_pSitio->m_nEstilo, szIcono);
    return szIcono.isEmpty() ? QVariant() : FilasSelector::Icono(szIcono);
}

Qt::ItemFlags VCEstibadorModel::flags(QModelIndex const &index) const
{
    if (!index.isValid())
        return Qt::ItemIsEnabled;
    // The comparison needs name and version to stay the first columns, 0 and 1.
    const bool bEditable = m_bEditable && index.column() <= eVersion && PuedeModificarse(GetCaja(index));
    return VCTreeModel::flags(index).setFlag(Qt::ItemIsEditable, bEditable);
}

bool VCEstibadorModel::setData(QModelIndex const &index, QVariant const &valor, int nRole)
{
    VCMapCaja *pCaja = GetCaja(index);
    if (nRole != Qt::EditRole || !PuedeModificarse(pCaja))
        return false;
    if (index.column() <= eVersion) {
        (index.column() == eNombre ? pCaja->m_szNombre : pCaja->m_szVersion) = valor.toString();
        pCaja->SetModified();
    }
    emit dataChanged(index, index);
    return true;
}
