/*
 * Keeps a line as two end points in millimetres, for the file and the output, and as a pixel line
 * relative to the item, for the designer. updatePosition derives the pixels from the millimetres,
 * and updateForSave turns the pixels back. A drag with the mouse changes the pixel line alone, so
 * updateForSave has to run before writeProps or the edit isn't written. Both conversions rely on
 * m_positionOffset, which follows the item's position.
 */
#include "veradizolineitem.h"
#include "report/definition/veradizosection.h"
#include "report/files/veradizoxmlreader.h"
#include "report/files/veradizoxmlwriter.h"
#include "report/run/veradizooutput.h"
#include <QGraphicsSceneMouseEvent>
#include <QPainter>

VERadizoLineItem::VERadizoLineItem(VERadizoDef *def, QGraphicsItem *parent) : VERadizoShapeItem(Line, new VERadizoLineData, def, parent)
{
}

void VERadizoLineItem::readProps(VERadizoXMLReader *reader)
{
    lineData()->metricPos = reader->readPosFrom();
    lineData()->metricPos2 = reader->readPosTo();
}

void VERadizoLineItem::writeProps(VERadizoXMLWriter *writer)
{
    writer->writePosFrom(lineData()->metricPos);
    writer->writePosTo(lineData()->metricPos2);
}

void VERadizoLineItem::enableOffsetPosition()
{
    VERadizoShapeItem::enableOffsetPosition();
    // The end moves by the offset too. With an offset of (5, 2) an end at (15, 2) becomes (10, 0),
    // and disableOffsetPosition adds the same offset again, so the offset must not change in
    // between.
    lineData()->metricPos2 -= lineData()->offset;
}

void VERadizoLineItem::disableOffsetPosition()
{
    VERadizoShapeItem::disableOffsetPosition();
    lineData()->metricPos2 += lineData()->offset;
}

void VERadizoLineItem::paint(VERadizoOutput *output, QPointF const &origin)
{
    QPointF from = output->scale()->mmToPoint(lineData()->metricPos + origin);
    QPointF to = output->scale()->mmToPoint(lineData()->metricPos2 + origin);
    // fitVertically expects the upper y first. For a line from y 50 up to y 10, `to` is the top
    // and a stretch to the section moves `from`.
    if (from.y() <= to.y())
        fitVertically(from.ry(), to.ry(), output);
    else
        fitVertically(to.ry(), from.ry(), output);
    // Moves the right end and leaves the left one; if both have the same x, `to` moves.
    if (pinToRight() && reportDef())
        (from.x() <= to.x() ? to : from).setX(rightMarginPixel(output));
    if (QPainter *painter = output->itemPainter()) {
        painter->setPen(penAt(*output->scale()));
        painter->drawLine(from, to);
    }
    output->renderItem(this, QRectF(from, to));
}

void VERadizoLineItem::setLine(QLineF const &line)
{
    // Tests the differences against zero, because qFuzzyCompare is unreliable when one of the
    // values is 0.
    const auto same = [](QPointF const &a, QPointF const &b) { return qFuzzyIsNull(a.x() - b.x()) && qFuzzyIsNull(a.y() - b.y()); };
    if (same(line.p1(), this->line().p1()) && same(line.p2(), this->line().p2()))
        return;
    // Has to come before the assignment: boundingRect is computed from `line`, and the scene must
    // drop the old rectangle first.
    prepareGeometryChange();
    lineData()->line = line;
    update();
}

// metricPos is relative to the section, but `line` to the item: subtracts the item's position.
void VERadizoLineItem::updatePosition()
{
    const VERadizoScale scale;
    setLine(QLineF(scale.mmToPoint(lineData()->metricPos), scale.mmToPoint(lineData()->metricPos2)).translated(-m_positionOffset));
}

void VERadizoLineItem::updateForSave()
{
    // Outside a scene the millimetres stay as they are, instead of being derived from a pixel line
    // that may not have been set.
    if (!scene())
        return;
    VERadizoLineData &d = *lineData();
    d.metricPos = keptMillimetres(d.metricPos, d.line.p1() + m_positionOffset);
    d.metricPos2 = keptMillimetres(d.metricPos2, d.line.p2() + m_positionOffset);
}

// Holds the line in both units, so that setGeometry restores it without a conversion and its
// rounding.
VERadizoItem::Geometry VERadizoLineItem::geometry() const
{
    Geometry geometry = VERadizoShapeItem::geometry();
    geometry.line = line();
    geometry.metricPos2 = metricPos2();
    return geometry;
}

void VERadizoLineItem::setGeometry(Geometry const &geometry)
{
    setLine(geometry.line);
    VERadizoShapeItem::setGeometry(geometry);
    lineData()->metricPos2 = geometry.metricPos2;
}

QRectF VERadizoLineItem::selectionRect(SelectionDirection direction, QSizeF const &) const
{
    if (direction != LineStart && direction != LineEnd)
        return {};
    return handleAt(direction == LineStart ? line().p1() : line().p2());
}

// Returns the hull of the two handles.
QPainterPath VERadizoLineItem::shape() const
{
    QPainterPath path;
    // A line without length has an empty shape, and thus an empty bounding rectangle.
    if (line().isNull())
        return path;
    QRectF left = handleAt(line().p1());
    QRectF right = handleAt(line().p2());
    if (left.x() > right.x())
        std::swap(left, right);
    // y grows downwards. For handles of 6 pixels at (0, 0) and (20, 10) the line falls, and the
    // hexagon is (0, 0), (6, 0), (26, 10), (26, 16), (20, 16), (0, 6).
    const bool falls = left.y() <= right.y();
    path.addPolygon(QPolygonF({left.topLeft(), falls ? left.topRight() : right.topLeft(), right.topRight(),
                               right.bottomRight(), falls ? right.bottomLeft() : left.bottomRight(), left.bottomLeft()}));
    path.closeSubpath();
    return path;
}

void VERadizoLineItem::mouseMoveEvent(QGraphicsSceneMouseEvent *event)
{
    const SelectionDirection handle = selectionHoverState();
    const VERadizoSection *section = sectionScene();
    // What isn't a drag of one end goes to QGraphicsItem, which can move the item as a whole.
    if (!isSelected() || handle == NoHandle || lineData()->locked || (event->modifiers() & Qt::ControlModifier) || !section) {
        QGraphicsItem::mouseMoveEvent(event);
        return;
    }
    const QPointF point = section->snapToPoint(event->pos());
    setLine(handle == LineStart ? QLineF(point, line().p2()) : QLineF(line().p1(), point));
    announceChange();
}

void VERadizoLineItem::paint(QPainter *painter, QStyleOptionGraphicsItem const *, QWidget *)
{
    QPen pen = penAt(VERadizoScale());
    // A pen of width 0 stays one pixel wide at any zoom; width 1 grows with the view.
    pen.setWidthF(qMax(1.0, pen.widthF()));
    painter->setPen(pen);
    painter->drawLine(line());
    paintSelection(painter);
}

void VERadizoLineItem::paintSelection(QPainter *painter)
{
    if (!isSelected())
        return;
    preparePaintSelection(painter);
    painter->drawRect(handleAt(line().p1()));
    painter->drawRect(handleAt(line().p2()));
}
