#pragma once
#include <QTabWidget>

// Tabs whose owner shows a menu for the one that is clicked with the right button.
class VCTabWidgetWidthMenuContext : public QTabWidget
{
    Q_OBJECT
public:
    explicit VCTabWidgetWidthMenuContext(QWidget *pParent = nullptr);

signals:
    void signalShowContextMenu(int nTabIndex, const QPoint &point);      // a global point; the tab is the current one by then

public slots:
    void onShowContextMenu(const QPoint &point);
};
