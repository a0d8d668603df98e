/*
 * Applies rules for sorting, filter, groups and sums to m_order, in passes that are requested at
 * once and run later. A setter stores its rule in m_rules and asks for a pass; runPendingPass()
 * announces it, lets slots cancel it, then has m_order read and arrange the values. m_applied
 * holds the rules m_order follows, so comparing it with m_rules tells why a pass is due. Changed
 * amounts take another path: a timer rereads them row by row in short slices, without moving
 * records.
 */
#include "gridmodelcontroller.h"
#include "grid.h"
#include "gridviewbase.h"
#include <QElapsedTimer>
#include <QPointer>
#include <QScopeGuard>
#include <QScopedValueRollback>
#include <QTimer>
#include <set>

namespace GridKit {

GridModelController::GridModelController(GridViewBase *view)
    : QObject(view), m_view(view), m_selection(view)
{
    connect(&m_rereading, &QTimer::timeout, this, &GridModelController::rereadSome);
}

void GridModelController::clearSelect() { m_view->deselectAll(); }

void GridModelController::setSortRules(GridSortRules const &rules)
{
    if (std::exchange(m_rules.sorting, rules) != rules)
        requestPass();
}

void GridModelController::setFilter(GridFilter const &filter)
{
    if (std::exchange(m_rules.filter, filter) != filter)
        requestPass();
}

void GridModelController::setRule(int column, int GridColumnRules::*rule, int value)
{
    // The new value is already stored when the old one is compared. Only a change of groupIndex
    // forces a pass here; for a summary, optionsChanged() asks for one if values are lacking.
    if (std::exchange(m_rules.columns[column].*rule, value) == value)
        return;
    if (rule == &GridColumnRules::groupIndex)
        requestPass();
    optionsChanged();
    m_view->invalidate();
}

// Returns the columns whose values are needed for sums. A count needs none, nor does a sum that isn't shown.
std::vector<int> GridModelController::summedColumns() const
{
    const bool footer = m_view->options().footerSummaryVisible();
    const bool groups = m_view->options().groupSummaryPlace() != NoGroupSummary && !groupedColumns().empty();
    std::vector<int> summed;
    for (int column = 0; column < int(m_rules.columns.size()); column++) {
        GridColumnRules const &rules = rulesOf(column);
        if ((footer && (rules.footerSummary & ~Count)) || (groups && (rules.groupSummary & ~Count)))
            summed.push_back(column);
    }
    return summed;
}

std::vector<int> GridModelController::neededColumns() const
{
    const std::vector<int> summed = summedColumns();
    // The set merges a column that is both sorted and summed, say, and puts the result in
    // ascending order.
    std::set<int> columns(summed.begin(), summed.end());
    for (GridSortRule const &rule : m_rules.fullSorting())
        columns.insert(rule.column);
    for (GridFilterCondition const &condition : m_rules.filter)
        columns.insert(condition.column);
    return {columns.begin(), columns.end()};
}

int GridModelController::changes() const
{
    // After a reset no rules are applied, so the present ones are compared with empty rules.
    const GridRules before = m_applied.value_or(GridRules());
    const bool sorting = before.fullSorting() != m_rules.fullSorting() || before.groupedColumns() != groupedColumns();
    return (sorting ? SortingChanged : 0) | (before.filter != filter() ? FilterChanged : 0)
        | (m_summed != summedColumns() ? SummaryChanged : 0);
}

// --- The pass ----------------------------------------------------------------------------------------------------------

void GridModelController::requestPass()
{
    m_pending = true;
    QTimer::singleShot(0, this, [this] {
        if (m_view->grid()->isVisible())
            runPendingPass();
    });
}

// Reads all rows once more, beginning at the present one: if each request began at the first row,
// frequent requests would never reach the last rows.
void GridModelController::requestSums()
{
    m_leftToReread = m_order.rowCount();
    // With an interval of 0 the timer fires once the waiting events are handled, so input and
    // painting go on between slices.
    m_rereading.start(0);
}

bool GridModelController::rereadRow(int row)
{
    if (row >= m_order.rowCount())
        return true;
    // Clears the flag for this read alone and restores it on return. The amounts are collected
    // before m_order is touched, so a cancelled read leaves the row's old amounts complete.
    const QScopedValueRollback<bool> own(m_cancelled, false);
    std::map<int, QVariant> amounts;
    for (const int column : m_summed)
        amounts[column] = valueAt(row, column);
    if (!m_cancelled)
        m_order.rereadRow(row, [&amounts](int, int column) { return amounts[column]; });
    return !m_cancelled;
}

void GridModelController::regroupRow(int row)
{
    if (m_pending || m_inPass || !m_applied || m_applied->groupedColumns().empty() || row < 0 || row >= m_order.rowCount())
        return;
    const QScopedValueRollback<bool> own(m_cancelled, false);
    // regroupRow() takes the row out and inserts it again, which reads every column m_order keeps.
    // m_summed is added because it may still hold columns that are no longer summed.
    std::vector<int> columns = neededColumns();
    columns.insert(columns.end(), m_summed.begin(), m_summed.end());
    std::map<int, QVariant> values;
    for (const int column : columns)
        values[column] = valueAt(row, column);
    if (!m_cancelled && m_order.regroupRow(row, [&values](int, int column) { return values[column]; }))
        m_view->orderChanged();
}

void GridModelController::rereadSome()
{
    constexpr int slice = 10;                             // milliseconds
    QElapsedTimer clock;
    clock.start();
    for (; m_leftToReread > 0 && !m_inPass && !m_summed.empty() && m_order.rowCount() > 0; m_leftToReread--) {
        // Returning leaves the timer running, so the next timeout goes on at m_nextToReread.
        // Leaving the loop in another way stops the timer.
        if (clock.hasExpired(slice))
            return;
        // Wraps round at the end, also if rows have been removed meanwhile: with 5 rows, 5 becomes
        // 0.
        m_nextToReread %= m_order.rowCount();
        if (!rereadRow(m_nextToReread))
            break;
        m_nextToReread++;
    }
    m_rereading.stop();
    m_view->grid()->viewport()->update();
}

QVariant GridModelController::valueAt(int row, int column)
{
    const QScopedValueRollback<bool> reading(m_reading, true);
    QAbstractItemModel const *model = m_view->model();
    return model->data(model->index(row, column));
}

GridOrder::Reader GridModelController::reader()
{
    return [this](int row, int column) { return valueAt(row, column); };
}

void GridModelController::runPendingPass()
{
    if (!m_pending || m_inPass || !m_view->model())
        return;
    m_view->closeEditor();
    const QPointer<GridModelController> alive(this);
    m_inPass = true;
    m_cancelled = false;
    // Runs at each return below, so changed() also follows a cancelled pass. Slots of
    // aboutToBeChanged() may delete this object, hence the check of alive.
    const auto end = qScopeGuard([&] {
        if (!alive)
            return;
        m_inPass = m_pending = false;
        emit changed();
        m_view->orderChanged();
    });
    emit aboutToBeChanged();
    if (!alive || !m_view->model())
        return;
    if (m_cancelled) {
        takeBack();
        if (m_leftToReread > 0)                           // the pass has interrupted the sums
            requestSums();
        return;
    }
    m_leftToReread = 0;
    m_summed = summedColumns();
    m_order.arrange(m_view->model()->rowCount(), m_rules, m_summed, reader());
    m_applied = m_rules;
}

void GridModelController::takeBack()
{
    if (m_applied) {
        m_rules = *m_applied;
        return;
    }
    m_rules.sorting.clear();
    m_rules.filter.clear();
    // Without earlier rules to return to, drops whatever needs values: the groups, and footer
    // summaries other than Count. Group summaries can stay, as they need none without groups.
    for (GridColumnRules &rules : m_rules.columns)
        rules = {-1, rules.footerSummary & Count, rules.groupSummary};
    m_applied = m_rules;
}

void GridModelController::rowsReset()
{
    m_order.reset(m_view->model() ? m_view->model()->rowCount() : 0);
    m_selection.clear();
    m_summed.clear();
    m_applied.reset();
    // If no rule needs values, there is nothing to read and the rules count as applied at once.
    if (neededColumns().empty())
        m_applied = m_rules;
    else
        requestPass();
}

void GridModelController::optionsChanged()
{
    m_order.setGroupSums(m_view->options().groupSummaryPlace() != NoGroupSummary);
    const std::vector<int> summed = summedColumns();
    // Both lists are ascending, as std::includes requires. With {2, 5} kept, showing {2} needs no
    // pass, but {2, 7} does, as column 7 hasn't been read.
    if (!std::includes(m_summed.begin(), m_summed.end(), summed.begin(), summed.end()))
        requestPass();
    else if (m_applied && !m_pending)
        m_applied = m_rules;
}

}
