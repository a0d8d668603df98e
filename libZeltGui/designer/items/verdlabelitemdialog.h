#pragma once
#include "designer/verdlanguage.h"
#include "verditemdialog.h"

class VERadizoLabelItem;
class VERDCondFormatButton;
class VERDLabelOptWidget;
class VERDSpecTextOptWidget;

// Base class of the dialogs of labels and fields. It has a text for each language, and two pages of options.
class VERDLabelItemDialog : public VERDItemDialog
{
    Q_OBJECT
protected:
    VERDLabelItemDialog(VERadizoItem *item, VERDDocument *document);

    VERadizoLabelItem *labelItem() const;
    void createLanguageTabs(QTabWidget *tabs, QString const &title, QComboBox *sourceTypeCombo);    // null: no expression builder
    void bindOptions(VERDLabelOptWidget *general, VERDSpecTextOptWidget *special, VERDCondFormatButton *condFormat);
    bool storeTexts();                                  // true: a text has changed

    VERDLanguage *const m_language;

private:
    VERDLanguage::Translations m_shownTexts;
};
