/*
 * Draws an inheritance arrow between the borders of two nodes. The geometry is worked out in
 * updatePosition(), which has to run once after construction and again whenever either node moves.
 * The bounding rectangle, the shape and the painting just use the stored line and head.
 */
#include "vcsolucionherenciaarrow.h"
#include "vcsolucionproyectonode.h"
#include <QPainter>

static constexpr qreal dLadoPuntaHerencia = 6;

// Returns the point where the line crosses the node's border, or the node's position if it doesn't.
static QPointF GetBordeDeNodo(QGraphicsItem const *pNode, QLineF const &linea)
{
    const QPolygonF borde(pNode->sceneBoundingRect().adjusted(-1, -1, 1, 1));
    // A polygon made from a rectangle repeats its first corner at the end, so five points give the
    // four sides.
    for (int n = 1; n < borde.size(); n++) {
        QPointF corte;
        if (QLineF(borde.at(n - 1), borde.at(n)).intersects(linea, &corte) == QLineF::BoundedIntersection)
            return corte;
    }
    return pNode->pos();
}

VCSolucionHerenciaArrow::VCSolucionHerenciaArrow(VCSolucionProyectoNode *pFrom, VCSolucionProyectoNode *pTo)
    : m_pNodeFrom(pFrom), m_pNodeTo(pTo)
{
    const QBrush tinta = EsFromNormalToShared() ? QBrush(QColor(164, 164, 164), Qt::Dense4Pattern) : QBrush(QColor(96, 96, 96));
    setPen(QPen(tinta, 2, Qt::SolidLine, Qt::RoundCap, Qt::RoundJoin));
}

bool VCSolucionHerenciaArrow::EsFromNormalToShared() const
{
    return m_pNodeTo->m_bShared && !m_pNodeFrom->m_bShared;
}

void VCSolucionHerenciaArrow::updatePosition()
{
    // The stored head changes along with the line, so the scene is told before either is touched.
    prepareGeometryChange();
    const QLineF centros(m_pNodeFrom->pos(), m_pNodeTo->pos());
    setLine(QLineF(GetBordeDeNodo(m_pNodeTo, centros), GetBordeDeNodo(m_pNodeFrom, centros)));
    m_polyArrowHead.clear();
    if (m_pNodeFrom->collidesWithItem(m_pNodeTo))
        return;
    m_polyArrowHead.append(line().p1());
    // Two sides of length 6 at 30 degrees to each side of the line make an equilateral triangle.
    // For a line that runs right from (0, 0), the corners are about (5.2, -3) and (5.2, 3).
    for (const qreal dGiro : {30, -30})
        m_polyArrowHead.append(line().p1() + QLineF::fromPolar(dLadoPuntaHerencia, line().angle() + dGiro).p2());
}

QRectF VCSolucionHerenciaArrow::boundingRect() const
{
    // With a pen width of 2 the margin is 11, which covers the head's side of 6 and the pen.
    // normalized() is needed because the line may run left or up.
    const qreal dMargen = (pen().widthF() + 20) / 2;
    return QRectF(line().p1(), line().p2()).normalized().adjusted(-dMargen, -dMargen, dMargen, dMargen);
}

QPainterPath VCSolucionHerenciaArrow::shape() const
{
    QPainterPath forma = QGraphicsLineItem::shape();
    forma.addPolygon(m_polyArrowHead);
    return forma;
}

void VCSolucionHerenciaArrow::paint(QPainter *pPainter, QStyleOptionGraphicsItem const *, QWidget *)
{
    if (m_polyArrowHead.isEmpty())
        return;
    pPainter->save();
    pPainter->setPen(pen());
    pPainter->setBrush(pen().brush());
    pPainter->drawLine(line());
    pPainter->drawPolygon(m_polyArrowHead);
    pPainter->restore();
}
