/*
 * Handles the keys of the preview: at the edge of a page it asks the window for another page,
 * otherwise it scrolls.
 */
#include "veradizopreviewscrollarea.h"
#include "veradizopreviewwindow.h"
#include <QKeyEvent>
#include <QScrollBar>

VERadizoPreviewScrollArea::VERadizoPreviewScrollArea(VERadizoPreviewWindow *window) : QScrollArea(window), m_window(window)
{
    setBackgroundRole(QPalette::NoRole);
    setAlignment(Qt::AlignCenter);
}

void VERadizoPreviewScrollArea::scrollToBottom()
{
    verticalScrollBar()->setValue(verticalScrollBar()->maximum());
}

void VERadizoPreviewScrollArea::keyPressEvent(QKeyEvent *event)
{
    const QScrollBar *bar = verticalScrollBar();
    const bool turnsPages = m_window->showType() != VERadizoPreviewPageContainer::Continous;
    // A page that fits on the screen has equal minimum and maximum, so both keys turn the page at
    // once. Page Up enters the previous page at its bottom, where reading backwards continues.
    if (turnsPages && event->key() == Qt::Key_PageDown && bar->value() == bar->maximum())
        m_window->nextPage(VERadizoPreviewWindow::Top);
    else if (turnsPages && event->key() == Qt::Key_PageUp && bar->value() == bar->minimum())
        m_window->prevPage(VERadizoPreviewWindow::Bottom);
    else if (event->key() == Qt::Key_Home)
        scrollToTopLeft();
    else if (event->key() == Qt::Key_End)
        scrollToBottom();
    else
        QScrollArea::keyPressEvent(event);
}
