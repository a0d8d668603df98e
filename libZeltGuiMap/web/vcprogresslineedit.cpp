/*
 * Paints the line edit first and then blends a coloured bar over it, whose width follows the
 * percentage from SetProgreso().
 */
#include "vcprogresslineedit.h"
#include <QPainter>
#include <QStyleOptionFrame>

void VCProgressLineEdit::SetProgreso(int nPorcentaje)
{
    m_nProgreso = nPorcentaje;
    update();
}

void VCProgressLineEdit::paintEvent(QPaintEvent *pEvent)
{
    QLineEdit::paintEvent(pEvent);
    if (m_nProgreso == 0 || hasFocus())
        return;
    QStyleOptionFrame opcion;
    initStyleOption(&opcion);
    QRect barra = style()->subElementRect(QStyle::SE_LineEditContents, &opcion, this);
    // The full width is the text area: 200 pixels at 40 percent give a bar of 80.
    barra.setWidth(barra.width() * m_nProgreso / 100);

    const QColor base = palette().color(QPalette::Base);
    const bool bOscuro = base.lightness() < 128;
    const QColor color = bOscuro ? QColor(24, 84, 140) : QColor(116, 192, 250);
    QLinearGradient degradado(0, 0, 0, height());
    degradado.setStops({{0.0, base}, {0.15, color.lighter(120)}, {0.5, color}, {0.85, color.lighter(120)}, {1.0, base}});
    QPainter painter(this);
    // Darken keeps the darker value of each colour channel, so dark text on a light base shows
    // through; Lighten does the same for light text.
    painter.setCompositionMode(bOscuro ? QPainter::CompositionMode_Lighten : QPainter::CompositionMode_Darken);    // the text stays on top
    painter.fillRect(barra, degradado);
}
