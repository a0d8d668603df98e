#pragma once
#include "ui_verdlabeloptwidget.h"

// The page "General" in the dialogs of labels and fields, which fill and read it.
class VERDLabelOptWidget : public QWidget, public Ui::VERDLabelOptWidgetUI
{
    Q_OBJECT
public:
    explicit VERDLabelOptWidget(QWidget *parent = nullptr);

    void setLabelMode();                                // hides the options that only fields have
};
