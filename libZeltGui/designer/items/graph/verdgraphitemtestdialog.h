#pragma once
#include "designer/factories/verdgraphitemdialogfactory.h"
#include "ui_verdgraphitemtestdialog.h"

// Sample dialog with a widget of each kind that VERDWidgetMapper supports. The last page
// has the parameters of VERDTestGraphRenderer.
class VERDGraphItemTestDialog : public QDialog, private Ui::VERDGraphItemTestDialog
{
    Q_OBJECT
public:
    explicit VERDGraphItemTestDialog(QWidget *parent = nullptr);
};

// Lets an application try its graph items before it has a dialog for them. The designer doesn't register this factory.
class VERDTestDialogFactory : public VERDGraphItemDialogFactory
{
public:
    using VERDGraphItemDialogFactory::VERDGraphItemDialogFactory;

    QDialog *createDialog(VERadizoItem *item, QWidget *parent) override;
};
