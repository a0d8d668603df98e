#pragma once
#include "design/canvas/vcctrlbase.h"

constexpr int PixelsPorPulgadaDiseno = 96;               // map objects store hundredths of an inch

// Paints a control of a report as it will be printed, but with formulas in place of their values.
class VCCtrlInformeWidget : public QWidget
{
public:
    VCCtrlInformeWidget(VCMapObjeto const *pControl, QWidget *pParent) : QWidget(pParent), m_pControl(pControl) {}
    QString GetTextoControl() const;

protected:
    void paintEvent(QPaintEvent *pEvento) override;

private:
    void PintaIconoEIdentificador(QPainter &painter) const;

    const VCObjetoVivo m_pControl;
};

class VCCtrlBaseInforme : public VCCtrlBase
{
public:
    using VCCtrlBase::VCCtrlBase;

    void MapControlToWidget() override;
    QSize GetSizeHint() const override;
    void SetX(int x) override;
    void SetY(int y) override;
    void SetAncho(int nAncho) override;
    void SetAlto(int nAlto) override;

private:
    // Returns the room that the formula's result needs; without a formula, that of the
    // control's longest name; without both, (-1, -1).
    QSize GetSizeContenido(VCFormula const &contenido) const;
};
