/*
 * Builds a fixed tree of platforms, groups and operating systems, and converts between its rows
 * and ePlatformSO values. A node's tag gives its level and decides how its number is read: as a
 * platform, a group or a system. Groups and systems don't store their platform, which is found by
 * climbing to the row above that has it.
 */
#include "vcplataformassosmodel.h"
#include "filasselector.h"
#include "shell/vcgestorrecursos.h"

using namespace FilasSelector;

VCPlataformasSosModel::VCPlataformasSosModel(bool bConTodas, QObject *pParent) : VCTreeModel(pParent)
{
    headerLabels.append(tr("Plataforma / Sistema operativo"));
    // Without the row for all platforms, the platforms hang from the root itself.
    VCTreeItem *pTodas = bConTodas ? Cuelga(root, nullptr, eNodoTodas) : root;
    for (int nPlataforma = 0; nPlataforma < VSysInfo::PlatformCount; nPlataforma++) {
        VCTreeItem *pPlataforma = CuelgaNumero(pTodas, nPlataforma, eNodoPlataforma);
        const int nGrupos = VSysInfo::GetNumeroGruposPlatform(VSysInfo::ePlatform(nPlataforma));
        for (int nGrupo = 0; nGrupo < nGrupos; nGrupo++)
            CuelgaSistemas(CuelgaNumero(pPlataforma, nGrupo, eNodoGrupo), nGrupo);
        // A platform without groups holds its systems directly, and they are requested as group 0.
        if (nGrupos == 0)
            CuelgaSistemas(pPlataforma, 0);
    }
}

void VCPlataformasSosModel::CuelgaSistemas(VCTreeItem *pItem, int nGrupo)
{
    QList<VSysInfo::ePlatformSO> sistemas;
    // pItem must already hang below its platform, or be its row, because GetPlataforma() climbs
    // the parents.
    VSysInfo::GetSOSPlatform(GetPlataforma(pItem), nGrupo, sistemas, false);
    for (VSysInfo::ePlatformSO eSO : qAsConst(sistemas))
        CuelgaNumero(pItem, eSO, eNodoSistema);
}

// Nothing to load: the constructor builds the whole tree.
void VCPlataformasSosModel::CargarNodo(VCTreeItem *pItem) const
{
    pItem->loaded = true;
}

VSysInfo::ePlatform VCPlataformasSosModel::GetPlataforma(VCTreeItem const *pItem)
{
    // The climb ends at the platform's row. Never start from the root or the row for all
    // platforms, which have no platform above them.
    return pItem->tag == eNodoPlataforma ? VSysInfo::ePlatform(Numero(pItem)) : GetPlataforma(pItem->parent);
}

VSysInfo::ePlatformSO VCPlataformasSosModel::GetPlatformSO(QModelIndex const &index) const
{
    VCTreeItem const *pItem = Nodo(index);
    if (!pItem || pItem->tag == eNodoTodas)
        return VSysInfo::OsUnknow;
    if (pItem->tag == eNodoSistema)
        return VSysInfo::ePlatformSO(Numero(pItem));
    // Rows of platforms and groups stand for a generic value; -1 is passed when the row is a
    // platform and not a group.
    return VSysInfo::GetPlatformSOGenerico(GetPlataforma(pItem), pItem->tag == eNodoGrupo ? Numero(pItem) : -1);
}

QModelIndex VCPlataformasSosModel::BuscaSoEn(VCTreeItem *pItem, VSysInfo::ePlatformSO eSO) const
{
    for (VCTreeItem *pHijo : qAsConst(pItem->children)) {
        const QModelIndex hijo = GetIndexItem(pHijo);
        // Tests a row before the rows below it, so if a group and one of its systems had the same
        // value, the group would be found. OsUnknow finds the row for all platforms, if there is
        // one.
        const QModelIndex hallado = GetPlatformSO(hijo) == eSO ? hijo : BuscaSoEn(pHijo, eSO);
        if (hallado.isValid())
            return hallado;
    }
    return QModelIndex();
}

QVariant VCPlataformasSosModel::data(QModelIndex const &index, int nRole) const
{
    VCTreeItem const *pItem = Nodo(index);
    if (pItem && nRole == Qt::DecorationRole) {
        // Handled first, since this row has no platform from which to take an icon.
        if (pItem->tag == eNodoTodas)
            return GetGestorRecursos()->GetIcono(VCGestorRecursos::ma_drafton);
        QString szRecurso;
        VSysInfo::GetMimeSourceIcos(GetPlataforma(pItem), szRecurso);
        return Icono(szRecurso);
    }
    if (!pItem || nRole != Qt::DisplayRole)
        return QVariant();
    switch (pItem->tag) {
    case eNodoTodas: return tr("Todas las plataformas");
    case eNodoPlataforma: return VSysInfo::GetPlatformString(GetPlataforma(pItem));
    case eNodoGrupo: return VSysInfo::GetPlatformGroupString(GetPlataforma(pItem), Numero(pItem));
    // Only rows of operating systems get here.
    default: return VSysInfo::GetSOString(GetPlatformSO(index));
    }
}
