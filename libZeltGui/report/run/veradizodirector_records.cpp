#include "report/data/veradizodatasourcerelation.h"
#include "report/definition/veradizodef.h"
#include "report/definition/veradizogroup.h"
#include "report/definition/veradizosection.h"
#include "report/evaluation/veradizoevaluator.h"
#include "report/items/veradizoimageitem.h"
#include "veradizo.h"
#include "veradizodirector.h"
#include "veradizosectiondirector.h"
#include <QScopedValueRollback>

// The order matters: group footers are printed before the next record is added to the totals, and group headers
// show the totals without their first record.
bool VERadizoDirector::renderDetailsAndGroups()
{
    const auto stopped = [this] { return isFinished() || hasError(); };
    if (stopped() || (!hasRows(currentDataSource()) && !activateNextDetail()))
        return false;
    VERadizoSection *detail = currentDetail();
    if (!detail->pageBreakExp.isEmpty() && m_evaluator->evaluatePrintWhen(detail->pageBreakExp)) {
        const QScopedValueRollback<bool> breaks(m_breaksBeforeRecord, true);
        beginOnNewPage(false, true);
    }
    if (stopped() || !groupOut(false))
        return false;
    if (!flag(FirstRecord) && !std::exchange(m_flags[SkipVariableUpdate], false))
        updateVariables();
    m_recordPending = true;
    if (!groupIn() || !renderSection(detail)) {
        setFlag(SkipVariableUpdate, true);
        if (!hasError())
            setError(tr("Detail section is too large."));
        return false;
    }
    m_recordPending = false;
    if (stopped())
        return false;
    setFlag(FirstRecord, false);
    m_processState = RowPrinted;
    return leaveRecord(detail);
}

bool VERadizoDirector::leaveRecord(VERadizoSection *detail)
{
    VERadizoDataSource *second = detail->secondaryDataSourceId.isEmpty() ? nullptr : m_def->dataSource(detail->secondaryDataSourceId);
    if (second && m_relation->movesWith(second, detail->dataSource))
        second = nullptr;
    const bool hasMore = second && second->isAvailable() && second->currentRow() + 1 < second->countRows();
    const QVector<int> place = second ? second->place() : QVector<int>();
    const bool stepped = nextRecord();
    const bool goesOn = second && stepped && second->place() == place;      // false: it has started again, for the next parent record
    if (hasMore && !goesOn)
        m_report->addWarning(tr("%1 has more records than %2, beside which it prints: the rest is missing.").arg(second->id(), detail->dataSource->id()));
    if (stepped) {
        m_currentRow++;
        if (goesOn)
            second->setAvailable(m_relation->find(second) ? nextRecord(second) : second->next());
        emitRowProgress(detail->dataSource);
        updateGroups(detail);
        return true;
    }
    setFlag(DataEnded, true);
    if (hasError() || (!detail->groupsClosed && !groupOut(true)))
        return false;
    detail->groupsClosed = true;
    activateNextDetail();
    return true;
}

bool VERadizoDirector::isNextDetail() const
{
    return m_detailIndex + 1 < m_def->details().size();
}

bool VERadizoDirector::activateNextDetail()
{
    do {
        if (!isNextDetail()) {
            countBatchRecordAlone();
            finish();
            lastRecord();                               // the report footer shows it
            return false;
        }
        m_currentRow = 0;
        m_detailIndex++;
        if (VERadizoDataSource *source = currentDataSource(); source && source->isOpened())
            rewind(source);
    } while (!hasRows(currentDataSource()));

    VERadizoSection *detail = currentDetail();
    emit dataRowCount(progressRowCount(detail->dataSource));
    detail->groupsClosed = false;
    resetVariables(CurrentDataSourceVariables);
    initGroupStacks();
    updateGroups(detail);
    if (detail->startsOnNewPage && m_evaluator->evaluatePrintWhen(detail->printWhen))
        beginOnNewPage(false, false);
    setFlag(DataEnded, false);
    setFlag(FirstRecord, false);
    return true;
}

// Adds a batch record to the totals if no detail has printed a row for it: its amounts are printed all the same.
void VERadizoDirector::countBatchRecordAlone()
{
    if (!m_batchDataSource || !flag(FirstRecord))
        return;
    updateVariables();
    m_recordPending = true;                             // only the report footer prints it
}

void VERadizoDirector::initGroupStacks()
{
    m_activeGroups.clear();
    m_waitingGroups.clear();
    if (!currentDetail())
        return;
    for (VERadizoGroup *group : qAsConst(currentDetail()->groups)) {
        for (VERadizoSection *section : {group->header(), group->footer()}) {
            if (section)
                section->printLock = false;
        }
        group->setInitialPrintDone(false);
        group->reset();
        m_waitingGroups.prepend(group);
    }
}

void VERadizoDirector::updateGroups(VERadizoSection *detail)
{
    if (!detail)
        return;
    bool outerChanged = false;
    for (VERadizoGroup *group : qAsConst(detail->groups)) {
        if (!m_evaluator->evaluateGroup(group)) {
            fatalError(tr("Invalid group column or expression: %1\nGroup ID: %2\nValue: %3")
                           .arg(group->expression(), group->groupId(), group->value()));
            continue;
        }
        outerChanged = outerChanged || group->isGroupChanged();
        group->setGroupChanged(outerChanged);
    }
}

bool VERadizoDirector::renderGroupSection(VERadizoSection *section, VERadizoGroup *group)
{
    if (!renderSection(section, group) && !hasError())
        sectionSizeError(section);
    return !hasError();
}

bool VERadizoDirector::groupOut(bool final)
{
    // Unless this is the end, the current row already belongs to the next group.
    const QScopedValueRollback<int> rowOfFooter(m_currentRow, final ? m_currentRow : m_currentRow - 1);
    while (!m_activeGroups.isEmpty() && (final || m_activeGroups.top()->isGroupChanged())) {
        VERadizoGroup *group = m_activeGroups.top();
        if (!renderGroupSection(group->footer(), group))
            return false;
        m_waitingGroups.push(m_activeGroups.pop());
        resetGroup(group);
    }
    return true;
}

// True if the group must start a new page. Also if its header may not stand alone, and the next inner group starts a page.
bool VERadizoDirector::startsNewPage(VERadizoGroup const *group) const
{
    if (group->startsOnNewPage() ? group->initialPrintDone() || m_def->reportHeader()
                                 : group->initialPrintDone() && !group->pageBreakExp().isEmpty() && m_evaluator->evaluatePrintWhen(group->pageBreakExp()))
        return true;
    QList<VERadizoGroup *> const &groups = group->detail()->groups;
    const int inner = groups.indexOf(const_cast<VERadizoGroup *>(group)) + 1;
    return group->header() && group->header()->notAlone && inner < groups.size() && startsNewPage(groups.at(inner));
}

bool VERadizoDirector::groupIn()
{
    bool pageBroken = false;
    while (!m_waitingGroups.isEmpty() && m_waitingGroups.top()->isGroupChanged()) {
        VERadizoGroup *group = m_waitingGroups.top();
        updateGroupDataSources(group->groupId());
        if (!pageBroken && startsNewPage(group)) {
            beginOnNewPage(true, true);
            pageBroken = true;
        }
        variableCorrections(true, GroupHeaderCorrection);
        const bool rendered = renderGroupSection(group->header(), group);
        variableCorrections(false, GroupHeaderCorrection);
        if (!rendered)
            return false;
        m_activeGroups.push(m_waitingGroups.pop());
        group->setInitialPrintDone(true);
    }
    return true;
}

void VERadizoDirector::resetGroup(VERadizoGroup *group)
{
    if (!group)
        return;
    if (group->header())
        group->header()->printLock = false;
    if (m_lastRenderedSection == group->header())       // the next header belongs to another group
        m_lastRenderedSection = nullptr;
    for (QString const &id : group->resetVarList().split(QLatin1Char(','))) {
        if (VERadizoVariable *variable = m_def->variable(id))
            variable->reset();
    }
}

// Does nothing while the first record is waiting to be printed: its own headers are still to come.
bool VERadizoDirector::renderRepeatedGroupHeaders()
{
    if (m_pageNum <= 1 || (flag(FirstRecord) && m_recordPending))
        return true;
    for (VERadizoGroup *group : qAsConst(m_activeGroups)) {
        if (!group->repeatHeaderOnNextPage() || !group->header())
            continue;
        if (!renderGroupSection(group->header(), nullptr))
            return false;
        group->header()->printLock = true;
    }
    return true;
}

// Repeats group headers on a page that begins before a new record. The footer of a group that has ended with the last
// record is printed first on this page, so its header is repeated too. Not if it prints no footer.
void VERadizoDirector::repeatHeadersBeforeRecord()
{
    const QScopedValueRollback<QStack<VERadizoGroup *>> active(m_activeGroups);
    const auto ends = [this] { return !m_activeGroups.isEmpty() && m_activeGroups.top()->isGroupChanged(); };
    bool steppedBack = ends() && option()->isDataTrimming() && previousRecord();
    while (ends() && !printsFooter(m_activeGroups.top()))
        m_activeGroups.pop();
    if (steppedBack && !ends())
        steppedBack = !nextRecord();
    renderRepeatedGroupHeaders();
    if (steppedBack)
        nextRecord();
}

bool VERadizoDirector::printsFooter(VERadizoGroup *group)
{
    const QScopedValueRollback<int> rowOfFooter(m_currentRow, m_currentRow - 1);
    VERadizoSectionDirector footer(this, group->footer(), group);
    footer.setSecondAttempt(true);                      // so that evaluating its condition moves no record
    return group->footer() && footer.isWanted();
}

void VERadizoDirector::setGroupHeaderPrintLocks(bool locked)
{
    if (!currentDetail())
        return;
    for (VERadizoGroup *group : qAsConst(currentDetail()->groups)) {
        if (group->header())
            group->header()->printLock = locked;
    }
}

void VERadizoDirector::updateVariables()
{
    for (VERadizoVariable *variable : m_def->orderedVariables()) {
        if (m_evaluator->evaluateVariable(variable))
            continue;
        const QString message = tr("Variable error in %1").arg(variable->id());
        if (option()->variableErrorAlert())
            fatalError(message);
        else if (!variable->value().isValid())          // else the column is missing only for this record
            m_report->addWarning(message);
    }
}

// While a page is open, totals of page scope are kept: they include everything on the
// page, also from other details or reports.
void VERadizoDirector::resetVariables(VariableResetMode mode)
{
    m_evaluator->beginList();
    for (VERadizoVariable *variable : m_def->orderedVariables()) {
        variable->beginList();
        const bool keepsTotal = m_pageOpen && variable->scope() == VERadizoVariable::Page;
        if (keepsTotal && mode == AllVariables)
            variable->forgetRecords();                  // the next report's records have the same places
        if (!keepsTotal && (mode == AllVariables || variable->relatedDataSource() == currentDataSource()))
            variable->reset();
    }
}

// Corrects the variables of all data sources, so that a record counts on the page where it is printed.
void VERadizoDirector::variableCorrections(bool begin, int id)
{
    if (m_openCorrection != (begin ? NoCorrection : id))
        return;
    m_openCorrection = begin ? id : NoCorrection;
    for (VERadizoVariable *variable : m_def->orderedVariables())
        variable->correction(begin ? VERadizoVariable::Withdraw : VERadizoVariable::Reapply);
}

void VERadizoDirector::updateCurrentDetailItems()
{
    if (!currentDetail())
        return;
    for (VERadizoItem *item : qAsConst(currentDetail()->items))
        item->updateValue(output(), m_evaluator);
}

void VERadizoDirector::resetImagesAll()
{
    for (VERadizoSection *section : m_def->sections()) {
        if (section->type != VERadizoSection::Detail)
            resetImages(section);
    }
}

void VERadizoDirector::resetImages(VERadizoSection *section)
{
    const auto isImage = [](VERadizoItem *item) { return item->objectType() == VERadizoItem::Image; };
    if (const auto image = std::find_if(section->items.cbegin(), section->items.cend(), isImage); image != section->items.cend())
        static_cast<VERadizoImageItem *>(*image)->resetImage();
}
