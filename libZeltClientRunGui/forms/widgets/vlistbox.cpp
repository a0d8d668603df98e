#include "vlistbox.h"
#include "imagenawidget.h"

void VListBox::Inserta(int nIndex, QObject *pImagen, QString const &szText, QVariant const &dato)
{
    auto *pItem = new QListWidgetItem(IconoDe(qobject_cast<VCImagen *>(pImagen)), szText);
    pItem->setData(RolDato, dato);
    QListWidget::insertItem(nIndex, pItem);
}

void VListBox::Pon(int nIndex, int nRol, QVariant const &valor)
{
    if (QListWidgetItem *pItem = item(nIndex))
        pItem->setData(nRol, valor);
}

void VListBox::setItemImage(int nIndex, const VCImagen *pImagen) { Pon(nIndex, Qt::DecorationRole, IconoDe(pImagen)); }

void VListBox::scrollToItem(int nIndex)
{
    if (QListWidgetItem *pItem = item(nIndex))
        QListWidget::scrollToItem(pItem);
}
