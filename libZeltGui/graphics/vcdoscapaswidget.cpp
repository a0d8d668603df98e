/*
 * A widget that draws a cached background and then the moving foreground over it. Each paint event
 * first renews the cache if it is marked as old or no longer fits the widget.
 */
#include "vcdoscapaswidget.h"
#include <QPainter>

VCDosCapasWidget::VCDosCapasWidget(QWidget *pParent)
    : QWidget(pParent)
{
}

void VCDosCapasWidget::MarcaFondo()
{
    m_bFondoAntiguo = true;
    update();
}

void VCDosCapasWidget::createPixmapBackground()
{
    m_fondo = QPixmap(size() * devicePixelRatioF());
    m_fondo.setDevicePixelRatio(devicePixelRatioF());
    m_fondo.fill(Qt::transparent);
    m_bFondoAntiguo = false;
    if (m_fondo.isNull())
        return;
    QPainter painter(&m_fondo);
    paintBackground(painter);
}

void VCDosCapasWidget::drawBackground(QPainter &painter)
{
    // Compared in device pixels, so another screen scale also renews it: 200x100 at 1.5 needs
    // 300x150.
    if (m_bFondoAntiguo || m_fondo.size() != size() * devicePixelRatioF())
        createPixmapBackground();
    painter.drawPixmap(0, 0, m_fondo);
}

void VCDosCapasWidget::paintEvent(QPaintEvent *)
{
    QPainter painter(this);
    drawBackground(painter);
    paintForeground(painter);
}
