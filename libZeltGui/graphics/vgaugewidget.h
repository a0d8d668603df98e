#pragma once
#include "vcmedidorwidget.h"
#include <QColor>

// Pressure gauge: a needle over a round dial of 240 degrees.
class VGaugeWidget : public VCMedidorWidget
{
    Q_OBJECT
public:
    explicit VGaugeWidget(QWidget *pParent = nullptr);

    void InitCoordinateSystem(QPainter &painter) const;                 // 335 × 335 units around the centre
    void SetColorDial(QColor const &color);                             // colour of the frame around the face

protected:
    void paintBackground(QPainter &painter) override;
    void paintForeground(QPainter &painter) override;

private:
    void DibujaBanda(QPainter &painter, double dDesde, QColor const &color) const;
    void DibujaMarcas(QPainter &painter) const;
    void DibujaLabels(QPainter &painter) const;

    QColor m_colorDial {128, 128, 128};
};
