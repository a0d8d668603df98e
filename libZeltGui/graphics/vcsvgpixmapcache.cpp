/*
 * Renders an SVG image into a pixmap and reuses that until the size in device pixels changes or
 * another image is loaded.
 */
#include "vcsvgpixmapcache.h"
#include <QPainter>

void VCSvgPixmapCache::load(QByteArray const &svg)
{
    m_renderer.load(svg);
    // Otherwise render() would go on showing the old image at an unchanged size.
    m_pixmap = QPixmap();
}

void VCSvgPixmapCache::render(QPainter *pPainter, QRectF const &rect)
{
    const qreal dRatio = pPainter->device()->devicePixelRatioF();
    // At ratio 2, a rectangle of 100 × 50 needs 200 × 100 pixels.
    const QSize size = (QSizeF(qRound(rect.width()), qRound(rect.height())) * dRatio).toSize();
    if (!isValid() || size.isEmpty())
        return;
    if (m_pixmap.size() != size) {
        m_pixmap = QPixmap(size);
        m_pixmap.fill(Qt::transparent);
        QPainter painter(&m_pixmap);
        m_renderer.render(&painter);
    }
    m_pixmap.setDevicePixelRatio(dRatio);
    pPainter->drawPixmap(rect.topLeft(), m_pixmap);
}
