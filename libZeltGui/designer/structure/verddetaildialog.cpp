/*
 * Copies the details of the report definition into the rows of a model, where the user edits them,
 * and writes them back when changes are applied. Until then, the definition gains only new details
 * and groups, which discardChanges() takes out again. Existing details that the user removes wait
 * in m_removed, and accepted group dialogs wait in m_groups. The cell in PointerColumn leads from
 * a row back to its section.
 */
#include "verddetaildialog.h"
#include "designer/verddocument.h"
#include "designer/verdformgeometry.h"
#include "report/definition/veradizodef.h"
#include "report/definition/veradizolog.h"
#include "report/definition/veradizosection.h"
#include "verdgroupdialog.h"
#include <QDataWidgetMapper>
#include <QMessageBox>

VERDDetailDialog::VERDDetailDialog(VERDDocument *document, VERadizoSection *section, QWidget *parent)
    : VERDListDialog(ColumnCount, parent), m_document(document)
{
    setupUi(this);
    for (VERadizoSection *detail : document->reportDef()->details())
        appendModel(detail, rowCount(), false);
    const QStringList sources = document->reportDef()->dataSourceIdList();
    comboDataSource->addItems(sources);
    comboDataSource2->addItems(sources);
    comboDataSource2->addItem(QString());
    map({{leDetailID, IdColumn}, {spHeight, HeightColumn}, {pageBreakCond, PageBreakColumn}, {cbNewPage, NewPageColumn},
         {comboAlternateMode, AlternateModeColumn}, {cbAlternateDefaultColor, DefaultColorColumn}, {alternateColor, ColorColumn}});
    mapByText(comboDataSource, SourceColumn);
    mapByText(comboDataSource2, SecondarySourceColumn);
    setList(listView, {tabWidget, btnGrouping});
    setCurrentDetail(section);
    // Connected only now: filling the model above also emits itemChanged, and would mark an
    // untouched list as changed.
    connect(m_model, &QStandardItemModel::itemChanged, this, &VERDDetailDialog::onChanged);
    connect(panelButtons->btnAdd, &QPushButton::clicked, this, &VERDDetailDialog::add);
    connect(panelButtons->btnRemove, &QPushButton::clicked, this, &VERDDetailDialog::remove);
    connect(panelButtons->btnUp, &QPushButton::clicked, this, &VERDDetailDialog::up);
    connect(panelButtons->btnDown, &QPushButton::clicked, this, &VERDDetailDialog::down);
    connect(btnGrouping, &QPushButton::clicked, this, &VERDDetailDialog::doGrouping);
    connect(buttonBox, &QDialogButtonBox::clicked, this, &VERDDetailDialog::apply);
    VERDFormGeometry::keep(this, splitter);
}

void VERDDetailDialog::appendModel(VERadizoSection *section, int row, bool isNew)
{
    setCells(row, {{IdColumn, section->id}, {HeightColumn, section->height}, {SourceColumn, section->dataSourceId},
                   {PageBreakColumn, section->pageBreakExp}, {NewPageColumn, section->startsOnNewPage},
                   {SecondarySourceColumn, section->secondaryDataSourceId}, {AlternateModeColumn, int(section->altBackRowMode)},
                   {DefaultColorColumn, section->useDefaultAlternateRowColor()}, {ColorColumn, section->altBackRowColor.name()}});
    m_model->setItem(row, PointerColumn, new DetailItem(section, isNew));
}

// If the section is null or has no row, the selection stays as it is; in the constructor, that is
// the first row.
void VERDDetailDialog::setCurrentDetail(VERadizoSection *section)
{
    for (int row = 0; row < rowCount(); row++) {
        if (item(row)->object == section)
            selectRow(row);
    }
}

void VERDDetailDialog::add()
{
    const int row = rowCount();
    VERadizoSection *section = m_document->reportDef()->addDetail();
    qCDebug(veradizoLog, "Add detail %p", static_cast<void *>(section));
    section->height = 10;
    appendModel(section, row, true);
    selectRow(row);
    updateEnable();
    m_changed = true;
}

// The last row can't be removed. A detail that isn't applied yet goes at once; an existing one is
// only noted in m_removed, so that Cancel leaves it in the definition.
void VERDDetailDialog::remove()
{
    if (rowCount() <= 1)
        return;
    const DetailItem *current = item(currentRow());
    if (current->isNew)
        removeDetail(current->object);
    else if (confirmRemoval(tr("Are you sure to remove an already existed detail section:\n%1?").arg(current->object->caption())))
        m_removed.append(current->object);
    else
        return;
    removeCurrentRow();
    m_changed = true;
}

// Also removes the bands of the detail and its groups.
void VERDDetailDialog::removeDetail(VERadizoSection *section)
{
    qCDebug(veradizoLog, "Remove detail %p", static_cast<void *>(section));
    // The group dialog points to the detail, so it goes first. Without a dialog, take() returns
    // null, which delete accepts.
    delete m_groups.take(section);
    m_document->reportDef()->removeDetail(section);
    m_document->adjustContent();
}

// An accepted dialog stays in m_groups and opens again with its own rows, because the definition
// doesn't have these changes yet. If the first call is cancelled, the new groups are discarded and
// the dialog is deleted. If a later one is cancelled, exec() has already restored the rows
// accepted before, so the dialog is kept.
void VERDDetailDialog::doGrouping()
{
    VERadizoSection *detail = item(currentRow())->object;
    VERDGroupDialog *dialog = m_groups.value(detail);
    const bool isFirst = !dialog;
    if (isFirst)
        dialog = new VERDGroupDialog(m_document, detail, this);
    if (dialog->exec() == Accepted) {
        m_groups.insert(detail, dialog);
    } else if (isFirst) {
        dialog->discardChanges();
        delete dialog;
    }
}

bool VERDDetailDialog::check()
{
    for (int row = 0; m_changed && row < rowCount(); row++) {
        if (text(row, SourceColumn) == text(row, SecondarySourceColumn)) {
            selectRow(row);
            QMessageBox::warning(this, tr("Invalid data"), tr("Primary and secondary data source must be different."));
            return false;
        }
    }
    return true;
}

void VERDDetailDialog::apply(QAbstractButton *button)
{
    if (buttonBox->standardButton(button) != QDialogButtonBox::Apply)
        return;
    // Input that is still only in a widget has to reach the model, where check() and applyRow()
    // read it.
    mapper->submit();
    if (check())
        applyChanges();
}

void VERDDetailDialog::applyRow(int row)
{
    VERadizoSection *section = item(row)->object;
    section->id = text(row, IdColumn);
    section->height = cell(row, HeightColumn).toDouble();
    section->dataSourceId = text(row, SourceColumn);
    // The pointer has to follow the ID, or the section would keep its former source.
    section->dataSource = m_document->reportDef()->dataSource(section->dataSourceId);
    section->secondaryDataSourceId = text(row, SecondarySourceColumn);
    section->pageBreakExp = text(row, PageBreakColumn);
    section->startsOnNewPage = cell(row, NewPageColumn).toBool();
    section->setUseDefaultAlternateRowColor(cell(row, DefaultColorColumn).toBool());
    section->altBackRowMode = VERadizoSection::AltBackRowMode(cell(row, AlternateModeColumn).toInt());
    if (text(row, ColorColumn) != section->altBackRowColor.name())     // an invalid colour has the same name as black: keep it
        section->altBackRowColor.setNamedColor(text(row, ColorColumn));
}

void VERDDetailDialog::applyChanges()
{
    // Details come first: removeDetail() also takes the dialogs of removed details out of
    // m_groups, so the loop below reaches only details that still exist. Each exchange() empties
    // its member, so a second Apply without new changes does nothing.
    if (std::exchange(m_changed, false))
        applyDetails();
    for (VERDGroupDialog *groups : std::exchange(m_groups, {})) {
        groups->applyChanges();
        delete groups;
    }
}

void VERDDetailDialog::applyDetails()
{
    VERadizoDef *def = m_document->reportDef();
    for (VERadizoSection *section : std::exchange(m_removed, {}))
        removeDetail(section);
    // Building the list again in row order puts the moves by up() and down() into effect: with the
    // rows C, A, the definition gets C first.
    def->clearDetails();
    for (int row = 0; row < rowCount(); row++) {
        applyRow(row);
        def->appendDetails(item(row)->object);
        // From now on, remove() asks before it removes this detail, and discardChanges() keeps it.
        item(row)->isNew = false;
    }
    m_document->updateSectionsByReportDef();
    m_document->setDocumentModified();
}

void VERDDetailDialog::discardChanges()
{
    // Groups are discarded first, while their details still exist. The details in m_removed need
    // nothing, as they never left the definition.
    for (VERDGroupDialog *groups : std::exchange(m_groups, {})) {
        groups->discardChanges();
        delete groups;
    }
    for (int row = 0; row < rowCount(); row++) {
        if (std::exchange(item(row)->isNew, false))
            removeDetail(item(row)->object);
    }
}
