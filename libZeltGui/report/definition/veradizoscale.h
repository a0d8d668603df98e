#pragma once
#include <QImage>
#include <QPointF>
#include <QSizeF>

// Converts millimetres to pixels and back. mmToPixel(), mmToPoint(), mmToSize() and
// fontPointSizeToPixel() round to whole pixels.
class VERadizoScale
{
public:
    VERadizoScale();                                    // for the designer: the desktop's resolution, at least 120 dpi
    explicit VERadizoScale(double dpi) : m_dpi(dpi) { }

    void setDpi(double dpi) { m_dpi = dpi; }
    double dpi() const { return m_dpi; }
    static double desktopDpi();
    QImage image(QSize const &size, QImage::Format format) const;      // has this resolution, so that fonts have the right size
    QImage measuringDevice() const { return image({1, 1}, QImage::Format_Mono); }

    double pixelToMM(int pixels) const { return pixelToMM(double(pixels)); }
    double pixelToMM(double pixels) const { return pixels / m_dpi * mmPerInch; }
    double mmToRealPixel(double mm) const { return mm * m_dpi / mmPerInch; }
    int mmToPixel(double mm) const { return qRound(qBound(-farthestPixel, mmToRealPixel(mm), farthestPixel)); }
    QPointF pointToMM(QPointF const &point) const { return {pixelToMM(point.x()), pixelToMM(point.y())}; }
    QPointF mmToPoint(QPointF const &mm) const { return QPointF(mmToPixel(mm.x()), mmToPixel(mm.y())); }
    QSizeF sizeToMM(QSizeF const &size) const { return {pixelToMM(size.width()), pixelToMM(size.height())}; }
    QSizeF mmToSize(QSizeF const &mm) const { return QSizeF(mmToPixel(mm.width()), mmToPixel(mm.height())); }

    int fontPointSizeToPixel(int points) const { return mmToPixel(points / pointsPerMM); }
    double fontPixelSizeToPoint(double pixels) const { return pixelToMM(pixels) * pointsPerMM; }
    static constexpr double screenFontFactor() { return 1.22; }      // fonts are larger by this factor in designer and preview

private:
    static constexpr double mmPerInch = 25.4;
    static constexpr double pointsPerMM = 2.8346;
    static constexpr double farthestPixel = 1e9;        // a limit: lengths from files may exceed an int

    double m_dpi;
};
