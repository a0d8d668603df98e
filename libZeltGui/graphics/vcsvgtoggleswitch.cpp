/*
 * Shows one of two SVG images, chosen by the checked state, stretched over the whole widget. The
 * base class does the toggling.
 */
#include "vcsvgtoggleswitch.h"
#include "focodibujo.h"

VCSvgToggleSwitch::VCSvgToggleSwitch(QWidget *pParent) : QAbstractButton(pParent)
{
    setCheckable(true);
}

void VCSvgToggleSwitch::SetSvg(QByteArray const &apagado, QByteArray const &encendido)
{
    m_apagado.load(apagado);
    m_encendido.load(encendido);
    updateGeometry();
    update();
}

QSize VCSvgToggleSwitch::sizeHint() const
{
    // The size follows the image for the checked state, whichever state is shown.
    return m_encendido.isValid() ? m_encendido.defaultSize() : QAbstractButton::sizeHint();
}

void VCSvgToggleSwitch::paintEvent(QPaintEvent *)
{
    QPainter painter(this);
    QSvgRenderer &renderer = isChecked() ? m_encendido : m_apagado;
    if (renderer.isValid())
        renderer.render(&painter, QRectF(rect()));
    DibujaFoco(this, &painter);
}
