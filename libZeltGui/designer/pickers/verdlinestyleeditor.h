#pragma once
#include <QWidget>

class QCheckBox;
class QDoubleSpinBox;
class VEColorPicker;
class VERDLineStyleCombo;

// The four editors for a line, in a row. They aren't connected with each other.
class VERDLineStyleEditor : public QWidget
{
    Q_OBJECT
public:
    explicit VERDLineStyleEditor(QWidget *parent = nullptr);

    QCheckBox *enabledCheckBox() const { return m_enabled; }
    VERDLineStyleCombo *lineStyleCombo() const { return m_style; }
    QDoubleSpinBox *lineWidthSpinBox() const { return m_width; }        // mm
    VEColorPicker *colorPicker() const { return m_color; }

private:
    QCheckBox *m_enabled;
    VERDLineStyleCombo *m_style;
    QDoubleSpinBox *m_width;
    VEColorPicker *m_color;
};
