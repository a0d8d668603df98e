#pragma once
#include "report/items/veradizoitem.h"
#include <QCoreApplication>
#include <QUndoCommand>
#include <memory>
#include <vector>

class VERDSectionScene;

// An undoable edit of report items. Doing and undoing it both mark the report modified.
// An item belongs to its scene; while it is out of it, to the command that took it out.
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

// Adds the item given or, without one, makes one of that kind, which a section may refuse.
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
    void withdraw() { m_withdrawn = true; }             // its undo leaves nothing to redo
    bool wasModified() const { return m_wasModified; }  // the report, before it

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

// Leaves out the items that are locked when it is made.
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
    QList<VERadizoItem *> m_all;                        // of the section, from the bottom up
};

// Records what a dialog or a toolbar has changed in items, of any section. It is made before the change.
class VERDEditItemsCommand : public VERDCommand
{
public:
    VERDEditItemsCommand(QList<VERadizoItem *> const &items, VERDSectionScene *scene);

    bool hasChanges() const;                            // until it is pushed

protected:
    void apply(bool forward) override;

private:
    struct Edited {
        VERadizoItem *item;
        QString before;                                 // its definition, until the first undo
        VERadizoItem::Geometry geometry;                // these two: of the state that it isn't in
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

// Keeps the geometry of each item before and after, and sets it exactly: unsnapped, and locked or not.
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

    void recordEdit(VERadizoItem *item);                // what has happened to it since its saveSelectState()
    void apply(bool forward) override;

    QHash<VERadizoItem *, Change> m_changes;
};

// These three record an edit that the user has already made.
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

// Its items may be of any section.
class VERDAlignItemCommand : public VERDGeometryCommand
{
public:
    VERDAlignItemCommand(VERDSectionScene *scene, QUndoCommand *parent) : VERDGeometryCommand(nullptr, scene, parent) { }

    void addItem(VERadizoItem *item, QPointF const &oldPos, QPointF const &newPos);
    void addItem(VERadizoItem *item, QSizeF const &oldSize, QSizeF const &newSize);

private:
    Change &changeOf(VERadizoItem *item);
};
