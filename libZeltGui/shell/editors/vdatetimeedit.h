#pragma once
#include <QDateTimeEdit>

// A date and time, or none: then the field is blank. The epoch counts as none.
// dateTime(), date() and their setters hide functions that are not virtual: never call them through QDateTimeEdit.
class VDateTimeEdit : public QDateTimeEdit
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

    QValidator::State validate(QString &szTexto, int &nPos) const override;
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

    QDateTime dateTimeFromText(QString const &szTexto) const override;
    void wheelEvent(QWheelEvent *pEvento) override;
    void keyPressEvent(QKeyEvent *pEvento) override;
    void paintEvent(QPaintEvent *pEvento) override;
    bool focusNextPrevChild(bool bSiguiente) override;
    void focusOutEvent(QFocusEvent *pEvento) override;

private:
    void Inicia(bool bSoloFecha = false);
    QRect GetRectFlecha() const;
    bool EsSoloFecha() const { return inherits("VDateEdit"); }
    void LlenaConAhora();
    void VaciaYAvisa();
    bool PegaFecha();
    void VaciaTexto();
    void Teclea(QKeyEvent *pEvento);
    bool TecleaYearDeCeros(QChar c);
    void PonYearTecleado(int nYear);
    void CompletaYear();

    bool m_bTieneValor = false;
    bool m_bTecleando = false;
    bool m_bSeccionLlena = false;             // the last key filled its section and went on to the next
    QString m_szYearTecleado;                 // its digits, where only two are shown or it begins with a 0
    int m_nDiaTecleado = 0;                   // of the date being typed; its month or year may not have it yet
};
