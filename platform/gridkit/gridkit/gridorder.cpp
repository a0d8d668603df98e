/*
 * Turns rules and cell values into the lines of the grid. arrange() reads the values into m_keys
 * and m_amounts, filters and sorts the row numbers into m_shown, and then buildGroups() finds the
 * groups in that list and buildLines() lays out titles, records and sums. Each stage relies on the
 * one before it, so a change of rows runs from m_shown onwards, while opening or closing a group
 * rebuilds just the lines. Sums are calculated when asked for and kept in m_summaries until rows
 * or amounts change.
 */
#include "gridorder.h"
#include <algorithm>

namespace GridKit {

constexpr int InClosedGroup = -1, FilteredOut = -2;       // values in m_lineOfRow

void GridOrder::reset(int rowCount)
{
    // m_closed and m_grouped stay as they are, so that the next arrange() with the same grouped
    // columns finds the same groups closed.
    m_rowCount = rowCount;
    m_arranged = false;
    m_keys.clear();
    m_amounts.clear();
    m_shown = {};
    m_groups = {};
    m_lines = {};
    m_lineOfRow = {};
    m_summaries.clear();
}

void GridOrder::arrange(int rowCount, GridRules const &rules, std::vector<int> const &summed, Reader const &read)
{
    reset(rowCount);
    m_sorting = rules.fullSorting();
    m_filter = rules.filter;
    if (m_grouped != rules.groupedColumns())
        m_closed.clear();
    m_grouped = rules.groupedColumns();

    // Collects the columns of all purposes first, so a column that is sorted, filtered and summed
    // is read once per row. The entries made in m_keys and m_amounts are still empty and only mark
    // which columns belong there.
    std::map<int, GridValues> values;
    for (GridSortRule const &rule : m_sorting)
        m_keys[rule.column] = values[rule.column];
    for (GridFilterCondition const &condition : m_filter)
        m_keys[condition.column] = values[condition.column];
    for (const int column : summed)
        m_amounts[column] = values[column];
    for (int row = 0; row < rowCount && !values.empty(); row++) {
        for (auto &[column, ofColumn] : values)
            ofColumn.push_back(comparedPart(read(row, column)));
    }
    // The amounts are copied before the keys are moved out; in the other order a column in both
    // maps would lose its amounts.
    for (auto &[column, amounts] : m_amounts)
        amounts = values[column];
    for (auto &[column, keys] : m_keys)
        keys = std::move(values[column]);

    m_arranged = !m_keys.empty();
    if (!m_arranged)
        return;
    for (int row = 0; row < rowCount; row++) {
        if (passes(row))
            m_shown.push_back(row);
    }
    // Sorts by the least important rule first. This needs sortRows() to leave rows with equal keys
    // in their order, so that earlier sorts settle the ties of the later ones.
    for (auto rule = m_sorting.rbegin(); rule != m_sorting.rend(); ++rule)
        sortRows(m_shown, m_keys.at(rule->column), rule->order == Descending, m_collator);
    buildGroups();
}

bool GridOrder::passes(int row) const
{
    return std::all_of(m_filter.begin(), m_filter.end(), [&](GridFilterCondition const &condition) {
        return condition.accepts(m_keys.at(condition.column)[row], m_collator);
    });
}

bool GridOrder::goesBefore(int row, int other) const
{
    // The first rule that finds a difference decides. For keys 3 and 8 the comparison is negative:
    // ascending gives true, descending false. Full ties fall back to the row number, so two
    // different rows never count as equal.
    for (GridSortRule const &rule : m_sorting) {
        GridValues const &keys = m_keys.at(rule.column);
        if (const int comparison = compareValues(keys[row], keys[other], m_collator))
            return (comparison < 0) != (rule.order == Descending);
    }
    return row < other;
}

// --- Single rows -------------------------------------------------------------------------------------------------------

void GridOrder::insertRow(int row, Reader const &read)
{
    m_rowCount++;
    m_summaries.clear();
    for (auto *kept : {&m_keys, &m_amounts}) {
        for (auto &[column, values] : *kept)
            values.insert(values.begin() + row, comparedPart(read(row, column)));
    }
    if (!m_arranged)
        return;
    // Rows at or behind the new one move up by one: if row 3 is inserted, 3 becomes 4 and 2 stays.
    // The keys have already moved, so this must precede the search below, which looks them up by
    // row number.
    for (int &shown : m_shown)
        shown += shown >= row;
    if (passes(row))
        m_shown.insert(std::lower_bound(m_shown.begin(), m_shown.end(), row, [this](int a, int b) { return goesBefore(a, b); }), row);
    buildGroups();
}

void GridOrder::removeRows(int first, int count)
{
    m_rowCount -= count;
    m_summaries.clear();
    for (auto *kept : {&m_keys, &m_amounts}) {
        for (auto &[column, values] : *kept)
            values.erase(values.begin() + first, values.begin() + first + count);
    }
    if (!m_arranged)
        return;
    m_shown.erase(std::remove_if(m_shown.begin(), m_shown.end(), [=](int row) { return row >= first && row < first + count; }), m_shown.end());
    // The removed rows are gone from the list by now, so what is above first lies behind the gap.
    // With rows 2 to 4 removed, row 6 becomes 3.
    for (int &shown : m_shown)
        shown -= shown > first ? count : 0;
    buildGroups();
}

void GridOrder::rereadRow(int row, Reader const &read)
{
    // Leaves m_keys alone: m_shown is sorted by them, and insertRow() searches it on that
    // condition.
    for (auto &[column, values] : m_amounts) {
        const QVariant value = comparedPart(read(row, column));
        if (value != values[row] || value.toDouble() != values[row].toDouble())      // QVariant ignores small differences
            m_summaries.clear();
        values[row] = value;
    }
}

bool GridOrder::regroupRow(int row, Reader const &read)
{
    // Compares grouped columns only. A new value in a column that is merely sorted doesn't move
    // the record.
    const bool moves = std::any_of(m_grouped.begin(), m_grouped.end(), [&](int column) {
        return compareValues(m_keys.at(column)[row], comparedPart(read(row, column)), m_collator) != 0;
    });
    if (!moves)
        return false;
    removeRows(row, 1);
    insertRow(row, read);
    return true;
}

// --- Groups and lines --------------------------------------------------------------------------------------------------

void GridOrder::buildGroups()
{
    // One walk through the sorted records finds the groups of all levels. current holds the index
    // of the latest group at each level, and a record is counted in one group per level.
    m_groups.clear();
    const int levels = int(m_grouped.size());
    std::vector<int> current(levels);
    for (int place = 0; levels && place < int(m_shown.size()); place++) {
        // Once a group begins, the levels inside it begin too, even with an equal value: records
        // (x, 1), (x, 2), (y, 2) give x, x/1, x/2, y and y/2. Being true at place 0 also keeps the
        // comparison from looking before the first record.
        bool begins = place == 0;
        for (int level = 0; level < levels; level++) {
            GridValues const &keys = m_keys.at(m_grouped[level]);
            begins = begins || compareValues(keys[m_shown[place]], keys[m_shown[place - 1]], m_collator) != 0;
            if (begins) {
                // The key contains those of the outer groups, so equal values under different
                // titles can be closed separately.
                const QString above = level ? m_groups[current[level - 1]].key : QString();
                current[level] = int(m_groups.size());
                m_groups.push_back({m_grouped[level], level, place, 0, above + QChar(0) + keys[m_shown[place]].toString()});
            }
            m_groups[current[level]].count++;
        }
    }
    buildLines();
}

void GridOrder::buildLines()
{
    m_lines.clear();
    m_lineOfRow.assign(m_rowCount, FilteredOut);
    for (const int row : m_shown)
        m_lineOfRow[row] = InClosedGroup;
    const auto addRecords = [this](int first, int count) {
        for (int place = first; place < first + count; place++) {
            m_lineOfRow[m_shown[place]] = int(m_lines.size());
            m_lines.push_back({Line::Record, m_shown[place]});
        }
    };
    if (m_grouped.empty())
        addRecords(0, int(m_shown.size()));

    std::vector<int> around;                              // the groups that haven't ended yet, the outermost first
    const auto endGroupsFrom = [&](int level) {
        for (; int(around.size()) > level; around.pop_back()) {
            if (m_groupSums)
                m_lines.push_back({Line::GroupSums, around.back()});
        }
    };
    for (int index = 0; index < int(m_groups.size()); index++) {
        Group const &group = m_groups[index];
        // Ends the groups at this level and deeper, the innermost first. What remains in around
        // are the candidates for the outer groups.
        endGroupsFrom(group.level);
        // Skips groups inside a closed one. Its direct children find it closed at the end of
        // around; deeper ones find their parent missing: at level 2 under a closed level 0, around
        // has one entry, and 1 < 2.
        if (int(around.size()) < group.level || (group.level && !isOpen(around.back())))
            continue;
        around.push_back(index);
        m_lines.push_back({Line::GroupTitle, index});
        if (group.level + 1 == int(m_grouped.size()) && isOpen(index))
            addRecords(group.first, group.count);
    }
    endGroupsFrom(0);
}

void GridOrder::setGroupSums(bool shown)
{
    if (std::exchange(m_groupSums, shown) != shown && m_arranged)
        buildLines();
}

GridOrder::Line GridOrder::lineAt(int line) const
{
    if (line < 0 || line >= lineCount())
        return {};
    return m_arranged ? m_lines[line] : Line {Line::Record, line};
}

int GridOrder::lineOfRow(int row) const
{
    if (row < 0 || row >= m_rowCount)
        return -1;
    // Both special values become -1 here; isShown() tells them apart.
    return m_arranged ? qMax(m_lineOfRow[row], -1) : row;
}

int GridOrder::lineOfGroup(QString const &key) const
{
    // A group inside a closed one has no title line, so it isn't found and gives -1.
    const auto line = std::find_if(m_lines.begin(), m_lines.end(), [&](Line const &l) {
        return l.kind == Line::GroupTitle && m_groups[l.index].key == key;
    });
    return line == m_lines.end() ? -1 : int(line - m_lines.begin());
}

bool GridOrder::isShown(int row) const { return row >= 0 && row < m_rowCount && (!m_arranged || m_lineOfRow[row] != FilteredOut); }

QVariant GridOrder::groupValue(int index) const { return m_keys.at(m_groups[index].column)[m_shown[m_groups[index].first]]; }

void GridOrder::setOpen(int index, bool open)
{
    if (open)
        m_closed.remove(m_groups[index].key);
    else
        m_closed.insert(m_groups[index].key);
    buildLines();
}

void GridOrder::openGroupsOf(int row)
{
    if (!isShown(row) || lineOfRow(row) >= 0)
        return;
    // Opens the groups of all levels around the record, as it stays hidden while one of them is
    // closed.
    const int place = int(std::find(m_shown.begin(), m_shown.end(), row) - m_shown.begin());
    for (Group const &group : m_groups) {
        if (place >= group.first && place < group.first + group.count)
            m_closed.remove(group.key);
    }
    buildLines();
}

// --- Sums --------------------------------------------------------------------------------------------------------------

QVariant GridOrder::summary(int column, int type, int group) const
{
    const int first = group < 0 ? 0 : m_groups[group].first, count = group < 0 ? shownCount() : m_groups[group].count;
    if (type == Count)
        return count;
    const auto values = m_amounts.find(column);
    if (values == m_amounts.end())
        return {};
    // Calculated at the first request only. The key holds the group's index, which is valid until
    // the groups are rebuilt, so inserting and removing rows clear this map.
    const auto [known, isNew] = m_summaries.try_emplace({column, type, group});
    if (isNew)
        known->second = addUp(values->second, type, first, count);
    return known->second;
}

QVariant GridOrder::addUp(GridValues const &values, int type, int first, int count) const
{
    long double total = 0;
    int amounts = 0;
    QVariant const *extreme = nullptr;
    for (int place = first; place < first + count; place++) {
        QVariant const &value = values[shownRow(place)];
        if (type == Sum || type == Average) {
            total += value.toDouble();
            // Empty values don't count in an average: 4, empty and 8 give 12 / 2 = 6.
            amounts += !isNothing(value);
        } else if (!isNothing(value) && (!extreme || compareValues(value, *extreme, m_collator) * (type == Minimum ? -1 : 1) > 0)) {
            // For the minimum the sign is turned: if 2 follows 3, the negative comparison becomes
            // positive and 2 takes over. Among equal values the first stays.
            extreme = &value;
        }
    }
    if (type == Minimum || type == Maximum)
        return extreme ? *extreme : QVariant();
    // Without amounts an average is 0 rather than a division by zero.
    return double(type == Average && amounts ? total / amounts : total);
}

}
