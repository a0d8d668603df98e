#pragma once
#include <QFrame>
class VCPaletaWidget;

// A cell of a colour palette. A free one, without a colour, is white and disabled.
class VCPaletaWidgetItem : public QFrame
{
    Q_OBJECT
public:
    VCPaletaWidgetItem(VCPaletaWidget *pPaleta, QColor const &clr);

    QColor getColor() const { return color; }
    void setColor(QColor const &clr) { color = clr; }

protected:
    void mousePressEvent(QMouseEvent *pEvento) override;
    void mouseReleaseEvent(QMouseEvent *pEvento) override;
    void mouseDoubleClickEvent(QMouseEvent *pEvento) override;
    void mouseMoveEvent(QMouseEvent *pEvento) override;
    void keyPressEvent(QKeyEvent *pEvento) override;
    void enterEvent(QEvent *pEvento) override;
    void paintEvent(QPaintEvent *pEvento) override;

private:
    VCPaletaWidget *paleta;                   // not owned: the palette owns its cells
    QColor color;
};
