/*
 * Lays out one, two or all pages of an output and creates their widgets on demand. createPages()
 * sets up one empty slot for each page on the screen, and updateSizeAndPos() computes the
 * rectangles in m_places and resizes the container. page() makes a widget when painting or
 * loadPage() asks for it, then positions and fills it. A change of zoom, paper size or view takes
 * effect through updateSizeAndPos(), as painting finds the pages by m_places.
 */
#include "veradizopreviewpagecontainer.h"
#include "report/outputs/veradizopreviewoutput.h"
#include "veradizopreviewpage.h"
#include <QPaintEvent>

VERadizoPreviewPageContainer::VERadizoPreviewPageContainer(QWidget *parent) : QWidget(parent)
{
    setBackgroundRole(QPalette::NoRole);
}

void VERadizoPreviewPageContainer::setOutput(VERadizoPreviewOutput *output)
{
    if (std::exchange(m_output, output) != output)
        createPages(true);
}

void VERadizoPreviewPageContainer::setShowType(ShowType type)
{
    if (std::exchange(m_showType, type) == type)
        return;
    // createPages() resets the scale to 1, so the old factor is kept and set again. scale() does
    // nothing if the factor is already 1, which is why createPages() does the layout in just that
    // case.
    const double factor = m_scaleFactor;
    createPages(factor == 1);
    scale(factor);
}

void VERadizoPreviewPageContainer::createPages(bool layout)
{
    qDeleteAll(std::exchange(m_pages, {}));
    m_places.clear();
    m_firstPage = 1;
    m_sizeOfAll.reset();
    m_scaleFactor = 1;
    const int recorded = m_output ? m_output->pages().size() : 0;
    const int wanted = m_showType == Single ? 1 : m_showType == Double ? 2 : m_showType == Continous ? recorded : 0;
    // A double view of an output with one page gets a single slot. Without an output there are no
    // slots, and this keeps the layout and loading code from using a null m_output.
    m_pages.fill(nullptr, qMin(wanted, recorded));
    if (layout)
        updateSizeAndPos();
}

// Creates the pages that have become visible. Others are only created when needed: a column may have thousands.
void VERadizoPreviewPageContainer::paintEvent(QPaintEvent *event)
{
    for (int i = 0; i < m_places.size(); i++) {
        if (m_places.at(i).intersects(event->rect()))
            page(i);
    }
}

VERadizoPreviewPage *VERadizoPreviewPageContainer::page(int index)
{
    if (index < 0 || index >= m_pages.size())
        return nullptr;
    if (!m_pages.at(index)) {
        m_pages[index] = new VERadizoPreviewPage(this);
        placePage(index);
        fillPage(index);
    }
    return m_pages.at(index);
}

void VERadizoPreviewPageContainer::fillPage(int index)
{
    const int pageNo = m_firstPage + index;
    m_pages.at(index)->setContent(m_output->page(pageNo - 1));
    // In a double view that starts at page 3 of 3, the second slot stands for page 4 and is
    // hidden; its place stays reserved.
    m_pages.at(index)->setVisible(pageNo >= 1 && pageNo <= m_output->pages().size());
    m_pages.at(index)->update();
}

void VERadizoPreviewPageContainer::placePage(int index)
{
    m_pages.at(index)->setPageSizeMM(pageSizeMM(index));
    m_pages.at(index)->setScaleRate(m_scaleFactor);
    m_pages.at(index)->move(m_places.value(index).topLeft());
}

// The place beside the last page has the size of that page.
QSizeF VERadizoPreviewPageContainer::pageSizeMM(int index) const
{
    return m_sizeOfAll.value_or(m_output->pageSizeMM(qBound(1, m_firstPage + index, m_output->pages().size())));
}

void VERadizoPreviewPageContainer::loadPage(int pageNo)
{
    if (m_showType == Continous)
        return;
    m_firstPage = pageNo;
    m_sizeOfAll.reset();
    for (int i = 0; i < m_pages.size(); i++) {
        page(i);                                        // now: if created during painting, it would be painted twice
        fillPage(i);
    }
    updateSizeAndPos();                                 // the reports of a batch may have different paper
}

void VERadizoPreviewPageContainer::updateSizeAndPos()
{
    if (m_pages.isEmpty())
        return;
    const QPoint origin(m_margins.left(), m_margins.top());
    QSize taken(0, 0);
    m_places.resize(m_pages.size());
    for (int i = 0; i < m_pages.size(); i++) {
        const QSize size = VERadizoPreviewPage::sizeOnScreen(pageSizeMM(i), m_scaleFactor);
        if (m_showType == Double) {
            m_places[i] = QRect(origin + QPoint(taken.width(), 0), size);
            taken = QSize(taken.width() + size.width() + m_spacing, qMax(taken.height(), size.height()));
        } else {
            // Two pages of 400 x 500 pixels in a column stand at y = 10 and y = 520 with the
            // default margins, and the container becomes 440 x 1040, since the gap after the last
            // page is counted too.
            m_places[i] = QRect(origin + QPoint(0, taken.height()), size);
            const int height = taken.height() + size.height() + (m_showType == Single ? 0 : m_spacing);
            taken = QSize(qMax(taken.width(), size.width()), qMin(height, QWIDGETSIZE_MAX));
        }
        if (m_pages.at(i))
            placePage(i);
    }
    resize(taken.grownBy(m_margins));
}

void VERadizoPreviewPageContainer::scale(double factor)
{
    if (m_pages.isEmpty() || factor == m_scaleFactor)
        return;
    m_scaleFactor = qBound(VERadizoPreviewPage::smallestRate, factor, VERadizoPreviewPage::largestRate);
    updateSizeAndPos();
}

// Holds until loadPage() shows a page in the single or double view, or until the pages are created
// anew.
void VERadizoPreviewPageContainer::setAllPageSize(QSizeF const &sizeMM)
{
    m_sizeOfAll = sizeMM;
    updateSizeAndPos();
}

int VERadizoPreviewPageContainer::pagePosition(int index) const
{
    // An index without a place gives an empty rectangle and so 0.
    const QRect place = m_places.value(index);
    return place.y() - place.height();
}
