/*
 * Shows the stored boxes of a site as a tree of at most two levels. SetSitio loads a new list of
 * boxes, which the model owns, and rebuilds the root from it. An inherited row has no box of its
 * own: its data is the box that inherits, and its row number is the index into that box's lists of
 * inherited IDs, names and versions. GetTexto and data rely on that pairing.
 */
#include "vcdirsitiomodel.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "browse/pickers/filasselector.h"
#include "tinta.h"

VCDirSitioModel::VCDirSitioModel(QObject *pParent) : VCTreeModel(pParent)
{
    headerLabels = QStringList {tr("Proyecto"), tr("Versión"), tr("Fecha / Hora"), tr("Historia")};
}

VCDirSitioModel::~VCDirSitioModel()
{
    qDeleteAll(m_aCajas);
}

void VCDirSitioModel::SetSitio(VCSitio *pSitio, int nFiltro)
{
    QList<VCMapCaja *> cajas;
    GetEstibador()->LoadDirSitio(pSitio, cajas);
    beginResetModel();
    m_nFiltro = nFiltro;
    // The tree items point to the boxes in m_aCajas, so they are dropped before the old boxes are
    // deleted.
    root->ReinitRoot(nullptr);
    qDeleteAll(std::exchange(m_aCajas, cajas));
    CargarNodo(root);
    endResetModel();
}

void VCDirSitioModel::RemoveAllCajas()
{
    SetSitio(nullptr, m_nFiltro);
}

VCMapCaja *VCDirSitioModel::GetCaja(QModelIndex const &index) const
{
    // The tag is checked because the data of an inherited row is the box that inherits, which
    // would be the wrong answer.
    return index.isValid() && ItemDeIndex(index)->tag == eCaja ? static_cast<VCMapCaja *>(ItemDeIndex(index)->data) : nullptr;
}

void VCDirSitioModel::CargarNodo(VCTreeItem *pItem) const
{
    pItem->loaded = true;
    if (pItem == root) {
        for (VCMapCaja *pCaja : m_aCajas) {
            // A box of any type other than CajaDatos counts as eAplicacion.
            if (m_nFiltro == eTodas || m_nFiltro == (pCaja->m_eTipoCaja == VCMapCaja::CajaDatos ? eDatos : eAplicacion))
                root->AddChild(pCaja, eCaja);
        }
    } else if (pItem->tag == eCaja && m_bMostrarHerencia) {
        // Three inherited IDs give rows 0 to 2, all with the same data. m_bMostrarHerencia is read
        // when the node is loaded, so set it before SetSitio.
        for (int n = static_cast<VCMapCaja *>(pItem->data)->m_aIDCajasHeredadas.size(); n > 0; n--)
            pItem->AddChild(pItem->data, eHeredada);
    }
}

QVariant VCDirSitioModel::GetTexto(QModelIndex const &index) const
{
    auto const *pCaja = static_cast<VCMapCaja *>(ItemDeIndex(index)->data);
    if (ItemDeIndex(index)->tag == eHeredada) {
        // value() returns an empty value past the end of a list, so an inherited row stays blank
        // in the columns after the version.
        return QVariantList {pCaja->m_aNombresCajasHeredadas.value(index.row()), pCaja->m_aVersionesCajasHeredadas.value(index.row())}
            .value(index.column());
    }
    return QVariantList {pCaja->m_szNombre, pCaja->m_szVersion, pCaja->m_dtGuardada, unsigned(pCaja->m_nHistoria),
                         pCaja->GetUsuarioBloqueo()}.value(index.column());
}

QVariant VCDirSitioModel::data(QModelIndex const &index, int nRole) const
{
    if (!index.isValid())
        return QVariant();
    auto const *pCaja = static_cast<VCMapCaja *>(ItemDeIndex(index)->data);
    const bool bHeredada = ItemDeIndex(index)->tag == eHeredada;
    const QString szID = bHeredada ? pCaja->m_aIDCajasHeredadas.value(index.row()) : pCaja->m_szID;
    if (nRole == Qt::DisplayRole)
        return GetTexto(index);
    // The boxes here are the model's own objects, so whether one is loaded has to be looked up by
    // ID in the registry.
    if (nRole == Qt::ForegroundRole)
        return TintaLegible(!m_bMarcarCargadas ? Qt::black : GetEstibador()->GetCaja(szID) ? Qt::darkGray : Qt::blue);
    if (nRole == Qt::FontRole && m_bMarcarCargadas)
        return FilasSelector::Fuente(!GetEstibador()->GetCaja(szID));
    if (nRole != Qt::DecorationRole || index.column() != 0)
        return QVariant();
    QString szIcono;
    if (m_bIconosBloqueo && !bHeredada)
        pCaja->GetNameMimeSourceCajaTipoConLocks(szIcono, 0);
    else
        VCMapCaja::GetNameMimeSourceCajaTipo(bHeredada ? VCMapCaja::GetTipoCajaFromID(szID) : pCaja->m_eTipoCaja, szIcono, 0);
    return FilasSelector::Icono(szIcono);
}
