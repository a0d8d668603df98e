#pragma once
#include <QGraphicsLineItem>

class VCSolucionProyectoNode;

// Arrow from the node of a box to the node of one that it inherits from. It connects their
// borders. line() starts at the head.
class VCSolucionHerenciaArrow : public QGraphicsLineItem
{
public:
    VCSolucionHerenciaArrow(VCSolucionProyectoNode *pFrom, VCSolucionProyectoNode *pTo);

    bool EsFromNormalToShared() const;
    void updatePosition();                               // sets line and head; paint() only draws them

    QRectF boundingRect() const override;
    QPainterPath shape() const override;
    void paint(QPainter *pPainter, QStyleOptionGraphicsItem const *pOpcion, QWidget *pWidget) override;

    VCSolucionProyectoNode *const m_pNodeFrom;
    VCSolucionProyectoNode *const m_pNodeTo;

private:
    QPolygonF m_polyArrowHead;                           // empty if the nodes overlap: then nothing is drawn
};
