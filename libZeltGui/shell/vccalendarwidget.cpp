#include "vccalendarwidget.h"
#include <QKeyEvent>
#include <QLocale>
#include <QSignalBlocker>
#include <QTextCharFormat>

VCCalendarWidget::VCCalendarWidget(QWidget *pParent) : QCalendarWidget(pParent)
{
    setVerticalHeaderFormat(NoVerticalHeader);
    if (locale().language() == QLocale::Spanish)
        setFirstDayOfWeek(Qt::Monday);
}

void VCCalendarWidget::showEvent(QShowEvent *pEvento)
{
    const QDate hoy = QDate::currentDate();
    m_fechaAlAbrir = m_bFechaValida ? selectedDate() : QDate();
    if (!m_bFechaValida) {
        const QSignalBlocker bloqueo(this);   // looking at the calendar chooses nothing yet
        setSelectedDate(hoy);
    }
    QTextCharFormat formato;
    formato.setFont(font());
    formato.setFontWeight(QFont::Black);
    formato.setForeground(Qt::darkGreen);
    setDateTextFormat(QDate(), QTextCharFormat());      // yesterday's mark, in a program that stays open
    setDateTextFormat(hoy, formato);
    QCalendarWidget::showEvent(pEvento);
}

void VCCalendarWidget::keyPressEvent(QKeyEvent *pEvento)
{
    if (pEvento->key() == Qt::Key_F4 && parentWidget() && parentWidget()->inherits("QCalendarPopup")) {
        parentWidget()->close();              // as a click outside: Escape would also take the choice back
        return;
    }
    QCalendarWidget::keyPressEvent(pEvento);
}
