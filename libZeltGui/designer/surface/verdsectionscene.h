#pragma once
#include "report/definition/veradizosection.h"
#include "report/items/veradizoitem.h"

class VERDCommand;
class VERDDocument;
class VERDInsertItemCommand;
class VERDMainWindow;
struct VERDTreeItemInfo;

// A section of the report as the user edits it: it turns mouse, keys and drops into commands of the document's undo stack.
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
    QList<VERadizoItem *> selectedBottomToTop() const;

    void setEditorMode() { }                            // it knows no other
    void addItemForEditor(VERadizoItem *item, bool autoZ) override;
    void addItemForEngine(VERadizoItem *) override { }  // the scene owns its items
    void takeItems(QList<VERadizoItem *> const &items); // the only way out of the scene: all who point to them are told
    void restoreItems(QList<VERadizoItem *> const &items, QList<VERadizoItem *> const &bottomToTop);
    void reserveZValue(double z);                       // so that front and back stay beyond it
    void emitContentChanged() override;
    void emitItemChanged(VERadizoItem *item) override;

    static QRectF outline(VERadizoItem const *item);
    void bringIntoSight(QList<VERadizoItem *> const &items);            // when one lies wholly outside the band: all together
    void makeRoomFor(QList<VERadizoItem *> const &items);               // the band grows when one still does

    // Each pushes a command: over the selection, when it is asked for and there is one, or else over the item.
    void removeItemCommand(VERadizoItem *item, bool selected);
    void moveItemCommand(VERadizoItem *item, bool selected);           // this and the next: since saveSelectState()
    void resizeItemCommand(VERadizoItem *item);
    void lineItemChangeCommand(VERadizoItem *item);
    void paintGrid(QPainter *painter, QRectF const &exposed);

    // What the user does: verdsectionscene_input.cpp
    static bool isWritten(VERadizoItem::ObjectType kind);               // a label or text: drawn, or placed by a click
    static bool isDrawn(VERadizoItem::ObjectType kind); // its tool draws a frame by dragging
    QLineF adjustLine(QLineF const &line) const;        // made horizontal or vertical
    void keyboardAction(QKeyEvent *event);
    virtual void executeContextMenu(QGraphicsItem *item, QPointF const &pos);
    virtual void insertItem(QGraphicsSceneMouseEvent *event);          // ends a gesture, of whatever tool

signals:
    void firstItemSelected(VERadizoItem *item);

public slots:
    void slotSelectionChanged();
    void actionManagerChanged(int property);

protected:
    void drawBackground(QPainter *painter, QRectF const &rect) override;
    void mousePressEvent(QGraphicsSceneMouseEvent *event) override;
    void mouseMoveEvent(QGraphicsSceneMouseEvent *event) override;
    void mouseReleaseEvent(QGraphicsSceneMouseEvent *event) override;
    void mouseDoubleClickEvent(QGraphicsSceneMouseEvent *event) override;
    void wheelEvent(QGraphicsSceneWheelEvent *event) override;
    void keyPressEvent(QKeyEvent *event) override;
    void dragEnterEvent(QGraphicsSceneDragDropEvent *event) override;
    void dragMoveEvent(QGraphicsSceneDragDropEvent *event) override;
    void dropEvent(QGraphicsSceneDragDropEvent *event) override;
    void contextMenuEvent(QGraphicsSceneContextMenuEvent *event) override;

private:
    static bool isAnyLost(QList<VERadizoItem *> const &items, QRectF const &band);
    QList<QGraphicsItem *> itemsOfCommand(VERadizoItem *item, bool selected) const;
    void push(std::unique_ptr<VERDCommand> command);
    VERDInsertItemCommand *insertCommand(VERadizoItem::ObjectType kind, int typeId, QPointF const &pos);
    VERadizoItem *insertDropped(VERDTreeItemInfo const &info, QPointF const &pos);
    bool isInserting() const;
    VERadizoItem *reportItemAt(QPointF const &pos) const;
    void drawTo(QLineF const &stroke);
    void finishInsertion(QPointF const &pos);
    void editInserted(VERDInsertItemCommand *command);
    void finishDrag(VERadizoItem *item, Qt::KeyboardModifiers modifiers);
    void addItemEntries(QMenu &menu, VERadizoItem *item);
    void addInsertEntries(QMenu &menu, QPointF const &pos);

    VERDMainWindow *m_mainWindow;
    VERDDocument *m_document;
    VERadizoItem *m_firstSelectedItem = nullptr;
    std::unique_ptr<QGraphicsPathItem> m_rubberBand;    // from press to release, while an item is being drawn
    QLineF m_stroke;                                    // from the press to the pointer
};
