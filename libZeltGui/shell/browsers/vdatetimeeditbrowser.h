/*
 * Joins an editor for date and time and a browse button in one widget. The typed base holds the
 * editor in m_pEditor; this class adds what moc can't handle in a template: properties, slots and
 * the change signal.
 */
#pragma once
#include "shell/editors/vdatetimeedit.h"
#include "vnavegadortipado.h"

/* date, time and dateTime are views of one value. In QDateTimeEdit, setting the date keeps the
   time: 1 March 10:30 with the date 5 March becomes 5 March 10:30. The limits work alike, so a new
   minimumDate keeps the minimum's time. */
class VDateTimeEditBrowser : public VNavegadorTiempo<VDateTimeEdit>
{
    Q_OBJECT
    Q_PROPERTY(QDateTime dateTime READ dateTime WRITE setDateTime)
    Q_PROPERTY(QDate date READ date WRITE setDate)
    Q_PROPERTY(QTime time READ time WRITE setTime)
    Q_PROPERTY(QDateTime maximumDateTime READ maximumDateTime WRITE setMaximumDateTime)
    Q_PROPERTY(QDateTime minimumDateTime READ minimumDateTime WRITE setMinimumDateTime)
    Q_PROPERTY(QDate maximumDate READ maximumDate WRITE setMaximumDate)
    Q_PROPERTY(QDate minimumDate READ minimumDate WRITE setMinimumDate)
    Q_PROPERTY(QTime maximumTime READ maximumTime WRITE setMaximumTime)
    Q_PROPERTY(QTime minimumTime READ minimumTime WRITE setMinimumTime)
    Q_PROPERTY(QDateTimeEdit::Section currentSection READ currentSection WRITE setCurrentSection)
    Q_PROPERTY(QDateTimeEdit::Sections displayedSections READ displayedSections)
    Q_PROPERTY(QString displayFormat READ displayFormat WRITE setDisplayFormat)
    Q_PROPERTY(bool calendarPopup READ calendarPopup WRITE setCalendarPopup)
    Q_PROPERTY(int currentSectionIndex READ currentSectionIndex WRITE setCurrentSectionIndex)
    Q_PROPERTY(int sectionCount READ sectionCount)
    Q_PROPERTY(Qt::TimeSpec timeSpec READ timeSpec WRITE setTimeSpec)
    PROPIEDADES_NAVEGADOR_SPIN
public:
    explicit VDateTimeEditBrowser(QWidget *pParent = nullptr, bool bFocoEnBoton = false)
        : VNavegadorTiempo(pParent, bFocoEnBoton)
    {
        /* This one signal is enough, because QDateTimeEdit emits it when either the date or the
           time changes. */
        connect(m_pEditor, &QDateTimeEdit::dateTimeChanged, this, &VDateTimeEditBrowser::dateTimeChanged);
    }

public slots:
    void clear() { m_pEditor->clear(); }
    void selectAll() { m_pEditor->selectAll(); }
    /* Works on the section at the cursor: in the minutes, 10:30 becomes 10:29. */
    void stepDown() { m_pEditor->stepDown(); }
    void stepUp() { m_pEditor->stepUp(); }

signals:
    void dateTimeChanged(QDateTime dt);
};
