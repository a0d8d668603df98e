/*
 * Opens the data sources of a report, moves through their records and closes them.
 * openDataSources() puts the sources into the tree of m_relation and opens that, while the
 * overload with a role opens those of one role and openDataSource() takes a single source from
 * evaluation to its first row. All moves between records go through m_relation, so that child
 * sources follow their parents; rewind() and the refresh methods need openDataSources() to have
 * created it. Failures are reported with setError() and a false result, and several methods ask
 * hasError(), so an error set earlier stops them, too.
 */
#include "report/data/veradizodatasourcerelation.h"
#include "report/definition/veradizodef.h"
#include "report/definition/veradizosection.h"
#include "report/items/veradizoitem.h"
#include "veradizo.h"
#include "veradizodirector.h"

// A detail at row 1000000 may still move on; at 1000001 nextRecord() ends the run with an error,
// so that a source without an end can't hold it forever.
static constexpr int mostRecordsOfDetail = 1000000;

VERadizoSection *VERadizoDirector::currentDetail() const
{
    // value() gives null for an index outside the list, so callers must expect null before the
    // first and after the last detail.
    return m_def ? m_def->details().value(m_detailIndex) : nullptr;
}

VERadizoDataSource *VERadizoDirector::currentDataSource() const
{
    const VERadizoSection *detail = currentDetail();
    return detail ? detail->dataSource : nullptr;
}

bool VERadizoDirector::hasRows(VERadizoDataSource const *source) const
{
    // Null and disabled sources count as empty, so callers needn't test for them first.
    return source && source->isEnabled() && source->hasRows();
}

bool VERadizoDirector::openDataSources(VERadizoDataSource::OpenRoles role)
{
    const QList<VERadizoDataSource *> sources = m_def->orderedDataSources();
    if (sources.isEmpty()) {
        setError(tr("No datasource is defined."));
        return false;
    }
    // Each source gets the handler, whatever its role, before one is opened: openDataSource()
    // takes the reason of a failure from m_def->error().
    for (VERadizoDataSource *source : sources)
        source->setErrorHandler(m_def->error());
    // Sources of other roles pass without being opened. The first failure ends the search, so the
    // sources after it stay closed.
    return std::all_of(sources.begin(), sources.end(),
                       [&](VERadizoDataSource *source) { return source->openRole() != role || openDataSource(source); });
}

bool VERadizoDirector::openDataSources()
{
    if (m_def->dataSources().isEmpty()) {
        setError(tr("No datasource is defined."));
        return false;
    }
    if (!m_relation)
        m_relation = std::make_unique<VERadizoDataSourceRelation>(this);
    // The tree is filled only while it is empty. A later call opens the same tree again instead of
    // inserting the sources twice.
    if (m_relation->childCount() == 0 && !m_relation->insertDataSources(m_def->dataSources())) {
        setError(m_relation->errorMsg());
        return false;
    }
    return m_relation->open();
}

// A detail without its source prints nothing: adds a warning. If no detail has a source, sets an error,
// since an empty page would look like the report.
bool VERadizoDirector::detailsHaveTheirSources()
{
    const QList<VERadizoSection *> details = m_def->details();
    const bool areAllWithout = std::none_of(details.begin(), details.end(), [](VERadizoSection const *detail) { return detail->dataSource; });
    for (VERadizoSection const *detail : details) {
        // A detail with an empty dataSourceId gets no message. With two details, one unknown
        // source is a warning if the other detail has its source; if neither has one, it is an
        // error.
        if (!detail->dataSource && !detail->dataSourceId.isEmpty()) {
            const QString message = tr("The datasource \"%1\" of the detail \"%2\" does not exist.").arg(detail->dataSourceId, detail->id);
            areAllWithout ? setError(message) : m_report->addWarning(message);
        }
        VERadizoDataSource const *source = detail->dataSource;
        // This tests isOpened(), so it tells something only after the sources have been opened.
        if (source && source->isEnabled() && !source->isOpened() && source->parentDataSource() && source->parentDataSource()->isEnabled())
            m_report->addWarning(tr("The datasource \"%1\" can't follow \"%2\": nothing of it is printed. Let it open at the beginning of the report.")
                                     .arg(source->id(), source->parentId()));
    }
    return !hasError();
}

bool VERadizoDirector::openDataSource(VERadizoDataSource *source)
{
    // Open and disabled sources count as success: calling this twice is harmless, and a disabled
    // source doesn't stop the run.
    if (source->isOpened() || !source->isEnabled())
        return true;
    // The order matters: slots of dataSourceOpen get the source evaluated but still closed, and an
    // error set by then keeps it closed.
    source->evaluate(m_evaluator);
    emit dataSourceOpen(source->id());
    letEventsRun();
    if (hasError())
        return false;
    if (!source->open()) {
        setError(tr("Cannot open datasource \"%1\"\nError: %2").arg(source->id(), m_def->error()->errorMsg()));
        return false;
    }
    // If several sources have this role, the one opened last is kept.
    if (source->openRole() == VERadizoDataSource::Sub)
        m_batchDataSource = source;
    // Comes before dataSourceOpened, so that its slots find the parameters in the definition.
    takeParameters(source);
    emit dataSourceOpened(source->id(), source->size());
    source->first();                                    // without a row count, hasRows() needs this
    source->setAvailable(source->hasRows());
    // Only a source opened at the beginning must have rows, unless it allows being empty; others
    // are just marked as not available. An error that is already set isn't overwritten.
    if (!source->isAvailable() && source->openRole() == VERadizoDataSource::Begin && !source->allowEmpty() && !hasError())
        setError(tr("Data not found in datasource: %1").arg(source->id()));
    return !hasError();
}

void VERadizoDirector::takeParameters(VERadizoDataSource *source)
{
    if (!source->hasParameters())
        return;
    // The parameters must be in the definition before the items that show them update their
    // content.
    m_def->addParameters(source->parameters(), false);
    for (VERadizoItem *item : m_def->dynamicItems()) {
        if (item->itemData()->sourceType == VERadizoItem::Parameter)
            item->updateContent();
    }
}

// Closes data sources and resets their error handler, as borrowed sources outlive it.
bool VERadizoDirector::closeDataSources(bool all, VERadizoDataSource::OpenRoles role)
{
    for (VERadizoDataSource *source : m_def->orderedDataSources()) {
        // With all set, the role is ignored.
        if (!all && source->openRole() != role)
            continue;
        source->setErrorHandler(nullptr);
        source->close();
    }
    return true;
}

bool VERadizoDirector::updateDataSource(VERadizoDataSource *source)
{
    if (!source)
        return false;
    // Evaluated anew before each update, as the values it depends on may have changed since the
    // last one.
    source->evaluate(m_evaluator);
    if (!source->update())
        return false;
    source->first();
    return true;
}

bool VERadizoDirector::updateGroupDataSources(QString const &groupId)
{
    for (VERadizoDataSource *source : m_def->orderedDataSources()) {
        if (source->openRole() != VERadizoDataSource::Group || source->parentId() != groupId)
            continue;
        // The first group opens the source, later ones update it. A disabled source stays closed,
        // so it comes to openDataSource() each time and counts as success.
        if (!(source->isOpened() ? updateDataSource(source) : openDataSource(source)))
            return false;
    }
    return true;
}

// Updates the sources through their tree, so that a child source gets the key of its parent's new row.
void VERadizoDirector::refreshForBatchRecord()
{
    for (int row = 0; row < m_relation->childCount(); row++)
        m_relation->updateDataSource(VERadizoDataSourceRelation::First, m_relation->child(row));
    // A source that isn't open yet counts as available, since its rows aren't known before.
    for (VERadizoDataSource *source : m_def->dataSources())
        source->setAvailable(!source->isOpened() || source->hasRows());
}

// Moves a source to its first row. firstRecord() would only move its children, if it has any. A child source starts with
// the first parent record that has rows for it.
void VERadizoDirector::rewind(VERadizoDataSource *source)
{
    VERadizoDataSource *top = source;
    // Climbs to the source that moves by itself. For a child C of B, which is a child of A, A is
    // rewound and C follows through the tree.
    while (top->openRole() == VERadizoDataSource::Child && top->parentDataSource())
        top = top->parentDataSource();
    top->setAvailable(top->rewind());                   // an earlier detail may have read all of it
    refreshChildren(top);
    if (top != source && !source->hasRows())
        nextRecord(source);
}

void VERadizoDirector::refreshChildren(VERadizoDataSource *source)
{
    const VERadizoDataSourceRelation *node = m_relation->find(source);
    // A source that isn't in the tree has no node, and nothing is done.
    for (int row = 0; node && row < node->childCount(); row++)
        m_relation->updateDataSource(VERadizoDataSourceRelation::First, node->child(row));
}

bool VERadizoDirector::goesThrough(VERadizoSection const *detail, VERadizoDataSource const *source) const
{
    // A child source must meet one more condition than the base class asks: it is the detail's
    // secondary source or moves along with the detail's main one.
    return VERadizoAbstractDirector::goesThrough(detail, source)
        && (source->openRole() != VERadizoDataSource::Child || detail->secondaryDataSourceId == source->id()
            || m_relation->movesWith(source, detail->dataSource));
}

void VERadizoDirector::currentRowIsRead(VERadizoDataSource *source)
{
    // With a single row nothing is lost, so there is no warning.
    if (source->openRole() == VERadizoDataSource::Child && currentDetail() && !goesThrough(currentDetail(), source) && source->countRows() > 1) {
        m_report->addWarning(tr("Of %1 only the first record is read: %2 does not go through it. It needs a detail of its own.")
                                 .arg(source->id(), currentDetail()->dataSourceId));
    }
}

bool VERadizoDirector::firstRecord(VERadizoDataSource *source)
{
    // Here and in the other moves, null stands for the source of the current detail.
    return m_relation && m_relation->firstRecord(source ? source : currentDataSource());
}

bool VERadizoDirector::nextRecord(VERadizoDataSource *source)
{
    if (m_currentRow > mostRecordsOfDetail) {
        fatalError(tr("Too much processed data records. Endless loop is probably happening."));
        return false;
    }
    return m_relation && m_relation->nextRecord(source ? source : currentDataSource());
}

bool VERadizoDirector::previousRecord(VERadizoDataSource *source)
{
    return m_relation && m_relation->previousRecord(source ? source : currentDataSource());
}

bool VERadizoDirector::lastRecord(VERadizoDataSource *source)
{
    return m_relation && m_relation->lastRecord(source ? source : currentDataSource());
}

int VERadizoDirector::progressRowCount(VERadizoDataSource *source) const
{
    // Unless there is a single pass, the rows are read twice: 50 rows give a total of 100. A
    // negative row count is taken as 0.
    return qMax(0, source->rowCount()) * (m_passState == SinglePass ? 1 : 2);
}

// Uses the source's own row: m_currentRow also counts the rows of child sources, but rowCount() doesn't.
int VERadizoDirector::progressCurrentRow(VERadizoDataSource *source) const
{
    // The final pass continues where the counting pass ended: of 50 rows, row 10 is reported as 10
    // first and as 60 later.
    return qMax(0, source->currentRow()) + (m_passState == FinalPass ? qMax(0, source->rowCount()) : 0);
}

void VERadizoDirector::emitRowProgress(VERadizoDataSource *source)
{
    const int row = progressCurrentRow(source);
    emit dataRowProgress(source->id(), row);
    emit dataRowProgress(row);
}
