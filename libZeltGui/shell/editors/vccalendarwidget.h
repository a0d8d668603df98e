#pragma once
#include <QCalendarWidget>

// The month that date editors drop down. F4 closes it as it opened it.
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
    bool m_bFechaValida = false;              // as the editor that it belongs to
    QDate m_fechaAlAbrir;                     // the editor's date then; null when it was blank
};
