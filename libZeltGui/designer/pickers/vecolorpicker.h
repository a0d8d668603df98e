#pragma once
#include <QWidget>

class QLineEdit;
class QToolButton;

// Line edit for a colour as #RRGGBB, and a button that shows the colour and opens the colour dialog.
class VEColorPicker : public QWidget
{
    Q_OBJECT
    Q_PROPERTY(QColor color READ color WRITE setColor NOTIFY colorChanged USER true)
public:
    explicit VEColorPicker(QWidget *parent = nullptr);

    QColor color() const { return m_color; }
    QLineEdit *colorEdit() const { return m_edit; }

public slots:
    void setColor(QColor const &color);                 // ignores an invalid colour

signals:
    void colorChanged(QColor const &color);

private slots:
    void colorDia();
    void textChanged(QString const &txt);

private:
    void takeColor(QColor const &color);

    QLineEdit *m_edit;
    QToolButton *m_button;
    QColor m_color;
};
