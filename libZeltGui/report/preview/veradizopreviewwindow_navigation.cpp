/*
 * Moves through pages and reports, switches the view and sets the zoom. Commands pass a page
 * number to loadPagePrivate(); sliderMoved() goes the other way and derives the number from the
 * scroll bar. Both end in refreshActions(), which brings the controls in line with m_currentPage
 * without triggering them.
 */
#include "report/outputs/veradizopreviewoutput.h"
#include "veradizopreviewpage.h"
#include "veradizopreviewscrollarea.h"
#include "veradizopreviewwindow.h"
#include <QAction>
#include <QComboBox>
#include <QInputDialog>
#include <QScrollBar>
#include <QSpinBox>
#include <QStatusBar>

static constexpr double previewZoomStep = 0.1;

int VERadizoPreviewWindow::pageCount() const
{
    return m_output ? m_output->pages().size() : 0;
}

int VERadizoPreviewWindow::reportCount() const
{
    return m_output ? m_output->startPagesOfReports().size() : 0;
}

void VERadizoPreviewWindow::loadPagePrivate(int page, PagePosition position)
{
    if (!m_output)
        return;
    m_container->loadPage(page);
    // In the continuous view the sheet may not exist yet; page() creates it, so that there is
    // something to scroll to.
    if (showType() != ShowType::Continous)
        position == Bottom ? m_scrollArea->scrollToBottom() : m_scrollArea->scrollToTopLeft();
    else if (page <= 1)
        m_scrollArea->verticalScrollBar()->setValue(0);
    else if (QWidget *sheet = m_container->page(page - 1))
        m_scrollArea->ensureWidgetVisible(sheet);
    m_currentPage = page;                               // last: scrolling has set another page
    refreshActions();
}

void VERadizoPreviewWindow::nextPage(PagePosition position)
{
    if (m_currentPage < pageCount())
        loadPagePrivate(m_currentPage + 1, position);
}

void VERadizoPreviewWindow::prevPage(PagePosition position)
{
    if (m_currentPage > 1)
        loadPagePrivate(m_currentPage - 1, position);
}

void VERadizoPreviewWindow::gotoPage()
{
    bool accepted = false;
    const int page = QInputDialog::getInt(this, tr("Go to page"), tr("Page number:"), 1, 1, pageCount(), 1, &accepted);
    if (accepted)
        gotoPage(page);
}

void VERadizoPreviewWindow::gotoPage(int page)
{
    if (page >= 1 && page <= pageCount())
        loadPagePrivate(page, Top);
}

void VERadizoPreviewWindow::showReport(int number)
{
    if (number < 1 || number > reportCount())
        return;
    m_currentReport = number;
    loadPagePrivate(m_output->startPagesOfReports().at(number - 1), Top);
}

void VERadizoPreviewWindow::sliderMoved(int value)
{
    if (showType() != ShowType::Continous)
        return;
    const int end = m_scrollArea->verticalScrollBar()->maximum();
    // With 10 pages and a maximum of 5000, a value of 2500 gives 10 * 2500 / 5000 + 1 = page 6;
    // the very end gives 11, cut to 10. The product needs 64 bits for long columns. If everything
    // fits on the screen, end is 0 and must not divide.
    m_currentPage = end == 0 ? 1 : qMax(1, qMin(int(qint64(pageCount()) * value / end) + 1, pageCount()));
    refreshActions();
}

void VERadizoPreviewWindow::refreshActions()
{
    for (Command back : {FirstPage, PreviousPage})
        m_actions[back]->setEnabled(m_output && m_currentPage > 1);
    for (Command on : {NextPage, LastPage})
        m_actions[on]->setEnabled(m_currentPage < pageCount());
    m_actions[PreviousReport]->setEnabled(m_output && m_currentReport > 1);
    m_actions[NextReport]->setEnabled(m_currentReport < reportCount());
    statusBar()->showMessage(tr("Page: %1/%2").arg(m_currentPage).arg(pageCount()));
    if (m_pageSpinBox->value() != m_currentPage) {
        // A signal from the box would call loadPage() and, during scrolling, move the view away
        // from the user's position.
        const QSignalBlocker quiet(m_pageSpinBox);
        m_pageSpinBox->setValue(m_currentPage);
    }
}

void VERadizoPreviewWindow::zoom(double factor)
{
    // Written as a negation so that NaN is rejected too.
    if (!(factor >= VERadizoPreviewPage::smallestRate && factor <= VERadizoPreviewPage::largestRate))
        return;
    // In the continuous view, scaling moves another page to the current scroll position.
    const int page = m_currentPage;
    // Runs after the page was noted, since the scroll bar may call sliderMoved() and change
    // m_currentPage.
    m_container->scale(factor);
    if (showType() == ShowType::Continous)
        loadPage(page);
    updateZoomInfo();
}

void VERadizoPreviewWindow::zoomChanged(QString const &text)
{
    // The text 150 % gives 1.5. A start that is no number gives 0, which zoom() ignores.
    zoom(text.leftRef(3).toDouble() / 100);
}

void VERadizoPreviewWindow::zoomPlus()
{
    // Limited here because zoom() ignores larger factors: from 6.95 it goes to 7 instead of
    // staying.
    zoom(qMin(m_container->currentScaleFactor() + previewZoomStep, VERadizoPreviewPage::largestRate));
}

void VERadizoPreviewWindow::zoomMinus()
{
    zoom(qMax(m_container->currentScaleFactor() - previewZoomStep, VERadizoPreviewPage::smallestRate));
}

QString VERadizoPreviewWindow::zoomText(double factor)
{
    // Rounding hides the binary error of repeated steps of 0.1, so the text can match an entry of
    // the box.
    return tr("%1 %").arg(qRound(factor * 100));
}

void VERadizoPreviewWindow::updateZoomInfo()
{
    // A factor such as 2.1 has no entry; findText() then returns -1, which leaves the box without
    // a selection.
    m_zoomCombo->setCurrentIndex(m_zoomCombo->findText(zoomText(m_container->currentScaleFactor())));
}

void VERadizoPreviewWindow::setCurrentPage(int page, ShowType type)
{
    m_container->setShowType(type);
    // Double is 1, so it checks ViewDouble. setChecked() doesn't emit triggered, so viewChange()
    // isn't called again.
    if (type >= ShowType::Single && type <= ShowType::Continous)
        m_actions[ViewSingle + type]->setChecked(true);
    loadPage(page);
}

void VERadizoPreviewWindow::viewChange(QAction *action)
{
    if (action == actionViewSingleMode())
        setViewSingle();
    else if (action == actionViewDoubleMode())
        setViewDouble();
    else if (action == actionViewContinousMode())
        setViewContinous();
}
