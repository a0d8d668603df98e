#pragma once
#include <QRect>
#include <vector>

namespace GridKit {

class GridViewBase;

// The places of all visible columns inside a record, and of the bands above them, on a screen or page of some width.
// Titles, cells, sums, editors and mouse clicks all use them.
class GridGeometry
{
public:
    enum Zone { Left, Scrolling, Right };
    struct Place
    {
        int index;                                        // number of the column or band
        Zone zone;
        int x;                                            // from the left edge of the zone
        int width;
        int line;
        int span;
    };

    GridGeometry() = default;
    GridGeometry(GridViewBase const &view, int width);

    std::vector<Place> const &columns() const { return m_columns; }          // from left to right, band by band
    std::vector<Place> const &bands() const { return m_bands; }
    Place const *placeOf(int column) const;               // null if the column is hidden

    // scrolled: how many pixels of the scrolling zone are out of sight at the left.
    QRect rect(Place const &place, int top, int lineHeight, int scrolled) const;
    QRect zoneRect(Zone zone, int top, int height) const; // the visible part of the zone
    Place const *placeAt(std::vector<Place> const &places, QPoint point, int top, int lineHeight, int scrolled) const;
    int totalWidth() const { return m_zoneWidths[Left] + m_zoneWidths[Scrolling] + m_zoneWidths[Right]; }
    int shownWidth() const { return qMin(m_width, totalWidth()); }
    double stretch() const { return m_stretch; }          // factor by which columns were widened to fill the width

    int recordHeight() const { return lines * cellHeight; }
    int bandsHeight() const { return bandLevels * titleHeight; }
    int headerHeight() const { return bandsHeight() + lines * titleHeight; }

    int lines = 1;                                        // number of lines in a record
    int bandLevels = 0;
    int cellHeight = 0;
    int titleHeight = 0;                                  // of one line; 0 if not shown, like the next two
    int panelHeight = 0;
    int footerHeight = 0;
    int groupHeight = 0;

private:
    void layOut(GridViewBase const &view, bool fixing);
    int layOutBand(GridViewBase const &view, int band, Zone zone, bool fixing, int x, int level);
    int layOutColumns(GridViewBase const &view, int band, Zone zone, bool fixing, int x);
    void fillGaps();

    std::vector<Place> m_columns;
    std::vector<Place> m_bands;
    int m_zoneWidths[3] = {};
    int m_width = 0;
    double m_stretch = 1;
};

}
