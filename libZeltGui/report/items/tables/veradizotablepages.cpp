/*
 * Converts between a table's pixels and the director's millimetres, and lets the table control its
 * own page breaks. A caller can test a row with fits(), call breakPage() if there is no room, go
 * on at the top that this returns, and finally hand its lower edge to continueBelow(). isStopped()
 * tells it when to give up.
 */
#include "veradizotablepages.h"
#include "report/definition/veradizodef.h"
#include "report/definition/veradizosection.h"
#include "report/items/veradizoitem.h"
#include "report/run/veradizoabstractdirector.h"
#include "report/run/veradizooutput.h"
#include <QPainter>

// The finished flag is stored here, so create the object before the table's first page break;
// otherwise isStopped() can't notice a run that ends meanwhile.
VERadizoTablePages::VERadizoTablePages(VERadizoItem const *item, VERadizoOutput *output)
    : m_item(item), m_output(output), m_director(item->itemData()->director),
      m_finishedBefore(m_director->flag(VERadizoAbstractDirector::Finished))
{
}

double VERadizoTablePages::spaceToBottom(VERadizoItem const *item, VERadizoOutput *output, double top)
{
    VERadizoItemData const &d = *item->itemData();
    const double bottom = d.director ? d.director->bottomYPosMM() : -1;
    // A missing director counts as a negative bottom, which means no limit: every height then
    // fits.
    if (bottom < 0 || (d.section && d.section->type <= VERadizoSection::PageFooter))
        return qInf();
    return output->scale()->mmToPixel(bottom) - top;
}

double VERadizoTablePages::breakPage()
{
    m_director->pageBreak(false, false);
    return m_output->scale()->mmToPixel(m_director->paintPosMM().y());
}

bool VERadizoTablePages::isStopped() const
{
    return m_item->reportDef()->error()->error() || (!m_finishedBefore && m_director->flag(VERadizoAbstractDirector::Finished));
}

bool VERadizoTablePages::isDrawn() const
{
    return m_output->itemPainter() && m_director->currentPageStatus() == VERadizoAbstractDirector::PageInRange;
}

void VERadizoTablePages::fail(QString const &message)
{
    m_director->fatalError(message);
}

void VERadizoTablePages::continueBelow(double bottom)
{
    m_director->setPaintPosY(m_output->scale()->pixelToMM(bottom));
}

void VERadizoTablePages::paintPlaceholder(QPainter *painter, VERadizoItem *item, QString const &text)
{
    constexpr int columnWidth = 60;
    constexpr int rowHeight = 20;
    constexpr double mostRuled = 1e5;                   // a limit: sizes come from files
    const QRectF rect(QPointF(), item->currentSize());
    painter->setBrush(Qt::NoBrush);
    painter->drawRect(rect);
    // Lines on the frame itself are left out: a width of 150 gives lines at 60 and 120, a width of
    // 120 just the one at 60.
    for (int x = columnWidth; x < qMin(rect.width(), mostRuled); x += columnWidth)
        painter->drawLine(QLineF(x, 0, x, rect.height()));
    for (int y = rowHeight; y < qMin(rect.height(), mostRuled); y += rowHeight)
        painter->drawLine(QLineF(0, y, rect.width(), y));
    painter->drawText(rect.adjusted(1, 0, 0, 0), Qt::AlignCenter, text);
    item->paintSelection(painter);
}
