#pragma once
#include "ui_verdshapepropdialog.h"
#include "verditemdialog.h"

// Dialog of lines, rectangles and ellipses. Their pen and brush are edited in the toolbar.
class VERDShapePropDialog : public VERDItemDialog, private Ui::VERDShapePropDialogUI
{
    Q_OBJECT
public:
    VERDShapePropDialog(VERadizoItem *item, VERDDocument *document);

public slots:
    void enableForm();

private:
    void store() override;

    QButtonGroup *m_fitTo;                              // button IDs: VERadizoItem::FitTo
};
