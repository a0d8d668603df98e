/*
 * Turns a press, move and release of the mouse into either a new item or a change to existing
 * ones. With an insertion tool active, the press starts a rubber band, moves redraw it through
 * drawTo(), and the release passes m_stroke to insertCommand(), which uses it up. Otherwise the
 * press saves the state of the items, the base class drags them, and finishDrag() records the
 * difference on the undo stack. Drops from the data tree and the context menu insert through
 * insertCommand() too. The state must be saved before items move, and insertItem() must run before
 * the base class handles the release.
 */
#include "designer/data/verddatasourcetree.h"
#include "designer/verddocument.h"
#include "designer/verdmainwindow.h"
#include "designer/verdpropertymanager.h"
#include "report/definition/veradizodef.h"
#include "report/items/veradizofielditem.h"
#include "verdcommands.h"
#include "verdsectionscene.h"
#include <QGraphicsSceneEvent>
#include <QGraphicsView>
#include <QKeyEvent>
#include <QMenu>
#include <QMessageBox>
#include <QUndoStack>

bool VERDSectionScene::isWritten(VERadizoItem::ObjectType kind)
{
    return kind == VERadizoItem::Label || kind == VERadizoItem::Text;
}

// Decides whether a press starts a rubber band. finishInsertion() inserts nothing for these kinds
// if there is no band; other kinds, such as Field, need only the position of the release.
bool VERDSectionScene::isDrawn(VERadizoItem::ObjectType kind)
{
    using I = VERadizoItem;
    return kind == I::Line || kind == I::Rectangle || kind == I::Ellipse || kind == I::Image || kind == I::Graph || isWritten(kind);
}

bool VERDSectionScene::isInserting() const
{
    return m_mainWindow->currentToolState() == VERDMainWindow::Inserting;
}

// Looks at the topmost item only. Returns null on an empty spot and also if that item isn't a
// report item, even when a report item lies below it.
VERadizoItem *VERDSectionScene::reportItemAt(QPointF const &pos) const
{
    return dynamic_cast<VERadizoItem *>(itemAt(pos, QTransform()));
}

// The longer direction wins and a tie is horizontal: a line from (0,0) to (30,12) ends at (30,0)
// before snapping. The start isn't snapped here, so it should already be on the grid, or the
// result may be slightly oblique.
QLineF VERDSectionScene::adjustLine(QLineF const &line) const
{
    const bool horizontal = qAbs(line.dx()) >= qAbs(line.dy());
    return {line.p1(), snapToPoint(horizontal ? QPointF(line.x2(), line.y1()) : QPointF(line.x1(), line.y2()))};
}

// Needs an existing m_rubberBand. m_stroke keeps the direction in which the user drew; only the
// rectangle for the preview is normalized, so a stroke from (50,40) to (10,20) shows a frame at
// (10,20) of 40 by 20.
void VERDSectionScene::drawTo(QLineF const &stroke)
{
    m_stroke = stroke;
    const QRectF rect = QRectF(stroke.p1(), stroke.p2()).normalized();
    QPainterPath path(stroke.p1());
    if (m_mainWindow->currentTool() == VERadizoItem::Line)
        path.lineTo(stroke.p2());
    else if (m_mainWindow->currentTool() == VERadizoItem::Ellipse)
        path.addEllipse(rect);
    else
        path.addRect(rect);
    m_rubberBand->setPath(path);
}

void VERDSectionScene::mousePressEvent(QGraphicsSceneMouseEvent *event)
{
    if (!isInserting()) {
        // Must be read before the base class handles the press, because that may make an item the
        // mouse grabber.
        const bool dragging = mouseGrabberItem();       // an item is already being dragged with another button
        VERadizoSection::mousePressEvent(event);
        auto *taken = dynamic_cast<VERadizoItem *>(mouseGrabberItem());
        // A second button pressed during a drag must not save the state again: the undo command
        // would then lose the part of the move made so far.
        if (!taken || dragging)
            return;
        // Saved separately from the selection, because an item pressed with Ctrl may not be
        // selected yet.
        taken->saveSelectState();
        for (VERadizoItem *item : selectedReportItems())
            item->saveSelectState();
    } else if (isDrawn(m_mainWindow->currentTool())) {
        const VERDPropertyManager *shapes = m_mainWindow->propertyManager("pmshape");
        const bool isLine = m_mainWindow->currentTool() == VERadizoItem::Line;
        // A line is previewed with the pen of the toolbar, if there is one, and other kinds with a
        // dashed frame. The scene lists the path item, but m_rubberBand owns it: deleting a
        // graphics item also takes it out of its scene.
        m_rubberBand.reset(addPath({}, isLine && shapes ? shapes->pen() : QPen(Qt::black, 1, Qt::DashLine)));
        m_rubberBand->setZValue(zValueCounter);
        // Starts with a stroke of no length. If the mouse never moves, it stays that way, and
        // finishInsertion() can tell a click from a drawn line.
        drawTo({snapToPoint(event->scenePos()), snapToPoint(event->scenePos())});
    }
}

void VERDSectionScene::mouseMoveEvent(QGraphicsSceneMouseEvent *event)
{
    if (m_rubberBand && event->buttons() == Qt::LeftButton) {
        const QLineF stroke(m_stroke.p1(), snapToPoint(event->scenePos()));
        // Compares the whole set of modifiers, so Shift or Ctrl works alone but both together
        // don't straighten the line.
        const bool straight = event->modifiers() == Qt::ShiftModifier || event->modifiers() == Qt::ControlModifier;
        drawTo(straight && m_mainWindow->currentTool() == VERadizoItem::Line ? adjustLine(stroke) : stroke);
    }
    // An item that is dragged with Ctrl is selected only after its first step, and would take that
    // for its old position. So it is selected here.
    if (QGraphicsItem *taken = mouseGrabberItem(); taken && (event->buttons() & Qt::LeftButton))
        taken->setSelected(true);
    VERadizoSection::mouseMoveEvent(event);
}

void VERDSectionScene::mouseReleaseEvent(QGraphicsSceneMouseEvent *event)
{
    // Comes first because insertItem() asks for the mouse grabber, which QGraphicsScene lets go of
    // when it handles the release.
    insertItem(event);
    VERadizoSection::mouseReleaseEvent(event);
}

void VERDSectionScene::insertItem(QGraphicsSceneMouseEvent *event)
{
    auto *taken = dynamic_cast<VERadizoItem *>(mouseGrabberItem());
    if (isInserting()) {
        finishInsertion(snapToPoint(event->scenePos()));
        // Back to the arrow even if nothing was inserted, so a tool has to be chosen again for
        // each item.
        m_mainWindow->activate_Arrow();
    } else if (taken && event->button() == Qt::LeftButton) {
        // Only the left button ends a drag. Releasing another one leaves the saved state alone,
        // and the drag goes on.
        finishDrag(taken, event->modifiers());
    }
    // Also removes a band that is left because the tool was changed in the middle of a stroke.
    m_rubberBand.reset();
}

// Creates the item by pushing the command. The stack owns the command afterwards, and callers only
// borrow the pointer.
VERDInsertItemCommand *VERDSectionScene::insertCommand(VERadizoItem::ObjectType kind, int typeId, QPointF const &pos)
{
    auto *command = new VERDInsertItemCommand(nullptr, this, kind, typeId, pos, nullptr);
    // Taking the stroke out of m_stroke keeps it from giving its size to the next item, which may
    // not be drawn at all.
    const QLineF stroke = std::exchange(m_stroke, {});  // empty for an item from the context menu
    command->setLine(stroke);
    // Not normalized: a stroke from (50,40) to (10,20) gives a width of -40 and a height of -20.
    // The line and the rectangle must be set before push(), since push() runs redo() at once.
    command->setRect({stroke.p1(), stroke.p2()});
    m_document->undoStack()->push(command);
    return command;
}

void VERDSectionScene::finishInsertion(QPointF const &pos)
{
    using I = VERadizoItem;
    const I::ObjectType kind = m_mainWindow->currentTool();
    // Noted before the band is deleted, as it is the only sign that the press took place in this
    // scene with the tool active.
    const bool drawn = m_rubberBand != nullptr;
    m_rubberBand.reset();
    clearSelection();
    if (isDrawn(kind) && !drawn)
        return;
    // A click with the line tool inserts nothing. Other drawn kinds go on with an empty rectangle,
    // which is how a label or text is placed by a click.
    if (kind == I::Line && m_stroke.isNull()) {
        emitContentChanged();
        return;
    }
    VERDInsertItemCommand *command = insertCommand(kind, m_mainWindow->currentItemTypeID(), pos);
    if (!command->isValid())
        QMessageBox::warning(m_mainWindow, tr("Insert error"), command->errorMessage(), QMessageBox::Ok);
    else if (command->item() && kind != I::Line && kind != I::Rectangle && kind != I::Ellipse)
        editInserted(command);
}

// Opens the dialog of a new item. Removes the item if the user cancels.
void VERDSectionScene::editInserted(VERDInsertItemCommand *command)
{
    QUndoStack *stack = m_document->undoStack();
    // After a push, index() is one past the new command: with three commands before it, index() is
    // 4 and the command is number 3.
    const int step = stack->index() - 1;
    const bool accepted = m_document->editNewItem(command->item());
    auto *label = accepted ? dynamic_cast<VERadizoLabelItem *>(command->item()) : nullptr;
    const QString first = m_document->reportDef()->option()->defaultLanguage();
    // A text that the user already entered for the default language is kept.
    if (label && label->labelData()->translations.value(first).isEmpty())
        label->setText(label->text(), first);           // printed where another language has no text
    // Undoes only if the new command is still the last one done. If the dialog pushed another
    // command, undo() would take back that one instead.
    if (accepted || stack->index() != step + 1 || stack->command(step) != command)
        return;
    // Read before undo(), because QUndoStack deletes a command there if it is marked obsolete. The
    // flag is set after undo(), so it overrides whatever undoing does to it.
    const bool wasModified = command->wasModified();
    command->withdraw();
    stack->undo();
    m_document->setModified(wasModified);
}

// The items have already moved or resized themselves: this only pushes the commands. The move command comes last, and also
// records any other change of position or size in the selected items.
void VERDSectionScene::finishDrag(VERadizoItem *item, Qt::KeyboardModifiers modifiers)
{
    // A locked item counts as having no handle, so neither a resize nor a line change is recorded
    // for it.
    const VERadizoItem::SelectionDirection handle = item->itemData()->locked ? VERadizoItem::NoHandle : item->selectionHoverState();
    // Relies on the order of the enum: the values before LineStart are the handles that resize.
    // With Ctrl, a dragged line end gets no command of its own here.
    if (handle < VERadizoItem::LineStart)
        resizeItemCommand(item);
    else if (handle != VERadizoItem::NoHandle && !(modifiers & Qt::ControlModifier))
        lineItemChangeCommand(item);
    moveItemCommand(item, true);
}

void VERDSectionScene::mouseDoubleClickEvent(QGraphicsSceneMouseEvent *event)
{
    if (VERadizoItem *item = reportItemAt(event->scenePos()))
        m_document->itemEdit(item);
    else
        m_document->sectionPropDialog(this);
}

void VERDSectionScene::wheelEvent(QGraphicsSceneWheelEvent *event)
{
    // An ignored wheel event goes back to the view, which then scrolls. The base class isn't
    // called, so items don't receive the wheel.
    event->ignore();
}

// Ignores most keys while the mouse is drawing or dragging. Accepts all events: otherwise
// the view would scroll with the arrow keys.
void VERDSectionScene::keyPressEvent(QKeyEvent *event)
{
    event->accept();
    // Straightens the line as soon as Shift goes down, without waiting for the mouse to move.
    if (m_rubberBand && m_mainWindow->currentTool() == VERadizoItem::Line && event->key() == Qt::Key_Shift)
        drawTo(adjustLine(m_stroke));
    if (m_rubberBand || mouseGrabberItem())
        return;
    const QList<VERadizoItem *> selection = selectedReportItems();
    if ((event->key() == Qt::Key_Return || event->key() == Qt::Key_Enter) && selection.size() == 1)
        m_document->itemEdit(selection.first());
    else
        m_document->keyboardAction(event);
}

void VERDSectionScene::keyboardAction(QKeyEvent *event)
{
    const int key = event->key();
    if (key == Qt::Key_Delete)
        removeItemCommand(nullptr, true);
    // Arrow keys can arrive with the keypad modifier, which would make the comparison with Ctrl
    // fail if it weren't masked out.
    const int steps = (event->modifiers() & ~Qt::KeypadModifier) == Qt::ControlModifier ? 5 : 1;
    // Each difference of two comparisons is -1, 0 or 1. With snapping on and a gridX of 10,
    // Ctrl+Right gives 1 * 5 * 10 = 50; with snapping off it gives 5.
    const QPoint distance(((key == Qt::Key_Right) - (key == Qt::Key_Left)) * steps * (snapToGridX ? gridX : 1),
                          ((key == Qt::Key_Down) - (key == Qt::Key_Up)) * steps * (snapToGridY ? gridY : 1));
    // Keys other than arrows end here, including Delete, whose command has already been pushed.
    if (distance.isNull())
        return;
    for (VERadizoItem *item : selectedReportItems()) {
        // The move command records the change since this call, so it must precede setPos().
        item->saveSelectState();
        item->setPos(item->pos() + distance);
    }
    moveItemCommand(nullptr, true);
}

static void acceptDragFromTree(QGraphicsSceneDragDropEvent *event)
{
    event->setAccepted(qobject_cast<QTreeWidget *>(event->source()));
    // A copy leaves the nodes in the tree: Qt's item views remove the dragged rows after a move.
    if (event->isAccepted())
        event->setDropAction(Qt::CopyAction);
}

void VERDSectionScene::dragEnterEvent(QGraphicsSceneDragDropEvent *event)
{
    acceptDragFromTree(event);
}

void VERDSectionScene::dragMoveEvent(QGraphicsSceneDragDropEvent *event)
{
    acceptDragFromTree(event);
}

// Places several nodes one below the other or, with Alt, side by side.
void VERDSectionScene::dropEvent(QGraphicsSceneDragDropEvent *event)
{
    auto *tree = qobject_cast<VERDDataSourceTree *>(event->source());
    if (!tree)
        return;
    // Clears the selection in the whole document, not just in this section, so that old items
    // don't stay selected beside the new ones.
    for (VERadizoItem *item : m_document->selectedItems())
        item->setSelected(false);
    for (QGraphicsView *view : views())
        view->setFocus();
    QPointF pos = event->scenePos();
    QList<VERadizoItem *> dropped;
    // The nodes are parsed before the macro begins, because a macro without commands would leave
    // an empty step on the undo stack. Nodes that come back as Static are skipped.
    QList<VERDTreeItemInfo> infos;
    for (QTreeWidgetItem *node : tree->selectedItems()) {
        if (const VERDTreeItemInfo info = tree->parseItem(node, this); info.sourceType != VERadizoItem::Static)
            infos.append(info);
    }
    if (!infos.isEmpty())
        m_document->undoStack()->beginMacro({});
    for (VERDTreeItemInfo const &info : qAsConst(infos)) {
        // Only the copy is snapped. pos itself adds up the exact sizes, so rounding doesn't build
        // up over a long list.
        VERadizoItem *item = insertDropped(info, snapToPoint(pos));
        if (!item)
            continue;
        dropped.append(item);
        const QSizeF size = item->currentSize();
        pos += event->modifiers() == Qt::AltModifier ? QPointF(size.width(), 0) : QPointF(0, size.height());
    }
    // The order matters: moving the items may be enough, and the band grows only for what still
    // doesn't fit.
    bringIntoSight(dropped);
    makeRoomFor(dropped);
    for (VERadizoItem *item : dropped)
        item->saveSelectState();
    // Must use the same condition as beginMacro(), or the macro would stay open.
    if (!infos.isEmpty())
        m_document->undoStack()->endMacro();
    m_document->updateManagers();                       // the items got their format after they were selected
    acceptDragFromTree(event);
}

// Numbers with decimals are formatted as in the user's country. Whole numbers may be codes, so they aren't formatted.
static void formatDropped(VERadizoFieldData *data, VERDTreeItemInfo const &info)
{
    data->setDataType(info.dataType);
    data->formatting = data->localized = info.dataType == VERadizoData::Numeric && info.decimals > 0;
    if (data->formatting)
        data->precision = info.decimals;
}

VERadizoItem *VERDSectionScene::insertDropped(VERDTreeItemInfo const &info, QPointF const &pos)
{
    // The result is null for a Static node and also when the command produced no item; dropEvent()
    // skips both without advancing the position.
    VERadizoItem *item = info.sourceType == VERadizoItem::Static ? nullptr : insertCommand(info.objectType, info.typeId, pos)->item();
    if (!item)
        return nullptr;
    VERadizoItemData *data = item->itemData();
    data->sourceType = info.sourceType;
    item->setText(info.text);
    item->setText(info.text, m_document->reportDef()->option()->defaultLanguage());    // not only in the language shown
    // The description is filled only if the title tells more than the text already shown.
    if (info.columnTitle != info.text)
        data->description = info.columnTitle;
    if (auto *field = dynamic_cast<VERadizoFieldItem *>(item)) {
        // Text fields keep the data type and formatting they were created with.
        if (info.dataType != VERadizoData::Text)
            formatDropped(field->fieldData(), info);
        // Otherwise the field would have the alignment of the last item.
        field->fieldData()->alignment = Qt::AlignTop | (info.dataType == VERadizoData::Numeric ? Qt::AlignRight : Qt::AlignLeft);
    }
    data->funcID = m_mainWindow->userFunctionIdByCustomToolId(info.typeId);
    return item;
}

void VERDSectionScene::contextMenuEvent(QGraphicsSceneContextMenuEvent *event)
{
    event->accept();
    // The item is looked up at the exact position, but a new item is placed at the snapped one.
    executeContextMenu(reportItemAt(event->scenePos()), snapToPoint(event->scenePos()));
}

// Anything that isn't a report item counts as the section itself and gets the insert entries.
void VERDSectionScene::executeContextMenu(QGraphicsItem *item, QPointF const &pos)
{
    auto *reportItem = dynamic_cast<VERadizoItem *>(item);
    QMenu menu(m_mainWindow);
    if (reportItem)
        addItemEntries(menu, reportItem);
    menu.addAction(tr("Section properties..."), [this] { m_document->sectionPropDialog(this); });
    // Queued: these two dialogs may delete this section and its view, which are still handling the event.
    const auto later = [this](QAction *entry, auto open) { connect(entry, &QAction::triggered, this, open, Qt::QueuedConnection); };
    if (type == GroupHeader || type == GroupFooter)
        later(menu.addAction(tr("Group settings...")), [this] { m_mainWindow->groupSettings(m_document, this); });
    if (type == Detail) {
        later(menu.addAction(VERDMainWindow::icon("detailsgroups"), tr("Detail and groups...")),
              [this] { m_mainWindow->detailsDialog(m_document, this); });
    }
    if (!reportItem)
        addInsertEntries(menu, pos);
    menu.exec(QCursor::pos());
}

// The commands apply to the selection, so an item that isn't selected is selected first.
void VERDSectionScene::addItemEntries(QMenu &menu, VERadizoItem *item)
{
    if (!item->isSelected()) {
        for (VERadizoItem *other : m_document->selectedItems())
            other->setSelected(false);
        item->setSelected(true);
    }
    const auto icon = &VERDMainWindow::icon;
    // Copied when the menu is built, so the entry does what its text says.
    const bool locked = item->itemData()->locked;
    menu.addAction(tr("Item properties..."), [=] { m_document->itemEdit(item); });
    menu.addAction(icon("copy"), tr("Copy"), m_mainWindow, &VERDMainWindow::copy);
    menu.addAction(icon("cut"), tr("Cut"), m_mainWindow, &VERDMainWindow::cut);
    menu.addAction(tr("Delete item"), [=] { removeItemCommand(item, true); });
    // Changes only the clicked item, not the rest of the selection, and pushes no command.
    menu.addAction(icon(locked ? "unlock" : "lock"), locked ? tr("Unlock item") : tr("Lock item"), [=] {
        item->itemData()->locked = !locked;
        item->update();
    });
    menu.addSeparator();
    menu.addAction(icon("front"), tr("Bring to front"), m_document, &VERDDocument::bringToFront);
    menu.addAction(icon("back"), tr("Move to back"), m_document, &VERDDocument::moveToBack);
    menu.addSeparator();
}

void VERDSectionScene::addInsertEntries(QMenu &menu, QPointF const &pos)
{
    const auto addInsertion = [&](char const *icon, QString const &text, VERadizoItem::ObjectType kind) {
        // The entry runs from menu.exec(), after this function has returned, so it needs its own
        // copies of kind and pos.
        menu.addAction(VERDMainWindow::icon(icon), text, [=] {
            clearSelection();
            if (VERDInsertItemCommand *command = insertCommand(kind, 0, pos); command->item())
                editInserted(command);
        });
    };
    menu.addSeparator();
    menu.addAction(VERDMainWindow::icon("paste"), tr("Paste"), m_mainWindow, &VERDMainWindow::paste);
    menu.addSeparator();
    addInsertion("datafield", tr("Insert Field"), VERadizoItem::Field);
    addInsertion("plaintext", tr("Insert Label"), VERadizoItem::Label);
    addInsertion("htmltext", tr("Insert Text"), VERadizoItem::Text);
    addInsertion("barcode", tr("Insert Barcode"), VERadizoItem::Barcode);
}
