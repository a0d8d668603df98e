/*
 * Lays out a list of colours as a grid of cells and reports the one that the user picks. The cells
 * in items follow the order of the list, so one index serves both, and cells past the end of the
 * list are free. Changing rows or columns or removing a colour rebuilds all the cells, while
 * adding a colour only fills a free cell or replaces the marked one. The mark is moved by
 * setItemSelected(), and a choice goes through eligeColor().
 */
#include "vcpaletawidget.h"
#include "shell/browsers/vabstractbrowser.h"
#include "vcpaletawidgetitem.h"
#include <QGridLayout>
#include <QKeyEvent>
#include <QtMath>

VCPaletaWidget::VCPaletaWidget(QList<QColor> *pColores, QWidget *pParent, bool bPopup, bool bEmitirColorFoco)
    : QFrame(pParent, bPopup ? Qt::Popup : Qt::Widget), emitirColorFoco(bEmitirColorFoco), colores(pColores)
{
    setFrameStyle(QFrame::StyledPanel);
    setFocusPolicy(Qt::StrongFocus);
    creaGridWithItems();
}

// Rebuilds every cell from the list, so the mark is lost and pointers to old cells must not be
// kept. A caller that changes the list by itself has to call this afterwards.
void VCPaletaWidget::creaGridWithItems()
{
    itemSelected = nullptr;
    for (VCPaletaWidgetItem *pItem : qAsConst(items)) {
        pItem->setParent(nullptr);
        pItem->deleteLater();                 // a signal of the cell may have led here
    }
    items.clear();
    // A widget accepts no second layout, so the old one must go before the new one is made.
    delete grid;
    grid = new QGridLayout(this);
    grid->setSpacing(espacioEntreCeldas);
    grid->setContentsMargins(espacioEntreCeldas, espacioEntreCeldas, espacioEntreCeldas, espacioEntreCeldas);
    grid->setSizeConstraint(QLayout::SetFixedSize);

    const int nColores = colores->size();
    // Division rounded up. With 10 colours and 4 columns, (10 + 3) / 4 gives 3 rows: 12 cells, the
    // last 2 free. With neither value set, the root of 10 gives 3 rows, and (10 + 2) / 3 gives 4
    // columns.
    const auto reparte = [nColores](int nEntre) { return (nColores + nEntre - 1) / nEntre; };
    int nFilas = numFilas, nColumnas = numColumnas;
    if (nColores > 0) {
        if (nFilas < 1 && nColumnas < 1)
            nFilas = int(qSqrt(nColores));
        if (nFilas < 1)
            nFilas = reparte(nColumnas);
        if (nColumnas < 1)
            nColumnas = reparte(nFilas);
    }
    // With an empty list both values may still be negative; qMax() keeps their product from
    // becoming a positive count.
    for (int i = 0; i < nFilas * qMax(0, nColumnas); i++) {
        VCPaletaWidgetItem *pItem = addItemFromColor(colores->value(i, Qt::white));
        pItem->setEnabled(i < nColores);
        grid->addWidget(pItem, i / nColumnas, i % nColumnas);
    }
    updateGeometry();
}

VCPaletaWidgetItem *VCPaletaWidget::addItemFromColor(QColor const &clr)
{
    auto *pItem = new VCPaletaWidgetItem(this, clr);
    pItem->QWidget::setParent(this);
    if (sizeCelda > 0)
        pItem->setFixedSize(sizeCelda, sizeCelda);
    items.append(pItem);
    return pItem;
}

void VCPaletaWidget::setVertical(int n)
{
    numColumnas = n;
    creaGridWithItems();
}

void VCPaletaWidget::setHorizontal(int n)
{
    numFilas = n;
    creaGridWithItems();
}

void VCPaletaWidget::setSizeCelda(int n)
{
    sizeCelda = n;
    for (VCPaletaWidgetItem *pItem : qAsConst(items))
        pItem->setFixedSize(n, n);
}

void VCPaletaWidget::setEspacioEntreCeldas(int n)
{
    espacioEntreCeldas = n;
    grid->setSpacing(n);
}

void VCPaletaWidget::addColor(QColor const &clr)
{
    if (colores->contains(clr) && setFocoEnColor(clr))          // white is also the colour of free cells
        return;
    if (colores->size() < items.size()) {
        // Must be read before append(): the old size of the list is the index of the first free
        // cell.
        VCPaletaWidgetItem *pLibre = items.at(colores->size());
        colores->append(clr);
        pLibre->setColor(clr);
        pLibre->setEnabled(true);
        pLibre->update();
    } else if (const int nIndex = getIndexItemSelected(); nIndex >= 0) {
        colores->replace(nIndex, clr);
        itemSelected->setColor(clr);
        itemSelected->update();
    }
}

// The rebuild schedules pItem for deletion, so don't use it after this call. A free cell has an
// index past the list, and no colour is removed for it.
void VCPaletaWidget::removeColorItem(VCPaletaWidgetItem *pItem)
{
    const int nIndex = items.indexOf(pItem);
    if (nIndex >= 0 && nIndex < colores->size())
        colores->removeAt(nIndex);
    creaGridWithItems();
}

bool VCPaletaWidget::setFocoEnColor(QColor const &clr)
{
    for (VCPaletaWidgetItem *pItem : qAsConst(items)) {
        if (pItem->getColor() == clr) {
            setItemSelected(pItem);
            return true;
        }
    }
    return false;
}

void VCPaletaWidget::setItemSelected(VCPaletaWidgetItem *pItem)
{
    // update() only queues a paint, so the old cell is drawn after itemSelected has changed, and
    // loses its mark.
    if (itemSelected)
        itemSelected->update();
    itemSelected = pItem;
    if (pItem)
        pItem->update();
}

void VCPaletaWidget::situaFocoByIndex(int nIndex)
{
    VCPaletaWidgetItem *pItem = items.value(nIndex);
    if (!pItem || !pItem->isEnabled())
        return;
    setItemSelected(pItem);
    if (emitirColorFoco)
        emit colorFoco(pItem->getColor());
}

void VCPaletaWidget::eligeColor(QColor const &clr)
{
    // A slot may delete the palette. pVivo is null then, and close() is not called on a dead
    // object.
    const QPointer<VCPaletaWidget> pVivo(this);
    emit colorSelected(clr);
    if (pVivo && esPopup())
        close();
}

void VCPaletaWidget::setColorFondo(QColor const &clr)
{
    QPalette paleta = palette();
    paleta.setBrush(foregroundRole(), clr);
    setPalette(paleta);
}

void VCPaletaWidget::setParent(QWidget *pParent)
{
    // QWidget::setParent() resets the window flags, so the popup state is read before it and
    // restored after it.
    const bool bPopup = esPopup();
    QFrame::setParent(pParent);
    if (bPopup)
        setWindowFlags(Qt::Popup);
}

void VCPaletaWidget::show()
{
    if (esPopup() && parentWidget()) {
        adjustSize();
        VAbstractBrowser::PosicionaWidgetRespectoOtro(this, parentWidget());
    }
    QFrame::show();
}

void VCPaletaWidget::keyPressEvent(QKeyEvent *pEvento)
{
    // QWidget's handler ignores the keys that it has no use for, so it must run before the
    // accept() at the end. It also closes a popup on Esc.
    QFrame::keyPressEvent(pEvento);
    const int i = getIndexItemSelected();
    if (i < 0)
        return;
    const int n = items.size(), nColumnas = grid->columnCount(), nFilas = grid->rowCount();
    switch (pEvento->key()) {
    case Qt::Key_Left:
        situaFocoByIndex(i > 0 ? i - 1 : n - 1);
        break;
    case Qt::Key_Right:
        situaFocoByIndex(i < n - 1 ? i + 1 : 0);
        break;
    case Qt::Key_Up:
        // Up and Down wrap within a column. With 3 rows of 4, Up from 1 goes to 1 + 2 * 4 = 9, and
        // Down from 9 goes back to 1. If the target is a free cell, situaFocoByIndex() leaves the
        // mark where it was.
        situaFocoByIndex(i >= nColumnas ? i - nColumnas : i + (nFilas - 1) * nColumnas);
        break;
    case Qt::Key_Down:
        situaFocoByIndex(i < n - nColumnas ? i + nColumnas : i - (nFilas - 1) * nColumnas);
        break;
    case Qt::Key_Space:
        eligeColor(itemSelected->getColor());
        break;
    default:
        return;
    }
    pEvento->accept();
}
