#pragma once
#include "designer/structure/verdlistdialog.h"
#include "ui_verddatasourcedialog.h"
#include <memory>

class QSqlQueryModel;
class VERadizoDataSource;
class VERadizoDelimitedDataSource;
class VERadizoSQLDataSource;
class VERDDocument;

struct VERDDataSourceItem : VERDStandardPointerItem<VERadizoDataSource> {
    using VERDStandardPointerItem::VERDStandardPointerItem;
    VERadizoDataSource *dataSource() const { return object; }

    VERDDataSourceItem *parentSource = nullptr;         // null: no parent in the list. Renaming the parent doesn't change it
    QString shownId;
};

// Edits the report's data sources: the common settings and, below, a page for each kind. A new data source is added to the
// definition by applyChanges(). Removing one takes effect at once, even if the dialog is cancelled later.
class VERDDataSourceDialog : public VERDListDialog, private Ui::VERDDataSourceDialogUI
{
    Q_OBJECT
public:
    enum Column : int {
        IdColumn, TypeColumn, LocationColumn, FileNameColumn, RecordFilterColumn = 5,
        PrivateConnectionColumn, HostColumn, DatabaseColumn, UserColumn, PasswordColumn, PortColumn, DriverColumn, QueryColumn,
        StaticTextColumn, StaticXmlColumn, ListIdColumn, ModelIdColumn, CustomSpecColumn, CustomDescriptionColumn,
        TextDelimiterColumn, TextCharacterColumn, ListDelimiterColumn, ListCharacterColumn, ConnectionIdColumn,
        PointerColumn, AllowEmptyColumn, ParentIdColumn, OpenRoleColumn, ColumnHeaderColumn, ForwardOnlyColumn,
        ConnectOptionsColumn, PrimaryKeyColumn, ModelSpecColumn, EncodingColumn, AppearanceColumn, ForceUpdateColumn,
        EnabledColumn, ColumnCount
    };

    VERDDataSourceDialog(VERDDocument *document, QWidget *parent);
    ~VERDDataSourceDialog() override;

    void setCurrentDataSource(QString const &id) { selectName(id); }
    VERadizoDataSource *dataSourceAt(int row) const;    // null if there is no such row; keeps its settings until applyChanges()
    void applyChanges();
    void discardChanges();

    QStandardItemModel *const dsModel;

public slots:
    void add();
    void remove();
    void updateEnable() override;
    void testExternalConnection();
    void runSqlTest();

private:
    VERDDataSourceItem *item(int row) const { return static_cast<VERDDataSourceItem *>(dsModel->item(row, PointerColumn)); }
    void setupModel();
    void appendModel(VERadizoDataSource *source, int row, bool isNew);
    void connectForm();
    void slotItemChanged(QModelIndex const &current, QModelIndex const &previous) override;
    bool check() override;
    void applyRow(int row);
    void setParentSource(int row);
    void followParent(QStandardItem *changed);
    void removeFromReport(VERadizoDataSource *source);
    void announceChange();

    // The pages for each kind: verddatasourcedialog_pages.cpp
    void setUpPages();
    void appendKind(VERadizoDataSource *source, int row);
    void appendSql(VERadizoSQLDataSource const *source, int row);
    void appendDelimiter(VERadizoDelimitedDataSource const *source, int row, Column delimiter, Column character);
    void applyKind(VERadizoDataSource *source, int row);
    void setSqlDataSourceData(VERadizoSQLDataSource *source, int row);
    void applyDelimiter(VERadizoDelimitedDataSource *source, int row, Column delimiter, Column character);
    void updateColumnView();

    VERDDocument *m_document;
    QStandardItemModel *m_columnsModel;
    QSqlQueryModel *m_testModel;
    std::unique_ptr<VERadizoSQLDataSource> m_testSource;               // stays open while its rows are shown
};
