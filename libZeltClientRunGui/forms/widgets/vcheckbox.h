#pragma once
#include "imagenawidget.h"
#include <QCheckBox>

// Most widgets in this folder are Qt's widgets with additional functions for scripts. Forms create them.
class VCheckBox : public QCheckBox
{
    Q_OBJECT
public:
    using QCheckBox::QCheckBox;

public slots:
    void setIcon(const VCImagen *pImagen) { QCheckBox::setIcon(IconoDe(pImagen)); }
    int checkState() { return int(QCheckBox::checkState()); }
    void setCheckState(int state) { QCheckBox::setCheckState(Qt::CheckState(state)); }
};
