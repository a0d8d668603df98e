#pragma once
#include "gridorder.h"
#include "gridselection.h"
#include <QTimer>
#include <optional>

namespace GridKit {

// Keeps the rules for sorting, filter, groups and sums, and applies them. That takes a pass, which reads values of all
// records. Changes made in the same turn of the event loop share one pass. The pass waits while the grid is hidden.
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

    // For slots of aboutToBeChanged():
    int changes() const;                                  // reasons for the pass: flags of Change
    std::vector<int> neededColumns() const;               // columns whose values the pass will read
    // Cancels the pass. The grid returns to the rules of the last pass, or to none after a reset. Models also call this
    // function if they can't read a value that would be kept: the row then keeps its amounts and its group.
    void cancel() { m_cancelled = true; }
    bool isReadingValues() const { return m_reading; }    // true: the grid keeps the values: return no placeholders
    QVariant valueAt(int row, int column);                // reads a value while isReadingValues() is true

    void requestPass();
    void requestSums();                                   // values may have changed: updates the sums in small steps, without sorting
    void runPendingPass();                                // runs the pass now; may handle events
    void regroupRow(int row);                             // the row was written: moves it to the group of its new values

signals:
    void aboutToBeChanged();
    void changed();                                       // also after a cancelled pass

private:
    friend class GridViewBase;                            // reports changes of the model; opens and closes groups

    std::vector<int> summedColumns() const;
    GridOrder::Reader reader();
    bool rereadRow(int row);                              // false: can't be read now; the sums keep its old values
    void rereadSome();
    void takeBack();
    void rowsReset();
    void optionsChanged();

    GridViewBase *m_view;
    GridSelection m_selection;
    GridOrder m_order;
    GridRules m_rules;
    std::optional<GridRules> m_applied;                   // the rules that m_order follows; none after a reset
    std::vector<int> m_summed;                            // the columns whose values m_order keeps for sums
    QTimer m_rereading;
    int m_nextToReread = 0;
    int m_leftToReread = 0;
    bool m_pending = false;
    bool m_inPass = false;
    bool m_cancelled = false;
    bool m_reading = false;
};

}
