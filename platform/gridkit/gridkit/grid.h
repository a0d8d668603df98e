#pragma once
#include "gridtableviewoptions.h"
#include <QAbstractItemView>
#include <QDeadlineTimer>
#include <QPointer>
#include <memory>

class QIdentityProxyModel;

namespace GridKit {

class GridViewBase;

// The widget. Its model() has the rows and columns of the view's, and is what delegates see. Of QAbstractItemView it uses
// the scroll bars and the editors; focus and selection are the view's.
class Grid : public QAbstractItemView
{
    Q_OBJECT
public:
    explicit Grid(QWidget *parent = nullptr);
    ~Grid() override;

    int viewType() const { return m_viewType; }
    void setViewType(int type);                           // another type drops the view with its columns and bands
    GridViewBase *rootView() const { return m_view; }
    GridThemeManager *themeManager() { return &m_theme; }

    // --- Layout files (grid_layout.cpp). What was read before a failure stays applied ---
    bool saveLayoutToFile(QString const &path, QString *error = nullptr);
    bool saveLayoutToDevice(QIODevice *device);
    bool loadLayoutFromFile(QString const &path);
    bool loadLayoutFromDevice(QIODevice *device);

    // In the viewport; empty when it is out of sight.
    QRect visualRect(QModelIndex const &index) const override;
    QRect lineRect(int line) const;
    QRect titleRect(int column) const;
    GridHitInfo hitTest(QPoint const &point) const;
    QModelIndex indexAt(QPoint const &point) const override;
    void scrollTo(QModelIndex const &index, ScrollHint hint = EnsureVisible) override;
    void selectAll() override;
    QSize sizeHint() const override;

    static QString summaryText(int type, QString const &value);

    // Up and Down lead to another record also out of an editor, which would else count with them. Unless its column keeps all keys.
    bool takesFromEditor(QKeyEvent const &event) const;

protected:
    // Focus and selection don't go through these.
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
    QRect bodyRect() const;                               // where the lines are
    int lineHeight(int line) const;
    int topLine() const;
    int linesOnScreen() const;                            // whole ones, at least 1
    int topLineToShow(int line) const;                    // as the last one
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
    bool stepColumn(int step);                            // false: there is no further one
    void editNext(int step);
    bool activate(int activation, QEvent *typed = nullptr);                  // of the focused cell; true: something came of it
    bool openEditor(QModelIndex const &index, QEvent *typed);
    void commitEditor();
    void dropEditor();

    void addSortingEntries(QMenu &menu, GridColumnBase *column);
    void addFilterEntries(QMenu &menu, GridColumnBase *column, int row);
    void addSummaryEntries(QMenu &menu, GridColumnBase *column);
    void addColumnEntries(QMenu &menu, GridColumnBase *column);
    QVariant askOperand(GridColumnBase const *column, QString const &label, QVariant const &sample);      // invalid: cancelled

    // What the left button went down on.
    struct Press
    {
        GridHitInfo hit;
        QPoint start;
        QPoint point;
        int width = 0;                                    // of the column that is being sized
        bool dragging = false;
        bool hadFocus = false;
    };

    int m_viewType = 0;
    GridViewBase *m_view = nullptr;
    QIdentityProxyModel *m_cells;
    QAction *m_copy;
    QAction *m_bestFit;
    QPointer<QWidget> m_editor;
    bool m_atBox = false;                                 // Tab has come to a tick box, and goes on from there
    QDeadlineTimer m_scan;                                // a letter has opened nothing: the Return behind it belongs to it
    Press m_press;
    GridThemeManager m_theme;
};

}
