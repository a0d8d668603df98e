/*
 * Turns report items into XML under an element "copy" and reads them back, either as one detached
 * item or pasted into a scene. Pasting uses the scene's selection as its record: what is selected
 * after reading counts as pasted. The set of used IDs grows with each item, so items of the same
 * paste can't share one.
 */
#include "verdclipboard.h"
#include "designer/verddocument.h"
#include "designer/verdmainwindow.h"
#include "report/definition/veradizodef.h"
#include "report/items/veradizolabelitem.h"
#include "verdcommands.h"
#include "verdsectionscene.h"
#include <QUndoStack>

void VERDXMLCopyWriter::writeReport()
{
    writeStartElement("copy");
    writeItems(m_section);
    writeEndElement();
}

void VERDXMLCopyWriter::writeItems(VERadizoSection *section)
{
    for (VERadizoItem *item : section->itemsBottomToTop()) {
        if (!item->isSelected())
            continue;
        item->updateForSave();
        item->write(this);
    }
}

void VERDXMLItemWriter::writeReport()
{
    writeStartElement("copy");
    m_item->updateForSave();
    m_item->write(this);
    writeEndElement();
}

void VERDXMLItemReader::readReport()
{
    // Without a scene, an item goes only to addItem(), which keeps it in m_item. A further item
    // would replace and delete the one before.
    while (nextChild("copy"))
        readItems(nullptr);
}

void VERDXMLCopyReader::readReport()
{
    // Collects the IDs of all sections, not just of the target, as the copied items may come from
    // another one.
    for (VERadizoSection *section : m_scene->document()->reportDef()->sections()) {
        for (VERadizoItem *item : section->itemsBottomToTop())
            m_usedIds.insert(item->itemData()->id());
    }
    // Must come before reading: items still selected would be taken for pasted ones below.
    m_scene->clearSelection();
    while (nextChild("copy"))
        readItems(m_scene);
    const QList<VERadizoItem *> pasted = m_scene->selectedReportItems();
    m_scene->bringIntoSight(pasted);                    // items from a taller band could be below this one
    m_scene->makeRoomFor(pasted);
    // Saves the state again after the two calls above, so that the next move is measured from the
    // final position.
    for (VERadizoItem *item : pasted)
        item->saveSelectState();
}

void VERDXMLCopyReader::afterReadItem(VERadizoItem *item)
{
    // Repeats until the ID is free in the whole report.
    do
        item->itemData()->setID(QStringLiteral("%"));   // creates a new ID
    while (m_usedIds.contains(item->itemData()->id()));
    m_usedIds.insert(item->itemData()->id());
    if (auto *label = dynamic_cast<VERadizoLabelItem *>(item); label && label->text().isEmpty())
        takeForeignText(label);
    item->updateForEditor();
}

// The label comes from a report with other languages: uses the text that was shown there,
// or the first one that isn't empty.
void VERDXMLCopyReader::takeForeignText(VERadizoLabelItem *label)
{
    // Sorting makes the choice repeatable, as a QHash has no fixed order. With copyLanguage() "de"
    // and the texts de = "", en = "Name", fr = "Nom", the label gets "Name"; once it has a text,
    // the other languages are skipped.
    const QHash<QString, QString> texts = label->labelData()->translations;
    QStringList languages = texts.keys();
    languages.sort();
    languages.prepend(m_scene->mainWindow()->copyLanguage());
    for (QString const &language : qAsConst(languages)) {
        if (label->text().isEmpty())
            label->setText(texts.value(language));
    }
}

void VERDXMLCopyReader::addItem(VERadizoItem *item, VERadizoSection *)
{
    // The item exists, so the command doesn't create one or use the position. push() calls redo()
    // at once, which puts the item into the scene.
    auto *command = new VERDInsertItemCommand(item, m_scene, item->objectType(), item->type(), item->pos(), nullptr);
    command->setAutoZ(false);
    m_scene->document()->undoStack()->push(command);
}

void VERDXMLCopyReader::afterAddItem(VERadizoItem *item)
{
    item->offsetPastePos();
    item->setSelected(true);
    item->saveSelectState();
}
