#pragma once
#include "imagenawidget.h"
#include <QRadioButton>

class VRadioButton : public QRadioButton
{
    Q_OBJECT
public:
    using QRadioButton::QRadioButton;

public slots:
    void setIcon(const VCImagen *pImagen) { QRadioButton::setIcon(IconoDe(pImagen)); }
};
