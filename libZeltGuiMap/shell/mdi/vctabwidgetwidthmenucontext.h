#pragma once
#include <QTabWidget>

// Tab widget that emits a signal when the user right-clicks a tab, so that its owner can show a menu.
class VCTabWidgetWidthMenuContext : public QTabWidget
{
    Q_OBJECT
public:
    explicit VCTabWidgetWidthMenuContext(QWidget *pParent = nullptr);

signals:
    void signalShowContextMenu(int nTabIndex, const QPoint &point);      // point: global; the tab is already current

public slots:
    void onShowContextMenu(const QPoint &point);
};
