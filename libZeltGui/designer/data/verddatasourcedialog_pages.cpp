#include "verddatasourcedialog.h"
#include "designer/highlighters/verdsqleditorhighlighter.h"
#include "designer/highlighters/verdsqltextedit.h"
#include "designer/highlighters/verdtexteditkeypresseater.h"
#include "designer/verddocument.h"
#include "report/data/veradizoitemmodeldatasource.h"
#include "report/data/veradizosqldatasource.h"
#include "report/data/veradizostringlistdatasource.h"
#include "report/data/veradizotextdatasource.h"
#include "report/data/veradizoxmldatasource.h"
#include "report/definition/veradizodef.h"
#include <QSqlQueryModel>

// Returns null unless both type and class match: a data source of the application may have
// a type without being of its class.
template <class Kind>
static Kind *sourceOfKind(VERadizoDataSource *source, VERadizoDataSource::DataSourceType type)
{
    return source->dataSourceType() == type ? qobject_cast<Kind *>(source) : nullptr;
}

void VERDDataSourceDialog::setUpPages()
{
    map({{connID, ConnectionIdColumn}, {queryEditor, QueryColumn}, {connectOpt, ConnectOptionsColumn}, {cbFwOnly, ForwardOnlyColumn},
         {cbForceUpdateStepBackRel, ForceUpdateColumn}, {cbPrivateConn, PrivateConnectionColumn}, {cPort, PortColumn},
         {cHost, HostColumn}, {cDatabase, DatabaseColumn}, {cUsername, UserColumn}, {cPassword, PasswordColumn}});
    mapByText(cDriver, DriverColumn);
    map({{comboTxtColumnSep, TextDelimiterColumn}, {delimCharTxt, TextCharacterColumn}, {wEncoding, EncodingColumn},
         {cbColumnHeader, ColumnHeaderColumn}, {wStaticText, StaticTextColumn}, {staticXML, StaticXmlColumn}});
    map({{stringListID, ListIdColumn}, {comboSlColumnSep, ListDelimiterColumn}, {delimCharSl, ListCharacterColumn}});
    map({{modelID, ModelIdColumn}, {cbUseModelAppearance, AppearanceColumn}, {wItemModelSpec, ModelSpecColumn}});
    map({{customID, CustomSpecColumn}, {customDescr, CustomDescriptionColumn}});

    for (QPlainTextEdit *editor : {queryEditor, staticXML, wStaticText}) {
        editor->setFont(VERDSqlTextEdit::codeFont());
        editor->installEventFilter(new VERDTextEditKeyPressEater(editor, editor == wStaticText ? "\t" : "    "));
    }
    new VERDSqlEditorHighlighter(queryEditor->document());
    new VERDSqlEditorHighlighter(staticXML->document());
    columnView->setModel(m_columnsModel);
    columnView->header()->setSortIndicator(-1, Qt::AscendingOrder);
    sqlTestView->setModel(m_testModel);
    sqlTestView->horizontalHeader()->setHighlightSections(false);
    tabWidget->setTabEnabled(tabWidget->indexOf(tabTester), false);
}

void VERDDataSourceDialog::appendKind(VERadizoDataSource *source, int row)
{
    using S = VERadizoDataSource;
    if (const auto *sql = sourceOfKind<VERadizoSQLDataSource>(source, S::SQL)) {
        appendSql(sql, row);
    } else if (const auto *lines = sourceOfKind<VERadizoTextDataSource>(source, S::Text)) {
        setCells(row, {{StaticTextColumn, lines->specText()}, {EncodingColumn, lines->encoding()},
                       {ColumnHeaderColumn, lines->hasColumnHeader()}});
        appendDelimiter(lines, row, TextDelimiterColumn, TextCharacterColumn);
    } else if (sourceOfKind<VERadizoXMLDataSource>(source, S::XML)) {
        setCells(row, {{StaticXmlColumn, source->specText()}});
    } else if (const auto *list = sourceOfKind<VERadizoStringListDataSource>(source, S::StringList)) {
        setCells(row, {{ListIdColumn, list->listID()}});
        appendDelimiter(list, row, ListDelimiterColumn, ListCharacterColumn);
    } else if (const auto *model = sourceOfKind<VERadizoItemModelDataSource>(source, S::ItemModel)) {
        setCells(row, {{ModelIdColumn, model->modelID()}, {ModelSpecColumn, model->specText()},
                       {AppearanceColumn, model->useAppearanceRoles()}});
    } else if (source->dataSourceType() == S::Custom) {
        setCells(row, {{CustomSpecColumn, source->specText()}, {CustomDescriptionColumn, source->briefDescription()}});
    }
}

void VERDDataSourceDialog::applyKind(VERadizoDataSource *source, int row)
{
    using S = VERadizoDataSource;
    const VERadizoDef *def = m_document->reportDef();
    if (auto *sql = sourceOfKind<VERadizoSQLDataSource>(source, S::SQL)) {
        setSqlDataSourceData(sql, row);
    } else if (auto *lines = sourceOfKind<VERadizoTextDataSource>(source, S::Text)) {
        lines->setSpecText(text(row, StaticTextColumn));
        lines->setHasColumnHeader(cell(row, ColumnHeaderColumn).toBool());
        lines->setEncoding(text(row, EncodingColumn));
        applyDelimiter(lines, row, TextDelimiterColumn, TextCharacterColumn);
    } else if (sourceOfKind<VERadizoXMLDataSource>(source, S::XML)) {
        source->setSpecText(text(row, StaticXmlColumn));
    } else if (auto *list = sourceOfKind<VERadizoStringListDataSource>(source, S::StringList)) {
        list->setListID(text(row, ListIdColumn));
        applyDelimiter(list, row, ListDelimiterColumn, ListCharacterColumn);
        if (!def->stringLists().isEmpty())
            list->setStringList(def->stringLists().value(list->listID()));
    } else if (auto *model = sourceOfKind<VERadizoItemModelDataSource>(source, S::ItemModel)) {
        model->setModelID(text(row, ModelIdColumn));
        model->setSpecText(text(row, ModelSpecColumn));
        model->setUseAppearanceRoles(cell(row, AppearanceColumn).toBool());
        model->setItemModel(def->itemModels().value(model->modelID()));
    } else if (source->dataSourceType() == S::Custom) {
        source->setSpecText(text(row, CustomSpecColumn));
        source->setBriefDescription(text(row, CustomDescriptionColumn));
    }
}

void VERDDataSourceDialog::appendSql(VERadizoSQLDataSource const *source, int row)
{
    setCells(row, {{ConnectionIdColumn, source->connectionID()}, {QueryColumn, source->specText()},
                   {PrivateConnectionColumn, source->connectionType() != VERadizoDataSource::Internal},
                   {DriverColumn, source->dbDriver()}, {HostColumn, source->dbHost()}, {PortColumn, source->dbPort()},
                   {DatabaseColumn, source->dbDatabase()}, {UserColumn, source->dbUser()}, {PasswordColumn, source->dbPassword()},
                   {ForwardOnlyColumn, source->isForwardOnly()}, {ConnectOptionsColumn, source->connectOptions()},
                   {ForceUpdateColumn, source->forceUpdateOnStepBackwordInRelation()}});
}

void VERDDataSourceDialog::setSqlDataSourceData(VERadizoSQLDataSource *source, int row)
{
    using S = VERadizoDataSource;
    const QVariant port = cell(row, PortColumn);        // a text, or a number if the user has changed it
    source->setID(text(row, IdColumn));
    source->setParentId(text(row, ParentIdColumn));
    source->setConnectionID(text(row, ConnectionIdColumn));
    source->setSpecText(text(row, QueryColumn));
    source->setConnectionType(cell(row, PrivateConnectionColumn).toBool() ? S::External : S::Internal);
    source->setDriver(text(row, DriverColumn));
    source->setHost(text(row, HostColumn));
    source->setPort(port.type() == QVariant::Int && port.toInt() == 0 ? QString() : port.toString());
    source->setDB(text(row, DatabaseColumn));
    source->setUser(text(row, UserColumn));
    source->setPassword(text(row, PasswordColumn));
    source->setForwardOnly(cell(row, ForwardOnlyColumn).toBool());
    source->setConnectOptions(text(row, ConnectOptionsColumn));
    source->setForceUpdateOnStepBackwordInRelation(cell(row, ForceUpdateColumn).toBool());
}

void VERDDataSourceDialog::appendDelimiter(VERadizoDelimitedDataSource const *source, int row, Column delimiter, Column character)
{
    const bool typed = source->columnDelimiter() == VERadizoDelimitedDataSource::CustomCharacter && source->delimiterCharacter();
    setCells(row, {{delimiter, int(source->columnDelimiter())},
                   {character, typed ? QString(QLatin1Char(source->delimiterCharacter())) : QString()}});
}

void VERDDataSourceDialog::applyDelimiter(VERadizoDelimitedDataSource *source, int row, Column delimiter, Column character)
{
    const QString typed = text(row, character);
    source->setColumnDelimiter(VERadizoDelimitedDataSource::Delimiter(cell(row, delimiter).toInt()));
    if (source->columnDelimiter() == VERadizoDelimitedDataSource::CustomCharacter)
        source->setCustomDelimiterCharacter(typed.isEmpty() ? '\0' : typed.front().toLatin1());
}

void VERDDataSourceDialog::updateColumnView()
{
    m_columnsModel->clear();
    m_columnsModel->setHorizontalHeaderLabels({tr("Column id"), tr("Description")});
    for (VERadizoDataFieldInfo const &field : dataSourceAt(currentRow())->fieldInfo()) {
        const QList<QStandardItem *> cells {new QStandardItem(field.name()), new QStandardItem(field.briefDescription())};
        for (QStandardItem *shown : cells)
            shown->setEditable(false);
        m_columnsModel->appendRow(cells);
    }
    columnView->resizeColumnToContents(0);
}
