#include "verdlabelitemdialog.h"
#include "designer/expressions/verdcondformatbutton.h"
#include "designer/items/panels/verdlabeloptwidget.h"
#include "designer/items/panels/verdspectextoptwidget.h"
#include "designer/verddocument.h"
#include "report/definition/veradizodef.h"
#include "report/items/veradizolabelitem.h"

VERDLabelItemDialog::VERDLabelItemDialog(VERadizoItem *item, VERDDocument *document)
    : VERDItemDialog(item, document), m_language(new VERDLanguage(this))
{
}

VERadizoLabelItem *VERDLabelItemDialog::labelItem() const
{
    return static_cast<VERadizoLabelItem *>(m_item);
}

void VERDLabelItemDialog::createLanguageTabs(QTabWidget *tabs, QString const &title, QComboBox *sourceTypeCombo)
{
    VERadizoPageOption const *option = m_document->reportDef()->option();
    m_shownTexts = labelItem()->labelData()->translations;
    const QString current = option->currentLanguage();
    // Without a text in the program's language the sheet shows the first one. If the user has selected a language, he may translate.
    const bool showsFirst = m_shownTexts.value(current).isEmpty() && QLocale().name().startsWith(current);
    m_language->setCurrentLanguage(showsFirst ? option->defaultLanguage() : current);
    m_language->setLanguages(option->languages());
    m_language->setTabWidget(tabs);
    m_language->createTabs(m_document, m_item, sourceTypeCombo, title, sourceTypeCombo, m_shownTexts, nullptr, this);
    m_language->assignTranslations(VERDLanguage::ToTabs, m_shownTexts);
    m_language->assignTranslations(VERDLanguage::FromTabs, m_shownTexts);       // the editors may have changed the line ends
}

bool VERDLabelItemDialog::storeTexts()
{
    const VERDLanguage::Translations before = m_shownTexts;
    m_language->assignTranslations(VERDLanguage::FromTabs, m_shownTexts);
    for (auto text = m_shownTexts.cbegin(); text != m_shownTexts.cend(); ++text) {
        if (text.value() != before.value(text.key()))
            m_item->setText(text.value(), text.key());
    }
    return m_shownTexts != before;
}

void VERDLabelItemDialog::bindOptions(VERDLabelOptWidget *general, VERDSpecTextOptWidget *special, VERDCondFormatButton *condFormat)
{
    VERadizoLabelData &d = *labelItem()->labelData();
    m_binding.bind(general->cbWordWrap, d.wordbreak);
    m_binding.bind(general->cbAutoHeight, d.autoHeight);
    bindColor(general->comboBackColor, d.backcolor);
    m_binding.bind(general->comboBGMode, d.bgMode);
    m_binding.bind(general->cbBGDesign, d.bgDesign);
    bindPins(general->cbPinLeft, general->cbPinRight);

    m_binding.bind(special->spRotation, d.rotation);
    m_binding.bind(special->spSpacing, d.font.letterSpacing(),
                   [&d](double pixels) { d.font.setLetterSpacing(QFont::AbsoluteSpacing, pixels); });
    m_binding.bind(special->comboCapitalization, d.font.capitalization(),
                   [&d](QFont::Capitalization capitalization) { d.font.setCapitalization(capitalization); });
    special->setAlignment(d.alignment);
    m_binding.bind(special->comboVAlign, special->comboVAlign->currentIndex(),
                   [&d, special](int) { d.alignment = special->getAlignment(d.alignment); });
    m_binding.bind(special->fillChar, QString(d.fillChar),
                   [&d](QString const &text) { d.fillChar = VERDBinding::fillCharacter(text, d.fillChar); });
    m_binding.bind(condFormat, d.formatCode);
}
