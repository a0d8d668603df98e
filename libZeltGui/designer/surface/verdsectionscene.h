#pragma once
#include "report/definition/veradizosection.h"
#include "report/items/veradizoitem.h"

class VERDCommand;
class VERDDocument;
class VERDInsertItemCommand;
class VERDMainWindow;
struct VERDTreeItemInfo;

// Scene in which the user edits a section of the report. Turns mouse, key and drop events
// into commands on the document's undo stack.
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

    void setEditorMode() { }                            // does nothing: the scene is always in this mode
    void addItemForEditor(VERadizoItem *item, bool autoZ) override;
    void addItemForEngine(VERadizoItem *) override { }  // does nothing: the scene owns its items
    void takeItems(QList<VERadizoItem *> const &items); // use only this to remove items: it resets pointers to them
    void restoreItems(QList<VERadizoItem *> const &items, QList<VERadizoItem *> const &bottomToTop);
    void reserveZValue(double z);                       // new items in front or at the back will be beyond z
    void emitContentChanged() override;
    void emitItemChanged(VERadizoItem *item) override;

    static QRectF outline(VERadizoItem const *item);
    void bringIntoSight(QList<VERadizoItem *> const &items);            // moves all of them if one is outside the band
    void makeRoomFor(QList<VERadizoItem *> const &items);               // makes the band taller if one is still outside

    // Each function pushes a command for the selection. If `selected` is false, or nothing
    // is selected, the command is for the item.
    void removeItemCommand(VERadizoItem *item, bool selected);
    void moveItemCommand(VERadizoItem *item, bool selected);           // records the change since saveSelectState()
    void resizeItemCommand(VERadizoItem *item);
    void lineItemChangeCommand(VERadizoItem *item);
    void paintGrid(QPainter *painter, QRectF const &exposed);

    // User input: verdsectionscene_input.cpp
    static bool isWritten(VERadizoItem::ObjectType kind);               // label or text: drawn, or placed by a click
    static bool isDrawn(VERadizoItem::ObjectType kind); // the user draws a frame for it
    QLineF adjustLine(QLineF const &line) const;        // returns a horizontal or vertical line
    void keyboardAction(QKeyEvent *event);
    virtual void executeContextMenu(QGraphicsItem *item, QPointF const &pos);
    virtual void insertItem(QGraphicsSceneMouseEvent *event);          // ends an insertion or a drag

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
    std::unique_ptr<QGraphicsPathItem> m_rubberBand;    // exists while an item is being drawn
    QLineF m_stroke;                                    // from the press to the mouse pointer
};
