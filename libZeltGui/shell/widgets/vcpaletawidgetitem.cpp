/*
 * Draws one colour of a palette and turns mouse and key events into calls to that palette, which
 * holds the mark and reports the choice. Pressing the button marks the cell; releasing it chooses
 * the colour.
 */
#include "vcpaletawidgetitem.h"
#include "vcpaletawidget.h"
#include <QKeyEvent>
#include <QPainter>

VCPaletaWidgetItem::VCPaletaWidgetItem(VCPaletaWidget *pPaleta, QColor const &clr) : paleta(pPaleta), color(clr)
{
    // Tells Qt not to clear the cell before painting, which requires paintEvent() to fill the
    // whole rectangle.
    setAttribute(Qt::WA_OpaquePaintEvent);
}

void VCPaletaWidgetItem::mousePressEvent(QMouseEvent *)
{
    paleta->setItemSelected(this);
}

void VCPaletaWidgetItem::mouseReleaseEvent(QMouseEvent *)
{
    paleta->eligeColor(color);
}

void VCPaletaWidgetItem::mouseDoubleClickEvent(QMouseEvent *pEvento)
{
    // QWidget's version would call mousePressEvent() again. The release that follows a double
    // click still chooses the colour.
    pEvento->accept();
}

void VCPaletaWidgetItem::mouseMoveEvent(QMouseEvent *pEvento)
{
    pEvento->accept();
}

void VCPaletaWidgetItem::keyPressEvent(QKeyEvent *pEvento)
{
    if (pEvento->key() == Qt::Key_Space)
        paleta->eligeColor(color);
    else
        pEvento->ignore();                    // for the palette
}

void VCPaletaWidgetItem::enterEvent(QEvent *)
{
    if (!paleta->esPopup() || !paleta->emitirColorFoco)
        return;
    paleta->setItemSelected(this);
    paleta->emiteColorFoco(color);
}

void VCPaletaWidgetItem::paintEvent(QPaintEvent *)
{
    QPainter pintor(this);
    const int nAncho = width(), nAlto = height(), nX = nAncho / 2, nY = nAlto / 2;
    pintor.fillRect(rect(), Qt::white);       // a chequered background shows transparency
    pintor.fillRect(0, nY, nX, nAlto - nY, Qt::lightGray);
    pintor.fillRect(nX, 0, nAncho - nX, nY, Qt::lightGray);
    pintor.fillRect(rect(), color);
    const bool bMarcado = paleta->getItemSelected() == this;
    pintor.setPen(bMarcado ? Qt::black : Qt::gray);
    // drawRect() covers one pixel more than the width it is given, so in a cell 20 pixels wide the
    // three rings span 0 to 18, 1 to 17 and 2 to 16 and don't overlap.
    pintor.drawRect(0, 0, nAncho - 2, nAlto - 2);
    if (!bMarcado)
        return;
    pintor.setPen(Qt::white);
    pintor.drawRect(1, 1, nAncho - 4, nAlto - 4);
    pintor.setPen(Qt::gray);
    pintor.drawRect(2, 2, nAncho - 6, nAlto - 6);
}
