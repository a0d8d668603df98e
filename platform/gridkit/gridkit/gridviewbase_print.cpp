#include "grid.h"
#include "gridmodelcontroller.h"
#include "gridpainter.h"
#include "gridviewbase.h"
#include <QPainter>
#include <QPrinter>

namespace GridKit {

void GridViewBase::print(QPrinter *printer)
{
    QPainter painter;
    if (painter.begin(printer))
        print(painter, *printer);
}

// Painted in the screen's pixels, and made smaller when the columns are wider than the page.
bool GridViewBase::print(QPainter &painter, QPagedPaintDevice &device)
{
    const QPointer<GridViewBase> alive(this);
    closeEditor();
    m_controller->runPendingPass();
    if (!alive || !m_model)
        return false;
    const double dots = double(device.logicalDpiX()) / m_grid->logicalDpiX();
    const int pageWidth = int(device.width() / dots);
    const int width = qMax(pageWidth, GridGeometry(*this, pageWidth).totalWidth());
    const double scale = dots * pageWidth / width;
    const int pageHeight = int(device.height() / scale);
    const GridGeometry geometry(*this, width);
    painter.scale(scale, scale);

    GridPainter paper(*this, geometry, painter, GridPainter::Paper);
    int y = 0;
    const auto makeRoom = [&](int height) {
        if (y > geometry.headerHeight() && y + height > pageHeight) {
            if (!device.newPage())
                return false;
            y = 0;
        }
        if (!y) {
            paper.paintHeader(0);
            y = geometry.headerHeight();
        }
        return true;
    };
    for (int line = 0; line < order().lineCount(); line++) {
        const bool title = order().lineAt(line).kind == GridOrder::Line::GroupTitle;     // not alone at a page's foot
        if (!makeRoom(m_grid->lineHeight(line) + (title ? geometry.recordHeight() : 0)))
            return false;
        paper.paintLine(line, y);
        y += m_grid->lineHeight(line);
    }
    if (!makeRoom(geometry.footerHeight))
        return false;
    paper.paintFooter(y);
    return true;
}

}
