/*
 * Adapts Qt's calendar for use as the popup of a date editor. Each time it is shown, it remembers
 * the editor's date, selects today if the editor is blank and marks today in the grid.
 * SetIsValidDate() must therefore be called before the calendar opens, and GetFechaAlAbrir() then
 * tells the editor which date to restore if nothing is chosen.
 */
#include "vccalendarwidget.h"
#include <QKeyEvent>
#include <QLocale>
#include <QSignalBlocker>
#include <QTextCharFormat>
#include <QToolButton>

VCCalendarWidget::VCCalendarWidget(QWidget *pParent) : QCalendarWidget(pParent)
{
    setVerticalHeaderFormat(NoVerticalHeader);
    if (locale().language() == QLocale::Spanish)
        setFirstDayOfWeek(Qt::Monday);
    // Plain arrows in the colour of the title replace Qt's own icons.
    const QPair<QString, Qt::ArrowType> aFlechas[] = {{"qt_calendar_prevmonth", Qt::LeftArrow},
                                                      {"qt_calendar_nextmonth", Qt::RightArrow}};
    for (auto const &flecha : aFlechas) {
        // The buttons are found by Qt's internal object names; if a name isn't found, that button
        // keeps its icon.
        if (auto *pBoton = findChild<QToolButton *>(flecha.first)) {
            QPalette paleta = pBoton->palette();
            for (QPalette::ColorRole eRol : {QPalette::ButtonText, QPalette::WindowText})      // depends on the style
                paleta.setColor(eRol, paleta.color(QPalette::HighlightedText));
            pBoton->setPalette(paleta);
            pBoton->setIcon(QIcon());
            pBoton->setArrowType(flecha.second);
        }
    }
}

void VCCalendarWidget::showEvent(QShowEvent *pEvento)
{
    const QDate hoy = QDate::currentDate();
    // Read before today is selected below, since that changes selectedDate().
    m_fechaAlAbrir = m_bFechaValida ? selectedDate() : QDate();
    if (!m_bFechaValida) {
        const QSignalBlocker bloqueo(this);   // opening the calendar doesn't choose a date
        setSelectedDate(hoy);
    }
    QTextCharFormat formato;
    formato.setFont(font());
    formato.setFontWeight(QFont::Black);
    formato.setForeground(Qt::darkGreen);
    setDateTextFormat(QDate(), QTextCharFormat());      // removes yesterday's mark
    setDateTextFormat(hoy, formato);
    QCalendarWidget::showEvent(pEvento);
}

void VCCalendarWidget::keyPressEvent(QKeyEvent *pEvento)
{
    // The popup is a private class of Qt, so it's recognised by name.
    if (pEvento->key() == Qt::Key_F4 && parentWidget() && parentWidget()->inherits("QCalendarPopup")) {
        parentWidget()->close();              // not like Escape, which would undo the choice
        return;
    }
    QCalendarWidget::keyPressEvent(pEvento);
}
