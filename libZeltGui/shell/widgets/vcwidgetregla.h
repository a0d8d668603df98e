#pragma once
#include <QWidget>

class QRubberBand;

// Ruler along an edge of a design surface; a band marks how far the selection reaches.
class VCWidgetRegla : public QWidget
{
public:
    explicit VCWidgetRegla(Qt::Orientation orientacion, QWidget *pParent = nullptr);

    QSize sizeHint() const override;
    void MarcaRect(QRect const &rect);           // in the ruler's coordinates
    void DibujaRegla(QPainter &painter) const;

protected:
    void paintEvent(QPaintEvent *pEvento) override;

    Qt::Orientation m_orientacion;
    QRubberBand *m_pBanda = nullptr;
};
