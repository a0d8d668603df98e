#pragma once
#include "campotecleado.h"
#include "numeros.h"
#include <QKeyEvent>
#include <QScopedValueRollback>
#include <QSpinBox>

// Qt's spin boxes, with numbers read as people write them. No Q_OBJECT: the widgets keep Qt's
// class names, by which some code finds them.
template <typename Base> class VEditorNumero : public VCampoTecleado<Base>
{
    using Valor = decltype(std::declval<Base>().value());

public:
    explicit VEditorNumero(QWidget *pParent = nullptr) : VCampoTecleado<Base>(pParent)
    {
        QObject::connect(this->lineEdit(), &QLineEdit::textEdited, this, [this] {
            if (!std::exchange(m_bTecleando, true))
                m_antes = this->value();
        });
        QObject::connect(this->lineEdit(), &QLineEdit::textChanged, this, [this] {
            this->PonSinLeer(HayTextoSinLeer());
            if (HayTextoSinLeer() && this->value() != m_antes)
                Base::setValue(m_antes);                              // discards values that Qt has read from a part of the text
        });
    }

    // Setting another value ends typing, so that Olvida() won't replace it. Qt then changes the text without a
    // signal of the line, so the mark is removed here.
    void setValue(Valor valor)
    {
        m_bTecleando = m_bTecleando && valor == this->value();
        Base::setValue(valor);
        if (!HayTextoSinLeer())
            this->PonSinLeer(false);
    }

    bool LeeLoTecleado() override
    {
        if (!m_bTecleando)
            return true;
        if (HayTextoSinLeer()) {
            this->PonMarca(true);
            MuestraMotivo(this, GetMotivo());
            return false;
        }
        m_bTecleando = false;
        this->interpretText();
        return true;
    }

    void Olvida() override
    {
        if (!HayTextoSinLeer())
            return;
        m_bTecleando = false;
        this->setValue(m_antes);
    }

    QValidator::State validate(QString &szTexto, int &nPos) const override
    {
        if (m_bDecimalTeclado && nPos > 0 && nPos <= szTexto.size() && QStringLiteral(".,").contains(szTexto.at(nPos - 1)))
            szTexto[nPos - 1] = this->locale().decimalPoint();
        if (!EsDecimal())
            return Base::validate(szTexto, nPos);
        const QString szNumero = SinAdornos(szTexto);
        double dValor;
        int nDecimales;
        if (!LeeNumero(szNumero, this->locale(), dValor, &nDecimales)) {
            static const QRegularExpression principio(QStringLiteral("^[-+−\\d.,'’\\s]*$"), QRegularExpression::UseUnicodePropertiesOption);
            const bool bConAdornos = szTexto.startsWith(this->prefix()) && szTexto.endsWith(this->suffix());
            return bConAdornos || principio.match(szNumero).hasMatch() ? QValidator::Intermediate : QValidator::Invalid;
        }
        const bool bCabe = nDecimales <= Decimales() && dValor >= this->minimum() && dValor <= this->maximum();
        return bCabe ? QValidator::Acceptable : QValidator::Intermediate;
    }

    Valor valueFromText(QString const &szTexto) const override
    {
        double dValor;
        return EsDecimal() ? LeeNumero(SinAdornos(szTexto), this->locale(), dValor) ? dValor : this->value() : Base::valueFromText(szTexto);
    }

    // Qt often replaces the text by that of its value. Returns the typed text instead while it is invalid.
    QString textFromValue(Valor valor) const override
    {
        return valor == m_antes && HayTextoSinLeer() ? SinAdornos(this->lineEdit()->text()) : Base::textFromValue(valor);
    }
    void fixup(QString &) const override {}

protected:
    void keyPressEvent(QKeyEvent *pEvento) override
    {
        const bool bDecimal = pEvento->key() == Qt::Key_Period || pEvento->key() == Qt::Key_Comma;            // set by the keyboard layout
        const QScopedValueRollback<bool> decimal(m_bDecimalTeclado, bDecimal && (pEvento->modifiers() & Qt::KeypadModifier));
        Base::keyPressEvent(pEvento);
    }

    // True: the typed text is invalid. An empty text isn't.
    bool HayTextoSinLeer() const
    {
        if (!m_bTecleando)
            return false;
        return !this->hasAcceptableInput() && !SinAdornos(this->lineEdit()->text()).trimmed().isEmpty();
    }

    virtual QString GetMotivo() const { return QStringLiteral("%1 … %2").arg(Base::textFromValue(this->minimum()), Base::textFromValue(this->maximum())); }
    auto GetValorAntes() const { return m_antes; }
    QString SinAdornos(QString szTexto) const
    {
        if (szTexto.startsWith(this->prefix()))
            szTexto.remove(0, this->prefix().size());
        if (szTexto.endsWith(this->suffix()))
            szTexto.chop(this->suffix().size());
        return szTexto;
    }

private:
    bool EsDecimal() const
    {
        if constexpr (std::is_base_of_v<QSpinBox, Base>)
            return this->displayIntegerBase() == 10;
        return true;
    }
    int Decimales() const
    {
        if constexpr (std::is_base_of_v<QDoubleSpinBox, Base>)
            return this->decimals();
        return 0;
    }
    Valor m_antes = 0;
    bool m_bTecleando = false;
    bool m_bDecimalTeclado = false;           // true while the keypad's decimal point is being handled
};

using VEditorEntero = VEditorNumero<QSpinBox>;
using VEditorReal = VEditorNumero<QDoubleSpinBox>;
