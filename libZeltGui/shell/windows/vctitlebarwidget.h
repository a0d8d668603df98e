#pragma once
#include <QWidget>

class QToolButton;
class VCDockWidget;

// Title bar of a dock, with buttons to hide it automatically, let it float, and close it.
class VCTitleBarWidget : public QWidget
{
public:
    explicit VCTitleBarWidget(VCDockWidget *pDock, Qt::WindowFlags flags = Qt::WindowFlags());

    QSize minimumSizeHint() const override;
    QSize sizeHint() const override { return minimumSizeHint(); }

    QToolButton *m_pBotonAutoOcultar;
    QToolButton *m_pBotonFlotar;
    QToolButton *m_pBotonCerrar;

protected:
    void paintEvent(QPaintEvent *) override;
};
