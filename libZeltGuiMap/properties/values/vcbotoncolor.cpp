/*
 * Paints a push button with a colour sample and, on a click, shows the grid of the owner's colours
 * or, without a list, the dialog. Both ways end in onColorSelected(), which stores the colour and
 * then emits colorSelected(); setColor() alone emits nothing.
 */
#include "vcbotoncolor.h"
#include "shell/widgets/vcpaletawidget.h"
#include "vcdlgcolor.h"
#include <QStyleOption>
#include <QStylePainter>

VCBotonColor::VCBotonColor(QWidget *pParent, QList<QColor> *pColores, bool bFlecha) : QPushButton(pParent), m_bFlecha(bFlecha)
{
    setColorList(pColores);
    setSizePolicy(QSizePolicy::Minimum, QSizePolicy::Fixed);
    connect(this, &QPushButton::clicked, this, &VCBotonColor::selectColor);
}

void VCBotonColor::setColorList(QList<QColor> *pColores)
{
    // The grid is tied to the list given at its creation, so another list needs a new grid.
    delete m_pRejilla;
    m_pRejilla = pColores ? new VCPaletaWidget(pColores, this, true, true) : nullptr;
    if (m_pRejilla)
        connect(m_pRejilla, &VCPaletaWidget::colorSelected, this, &VCBotonColor::onColorSelected);
}

void VCBotonColor::setColor(VCColor const &color)
{
    m_color = color;
    update();
}

void VCBotonColor::setShowFlecha(bool bFlecha)
{
    m_bFlecha = bFlecha;
    update();
}

void VCBotonColor::selectColor()
{
    if (m_pRejilla) {
        m_pRejilla->setFocoEnColor(m_color.getColor(QPalette::Active));
        m_pRejilla->show();
        return;
    }
    VCColor color = m_color;
    // After a cancel the copy still holds the old colour, which is then set and emitted again.
    VCDlgColor::getColor(color, this, &m_paletas);
    onColorSelected(color);
}

void VCBotonColor::onColorSelected(VCColor const &color)
{
    setColor(color);
    emit colorSelected(m_color);
}

void VCBotonColor::paintEvent(QPaintEvent *pEvento)
{
    QPushButton::paintEvent(pEvento);
    QStylePainter pintor(this);
    const int nMargen = style()->pixelMetric(QStyle::PM_ButtonMargin);
    // The outline goes one pixel beyond the rectangle: with width 40 and margin 4 it runs from 4
    // to 35, which leaves 4 pixels free on both sides.
    QRect muestra(QPoint(nMargen, nMargen), QPoint(width() - nMargen - 2, height() - nMargen - 2));
    if (m_bFlecha) {
        muestra.setRight(muestra.right() - style()->pixelMetric(QStyle::PM_MenuButtonIndicator));
        QStyleOption flecha;
        flecha.initFrom(this);
        flecha.state = QStyle::State_Enabled | QStyle::State_DownArrow;
        flecha.rect.setLeft(muestra.right() + 1);
        pintor.drawPrimitive(QStyle::PE_IndicatorArrowDown, flecha);
    }
    pintor.setPen(Qt::black);
    pintor.setBrush(m_color.getColor(QPalette::Active));
    pintor.drawRect(muestra);
}
