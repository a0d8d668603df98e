#pragma once
#include "ui_verdspectextoptwidget.h"

// The page "Text" in the dialogs of labels and fields, which fill and read it.
class VERDSpecTextOptWidget : public QWidget, public Ui::VERDSpecTextOptWidget
{
    Q_OBJECT
public:
    explicit VERDSpecTextOptWidget(QWidget *parent = nullptr);

    void setLabelMode();                                // hides the options that only fields have
    void setAlignment(Qt::Alignment alignment);
    Qt::Alignment getAlignment(Qt::Alignment current) const;            // returns `current` with the selected vertical alignment
};
