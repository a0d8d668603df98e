/*
 * Runs the modal dialog for the given section, or for the current band if it is null, then applies
 * or discards the changes.
 */
#include "structure/verdsectiondialog.h"
#include "verddocument.h"

void VERDDocument::sectionPropDialog(VERadizoSection *section)
{
    VERDDesignSection *band = section ? designSection(section) : m_currentBand;
    if (!band)
        return;
    VERDSectionDialog dialog(this, band, this);
    if (dialog.exec() == QDialog::Accepted)
        dialog.applyChanges();
    else
        dialog.discardChanges();
}
