/*
 * Implements a switch whose knob follows the mouse between two ends. mouseMoveEvent() converts the
 * drag into m_nPosicion, and a release in between starts a QTimeLine that finishes the way through
 * setSwitchPosition(). Both paths end in Llega(), which changes the checked state. Its toggled
 * signal then puts the knob exactly at the end.
 */
#include "vcsvgslideswitch.h"
#include "focodibujo.h"
#include <QMouseEvent>

VCSvgSlideSwitch::VCSvgSlideSwitch(QWidget *pParent) : QAbstractButton(pParent), m_animacion(150)
{
    setCheckable(true);
    setAttribute(Qt::WA_Hover);
    m_animacion.setEasingCurve(QEasingCurve::InCurve);
    m_animacion.setFrameRange(0, 100);
    connect(&m_animacion, &QTimeLine::frameChanged, this, &VCSvgSlideSwitch::setSwitchPosition);
    connect(this, &QAbstractButton::toggled, this, &VCSvgSlideSwitch::updateSwitchPosition);
}

void VCSvgSlideSwitch::SetSvg(QByteArray const &fondo, QByteArray const &fondoBajoRaton, QByteArray const &mandoApagado,
                              QByteArray const &mandoEncendido)
{
    m_fondo.load(fondo);
    m_fondoBajoRaton.load(fondoBajoRaton);
    m_mandoApagado.load(mandoApagado);
    m_mandoEncendido.load(mandoEncendido);
    updateGeometry();
    update();
}

QSize VCSvgSlideSwitch::sizeHint() const
{
    return m_fondo.isValid() ? m_fondo.defaultSize() : QSize(100, 24);
}

QRect VCSvgSlideSwitch::knobRect() const
{
    const QSize mando = m_mandoEncendido.defaultSize().scaled(size(), Qt::KeepAspectRatio);
    // With a width of 100 and a knob of 40, position 50 puts the knob at 50 × 60 / 100 = 30.
    return QRect(QPoint(m_nPosicion * qMax(0, width() - mando.width()) / 100, 0), mando);
}

bool VCSvgSlideSwitch::hitButton(QPoint const &pos) const
{
    return rect().contains(pos);
}

void VCSvgSlideSwitch::mousePressEvent(QMouseEvent *pEvento)
{
    // The base class isn't called, so a mouse press alone doesn't toggle the switch; the knob must
    // travel.
    if (pEvento->button() != Qt::LeftButton || !knobRect().contains(pEvento->pos()))
        return;
    m_animacion.stop();
    m_bArrastrando = true;
    m_posPulsado = pEvento->pos();
}

void VCSvgSlideSwitch::mouseMoveEvent(QMouseEvent *pEvento)
{
    const int nRecorrido = width() - knobRect().width();
    if (!m_bArrastrando || nRecorrido <= 0)
        return;
    m_nArrastre = pEvento->pos().x() - m_posPulsado.x();
    // The drag counts from the end where the knob rests. With 60 pixels of travel, 15 to the right
    // from off gives 25, and 15 to the left from on gives 75.
    m_nPosicion = qBound(0, (m_nArrastre + (isChecked() ? nRecorrido : 0)) * 100 / nRecorrido, 100);
    // Pressed at x = 10 with 60 pixels of travel, the start becomes 70, so moving back to 40 gives
    // position 50. The start must be moved before Llega(), which changes isChecked().
    if (m_nPosicion == (isChecked() ? 0 : 100)) {
        // The knob has reached the other end. The drag continues from there.
        m_posPulsado.rx() += isChecked() ? -nRecorrido : nRecorrido;
        m_nArrastre = 0;
        Llega(!isChecked());
    }
    update();
}

void VCSvgSlideSwitch::mouseReleaseEvent(QMouseEvent *)
{
    if (m_bArrastrando && m_nArrastre != 0 && m_nPosicion > 0 && m_nPosicion < 100) {
        // Frames count the way already covered: at position 30 they start at 30 if off, but at 70
        // if on.
        m_animacion.setFrameRange(isChecked() ? 100 - m_nPosicion : m_nPosicion, 100);
        m_animacion.start();
    }
    m_nArrastre = 0;
    m_bArrastrando = false;
}

// Called once when the knob reaches an end, even if the mouse moves on.
void VCSvgSlideSwitch::Llega(bool bEncendido)
{
    // setChecked() emits toggled but not clicked, so clicked is sent separately, after the state
    // has changed.
    setChecked(bEncendido);
    emit clicked(bEncendido);
}

void VCSvgSlideSwitch::setSwitchPosition(int nPosition)
{
    m_nPosicion = isChecked() ? 100 - nPosition : nPosition;
    update();
    if (nPosition == 100) {
        // Stopped first, as Llega() changes isChecked() and a further frame would count from the
        // other end.
        m_animacion.stop();
        Llega(!isChecked());
    }
}

void VCSvgSlideSwitch::updateSwitchPosition(bool bChecked)
{
    m_nPosicion = bChecked ? 100 : 0;
    update();
}

void VCSvgSlideSwitch::paintEvent(QPaintEvent *)
{
    QPainter painter(this);
    (underMouse() && m_fondoBajoRaton.isValid() ? m_fondoBajoRaton : m_fondo).render(&painter, rect());
    (isChecked() ? m_mandoEncendido : m_mandoApagado).render(&painter, knobRect());
    DibujaFoco(this, &painter);
}
