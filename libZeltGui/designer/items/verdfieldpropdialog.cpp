#include "verdfieldpropdialog.h"
#include "designer/expressions/verdonecolumn.h"
#include "designer/factories/verditemwidgetfactory.h"
#include "designer/verddocument.h"
#include "designer/verdformgeometry.h"
#include "designer/verdmainwindow.h"
#include "report/items/veradizofielditem.h"
#include <QCompleter>

VERDFieldPropDialog::VERDFieldPropDialog(VERadizoItem *item, VERDDocument *document) : VERDLabelItemDialog(item, document)
{
    setupUi(this);
    setWindowTitle(tr("Field settings. ID:%1").arg(item->itemData()->id()));
    if (QWidget *editor = addFactoryWidgets()) {
        formLayout->insertWidget(1, editor, 5);
    } else {
        auto *tabs = new QTabWidget(this);
        formLayout->insertWidget(1, tabs, 5);
        createLanguageTabs(tabs, tr("Field"), comboSourceType);
        connect(m_language, &VERDLanguage::itemSourceTypeChanged, comboSourceType, &QComboBox::setCurrentIndex);
    }
    comboSourceType->setAvailableItems(item->availableSourceTypes());
    m_binding.bind(comboSourceType, item->itemData()->sourceType);
    bindFormats();
    bindOptions(tabGeneral, tabSpecial, btnCondFormat);
    printWhenPanel->setOptions(item, document);
    connect(comboSourceType, qOverload<int>(&QComboBox::activated), this, &VERDFieldPropDialog::sourceTypeChanged);
    sourceTypeChanged(item->itemData()->sourceType);
    VERDFormGeometry::keep(this);
}

// Adds the application's widgets. The document stores their values in the item after the dialog has been accepted.
QWidget *VERDFieldPropDialog::addFactoryWidgets()
{
    VERDItemWidgetFactory *factory = m_document->mainWindow()->fieldItemDialogWidgetFactory();
    if (!factory)
        return nullptr;
    factory->reset();
    connect(factory, &VERDItemWidgetFactory::descriptionChanged, tabGeneral->leDescription, &QLineEdit::setText);
    QWidget *editor = factory->createWidget(m_item, VERDItemWidgetFactory::EditorWidget, this);
    for (auto place : {VERDItemWidgetFactory::OptionTab1, VERDItemWidgetFactory::OptionTab2}) {
        if (QWidget *page = factory->createWidget(m_item, place, tabWidgetOptions))
            tabWidgetOptions->addTab(page, page->windowTitle());
    }
    factory->updateWidget(m_item);
    return editor;
}

void VERDFieldPropDialog::bindFormats()
{
    VERadizoFieldData &d = *static_cast<VERadizoFieldItem *>(m_item)->fieldData();
    m_binding.bind(comboDataType, d.dataType(), [&d](VERadizoData::DataType type) { d.setDataType(type); });
    m_binding.bind(cbFormating, d.formatting);
    m_binding.bind(cbLocalize, d.localized);
    m_binding.bind(cbBlankIfZero, d.blankIfZero);
    m_binding.bind(spinDecimals, d.precision);
    m_binding.bind(spFieldWidth, d.numwidth);
    m_binding.bind(formatChar, QString(QLatin1Char(d.formatChar)),
                   [&d](QString const &text) { d.formatChar = VERDBinding::formatCharacter(text, d.formatChar); });
    m_binding.bind(dateFormat, d.dateFormat);
    m_binding.bind(tabGeneral->argText, d.arg);
    m_binding.bind(tabGeneral->leDescription, d.description);
    m_binding.bind(tabGeneral->cbHideRepeated, d.hideRepeated);
    m_binding.bind(tabSpecial->spCharLength, d.numChars);
}

void VERDFieldPropDialog::sourceTypeChanged(int type)
{
    delete m_completer;
    m_completer = new QCompleter(m_document->allKeywords(VERadizoItem::SourceType(type)), this);
    m_language->setCompleter(m_completer);
}

void VERDFieldPropDialog::store()
{
    storeTexts();
    m_binding.apply();
    printWhenPanel->getOptions(m_item);
    int &precision = static_cast<VERadizoFieldItem *>(m_item)->fieldData()->precision;
    precision = qMax(0, precision);                     // the dialog has shown an unset precision as 0
    if (m_item->itemData()->sourceType == VERadizoItem::DataSource)
        VERDOneColumn::tellIfFieldCalculation(this, m_item->text());
}
