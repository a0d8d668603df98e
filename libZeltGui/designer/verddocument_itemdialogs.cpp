/*
 * Opens the property dialog that fits an item and turns the result into one undoable edit.
 * itemEdit() runs editNewItem() inside editItems(), which pushes an undo command only if something
 * has changed. editNewItem() picks the dialog by object type, runs it modally and, after OK, lets
 * the factories of the main window add their own values to the item.
 */
#include "verddocument.h"
#include "designer/items/graph/verdgraphpropdialog.h"
#include "factories/verdgraphitemdialogfactory.h"
#include "items/verdbarcodepropdialog.h"
#include "items/verdcrosstabdialog.h"
#include "items/verdfieldpropdialog.h"
#include "items/verdimagepropdialog.h"
#include "items/verdlabelpropdialog.h"
#include "items/verdshapepropdialog.h"
#include "items/verdtableitemdialog.h"
#include "items/verdtextpropdialog.h"
#include "report/items/veradizographitem.h"
#include "verdmainwindow.h"

QDialog *VERDDocument::createItemDialog(VERadizoItem *item)
{
    switch (item->objectType()) {
    case VERadizoItem::Label:
        return new VERDLabelPropDialog(item, this);
    case VERadizoItem::Field:
        return new VERDFieldPropDialog(item, this);
    case VERadizoItem::Text:
        return new VERDTextPropDialog(item, this);
    case VERadizoItem::Line:
    case VERadizoItem::Rectangle:
    case VERadizoItem::Ellipse:
        return new VERDShapePropDialog(item, this);
    case VERadizoItem::Image:
        return new VERDImagePropDialog(item, this);
    case VERadizoItem::Barcode:
        return new VERDBarcodePropDialog(item, this);
    case VERadizoItem::Graph:
        return createGraphItemDialog(static_cast<VERadizoGraphItem *>(item));
    case VERadizoItem::CrossTab:
        return new VERDCrossTabDialog(item, this);
    case VERadizoItem::Table:
        return new VERDTableItemDialog(item, this);
    default:
        return nullptr;
    }
}

// A factory in the main window replaces the built-in dialog for graphs. Its widgets are filled
// here, because editNewItem() only runs the dialog and does not load values into it.
QDialog *VERDDocument::createGraphItemDialog(VERadizoGraphItem *item)
{
    VERDGraphItemDialogFactory *factory = m_mainWindow->graphItemDialogFactory();
    if (!factory)
        return new VERDGraphPropDialog(item, this);
    QDialog *dialog = factory->createDialog(item, this);
    factory->updateWidget(dialog, item);
    return dialog;
}

// Returns true for a null item, as there is nothing to cancel. The lambda may capture locals by
// reference because editItems() calls it before it returns.
bool VERDDocument::itemEdit(VERadizoItem *item)
{
    bool done = true;
    if (item)
        editItems({item}, [&] { done = editNewItem(item); });
    return done;
}

bool VERDDocument::editNewItem(VERadizoItem *item)
{
    // The dialog shows the function of the item's tool, if there is one. The item gets this function only on OK.
    VERadizoItemData &d = *item->itemData();
    const QString ownFunction = d.funcID;
    if (const QString toolFunction = m_mainWindow->userFunctionIdByCustomToolId(d.typeId); !toolFunction.isEmpty())
        d.funcID = toolFunction;
    const std::unique_ptr<QDialog> dialog(createItemDialog(item));
    // The dialog has been built with the shown function by now. Putting the item's own one back
    // before exec() means that Cancel leaves it unchanged.
    const QString shownFunction = std::exchange(d.funcID, ownFunction);
    const auto *ownDialog = qobject_cast<VERDItemDialog *>(dialog.get());
    // A type without a dialog counts as done. After Cancel the result is still true if the dialog
    // has already applied changes to the item.
    if (!dialog || dialog->exec() != QDialog::Accepted)
        return !dialog || (ownDialog && ownDialog->hasApplied());
    if (!ownDialog)                                     // the dialog of an application can't edit the function
        d.funcID = shownFunction;
    storeFactoryValues(item, dialog.get());
    return true;
}

// When itemEdit() is the caller, these writes happen inside its undo step.
void VERDDocument::storeFactoryValues(VERadizoItem *item, QDialog *dialog)
{
    VERDItemWidgetFactory *fields = m_mainWindow->fieldItemDialogWidgetFactory();
    VERDGraphItemDialogFactory *graphs = m_mainWindow->graphItemDialogFactory();
    if (item->objectType() == VERadizoItem::Field && fields) {
        fields->updateData(item);
        fields->afterUpdateData(item);
    } else if (item->objectType() == VERadizoItem::Graph && graphs) {
        graphs->updateData(dialog, item);
        graphs->afterUpdateData(item);
        item->update();
        setDocumentModified();
    }
}
