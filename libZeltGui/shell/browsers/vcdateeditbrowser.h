#pragma once
#include "editormomento.h"
#include "vabstractbrowser.h"
class VCCalendar;

// A date that always has a value. The button opens our own calendar.
class VCDateEditBrowser : public VAbstractBrowser
{
    Q_OBJECT
public:
    explicit VCDateEditBrowser(QWidget *pParent = nullptr, Qt::Alignment alineacion = Qt::AlignRight);

    QDateEdit *getDateEdit() { return &m_fecha; }
    operator QDateEdit *() { return &m_fecha; }
    void onPressBrowser() override;

private:
    VEditorMomento<QDateEdit> m_fecha;
    VCCalendar *m_pCalendario = nullptr;      // owned; null until first opened
};
