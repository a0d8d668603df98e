#pragma once
#include <QComboBox>

// Up to 17 the index is the Qt::BrushStyle, and it is what files hold: the order stays, whatever 16 and 17 are called.
class VERDFillPatternCombo : public QComboBox
{
    Q_OBJECT
public:
    explicit VERDFillPatternCombo(QWidget *parent = nullptr);
};
