#pragma once
#include <QCoreApplication>
#include <QHash>
#include <QList>

class VERadizoAbstractDirector;
class VERadizoDataSource;

// A node in the tree of data sources: child sources show the rows that belong to their parent's current row. A step moves
// the innermost source that can move; on the way down it follows the first child of each node. When a source moves, all
// its children are updated. If the step is for a child source itself, that source continues with its rows for the
// parent's next record. The root has no source.
class VERadizoDataSourceRelation
{
    Q_DECLARE_TR_FUNCTIONS(VERadizoDataSourceRelation)
public:
    enum RecordAction { Next, Previous, First, Last };

    explicit VERadizoDataSourceRelation(VERadizoAbstractDirector *director, VERadizoDataSource *source = nullptr,
                                        VERadizoDataSourceRelation *parent = nullptr);
    ~VERadizoDataSourceRelation();
    Q_DISABLE_COPY(VERadizoDataSourceRelation)

    bool insertDataSources(QHash<QString, VERadizoDataSource *> const &table);     // false: see errorMsg()
    bool insertDataSource(VERadizoDataSource *source);
    QString errorMsg() const { return m_errorMsg; }

    bool open() { return updateDataSource(First, this); }
    bool updateDataSource(RecordAction action, VERadizoDataSourceRelation *node);
    bool recordPositionChange(RecordAction action);
    bool recordPositionChange(RecordAction action, VERadizoDataSource *source);
    bool nextRecord() { return recordPositionChange(Next); }
    bool previousRecord() { return recordPositionChange(Previous); }
    bool firstRecord() { return recordPositionChange(First); }
    bool lastRecord() { return recordPositionChange(Last); }
    bool nextRecord(VERadizoDataSource *source) { return recordPositionChange(Next, source); }
    bool previousRecord(VERadizoDataSource *source) { return recordPositionChange(Previous, source); }
    bool firstRecord(VERadizoDataSource *source) { return recordPositionChange(First, source); }
    bool lastRecord(VERadizoDataSource *source) { return recordPositionChange(Last, source); }
    bool nextRow(VERadizoDataSource *source);           // skips the remaining rows of its children
    bool movesWith(VERadizoDataSource const *source, VERadizoDataSource const *stepped);   // false: `source` stays on its first row

    VERadizoDataSourceRelation *find(VERadizoDataSource *source);      // this node or a direct child
    VERadizoDataSource *dataSource() const { return m_dataSource; }
    VERadizoDataSourceRelation *parent() const { return m_parent; }
    VERadizoDataSourceRelation *child(int row) const { return m_children.value(row); }
    int childCount() const { return m_children.size(); }
    void appendChild(VERadizoDataSourceRelation *node) { m_children.append(node); }    // takes ownership
    int row() const;

private:
    void appendSource(VERadizoDataSource *source);
    bool refresh(RecordAction action);
    bool step(RecordAction action);
    VERadizoDataSourceRelation *nodeOf(VERadizoDataSource const *source);          // searches this node and all below it
    bool stepWithParents(RecordAction action, bool childrenFirst = true);
    bool stepFor(VERadizoDataSourceRelation *child, RecordAction action);
    bool goOnFor(VERadizoDataSourceRelation *child, RecordAction action);

    VERadizoDataSourceRelation *m_parent;
    VERadizoDataSource *m_dataSource;                   // not owned
    VERadizoAbstractDirector *m_director;
    QList<VERadizoDataSourceRelation *> m_children;     // owned
    QString m_errorMsg;
};
