#pragma once
#include "designer/factories/verdgraphitemdialogfactory.h"
#include "ui_verdgraphitemtestdialog.h"

// A form with a widget of each kind that the mapper knows; its last page has the parameters of VERDTestGraphRenderer.
class VERDGraphItemTestDialog : public QDialog, private Ui::VERDGraphItemTestDialog
{
    Q_OBJECT
public:
    explicit VERDGraphItemTestDialog(QWidget *parent = nullptr);
};

// For a host that wants to try graph items of its own before it writes them. The designer doesn't register it.
class VERDTestDialogFactory : public VERDGraphItemDialogFactory
{
public:
    using VERDGraphItemDialogFactory::VERDGraphItemDialogFactory;

    QDialog *createDialog(VERadizoItem *item, QWidget *parent) override;
};
