#include "vnumberspinbox.h"
#include <QKeyEvent>
#include <QLineEdit>
#include <QRegularExpression>
#include <QScopedValueRollback>
#include <QSignalBlocker>

VNumberSpinBox::VNumberSpinBox(QWidget *pParent) : QDoubleSpinBox(pParent)
{
    setFocusPolicy(Qt::StrongFocus);
}

QString VNumberSpinBox::SinAdornos(QString szTexto) const
{
    return szTexto.remove(locale().groupSeparator()).remove(locale().currencySymbol());
}

QString VNumberSpinBox::textFromValue(double dValor) const
{
    if (m_bEditando && TieneAdornos())
        return QDoubleSpinBox::textFromValue(dValor).remove(locale().groupSeparator());
    switch (m_nNumericFormat) {
    case NFormatNone:
        return QDoubleSpinBox::textFromValue(dValor);
    case NFormatLocal:
        return locale().toString(dValor, 'f', decimals());
    case NFormatLocalCurrency:
        // A blank stands for the symbol, which may lie between sign and digits.
        return locale().toCurrencyString(dValor, QStringLiteral(" ")).remove(QLatin1Char(' ')).trimmed();
    default:
        return QString();
    }
}

// An amount may show fewer decimals than the value has, and in forms that can't be read back.
bool VNumberSpinBox::EsTextoDelValor(QString const &szTexto) const
{
    return TieneAdornos() && szTexto == prefix() + textFromValue(value()) + suffix();
}

double VNumberSpinBox::valueFromText(QString const &szTexto) const
{
    return EsTextoDelValor(szTexto) ? value() : QDoubleSpinBox::valueFromText(szTexto);
}

// "3.5" where points part thousands: Qt reads it as 35. With a decimal point there instead.
QString VNumberSpinBox::SinGrupoSuelto(QString szTexto) const
{
    const QRegularExpression suelto(QStringLiteral("^(\\D*\\d+)%1(\\d{1,2}|\\d{4,})(\\D*)$").arg(QRegularExpression::escape(locale().groupSeparator())));
    return decimals() > 0 ? szTexto.replace(suelto, QStringLiteral("\\1%1\\2\\3").arg(locale().decimalPoint())) : szTexto;
}

QValidator::State VNumberSpinBox::validate(QString &szTexto, int &nPos) const
{
    if (m_bDecimalTeclado && nPos > 0 && nPos <= szTexto.size() && szTexto.at(nPos - 1) == QLatin1Char('.'))
        szTexto[nPos - 1] = locale().decimalPoint();
    if (EsTextoDelValor(szTexto))
        return QValidator::Acceptable;
    const QValidator::State eEstado = QDoubleSpinBox::validate(szTexto, nPos);
    return eEstado == QValidator::Acceptable && SinGrupoSuelto(szTexto) != szTexto ? QValidator::Intermediate : eEstado;
}

void VNumberSpinBox::fixup(QString &szTexto) const
{
    QString szNumero = szTexto;
    if (szNumero.startsWith(prefix()))
        szNumero.remove(0, prefix().size());
    if (szNumero.endsWith(suffix()))
        szNumero.chop(suffix().size());
    if (szNumero.trimmed().isEmpty())
        szTexto = prefix() + textFromValue(0) + suffix();
    szTexto = SinGrupoSuelto(szTexto);
    QDoubleSpinBox::fixup(szTexto);
}

void VNumberSpinBox::wheelEvent(QWheelEvent *pEvento)
{
    if (hasFocus())
        QDoubleSpinBox::wheelEvent(pEvento);
    else
        pEvento->ignore();
}

void VNumberSpinBox::keyPressEvent(QKeyEvent *pEvento)
{
    const QScopedValueRollback<bool> guarda(m_bDecimalTeclado,
        pEvento->key() == Qt::Key_Period && (pEvento->modifiers() & Qt::KeypadModifier));
    QDoubleSpinBox::keyPressEvent(pEvento);
}

void VNumberSpinBox::focusInEvent(QFocusEvent *pEvento)
{
    const bool bEmpieza = !m_bEditando;
    m_bEditando = true;
    const QString szAntes = lineEdit()->text();
    if (bEmpieza && TieneAdornos() && !szAntes.isEmpty() && szAntes != specialValueText()) {
        const QString szSeleccion = SinAdornos(lineEdit()->selectedText());
        const QSignalBlocker bloqueo(lineEdit());
        const QString szTexto = prefix() + textFromValue(value()) + suffix();
        lineEdit()->setText(szTexto);
        const int nPos = szSeleccion.isEmpty() ? -1 : szTexto.indexOf(szSeleccion);
        if (nPos >= 0)
            lineEdit()->setSelection(nPos, szSeleccion.size());
    }
    QDoubleSpinBox::focusInEvent(pEvento);
}

void VNumberSpinBox::focusOutEvent(QFocusEvent *pEvento)
{
    // Under its own context menu the field is still being edited, and keeps its selection.
    if (pEvento->reason() != Qt::PopupFocusReason)
        m_bEditando = false;
    QDoubleSpinBox::focusOutEvent(pEvento);
}
