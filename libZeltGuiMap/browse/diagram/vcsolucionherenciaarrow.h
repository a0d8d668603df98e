#pragma once
#include <QGraphicsLineItem>

class VCSolucionProyectoNode;

// From the node of a box to that of one it inherits from, border to border. Its line begins at the head.
class VCSolucionHerenciaArrow : public QGraphicsLineItem
{
public:
    VCSolucionHerenciaArrow(VCSolucionProyectoNode *pFrom, VCSolucionProyectoNode *pTo);

    bool EsFromNormalToShared() const;
    void updatePosition();                               // all its geometry: painting changes nothing

    QRectF boundingRect() const override;
    QPainterPath shape() const override;
    void paint(QPainter *pPainter, QStyleOptionGraphicsItem const *pOpcion, QWidget *pWidget) override;

    VCSolucionProyectoNode *const m_pNodeFrom;
    VCSolucionProyectoNode *const m_pNodeTo;

private:
    QPolygonF m_polyArrowHead;                           // empty while the nodes overlap: nothing is drawn
};
