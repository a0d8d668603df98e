#pragma once
#include "designer/verdpropertymanager.h"

class QAction;
class QComboBox;
class QDoubleSpinBox;

// Toolbar for the pen and brush of lines, rectangles and ellipses.
class VERDShapePropertyManager : public VERDPropertyManager
{
    Q_OBJECT
public:
    explicit VERDShapePropertyManager(VERDMainWindow *mainWindow);

    void setEnabled(bool enabled) override;
    void buildToolBar(QToolBar *toolBar) override;
    void applyChangesToItem(VERadizoItem *item, int property) override;
    void applyChangesToManager(VERadizoItem *item) override;
    void reset() override;

    QPen pen() const override { return m_pen; }
    QBrush brush() const { return m_brush; }
    QColor currentLineColor() const { return m_pen.color(); }
    QColor currentFillColor() const { return m_brush.color(); }

    // These functions show and store a value. They don't change any item.
    void penChanged(QPen const &pen);
    void brushChanged(QBrush const &brush);
    void lineColorChanged(QColor const &color);
    void fillColorChanged(QColor const &color);
    void lineWidthChanged(double millimetres);

public slots:
    void lineStyle(int idx);
    void lineWidth(double w);                           // mm
    void lineColor();
    void fillPattern(int idx);
    void fillColor();

private:
    QAction *m_lineColorAction;
    QAction *m_fillColorAction;
    QComboBox *m_styleCombo = nullptr;                  // null until buildToolBar(), as the next two
    QComboBox *m_patternCombo = nullptr;
    QDoubleSpinBox *m_widthSpin = nullptr;
    QPen m_pen;
    QBrush m_brush;
    double m_lineWidth = 0;                             // mm
};
