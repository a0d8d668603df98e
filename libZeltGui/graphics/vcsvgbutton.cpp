/*
 * Records up to three SVG images as QPicture objects when they are set, and replays the one for
 * the current state in paintEvent(). The normal image also determines the size hint and the
 * proportions for all states.
 */
#include "vcsvgbutton.h"
#include "focodibujo.h"
#include <QSvgRenderer>

VCSvgButton::VCSvgButton(QWidget *pParent) : QPushButton(pParent)
{
    // Repaints the button when the mouse enters or leaves, which the choice by underMouse() needs.
    setAttribute(Qt::WA_Hover);
}

// Data that can't be loaded leaves an empty picture, which paintEvent() recognises by isNull().
static QSize Graba(QPicture &dibujo, QByteArray const &svg)
{
    dibujo = QPicture();
    QSvgRenderer renderer;
    if (!renderer.load(svg))
        return QSize();
    QPainter painter(&dibujo);
    renderer.render(&painter, QRectF(0, 0, 1, 1));
    return renderer.defaultSize();
}

void VCSvgButton::SetSvg(QByteArray const &normal, QByteArray const &pulsado, QByteArray const &bajoRaton)
{
    m_size = Graba(m_normal, normal);
    Graba(m_pulsado, pulsado);
    Graba(m_bajoRaton, bajoRaton);
    updateGeometry();
    update();
}

QSize VCSvgButton::sizeHint() const
{
    return m_size.isEmpty() ? QSize(100, 24) : m_size;
}

void VCSvgButton::paintEvent(QPaintEvent *)
{
    QPainter painter(this);
    // A state without its own image shows the normal one: otherwise the button would be invisible.
    QPicture const &estado = isDown() ? m_pulsado : underMouse() ? m_bajoRaton : m_normal;
    const QSize size = m_size.scaled(this->size(), Qt::KeepAspectRatio);
    if (!size.isEmpty()) {
        painter.save();
        // The pictures fill a unit square, so the scale is the size itself: an image of 100 × 50
        // in a button of 200 × 200 is drawn 200 × 100.
        painter.scale(size.width(), size.height());
        painter.drawPicture(0, 0, estado.isNull() ? m_normal : estado);
        painter.restore();
    }
    DibujaFoco(this, &painter);
}
