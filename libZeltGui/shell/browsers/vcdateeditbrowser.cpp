/*
 * Lets the user type a date or pick it in a calendar, which is kept between uses and writes into
 * the field.
 */
#include "vcdateeditbrowser.h"
#include "graphics/vccalendar.h"
#include <QIcon>

VCDateEditBrowser::VCDateEditBrowser(QWidget *pParent, Qt::Alignment alineacion) : VAbstractBrowser(pParent)
{
    SetWidget(&m_fecha, false);
    SetAlignBoton(alineacion);
    SetIcono(QIcon(":/Resources/tg_fecha.png"));
}

void VCDateEditBrowser::onPressBrowser()
{
    if (m_pCalendario) {
        // The field may have changed since the calendar was last open.
        m_pCalendario->setFecha(m_fecha.date());
    } else {
        m_pCalendario = new VCCalendar(this, m_fecha.date(), true);
        connect(m_pCalendario, &VCCalendar::fechaSelected, &m_fecha, &QDateEdit::setDate);
    }
    m_pCalendario->show();
}
