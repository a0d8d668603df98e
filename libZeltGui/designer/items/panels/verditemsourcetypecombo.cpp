/*
 * Offers the source types by name and keeps index and type equal, so value() and setValue() need
 * no conversion table. Types that an item lacks are disabled rather than removed, because removing
 * an entry would shift the indexes after it. title() picks a label to suit the selected type.
 */
#include "verditemsourcetypecombo.h"
#include <QStandardItemModel>

VERDItemSourceTypeCombo::VERDItemSourceTypeCombo(QWidget *parent) : QComboBox(parent)
{
    // The order must follow the values of SourceType, or value() would return a wrong type.
    addItems({tr("Static"), tr("Data source"), tr("File"), tr("File name from data source"), tr("Parameter"), tr("URL"),
              tr("URL from data source"), tr("Internal document"), tr("Variable"), tr("System variable"),
              tr("Script expression"), tr("Template")});
    setMaxVisibleItems(count());
}

void VERDItemSourceTypeCombo::setAvailableItems(QList<int> const &types)
{
    for (int type = 0; type < count(); ++type)
        setTypeEnabled(type, types.contains(type));
}

void VERDItemSourceTypeCombo::setTypeEnabled(int type, bool enabled)
{
    // QComboBox uses a QStandardItemModel by default. With another model, or a type outside the
    // list, nothing happens.
    auto *entries = qobject_cast<QStandardItemModel *>(model());
    if (QStandardItem *entry = entries ? entries->item(type) : nullptr)
        entry->setFlags(enabled ? Qt::ItemIsSelectable | Qt::ItemIsEnabled : Qt::NoItemFlags);
}

QString VERDItemSourceTypeCombo::title() const
{
    switch (value()) {
    case VERadizoItem::Static:
    case VERadizoItem::File:
        return tr("File name");
    case VERadizoItem::DataSource:
    case VERadizoItem::FileFromDataSource:
    case VERadizoItem::UrlFromDataSource:
        return tr("Data source column");
    case VERadizoItem::Parameter:
        return tr("Parameter ID");
    case VERadizoItem::Url:
        return tr("Source URL");
    case VERadizoItem::Internal:
        return tr("Internal content ID:");
    case VERadizoItem::Variable:
        return tr("Variable ID");
    case VERadizoItem::SystemVariable:
        return tr("System Var.ID");
    case VERadizoItem::Expression:
        return tr("Script expression");
    case VERadizoItem::Template:
        return tr("Template expression");
    // Also reached without a selection, when value() is -1.
    default:
        return {};
    }
}
