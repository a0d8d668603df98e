/*
 * Keeps the rows of a result tree tied to live project objects while those are deleted, undone or
 * reloaded. A derived class fills the tree inside Rehaz(), hanging rows with Cuelga(); later
 * OnUpdateView() prunes the rows for which SeHaIdo() is true. A reload goes through m_sendas in
 * two steps: AnotaSendas() stores the path of each affected object beforehand, and
 * BuscaPorSendas() turns the paths into the new objects afterwards.
 */
#include "vchallazgosmodel.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "editviews/base/edicion.h"
#include "editviews/processes/vclineasprocesomodel.h"

VCHallazgosModel::VCHallazgosModel(QObject *pParent) : VCTreeModel(pParent)
{
    headerLabels = QStringList {VCMapObjeto::GetNombrePropiedadComun(VCMapObjeto::Identificador),
                                VCMapObjeto::GetNombrePropiedadComun(VCMapObjeto::Nombre)};
    // The paths can only be composed while the old objects exist, hence the signal that precedes
    // the reload.
    connect(GetEstibador(), &VCMapEstibador::signalAntesReleerCaja, this, [this](VCMapCaja *pCaja) { AnotaSendas(root, pCaja); });
}

VCMapObjeto *VCHallazgosModel::GetObjetoAt(QModelIndex const &index) const
{
    return index.isValid() ? GetNodo(index)->pObjeto.Get() : nullptr;
}

// Appends without beginInsertRows(), so call it only from the function passed to Rehaz(), where
// the model reset covers it.
VCHallazgosModel::Nodo *VCHallazgosModel::Cuelga(VCTreeItem *pPadre, int nTag, VCMapObjeto const *pObjeto, int nCodigo)
{
    auto *pNodo = new Nodo(nullptr, nTag, pPadre);
    pNodo->pObjeto = pObjeto;
    pNodo->nCodigo = nCodigo;
    pPadre->children.append(pNodo);
    return pNodo;
}

void VCHallazgosModel::Rehaz(std::function<void()> const &llena)
{
    beginResetModel();
    // The keys point to rows that are about to go; a new row at the same address would inherit a
    // wrong path.
    m_sendas.clear();
    root->ReinitRoot(nullptr);
    llena();
    endResetModel();
}

// --- Deleted and reloaded objects ----------------------------------------------------------------------------------------

// Removes adjacent rows together: a deleted form may have thousands of them.
void VCHallazgosModel::PodaBajo(VCTreeItem *pPadre, std::function<bool(Nodo const *)> const &sobra)
{
    // Tells whether a row goes, pruning below it first if the row itself is still wanted. With
    // m_bPodaVacios it also goes if this pass removed its last child, but not if it had none
    // before. The recursion finishes its removals before the caller starts one, so
    // beginRemoveRows() calls don't nest.
    const auto seVa = [&](int nFila) {
        auto *pNodo = static_cast<Nodo *>(pPadre->children.at(nFila));
        if (sobra(pNodo))
            return true;
        const bool bTenia = !pNodo->children.isEmpty();
        PodaBajo(pNodo, sobra);
        return m_bPodaVacios && bTenia && pNodo->children.isEmpty();
    };
    // Goes upwards, so that a removal doesn't shift rows still to be tested. If 1, 2 and 3 of rows
    // 0 to 4 must go, row 4 stays, then nQueda falls from 3 to 0 and rows 1 to 3 go as one block.
    for (int nUltima = pPadre->children.size() - 1; nUltima >= 0;) {
        int nQueda = nUltima;
        while (nQueda >= 0 && seVa(nQueda))
            nQueda--;
        if (nQueda < nUltima) {
            beginRemoveRows(GetIndexItem(pPadre), nQueda + 1, nUltima);
            for (int n = nUltima; n > nQueda; n--) {
                VCTreeItem *pItem = pPadre->children.takeAt(n);
                pItem->parent = nullptr;                 // else its destructor searches the parent's list
                delete pItem;
            }
            endRemoveRows();
        }
        nUltima = nQueda - 1;
    }
}

void VCHallazgosModel::AnotaSendas(VCTreeItem const *pPadre, VCMapCaja const *pCaja)
{
    for (VCTreeItem const *pItem : pPadre->children) {
        VCMapObjeto const *pObjeto = static_cast<Nodo const *>(pItem)->pObjeto;
        if (GetCajaDe(pObjeto) == pCaja)
            GetEstibador()->ComponerIdObjetoConJerarquia(pObjeto, m_sendas[pItem], false);
        AnotaSendas(pItem, pCaja);
    }
}

void VCHallazgosModel::BuscaPorSendas(VCTreeItem const *pPadre, VCMapCaja const *pCaja)
{
    for (VCTreeItem *pItem : pPadre->children) {
        if (const auto senda = m_sendas.constFind(pItem); senda != m_sendas.cend())
            static_cast<Nodo *>(pItem)->pObjeto = GetEstibador()->DescomponerIdObjetoConJerarquia(*senda, pCaja);
        BuscaPorSendas(pItem, pCaja);
    }
}

void VCHallazgosModel::OnUpdateView(VCView *, int nHint, void *p1, void *, void *, void *, void *, void *)
{
    // Must come before the pruning, which would otherwise remove the rows whose old objects went
    // with the reload.
    if (nHint == eHintDeshechoProyecto && !m_sendas.isEmpty()) {
        BuscaPorSendas(root, GetCajaDe(static_cast<VCContenedorMapObjetos *>(p1)));
        m_sendas.clear();
    }
    const bool bPuedenFaltar = nHint == eHintEliminado || nHint == eHintDeshechoObjeto || nHint == eHintDeshechoProyecto
        || nHint == eHintHistoricos;
    if (bPuedenFaltar)
        Poda([this](Nodo const *pNodo) { return SeHaIdo(pNodo); });
    if ((bPuedenFaltar || nHint == eHintModificado) && rowCount() > 0)
        emit dataChanged(index(0, 0), index(rowCount() - 1, columnCount() - 1));
}

// --- Texts ---------------------------------------------------------------------------------------------------------------

QString VCHallazgosModel::GetTextoObjeto(VCMapObjeto const *pObjeto)
{
    return pObjeto->GetTipo() == EMITipoMapObjeto::Instruccion ? VCLineasProcesoModel::GetTextoLinea(pObjeto)
                                                               : pObjeto->GetIdentificador().GetTexto();
}

QString VCHallazgosModel::GetCadena(VCMapObjeto const *pObjeto, VCMapObjeto const *pDesde)
{
    QStringList aszLineas;
    // Climbs from the object towards the top, so each line goes in front of the others. The
    // indents are then 0, 3, 6 spaces and so on.
    for (; pObjeto && pObjeto != pDesde; pObjeto = pObjeto->GetObjetoPadre())
        aszLineas.prepend(GetNombreTipo(pObjeto->GetTipo()) + QLatin1String(": ") + GetTextoObjeto(pObjeto));
    for (int n = 0; n < aszLineas.size(); n++)
        aszLineas[n].prepend(QString(3 * n, QLatin1Char(' ')));
    return aszLineas.join(QLatin1Char('\n'));
}
