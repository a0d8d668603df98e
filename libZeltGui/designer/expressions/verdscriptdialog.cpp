/*
 * Edits a copy of the report's scripts in a list model, one row per script. Each row loaded from
 * the report also remembers its original name, while any change only sets m_changed. Nothing
 * reaches the report until applyChanges() writes all rows back and renames the references, which
 * is why discardChanges() has nothing to do.
 */
#include "verdscriptdialog.h"
#include "designer/data/verdreferences.h"
#include "designer/highlighters/scripthighlighter.h"
#include "designer/verddocument.h"
#include "designer/verdformgeometry.h"
#include "report/definition/veradizodef.h"
#include "ui_verdscriptdialog.h"
#include "verdexpressionbuilderdialog.h"
#include <QDataWidgetMapper>

VERDScriptDialog::VERDScriptDialog(VERDDocument *document, QWidget *parent)
    : VERDListDialog(ColumnCount, parent), ui(new Ui_VERDScriptDialog), m_document(document)
{
    ui->setupUi(this);
    ScriptHighlighter::setUpEditor(ui->wScriptEditor);
    setupModel();
    keepOut(QStringLiteral("{}"), ui->wScripId);
    map({{ui->wScripId, IdColumn}, {ui->wScriptEditor, ScriptColumn}});
    setList(ui->listView, {ui->wScripId, ui->wScriptEditor, ui->btnExpBuilder, ui->btnRemove});
    connect(ui->btnAdd, &QPushButton::clicked, this, &VERDScriptDialog::add);
    connect(ui->btnRemove, &QPushButton::clicked, this, &VERDScriptDialog::remove);
    connect(ui->btnExpBuilder, &QPushButton::clicked, this, &VERDScriptDialog::openExpressionBuilder);
    VERDFormGeometry::keep(this, ui->splitter);
}

VERDScriptDialog::~VERDScriptDialog() = default;

void VERDScriptDialog::setupModel()
{
    QHash<QString, QString> const &scripts = m_document->reportDef()->scripts();
    for (auto script = scripts.begin(); script != scripts.end(); ++script) {
        setCells(rowCount(), {{IdColumn, script.key()}, {ScriptColumn, script.value()}});
        m_model->setData(m_model->index(rowCount() - 1, IdColumn), script.key(), OldIdRole);
    }
    m_model->sort(IdColumn);
    // Connected only after loading and sorting, which would otherwise already count as changes.
    connect(m_model, &QStandardItemModel::itemChanged, this, &VERDScriptDialog::onChanged);
}

void VERDScriptDialog::add()
{
    const int row = rowCount();
    // The number is the row count, so the fourth script is called "func3". After removals that
    // name may already be taken.
    setCells(row, {{IdColumn, QStringLiteral("func%1").arg(row)}, {ScriptColumn, QString()}});
    selectForTyping(row, ui->wScripId);
    onChanged();
}

void VERDScriptDialog::remove()
{
    // Writes pending input to the model, so that the question below uses the current name and
    // script. An empty script is removed without asking.
    mapper->submit();
    const int row = currentRow();
    if (row < 0)
        return;
    if (!text(row, ScriptColumn).isEmpty() && !confirmRemoval(tr("Are you sure to remove script %1?").arg(text(row, IdColumn))))
        return;
    removeCurrentRow();
    onChanged();
}

void VERDScriptDialog::openExpressionBuilder()
{
    // The builder must start from what the editor shows, not from the last submitted text.
    mapper->submit();
    if (const auto script = VERDExpressionBuilderDialog::buildScript(m_document, this, text(currentRow(), ScriptColumn)))
        setCells(currentRow(), {{ScriptColumn, *script}});
}

bool VERDScriptDialog::check()
{
    return checkUniqueNames(ui->wScripId);
}

// Replaces all scripts of the report. So removed scripts and old names disappear.
void VERDScriptDialog::applyChanges()
{
    // Without changes the report stays unmodified and rename() does not clear the undo stack.
    if (!m_changed)
        return;
    QHash<QString, QString> scripts;
    VERDReferences renamed;
    for (int row = 0; row < rowCount(); ++row) {
        VERDReferences::note(renamed.scripts, m_model->index(row, IdColumn).data(OldIdRole).toString(), text(row, IdColumn));
        // Names must be unique by now: for a duplicate, insert() would keep only the later script.
        scripts.insert(text(row, IdColumn), text(row, ScriptColumn));
    }
    m_document->reportDef()->addScripts(scripts);
    renamed.rename(m_document);
    m_document->setDocumentModified();
    m_changed = false;
}
