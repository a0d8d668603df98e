#pragma once
#include "ui_verdshapepropdialog.h"
#include "verditemdialog.h"

// For lines, rectangles and ellipses. Their pen and brush are the toolbar's.
class VERDShapePropDialog : public VERDItemDialog, private Ui::VERDShapePropDialogUI
{
    Q_OBJECT
public:
    VERDShapePropDialog(VERadizoItem *item, VERDDocument *document);

public slots:
    void enableForm();

private:
    void store() override;

    QButtonGroup *m_fitTo;                              // the ids are VERadizoItem::FitTo
};
