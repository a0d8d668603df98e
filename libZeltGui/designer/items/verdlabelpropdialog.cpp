#include "verdlabelpropdialog.h"
#include "designer/verdformgeometry.h"
#include "report/items/veradizolabelitem.h"

VERDLabelPropDialog::VERDLabelPropDialog(VERadizoItem *item, VERDDocument *document) : VERDLabelItemDialog(item, document)
{
    setupUi(this);
    tabGeneral->setLabelMode();
    tabSpecial->setLabelMode();
    createLanguageTabs(tabLabel, tr("Label"), nullptr);
    bindOptions(tabGeneral, tabSpecial, btnCondFormat);
    printWhenPanel->setOptions(item, document);
    VERDFormGeometry::keep(this);
}

// Adjusts the label's size only if the user has changed something.
void VERDLabelPropDialog::store()
{
    const bool textsChanged = storeTexts();
    const bool optionsChanged = m_binding.apply();
    printWhenPanel->getOptions(m_item);
    VERadizoLabelData const &d = *labelItem()->labelData();
    if ((textsChanged || optionsChanged) && !d.wordbreak && !d.autoHeight)
        m_item->adjustSize();
}
