/*
 * Declares the day cell, which stores what the calendar tells it and sends clicks back through its
 * pointer to the calendar.
 */
#pragma once
#include <QFrame>

class VCCalendar;

// Day cell of a VCCalendar. Day 0: an empty cell.
class VCCalendarItem : public QFrame
{
    Q_OBJECT
public:
    explicit VCCalendarItem(VCCalendar *pCalendar);

    // Replaces the whole state of the cell; 0 empties and disables it.
    void setDia(int nDia, bool bDomingo, bool bHoy, bool bSeleccionado);
    int getDia() const { return m_nDia; }

protected:
    void mouseReleaseEvent(QMouseEvent *pEvent) override;
    void paintEvent(QPaintEvent *pEvent) override;

private:
    VCCalendar *m_pCalendar;                                            // the parent
    int m_nDia = 0;
    bool m_bDomingo = false;
    bool m_bHoy = false;
    bool m_bSeleccionado = false;
};
