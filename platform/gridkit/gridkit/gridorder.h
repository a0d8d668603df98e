#pragma once
#include "gridrules.h"
#include "gridvalues.h"
#include <QCollator>
#include <QHash>
#include <QSet>
#include <functional>
#include <map>

namespace GridKit {

// Decides what each line of the grid shows: a record, a group's title or its sums. Also calculates the sums. While nothing
// is sorted, filtered or grouped, line n is row n.
//
// An edited record stays where its old values have placed it. rereadRow() only updates the sums; regroupRow() moves the
// record to its new group once it has been written.
class GridOrder
{
public:
    using Reader = std::function<QVariant(int row, int column)>;

    struct Group
    {
        int column;
        int level;
        int first;                                        // place of its first record among the shown ones
        int count;
        QString key;                                      // identifies the group, also after another pass
    };
    struct Line
    {
        enum Kind { None, Record, GroupTitle, GroupSums } kind = None;
        int index = -1;                                   // the row, or the index of the group
    };

    void reset(int rowCount);                             // unsorted; forgets all values
    void arrange(int rowCount, GridRules const &rules, std::vector<int> const &summed, Reader const &read);
    void insertRow(int row, Reader const &read);
    void removeRows(int first, int count);
    void rereadRow(int row, Reader const &read);
    bool regroupRow(int row, Reader const &read);         // true: has moved the row to another group
    void setGroupSums(bool shown);

    int rowCount() const { return m_rowCount; }
    int lineCount() const { return m_arranged ? int(m_lines.size()) : m_rowCount; }
    Line lineAt(int line) const;
    int lineOfRow(int row) const;                         // -1: filtered out, or in a closed group
    int lineOfGroup(QString const &key) const;

    // The records that pass the filter, in their order, including those of closed groups.
    int shownCount() const { return m_arranged ? int(m_shown.size()) : m_rowCount; }
    int shownRow(int place) const { return m_arranged ? m_shown[place] : place; }
    bool isShown(int row) const;

    Group const &group(int index) const { return m_groups[index]; }
    QVariant groupValue(int index) const;
    bool isOpen(int index) const { return !m_closed.contains(m_groups[index].key); }
    void setOpen(int index, bool open);
    void openGroupsOf(int row);

    // Returns a summary of a group, or with -1 of all shown records. Invalid if it needs values that haven't been read.
    QVariant summary(int column, int type, int group) const;

private:
    bool passes(int row) const;
    bool goesBefore(int row, int other) const;
    void buildGroups();
    void buildLines();
    QVariant addUp(GridValues const &values, int type, int first, int count) const;

    int m_rowCount = 0;
    bool m_arranged = false;
    bool m_groupSums = false;
    GridSortRules m_sorting;
    GridFilter m_filter;
    std::vector<int> m_grouped;
    std::map<int, GridValues> m_keys;                     // by column, for sorting and the filter
    std::map<int, GridValues> m_amounts;                  // by column, for the sums
    std::vector<int> m_shown;
    std::vector<Group> m_groups;                          // each group before those inside it
    std::vector<Line> m_lines;
    std::vector<int> m_lineOfRow;
    QSet<QString> m_closed;
    mutable std::map<std::tuple<int, int, int>, QVariant> m_summaries;
    QCollator m_collator;
};

}
