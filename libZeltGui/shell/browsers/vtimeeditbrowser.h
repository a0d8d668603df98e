/*
 * Wraps a VTimeEdit in a browser and publishes the time, its limits and the display sections as
 * properties. Although the base template also forwards dates, only times are made properties here.
 * Changes come back through timeChanged, which repeats the editor's signal.
 */
#pragma once
#include "vnavegadortipado.h"
#include "shell/editors/vtimeedit.h"

class VTimeEditBrowser : public VNavegadorTiempo<VTimeEdit>
{
    Q_OBJECT
    Q_PROPERTY(QTime time READ time WRITE setTime)
    Q_PROPERTY(QTime maximumTime READ maximumTime WRITE setMaximumTime)
    Q_PROPERTY(QTime minimumTime READ minimumTime WRITE setMinimumTime)
    Q_PROPERTY(QDateTimeEdit::Section currentSection READ currentSection WRITE setCurrentSection)
    Q_PROPERTY(QDateTimeEdit::Sections displayedSections READ displayedSections)
    Q_PROPERTY(QString displayFormat READ displayFormat WRITE setDisplayFormat)
    Q_PROPERTY(int currentSectionIndex READ currentSectionIndex WRITE setCurrentSectionIndex)
    Q_PROPERTY(int sectionCount READ sectionCount)
    Q_PROPERTY(Qt::TimeSpec timeSpec READ timeSpec WRITE setTimeSpec)
    PROPIEDADES_NAVEGADOR_SPIN
public:
    explicit VTimeEditBrowser(QWidget *pParent = nullptr, bool bFocoEnBoton = false)
        : VNavegadorTiempo(pParent, bFocoEnBoton)
    {
        /* One signal is connected to another, so setTime() and typing by the user both reach
           listeners of the browser, if the time really changes. */
        connect(m_pEditor, &QDateTimeEdit::timeChanged, this, &VTimeEditBrowser::timeChanged);
    }

public slots:
    void clear() { m_pEditor->clear(); }
    void selectAll() { m_pEditor->selectAll(); }
    void stepDown() { m_pEditor->stepDown(); }
    void stepUp() { m_pEditor->stepUp(); }

signals:
    void timeChanged(QTime dt);
};
