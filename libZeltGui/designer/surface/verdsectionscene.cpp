#include "verdsectionscene.h"
#include "designer/verddocument.h"
#include "designer/verdmainwindow.h"

VERDSectionScene::VERDSectionScene(VERDMainWindow *mainWindow, VERDDocument *document, QObject *parent)
    : VERadizoSection(parent), m_mainWindow(mainWindow), m_document(document)
{
    setSceneRect(0, 0, 1600, 500);
    connect(this, &QGraphicsScene::selectionChanged, this, &VERDSectionScene::slotSelectionChanged);
    connect(this, &VERDSectionScene::firstItemSelected, document, &VERDDocument::slotSectionFirstItemSelected);
}

// Whoever deletes the section, nothing in the document may go on pointing into it.
VERDSectionScene::~VERDSectionScene()
{
    m_document->removeSection(this);
    disconnect(this, &QGraphicsScene::selectionChanged, this, nullptr);
}

QList<VERadizoItem *> VERDSectionScene::selectedReportItems() const
{
    QList<VERadizoItem *> selection;
    for (QGraphicsItem *item : selectedItems())
        selection.append(static_cast<VERadizoItem *>(item));           // nothing else can be selected
    return selection;
}

void VERDSectionScene::addItemForEditor(VERadizoItem *item, bool autoZ)
{
    if (!item)
        return;
    if (autoZ)
        item->setZValue(nextZValue());
    VERadizoItemData *data = item->itemData();
    data->editorMode = true;
    if (data->id().isEmpty() || data->id() == QLatin1String("0"))
        data->setID(QStringLiteral("%"));
    addItem(item);
}

void VERDSectionScene::emitContentChanged()
{
    m_document->setDocumentModified();
}

void VERDSectionScene::slotSelectionChanged()
{
    const QList<VERadizoItem *> selection = selectedReportItems();
    if (selection.size() <= 1) {
        m_firstSelectedItem = selection.value(0);
        emit firstItemSelected(m_firstSelectedItem);
    }
}
