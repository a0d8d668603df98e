#pragma once
#include <QColor>
#include <QMetaType>
#include <QPoint>
#include <QVariant>

class QMenu;

// A table whose records users can sort, group, filter and sum. Two rules hold everywhere:
// - A row or column number is always that of the model. Sorting, filters and dragged titles don't change it.
// - The row number -1 means that there is no record: a group's line, the empty area, no focus.
// The values of the enumerations are stored in boxes and in layout files.
namespace GridKit {

class GridColumnBase;
class GridModelDataBinding;

constexpr int ColumnNameRole = Qt::UserRole;              // header data: name by which layout files find a column
enum ViewType { TableView = 1, BandedTableView };
enum SelectionPolicy { SingleRow = 1, SingleCells, MultiRows };
enum SelectionOperator { Deselect = 1, Select };
enum SummaryType { NoSummary = 0, Sum = 1, Minimum = 2, Maximum = 4, Count = 8, Average = 16, AllSummaries = 31 };
enum GroupSummaryPlace { NoGroupSummary = 0, BelowGroup = 3 };
enum GridLines { NoLines, BothLines, HorizontalLines, VerticalLines };
enum FixedKind { NotFixed, FixedLeft, FixedRight };
enum IconApperance { IconHidden, IconOnly, IconLeft, IconRight };
enum SortOrder { Unsorted, Ascending, Descending };
enum HitKind { HitNothing, HitTitle, HitTitleEdge, HitGroupRow, HitBand, HitPanel, HitGroupedTitle, HitSummary, HitCell };
enum GridEditorType {
    AutoEditor, StringEditor, MemoEditor, BlobEditor, NumericEditor, CheckBoxEditor, ComboBoxEditor, TableEditor,
    DateTimeEditor, TimeEditor, DateEditor, PictureEditor, PictureComboBoxEditor, DelegateEditor
};
// Events that can open an editor. Those named "Focused" are for a cell that already had the focus. The "Eating" flags are
// no events: with them an open editor doesn't pass on its own events to the grid.
enum Activation {
    Click = 1, ClickFocused = 2, MousePress = 4, MousePressFocused = 8, DblClick = 16, DblClickFocused = 32,
    KeyboardFocus = 64, KeyPress = 128, Enter = 256, KeyF2 = 512, EatingKeyEvents = 1024, EatingMouseEvents = 2048,
    Opening = DblClick | DblClickFocused | Enter,         // these emit editorStarting() whatever the column's policy
    DefaultActivation = Opening | KeyF2, AlwaysActive = 1023
};
constexpr int CopyAction = 23;

class GridRow
{
public:
    explicit GridRow(int row = -1) : m_row(row) {}
    int modelRowIndex() const { return m_row; }

private:
    int m_row;
};

struct GridHitInfo
{
    HitKind info = HitNothing;
    int line = -1;                                        // line of the whole list, from 0
    int row = -1;
    int column = -1;
};

struct ColumnGroupArgs { GridColumnBase *column; };
struct RowClickEventArgs { GridRow const *row; };         // null if no record was clicked

struct EditorEventArgs
{
    GridRow row;
    GridColumnBase *column;
    int activation;                                       // one flag of Activation
    bool handled = false;                                 // true: the grid opens no editor
};

struct ContextMenuEventArgs
{
    GridHitInfo hitInfo;
    QMenu *contextMenu;                                   // valid until the slot returns
    QPoint globalPos;
    bool handled = false;                                 // true: the grid shows no menu
};

struct SummaryTextEventArgs
{
    GridModelDataBinding const *dataBinding;
    int type;
    QVariant value;
    QString text;                                         // slots may change text and textColor
    QColor textColor;
};
struct SummaryGroupTextEventArgs : SummaryTextEventArgs {};

}

Q_DECLARE_METATYPE(GridKit::ColumnGroupArgs *)
