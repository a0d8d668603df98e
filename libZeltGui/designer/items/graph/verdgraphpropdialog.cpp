/*
 * Edits a graph item: the constructor binds the widgets to the item's data, and store() applies
 * the bindings and then the options of the printWhen panel.
 */
#include "verdgraphpropdialog.h"
#include "designer/verdformgeometry.h"
#include "report/items/veradizographitem.h"

VERDGraphPropDialog::VERDGraphPropDialog(VERadizoItem *item, VERDDocument *document) : VERDItemDialog(item, document)
{
    setupUi(this);
    // The cast isn't checked, so item must be a VERadizoGraphItem. The bindings refer to its data.
    VERadizoGraphData &d = *static_cast<VERadizoGraphItem *>(item)->graphData();
    comboSourceType->setAvailableItems({VERadizoItem::Static, VERadizoItem::DataSource, VERadizoItem::File});
    m_binding.bind(comboSourceType, d.sourceType);
    m_binding.bind(classID, d.classID);
    m_binding.bind(text, item->text(), [item](QString const &column) { item->setText(column); });
    m_binding.bind(graphDef, d.definition);
    printWhenPanel->setOptions(item, document);
    VERDFormGeometry::keep(this);
}

void VERDGraphPropDialog::store()
{
    m_binding.apply();
    printWhenPanel->getOptions(m_item);
}
