#pragma once
#include <QCalendarWidget>

// The calendar that date editors open. F4 opens and closes it.
class VCCalendarWidget : public QCalendarWidget
{
    Q_OBJECT
public:
    explicit VCCalendarWidget(QWidget *pParent = nullptr);

    void SetIsValidDate(bool bValida) { m_bFechaValida = bValida; }
    QDate GetFechaAlAbrir() const { return m_fechaAlAbrir; }

protected:
    void keyPressEvent(QKeyEvent *pEvento) override;
    void showEvent(QShowEvent *pEvento) override;

private:
    bool m_bFechaValida = false;              // true: the editor has a date
    QDate m_fechaAlAbrir;                     // the editor's date when the calendar was opened; null: blank
};
