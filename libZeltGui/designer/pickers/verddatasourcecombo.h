#pragma once
#include <QComboBox>

// A plain combo box. Applications may use this class name in their forms.
class VERDDataSourceCombo : public QComboBox
{
    Q_OBJECT
public:
    explicit VERDDataSourceCombo(QWidget *parent = nullptr) : QComboBox(parent) { }
};
