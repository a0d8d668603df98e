/*
 * Implements a slider in the shape of a wheel. The widget receives the events and leaves geometry,
 * dragging and drawing to VThumbWheelPrivate. A drag turns pointer positions into values with
 * valueFromPosition() and adds their differences to the slider's value. Painting puts the cogs,
 * which move with the value, on a cached picture of the bare wheel; a new size or palette marks
 * that picture as old, and the next paintEvent() draws it again.
 */
#include "vthumbwheel.h"
#include <QEvent>
#include <QMouseEvent>
#include <QPainter>
#include <QWheelEvent>
#include <QtMath>
#include <qdrawutil.h>

class VThumbWheelPrivate
{
public:
    explicit VThumbWheelPrivate(VThumbWheel *pWheel) : q(pWheel) {}

    int valueFromPosition(QPoint const &punto) const;
    void setValue(qint64 nValue);
    void Rueda(QPoint const &punto);
    void generateBackground();
    void DibujaDientes(QPainter &painter) const;
    void DibujaTraves(QPainter &painter, int nPos, int nDesde, int nHasta, QColor const &color) const;

    bool EsHorizontal() const { return q->orientation() == Qt::Horizontal; }
    int GetInicio() const { return EsHorizontal() ? q->contentsRect().left() : q->contentsRect().top(); }
    int GetFin() const { return EsHorizontal() ? q->contentsRect().right() : q->contentsRect().bottom(); }
    int GetCerca() const { return EsHorizontal() ? q->contentsRect().top() : q->contentsRect().left(); }
    int GetLejos() const { return EsHorizontal() ? q->contentsRect().bottom() : q->contentsRect().right(); }
    // Needs 64 bits: the distance between two int limits can exceed an int.
    qint64 GetGama() const { return qint64(q->maximum()) - q->minimum(); }
    QColor Tono(double dValor) const;

    VThumbWheel *q;
    int m_nDientes = 17;
    bool m_bSigue = false;
    bool m_bLimitado = true;
    double m_dRatio = 1;
    int m_nValorPulsado = -1;                           // valueFromPosition() of the last press or move
    bool m_bPulsado = false;
    QPixmap m_fondo;                                    // the shaded wheel without cogs
    bool m_bFondoAntiguo = true;
};

static double Sombra(int nPos, int nLargo)              // brightest in the middle, half as bright at the ends
{
    return qMin(1.0, qAbs(std::sin(double(nPos) / nLargo * M_PI) * 0.5) + 0.5);
}

QColor VThumbWheelPrivate::Tono(double dValor) const
{
    const QColor base = q->palette().color(QPalette::Window);
    return QColor::fromHsv(base.hue(), base.saturation(), qBound(0, int(base.value() * dValor), 255));
}

// Returns the value for a point on the wheel. The wheel is a cylinder of which one half is visible: the value depends on
// the angle at this point, half a turn from edge to edge.
int VThumbWheelPrivate::valueFromPosition(QPoint const &punto) const
{
    const int nInicio = GetInicio();
    const int nLargo = GetFin() - nInicio;
    const qint64 nGama = GetGama();
    if (nLargo <= 0 || nGama <= 0)
        return q->minimum();
    const int nPos = (EsHorizontal() ? punto.x() : punto.y()) - nInicio;
    // Units in half a turn, and below it the pixels per unit. A range from 0 to 100 with ratio 1
    // on 120 pixels gives 50 units and 2.4 pixels.
    const double dMediaVuelta = nGama / (2 * m_dRatio);
    const double dPixelesUnidad = 2 * nLargo * m_dRatio / nGama;
    // Past the ends the value goes on evenly at this average rate: 24 pixels before the start give
    // -10, 24 after the end give 60. Results may leave the range, since Rueda() uses their
    // differences and setValue() brings the sum back.
    if (!m_bLimitado && nPos < 0)
        return q->minimum() + qRound(nPos / dPixelesUnidad);
    if (!m_bLimitado && nPos > nLargo)
        return q->minimum() + qRound(dMediaVuelta + (nPos - nLargo) / dPixelesUnidad);
    // Pixel 30 of 120 is at 60 degrees, a third of the half turn, so 50 units give 16 after
    // truncation. A pixel near the ends counts for more than one in the middle.
    const double dAngulo = std::acos(1 - 2.0 * qBound(0, nPos, nLargo) / nLargo);
    return int(q->minimum() + dMediaVuelta * dAngulo / M_PI);
}

// Takes 64 bits because the value plus a drag can exceed an int. When wrapping, the number of
// whole ranges to add or subtract is rounded up: with 0 to 100, 103 becomes 3, -5 becomes 95 and
// 250 becomes 50, while 100 stays. The final clamp matters when wrapping is off or the range is
// empty.
void VThumbWheelPrivate::setValue(qint64 nValue)
{
    const qint64 nGama = GetGama();
    if (m_bSigue && nGama > 0) {
        if (nValue < q->minimum())
            nValue += (q->minimum() - nValue + nGama - 1) / nGama * nGama;
        if (nValue > q->maximum())
            nValue -= (nValue - q->maximum() + nGama - 1) / nGama * nGama;
    }
    q->setValue(int(qBound<qint64>(q->minimum(), nValue, q->maximum())));
}

void VThumbWheelPrivate::Rueda(QPoint const &punto)
{
    const int nValor = valueFromPosition(punto);
    // Adds the movement since the last point, so a press alone does not make the value jump.
    // m_nValorPulsado follows the pointer even while the value is held at a limit, so turning back
    // takes effect at once.
    setValue(qint64(q->value()) + nValor - m_nValorPulsado);
    m_nValorPulsado = nValor;
}

void VThumbWheelPrivate::DibujaTraves(QPainter &painter, int nPos, int nDesde, int nHasta, QColor const &color) const
{
    painter.setPen(color);
    if (EsHorizontal())
        painter.drawLine(nPos, nDesde, nPos, nHasta);
    else
        painter.drawLine(nDesde, nPos, nHasta, nPos);
}

void VThumbWheelPrivate::generateBackground()
{
    m_fondo = QPixmap(q->size() * q->devicePixelRatioF());
    // Has to be set before the painter starts: the loop below counts in widget units, while the
    // pixmap is sized in device pixels.
    m_fondo.setDevicePixelRatio(q->devicePixelRatioF());
    m_fondo.fill(q->palette().color(QPalette::Window));
    QPainter painter(&m_fondo);
    const int nCerca = GetCerca();
    const int nLejos = GetLejos();
    const int nLargo = EsHorizontal() ? q->width() : q->height();
    for (int n = 0; n < nLargo; n++) {
        const double dSombra = Sombra(n, nLargo);
        DibujaTraves(painter, n, nCerca + 1, nCerca + 1, Qt::black);
        DibujaTraves(painter, n, nCerca + 2, nCerca + 4, Tono(dSombra));
        DibujaTraves(painter, n, nCerca + 4, nCerca + 4, Tono(dSombra * 0.5));
        DibujaTraves(painter, n, nCerca + 5, nLejos - 4, Tono(dSombra * 0.75));
        DibujaTraves(painter, n, nLejos - (EsHorizontal() ? 3 : 4), nLejos - 2, Tono(dSombra));
        DibujaTraves(painter, n, nLejos - 1, nLejos - 1, Qt::black);
    }
}

void VThumbWheelPrivate::DibujaDientes(QPainter &painter) const
{
    const int nInicio = GetInicio();
    const int nFin = GetFin();
    const int nCerca = GetCerca();
    const int nLejos = GetLejos();
    const int nLargo = nFin + 1 - nInicio;
    const qint64 nGama = GetGama();
    const double dPaso = M_PI / m_nDientes;
    // Cogs look alike, so the angle is reduced to less than one cog's step. Subtracting as double
    // avoids an int overflow.
    const double dGiro = nGama > 0 ? std::fmod((double(q->value()) - q->minimum()) * 2 * M_PI / nGama, dPaso) : 0;
    const auto borde = [&](int nDiente) {
        // Projects an angle on the cylinder to a pixel, the reverse of the acos() in
        // valueFromPosition(): 60 degrees lie a quarter of the way along.
        return nInicio + int((1 - std::cos(nDiente * dPaso + dGiro)) * nLargo / 2);
    };
    // One pass more than there are cogs, because a turned wheel shows part of a cog at both ends.
    // Pixels between a cog's edges keep the shade of m_fondo.
    for (int i = 0; i <= m_nDientes; i++) {
        const int nDesde = i == 0 ? nInicio : borde(i - 1);
        const int nHasta = i == m_nDientes ? nFin : borde(i);
        const int nUltimo = EsHorizontal() ? nHasta : nHasta - 1;
        for (int nPos = nDesde; nPos <= nUltimo; nPos++) {
            const double dSombra = Sombra(nPos, nLargo);
            if (nPos == nDesde) {
                DibujaTraves(painter, nPos, nCerca + 4, nLejos - 4, Tono(dSombra));
            } else if (nPos == nDesde + 1) {
                DibujaTraves(painter, nPos, nCerca + 4, nCerca + 5, Tono(dSombra * 0.5));
                DibujaTraves(painter, nPos, nCerca + 5, nLejos - 4, Tono(dSombra * 1.2));
            } else if (nPos > nHasta - 2) {
                DibujaTraves(painter, nPos, nCerca + 4, nLejos - 5, Tono(dSombra * 0.5));
                DibujaTraves(painter, nPos, nLejos - 5, nLejos - 4, Tono(dSombra * 0.75));
            }
        }
    }
}

VThumbWheel::VThumbWheel(QWidget *pParent)
    : QAbstractSlider(pParent), d(new VThumbWheelPrivate(this))
{
    setOrientation(Qt::Horizontal);
    setSizePolicy(QSizePolicy::Expanding, QSizePolicy::Fixed);
    setAttribute(Qt::WA_OpaquePaintEvent);
    setFocusPolicy(Qt::WheelFocus);
}

VThumbWheel::VThumbWheel(int nMinimum, int nMaximum, int nPageStep, int nValue, Qt::Orientation orientacion,
                         QWidget *pParent)
    : VThumbWheel(pParent)
{
    setOrientation(orientacion);
    // The range comes before the value, which QAbstractSlider clamps to the range it has at that
    // moment.
    setRange(nMinimum, nMaximum);
    setSingleStep(1);
    setPageStep(nPageStep);
    setValue(nValue);
    if (orientacion == Qt::Vertical)
        setSizePolicy(QSizePolicy::Fixed, QSizePolicy::Expanding);
}

// Defined here because unique_ptr needs the complete VThumbWheelPrivate to delete it.
VThumbWheel::~VThumbWheel() = default;

void VThumbWheel::setTransmissionRatio(double dRatio)
{
    // Zero or less is ignored, since valueFromPosition() divides by the ratio.
    if (dRatio > 0)
        d->m_dRatio = dRatio;
}

double VThumbWheel::transmissionRatio() const
{
    return d->m_dRatio;
}

void VThumbWheel::setWrapsAround(bool bSigue)
{
    d->m_bSigue = bSigue;
}

bool VThumbWheel::wrapsAround() const
{
    return d->m_bSigue;
}

void VThumbWheel::setCogCount(int nDientes)
{
    if (nDientes > 0)
        d->m_nDientes = nDientes;
    update();
}

int VThumbWheel::cogCount() const
{
    return d->m_nDientes;
}

void VThumbWheel::setLimitedDrag(bool bLimitado)
{
    d->m_bLimitado = bLimitado;
}

bool VThumbWheel::limitedDrag() const
{
    return d->m_bLimitado;
}

QSize VThumbWheel::sizeHint() const
{
    return orientation() == Qt::Horizontal ? QSize(130, 20) : QSize(20, 130);
}

bool VThumbWheel::event(QEvent *pEvent)
{
    if (pEvent->type() == QEvent::PaletteChange)
        d->m_bFondoAntiguo = true;
    return QAbstractSlider::event(pEvent);
}

void VThumbWheel::mousePressEvent(QMouseEvent *pEvent)
{
    if (pEvent->button() != Qt::LeftButton)
        return;
    d->m_bPulsado = true;
    d->m_nValorPulsado = d->valueFromPosition(pEvent->pos());
}

void VThumbWheel::mouseMoveEvent(QMouseEvent *pEvent)
{
    // Without tracking the value waits for the release, which then applies the whole drag in one
    // step.
    if (d->m_bPulsado && hasTracking())
        d->Rueda(pEvent->pos());
}

void VThumbWheel::mouseReleaseEvent(QMouseEvent *pEvent)
{
    if (d->m_bPulsado)                                  // without a press there is no start position
        d->Rueda(pEvent->pos());
    d->m_bPulsado = false;
}

void VThumbWheel::wheelEvent(QWheelEvent *pEvent)
{
    const int nPaso = pEvent->modifiers().testFlag(Qt::ControlModifier) ? singleStep() : pageStep();
    // A notch of a usual mouse wheel is 120, a fifth of 600: with a page step of 50 it moves the
    // value by 10, towards the minimum if the delta is positive.
    setValue(int(qBound<qint64>(minimum(), value() - qint64(nPaso) * pEvent->angleDelta().y() / 600, maximum())));
    pEvent->accept();
}

void VThumbWheel::keyPressEvent(QKeyEvent *pEvent)
{
    const bool bHorizontal = orientation() == Qt::Horizontal;
    SliderAction accion = SliderNoAction;
    switch (pEvent->key()) {
    case Qt::Key_Home:
        accion = SliderToMinimum;
        break;
    case Qt::Key_End:
        accion = SliderToMaximum;
        break;
    case Qt::Key_Left:
    case Qt::Key_Up:
        // An arrow key counts if it lies along the wheel: Up gives false == false on a vertical
        // wheel and steps back, but false == true on a horizontal one and does nothing.
        accion = (pEvent->key() == Qt::Key_Left) == bHorizontal ? SliderSingleStepSub : SliderNoAction;
        break;
    case Qt::Key_Right:
    case Qt::Key_Down:
        accion = (pEvent->key() == Qt::Key_Right) == bHorizontal ? SliderSingleStepAdd : SliderNoAction;
        break;
    case Qt::Key_PageUp:
        accion = SliderPageStepSub;
        break;
    case Qt::Key_PageDown:
        accion = SliderPageStepAdd;
        break;
    default:
        pEvent->ignore();
        return;
    }
    if (accion != SliderNoAction)
        triggerAction(accion);
}

void VThumbWheel::paintEvent(QPaintEvent *)
{
    // The ratios differ after a move to a screen with another pixel density.
    if (d->m_bFondoAntiguo || d->m_fondo.devicePixelRatio() != devicePixelRatioF()) {
        d->m_bFondoAntiguo = false;
        d->generateBackground();
    }
    QPainter painter(this);
    painter.drawPixmap(0, 0, d->m_fondo);
    d->DibujaDientes(painter);
    qDrawShadePanel(&painter, contentsRect(), palette(), false, 1);
}

void VThumbWheel::resizeEvent(QResizeEvent *)
{
    d->m_bFondoAntiguo = true;
}
