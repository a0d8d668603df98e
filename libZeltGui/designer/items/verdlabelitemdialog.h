#pragma once
#include "designer/verdlanguage.h"
#include "verditemdialog.h"

class VERadizoLabelItem;
class VERDCondFormatButton;
class VERDLabelOptWidget;
class VERDSpecTextOptWidget;

// What the dialogs of labels and of fields share: a text for each language, and two pages of options.
class VERDLabelItemDialog : public VERDItemDialog
{
    Q_OBJECT
protected:
    VERDLabelItemDialog(VERadizoItem *item, VERDDocument *document);

    VERadizoLabelItem *labelItem() const;
    void createLanguageTabs(QTabWidget *tabs, QString const &title, QComboBox *sourceTypeCombo);    // no combo: no builder
    void bindOptions(VERDLabelOptWidget *general, VERDSpecTextOptWidget *special, VERDCondFormatButton *condFormat);
    bool storeTexts();                                  // whether any had changed

    VERDLanguage *const m_language;

private:
    VERDLanguage::Translations m_shownTexts;
};
