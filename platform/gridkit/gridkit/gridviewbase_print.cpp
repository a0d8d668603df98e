/*
 * Prints the grid by laying it out anew for the width of the page and painting line after line
 * with the same painter class as the screen. One pass counts the pages and paints those in the
 * printer's range; the others are measured but not painted, so page numbers stay right. The open
 * editor is closed and pending work done first, which may run slots, hence the check that the view
 * still exists.
 */
#include "grid.h"
#include "gridmodelcontroller.h"
#include "gridpainter.h"
#include "gridviewbase.h"
#include <QPainter>
#include <QPrinter>
#include <limits>

namespace GridKit {

void GridViewBase::print(QPrinter *printer)
{
    QPainter painter;
    if (painter.begin(printer))
        print(painter, *printer);
}

// Paints in screen pixels, and scales down if the columns are wider than the page.
bool GridViewBase::print(QPainter &painter, QPagedPaintDevice &device)
{
    const QPointer<GridViewBase> alive(this);
    closeEditor();
    m_controller->runPendingPass();
    if (!alive || !m_model)
        return false;
    // Device dots per screen pixel. At 600 and 96 dpi this is 6.25, so 4800 dots make a page 768
    // wide; columns of 1024 then give a scale of 6.25 * 768 / 1024 = 4.6875.
    const double dots = double(device.logicalDpiX()) / m_grid->logicalDpiX();
    const int pageWidth = int(device.width() / dots);
    const int width = qMax(pageWidth, GridGeometry(*this, pageWidth).totalWidth());
    const double scale = dots * pageWidth / width;
    const int pageHeight = int(device.height() / scale);
    const GridGeometry geometry(*this, width);
    painter.scale(scale, scale);

    const auto *printer = dynamic_cast<QPrinter *>(&device);
    const bool ranged = printer && printer->printRange() == QPrinter::PageRange;
    const int firstPage = ranged ? qMax(1, printer->fromPage()) : 1;
    const int lastPage = ranged && printer->toPage() > 0 ? printer->toPage() : std::numeric_limits<int>::max();

    GridPainter paper(*this, geometry, painter, GridPainter::Paper);
    int page = 1;
    int y = 0;
    const auto isPrinted = [&] { return page >= firstPage && page <= lastPage; };
    const auto makeRoom = [&](int height) {
        // Breaks only below something already printed, so a line taller than the page goes
        // directly under the header instead of leaving a page empty.
        if (y > geometry.headerHeight() && y + height > pageHeight) {
            page++;
            // The device begins with a page of its own, so the first printed page must not ask for
            // one.
            if (page > firstPage && isPrinted() && !device.newPage())
                return false;
            y = 0;
        }
        if (!y) {
            if (isPrinted())
                paper.paintHeader(0);
            y = geometry.headerHeight();
        }
        return true;
    };
    for (int line = 0; line < order().lineCount(); line++) {
        const bool title = order().lineAt(line).kind == GridOrder::Line::GroupTitle;     // never last on a page
        if (!makeRoom(m_grid->lineHeight(line) + (title ? geometry.recordHeight() : 0)))
            return false;
        if (isPrinted())
            paper.paintLine(line, y);
        y += m_grid->lineHeight(line);
    }
    if (!makeRoom(geometry.footerHeight))
        return false;
    if (isPrinted())
        paper.paintFooter(y);
    return true;
}

}
