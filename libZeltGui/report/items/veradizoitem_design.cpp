/*
 * Makes an item visible, movable and resizable in the designer. The stored values are in
 * millimetres: updateForEditor() turns them into scene pixels and updateForSave() turns pixels
 * back. Within a section, position changes pass through itemChange(), which snaps them to the grid
 * or, for a locked item, refuses them, unless setExactPos() has set m_movingExactly. The mouse
 * works in two steps: hoverMoveEvent() stores the handle under the pointer, then mouseMoveEvent()
 * resizes at that handle or, without one, leaves the move to Qt.
 */
#include "report/definition/veradizoscale.h"
#include "report/definition/veradizosection.h"
#include "veradizoitem.h"
#include <QCursor>
#include <QGraphicsSceneMouseEvent>
#include <QPainter>
#include <QScopedValueRollback>

namespace {

constexpr double handleSide = 6;

// The position of a handle, in widths and heights of the item. Dragging moves the left or top edge at 0, the
// right or bottom edge at 1, and no edge at 0.5.
struct ResizeHandle {
    double x;
    double y;
    Qt::CursorShape cursor;
};

// The rows are indexed by SelectionDirection, so they must keep the order from TopLeft to Left.
const ResizeHandle resizeHandles[] = {
    {0, 0, Qt::SizeFDiagCursor}, {0.5, 0, Qt::SizeVerCursor}, {1, 0, Qt::SizeBDiagCursor}, {1, 0.5, Qt::SizeHorCursor},
    {1, 1, Qt::SizeFDiagCursor}, {0.5, 1, Qt::SizeVerCursor}, {0, 1, Qt::SizeBDiagCursor}, {0, 0.5, Qt::SizeHorCursor},
};
static_assert(std::size(resizeHandles) == VERadizoItem::LineStart, "one for each side and corner");

// The pointer is in item coordinates. With a length of 100 and the pointer at 10, dragging the
// left edge gives 90, dragging the right edge gives 10. A pointer beyond the opposite edge gives
// 0, not a negative length.
double draggedLength(double edge, double length, double pointer)
{
    return qMax(0.0, edge == 0 ? length - pointer : pointer);
}

}

// Null without a scene, and also in a scene that isn't a section, so callers have to test the
// result.
VERadizoSection *VERadizoItem::sectionScene() const
{
    return qobject_cast<VERadizoSection *>(scene());
}

void VERadizoItem::updateForEditor()
{
    updateSize();
    updatePosition();
}

void VERadizoItem::updateSize()
{
    // Not resize(), which enforces sizeHint() and may change metricSize: loading has to leave the
    // stored size as it is.
    resizeInMM(m_data->metricSize);
}

void VERadizoItem::updatePosition()
{
    // A locked item that is already in a scene stays where it is. Before that it still needs its
    // first position.
    if (!m_data->locked || !scene())
        setExactPos(VERadizoScale().mmToPoint(m_data->metricPos));
}

// Converts pixels to millimetres, but keeps the stored value if it is on the same pixel:
// saving must not shift an item that wasn't moved.
QPointF VERadizoItem::keptMillimetres(QPointF const &stored, QPointF const &pixels)
{
    const VERadizoScale scale;
    const auto kept = [&scale](double mm, double px) { return scale.mmToPixel(mm) == px ? mm : scale.pixelToMM(px); };
    return {kept(stored.x(), pixels.x()), kept(stored.y(), pixels.y())};
}

void VERadizoItem::updateForSave()
{
    if (!scene())
        return;                                         // the engine's items have no pixels
    VERadizoItemData &d = *m_data;
    const QPointF size = keptMillimetres({d.metricSize.width(), d.metricSize.height()}, {d.currentSize.width(), d.currentSize.height()});
    d.metricSize = QSizeF(size.x(), size.y());
    d.metricPos = keptMillimetres(d.metricPos, scenePos());
}

QSizeF VERadizoItem::currentSize() const
{
    return m_data->currentSize;
}

void VERadizoItem::resize(QSizeF const &size)
{
    // Ends here for an unchanged size, so metricSize isn't touched either.
    if (size == m_data->currentSize)
        return;
    // Must come before currentSize changes, because boundingRect() depends on it and the scene
    // would otherwise keep an outdated area.
    prepareGeometryChange();
    m_data->currentSize = size.expandedTo(sizeHint());
    const QPointF mm = keptMillimetres({m_data->metricSize.width(), m_data->metricSize.height()}, {size.width(), size.height()});
    m_data->metricSize = QSizeF(mm.x(), mm.y());
    update();
}

void VERadizoItem::resizeInMM(QSizeF const &size)
{
    prepareGeometryChange();
    m_data->currentSize = VERadizoScale().mmToSize(size);
    update();
}

void VERadizoItem::setSnapPos(QPointF const &position)
{
    setPos(sectionScene() ? sectionScene()->snapToPoint(position) : position);
}

void VERadizoItem::setExactPos(QPointF const &position)
{
    // itemChange() runs inside setPos() and reads this flag. The previous value returns at the end
    // of the scope, so later moves snap again.
    const QScopedValueRollback<bool> exactly(m_movingExactly, true);
    setPos(position);
}

void VERadizoItem::offsetPastePos()
{
    if (const VERadizoSection *section = sectionScene())
        setPos(scenePos() + QPointF(section->gridX, section->gridY));
}

void VERadizoItem::swapContent(VERadizoItem &other)
{
    prepareGeometryChange();
    m_data.swap(other.m_data);
    // The data objects have changed hands completely. These three values belong to the place and
    // not to the content, so they are swapped back.
    std::swap(m_data->section, other.m_data->section);
    std::swap(m_data->editorMode, other.m_data->editorMode);
    std::swap(m_data->locked, other.m_data->locked);
}

VERadizoItem::Geometry VERadizoItem::geometry() const
{
    return {pos(), m_data->currentSize, {}, m_data->metricPos, {}, m_data->metricSize};
}

void VERadizoItem::setGeometry(Geometry const &geometry)
{
    if (geometry.size != m_data->currentSize) {
        resize(geometry.size);
        m_data->currentSize = geometry.size;            // a file may contain a smaller size than resize() allows
    }
    // The millimetres are set last: resize() recalculates metricSize from pixels, which would lose
    // the exact values that undo has stored.
    setExactPos(geometry.pos);
    m_data->metricPos = geometry.metricPos;
    m_data->metricSize = geometry.metricSize;
}

void VERadizoItem::announceChange()
{
    if (VERadizoSection *section = sectionScene()) {
        section->emitContentChanged();
        section->emitItemChanged(this);
    }
}

QVariant VERadizoItem::itemChange(GraphicsItemChange change, QVariant const &value)
{
    // Only the position is recorded here; saveSelectState() records the whole geometry.
    if (change == ItemSelectedChange && scene())
        m_selectGeometry.pos = pos();
    const VERadizoSection *section = change == ItemPositionChange ? sectionScene() : nullptr;
    if (!section)
        return QGraphicsItem::itemChange(change, value);
    // Qt uses the returned value as the new position, so returning the present one cancels the
    // move.
    if (m_data->locked && !m_movingExactly)
        return pos();
    const QPointF position = m_movingExactly ? value.toPointF() : section->snapToPoint(value.toPointF());
    // Qt applies the position only after this method returns, so until then pos() still gives the
    // old one. Overrides get the new one as the argument.
    itemPositionChange(position);
    announceChange();
    return position;
}

QRectF VERadizoItem::handleAt(QPointF const &centre)
{
    return {centre.x() - handleSide / 2, centre.y() - handleSide / 2, handleSide, handleSide};
}

QRectF VERadizoItem::selectionRect(SelectionDirection direction, QSizeF const &size) const
{
    // Line ends and NoHandle have no row in the table. Their empty rectangle contains no point, so
    // the loop in hoverMoveEvent() can pass them without a special case.
    if (size_t(direction) >= std::size(resizeHandles))
        return {};
    return handleAt({resizeHandles[direction].x * size.width(), resizeHandles[direction].y * size.height()});
}

QRectF VERadizoItem::boundingRect() const
{
    // Half of each handle lies outside the item. An item of 100 x 20 therefore has a bounding
    // rectangle from (-3, -3) with a size of 106 x 26.
    constexpr double reach = handleSide / 2;
    return QRectF(QPointF(), m_data->currentSize).normalized().adjusted(-reach, -reach, reach, reach);
}

QPainterPath VERadizoItem::shape() const
{
    QPainterPath path;
    path.setFillRule(Qt::WindingFill);                  // else a handle would be a hole where it overlaps the item
    path.addRect(QRectF(QPointF(), m_data->currentSize));
    for (int direction = TopLeft; direction <= Left; direction++)
        path.addRect(selectionRect(SelectionDirection(direction), m_data->currentSize));
    return path;
}

void VERadizoItem::updateCursor(SelectionDirection direction)
{
    if (!isSelected() || direction == NoHandle)
        setCursor(Qt::ArrowCursor);
    else if (direction == LineStart || direction == LineEnd)
        setCursor(Qt::CrossCursor);
    else if (size_t(direction) < std::size(resizeHandles))
        setCursor(resizeHandles[direction].cursor);
}

void VERadizoItem::hoverMoveEvent(QGraphicsSceneHoverEvent *event)
{
    // The state is kept for mouseMoveEvent(). Where handles overlap on a small item, the last one
    // in enum order wins; an item that isn't selected has none.
    m_hoverState = NoHandle;
    for (int direction = TopLeft; isSelected() && direction < NoHandle; direction++) {
        if (selectionRect(SelectionDirection(direction), m_data->currentSize).contains(event->pos()))
            m_hoverState = SelectionDirection(direction);
    }
    updateCursor(m_hoverState);
}

void VERadizoItem::mouseMoveEvent(QGraphicsSceneMouseEvent *event)
{
    const VERadizoSection *section = sectionScene();
    if (!isSelected() || m_hoverState == NoHandle || m_data->locked || !section) {
        QGraphicsItem::mouseMoveEvent(event);
        return;
    }
    // The ends of a line aren't in the handle table, so they must not reach the lookup below.
    if (m_hoverState > Left)
        return;
    const ResizeHandle handle = resizeHandles[m_hoverState];
    const QSizeF old = m_data->currentSize;
    QSizeF size = old;
    if (handle.x != 0.5)
        size.setWidth(section->snapToX(draggedLength(handle.x, old.width(), event->pos().x())));
    if (handle.y != 0.5)
        size.setHeight(section->snapToY(draggedLength(handle.y, old.height(), event->pos().y())));
    resize(size);
    // Dragging the left or top edge must leave the opposite edge in place. If the width goes from
    // 100 to 90 at the left handle, the item moves 10 to the right. The snapped size is used, not
    // the pointer, so that both changes agree.
    setPos(pos() + QPointF(handle.x == 0 ? old.width() - size.width() : 0, handle.y == 0 ? old.height() - size.height() : 0));
    announceChange();
}

void VERadizoItem::preparePaintSelection(QPainter *painter)
{
    painter->setPen(Qt::black);
    painter->setBrush(m_data->locked ? Qt::red : Qt::green);
    painter->setOpacity(0.5);
}

void VERadizoItem::paintSelection(QPainter *painter)
{
    if (!isSelected())
        return;
    // Uses an image of the handle: drawing eight translucent squares takes longer than drawing the
    // item. Only the GUI thread uses these images.
    static QImage stamps[2];
    // One image for each lock state, as the colour depends on it. It is drawn at first use.
    QImage &stamp = stamps[m_data->locked];
    if (stamp.isNull()) {
        // One pixel more than the side, because the outline of drawRect() extends a pixel beyond
        // the width and height.
        stamp = QImage(handleSide + 1, handleSide + 1, QImage::Format_ARGB32_Premultiplied);
        stamp.fill(Qt::transparent);
        QPainter onStamp(&stamp);
        preparePaintSelection(&onStamp);
        onStamp.drawRect(0, 0, handleSide, handleSide);
    }
    const QSizeF size = m_data->currentSize;
    for (int direction = TopLeft; direction <= Left; direction++) {
        const ResizeHandle handle = resizeHandles[direction];
        // Leaves out the middle handles on sides shorter than 18 pixels, where they would crowd
        // the corners. An item of 100 x 15 keeps its corners and the middle handles at the top and
        // bottom.
        const bool crowded = (handle.x == 0.5 && size.width() < 3 * handleSide) || (handle.y == 0.5 && size.height() < 3 * handleSide);
        if (!crowded)
            painter->drawImage(selectionRect(SelectionDirection(direction), size).topLeft(), stamp);
    }
}
