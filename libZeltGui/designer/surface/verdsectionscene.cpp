#include "verdsectionscene.h"
#include "designer/verddocument.h"
#include "designer/verdmainwindow.h"
#include "designer/verdpropertymanager.h"
#include "verdcommands.h"
#include "verdpropertyeditor.h"
#include "verdruler.h"
#include <QPainter>
#include <QUndoStack>
#include <QtMath>

VERDSectionScene::VERDSectionScene(VERDMainWindow *mainWindow, VERDDocument *document, QObject *parent)
    : VERadizoSection(parent), m_mainWindow(mainWindow), m_document(document)
{
    setSceneRect(0, 0, 1600, 500);
    setItemIndexMethod(NoIndex);                        // an index would cost more than it saves, as items move
    connect(this, &QGraphicsScene::selectionChanged, this, &VERDSectionScene::slotSelectionChanged);
    connect(this, &VERDSectionScene::firstItemSelected, document, &VERDDocument::slotSectionFirstItemSelected);
}

// Removes all pointers to the section from the document, no matter who deletes the section.
VERDSectionScene::~VERDSectionScene()
{
    m_document->removeSection(this);
    disconnect(this, &QGraphicsScene::selectionChanged, this, nullptr);
}

QList<VERadizoItem *> VERDSectionScene::selectedReportItems() const
{
    QList<VERadizoItem *> selection;
    for (QGraphicsItem *item : selectedItems())
        selection.append(static_cast<VERadizoItem *>(item));           // only report items can be selected
    return selection;
}

QList<VERadizoItem *> VERDSectionScene::selectedBottomToTop() const
{
    QList<VERadizoItem *> selection = itemsBottomToTop();
    selection.erase(std::remove_if(selection.begin(), selection.end(), [](VERadizoItem *item) { return !item->isSelected(); }),
                    selection.end());
    return selection;
}

void VERDSectionScene::addItemForEditor(VERadizoItem *item, bool autoZ)
{
    if (!item)
        return;
    if (autoZ)
        item->setZValue(nextZValue());
    else
        reserveZValue(item->zValue());
    VERadizoItemData *data = item->itemData();
    data->editorMode = true;
    if (data->id().isEmpty() || data->id() == QLatin1String("0"))
        data->setID(QStringLiteral("%"));
    addItem(item);
}

void VERDSectionScene::reserveZValue(double z)
{
    zValueCounter = qMax(zValueCounter, int(qMin(qAbs(z), 1e9)) + 1);
}

// Blocks signals, so that selectionChanged() is emitted once and not for each item.
void VERDSectionScene::takeItems(QList<VERadizoItem *> const &items)
{
    QSignalBlocker quiet(this);
    for (VERadizoItem *item : items) {
        if (m_firstSelectedItem == item)
            m_firstSelectedItem = nullptr;
        m_document->forgetItem(item);
        removeItem(item);
    }
    quiet.unblock();
    emit selectionChanged();
}

// Items with the same z value are stacked in the order in which they were added. So each restored item is
// moved back behind the item that covered it.
void VERDSectionScene::restoreItems(QList<VERadizoItem *> const &items, QList<VERadizoItem *> const &bottomToTop)
{
    QSignalBlocker quiet(this);
    for (VERadizoItem *item : items)
        addItem(item);
    for (int i = bottomToTop.size() - 2; i >= 0; i--) {
        if (items.contains(bottomToTop[i]) && bottomToTop[i]->zValue() == bottomToTop[i + 1]->zValue())
            bottomToTop[i]->stackBefore(bottomToTop[i + 1]);
    }
    quiet.unblock();
    emit selectionChanged();
}

void VERDSectionScene::emitContentChanged()
{
    m_document->setDocumentModified();
}

// If several items move together, the editor shows the one that the user drags.
void VERDSectionScene::emitItemChanged(VERadizoItem *item)
{
    VERDPropertyEditor *editor = m_mainWindow->propertyEditor();
    if (item != editor->item() && item == mouseGrabberItem())
        editor->setItem(item);
    if (item == editor->item())
        editor->refreshSoon();
}

void VERDSectionScene::slotSelectionChanged()
{
    const QList<QGraphicsItem *> selection = selectedItems();
    auto *first = static_cast<VERadizoItem *>(selection.value(0));
    if (selection.size() <= 1) {
        m_firstSelectedItem = first;
        emit firstItemSelected(first);
    }
    if (m_document != m_mainWindow->activeDocument())
        return;
    for (VERDPropertyManager *manager : m_mainWindow->propertyManagers()) {
        manager->setScene(this);
        manager->setDocument(m_document);
    }
    m_mainWindow->propertyEditor()->setItem(m_firstSelectedItem && m_firstSelectedItem->isSelected() ? m_firstSelectedItem : first);
    if (VERDPropertyManager *manager = selection.size() == 1 ? m_mainWindow->propertyManagerOf(first) : nullptr)
        manager->applyChangesToManager(first);
}

void VERDSectionScene::actionManagerChanged(int property)
{
    for (VERadizoItem *item : selectedReportItems()) {
        if (VERDPropertyManager *manager = m_mainWindow->propertyManagerOf(item))
            manager->applyChangesToItem(item, property);
    }
}

QList<QGraphicsItem *> VERDSectionScene::itemsOfCommand(VERadizoItem *item, bool selected) const
{
    const QList<QGraphicsItem *> selection = selected ? selectedItems() : QList<QGraphicsItem *>();
    return selection.isEmpty() ? QList<QGraphicsItem *> {item} : selection;
}

// Ignores invalid commands, such as a click that has moved or resized nothing.
void VERDSectionScene::push(std::unique_ptr<VERDCommand> command)
{
    if (command->isValid())
        m_document->undoStack()->push(command.release());
}

void VERDSectionScene::removeItemCommand(VERadizoItem *item, bool selected)
{
    push(std::make_unique<VERDRemoveItemCommand>(itemsOfCommand(item, selected), this, nullptr));
}

// Returns the rectangle of an item without its handles. For a line, this is the rectangle between its ends.
QRectF VERDSectionScene::outline(VERadizoItem const *item)
{
    const VERadizoItem::Geometry geometry = item->geometry();
    if (item->objectType() == VERadizoItem::Line)
        return QRectF(geometry.line.p1(), geometry.line.p2()).normalized().translated(geometry.pos);
    return {geometry.pos, geometry.size};
}

// Returns how far the range from first to last must move to be between 0 and end. If it is too long, it is moved to 0 at
// most. Moves by whole steps of the grid, so that items keep their distances.
static double wayBack(double first, double last, double end, double step)
{
    const double toFront = std::ceil(-first / step) * step;
    return last > end ? qMin(0.0, qMax(toFront, -std::ceil((last - end) / step) * step)) : qMax(0.0, toFront);
}

bool VERDSectionScene::isAnyLost(QList<VERadizoItem *> const &items, QRectF const &band)
{
    return std::any_of(items.begin(), items.end(), [&band](VERadizoItem const *item) {
        return !outline(item).adjusted(-0.5, -0.5, 0.5, 0.5).intersects(band);         // enlarged, as a line has no area
    });
}

// Moves the items back if one is outside the band: it would be printed, but the user couldn't see or select it.
void VERDSectionScene::bringIntoSight(QList<VERadizoItem *> const &items)
{
    const QRectF band({}, VERDScale().mmToSize(m_document->sectionSizeMM(this)));
    if (!isAnyLost(items, band))
        return;
    QRectF all;
    for (VERadizoItem const *item : items)
        all |= outline(item);
    const QPointF way(wayBack(all.left(), all.right(), band.width(), snapToGridX ? qMax(1, gridX) : 1),
                      wayBack(all.top(), all.bottom(), band.height(), snapToGridY ? qMax(1, gridY) : 1));
    for (VERadizoItem *item : items)
        item->setPos(item->pos() + way);
}

// Makes the band taller if an item is still below it. In a report of labels, the page
// settings determine the height instead.
void VERDSectionScene::makeRoomFor(QList<VERadizoItem *> const &items)
{
    const QSizeF size = m_document->sectionSizeMM(this);
    if (size.height() != height || !isAnyLost(items, {{}, VERDScale().mmToSize(size)}))
        return;
    double bottom = VERDScale().mmToSize(size).height();
    for (VERadizoItem const *item : items)
        bottom = qMax(bottom, outline(item).bottom());
    push(std::make_unique<VERDSectionHeightCommand>(this, VERDScale().pixelToMM(bottom)));
}

void VERDSectionScene::moveItemCommand(VERadizoItem *item, bool selected)
{
    const QList<VERadizoItem *> selection = selected ? selectedReportItems() : QList<VERadizoItem *>();
    bringIntoSight(selection.isEmpty() && item ? QList<VERadizoItem *> {item} : selection);
    push(std::make_unique<VERDMoveItemCommand>(itemsOfCommand(item, selected), this, nullptr));
}

void VERDSectionScene::resizeItemCommand(VERadizoItem *item)
{
    push(std::make_unique<VERDResizeItemCommand>(item, this, nullptr));
}

void VERDSectionScene::lineItemChangeCommand(VERadizoItem *item)
{
    push(std::make_unique<VERDLineItemChangeCommand>(item, this, nullptr));
}

void VERDSectionScene::drawBackground(QPainter *painter, QRectF const &rect)
{
    VERadizoSection::drawBackground(painter, rect);
    paintGrid(painter, rect);
}

void VERDSectionScene::paintGrid(QPainter *painter, QRectF const &exposed)
{
    if (!showGrid)
        return;
    const int stepX = qMax(1, gridX);
    const int stepY = qMax(1, gridY);
    QPolygon points;
    for (int y = qFloor(exposed.top() / stepY) * stepY; y <= exposed.bottom(); y += stepY) {
        for (int x = qFloor(exposed.left() / stepX) * stepX; x <= exposed.right(); x += stepX)
            points.append({x, y});
    }
    painter->setPen(QPen(Qt::gray, 0));
    painter->drawPoints(points);
}
