#pragma once
#include "gridtableviewoptions.h"
#include <QAbstractItemView>
#include <QDeadlineTimer>
#include <QPointer>
#include <memory>

class QIdentityProxyModel;

namespace GridKit {

class GridViewBase;

// The grid's widget. Delegates see its model(), a proxy with the rows and columns of the view's model. Uses the scroll bars
// and editors of QAbstractItemView, but not its focus and selection: those are in GridViewBase.
class Grid : public QAbstractItemView
{
    Q_OBJECT
public:
    explicit Grid(QWidget *parent = nullptr);
    ~Grid() override;

    int viewType() const { return m_viewType; }
    void setViewType(int type);                           // another type: deletes the view, its columns and bands
    GridViewBase *rootView() const { return m_view; }
    GridThemeManager *themeManager() { return &m_theme; }

    // --- Layout files (grid_layout.cpp). If reading fails, what was read before stays applied ---
    bool saveLayoutToFile(QString const &path, QString *error = nullptr);
    bool saveLayoutToDevice(QIODevice *device);
    bool loadLayoutFromFile(QString const &path);
    bool loadLayoutFromDevice(QIODevice *device);

    // Rectangles in the viewport. visualRect() and lineRect() return an empty one for a cell or line that is out of sight.
    QRect visualRect(QModelIndex const &index) const override;
    QRect lineRect(int line) const;
    QRect titleRect(int column) const;
    GridHitInfo hitTest(QPoint const &point) const;
    QModelIndex indexAt(QPoint const &point) const override;
    void scrollTo(QModelIndex const &index, ScrollHint hint = EnsureVisible) override;
    void selectAll() override;
    QSize sizeHint() const override;

    static QString summaryText(int type, QString const &value);

    // True: the key is Up or Down and moves to another record, even from an open editor, where it would change the value.
    // False for all keys if the column's policy has EatingKeyEvents.
    bool takesFromEditor(QKeyEvent const &event) const;

protected:
    // Unused: focus and selection are in GridViewBase.
    QModelIndex moveCursor(CursorAction, Qt::KeyboardModifiers) override { return {}; }
    void setSelection(QRect const &, QItemSelectionModel::SelectionFlags) override {}
    QRegion visualRegionForSelection(QItemSelection const &) const override { return {}; }

    int horizontalOffset() const override;
    int verticalOffset() const override { return topLine(); }
    bool isIndexHidden(QModelIndex const &index) const override;
    void updateGeometries() override;
    void scrollContentsBy(int dx, int dy) override;
    void paintEvent(QPaintEvent *event) override;
    void resizeEvent(QResizeEvent *event) override;
    void showEvent(QShowEvent *event) override;
    void changeEvent(QEvent *event) override;

    // --- Mouse (grid_mouse.cpp) ---
    void mousePressEvent(QMouseEvent *event) override;
    void mouseMoveEvent(QMouseEvent *event) override;
    void mouseReleaseEvent(QMouseEvent *event) override;
    void mouseDoubleClickEvent(QMouseEvent *event) override;
    // --- Keys and editors (grid_keys.cpp) ---
    void keyPressEvent(QKeyEvent *event) override;
    bool focusNextPrevChild(bool next) override;
    void inputMethodEvent(QInputMethodEvent *event) override;
    QVariant inputMethodQuery(Qt::InputMethodQuery query) const override;
    void focusInEvent(QFocusEvent *event) override;
    void focusOutEvent(QFocusEvent *event) override;
    void closeEditor(QWidget *editor, QAbstractItemDelegate::EndEditHint hint) override;
    // --- Menu (grid_menu.cpp) ---
    void contextMenuEvent(QContextMenuEvent *event) override;

private:
    friend class GridPainter;
    friend class GridViewBase;

    void setSourceModel(QAbstractItemModel *model);
    QRect bodyRect() const;                               // the area of the lines, below the titles
    int lineHeight(int line) const;
    int topLine() const;
    int linesOnScreen() const;                            // number of whole lines, at least 1
    int topLineToShow(int line) const;                    // the top line if the given one is the last in sight
    void scrollToLine(int line);
    void scrollToColumn(int column);
    void copySelection();

    GridHitInfo hitTitles(QPoint const &point) const;
    void pressLine(GridHitInfo const &hit, QMouseEvent const *event);
    void beginSizing(int column);
    void dropTitle(QPoint const &point);
    void cycleSorting(int column, bool further);
    void paintDraggedTitle(QPainter &painter);

    bool moveByKey(QKeyEvent const *event);
    bool groupKey(int key);
    void stepLine(int steps, Qt::KeyboardModifiers modifiers);
    bool stepColumn(int step);                            // false: no further column
    void editNext(int step);
    bool activate(int activation, QEvent *typed = nullptr);                  // activates the focused cell; false: no effect
    bool openEditor(QModelIndex const &index, QEvent *typed);
    void commitEditor();
    void dropEditor();

    void addSortingEntries(QMenu &menu, GridColumnBase *column);
    void addFilterEntries(QMenu &menu, GridColumnBase *column, int row);
    void addSummaryEntries(QMenu &menu, GridColumnBase *column);
    void addColumnEntries(QMenu &menu, GridColumnBase *column);
    QVariant askOperand(GridColumnBase const *column, QString const &label, QVariant const &sample);      // invalid: cancelled

    // Where the left mouse button was pressed, and what has been dragged since.
    struct Press
    {
        GridHitInfo hit;
        QPoint start;
        QPoint point;
        int width = 0;                                    // width of a column when its resizing began
        bool dragging = false;
        bool hadFocus = false;
    };

    int m_viewType = 0;
    GridViewBase *m_view = nullptr;
    QIdentityProxyModel *m_cells;
    QAction *m_copy;
    QAction *m_bestFit;
    QPointer<QWidget> m_editor;
    bool m_atBox = false;                                 // Tab has moved to a check box, and can move on from there
    // Runs for a second after a letter that had no effect. Return then only beeps: the
    // letters probably come from a barcode scanner.
    QDeadlineTimer m_scan;
    Press m_press;
    GridThemeManager m_theme;
};

}
