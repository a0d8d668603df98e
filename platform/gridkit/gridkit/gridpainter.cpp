/*
 * Paints the parts of a grid view with one QPainter, for the screen or for paper: titles, group
 * panel, records, group titles and sums. The constructor prepares a style option, the bold font
 * and the line colour that the other methods share. Rows of cells go through forEach(), which
 * places them by the geometry and clips them to their zones, and text goes through paintText(),
 * which uses the painter's current font, so callers set that first. On paper, selection, focus and
 * scrolling are left out, and fixed light colours replace those of the desktop.
 */
#include "gridpainter.h"
#include "cifras.h"
#include "grid.h"
#include "gridmodelcontroller.h"
#include "gridviewbase.h"
#include "tinta.h"
#include <QAbstractItemDelegate>
#include <QPainter>

namespace GridKit {

constexpr int TextMargin = 4, MarkWidth = 14, TitleIconSize = 16, GroupIndent = 18;
// The shapes are drawn around the point (0, 0), in pixels; paintMark() moves them to their place.
static const QPolygonF MarkUp({{-4, 2}, {4, 2}, {0, -2.5}});
static const QPolygonF MarkDown({{-4, -2}, {4, -2}, {0, 2.5}});
static const QPolygonF MarkRight({{-2, -4}, {-2, 4}, {2.5, 0}});
static const QPolygonF MarkFunnel({{-4.5, -4}, {4.5, -4}, {1, 0}, {1, 4.5}, {-1, 3.5}, {-1, 0}});

// Sets the font's size in pixels. A size in points would be scaled twice on paper: by the printer's resolution and by the
// painter. So would a size that isn't set, as the painter would use the device's.
static QFont inPixels(QFont font, QWidget const *widget)
{
    // A size of 9 points at 96 dpi gives 12 pixels. pixelSize() is -1 for a font set in points,
    // and setPixelSize() accepts only sizes above 0, hence the minimum of 1.
    font.setPixelSize(font.pixelSize() > 0 ? font.pixelSize() : qMax(1, qRound(font.pointSizeF() * widget->logicalDpiY() / 72)));
    return font;
}

static QFont boldOf(QFont font)
{
    font.setWeight(QFont::DemiBold);
    return font;
}

GridPainter::GridPainter(GridViewBase &view, GridGeometry const &geometry, QPainter &painter, Medium medium)
    : m_view(view), m_geometry(geometry), m_painter(painter), m_medium(medium), m_option(view.grid()->viewOptions())
{
    Grid const *grid = view.grid();
    if (medium == Screen) {
        m_scrolled = grid->horizontalOffset();
    } else {
        m_option.font = inPixels(m_option.font, grid);
        // Derives the palette from fixed light colours, which gives dark text on a white base even
        // if the desktop is dark.
        m_option.palette = QPalette(QColor(240, 240, 240), QColor(240, 240, 240));
        m_option.palette.setColor(QPalette::AlternateBase, QColor(247, 247, 247));
        // The option comes from the widget, so a disabled grid would otherwise be printed greyed
        // out.
        m_option.state |= QStyle::State_Enabled;
    }
    m_bold = boldOf(m_option.font);
    m_lineColor = view.options().gridLineColor();
    // Without a colour in the options the style decides. It returns the colour as an int, which is
    // read as QRgb.
    if (!m_lineColor.isValid())
        m_lineColor = QRgb(grid->style()->styleHint(QStyle::SH_Table_GridLineColor, &m_option, grid));
    m_painter.setFont(m_option.font);
}

// Calls paint for each column or band in sight, clipped to its zone.
template <typename Paint>
void GridPainter::forEach(std::vector<GridGeometry::Place> const &places, int top, int lineHeight, int lines, Paint paint)
{
    for (GridGeometry::Place const &place : places) {
        const QRect rect = m_geometry.rect(place, top, lineHeight, m_scrolled), zone = m_geometry.zoneRect(place.zone, top, lines * lineHeight);
        // Clipping needs the painter's state saved and restored, so it is done just for cells that
        // cross the edge of their zone, such as half scrolled ones. Cells entirely outside are
        // skipped.
        if (zone.contains(rect)) {
            paint(place.index, rect);
        } else if (zone.intersects(rect)) {
            m_painter.save();
            m_painter.setClipRect(zone, Qt::IntersectClip);
            paint(place.index, rect);
            m_painter.restore();
        }
    }
}

void GridPainter::setFont(QFont const &font)
{
    // Asks the painter for its font instead of remembering the last one, because restore() may
    // have brought back an earlier font.
    if (m_painter.font() != font)
        m_painter.setFont(font);
}

void GridPainter::paintText(QString const &text, QRect const &rect, Qt::Alignment alignment, Qt::TextElideMode elide, QColor const &color)
{
    const QRect inside = rect.adjusted(TextMargin, 0, -TextMargin, 0);
    // The text is painted in a single line, so line breaks become spaces. simplified() also trims
    // the text and joins repeated spaces.
    const QString line = text.contains(QLatin1Char('\n')) ? text.simplified() : text;
    // Keeps the caller's font, since on paper another one may be set for this text. That has to
    // happen before the text is measured for eliding; at the end the caller's font returns.
    const QFont font = m_painter.font();
    if (m_medium == Paper)
        setFont(FuenteDeCifras(font, line));
    m_painter.setPen(color);
    m_painter.drawText(inside, int(alignment) | Qt::TextSingleLine, m_painter.fontMetrics().elidedText(line, elide, inside.width()));
    setFont(font);
}

void GridPainter::paintMark(QPolygonF const &shape, QPoint centre)
{
    // Without this the smoothing, the opacity and the missing pen would carry over to whatever is
    // painted next.
    m_painter.save();
    m_painter.setRenderHint(QPainter::Antialiasing);
    m_painter.setPen(Qt::NoPen);
    m_painter.setBrush(m_option.palette.text());
    m_painter.setOpacity(0.7);
    m_painter.drawPolygon(shape.translated(centre + QPointF(0.5, 1)));
    m_painter.restore();
}

void GridPainter::paintLines(QRect const &rect, int lines)
{
    // The lines lie inside the cell, at its bottom and right edges, so neighbours don't paint them
    // twice. For a cell with top 0 and height 20, bottom() is 19, and a line of width 1 starts at
    // 19 + 1 - 1 = 19.
    const int width = m_view.options().gridLineWidth();
    if (lines == BothLines || lines == HorizontalLines)
        m_painter.fillRect(rect.x(), rect.bottom() + 1 - width, rect.width(), width, m_lineColor);
    if (lines == BothLines || lines == VerticalLines)
        m_painter.fillRect(rect.right() + 1 - width, rect.y(), width, rect.height(), m_lineColor);
}

void GridPainter::paintFocus(QRect const &rect, QColor const &background)
{
    if (m_medium == Paper || !m_view.grid()->hasFocus() || !m_view.options().showFocusDecoration())
        return;
    QStyleOptionFocusRect focus;
    focus.initFrom(m_view.grid());
    focus.rect = rect;
    // Some styles draw the focus frame only if the focus is marked as moved by keyboard.
    focus.state |= QStyle::State_KeyboardFocusChange | QStyle::State_Item;
    focus.backgroundColor = background;
    m_view.grid()->style()->drawPrimitive(QStyle::PE_FrameFocusRect, &focus, &m_painter, m_view.grid());
}

// --- Titles ------------------------------------------------------------------------------------------------------------

void GridPainter::paintTitleFace(QRect const &rect)
{
    if (m_medium == Paper) {
        m_painter.fillRect(rect, m_option.palette.window());
        paintLines(rect, BothLines);
        return;
    }
    QStyleOptionHeader header;
    header.initFrom(m_view.grid());
    // initFrom() takes the state of the whole grid, so with the mouse anywhere over it all titles
    // would look hovered.
    header.state &= ~(QStyle::State_MouseOver | QStyle::State_HasFocus);
    header.state |= QStyle::State_Raised | QStyle::State_Horizontal;
    header.rect = rect;
    header.position = QStyleOptionHeader::Middle;
    m_view.grid()->style()->drawControl(QStyle::CE_HeaderSection, &header, &m_painter, m_view.grid());
}

void GridPainter::paintTitle(GridTitle const &title, QString const &caption, QRect rect)
{
    // A missing icon counts as hidden, so a title set to IconOnly still shows its caption then.
    const int apperance = title.icon().isNull() ? IconHidden : title.iconApperance();
    if (apperance != IconHidden) {
        const Qt::Alignment side = apperance == IconOnly ? Qt::AlignHCenter : apperance == IconRight ? Qt::AlignRight : Qt::AlignLeft;
        const QRect inside = rect.adjusted(TextMargin, 0, -TextMargin, 0);
        title.icon().paint(&m_painter, QStyle::alignedRect(Qt::LeftToRight, side | Qt::AlignVCenter, {TitleIconSize, TitleIconSize}, inside));
        // The caption gives up 16 + 4 = 20 pixels on the icon's side. rect is a copy, so the
        // caller's stays as it was.
        rect.adjust(apperance == IconLeft ? TitleIconSize + TextMargin : 0, 0, apperance == IconRight ? -TitleIconSize - TextMargin : 0, 0);
    }
    setFont(m_option.font);
    if (apperance != IconOnly)
        paintText(caption, rect, title.textAlignment(), title.textElideMode(), m_option.palette.color(QPalette::ButtonText));
}

void GridPainter::paintColumnTitle(int index, QRect const &rect)
{
    GridColumnBase const &column = *m_view.getColumn(index);
    paintTitleFace(rect);
    QRect free = rect;
    // Each mark takes 14 pixels from the right of the space left for the caption. If right() is
    // 99, the first mark is centred at 85 + 7 - 2 = 90 and the second at 76. The caption is
    // painted last, into what remains.
    const auto mark = [&](QPolygonF const &shape) {
        free.adjust(0, 0, -MarkWidth, 0);
        paintMark(shape, {free.right() + MarkWidth / 2 - 2, rect.center().y()});
    };
    if (m_medium == Screen && column.sortOrder() != Unsorted)
        mark(column.sortOrder() == Ascending ? MarkDown : MarkUp);       // as in the headers of Qt
    if (m_view.modelController()->filter().concerns(index))
        mark(MarkFunnel);
    paintTitle(column, column.caption(), free);
}

void GridPainter::paintHeader(int top)
{
    if (!m_geometry.titleHeight)
        return;
    // On screen the empty face also covers the space beside the last column; on paper it ends with
    // the columns. Bands and column titles are painted over it.
    const int width = m_medium == Screen ? m_view.grid()->viewport()->width() + 1 : m_geometry.shownWidth();
    paintTitleFace({0, top, width, m_geometry.headerHeight()});
    forEach(m_geometry.bands(), top, m_geometry.titleHeight, m_geometry.bandLevels, [this](int index, QRect const &rect) {
        paintTitleFace(rect);
        paintTitle(*m_view.getBand(index), m_view.getBand(index)->caption(), rect);
    });
    forEach(m_geometry.columns(), top + m_geometry.bandsHeight(), m_geometry.titleHeight, m_geometry.lines,
            [this](int index, QRect const &rect) { paintColumnTitle(index, rect); });
}

std::vector<QRect> GridPainter::panelRects(GridViewBase const &view)
{
    constexpr int gap = 7;
    std::vector<QRect> rects;
    int x = gap;
    for (const int column : view.modelController()->groupedColumns()) {
        // Leaves room for the margins and two mark widths: a caption 60 pixels wide gives 60 + 28
        // + 8 + 2 = 98, and the next box begins at 7 + 98 + 7 = 112. The width is measured in the
        // grid's own font.
        const int width = view.grid()->fontMetrics().horizontalAdvance(view.getColumn(column)->caption()) + 2 * MarkWidth + 2 * TextMargin + 2;
        // The box starts at 6. In a panel 35 pixels high it is 22 high and leaves 7 below it.
        rects.emplace_back(x, gap - 1, width, view.geometry().panelHeight - 2 * gap + 1);
        x += width + gap;
    }
    return rects;
}

void GridPainter::paintPanel()
{
    if (!m_geometry.panelHeight)
        return;
    const QRect panel(0, 0, m_view.grid()->viewport()->width(), m_geometry.panelHeight);
    const QBrush brush = m_view.options().groupsHeaderBrush();
    // An unset brush has the style NoBrush and would paint nothing, so the window colour takes its
    // place.
    m_painter.fillRect(panel, brush.style() == Qt::NoBrush ? m_option.palette.window() : brush);
    m_painter.fillRect(0, panel.bottom(), panel.width(), 1, m_lineColor);
    const std::vector<int> grouped = m_view.modelController()->groupedColumns();
    const std::vector<QRect> rects = panelRects(m_view);
    for (size_t i = 0; i < grouped.size(); i++) {
        GridColumnBase const *column = m_view.getColumn(grouped[i]);
        m_painter.save();
        m_painter.setRenderHint(QPainter::Antialiasing);
        m_painter.setPen(m_lineColor);
        m_painter.setBrush(m_option.palette.window());
        // Moving the outline in by half a pixel puts a pen of width 1 on the middle of the pixels;
        // with smoothing on, it would otherwise blur over two.
        m_painter.drawRoundedRect(QRectF(rects[i]).adjusted(0.5, 0.5, -0.5, -0.5), 3, 3);
        m_painter.restore();
        paintText(column->caption(), rects[i].adjusted(TextMargin, 0, 0, 0), Qt::AlignVCenter, Qt::ElideRight,
                  m_option.palette.color(QPalette::WindowText));
        // Unlike in the column titles, an unsorted column gets a mark too, the one for ascending
        // order.
        paintMark(column->sortOrder() == Descending ? MarkUp : MarkDown, {rects[i].right() - MarkWidth + 2, rects[i].center().y()});
    }
    if (grouped.empty())
        paintText(Grid::tr("Arrastre aquí el título de una columna para agrupar por ella"), panel.adjusted(TextMargin, 0, 0, 0), Qt::AlignVCenter,
                  Qt::ElideRight, m_option.palette.color(QPalette::Disabled, QPalette::Text));
}

// --- Lines -------------------------------------------------------------------------------------------------------------

void GridPainter::paintLine(int line, int top)
{
    // The line must be below lineCount(). For others lineAt() gives the index -1, which
    // paintSums() takes for the footer.
    const GridOrder::Line what = m_view.order().lineAt(line);
    // The stripes follow the line and not the row, so they still alternate after sorting. Titles
    // and sums of groups count as lines too.
    if (what.kind == GridOrder::Line::Record)
        paintRecord(what.index, m_view.options().alternatingRowColors() && line % 2, top);
    else if (what.kind == GridOrder::Line::GroupTitle)
        paintGroupTitle(what.index, !m_view.focusedRow() && line == m_view.focusedLine(), top);
    else
        paintSums(what.index, top, m_geometry.cellHeight);
}

void GridPainter::paintRecord(int row, bool alternate, int top)
{
    // Painted before the cells: a cell without a colour of its own leaves this stripe visible.
    if (alternate)
        m_painter.fillRect(0, top, m_geometry.shownWidth(), m_geometry.recordHeight(), m_option.palette.alternateBase());
    forEach(m_geometry.columns(), top, m_geometry.cellHeight, m_geometry.lines, [&](int column, QRect const &rect) {
        paintCell(row, *m_view.getColumn(column), rect);
        paintLines(rect, m_view.options().gridLines());
    });
}

void GridPainter::paintCell(int row, GridColumnBase const &column, QRect const &rect)
{
    const QModelIndex index = m_view.model()->index(row, column.index());
    // The selection isn't printed, so on paper the cell keeps the colours of the model.
    const bool selected = m_medium == Screen && m_view.selection()->contains(row, column.index());
    QStyleOptionViewItem option = m_option;
    option.rect = rect;
    option.displayAlignment = column.textAlignment();
    option.textElideMode = column.textElideMode();
    option.state.setFlag(QStyle::State_Selected, selected);
    // The model's font may set just some attributes, such as bold; resolve() takes the others from
    // the grid's font. On paper the result is converted to pixels again, as the model's size may
    // be in points.
    if (const QVariant font = index.data(Qt::FontRole); font.isValid())
        option.font = m_medium == Paper ? inPixels(font.value<QFont>().resolve(option.font), m_view.grid())
            : font.value<QFont>().resolve(option.font);

    QColor ground = option.palette.color(QPalette::Base);            // white on paper, whatever colour the desktop has
    // The cell's background is read from Qt::DecorationRole, and only if it is a colour; an icon,
    // for example, is ignored here. A selected cell takes the highlight colour instead.
    const QVariant background = selected ? option.palette.color(QPalette::Highlight) : index.data(Qt::DecorationRole);
    if (background.userType() == QMetaType::QColor) {
        // On paper a background equal to the desktop's base colour counts as no special colour, so
        // the cell gets the paper's base.
        if (m_medium == Screen || background != m_view.grid()->palette().color(QPalette::Base))
            ground = background.value<QColor>();
        m_painter.fillRect(rect, ground);
    }
    // The text colour depends on ground, so this must follow the choice of the background. For a
    // selected cell the model's colour is skipped.
    if (const QVariant color = selected ? QVariant() : index.data(Qt::ForegroundRole); color.isValid())
        option.palette.setColor(QPalette::Text, TintaLegible(color.value<QColor>(), ground));
    if (QAbstractItemDelegate const *delegate = column.editorRepository()->delegate()) {
        if (m_medium == Paper)
            option.font = FuenteDeCifras(option.font, column.editorRepository()->valueToText(index.data()));
        // The values above come from the view's model, but the delegate gets an index of the
        // grid's own model.
        delegate->paint(&m_painter, option, m_view.grid()->model()->index(row, column.index()));
    } else {
        paintValue(index.data(), column, option);
    }
    // Painted last, so that the content doesn't cover the frame.
    if (row == m_view.focusedRowIndex() && column.index() == m_view.focusedColumnIndex())
        paintFocus(rect, option.palette.color(selected ? QPalette::Highlight : QPalette::Base));
}

void GridPainter::paintValue(QVariant const &value, GridColumnBase const &column, QStyleOptionViewItem const &option)
{
    const QRect inside = option.rect.adjusted(TextMargin, 1, -TextMargin, -2);
    // The stored type decides, not what the value could be converted to: a number 1 is shown as
    // text and not as a check box.
    if (value.userType() == QMetaType::Bool) {
        paintCheckBox(value.toBool(), option.rect);
    } else if (value.userType() == QMetaType::QIcon) {
        value.value<QIcon>().paint(&m_painter, inside, option.displayAlignment);
    } else if (value.userType() == QMetaType::QImage) {
        const QImage image = value.value<QImage>();
        // Shrinks large images but doesn't enlarge small ones. In a space of 40 x 30, an image of
        // 100 x 50 becomes 40 x 20, and one of 20 x 10 keeps its size.
        const QSize size = image.size().scaled(image.size().boundedTo(inside.size()), Qt::KeepAspectRatio);
        m_painter.setRenderHint(QPainter::SmoothPixmapTransform);
        m_painter.drawImage(QStyle::alignedRect(Qt::LeftToRight, option.displayAlignment, size, inside), image);
    } else {
        // paintText() measures and draws with the painter's font, so the cell's font must be set
        // before it.
        setFont(option.font);
        paintText(column.editorRepository()->valueToText(value), option.rect, option.displayAlignment, option.textElideMode,
                  option.palette.color(option.state & QStyle::State_Selected ? QPalette::HighlightedText : QPalette::Text));
    }
}

void GridPainter::paintCheckBox(bool checked, QRect const &rect)
{
    QStyle const *style = m_view.grid()->style();
    const int side = style->pixelMetric(QStyle::PM_IndicatorWidth);
    QStyleOptionViewItem box = m_option;
    // The box is a centred square, whatever the alignment of the column.
    box.rect = QStyle::alignedRect(Qt::LeftToRight, Qt::AlignCenter, {side, side}, rect);
    box.state |= checked ? QStyle::State_On : QStyle::State_Off;
    style->drawPrimitive(QStyle::PE_IndicatorItemViewItemCheck, &box, &m_painter, m_view.grid());
}

// Returns the title of a group, with the value as the column's cells show it.
static QString groupText(GridViewBase const &view, int index)
{
    GridOrder::Group const &group = view.order().group(index);
    GridColumnBase const *column = view.getColumn(group.column);
    const QVariant value = view.order().groupValue(index);
    const QString text = isNothing(value) ? Grid::tr("(vacío)") : column->editorRepository()->valueToText(value);
    // One arg() call with three texts replaces all places at once, so a value that contains \"%1\"
    // is shown unchanged.
    return QStringLiteral("%1: %2 (%3)").arg(column->caption(), text, QLocale().toString(group.count));
}

void GridPainter::paintGroupTitle(int group, bool focused, int top)
{
    const QRect rect(0, top, m_geometry.shownWidth(), m_geometry.groupHeight);
    QColor tint = m_medium == Paper ? QColor(Qt::black) : m_option.palette.color(QPalette::Active, QPalette::Highlight);
    // The tint is translucent. On white paper, black with alpha 22 gives a light grey of about
    // 233.
    tint.setAlpha(focused && m_medium == Screen ? 70 : 22);
    m_painter.fillRect(rect, tint);
    // At level 2 the indent is 36: on screen the mark is centred at 46 and the text's rectangle
    // starts at 54. Paper has no mark, so there it starts at 36.
    const int indent = m_view.order().group(group).level * GroupIndent;
    if (m_medium == Screen)
        paintMark(m_view.order().isOpen(group) ? MarkDown : MarkRight, {indent + GroupIndent / 2 + 1, rect.center().y()});
    setFont(m_bold);
    paintText(groupText(m_view, group), rect.adjusted(indent + (m_medium == Screen ? GroupIndent : 0), 0, 0, 0), Qt::AlignVCenter, Qt::ElideRight,
              m_option.palette.color(QPalette::Text));
    paintLines(rect, HorizontalLines);
    if (focused)
        paintFocus(rect, m_option.palette.color(QPalette::Base));
}

// --- Sums --------------------------------------------------------------------------------------------------------------

// Returns the summary of a group, or with -1 that of the footer. Empty text: the column has
// no summary, or its values haven't been read.
static SummaryTextEventArgs summaryOf(GridViewBase &view, GridColumnBase const &column, int group)
{
    SummaryGroupTextEventArgs args;
    args.dataBinding = column.dataBinding();
    args.type = group < 0 ? column.footerSummary() : column.defaultGroupSummary();
    args.value = args.type ? view.order().summary(column.index(), args.type, group) : QVariant();
    // Leaves before the signals, so slots are asked only about summaries that have a value.
    if (!args.value.isValid())
        return args;
    // A count is formatted as a plain number, because the column's editor would show it like one
    // of its values, for instance as a date.
    args.text = args.type == Count ? QLocale().toString(args.value.toInt())
                                   : Grid::summaryText(args.type, column.editorRepository()->valueToText(args.value));
    // Slots may change text and colour through the pointer before this function returns. It points
    // to a local variable, so they must not keep it.
    if (group < 0)
        emit view.summaryFooterTextChanging(&args);
    else
        emit view.summaryGroupTextChanging(&args);
    return args;
}

void GridPainter::paintSums(int group, int top, int lineHeight)
{
    const QRect whole(0, top, m_geometry.shownWidth(), m_geometry.lines * lineHeight);
    // The footer has its background painted by paintFooter() already, across the viewport on
    // screen.
    if (group >= 0) {
        m_painter.fillRect(whole, m_option.palette.window());
        paintLines(whole, HorizontalLines);
    }
    forEach(m_geometry.columns(), top, lineHeight, m_geometry.lines, [&](int index, QRect const &rect) {
        GridColumnBase const &column = *m_view.getColumn(index);
        const SummaryTextEventArgs sum = summaryOf(m_view, column, group);
        // Must come before the measuring below, because bold text is wider.
        setFont(group < 0 ? m_bold : m_option.font);
        // If there is no room for label and number, shows only the number.
        const bool fits = m_painter.fontMetrics().horizontalAdvance(sum.text) <= rect.width() - 2 * TextMargin;
        // Keeps what follows the first equals sign, so \"Sum=12\" becomes \"12\". Without that
        // sign indexOf() gives -1, and mid(0) returns the whole text.
        paintText(fits ? sum.text : sum.text.mid(sum.text.indexOf(QLatin1Char('=')) + 1), rect,
                  (column.textAlignment() & Qt::AlignHorizontal_Mask) | Qt::AlignVCenter, Qt::ElideRight,
                  sum.textColor.isValid() && m_medium == Screen ? sum.textColor : m_option.palette.color(QPalette::Text));
    });
}

void GridPainter::paintFooter(int top)
{
    if (!m_geometry.footerHeight)
        return;
    const int width = m_medium == Screen ? m_view.grid()->viewport()->width() : m_geometry.shownWidth();
    m_painter.fillRect(0, top, width, m_geometry.footerHeight, m_option.palette.window());
    m_painter.fillRect(0, top, width, 1, m_lineColor);
    // The footer's height is shared among the lines of a record, so each sum stands below its
    // column.
    paintSums(-1, top, m_geometry.footerHeight / m_geometry.lines);
}

int GridPainter::widthToFit(GridViewBase &view, int index, int firstLine, int lines)
{
    GridColumnBase const &column = *view.getColumn(index);
    const QStyleOptionViewItem option = view.grid()->viewOptions();
    const bool icon = !column.icon().isNull() && column.iconApperance() != IconHidden;
    // Reserves room for one mark, even if the column is neither sorted nor filtered, so sorting it
    // later doesn't cut off the caption.
    int width = option.fontMetrics.horizontalAdvance(column.caption()) + MarkWidth + (icon ? TitleIconSize + TextMargin : 0);
    // Measured in bold, as paintSums() shows the footer. This emits summaryFooterTextChanging(),
    // so a text changed by a slot is measured as it will appear.
    if (view.options().footerSummaryVisible())
        width = qMax(width, QFontMetrics(boldOf(option.font)).horizontalAdvance(summaryOf(view, column, -1).text));
    // Looks at the given lines only, and among them at records. Lines beyond the end have the kind
    // None and are skipped as well.
    for (int line = firstLine; line < firstLine + lines; line++) {
        if (view.order().lineAt(line).kind != GridOrder::Line::Record)
            continue;
        const QModelIndex cell = view.grid()->model()->index(view.order().lineAt(line).index, index);
        // If the model gives no font, the default QFont has no attributes set and resolve()
        // returns the grid's font.
        const QFontMetrics metrics(cell.data(Qt::FontRole).value<QFont>().resolve(option.font));
        width = qMax(width, metrics.horizontalAdvance(column.editorRepository()->valueToText(cell.data()).simplified()));
    }
    // Adds both margins and 2 pixels to spare: a text of 80 pixels needs a column of 90.
    return width + 2 * TextMargin + 2;
}

}
