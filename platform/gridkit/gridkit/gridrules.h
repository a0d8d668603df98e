#pragma once
#include "gridtypes.h"
#include <vector>

class QCollator;

// What the user asks of the records. Plain values, so that a cancelled pass can put the old ones back.
namespace GridKit {

struct GridSortRule
{
    int column;
    int order;
    bool operator==(GridSortRule const &other) const { return column == other.column && order == other.order; }
};

// The first rule decides first.
struct GridSortRules : std::vector<GridSortRule>
{
    int count() const { return int(size()); }
    int orderOf(int column) const;
    void setOrder(int column, int order);                 // a column that has a rule keeps its place; Unsorted drops it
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
    GridSortRules fullSorting() const;                    // the grouped columns, then the rules of the others
    void insertColumns(int first, int count);
    void removeColumns(int first, int count);
};

}
