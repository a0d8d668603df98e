#pragma once
#include <QComboBox>

// Every colour that has a name. Any other leaves it without a selection, and color() invalid.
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
