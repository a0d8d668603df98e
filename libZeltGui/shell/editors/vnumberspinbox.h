#pragma once
#include <QDoubleSpinBox>

// A number, written plain, with the locale's groups or as an amount; always plain while it is edited.
class VNumberSpinBox : public QDoubleSpinBox
{
    Q_OBJECT
public:
    enum NumericFormat { NFormatNone = 0, NFormatLocal = 1, NFormatLocalCurrency = 2 };
    Q_ENUM(NumericFormat)

    explicit VNumberSpinBox(QWidget *pParent = nullptr);

    QValidator::State validate(QString &szTexto, int &nPos) const override;
    void fixup(QString &szTexto) const override;
    QString textFromValue(double dValor) const override;
    double valueFromText(QString const &szTexto) const override;

public slots:
    void setNumericFormat(int nNumericFormat) { m_nNumericFormat = nNumericFormat; }
    int numericFormat() { return m_nNumericFormat; }

protected:
    void wheelEvent(QWheelEvent *pEvento) override;
    void keyPressEvent(QKeyEvent *pEvento) override;
    void focusInEvent(QFocusEvent *pEvento) override;
    void focusOutEvent(QFocusEvent *pEvento) override;

private:
    bool TieneAdornos() const { return m_nNumericFormat == NFormatLocal || m_nNumericFormat == NFormatLocalCurrency; }
    bool EsTextoDelValor(QString const &szTexto) const;
    QString SinAdornos(QString szTexto) const;
    QString SinGrupoSuelto(QString szTexto) const;

    int m_nNumericFormat = NFormatNone;
    bool m_bDecimalTeclado = false;           // while the keypad's decimal point is being handled
    bool m_bEditando = false;                 // the field has the focus: no groups
};
