/*
 * Shows the options of one section and writes them back in applyChanges. Most widgets are bound
 * straight to the section's fields, so the section must exist as long as the bindings are used.
 * The height goes through the design band instead, which lets the document adjust its content.
 */
#include "verdsectiondialog.h"
#include "designer/surface/verddesignsection.h"
#include "designer/surface/verdsectionscene.h"
#include "designer/verddocument.h"
#include "designer/verdformgeometry.h"

VERDSectionDialog::VERDSectionDialog(VERDDocument *document, VERDDesignSection *band, QWidget *parent)
    : QDialog(parent), m_document(document)
{
    setupUi(this);
    printWhenPanel->setMode(VERDPrintWhenPanel::SectionMode);
    printWhenPanel->setOptions(nullptr, document);
    leType->setText(band->sectionScene()->caption());
    leType->setCursorPosition(0);
    bindSection(band->sectionScene(), band);
    // Must follow bindSection, which would otherwise check the boxes again that are cleared here
    // for a page footer.
    offerOptionsOf(band->sectionScene());
    VERDFormGeometry::keep(this);
    spHeight->setFocus();
    spHeight->selectAll();
}

void VERDSectionDialog::bindSection(VERadizoSection *section, VERDDesignSection *band)
{
    m_binding.bind(leID, section->id);
    m_binding.bind(spHeight, section->height, [this, band](double mm) {
        band->setHeightMM(mm);
        m_document->adjustContent();
    });
    // A tolerance above 0 also switches the break role, so 15 sets both fields. Going back to 0
    // leaves the role as it is.
    m_binding.bind(spOrphan, section->orphanedTolerance, [section](double mm) {
        section->orphanedTolerance = mm;
        if (mm > 0)
            section->breakRole = VERadizoSection::OrphanedTolerance;
    });
    m_binding.bind(cbAutoHeight, section->autoHeight);
    m_binding.bind(cbHideIfBlank, section->hideIfBlank);
    m_binding.bind(cbNotAlone, section->notAlone);
    m_binding.bind(cbStartsOnNewPage, section->startsOnNewPage);
    m_binding.bind(cbAnchor, section->anchorToPageFooter);
    m_binding.bind(printWhenPanel->printWhen, section->printWhen);
    m_binding.bind(printWhenPanel->htmlOptions, section->htmlOpt);
    m_binding.bind(printWhenPanel->tocDescriptor, section->descriptor);
}

void VERDSectionDialog::offerOptionsOf(VERadizoSection const *section)
{
    using S = VERadizoSection;
    leID->setReadOnly(section->type == S::Detail);
    cbNotAlone->setEnabled(section->type == S::GroupHeader);
    cbStartsOnNewPage->setEnabled(section->type == S::ReportFooter);
    cbAnchor->setEnabled(section->type == S::GroupFooter || section->type == S::ReportFooter);
    if (section->type != S::PageFooter)
        return;
    for (QCheckBox *box : {cbAutoHeight, cbHideIfBlank}) {             // the height of a page footer is fixed
        // Clears the boxes as well as disabling them, so that applying the bindings also turns the
        // options off in the section.
        box->setChecked(false);
        box->setEnabled(false);
    }
}

void VERDSectionDialog::applyChanges()
{
    m_binding.apply();
    m_document->setDocumentModified();
}
