#pragma once
#include <QLineEdit>

// Accepts only an IPv4 address.
class VCIPEdit : public QLineEdit
{
public:
    explicit VCIPEdit(QWidget *pParent = nullptr);
};
