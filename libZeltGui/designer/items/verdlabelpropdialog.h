#pragma once
#include "ui_verdlabelpropdialog.h"
#include "verdlabelitemdialog.h"

class VERDLabelPropDialog : public VERDLabelItemDialog, private Ui::VERDLabelPropDialogUI
{
    Q_OBJECT
public:
    VERDLabelPropDialog(VERadizoItem *item, VERDDocument *document);

private:
    void store() override;
};
