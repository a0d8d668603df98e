#include "vcdosdirmodel.h"
#include "boxes/files/vccarpetacompartida.h"
#include "boxes/files/vcdosdir.h"
#include "boxes/files/vcdosfileinfo.h"
#include "browse/pickers/filasselector.h"
#include "protocol/remotodisco.h"
#include "shell/vcwaitcursor.h"
#include <QLocale>
#include <QSet>

namespace {

VCCarpetaCompartida *CarpetaDeNodo(VCTreeItem const *pItem)
{
    return static_cast<VCCarpetaCompartida *>(pItem->data);
}

VCDosFileInfo *EntradaDeNodo(VCTreeItem const *pItem)
{
    return static_cast<VCDosFileInfo *>(pItem->data);
}

QIcon IconoDeCarpeta(VCCarpetaCompartida const *pCarpeta)
{
    using C = VCCarpetaCompartida;
    const auto filtro = [pCarpeta](C::EAtributo eAtributo, C::EFiltro eFiltro) { return pCarpeta->m_nAtributos & eAtributo ? eFiltro : 0; };
    QString szIcono;
    C::GetMimeSourceIcos(filtro(C::eTerceraClase, C::eFiltroTercera) | filtro(C::eInstanciasDatos, C::eFiltroInstancias)
                             | filtro(C::eDestinoCopias, C::eFiltroCopias), szIcono);
    return FilasSelector::Icono(szIcono);
}

// Returns the names on the path to a row. They can be used after the directories are listed again, unlike an index.
QStringList NombresHasta(QModelIndex index)
{
    QStringList aszNombres;
    for (; index.isValid(); index = index.parent())
        aszNombres.prepend(index.siblingAtColumn(0).data().toString());
    return aszNombres;
}

// Deletes the rows below these nodes. They are listed again when the nodes are next opened.
void VaciaNodos(VCTreeItem *pItem, QSet<VCTreeItem const *> const &nodos)
{
    if (nodos.contains(pItem))
        pItem->DeleteAllChilds();
    for (VCTreeItem *pHijo : qAsConst(pItem->children))
        VaciaNodos(pHijo, nodos);
}
}

VCDosDirModel::VCDosDirModel(QObject *pParent) : VCTreeModel(pParent)
{
    headerLabels = QStringList {tr("Nombre")};
}

VCDosDirModel::~VCDosDirModel()
{
    ClearInfo();
}

void VCDosDirModel::ClearInfo()
{
    qDeleteAll(std::exchange(m_aCarpetas, {}));
    qDeleteAll(std::exchange(m_aListados, {}));
}

void VCDosDirModel::SetInfo(QString const &szServidor, QString const &szEnganche, unsigned char nTipos, QDir::Filters filtros,
                            QDir::SortFlags orden)
{
    QList<VCCarpetaCompartida *> carpetas;
    if (!szServidor.isEmpty()) {
        const VCWaitCursor espera;
        RemotoDiscoLoadCarpetas(szServidor, szEnganche, nTipos, carpetas);
    }
    beginResetModel();
    root->ReinitRoot(nullptr);
    ClearInfo();
    const bool bSinFicheros = filtros && !filtros.testFlag(QDir::Files);
    headerLabels = bSinFicheros ? QStringList {tr("Directorio")} : QStringList {tr("Nombre"), tr("Tamaño"), tr("Fecha modificación")};
    m_szServidor = szServidor;
    m_szEnganche = szEnganche;
    m_filtros = filtros;
    m_orden = orden;
    m_aCarpetas = carpetas;
    CargarNodo(root);
    endResetModel();
}

// --- Rows ----------------------------------------------------------------------------------------------------------------

VCDosDir *VCDosDirModel::Lista(VCTreeItem const *pItem) const
{
    const VCWaitCursor espera;
    auto *pListado = new VCDosDir;
    if (pItem->tag == eDirectorio) {
        pListado->m_szPath = EntradaDeNodo(pItem)->GetAbsolutePath();
    } else {
        VCCarpetaCompartida const *pCarpeta = CarpetaDeNodo(pItem);
        pListado->m_szPath = pCarpeta->m_nAtributos & VCCarpetaCompartida::eTerceraClase ? pCarpeta->m_szPath : pCarpeta->m_szNombre;
    }
    if (!RemotoDiscoLoadDir(m_szServidor, m_szEnganche, *pListado, m_filtros, m_orden))
        pListado->clear();
    m_aListados.append(pListado);
    return pListado;
}

void VCDosDirModel::CuelgaEntradas(VCTreeItem *pItem, VCDosDir const *pListado)
{
    for (VCDosFileInfo *pEntrada : pListado->m_aFicheros) {
        const bool bDirectorio = pEntrada->m_nAtributos & eDosDirectorio;
        pItem->AddChild(pEntrada, bDirectorio ? eDirectorio : eFichero)->loaded = !bDirectorio;
    }
}

void VCDosDirModel::CargarNodo(VCTreeItem *pItem) const
{
    pItem->loaded = true;                                // first: views may paint while a failure is shown
    if (pItem == root) {
        for (VCCarpetaCompartida *pCarpeta : m_aCarpetas)
            root->AddChild(pCarpeta, eCarpeta);
    } else if (pItem->tag != eFichero) {
        CuelgaEntradas(pItem, Lista(pItem));
    }
}

bool VCDosDirModel::hasChildren(QModelIndex const &parent) const
{
    return (parent.isValid() && parent.column() == 0 && !ItemDeIndex(parent)->loaded) || rowCount(parent) > 0;
}

QVariant VCDosDirModel::data(QModelIndex const &index, int nRole) const
{
    if (!index.isValid() || m_szServidor.isEmpty())
        return QVariant();
    VCTreeItem const *pItem = ItemDeIndex(index);
    const bool bTexto = nRole == Qt::DisplayRole, bIcono = nRole == Qt::DecorationRole && index.column() == 0;
    if (pItem->tag == eCarpeta) {
        if (bIcono)
            return IconoDeCarpeta(CarpetaDeNodo(pItem));
        return bTexto && index.column() == 0 ? CarpetaDeNodo(pItem)->m_szNombre : QVariant();
    }
    VCDosFileInfo const *pEntrada = EntradaDeNodo(pItem);
    if (bIcono) {
        QString szIcono;
        pEntrada->GetMimeSourceIcos(szIcono);
        return FilasSelector::Icono(szIcono);
    }
    if (index.column() == 1 && pItem->tag == eFichero) {
        if (nRole == Qt::TextAlignmentRole)
            return int(Qt::AlignRight | Qt::AlignVCenter);
        return bTexto ? tr("%1 KB").arg((quint64(pEntrada->m_nSize) + 1023) / 1024) : QVariant();
    }
    if (bTexto && index.column() == 2)
        return QLocale::system().toString(pEntrada->m_dtModificado, QLocale::ShortFormat);
    return bTexto && index.column() == 0 ? pEntrada->m_szNombre : QVariant();
}

bool VCDosDirModel::Es(QModelIndex const &index, ENodo eNodo) const
{
    return index.isValid() && !m_szServidor.isEmpty() && ItemDeIndex(index)->tag == eNodo;
}

bool VCDosDirModel::EsFichero(QModelIndex const &index) const
{
    return Es(index, eFichero);
}

bool VCDosDirModel::GetPath(QModelIndex const &index, QString &szPath) const
{
    if (GetNombreCarpetaCompartida(index, szPath))
        return true;
    if (!Es(index, eDirectorio) && !Es(index, eFichero))
        return false;
    szPath = EntradaDeNodo(ItemDeIndex(index))->GetAbsolutePath();
    return true;
}

bool VCDosDirModel::GetNombreCarpetaCompartida(QModelIndex const &index, QString &szNombre) const
{
    szNombre = Es(index, eCarpeta) ? CarpetaDeNodo(ItemDeIndex(index))->m_szNombre : QString();
    return Es(index, eCarpeta);
}

bool VCDosDirModel::GetFicherosHijos(QModelIndex const &index, QStringList &aszFicheros)
{
    aszFicheros.clear();
    if (!index.isValid() || m_szServidor.isEmpty())
        return false;
    for (VCTreeItem const *pHijo : qAsConst(ItemDeIndex(index)->children)) {
        if (pHijo->tag == eFichero)
            aszFicheros.append(EntradaDeNodo(pHijo)->GetAbsolutePath());
    }
    return true;
}

QModelIndex VCDosDirModel::GetIndexHijo(QString const &szNombre, QModelIndex const &padre) const
{
    const QModelIndex fila = padre.siblingAtColumn(0);
    for (int n = 0; n < rowCount(fila); n++) {
        if (index(n, 0, fila).data() == szNombre)
            return index(n, 0, fila);
    }
    return QModelIndex();
}

QModelIndex VCDosDirModel::GetIndexDirectorioHijo(QString const &szNombre, QModelIndex const &padre) const
{
    const QModelIndex hijo = GetIndexHijo(szNombre, padre);
    return Es(hijo, eDirectorio) ? hijo : QModelIndex();
}

// --- Shared folders ------------------------------------------------------------------------------------------------------

bool VCDosDirModel::ExisteCarpetaCompartida(QString const &szNombre) const
{
    return GetIndexHijo(szNombre, QModelIndex()).isValid();
}

void VCDosDirModel::GetCarpetasDestinoCopias(QList<VCCarpetaCompartida *> &carpetas)
{
    for (VCCarpetaCompartida *pCarpeta : qAsConst(m_aCarpetas)) {
        if (pCarpeta->m_nAtributos & VCCarpetaCompartida::eDestinoCopias)
            carpetas.append(pCarpeta);
    }
}

void VCDosDirModel::AddCarpetaCompartida(VCCarpetaCompartida const &carpeta)
{
    const int nFila = rowCount();
    beginInsertRows(QModelIndex(), nFila, nFila);
    m_aCarpetas.append(new VCCarpetaCompartida(carpeta));
    CargarNodo(root->AddChild(m_aCarpetas.last(), eCarpeta));
    endInsertRows();
}

void VCDosDirModel::DelCarpetaCompartida(QModelIndex const &index)
{
    if (!Es(index, eCarpeta))
        return;
    beginResetModel();
    delete m_aCarpetas.takeAt(index.row());
    root->ReinitRoot(nullptr);
    CargarNodo(root);
    endResetModel();
}

void VCDosDirModel::ModCarpetaCompartida(QString const &szNombre, VCCarpetaCompartida const &carpeta)
{
    const QModelIndex fila = GetIndexHijo(szNombre, QModelIndex());
    if (!fila.isValid())
        return;
    *CarpetaDeNodo(ItemDeIndex(fila)) = carpeta;
    emit dataChanged(fila, fila);
}

// --- Edits on the server -------------------------------------------------------------------------------------------------

void VCDosDirModel::Relee(QModelIndex const &index)
{
    if (!Es(index, eCarpeta) && !Es(index, eDirectorio))
        return;
    const QModelIndex fila = index.siblingAtColumn(0);
    VCTreeItem *pItem = ItemDeIndex(fila);
    if (!pItem->children.isEmpty()) {
        beginRemoveRows(fila, 0, pItem->children.size() - 1);
        pItem->DeleteAllChilds();
        pItem->loaded = true;
        endRemoveRows();
    }
    pItem->loaded = true;
    VCDosDir const *pListado = Lista(pItem);
    if (pListado->m_aFicheros.isEmpty())
        return;
    beginInsertRows(fila, 0, pListado->m_aFicheros.size() - 1);
    CuelgaEntradas(pItem, pListado);
    endInsertRows();
}

bool VCDosDirModel::AddDirectorio(QModelIndex const &padre, QString const &szNombre)
{
    QString szPath, szCreado;
    if (!GetPath(padre, szPath) || !RemotoDiscoCreateDir(m_szServidor, m_szEnganche, szPath + QLatin1Char('/') + szNombre, true, szCreado))
        return false;
    Relee(padre);
    return true;
}

bool VCDosDirModel::ModDirectorio(QModelIndex const &index, QString const &szNombre)
{
    if (!Es(index, eDirectorio))
        return true;
    VCDosFileInfo *pEntrada = EntradaDeNodo(ItemDeIndex(index));
    const QString szAntes = pEntrada->GetAbsolutePath();
    if (!RemotoDiscoRenameDir(m_szServidor, m_szEnganche, szAntes, szNombre))
        return false;
    pEntrada->m_szNombre = szNombre;
    for (VCDosDir *pListado : qAsConst(m_aListados)) {   // paths of the entries below are made from these
        if (pListado->m_szPath == szAntes || pListado->m_szPath.startsWith(szAntes + QLatin1Char('/')))
            pListado->m_szPath.replace(0, szAntes.size(), pEntrada->GetAbsolutePath());
    }
    emit dataChanged(index.siblingAtColumn(0), index.siblingAtColumn(0));
    return true;
}

void VCDosDirModel::QuitaFila(QModelIndex const &index)
{
    VCTreeItem *pItem = ItemDeIndex(index);
    beginRemoveRows(index.parent(), index.row(), index.row());
    delete EntradaDeNodo(pItem);
    delete pItem;
    endRemoveRows();
}

bool VCDosDirModel::DelDirectorio(QModelIndex const &index)
{
    QString szPath;
    if (!Es(index, eDirectorio) || !GetPath(index, szPath) || !RemotoDiscoDeleteDir(m_szServidor, m_szEnganche, szPath))
        return false;
    QuitaFila(index);
    return true;
}

bool VCDosDirModel::DelFichero(QModelIndex const &index)
{
    QString szPath;
    if (!EsFichero(index) || !GetPath(index, szPath) || !RemotoDiscoDeleteFile(m_szServidor, m_szEnganche, szPath))
        return false;
    QuitaFila(index);
    return true;
}

bool VCDosDirModel::DelNodos(QList<QModelIndex> const &nodos, QModelIndex &actual)
{
    QStringList aszFicheros, aszDirectorios;
    QSet<VCTreeItem const *> tocados;
    for (QModelIndex const &nodo : nodos) {
        QString szPath;
        if (Es(nodo, eCarpeta) || !GetPath(nodo, szPath))
            continue;
        (EsFichero(nodo) ? aszFicheros : aszDirectorios).append(szPath);
        tocados.insert(ItemDeIndex(nodo)->parent);
        if (!actual.isValid() || !ItemDeIndex(nodo)->EsDescendienteDe(ItemDeIndex(actual)))
            actual = nodo.parent();
    }
    if (!aszFicheros.isEmpty())
        RemotoDiscoDeleteFileList(m_szServidor, m_szEnganche, aszFicheros);
    for (QString const &szPath : qAsConst(aszDirectorios))
        RemotoDiscoDeleteDir(m_szServidor, m_szEnganche, szPath);

    const QStringList aszHastaActual = NombresHasta(actual);
    tocados.insert(actual.isValid() ? ItemDeIndex(actual)->parent : root);
    beginResetModel();
    VaciaNodos(root, tocados);
    endResetModel();
    actual = QModelIndex();
    for (QString const &szNombre : aszHastaActual) {
        actual = GetIndexHijo(szNombre, actual);
        if (!actual.isValid())
            break;
    }
    if (!Es(actual, eDirectorio))
        actual = QModelIndex();
    return false;
}
