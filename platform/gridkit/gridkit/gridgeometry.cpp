/*
 * Works out once, for a given width, where the visible columns and bands lie, and then answers
 * questions about rectangles and points. Columns are divided into a left, a scrolling and a right
 * zone, and each x counts from the edge of its zone; only rect() adds the zone's position and the
 * scrolling. The constructor places everything, closes gaps below titles and may widen all to fill
 * the width. The result is a snapshot: after a change in the view a new object is needed.
 */
#include "gridgeometry.h"
#include "grid.h"
#include "gridviewbase.h"
#include <algorithm>

namespace GridKit {

GridGeometry::GridGeometry(GridViewBase const &view, int width)
    : m_width(width)
{
    constexpr int leastScrollingWidth = 60;               // with less, fixed columns would hide the others
    layOut(view, true);
    // With a width of 400 and fixed zones of 250 and 100, 350 exceeds 340. If the columns do not
    // all fit, they are placed again with none fixed.
    if (totalWidth() > width && m_zoneWidths[Left] + m_zoneWidths[Right] > width - leastScrollingWidth)
        layOut(view, false);
    fillGaps();

    GridTableViewOptions const &options = view.options();
    if (options.columnAutoWidth() && totalWidth() > 0 && totalWidth() < width) {
        m_stretch = double(width) / totalWidth();
        // Keeps the old zone edges, because m_zoneWidths is overwritten below while grown() still
        // needs them.
        int starts[4] = {0, m_zoneWidths[Left], m_zoneWidths[Left] + m_zoneWidths[Scrolling], totalWidth()};
        // Rounds edges instead of widths, so that neighbours still meet and the sum is exact:
        // three columns of 100 in a width of 400 get edges at 133, 267 and 400, thus widths of
        // 133, 134 and 133.
        const auto grown = [&](int zone, int x) { return qRound((starts[zone] + x) * m_stretch) - qRound(starts[zone] * m_stretch); };
        for (auto *places : {&m_columns, &m_bands}) {
            for (Place &place : *places) {
                // The width must be calculated before x is replaced, since it needs the old x.
                place.width = grown(place.zone, place.x + place.width) - grown(place.zone, place.x);
                place.x = grown(place.zone, place.x);
            }
        }
        for (const Zone zone : {Left, Scrolling, Right})
            m_zoneWidths[zone] = grown(zone, m_zoneWidths[zone]);
    }

    const int natural = view.grid()->fontMetrics().height() + 8;
    const auto orNatural = [natural](int height) { return height > 0 ? height : natural; };
    cellHeight = orNatural(options.cellHeight());
    titleHeight = options.columnsHeader() ? qMax(natural, options.columnHeight()) : 0;
    groupHeight = options.groupRowHeight() > 0 ? options.groupRowHeight() : natural + 2;
    panelHeight = options.groupsHeader() ? natural + 14 : 0;
    // Needs lines and cellHeight, which are set by now. Sums stay readable under low cells: with a
    // natural height of 24, cells of 20 and two lines, the footer is 48 high.
    footerHeight = options.footerSummaryVisible() ? lines * qMax(natural, cellHeight) : 0;
}

// Calculates the places of all columns and bands. A band whose columns are fixed in
// different ways appears in each of their zones.
void GridGeometry::layOut(GridViewBase const &view, bool fixing)
{
    // The constructor may call this twice. lines and bandLevels need no reset, because fixing
    // changes only the zones, not the lines or levels.
    m_columns.clear();
    m_bands.clear();
    for (const Zone zone : {Left, Scrolling, Right})
        m_zoneWidths[zone] = layOutBand(view, -1, zone, fixing, 0, -1);
    for (Place const &place : m_columns)
        lines = qMax(lines, place.line + place.span);
    for (Place const &place : m_bands)
        bandLevels = qMax(bandLevels, place.line + 1);
}

// Counts hidden columns and bands too. So a band whose whole content is hidden disappears, while
// one that never had any stays visible.
static bool holdsAnything(GridViewBase const &view, int band)
{
    const auto below = [band](GridTitle const *title) { return title->bandIndex() == band; };
    const auto columns = view.columnsByPlace();
    const auto bands = view.bandsByPlace();
    return std::any_of(columns.begin(), columns.end(), below) || std::any_of(bands.begin(), bands.end(), below);
}

// Calculates the places of everything below a band: first the bands, then its own columns. Band -1 stands for the whole
// view. Returns the right end of what was placed.
int GridGeometry::layOutBand(GridViewBase const &view, int band, Zone zone, bool fixing, int x, int level)
{
    // Whatever is added behind these positions lies below this band, at any depth.
    const size_t firstColumn = m_columns.size(), firstBand = m_bands.size();
    int end = x;
    for (GridTableBand const *below : view.bandsByPlace()) {
        if (below->bandIndex() == band && below->isVisible())
            end = layOutBand(view, below->index(), zone, fixing, end, level + 1);
    }
    end = layOutColumns(view, band, zone, fixing, end);
    // The whole view gets no title of its own. A band without visible content in this zone is left
    // out, unless it is entirely empty: then it appears in the scrolling zone.
    if (band < 0 || (end == x && (zone != Scrolling || holdsAnything(view, band))))
        return end;
    // The band's own width counts only in the scrolling zone; otherwise a band in several zones
    // would claim it in each.
    const int wanted = zone == Scrolling ? qMax(end, x + view.getBand(band)->width()) : end;
    for (auto [places, first] : {std::pair(&m_columns, firstColumn), std::pair(&m_bands, firstBand)}) {
        // Everything that touches the old right end grows with the band. If the columns end at 250
        // and the band at 350, the last ones become 100 wider, on all lines and levels.
        for (auto place = places->begin() + first; place != places->end(); ++place)
            place->width += place->x + place->width == end ? wanted - end : 0;
    }
    m_bands.push_back({band, zone, x, wanted - x, level, 1});
    return wanted;
}

// Places the columns of a band, each as far left as its lines allow. The last column of a
// line is widened to the band's end.
int GridGeometry::layOutColumns(GridViewBase const &view, int band, Zone zone, bool fixing, int x)
{
    const size_t first = m_columns.size();
    std::vector<int> ends(1, x);                          // right end of each line
    for (GridColumnBase const *column : view.columnsByPlace()) {
        const int fixed = fixing ? column->fixedKind() : NotFixed;
        if (!column->isVisible() || column->bandIndex() != band
            || zone != (fixed == FixedLeft ? Left : fixed == FixedRight ? Right : Scrolling))
            continue;
        // Without bands a record has a single line, whatever the columns' line settings say.
        const int line = view.bandCount() ? column->rowIndex() : 0, span = view.bandCount() ? column->rowSpan() : 1;
        ends.resize(qMax(int(ends.size()), line + span), x);
        // A column over several lines begins behind the longest of them. If two lines end at 100
        // and 150, a column of 80 over both begins at 150, and both then end at 230.
        const int left = *std::max_element(ends.begin() + line, ends.begin() + line + span);
        std::fill_n(ends.begin() + line, span, left + column->width());
        m_columns.push_back({column->index(), zone, left, column->width(), line, span});
    }
    const int end = *std::max_element(ends.begin(), ends.end());
    for (auto place = m_columns.begin() + first; place != m_columns.end(); ++place) {
        // True only if no column follows on any of its lines, as a later one would have moved that
        // line's end further right.
        if (*std::max_element(ends.begin() + place->line, ends.begin() + place->line + place->span) == place->x + place->width)
            place->width = end - place->x;
    }
    return end;
}

// Columns and bands that have nothing below them are made higher: columns end with the record, bands with the lowest band.
void GridGeometry::fillGaps()
{
    for (auto [places, height] : {std::pair(&m_columns, lines), std::pair(&m_bands, bandLevels)}) {
        for (Place &place : *places) {
            const bool covers = place.line + place.span == height || std::any_of(places->begin(), places->end(), [&](Place const &other) {
                return other.zone == place.zone && other.line > place.line
                    && other.x < place.x + place.width && place.x < other.x + other.width;
            });
            if (!covers)
                place.span = height - place.line;
        }
    }
}

GridGeometry::Place const *GridGeometry::placeOf(int column) const
{
    // A column lies in one zone at most, so the first match is the only one. The pointer is valid
    // as long as this object is neither changed nor destroyed.
    const auto place = std::find_if(m_columns.begin(), m_columns.end(), [column](Place const &p) { return p.index == column; });
    return place == m_columns.end() ? nullptr : &*place;
}

QRect GridGeometry::zoneRect(Zone zone, int top, int height) const
{
    // The right zone is attached to the right end of what is shown, and the scrolling zone gets
    // the rest. With a width of 500 and zones of 100, 600 and 80, the edges are 0, 100, 420 and
    // 500, so 320 of the 600 pixels are visible.
    const int edges[4] = {0, m_zoneWidths[Left], shownWidth() - m_zoneWidths[Right], shownWidth()};
    return {edges[zone], top, edges[zone + 1] - edges[zone], height};
}

QRect GridGeometry::rect(Place const &place, int top, int lineHeight, int scrolled) const
{
    const int left = zoneRect(place.zone, 0, 0).x() - (place.zone == Scrolling ? scrolled : 0);
    return {left + place.x, top + place.line * lineHeight, place.width, place.span * lineHeight};
}

GridGeometry::Place const *GridGeometry::placeAt(std::vector<Place> const &places, QPoint point, int top, int lineHeight, int scrolled) const
{
    for (Place const &place : places) {
        // A scrolled column can reach under a fixed zone, so the point must also lie in the
        // visible part of the column's own zone. With a left zone of 100 and 50 pixels scrolled,
        // the first scrolling column begins at 50, but a click at 70 belongs to the left zone.
        if (rect(place, top, lineHeight, scrolled).contains(point) && zoneRect(place.zone, point.y(), 1).contains(point))
            return &place;
    }
    return nullptr;
}

}
