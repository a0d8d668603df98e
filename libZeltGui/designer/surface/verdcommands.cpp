/*
 * Carries out and reverts the changes that the designer makes to items and section heights.
 * QUndoStack::push() calls redo(), so each command passes through run() and apply() right away,
 * even if the user has already made the change: geometry commands then set the same values again,
 * and VERDEditItemsCommand skips that call. Commands that insert or remove use m_done to decide in
 * the destructor whether the items are theirs to delete. Geometry commands measure from the state
 * stored by saveSelectState(), so the code here saves it after each change of its own.
 */
#include "verdcommands.h"
#include "designer/verddocument.h"
#include "designer/verdmainwindow.h"
#include "designer/verdpropertymanager.h"
#include "report/items/veradizolabelitem.h"
#include "report/items/veradizolineitem.h"
#include "verdclipboard.h"
#include "verdpropertyeditor.h"
#include "verdsectionscene.h"

VERDCommand::VERDCommand(VERadizoItem *item, VERDSectionScene *scene, QUndoCommand *parent)
    : QUndoCommand(parent), m_scene(scene), m_item(item)
{
}

void VERDCommand::run(bool forward)
{
    // A refused insertion sets its error message in apply(), so validity is checked afterwards and
    // the report isn't marked as modified.
    apply(forward);
    m_done = forward;
    if (isValid())
        m_scene->emitContentChanged();
}

VERDInsertItemCommand::VERDInsertItemCommand(VERadizoItem *item, VERDSectionScene *scene, VERadizoItem::ObjectType kind, int typeId,
                                             QPointF const &pos, QUndoCommand *parent)
    : VERDCommand(item, scene, parent), m_kind(kind), m_typeId(typeId), m_wasModified(scene->document()->isModified()), m_pos(pos)
{
}

VERDInsertItemCommand::~VERDInsertItemCommand()
{
    // False after an undo, or if the command was never pushed: the item isn't in the scene then.
    // After a refused insertion the pointer is null, which delete accepts.
    if (!m_done)
        delete m_item;
}

void VERDInsertItemCommand::apply(bool forward)
{
    // Only a command without an item gets here. Later redos insert the same object again, so
    // pointers to it in other commands stay valid.
    if (forward && !m_item)
        insertItem();
    if (!m_item)
        return;
    if (forward)
        m_scene->addItemForEditor(m_item, std::exchange(m_autoZ, false));       // redo keeps the z value
    else
        m_scene->takeItems({m_item});
    // The stack deletes an obsolete command after undo(). By then run() has set m_done to false,
    // so the destructor deletes the item as well.
    if (!forward && m_withdrawn)
        setObsolete(true);
}

void VERDInsertItemCommand::insertItem()
{
    // Holds the new item until the section has accepted it; on the early return it is deleted and
    // m_item stays null.
    std::unique_ptr<VERadizoItem> made(VERadizoItem::create(m_kind, m_scene->document()->reportDef()));
    if (!made)
        return;
    made->itemData()->typeId = m_typeId;
    if (!made->isValidLocation(m_scene->type)) {
        m_errorMessage = tr("This report item is not supported in this section.");
        return;
    }
    m_item = made.release();
    placeItem();
    if (m_kind == VERadizoItem::Graph && !m_scene->mainWindow()->itemModels().isEmpty())
        m_item->itemData()->sourceType = VERadizoItem::DataSource;      // the application's charts come from data sources
    // Comes after placeItem(), whose setDefaultForEditor() could otherwise overwrite the values
    // from the property manager.
    if (VERDPropertyManager *manager = m_scene->mainWindow()->propertyManagerOf(m_item)) {
        manager->applyChangesToItem(m_item, VERDPropertyManager::All);
        manager->setEnabled(true);
    }
    // Now the font is known: makes the item at least one line high, unless the user has set a default height for fields.
    const bool ownHeight = m_kind == VERadizoItem::Field && m_scene->mainWindow()->preferences().defaultFieldHeight > 0;
    // The width 0 leaves the item's width alone: with a line height of 22, an item of 120 x 18
    // becomes 120 x 22.
    if (const auto *text = dynamic_cast<VERadizoLabelItem *>(m_item); text && !ownHeight)
        m_item->resize(m_item->currentSize().expandedTo({0, text->lineHeight(m_scene)}));
    m_item->setSelected(true);
    m_item->saveSelectState();
}

void VERDInsertItemCommand::placeItem()
{
    if (m_kind == VERadizoItem::Line) {
        // A line gets its place and length from m_line alone; m_pos isn't used.
        static_cast<VERadizoLineItem *>(m_item)->setLine(m_line);
    } else if (m_kind == VERadizoItem::Field) {
        m_item->setDefaultForEditor();
        VERDPreferences const &preferences = m_scene->mainWindow()->preferences();
        m_item->resize(QSizeF(preferences.defaultFieldWidth > 0 ? preferences.defaultFieldWidth : 120,
                              preferences.defaultFieldHeight > 0 ? preferences.defaultFieldHeight : 18));
        m_item->setText(preferences.defaultFieldText.isEmpty() ? tr("Field") : preferences.defaultFieldText);
        m_item->setPos(m_pos);
    } else {
        m_item->setDefaultForEditor();
        // If the frame of a text is narrower than a line is high, the user has clicked, not drawn a frame.
        const QRectF frame = m_rect.normalized();
        // Read before the resize, while the item still has its default height. For kinds without
        // text it is 0, so a frame of any width counts as drawn. If the default height is 18, a
        // frame 10 wide is a click and the item keeps its default size at m_pos, while a frame of
        // 80 x 5 gives an item of 80 x 18 at the frame's top left corner.
        const qreal lineHeight = VERDSectionScene::isWritten(m_kind) ? m_item->currentSize().height() : 0;
        const bool drawn = VERDSectionScene::isDrawn(m_kind) && frame.width() >= lineHeight;
        if (drawn)
            m_item->resize(frame.size().expandedTo({0, lineHeight}));
        m_item->setPos(drawn ? frame.topLeft() : m_pos);
    }
}

VERDRemoveItemCommand::VERDRemoveItemCommand(QList<QGraphicsItem *> const &items, VERDSectionScene *scene, QUndoCommand *parent)
    : VERDCommand(nullptr, scene, parent), m_all(scene->itemsBottomToTop())
{
    const QSet<QGraphicsItem *> wanted(items.begin(), items.end());
    // Goes through the section's items rather than the given ones: this keeps the order bottom to
    // top and drops whatever isn't a report item of this section. Undo needs m_all, recorded
    // before the removal, to restore the items among the others.
    for (VERadizoItem *item : qAsConst(m_all)) {
        if (wanted.contains(item) && !item->itemData()->locked)
            m_items.append(item);
    }
}

VERDRemoveItemCommand::~VERDRemoveItemCommand()
{
    // The reverse of the insertion: after redo the items are out of the scene and belong to the
    // command, after undo they belong to the scene again.
    if (m_done)
        qDeleteAll(m_items);
}

void VERDRemoveItemCommand::apply(bool forward)
{
    if (forward)
        m_scene->takeItems(m_items);
    else
        m_scene->restoreItems(m_items, m_all);
}

VERDEditItemsCommand::VERDEditItemsCommand(QList<VERadizoItem *> const &items, VERDSectionScene *scene)
    : VERDCommand(nullptr, scene, nullptr)
{
    // Stores only text for now. The second item is built by readBefore() at the first undo, so an
    // edit that is never undone doesn't need it.
    for (VERadizoItem *item : items)
        m_edited.push_back({item, definition(item), item->geometry(), nullptr});
}

QString VERDEditItemsCommand::definition(VERadizoItem *item)
{
    QString text;
    VERDXMLItemWriter(item, &text).write();
    return text;
}

bool VERDEditItemsCommand::hasChanges() const
{
    // Compares the complete definitions, so a value that was changed and set back doesn't count as
    // a change.
    return std::any_of(m_edited.begin(), m_edited.end(), [](Edited const &edited) { return definition(edited.item) != edited.before; });
}

void VERDEditItemsCommand::readBefore(Edited &edited) const
{
    VERDXMLItemReader reader;
    reader.setReportDef(m_scene->document()->reportDef());
    // Moves the text out, as it is needed just once: from now on `other` holds the content that
    // isn't in use.
    reader.read(nullptr, std::exchange(edited.before, QString()));
    edited.other = reader.takeItem();
}

// Swaps the content of the item with that of another one. The item itself stays, as there are pointers to it.
void VERDEditItemsCommand::apply(bool)
{
    if (!std::exchange(m_recorded, true))
        return;                                         // called by push(): the change has already been made
    // The direction doesn't matter, since each call exchanges the present state with the stored
    // one. If an edit moved an item from x = 10 to 40, undo sets 10 and stores 40, and redo sets
    // 40 and stores 10.
    for (Edited &edited : m_edited) {
        if (!edited.other)
            readBefore(edited);
        const VERadizoItem::Geometry geometry = std::exchange(edited.geometry, edited.item->geometry());
        const qreal z = edited.item->zValue();
        edited.item->swapContent(*edited.other);
        edited.item->setZValue(edited.other->zValue());
        edited.other->setZValue(z);
        // Set after the swap, so that the stored geometry has the last word.
        edited.item->setGeometry(geometry);
        edited.item->saveSelectState();
        edited.item->update();
    }
    m_scene->document()->updateManagers();
    m_scene->mainWindow()->propertyEditor()->refreshSoon();
}

// Takes the present height as the one to return to, so the command must be created before the
// height changes; push() then sets the new one.
VERDSectionHeightCommand::VERDSectionHeightCommand(VERDSectionScene *scene, double mm)
    : VERDCommand(nullptr, scene, nullptr), m_before(scene->height), m_after(mm)
{
}

// Does nothing if the user has changed the height since.
void VERDSectionHeightCommand::apply(bool forward)
{
    if (m_scene->height == (forward ? m_before : m_after))
        m_scene->document()->setSectionHeight(m_scene, forward ? m_after : m_before);
}

bool VERDGeometryCommand::Change::moves() const
{
    // The end points of a line count as position: dragging one end is a move here, even though the
    // length changes.
    return before.pos != after.pos || before.line != after.line || before.metricPos != after.metricPos
        || before.metricPos2 != after.metricPos2;
}

bool VERDGeometryCommand::Change::resizes() const
{
    return before.size != after.size || before.metricSize != after.metricSize;
}

void VERDGeometryCommand::recordEdit(VERadizoItem *item)
{
    const Change change {item->selectGeometry(), item->geometry()};
    // Leaves out items that haven't changed. If none has, m_changes stays empty and isValid()
    // returns false.
    if (change.moves() || change.resizes())
        m_changes.insert(item, change);
}

// Undoing a move keeps a size that was changed later, and undoing a resize keeps a later position.
void VERDGeometryCommand::apply(bool forward)
{
    for (auto change = m_changes.cbegin(); change != m_changes.cend(); ++change) {
        VERadizoItem *item = change.key();
        const VERadizoItem::Geometry present = item->geometry();
        VERadizoItem::Geometry const &target = forward ? change->after : change->before;
        // Position and size are chosen separately. If this command moved an item from x = 10 to 50
        // and its width has since grown from 100 to 140, undo gives x = 10 and width 140.
        VERadizoItem::Geometry const &size = change->resizes() ? target : present;
        VERadizoItem::Geometry geometry = change->moves() ? target : present;
        geometry.size = size.size;
        geometry.metricSize = size.metricSize;
        item->setGeometry(geometry);
        // Otherwise the next recordEdit() would take this undo or redo for a change made by the
        // user.
        item->saveSelectState();
    }
    m_scene->mainWindow()->propertyEditor()->refreshSoon();
}

VERDMoveItemCommand::VERDMoveItemCommand(QList<QGraphicsItem *> const &items, VERDSectionScene *scene, QUndoCommand *parent)
    : VERDGeometryCommand(nullptr, scene, parent)
{
    for (QGraphicsItem *each : items) {
        // The list may contain graphics items that aren't report items; these are skipped.
        if (auto *item = dynamic_cast<VERadizoItem *>(each))
            recordEdit(item);
    }
}

VERDResizeItemCommand::VERDResizeItemCommand(VERadizoItem *item, VERDSectionScene *scene, QUndoCommand *parent)
    : VERDGeometryCommand(item, scene, parent)
{
    recordEdit(item);
}

VERDGeometryCommand::Change &VERDAlignItemCommand::changeOf(VERadizoItem *item)
{
    // Starts with the same geometry on both sides, and addItem() then replaces only the position
    // or the size. So an item with just a new size doesn't count as moved, and one that gets both
    // has a single entry.
    if (!m_changes.contains(item))
        m_changes.insert(item, {item->geometry(), item->geometry()});
    return m_changes[item];
}

void VERDAlignItemCommand::addItem(VERadizoItem *item, QPointF const &oldPos, QPointF const &newPos)
{
    Change &change = changeOf(item);
    change.before.pos = oldPos;
    change.after.pos = newPos;
}

void VERDAlignItemCommand::addItem(VERadizoItem *item, QSizeF const &oldSize, QSizeF const &newSize)
{
    Change &change = changeOf(item);
    change.before.size = oldSize;
    change.after.size = newSize;
}
