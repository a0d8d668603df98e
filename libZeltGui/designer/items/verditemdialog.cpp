#include "verditemdialog.h"
#include "designer/pickers/qtcolorcombobox.h"
#include "designer/verddocument.h"

VERDItemDialog::VERDItemDialog(VERadizoItem *item, VERDDocument *document) : QDialog(document), m_item(item), m_document(document)
{
}

void VERDItemDialog::accept()
{
    if (QWidget *field = focusWidget())
        field->clearFocus();                            // some editors store what was typed only when they lose the focus
    applyChanges();
    QDialog::accept();
}

void VERDItemDialog::applyChanges()
{
    m_applied = true;
    store();
    m_item->update();
    m_document->setDocumentModified();
    m_document->updateManagers();
}

void VERDItemDialog::bindColor(QtColorComboBox *combo, QColor &color)
{
    combo->setStandardColors();
    combo->setColorDialogEnabled(true);
    m_binding.bind(combo, color);
}

void VERDItemDialog::bindPins(QWidget *left, QWidget *right)
{
    if (left)
        m_binding.bind(left, m_item->pinToLeft(), [this](bool on) { m_item->setPinToLeft(on); });
    m_binding.bind(right, m_item->pinToRight(), [this](bool on) { m_item->setPinToRight(on); });
}
