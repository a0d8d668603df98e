#pragma once
#include "ui_verdpanelbuttons.h"

// Buttons for a list: add, remove, up and down. The dialog that contains them must connect them.
class VERDPanelButtons : public QWidget, public Ui::VERDPanelButtonsUI
{
    Q_OBJECT
public:
    explicit VERDPanelButtons(QWidget *parent = nullptr) : QWidget(parent) { setupUi(this); }
};
