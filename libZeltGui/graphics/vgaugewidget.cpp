/*
 * Draws a round pressure gauge on top of the value and scale that VCMedidorWidget keeps.
 * paintBackground() builds the rim, coloured bands, marks and labels from large discs to small,
 * and paintForeground() adds the needle and the value text. Both use the same centred coordinates,
 * and the bands, marks, labels and needle must agree on the same arc, which runs clockwise from 8
 * o'clock over the top to 4 o'clock.
 */
#include "vgaugewidget.h"
#include <QPainter>
#include <QPainterPath>
#include <QtMath>

static const double dGiro = 240;                        // degrees between the ends of the scale
static const double dInicio = 60;                       // angle of the lower end, clockwise from straight down

VGaugeWidget::VGaugeWidget(QWidget *pParent)
    : VCMedidorWidget(pParent)
{
    setMaximum(300);
    setNominal(80);
    setCritical(220);
    // Negative, so the text lies below the centre: paintForeground() negates the offset and gets y
    // = 100.
    setValueTextOffset(-100);
    setScaleLabelOffset(105);
    setSuffix(QStringLiteral(" [bar]"));
    scaleLabelFont().setPointSize(20);
    valueTextFont().setPointSize(25);
    setSizePolicy(QSizePolicy::Expanding, QSizePolicy::Expanding);
    setWindowTitle(tr("Manómetro"));
    resize(311, 311);
}

void VGaugeWidget::InitCoordinateSystem(QPainter &painter) const
{
    painter.setRenderHint(QPainter::Antialiasing);
    painter.translate(width() / 2, height() / 2);
    // The outer disc with radius 162 and half its pen reaches 164 units, within the 167.5 on each
    // side.
    const double dEscala = qMin(width(), height()) / 335.0;
    painter.scale(dEscala, dEscala);
}

void VGaugeWidget::SetColorDial(QColor const &color)
{
    m_colorDial = color;
    MarcaFondo();
}

static QRadialGradient Gradiente(double dRadio, QPointF const &foco, QColor const &dentro, QColor const &fuera)
{
    QRadialGradient gradiente(QPointF(0, 0), dRadio, foco);
    gradiente.setColorAt(0, dentro);
    gradiente.setColorAt(1, fuera);
    return gradiente;
}

static void DibujaDisco(QPainter &painter, int nRadio)
{
    painter.drawEllipse(QRect(-nRadio, -nRadio, 2 * nRadio, 2 * nRadio));
}

void VGaugeWidget::DibujaBanda(QPainter &painter, double dDesde, QColor const &color) const
{
    // A scale without width also returns here, so the division below has a divisor above zero.
    if (dDesde < m_dEscalaMin || dDesde >= m_dEscalaMax)
        return;
    const int nGiro = int(dGiro) * 16;
    // drawPie() counts sixteenths of a degree, anticlockwise from 3 o'clock. On a scale from 0 to
    // 300, 220 gives 220 × 3840 / 300 = 2816, which leaves 1024, or 64°, for the band.
    const int nDesde = int((dDesde - m_dEscalaMin) * nGiro / (m_dEscalaMax - m_dEscalaMin));
    painter.setBrush(color);
    painter.drawPie(QRect(-141, -141, 282, 282), -30 * 16, nGiro - nDesde);     // from the upper end of the scale back to dDesde
}

void VGaugeWidget::DibujaMarcas(QPainter &painter) const
{
    // Lies straight below the centre with its tip inwards. The rotation by dInicio brings it to
    // the lower end of the scale.
    static const QPoint aTriangulo[] = {{-6, 141}, {6, 141}, {0, 129}};
    painter.save();
    painter.rotate(dInicio);
    painter.setBrush(Qt::black);
    // 32 steps of 7.5° give 33 marks. Each fourth is a triangle, 30° after the last, where
    // DibujaLabels() puts a label. Halfway between them the line is longer.
    for (int n = 0; n <= 32; n++) {
        if (n % 4 == 0) {
            painter.setPen(Qt::NoPen);
            painter.drawConvexPolygon(aTriangulo, 3);
        } else {
            painter.setPen(QPen(Qt::black, 3));
            painter.drawLine(0, 140, 0, n % 2 ? 135 : 130);
        }
        painter.rotate(dGiro / 32);
    }
    painter.restore();
}

void VGaugeWidget::DibujaLabels(QPainter &painter) const
{
    painter.setPen(Qt::black);
    painter.setFont(m_fontEscala);
    const QFontMetricsF medidas(painter.fontMetrics());
    for (int n = 0; n <= 8; n++) {
        const double dValor = GetValorEscala(n);
        // Rounding errors can leave a tiny number in place of zero, which would be printed with an
        // exponent.
        const QString szTexto = QString::number(qAbs(dValor) < 1e-6 ? 0.0 : dValor);
        // Clockwise from 3 o'clock in steps of 30°: label 0 is at 150° (8 o'clock), label 4 at
        // 270° (the top) and label 8 at 390°, which is 30° (4 o'clock).
        const double dAngulo = (n + 5) * M_PI / 6;
        const QPointF centro = m_dScaleLabelOffset * QPointF(std::cos(dAngulo), std::sin(dAngulo));
        painter.drawText(centro + QPointF(-medidas.horizontalAdvance(szTexto) * 0.5, medidas.height() * 0.25), szTexto);
    }
}

void VGaugeWidget::paintBackground(QPainter &painter)
{
    InitCoordinateSystem(painter);
    const QColor claro(250, 250, 250);
    painter.setPen(QPen(Qt::black, 4));
    painter.setBrush(Gradiente(180, QPointF(-35, 145), claro, m_colorDial));
    DibujaDisco(painter, 162);
    painter.setPen(Qt::NoPen);
    painter.setBrush(Gradiente(225, QPointF(76.5, 135), m_colorDial, claro));
    DibujaDisco(painter, 152);

    QRadialGradient cara = Gradiente(182, QPointF(-12, -15), Qt::white, QColor(215, 215, 215));
    cara.setColorAt(0.5, QColor(240, 240, 240));
    painter.setPen(QPen(Qt::black, 4));
    painter.setBrush(cara);
    DibujaDisco(painter, 142);
    painter.setPen(Qt::NoPen);
    DibujaBanda(painter, m_dNominal, QColor(0, 200, 0));
    // Painted after the nominal band, which also runs to the upper end. With limits of 80 and 220,
    // green remains visible from 80 to 220.
    DibujaBanda(painter, m_dCritical, Qt::red);
    painter.setBrush(cara);
    DibujaDisco(painter, 129);                          // covers the bands except for a ring

    DibujaMarcas(painter);
    if (m_dScaleLabelOffset != 0)
        DibujaLabels(painter);
}

void VGaugeWidget::paintForeground(QPainter &painter)
{
    InitCoordinateSystem(painter);
    // The needle is defined pointing down, as dInicio counts from there. Its tip at 129 touches
    // the inner edge of the bands, and the tail reaches 50 units beyond the centre.
    QPainterPath aguja(QPointF(-4, 0));
    aguja.lineTo(-1, 129);
    aguja.lineTo(1, 129);
    aguja.lineTo(4, 0);
    aguja.lineTo(8, -50);
    aguja.cubicTo(8.1, -51, 5, -48, 0, -48);
    aguja.cubicTo(-5, -48, -8.1, -51, -8, -50);
    painter.save();
    // On a scale from 0 to 300, value 150 gives 60 + 150 × 240 / 300 = 180°, so the needle points
    // straight up.
    painter.rotate(dInicio + (m_dValue - m_dEscalaMin) * dGiro / (m_dEscalaMax - m_dEscalaMin));
    painter.fillPath(aguja, Qt::black);
    painter.setPen(Qt::NoPen);
    painter.setBrush(Qt::black);
    DibujaDisco(painter, 10);
    painter.restore();

    if (m_dValueTextOffset == 0)
        return;
    painter.setPen(m_dValue >= m_dCritical ? Qt::red : Qt::black);
    painter.setFont(m_fontValor);
    const QString szTexto = GetTextoValor();
    painter.drawText(QPointF(-painter.fontMetrics().horizontalAdvance(szTexto) * 0.5, -int(m_dValueTextOffset)), szTexto);
}
