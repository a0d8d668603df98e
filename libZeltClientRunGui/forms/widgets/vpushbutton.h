#pragma once
#include "imagenawidget.h"
#include <QPushButton>

class VPushButton : public QPushButton
{
    Q_OBJECT
public:
    using QPushButton::QPushButton;
    using QPushButton::setMenu;

public slots:
    void setIcon(const VCImagen *pImagen) { QPushButton::setIcon(IconoDe(pImagen)); }
    void setMenu(QString szIdRefMenu);                    // a menu of the application: BOX/MENU
};
