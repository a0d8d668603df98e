#pragma once
#include "designer/items/verditemdialog.h"
#include "ui_verdgraphpropdialog.h"

// For graph items, unless the application brings a dialog of its own.
class VERDGraphPropDialog : public VERDItemDialog, private Ui::VERDGraphPropDialogUI
{
    Q_OBJECT
public:
    VERDGraphPropDialog(VERadizoItem *item, VERDDocument *document);

private:
    void store() override;
};
