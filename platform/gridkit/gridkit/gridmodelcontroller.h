#pragma once
#include "gridorder.h"
#include "gridselection.h"
#include <QTimer>
#include <optional>

namespace GridKit {

// Keeps the rules and puts them to work. That takes a pass over all records, one for all that is asked in a turn of the
// event loop, and none while the grid is hidden.
class GridModelController : public QObject
{
    Q_OBJECT
public:
    enum Change { SortingChanged = 1, SummaryChanged = 2, FilterChanged = 4 };

    explicit GridModelController(GridViewBase *view);

    GridSelection *selection() { return &m_selection; }
    void clearSelect();

    GridSortRules const &sortRules() const { return m_rules.sorting; }
    void setSortRules(GridSortRules const &rules);
    GridFilter const &filter() const { return m_rules.filter; }
    void setFilter(GridFilter const &filter);
    GridColumnRules const &rulesOf(int column) const { return m_rules.columns[column]; }
    void setRule(int column, int GridColumnRules::*rule, int value);
    std::vector<int> groupedColumns() const { return m_rules.groupedColumns(); }

    // For whoever hears aboutToBeChanged().
    int changes() const;                                  // what the pass is for
    std::vector<int> neededColumns() const;               // of which it will read every value
    // The grid stays as it was; after a reset that is without rules. Also for a model that can't give a value to keep.
    void cancel() { m_cancelled = true; }
    bool isReadingValues() const { return m_reading; }    // values to keep: no placeholder will do
    QVariant valueAt(int row, int column);                // read as those are

    void requestPass();
    void requestSums();                                   // any value may have changed: sums follow bit by bit, nothing moves
    void runPendingPass();                                // at once; it may run events
    void regroupRow(int row);                             // it has been written: it goes to the group that it names now

signals:
    void aboutToBeChanged();
    void changed();                                       // also after a cancelled pass

private:
    friend class GridViewBase;                            // tells of the model's changes, and opens and closes groups

    std::vector<int> summedColumns() const;
    GridOrder::Reader reader();
    bool rereadRow(int row);                              // false: it can't be read, and its amounts stay
    void rereadSome();
    void takeBack();
    void rowsReset();
    void optionsChanged();

    GridViewBase *m_view;
    GridSelection m_selection;
    GridOrder m_order;
    GridRules m_rules;
    std::optional<GridRules> m_applied;                   // those that m_order follows; none after a reset
    std::vector<int> m_summed;                            // the columns whose values it keeps for sums
    QTimer m_rereading;
    int m_nextToReread = 0;
    int m_leftToReread = 0;
    bool m_pending = false;
    bool m_inPass = false;
    bool m_cancelled = false;
    bool m_reading = false;
};

}
