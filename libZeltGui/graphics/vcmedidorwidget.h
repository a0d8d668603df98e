#pragma once
#include "vcdoscapaswidget.h"
#include <QFont>

// Instrument that shows a value on a scale of eight equal intervals. Values are normal from
// nominal() on, and critical from critical() on.
class VCMedidorWidget : public VCDosCapasWidget
{
    Q_OBJECT
    Q_PROPERTY(double maximum READ maximum WRITE setMaximum)
    Q_PROPERTY(double minimum READ minimum WRITE setMinimum)
    Q_PROPERTY(double nominal READ nominal WRITE setNominal)
    Q_PROPERTY(double critical READ critical WRITE setCritical)
    Q_PROPERTY(double value READ value WRITE setValue)
    Q_PROPERTY(QString prefix READ prefix WRITE setPrefix)
    Q_PROPERTY(QString suffix READ suffix WRITE setSuffix)
public:
    explicit VCMedidorWidget(QWidget *pParent = nullptr);

    double maximum() const { return m_dMaximum; }
    double minimum() const { return m_dMinimum; }
    double nominal() const { return m_dNominal; }
    double critical() const { return m_dCritical; }
    double value() const { return m_dValue; }
    QString prefix() const { return m_szPrefix; }
    QString suffix() const { return m_szSuffix; }
    double escalaMinimum() const { return m_dEscalaMin; }
    double escalaMaximum() const { return m_dEscalaMax; }

    void SetRango(double dMinimum, double dMaximum);                    // ignored unless dMaximum is greater
    void setMaximum(double dMaximum);                                   // setMaximum() and setMinimum() too are ignored then
    void setMinimum(double dMinimum);
    bool calcMaxMin();                                                  // true: rounding has moved an end of the scale
    void setNominal(double dNominal);
    void setCritical(double dCritical);
    void setPrefix(QString const &szPrefix);
    void setSuffix(QString const &szSuffix);
    void setValueTextOffset(double dOffset);                            // 0: hides the value
    void setScaleLabelOffset(double dOffset);                           // 0: hides the labels
    QFont &valueTextFont() { return m_fontValor; }
    QFont &scaleLabelFont() { return m_fontEscala; }

public slots:
    void setValue(int nVal);
    void setValue(double dVal);

signals:
    void valueChanged(int nVal);
    void valueChanged(double dVal);

protected:
    double GetValorEscala(int nLabel) const;                            // value at label 0 to 8
    QString GetTextoValor() const;

    double m_dEscalaMin = 0;
    double m_dEscalaMax = 1;
    double m_dMinimum = 0;
    double m_dMaximum = 1;
    double m_dValue = 0;
    double m_dNominal = 0.25;
    double m_dCritical = 0.75;
    double m_dValueTextOffset = 0;
    double m_dScaleLabelOffset = 1;
    QFont m_fontValor;
    QFont m_fontEscala;
    QString m_szPrefix;
    QString m_szSuffix;
};
