#pragma once
#include "ui_verdspectextoptwidget.h"

// The page "Text" of labels and fields. Its dialog fills and reads it.
class VERDSpecTextOptWidget : public QWidget, public Ui::VERDSpecTextOptWidget
{
    Q_OBJECT
public:
    explicit VERDSpecTextOptWidget(QWidget *parent = nullptr);

    void setLabelMode();                                // hides what only fields have
    void setAlignment(Qt::Alignment alignment);
    Qt::Alignment getAlignment(Qt::Alignment current) const;            // the chosen vertical part, the current horizontal one
};
