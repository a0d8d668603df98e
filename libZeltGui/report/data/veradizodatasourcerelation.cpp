/*
 * Builds the tree of data sources and steps through it. insertDataSources() turns a table of
 * sources into nodes, and open() then runs down the tree once. Later steps either start at a node
 * and try its first children before itself, or start at a given source and go up through its
 * parents. Both ways end in stepFor(), which steps one source and hands the change to
 * updateDataSource() for the nodes below it.
 */
#include "veradizodatasourcerelation.h"
#include "report/run/veradizoabstractdirector.h"
#include "veradizodatasource.h"

// Setting the parent does not enter the node in the parent's child list; appendChild() does that.
// Until then row() returns -1.
VERadizoDataSourceRelation::VERadizoDataSourceRelation(VERadizoAbstractDirector *director, VERadizoDataSource *source,
                                                       VERadizoDataSourceRelation *parent)
    : m_parent(parent), m_dataSource(source), m_director(director)
{
}

VERadizoDataSourceRelation::~VERadizoDataSourceRelation()
{
    qDeleteAll(m_children);
}

// Attaches children in a second pass, so a child may come before its parent in the table. With A
// at the top, B below A and C below B, the queue holds A, then B, then C, and each collects its
// children from `waiting` when its turn comes. After an error, nodes that were already added stay
// in the tree.
bool VERadizoDataSourceRelation::insertDataSources(QHash<QString, VERadizoDataSource *> const &table)
{
    QHash<QString, QList<VERadizoDataSource *>> waiting;                // children, by their parent's id
    for (VERadizoDataSource *source : VERadizoDataSource::inOrder(table)) {
        if (source->openRole() != VERadizoDataSource::Child) {
            insertDataSource(source);
        } else if (source->isEnabled() && table.contains(source->parentId())) {
            waiting[source->parentId()].append(source);
        } else if (source->isEnabled()) {
            m_errorMsg = tr("Invalid child data source, \"%1\" parent id not found").arg(source->parentId());
            return false;
        }
    }
    for (QList<VERadizoDataSourceRelation *> nodes = m_children; !nodes.isEmpty();) {
        VERadizoDataSourceRelation *node = nodes.takeFirst();
        // take() empties the entry, so the children of an id are attached once. Sources that name
        // each other as parent are not reached from the top and cannot keep the loop running.
        for (VERadizoDataSource *source : waiting.take(node->m_dataSource->id()))
            node->appendSource(source);
        nodes += node->m_children;
    }
    // Reports only a single child that has found no place. Several are left out of the tree without an error.
    if (waiting.size() != 1 || waiting.begin()->size() != 1)
        return true;
    m_errorMsg = tr("Could not open data source relation at data source %1").arg(waiting.begin()->first()->id());
    return false;
}

void VERadizoDataSourceRelation::appendSource(VERadizoDataSource *source)
{
    appendChild(new VERadizoDataSourceRelation(m_director, source, this));
}

bool VERadizoDataSourceRelation::insertDataSource(VERadizoDataSource *source)
{
    if (!source->isEnabled())
        return false;
    if (source->openRole() == VERadizoDataSource::Begin) {
        appendSource(source);
        return true;
    }
    if (source->openRole() != VERadizoDataSource::Child)
        return false;
    // The parent must already be in the tree, for nothing is kept for later. The search goes depth
    // first and stops at the first matching id.
    for (VERadizoDataSourceRelation *node : qAsConst(m_children)) {
        if (node->m_dataSource->id() == source->parentId()) {
            node->appendSource(source);
            return true;
        }
        if (node->insertDataSource(source))
            return true;
    }
    return false;
}

// A node is refreshed before its children because they read the key of its current row. The first
// child that fails ends the run, and its later siblings are not refreshed.
bool VERadizoDataSourceRelation::updateDataSource(RecordAction action, VERadizoDataSourceRelation *node)
{
    if (node->m_dataSource && !node->refresh(action))
        return false;
    return std::all_of(node->m_children.cbegin(), node->m_children.cend(),
                       [&](VERadizoDataSourceRelation *child) { return updateDataSource(action, child); });
}

bool VERadizoDataSourceRelation::refresh(RecordAction action)
{
    // The key has to be set before the source is opened or updated, or the rows would be those of
    // the parent's former record.
    if (m_parent && m_parent->m_dataSource)
        m_dataSource->setForeignKeyValue(m_parent->m_dataSource->primaryKeyValue());
    if (!m_dataSource->isOpened())
        return m_director->openDataSource(m_dataSource);
    m_dataSource->evaluate(m_director->evaluator());
    if (!m_dataSource->update())
        return false;
    // The rows are entered anew, so Next leads to the first row and Previous to the last. Going
    // backward thus continues from the end of the child's rows.
    const bool found = step(action == Next || action == First ? First : Last);
    m_dataSource->setAvailable(m_dataSource->hasRows());
    return found || m_dataSource->allowEmpty();
}

bool VERadizoDataSourceRelation::step(RecordAction action)
{
    using D = VERadizoDataSource;
    // Indexed by RecordAction, so the order must match the enum: Next is 0 and calls next(), Last
    // is 3 and calls last().
    static bool (D::*const steps[])() = {&D::next, &D::previous, &D::first, &D::last};
    return (m_dataSource->*steps[action])();
}

bool VERadizoDataSourceRelation::recordPositionChange(RecordAction action)
{
    if (!m_dataSource)
        return false;
    // With the child on row 1 of 2, one Next moves it to row 2. The following Next fails there,
    // steps this source and puts the child on the first row of the new record.
    return (!m_children.isEmpty() && m_children.first()->recordPositionChange(action)) || stepFor(m_children.value(0), action);
}

// Steps this node's source and updates its children. On a step back only `child` moves to its last row; the others show
// their first row, as they did on the way forward.
bool VERadizoDataSourceRelation::stepFor(VERadizoDataSourceRelation *child, RecordAction action)
{
    if (!step(action))
        return false;
    // The results are ignored, so a child without rows does not undo the step. stepWithParents()
    // looks at hasRows() for that.
    for (VERadizoDataSourceRelation *node : qAsConst(m_children))
        updateDataSource(node == child ? action : First, node);
    return true;
}

bool VERadizoDataSourceRelation::recordPositionChange(RecordAction action, VERadizoDataSource *source)
{
    VERadizoDataSourceRelation *node = nodeOf(source);
    return node && node->stepWithParents(action);
}

bool VERadizoDataSourceRelation::nextRow(VERadizoDataSource *source)
{
    // A source outside the tree is stepped on its own here, while recordPositionChange() returns
    // false for it.
    VERadizoDataSourceRelation *node = nodeOf(source);
    return node ? node->stepWithParents(Next, false) : source->next();
}

// Steps the source. At the end of its rows continues with the parent's next (or previous) record that has rows for
// it. If there is none, moves the parents back.
bool VERadizoDataSourceRelation::stepWithParents(RecordAction action, bool childrenFirst)
{
    const bool mayGoOn = m_parent && m_parent->m_dataSource && (action == Next || action == Previous);
    if (childrenFirst ? recordPositionChange(action) : stepFor(nullptr, action))
        return true;
    int passed = 0;
    // `passed` counts the parent steps that gave no rows. With the parent on row 1 of 3 and no
    // child rows for 2 and 3, it reaches 2, and two steps the other way bring the parent back to
    // row 1.
    for (; mayGoOn && m_parent->goOnFor(this, action); passed++) {
        if (m_dataSource->hasRows())
            return true;
    }
    while (passed-- > 0)
        m_parent->goOnFor(this, action == Next ? Previous : Next);
    return false;
}

bool VERadizoDataSourceRelation::goOnFor(VERadizoDataSourceRelation *child, RecordAction action)
{
    return stepFor(child, action) || (m_parent && m_parent->m_dataSource && m_parent->goOnFor(this, action));
}

// True for the stepped source, for those above it, and for those below it that are reached through
// first children alone. If A has the children B and C, stepping A moves B and B's first child, but
// not C or anything below C.
bool VERadizoDataSourceRelation::movesWith(VERadizoDataSource const *source, VERadizoDataSource const *stepped)
{
    const VERadizoDataSourceRelation *node = nodeOf(source);
    for (const VERadizoDataSourceRelation *above = nodeOf(stepped); node && above; above = above->m_parent) {
        if (above == node)
            return true;
    }
    while (node && node->m_dataSource != stepped)
        node = node->row() == 0 ? node->m_parent : nullptr;
    return node;
}

VERadizoDataSourceRelation *VERadizoDataSourceRelation::nodeOf(VERadizoDataSource const *source)
{
    // The root's source is null, so without the test a null argument would match the root.
    VERadizoDataSourceRelation *node = source && source == m_dataSource ? this : nullptr;
    for (int row = 0; source && !node && row < m_children.size(); row++)
        node = m_children.at(row)->nodeOf(source);
    return node;
}

VERadizoDataSourceRelation *VERadizoDataSourceRelation::find(VERadizoDataSource *source)
{
    if (!source)
        return nullptr;
    if (source == m_dataSource)
        return this;
    for (VERadizoDataSourceRelation *node : qAsConst(m_children)) {
        if (node->m_dataSource == source)
            return node;
    }
    return nullptr;
}

int VERadizoDataSourceRelation::row() const
{
    return m_parent ? m_parent->m_children.indexOf(const_cast<VERadizoDataSourceRelation *>(this)) : 0;
}
