#pragma once
#include <QLineEdit>

// Takes an IPv4 address and nothing else.
class VCIPEdit : public QLineEdit
{
public:
    explicit VCIPEdit(QWidget *pParent = nullptr);
};
