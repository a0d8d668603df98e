/*
 * Shows an item's source type and source text and writes them back. loadItem() keeps the item and
 * the document and fills the widgets; storeItem() later copies the widgets into that same item, so
 * an item must be set before it. A change of the type runs typeChanged(), which adapts the label
 * and the buttons and then emits sourceTypeChanged().
 */
#include "verditemsourcepanel.h"
#include "designer/expressions/verdexpressionbuilderdialog.h"
#include "designer/verdbinding.h"
#include "ui_verditemsourcepanel.h"
#include <QEvent>
#include <QFileDialog>
#include <QMessageBox>

VERDItemSourcePanel::VERDItemSourcePanel(QWidget *parent) : QGroupBox(parent), ui(new Ui::VERDItemSourcePanel)
{
    ui->setupUi(this);
    connect(ui->comboSourceType, qOverload<int>(&QComboBox::currentIndexChanged), this, &VERDItemSourcePanel::typeChanged);
    connect(ui->btnExpBuild, &QPushButton::clicked, this, &VERDItemSourcePanel::openExpressionBuilder);
    // setupUi() ran before the connection, so no signal has set the label and the buttons yet.
    typeChanged(VERadizoItem::Static);
}

// Defined here because unique_ptr needs the complete Ui class to delete it, and the header just
// declares that class.
VERDItemSourcePanel::~VERDItemSourcePanel() = default;

QPushButton *VERDItemSourcePanel::buttonSelect() const
{
    return ui->btnSelectFile;
}

QPushButton *VERDItemSourcePanel::buttonPreview() const
{
    return ui->btnPreview;
}

QPushButton *VERDItemSourcePanel::buttonExpBuild() const
{
    return ui->btnExpBuild;
}

QLineEdit *VERDItemSourcePanel::sourceEdit() const
{
    return ui->resource;
}

void VERDItemSourcePanel::setSourceType(VERadizoItem::SourceType type)
{
    ui->comboSourceType->setValue(type);
}

VERadizoItem::SourceType VERDItemSourcePanel::sourceType() const
{
    return ui->comboSourceType->value();
}

void VERDItemSourcePanel::setSourceText(QString const &text)
{
    ui->resource->setText(text);
}

QString VERDItemSourcePanel::sourceText() const
{
    return VERDBinding::storable(ui->resource->text());
}

void VERDItemSourcePanel::setSourceTypeEnabled(VERadizoItem::SourceType type, bool enabled)
{
    ui->comboSourceType->setTypeEnabled(type, enabled);
}

void VERDItemSourcePanel::setItem(VERadizoItem *item)
{
    m_item = item;
    ui->comboSourceType->setAvailableItems(item->availableSourceTypes());
}

// The panel doesn't own the two objects. storeItem() and openExpressionBuilder() use them again,
// so they must live until then.
void VERDItemSourcePanel::loadItem(VERadizoItem *item, VERDDocument *document)
{
    setItem(item);
    setDocument(document);
    setSourceType(item->itemData()->sourceType);
    setSourceText(item->text());
}

void VERDItemSourcePanel::storeItem() const
{
    // Without a selected entry the index is -1, and the item keeps its type.
    if (sourceType() >= VERadizoItem::Static)
        m_item->itemData()->sourceType = sourceType();
    // The edit cuts a text at maxLength(), so the item's text is cut the same way before
    // comparing. With a maximum of 100, an untouched text of 150 characters compares equal and
    // isn't shortened in the item.
    if (sourceText() != m_item->text().left(ui->resource->maxLength()))
        m_item->setText(sourceText());
}

// Returns false if the user cancels, and then leaves the source text as it was.
bool VERDItemSourcePanel::chooseFile(QString const &caption, QString const &filter)
{
    const QString start = sourceText().isEmpty() ? QString() : QFileInfo(sourceText()).absolutePath();
    const QString name = QFileDialog::getOpenFileName(window(), caption, start, filter);
    if (!name.isEmpty())
        setSourceText(name);
    return !name.isEmpty();
}

void VERDItemSourcePanel::tellUnreadable()
{
    if (!sourceText().isEmpty())
        QMessageBox::warning(window(), tr("Error"), tr("Cannot read %1.").arg(sourceText()));
}

void VERDItemSourcePanel::typeChanged(int type)
{
    using Item = VERadizoItem;
    const bool file = type == Item::Static || type == Item::File;
    // title() reads the combo box and not the argument, so a caller of this slot must pass the
    // type that is selected there.
    ui->labelResource->setText(ui->comboSourceType->title() + ':');
    ui->btnSelectFile->setEnabled(file);
    ui->btnPreview->setEnabled(file || type == Item::Url);
    ui->btnExpBuild->setEnabled(type == Item::DataSource || type == Item::FileFromDataSource || type == Item::Parameter
                                || type == Item::UrlFromDataSource);
    emit sourceTypeChanged(type);
}

void VERDItemSourcePanel::openExpressionBuilder()
{
    // Without an item there are no source types to offer.
    if (!m_item)
        return;
    const auto built = VERDExpressionBuilderDialog::build(m_document, parentWidget(), m_item->availableSourceTypes(),
                                                          {sourceType(), sourceText()});
    if (!built)
        return;
    // The text is set before the type, so that receivers of sourceTypeChanged() already find the
    // new text.
    setSourceText(built->text);
    setSourceType(VERadizoItem::SourceType(built->type));
}

void VERDItemSourcePanel::changeEvent(QEvent *event)
{
    QGroupBox::changeEvent(event);
    if (event->type() == QEvent::LanguageChange)
        ui->retranslateUi(this);
}
