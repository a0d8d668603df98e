/*
 * Creates the sample dialog for items, or declines by returning null.
 */
#include "verdgraphitemtestdialog.h"
#include "report/items/veradizographitem.h"

VERDGraphItemTestDialog::VERDGraphItemTestDialog(QWidget *parent) : QDialog(parent)
{
    setupUi(this);
}

QDialog *VERDTestDialogFactory::createDialog(VERadizoItem *item, QWidget *parent)
{
    const int typeId = item->itemData()->typeId;
    // These two types get the dialog whatever their class, with a title such as "Dialog Type:
    // 750". Other items are declined if they are graphs of class "GT01".
    const bool ownType = typeId == 750 || typeId == 751;
    const auto *graph = dynamic_cast<VERadizoGraphItem *>(item);
    if (!ownType && graph && graph->graphData()->classID == QLatin1String("GT01"))
        return nullptr;
    auto *dialog = new VERDGraphItemTestDialog(parent);
    if (ownType)
        dialog->setWindowTitle(QStringLiteral("Dialog Type: %1").arg(typeId));
    return dialog;
}
