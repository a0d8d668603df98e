#pragma once
#include "report/items/veradizoitem.h"
#include <QCoreApplication>
#include <QUndoCommand>
#include <memory>
#include <vector>

class VERDSectionScene;

// An undoable change to report items. Redo and undo both mark the report as modified. The scene owns its items. A command
// that removes an item from its scene owns the item until it is put back.
class VERDCommand : public QUndoCommand
{
public:
    VERDCommand(VERadizoItem *item, VERDSectionScene *scene, QUndoCommand *parent);

    void redo() final { run(true); }
    void undo() final { run(false); }

    VERDSectionScene *scene() const { return m_scene; }
    VERadizoItem *item() const { return m_item; }
    virtual bool isValid() const { return m_errorMessage.isEmpty(); }
    QString errorMessage() const { return m_errorMessage; }

protected:
    virtual void apply(bool forward) = 0;

    VERDSectionScene *m_scene;
    VERadizoItem *m_item;
    QString m_errorMessage;
    bool m_done = false;

private:
    void run(bool forward);
};

// Adds an item. If it is null, creates one of this kind; the section may not allow it.
class VERDInsertItemCommand : public VERDCommand
{
    Q_DECLARE_TR_FUNCTIONS(VERDInsertItemCommand)
public:
    VERDInsertItemCommand(VERadizoItem *item, VERDSectionScene *scene, VERadizoItem::ObjectType kind, int typeId, QPointF const &pos,
                          QUndoCommand *parent);
    ~VERDInsertItemCommand() override;

    void setLine(QLineF const &line) { m_line = line; }
    void setRect(QRectF const &rect) { m_rect = rect; }
    void setAutoZ(bool on) { m_autoZ = on; }
    void withdraw() { m_withdrawn = true; }             // undo then deletes the command, so there is no redo
    bool wasModified() const { return m_wasModified; }  // true: the report was modified before the insertion

protected:
    void apply(bool forward) override;

private:
    void insertItem();
    void placeItem();

    VERadizoItem::ObjectType m_kind;
    int m_typeId;
    bool m_autoZ = true;
    bool m_withdrawn = false;
    bool m_wasModified;
    QPointF m_pos;
    QLineF m_line;
    QRectF m_rect;
};

// Removes items. Ignores those that are locked when the command is created.
class VERDRemoveItemCommand : public VERDCommand
{
public:
    VERDRemoveItemCommand(QList<QGraphicsItem *> const &items, VERDSectionScene *scene, QUndoCommand *parent);
    ~VERDRemoveItemCommand() override;

    bool isValid() const override { return !m_items.isEmpty(); }

protected:
    void apply(bool forward) override;

private:
    QList<VERadizoItem *> m_items;
    QList<VERadizoItem *> m_all;                        // all items of the section, bottom to top
};

// Records the changes that a dialog or toolbar makes to items of any section. Must be created before these changes.
class VERDEditItemsCommand : public VERDCommand
{
public:
    VERDEditItemsCommand(QList<VERadizoItem *> const &items, VERDSectionScene *scene);

    bool hasChanges() const;                            // only valid before push()

protected:
    void apply(bool forward) override;

private:
    struct Edited {
        VERadizoItem *item;
        QString before;                                 // definition before the change; empty after the first undo
        VERadizoItem::Geometry geometry;                // geometry and `other`: what the next undo or redo restores
        std::unique_ptr<VERadizoItem> other;
    };
    static QString definition(VERadizoItem *item);
    void readBefore(Edited &edited) const;

    std::vector<Edited> m_edited;
    bool m_recorded = false;
};

class VERDSectionHeightCommand : public VERDCommand
{
public:
    VERDSectionHeightCommand(VERDSectionScene *scene, double mm);

protected:
    void apply(bool forward) override;

private:
    double m_before;
    double m_after;
};

// Stores the geometry of each item before and after a change. Undo and redo set exactly this geometry: they don't snap
// to the grid, and also change locked items.
class VERDGeometryCommand : public VERDCommand
{
public:
    using VERDCommand::VERDCommand;

    bool isValid() const override { return !m_changes.isEmpty(); }

protected:
    struct Change {
        VERadizoItem::Geometry before;
        VERadizoItem::Geometry after;

        bool moves() const;
        bool resizes() const;
    };

    void recordEdit(VERadizoItem *item);                // records the changes since saveSelectState()
    void apply(bool forward) override;

    QHash<VERadizoItem *, Change> m_changes;
};

// The next three commands record a change that the user has already made.
class VERDMoveItemCommand : public VERDGeometryCommand
{
public:
    VERDMoveItemCommand(QList<QGraphicsItem *> const &items, VERDSectionScene *scene, QUndoCommand *parent);
};

class VERDResizeItemCommand : public VERDGeometryCommand
{
public:
    VERDResizeItemCommand(VERadizoItem *item, VERDSectionScene *scene, QUndoCommand *parent);
};

class VERDLineItemChangeCommand : public VERDResizeItemCommand
{
public:
    using VERDResizeItemCommand::VERDResizeItemCommand;
};

// The items can belong to different sections.
class VERDAlignItemCommand : public VERDGeometryCommand
{
public:
    VERDAlignItemCommand(VERDSectionScene *scene, QUndoCommand *parent) : VERDGeometryCommand(nullptr, scene, parent) { }

    void addItem(VERadizoItem *item, QPointF const &oldPos, QPointF const &newPos);
    void addItem(VERadizoItem *item, QSizeF const &oldSize, QSizeF const &newSize);

private:
    Change &changeOf(VERadizoItem *item);
};
