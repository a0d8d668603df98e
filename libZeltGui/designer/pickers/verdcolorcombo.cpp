/*
 * Lists Qt's named colours, each stored as the decoration by which setColor() finds it.
 */
#include "verdcolorcombo.h"

VERDColorCombo::VERDColorCombo(QWidget *parent) : QComboBox(parent)
{
    populateList();
}

void VERDColorCombo::populateList()
{
    insertNamedColors(this, 0);
}

void VERDColorCombo::insertNamedColors(QComboBox *combo, int index)
{
    for (QString const &name : QColor::colorNames()) {
        combo->insertItem(index, name);
        // Increases the index only now, so names keep their order.
        combo->setItemData(index++, QColor(name), Qt::DecorationRole);
    }
}
