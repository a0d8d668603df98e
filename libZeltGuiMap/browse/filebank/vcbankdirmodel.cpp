#include "vcbankdirmodel.h"
#include "boxes/files/vcbankfile.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/sendasscript.h"
#include "boxes/vcmapcaja.h"
#include "browse/pickers/filasselector.h"
#include "ficheros.h"
#include "shell/vcgestorrecursos.h"
#include <QDir>

VCBankDirModel::VCBankDirModel(QObject *pParent) : VCTreeModel(pParent)
{
    headerLabels = QStringList {tr("Nombre"), tr("Modificado"), tr("Tamaño")};
}

void VCBankDirModel::setBankDir(VCBankDir *pDir, bool bConRaiz)
{
    Reinicia(pDir, pDir && bConRaiz ? QList<VCBankDir const *> {pDir} : QList<VCBankDir const *>());
}

void VCBankDirModel::setBankDir(QList<VCBankDir const *> const &bancos)
{
    Reinicia(nullptr, bancos);
}

void VCBankDirModel::Reinicia(VCBankDir *pDir, QList<VCBankDir const *> const &raices)
{
    beginResetModel();
    m_pBankDir = pDir;
    m_aRaices = raices;
    if (pDir)
        pDir->sort();
    root->ReinitRoot(pDir);
    CargarNodo(root);
    endResetModel();
}

void VCBankDirModel::CargarNodo(VCTreeItem *pItem) const
{
    pItem->loaded = true;
    if (pItem == root && !m_aRaices.isEmpty()) {
        for (VCBankItem const *pRaiz : m_aRaices)
            FilasSelector::Cuelga(root, pRaiz, eNodoCarpeta);
    } else if (pItem->data && pItem->tag != eNodoFichero) {
        CargarHijosNodoDir(pItem, GetDir(pItem));
    }
}

void VCBankDirModel::CargarHijosNodoDir(VCTreeItem *pItem, VCBankDir const *pDir) const
{
    for (VCBankItem *pHijo : pDir->GetItems()) {
        if (!pHijo->EsHistoria())
            pItem->AddChild(pHijo, pHijo->EsCarpeta() ? eNodoCarpeta : eNodoFichero);
    }
}

// --- Finding -----------------------------------------------------------------------------------------------------------

int VCBankDirModel::getTipoNodo(QModelIndex const &index) const
{
    return index.isValid() ? FilasSelector::Nodo(index)->tag : eNodoNinguno;
}

VCBankItem *VCBankDirModel::getBankItem(QModelIndex const &index) const
{
    return index.isValid() ? static_cast<VCBankItem *>(FilasSelector::Nodo(index)->data) : nullptr;
}

VCBankDir *VCBankDirModel::GetDir(VCTreeItem const *pCarpeta) const
{
    return static_cast<VCBankDir *>(static_cast<VCBankItem *>(pCarpeta->data));
}

QModelIndex VCBankDirModel::GetIndexByPath(QString const &szPath) const
{
    QModelIndex hallado;
    for (QString const &szNombre : szPath.split(QLatin1Char('/'))) {
        const int nFilas = rowCount(hallado);
        int nFila = 0;
        while (nFila < nFilas && getBankItem(index(nFila, 0, hallado))->m_szNombre != szNombre)
            nFila++;
        if (nFila == nFilas)
            break;
        hallado = index(nFila, 0, hallado);
    }
    return hallado;
}

// --- Editing -----------------------------------------------------------------------------------------------------------

bool VCBankDirModel::EsEditable() const
{
    if (!m_pBankDir)
        return false;
    VCMapCaja const *pCaja = static_cast<VCBankDir *>(m_pBankDir->GetItemRaiz())->m_pCaja;
    return !pCaja || pCaja->m_bBloqueada;
}

bool VCBankDirModel::EsItemEditable(QModelIndex const &index) const
{
    return index.isValid() && EsEditable() && getBankItem(index) != m_pBankDir;
}

// Returns the folder at this index, or the folder that contains the file there. Null: nothing may be changed. Loads the
// folder's rows, so that new ones can be appended.
VCTreeItem *VCBankDirModel::GetDestino(QModelIndex const &junto) const
{
    if (!EsEditable())
        return nullptr;
    VCTreeItem *pItem = junto.isValid() ? FilasSelector::Nodo(junto) : m_aRaices.isEmpty() ? root : root->children.first();
    if (pItem->tag == eNodoFichero)
        pItem = pItem->parent;
    if (!pItem->loaded)
        CargarNodo(pItem);
    return pItem;
}

// Adds a row for the folder's last item: the bank appends new items.
QModelIndex VCBankDirModel::MuestraUltimo(VCTreeItem *pCarpeta)
{
    VCBankItem *pNuevo = GetDir(pCarpeta)->GetItems().last();
    beginInsertRows(GetIndexItem(pCarpeta), pCarpeta->children.size(), pCarpeta->children.size());
    VCTreeItem *pItem = pCarpeta->AddChild(pNuevo, pNuevo->EsCarpeta() ? eNodoCarpeta : eNodoFichero);
    endInsertRows();
    return GetIndexItem(pItem);
}

void VCBankDirModel::QuitaFila(VCTreeItem *pItem)
{
    beginRemoveRows(GetIndexItem(pItem->parent), pItem->GetRow(), pItem->GetRow());
    delete pItem;
    endRemoveRows();
}

void VCBankDirModel::SigueSenda(QString const &szAntes, VCBankItem const *pItem)
{
    CambiaSendaScript(szAntes, pItem->GetFullPath());
    emit sendaCambiada();
}

QModelIndex VCBankDirModel::NuevaCarpeta(QModelIndex const &carpeta)
{
    VCTreeItem *pDestino = getTipoNodo(carpeta) == eNodoFichero ? nullptr : GetDestino(carpeta);
    if (!pDestino)
        return QModelIndex();
    GetDir(pDestino)->NewItemDir(tr("Nueva carpeta"));
    return MuestraUltimo(pDestino);
}

QModelIndex VCBankDirModel::NuevoFichero(QModelIndex const &carpeta, char const *pszExtension)
{
    VCTreeItem *pDestino = getTipoNodo(carpeta) == eNodoFichero ? nullptr : GetDestino(carpeta);
    if (!pDestino)
        return QModelIndex();
    GetDir(pDestino)->NewItemFile(tr("Nuevo") + QLatin1Char('.') + QString::fromUtf8(pszExtension));
    return MuestraUltimo(pDestino);
}

QModelIndex VCBankDirModel::ImportarDir(QModelIndex const &junto, QDir const &dir, QStringList *pOmitidos)
{
    VCTreeItem *pDestino = GetDestino(junto);
    if (!pDestino || !dir.exists() || !EsNombrePlano(dir.dirName()))
        return QModelIndex();
    GetDir(pDestino)->ImportDirFromDisco(dir, pOmitidos);
    return MuestraUltimo(pDestino);
}

QModelIndex VCBankDirModel::ImportarFichero(QModelIndex const &junto, QString const &szPath)
{
    VCTreeItem *pDestino = GetDestino(junto);
    return pDestino && GetDir(pDestino)->ImportFileFromDisco(szPath) ? MuestraUltimo(pDestino) : QModelIndex();
}

QModelIndex VCBankDirModel::MoverItem(QModelIndex const &origen, QModelIndex const &junto)
{
    if (!EsItemEditable(origen))
        return QModelIndex();
    VCTreeItem *pDestino = GetDestino(junto);
    VCBankItem *pMovido = getBankItem(origen);
    VCBankDir *pDesde = pMovido->GetParent();
    const QString szAntes = pMovido->GetFullPath();
    // Names in a folder must differ, because a path finds only the first item.
    if (GetDir(pDestino)->ExisteItemName(pMovido->m_szNombre)) {
        if (GetDir(pDestino) != pDesde)
            emit nombreRechazado(pMovido->m_szNombre);
        return QModelIndex();
    }
    if (!pDesde->MoverItem(pDesde->GetIndexItem(pMovido), GetDir(pDestino)))
        return QModelIndex();
    QuitaFila(FilasSelector::Nodo(origen));
    SigueSenda(szAntes, pMovido);
    return MuestraUltimo(pDestino);
}

void VCBankDirModel::EliminarItemAt(QModelIndex const &index)
{
    if (!EsItemEditable(index))
        return;
    VCBankItem *pItem = getBankItem(index);
    QuitaFila(FilasSelector::Nodo(index));
    pItem->GetParent()->DeleteItem(uint(pItem->GetParent()->GetIndexItem(pItem)));
}

bool VCBankDirModel::setData(QModelIndex const &index, QVariant const &valor, int nRole)
{
    if (nRole != Qt::EditRole || !flags(index).testFlag(Qt::ItemIsEditable))
        return false;
    VCBankItem *pItem = getBankItem(index);
    const QString szNombre = valor.toString();
    if (!EsNombrePlano(szNombre) || pItem->GetParent()->ExisteItemName(szNombre)) {
        if (szNombre != pItem->m_szNombre)
            emit nombreRechazado(szNombre);
        return false;
    }
    const QString szAntes = pItem->GetFullPath();
    pItem->m_szNombre = szNombre;
    pItem->SetModified();
    SigueSenda(szAntes, pItem);
    emit dataChanged(index, index.siblingAtColumn(eSize));
    return true;
}

Qt::ItemFlags VCBankDirModel::flags(QModelIndex const &index) const
{
    return VCTreeModel::flags(index).setFlag(Qt::ItemIsEditable, index.column() == eNombre && EsItemEditable(index));
}

// --- Cells -------------------------------------------------------------------------------------------------------------

// Returns the box of a bank's root, which has the box's identifier as its name. Returns null for other items.
static VCMapCaja const *CajaDeRaizBanco(VCBankItem const *pItem)
{
    return pItem->GetParent() ? nullptr : GetEstibador()->GetCaja(pItem->m_szNombre);
}

QString VCBankDirModel::GetPathIconItem(VCBankItem const *pItem)
{
    static const QStringList aszConIcono {"svg", "qml", "html", "jpg", "js", "png"};
    const QString szExtension = pItem->GetExtension();
    return GetGestorRecursos()->GetPathResource("sf_" + (aszConIcono.contains(szExtension) ? szExtension : "defecto"), 0);
}

QIcon VCBankDirModel::getIconItem(VCBankItem const *pItem) const
{
    return FilasSelector::Icono(GetPathIconItem(pItem));
}

QIcon VCBankDirModel::getIconItem(QModelIndex const &index) const
{
    if (getTipoNodo(index) == eNodoFichero)
        return getIconItem(getBankItem(index));
    if (!index.isValid())
        return GetGestorRecursos()->GetIcono(VCGestorRecursos::sf_defecto);
    VCMapCaja const *pCaja = CajaDeRaizBanco(getBankItem(index));
    if (!pCaja)
        return GetGestorRecursos()->GetIcono(VCGestorRecursos::tg_carpeta);
    return GetGestorRecursos()->GetIcono(pCaja->m_eTipoCaja == VCMapCaja::CajaAplicacion ? VCGestorRecursos::mc_app
                                                                                         : VCGestorRecursos::mc_db);
}

QVariant VCBankDirModel::GetTexto(VCBankItem const *pItem, int nColumna) const
{
    if (nColumna == eNombre) {
        VCMapCaja const *pCaja = CajaDeRaizBanco(pItem);
        return pCaja ? FilasSelector::NombreYVersion(pCaja) : pItem->m_szNombre;
    }
    if (pItem->EsCarpeta())
        return QVariant();
    if (nColumna == eModificado)
        return QLocale::system().toString(pItem->m_dtModificado, QLocale::ShortFormat);
    return tr("%1 KB").arg((qint64(static_cast<VCBankFile const *>(pItem)->m_baContenido.size()) + 1023) / 1024);
}

QVariant VCBankDirModel::data(QModelIndex const &index, int nRole) const
{
    VCBankItem const *pItem = getBankItem(index);
    if (!pItem)
        return QVariant();
    switch (nRole) {
    case Qt::DisplayRole:
    case Qt::EditRole: return GetTexto(pItem, index.column());
    case Qt::DecorationRole: return index.column() == eNombre ? getIconItem(index) : QVariant();
    case Qt::ForegroundRole: return pItem->m_nFlags & VCBankItem::EnDiscoCliente ? QColor(32, 128, 192) : QVariant();
    case Qt::FontRole: return pItem == m_pBankDir && index.column() == eNombre ? FilasSelector::Fuente(true) : QVariant();
    case Qt::TextAlignmentRole: return !pItem->EsCarpeta() && index.column() == eSize ? int(Qt::AlignRight | Qt::AlignVCenter)
                                                                                      : QVariant();
    default: return QVariant();
    }
}
