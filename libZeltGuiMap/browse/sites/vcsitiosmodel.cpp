/*
 * Lists the registered solutions in two levels: a group for each server and one for the local
 * solutions, with the solutions below. The constructor loads everything at once, filtered by
 * m_nFiltro, so HaySoluciones() is right before a view exists. Changes in the registry don't reach
 * the rows later.
 */
#include "vcsitiosmodel.h"
#include "boxes/registry/vcmapestibador.h"
#include "services/sessions/vcsitio.h"
#include "shell/itemviews/vctreeitem.h"
#include "shell/vcgestorrecursos.h"
#include <QColor>

VCSitiosModel::VCSitiosModel(int nFiltro, QObject *pParent) : VCTreeModel(pParent), m_nFiltro(nFiltro)
{
    headerLabels << tr("Nombre") << tr("Ver") << tr("Modificada") << tr("Estilos");
    VCSitiosModel::CargarNodo(root);
}

// Adds a row for the group and the solutions below it. Adds nothing if the group has no solutions.
void VCSitiosModel::AddGrupo(void *pDato, ETag eTag, QList<VCSitio *> const &sitios) const
{
    // The group row is created with the first solution that passes, so empty groups don't show.
    VCTreeItem *pGrupo = nullptr;
    for (VCSitio *pSitio : sitios) {
        // Skips solutions of the wrong group and those the filter excludes: eSinCargar drops the
        // loaded ones, eCargadas the others. Another filter value keeps both.
        if (pSitio->EsLocal() != (eTag == eLocal) || m_nFiltro == (pSitio->m_bCargado ? eSinCargar : eCargadas))
            continue;
        if (!pGrupo)
            pGrupo = root->AddChild(pDato, eTag);
        pGrupo->AddChild(pSitio, eSolucion);
    }
}

void VCSitiosModel::CargarNodo(VCTreeItem *pItem) const
{
    pItem->loaded = true;
    // AddGrupo() has already added the solutions, so nodes below the root have nothing to load.
    if (pItem != root)
        return;
    VCMapEstibador const *pEstibador = GetEstibador();
    for (int n = 0; n < pEstibador->m_aszServidores.size(); n++) {
        QList<VCSitio *> sitios;
        pEstibador->GetSitiosDelServidor(pEstibador->m_aszServidores.at(n), sitios);
        // The row stores the position of the server, not its name; data() reads the name from the
        // registry with it.
        AddGrupo(DatoDeNumero(n), eServidor, sitios);
    }
    AddGrupo(nullptr, eLocal, pEstibador->GetSitios());
}

bool VCSitiosModel::HaySoluciones() const
{
    return !root->children.isEmpty();
}

VCSitio *VCSitiosModel::GetSitioAt(QModelIndex const &index) const
{
    VCTreeItem const *pItem = ItemDeIndex(index);
    // The tag must be tested first, because the data of a server row is a number and not a
    // pointer.
    return pItem && pItem->tag == eSolucion ? static_cast<VCSitio *>(pItem->data) : nullptr;
}

static QVariant DataSitio(VCSitio const *pSitio, int nColumna, int nRole)
{
    if (nRole == Qt::ForegroundRole && pSitio->m_bCargado)
        return QColor(192, 0, 192);
    if (nRole == Qt::DecorationRole && nColumna == 0) {
        QString szIcono;
        VCSitio::GetMimeSourceIcos(pSitio->m_nEstilo, szIcono);
        return QIcon(szIcono);
    }
    if (nRole != Qt::DisplayRole)
        return QVariant();
    // The order must match headerLabels: column 2, for example, gives m_dtBuild.
    return QVariantList {pSitio->m_szNombre, pSitio->m_szVersion, pSitio->m_dtBuild, pSitio->GetDescripcionShared()}.value(nColumna);
}

QVariant VCSitiosModel::data(QModelIndex const &index, int nRole) const
{
    if (VCSitio const *pSitio = GetSitioAt(index))
        return DataSitio(pSitio, index.column(), nRole);
    // From here on only group rows count. An invalid index has column -1 and ends here too, before
    // its item is used.
    if (index.column() != 0)
        return QVariant();
    const bool bLocal = ItemDeIndex(index)->tag == eLocal;
    if (nRole == Qt::DisplayRole)
        return bLocal ? tr("Local") : GetEstibador()->m_aszServidores.value(NumeroDeItem(ItemDeIndex(index)));
    if (nRole == Qt::DecorationRole)
        return bLocal ? GetGestorRecursos()->GetIcono(VCGestorRecursos::tg_carpeta) : QIcon(VCSitio::GetServerMimeSourceIcos());
    return QVariant();
}
