/*
 * Turns a context menu request on the tab bar into signalShowContextMenu, after making the tab
 * under the pointer current.
 */
#include "vctabwidgetwidthmenucontext.h"
#include <QTabBar>

VCTabWidgetWidthMenuContext::VCTabWidgetWidthMenuContext(QWidget *pParent) : QTabWidget(pParent)
{
    tabBar()->setContextMenuPolicy(Qt::CustomContextMenu);
    connect(tabBar(), &QWidget::customContextMenuRequested, this, &VCTabWidgetWidthMenuContext::onShowContextMenu);
}

void VCTabWidgetWidthMenuContext::onShowContextMenu(const QPoint &point)
{
    // A null point, which is (0, 0), counts as no tab.
    const int nTab = point.isNull() ? -1 : tabBar()->tabAt(point);
    if (nTab == -1)
        return;
    setCurrentIndex(nTab);
    emit signalShowContextMenu(nTab, tabBar()->mapToGlobal(point));
}
