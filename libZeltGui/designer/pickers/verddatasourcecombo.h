#pragma once
#include <QComboBox>

// A plain combo box, under the name by which an application's own forms may ask for it.
class VERDDataSourceCombo : public QComboBox
{
    Q_OBJECT
public:
    explicit VERDDataSourceCombo(QWidget *parent = nullptr) : QComboBox(parent) { }
};
