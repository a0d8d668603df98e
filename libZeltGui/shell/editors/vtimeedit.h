#pragma once
#include "editormomento.h"
#include <QTimeEdit>

class VTimeEdit : public VEditorMomento<QTimeEdit>
{
    Q_OBJECT
public:
    explicit VTimeEdit(QWidget *pParent = nullptr) : VEditorMomento(pParent) {}
    explicit VTimeEdit(QTime const &hora, QWidget *pParent = nullptr) : VEditorMomento(hora, pParent) {}

    // Another time than the one that was typed over is the one to go back to.
    void setTime(QTime const &hora)
    {
        if (hora != time())
            Acaba();
        QTimeEdit::setTime(hora);
    }
};
