/*
 * Draws a thermometer in two passes: paintBackground() draws the glass tube, the scale and its
 * numbers, and paintForeground() the value's text, the column and the bulb. Both passes and
 * CreaTubo() work in the units that InitCoordinateSystem() sets up, where the scale runs from
 * nArriba down to nAbajo. The value, its limits, the fonts and the offsets are inherited; the
 * constructor sets the limits and the look.
 */
#include "vthermometerwidget.h"
#include <QPainter>
#include <QPainterPath>
#include <cmath>

static const int nArriba = 28;                          // y of the scale's upper end
static const int nAbajo = 252;                          // y of the scale's lower end

VThermometerWidget::VThermometerWidget(QWidget *pParent)
    : VCMedidorWidget(pParent)
{
    setMaximum(80);
    setNominal(30);
    setCritical(60);
    setValueTextOffset(270);
    setScaleLabelOffset(10);
    setSuffix(QStringLiteral(" [C]"));
    scaleLabelFont().setPointSize(15);
    valueTextFont().setPointSize(18);
    setSizePolicy(QSizePolicy::Expanding, QSizePolicy::Expanding);
    setWindowTitle(tr("Termómetro"));
    resize(200, 200);
}

void VThermometerWidget::InitCoordinateSystem(QPainter &painter) const
{
    painter.setRenderHint(QPainter::Antialiasing);
    painter.translate(width() * 0.5, 0);
    // Both factors follow the height, so the width of the widget does not change the size of the
    // tube. translate() and scale() add to the painter's transformation: a second call on the same
    // painter would shift and scale twice.
    painter.scale(height() / 300.0, height() / 307.0);
}

static QPainterPath CreaTubo()
{
    QPainterPath tubo(QPointF(12.5, 267.5));
    tubo.quadTo(12.5, 263, 7.5, 257);
    tubo.lineTo(7.5, 25);
    tubo.quadTo(7.5, 12.5, 0, 12.5);
    tubo.quadTo(-7.5, 12.5, -7.5, 25);
    tubo.lineTo(-7.5, 257);
    tubo.quadTo(-12.5, 263, -12.5, 267.5);
    tubo.quadTo(-12.5, 278, 0, 280);
    tubo.quadTo(12.5, 278, 12.5, 267.5);
    return tubo;
}

void VThermometerWidget::paintBackground(QPainter &painter)
{
    InitCoordinateSystem(painter);
    QLinearGradient cristal(QPointF(-2, 0), QPointF(12.5, 0));
    cristal.setSpread(QGradient::ReflectSpread);
    cristal.setColorAt(0, QColor(255, 255, 255, 0));
    cristal.setColorAt(1, QColor(0, 150, 255, 170));
    painter.setBrush(cristal);
    painter.setPen(Qt::black);
    painter.drawPath(CreaTubo());

    for (int n = 0; n <= 32; n++) {
        // For n = 4 the mark is long, for n = 2 medium and for n = 3 short. The long ones are 28
        // units apart, like the numbers below.
        const double dGrosor = n % 2 ? 0.5 : n % 4 ? 0.75 : 1.0;
        const int nLargo = n % 2 ? 5 : n % 4 ? 8 : 12;
        painter.setPen(QPen(Qt::black, dGrosor));
        painter.drawLine(-7, nArriba + 7 * n, nLargo - 7, nArriba + 7 * n);
    }
    if (m_dScaleLabelOffset == 0)
        return;
    painter.setFont(m_fontEscala);
    const double dMitad = painter.fontMetrics().height() * 0.25;
    for (int n = 0; n <= 8; n++)
        painter.drawText(QPointF(m_dScaleLabelOffset, nAbajo - 28 * n + dMitad), QString::number(GetValorEscala(n)));
}

void VThermometerWidget::paintForeground(QPainter &painter)
{
    InitCoordinateSystem(painter);
    QColor color = m_dValue >= m_dNominal ? QColor(0, 200, 0) : QColor(Qt::blue);
    if (m_dValue >= m_dCritical) {
        color = Qt::red;
        painter.setPen(color);
    }
    if (m_dValueTextOffset != 0) {
        painter.setFont(m_fontValor);
        const QString szTexto = GetTextoValor();
        const QFontMetrics medidas = painter.fontMetrics();
        painter.drawText(QPointF(-(medidas.horizontalAdvance(szTexto) / 2), medidas.height() + m_dValueTextOffset), szTexto);
    }

    // Same hue, but much less saturation: blue goes from 255 to 55.
    const QColor palido = QColor::fromHsv(color.hue(), qMax(0, color.saturation() - 200), color.value());
    QLinearGradient columna(QPointF(0, 0), QPointF(5, 0));
    QRadialGradient bulbo(QPointF(0, 267), 10, QPointF(-5, 262));
    for (QGradient *pGradiente : {static_cast<QGradient *>(&columna), static_cast<QGradient *>(&bulbo)}) {
        pGradiente->setSpread(QGradient::ReflectSpread);
        pGradiente->setColorAt(0, palido);
        pGradiente->setColorAt(1, color);
    }
    // The column reaches ten units below the scale, into the bulb, and never leaves the tube.
    const double dAlto = (m_dValue - m_dEscalaMin) / (m_dEscalaMax - m_dEscalaMin) * (nAbajo - nArriba);
    // At 40 on a scale from 0 to 80 dAlto is 112, so the column is 122 high and its top is at 140,
    // halfway between 28 and 252. The limits are applied before the conversion to int, which a
    // value far off the scale could overflow.
    const int nAlto = int(qBound(5.0, std::trunc(dAlto) + 10, 241.0));
    painter.setPen(Qt::NoPen);
    painter.setBrush(columna);
    painter.drawRect(QRect(-5, 262 - nAlto, 10, nAlto));
    painter.setBrush(bulbo);
    painter.drawEllipse(QRectF(-10, 257.5, 20, 20));
}
