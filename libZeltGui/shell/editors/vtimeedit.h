#pragma once
#include <QTimeEdit>
#include <QWheelEvent>

class VTimeEdit : public QTimeEdit
{
    Q_OBJECT
public:
    explicit VTimeEdit(QWidget *pParent = nullptr) : QTimeEdit(pParent) { setFocusPolicy(Qt::StrongFocus); }
    explicit VTimeEdit(QTime const &hora, QWidget *pParent = nullptr) : QTimeEdit(hora, pParent)
    {
        setFocusPolicy(Qt::StrongFocus);      // Qt's own takes the focus, and so the value, with the wheel
    }

protected:
    void wheelEvent(QWheelEvent *pEvento) override
    {
        if (hasFocus())
            QTimeEdit::wheelEvent(pEvento);
        else
            pEvento->ignore();
    }
};
