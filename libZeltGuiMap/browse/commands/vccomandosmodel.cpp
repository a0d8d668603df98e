/*
 * Supplies the commands of instructions as a tree of nested groups or as one flat list. An item
 * holds just a number and a tag that says whether it numbers a group or a command. The whole tree
 * is filled at once, on construction and at each SetModo(), while texts, icons and permissions are
 * looked up from the number when a view asks.
 */
#include "vccomandosmodel.h"
#include "catalogue/processes/instruccion.h"
#include "browse/pickers/filasselector.h"
#include "shell/vcgestorrecursos.h"

VCComandosModel::VCComandosModel(VCMapObjeto *pInstruccion, QObject *pParent) : VCTreeModel(pParent), m_pInstruccion(pInstruccion)
{
    headerLabels << tr("Grupos y comandos");
    CargarNodo(root);
}

void VCComandosModel::SetModo(int nModo)
{
    // The items are replaced inside the reset, so that views drop their old indexes. The mode must
    // be set before CargarNodo(), which reads it.
    beginResetModel();
    m_nModo = nModo;
    root->ReinitRoot(nullptr);
    CargarNodo(root);
    endResetModel();
}

QModelIndex VCComandosModel::GetIndexComando(int nComando) const
{
    // The tag is part of the search because a group and a command can have the same number.
    return GetIndexItem(root->FindData(DatoDeNumero(nComando), eComando));
}

// The root's data is null, so the root is group 0.
void VCComandosModel::CargarNodo(VCTreeItem *pItem) const
{
    pItem->loaded = true;
    if (pItem->tag == eComando)
        return;
    const auto eDeItem = EINGruposInstrucciones(NumeroDeItem(pItem));
    // In list mode this stays empty, so the root is the only group and takes the commands of them
    // all.
    QList<int> anSubgrupos;
    if (m_nModo == eArbol)
        GetSubgruposDelGrupoInstruccion(eDeItem, anSubgrupos);
    anSubgrupos.removeAll(int(EINGruposInstrucciones::Pendientes));
    for (const int nGrupo : qAsConst(anSubgrupos))
        CargarNodo(pItem->AddChild(DatoDeNumero(nGrupo), eGrupo));
    for (int n = 0; n < NumeroComandosInstruccion; n++) {
        const EINGruposInstrucciones eSuyo = GetGrupoInstrucciones(EMIComandoInstruccion(n));
        // In the tree a group takes just its own commands. The list has no groups to leave out, so
        // Pendientes is tested for each command instead.
        if (m_nModo == eArbol ? eSuyo == eDeItem : eSuyo != EINGruposInstrucciones::Pendientes)
            pItem->AddChild(DatoDeNumero(n), eComando);
    }
}

QVariant VCComandosModel::data(QModelIndex const &index, int nRole) const
{
    VCTreeItem const *pItem = ItemDeIndex(index);
    if (!pItem)
        return QVariant();
    const int nNumero = NumeroDeItem(pItem);
    if (pItem->tag == eGrupo) {
        if (nRole == Qt::DisplayRole)
            return GetDescripcionGrupoInstrucciones(EINGruposInstrucciones(nNumero));
        // Groups answer no other role. VCComandosDlg relies on the missing EditRole to tell them
        // from commands.
        return nRole == Qt::DecorationRole ? GetGestorRecursos()->GetIcono(VCGestorRecursos::tg_carpeta) : QVariant();
    }
    QString szPath;
    switch (nRole) {
    case Qt::DisplayRole: return GetDescripcionComandoInstruccion(EMIComandoInstruccion(nNumero));
    case Qt::EditRole: return nNumero;
    case Qt::TextAlignmentRole: return int(Qt::AlignLeft | Qt::AlignVCenter);
    case Qt::DecorationRole:
        GetMimeSourceIcosComandoInstruccion(EMIComandoInstruccion(nNumero), szPath);
        return FilasSelector::Icono(szPath);
    default: return QVariant();
    }
}

Qt::ItemFlags VCComandosModel::flags(QModelIndex const &index) const
{
    VCTreeItem const *pItem = ItemDeIndex(index);
    // Groups stay enabled so that the user can open them whatever they contain. Without an
    // instruction there is nothing to ask for permission, and every command is disabled.
    const bool bElegible = pItem && (pItem->tag == eGrupo
        || (m_pInstruccion && GetPermiteComandoInstruccion(m_pInstruccion, EMIComandoInstruccion(NumeroDeItem(pItem)))));
    return bElegible ? VCTreeModel::flags(index) : Qt::NoItemFlags;
}
