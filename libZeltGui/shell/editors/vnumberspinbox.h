#pragma once
#include "editornumero.h"

// A number, shown plain, with thousands separators, or as an amount of money. Separators are hidden while it is edited.
class VNumberSpinBox : public VEditorReal
{
    Q_OBJECT
public:
    enum NumericFormat { NFormatNone = 0, NFormatLocal = 1, NFormatLocalCurrency = 2 };
    Q_ENUM(NumericFormat)

    explicit VNumberSpinBox(QWidget *pParent = nullptr) : VEditorReal(pParent) {}

    QValidator::State validate(QString &szTexto, int &nPos) const override;
    void fixup(QString &szTexto) const override;
    QString textFromValue(double dValor) const override;
    double valueFromText(QString const &szTexto) const override;

public slots:
    void setNumericFormat(int nNumericFormat) { m_nNumericFormat = nNumericFormat; }
    int numericFormat() { return m_nNumericFormat; }

protected:
    QString GetMotivo() const override;
    void focusInEvent(QFocusEvent *pEvento) override;
    void focusOutEvent(QFocusEvent *pEvento) override;

private:
    bool TieneAdornos() const { return m_nNumericFormat == NFormatLocal || m_nNumericFormat == NFormatLocalCurrency; }
    bool EsTextoDelValor(QString const &szTexto) const;
    QString TextoDe(double dValor) const;
    QString SinGrupos(QString szTexto) const;

    int m_nNumericFormat = NFormatNone;
    bool m_bEditando = false;                 // the field has the focus: no thousands separators
};
