/*
 * Changes the selected items of a document: alignment, stacking, zones, locking, keyboard actions
 * and the clipboard. Property edits go through editItems(), which creates a command from the
 * items, runs the edit and pushes the command if it has changes. Alignment instead fills a command
 * with old and new positions or sizes. The clipboard and the zones use only the current scene,
 * while the other operations reach the selections of all bands.
 */
#include "report/definition/veradizolog.h"
#include "surface/verdclipboard.h"
#include "surface/verdcommands.h"
#include "surface/verddesignsection.h"
#include "surface/verdpropertyeditor.h"
#include "surface/verdsectionscene.h"
#include "verddocument.h"
#include "verdmainwindow.h"
#include <QKeyEvent>
#include <QUndoStack>

// Moves change one axis only. AlignHCenter equalizes the y of the centres, so items lie along a
// horizontal line, and AlignVCenter equalizes the x. Example for AlignRight: with a reference
// ending at 100, an item from 20 to 50 moves by 50 and then spans 70 to 100.
static QRectF alignedOutline(QRectF rect, QRectF const &reference, VERDDocument::ItemOperation operation)
{
    switch (operation) {
    case VERDDocument::AlignLeft:
        return rect.translated(reference.left() - rect.left(), 0);
    case VERDDocument::AlignRight:
        return rect.translated(reference.right() - rect.right(), 0);
    case VERDDocument::AlignHCenter:
        return rect.translated(0, reference.center().y() - rect.center().y());
    case VERDDocument::AlignVCenter:
        return rect.translated(reference.center().x() - rect.center().x(), 0);
    case VERDDocument::AlignTop:
        return rect.translated(0, reference.top() - rect.top());
    case VERDDocument::AlignBottom:
        return rect.translated(0, reference.bottom() - rect.bottom());
    // A reference without width, such as a vertical line, would shrink the item to nothing, so the
    // item then keeps its own width. The height below works alike.
    case VERDDocument::AlignSameWidth:
        return {rect.topLeft(), QSizeF(reference.width() > 0 ? reference.width() : rect.width(), rect.height())};
    case VERDDocument::AlignSameHeight:
        return {rect.topLeft(), QSizeF(rect.width(), reference.height() > 0 ? reference.height() : rect.height())};
    default:
        return rect;
    }
}

// Collects band by band, and from bottom to top within each band. The first entry serves as the
// reference for alignment if no first selected item is known.
QList<VERadizoItem *> VERDDocument::selectedItems() const
{
    QList<VERadizoItem *> selection;
    for (VERDDesignSection *band : m_bands)
        selection += band->sectionScene()->selectedBottomToTop();
    return selection;
}

// Call this while the item still exists, as removeSection() does. Otherwise the alignment
// reference or the property editor could keep a pointer to a deleted item.
void VERDDocument::forgetItem(VERadizoItem const *item)
{
    if (m_firstSelectedItem == item)
        m_firstSelectedItem = nullptr;
    if (m_mainWindow->propertyEditor()->item() == item)
        m_mainWindow->propertyEditor()->setItem(nullptr);
}

void VERDDocument::itemAlignmentOperation(ItemOperation operation)
{
    QList<VERadizoItem *> selection = selectedItems();
    if (selection.isEmpty())
        return;
    if (operation == BringToFront || operation == MoveToBack) {
        if (operation == MoveToBack)                    // keeps the order of the items among themselves
            std::reverse(selection.begin(), selection.end());
        editItems(selection, [&selection, operation] {
            for (VERadizoItem *item : qAsConst(selection)) {
                // Example with rising values 5, 6, 7 for A, B, C from bottom to top: to the front,
                // they get just these. To the back, the reversed list gives C -5, B -6 and A -7,
                // so A is still the lowest.
                const int z = item->sectionScene()->nextZValue();
                item->setZValue(operation == BringToFront ? z : -z);
            }
        });
        return;
    }
    const VERadizoItem *reference = m_firstSelectedItem ? m_firstSelectedItem : selection.first();
    auto command = std::make_unique<VERDAlignItemCommand>(static_cast<VERDSectionScene *>(selection.first()->sectionScene()), nullptr);
    for (VERadizoItem *item : qAsConst(selection)) {
        // A locked item stays where it is, but it can still be the reference for the others.
        if (item != reference && !item->itemData()->locked) {
            const QRectF before = VERDSectionScene::outline(item);
            const QRectF after = alignedOutline(before, VERDSectionScene::outline(reference), operation);
            // Relies on the order of the enum: operations before AlignSameWidth move, the others
            // resize. A move adds the shift of the outline to the position, since the two need not
            // be equal. Example: position 10, outline at 12 and reference at 30 give position 28.
            if (operation < AlignSameWidth)
                command->addItem(item, item->pos(), item->pos() + after.topLeft() - before.topLeft());
            else if (item->objectType() != VERadizoItem::Line)
                command->addItem(item, before.size(), after.size());
        }
    }
    // The stack takes ownership and calls redo() during push(). A command without entries is
    // deleted here and leaves no undo step.
    if (command->isValid())
        m_undoStack->push(command.release());
}

void VERDDocument::copy()
{
    // With nothing selected, the earlier copy stays in the main window.
    if (!m_currentScene || m_currentScene->selectedItems().isEmpty())
        return;
    QString text;
    VERDXMLCopyWriter(m_currentScene, &text).write();
    m_mainWindow->setCopyXML(text);
    m_mainWindow->setCopyLanguage(currentLanguage());
    qCDebug(veradizoLog, "Clipboard: %s", qUtf8Printable(text));
}

void VERDDocument::cut()
{
    // The copy has to come first, because the writer reads the selected items that are then
    // removed.
    copy();
    if (m_currentScene)
        m_currentScene->removeItemCommand(nullptr, true);
}

void VERDDocument::paste()
{
    if (!m_currentScene || m_mainWindow->copyXML().isEmpty())
        return;
    VERDXMLCopyReader reader(m_currentScene);
    reader.setReportDef(reportDef());
    m_undoStack->beginMacro({});                        // one undo step for all pasted items
    const bool read = reader.read(nullptr, m_mainWindow->copyXML());
    // Also reached after a failed read: while a macro is open, the stack can't undo or redo.
    m_undoStack->endMacro();
    if (!read)
        qCDebug(veradizoLog, "Error: %s", qUtf8Printable(reader.errorString()));
}

// Sets the flag directly on the items, without an undo command.
void VERDDocument::lock_unlock(bool lock)
{
    for (VERadizoItem *item : selectedItems()) {
        item->itemData()->locked = lock;
        item->update();
    }
}

void VERDDocument::setZoneValue(int zone)
{
    if (!m_currentScene)
        return;
    const QList<VERadizoItem *> items = m_currentScene->selectedReportItems();
    editItems(items, [&items, zone] {
        for (VERadizoItem *item : items)
            item->itemData()->zoneID = zone;
    });
}

// Each section pushes its own command. With more than one, a macro makes them a single undo step.
void VERDDocument::keyboardAction(QKeyEvent *event)
{
    const auto mayChange = [](VERDDesignSection const *band) {
        const QList<VERadizoItem *> selection = band->sectionScene()->selectedReportItems();
        return std::any_of(selection.begin(), selection.end(), [](VERadizoItem const *item) { return !item->itemData()->locked; });
    };
    // The range relies on Qt numbering the arrow keys in sequence: Left, Up, Right, Down.
    const bool edits = event->key() == Qt::Key_Delete || (event->key() >= Qt::Key_Left && event->key() <= Qt::Key_Down);
    // Counts the sections with at least one unlocked selected item. Two of them give a macro; a
    // single one needs none, as its own command is already one undo step.
    const bool together = edits && std::count_if(m_bands.cbegin(), m_bands.cend(), mayChange) > 1;
    if (together)
        m_undoStack->beginMacro({});
    for (VERDDesignSection *band : qAsConst(m_bands))
        band->sectionScene()->keyboardAction(event);
    if (together)
        m_undoStack->endMacro();
}

void VERDDocument::editItems(QList<VERadizoItem *> const &items, std::function<void()> const &edit)
{
    if (items.isEmpty())
        return;
    // The command must be created before edit() runs, so that it can take the old state of the
    // items. push() later calls redo() on items that already have their new values.
    auto command = std::make_unique<VERDEditItemsCommand>(items, static_cast<VERDSectionScene *>(items.first()->sectionScene()));
    edit();
    if (command->hasChanges())
        m_undoStack->push(command.release());
}

void VERDDocument::actionManagerChanged(int property)
{
    // Passing the whole selection to one editItems() call gives a single undo step, even if
    // several sections change.
    editItems(selectedItems(), [this, property] {
        for (VERDDesignSection *band : qAsConst(m_bands))
            band->sectionScene()->actionManagerChanged(property);
    });
    m_mainWindow->propertyEditor()->refreshSoon();      // the size of a label may have changed
}
