#pragma once
#include <QComboBox>

// Combo box with all named colours. Any other colour clears the selection: color() is invalid then.
class VERDColorCombo : public QComboBox
{
    Q_OBJECT
    Q_PROPERTY(QColor color READ color WRITE setColor USER true)
public:
    explicit VERDColorCombo(QWidget *parent = nullptr);

    void populateList();
    QColor color() const { return currentData(Qt::DecorationRole).value<QColor>(); }
    void setColor(QColor const &color) { setCurrentIndex(findData(color, Qt::DecorationRole)); }

    static void insertNamedColors(QComboBox *combo, int index);
};
