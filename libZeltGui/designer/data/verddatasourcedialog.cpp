#include "verddatasourcedialog.h"
#include "designer/expressions/verdwordcompleter.h"
#include "designer/verddocument.h"
#include "designer/verdformgeometry.h"
#include "designer/verdmainwindow.h"
#include "report/data/veradizodelimiteddatasource.h"
#include "report/data/veradizosqldatasource.h"
#include "report/definition/veradizodef.h"
#include "report/definition/veradizolog.h"
#include "report/definition/veradizosection.h"
#include "report/items/tables/veradizocrosstabitem.h"
#include "report/items/tables/veradizotableitem.h"
#include "verdcustomdatasource.h"
#include "verddatasourcetypedialog.h"
#include "verdreferences.h"
#include <QMessageBox>
#include <QSqlQueryModel>
#include <QUndoStack>

VERDDataSourceDialog::VERDDataSourceDialog(VERDDocument *document, QWidget *parent)
    : VERDListDialog(ColumnCount, parent)
    , dsModel(m_model)
    , m_document(document)
    , m_columnsModel(new QStandardItemModel(this))
    , m_testModel(new QSqlQueryModel(this))
{
    setupUi(this);
    setupModel();
    wParentDataSource->setCompleter(new VERDWordCompleter(dsModel, this));
    keepOut(QStringLiteral(".{}"), dsID);
    map({{dsID, IdColumn}, {comboDsType, TypeColumn}, {comboLocation, LocationColumn}, {filenameurl, FileNameColumn},
         {cbEmpty, AllowEmptyColumn}, {wParentDataSource, ParentIdColumn}, {comboRole, OpenRoleColumn},
         {spPKColIndex, PrimaryKeyColumn}, {cbEnabled, EnabledColumn}});
    setUpPages();
    setList(listDS, {gbDS, stackW});
    connectForm();
    VERDFormGeometry::keep(this, splitter);
}

VERDDataSourceDialog::~VERDDataSourceDialog()
{
    m_testModel->clear();                               // a connection can't be removed while a query uses it
}

void VERDDataSourceDialog::connectForm()
{
    connect(btnAdd, &QPushButton::clicked, this, &VERDDataSourceDialog::add);
    connect(btnRemove, &QPushButton::clicked, this, &VERDDataSourceDialog::remove);
    connect(btnTestConn, &QPushButton::clicked, this, &VERDDataSourceDialog::testExternalConnection);
    connect(btnTestQuery, &QPushButton::clicked, this, &VERDDataSourceDialog::runSqlTest);
    connect(cbPrivateConn, &QCheckBox::toggled, this, &VERDDataSourceDialog::updateEnable);
    for (QComboBox *combo : {comboLocation, comboRole, comboTxtColumnSep, comboSlColumnSep})
        connect(combo, qOverload<int>(&QComboBox::currentIndexChanged), this, &VERDDataSourceDialog::updateEnable);
}

void VERDDataSourceDialog::setupModel()
{
    for (VERadizoDataSource *source : m_document->reportDef()->orderedDataSources())
        appendModel(source, rowCount(), false);
    dsModel->sort(IdColumn);
    for (int row = 0; row < rowCount(); row++)
        setParentSource(row);
    connect(dsModel, &QStandardItemModel::itemChanged, this, &VERDDataSourceDialog::followParent);
}

void VERDDataSourceDialog::setParentSource(int row)
{
    const QString parent = cell(row, OpenRoleColumn).toInt() == VERadizoDataSource::Child ? text(row, ParentIdColumn) : QString();
    item(row)->parentSource = nullptr;
    for (int other = 0; other < rowCount() && !parent.isEmpty(); other++) {
        if (other != row && text(other, IdColumn) == parent)
            item(row)->parentSource = item(other);
    }
}

// After a data source was renamed, updates the parent ID of its children and their references to its columns.
void VERDDataSourceDialog::followParent(QStandardItem *changed)
{
    const int row = changed->row();
    if (!item(row))
        return;
    if (changed->column() == ParentIdColumn || changed->column() == OpenRoleColumn)
        setParentSource(row);
    const QString id = text(row, IdColumn);
    if (changed->column() != IdColumn || id.isEmpty() || id == item(row)->shownId)
        return;
    const QString before = std::exchange(item(row)->shownId, id);
    const QString token = QStringLiteral("$D{%1.");
    for (int child = 0; child < rowCount(); child++) {
        if (item(child)->parentSource != item(row))
            continue;
        for (Column column : {ModelSpecColumn, QueryColumn, StaticTextColumn, CustomSpecColumn}) {
            if (const QString code = text(child, column); code.contains(token.arg(before)))
                setCells(child, {{column, QString(code).replace(token.arg(before), token.arg(id))}});
        }
        setCells(child, {{ParentIdColumn, id}});
        item(child)->parentSource = item(row);
    }
}

// Every row has the two cells for item models, as the application writes into them.
void VERDDataSourceDialog::appendModel(VERadizoDataSource *source, int row, bool isNew)
{
    setCells(row, {{IdColumn, source->id()}, {TypeColumn, int(source->dataSourceType())}, {OpenRoleColumn, int(source->openRole())},
                   {LocationColumn, int(source->locationType())}, {FileNameColumn, source->rawFileName()},
                   {RecordFilterColumn, source->recordFilter()}, {AllowEmptyColumn, source->allowEmpty()},
                   {EnabledColumn, source->isEnabled()}, {ParentIdColumn, source->parentId()},
                   {PrimaryKeyColumn, source->primaryKeyColumn()}, {ModelIdColumn, QString()}, {ModelSpecColumn, QString()}});
    appendKind(source, row);
    auto *pointer = new VERDDataSourceItem(source, isNew);
    pointer->shownId = source->id();
    dsModel->setItem(row, PointerColumn, pointer);
}

VERadizoDataSource *VERDDataSourceDialog::dataSourceAt(int row) const
{
    return item(row) ? item(row)->object : nullptr;
}

void VERDDataSourceDialog::slotItemChanged(QModelIndex const &current, QModelIndex const &previous)
{
    VERDListDialog::slotItemChanged(current, previous);
    tabWidget->setTabEnabled(tabWidget->indexOf(tabTester), false);     // contains rows of another data source
    const VERadizoDataSource *source = dataSourceAt(current.row());
    if (!source)
        return;
    stackW->setCurrentIndex(source->dataSourceType());
    if (source->dataSourceType() == VERadizoDataSource::Custom)
        updateColumnView();
    updateEnable();
}

void VERDDataSourceDialog::updateEnable()
{
    using S = VERadizoDataSource;
    VERDListDialog::updateEnable();
    const S *source = dataSourceAt(currentRow());
    const int location = comboLocation->currentIndex();
    const bool isElsewhere = source && source->dataSourceType() <= S::XML && location != S::Static;
    lblFilename->setText(QStringList {{}, tr("File name"), tr("Http URL"), tr("Ftp URL"), tr("Parameter ID")}.value(location));
    lblFilename->setVisible(isElsewhere);
    filenameurl->setVisible(isElsewhere);
    for (QWidget *editor : {queryEditor, wStaticText, staticXML})
        editor->setEnabled(!isElsewhere);

    lblParentID->setText(comboRole->currentIndex() == S::Group ? tr("Group ID") : tr("Parent datasource ID"));
    wParentDataSource->setEnabled(comboRole->currentIndex() != S::Begin);
    gbConnection->setEnabled(cbPrivateConn->isChecked());
    delimCharTxt->setEnabled(comboTxtColumnSep->currentIndex() == VERadizoDelimitedDataSource::CustomCharacter);
    delimCharSl->setEnabled(comboSlColumnSep->currentIndex() == VERadizoDelimitedDataSource::CustomCharacter);
}

void VERDDataSourceDialog::add()
{
    VERDDataSourceTypeDialog types(this);
    if (types.exec() != Accepted)
        return;
    VERadizoDef *def = m_document->reportDef();
    VERadizoDataSource *source = types.selectedType() == VERadizoDataSource::Custom
        ? new VERDCustomDataSource(def)
        : VERadizoDataSource::create(types.selectedType(), def);
    const int row = rowCount();
    source->setID(tr("DataSource%1").arg(row + 1));
    appendModel(source, row, true);
    selectForTyping(row, dsID);
}

void VERDDataSourceDialog::remove()
{
    VERadizoDataSource *source = dataSourceAt(currentRow());
    if (!source)
        return;
    const bool isNew = item(currentRow())->isNew;
    if (!isNew && !confirmRemoval(tr("Are you sure to remove datasource %1?").arg(source->id())))
        return;
    qCDebug(veradizoLog, "Remove datasource %p", static_cast<void *>(source));
    for (int row = 0; row < rowCount(); row++) {
        if (item(row)->parentSource == item(currentRow()))             // the child becomes an independent data source
            setCells(row, {{ParentIdColumn, QString()}, {OpenRoleColumn, int(VERadizoDataSource::Begin)}});
    }
    removeCurrentRow();
    if (isNew)
        delete source;
    else
        removeFromReport(source);
}

template <class Table>
static void unbindTableFrom(VERadizoDataSource const *source, VERadizoItem *item)
{
    if (auto *table = dynamic_cast<Table *>(item); table && table->dataSource() == source)
        table->setDataSource(nullptr);
}

// Resets all pointers to the data source. If it belongs to the application, it isn't deleted, so they wouldn't become null
// by themselves. Clears the undo stack, which may contain tables with such a pointer.
void VERDDataSourceDialog::removeFromReport(VERadizoDataSource *source)
{
    VERadizoDef *def = m_document->reportDef();
    m_document->undoStack()->clear();
    for (VERadizoSection const *section : def->sections()) {
        for (VERadizoItem *item : section->itemsBottomToTop()) {
            unbindTableFrom<VERadizoCrossTabItem>(source, item);
            unbindTableFrom<VERadizoTableItem>(source, item);
        }
    }
    for (VERadizoDataSource *child : def->dataSources()) {
        if (child->parentDataSource() == source)
            child->setParentDataSource(nullptr);
    }
    def->removeDataSource(source);
    announceChange();
}

bool VERDDataSourceDialog::check()
{
    for (int row = 0; row < rowCount(); row++) {
        const QString id = text(row, IdColumn);
        if (!id.isEmpty() && id == text(row, ParentIdColumn)) {
            selectRow(row);
            QMessageBox::warning(this, tr("Error"), tr("Invalid parent ID: %1").arg(id));
            return false;
        }
    }
    return checkUniqueNames(dsID);
}

void VERDDataSourceDialog::applyRow(int row)
{
    VERadizoDataSource *source = dataSourceAt(row);
    source->setID(text(row, IdColumn));
    source->setLocationType(VERadizoDataSource::LocationType(cell(row, LocationColumn).toInt()));
    qCDebug(veradizoLog, "Apply: DSTYPE: %i", int(source->dataSourceType()));
    qCDebug(veradizoLog, "Apply: LOCTYPE: %i", int(source->locationType()));
    source->setOpenRole(VERadizoDataSource::OpenRoles(cell(row, OpenRoleColumn).toInt()));
    source->setFileName(text(row, FileNameColumn));
    source->setRecordFilter(text(row, RecordFilterColumn));
    source->setAllowEmpty(cell(row, AllowEmptyColumn).toBool());
    source->setParentId(text(row, ParentIdColumn));
    source->setEnabled(cell(row, EnabledColumn).toBool());
    source->setPrimaryKeyColumn(cell(row, PrimaryKeyColumn).toInt());
    applyKind(source, row);
}

// Registers the data sources under their new IDs. Keeps the order in which they are opened, not that of the list.
void VERDDataSourceDialog::applyChanges()
{
    VERadizoDef *def = m_document->reportDef();
    QList<VERadizoDataSource *> sources = def->orderedDataSources();
    VERDReferences renamed;
    for (int row = 0; row < rowCount(); row++) {
        if (!item(row)->isNew)
            VERDReferences::note(renamed.dataSources, dataSourceAt(row)->id(), text(row, IdColumn));
        applyRow(row);
        if (std::exchange(item(row)->isNew, false))
            sources.append(dataSourceAt(row));
    }
    renamed.rename(m_document);
    for (int row = 0; row < rowCount(); row++)
        dataSourceAt(row)->setParentId(text(row, ParentIdColumn));      // rename() may have changed the parent ID twice
    def->removeDataSourcesNoDelete();
    def->addDataSources(sources);
    announceChange();
}

void VERDDataSourceDialog::announceChange()
{
    m_document->setDocumentModified();
    m_document->updateDataSourceTree(m_document->mainWindow()->dataSourceTree(), true, false, false, true);
}

void VERDDataSourceDialog::discardChanges()
{
    for (int row = 0; row < rowCount(); row++) {
        if (!std::exchange(item(row)->isNew, false))
            continue;
        qCDebug(veradizoLog, "(discard) Remove datasource %p", static_cast<void *>(dataSourceAt(row)));
        delete std::exchange(item(row)->object, nullptr);
    }
}
