/*
 * Draws an analogue clock in two layers from one stored moment, m_mostrada. A one-second timer
 * calls updateTime(), which refreshes that moment and asks for a repaint; setting a date or time
 * by hand stops the timer instead. paintBackground() draws the rim, marks and numerals,
 * paintForeground() the texts and hands. Setters for what the background uses therefore call
 * MarcaFondo(), while the others need only update().
 */
#include "vclockwidget.h"
#include <QLocale>
#include <QPainter>
#include <QtMath>

static VClockWidget::VCTexto CreaTexto(int nPuntos, int nOffset, QColor const &color)
{
    QFont font;
    font.setPointSize(nPuntos);
    return {font, nOffset, color};
}

// The numerals start at 75 units from the centre. The date, time and weekday have offset 0, so
// they stay hidden until a setter gives them another offset.
VClockWidget::VClockWidget(QWidget *pParent)
    : VCDosCapasWidget(pParent), m_numeros(CreaTexto(23, 75, Qt::black)), m_fecha(CreaTexto(21, 0, Qt::black)),
      m_hora(CreaTexto(30, 0, Qt::black)), m_dia(CreaTexto(16, 0, QColor(0, 96, 0))),
      m_mostrada(QDateTime::currentDateTime())
{
    m_timer.setInterval(1000);
    connect(&m_timer, &QTimer::timeout, this, &VClockWidget::updateTime);
    setSizePolicy(QSizePolicy::Expanding, QSizePolicy::Expanding);
    setWindowTitle(tr("Reloj"));
    resize(220, 220);
    setShowCurrentDateTime(true);
}

// Doesn't touch m_mostrada: a stopped clock keeps its last time, and a started one shows the old
// time until the first tick a second later.
void VClockWidget::setShowCurrentDateTime(bool bMostrar)
{
    m_bEnMarcha = bMostrar;
    if (bMostrar)
        m_timer.start();
    else
        m_timer.stop();
    update();
}

void VClockWidget::updateTime()
{
    // With m_nHoras = 2, 23:30 UTC becomes 01:30 of the next day, so the date moves along with the
    // time.
    m_mostrada = m_bUTC ? QDateTime::currentDateTimeUtc().addSecs(m_nHoras * 3600LL) : QDateTime::currentDateTime();
    // The moment is stored even while the widget is hidden, so dateTime() stays current.
    if (isVisible())
        update();
}

void VClockWidget::setTime(QTime time)
{
    setDateTime(QDateTime(m_mostrada.date(), time, m_mostrada.timeSpec()));
}

void VClockWidget::setDate(QDate date)
{
    setDateTime(QDateTime(date, m_mostrada.time(), m_mostrada.timeSpec()));
}

// Calls setShowCurrentDateTime() and not stop(), which would do nothing on a stopped clock and so
// leave the new time unpainted.
void VClockWidget::setDateTime(QDateTime datetime)
{
    m_mostrada = datetime;
    setShowCurrentDateTime(false);
}

void VClockWidget::setLocal()
{
    m_bUTC = false;
}

// Takes effect at the next updateTime(). A time that was set by hand isn't converted. Negative
// hours lie behind UTC.
void VClockWidget::setUTC(int nHoras)
{
    m_bUTC = true;
    m_nHoras = nHoras;
}

void VClockWidget::start()
{
    // Starting a running QTimer begins its interval again, so without this test frequent calls
    // could hold back the tick.
    if (!m_bEnMarcha)
        setShowCurrentDateTime(true);
}

void VClockWidget::stop()
{
    if (m_bEnMarcha)
        setShowCurrentDateTime(false);
}

void VClockWidget::SetTextoNumeros(VCTexto const &texto)
{
    m_numeros = texto;
    MarcaFondo();
}

void VClockWidget::SetTextoFecha(VCTexto const &texto)
{
    m_fecha = texto;
    update();
}

void VClockWidget::SetTextoHora(VCTexto const &texto)
{
    m_hora = texto;
    update();
}

void VClockWidget::SetTextoDia(VCTexto const &texto)
{
    m_dia = texto;
    update();
}

void VClockWidget::SetColorDial(QColor const &color)
{
    m_colorDial = color;
    MarcaFondo();
}

void VClockWidget::InitCoordinateSystem(QPainter &painter) const
{
    painter.setRenderHint(QPainter::Antialiasing);
    painter.translate(width() / 2, height() / 2);
    // A widget of 220 × 220 pixels gets the factor 220 / 240 = 0.92. The outer disc, with radius
    // 116 and half the pen, stays within the 120 units on each side.
    const double dEscala = qMin(width(), height()) / 240.0;
    painter.scale(dEscala, dEscala);
}

static void DibujaDisco(QPainter &painter, int nRadio, double dRadioGradiente, QPointF const &foco,
                        QGradientStops const &colores)
{
    QRadialGradient gradiente(QPointF(0, 0), dRadioGradiente, foco);
    gradiente.setStops(colores);
    painter.setBrush(gradiente);
    painter.drawEllipse(QRect(-nRadio, -nRadio, 2 * nRadio, 2 * nRadio));
}

void VClockWidget::paintBackground(QPainter &painter)
{
    InitCoordinateSystem(painter);
    const QPen borde(Qt::black, 2);
    painter.setPen(borde);
    // The discs are painted from large to small, and each leaves a ring of the one before. The
    // second swaps the colours of the first, which makes the rim look bevelled.
    DibujaDisco(painter, 116, 135, QPointF(-27.5, 110), {{0, Qt::white}, {1, m_colorDial}});
    painter.setPen(Qt::NoPen);
    DibujaDisco(painter, 109, 170, QPointF(57.5, 100), {{0, m_colorDial}, {1, Qt::white}});
    painter.setPen(borde);
    DibujaDisco(painter, 102, 122, QPointF(-12, -15),
                {{0, Qt::white}, {0.5, QColor(240, 240, 240)}, {1, QColor(215, 215, 215)}});

    painter.setBrush(Qt::black);
    painter.save();
    // 60 steps of 6° make a full turn. Each fifth mark is a dot centred at radius 96.
    for (int n = 0; n < 60; n++) {
        if (n % 5 == 0)
            painter.drawEllipse(QRect(94, -2, 4, 4));
        else
            painter.drawLine(94, 0, 97, 0);
        painter.rotate(6);
    }
    painter.restore();

    if (m_numeros.nOffset == 0)
        return;
    painter.setFont(m_numeros.font);
    painter.setPen(m_numeros.color);
    const QFontMetricsF medidas(painter.fontMetrics());
    for (int n = 1; n <= 12; n++) {
        const QString szTexto = QString::number(n);
        // Angle 0 points right and grows clockwise, as y points down. Subtracting a quarter turn
        // puts 12 at the top and 3 at 0°, on the right.
        const double dAngulo = n * M_PI / 6 - M_PI / 2;
        const QPointF centro = m_numeros.nOffset * QPointF(std::cos(dAngulo), std::sin(dAngulo));
        painter.drawText(centro + QPointF(-medidas.horizontalAdvance(szTexto) * 0.5, medidas.height() * 0.25), szTexto);
    }
}

static void DibujaTexto(QPainter &painter, VClockWidget::VCTexto const &texto, QString const &szTexto, bool bDebajo)
{
    if (texto.nOffset == 0)
        return;
    painter.setFont(texto.font);
    painter.setPen(texto.color);
    const QFontMetrics medidas = painter.fontMetrics();
    // drawText() takes the baseline. Below the centre the text height is added, so that the text
    // hangs under the offset; above, it stands on it.
    const int nY = bDebajo ? medidas.height() + texto.nOffset : -texto.nOffset;
    painter.drawText(QPointF(-medidas.horizontalAdvance(szTexto) * 0.5, nY), szTexto);
}

static void DibujaAguja(QPainter &painter, double dGrados, QColor const &color, QPolygon const &aguja)
{
    painter.save();
    painter.setBrush(color);
    painter.rotate(dGrados);
    painter.drawPolygon(aguja);
    painter.restore();
}

void VClockWidget::paintForeground(QPainter &painter)
{
    InitCoordinateSystem(painter);
    const QTime hora = time();
    DibujaTexto(painter, m_hora, hora.toString(QStringLiteral("hh:mm")), true);
    DibujaTexto(painter, m_fecha, date().toString(QStringLiteral("dd.MM.yyyy")), false);
    DibujaTexto(painter, m_dia, QLocale().toString(date(), QStringLiteral("dddd")), false);

    painter.setPen(Qt::NoPen);
    // The hands are defined pointing up and turn clockwise. At 3:30 the hour hand is at 3.5 × 30 =
    // 105°. Hours from 12 on only add a full turn.
    DibujaAguja(painter, (hora.hour() + hora.minute() / 60.0) * 30, Qt::black,
                QPolygon(QVector<QPoint> {{-2, 18}, {2, 18}, {2, -60}, {-2, -60}}));
    DibujaAguja(painter, (hora.minute() + hora.second() / 60.0) * 6, Qt::black,
                QPolygon(QVector<QPoint> {{-2, 28}, {2, 28}, {2, -80}, {-2, -80}}));
    DibujaAguja(painter, hora.second() * 6, Qt::red,
                QPolygon(QVector<QPoint> {{-1, 0}, {-1, -90}, {1, -90}, {1, 0}, {4, 35}, {-4, 35}}));
    painter.setBrush(Qt::red);
    painter.drawEllipse(QRect(-5, -5, 10, 10));
}
