#pragma once
#include "ui_verdlabeloptwidget.h"

// The page "General" of labels and fields. Its dialog fills and reads it.
class VERDLabelOptWidget : public QWidget, public Ui::VERDLabelOptWidgetUI
{
    Q_OBJECT
public:
    explicit VERDLabelOptWidget(QWidget *parent = nullptr);

    void setLabelMode();                                // hides what only fields have
};
