#pragma once
#include "report/data/veradizoitemmodeldatasource.h"
#include "report/items/veradizoitem.h"
#include <QTreeWidget>

class VERadizoDataSource;
class VERadizoError;
class VERadizoVariable;
class VERDDocument;

// The item that a node stands for. With the source type Static there is nothing to insert.
struct VERDTreeItemInfo {
    VERadizoItem::SourceType sourceType = VERadizoItem::Static;
    VERadizoItem::ObjectType objectType = VERadizoItem::ObjectType(0);
    QString text;
    QString columnTitle;
    int typeId = 0;
    VERadizoData::DataType dataType = VERadizoData::Text;
    int decimals = 0;
};

// What a report can print: columns, variables and parameters. Whoever takes a drop asks it for its selectedItems().
class VERDDataSourceTree : public QTreeWidget
{
    Q_OBJECT
public:
    enum ItemType : int {
        DataSourceRootItem, DataSourceItem, ColumnItem, ColumnTitleItem, VariableRootItem, VariableItem,
        SystemVariableRootItem, SystemVariableItem, ParameterRootItem, ParameterItem
    };
    enum Role : int {
        ColumnIndexRole = Qt::UserRole, ColumnNameRole, ColumnTitleRole, FieldItemResourceTypeRole, FieldItemTypeIdRole,
        DataSourceIdRole, ExpressionRole, FunctionRole,
        DataTypeRole = VERadizoItemModelDataSource::DataTypeRole, DecimalsRole = VERadizoItemModelDataSource::DecimalsRole
    };

    explicit VERDDataSourceTree(QWidget *parent = nullptr);

    void setCurrentDocument(VERDDocument *document) { m_currentDocument = document; }
    VERDDocument *currentDocument() const { return m_currentDocument; }
    void setErrorHandler(VERadizoError *error) { m_error = error; }
    void setAutoExpand(bool on) { m_autoExpand = on; }
    bool isAutoExpand() const { return m_autoExpand; }

    void addDataSource(VERadizoDataSource *source);     // an enabled one is opened for its columns, and closed
    void addVariable(VERadizoVariable *variable);
    void addSystemVariable(QString const &name);
    void addParameter(QString const &name);
    void updateDataSources(VERadizoDef *def);
    void updateVariables(VERadizoDef *def);
    void updateParameters(VERadizoDef *def);
    void disableDataSources(VERadizoDef *def);
    void clearDataSources() const { deleteChildItems(m_dataSources); }
    void clearVariables() const { deleteChildItems(m_variables); }
    void clearParameters() const { deleteChildItems(m_parameters); }
    void clearAll() const;                              // but for the parameters
    void deleteChildItems(QTreeWidgetItem *node) const { qDeleteAll(node->takeChildren()); }

    QTreeWidgetItem *findChildItem(QTreeWidgetItem *node, QString const &text) const;       // the last one
    static QString idOf(QTreeWidgetItem const *node);   // a data source's node may show its description instead
    QStringList columnNames(QString const &dataSourceId) const;        // none of one that is disabled or doesn't open
    VERDTreeItemInfo parseItem(QTreeWidgetItem *node, VERadizoSection *section);            // the section may be null
    void parseDataSourceColumn(QString const &text, QString &column, QString &dataSource) const;
    QStringList selectedFields() const { return {}; }

private:
    QTreeWidgetItem *addRoot(ItemType type, QString const &text, char const *icon);
    QTreeWidgetItem *addNode(QTreeWidgetItem *parent, int type, QString const &text, char const *icon);
    QTreeWidgetItem *findColumn(QString const &expression) const;      // null: it is no mere column, or of none of the sources shown
    VERDTreeItemInfo variableInfo(QTreeWidgetItem const *node) const;
    void addColumn(QTreeWidgetItem *parent, VERadizoDataSource const *source, int column);

    QHash<QByteArray, QIcon> m_icons;                   // read once: a table of the application has hundreds of columns
    VERDDocument *m_currentDocument = nullptr;          // only compared
    QTreeWidgetItem *m_dataSources;
    QTreeWidgetItem *m_variables;
    QTreeWidgetItem *m_systemVariables;
    QTreeWidgetItem *m_parameters;
    VERadizoError *m_error = nullptr;                   // not owned
    bool m_autoExpand = false;
};
