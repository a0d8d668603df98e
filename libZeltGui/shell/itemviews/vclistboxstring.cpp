/*
 * Combines a list with a toolbar whose actions also work as shortcuts in the list. Each action
 * calls a slot, which passes the current row to a virtual method, so derived classes change the
 * behaviour there. New entries are inserted first and then edited; if editItem() returns false,
 * they are deleted. In a list constructed as sorted, a changed entry leads to changedItem(), which
 * sorts again.
 */
#include "vclistboxstring.h"
#include <QAction>

VCListBoxString::VCListBoxString(QWidget *pParent, bool bSorted)
    : QWidget(pParent), sorted(bSorted)
{
    list.setFocusPolicy(Qt::StrongFocus);
    setFocusProxy(&list);
    boxLayout.setSpacing(0);
    boxLayout.setContentsMargins(0, 0, 0, 0);
    boxLayout.addWidget(&toolBar);
    boxLayout.addWidget(&list);
    // The list, toolbar and layout are members although Qt also makes them children. They are
    // destroyed before the QWidget base, and so have left its child list when it deletes its
    // children.
    setLayout(&boxLayout);

    AddAccion(tr("Nuevo"), "tg_add", Qt::Key_Insert, &VCListBoxString::onNuevoItem);
    // Sorting decides the position, so inserting at a row and moving are offered in unsorted lists
    // only.
    if (!sorted)
        AddAccion(tr("Insertar"), "insert", Qt::CTRL | Qt::Key_Insert, &VCListBoxString::onInsertItemOnSelected);
    AddAccion(tr("Editar"), "tg_edit", Qt::Key_Space, &VCListBoxString::onEditItemSelected);
    AddAccion(tr("Eliminar"), "tg_delete", Qt::Key_Delete, &VCListBoxString::onDelItemSelected);
    if (!sorted) {
        AddAccion(tr("Subir"), "tg_arrow_up", Qt::CTRL | Qt::Key_Up, &VCListBoxString::onSubirItemSelected);
        AddAccion(tr("Bajar"), "tg_arrow_down", Qt::CTRL | Qt::Key_Down, &VCListBoxString::onBajarItemSelected);
    }
    connect(&list, &QListWidget::itemDoubleClicked, this, &VCListBoxString::onEditItemSelected);
    if (sorted)
        connect(&list, &QListWidget::itemChanged, this, &VCListBoxString::onItemChanged);
}

void VCListBoxString::AddAccion(QString const &szTexto, QString const &szIcono, QKeySequence const &teclas,
                                void (VCListBoxString::*slot)())
{
    QAction *pAction = toolBar.addAction(QIcon(QStringLiteral(":/Resources/%1.png").arg(szIcono)), szTexto);
    pAction->setShortcut(teclas);
    pAction->setShortcutContext(Qt::WidgetShortcut);                    // while the list has the focus
    list.addAction(pAction);
    connect(pAction, &QAction::triggered, this, slot);
}

void VCListBoxString::addItem(QString const &szTexto, bool bEditable, bool bEnabled)
{
    addItem(QIcon(), szTexto, bEditable, bEnabled);
}

void VCListBoxString::addItem(QIcon const &icon, QString const &szTexto, bool bEditable, bool bEnabled)
{
    // Created outside the list and added last: setFlags() on an entry in the list would emit
    // itemChanged().
    QListWidgetItem *pItem = new QListWidgetItem(icon, szTexto);
    if (!bEnabled)
        pItem->setFlags(Qt::ItemIsSelectable);
    else if (bEditable)
        pItem->setFlags(pItem->flags() | Qt::ItemIsEditable);
    list.addItem(pItem);
}

QListWidgetItem *VCListBoxString::CreaItem(int nFila)
{
    QListWidgetItem *pItem = new QListWidgetItem;
    if (inPlaceEdit)
        pItem->setFlags(Qt::ItemIsSelectable | Qt::ItemIsEditable | Qt::ItemIsEnabled);
    list.insertItem(nFila, pItem);
    list.setCurrentItem(pItem);
    return pItem;
}

bool VCListBoxString::addNewItem()
{
    QListWidgetItem *pItem = CreaItem(0);
    if (sorted)
        list.sortItems();
    // Looked up again, as sorting may have moved the entry away from row 0.
    const bool bEditado = editItem(list.row(pItem));
    // Deleting a QListWidgetItem also removes it from its list.
    if (!bEditado)
        delete pItem;
    return bEditado;
}

bool VCListBoxString::insertNewItem(int nFila)
{
    if (nFila < 0 || nFila >= list.count())
        return false;
    QListWidgetItem *pItem = CreaItem(nFila);
    const bool bEditado = editItem(nFila);
    if (!bEditado)
        delete pItem;
    return bEditado;
}

bool VCListBoxString::editItem(int)
{
    return false;
}

void VCListBoxString::delItem(int nFila)
{
    if (nFila < 0 || nFila >= list.count())
        return;
    delete list.item(nFila);
    // The entry above becomes current: after deleting row 3 it is row 2, after row 0 the new row
    // 0.
    list.setCurrentRow(qMax(0, nFila - 1));
}

void VCListBoxString::MueveItem(int nFila, int nDestino)
{
    if (nFila < 0 || nFila >= list.count() || nDestino < 0 || nDestino >= list.count())
        return;
    // The entry is taken out before it is inserted, so nDestino is its final row. Moving row 0 of
    // A, B, C to 1 leaves B, C and then gives B, A, C.
    list.insertItem(nDestino, list.takeItem(nFila));
    list.setCurrentRow(nDestino);
}

void VCListBoxString::bajarItem(int nFila)
{
    MueveItem(nFila, nFila + 1);
}

void VCListBoxString::subirItem(int nFila)
{
    MueveItem(nFila, nFila - 1);
}

void VCListBoxString::changedItem(QListWidgetItem *)
{
    // Remembered by pointer, because sorting changes the rows. The argument isn't used, so an
    // override may pass null.
    QListWidgetItem *pActual = list.currentItem();
    list.sortItems();
    list.setCurrentItem(pActual);
    list.viewport()->update();
}

void VCListBoxString::onNuevoItem()
{
    addNewItem();
}

// Without a current entry currentRow() is -1, which insertNewItem() rejects.
void VCListBoxString::onInsertItemOnSelected()
{
    insertNewItem(list.currentRow());
}

void VCListBoxString::onDelItemSelected()
{
    delItem(list.currentRow());
}

// The row isn't checked here: an override of editItem() must cope with -1.
void VCListBoxString::onEditItemSelected()
{
    editItem(list.currentRow());
}

void VCListBoxString::onBajarItemSelected()
{
    bajarItem(list.currentRow());
}

void VCListBoxString::onSubirItemSelected()
{
    subirItem(list.currentRow());
}

void VCListBoxString::onItemChanged(QListWidgetItem *pLWI)
{
    changedItem(pLWI);
}
