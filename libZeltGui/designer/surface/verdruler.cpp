/*
 * Draws a ruler along one edge of the design surface, with its ticks placed by the current zoom,
 * the margin and the scroll offset. The setters only store these values and request a repaint
 * where needed; paintEvent() computes all positions anew.
 */
#include "verdruler.h"
#include <QPainter>

VERDRuler::VERDRuler(Qt::Orientation orientation, QWidget *parent) : QWidget(parent), m_orientation(orientation)
{
    setBackgroundRole(QPalette::Window);
    setAutoFillBackground(true);
    resize(thickness, thickness);
    if (orientation == Qt::Horizontal)
        setFixedHeight(thickness);
    else
        setFixedWidth(thickness);
}

void VERDRuler::setScaleOffset(int offset, bool update)
{
    // If update is false, the new offset becomes visible only with the next repaint.
    m_scaleOffset = offset;
    if (update)
        this->update();
}

void VERDRuler::setZoomScale(double scale)
{
    m_pixelsPerMM = VERDScale().mmToRealPixel(scale);
    update();
}

void VERDRuler::paintEvent(QPaintEvent *)
{
    QPainter painter(this);
    painter.setPen(Qt::darkGray);
    QFont small = font();
    small.setPixelSize(10);
    painter.setFont(small);
    const QFontMetrics metrics(small);
    const bool horizontal = m_orientation == Qt::Horizontal;
    QVector<QLine> lines {horizontal ? QLine(0, height() - 1, width(), height() - 1) : QLine(width() - 1, 0, width() - 1, height())};

    const int length = horizontal ? width() : height();
    // Without the check for a positive scale, a scale of 0 would never reach the end of the ruler
    // and the loop wouldn't stop.
    for (int mm = 0; m_pixelsPerMM > 0 && mm * m_pixelsPerMM < length; mm++) {
        const int at = m_margin + m_scaleOffset + qRound(mm * m_pixelsPerMM);
        // 20 gets a tick of 10 pixels and the number 2, 25 gets 8 pixels, and 26 gets 5.
        const int tick = mm % 10 == 0 ? 10 : mm % 5 == 0 ? 8 : 5;
        lines.append(horizontal ? QLine(at, height() - tick, at, height()) : QLine(width() - tick, at, width(), at));
        if (mm % 10 != 0)
            continue;
        const QString number = QString::number(mm / 10);
        if (horizontal)
            painter.drawText(at - metrics.horizontalAdvance(number) / 2, 14, number);
        else
            painter.drawText(5, qMax(metrics.ascent(), at + 10 - metrics.height() / 2), number);    // keeps the 0 visible
    }
    painter.drawLines(lines);
}
