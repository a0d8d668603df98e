/*
 * Declares a dialog that is bound to one section on construction and writes to it only in
 * applyChanges, which is why discardChanges has nothing to undo.
 */
#pragma once
#include "designer/verdbinding.h"
#include "ui_verdsectiondialog.h"

class VERadizoSection;
class VERDDesignSection;
class VERDDocument;

// Edits the options of a section.
class VERDSectionDialog : public QDialog, private Ui::VERDSectionDialogUI
{
    Q_OBJECT
public:
    VERDSectionDialog(VERDDocument *document, VERDDesignSection *band, QWidget *parent);

    void applyChanges();
    void discardChanges() { }

private:
    void bindSection(VERadizoSection *section, VERDDesignSection *band);
    void offerOptionsOf(VERadizoSection const *section);

    VERDDocument *m_document;
    VERDBinding m_binding;
};
