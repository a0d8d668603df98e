#pragma once
#include "imagenawidget.h"
#include <QCheckBox>

// The widgets of this folder are Qt's with operations for scripts; forms create them.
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
