#pragma once
#include "report/definition/veradizosection.h"

class VERDDocument;
class VERDMainWindow;

// A section of the report as the user edits it.
class VERDSectionScene : public VERadizoSection
{
    Q_OBJECT
public:
    VERDSectionScene(VERDMainWindow *mainWindow, VERDDocument *document, QObject *parent);
    ~VERDSectionScene() override;

    VERDMainWindow *mainWindow() const { return m_mainWindow; }
    VERDDocument *document() const { return m_document; }
    VERadizoItem *firstSelectedItem() const { return m_firstSelectedItem; }
    QList<VERadizoItem *> selectedReportItems() const;  // in no order

    void addItemForEditor(VERadizoItem *item, bool autoZ) override;
    void addItemForEngine(VERadizoItem *) override { }  // the scene owns its items
    void emitContentChanged() override;

signals:
    void firstItemSelected(VERadizoItem *item);

public slots:
    void slotSelectionChanged();

private:
    VERDMainWindow *m_mainWindow;
    VERDDocument *m_document;
    VERadizoItem *m_firstSelectedItem = nullptr;
};
