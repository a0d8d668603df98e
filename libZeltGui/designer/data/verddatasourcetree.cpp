/*
 * Builds the tree of everything a report can print, and translates its nodes back into
 * descriptions of report items. The constructor creates four root nodes that stay; the update
 * functions delete the children of one root and fill it again. What a node stands for is kept in
 * its type and its data roles, which parseItem() and its helpers read later, so the functions that
 * write and read a role must agree. The error handler and the auto expand setting take effect
 * while nodes are added and should be set before.
 */
#include "verddatasourcetree.h"
#include "report/data/veradizoitemmodeldatasource.h"
#include "report/definition/veradizodef.h"
#include "report/definition/veradizosection.h"
#include "report/definition/veradizovariable.h"

// The roots are created in the initializer list through addNode(), which uses m_icons. This works
// because the class declares m_icons before the root pointers, so it is constructed first.
VERDDataSourceTree::VERDDataSourceTree(QWidget *parent)
    : QTreeWidget(parent)
    , m_dataSources(addRoot(DataSourceRootItem, tr("Data Sources"), "datasource2.png"))
    , m_variables(addRoot(VariableRootItem, tr("Variables"), "variable.png"))
    , m_systemVariables(addRoot(SystemVariableRootItem, tr("System Variables"), "variable.png"))
    , m_parameters(addRoot(ParameterRootItem, tr("Parameters"), "parameter.png"))
{
    setDragEnabled(true);
    setDragDropMode(DragOnly);
    setSelectionMode(ExtendedSelection);
}

// The parent owns the new node. The type can only be given to the constructor of the node, and
// parseItem() decides by it.
QTreeWidgetItem *VERDDataSourceTree::addNode(QTreeWidgetItem *parent, int type, QString const &text, char const *icon)
{
    if (!m_icons.contains(icon))
        m_icons.insert(icon, QIcon(QStringLiteral(":/designer/images/24x24/") + icon));
    auto *node = new QTreeWidgetItem(QStringList(text), type);
    node->setIcon(0, m_icons.value(icon));
    parent->addChild(node);
    return node;
}

QTreeWidgetItem *VERDDataSourceTree::addRoot(ItemType type, QString const &text, char const *icon)
{
    QFont bold;
    bold.setBold(true);
    QTreeWidgetItem *root = addNode(invisibleRootItem(), type, text, icon);
    root->setFont(0, bold);
    return root;
}

// The node is added even if the source is disabled or can't be opened; it just has no children
// then. The id is stored apart from the text, because the text may be the description.
void VERDDataSourceTree::addDataSource(VERadizoDataSource *source)
{
    const QString text = source->briefDescription().isEmpty() ? source->id() : source->briefDescription();
    QTreeWidgetItem *node = addNode(m_dataSources, DataSourceItem, text, "datasource2.png");
    node->setData(0, DataSourceIdRole, source->id());
    node->setToolTip(0, source->longDescription());
    // Must be set before open(), so that a failure there reaches the handler of this tree.
    source->setErrorHandler(m_error);
    if (source->isEnabled() && source->open()) {
        for (int column = 0; column < source->columnCount(); ++column)
            addColumn(node, source, column);
        source->close();
    }
    m_dataSources->setExpanded(true);
    node->setExpanded(m_autoExpand);
}

// A column gives one or two nodes. With the name "amount" and the title "Total" they are "Total",
// which inserts a label, and "Total (amount)", which inserts the field. If the title equals the
// name, there is only the field node "amount".
void VERDDataSourceTree::addColumn(QTreeWidgetItem *parent, VERadizoDataSource const *source, int column)
{
    const QString name = source->columnName(column);
    const QString title = source->columnTitle(column);
    const QString toolTip = source->columnToolTip(column);
    const auto add = [&](ItemType type, QString const &text, char const *icon) {
        QTreeWidgetItem *node = addNode(parent, type, text, icon);
        node->setData(0, ColumnIndexRole, column);
        node->setData(0, ColumnNameRole, name);
        node->setData(0, ColumnTitleRole, title);
        if (toolTip != text)
            node->setToolTip(0, toolTip);
        return node;
    };
    if (title != name)
        add(ColumnTitleItem, title, "textlabel.png");
    QTreeWidgetItem *node = add(ColumnItem, title == name ? name : title + " (" + name + ")", "table.png");
    // Only sources with an item model can tell data type and decimals. For others the roles stay
    // unset and are read back as 0.
    auto const *rows = dynamic_cast<VERadizoItemModelDataSource const *>(source);
    for (Role role : {DataTypeRole, DecimalsRole}) {
        if (rows && rows->itemModel())
            node->setData(0, role, rows->itemModel()->headerData(column, Qt::Horizontal, role));
    }
    // Replaces the column's own tooltip, but only on the field node; the title node keeps it.
    if (!source->briefDescription().isEmpty())
        node->setToolTip(0, source->briefDescription());
    // Left unset if the source doesn't define it: sourceTreeColumnInfo() tests whether the value
    // is valid, and otherwise keeps the source type DataSource.
    if (source->hasDataSourceTreeFieldItemResourceTypeSet())
        node->setData(0, FieldItemResourceTypeRole, source->getDataSourceTreeFieldItemResourceType());
    if (source->hasDataSourceTreeFieldItemTypeIdSet())
        node->setData(0, FieldItemTypeIdRole, source->getDataSourceTreeFieldItemTypeId());
}

void VERDDataSourceTree::addVariable(VERadizoVariable *variable)
{
    QTreeWidgetItem *node = addNode(m_variables, VariableItem, variable->id(), "variable.png");
    // variableInfo() needs expression and function to find out data type and decimals of the
    // variable.
    node->setData(0, ExpressionRole, variable->expression());
    node->setData(0, FunctionRole, variable->function());
    if (m_autoExpand)
        m_variables->setExpanded(true);
}

void VERDDataSourceTree::addSystemVariable(QString const &name)
{
    addNode(m_systemVariables, SystemVariableItem, name, "variable.png");
}

void VERDDataSourceTree::addParameter(QString const &name)
{
    addNode(m_parameters, ParameterItem, name, "parameter.png");
}

void VERDDataSourceTree::updateDataSources(VERadizoDef *def)
{
    // Deletes the old nodes, so pointers to them must not be kept across an update.
    clearDataSources();
    for (VERadizoDataSource *source : def->orderedDataSources())
        addDataSource(source);
    // Sorts the sources by the text shown. Their columns keep the order in which the source
    // delivers them.
    m_dataSources->sortChildren(0, Qt::AscendingOrder);
}

void VERDDataSourceTree::updateVariables(VERadizoDef *def)
{
    clearVariables();
    for (VERadizoVariable *variable : def->orderedVariables())
        addVariable(variable);
    m_variables->sortChildren(0, Qt::AscendingOrder);
}

void VERDDataSourceTree::updateParameters(VERadizoDef *def)
{
    clearParameters();
    QStringList names = def->parameters().keys();
    names.sort();
    for (QString const &name : qAsConst(names))
        addParameter(name);
}

void VERDDataSourceTree::disableDataSources(VERadizoDef *def)
{
    for (VERadizoDataSource *source : def->dataSources())
        source->setEnabled(false);
}

void VERDDataSourceTree::clearAll() const
{
    clearDataSources();
    clearVariables();
    deleteChildItems(m_systemVariables);
}

QTreeWidgetItem *VERDDataSourceTree::findChildItem(QTreeWidgetItem *node, QString const &text) const
{
    for (int row = node->childCount() - 1; row >= 0; --row) {
        if (node->child(row)->text(0) == text)
            return node->child(row);
    }
    return nullptr;
}

QString VERDDataSourceTree::idOf(QTreeWidgetItem const *node)
{
    return node->type() == DataSourceItem ? node->data(0, DataSourceIdRole).toString() : node->text(0);
}

QStringList VERDDataSourceTree::columnNames(QString const &dataSourceId) const
{
    QStringList names;
    for (int row = 0; row < m_dataSources->childCount(); ++row) {
        QTreeWidgetItem const *source = m_dataSources->child(row);
        // The id is tested in the loop condition, so other sources are skipped without looking at
        // their columns. Title nodes are left out, otherwise a column with a title of its own
        // would count twice.
        for (int column = 0; idOf(source) == dataSourceId && column < source->childCount(); ++column) {
            if (source->child(column)->type() == ColumnItem)
                names.append(source->child(column)->data(0, ColumnNameRole).toString());
        }
    }
    return names;
}

static VERDTreeItemInfo sourceTreeColumnInfo(QTreeWidgetItem const *node, VERadizoSection const *section)
{
    using Tree = VERDDataSourceTree;
    VERDTreeItemInfo info {VERadizoItem::DataSource, VERadizoItem::Field, node->data(0, Tree::ColumnNameRole).toString(),
                           node->data(0, Tree::ColumnTitleRole).toString(), node->data(0, Tree::FieldItemTypeIdRole).toInt(),
                           VERadizoData::DataType(node->data(0, Tree::DataTypeRole).toInt()), node->data(0, Tree::DecimalsRole).toInt()};
    if (const QVariant type = node->data(0, Tree::FieldItemResourceTypeRole); type.isValid())
        info.sourceType = VERadizoItem::SourceType(type.toInt());
    const QString sourceId = Tree::idOf(node->parent());
    // In the detail section of its own data source a column needs no prefix. The column amount of
    // orders becomes "amount" there, but "orders.amount" in any other section or if section is
    // null.
    const bool inItsOwnDetail = section && section->type == VERadizoSection::Detail && section->dataSourceId == sourceId;
    if (info.sourceType == VERadizoItem::DataSource && !inItsOwnDetail)
        info.text.prepend(sourceId + '.');
    return info;
}

QTreeWidgetItem *VERDDataSourceTree::findColumn(QString const &expression) const
{
    // The first closing brace must be the last character, so that "$D{a}+$D{b}" isn't taken for a
    // single column. For "$D{orders.amount}", mid(3) gives "orders.amount}" and chopped(1) removes
    // the brace.
    const bool isReference = expression.startsWith(QLatin1String("$D{")) && expression.indexOf(QLatin1Char('}')) == expression.size() - 1;
    const QString wanted = isReference ? expression.mid(3).chopped(1) : expression;
    for (int row = 0; row < m_dataSources->childCount(); ++row) {
        QTreeWidgetItem const *source = m_dataSources->child(row);
        for (int column = 0; column < source->childCount(); ++column) {
            const QString name = source->child(column)->data(0, ColumnNameRole).toString();
            // A name without a data source matches the first source in the tree that has such a
            // column. "orders.amount" matches only in a source with the id orders.
            if (source->child(column)->type() == ColumnItem && (wanted == name || wanted == idOf(source) + QLatin1Char('.') + name))
                return source->child(column);
        }
    }
    return nullptr;
}

// A variable gets data type and decimals from the column that it is computed from. A count is a number.
VERDTreeItemInfo VERDDataSourceTree::variableInfo(QTreeWidgetItem const *node) const
{
    VERDTreeItemInfo info {VERadizoItem::Variable, VERadizoItem::Field, node->text(0), QString(), 0};
    const auto function = VERadizoVariable::FunctionType(node->data(0, FunctionRole).toInt());
    // Needs no column: even a count of texts is numeric, with 0 decimals.
    if (function == VERadizoVariable::Count) {
        info.dataType = VERadizoData::Numeric;
    } else if (QTreeWidgetItem const *column = findColumn(node->data(0, ExpressionRole).toString())) {
        info.dataType = VERadizoData::DataType(column->data(0, DataTypeRole).toInt());
        info.decimals = column->data(0, DecimalsRole).toInt();
        // Averages of whole numbers are rarely whole. A column with 0 decimals gives 2 here, one
        // with 3 keeps its 3.
        if (function == VERadizoVariable::Average || function == VERadizoVariable::Std)
            info.decimals = qMax(info.decimals, 2);
    }
    return info;
}

VERDTreeItemInfo VERDDataSourceTree::parseItem(QTreeWidgetItem *node, VERadizoSection *section)
{
    const auto named = [node](VERadizoItem::SourceType source, VERadizoItem::ObjectType object) {
        return VERDTreeItemInfo {source, object, node->text(0), QString(), 0};
    };
    // The section matters only for columns. Root nodes and data source nodes end in the default
    // branch; a column title is Static as well, but comes with the object type Label.
    switch (node->type()) {
    case ColumnItem:
        return sourceTreeColumnInfo(node, section);
    case ColumnTitleItem:
        return named(VERadizoItem::Static, VERadizoItem::Label);
    case VariableItem:
        return variableInfo(node);
    case SystemVariableItem:
        return named(VERadizoItem::SystemVariable, VERadizoItem::Field);
    case ParameterItem:
        return named(VERadizoItem::Parameter, VERadizoItem::Field);
    default:
        return named(VERadizoItem::Static, VERadizoItem::ObjectType(0));
    }
}

// text: "Field: orders (amount)" or "Field: amount".
void VERDDataSourceTree::parseDataSourceColumn(QString const &text, QString &column, QString &dataSource) const
{
    const int colon = text.indexOf(':');
    // Skips the colon and the one blank after it. Without a parenthesis the rest is the column,
    // and dataSource keeps the value that the caller gave it.
    column = text.mid(colon + 2);
    if (!column.contains('('))
        return;
    // From "orders (amount)" the first section() leaves "orders (amount", the second "amount". The
    // data source is what stands between colon and parenthesis, here "orders".
    column = column.section(')', 0, 0).section('(', 1);
    dataSource = text.mid(colon + 1).section('(', 0, 0).trimmed();
}
