#pragma once
#include "report/definition/veradizoscale.h"
#include <QWidget>

// Converts between millimetres and the pixels of a section's scene.
class VERDScale : public VERadizoScale
{
};

// Ruler with ticks for millimetres and numbers for centimetres.
class VERDRuler : public QWidget
{
    Q_OBJECT
public:
    static constexpr int thickness = 28;

    VERDRuler(Qt::Orientation orientation, QWidget *parent);

    void setRulerMargin(int margin) { m_margin = margin; }             // pixels before the 0
    void setScaleOffset(int offset, bool update);
    void setZoomScale(double scale);

public slots:
    void paintMarker(QPoint const &) { }                // mouse position; this ruler doesn't show it

protected:
    void paintEvent(QPaintEvent *event) override;

private:
    int m_margin = 0;
    int m_scaleOffset = 0;
    Qt::Orientation m_orientation;
    double m_pixelsPerMM = VERDScale().mmToRealPixel(1);
};
