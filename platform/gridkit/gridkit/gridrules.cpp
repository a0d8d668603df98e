/*
 * Looks up and edits the rules for sorting, filtering and grouping, and keeps them in step with
 * the model's columns. groupedColumns() derives the order of the groups from the column rules, and
 * fullSorting() puts those columns ahead of the user's sorting. insertColumns() and
 * removeColumns() change the column list and then renumber the sorting and filter rules, which
 * refer to columns by number.
 */
#include "gridrules.h"
#include "gridcolumnbase.h"
#include "gridvalues.h"
#include <algorithm>

namespace GridKit {

int GridSortRules::orderOf(int column) const
{
    const auto rule = std::find_if(begin(), end(), [column](GridSortRule const &r) { return r.column == column; });
    return rule == end() ? Unsorted : rule->order;
}

void GridSortRules::setOrder(int column, int order)
{
    const auto rule = std::find_if(begin(), end(), [column](GridSortRule const &r) { return r.column == column; });
    // Any value other than these two counts as unsorted and removes the rule.
    const bool sorted = order == Ascending || order == Descending;
    if (rule == end() && sorted)
        push_back({column, order});
    else if (sorted)
        rule->order = order;
    else if (rule != end())
        erase(rule);
}

bool GridFilterCondition::accepts(QVariant const &value, QCollator const &collator) const
{
    const auto text = [](QVariant const &v) { return GridEditorRepository().valueToText(v); };
    switch (op) {
    case Equal: return compareValues(value, operand, collator) == 0;
    case NotEqual: return compareValues(value, operand, collator) != 0;
    case Contains: return text(value).contains(text(operand), Qt::CaseInsensitive);
    case BeginsWith: return text(value).startsWith(text(operand), Qt::CaseInsensitive);
    // A value that counts as nothing comes before numbers and texts, so "less than 5" also accepts
    // an empty cell.
    case Less: return compareValues(value, operand, collator) < 0;
    case Greater: return compareValues(value, operand, collator) > 0;
    case Empty: return isNothing(value);
    }
    // Reached only by an operator outside the enumeration; such a condition hides no record.
    return true;
}

bool GridFilter::concerns(int column) const
{
    return std::any_of(begin(), end(), [column](GridFilterCondition const &c) { return c.column == column; });
}

std::vector<int> GridRules::groupedColumns() const
{
    std::vector<int> grouped;
    for (int i = 0; i < int(columns.size()); i++) {
        if (columns[i].groupIndex >= 0)
            grouped.push_back(i);
    }
    // With group indexes 1, -1, 0 the list is 0, 2 before sorting and 2, 0 after it. Columns with
    // equal indexes stay in model order.
    std::stable_sort(grouped.begin(), grouped.end(), [this](int a, int b) { return columns[a].groupIndex < columns[b].groupIndex; });
    return grouped;
}

GridSortRules GridRules::fullSorting() const
{
    GridSortRules full;
    for (const int column : groupedColumns())
        full.setOrder(column, Ascending);
    // A rule for a grouped column changes only its direction, since setOrder() keeps its place.
    // With column 3 grouped, the rules "1 ascending, 3 descending" become "3 descending, 1
    // ascending".
    for (GridSortRule const &rule : sorting)
        full.setOrder(rule.column, rule.order);
    return full;
}

// Adapts rules to added or removed columns: column numbers from first on change by shift. If it is negative,
// the rules of the removed columns are deleted.
template <typename Rules> static void shiftColumns(Rules &rules, int first, int shift)
{
    // Removing two columns from 3 on gives shift -2: rules for 3 and 4 go, and 5 becomes 3. With a
    // positive shift the range is empty. The deletion must precede the renumbering, which would
    // otherwise turn 3 into 1.
    const auto gone = [=](auto const &rule) { return rule.column >= first && rule.column < first - shift; };
    rules.erase(std::remove_if(rules.begin(), rules.end(), gone), rules.end());
    for (auto &rule : rules)
        rule.column += rule.column >= first ? shift : 0;
}

void GridRules::insertColumns(int first, int count)
{
    // first may equal the number of columns, which appends, but must not exceed it.
    columns.insert(columns.begin() + first, count, GridColumnRules());
    shiftColumns(sorting, first, count);
    shiftColumns(filter, first, count);
}

void GridRules::removeColumns(int first, int count)
{
    // The whole range must exist, as nothing is clamped here.
    columns.erase(columns.begin() + first, columns.begin() + first + count);
    shiftColumns(sorting, first, -count);
    shiftColumns(filter, first, -count);
}

}
