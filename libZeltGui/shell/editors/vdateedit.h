/*
 * Narrows the date and time editor to a date, passing QVariant::Date and starting at 1 January
 * 2000 by default.
 */
#pragma once
#include "vdatetimeedit.h"

class VDateEdit : public VDateTimeEdit
{
    Q_OBJECT
    Q_PROPERTY(QDate date READ date WRITE setDate USER true)
public:
    explicit VDateEdit(QWidget *pParent = nullptr) : VDateEdit(QDate(2000, 1, 1), pParent) {}
    explicit VDateEdit(QDate const &fecha, QWidget *pParent = nullptr) : VDateTimeEdit(fecha, QVariant::Date, pParent) {}
};
