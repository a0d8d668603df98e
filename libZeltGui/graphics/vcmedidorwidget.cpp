/*
 * Keeps the value, range and texts of an instrument, and leaves the drawing to derived classes.
 * The requested range passes through calcMaxMin(), which derives the ends of the scale from it. A
 * new value only needs update(), whereas changes to the scale, limits or texts call MarcaFondo().
 */
#include "vcmedidorwidget.h"
#include "escalamedidor.h"
#include <limits>

static const double dSeparacionMinima = 1e-5;

VCMedidorWidget::VCMedidorWidget(QWidget *pParent)
    : VCDosCapasWidget(pParent)
{
}

bool VCMedidorWidget::calcMaxMin()
{
    const double dMinAntes = m_dEscalaMin;
    const double dMaxAntes = m_dEscalaMax;
    // Starts from the requested range each time, so that roundings don't add up over several
    // calls.
    m_dEscalaMin = m_dMinimum;
    m_dEscalaMax = m_dMaximum;
    const bool bRedondeada = range(m_dMinimum, m_dMaximum, m_dEscalaMin, m_dEscalaMax, 8, false, 5.0);
    if (m_dEscalaMin != dMinAntes || m_dEscalaMax != dMaxAntes)
        MarcaFondo();
    return bRedondeada;
}

void VCMedidorWidget::SetRango(double dMinimum, double dMaximum)
{
    if (!std::isfinite(dMinimum) || !std::isfinite(dMaximum) || !(dMaximum - dMinimum > dSeparacionMinima))
        return;
    m_dMinimum = dMinimum;
    m_dMaximum = dMaximum;
    calcMaxMin();
}

// The other end stays, so order matters: to go from 0–1 to 5–10, set the maximum first, or use
// SetRango().
void VCMedidorWidget::setMaximum(double dMaximum) { SetRango(m_dMinimum, dMaximum); }
void VCMedidorWidget::setMinimum(double dMinimum) { SetRango(dMinimum, m_dMaximum); }

void VCMedidorWidget::setNominal(double dNominal)
{
    m_dNominal = dNominal;
    MarcaFondo();
}

void VCMedidorWidget::setCritical(double dCritical)
{
    m_dCritical = dCritical;
    MarcaFondo();
}

void VCMedidorWidget::setPrefix(QString const &szPrefix)
{
    m_szPrefix = szPrefix;
    MarcaFondo();
}

void VCMedidorWidget::setSuffix(QString const &szSuffix)
{
    m_szSuffix = szSuffix;
    MarcaFondo();
}

void VCMedidorWidget::setValueTextOffset(double dOffset)
{
    m_dValueTextOffset = dOffset;
    MarcaFondo();
}

void VCMedidorWidget::setScaleLabelOffset(double dOffset)
{
    m_dScaleLabelOffset = dOffset;
    MarcaFondo();
}

void VCMedidorWidget::setValue(int nVal)
{
    if (double(nVal) == m_dValue)
        return;
    m_dValue = nVal;
    update();
    emit valueChanged(nVal);
    emit valueChanged(double(nVal));
}

void VCMedidorWidget::setValue(double dVal)
{
    if (!std::isfinite(dVal))                           // such as 0 / 0: must not keep the value of another record
        dVal = 0;
    if (dVal == m_dValue)
        return;
    // Stored before the signals, so slots read the new value, and a slot that sets the same value
    // again ends at the test above.
    m_dValue = dVal;
    update();
    emit valueChanged(dVal);
    // Converting a double outside the range of int is undefined, hence the limits: 1e12 is sent as
    // 2147483647.
    emit valueChanged(int(qBound(double(std::numeric_limits<int>::min()), dVal, double(std::numeric_limits<int>::max()))));
}

double VCMedidorWidget::GetValorEscala(int nLabel) const
{
    // On a scale from 0 to 400, label 3 is 400 × 3 / 8 = 150.
    return m_dEscalaMin + (m_dEscalaMax - m_dEscalaMin) * nLabel * 0.125;
}

QString VCMedidorWidget::GetTextoValor() const
{
    return m_szPrefix + QString::number(m_dValue) + m_szSuffix;
}
