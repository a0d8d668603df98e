#pragma once
#include "designer/items/verditemdialog.h"
#include "ui_verdgraphpropdialog.h"

// Dialog of graph items. An application can replace it with a VERDGraphItemDialogFactory.
class VERDGraphPropDialog : public VERDItemDialog, private Ui::VERDGraphPropDialogUI
{
    Q_OBJECT
public:
    VERDGraphPropDialog(VERadizoItem *item, VERDDocument *document);

private:
    void store() override;
};
