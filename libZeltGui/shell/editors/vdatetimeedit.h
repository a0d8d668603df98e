#pragma once
#include "editormomento.h"

// A date and time. The field can be blank: its value is then null. The first second of 1970 also means blank. dateTime(),
// date() and their setters hide functions that are not virtual: never call them through QDateTimeEdit.
class VDateTimeEdit : public VEditorMomento<QDateTimeEdit>
{
    Q_OBJECT
    Q_PROPERTY(QDateTime dateTime READ dateTime WRITE setDateTime USER true)
    Q_PROPERTY(QDate date READ date WRITE setDate)
    Q_PROPERTY(bool calendarPopup READ calendarPopup WRITE setCalendarPopup)
public:
    explicit VDateTimeEdit(QWidget *pParent = nullptr);
    explicit VDateTimeEdit(QDateTime const &tiempo, QWidget *pParent = nullptr);
    explicit VDateTimeEdit(QDate const &fecha, QWidget *pParent = nullptr);
    explicit VDateTimeEdit(QTime const &hora, QWidget *pParent = nullptr);

    void SetIsValidDate(bool bValida);
    QDateTime dateTime() const;
    QDate date() const;
    void setCalendarPopup(bool bPopup);

    void stepBy(int nPasos) override;
    void clear() override { setDateTime(QDateTime()); }
    QSize sizeHint() const override;
    QSize minimumSizeHint() const override;

public slots:
    void setDateTime(QDateTime const &tiempo);
    void setDate(QDate const &fecha);
    void OnDateTimeChanged(QDateTime const &tiempo);
    void OnDateChanged(QDate const &fecha);

protected:
    VDateTimeEdit(QVariant const &valor, QVariant::Type eTipo, QWidget *pParent);

    void keyPressEvent(QKeyEvent *pEvento) override;
    bool event(QEvent *pEvento) override;
    bool focusNextPrevChild(bool bSiguiente) override;

    QDateTime GetValor() const override { return dateTime(); }
    void PonValor(QDateTime const &valor) override;
    QDateTime GetPresente() const override;
    QDateTime GetVacio() const override { return QDateTime(); }

private:
    void Inicia(bool bSoloFecha = false);
    QRect GetRectFlecha() const;
    bool EsSoloFecha() const { return inherits("VDateEdit"); }
    void Pon(QDateTime const &tiempo);
    void VaciaTexto();

    bool m_bTieneValor = false;
};
