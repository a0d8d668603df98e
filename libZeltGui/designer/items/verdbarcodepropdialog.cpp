/*
 * Edits a barcode item through bindings that pair a widget with a value of the barcode data. The
 * constructor fills the lists, binds the widgets and then connects the signals. store() applies
 * the bindings, stores the print options and updates the barcode last. The source type also
 * controls the label, the column edit and its word completion, which sourceChanged() keeps in
 * step.
 */
#include "verdbarcodepropdialog.h"
#include "designer/expressions/verdexpressionbuilderdialog.h"
#include "designer/expressions/verdwordcompleter.h"
#include "designer/verddocument.h"
#include "designer/verdformgeometry.h"
#include "report/items/veradizobarcodeitem.h"

VERDBarcodePropDialog::VERDBarcodePropDialog(VERadizoItem *item, VERDDocument *document) : VERDItemDialog(item, document)
{
    setupUi(this);
    // Must come before bindOptions(), which searches this list for the item's symbology.
    listSymbologies();
    comboSourceType->setAvailableItems(item->availableSourceTypes());
    bindOptions();
    printWhenPanel->setOptions(item, document);
    connect(buttonBox, &QDialogButtonBox::clicked, this, &VERDBarcodePropDialog::apply);
    connect(comboSourceType, qOverload<int>(&QComboBox::currentIndexChanged), this, &VERDBarcodePropDialog::sourceChanged);
    connect(btnExp, &QToolButton::clicked, this, &VERDBarcodePropDialog::onEditExpression);
    // The type was bound before the connection existed, so this call sets up the label, the edit
    // and the first completer.
    sourceChanged(comboSourceType->currentIndex());
    VERDFormGeometry::keep(this);
}

void VERDBarcodePropDialog::listSymbologies()
{
    constexpr int lastSymbology = 142;
    // Numbers without a name get no entry, so an entry's index can differ from its number, which
    // is kept as the entry's data. If 0 had no name, number 1 would stand at index 0.
    for (int type = 0; type <= lastSymbology; ++type) {
        if (const QString name = VERadizoBarcodeItem::barcodeName(type); !name.isEmpty())
            comboBarcodeType->addItem(name, type);
    }
}

void VERDBarcodePropDialog::bindOptions()
{
    // The lambdas below that capture &d refer to the item's data and not to this local name. They
    // stay valid after the method returns, for as long as the item's data exists.
    VERadizoBarcodeData &d = *static_cast<VERadizoBarcodeItem *>(m_item)->barcodeData();
    m_binding.bind(comboSourceType, d.sourceType);
    // findData() turns the stored number into an index, and itemData() turns the selected index
    // back into a number.
    m_binding.bind(comboBarcodeType, comboBarcodeType->findData(int(d.barcodeType)),
                   [this, &d](int index) { d.barcodeType = comboBarcodeType->itemData(index).toUInt(); });
    m_binding.bind(wColumn, m_item->text(), [this](QString const &text) { m_item->setText(text); });
    m_binding.bind(staticCode, d.value().toString(), [&d](QString const &code) { d.setValue(code); });
    m_binding.bind(spnWhitespace, d.whiteSpace);
    m_binding.bind(heightb, d.heightRatio);
    m_binding.bind(btype, d.borderType);
    m_binding.bind(bwidth, d.borderWidth);
    bindColor(comboForeColor, d.foreColor);
    bindColor(comboBackColor, d.backColor);
    m_binding.bind(spRotation, d.rotation);
    m_binding.bind(cbShowText, d.showText);
    m_binding.bind(primaryMessage, d.primary);
    m_binding.bind(sbMode, d.mode);
    m_binding.bind(sbSecure, d.secure);
    m_binding.bind(sbColumns, d.cols);
    m_binding.bind(sbVers, d.vers);
}

void VERDBarcodePropDialog::sourceChanged(int index)
{
    label_source->setText(comboSourceType->title());
    // The static code has its own edit, staticCode.
    wColumn->setEnabled(index != VERadizoItem::Static);
    // The completer is a child of the dialog, so setCompleter() doesn't delete the old one.
    // Without this line, one more would pile up with each change of the type. On the first call
    // the pointer is null and nothing is deleted.
    delete m_completer;
    m_completer = new VERDWordCompleter(m_document->allKeywords(VERadizoItem::SourceType(index)), this);
    wColumn->setCompleter(m_completer);
}

void VERDBarcodePropDialog::onEditExpression()
{
    using Item = VERadizoItem;
    const QList<int> types = {Item::DataSource, Item::Parameter, Item::Expression, Item::Template};
    // For a type that isn't in the list, such as a file, the builder starts with a data source.
    const int type = types.contains(comboSourceType->value()) ? comboSourceType->value() : Item::DataSource;
    const auto built = VERDExpressionBuilderDialog::build(m_document, this, types, {type, wColumn->text()});
    if (!built)
        return;
    wColumn->setText(built->text);
    comboSourceType->setCurrentIndex(built->type);      // a template needs another source type than a column
}

void VERDBarcodePropDialog::apply(QAbstractButton *button)
{
    // The box emits clicked() for its other buttons too, and Cancel must not store anything here.
    if (buttonBox->standardButton(button) == QDialogButtonBox::Apply)
        applyChanges();
}

void VERDBarcodePropDialog::store()
{
    m_binding.apply();
    printWhenPanel->getOptions(m_item);
    // Comes last, when the bound values and the print options have been written.
    static_cast<VERadizoBarcodeItem *>(m_item)->update_barcode();
}
