/*
 * Fills a list with checkable entries and toggles them by double click or Space. Both ways lead to
 * onCheckItem(), unless Qt has already toggled the entry for Space.
 */
#include "vclistboxcheck.h"
#include <QKeyEvent>

VCListBoxCheck::VCListBoxCheck(QWidget *pParent)
    : QListWidget(pParent)
{
    connect(this, &QListWidget::itemDoubleClicked, this, &VCListBoxCheck::onCheckItem);
}

QListWidgetItem *VCListBoxCheck::addItem(QString const &szTexto, bool bChecked, QVariant const &dato)
{
    return addItem(QIcon(), szTexto, bChecked, dato);
}

QListWidgetItem *VCListBoxCheck::addItem(QIcon const &icon, QString const &szTexto, bool bChecked, QVariant const &dato)
{
    QListWidgetItem *pItem = new QListWidgetItem(icon, szTexto, this);
    // Set for unchecked entries too: Qt draws no box for an entry without a check state. The entry
    // is already in the list, so itemChanged() is emitted.
    pItem->setCheckState(bChecked ? Qt::Checked : Qt::Unchecked);
    pItem->setData(Qt::UserRole, dato);
    return pItem;
}

void VCListBoxCheck::onCheckItem(QListWidgetItem *pLWI)
{
    pLWI->setCheckState(pLWI->checkState() == Qt::Checked ? Qt::Unchecked : Qt::Checked);
}

void VCListBoxCheck::keyPressEvent(QKeyEvent *pEvent)
{
    QListWidgetItem *pItem = currentItem();
    // Kept for the comparison below, as a second toggle would undo the one by Qt.
    const Qt::CheckState antes = pItem ? pItem->checkState() : Qt::Unchecked;
    QListWidget::keyPressEvent(pEvent);
    if (pEvent->key() != Qt::Key_Space)
        pEvent->ignore();                                               // the parent widget sees it too
    else if (pItem && pItem->checkState() == antes)                     // Qt's own handling may have toggled it
        onCheckItem(pItem);
}
