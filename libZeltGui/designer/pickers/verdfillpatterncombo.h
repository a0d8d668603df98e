#pragma once
#include <QComboBox>

// Up to 17 the index is the Qt::BrushStyle, which report files store. Keep the order,
// although the names at 16 and 17 are swapped.
class VERDFillPatternCombo : public QComboBox
{
    Q_OBJECT
public:
    explicit VERDFillPatternCombo(QWidget *parent = nullptr);
};
