#pragma once
#include "ui_verdpanelbuttons.h"

// Add, remove, up and down, in a column beside a list. Its owner connects them.
class VERDPanelButtons : public QWidget, public Ui::VERDPanelButtonsUI
{
    Q_OBJECT
public:
    explicit VERDPanelButtons(QWidget *parent = nullptr) : QWidget(parent) { setupUi(this); }
};
