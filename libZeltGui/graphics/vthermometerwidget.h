#pragma once
#include "vcmedidorwidget.h"

// Thermometer. Its column is blue, green from the nominal value on, and red from the critical value on.
class VThermometerWidget : public VCMedidorWidget
{
    Q_OBJECT
public:
    explicit VThermometerWidget(QWidget *pParent = nullptr);

    void InitCoordinateSystem(QPainter &painter) const;                 // 307 units high, x = 0 in the middle

protected:
    void paintBackground(QPainter &painter) override;
    void paintForeground(QPainter &painter) override;
};
