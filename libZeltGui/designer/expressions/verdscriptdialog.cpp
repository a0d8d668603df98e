#include "verdscriptdialog.h"
#include "designer/highlighters/scripthighlighter.h"
#include "designer/verdbindingdelegate.h"
#include "designer/verddocument.h"
#include "designer/verdformgeometry.h"
#include "report/definition/veradizodef.h"
#include "ui_verdscriptdialog.h"
#include "verdexpressionbuilderdialog.h"
#include <QDataWidgetMapper>
#include <QMessageBox>
#include <QStandardItemModel>

VERDScriptDialog::VERDScriptDialog(VERDDocument *document, QWidget *parent)
    : QDialog(parent)
    , ui(new Ui_VERDScriptDialog)
    , m_document(document)
    , m_model(new QStandardItemModel(0, 2, this))
    , m_mapper(new QDataWidgetMapper(this))
{
    ui->setupUi(this);
    ScriptHighlighter::setUpEditor(ui->wScriptEditor);
    setupModel();
    m_mapper->setItemDelegate(new VERDBindingDelegate(this));
    m_mapper->addMapping(ui->wScripId, IdColumn);
    m_mapper->addMapping(ui->wScriptEditor, ScriptColumn);
    connect(ui->btnAdd, &QPushButton::clicked, this, &VERDScriptDialog::add);
    connect(ui->btnRemove, &QPushButton::clicked, this, &VERDScriptDialog::remove);
    connect(ui->btnExpBuilder, &QPushButton::clicked, this, &VERDScriptDialog::openExpressionBuilder);
    connect(ui->listView->selectionModel(), &QItemSelectionModel::currentChanged, this, &VERDScriptDialog::slotItemChanged);
    selectRow(0);
    updateEnabled();
    VERDFormGeometry::keep(this, ui->splitter);
}

VERDScriptDialog::~VERDScriptDialog() = default;

void VERDScriptDialog::setupModel()
{
    QHash<QString, QString> const &scripts = m_document->reportDef()->scripts();
    for (auto script = scripts.begin(); script != scripts.end(); ++script)
        appendModel(m_model->rowCount(), script.key(), script.value());
    m_model->sort(IdColumn);
    connect(m_model, &QStandardItemModel::itemChanged, this, &VERDScriptDialog::onChanged);
    ui->listView->setModel(m_model);
    m_mapper->setModel(m_model);
}

void VERDScriptDialog::appendModel(int row, QString const &id, QString const &script)
{
    m_model->insertRow(row, {new QStandardItem(id), new QStandardItem(script)});
}

QString VERDScriptDialog::cell(int row, Column column) const
{
    return m_model->index(row, column).data().toString();
}

void VERDScriptDialog::selectRow(int row)
{
    ui->listView->setCurrentIndex(m_model->index(row, IdColumn));
}

void VERDScriptDialog::slotItemChanged(QModelIndex const &current, QModelIndex const &)
{
    m_mapper->submit();
    m_mapper->setCurrentModelIndex(current);
}

void VERDScriptDialog::updateEnabled()
{
    const bool any = m_model->rowCount() > 0;
    for (QWidget *widget : QWidgetList {ui->wScripId, ui->wScriptEditor, ui->btnExpBuilder, ui->btnRemove})
        widget->setEnabled(any);
    if (!any) {
        ui->wScripId->clear();
        ui->wScriptEditor->clear();
    }
}

void VERDScriptDialog::add()
{
    const int row = m_model->rowCount();
    appendModel(row, QStringLiteral("func%1").arg(row), QString());
    updateEnabled();
    selectRow(row);
    ui->wScripId->setFocus();
    ui->wScripId->selectAll();
    onChanged();
}

void VERDScriptDialog::remove()
{
    m_mapper->submit();
    const int row = m_mapper->currentIndex();
    if (row < 0)
        return;
    const QString question = tr("Are you sure to remove script %1?").arg(cell(row, IdColumn));
    if (!cell(row, ScriptColumn).isEmpty()
        && QMessageBox::warning(this, tr("Remove warning"), question, QMessageBox::Yes | QMessageBox::No) != QMessageBox::Yes)
        return;
    m_model->removeRow(row);
    onChanged();
    updateEnabled();
}

void VERDScriptDialog::openExpressionBuilder()
{
    m_mapper->submit();
    const int row = m_mapper->currentIndex();
    if (const auto script = VERDExpressionBuilderDialog::buildScript(m_document, this, cell(row, ScriptColumn)))
        m_model->setData(m_model->index(row, ScriptColumn), *script);
}

void VERDScriptDialog::accept()
{
    m_mapper->submit();
    QSet<QString> ids;
    for (int row = 0; row < m_model->rowCount(); ++row) {
        const QString id = cell(row, IdColumn);
        if (ids.contains(id)) {
            selectRow(row);
            QMessageBox::warning(this, windowTitle(), tr("Two scripts have the ID %1.").arg(id));
            ui->wScripId->setFocus();
            return;
        }
        ids.insert(id);
    }
    QDialog::accept();
}

// The rows replace the whole table: what was removed or renamed is thereby gone.
void VERDScriptDialog::applyChanges()
{
    if (!m_changed)
        return;
    QHash<QString, QString> scripts;
    for (int row = 0; row < m_model->rowCount(); ++row)
        scripts.insert(cell(row, IdColumn), cell(row, ScriptColumn));
    m_document->reportDef()->addScripts(scripts);
    m_document->setDocumentModified();
    m_changed = false;
}
