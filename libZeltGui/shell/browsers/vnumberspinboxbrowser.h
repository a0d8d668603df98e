/*
 * Wraps a VNumberSpinBox in a browser and makes its number, limits and text format available as Qt
 * properties. Reads and writes go straight to the editor, which alone holds the value. In the
 * other direction, the editor's change signal is passed on as the browser's own, so a listener can
 * connect to the browser without knowing the editor.
 */
#pragma once
#include "vnavegadortipado.h"
#include "shell/editors/vnumberspinbox.h"

class VNumberSpinBoxBrowser : public VNavegadorSpin<VNumberSpinBox>
{
    Q_OBJECT
    Q_PROPERTY(QString prefix READ prefix WRITE setPrefix)
    Q_PROPERTY(QString suffix READ suffix WRITE setSuffix)
    Q_PROPERTY(QString cleanText READ cleanText)
    Q_PROPERTY(int decimals READ decimals WRITE setDecimals)
    Q_PROPERTY(double minimum READ minimum WRITE setMinimum)
    Q_PROPERTY(double maximum READ maximum WRITE setMaximum)
    Q_PROPERTY(double singleStep READ singleStep WRITE setSingleStep)
    Q_PROPERTY(double value READ value WRITE setValue)
    PROPIEDADES_NAVEGADOR_SPIN
public:
    explicit VNumberSpinBoxBrowser(QWidget *pParent = nullptr, bool bFocoEnBoton = false)
        : VNavegadorSpin(pParent, bFocoEnBoton)
    {
        /* QOverload picks the signal that carries a double, since QDoubleSpinBox may also have one
           that carries a string. */
        connect(m_pEditor, QOverload<double>::of(&QDoubleSpinBox::valueChanged), this, &VNumberSpinBoxBrowser::valueChanged);
    }

    QString prefix() const { return m_pEditor->prefix(); }
    void setPrefix(QString const &sz) { m_pEditor->setPrefix(sz); }
    QString suffix() const { return m_pEditor->suffix(); }
    void setSuffix(QString const &sz) { m_pEditor->setSuffix(sz); }
    QString cleanText() const { return m_pEditor->cleanText(); }
    int decimals() const { return m_pEditor->decimals(); }
    /* QDoubleSpinBox rounds the value and the limits to this many decimals: with 2, a value of
       1.234 becomes 1.23. */
    void setDecimals(int n) { m_pEditor->setDecimals(n); }
    double minimum() const { return m_pEditor->minimum(); }
    void setMinimum(double d) { m_pEditor->setMinimum(d); }
    double maximum() const { return m_pEditor->maximum(); }
    void setMaximum(double d) { m_pEditor->setMaximum(d); }
    double singleStep() const { return m_pEditor->singleStep(); }
    void setSingleStep(double d) { m_pEditor->setSingleStep(d); }
    double value() const { return m_pEditor->value(); }
    void setValue(double d) { m_pEditor->setValue(d); }

public slots:
    void clear() { m_pEditor->clear(); }
    void selectAll() { m_pEditor->selectAll(); }
    void stepDown() { m_pEditor->stepDown(); }
    void stepUp() { m_pEditor->stepUp(); }

signals:
    void valueChanged(double d);
};
