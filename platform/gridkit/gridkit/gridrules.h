#pragma once
#include "gridtypes.h"
#include <vector>

class QCollator;

// The rules that the user has chosen for sorting, filter, groups and sums. Plain values, so that
// a cancelled pass can restore the old ones.
namespace GridKit {

struct GridSortRule
{
    int column;
    int order;
    bool operator==(GridSortRule const &other) const { return column == other.column && order == other.order; }
};

// Each rule only decides between records that are equal by the rules before it.
struct GridSortRules : std::vector<GridSortRule>
{
    int count() const { return int(size()); }
    int orderOf(int column) const;
    void setOrder(int column, int order);                 // an existing rule keeps its place; Unsorted removes it
};

struct GridFilterCondition
{
    enum Operator { Equal, NotEqual, Contains, BeginsWith, Less, Greater, Empty };
    int column;
    Operator op;
    QVariant operand;

    bool accepts(QVariant const &value, QCollator const &collator) const;
    bool operator==(GridFilterCondition const &other) const { return column == other.column && op == other.op && operand == other.operand; }
};

// A record is shown when it meets all the conditions.
struct GridFilter : std::vector<GridFilterCondition>
{
    bool isActive() const { return !empty(); }
    bool concerns(int column) const;
};

struct GridColumnRules
{
    int groupIndex = -1;
    int footerSummary = NoSummary;
    int groupSummary = NoSummary;
};

struct GridRules
{
    GridSortRules sorting;
    GridFilter filter;
    std::vector<GridColumnRules> columns;

    std::vector<int> groupedColumns() const;              // the outermost first
    GridSortRules fullSorting() const;                    // first by the grouped columns, then by the other rules
    void insertColumns(int first, int count);
    void removeColumns(int first, int count);
};

}
