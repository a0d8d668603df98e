#pragma once
#include "veradizographrenderer.h"
#include <QPointer>
#include <QWidget>

// Prints a live widget, which takes the size of the item meanwhile. Outside the widget's thread it prints nothing.
class VERadizoWidgetRenderer : public VERadizoGraphRenderer
{
public:
    void setWidget(QWidget *widget) { m_widget = widget; }              // not owned
    void setScaleMode(Qt::AspectRatioMode mode) { m_scaleMode = mode; }
    void setDPI(unsigned dpi) { m_dpi = dpi; }                          // only kept
    unsigned getDPI() const { return m_dpi; }
    void setBaseSize(QSizeF const &pixels) { m_baseSize = pixels; }     // measured in place of a missing widget
    QSizeF baseSize() const { return m_baseSize; }

    void paintItem(QPainter *painter, VERadizoOutput *output, QRectF const &rect, QString const &) override;
    double calculateHeightMM(VERadizoOutput *output) const override;
    using VERadizoGraphRenderer::calculateSizeMM;
    QSizeF calculateSizeMM(VERadizoOutput *output, QSizeF const &sizeMM) const override;

private:
    QPointer<QWidget> m_widget;
    Qt::AspectRatioMode m_scaleMode = Qt::IgnoreAspectRatio;
    unsigned m_dpi = ~0u;
    QSizeF m_baseSize;
};
