/*
 * Turns a flat list into a tree by comparing codes, and keeps both in step when single records
 * come or go. Init() of the base class calls PostInit() for the columns and then Reinit(), which
 * sorts the list by ID; CargarNodo() depends on that order. Items hold only record numbers, so
 * texts are read again through the shared list processor to show, sort or compare them. Empty
 * headerLabels mean that there is nothing to load. AddDir() and RemoveItem() change the tree first
 * and the list afterwards, because handlers of the list may reset the model.
 */
#include "vcarbolpromodel.h"
#include "catalogue/dictionary/tabla.h"
#include "catalogue/lists/arbol.h"
#include "controls/comandoslista.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorlistaclient.h"
#include "records/vctabladir.h"
#include "session/vcmotivofallo.h"
#include "shell/itemviews/vctreeitem.h"
#include "shell/vcgestorrecursos.h"
#include <vector>

// The code must be longer than its parent's, so a record is never its own parent, and two records
// with the same code become siblings.
static bool EsRamaDe(QString const &szCodigo, QString const &szPadre) { return szCodigo.size() > szPadre.size() && szCodigo.startsWith(szPadre); }

void VCArbolProModel::PostInit()
{
    headerLabels.clear();
    if (!m_pLista || !m_pLista->m_pMOMain)
        return;
    VCMapObjeto const *pCodigo = GetCampoCodigo(m_pLista->GetMapTabla()), *pNombre = GetCampoNombre(m_pLista->GetMapTabla());
    // The name is the last column in both cases: column 1 after the code, or column 0 alone.
    // EsColumnaCodigo() and the alphabetical sort rely on this.
    if (EsVerCampoCodigoArbol(m_pLista->m_pMOMain))
        headerLabels.append(pCodigo ? pCodigo->GetNombre() : tr("Código"));
    headerLabels.append(pNombre ? pNombre->GetNombre() : tr("Nombre"));
}

// --- Building the tree -------------------------------------------------------------------------------------------------

// Sorts the list before the model is reset, because sorting calls event handlers.
void VCArbolProModel::Reinit()
{
    if (m_pLista && m_pLista->GetTabladir().GetCuenta()) {
        const QString szTabla = m_pLista->GetMapTabla()->GetNombre();
        VCMotivoFallo motivo;
        CambiaConMismaFicha(*m_pLista, [this] { m_pLista->Ordenar(QStringLiteral("ID"), false, nullptr); });
        // A failed read is only reported; the tree is still built below.
        if (motivo.GetError())
            motivo.Avisa(tr("No se han podido leer todas las fichas de %1").arg(szTabla));
    }
    VCModeloArbolDeLista::Reinit();
}

void VCArbolProModel::CargarNodo(VCTreeItem *pItem) const
{
    pItem->loaded = true;
    // The root builds all levels at once, so for other items it is enough to set the flag.
    if (pItem != root || headerLabels.isEmpty())
        return;
    std::vector<std::pair<VCTreeItem *, QString>> rama;   // path from the first level to the last item, with the codes
    // The path works as a stack, which needs a list sorted by code to keep each branch together.
    // With 01, 0101, 010102, 02 the first three are stacked, each under the one before; 02 then
    // pops all of them and goes to the root.
    for (const unsigned int nDir : m_pLista->GetTabladir()) {
        const QString szCodigo = GetCodigo(nDir);
        while (!rama.empty() && !EsRamaDe(szCodigo, rama.back().second))
            rama.pop_back();
        rama.emplace_back((rama.empty() ? root : rama.back().first)->AddChild(DatoDeNumero(int(nDir))), szCodigo);
    }
    // Needs no layout signals, because Reinit() calls this during a model reset.
    if (EsOrdenAlfabeticoArbol(m_pLista->m_pMOMain))
        sortItem(root, headerLabels.size() - 1);
}

void VCArbolProModel::sortItem(VCTreeItem *pItem, int nColumna, Qt::SortOrder eOrden) const
{
    for (VCTreeItem *pHijo : qAsConst(pItem->children))
        sortItem(pHijo, nColumna, eOrden);
    // Also covers a model without a list: it has no children, so *m_pLista isn't reached.
    if (pItem->children.size() < 2)
        return;
    // Copies the texts before sorting. A record from LeeEnSilencio() is valid only until the next
    // call, so a comparison couldn't hold two of them.
    std::vector<std::pair<QString, VCTreeItem *>> hijos;
    hijos.reserve(size_t(pItem->children.size()));
    for (VCTreeItem *pHijo : qAsConst(pItem->children))
        hijos.emplace_back(GetTexto(LeeEnSilencio(*m_pLista, DirDeItem(pHijo)), EsColumnaCodigo(nColumna) ? "ID" : "NAME"), pHijo);
    std::stable_sort(hijos.begin(), hijos.end(), [](auto const &a, auto const &b) { return a.first < b.first; });
    if (eOrden == Qt::DescendingOrder)
        std::reverse(hijos.begin(), hijos.end());
    std::transform(hijos.begin(), hijos.end(), pItem->children.begin(), [](auto const &hijo) { return hijo.second; });
}

void VCArbolProModel::sort(int nColumna, Qt::SortOrder eOrden)
{
    emit layoutAboutToBeChanged();
    sortItem(root, nColumna, eOrden);
    // The items stay the same but change rows. Moving the persistent indexes keeps the selection
    // and the open branches on the same records.
    for (QModelIndex const &antes : persistentIndexList())
        changePersistentIndex(antes, GetIndexItem(ItemDeIndex(antes), antes.column()));
    emit layoutChanged();
}

void VCArbolProModel::sortAlfaSiProcede()
{
    if (!headerLabels.isEmpty() && EsOrdenAlfabeticoArbol(m_pLista->m_pMOMain))
        sort(headerLabels.size() - 1);
}

// --- Records -----------------------------------------------------------------------------------------------------------

QVariant VCArbolProModel::data(QModelIndex const &index, int nRole) const
{
    if (!index.isValid() || index.column() >= headerLabels.size())
        return QVariant();
    if (nRole == Qt::DecorationRole && index.column() == 0 && EsVerImagenesArbol(m_pLista->m_pMOMain))
        return GetGestorRecursos()->GetIcono(VCGestorRecursos::tg_carpeta);
    VCFicha *pFicha = nRole == Qt::DisplayRole ? GetFicha(index) : nullptr;
    return pFicha ? GetTexto(pFicha, EsColumnaCodigo(index.column()) ? "ID" : "NAME") : QVariant();
}

VCFicha *VCArbolProModel::GetFicha(QModelIndex const &index) const { return m_pLista ? LeeEnSilencio(*m_pLista, GetDir(index)) : nullptr; }

unsigned int VCArbolProModel::GetPundir(QModelIndex const &index) const
{
    // This is the position in the list, not the row in the tree: with 01, 0101, 02 the last one
    // has position 2 but row 1.
    return GetDir(index) ? m_pLista->GetPropietario()->m_pTabladir->LocalizarDir(GetDir(index)) : VCTabladir::NoEsta;
}

QModelIndex VCArbolProModel::LocalizarDir(unsigned int nDir) const { return GetIndexItem(root->FindData(DatoDeNumero(int(nDir)))); }

// --- Changes of the list -----------------------------------------------------------------------------------------------

// Checks all children, because they may be sorted by name, or be in the order in which they were added.
VCTreeItem *VCArbolProModel::BuscaPadrePara(QString const &szCodigo, VCTreeItem *pDesde) const
{
    VCTreeItem *pPadre = nullptr;
    // Starts at -1 so that an item with an empty code, of length 0, can be a parent too.
    int nLongitud = -1;
    for (VCTreeItem *pHijo : qAsConst((pDesde ? pDesde : root)->children)) {
        VCFicha *pFicha = LeeEnSilencio(*m_pLista, DirDeItem(pHijo));
        const QString szSuyo = GetTexto(pFicha, "ID");
        if (pFicha && szSuyo.size() > nLongitud && EsRamaDe(szCodigo, szSuyo)) {
            pPadre = pHijo;
            nLongitud = szSuyo.size();
        }
    }
    // Goes on below the longest match. For 010102 the first level gives 01, its children give
    // 0101, and with nothing deeper that is the result.
    VCTreeItem *pMasAbajo = pPadre ? BuscaPadrePara(szCodigo, pPadre) : nullptr;
    return pMasAbajo ? pMasAbajo : pPadre;
}

bool VCArbolProModel::EstaEnSuSitio(QModelIndex const &index) const
{
    VCTreeItem const *pItem = ItemDeIndex(index), *pPadre = pItem->parent;
    const QString szCodigo = GetCodigo(DirDeItem(pItem));
    const auto esSuya = [&](VCTreeItem const *pOtro) { return EsRamaDe(GetCodigo(DirDeItem(pOtro)), szCodigo); };
    // Checks the parent, the children and the siblings. If 02 becomes 01 beside 0101, the first
    // two checks pass, but 0101 now belongs below it, so the result is false.
    return BuscaPadrePara(szCodigo, nullptr) == (pPadre == root ? nullptr : pPadre)
        && std::all_of(pItem->children.cbegin(), pItem->children.cend(), esSuya)
        && std::none_of(pPadre->children.cbegin(), pPadre->children.cend(), esSuya);
}

QModelIndex VCArbolProModel::AddDir(unsigned int nDir)
{
    if (!m_pLista || !nDir || m_pLista->GetPropietario()->m_pTabladir->LocalizarDir(nDir) != VCTabladir::NoEsta)
        return QModelIndex();
    VCTreeItem *pPadre = BuscaPadrePara(GetCodigo(nDir), nullptr);
    AnadeItem(pPadre ? pPadre : root, nDir, 0);
    CambiaConMismaFicha(*m_pLista, [&] { m_pLista->AddDir(nDir); });
    return LocalizarDir(nDir);                            // searches again: a handler may have caused a reset
}

QModelIndex VCArbolProModel::RemoveItem(QModelIndex const &index)
{
    // Read before the tree changes, because the index dies with the item. An invalid index also
    // ends here.
    const unsigned int nPosicion = GetPundir(index);
    if (nPosicion == VCTabladir::NoEsta)
        return QModelIndex();
    VCTreeItem *pItem = ItemDeIndex(index), *pPadre = pItem->parent;
    const int nFila = index.row();
    if (!pItem->children.isEmpty()) {
        // Moves the children right behind the item, so that deleting it doesn't delete them.
        // Removing 01 from 01 (0101, 0102), 02 first gives 01, 0101, 0102, 02 and then 0101, 0102,
        // 02.
        beginMoveRows(GetIndexItem(pItem), 0, pItem->children.size() - 1, GetIndexItem(pPadre), nFila + 1);
        for (VCTreeItem *pHijo : qAsConst(pItem->children))
            pHijo->parent = pPadre;
        pPadre->children = pPadre->children.mid(0, nFila + 1) + std::exchange(pItem->children, {}) + pPadre->children.mid(nFila + 1);
        endMoveRows();
    }
    beginRemoveRows(GetIndexItem(pPadre), nFila, nFila);
    delete pItem;
    endRemoveRows();
    // Takes what is now in the same row, else the last sibling, else the parent. The index is
    // persistent because a handler of the list may reset the model, which makes it invalid.
    const QPersistentModelIndex siguiente = GetIndexItem(pPadre->children.value(qMin(nFila, pPadre->children.size() - 1), pPadre));
    CambiaConMismaFicha(*m_pLista, [&] { m_pLista->RemoveDirAt(nPosicion, 1); });
    return siguiente;
}
