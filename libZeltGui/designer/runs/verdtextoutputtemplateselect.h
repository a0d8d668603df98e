#pragma once
#include "ui_verdtextoutputtemplateselect.h"

// Asks for the template of a run to a text file.
class VERDTextOutputTemplateSelect : public QDialog, private Ui::VERDTextOutputTemplateSelect
{
    Q_OBJECT
public:
    explicit VERDTextOutputTemplateSelect(QWidget *parent = nullptr);

    QString fileName() const { return wFileName->text(); }
};
