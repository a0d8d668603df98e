/*
 * A QTimeEdit wrapped in VEditorMomento, with constructors that pass on a start time and the
 * parent.
 */
#pragma once
#include "editormomento.h"
#include <QTimeEdit>

class VTimeEdit : public VEditorMomento<QTimeEdit>
{
    Q_OBJECT
public:
    explicit VTimeEdit(QWidget *pParent = nullptr) : VEditorMomento(pParent) {}
    explicit VTimeEdit(QTime const &hora, QWidget *pParent = nullptr) : VEditorMomento(hora, pParent) {}
};
