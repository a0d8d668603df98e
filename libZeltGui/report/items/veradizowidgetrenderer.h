#pragma once
#include "veradizographrenderer.h"
#include <QPointer>
#include <QWidget>

// Prints a widget of the application, which is resized to fit the item meanwhile. Prints
// nothing outside the widget's thread.
class VERadizoWidgetRenderer : public VERadizoGraphRenderer
{
public:
    void setWidget(QWidget *widget) { m_widget = widget; }              // not owned
    void setScaleMode(Qt::AspectRatioMode mode) { m_scaleMode = mode; }
    void setDPI(unsigned dpi) { m_dpi = dpi; }                          // unused
    unsigned getDPI() const { return m_dpi; }
    void setBaseSize(QSizeF const &pixels) { m_baseSize = pixels; }     // used if there is no widget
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
