/*
 * Joins a date editor and a browse button in one widget. Properties, slots and signals are
 * declared in this class and not in the base template, because Qt's moc doesn't support Q_OBJECT
 * in templates.
 */
#pragma once
#include "shell/editors/vdateedit.h"
#include "vnavegadortipado.h"

/* displayedSections and sectionCount can't be written, as they follow from displayFormat:
   dd/MM/yyyy gives three sections. */
class VDateEditBrowser : public VNavegadorTiempo<VDateEdit>
{
    Q_OBJECT
    Q_PROPERTY(QDate date READ date WRITE setDate)
    Q_PROPERTY(QDate maximumDate READ maximumDate WRITE setMaximumDate)
    Q_PROPERTY(QDate minimumDate READ minimumDate WRITE setMinimumDate)
    Q_PROPERTY(QDateTimeEdit::Section currentSection READ currentSection WRITE setCurrentSection)
    Q_PROPERTY(QDateTimeEdit::Sections displayedSections READ displayedSections)
    Q_PROPERTY(QString displayFormat READ displayFormat WRITE setDisplayFormat)
    Q_PROPERTY(bool calendarPopup READ calendarPopup WRITE setCalendarPopup)
    Q_PROPERTY(int currentSectionIndex READ currentSectionIndex WRITE setCurrentSectionIndex)
    Q_PROPERTY(int sectionCount READ sectionCount)
    Q_PROPERTY(Qt::TimeSpec timeSpec READ timeSpec WRITE setTimeSpec)
    PROPIEDADES_NAVEGADOR_SPIN
public:
    explicit VDateEditBrowser(QWidget *pParent = nullptr, bool bFocoEnBoton = false)
        : VNavegadorTiempo(pParent, bFocoEnBoton)
    {
        /* Signal to signal: changes made by the user and by code are both passed on. */
        connect(m_pEditor, &QDateTimeEdit::dateChanged, this, &VDateEditBrowser::dateChanged);
    }

public slots:
    void clear() { m_pEditor->clear(); }
    void selectAll() { m_pEditor->selectAll(); }
    /* QDateTimeEdit steps the section at the cursor: 15 March becomes 14 March in the day section,
       15 February in the month section. */
    void stepDown() { m_pEditor->stepDown(); }
    void stepUp() { m_pEditor->stepUp(); }

signals:
    void dateChanged(QDate date);
};
