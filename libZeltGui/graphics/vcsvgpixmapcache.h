#pragma once
#include <QObject>
#include <QPixmap>
#include <QSvgRenderer>

class QPainter;

// An SVG image that is rendered only when its size changes, and cached as a pixmap.
class VCSvgPixmapCache : public QObject
{
    Q_OBJECT
public:
    explicit VCSvgPixmapCache(QObject *pParent = nullptr) : QObject(pParent) {}
    explicit VCSvgPixmapCache(QByteArray const &svg) { load(svg); }

    void load(QByteArray const &svg);
    bool isValid() const { return m_renderer.isValid(); }
    QSize defaultSize() const { return m_renderer.defaultSize(); }
    void render(QPainter *pPainter, QRectF const &rect);

private:
    QSvgRenderer m_renderer;
    QPixmap m_pixmap;
};
