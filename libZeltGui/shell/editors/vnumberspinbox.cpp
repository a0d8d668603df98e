#include "vnumberspinbox.h"
#include <QSignalBlocker>
#include <cmath>

QString VNumberSpinBox::SinGrupos(QString szTexto) const
{
    return szTexto.remove(locale().groupSeparator()).remove(locale().currencySymbol());
}

QString VNumberSpinBox::textFromValue(double dValor) const
{
    return dValor == GetValorAntes() && HayTextoSinLeer() ? VEditorReal::textFromValue(dValor) : TextoDe(dValor);
}

QString VNumberSpinBox::TextoDe(double dValor) const
{
    if (m_bEditando && TieneAdornos())
        return QDoubleSpinBox::textFromValue(dValor).remove(locale().groupSeparator());
    switch (m_nNumericFormat) {
    case NFormatNone:
        return QDoubleSpinBox::textFromValue(dValor);
    case NFormatLocal:
        return locale().toString(dValor, 'f', decimals());
    case NFormatLocalCurrency:
        // The symbol may stand between sign and digits, so a blank takes its place and is then removed.
        return locale().toCurrencyString(dValor, QStringLiteral(" ")).remove(QLatin1Char(' ')).trimmed();
    default:
        return QString();
    }
}

// True: the text is the formatted value and needn't be read. An amount may show fewer decimals than
// the value has, or a form that can't be read.
bool VNumberSpinBox::EsTextoDelValor(QString const &szTexto) const
{
    return TieneAdornos() && szTexto == prefix() + TextoDe(value()) + suffix();
}

double VNumberSpinBox::valueFromText(QString const &szTexto) const
{
    return EsTextoDelValor(szTexto) ? value() : VEditorReal::valueFromText(szTexto);
}

QValidator::State VNumberSpinBox::validate(QString &szTexto, int &nPos) const
{
    return EsTextoDelValor(szTexto) ? QValidator::Acceptable : VEditorReal::validate(szTexto, nPos);
}

void VNumberSpinBox::fixup(QString &szTexto) const
{
    if (SinAdornos(szTexto).trimmed().isEmpty())
        szTexto = prefix() + TextoDe(0) + suffix();
}

QString VNumberSpinBox::GetMotivo() const
{
    double dValor;
    const bool bNumero = LeeNumero(SinAdornos(lineEdit()->text()), locale(), dValor);
    return bNumero && !decimals() && dValor != std::floor(dValor) ? tr("Solo números enteros") : VEditorReal::GetMotivo();
}

void VNumberSpinBox::focusInEvent(QFocusEvent *pEvento)
{
    const bool bEmpieza = !m_bEditando;
    m_bEditando = true;
    const QString szAntes = lineEdit()->text();
    if (bEmpieza && TieneAdornos() && !szAntes.isEmpty() && szAntes != specialValueText()) {
        const QString szSeleccion = SinGrupos(lineEdit()->selectedText());
        const QSignalBlocker bloqueo(lineEdit());
        const QString szTexto = prefix() + textFromValue(value()) + suffix();
        lineEdit()->setText(szTexto);
        const int nPos = szSeleccion.isEmpty() ? -1 : szTexto.indexOf(szSeleccion);
        if (nPos >= 0)
            lineEdit()->setSelection(nPos, szSeleccion.size());
    }
    VEditorReal::focusInEvent(pEvento);
}

void VNumberSpinBox::focusOutEvent(QFocusEvent *pEvento)
{
    // While its context menu is open, or another program active, the field is still being edited and keeps its selection.
    if (pEvento->reason() != Qt::PopupFocusReason && !EstaEnOtroPrograma())
        m_bEditando = false;
    VEditorReal::focusOutEvent(pEvento);
}
