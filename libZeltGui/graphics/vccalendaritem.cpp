/*
 * Paints one day of the month and reports clicks on it to the calendar. The cell keeps only the
 * number and the marks given to it by setDia; font and text colour are asked from the calendar at
 * each painting, so the cell holds no copies that could grow stale.
 */
#include "vccalendaritem.h"
#include "vccalendar.h"
#include <QMouseEvent>
#include <QPainter>
#include <QStyle>
#include <QStyleOptionFocusRect>

VCCalendarItem::VCCalendarItem(VCCalendar *pCalendar)
    : QFrame(pCalendar), m_pCalendar(pCalendar)
{
    setFrameStyle(QFrame::StyledPanel);
}

void VCCalendarItem::setDia(int nDia, bool bDomingo, bool bHoy, bool bSeleccionado)
{
    m_nDia = nDia;
    m_bDomingo = bDomingo;
    m_bHoy = bHoy;
    m_bSeleccionado = bSeleccionado;
    // A disabled widget gets no mouse events, so an empty cell cannot be chosen.
    setEnabled(nDia != 0);
    update();
}

void VCCalendarItem::mouseReleaseEvent(QMouseEvent *pEvento)
{
    // The release goes to the cell that was pressed, even if the pointer has left it; leaving the
    // cell thus cancels the click.
    if (pEvento->button() != Qt::LeftButton || !rect().contains(pEvento->pos()))
        return;
    m_pCalendar->selectDia(m_nDia);
    m_pCalendar->cierraPopup();
}

void VCCalendarItem::paintEvent(QPaintEvent *)
{
    if (m_nDia == 0)
        return;
    QPainter painter(this);
    QColor color = m_pCalendar->getColorTextoItem();
    QString szTexto = QString::number(m_nDia);
    if (m_bDomingo)
        color = Qt::red;
    // Today wins over Sunday, and the selection below replaces either colour but keeps the dashes:
    // a selected 14th that is today still reads -14-.
    if (m_bHoy) {
        szTexto = QLatin1Char('-') + szTexto + QLatin1Char('-');
        color = m_bDomingo ? QColor(255, 128, 0) : QColor(Qt::blue);
    }
    if (m_bSeleccionado) {
        const QColor fondo = palette().color(QPalette::Active, QPalette::Highlight);
        painter.fillRect(rect(), fondo);
        color = palette().color(QPalette::Active, QPalette::HighlightedText);
        // The calendar is asked because it handles the keys, not the cell.
        if (m_pCalendar->hasFocus()) {
            QStyleOptionFocusRect opcion;
            opcion.initFrom(this);
            opcion.backgroundColor = fondo;
            style()->drawPrimitive(QStyle::PE_FrameFocusRect, &opcion, &painter, this);
        }
    }
    painter.setPen(color);
    painter.setFont(m_pCalendar->getFontItem());
    painter.drawText(rect(), Qt::AlignCenter, szTexto);
}
