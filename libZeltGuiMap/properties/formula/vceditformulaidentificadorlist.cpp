/*
 * Edits pairs of an identifier and a formula in a tree in which row n under the root stands for
 * m_aPares[n]; whatever changes one must change the other. Edits arrive as changes of an item:
 * onItemChanged() rebuilds the pair from the item, stores it, refreshes the row and emits
 * itemModificado(). Writes by the code itself are kept off that path by m_bRellenando, or are made
 * before the item joins the tree. Functions that move or remove rows end the open edit first.
 */
#include "vceditformulaidentificadorlist.h"
#include "browse/pickers/filasselector.h"
#include "catalogue/dictionary/tabla.h"
#include "shell/itemviews/vctreewidget.h"
#include "vcformuladelegate.h"
#include <QBoxLayout>
#include <QScopedValueRollback>

VCEditFormulaIdentificadorList::VCEditFormulaIdentificadorList(QString const &szRaiz, QIcon const &iconoRaiz, QWidget *pParent)
    : QWidget(pParent), m_pTree(new VCTreeWidget), m_pRaiz(new QTreeWidgetItem(m_pTree, {szRaiz})),
      m_pDelegate(new VCFormulaIdentificadorListDelegate(this))
{
    m_pRaiz->setIcon(0, iconoRaiz);
    m_pDelegate->m_bConVacio = false;
    m_pTree->setHeaderLabels({tr("Identificador"), tr("Fórmula")});
    m_pTree->setItemDelegate(m_pDelegate);
    SetSoloLectura(false);
    connect(m_pTree, &QTreeWidget::itemChanged, this, &VCEditFormulaIdentificadorList::onItemChanged);
    connect(m_pTree, &QTreeWidget::currentItemChanged, this, &VCEditFormulaIdentificadorList::currentItemChanged);

    auto *pLayout = new QVBoxLayout(this);
    pLayout->setContentsMargins(0, 0, 0, 0);
    pLayout->addWidget(m_pTree);
    setFocusProxy(m_pTree);
}

void VCEditFormulaIdentificadorList::reInit(QList<Par> const &pares, VCMapObjeto const *pMapObjeto, VCMapObjeto const *pMapTabla,
                                            QList<QVariant> const &candidatos)
{
    const QScopedValueRollback<bool> rellenando(m_bRellenando, true);
    // With m_bRellenando already set, the text of an open editor is dropped instead of being
    // stored in the old list and announced.
    TerminaEdicion();
    qDeleteAll(m_pRaiz->takeChildren());
    m_aPares = pares;
    m_pDelegate->m_pMapObjeto = pMapObjeto;
    m_pDelegate->m_pMapTabla = pMapTabla;
    m_pDelegate->m_aCandidatos = candidatos;
    for (int n = 0; n < m_aPares.size(); n++)
        AddFila(n);
    m_pRaiz->setExpanded(true);
    m_pTree->resizeColumnToContents(0);
}

// To be called before rows are moved or removed: an open editor would write its text into the pair that is then in its row.
void VCEditFormulaIdentificadorList::TerminaEdicion()
{
    m_pTree->setCurrentItem(nullptr);
}

QTreeWidgetItem *VCEditFormulaIdentificadorList::AddFila(int nItem)
{
    auto *pItem = new QTreeWidgetItem;
    pItem->setFlags(Qt::ItemIsSelectable | Qt::ItemIsEditable | Qt::ItemIsEnabled);
    // Filled before it joins the tree, as an item outside a tree emits no itemChanged; NewItem()
    // relies on this.
    SetIdentificadorFormulaToItem(m_aPares.at(nItem), pItem);
    m_pRaiz->addChild(pItem);
    return pItem;
}

void VCEditFormulaIdentificadorList::Rellena(int nItem)
{
    const QScopedValueRollback<bool> rellenando(m_bRellenando, true);
    SetIdentificadorFormulaToItem(m_aPares.at(nItem), m_pRaiz->child(nItem));
}

void VCEditFormulaIdentificadorList::SetIdentificadorFormulaToItem(Par const &par, QTreeWidgetItem *pItem)
{
    pItem->setText(0, par.first.GetTexto());
    pItem->setData(0, Qt::UserRole, par.first.GetTexto());
    // The formula itself travels in the user role, from which onItemChanged() reads it; the text
    // of the column is only for display.
    pItem->setData(1, Qt::UserRole, par.second.GetFormula());
    pItem->setText(1, VCFormulaDelegate::GetTextoCelda(par.second));
}

int VCEditFormulaIdentificadorList::GetCurrentItem() const
{
    return m_pRaiz->indexOfChild(m_pTree->currentItem());
}

void VCEditFormulaIdentificadorList::NewItem()
{
    // The edit ends before the search, because it may change which identifiers are in use. With
    // candidates A, B and C and pairs for A and C, B is added; if all are used, nothing is.
    TerminaEdicion();
    for (QVariant const &candidato : qAsConst(m_pDelegate->m_aCandidatos)) {
        const auto id = candidato.value<VCIdentificadorPrimario>();
        if (std::none_of(m_aPares.cbegin(), m_aPares.cend(), [&](Par const &par) { return par.first == id; })) {
            m_aPares.append({id, VCFormula()});
            m_pRaiz->setExpanded(true);
            m_pTree->setCurrentItem(AddFila(m_aPares.size() - 1));
            return;
        }
    }
}

void VCEditFormulaIdentificadorList::DeleteItem(int nItem)
{
    if (nItem < 0 || nItem >= m_aPares.size())
        return;
    TerminaEdicion();
    m_aPares.removeAt(nItem);
    delete m_pRaiz->child(nItem);
    // Selects the row that moved up, or else the last one: after deleting row 2 of rows 0 to 2,
    // min(2, 1) gives row 1. An emptied list gives child(-1), which is null, so no row is current.
    m_pTree->setCurrentItem(m_pRaiz->child(qMin(nItem, m_aPares.size() - 1)));
}

void VCEditFormulaIdentificadorList::Intercambia(int nItem, int nOtro)
{
    // Moving the first pair up or the last one down ends here, as does a place of -1.
    if (qMin(nItem, nOtro) < 0 || qMax(nItem, nOtro) >= m_aPares.size())
        return;
    TerminaEdicion();
    // The rows stay where they are and their contents are written anew; the moved pair remains the
    // current one.
    m_aPares.swapItemsAt(nItem, nOtro);
    Rellena(nItem);
    Rellena(nOtro);
    m_pTree->setFocus();
    m_pTree->setCurrentItem(m_pRaiz->child(nOtro));
}

void VCEditFormulaIdentificadorList::SetSoloLectura(bool bSoloLectura)
{
    if (bSoloLectura)
        TerminaEdicion();
    m_pTree->setEditTriggers(bSoloLectura ? QAbstractItemView::NoEditTriggers : QAbstractItemView::AllEditTriggers);
}

void VCEditFormulaIdentificadorList::onItemChanged(QTreeWidgetItem *pItem, int)
{
    const int nItem = m_pRaiz->indexOfChild(pItem);
    if (m_bRellenando || nItem < 0)
        return;
    const Par par(VCIdentificadorPrimario(pItem->text(0)), VCFormula(pItem->data(1, Qt::UserRole).toString()));
    if (par == m_aPares.at(nItem))
        return;
    m_aPares[nItem] = par;
    Rellena(nItem);
    emit itemModificado();
}

// --- Pipes -------------------------------------------------------------------------------------------------------------

void VCEditFormulaIdentificadorListTubos::reInit(QList<Par> const &pares, VCMapObjeto const *pMapObjeto, VCMapObjeto const *pMapTabla,
                                                 QList<QVariant> const &candidatos, VCMapObjeto const *pMapTablaTubo)
{
    // Set first, because the base function fills the rows through SetIdentificadorFormulaToItem(),
    // which looks up the fields in this table.
    m_pMapTablaTubo = pMapTablaTubo;
    VCEditFormulaIdentificadorList::reInit(pares, pMapObjeto, pMapTabla, candidatos);
}

void VCEditFormulaIdentificadorListTubos::SetIdentificadorFormulaToItem(Par const &par, QTreeWidgetItem *pItem)
{
    VCEditFormulaIdentificadorList::SetIdentificadorFormulaToItem(par, pItem);
    VCMapObjeto const *pCampo = m_pMapTablaTubo ? GetCampoByIDPrimario(m_pMapTablaTubo, par.first) : nullptr;
    // An empty icon clears the one that the former identifier left in the row.
    pItem->setIcon(0, pCampo ? FilasSelector::IconoCampo(pCampo) : QIcon());
}
