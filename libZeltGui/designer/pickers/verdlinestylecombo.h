#pragma once
#include <QComboBox>

// The index is the Qt::PenStyle.
class VERDLineStyleCombo : public QComboBox
{
    Q_OBJECT
public:
    explicit VERDLineStyleCombo(QWidget *parent = nullptr);
};
