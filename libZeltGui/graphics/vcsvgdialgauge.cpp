/*
 * Paints a dial from four SVG layers: the face, the needle's shadow, the needle and an optional
 * overlay. The value is kept within the range by the setters, and paintEvent() turns its share of
 * the range into an angle between the start and end angles.
 */
#include "vcsvgdialgauge.h"
#include <QPainter>

VCSvgDialGauge::VCSvgDialGauge(QWidget *pParent) : QWidget(pParent)
{
    setSizePolicy(QSizePolicy::Maximum, QSizePolicy::Maximum);
}

void VCSvgDialGauge::SetSvg(QByteArray const &fondo, QByteArray const &sombra, QByteArray const &aguja, QByteArray const &encima)
{
    m_fondo.load(fondo);
    m_sombra.load(sombra);
    m_aguja.load(aguja);
    m_encima.load(encima);
    updateGeometry();
    update();
}

void VCSvgDialGauge::setValor(int nValor)
{
    m_nValor = qMax(m_nMinimo, qMin(nValor, m_nMaximo));
    update();
}

void VCSvgDialGauge::setMinimo(int nMinimo)
{
    m_nMinimo = nMinimo;
    m_nValor = qMax(m_nValor, nMinimo);
    update();
}

void VCSvgDialGauge::setMaximo(int nMaximo)
{
    m_nMaximo = nMaximo;
    m_nValor = qMin(m_nValor, nMaximo);
    update();
}

void VCSvgDialGauge::setOrigen(double x, double y)
{
    m_origen = QPointF(qBound(0.0, x, 1.0), qBound(0.0, y, 1.0));
}

void VCSvgDialGauge::setShowOverlay(bool bVer)
{
    m_bVerEncima = bVer;
    update();
}

void VCSvgDialGauge::paintEvent(QPaintEvent *)
{
    QPainter painter(this);
    painter.setRenderHint(QPainter::SmoothPixmapTransform);
    // Gives the largest rectangle at the origin that fits in the widget with the proportions of
    // the image.
    const auto cabe = [this](QSize const &size) { return QRectF(QPointF(), size.scaled(this->size(), Qt::KeepAspectRatio)); };
    const QRectF esfera = cabe(m_fondo.defaultSize());
    painter.translate((width() - esfera.width()) / 2, (height() - esfera.height()) / 2);
    m_fondo.render(&painter, esfera);

    painter.save();
    QRectF aguja = cabe(m_aguja.defaultSize());
    const QPointF eje(aguja.width() * m_origen.x(), aguja.height() * m_origen.y());
    // Puts the pivot at the origin, as rotate() turns around it. A needle of 200 × 200 with pivot
    // 0.5, 0.5 starts at -100, -100.
    aguja.moveTo(-int(eje.x()), -int(eje.y()));
    painter.translate(eje);
    // Without a range the needle stays at the start.
    const double dParte = m_nMaximo > m_nMinimo ? double(m_nValor - m_nMinimo) / (m_nMaximo - m_nMinimo) : 0;
    // With the range 0 to 100 and angles from 0° to 100°, value 25 gives 25°.
    const double dAngulo = dParte * (m_dAnguloFin - m_dAnguloInicio) + m_dAnguloInicio;
    painter.save();
    // Shifted before the rotation, so that the shadow falls in the same direction at any angle. It
    // is painted first, to lie under the needle.
    painter.translate(2, 4);
    painter.rotate(dAngulo);
    m_sombra.render(&painter, aguja);
    painter.restore();
    painter.rotate(dAngulo);
    if (m_aguja.isValid())
        m_aguja.render(&painter, aguja);
    painter.restore();
    if (m_bVerEncima)
        m_encima.render(&painter, cabe(m_encima.defaultSize()));
}
