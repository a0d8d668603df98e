/*
 * Adds commands to a tree widget for creating, changing and deleting records, and gives scripts
 * access to its items. The commands open no form themselves: they emit signals with the current
 * item and column, and with the chosen pattern if a record is added through the submenu. The
 * context menu is refilled each time it opens, from the pattern of the current item or, without
 * one, from the patterns of the tree.
 */
#include "vtreewidget.h"
#include "catalogue/dictionary/tabla.h"
#include "shell/vcgestorrecursos.h"
#include "vitemregisterpattern.h"
#include <QActionGroup>
#include <QContextMenuEvent>
#include <QMenu>

VTreeWidget::VTreeWidget(QWidget *pParent)
    : QTreeWidget(pParent)
    , m_pMenu(new QMenu(this))
    , m_pMenuAltas(new QMenu(this))
    , m_pGrupoAltas(new QActionGroup(this))
{
    const auto crea = [this](VCGestorRecursos::EIdIcono eIcono, QString const &szTexto, QString const &szAyuda,
                             QKeySequence::StandardKey eTecla, void (VTreeWidget::*pComando)()) {
        auto *pAction = new QAction(GetGestorRecursos()->GetIcono(eIcono, 0), szTexto, this);
        pAction->setStatusTip(szAyuda);
        // Uses the platform's keys for the command. UnknownKey has none, so the modification
        // command gets no shortcut.
        pAction->setShortcuts(eTecla);
        // The key works only while the tree itself has the focus, so two trees in a window don't
        // compete for it. This also needs the addAction() below.
        pAction->setShortcutContext(Qt::WidgetShortcut);
        connect(pAction, &QAction::triggered, this, pComando, Qt::QueuedConnection);     // queued: after the menu has closed
        addAction(pAction);
        return pAction;
    };
    // Has no text yet, because contextMenuEvent() sets it from the table of the current item.
    m_pActionAlta = crea(VCGestorRecursos::tg_add, QString(), tr("Permite dar de alta una ficha de la tabla seleccionada"),
                         QKeySequence::New, &VTreeWidget::onFormularioAlta);
    m_pActionBaja = crea(VCGestorRecursos::tg_delete, tr("&Baja de ficha"), tr("Permite dar de baja las fichas seleccionadas de la tabla seleccionada"),
                         QKeySequence::Delete, &VTreeWidget::onFormularioBaja);
    m_pActionModificacion = crea(VCGestorRecursos::tg_edit, tr("&Modificación de ficha"), tr("Permite modificar una ficha de la tabla seleccionada"),
                                 QKeySequence::UnknownKey, &VTreeWidget::onFormularioModificacion);
    connect(m_pGrupoAltas, &QActionGroup::triggered, this, &VTreeWidget::onFormularioAltaChild);
}

// --- Commands ----------------------------------------------------------------------------------------------------------

void VTreeWidget::LimpiaActionGroupAltas() { qDeleteAll(m_pGrupoAltas->actions()); }

static QString SingularDePatron(VItemRegisterPattern const *pPatron)
{
    return pPatron && pPatron->GetMapTabla() ? GetNombreSingularTabla(pPatron->GetMapTabla()).GetCurrentString(true) : QString();
}

void VTreeWidget::LlenaMenuAltas(QList<QPointer<VItemRegisterPattern>> const &patrones)
{
    // Deleting the old actions also removes them from the submenu, which therefore needs no
    // clear().
    LimpiaActionGroupAltas();
    for (VItemRegisterPattern *pPatron : patrones) {
        // Skips patterns that were deleted or have no table, as there would be no name to show.
        if (!pPatron || !pPatron->GetMapTabla())
            continue;
        QAction *pAction = m_pGrupoAltas->addAction(m_pActionAlta->icon(), SingularDePatron(pPatron));
        pAction->setStatusTip(m_pActionAlta->statusTip());
        // onFormularioAltaChild() reads the pattern back from here.
        pAction->setData(QVariant::fromValue(pPatron));
        m_pMenuAltas->addAction(pAction);
    }
}

void VTreeWidget::contextMenuEvent(QContextMenuEvent *pEvento)
{
    VTreeItemRegister const *pActual = VTreeItemRegister::De(QTreeWidget::currentItem());
    VItemRegisterPattern const *pPatron = pActual ? pActual->GetPattern() : nullptr;
    // An item without a pattern is treated like no item: the tree's own patterns are offered.
    LlenaMenuAltas(pPatron ? pPatron->GetHijos() : m_patrones);
    // The fixed actions survive this, since they belong to the tree and not to the menu.
    m_pMenu->clear();
    if (pPatron) {
        m_pActionAlta->setText(pPatron->GetMapTabla() ? tr("&Alta de %1").arg(SingularDePatron(pPatron)) : QString());
        m_pMenu->addAction(m_pActionAlta);
    }
    if (!m_pMenuAltas->isEmpty()) {
        m_pMenuAltas->setTitle(currentItem() ? tr("Nuevo subítem") : tr("Nuevo ítem"));
        m_pMenu->addMenu(m_pMenuAltas);
    }
    m_pMenu->addActions({m_pActionBaja, m_pActionModificacion});
    // popup() returns at once, so the menu must outlive this method. The commands arrive later as
    // signals.
    m_pMenu->popup(pEvento->globalPos());
}

// Return opens the form of the record. It must not also accept the form that contains the tree.
void VTreeWidget::keyPressEvent(QKeyEvent *pEvento)
{
    const bool bReturn = pEvento->key() == Qt::Key_Return || pEvento->key() == Qt::Key_Enter;
    VTreeItemRegister const *pActual = bReturn ? VTreeItemRegister::De(QTreeWidget::currentItem()) : nullptr;
    // Decided before the base class handles the key, because its signals may lead to changes in
    // the tree, after which pActual might no longer exist.
    const bool bAbre = pActual && pActual->GetPattern() && pActual->GetPattern()->GetFormulario(VItemRegisterPattern::eModificacion);
    QTreeWidget::keyPressEvent(pEvento);
    // Must come last: the base class ignores the event after it has activated the item, and an
    // ignored Return would go on to the parent widget. Other keys leave bAbre false.
    if (bAbre)
        pEvento->accept();
}

void VTreeWidget::onFormularioAlta()
{
    // Checked when the command runs, as a shortcut can trigger it without a current item. The null
    // pattern tells the receiver that none was chosen from the submenu.
    if (QTreeWidgetItem *pItem = QTreeWidget::currentItem())
        emit signalFormularioAlta(pItem, currentColumn(), nullptr);
}

void VTreeWidget::onFormularioAltaChild(QAction *pAction)
{
    // Unlike the other commands, this one may send a null item: the submenu is also offered in a
    // tree without a current item.
    emit signalFormularioAlta(QTreeWidget::currentItem(), currentColumn(), pAction->data().value<VItemRegisterPattern *>());
}

void VTreeWidget::onFormularioBaja()
{
    if (QTreeWidgetItem *pItem = QTreeWidget::currentItem())
        emit signalFormularioBaja(pItem, currentColumn());
}

void VTreeWidget::onFormularioModificacion()
{
    if (QTreeWidgetItem *pItem = QTreeWidget::currentItem())
        emit signalFormularioModificacion(pItem, currentColumn());
}

// --- For scripts -------------------------------------------------------------------------------------------------------

QObject *VTreeWidget::addTopLevelItemRegister(VRegister *pVReg, VItemRegisterPattern *pPattern)
{
    // Children of the invisible root are the top-level items of the tree.
    return VTreeItem::AnadeFicha(invisibleRootItem(), pVReg, pPattern);
}

int VTreeWidget::addTopLevelItemRegisterList(VCKorlanRegisterListObjectForScript *pVRegList, VItemRegisterPattern *pPattern)
{
    return VTreeItem::AnadeLista(invisibleRootItem(), pVRegList, pPattern);
}

void VTreeWidget::setCurrentItem(VTreeItem *pVItem, int nCol)
{
    // A null item from a script is ignored, here and in the methods below. The qualified call
    // selects the Qt method of the same name.
    if (pVItem)
        QTreeWidget::setCurrentItem(pVItem->GetItem(), nCol);
}

void VTreeWidget::collapseItem(VTreeItem *pVItem)
{
    if (pVItem)
        QTreeWidget::collapseItem(pVItem->GetItem());
}

void VTreeWidget::expandItem(VTreeItem *pVItem)
{
    if (pVItem)
        QTreeWidget::expandItem(pVItem->GetItem());
}

void VTreeWidget::scrollToItem(VTreeItem *pVItem, int hint)
{
    // hint is the number of a Qt ScrollHint: 0 just makes the item visible, 3 centres it.
    if (pVItem)
        QTreeWidget::scrollToItem(pVItem->GetItem(), ScrollHint(hint));
}

void VTreeWidget::editItem(VTreeItem *pVItem, int nCol)
{
    if (pVItem)
        QTreeWidget::editItem(pVItem->GetItem(), nCol);
}

QObject *VTreeWidget::createItemRegPattern()
{
    // The tree is the parent and deletes the pattern with itself, so items hold only a QPointer to
    // it. Being in m_patrones, the pattern is also offered for new top-level items once it has a
    // table.
    m_patrones.append(new VItemRegisterPattern(this));
    return m_patrones.last();
}
