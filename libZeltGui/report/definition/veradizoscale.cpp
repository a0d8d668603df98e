#include "veradizoscale.h"
#include <QGuiApplication>
#include <QScreen>

VERadizoScale::VERadizoScale() : m_dpi(qMax(120.0, desktopDpi()))
{
}

// Uses the screen, not a widget: reports also run outside the GUI thread.
double VERadizoScale::desktopDpi()
{
    const QScreen *screen = QGuiApplication::primaryScreen();
    return screen ? qRound(screen->logicalDotsPerInchX()) : 96;
}

QImage VERadizoScale::image(QSize const &size, QImage::Format format) const
{
    QImage image(size, format);
    image.setDotsPerMeterX(mmToPixel(1000));
    image.setDotsPerMeterY(mmToPixel(1000));
    return image;
}
