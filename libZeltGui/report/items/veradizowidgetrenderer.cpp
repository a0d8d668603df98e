#include "veradizowidgetrenderer.h"
#include "report/run/veradizooutput.h"
#include <QPainter>
#include <QThread>
#include <cmath>

// Returns the output pixels for each widget pixel. This is a whole number, so that lines
// are evenly thick, unless it would be 0.
static double widgetFactor(VERadizoOutput const *output)
{
    const double quotient = output->resolution() / VERadizoScale::desktopDpi();
    return quotient < 1 ? quotient : std::floor(quotient);
}

void VERadizoWidgetRenderer::paintItem(QPainter *painter, VERadizoOutput *output, QRectF const &rect, QString const &)
{
    if (!m_widget || m_widget->thread() != QThread::currentThread() || !output->drawsPages())
        return;
    const double factor = widgetFactor(output);
    const QSize ownSize = m_widget->size();
    const QPoint corner = rect.topLeft().toPoint();
    m_widget->resize(QSizeF(ownSize).scaled(rect.size() / factor, m_scaleMode).toSize());
    painter->save();
    painter->scale(factor, factor);
    m_widget->render(painter, QPoint(int(corner.x() / factor), int(corner.y() / factor)), QRegion(), QWidget::DrawChildren);
    painter->restore();
    m_widget->resize(ownSize);
}

double VERadizoWidgetRenderer::calculateHeightMM(VERadizoOutput *output) const
{
    return m_widget ? output->scale()->pixelToMM(m_widget->height() * widgetFactor(output)) : 0;
}

QSizeF VERadizoWidgetRenderer::calculateSizeMM(VERadizoOutput *output, QSizeF const &sizeMM) const
{
    if (!output->laysOutPages())
        return {};
    const QSizeF source = m_widget ? QSizeF(m_widget->size()) : m_baseSize;
    return output->scale()->sizeToMM(source.scaled(output->scale()->mmToSize(sizeMM), m_scaleMode));
}
