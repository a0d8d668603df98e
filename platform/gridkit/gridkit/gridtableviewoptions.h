/*
 * Stores the display and behaviour options of a view and reports changes through one callback.
 * Most setters pass through the private set(), which compares, stores and then notifies. The
 * setters that switch the menu, column sizing and column moving store silently, and a few others
 * accept a value and discard it. Getters return the stored values and have no side effects.
 */
#pragma once
#include "gridtypes.h"
#include <QBrush>
#include <functional>

class QPixmap;

namespace GridKit {

// Appearance of a view, and what the user may do in it. Heights are in pixels; 0: derived from the font.
class GridTableViewOptions
{
public:
    // The function must be callable, as it is run without a test and an empty std::function would
    // throw. Construction itself doesn't run it.
    explicit GridTableViewOptions(std::function<void()> changed) : m_changed(std::move(changed)) {}

    bool columnsHeader() const { return m_columnsHeader; }
    void setColumnsHeader(bool shown) { set(m_columnsHeader, shown); }
    bool groupsHeader() const { return m_groupsHeader; }  // the panel into which titles are dragged
    void setGroupsHeader(bool shown) { set(m_groupsHeader, shown); }
    QBrush groupsHeaderBrush() const { return m_groupsHeaderBrush; }
    void setGroupsHeaderBrush(QBrush const &brush) { set(m_groupsHeaderBrush, brush); }
    int columnHeight() const { return m_columnHeight; }   // height of one line of titles
    void setColumnHeight(int height) { set(m_columnHeight, height); }
    int cellHeight() const { return m_cellHeight; }
    void setCellHeight(int height) { set(m_cellHeight, height); }
    int groupRowHeight() const { return m_groupRowHeight; }
    void setGroupRowHeight(int height) { set(m_groupRowHeight, height); }
    bool footerSummaryVisible() const { return m_footerSummaryVisible; }
    void setFooterSummaryVisible(bool shown) { set(m_footerSummaryVisible, shown); }
    // A GroupSummaryPlace kept as int, just as gridLines() holds a GridLines value and
    // selectionPolicy() a SelectionPolicy. The setters don't check the range.
    int groupSummaryPlace() const { return m_groupSummaryPlace; }
    void setGroupSummaryPlace(int place) { set(m_groupSummaryPlace, place); }
    int gridLines() const { return m_gridLines; }
    void setGridLines(int lines) { set(m_gridLines, lines); }
    int gridLineWidth() const { return m_gridLineWidth; }
    void setGridLineWidth(int width) { set(m_gridLineWidth, width); }
    QColor gridLineColor() const { return m_gridLineColor; }        // invalid: colour of the style
    void setGridLineColor(QColor const &color) { set(m_gridLineColor, color); }
    bool alternatingRowColors() const { return m_alternatingRowColors; }
    void setAlternatingRowColors(bool alternating) { set(m_alternatingRowColors, alternating); }
    int selectionPolicy() const { return m_selectionPolicy; }
    void setSelectionPolicy(int policy) { set(m_selectionPolicy, policy); }
    bool mainMenuDisabled() const { return m_mainMenuDisabled; }
    // Stores without running the callback, so code that depends on this option has to read it at
    // the moment it is needed. The same holds for column sizing and column moving below.
    void setMainMenuDisabled(bool disabled) { m_mainMenuDisabled = disabled; }
    bool showFocusDecoration() const { return m_showFocusDecoration; }
    void setShowFocusDecoration(bool shown) { set(m_showFocusDecoration, shown); }
    bool columnAutoWidth() const { return m_columnAutoWidth; }      // columns grow to fill the width; they never shrink
    void setColumnAutoWidth(bool automatic) { set(m_columnAutoWidth, automatic); }
    bool columnSizingEnabled() const { return m_columnSizingEnabled; }
    void setColumnSizingEnabled(bool enabled) { m_columnSizingEnabled = enabled; }
    bool columnMovingEnabled() const { return m_columnMovingEnabled; }
    void setColumnMovingEnabled(bool enabled) { m_columnMovingEnabled = enabled; }

    // Stored grids have these properties, but here they have no effect.
    void setWindowsAirSupported(bool) {}
    void setFastScrollEffect(bool) {}
    void setGroupRowStyle(int) {}
    void setRowAutoHeight(bool) {}
    void setModelDecoration(bool) {}

private:
    // T is deduced from both arguments, so the member and the value must have exactly the same
    // type; a bool member with an int value doesn't compile.
    template <typename T> void set(T &option, T const &value)
    {
        // An unchanged value causes no notification: calling setCellHeight(20) twice runs the
        // callback once. It also ends the recursion if the callback sets the same value again.
        if (option == value)
            return;
        // Stored before the call, so that the callback already reads the new value.
        option = value;
        m_changed();
    }

    // It isn't told which option changed, so the receiver has to refresh whatever may depend on
    // any of them. Copying this object copies the function too, and setters of the copy then
    // notify the same receiver.
    std::function<void()> m_changed;
    QBrush m_groupsHeaderBrush;
    // A default QColor is invalid, which selects the colour of the style until one is set.
    QColor m_gridLineColor;
    int m_columnHeight = 0;
    int m_cellHeight = 0;
    int m_groupRowHeight = 0;
    // No sums are shown for groups until a place is chosen, just as the footer starts hidden.
    int m_groupSummaryPlace = NoGroupSummary;
    int m_gridLines = BothLines;
    int m_gridLineWidth = 1;
    int m_selectionPolicy = SingleRow;
    bool m_columnsHeader = true;
    bool m_groupsHeader = true;
    bool m_footerSummaryVisible = false;
    bool m_alternatingRowColors = false;
    bool m_mainMenuDisabled = false;
    bool m_showFocusDecoration = true;
    bool m_columnAutoWidth = false;
    bool m_columnSizingEnabled = true;
    bool m_columnMovingEnabled = true;
};

// Has no effect: the grid uses the application's style and has no background picture.
class GridThemeManager
{
public:
    void setShadeBackground(QPixmap const &) {}
};

}
