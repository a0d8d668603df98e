#include "vcdateeditbrowser.h"
#include "fechas.h"
#include "graphics/vccalendar.h"
#include <QIcon>

VCDateEditBrowser::VCDateEditBrowser(QWidget *pParent, Qt::Alignment alineacion) : VAbstractBrowser(pParent)
{
    if (TieneYearCorto(m_fecha.displayFormat()))
        m_fecha.setDisplayFormat(m_fecha.displayFormat().replace(QLatin1String("yy"), QLatin1String("yyyy")));
    m_fecha.setFocusPolicy(Qt::StrongFocus);
    m_fecha.installEventFilter(this);
    SetWidget(&m_fecha, false);
    SetAlignBoton(alineacion);
    SetIcono(QIcon(":/Resources/tg_fecha.png"));
}

void VCDateEditBrowser::onPressBrowser()
{
    if (m_pCalendario) {
        m_pCalendario->setFecha(m_fecha.date());
    } else {
        m_pCalendario = new VCCalendar(this, m_fecha.date(), true);
        connect(m_pCalendario, &VCCalendar::fechaSelected, &m_fecha, &QDateEdit::setDate);
    }
    m_pCalendario->show();
}

bool VCDateEditBrowser::eventFilter(QObject *pObjeto, QEvent *pEvento)
{
    if (pObjeto == &m_fecha && pEvento->type() == QEvent::Wheel && !m_fecha.hasFocus()) {
        pEvento->ignore();
        return true;
    }
    return VAbstractBrowser::eventFilter(pObjeto, pEvento);
}
