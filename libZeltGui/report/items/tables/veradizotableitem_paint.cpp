/*
 * Prints the rows of the view from top to bottom, breaking pages where a row doesn't fit. paint()
 * sets the scale and starts a Run, which the row functions share: its position moves down with
 * each row and returns to the top of the table area after a page break. Each row is split into
 * cells, and each cell is painted in layers: frame, image, text. The scale must be set before any
 * row is measured. Since a page break may delete the model or the view, both are checked again
 * after it.
 */
#include "cifras.h"
#include "report/data/veradizoitemmodeldatasource.h"
#include "report/files/veradizoutils.h"
#include "report/run/veradizooutput.h"
#include "veradizotableitem.h"
#include "veradizotablepages.h"
#include <QPainter>
#include <QTextLayout>
#include <QTreeView>

static constexpr double tableIconSide = 16;             // view pixels
static constexpr double tableFontShare = 0.88;          // font size: share of a line's height on the screen
static constexpr QRgb tableHeaderColor = 0xe0e0e0;

// One Run lives for a single paint() call and is passed by reference, so that rows at all depths
// of a tree move the same position.
struct VERadizoTableItem::Run {
    VERadizoOutput *output;
    VERadizoTablePages pages;
    QPointF position;                                   // where the next row is painted
};

// Built in paintCells() from lists in braces, so the order of the fields matters. It keeps a plain
// pointer to the model and must not outlive the painting of its row.
struct VERadizoTableItem::Cell {
    CellType type;
    QAbstractItemModel const *model;
    QModelIndex index;                                  // the data cell; for a row header the first cell of its row
    int section = 0;                                    // number of a header's row or column
    int level = 0;                                      // depth in a tree, from 0

    QVariant data(int role) const
    {
        if (type == DataCell)
            return index.data(role);
        const Qt::Orientation orientation = type == RowHeaderCell ? Qt::Vertical : Qt::Horizontal;
        return type == CornerCell ? QVariant() : model->headerData(section, orientation, role);
    }

    QString text() const
    {
        const QVariant value = data(Qt::DisplayRole);
        switch (value.userType()) {
        case QMetaType::Double:
            // Six significant digits: 2.0 / 3 prints as 0.666667. A header keeps the full text of
            // its number.
            return type == DataCell ? QString::number(value.toDouble(), 'g', 6) : value.toString();
        case QMetaType::Bool:
        case QMetaType::Int:
        case QMetaType::UInt:
        case QMetaType::LongLong:
        case QMetaType::ULongLong:
        case QMetaType::Float:
        case QMetaType::QString:
        case QMetaType::QDate:
        case QMetaType::QTime:
        case QMetaType::QDateTime:
            return value.toString();
        default:
            // Values of other types print no text, even if QVariant could convert them.
            return {};
        }
    }
};

void VERadizoTableItem::paint(VERadizoOutput *output, QPointF const &origin)
{
    if (!model() || !view())
        return;
    // Comes before the rows are counted: a model that loads rows on demand reports only those it
    // has loaded so far.
    VERadizoItemModelDataSource::fetchAll(model());
    if (rowCount() == 0 || columnCount() == 0)
        return;
    const QRectF rect = itemRect(output, origin);
    if (output->laysOutPages() && itemData()->director) {
        // An item 600 pixels wide and a source table of 400 give 1.5. At 288 dpi, against 96 on
        // the desktop, a view pixel is 3 output pixels, so 1.5 is used. An item of 2000 would give
        // 5, which is limited to 3 unless the forced ratio asks for the full width.
        const double filling = rect.width() / calculateSourceTableWidth();
        m_scaleFactor = isForcedAspectRatio() ? filling : qMin(filling, output->scale()->dpi() / VERadizoScale::desktopDpi());
        Run run {output, {this, output}, rect.topLeft()};
        if (isHorizontalHeaderVisible())
            paintRow(run, HeaderRow, {}, 0);
        if (isTableView())
            paintTableRows(run);
        else if (isTreeView())
            paintTreeRows(run, {}, 0);
        run.pages.continueBelow(run.position.y());
    }
    output->renderItem(this, rect);
}

// A page break may handle events, which may delete the model or the view: gets both again for each row.
void VERadizoTableItem::paintTableRows(Run &run)
{
    // rowCount() is asked again for each row and gives 0 once the model is gone, which ends the
    // loop.
    for (int row = 0; row < rowCount() && !run.pages.isStopped(); row++)
        paintRow(run, DataRow, model()->index(row, 0), 0);
}

void VERadizoTableItem::paintTreeRows(Run &run, QModelIndex const &parent, int level)
{
    // model() is tested first, because the parent index is of no use once its model is deleted.
    for (int row = 0; model() && row < model()->rowCount(parent) && !run.pages.isStopped(); row++) {
        const QModelIndex first = model()->index(row, 0, parent);
        paintRow(run, DataRow, first, level);
        // paintRow() may have broken the page, so the model and the type of the view are checked
        // again before the cast.
        if (model() && isTreeView() && static_cast<QTreeView *>(view())->isExpanded(first))
            paintTreeRows(run, first, level + 1);
    }
}

// A row that is higher than the page breaks the page once, and is then printed all the same.
void VERadizoTableItem::paintRow(Run &run, RowType type, QModelIndex const &first, int level)
{
    // Rows can be hidden by the view or by this item. The item's numbers count within a parent: in
    // a tree, 2 hides the third row under every parent.
    if (type == DataRow && (viewIsRowHidden(first.row(), first.parent()) || tableData()->hiddenRows.contains(first.row())))
        return;
    const auto place = [&](RowType placed) {
        if (run.pages.isDrawn())
            paintCells(run.output->itemPainter(), run.position, placed, first, level);
        // Moves down even if the page isn't drawn, so that rows and page breaks fall in the same
        // places either way.
        run.position.ry() += rowHeightPixel(placed, first);
    };
    if (!run.pages.fits(run.position.y(), rowHeightPixel(type, first))) {
        run.position.setY(run.pages.breakPage());
        if (run.pages.isStopped() || !model())
            return;
        // Repeats the column headers above the first row of the new page. If the header row itself
        // caused the break, the call below places it, so it isn't printed twice.
        if (type == DataRow && isHorizontalHeaderVisible())
            place(HeaderRow);
    }
    place(type);
}

// The corner is a copy that moves right with each cell; the position in the Run stays at the left
// edge.
void VERadizoTableItem::paintCells(QPainter *painter, QPointF corner, RowType type, QModelIndex const &first, int level) const
{
    const double height = rowHeightPixel(type, first);
    const auto paintColumn = [&](int column, Cell const &cell) {
        const double width = columnWidthPixel(column);
        // A width of 0 means that there is nothing to show, as for the row headers of a tree.
        if (width > 0 && height > 0)
            paintCell(painter, QRectF(corner, QSizeF(width, height)), cell);
        corner.rx() += width;
    };
    if (isVerticalHeaderVisible())
        paintColumn(-1, {type == HeaderRow ? CornerCell : RowHeaderCell, model(), first, first.row()});
    // The rows below a parent may have another number of columns than the top level, which sets
    // the number of headers.
    for (int column = 0, count = type == HeaderRow ? columnCount() : model()->columnCount(first.parent()); column < count; column++) {
        // A skipped column takes no room: the next one moves up to its left edge.
        if (viewIsColumnHidden(column) || tableData()->hiddenColumns.contains(column))
            continue;
        if (type == HeaderRow)
            paintColumn(column, {ColumnHeaderCell, model(), {}, column});
        else
            paintColumn(column, {DataCell, model(), first.siblingAtColumn(column), column, level});
    }
}

void VERadizoTableItem::paintCell(QPainter *painter, QRectF const &rect, Cell const &cell) const
{
    if (showBorderAndBG())
        paintCellFrame(painter, rect, cell);
    const double spacing = cellSpacing() * m_scaleFactor;
    // With a spacing of 2 at scale 1.5 each side loses 3 pixels. In a tree with an indentation of
    // 20, a first cell at level 2 loses 60 more on the left.
    QRectF content = rect.adjusted(spacing + indentation(cell, rect.width()), spacing, -spacing, -spacing);
    // Must come before the text: an icon moves the left edge of the content, and the text starts
    // there.
    paintCellImage(painter, cell.data(Qt::DecorationRole), content);
    paintCellText(painter, rect, content, cell);
}

void VERadizoTableItem::paintCellFrame(QPainter *painter, QRectF const &rect, Cell const &cell) const
{
    painter->setPen(cell.type == DataCell ? Qt::gray : Qt::darkGray);
    // Without a background in the model this is an empty brush, and only the outline is drawn.
    painter->setBrush(cell.type == DataCell ? cell.data(Qt::BackgroundRole).value<QBrush>() : QBrush(QColor(tableHeaderColor)));
    painter->drawRect(rect);
}

// Models may store the level of a row header in the low byte of a role. Other models store their own numbers there: a level
// is ignored if it would leave less than half of the header's width.
double VERadizoTableItem::indentation(Cell const &cell, double cellWidth) const
{
    constexpr int pixelsPerLevel = 10;
    if (cell.type == RowHeaderCell) {
        // A value of 0x103 holds level 3, so 30: kept in a width of 80, but ignored in one of 50,
        // whose half is 25.
        const int pixels = (cell.index.data(Qt::UserRole + 1).toInt() & 0xff) * pixelsPerLevel;
        return pixels <= cellWidth / 2 ? pixels : 0;
    }
    auto *tree = qobject_cast<QTreeView *>(view());
    // Only the first column of a tree is indented, as in the view.
    return tree && cell.section == 0 ? cell.level * tree->indentation() * m_scaleFactor : 0;
}

// An icon is painted beside the text, a picture behind it.
void VERadizoTableItem::paintCellImage(QPainter *painter, QVariant const &decoration, QRectF &content) const
{
    const QSizeF iconSize = QSizeF(tableIconSide, tableIconSide) * m_scaleFactor;
    if (decoration.canConvert<QIcon>()) {
        const QPixmap pixmap = decoration.value<QIcon>().pixmap(iconSize.toSize());
        painter->drawPixmap(QRectF(content.topLeft(), iconSize), pixmap, pixmap.rect());
        content.setLeft(content.left() + 1.1 * iconSize.width());
    } else if (decoration.canConvert<QPixmap>()) {
        const QPixmap pixmap = decoration.value<QPixmap>();
        const QRectF room = content.adjusted(1, 1, -1, -1);
        // Keeps the proportions: a picture of 200 x 100 in a room of 80 x 60 becomes 80 x 40. One
        // that would be smaller than an icon in both directions gets the icon's size.
        QSizeF size = QSizeF(pixmap.size()).scaled(room.size(), Qt::KeepAspectRatio);
        if (size.width() < iconSize.width() && size.height() < iconSize.height())
            size = iconSize;
        painter->drawPixmap(QRectF(room.topLeft(), size), pixmap, pixmap.rect());
    }
}

void VERadizoTableItem::paintCellText(QPainter *painter, QRectF const &rect, QRectF const &content, Cell const &cell) const
{
    QString text = cell.text();
    if (text.isEmpty())
        return;
    QFont font = cell.data(Qt::FontRole).value<QFont>();
    const int pixels = qMax(1, int(qMin(QFontMetrics(font).height() * tableFontShare * m_scaleFactor, rect.height())));
    font.setPointSizeF(pixels * 72.0 / painter->device()->logicalDpiY());               // in points: fitText() reduces these
    const bool isFigures = SonCifras(text, true);
    const int wrap = isFigures && InicioDeImporte(text) >= 0 ? 0 : Qt::TextWordWrap;       // an amount stays on one line
    // Measures with the same wrapping as drawText() below, and comes before setFont(), because the
    // painter takes a copy of the font.
    VERadizoUtils::fitText(text, font, content.size(), wrap, painter->device(), isFigures);
    painter->setFont(font);
    // Headers don't ask the model for a color: the default QColor paints them black.
    const QVariant foreground = cell.type == DataCell ? cell.data(Qt::ForegroundRole) : QVariant();
    painter->setPen(foreground.canConvert<QBrush>() ? QPen(foreground.value<QBrush>(), 1) : QPen(foreground.value<QColor>()));
    Qt::Alignment alignment(QFlag(cell.data(Qt::TextAlignmentRole).toInt()));
    if (isElidedMode()) {
        paintElitedText(painter, text, content, alignment);
        return;
    }
    if (QFontMetricsF(font, painter->device()).boundingRect(content, Qt::TextWordWrap, text).height() > rect.height())
        alignment = (alignment & ~Qt::AlignVertical_Mask) | Qt::AlignTop;      // shows the start of the text
    painter->drawText(content, int(alignment) | wrap, text);
}

// Lays the text out line by line from the top of the cell; only the horizontal part of the
// alignment has an effect on the lines.
void VERadizoTableItem::paintElitedText(QPainter *painter, QString const &text, QRectF const &rect, Qt::Alignment alignment)
{
    const QFontMetricsF metrics(painter->font(), painter->device());
    const int lineSpacing = int(metrics.lineSpacing());
    QPointF corner(int(rect.left()), int(rect.top()));
    QTextOption option(alignment);
    option.setWrapMode(QTextOption::WordWrap);
    QTextLayout layout(text, painter->font(), painter->device());
    layout.setTextOption(option);
    layout.beginLayout();
    for (QTextLine line = layout.createLine(); line.isValid(); line = layout.createLine()) {
        line.setLineWidth(rect.width());
        // True if no further line fits below this one. With a height of 30 and lines of 12, the
        // first line is drawn whole (30 >= 24), and the second takes all the remaining text,
        // shortened (30 < 36). Even a cell lower than one line gets its first line.
        if (rect.bottom() < corner.y() + 2 * lineSpacing) {
            const QString rest = metrics.elidedText(text.mid(line.textStart()), Qt::ElideRight, rect.width());
            // drawText() with a point expects the baseline, so the ascent is added to the top of
            // the line.
            painter->drawText(QPointF(corner.x(), int(corner.y() + metrics.ascent())), rest);
            break;
        }
        line.draw(painter, corner);
        corner.ry() += lineSpacing;
    }
    layout.endLayout();
}
