#pragma once
#include "gridrules.h"
#include "gridvalues.h"
#include <QCollator>
#include <QHash>
#include <QSet>
#include <functional>
#include <map>

namespace GridKit {

// What stands in each line of the screen, and the sums. While nothing is sorted, filtered or grouped, line n is row n and
// nothing is kept for a row.
//
// A row keeps the place that its values had when they were read, also after an edit: only sums follow at once, and the
// group when the owner says that the row has been written.
class GridOrder
{
public:
    using Reader = std::function<QVariant(int row, int column)>;

    struct Group
    {
        int column;
        int level;
        int first;                                        // its records, among the shown ones
        int count;
        QString key;                                      // the same for the same values, from one pass to the next
    };
    struct Line
    {
        enum Kind { None, Record, GroupTitle, GroupSums } kind = None;
        int index = -1;                                   // the row, or the group
    };

    void reset(int rowCount);                             // unsorted, with nothing kept
    void arrange(int rowCount, GridRules const &rules, std::vector<int> const &summed, Reader const &read);
    void insertRow(int row, Reader const &read);
    void removeRows(int first, int count);
    void rereadRow(int row, Reader const &read);
    bool regroupRow(int row, Reader const &read);         // true: it belonged in another group, where it is now
    void setGroupSums(bool shown);

    int rowCount() const { return m_rowCount; }
    int lineCount() const { return m_arranged ? int(m_lines.size()) : m_rowCount; }
    Line lineAt(int line) const;
    int lineOfRow(int row) const;                         // -1: filtered out, or in a closed group
    int lineOfGroup(QString const &key) const;

    // The records that pass the filter, in their order; those of closed groups too.
    int shownCount() const { return m_arranged ? int(m_shown.size()) : m_rowCount; }
    int shownRow(int place) const { return m_arranged ? m_shown[place] : place; }
    bool isShown(int row) const;

    Group const &group(int index) const { return m_groups[index]; }
    QVariant groupValue(int index) const;
    bool isOpen(int index) const { return !m_closed.contains(m_groups[index].key); }
    void setOpen(int index, bool open);
    void openGroupsOf(int row);

    // Of that group, or with -1 of all shown records. Invalid while the column's values haven't been read.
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
    std::vector<Group> m_groups;                          // each before those inside it
    std::vector<Line> m_lines;
    std::vector<int> m_lineOfRow;
    QSet<QString> m_closed;
    mutable std::map<std::tuple<int, int, int>, QVariant> m_summaries;
    QCollator m_collator;
};

}
