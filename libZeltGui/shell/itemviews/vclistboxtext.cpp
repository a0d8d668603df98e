/*
 * Lets the user edit texts directly in the list. editItem() returns while the editor is still
 * open, so a new entry is judged later: changedItem() deletes it if it is empty or repeats
 * another, and BorraVacios() removes empty ones when an editor closes.
 */
#include "vclistboxtext.h"
#include <QAbstractItemDelegate>

VCListBoxText::VCListBoxText(QWidget *pParent, bool bSorted)
    : VCListBoxString(pParent, bSorted)
{
    sorted = true;
    inPlaceEdit = true;
    // Escape in a new entry changes nothing, so itemChanged() isn't emitted: the empty entry is deleted here.
    connect(list.itemDelegate(), &QAbstractItemDelegate::closeEditor, this, &VCListBoxText::BorraVacios);
}

void VCListBoxText::AddStrings(QStringList const &textos)
{
    for (QString const &szTexto : textos)
        addItem(szTexto, true, true);
}

void VCListBoxText::GetStrings(QStringList &textos) const
{
    textos.clear();
    // An entry still being edited gives its old text, which is empty for a new one.
    for (int n = 0; n < list.count(); n++)
        textos.append(list.item(n)->text());
}

bool VCListBoxText::isItemValido(QListWidgetItem const *pItem) const
{
    // The entry finds itself, so one match means unique. Case counts: "abc" and "ABC" can both
    // stay.
    return pItem && !pItem->text().isEmpty()
        && list.findItems(pItem->text(), Qt::MatchFixedString | Qt::MatchCaseSensitive).size() <= 1;
}

bool VCListBoxText::editItem(int nFila)
{
    if (QListWidgetItem *pItem = list.item(nFila))
        list.editItem(pItem);
    // True although nothing has been typed yet; false would make addNewItem() delete the entry
    // under its editor.
    return true;
}

void VCListBoxText::delItem(int nFila)
{
    QListWidgetItem const *pItem = list.item(nFila);
    if (pItem && !pItem->text().isEmpty())
        VCListBoxString::delItem(nFila);
}

void VCListBoxText::changedItem(QListWidgetItem *pItem)
{
    if (!isItemValido(pItem)) {
        delete pItem;
        // The base method receives null in place of the deleted entry.
        pItem = nullptr;
    }
    VCListBoxString::changedItem(pItem);
}

void VCListBoxText::BorraVacios()
{
    // Runs backwards, so that a deletion doesn't shift rows still to be visited.
    for (int n = list.count() - 1; n >= 0; n--) {
        QListWidgetItem *pItem = list.item(n);
        if (pItem->text().isEmpty() && !list.isPersistentEditorOpen(pItem))     // true for any open editor
            delete pItem;
    }
}
