/*
 * Starts the editing of the selected item, the scripts and the zones of the active document.
 */
#include "verdmainwindow.h"
#include "expressions/verdscriptdialog.h"
#include "expressions/verdsetzonedialog.h"
#include "surface/verdsectionscene.h"
#include "verddocument.h"

void VERDMainWindow::editItem()
{
    if (VERDDocument *document = activeDocument())
        document->itemEdit(document->firstSelectedItem());
}

void VERDMainWindow::editScripts()
{
    if (!activeDocument())
        return;
    VERDScriptDialog dialog(activeDocument(), this);
    if (dialog.exec() == QDialog::Accepted)
        dialog.applyChanges();
}

void VERDMainWindow::setZones()
{
    VERDDocument *document = activeDocument();
    // The scene is tested before its selection is read. Without a selected item the dialog doesn't
    // open, as there is nothing to receive the zone.
    if (!document || !document->currentScene() || document->currentScene()->selectedItems().isEmpty())
        return;
    VERDSetZoneDialog dialog(this);
    customizeDialog(&dialog);
    if (dialog.exec() == QDialog::Accepted)
        document->setZoneValue(dialog.zoneID());
}
