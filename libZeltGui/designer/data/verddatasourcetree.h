#pragma once
#include "report/data/veradizoitemmodeldatasource.h"
#include "report/items/veradizoitem.h"
#include <QTreeWidget>

class VERadizoDataSource;
class VERadizoError;
class VERadizoVariable;
class VERDDocument;

// The report item that a node of the tree stands for. Source type Static: the node can't be inserted.
struct VERDTreeItemInfo {
    VERadizoItem::SourceType sourceType = VERadizoItem::Static;
    VERadizoItem::ObjectType objectType = VERadizoItem::ObjectType(0);
    QString text;
    QString columnTitle;
    int typeId = 0;
    VERadizoData::DataType dataType = VERadizoData::Text;
    int decimals = 0;
};

// Shows what a report can print: columns, variables and parameters. A drop target must read selectedItems() of the tree.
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

    void addDataSource(VERadizoDataSource *source);     // opens an enabled source to read its columns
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
    void clearAll() const;                              // except the parameters
    void deleteChildItems(QTreeWidgetItem *node) const { qDeleteAll(node->takeChildren()); }

    QTreeWidgetItem *findChildItem(QTreeWidgetItem *node, QString const &text) const;       // the last one with this text, or null
    static QString idOf(QTreeWidgetItem const *node);   // not always its text: a data source may show its description
    QStringList columnNames(QString const &dataSourceId) const;        // empty if the source is disabled or can't be opened
    VERDTreeItemInfo parseItem(QTreeWidgetItem *node, VERadizoSection *section);            // section may be null
    void parseDataSourceColumn(QString const &text, QString &column, QString &dataSource) const;
    QStringList selectedFields() const { return {}; }

private:
    QTreeWidgetItem *addRoot(ItemType type, QString const &text, char const *icon);
    QTreeWidgetItem *addNode(QTreeWidgetItem *parent, int type, QString const &text, char const *icon);
    QTreeWidgetItem *findColumn(QString const &expression) const;      // null: not just a column, or not in the tree
    VERDTreeItemInfo variableInfo(QTreeWidgetItem const *node) const;
    void addColumn(QTreeWidgetItem *parent, VERadizoDataSource const *source, int column);

    QHash<QByteArray, QIcon> m_icons;                   // each is loaded once: a table can have hundreds of columns
    VERDDocument *m_currentDocument = nullptr;          // not owned; only compared
    QTreeWidgetItem *m_dataSources;
    QTreeWidgetItem *m_variables;
    QTreeWidgetItem *m_systemVariables;
    QTreeWidgetItem *m_parameters;
    VERadizoError *m_error = nullptr;                   // not owned
    bool m_autoExpand = false;
};
