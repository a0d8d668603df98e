#include "veradizopreviewpagecontainer.h"
#include "report/outputs/veradizopreviewoutput.h"
#include "veradizopreviewpage.h"
#include <QScopeGuard>

// Each page that appears or changes its size in a visible parent makes Qt search the events posted for all the others.
static auto hidePagesMeanwhile(QWidget *container)
{
    const bool wasVisible = container->isVisible();
    if (wasVisible)
        container->hide();
    return qScopeGuard([=] {
        if (wasVisible)
            container->show();
    });
}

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
    const auto hidden = hidePagesMeanwhile(this);
    const double factor = m_scaleFactor;
    createPages(factor == 1);
    scale(factor);
}

void VERadizoPreviewPageContainer::createPages(bool layout)
{
    const auto hidden = hidePagesMeanwhile(this);
    qDeleteAll(std::exchange(m_pages, {}));
    m_scaleFactor = 1;
    const int recorded = m_output ? m_output->pages().size() : 0;
    const int wanted = m_showType == Single ? 1 : m_showType == Double ? 2 : m_showType == Continous ? recorded : 0;
    for (int pageNo = 1; pageNo <= qMin(wanted, recorded); pageNo++) {
        m_pages.append(new VERadizoPreviewPage(this));
        fillPage(m_pages.last(), pageNo);
    }
    if (layout)
        updateSizeAndPos();
}

void VERadizoPreviewPageContainer::fillPage(VERadizoPreviewPage *page, int pageNo)
{
    page->setContent(m_output->page(pageNo - 1));
    if (const QSizeF size = m_output->pageSizeMM(pageNo); size.isValid())
        page->setPageSizeMM(size);
}

void VERadizoPreviewPageContainer::loadPage(int pageNo)
{
    if (m_showType == Continous)
        return;
    for (VERadizoPreviewPage *sheet : qAsConst(m_pages)) {
        fillPage(sheet, pageNo);
        sheet->setVisible(pageNo >= 1 && pageNo <= m_output->pages().size());
        sheet->update();
        pageNo++;
    }
    updateSizeAndPos();                                 // the reports of a batch may differ in their paper
}

void VERadizoPreviewPageContainer::updateSizeAndPos()
{
    if (m_pages.isEmpty())
        return;
    const QPoint origin(m_margins.left(), m_margins.top());
    QSize taken(0, 0);
    for (VERadizoPreviewPage *sheet : qAsConst(m_pages)) {
        if (m_showType == Double) {
            sheet->move(origin + QPoint(taken.width(), 0));
            taken = QSize(taken.width() + sheet->width() + m_spacing, qMax(taken.height(), sheet->height()));
        } else {
            sheet->move(origin + QPoint(0, taken.height()));
            const int height = taken.height() + sheet->height() + (m_showType == Single ? 0 : m_spacing);
            taken = QSize(qMax(taken.width(), sheet->width()), qMin(height, QWIDGETSIZE_MAX));
        }
    }
    resize(taken.grownBy(m_margins));
}

void VERadizoPreviewPageContainer::scale(double factor)
{
    if (m_pages.isEmpty() || factor == m_scaleFactor)
        return;
    for (VERadizoPreviewPage *sheet : qAsConst(m_pages))
        sheet->setScaleRate(factor);
    m_scaleFactor = m_pages.first()->scaleRate();
    updateSizeAndPos();
}

void VERadizoPreviewPageContainer::setAllPageSize(QSizeF const &sizeMM)
{
    for (VERadizoPreviewPage *sheet : qAsConst(m_pages))
        sheet->setPageSizeMM(sizeMM);
    updateSizeAndPos();
}

int VERadizoPreviewPageContainer::pagePosition(int index) const
{
    return page(index) ? page(index)->y() - page(index)->height() : 0;
}
