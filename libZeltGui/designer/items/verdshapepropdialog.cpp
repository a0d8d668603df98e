#include "verdshapepropdialog.h"
#include "designer/verdformgeometry.h"
#include "report/items/veradizoshapeitem.h"
#include <QButtonGroup>

VERDShapePropDialog::VERDShapePropDialog(VERadizoItem *item, VERDDocument *document)
    : VERDItemDialog(item, document), m_fitTo(new QButtonGroup(this))
{
    setupUi(this);
    const bool rectangle = item->objectType() == VERadizoItem::Rectangle;
    gbRound->setVisible(rectangle);
    if (rectangle) {
        VERadizoRectData &d = *static_cast<VERadizoRectItem *>(item)->rectData();
        m_binding.bind(spRoundX, d.roundX);
        m_binding.bind(spRoundY, d.roundY);
    }
    printWhenPanel->setMode(VERDPrintWhenPanel::ShapeMode);
    printWhenPanel->setOptions(item, document);
    printWhenPanel->setShapeOptions(static_cast<VERadizoShapeItem *>(item), document);
    m_binding.bind(cbAutoHeight, item->itemData()->autoHeight);
    bindPins(nullptr, cbPinToRight);

    m_fitTo->addButton(optExpandToSection, VERadizoItem::FitSection);
    m_fitTo->addButton(optExpandToZone, VERadizoItem::FitZone);
    m_fitTo->addButton(optExpandToPageFooter, VERadizoItem::FitPageFooter);
    if (QAbstractButton *stored = m_fitTo->button(item->itemData()->fitTo))
        stored->setChecked(true);
    connect(cbAutoHeight, &QCheckBox::toggled, this, &VERDShapePropDialog::enableForm);
    enableForm();
    VERDFormGeometry::keep(this, nullptr, rectangle ? "RectPropDia" : "ShapePropDia");
}

void VERDShapePropDialog::enableForm()
{
    for (QAbstractButton *button : m_fitTo->buttons())
        button->setEnabled(cbAutoHeight->isChecked());
}

void VERDShapePropDialog::store()
{
    m_binding.apply();
    printWhenPanel->getOptions(m_item);
    printWhenPanel->getShapeOptions(static_cast<VERadizoShapeItem *>(m_item));
    if (cbAutoHeight->isChecked())
        m_item->itemData()->fitTo = VERadizoItem::FitTo(m_fitTo->checkedId());
}
