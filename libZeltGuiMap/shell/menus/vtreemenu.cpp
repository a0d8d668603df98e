/*
 * Turns mouse and keyboard input on the tree into signals for the chosen command. Both pressed()
 * and activated() lead to Activa(), which expands a menu or emits the signal that suits the node.
 * In single click mode the mouse press does the work, and two flags set by the mouse handlers keep
 * the same click from activating twice. After each model reset the top level is expanded again.
 */
#include "vtreemenu.h"
#include "boxes/registry/vcmapestibador.h"
#include "model/values/vcidentificadorref.h"
#include "model/vcmapobjeto.h"
#include "vctreemenumodel.h"
#include <QMouseEvent>
#include <QScopedValueRollback>

VTreeMenu::VTreeMenu(QWidget *pParent) : VCTreeView(pParent), m_pModel(new VCTreeMenuModel(this))
{
    setHeaderHidden(true);
    setModel(m_pModel);
    connect(this, &QTreeView::activated, this, &VTreeMenu::onActivatedItem);
    connect(this, &QTreeView::pressed, this, &VTreeMenu::onItemPressed);
    connect(this, &QTreeView::expanded, this, &VTreeMenu::onItemExpanded);
    // Connected after setModel(), so the view has already handled the reset when the nodes are
    // expanded.
    connect(m_pModel, &QAbstractItemModel::modelReset, this, &VTreeMenu::onResetModel);
}

void VTreeMenu::SetOnlyOneExpanded(bool bSoloUno)
{
    m_bSoloUno = bSoloUno;
    collapseAll();
    onResetModel();
}

void VTreeMenu::SetActivarOnClick(bool bActivar)
{
    m_bActivarOnClick = bActivar;
    setExpandsOnDoubleClick(!bActivar);                  // the first click has already expanded the node
}

void VTreeMenu::SetMenu(VCMapObjeto *pMenu)
{
    m_pModel->setMapMenu(pMenu, false);
}

bool VTreeMenu::setMenu(QString const &szIdRefMenu)
{
    VCIdentificadorRef id;
    VCMapObjeto *pMenu = GetEstibador()->ConvertStringToIdRef(szIdRefMenu, id) ? GetEstibador()->GetObjeto(EMITipoMapObjeto::Menu, id) : nullptr;
    if (pMenu)
        SetMenu(pMenu);
    return pMenu;
}

void VTreeMenu::onResetModel()
{
    // Expanding an invalid index does nothing, so an empty menu needs no check.
    if (m_bSoloUno)
        expand(m_pModel->GetFirstNodo());
    else
        expandToDepth(0);
}

void VTreeMenu::onItemPressed(QModelIndex const &index)
{
    if (m_bActivarOnClick && m_bBotonIzquierdo)
        Activa(index);
}

void VTreeMenu::onActivatedItem(QModelIndex const &index)
{
    // Enter also emits activated(), but outside the mouse handlers, so the keyboard still works in
    // single click mode.
    if (!m_bActivarOnClick || !m_bSueltaRaton)           // otherwise the mouse press has already activated it
        Activa(index);
}

void VTreeMenu::Activa(QModelIndex const &index)
{
    switch (m_pModel->getTipoNodo(index)) {
    case VCTreeMenuModel::eMenu:
    case VCTreeMenuModel::eMenuStock:
        // In the normal mode the view itself expands menus on a double click; toggling here as
        // well would undo that.
        if (m_bActivarOnClick)
            setExpanded(index, !isExpanded(index));
        break;
    case VCTreeMenuModel::eAction:
        emit objetoActivated(m_pModel->getMapObjeto(index));
        break;
    case VCTreeMenuModel::eStockAction:
        emit actionStockActivated(m_pModel->getStockActionCode(index));
        break;
    }
}

void VTreeMenu::onItemExpanded(QModelIndex const &index)
{
    // Only siblings are collapsed, so the branch that leads to this node stays open. With the
    // option off the count is 0 and the loop doesn't run.
    const int nHermanos = m_bSoloUno ? m_pModel->rowCount(index.parent()) : 0;
    for (int n = 0; n < nHermanos; n++) {
        if (n != index.row())
            collapse(m_pModel->index(n, 0, index.parent()));
    }
}

void VTreeMenu::mousePressEvent(QMouseEvent *pEvento)
{
    // Must be stored before the base class emits pressed(), which doesn't tell the button. Left
    // together with another button doesn't count.
    m_bBotonIzquierdo = pEvento->buttons() == Qt::LeftButton;
    VCTreeView::mousePressEvent(pEvento);
}

void VTreeMenu::mouseReleaseEvent(QMouseEvent *pEvento)
{
    const QScopedValueRollback<bool> suelta(m_bSueltaRaton, true);
    VCTreeView::mouseReleaseEvent(pEvento);
}

void VTreeMenu::mouseDoubleClickEvent(QMouseEvent *pEvento)
{
    // The base class can emit activated() from here, after the first press has already run the
    // command.
    const QScopedValueRollback<bool> suelta(m_bSueltaRaton, true);
    VCTreeView::mouseDoubleClickEvent(pEvento);
}
