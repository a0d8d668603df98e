/*
 * Turns the state of a grid view into a scrollable widget: the view holds columns, selection, line
 * order and geometry, and Grid asks it for them whenever it places, scrolls or paints something.
 * Delegates and editors work on m_cells, a proxy over the view's model. A line is a position in
 * the view's order and may be a record, a group title or a row of sums, so rows must be translated
 * with lineOfRow() before they are placed. Changes of size, font or style invalidate the view's
 * geometry, and updateGeometries() then fits the scroll bars to it.
 */
#include "grid.h"
#include "gridcelleditors.h"
#include "gridmodelcontroller.h"
#include "gridpainter.h"
#include "gridviewbase.h"
#include <QAction>
#include <QApplication>
#include <QClipboard>
#include <QIdentityProxyModel>
#include <QPainter>
#include <QScrollBar>

namespace GridKit {
namespace {

// Adds the alignment of the columns. Hides colours in DecorationRole, which the grid uses as backgrounds of
// cells: delegates would paint them as squares.
class CellsModel : public QIdentityProxyModel
{
public:
    explicit CellsModel(Grid *grid) : QIdentityProxyModel(grid), m_grid(grid) {}

    QVariant data(QModelIndex const &index, int role) const override
    {
        // Alignment comes from the column and doesn't reach the source model; without a column the
        // request falls through to it.
        if (GridColumnBase const *column = role == Qt::TextAlignmentRole ? m_grid->rootView()->getColumn(index.column()) : nullptr)
            return int(column->textAlignment());
        const QVariant value = QIdentityProxyModel::data(index, role);
        return role == Qt::DecorationRole && value.userType() == QMetaType::QColor ? QVariant() : value;
    }

private:
    Grid *m_grid;
};

}

Grid::Grid(QWidget *parent)
    : QAbstractItemView(parent)
    , m_cells(new CellsModel(this))
    , m_copy(new QAction(tr("Copiar"), this))
    , m_bestFit(new QAction(tr("Ajustar anchos"), this))
{
    // The view must exist before the model is set, since the overridden geometry functions and the
    // proxy's alignment read m_view.
    setViewType(TableView);
    setModel(m_cells);
    setItemDelegate(new GridCellDelegate(this));
    setSelectionMode(NoSelection);
    setEditTriggers(NoEditTriggers);
    setAutoScroll(false);
    connect(m_cells, &QAbstractItemModel::modelAboutToBeReset, this, &Grid::dropEditor);
    // The QPointer clears itself only when the widget is destroyed, which may come later than its
    // hiding. Until m_editor is null, activate() refuses to open another editor.
    connect(m_cells, &QAbstractItemModel::rowsRemoved, this, [this] {
        if (m_editor && m_editor->isHidden())             // hidden with its removed row
            m_editor = nullptr;
    });
    setMouseTracking(true);
    m_copy->setShortcut(QKeySequence::Copy);
    m_bestFit->setShortcut(Qt::Key_F5);
    for (QAction *action : {m_bestFit, m_copy}) {
        // Limits the shortcuts to this grid and its children, so that several grids in one window
        // don't compete for the same keys.
        action->setShortcutContext(Qt::WidgetWithChildrenShortcut);
        addAction(action);
    }
    connect(m_copy, &QAction::triggered, this, &Grid::copySelection);
    connect(m_bestFit, &QAction::triggered, this, [this] {
        m_view->bestFit();
        emit m_view->columnsUpdated();
    });
}

Grid::~Grid()
{
    // The editor is closed while the view is still complete. Disconnecting comes next, so that
    // taking the model away is not signalled to anyone.
    dropEditor();
    m_view->disconnect();
    m_view->setModel(nullptr);
}

void Grid::setViewType(int type)
{
    if (type == m_viewType)
        return;
    dropEditor();
    m_viewType = type;
    // The new view is built and stored before the old one is deleted, so m_view doesn't point to a
    // deleted view in between. On the first call the old pointer is null and the delete does
    // nothing.
    delete std::exchange(m_view, type == BandedTableView ? new GridBandedTableView(this) : new GridTableView(this));
    m_view->setModel(nullptr);
}

void Grid::setSourceModel(QAbstractItemModel *model) { m_cells->setSourceModel(model); }
void Grid::selectAll() { m_view->selectAll(); }

// Sum with the value "12" gives "SUM=12"; a type without a label gives the value alone.
QString Grid::summaryText(int type, QString const &value)
{
    const QString label = type == Sum ? tr("SUM") : type == Minimum ? tr("MIN")
        : type == Maximum ? tr("MAX") : type == Average ? tr("AVG") : QString();
    return label.isEmpty() ? value : label + QLatin1Char('=') + value;
}

void Grid::copySelection()
{
    QString text;
    int row = -1;
    // A separator goes before each cell except the first, which row = -1 marks: a tab within the
    // same row, a line break when the row changes. Cells a and b of one row and c of the next give
    // "a", tab, "b", line break, "c".
    for (QModelIndex const &cell : m_view->selection()->selectedIndexes()) {
        if (row >= 0)
            text += cell.row() == row ? QLatin1Char('\t') : QLatin1Char('\n');
        row = cell.row();
        text += m_view->getColumn(cell.column())->editorRepository()->valueToText(cell.data());
    }
    QApplication::clipboard()->setText(text);
}

// --- Places. The vertical scroll bar counts lines, the horizontal one pixels -------------------------------------------

int Grid::horizontalOffset() const { return horizontalScrollBar()->value(); }
int Grid::topLine() const { return verticalScrollBar()->value(); }

QRect Grid::bodyRect() const
{
    GridGeometry const &geometry = m_view->geometry();
    return viewport()->rect().adjusted(0, geometry.panelHeight + geometry.headerHeight(), 0, -geometry.footerHeight);
}

int Grid::lineHeight(int line) const
{
    const bool title = m_view->order().lineAt(line).kind == GridOrder::Line::GroupTitle;
    return title ? m_view->geometry().groupHeight : m_view->geometry().recordHeight();
}

int Grid::linesOnScreen() const
{
    int lines = 0;
    // Takes off one line height after another until the room is used up. With a body of 100 pixels
    // and lines of 30, the room goes 70, 40, 10, -20, so three lines count.
    for (int room = bodyRect().height(); (room -= lineHeight(topLine() + lines)) >= 0;)
        lines++;
    return qMax(lines, 1);
}

int Grid::topLineToShow(int line) const
{
    for (int room = bodyRect().height() - lineHeight(line); line > 0 && (room -= lineHeight(line - 1)) >= 0;)
        line--;
    return qMax(line, 0);
}

QRect Grid::lineRect(int line) const
{
    const QRect body = bodyRect();
    if (line < topLine() || line >= m_view->order().lineCount())
        return {};
    int y = body.y();
    // Stops at the lower edge of the body, so the cost depends on what is in sight and not on the
    // number of lines.
    for (int above = topLine(); above < line && y <= body.bottom(); above++)
        y += lineHeight(above);
    return y > body.bottom() ? QRect() : QRect(0, y, body.width(), lineHeight(line));
}

QRect Grid::visualRect(QModelIndex const &index) const
{
    GridGeometry const &geometry = m_view->geometry();
    GridGeometry::Place const *place = geometry.placeOf(index.column());
    const QRect line = lineRect(m_view->order().lineOfRow(index.row()));
    if (!place || line.isEmpty())
        return {};
    // Cutting to the zone trims a cell that has partly scrolled out of its zone, so it doesn't
    // reach over the neighbouring one.
    return geometry.rect(*place, line.y(), geometry.cellHeight, horizontalOffset())
        & geometry.zoneRect(place->zone, line.y(), line.height());
}

QRect Grid::titleRect(int column) const
{
    GridGeometry const &geometry = m_view->geometry();
    GridGeometry::Place const *place = geometry.placeOf(column);
    return place ? geometry.rect(*place, geometry.panelHeight + geometry.bandsHeight(), geometry.titleHeight, horizontalOffset()) : QRect();
}

bool Grid::isIndexHidden(QModelIndex const &index) const
{
    return m_view->order().lineOfRow(index.row()) < 0 || !m_view->geometry().placeOf(index.column());
}

QModelIndex Grid::indexAt(QPoint const &point) const
{
    const GridHitInfo hit = hitTest(point);
    return hit.info == HitCell ? m_cells->index(hit.row, hit.column) : QModelIndex();
}

// --- Scrolling ---------------------------------------------------------------------------------------------------------

void Grid::updateGeometries()
{
    GridGeometry const &geometry = m_view->geometry();
    // If the columns need less than the room, the maximum is negative and Qt raises it to the
    // minimum, 0. The vertical maximum is the top line that brings the last line just into sight.
    horizontalScrollBar()->setRange(0, geometry.totalWidth() - geometry.shownWidth());
    horizontalScrollBar()->setPageStep(viewport()->width());
    horizontalScrollBar()->setSingleStep(24);
    verticalScrollBar()->setRange(0, topLineToShow(m_view->order().lineCount() - 1));
    verticalScrollBar()->setPageStep(linesOnScreen());
    QAbstractItemView::updateGeometries();
}

void Grid::scrollToLine(int line)
{
    // The ranges must be current first, or setValue() would cut the new position to an old range.
    updateGeometries();
    if (line >= 0)
        verticalScrollBar()->setValue(qBound(topLineToShow(line), topLine(), line));
}

void Grid::scrollToColumn(int column)
{
    updateGeometries();
    GridGeometry::Place const *place = m_view->geometry().placeOf(column);
    if (!place || place->zone != GridGeometry::Scrolling)
        return;
    const int room = m_view->geometry().zoneRect(place->zone, 0, 1).width();
    // With 300 pixels of room, a column at 500 with a width of 100 moves offset 0 to 300, its
    // right edge just in sight, and offset 600 back to 500. For a column wider than the room, the
    // left edge wins.
    horizontalScrollBar()->setValue(qMin(place->x, qMax(horizontalOffset(), place->x + place->width - room)));
}

void Grid::scrollTo(QModelIndex const &index, ScrollHint)
{
    scrollToLine(m_view->order().lineOfRow(index.row()));
    scrollToColumn(index.column());
}

// The distances are ignored because the vertical one counts lines, not pixels; everything is
// painted again instead.
void Grid::scrollContentsBy(int, int)
{
    updateEditorGeometries();
    viewport()->update();
}

// --- Painting ----------------------------------------------------------------------------------------------------------

void Grid::paintEvent(QPaintEvent *)
{
    if (!m_view->model())
        return;
    // Carries out a postponed layout first, so that the geometry and scroll positions read below
    // are current.
    executeDelayedItemsLayout();
    const GridGeometry geometry = m_view->geometry();
    const QRect body = bodyRect();
    QPainter painter(viewport());
    GridPainter screen(*m_view, geometry, painter, GridPainter::Screen);
    for (int line = topLine(), y = body.y(); line < m_view->order().lineCount() && y <= body.bottom(); y += lineHeight(line++))
        screen.paintLine(line, y);
    // Comes after the lines, because the last one may run past the body and must be covered here.
    // The dragged title goes last, to lie on top of everything.
    screen.paintFooter(body.bottom() + 1);
    screen.paintHeader(geometry.panelHeight);
    screen.paintPanel();
    paintDraggedTitle(painter);
}

void Grid::resizeEvent(QResizeEvent *event)
{
    // Must precede the base class, whose handler calls updateGeometries() and would otherwise work
    // with the old geometry.
    m_view->invalidate();
    QAbstractItemView::resizeEvent(event);
}

void Grid::showEvent(QShowEvent *event)
{
    QAbstractItemView::showEvent(event);
    m_view->invalidate();
    // Queued, so the pass runs after this event has been handled, and is dropped if the controller
    // is destroyed before.
    QMetaObject::invokeMethod(m_view->modelController(), &GridModelController::runPendingPass, Qt::QueuedConnection);
}

void Grid::changeEvent(QEvent *event)
{
    QAbstractItemView::changeEvent(event);
    if (event->type() == QEvent::FontChange || event->type() == QEvent::StyleChange)
        m_view->invalidate();
}

QSize Grid::sizeHint() const
{
    constexpr int widest = 1000, records = 12;
    const GridGeometry geometry(*m_view, 0);
    // Room for 12 lines of cells: records of 3 lines give 12 / 3 = 4 records, and records of 20
    // lines give 0, raised to 1.
    const int height = geometry.headerHeight() + qMax(1, records / geometry.lines) * geometry.recordHeight();
    const QSize frame(2 * frameWidth() + verticalScrollBar()->sizeHint().width(), 2 * frameWidth());
    return QAbstractItemView::sizeHint().expandedTo(QSize(qMin(geometry.totalWidth(), widest), height) + frame);
}

}
